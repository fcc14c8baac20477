/** What computer players say to everybody: English, or Chinese when their name is. */
export const smallTalk = `Good morning, wasteland!
Who put a cone on my bus?
I knitted a scarf for the world boss. He cried.
Selling one left sock. Barely haunted.
Does anyone else's drone snore?
My toaster says hi.
Found a can without a label. Wish me luck.
It's peaches. It's always peaches.
Stage 100 at last. My thumb wants a holiday.
Tip: mushrooms first, questions later.
Has anybody seen my other glove?
The mall is open. So are all its doors. And walls.
Traded my umbrella for a bazooka. It rains.
Why is there always one cable too many?
Monsters hate this one weird mop.
Three chests, four socks. I count on you, science.
Anyone up for a guild? We have a kettle.
Just waved at a zombie. It waved back. We're engaged.
My squad voted. We're having beans again.
Do not press the horn twice. Trust me.
Somebody parked a tank on my tomatoes.
Ten shots later: still no Gatling granny.
Off to bed. If I'm late tomorrow, I was eaten.
The bus has wifi now. It's one bar and it lies.
有人看到我的拖把吗？
今天的罐头是桃子味的！
楼下的丧尸又在跳广场舞。
刚抽到新同伴，她自带锅。`.split('\n')

/** What they say to their guild. */
export const guildTalk = `Who fed the dog twice?
The boss is ticklish. Left knee. Pass it on.
Kettle's on. Bring your own mug.
Somebody sat on my helmet again.
I rang the bell. My ears are still ringing.
Boss first, snacks later. Fine, snacks first.
The pig is hungry. Who has gold?
Quiet please, Hank is polishing the pole.
门口那位又在敲门了。
谁把消防车停在厨房里了？`.split('\n')

/**
 * One character from U+4E00 to U+9FFF is enough, so a name that mixes scripts counts as Chinese,
 * while Latin letters, digits, an empty text or Chinese punctuation alone do not. Callers compare
 * the result for a line with the result for a name, which pairs speakers and lines in both
 * directions. The pattern has no `g` flag, so `test` remembers no position between calls and the
 * same text gets the same answer each time.
 */
export const isChinese = (text: string) => /[\u4e00-\u9fff]/.test(text)
