/*
 * Describes the welfare centre's tabs as a fixed table, one entry for each, with its key and what
 * the set shows for it. Position carries meaning: moving or inserting an entry shifts those after
 * it against `WELFATE_TYPE`, so both must change together. `Keys` walks the table in the same
 * order to draw the toggles, and builds each toggle's node name and text id from `name`, so names
 * must differ and each needs its text.
 */
import { RedDotConfig } from '@/ui/redDotConfig'

/** What a tab of the welfare centre shows on its television. */
export interface Channel {
  /** Of its key: its words are the text `Welfare.key.NAME`. */
  name: string
  /**
   * Name within the `Icons` atlas; `Keys` puts `atlas-Icons:` before it.
   */
  icon: string
  /**
   * Path of the red dot on the key, not its state: it is worked out once, when the table is built,
   * and `Badge` receives it.
   */
  badge: string
  /** Of the set. */
  color: 'coral' | 'blue' | 'pink' | 'green' | 'violet' | 'gold' | 'teal' | 'orange'
  /** The picture behind the presenter. */
  show: string
  presenter: string
  /**
   * Left out by `cards`, `fund` and `tower`. The spelling `idel` is part of the value, so keep it
   * as it stands.
   */
  action?: string
  /** Instead of a weapon. */
  holds?: string
  /** Somebody watches, and jumps for joy. */
  hasCrowd?: boolean
}

/** In the order of `WELFATE_TYPE`. */
export const CHANNELS: Channel[] = [
  {
    name: 'signIn',
    icon: 'feature_sign_in',
    badge: RedDotConfig.Sign(),
    color: 'coral',
    show: 'weather',
    presenter: 'zed',
    action: 'idel03',
  },
  {
    name: 'deals',
    icon: 'feature_limited_packs',
    badge: RedDotConfig.RestrictedMall(),
    color: 'pink',
    show: 'shopping',
    presenter: 'duke',
    action: 'idel06',
    holds: 'mike',
  },
  {
    name: 'cards',
    icon: 'free_card',
    badge: RedDotConfig.PrivilegeCard(),
    color: 'teal',
    show: 'magic',
    presenter: 'gala',
    holds: 'wand',
  },
  {
    name: 'vip',
    icon: 'feature_vip',
    badge: RedDotConfig.Vip(),
    color: 'gold',
    show: 'lateShow',
    presenter: 'cleo',
    action: 'idel06',
    holds: 'mike',
  },
  {
    name: 'friend',
    icon: 'feature_partners',
    badge: RedDotConfig.ExchangeGoldPartner(),
    color: 'violet',
    show: 'blindDate',
    presenter: 'poppy',
    action: 'idel06',
    holds: 'mike',
  },
  {
    name: 'fund',
    icon: 'canned_food',
    badge: RedDotConfig.CanFund(),
    color: 'green',
    show: 'kitchen',
    presenter: 'bao',
    holds: 'pan',
  },
  {
    name: 'arena',
    icon: 'feature_arena',
    badge: RedDotConfig.WarOrderArena(),
    color: 'blue',
    show: 'arena',
    presenter: 'jet',
    action: 'idel06',
    holds: 'horn',
    hasCrowd: true,
  },
  {
    name: 'stages',
    icon: 'feature_battle',
    badge: RedDotConfig.WarOrderDup(),
    color: 'orange',
    show: 'road',
    presenter: 'wyatt',
    action: 'idel06',
    holds: 'mike',
  },
  {
    name: 'tower',
    icon: 'feature_tower',
    badge: RedDotConfig.WarOrderTower(),
    color: 'teal',
    show: 'works',
    presenter: 'tomas',
    holds: 'wrench',
  },
  {
    name: 'boss',
    icon: 'feature_boss',
    badge: RedDotConfig.WarOrderBoss(),
    color: 'violet',
    show: 'news',
    presenter: 'nina',
    action: 'idel06',
    holds: 'mike',
  },
  {
    name: 'topUps',
    icon: 'feature_first_charge',
    badge: RedDotConfig.Recharge14Days(),
    color: 'gold',
    show: 'gym',
    presenter: 'lulu',
    action: 'idel06',
    holds: 'horn',
  },
]
