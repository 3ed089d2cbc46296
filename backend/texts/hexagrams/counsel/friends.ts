/*
 * Holds ready-made advice about friendship as constant bilingual data, with no functions and no
 * work at load time beyond building one object. A lookup goes through four steps: a stance key
 * such as wait or mend, then one of the lists says, act or leave, then an entry, then a language.
 * In each entry the Chinese text sits at index 0 and the English at index 1, and only that order
 * marks the language. The import is type-only, so it is erased on compilation and adds no run-time
 * dependency; it lets the compiler check the literal against Counsel.
 */
import type { Counsel } from "./counsel";

/**
 * Ten stances with three lists of two pairs make 60 pairs. For example, friends.wait.leave[1][1]
 * is "wondering if they're mad at you." and index 0 of the same pair is its Chinese counterpart.
 * The stances contradict each other on purpose of meaning: go tells the reader to send something
 * at once, while wait tells them to leave a few days, so lists from different stances don't mix
 * well. The Chinese often says 他 where the English says "they", which keeps the friend's gender
 * open in English. Const protects the binding only; sorting or splicing a list in place would
 * change it for every importer.
 */
export const friends: Counsel = {
  wait: {
    says: [
      [
        "他那边有自己的难处，晚几天回，和你没关系。",
        "They have troubles of their own. A late reply isn't about you.",
      ],
      [
        "新朋友像新鞋，先在附近走走，别急着爬山。",
        "New friends are like new shoes. Walk around the block before you climb a mountain.",
      ],
    ],
    act: [
      ["给他留几天，自己先去见另一个朋友。", "Give them a few days, and see another friend meanwhile."],
      [
        "先给这段友情放几天假，不催也不断。",
        "Give the friendship a few days off, without pushing and without breaking it.",
      ],
    ],
    leave: [
      ["数他隔了多久才回消息。", "counting the hours until they reply."],
      ["猜他是不是生气了。", "wondering if they're mad at you."],
    ],
  },
  go: {
    says: [
      [
        "想和好的那个念头，趁热发出去，一张照片就够。",
        "You'd like to make up. Send something while you feel that way; one photo will do.",
      ],
      [
        "朋友是在一起做事时交上的，先报个名，人就有了。",
        "People become friends by doing things together. Sign up for something, and they'll be there.",
      ],
    ],
    act: [
      ["今天约一个人吃饭，直接说哪天。", "Invite somebody to dinner today, and name the day."],
      ["报一个小班或一场活动，先去一次。", "Sign up for one class or event, and go once."],
    ],
    leave: [
      ["等别人来约。", "waiting to be invited."],
      ["“他们可能不想见我”。", '"they probably don\'t want to see me."'],
    ],
  },
  hold: {
    says: [
      [
        "老朋友不用天天热闹，想起时有人接电话就行。",
        "Old friends needn't be lively every day. It's enough that they pick up when you call.",
      ],
      [
        "你对人一直是这样，懂的人自然会留下。",
        "You've always treated people this way. The ones who understand will stay.",
      ],
    ],
    act: [
      ["翻出一位老朋友，问一句“最近怎么样”。", "Pick an old friend, and ask how they've been."],
      ["给老朋友发一句只有你俩懂的话。", "Send an old friend a line only the two of you understand."],
    ],
    leave: [
      ["为了合群改口味。", "changing your taste to fit in."],
      ["为了热闹凑的局。", "company for its own sake."],
    ],
  },
  back: {
    says: [
      ["见完面总是累的那个局，可以少去一回。", "That group always leaves you tired. You can skip it once."],
      [
        "走散了也不用吵，有的人只陪一段。",
        "You can drift apart without a fight. Some people come along for part of the way.",
      ],
    ],
    act: [
      [
        "这周推掉一个只为面子去的聚会。",
        "Turn down one gathering this week that you'd attend only to be seen.",
      ],
      ["把一次“随叫随到”，改成“下周吧”。", 'Turn one "I\'m on my way" into "how about next week?"'],
    ],
    leave: [
      ["拉黑又放出来。", "blocking and unblocking."],
      ["勉强笑着听的抱怨。", "complaints you smile through."],
    ],
  },
  help: {
    says: [
      ["你帮过那么多人，这回轮到你开口。", "You've helped plenty of people. It's your turn to ask."],
      [
        "中间有个你俩都信的人，请他坐下来喝杯茶。",
        "There's someone you both trust. Invite them to sit down with you.",
      ],
    ],
    act: [
      [
        "请一位朋友帮个小忙，让他也有机会对你好。",
        "Ask a friend for a small favor, and let them be good to you.",
      ],
      [
        "向朋友借一样东西，还的时候带点水果。",
        "Borrow something from a friend, and return it with some fruit.",
      ],
    ],
    leave: [
      ["“不想麻烦人”。", '"I don\'t want to bother anyone."'],
      ["硬撑着说没事。", "pretending you're fine."],
    ],
  },
  care: {
    says: [
      ["他讲别人的秘密给你听，也会讲你的。", "Someone who tells you other people's secrets will tell yours."],
      [
        "借钱、合伙之前，先想想这份交情值多少。",
        "Before you lend money or go into business together, think what the friendship is worth.",
      ],
    ],
    act: [
      ["要紧的那件事，这周先只跟自己说。", "Keep the important thing to yourself this week."],
      ["先认识他的一两个老朋友，再交底。", "Meet one or two of their old friends before you open up."],
    ],
    leave: [
      ["一喝多就掏心窝。", "baring your soul after three drinks."],
      ["当场答应的借钱。", "lending money on the spot."],
    ],
  },
  mend: {
    says: [
      [
        "隔阂是从一句没回的话开始的，现在回也算数。",
        "The gap began with a message nobody answered. You can answer it now.",
      ],
      [
        "错不全在他，你先说自己那一份，他会接着说他的。",
        "It wasn't all their fault. Name your part, and they'll name theirs.",
      ],
    ],
    act: [
      [
        "写三句话：想起什么，哪里抱歉，哪天有空。",
        "Write three sentences: what you remembered, what you're sorry for, when you're free.",
      ],
      ["约在你们以前常去的地方见一面。", "Meet at the place where you always used to go."],
    ],
    leave: [
      ["等一个完美的道歉时机。", "waiting for the perfect moment to apologize."],
      ["让别人评理。", "asking others to judge."],
    ],
  },
  give: {
    says: [
      [
        "他高兴的时候你真心替他高兴，这很少有人做得到。",
        "Be truly glad when they're glad. Few people can do that.",
      ],
      [
        "吃点小亏没什么，账记在心里才沉。",
        "Coming out a little short is nothing. Keeping score is what gets heavy.",
      ],
    ],
    act: [
      ["夸一个朋友，夸到具体的那件小事上。", "Praise a friend for one small, specific thing."],
      ["替朋友的新作品或新店，认真捧一次场。", "Show up for a friend's new project, and mean it."],
    ],
    leave: [
      ["每次都要对半。", "splitting everything exactly in half."],
      ["比谁过得好。", "comparing lives."],
    ],
  },
  say: {
    says: [
      ["你介意的那件事，他可能到现在都不知道。", "They may still have no idea what bothered you."],
      ["说真话的朋友少，你可以先当那一个。", "Honest friends are rare. You could be the first one."],
    ],
    act: [
      [
        "当面说“那天我有点不舒服”，说完就停。",
        'Say "that day hurt a little," face to face, and leave it there.',
      ],
      ["直接问一句：我们是不是有点误会？", "Ask straight out: did we misunderstand each other?"],
    ],
    leave: [
      ["发给所有人看、其实只给他看的动态。", "posts for everyone that are meant for one person."],
      ["背后说的那半句。", "what you say behind their back."],
    ],
  },
  stop: {
    says: [
      [
        "劝过三次了，再劝就成了管，先陪着吧。",
        "You've given the advice three times. A fourth is nagging, so just keep them company.",
      ],
      [
        "群聊里的火，少添一根柴就灭了。",
        "A fire in the group chat goes out when one person stops adding wood.",
      ],
    ],
    act: [
      ["今天退出一场争论，去散个步。", "Leave one argument today, and go for a walk."],
      ["今天不当裁判，只当听众。", "Today, be an audience and not a referee."],
    ],
    leave: [
      ["替朋友做决定。", "making decisions for your friends."],
      ["凌晨还在回的群聊。", "group chats after midnight."],
    ],
  },
};
