/*
 * Turns three long documents, the terms, the privacy policy and the credits, into single text
 * entries, one for each line. The lists hold pairs of Chinese and English without keys; a helper
 * gives each line its key from a prefix and its position, and the results are spread into the
 * exported map beside the titles and buttons. Order in a list is therefore both the reading order
 * and the key. A line added in the middle moves the keys of those after it, while one added at the
 * end leaves the others alone.
 */
import type { Texts } from '../rows'
import type { Words } from '../wording'

/** The user agreement, line by line. */
const terms: Words[] = [
  [
    '欢迎来到末世！以下是上路的规矩，开始游戏即表示同意。',
    'Welcome, survivor! These are the rules of the road. By playing you agree to them.',
  ],
  ['一、你的账号', '1. Your account'],
  [
    '账号只属于你本人，请勿出售、出租或转借。',
    'Your account is yours alone. Please do not sell, rent or lend it.',
  ],
  ['游戏靠你的设备认出你，请保管好它。', 'The game knows you by your device. Take good care of it.'],
  [
    '发现账号被他人使用时，请尽快告诉给你游戏链接的人。',
    'Somebody else got in? Tell whoever gave you the link to this game.',
  ],
  ['二、未成年人', '2. Young survivors'],
  [
    '未成年人请与监护人一起阅读本协议。',
    'If you are under age, read this together with a parent or guardian.',
  ],
  ['未经监护人同意，请勿充值。', 'Never spend money here without their permission.'],
  ['三、公平游戏', '3. Fair play'],
  ['名字、公告和聊天请友善待人。', 'Be kind in names, notices and chat.'],
  ['禁止威胁、歧视、刷屏和广告。', 'No threats, no hate, no spam, no advertising.'],
  ['禁止使用外挂、脚本或修改过的客户端。', 'No bots, no cheats, no tampered versions of the game.'],
  [
    '发现漏洞请告诉我们，不要利用它。',
    'Found a bug that fills your bag? Please report it and leave it alone.',
  ],
  [
    '违反规则可能会被禁言、暂停或封停账号。',
    'Whoever breaks these rules may be muted, suspended or lose the account.',
  ],
  ['四、购买', '4. Purchases'],
  ['不花钱也可以玩。', 'You can play without paying anything.'],
  [
    '金条、道具和同伴仅供在游戏内使用，不能兑换为现金。',
    'Gold, items and partners are for use in the game. They cannot be turned back into money.',
  ],
  [
    '部分礼包含有随机奖励，购买前请先查看内容。',
    'Some packs hold random rewards. Have a look inside before you buy.',
  ],
  ['付款与退款由你的平台处理。', 'Your platform takes care of payments and refunds.'],
  ['五、游戏服务', '5. The game'],
  ['游戏会不断调整、修复和更新。', 'The game keeps changing: we balance, repair and add things.'],
  [
    '服务器有时需要维护，我们会尽量提前通知。',
    'Sometimes the server needs a rest. We try to tell you first.',
  ],
  ['若游戏停止运营，我们会提前公告。', 'If the game ever has to close, we will say so ahead of time.'],
  ['六、权利归属', '6. What belongs to whom'],
  [
    '游戏的画面、声音和文字归其作者所有。',
    'The pictures, sounds and words of the game belong to those who made them.',
  ],
  [
    '你写的内容归你所有，并允许我们向相应的玩家展示。',
    'What you write stays yours. You let us show it to the players it is meant for.',
  ],
  ['七、其他', '7. The small print'],
  ['本协议可能更新，最新版本始终在这里。', 'These rules may change. The latest ones always stand here.'],
  ['本协议与法律不一致时，以法律为准。', 'Where the law says otherwise, the law wins.'],
  ['有疑问？点击设置中的“获取帮助”。', 'Questions? Tap "Get help" in the settings.'],
  ['一路平安！', 'Safe travels!'],
]

/** The privacy policy, line by line. */
const privacy: Words[] = [
  ['我们只保留游戏需要的信息。', 'We keep only what the game needs to know.'],
  [
    '服务器上：账号、名字、游戏进度、购买记录，以及你写给他人的内容。',
    'On the server: your account, your name, your progress, your purchases and what you write to others.',
  ],
  ['你的设备上：设置和登录信息。', 'On your device: your settings and your login.'],
  [
    '其他玩家可以看到你的名字、头像、等级、阵容和在线状态。',
    'Other players see your name, picture, level and squad, and whether you are around.',
  ],
  [
    '这些信息用于运行游戏、防止作弊和帮助你解决问题。',
    'We use all this to run the game, to keep it fair and to help you when you write to us.',
  ],
  [
    '付款和广告由你的平台按其规则处理，我们看不到你的银行卡信息。',
    'Payments and clips are up to your platform and its rules. We never see your card.',
  ],
  ['我们不会出售你的信息。', 'We do not sell what we know about you.'],
  ['只有法律要求时，我们才会提供给他人。', 'We hand it to others only where the law demands it.'],
  [
    '你可以询问我们保存了哪些信息，并要求更正。',
    'Ask us what we know about you, and we will tell you and put mistakes right.',
  ],
  [
    '你也可以要求删除账号，删除后无法恢复。',
    'Ask us to delete your account, and everything in it is gone for good.',
  ],
  ['监护人可以代未成年人提出以上要求。', 'Parents and guardians may ask all this for their children.'],
  ['本政策更新时，新的内容会显示在这里。', 'If any of this changes, you will read it here.'],
  ['联系方式：设置中的“获取帮助”。', 'To reach us, tap "Get help" in the settings.'],
]

/** Whose works the game shows, as their licences ask; CREDITS.md says more. */
const credits: Words[] = [
  ['有些东西是别人画的，谢谢你们！', 'We borrowed some fine things. Thank you!'],
  [
    '图标：Game Icons (game-icons.net)，作者 Lorc、Delapouite 及其他贡献者。\n许可：CC BY 3.0 (creativecommons.org/licenses/by/3.0)\n我们修改了颜色、描边和阴影。',
    'Icons: Game Icons (game-icons.net) by Lorc, Delapouite and contributors.\nLicence: CC BY 3.0 (creativecommons.org/licenses/by/3.0)\nWe changed colours, outlines and shading.',
  ],
  [
    '图标：Fluent Emoji Flat，作者 Microsoft Corporation。\n许可：MIT。我们修改了描边和阴影。',
    'Icons: Fluent Emoji Flat by Microsoft Corporation.\nLicence: MIT. We changed outlines and shading.',
  ],
  [
    '字体：Lilita One (Juan Montoreano)、Fredoka (The Fredoka Project Authors)、ZCOOL KuaiLe (The ZCOOL KuaiLe Project Authors)。\n许可：SIL Open Font License 1.1 (openfontlicense.org)',
    'Letters: Lilita One by Juan Montoreano, Fredoka by The Fredoka Project Authors, ZCOOL KuaiLe by The ZCOOL KuaiLe Project Authors.\nLicence: SIL Open Font License 1.1 (openfontlicense.org)',
  ],
  [
    '引擎盖下：PixiJS、pixi-dragonbones-runtime、@pixi/sound、@noble/ciphers 和 @noble/hashes。\n许可：MIT',
    'Under the hood: PixiJS, pixi-dragonbones-runtime, @pixi/sound, @noble/ciphers and @noble/hashes.\nLicence: MIT',
  ],
  ['其余的都是我们自己画的，包括那些僵尸。', 'The rest is our own doing. Yes, the zombies too.'],
]

/**
 * Keys count from 1 and have no leading zeros, so the first line of 'Help.用户协议' becomes
 * 'Help.用户协议1' and the tenth 'Help.用户协议10'. Sorting the keys as text would put 10 before 2; go by
 * the number instead. The section numbers inside the wording are typed by hand and have nothing to
 * do with the key: the heading "2. Young survivors" is the sixth line and ends up under 6. A
 * prefix that itself ends in a digit could run into another one's numbers. An empty list gives an
 * empty object, which adds nothing when spread.
 */
const numbered = (key: string, lines: Words[]): Texts =>
  Object.fromEntries(lines.map((words, i) => [`${key}${i + 1}`, words]))

/**
 * The plain keys are titles and buttons, the numbered ones the documents themselves. Mind the
 * privacy policy: its title is under '隐私协议', but its lines are under 'Help.用户隐私政策', so one can't
 * be worked out from the other. 'Setting.Credits' without a number is the title and doesn't clash
 * with its lines, which start at 'Setting.Credits1'. A credit with line breaks in it still counts
 * as one line and takes one key. Chinese and English share each key, so a clause has to be added
 * to, or taken from, both at once.
 */
export const texts: Texts = {
  用户协议: ['用户协议', 'Terms'],
  隐私协议: ['隐私协议', 'Privacy'],
  同意: ['同意', 'Agree'],
  拒绝: ['拒绝', 'Decline'],
  请勾选同意相关协议: ['请勾选同意相关协议', 'Tick the terms first, please'],
  ...numbered('Help.用户协议', terms),
  ...numbered('Help.用户隐私政策', privacy),
  'Setting.Credits': ['致谢', 'Credits'],
  ...numbered('Setting.Credits', credits),
}
