/*
 * Holds the advice for somebody torn between options, as plain data with no logic. `counsels`
 * files it under the matter `choice`; from there a move leads to three lists, and each entry is a
 * pair with the Chinese first and the English second. So `counsels.choice.go.act[1][1]` is the
 * sentence about tossing a coin. The `Counsel` type demands an entry for every move, so leaving
 * one out fails the type check, but it sets no length for the lists.
 */
import type { Counsel } from "./counsel";

/**
 * Several moves lie close together here and differ in what becomes of the decision. `wait` puts it
 * off to a set day, `stop` ends the thinking for today, `hold` keeps what one has, and `back`
 * takes neither option or strikes one out. New lines should keep to that difference, or two moves
 * will say the same. `says` and `act` hold whole sentences, while the English of `leave` is a
 * fragment in lower case, such as "one more sign.", and can't stand alone. Swapping the two halves
 * of a pair would show the wrong language without a type error.
 */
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
      [
        "定一个做决定的日子，在那之前不再想它。",
        "Pick a date to decide, and stop thinking about it until then.",
      ],
      [
        "两个选项都先放三天，只记下哪个常冒出来。",
        "Leave both for three days, and notice which one keeps coming back.",
      ],
    ],
    leave: [
      ["反复列同一张利弊表。", "writing the same list of pros and cons again."],
      ["今晚就要有结果。", "having to know tonight."],
    ],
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
      [
        "选心里先冒出来的那个，照着它过一天。",
        "Take whichever came to mind first, and live by it for one day.",
      ],
      [
        "抛一枚硬币，落地前你盼哪面，就选哪面。",
        "Toss a coin, and choose the side you hoped for while it was in the air.",
      ],
    ],
    leave: [
      ["再问第五个人。", "asking a fifth person."],
      ["再等一个信号。", "one more sign."],
    ],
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
    act: [
      ["写下现在这样最让你踏实的两点。", "Write down two things about the present that keep you steady."],
      ["照现在的样子再过两周，认真过。", "Live with things as they are for two more weeks, and mean it."],
    ],
    leave: [
      ["为了换而换。", "change for its own sake."],
      ["总想着另一条路。", "daydreaming about the other road."],
    ],
  },
  back: {
    says: [
      ["两个都不太想要的时候，可以一个也不选。", "When you don't much want either, you may take neither."],
      [
        "先划掉那个只为了让别人满意的，桌面就清爽了。",
        "Cross out the option that only pleases other people, and the table looks clearer.",
      ],
    ],
    act: [
      ["划掉一个选项，今天就告诉相关的人。", "Rule out one option, and tell the people involved today."],
      ["告诉别人“我还没决定”，给自己松松绑。", "Tell people you haven't decided, and take off the pressure."],
    ],
    leave: [
      ["“都要”。", "wanting both."],
      ["已经不合适的那个选项。", "the option that no longer fits."],
    ],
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
      [
        "找两边各一个过来人，问同一个问题。",
        "Find one person from each side, and ask them the same question.",
      ],
      ["请一个不相干的人听你讲五分钟。", "Ask someone with no stake in it to listen for five minutes."],
    ],
    leave: [
      ["问只会说“看你自己”的人。", 'people who only say "it\'s up to you."'],
      ["在群里投票。", "putting it to a vote."],
    ],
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
    act: [
      ["把每个选项最坏的结果写成一句话。", "Write down the worst outcome of each option in one sentence."],
      [
        "去现场看一眼，坐半小时，留意身体的感觉。",
        "Go there, sit for half an hour, and notice how your body feels.",
      ],
    ],
    leave: [
      ["只听好消息。", "listening only to the good news."],
      ["打折的期限。", "the discount that ends at midnight."],
    ],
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
      ["给选中的那条路留一个三个月后的检查点。", "Whatever you choose, put a checkpoint three months ahead."],
      ["写下上次后悔的原因，对照这次。", "Write down why you regretted the last choice, and compare."],
    ],
    leave: [
      ["“万一后悔怎么办”。", '"what if I regret it?"'],
      ["一次就要选对。", "having to get it right the first time."],
    ],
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
    act: [
      ["问问身边最受影响的人：你怕的是什么？", "Ask the person it affects most what worries them."],
      ["先定下你可以不要的，再看剩什么。", "Decide first what you can do without, then see what's left."],
    ],
    leave: [
      ["非赢不可的那口气。", "needing to be right."],
      ["两头的好处都占着。", "keeping the benefits of both."],
    ],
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
    act: [
      ["把决定念出声，听听自己的语气。", "Read the decision out loud, and listen to your tone."],
      [
        "把理由说给镜子听，挑你眼睛亮的那句。",
        "Explain it to the mirror, and pick the sentence that lights up your eyes.",
      ],
    ],
    leave: [
      ["等别人替你说出来。", "hoping someone else will say it for you."],
      ["替别人想好的理由。", "reasons you borrowed from others."],
    ],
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
      [
        "先睡一觉，明天上午只用十分钟想它。",
        "Sleep first. Tomorrow morning, give it ten minutes and no more.",
      ],
      ["今天不谈这件事，谁问都说明天。", "Don't discuss it today. If anyone asks, say tomorrow."],
    ],
    leave: [
      ["凌晨做的决定。", "decisions made after midnight."],
      ["同一个问题再问一卦。", "casting again for the same question."],
    ],
  },
};
