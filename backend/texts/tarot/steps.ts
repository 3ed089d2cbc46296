/*
 * Supplies the parts of a closing sentence that gives one small task. A lead is the frame, with
 * {when} filled by a moment and {step} by an action, so the lists must fit each other in grammar
 * whichever entries meet. Moments are grouped by element and actions by what the question is
 * about. For a given element and matter there are 4 leads, 3 moments and 5 steps, which makes 60
 * possible sentences. Each entry is a pair, Chinese first and English second, and both halves have
 * to say the same thing.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/texts/question/matters";
import type { ElementKey } from "#/contract/common";

/** The last sentence: one small thing to do, at a time that suits the person. */
export const stepLeads: readonly Pair[] = [
  ["最后留一件小事：{when}，{step}。", "One small thing to do: {when}, {step}."],
  ["牌可以收起来了。{when}，{step}。", "The cards can be put away now. {when}, {step}."],
  ["要做的只有一件：{when}，{step}。", "There is only one thing to do: {when}, {step}."],
  ["走一小步就好：{when}，{step}。", "One short step will do: {when}, {step}."],
];

/** Moments that hold something of the element that helps a person. */
export const moments: Record<ElementKey, readonly Pair[]> = {
  wood: [
    ["清早出门前", "in the morning before you go out"],
    ["在有树的路上走一圈以后", "after a walk along a street with trees"],
    ["坐在看得见绿色的地方", "in a place with something green in view"],
  ],
  fire: [
    ["趁中午光线好", "around noon, while the light is good"],
    ["晚上把灯开亮", "in the evening, with the lamps turned up"],
    ["活动到身上发热以后", "after some exercise that warms you"],
  ],
  earth: [
    ["吃完饭，碗还没收的时候", "after a meal, before the dishes are cleared"],
    ["午后坐定了", "in the afternoon, once you sit comfortably"],
    ["做完一道菜以后", "after you have cooked something"],
  ],
  metal: [
    ["傍晚理好桌面以后", "toward evening, when your table is tidy"],
    ["把手机调成静音以后", "with your phone on silent"],
    ["收拾好房间一角以后", "when one corner of the room is tidy"],
  ],
  water: [
    ["睡前半小时", "half an hour before bed"],
    ["喝完一杯温水以后", "after a glass of warm water"],
    ["洗完澡、心静下来的时候", "after a shower, when the mind is quiet"],
  ],
};
/**
 * Moments that belong to no element, for use where none is given. They fill the same {when} slot,
 * so they follow the same form: a phrase without a full stop and with a small letter in English,
 * because three of the four leads put it after a colon. With the first lead, the second entry here
 * and a step about a drawer, the result reads "One small thing to do: before you go to sleep, tidy
 * one drawer." With 2 moments in place of 3, an element-free sentence has 4 × 2 × 5 = 40 forms for
 * each matter.
 */
export const anyMoment: readonly Pair[] = [
  ["这两天里", "within the next two days"],
  ["睡觉以前", "before you go to sleep"],
];

/**
 * Every matter needs a list, or the Record type fails to compile; "other" has its own as well, so
 * a question without a clear subject still gets a task. Entries are bare commands that close the
 * sentence after {when}: no capital, no full stop, since the lead brings the stop. A step must
 * also make sense after any moment, from early morning to half an hour before bed, so a new one
 * shouldn't name a time that contradicts them. "Write down when the light goes out tonight" still
 * works with all of these. Each list holds five steps; adding to one widens the choice for that
 * matter alone.
 */
export const steps: Record<Matter, readonly Pair[]> = {
  love: [
    ["给在意的人发一句不求回复的话", "send somebody you care about a line that asks for no reply"],
    [
      "写下感情里你最需要的三样，圈出一样",
      "write down the three things you need most in love and circle one",
    ],
    [
      "放下手机，陪重要的人说十分钟话",
      "put your phone away and talk with somebody who matters for ten minutes",
    ],
    ["把那句一直没说的话写在纸上，不必寄", "write down the words you never said, without sending them"],
    [
      "想三件对方做过的好事，只想，不评",
      "recall three kind things the other person did, without judging them",
    ],
  ],
  work: [
    ["把最烦的那件活拆成三步，先做第一步", "split your most tiresome task into three steps and do the first"],
    ["给能帮上忙的人写一封五行以内的信", "write five lines to somebody who can help you"],
    ["把简历更新一行", "add one line to your résumé"],
    ["列出这个月做成的三件事，读一遍", "list three things you got done this month and read them once"],
    ["在日历上给自己划出不受打扰的一小时", "block out one undisturbed hour in your calendar"],
  ],
  money: [
    ["把上个月的支出看一遍，划掉一项", "go through last month's spending and strike one item"],
    ["查一查余额，写在纸上", "look up your balance and write it down"],
    ["给拖着的那笔账定个日子", "set a date for the bill you have put off"],
    ["存下一笔不心疼的小数目", "put aside a sum so small that you won't miss it"],
    ["取消一个忘了还在扣费的订阅", "cancel a subscription you had forgotten"],
  ],
  study: [
    ["只学二十五分钟，到点就停", "study for just twenty-five minutes and stop on time"],
    ["重做一道上次错的题", "redo one problem you got wrong last time"],
    ["把明天要读的那几页夹好书签", "put a bookmark at the pages you want to read tomorrow"],
    ["给一个人讲清楚你刚学会的一点", "explain to somebody one thing you have just learned"],
    ["把书桌上不相干的东西收走", "clear your desk of everything that doesn't belong to the subject"],
  ],
  health: [
    ["走十五分钟，不看手机", "walk for fifteen minutes without looking at your phone"],
    ["把该做的检查约上", "make the appointment for the checkup you are due"],
    ["写下今晚几点关灯，照着做", "write down when the light goes out tonight and keep to it"],
    ["写下身体哪里不舒服、从哪天开始", "write down what hurts and since when"],
    ["伸展肩膀和脖子三分钟", "stretch your neck and shoulders for three minutes"],
  ],
  family: [
    ["给家里打个电话，先问对方吃了什么", "call home and begin by asking what they had to eat"],
    ["替家里人做一件他们懒得做的小事", "do a small chore that somebody at home keeps putting off"],
    ["问长辈一件你不知道的旧事", "ask an older relative about something from before your time"],
    ["对最近照顾你最多的人说声辛苦", "thank whoever has looked after you most lately"],
    ["定下全家下次坐齐吃饭的日子", "fix the next day on which the whole family will eat together"],
  ],
  travel: [
    ["查清最早能动身的三个日子", "look up the three earliest days on which you could leave"],
    ["列出要带走的和要留下的，各五样", "list five things to take along and five to leave behind"],
    ["跟住在那边的人聊十分钟", "talk for ten minutes with somebody who lives there"],
    ["把证件的有效期看一遍", "check until when your papers are valid"],
    ["在地图上找一条你从没走过的路", "find a road on the map that you have never taken"],
  ],
  friends: [
    ["给很久没联系的朋友发一张旧照片", "send an old picture to a friend you haven't heard from"],
    ["约一位朋友吃碗面，定下日子", "ask a friend out for a bowl of noodles and fix the day"],
    ["回那条一直没回的消息", "answer the message you never answered"],
    ["谢谢一位帮过你的朋友，说清楚谢什么", "thank a friend who helped you and say what for"],
    ["把借来没还的东西还掉", "return something you borrowed"],
  ],
  choice: [
    [
      "给这个决定写下一个最晚的日子，放在看得见的地方",
      "write down the last day for this decision where you will see it",
    ],
    ["给两条路各写一句最怕的", "write one sentence for each road about what you fear most"],
    ["试着做一步撤得回来的", "try one step that can be undone"],
    ["问一个做过同样选择的人，他后悔哪一步", "ask somebody who made the same choice which step they regret"],
    ["把两个选项各念出声一遍，听听哪句更像你", "say both options aloud and hear which one sounds like you"],
  ],
  self: [
    [
      "写三行字：想要什么，怕什么，谢什么",
      "write three lines: what you want, what you fear, what you are thankful for",
    ],
    ["放下手机，坐十分钟", "sit for ten minutes without your phone"],
    ["做一件没有用、但你喜欢的事", "do something useless that you enjoy"],
    ["收拾一个抽屉", "tidy one drawer"],
    ["把别人夸过你的一句话抄下来", "copy out something kind that was once said about you"],
  ],
  other: [
    [
      "把这件事写成一句话，贴在看得见的地方",
      "put the matter into one sentence and pin it where you will see it",
    ],
    ["做其中最小的一步，五分钟就停", "do the smallest part of it and stop after five minutes"],
    ["问一个局外人怎么看", "ask somebody who isn't involved what they think"],
    [
      "列出你管得了的和管不了的，只留前一栏",
      "list what you can and can't control, and keep only the first column",
    ],
    ["给它定个回头再看的日子", "set a day on which to look at it again"],
  ],
};
