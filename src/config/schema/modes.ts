import { any, backdrop, frame, id, idOrNone, ids, l10n, num, numLists, nums, text } from './types'

/** Fields of the modes tables, in file order and under the names of the data files. */
export const modes = {
  resource_grab: {
    id: num, // stage id 1 to 24
    dupId: num, // stage with the guards
    nextId: num, // not read
    name: l10n, // stage title
    groupId: id('resource_grab_group'), // resource_grab_group id
    firstPass: ids('drop_c'), // first-clear drop ids, 8200400 to 8200407
    drops: ids('drop_c'), // regular drop ids, 8200410, 8200420, 8200430 onward
  },

  resource_grab_group: {
    id: num, // group id 1 to 3
    openTime: nums, // open weekdays, 1 Monday to 7 Sunday
    name: l10n, // tab title
    tips: l10n, // shown on the tab while closed
  },

  duplication_stencil: {
    id: num, // stage id, 6000000 or 6100000 upward
    name: l10n, // stage title
    background: backdrop, // frame under "Battle/texture/"
    bgm: num, // not read (7200100)
    guards: ids('monster_stencil'), // monster id per position, 0 empty
    monster_level: nums, // level per position
    monster_type: nums, // not read
    attr_times: numLists, // factors of the guards' attributes, in the first list
    guardsdropIds: ids('drop_c'), // reward drop ids shown by the tower
  },

  endless_duplication_stencil: {
    id: num, // floor entry id, 6400000 + floorCount - 1
    next: idOrNone('endless_duplication_stencil'), // following entry, 0 the last
    floorCount: num, // floor number shown
    group: num, // not read; block of ten floors
    floor: num, // position 1 to 10 in the block
    dupcid: id('duplication_stencil'), // duplication_stencil id, 6100000 + floorCount - 1
    dropId: idOrNone('drop_c'), // chest drop on every tenth floor, else 0
  },

  seal_stencil: {
    id: num, // not read, 1 to 8
    name: l10n, // not read
    icon: text, // not read
    ptime: num, // not read
    hp: num, // not read
    pcount: num, // not read
    next: num, // not read
    lv: num, // not read
    mcount: num, // not read
    exp_num: num, // not read
    monsters: nums, // not read (list of three numbers)
    monstersrate: nums, // not read (list of three numbers)
    monsterhp: nums, // not read (list of three numbers)
    monsterspeed: nums, // not read (list of three numbers)
    mfrequency: nums, // not read (list of three numbers)
    gold: nums, // not read (list of three numbers)
    bosses: nums, // not read (list of three numbers)
    bosshp: nums, // not read (list of three numbers)
    bossspeed: nums, // not read (list of three numbers)
    nums: numLists, // not read (list of three pairs)
    bdrops: nums, // not read (list of three numbers)
    show_box: nums, // not read
  },

  seal_value: {
    id: num, // not read
    pet_quality: num, // not read
    value1: num, // not read
    value2: num, // not read
  },

  world_boss: {
    id: num, // boss row id, 6800000 upward
    oaid: num, // activity id or 0
    name: l10n, // screen and battle title
    dupid: id('duplication_stencil'), // boss stage in duplication_stencil
    damages: nums, // rising damage milestones, up to 10^12
    rewards: ids('drop_c'), // drop id per milestone
  },

  dup_explorer: {
    id: num, // map id (10002)
    type: num, // 1 guide map, other ordinary map
    map: text, // tiled map, "map/" + map + "/" + map
    homePos: num, // tile index of the home point
    icon: text, // not read
    initPos: nums, // points under clouds at the beginning
    mainEvents: nums, // missions in their order: dup_explorer_main ids
  },

  dup_explorer_main: {
    id: num, // 6000010, 6000110, 7000060 or 7200001
    eventDesc: l10n, // mission description
    startEvent: id('dup_explorer_event'), // event run when an unstarted map is entered
    searchEvents: numLists, // [event id, weight]; the one without a weight ends the mission
    energy: num, // not read
    mainEventRate: nums, // not read (list of three numbers)
  },

  dup_explorer_elite: {
    id: num, // not read
    randomEvents: any, // not read
    progress: any, // not read
    boss: any, // not read
  },

  dup_explorer_event: {
    id: num, // event id
    eventType: num, // 1 battle, 2 talk, 3 reward, 5 pet
    eventData: num, // type 2: talk id; else for the server
    preEid: num, // not read (0)
    lv: nums, // not read
    time: nums, // not read
    morality: nums, // not read
    step: nums, // not read
    nextEvents: ids('dup_explorer_event'), // event ids by talk option
    icon: text, // picture of the point: "task001" to "task024", or "talk-" and who speaks
    jump_id: idOrNone('jumpto_ui'), // jump run when done, 0 none
  },

  dup_explorer_reward: {
    id: num, // not read
    drop: num, // not read (8000000)
    times: nums, // not read ([low, high])
  },

  camp_box: {
    id: num, // box kind, 10001 to 10003
    dropId: id('drop_c'), // reward drop
    icon: frame, // sprite reference
    initPos: num, // not read
    name: l10n, // box name
    dailyDrawLimit: num, // boxes of this kind per day (3)
  },

  city_stencil: {
    id: num, // not read, 1 to 108
    exp: num, // not read, 45 to 2855
    drop: nums, // not read ([8000002, 8000003]) (list of two numbers)
    time: nums, // not read ([120, 300]) (list of two numbers)
  },

  duplication_root_cfg: {
    id: num, // position in the hub, contiguous from 1
    icon: frame, // sprite reference of the entry
    jump_id: id('jumpto_ui'), // jump run; picks the information panel
  },
}
