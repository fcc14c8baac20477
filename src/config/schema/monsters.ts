import { figure, frame, id, idOrNone, ids, l10n, model, num, nums, options, pairs, text } from './types'

/** Fields of the monsters tables, in file order and under the names of the data files. */
export const monsters = {
  monster_stencil: {
    id: num, // monster id, 3100000 upward
    name: l10n, // monster name
    type: num, // 1 ordinary, 2 boss, 3 partner-like, 4 chest
    quality: num, // grade 1 to 3, guild boss frame
    job: num, // job icon of a tower guard
    race: num, // not read (0)
    model: id('model_stencil'), // model_stencil id
    buff_team: nums, // not read (empty)
    initWeapons: ids('weapon'), // ordinary and anger weapon ids, 0 none (list of two numbers)
    passive_skill: ids('skill_stencil'), // further skill ids, 0 none
    born_eff: num, // not read (0)
    death_eff: num, // not read (0)
    ying_eff: num, // not read (0)
    speed: num, // not read (0)
  },

  model_stencil: {
    id: num, // model id, 7000000 upward
    icon: frame, // sprite reference of the head icon
    model: model, // prefab path below "model/"; weapons: "file:slot"
    model_ios: text, // not read ("")
    radii: num, // not read (0.2)
    height: num, // not read (1)
    scale: num, // not read (0.7)
    ui_scale: num, // not read (1)
    offset: nums, // not read (empty)
    offset2: nums, // not read ([0, 0, 0]) (list of three numbers)
    offset3: nums, // not read ([0, 0, 0]) (list of three numbers)
    turn: num, // not read (3000)
    acc: num, // not read (100)
    born_audio: num, // not read (0)
    hurt_audio: num, // not read (0)
    death_audio: num, // not read (0)
    home_audio: pairs, // not read (empty) (list of [key, value] pairs, built into a map)
  },

  talk_stencil: {
    id: num, // dialogue id, 1001-3000 or 1000001 upward
    name: l10n, // speaker, "#playerName" the player's own name
    text: l10n, // the line
    background: text, // background picture
    text_background: text, // "dialogue", "dialogue01" or "dialogue02"
    spine: figure, // speaking figure, model 0 none
    next_talk: idOrNone('talk_stencil'), // following line, 0 the last
    next_talk_opt: options, // answers, empty none (list of option records {text})
  },

  dup_monster_talk: {
    id: num, // 10 × stage id + wave index
    talk_list: options, // one line per monster position (list of option records {text})
  },

  player_battery: {
    id: num, // battery kind 1 to 3
    name: text, // not read
    attribute: nums, // attribute ids raised ([1])
    value: nums, // amounts added (200, 800, 2000)
    duration: nums, // element 0: seconds (600, 1200, 1800)
    frequency: nums, // element 0: shots per second (7, 8, 9)
    multiple: nums, // element 0: speed multiple (1.5, 2, 2)
    speed_icon: frame, // sprite of the speed badge
  },
}
