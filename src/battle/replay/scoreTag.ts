/*
 * Fills one player's tag in an arena result from a ScoreChange: name, head and signed score.
 */
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import { View } from '@/engine/component'
import { GAIN, LOSS } from '@/ui/kit/style'
import { GetHeadIcon } from '@/ui/utils/heads'

/** One player of an arena battle and what it did to the score. */
export interface ScoreChange {
  name: string
  score: number
  head_pic: string
}

export class ScoreTag extends View {
  Name!: LocalizationLable
  Score!: LocalizationLable
  head!: LoadSpriteAtlas

  show({ name, score, head_pic }: ScoreChange) {
    this.Name.SetLangId('empty', name)
    // 12 becomes "+12", -8 brings its own sign, and 0 stays bare but gets the colour of a gain.
    this.Score.SetLangId('empty', score > 0 ? `+${score}` : score)
    this.Score.lable!.fill = score < 0 ? LOSS : GAIN
    this.head.Url = GetHeadIcon(head_pic)
  }
}
