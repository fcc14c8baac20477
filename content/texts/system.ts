/*
 * Brings together the texts that belong to no single mode: news of opened features, the navigation
 * bar, the opening story, settings, the battery saver and renaming. They are laid over the rows of
 * the system table when the module loads, and the result is one object of Chinese and English
 * pairs. Several entries are pieces meant to be joined with others, such as a separator or a state
 * word, so their blanks and small letters matter as much as their words.
 */
import type { Texts } from '../rows'
import { texts as rows } from '../tables/system'

/**
 * 'systemopen.and' is a separator: the English one carries its own blank after the comma, and
 * trimming it would glue the names together. 'Setting.On' and 'Setting.Off' are small in English
 * to fit behind a colon, as in "Music: on". In 'ECO.animStr' {1} follows without a blank, so
 * "Stage 3" and "..." give "Fighting Stage 3...". Story parts pair a title with a description
 * through the same three-digit ending, so a new part needs both, in both languages. The
 * 'Setting.BMode' entries are labels only: rewording "5 min" changes no waiting time.
 */
export const texts: Texts = {
  ...rows,

  // Announcement of new features
  'systemopen.新功能': ['新功能开启', 'Something new!'],
  'systemopen.and': ['、', ', '],
  'SystemOpen.CloseTips': ['{0}秒后自动关闭', 'Closes in {0}'],

  // Navigation bar
  'NavigationBar.Battle.Title': ['战 斗', 'Battle'],
  'NavigationBar.Companion.Title': ['同 伴', 'Partners'],
  'NavigationBar.Equip.Title': ['装 备', 'Gear'],
  'NavigationBar.Box.Title': ['宝 箱', 'Chests'],
  'NavigationBar.Bag.Title': ['背 包', 'Bag'],
  'NavigationBar.Explore.Title': ['探 索', 'Explore'],
  'NavigationBar.Companion.Title1': ['提升同伴', 'Train partners'],
  'NavigationBar.Shop.Title1': ['前往商店', 'Visit the shop'],

  // The story
  'Story.title.001': ['周一早上', 'It was a Monday'],
  'Story.desc.001': [
    '街上忽然多了很多慢吞吞的人。\n起初没人在意，毕竟是周一。',
    'The streets were full of slow, grumpy people.\nNobody noticed at first. It was a Monday.',
  ],
  'Story.title.002': ['捡到一架无人机', 'Lost and found'],
  'Story.desc.002': [
    '你在停车场捡到一架会骂人的无人机。\n它需要电池，你需要朋友。',
    'In a parking lot you found a drone with an attitude.\nIt needed batteries. You needed friends.',
  ],
  'Story.title.003': ['上路吧', 'Hit the road'],
  'Story.desc.003': [
    '带上球棒、汤锅和所有朋友。\n前面的路，总得有人去清一清。',
    'So pack a bat, a soup pot and everyone you like.\nSomebody has to clear that road.',
  ],

  // Notices and the clock
  'NoticeBox.title': ['公告', 'News from the road'],
  'ServerTime.tips': ['服务器时间：', 'Server Time:'],

  // Settings
  'SettingView.title': ['设置', 'Settings'],
  'Setting.Music': ['音乐：{0}', 'Music: {0}'],
  'Setting.Sound': ['音效：{0}', 'Sounds: {0}'],
  'Setting.Effect': ['点击特效：{0}', 'Tap sparkles: {0}'],
  'Setting.On': ['开', 'on'],
  'Setting.Off': ['关', 'off'],
  'setting.自动': ['自动省电', 'Nap when idle'],
  'Setting.BMode1': ['5分钟', '5 min'],
  'Setting.BMode2': ['15分钟', '15 min'],
  'Setting.BMode3': ['30分钟', '30 min'],
  'Setting.BMode4': ['从不', 'Never'],
  'Setting.Logout': ['切换服务器', 'Change server'],
  'Setting.Service': ['获取帮助', 'Get help'],
  'Setting.ServiceTips': ['请联系你获得本游戏链接的人', 'Ask whoever gave you the link to this game'],
  'Setting.Agreement': ['用户协议', 'Terms'],
  'Setting.Policy': ['隐私政策', 'Privacy'],
  'Setting.公告': ['公告', 'News'],
  'SettingView.cdkey.title': ['兑换码', 'Gift code'],
  'SettingView.cdkey.tips': ['请输入兑换码', 'Type your code'],
  'SettingView.cdkey.use': ['兑换', 'Unwrap'],

  // Battery saver
  'offline.省电模式': ['省电模式', 'Shh, the phone is napping'],
  'offline.滑动解锁': ['滑动解锁', 'Slide to wake it'],
  'ECO.animStr': ['{0} 战斗中{1}', 'Fighting {0}{1}'],

  // Name
  'rename.title': ['修改名字', 'A new name'],
  'rename.tips': ['请输入新的名字', 'What do people call you?'],
  'setting.改名字': ['改名', 'Change it'],
  'Change.name.length': ['名字太短了', 'That name is a bit short'],
  'Change.name.Invalid': ['名字不能包含空格、表情或特殊字符', 'No blanks, smileys or odd signs, please'],
}
