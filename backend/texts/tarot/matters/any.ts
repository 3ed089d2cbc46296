/*
 * Gives one piece of advice for each theme when the question has no particular subject such as
 * family or health. The table is constant: a theme selects a Pair, and the language selects its
 * half, Chinese at index 0 and English at index 1. With `fair`, for example, the English half
 * tells the reader to write five gains and five losses. There are no placeholders, so a line is
 * ready to show as it stands. The same themes key the family, friends and health tables, which
 * lets one theme be answered from whichever table suits the question.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * The lines say "it" or "the matter" for whatever was asked, so they must not name a subject; a
 * word about work or love would be wrong for other questions. Some themes lie close together and
 * need to stay distinct. `pause` is a chosen silence with a limit, three days and not three years,
 * while `wait` says that the time isn't ripe yet. `drive` says go ahead, and `gentle` says don't
 * push. `call` means a matter that keeps coming back, not a phone call. The Record requires an
 * entry for each Theme, so a new theme won't compile until it has a line here.
 */
export const anyLines: Record<Theme, Pair> = {
  begin: [
    "先做一件撤得回来的小事，是真是假，一试就知道。",
    "Do one small thing that can be undone, and you will know.",
  ],
  skill: [
    "办成它的本事你有，缺的是一段不被打断的时间。",
    "You have the skill for it, and what's missing is a stretch of time without interruption.",
  ],
  inner: [
    "抛一枚硬币，落地前你盼着哪一面，就是哪一面。",
    "Toss a coin, and the side you hope for while it is in the air is the one.",
  ],
  nurture: [
    "给这件事一点时间和照料，它会自己长出样子。",
    "Give the matter some time and care, and it will take shape by itself.",
  ],
  order: ["先定期限，再定底线，犹豫就有了边。", "Set a deadline, then a limit, and hesitation gets an edge."],
  guide: [
    "问一个做过同样决定的人，只问他后悔哪一步。",
    "Ask somebody who made the same decision, and ask only which step they regret.",
  ],
  union: [
    "把会受影响的人请到一张桌上，答案常在他们中间。",
    "Bring those it affects to one table, because the answer tends to sit among them.",
  ],
  drive: [
    "往前走，路况只报给已经上路的人。",
    "Go ahead, for the road reports its condition only to those on it.",
  ],
  gentle: [
    "不必用力推，顺着它的纹理，一天动一点。",
    "Don't push hard, and go with the grain, a little each day.",
  ],
  alone: [
    "离开催你的人，自己走一圈，再回话。",
    "Leave those who hurry you, take a walk by yourself, and answer after that.",
  ],
  turn: [
    "局面正在换手，这一刻不成的，过几天可能自己成。",
    "The situation is changing hands, and what fails now may work by itself in a few days.",
  ],
  fair: [
    "把得失各写五条，再看哪几条是替别人写的。",
    "Write five gains and five losses, then see which were written for others.",
  ],
  pause: [
    "不答也是一种答，给它三天，别给它三年。",
    "Not answering is an answer too, so give it three days and not three years.",
  ],
  end: [
    "它若已经走到头，收个尾就好，不必再救一次。",
    "If it has run its course, round it off, and don't rescue it again.",
  ],
  bound: [
    "看看是什么让你不敢动，多半不是事情本身。",
    "See what keeps you from moving, which mostly isn't the matter itself.",
  ],
  shake: [
    "做好被打乱的准备，口袋里留一个备用的方案。",
    "Be ready for disorder, and keep a second plan in your pocket.",
  ],
  hope: [
    "方向没有错，只是比想的远，带够水。",
    "The direction is right, only farther than you thought, so bring enough water.",
  ],
  fog: [
    "知道得太少时别拍板，再弄清一件事就够。",
    "Don't decide on too little, and find out just one more thing.",
  ],
  joy: ["哪条路想起来会笑，就走哪条。", "Take the road that makes you smile when you think of it."],
  call: [
    "这件事叫了你不止一次，该给它一句准话。",
    "This has called you more than once, and it's time for a plain answer.",
  ],
  whole: [
    "先把手上的收完，再开新的，圆满比快更省力。",
    "Finish what you hold before you start anew, because completeness costs less than speed.",
  ],
  load: [
    "答应的事太多，这一件才显得难，先退掉一件。",
    "It looks hard because you have promised too much, so give one thing back.",
  ],
  strife: [
    "反对的声音里总有一句有用的，把它挑出来。",
    "One sentence among the objections is useful, so pick it out.",
  ],
  hurt: [
    "上一次的失望还在替你投票，请它先离席。",
    "The last disappointment is still voting for you, so ask it to leave the room.",
  ],
  worry: [
    "写下最坏的结果，和你那时会怎么办，它就不出声了。",
    "Write down the worst outcome and what you would do then, and it will fall silent.",
  ],
  lack: [
    "条件不齐，就把目标切小，切到够得着。",
    "If the means fall short, cut the aim down to what you can reach.",
  ],
  hold: [
    "舍不得放手的那部分，写下它值多少，再看要不要付。",
    "Write down what the part you can't let go of is worth, then see if you would pay it.",
  ],
  wait: ["火候没到，先备料，别掀锅盖。", "It isn't done yet, so prepare the rest and leave the lid on."],
  past: [
    "从前遇过类似的事，那回怎么过来的，这回照样用。",
    "You have met something like it before, so use again what got you through.",
  ],
  choose: [
    "两边各当真过一天，看看哪天睡得好。",
    "Live one day as if you had chosen each side, and see after which you sleep better.",
  ],
  speak: [
    "把真正的问题写成一句话，它往往比原来那句短。",
    "Put the real question into one sentence, which tends to be shorter than the first.",
  ],
  offer: [
    "有人愿意搭把手，别客气，具体地说要什么。",
    "If somebody offers a hand, don't be shy, and say exactly what you need.",
  ],
  excess: [
    "想得太满会走不动，留三成给意外。",
    "Too full a plan can't walk, so leave a third of it to chance.",
  ],
  doubt: [
    "同一个问题问了很多遍，其实是想听一句“可以”。",
    "A question asked many times mostly wants to hear that you may.",
  ],
  heal: [
    "让它先缓一缓，结痂的时候不适合比力气。",
    "Let it recover first, for a healing wound is no place for a trial of strength.",
  ],
  steady: [
    "照原来的节奏再走一周，多半会自己清楚。",
    "Keep your present pace for another week, and it will most likely become clear.",
  ],
};
