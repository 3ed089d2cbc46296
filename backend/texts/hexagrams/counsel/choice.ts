import type { Counsel } from "./counsel";

export const choice: Counsel = {
  wait: {
    says: [
      [
        "两个选项都还没露出全貌，现在选，选的是想象。",
        "Neither option has shown all of itself. Choose now, and you're choosing a daydream.",
      ],
      ["没有人真的在催，催你的是想快点轻松。", "Nobody's really rushing you. You'd just like it to be over."],
    ],
    act: [
      "定一个做决定的日子，在那之前不再想它。",
      "Pick a date to decide, and stop thinking about it until then.",
    ],
    leave: ["反复列同一张利弊表。", "writing the same list of pros and cons again."],
  },
  go: {
    says: [
      [
        "你其实已经偏了一边，说出来会松一口气。",
        "You're leaning one way already. Say it, and you'll breathe easier.",
      ],
      [
        "两条路都走得通，站在路口才最累。",
        "Both roads lead somewhere. Standing at the fork is the tiring part.",
      ],
    ],
    act: [
      "选心里先冒出来的那个，照着它过一天。",
      "Take whichever came to mind first, and live by it for one day.",
    ],
    leave: ["再问第五个人。", "asking a fifth person."],
  },
  hold: {
    says: [
      [
        "不换也是一种选法，它有它的理由，你当初也是认真选的。",
        "Changing nothing is a choice, too. You had good reasons when you made it.",
      ],
      [
        "手上这个没有坏，只是看久了。",
        "There's nothing wrong with what you have. You've just been looking at it for a long time.",
      ],
    ],
    act: ["写下现在这样最让你踏实的两点。", "Write down two things about the present that keep you steady."],
    leave: ["为了换而换。", "change for its own sake."],
  },
  back: {
    says: [
      ["两个都不太想要的时候，可以一个也不选。", "When you don't much want either, you may take neither."],
      [
        "先划掉那个只为了让别人满意的，桌面就清爽了。",
        "Cross out the option that only pleases other people, and the table looks clearer.",
      ],
    ],
    act: ["划掉一个选项，今天就告诉相关的人。", "Rule out one option, and tell the people involved today."],
    leave: ["“都要”。", "wanting both."],
  },
  help: {
    says: [
      [
        "去问走过这条路的人，他说的难处，比你猜的准。",
        "Ask someone who took this road. They know its hard parts better than you can guess.",
      ],
      ["你缺一条关键的信息，它在某个人那里。", "There's one fact you're missing, and somebody has it."],
    ],
    act: [
      "找两边各一个过来人，问同一个问题。",
      "Find one person from each side, and ask them the same question.",
    ],
    leave: ["问只会说“看你自己”的人。", 'people who only say "it\'s up to you."'],
  },
  care: {
    says: [
      [
        "看着好的那个，少了一行小字，把它找出来。",
        "The better-looking option is missing its small print. Go and find it.",
      ],
      [
        "先想最坏的一天，哪边的最坏你受得起，就近那边。",
        "Picture the worst day on each side. Lean toward the one you could live with.",
      ],
    ],
    act: ["把每个选项最坏的结果写成一句话。", "Write down the worst outcome of each option in one sentence."],
    leave: ["只听好消息。", "listening only to the good news."],
  },
  mend: {
    says: [
      [
        "选错了也能改，这件事比你想的更像铅笔字。",
        "You can correct a wrong choice. This is written in pencil more than you think.",
      ],
      [
        "以前有过一次类似的岔路，那次漏看的，这次补上。",
        "You've stood at a fork like this before. Look at what you missed last time.",
      ],
    ],
    act: [
      "给选中的那条路留一个三个月后的检查点。",
      "Whatever you choose, put a checkpoint three months ahead.",
    ],
    leave: ["“万一后悔怎么办”。", '"what if I regret it?"'],
  },
  give: {
    says: [
      [
        "要是和别人一起承担，就让最受影响的那位先说。",
        "If others will live with it, let the one most affected speak first.",
      ],
      [
        "有一边你只是不甘心，让出去，手就空了。",
        "One side only attracts you because you hate to lose it. Let it go, and your hands are free.",
      ],
    ],
    act: ["问问身边最受影响的人：你怕的是什么？", "Ask the person it affects most what worries them."],
    leave: ["非赢不可的那口气。", "needing to be right."],
  },
  say: {
    says: [
      [
        "说出“我想要的是”，后面跟着的那个词，就是线头。",
        "Say \"I'd like…\" and listen to the next word. That's where the thread begins.",
      ],
      [
        "对别人讲一遍理由，哪边讲得结巴，你自己听得出来。",
        "Explain both sides to someone. You'll hear which one makes you stumble.",
      ],
    ],
    act: ["把决定念出声，听听自己的语气。", "Read the decision out loud, and listen to your tone."],
    leave: ["等别人替你说出来。", "hoping someone else will say it for you."],
  },
  stop: {
    says: [
      ["想太多遍的题，答案会越描越花。", "Trace a line too often, and it blurs."],
      [
        "今天的你累了，累的时候选什么都像选错。",
        "You're tired today, and tired people dislike every option.",
      ],
    ],
    act: [
      "先睡一觉，明天上午只用十分钟想它。",
      "Sleep first. Tomorrow morning, give it ten minutes and no more.",
    ],
    leave: ["凌晨做的决定。", "decisions made after midnight."],
  },
};
