import { frame, id, idOrNone, l10n, limit, num, nums, text } from './types'

/** Fields of the system tables, in file order and under the names of the data files. */
export const system = {
  language_ui: {
    key: text, // text id
    origin_text: text, // text in the default language
    en_text: text, // English text; the one shown
    tw_text: text, // not read
    ru_text: text, // not read
  },

  version_cfg: {
    id: num, // not read
    package_name: text, // not read
    logo_name: text, // not read
    logo_bg: text, // not read
  },

  player_stencil: {
    id: num, // not read, 100 and 200
    icon: text, // not read
    model: num, // not read, 7003000 and 7003001
    scene: num, // not read (7120000)
    sex: num, // not read, 1 and 2
  },

  discrete_data: {
    id: num, // constant id, 9000000 upward
    type: num, // not read; form of data
    data: text, // value as text, lists with "," and ";"
  },

  msg_lang: {
    key: text, // result code in decimal
    origin_text: text, // not read
    en_text: text, // not read
  },

  black_words: {
    id: num, // contiguous from 1
    black_words: text, // one blocked word, 1 to 8 characters
  },

  broadcast_stencil: {
    id: num, // not read, 1 to 40
    lang: text, // not read
    lang1: text, // not read
    channel: nums, // not read ([0, 4]) (list of two numbers)
    type: num, // not read, 1 to 6
    num: num, // not read, 0 to 2
    effect: text, // not read
  },

  video_stencil: {
    id: num, // not read
    include_id: nums, // not read
    bg: text, // not read
  },

  video: {
    id: num, // not read, 1 to 3
    achieve_id: num, // not read
    video_res: text, // not read
    pic_res: text, // not read
  },

  texttable_cn: {
    key: text, // not read
    value: text, // not read
    en_text: text, // not read
  },

  getpath_stencil: {
    id: num, // not read, 1 to 10
    name: text, // not read
    desc: text, // not read
    btnname: text, // not read
    limitcid: num, // not read (0)
    jumpto: num, // not read; a jump id
  },

  jumpto_ui: {
    id: num, // jump id, 1 to 41 without 27-29
    name: l10n, // shortcut label, key "jump.name." + id
    targetui: text, // prefab path of the screen to open
    openlimit: id('system_open_limit'), // system id that must be unlocked
    uigroup: text, // screen group
    page: nums, // element 0: the screen's open argument
    SideBar: num, // 0 closes the side bar, 1 leaves it
    NavgationBar: num, // navigation tab 1 to 6, -1 unchanged
  },

  guide_stencil: {
    id: num, // step id, 9700000 upward
    next: idOrNone('guide_stencil'), // following step, 0 ends the chain
    finish: idOrNone('guide_stencil'), // 0 or the chain's first step id
    talk_id: idOrNone('talk_stencil'), // dialogue of a step without a tag
    verify_error: text, // "cancel", "abort" or "skip"
    condition: text, // condition name and arguments, "" none
    ui_tag: text, // tag of the element to highlight
  },

  guide: {
    id: num, // not read
    cond_type: num, // not read
    cond_dup: num, // not read
    belong_main: num, // not read
    forcetomain_desc: text, // not read
    auto_finish: num, // not read
    finger_dir: num, // not read
    guide_img_pos: num, // not read
    blackboard: num, // not read
    mask: num, // not read
    show_effect: num, // not read
    intro: text, // not read
    package_name: text, // not read
    is_generate: num, // not read
    ui_trans: text, // not read
    ui_path: text, // not read
    ui_para: text, // not read
    ui_idx: num, // not read
    next_step: num, // not read
    showmodelcid: num, // not read
    talk_cid: num, // not read
  },

  mail_stencil: {
    id: num, // template id
    tit: l10n, // mail title
    cont: l10n, // mail body with "{0}" and "{1}"
    dropId: idOrNone('drop_c'), // attachment drop, 0 none
  },

  audio_stencil: {
    id: num, // not read
    name: text, // not read
    loop: num, // not read
    priority: num, // not read (0)
  },

  system_open_limit: {
    id: num, // system id
    name: l10n, // feature name
    openlimit: limit, // both must be reached ([drone level, stage id])
    openday: num, // server days needed, 0 none
    creator_role_day: num, // role days needed
    activity_group_id: num, // activity group that must be open, -1 none
    icon: frame, // sprite of the new-feature preview, "" none
    gotoPoint: text, // node the icon flies to, "" none
  },

  honor_level: {
    lev: num, // not read, 1 to 52
    honor: num, // not read, 0 to 376500
  },
}
