/*
 * Keeps a small set of touch effects, all inactive at first, for the view to play.
 */
import { LoadNode } from '@/core/res/loadNode'
import { ClickView } from '@/ui/overlays/clickView'

/**
 * Number of effects that can be visible together.
 */
const AT_ONCE = 5

export default (
  <ClickView>
    {Array.from({ length: AT_ONCE }, () => (
      <LoadNode Url="effect/touch" active={false} />
    ))}
  </ClickView>
)
