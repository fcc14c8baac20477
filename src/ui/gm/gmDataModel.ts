import { DataModel } from '@/core/dataModel'

declare module '@/core/dataModel' {
  interface DataModels {
    gm: GmDataModel
  }
}

/** A command as the console offers it. Both parameters can be changed before it runs. */
export interface GmCommand {
  commandName: string
  /** What the server understands, or something that the client does itself. */
  comment: string
  para1: string
  desc1: string
  para2: string
  desc2: string
}

type Line = [
  commandName: string,
  comment: string,
  para1?: string,
  desc1?: string,
  para2?: string,
  desc2?: string,
]

/** "setProp" changes a field of the role: its name, then its value. */
const lines: Line[] = [
  ['宝箱积分', 'setProp', 'box_score', '', '10000', '宝箱积分'],
  ['圣物制造积分', 'setProp', 'holy_score', '', '10000', '圣物积分'],
  ['摩天大楼层数', 'endless', '', '层数'],
  ['打印红点数据', 'PrintReddot'],
  ['最佳阵容！满星满级', 'superMan2', '', '全家满星满级', '', '全家满星满级'],
  ['最强五人！满星满级', 'superMan', '', '你们都弱爆了！', '', '我要打十个！'],
  ['竞技场战令经验', 'setProp', 'awo_exp', '', '50', '竞技场战令经验'],
  ['添加物品', 'addItem', '', '物品id', '1', '物品数量'],
  ['金币', 'setProp', 'mny', '', '1000000000', '金币数量'],
  ['钻石', 'setProp', 'tre', '', '1000000', '钻石数量'],
  ['公会币', 'setProp', 'lgmny', '', '1000000', '公会币数量'],
  ['公会贡献', 'setProp', 'donation', '', '1000000', '公会贡献数量'],
  ['巧克力', 'setProp', 'chocolate', '', '1000000', '巧克力数量'],
  ['飞镖', 'setProp', 'wheel_times', '', '1000', '飞镖数量'],
  ['竞技场挑战次数', 'setProp', 'arena_times', '', '100', '挑战次数'],
  ['本服竞技场挑战次数', 'setProp', 'local_arena_times', '', '100', '挑战次数'],
  ['战力消息测试', 'popFF', '', '', '', '战力测试'],
  ['增加体力', 'setProp', 'energy', '', '100', '体力数量'],
  ['招募一次', 'recruitOnce', '', '', '', '招募一次'],
  ['招募十次', 'recruitTen', '', '', '', '招募十次'],
  ['添加邮件', 'addMail', '9430000', '邮件配置ID', '1', '邮件数量'],
  ['通关', 'dup', '6100050', 'mainDupID'],
  ['设置登录天数(签到测试)', 'setLoginDay', '1', '登录天数'],
  ['设置签到天数(签到测试)', 'setSignDay', '1', '签到天数'],
  ['设置离线时间', 'setOffline', '2', '挂机小时'],
  ['设置活动完成', 'activityComplete', '', '活动ID'],
  ['杀死公会boss', 'legionBossKill'],
  ['探索队伍血量', 'dupExploreHp'],
]

/** What the developers' console can do. */
export class GmDataModel extends DataModel {
  readonly gmConfig: GmCommand[] = lines.map(
    ([commandName, comment, para1 = '', desc1 = '', para2 = '', desc2 = '']) => ({
      commandName,
      comment,
      para1,
      desc1,
      para2,
      desc2,
    }),
  )
}
