import { decodeBase64 } from './base64'

/** Encoded, so that nobody has to read them in the code: words with blanks between them, in UTF-8 and Base64. */
const decode = (words: string) => new TextDecoder().decode(decodeBase64(words)).split(' ')

const ads = [
  '代充值',
  '低价代练',
  '代练',
  '外挂',
  '私服',
  '刷元宝',
  '出售账号',
  '收购账号',
  '免费领钻石',
  '点击领取',
  '兼职赚钱',
  '加群领',
  'buygold',
  'sellgold',
  'cheapgold',
  'goldseller',
  'freegems',
  'gemgenerator',
  'sellaccount',
  'buyaccount',
  'gamehack',
  'speedhack',
  'clickmylink',
]

const politics = decode(
  'aGl0bGVyIGhlaWxoaXRsZXIgbmF6aSB3aGl0ZXBvd2VyIGt1a2x1eGtsYW4g57qz57K5IOW4jOeJueWLkiDms5Xopb/mlq8g' +
    '56eN5peP5riF5rSX',
)

const violence = decode(
  'a2lsbHlvdXJzZWxmIHRlcnJvcmlzdCBtYXNzYWNyZSBzY2hvb2xzaG9vdGluZyBib21ibWFraW5nIOiHquadgCDmnYDkurog' +
    '56CN5q27IOeCuOatuyDmgZDmgJbooq3lh7sg5Yi25L2c54K45by5',
)

const porn = decode(
  'ZnVjayBwb3JuIGhlbnRhaSBibG93am9iIGhhbmRqb2IgcHVzc3kgYml0Y2ggd2hvcmUgY3VudCBkaWxkbyBtYXN0dXJiYXQg' +
    'bnVkZXMg6Imy5oOFIOijuOiBiiDnuqbngq4g5o+05LqkIOWNlua3qyDlq5blqLwg5oOF6ImyIOm7hOeJhyDlgZrniLE=',
)

/** What the word filter knows before the tables are there. */
export const defaultWord = [...ads, ...politics, ...violence, ...porn]
