/*
 * Gives the garage, the assist skills and the chips their words, as one object that leads from a
 * key to a pair of texts, Chinese first and English second. It takes over the rows of the table
 * module and lays its own entries over them. Numbers and names come in through {0}, {1} and {2},
 * which count arguments by position, so both languages of a key have to mean the same thing by the
 * same number. The object is complete once the module has loaded.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/vehicle'

/**
 * The spread stands first so that an entry written here wins over a row with the same key; at the
 * end it would undo these entries. `Texts` takes any string as a key, so a misspelt one still
 * compiles and just adds another text. Placeholders may change places between the languages, but
 * not their meaning: `Firmware.skillquality1` filled with 'A' and 3 reads '3 skills, up to A', as
 * {0} is the best grade and {1} the count. A \n within a text breaks the line.
 */
export const texts: Texts = {
  ...rows,

  // The garage
  'BaseCar.garage': ['车库', 'Garage'],
  'BaseCar.modification': ['改装', 'Workshop'],
  'BaseCar.SkillAssist': ['支援', 'Assists'],
  'BaseCar.lv': ['等级 {0}', 'Level {0}'],
  'BaseCar.upLv': ['升级', 'Level up'],
  'BaseVehicle.goto': ['前往', 'Go'],
  'BaseVehicle.skill': ['技能', 'Skills'],
  'BaseVehicle.type.front': ['车头', 'Front'],
  'BaseVehicle.type.side': ['侧面', 'Side'],
  'BaseVehicle.type.top': ['车顶', 'Roof'],
  'BaseVehicle.type.back': ['车尾', 'Back'],
  'BaseCar.SkinUnlockInfo': ['在{0}的{1}安装{2}后解锁', 'Plug in the {2} for this look: {0}, {1}'],

  // Assist skills
  'BaseCar.SkillBag': ['支援技背包', 'All assists'],
  'BaseCar.SkillSelect': ['支援技选择', 'On board'],
  'BaseCar.SkillPs': ['拖动图标可调整释放顺序', 'Drag the icons to change who goes first'],
  'BaseCar.SkillActive': ['激活', 'Build'],
  'BaseCar.SkillActiveTips': ['支援技已激活', 'Built! What does this button do?'],
  'BaseCar.SkillLvUp': ['升级', 'Tune up'],
  'BaseCar.SkillLvUpTips': ['支援技升级成功', 'Tuned up!'],
  'BaseCar.SkillEquip': ['选择', 'Load'],
  'BaseCar.SkillRemove': ['卸下', 'Unload'],
  'BaseCar.NoEmptySkillSlot': ['没有空的技能槽', 'No room on board. Unload something first.'],

  // One chip
  'BasePart.Quality': ['品质', 'Grade'],
  'BasePart.Type': ['类型', 'Kind'],
  'BasePart.attTitle': ['芯片属性', 'What it does'],
  'BasePart.skillTitle': ['芯片技能', 'What it knows'],
  'BasePart.change': ['更换', 'Swap'],
  'BasePart.remove': ['卸下', 'Take out'],
  'BasePart.debug': ['调试', 'Re-roll'],
  'BaseVehicle.锁定': ['锁定', 'Locked'],

  // Chips
  'Firmware.bag': ['芯片背包', 'Chips'],
  'Firmware.equip': ['安装', 'Plug in'],
  'Firmware.replace': ['替换', 'Swap'],
  'Firmware.noChips': ['没有空闲的芯片', 'No spare chips. The better supply chests hide some.'],
  'Firmware.BagSelectWarn': ['请先选择芯片', 'Pick a chip first'],
  'Firmware.compose': ['合成', 'Combine'],
  'Firmware.composeNotEnough': ['芯片数量不足', 'You need four more of the same kind'],
  'Firmware.OneKeyCompose': ['一键合成', 'Combine all'],
  'Firmware.OneKeyConfirm': ['是否合成以下芯片？', 'Turn your spare chips into these?'],
  'Firmware.OneKeyPutOn': ['一键放入', 'Fill up'],
  'Firmware.skillDebug': ['技能调试', 'Teach it something new'],
  'Firmware.skillSelect': ['自选技能', 'Pick a skill'],
  'Firmware.skillRetain': ['保留技能', 'Keep a skill'],
  'Firmware.skillSelTimes': ['自选次数 {0}', 'Free picks: {0}'],
  'Firmware.debugTimeDesp': ['再调试{0}次可自选技能', 'Re-rolls until a free pick: {0}'],
  'Firmware.cantSelSelect': ['自选次数不足', 'No free pick yet. Keep rolling!'],
  'Firmware.skillquality1': ['{1}个技能，最高{0}', '{1} skills, up to {0}'],
  'Firmware.skillquality2': ['随机获得{1}个技能，品质最高为{0}', 'Knows {1} random skills, {0} at best'],
  'BaseVehicle.firmware.keepskill': ['保留技能', 'Skills to keep'],
  'BaseVehicle.firmware.tips': [
    '五块相同芯片可合成一块更高级的芯片',
    'Five of a kind make one of the next grade',
  ],

  'Help.Car': [
    '基地车会自动参战，等级由所有车辆共享。\n芯片及其技能会提升全队能力，相同的技能只算一次。芯片还会改变外观。\n四个支援槽每回合轮到一个。',
    'Your vehicle fights along by itself. All vehicles share one level.\nChips and their skills make the whole squad stronger, in any car. A skill that several chips know counts once.\nThe four assist slots take turns, one each round.',
  ],
  'Help.FirmwareCompose': [
    '五块相同的芯片合成一块更高级的芯片。\n锁定的芯片不会被消耗。\n可以从消耗的芯片中保留技能。',
    'Five chips of a kind make one of the next grade.\nLocked chips are safe.\nYou may keep skills of the chips you put in.',
  ],
}
