/*
 * Supplies ready-written Chinese and English phrases about how a person of each day stem behaves
 * in love, at work, when silent and when asked. The entries carry no stem name, so their position
 * from 甲 to 癸 is the only link between a person and a text, and an entry moved or left out would
 * shift all those after it. An entry pairs a strength with its cost, then names the thing left
 * unsaid and a question that invites it. The braces are markers to be filled in later, so a string
 * here isn't yet fit to show.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * How people of one day stem tend to be with others. {a} is the person, {b} the other one. In English the text
 * follows the word for the person: "You" in the first version, a name or "your partner" in the second. Of
 * {one|other} the first is for a reader who is one of the two.
 */
type Habit = { zh: string; you: string; they: string };

/**
 * One stem's set of texts. Habits have a single Chinese string because its verbs don't change with
 * the person, while English needs both “take” and “takes”. Where the Chinese must differ too, it
 * uses a bar, and the markers may nest: in the second entry {{b}就不知道{a}|没人知道到底}要什么 becomes
 * “{b}就不知道{a}要什么” for one of the two, and “没人知道到底要什么” about two others. Keep the braces balanced
 * on both sides of the bar. In the unsaid pair the Chinese half already holds 不说, but the English
 * half is only what follows “doesn't say”, such as “what hurts” or “no”.
 */
export type StemHabits = {
  /** In love, in the family and among friends. */
  home: Habit;
  /**
   * Among colleagues. As at home, the English has to begin with a verb in the right form, because
   * the subject is put in front of it: “You” goes with “take the lead”, a name with “takes the
   * lead”. The “they” wordings do without “he” and “she”, so they fit any name; keep to that when
   * editing. {b} may stand inside a sentence, as in “tends to land on {b}”, so a text must read
   * well with a name there as well as with a word for the reader. The habit differs between home
   * and work, but the unsaid thing is shared by both.
   */
  work: Habit;
  /** The one thing they don't say; follows 一个 and "doesn't say". */
  unsaid: Pair;
  /** The question that helps them say it, at home and at work. */
  asked: { home: Pair; work: Pair };
};

/** 甲 to 癸. */
export const stemHabits: readonly StemHabits[] = [
  {
    home: {
      zh: "遇事第一句是“我来”，说了就会做到。关心人的方式是替人把事办好，{b}想要的，有时只是有人听。",
      you: "are the one who says “I'll do it,” and then does it. You care for people by fixing things for them, and sometimes all they want is to be heard.",
      they: "is the one who says “I'll do it,” and then does it. Caring means fixing things, even for somebody who only wants to be heard.",
    },
    work: {
      zh: "习惯领头，最难的那块留给自己。方向定了就不想改，哪怕{b}早就说过前面有坑。",
      you: "take the lead and keep the hardest piece for yourself. Once the course is set, you hate to change it, even when you've been told about the hole in the road.",
      they: "takes the lead and keeps the hardest piece. Once the course is set, it hardly changes, not even for a hole in the road.",
    },
    unsaid: ["不说自己扛不动了", "when it's too heavy"],
    asked: {
      home: ["最近哪件事，可以分一半给我？", "What could I take off your hands?"],
      work: ["手上哪一块，可以分给我？", "Which piece could I take over?"],
    },
  },
  {
    home: {
      zh: "多半先问、先让、先安排，一路顺着{b}的脾气走。走久了，{{b}就不知道{a}|没人知道到底}要什么。",
      you: "are usually the first to ask, to give in, to plan. You go around {b's} moods, and after a while nobody knows what you want.",
      they: "is usually the first to ask, to give in, to plan, and goes around {b's} moods. After a while nobody knows what they want.",
    },
    work: {
      zh: "知道什么事该找谁、怎么开口，别人推不动的，绕一圈就办成了。自己的方案，却常常让给嗓门大的那个。",
      you: "know whom to ask and how, and get things moving that others can't. Your own plan you tend to leave to whoever is louder.",
      they: "knows whom to ask and how, and gets things moving that others can't. A plan of their own is too easily left to whoever is louder.",
    },
    unsaid: ["不说要什么", "what they want"],
    asked: {
      home: ["要是只按你的意思来，我们做什么？", "If it were only up to you, what would we do?"],
      work: ["要是你一个人定，你选哪个方案？", "If it were your call, which plan would you take?"],
    },
  },
  {
    home: {
      zh: "高兴不高兴都写在脸上，一进门屋里就热闹。话说重了，自己转头就忘，{b}可能记到明天。",
      you: "show what you feel, and a room gets warmer when you walk in. Your harsh words are out and forgotten in a minute. Others may still hear them tomorrow.",
      they: "shows every feeling and warms up a room. Harsh words are out and forgotten in a minute, and may still be heard by others tomorrow.",
    },
    work: {
      zh: "开会不会冷场，新项目一喊就动起来。头三天的劲过了，收尾的细活容易落到{b}手里。",
      you: "get a meeting going, and a new project, too. After the first three days, the fiddly part tends to land on {b}.",
      they: "gets a meeting going, and a new project, too. After the first three days, the fiddly part tends to land on {b}.",
    },
    unsaid: ["不说自己被冷落了", "when they feel left out"],
    asked: {
      home: ["最近什么时候，你觉得没人理你？", "When did you last feel left out?"],
      work: ["哪个会本来该叫上你？", "Which meeting should you have been in?"],
    },
  },
  {
    home: {
      zh: "谁不高兴一眼就看得出来，自己的委屈却放在心里。{b}以为没事，其实在攒着。",
      you: "notice at once when somebody's unhappy, and keep your own hurt inside. It seems to be over, and it's adding up.",
      they: "notices at once when somebody's unhappy and keeps their own hurt inside. It seems to be over, and it's adding up.",
    },
    work: {
      zh: "活做得细，别人没想到的那一步，已经先补上了。被当众说一句，嘴上说没事，劲头会少好几天。",
      you: "do careful work and fill the gap that nobody else has seen. After a remark in front of everyone, you say it's fine, and the spark is gone for days.",
      they: "does careful work and fills the gap that nobody else has seen. After a remark in front of everyone, it's “fine,” and the spark is gone for days.",
    },
    unsaid: ["不说哪里疼", "what hurts"],
    asked: {
      home: ["最近哪句话让你难受了？", "What was said lately that hurt?"],
      work: ["这周哪件事让你心里不舒服？", "What bothered you this week?"],
    },
  },
  {
    home: {
      zh: "话不多，可是一直都在，答应的事不会变。只是没人问就不说，容易被当成不在意。",
      you: "don't say much, and you're always there. What you promise, you do. Unless you're asked, you keep quiet, and that can look like not caring.",
      they: "doesn't say much and is always there. A promise is a promise. Unless somebody asks, there's silence, and that can look like not caring.",
    },
    work: {
      zh: "事情交过去就不用催，外面再乱，也一步一步做完。要改计划得早点说，最怕临时变卦。",
      you: "need no reminding: whatever goes on around you, the job gets done, step by step. It's last-minute changes that throw you.",
      they: "needs no reminding: whatever goes on outside, the job gets done, step by step. It's last-minute changes that are hard.",
    },
    unsaid: ["不说自己在意", "that it matters"],
    asked: {
      home: ["哪件事你嘴上说随便，其实很在意？", "What did you wave away that really mattered?"],
      work: ["这件事里，哪一点你不想让？", "What part of this won't you give up?"],
    },
  },
  {
    home: {
      zh: "记得谁爱吃什么、谁几点回来，能帮的都帮。帮到后来，哪些是愿意的，哪些是不好意思推，自己也分不清。",
      you: "remember what everybody likes to eat and when they'll be back, and you help wherever you can. After a while you can't tell what you wanted to do from what you couldn't refuse.",
      they: "remembers what everybody likes to eat and when they'll be back, and helps all around. After a while it's hard to tell what was done gladly and what couldn't be refused.",
    },
    work: {
      zh: "什么都接得住，别人漏掉的也顺手补上。桌上越堆越高，问起来总说“还行”。",
      you: "catch whatever others drop. The pile on your desk grows, and when anybody asks, you say you're fine.",
      they: "catches whatever others drop. The pile on the desk grows, and to anybody who asks, all is fine.",
    },
    unsaid: ["不说不愿意", "no"],
    asked: {
      home: ["最近有没有哪件事，你本来想推掉？", "Was there anything you'd rather have said no to?"],
      work: ["手上哪件事，你本来不想接？", "What did you take on that you didn't want?"],
    },
  },
  {
    home: {
      zh: "有话当场说，最受不了冷战。道理常常是对的，话出口太快，{b}先听见的是语气。",
      you: "say it on the spot and can't stand sulking. You're often right and often too quick, and what arrives first is the tone.",
      they: "says it on the spot and can't stand sulking. The point is often right and comes too quickly, and what arrives first is the tone.",
    },
    work: {
      zh: "开会最短，决定最快，该停的项目敢停。省下来的时间里，也省掉了一句“你怎么看”。",
      you: "like short meetings and quick decisions, and you dare to stop what isn't working. What gets cut as well is the question, “What do you think?”",
      they: "likes short meetings and quick decisions, and dares to stop what isn't working. What gets cut as well is the question, “What do you think?”",
    },
    unsaid: ["不说对不起", "sorry"],
    asked: {
      home: ["有没有哪句话，你想重新说一遍？", "Is there anything you'd like to say again, differently?"],
      work: ["刚才那件事，有没有哪里说重了？", "Did anything come out harsher than you meant?"],
    },
  },
  {
    home: {
      zh: "眼睛细，礼物、语气、约好的时间，差一点都看得出来。不高兴了不吵，只是突然变得很客气。",
      you: "notice the details: a gift, a tone, ten minutes late. When something's wrong you don't fight. You turn very polite.",
      they: "notices the details: a gift, a tone, ten minutes late. When something's wrong there's no fight, only sudden politeness.",
    },
    work: {
      zh: "交出来的东西干净漂亮，一个错字都不肯留。别人的半成品到了手里，忍不住从头改一遍。",
      you: "hand in clean, beautiful work, down to the last comma. Give you a rough draft, and you can't help starting it over.",
      they: "hands in clean, beautiful work, down to the last comma. A rough draft from somebody else is quietly started over.",
    },
    unsaid: ["不说为什么生气", "why they're cross"],
    asked: {
      home: ["有什么是你盼着我看出来，我却没看出来的？", "What did you hope I'd notice, and I didn't?"],
      work: ["照你的标准，这份东西还差哪里？", "By your standards, what's still missing here?"],
    },
  },
  {
    home: {
      zh: "点子多，想到就走，在一起不会闷。一觉得被管住，就想出去透口气，{b}会以为是在躲。",
      you: "are full of ideas and out the door with the first good one. When it gets tight you need air, and to {b} that can look like running away.",
      they: "is full of ideas and out the door with the first good one. When it gets tight there's a need for air, and to {b} that can look like running away.",
    },
    work: {
      zh: "看得远，路子多，一个问题能想出五个办法。盯住其中一个做到底的，常常是{b}。",
      you: "see far and know five ways around any problem. Seeing one of them through is mostly left to {b}.",
      they: "sees far and knows five ways around any problem. Seeing one of them through is mostly left to {b}.",
    },
    unsaid: ["不说想一个人待着", "when they need room"],
    asked: {
      home: [
        "什么时候你想自己待着，不用找理由？",
        "When would you like to be left alone, no reasons needed?",
      ],
      work: ["你需要多久不被打扰？", "How long do you need without being disturbed?"],
    },
  },
  {
    home: {
      zh: "照顾人不出声，{b}还没开口，东西已经放在手边。担心起来也不出声，一个人在心里想好几遍。",
      you: "take care of people without a sound: what they need is there before they ask. You worry the same way, over and over in your head.",
      they: "takes care of people without a sound: what they need is there before they ask. Worrying goes the same way, over and over in silence.",
    },
    work: {
      zh: "资料看得最全，哪里会出问题，也最先想到。会上不说，散了会才发来一条长消息。",
      you: "read everything, and you're the first to see what could go wrong. In the meeting you say nothing. The long message comes afterward.",
      they: "reads everything and is the first to see what could go wrong. There's nothing in the meeting, and a long message afterward.",
    },
    unsaid: ["不说在担心什么", "what worries them"],
    asked: {
      home: ["这阵子你一直在担心什么？", "What have you been worrying about?"],
      work: ["你觉得哪里会出问题？", "Where do you think this could go wrong?"],
    },
  },
];
