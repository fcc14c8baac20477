import type { Texts } from '../rows'

// The chat makes one button of every two text units. Old phones know these, too.
const faces = '😀😂😊😍😎😏😴😭😡😱😜😵😇👻💀👹👍👎👏🙏💪🔥💥🎉🍕🍅🔧🚗🚀🔋'

/** Chat, friends, invitations and mail. */
export const texts: Texts = {
  // Chat
  'Chat.crosssever': ['跨服', 'Everyone'],
  'Chat.guild': ['公会', 'Guild'],
  'Chat.send': ['发送', 'Send'],
  'Chat.Tips': ['说点什么吧', 'Say something nice'],
  'Chat.limit': ['通关{0}后即可发言', 'Your radio has no antenna yet. Clear {0} to get one!'],
  'Chat.Faces': [faces, faces],

  // Friends
  'FriendView.Title': ['好友', 'Friends'],
  'FriendView.gameTag.Title': ['好友', 'Friends'],
  'FriendView.recommendTag.Title': ['推荐', 'New faces'],
  'FriendView.applyTag.Title': ['申请', 'Requests'],
  'FriendView.online.Title': ['在线', 'Online'],
  'FriendView.LoginTime.Title': ['{0}在线', 'Seen {0}'],
  'FriendView.one_give_gift.Title': ['一键赠送领取', 'Swap all gifts'],
  'FriendView.free_refresh.Title': ['免费刷新', 'Free refresh'],
  'FriendView.refresh.Title': ['刷新', 'Refresh'],
  'Friend.增加': ['添加', 'Add'],
  'FriendView.agree_btn.Title': ['同意', 'Accept'],
  'FriendView.reject_btn.Title': ['拒绝', 'Decline'],
  'FriendView.price': ['X{0}', 'X{0}'],
  'FriendView.nobody': ['这里还没有人', 'Nobody here yet'],
  'FriendView.tips.swapped': ['今天的礼物都送完了', 'All gifts are swapped for today'],
  'FriendView.tips.given': ['今天已经给TA送过礼物了', 'You gave this one a present today'],
  'FriendView.tips.Apply': ['好友申请已发送', 'Friend request sent. Fingers crossed!'],
  'FriendView.tips.delete': ['已删除好友', 'You two went separate ways'],
  'FriendView.tips.gift': ['好友礼物已送达', 'Sharing is caring!'],
  一键领取赠送成功: ['一键领取赠送成功', 'Gifts sent, gifts opened. Everybody is happy!'],
  好友数上限: ['好友数上限', 'Your friend list is full'],
  对方好友列表已满: ['对方好友列表已满', 'Too popular: that friend list is full'],

  // Invitations
  'battleUI001.邀请好友': ['邀请好友', 'Invite friends'],
  'InviteFriend.Tag.Title1': ['通关10关', 'Stage 10'],
  'InviteFriend.Tag.Title2': ['通关50关', 'Stage 50'],
  'InviteFriend.Tag.Title3': ['通关200关', 'Stage 200'],
  'InviteFriend.Tag.Title4': ['排行榜', 'Ranking'],
  'Share.copied': ['邀请链接已复制，发给朋友吧', 'Link copied. Now send it to a friend!'],
  'InviteFriend.button': ['邀请', 'Invite'],
  'InviteFriend.number': ['已邀请：{0}', 'Friends invited: {0}'],
  'inviteF.邀请': ['好友通关第10关：{0}', 'Friends past Stage 10: {0}'],
  已领取奖励: ['已领取奖励', 'You already took that'],

  // Mail
  'Mail.title': ['邮件', 'Mail'],
  'Mail.Desp': ['{0}/{1}，超过{2}条将清除最早的', '{0}/{1}. After {2} the oldest gets thrown out.'],
  'Mail.notRead': ['未读', 'New'],
  'Mail.alreadyRead': ['已读', 'Read'],
  'Mail.remainDay': ['剩余{0}天', 'Days left: {0}'],
  'Mail.Sender': ['发件人：{0}', 'From {0}'],
  'Mail.ReceiveTime': ['发送时间：{0}', 'Sent {0}'],
  'Mail.Fujian': ['附件', 'In the envelope'],
  'Mail.ExistWarning': ['邮件保留30天，请及时领取附件', 'Letters crumble after 30 days, presents and all'],
  'Mail.GetReward': ['领取', 'Claim'],
  'Mail.Delete': ['删除', 'Throw away'],
  'Mail.empty': ['信箱是空的，他有点饿了', 'No letters. He is getting hungry.'],
  'Mail.oneKeyRewardAll': ['一键领取', 'Claim all'],
  'Mail.noItemCanReward': ['没有可领取的附件', 'No presents right now'],
  'Mail.DeleteAllRead': ['删除已读', 'Delete read'],
  'Mail.sureDeleteAll': ['确定删除所有已读邮件吗？', 'Throw away every letter you have read?'],
  'Mail.notEmailCanDelete': ['没有可删除的邮件', 'Nothing to throw away'],
  'Mail.needGetReward': ['请先领取附件', "There's still something in the envelope"],
}
