/*
 * Rows for lists of guild members and applicants. `show` fills what the rows share from one
 * GuildMember and leaves the line for somebody who isn't online to `tellAway`, which the
 * applicants' row replaces. The row for managing runs the shared `show` first, then looks up the
 * player's own entry in the guild model to decide which controls to offer.
 */
import { app } from '@/core/app'
import type { LocalizationCurrency } from '@/core/localizationCurrency'
import type { LocalizationLable } from '@/core/localizationLable'
import type { LoadSpriteAtlas } from '@/core/res/loadSpriteAtlas'
import type { Node } from '@/engine/node'
import type { Label } from '@/engine/pictures/label'
import type { ToggleGroup } from '@/engine/widgets/toggle'
import { UIID } from '@/ui/uiid'
import { GetHeadIcon } from '@/ui/utils/heads'
import { GetServerTime } from '@/ui/utils/time'
import { ListItem } from '@/ui/widgets/listItem'
import { type GuildMember, GuildPos } from './messages'

const { GP_LEADER, GP_VICE_PRESIDENT, GP_MEMBER } = GuildPos
const ONLINE = '#2f7d1c'
const AWAY = '#7d6a78'

/** A member of the guild, or somebody who would like to be one. */
export class MemberRow extends ListItem<GuildMember> {
  face!: LoadSpriteAtlas
  memberName!: Label
  power!: LocalizationCurrency
  seen!: LocalizationCurrency
  post!: LocalizationLable
  postPlate!: Node

  /**
   * A missing `pos` counts as GP_MEMBER, so the plate is hidden and no post is written.
   */
  show({ mem_name, ff, stat, pos = GP_MEMBER, head_pic }: GuildMember) {
    this.face.Url = GetHeadIcon(head_pic)
    this.memberName.text = mem_name
    this.power.SetFF(ff)
    if (stat === 1) this.seen.SetLangId('Guild.Online')
    else this.tellAway()
    this.seen.lable!.fill = stat === 1 ? ONLINE : AWAY
    this.postPlate.active = pos !== GP_MEMBER
    if (pos !== GP_MEMBER) this.post.SetLangId(pos === GP_LEADER ? 'Guild.President' : 'Guild.VicePresident')
  }

  protected tellAway() {
    // Takes the time from `this.data`, not from the argument of `show`, so the row's data must be
    // set before `show` runs.
    this.seen.HowlongAgo(GetServerTime() - this.data.t, 'FriendView.LoginTime.Title')
  }

  openProfile() {
    app.ui.Open('UserInfo', UIID.UserInfoBox, true, this.data.pid)
  }
}

/** With what the player may do to a member. */
export class ManagedRow extends MemberRow {
  posts!: ToggleGroup
  kick!: Node

  override show(member: GuildMember) {
    super.show(member)
    const self = app.datamodel.Get('Guild').GetMySelf()
    const { pid, pos = GP_MEMBER } = member
    // The leader gets no controls on his own row: `leads` fails on the equal pid, and the test for
    // a vice president below fails on his post.
    const leads = self?.pos === GP_LEADER && pid !== self.pid
    this.posts.node.active = leads
    this.kick.active = leads || (self?.pos === GP_VICE_PRESIDENT && pos === GP_MEMBER)
    // Posts count from 1 and toggles from 0, so a vice president (2) checks toggles[1]. The
    // toggles must stand in the order of GuildPos.
    this.posts.toggles[pos - 1].setIsCheckedWithoutNotify(true)
  }
}

export class ApplicantRow extends MemberRow {
  protected override tellAway() {
    this.seen.SetLangId('Guild.OffLine')
  }
}
