const words = (text: string) => text.trim().split(/\s+/)

/** What everybody sees in his first fight, by atlas: small pages of their own, so that the fight soon stands. */
export const FIRST: Record<string, string[]> = {
  'atlas-Kit': words(`
    window glass inner bubble title shadow capsule pad badge arrow plus power lock clock hand hand-ring
    nav-bar nav-on nav-off btn-yellow btn-green btn-blue btn-red btn-grey btn-steel cell-blue cell-add
    back bar-back bar-red thin-back thin-yellow thin-white thin-green thin-red`),
  'atlas-Icons': words(`
    gold cash battery chest_gold gear tongbantubiao_di04
    feature_battle feature_partners feature_gear feature_bag feature_explore feature_chat feature_sign_in
    feature_recruit feature_mail feature_tasks feature_ranking feature_relics feature_friends feature_shop
    feature_settings`),
  'atlas-HeadIcon': words('dot nina head_test'),
  'atlas-MainLine': words('g_tubiao_dituxiaotubiao05C g_diban_guajijiangli001A'),
  'atlas-Public': words('g_tubiao_dituxiaotubiao05'),
}
