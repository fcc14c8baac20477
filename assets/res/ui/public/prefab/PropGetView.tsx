/*
 * Layout of the window that tells where an item comes from: the item on top and below it a column
 * of buttons, laid out beforehand without any text.
 */
import { Arrange } from '@/engine/widgets/arrange'
import { PropComefromView } from '@/ui/items/propComefromView'
import { BlueButton } from '@/ui/kit/buttons'
import { ItemCell } from '@/ui/kit/cells'
import { ColumnWindow } from '@/ui/kit/windows'

/**
 * Sets how many buttons exist: `i` runs from 0 to 4, which names them `way1` to `way5`.
 */
const MOST_WAYS = 5

export default (
  <PropComefromView>
    <ColumnWindow title="Get.res" onClose="Back" w={540} spacing={24}>
      <ItemCell bind="goodItem" size={120} named />
      <Arrange bindNode="srcFather" w={420} direction="column" spacingY={12}>
        {Array.from({ length: MOST_WAYS }, (_, i) => (
          <BlueButton name={`way${i + 1}`} w={420} h={72} />
        ))}
      </Arrange>
    </ColumnWindow>
  </PropComefromView>
)
