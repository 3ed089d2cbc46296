import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

/** The day in one sentence. */
export const assertions: Record<TenGod, readonly Pair[]> = {
  比肩: [
    ["走自己的路，也给同行的人让半步", "Walk your own way, and leave room for company"],
    ["先和自己站在一边", "Be on your own side first"],
    ["你不必比谁快，只要还在走", "You don't have to be faster, only to keep walking"],
  ],
  劫财: [
    ["分得清你我，才谈得上我们", "Know what's yours and what's mine, and \"ours\" comes easy"],
    ["热闹会散，力气要留一点回家", "Parties end. Keep enough strength to get home"],
    ["大方有度，才能一直大方", "Give at a pace you can keep up"],
  ],
  食神: [
    ["好好吃饭的人，日子不会太差", "Anyone who eats well is doing all right"],
    ["慢慢做，滋味在后头", "Take your time; the flavor comes later"],
    ["把喜欢的事做得久一点", "Stay a little longer with what you like"],
  ],
  伤官: [
    ["话可以真，语气可以软", "Let the words be true and the voice be soft"],
    ["灵感来了先接住，再打磨", "Catch the idea first, polish it later"],
    ["不照搬，也不为了不同而不同", "Don't copy, and don't be different just to be different"],
  ],
  偏财: [
    ["出门一步，就多一种可能", "One step out the door is one more possibility"],
    ["机会来时，先看清，再伸手", "When a chance comes, look first, then reach"],
    ["人情记在心里，不必记在账上", "Remember kindness, but don't keep a ledger"],
  ],
  正财: [
    ["小事做实，大事自稳", "Do the small things well, and the big ones stand"],
    ["细水长流，也是一种豪爽", "Steady is its own kind of generous"],
    ["把答应的事做完，就是今天的收成", "A promise kept is today's harvest"],
  ],
  偏官: [
    ["难的事，拆开了都不大", "Taken apart, hard things are small"],
    ["扛得起，也放得下，才叫力气", "Strength is lifting it, and also putting it down"],
    ["勇气有时就是把电话打出去", "Sometimes courage is just making the call"],
  ],
  正官: [
    ["说到做到的人，夜里睡得着", "Keep your word and you'll sleep fine"],
    ["有分寸的人，走到哪里都有座位", "People who know when to stop find a seat anywhere"],
    ["规矩是用来站稳的，不是用来站队的", "Rules are there to steady you, not to line you up"],
  ],
  偏印: [
    ["安静下来，答案自己会走近", "Get quiet, and the answer walks up on its own"],
    ["看不懂的，先放在心上养着", "Keep what you don't understand, and feed it awhile"],
    ["独处一会儿，再回到人群里", "Be alone for a bit, then go back to people"],
  ],
  正印: [
    ["允许自己被照顾", "Let yourself be looked after"],
    ["歇一歇，根才往下长", "Roots go down while you rest"],
    ["多问一句，少绕三里", "One question saves three miles"],
  ],
};
