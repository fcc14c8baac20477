import type { Texts } from '../rows'

/** The way into the game and between its servers. Where the code speaks Chinese, its words are the key. */
export const texts: Texts = {
  'Login.btnEnterGame.Title': ['进入游戏', 'Start'],
  'Login.account': ['你的账号', 'Who goes there?'],
  'Login.login': ['登录', 'Log in'],
  'Login.change': ['换服', 'Change'],
  'Login.agreement': [
    '我同意<on click="showProtocol" param="1"><color=#ffcf33>《用户协议》</color></on>和<on click="showProtocol" param="2"><color=#ffcf33>《隐私协议》</color></on>',
    'I agree to the <on click="showProtocol" param="1"><color=#ffcf33>Terms</color></on> and <on click="showProtocol" param="2"><color=#ffcf33>Privacy</color></on>',
  ],
  'SelectServer.title': ['选择服务器', 'Pick a server'],
  '你的账号已冻结!': [
    '你的账号已冻结!',
    'This account is on ice. Ask whoever gave you the link to this game.',
  ],
  '你的账号被登录!': [
    '你的账号被登录!',
    'Somebody else just took your seat: this account logged in elsewhere.',
  ],
  '当前客户端不是最新版本!': [
    '当前客户端不是最新版本!',
    'This game is a little stale. Restart to get a fresh one!',
  ],
  服务器正在维护中: ['服务器正在维护中', 'The server is in the workshop. Back soon!'],
  '未知错误码: {0}': [
    '未知错误码: {0}',
    'Something went sideways, and we have no word for it yet (number {0}).',
  ],
  请求异常: ['请求异常', 'The line is crackling. Try again in a moment!'],
}
