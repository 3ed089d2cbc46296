/*
 * Holds ready-made advice for questions people ask about themselves: feeling lost, worn out, hard
 * on themselves or unsure what they want. The outer keys name a course to take, and under each lie
 * the same three lists, so a lookup goes by course, list, variant and language. In a variant the
 * Chinese text is at index 0 and the English at index 1: self.wait.leave[0][1], for example, is
 * "needing to know how it ends." This is plain data without placeholders, so a chosen string can
 * be used as it stands. The import is type-only and leaves nothing behind at run time.
 */
import type { Counsel } from "./counsel";

/**
 * New entries have to keep the grammar of their list. Texts in says and act are whole sentences,
 * while those in leave name a thing to let go of: the English starts in lower case, apart from
 * "I", and ends with a period, so it can finish a sentence begun elsewhere. No variant refers to
 * its neighbor, so either can be shown alone. Two courses lie close together: wait is for an
 * answer that isn't ripe yet, stop for someone who has done or thought enough. Here care means
 * noticing where a feeling comes from, and give includes giving to oneself.
 */
export const self: Counsel = {
  wait: {
    says: [
      [
        "看不清的时候，说明水还在晃，放一放就见底。",
        "You can't see because the water's still moving. Let it stand, and you'll see the bottom.",
      ],
      [
        "别急着给自己下结论，这一章还没写完。",
        "Don't draw conclusions about yourself yet. This chapter isn't finished.",
      ],
    ],
    act: [
      ["找个地方安静坐十分钟，不带手机。", "Sit somewhere quiet for ten minutes, without your phone."],
      [
        "写下三个还没有答案的问题，先夹进书里。",
        "Write down three questions without answers, and put them in a book.",
      ],
    ],
    leave: [
      ["急着知道结局。", "needing to know how it ends."],
      ["马上变好的要求。", "having to feel better at once."],
    ],
  },
  go: {
    says: [
      [
        "迷茫多半是站着想出来的，走几步就有方向感。",
        "People mostly feel lost standing still. Walk a little, and you'll get your bearings.",
      ],
      [
        "那件一想到就有精神的小事，就是路标。",
        "There's one small thing that wakes you up when you think of it. That's your signpost.",
      ],
    ],
    act: [
      [
        "今天花半小时，做那件一直说“以后再做”的事。",
        "Spend half an hour today on the thing you keep saving for later.",
      ],
      ["换一条路回家，看看会遇见什么。", "Take another way home, and see what you come across."],
    ],
    leave: [
      ["先想明白整个人生。", "figuring out your whole life first."],
      ["做足准备的借口。", "preparing as an excuse."],
    ],
  },
  hold: {
    says: [
      [
        "你走的路没有错，只是这一段风景少。",
        "You're on the right road. This stretch just has less of a view.",
      ],
      [
        "每天守住一件自己定的小事，心就有地方站。",
        "Keep one small promise to yourself each day, and your mind has somewhere to stand.",
      ],
    ],
    act: [
      [
        "挑一件五分钟的小事，连做七天。",
        "Choose something that takes five minutes, and do it for seven days.",
      ],
      ["睡前写一行今天做对的事。", "Before you sleep, write one line about what you did right today."],
    ],
    leave: [
      ["拿别人的进度表看自己。", "measuring yourself by other people's timetables."],
      ["从零开始的念头。", "the urge to start all over."],
    ],
  },
  back: {
    says: [
      [
        "有些身份已经不合身了，脱下来，会轻很多。",
        "Some of the roles you play no longer fit. Take one off, and you'll feel lighter.",
      ],
      [
        "不必样样都好，放掉一样，剩下的才养得活。",
        "You needn't be good at everything. Drop one thing, and the others can grow.",
      ],
    ],
    act: [
      ["辞掉一个别人派给你的角色，小的也行。", "Give up one role that others handed you, even a small one."],
      ["对一件不想去的事，说一次“不了”。", 'Say "no, thanks" to one thing you don\'t want to do.'],
    ],
    leave: [
      ["“我应该”。", 'the word "should."'],
      ["讨好每一个人。", "pleasing everybody."],
    ],
  },
  help: {
    says: [
      [
        "想不通的事，讲给人听到一半，常常就通了。",
        "Tell somebody what you can't work out. Halfway through, you often can.",
      ],
      ["身边有人早就看见了你的长处，去问问他。", "Somebody near you saw your strengths long ago. Ask them."],
    ],
    act: [
      ["问一个熟人：你觉得我什么时候最像我？", "Ask someone who knows you well: when am I most myself?"],
      ["约一位让你放松的人，一起吃碗面。", "Have a bowl of noodles with someone who puts you at ease."],
    ],
    leave: [
      ["一个人硬想。", "thinking it through alone."],
      ["“没人会懂”。", '"nobody would understand."'],
    ],
  },
  care: {
    says: [
      [
        "留意那句顺口说出来的气话，它后面有个真的需要。",
        "Notice what you say when you're annoyed. There's a real need behind it.",
      ],
      [
        "最近的累有个固定的来处，找到它，就堵住了一半。",
        "This tiredness comes from one particular place. Find it, and you've stopped half of it.",
      ],
    ],
    act: [
      ["今晚写下今天哪一刻最耗神。", "Tonight, write down which moment drained you most."],
      ["看看这周最晚睡的那天，是为了什么。", "Look at the night you stayed up latest this week, and why."],
    ],
    leave: [
      ["用刷手机盖过去。", "scrolling until the feeling goes away."],
      ["越累越要买的东西。", "shopping because you're tired."],
    ],
  },
  mend: {
    says: [
      [
        "从前那个决定，你是用当时的眼睛做的，可以原谅了。",
        "You made that decision with the eyes you had then. You can forgive it.",
      ],
      [
        "想变的话，从最小的习惯改起，它最不会抗议。",
        "If you want to change, begin with the smallest habit. It'll protest the least.",
      ],
    ],
    act: [
      [
        "改一个每天都会碰到的小习惯，只改这一个。",
        "Change one small habit that you meet every day, and only that one.",
      ],
      ["整理一个抽屉，丢掉三样旧东西。", "Tidy one drawer, and throw out three old things."],
    ],
    leave: [
      ["骂自己的那个声音。", "the voice that scolds you."],
      ["翻来覆去的“早知道”。", '"if only I\'d known."'],
    ],
  },
  give: {
    says: [
      [
        "把好东西留给自己一份，这也叫大方。",
        "Keep a share of the good things for yourself. That's generosity, too.",
      ],
      [
        "帮别人一个小忙，你会想起自己其实很能干。",
        "Do somebody a small favor, and you'll remember how capable you are.",
      ],
    ],
    act: [
      ["送自己一个不用有用的下午。", "Give yourself an afternoon that doesn't have to be useful."],
      ["给五年后的自己写一句话。", "Write one sentence to yourself in five years."],
    ],
    leave: [
      ["事事都要有意义。", "demanding a meaning from everything."],
      ["时时都要有用。", "being useful around the clock."],
    ],
  },
  say: {
    says: [
      [
        "心里那句话写下来，常常只有七八个字。",
        "Write down what's on your mind. It's often only a few words long.",
      ],
      ["承认自己想要，是看清自己的第一步。", "Admitting what you want is where seeing yourself begins."],
    ],
    act: [
      [
        "写一句“我现在最想要的是”，别修改。",
        'Write one sentence that begins "Right now I most want," and don\'t edit it.',
      ],
      ["对着录音说两分钟，听完就删。", "Talk into a recorder for two minutes, listen, and delete it."],
    ],
    leave: [
      ["“我都行”。", '"I don\'t mind."'],
      ["怕别人怎么看。", "worrying what people think."],
    ],
  },
  stop: {
    says: [
      [
        "你在同一个念头里转了很久，出去晒晒太阳就断了。",
        "You've been circling one thought for a long time. Some sun will break the circle.",
      ],
      ["不用再证明什么，今天这样就可以收工。", "There's nothing left to prove. You can call it a day."],
    ],
    act: [
      ["今天提前一小时收工，剩下的明天再说。", "Stop an hour early today, and leave the rest for tomorrow."],
      ["躺在地板上听完一首歌。", "Lie on the floor, and listen to one whole song."],
    ],
    leave: [
      ["再多学一样才配休息。", "earning your rest by doing one more thing."],
      ["把今天排满。", "filling up the day."],
    ],
  },
};
