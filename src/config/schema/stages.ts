import { id, ids, l10n, num, nums, text, texture } from './types'

/** Fields of the stages tables, in file order and under the names of the data files. */
export const stages = {
  monster_group: {
    id: num, // wave id, contiguous from 1
    monsterId: ids('monster_stencil'), // up to six monster ids by position, 0 empty
    monster_level: ids('home_monster_level'), // home_monster_level id per position (list of six numbers)
    attr_times: nums, // factors on the level row's values (list of nine numbers)
    monster_type: num, // 0 ordinary, 1 marked, 2 chest wave
  },

  main_dup: {
    id: num, // stage id, 6100000 + n - 1
    name: l10n, // stage name, "Level " and n
    background: texture, // texture path of the battle background
    bgm: num, // not read (7200100)
    guide_id: text, // tutorial triggers by wave, "0#9700000"
    groupId: ids('monster_group'), // waves in fighting order, 1 to 7
    guardsdropIds: ids('drop_c'), // loot of a cleared stage; one or two drop ids
    drop: ids('drop_c'), // element 0: coin drop of the stage (list of four numbers)
    time: nums, // seconds for one idle find of each drop
  },

  main_dup_reward: {
    id: id('main_dup'), // a main-line stage id
    dupReward: id('drop_c'), // drop id of the reward
  },

  monster_level: {
    id: num, // not read
    attribute: nums, // not read (list of nine numbers)
    value: nums, // not read (list of nine numbers)
  },

  home_monster_level: {
    id: num, // monster level
    attribute: nums, // attribute ids [1, 3, 2, 4, 5, 6, 7, 8, 13] (list of nine numbers)
    value: nums, // base values before the wave's factors (list of nine numbers)
  },
}
