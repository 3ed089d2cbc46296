/*
 * Answers questions about friendship with one piece of advice for each theme, using a fixed table
 * from theme to Pair. The advice mostly comes down to a small act toward a friend, such as a
 * message, a shared meal or a change of subject, and the theme decides which one. `pause` lets a
 * quarrel cool before either a break or a reconciliation, `wait` keeps a thin thread alive with
 * holiday greetings, and `heal` settles things over a bowl of noodles. These three describe
 * different stages of a dispute, so their lines can't be exchanged.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Numbers have to agree between the two halves of a Pair and within a line. In `steady`, one
 * meeting a month makes 12 a year and 120 in ten years, so changing the interval means working out
 * the total again in both languages; a meeting every two months would make 60. `alone` likewise
 * has two chats to leave and two friends to keep. The English avoids giving a friend a gender,
 * with "they had a bad day" in `gentle`, so that the line fits any friend. `hurt` and `speak`
 * quote what to say and use curly marks, which don't end the string.
 */
export const friendsLines: Record<Theme, Pair> = {
  begin: [
    "朋友是从第二次见面开始的，主动约那第二次。",
    "A friendship starts with the second meeting, so be the one who proposes it.",
  ],
  skill: [
    "记得别人的近况，是交朋友最被低估的本事。",
    "Remembering what is going on in others' lives is the most underrated skill of friendship.",
  ],
  inner: [
    "见完谁觉得累，见完谁觉得轻，心里有数就好。",
    "After seeing which friend do you feel tired, and after which one light? Keep that knowledge.",
  ],
  nurture: [
    "友情靠小火煨，转一首歌、请一碗面，都是添柴。",
    "Friendship simmers on a low flame, and a song you send or a bowl of noodles keeps it going.",
  ],
  order: [
    "朋友之间借钱借车，先说清归还的日子，才做得久。",
    "When friends lend money or cars, name the day of return first, and you stay friends.",
  ],
  guide: ["请教一位年长的朋友，哪种交情留得下来。", "Ask an older friend which kind of bond lasts."],
  union: [
    "朋友一起做一件事，比一起抱怨一件事更近。",
    "Friends grow closer by doing something together than by complaining together.",
  ],
  drive: [
    "想起哪个朋友，就现在发消息，不需要理由。",
    "If a friend crosses your mind, write now, and no reason is needed.",
  ],
  gentle: [
    "朋友说错话的时候，先当他今天过得不好。",
    "When a friend says the wrong thing, assume first that they had a bad day.",
  ],
  alone: [
    "退两个群，留两个人，安静下来才知道谁在。",
    "Leave two group chats and keep two friends, and in the quiet you will see who is there.",
  ],
  turn: [
    "朋友有聚有散，走散的那位，也许就在下个路口。",
    "Friends drift apart and together, and the one you lost may stand at the next corner.",
  ],
  fair: [
    "朋友之间总是你买单，或者总是你在听，都该轮一轮。",
    "If among friends it is always you who pays or always you who listens, it's time to take turns.",
  ],
  pause: [
    "先不急着绝交，也不急着和好，等这件事凉到能拿在手里。",
    "Neither break off the friendship nor make up yet, and let it cool until it can be held.",
  ],
  end: [
    "有的朋友只陪一段路，谢过就好，不必追。",
    "Some friends come along for one stretch, so thank them and don't run after.",
  ],
  bound: [
    "怕落单才留下的圈子，会让人更孤单。",
    "A circle of friends kept for fear of being alone makes one lonelier.",
  ],
  shake: [
    "跟朋友翻一次脸，会看清很多事，包括自己的脾气。",
    "One falling-out with a friend shows a great deal, your own temper included.",
  ],
  hope: ["真朋友之间的冷，天一暖就化。", "The frost between true friends melts with the first warm day."],
  fog: [
    "没听朋友亲口说的话，先当他没说过。",
    "What you haven't heard from your friend in person, treat as unsaid.",
  ],
  joy: [
    "约上两三个朋友去吃点热闹的，话题不用准备。",
    "Gather two or three friends and eat something lively; no topics need preparing.",
  ],
  call: [
    "想想你希望朋友怎么对你，先照样做一次。",
    "Think how you would like friends to treat you, and do it once yourself.",
  ],
  whole: [
    "能一起不说话的朋友已经是满分，不必天天联系。",
    "A friendship that can be silent together has full marks and needs no daily messages.",
  ],
  load: [
    "做所有朋友的树洞，会把树掏空，有一通电话可以不接。",
    "A tree that hears every friend's secrets grows hollow, so let one call ring.",
  ],
  strife: [
    "跟朋友争输赢没有赢家，换个话题，或者换盘菜。",
    "Nobody wins when friends keep score, so change the subject or the dish.",
  ],
  hurt: [
    "被朋友伤了，可以直说“那句话我记了很久”。",
    "If a friend has hurt you, you may say, “Those words stayed with me for a long time.”",
  ],
  worry: [
    "朋友没回消息，多半是忙，不是变心。",
    "A friend who doesn't reply is mostly busy and hasn't changed.",
  ],
  lack: [
    "觉得没有朋友懂你的时候，先去懂一个人。",
    "When no friend seems to understand you, begin by understanding one.",
  ],
  hold: [
    "把朋友捂在手里，反而留不住，介绍他们互相认识吧。",
    "Friends kept to yourself slip away, so introduce them to each other.",
  ],
  wait: [
    "疙瘩还没到解的时候，逢节问候一声，线头就还在。",
    "It isn't time to untie this knot, so greet your friend on holidays and keep hold of the thread.",
  ],
  past: [
    "翻一翻旧通讯录，有个老朋友值得你先开口。",
    "Look through your old contacts, because one old friend is worth the first word.",
  ],
  choose: [
    "时间有限，留给那些也为你留时间的朋友。",
    "Time is short, so keep it for friends who keep some for you.",
  ],
  speak: [
    "把不舒服说成“我觉得”，朋友才听得进去。",
    "Begin with “I feel,” and a friend will be able to hear it.",
  ],
  offer: [
    "朋友伸手就握住，帮人和被帮，都是交情。",
    "When a friend holds out a hand, take it, for being helped is friendship too.",
  ],
  excess: [
    "太热心会像在管人，等朋友开口再出手。",
    "Too much zeal feels like managing, so wait until your friend asks.",
  ],
  doubt: [
    "你不必有趣才配有朋友，准时和真诚就够。",
    "You needn't be amusing to deserve friends, since being punctual and sincere is enough.",
  ],
  heal: [
    "跟朋友和好不用开会，约碗面，坐下就算翻篇。",
    "Making up with a friend needs no conference, because a bowl of noodles together turns the page.",
  ],
  steady: [
    "每月固定见朋友一面，十年就是一百二十面。",
    "Seeing a friend once a month makes a hundred and twenty times in ten years.",
  ],
};
