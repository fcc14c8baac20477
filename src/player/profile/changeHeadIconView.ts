/*
 * Lets the player pick a head picture and asks the server to wear it. Opening builds the entries,
 * one for the platform's picture or the plain head and one per partner in the table, then selects
 * the face worn now. Selecting sets `current`, which the confirm button reads, so a selection has
 * to come before a confirmation. The red dot of an owned partner's face goes out when it is
 * selected, the general one on closing.
 */
import type { TableRecord } from '@/config/schema'
import { app, tables } from '@/core/app'
import { LocalizationParams } from '@/core/localization'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import { Sprite } from '@/engine/pictures/sprite'
import { CS_ChangeHead } from '@/net/loginMessages'
import { sdk } from '@/net/sdk'
import { PLAIN_FRAME } from '@/ui/kit/style'
import { RedDotConfig } from '@/ui/redDotConfig'
import { UIView } from '@/ui/uiView'
import { GetHeadIcon } from '@/ui/utils/heads'
import { PartnerQualityImgURL } from '@/ui/utils/quality'
import { tip } from '@/ui/utils/tip'
import type { List } from '@/ui/widgets/list'
import { ListItem } from '@/ui/widgets/listItem'

const DEFAULT = '0'

/** A face to choose from. */
interface HeadEntry {
  /** As the server knows it. */
  headID: string
  /** Whose face it is; none for the plain head and the platform's picture. */
  petCfg?: TableRecord<'pet'>
  isOwned: boolean
}

export class HeadChoice extends ListItem<HeadEntry> {
  bottomFrame!: LoadSpriteAtlas
  head!: LoadSpriteAtlas
  reddot!: Node

  show({ headID, petCfg, isOwned }: HeadEntry) {
    this.bottomFrame.Url = petCfg ? PartnerQualityImgURL[petCfg.quality] : PLAIN_FRAME
    this.head.Url = GetHeadIcon(headID)
    // Faces the player does not own are still listed and can be selected, but are drawn gray.
    for (const { node } of [this.bottomFrame, this.head]) node.getComponent(Sprite)!.gray = !isOwned
    this.reddot.active = !!petCfg && app.reddot.getValue(RedDotConfig.HeadCid(petCfg.id)) > 0
  }
}

/** Lets the player look like one of his partners. */
export class ChangeHeadIconView extends UIView {
  headList!: List
  myHead!: LoadSpriteAtlas
  nameLabel!: Label
  unlockLabel!: LocalizationLable
  private entries: HeadEntry[] = []
  private current!: HeadEntry

  private get role() {
    return app.datamodel.Get('Player').playerData
  }

  /** Own partners first, the best of them in front. */
  override onOpen() {
    const partners = app.datamodel.Get('Partner')
    const faces = tables.pet.getDataList().map(petCfg => {
      const isOwned = partners.IsPartnerOwned(petCfg.id)
      return { headID: String(petCfg.id), petCfg, isOwned }
    })
    // Ownership outweighs quality: an owned face of quality 3 comes before a missing one of
    // quality 5. Equal quality puts the higher id first.
    faces.sort(
      (a, b) =>
        Number(b.isOwned) - Number(a.isOwned) ||
        b.petCfg.quality - a.petCfg.quality ||
        b.petCfg.id - a.petCfg.id,
    )
    // Added after the sort so that it stays in front. It always counts as owned, which makes index
    // 0 a valid fallback.
    this.entries = [{ headID: sdk.getAvatarUrl() || DEFAULT, isOwned: true }, ...faces]
    this.nameLabel.text = this.role.name
    this.headList.fill(HeadChoice, this.entries)
    // Clears any earlier selection before the worn face is selected.
    this.headList.selectedId = -1
    // A role that still wears '0' while the platform offers a picture matches no entry; the -1
    // then becomes 0.
    this.headList.selectedId = Math.max(0, this.entries.findIndex(this.isWorn, this))
    this.headList.scrollTo(0)
  }

  /** Whoever looked here knows the new faces. */
  override onClose() {
    app.reddot.removeNode(RedDotConfig.AssetBarHead())
  }

  onHeadSelected(item: Node | null, index: number) {
    const entry = this.entries[index]
    const { headID, petCfg, isOwned } = entry
    const isWorn = this.isWorn(entry)
    this.current = entry
    // The worn picture may be an older address than the one the platform gives now, so the role's
    // own value is shown.
    this.myHead.Url = GetHeadIcon(isWorn ? this.role.head_pic : headID)
    // Leaves early, so the red dot of a face that is not owned stays.
    if (!isOwned) return this.unlockLabel.SetLangId('Public.UnLockHead', nameOf(entry))
    this.unlockLabel.SetLangId(isWorn ? 'Public.Equiped' : 'Public.Owned')
    if (petCfg) app.reddot.removeNode(RedDotConfig.HeadCid(petCfg.id))
    // Drawn again after the dot is removed, because the cell reads the dot's value while drawing.
    // There may be no cell to redraw.
    item?.getComponent(HeadChoice)?.show(entry)
  }

  onChangeBtnConfirm() {
    const { current } = this
    if (!current.isOwned) return tip('Public.UnLockHead', nameOf(current))
    // The window closes without waiting for the answer; the tip appears when it comes.
    app.net.ask(new CS_ChangeHead(current.headID), () => tip('Public.ChangeHeadDone'))
    this.Back()
  }

  /** An address is the platform's picture, of whatever day. */
  private isWorn({ headID, petCfg }: HeadEntry) {
    const { head_pic } = this.role
    // Only the entry without a partner can match by address, so a partner's face needs the exact
    // id.
    return headID === head_pic || (!petCfg && head_pic.includes('http'))
  }
}

const nameOf = ({ petCfg }: HeadEntry) => new LocalizationParams(petCfg?.name ?? 'Public.DefaultHead')
