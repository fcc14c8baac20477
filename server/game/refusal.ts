/** Why a request is refused: keys of the table `msg_lang`, whose text the player reads. */
export enum Code {
  Busy = 3,
  BadReconnectKey = 6,
  BadMessage = 7,
  ServerUnknown = 14,

  NotLoggedIn = 1003,
  Frozen = 1005,
  NoRole = 1006,
  RoleExists = 1007,
  NameTaken = 1008,
  NameLength = 1010,
  BadHead = 1012,
  NoPlayer = 1018,
  NotNow = 1019,

  NoCash = 1101,
  NoGold = 1102,
  VipTooLow = 1104,
  NoGuildCoins = 1110,
  NoMedals = 1111,
  NoTowerKeys = 1113,
  NoChocolate = 1114,
  NoLotteryTickets = 1116,
  NoArenaTickets = 1117,
  NoCampEnergy = 1118,
  NoExplorerEnergy = 1119,
  NoDarts = 1120,
  PartnerTooYoung = 1124,
  TopLevel = 1125,
  BreakFirst = 1126,
  NoBreakDue = 1127,
  AboveDrone = 1128,
  Locked = 1132,
  StageAhead = 1135,
  NoPoints = 1136,

  NoSuchItem = 1202,
  NotEnough = 1203,
  NotUsable = 1204,
  BadCount = 1205,
  AlreadyOwned = 1211,
  BadChoice = 1213,
  ChipLocked = 1214,
  ChipInCar = 1217,
  NoRelicCopies = 1220,
  AlreadyClaimed = 1222,
  NotClaimable = 1223,
  RelicFull = 1224,
  TooMany = 1226,
  NoEvent = 1317,
  UnknownPurchase = 1319,

  NoMedicine = 1610,
  TopMedicine = 1611,

  NoTask = 1701,
  TaskUnfinished = 1702,
  TaskPaid = 1703,
  NoActivityPoints = 1704,
  NoMail = 1801,
  MailClaimed = 1802,
  MailUnclaimed = 1803,
  ChatTooFast = 1805,
  ChatTooLong = 1806,
  BadName = 1809,
  NoChannel = 1810,

  NotOnShelf = 2101,
  SoldOut = 2102,
  NoMoreRestocking = 2104,
  ShopClosed = 2106,

  NoFriend = 2401,
  AlreadyFriends = 2403,
  FriendsFull = 2404,
  FriendIsFull = 2405,
  NoApplication = 2407,
  OneselfAsFriend = 2408,
  GiftSent = 2409,
  NoGift = 2411,
  NoMoreTries = 2504,
  NoRival = 2509,

  NoGuild = 2801,
  GuildGone = 2802,
  RankTooLow = 2803,
  InAnotherGuild = 2804,
  InGuild = 2805,
  GuildNameTaken = 2806,
  BadGuildName = 2807,
  JustLeftGuild = 2808,
  GuildFull = 2809,
  AlreadyApplied = 2810,
  ApplicationHandled = 2812,
  TooManyApplications = 2813,
  NoMember = 2814,
  PostTaken = 2816,
  Oneself = 2819,
  OnlyMembersGo = 2820,
  LeaderStays = 2822,
  GuildNameTooLong = 2823,
  NoticeTooLong = 2824,
  NothingLearned = 2828,
  DonatedToday = 2829,
  NoBossFights = 2834,
  NoTechnology = 2837,
  TopTechnology = 2838,
  TechnologyFirst = 2839,
  BasicsFirst = 2840,
  SignedInGuild = 2842,
  NotAlone = 2852,
  BadFlag = 2853,

  EventOver = 2902,
  EventPaid = 2903,
  EventUnfinished = 2904,
  BoughtAll = 2905,
  NoFund = 2906,
  NoCard = 2908,
  CardPaid = 2909,
  SignedToday = 2911,
  PassOver = 2917,

  CodeUnknown = 3001,
  CodeUsed = 3002,
  CodeExpired = 3003,
  CodeTooEarly = 3004,
  CodeKindUsed = 3006,
  CodeLevel = 3007,
  CodeGuesses = 3008,

  NoPartner = 3601,
  LastPartner = 3603,
  SameHero = 3604,
  TopStar = 3609,
}

export class Refusal extends Error {
  constructor(readonly code: Code) {
    super(`refused: ${Code[code]}`)
  }
}

/** Ends a request with a tip for the player. Refuse before you change anything. */
export function refuse(code: Code): never {
  throw new Refusal(code)
}

/** A count as a request may state it: whole, at least 1. */
export const checkCount = (count: unknown, most = Number.MAX_SAFE_INTEGER) => {
  if (!Number.isSafeInteger(count) || (count as number) < 1) refuse(Code.BadCount)
  if ((count as number) > most) refuse(Code.TooMany)
  return count as number
}
