/*
 * Provides advice on trips, on moving house and on whether to leave or stay, with one bilingual
 * saying per tarot theme. Travel is meant broadly: begin, pause and steady deal with changing
 * one's home, while load and excess deal with a journey. Because a reader may have asked about
 * either, an entry that fits just one of them should still sound sensible to the other. The module
 * only stores text, and its single export is the one way in. Its imports serve type checking
 * alone, so the table can be loaded without running the modules they name.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Look entries up only with a real Theme. The declared type promises a Pair for every key, so if
 * an unchecked string were cast to Theme, the compiler would stay silent; an unknown name such as
 * "sea" would give undefined, and reading index 1 of that would throw. Some sayings depend on an
 * inner order or contrast that must survive rewording. In steady, the steps run from trial stay to
 * sending things to leaving the old place, so the old home is given up last. In guide, two years
 * of living there are set against two weeks, and the point lies in that gap.
 */
export const travelLines: Record<Theme, Pair> = {
  begin: [
    "先去住三天，再决定搬不搬，脚比地图诚实。",
    "Stay there three days before you decide to move, because feet are more honest than maps.",
  ],
  skill: [
    "会打包、会问路，你比自己想的更适合在路上。",
    "You can pack and ask the way, and you are better suited to the road than you think.",
  ],
  inner: [
    "想到那个地方时，肩膀是松是紧？身体已经投过票。",
    "When you think of that place, are your shoulders loose or tight? Your body has voted.",
  ],
  nurture: [
    "到了哪里，先安顿好吃和睡，异乡就有了家的样子。",
    "Wherever you arrive, settle food and sleep first, and a strange place begins to look like home.",
  ],
  order: [
    "证件、合同、押金逐项打勾，出发那天就只剩期待。",
    "Check off papers, contract, and deposit one by one, and on the day of leaving only anticipation is left.",
  ],
  guide: [
    "问一个在那边住满两年的人，别问刚去两周的。",
    "Ask somebody who has lived there for two years, and not for two weeks.",
  ],
  union: [
    "同行的人比目的地要紧，先对一对作息和预算。",
    "Company matters more than the destination, so compare sleeping hours and budgets first.",
  ],
  drive: [
    "票价和决心都不等人，定了就订。",
    "Neither fares nor resolve will wait, so once you are decided, book.",
  ],
  gentle: [
    "行程里留出空白，迟到的车也坏不了心情。",
    "Leave blanks in the itinerary, and a late train can't spoil the mood.",
  ],
  alone: [
    "一个人走一段路，会听见很久没听见的自己。",
    "Travel a stretch alone, and you will hear a voice of your own that has been silent for long.",
  ],
  turn: [
    "行程会被改，改过的那条路，常有更好的风景。",
    "Travel plans get changed, and the changed road often has the better view.",
  ],
  fair: [
    "走和留各得什么、失什么，写成两列，别漏了朋友那一行。",
    "Write what you gain and lose by going in two columns, and don't leave out your friends.",
  ],
  pause: ["还没看清要去哪里时，先别退租。", "Don't give up your lease before you see where you are going."],
  end: [
    "离开一个地方要好好道别，去吃最后一次那家早餐。",
    "Leave a place with a proper goodbye, and have breakfast there one last time.",
  ],
  bound: [
    "想离开的是这座城，还是城里的某个人？分清了再买票。",
    "Is it the city you want to leave, or somebody in it? Know that before you buy a ticket.",
  ],
  shake: [
    "路上会有变数，证件留好备份，另存一笔应急的钱。",
    "The road holds surprises, so copy your papers and carry an emergency sum.",
  ],
  hope: [
    "远方不必一天赶到，每个月靠近一点就好。",
    "You needn't reach the far place in a day, only come a little closer each month.",
  ],
  fog: [
    "照片里的城市都没有雨季，查一查它最差的那个月。",
    "Cities in photographs have no rainy season, so look up their worst month.",
  ],
  joy: [
    "出门就好好玩，邮件会等你回来。",
    "When you travel, enjoy it, and the mail will wait until you are back.",
  ],
  call: [
    "有个地方你念叨了好几年，把它从愿望挪到日历上。",
    "You have talked of one place for years, so move it from the wish list to the calendar.",
  ],
  whole: ["出去走一圈再回来，原来的地方也会变新。", "Go out, come back, and the old place turns new."],
  load: [
    "行李减三分之一，路就短三分之一。",
    "Take a third out of your luggage, and the road grows shorter by a third.",
  ],
  strife: [
    "旅途中的争执多半是饿了累了，先找饭馆。",
    "Quarrels on the road are mostly hunger and fatigue, so find a restaurant first.",
  ],
  hurt: [
    "带着伤心出远门可以，别指望换个地方它就不跟来。",
    "You may travel with a sore heart, but don't expect it to stay behind.",
  ],
  worry: [
    "给上路最担心的三件事各写一个应对，剩下的交给路。",
    "Write one answer to each of your three worst fears about the trip, and leave the rest to the road.",
  ],
  lack: [
    "钱不够走远，就走近，换条路回家也算出门。",
    "If money won't take you far, go near, for another way home is a journey too.",
  ],
  hold: [
    "舍不得旧住处，就带走一盆花，或者一张桌布。",
    "If it is hard to leave your old place, take a plant or a tablecloth along.",
  ],
  wait: [
    "动身的日子还没到，语言、证件、存款，先备好一样。",
    "The day of leaving hasn't come, so prepare one thing meanwhile: language, papers, or savings.",
  ],
  past: [
    "回一趟旧地看看，它会告诉你为什么想走。",
    "Visit a place where you used to live, and it will tell you why you want to go.",
  ],
  choose: ["选那座让你愿意早起的城。", "Choose the city that makes you want to get up early."],
  speak: [
    "走还是留，早点当面说，别让身边的人从别处听来。",
    "Say early and in person whether you go or stay, so that nobody close to you hears it elsewhere.",
  ],
  offer: [
    "远方有人肯接应你，先借住几天，人情慢慢还。",
    "If somebody out there will take you in, stay a few days and return the favor in time.",
  ],
  excess: ["一天赶五个地方，等于一个也没到。", "Five places in one day are none at all."],
  doubt: [
    "别人说那座城难混，先问他是哪一年去的。",
    "If people say that city is hard, ask in which year they went.",
  ],
  heal: [
    "换换空气有用，挑水边或林子，少排行程。",
    "A change of air helps, so choose water or woods and plan little.",
  ],
  steady: [
    "大搬动拆成小步：先试住，再寄东西，最后退房。",
    "Break a big move into small ones: try living there, send your things, then leave the old place.",
  ],
};
