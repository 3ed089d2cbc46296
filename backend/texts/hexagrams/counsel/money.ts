/*
 * Gathers advice about spending, saving, debt and lending into one constant typed as Counsel.
 * Control never passes through here: importing code receives the object and follows stance, list,
 * entry and language to a single string. All importers in a process get the same object, because a
 * module is evaluated once and its export is shared. The texts speak of habits and decisions in
 * general and quote no interest rate, market or currency level, so they don't depend on current
 * figures.
 */
import type { Counsel } from "./counsel";

/**
 * Numbers carry the advice in many pairs and must match in both languages: wait.act[0] has 七天 and
 * "seven days", go.act[1] has 三家 and "three offers", care.act[0] has 两项 and "cancel two". Currency
 * is adapted instead, so 两块钱 in give.says[1] becomes "two dollars". In mend.act[0] the highest
 * interest comes first because each unit repaid there saves the most: 100 repaid at 18 percent
 * saves 18 a year, at 5 percent only 5. The escaped quotes in back.leave[0] are part of the
 * displayed text, marking a thought in the reader's own voice; dropping them would turn it into a
 * plain statement.
 */
export const money: Counsel = {
  wait: {
    says: [
      [
        "账面上的涨跌还没走完，多看两周，少付一笔学费。",
        "The ups and downs aren't over. Watch for two more weeks and save yourself an expensive lesson.",
      ],
      [
        "真正的好价钱会等人算完账，催你的那个通常不是。",
        "A truly good price waits until you've done the math. One that rushes you usually isn't.",
      ],
    ],
    act: [
      [
        "把想花的那笔写在纸上，过七天再看一眼。",
        "Write down the amount you want to spend, and look at it again in seven days.",
      ],
      [
        "先查一查这笔钱放着不动，一个月能生多少。",
        "Find out what this money earns in a month if you leave it where it is.",
      ],
    ],
    leave: [
      ["“再不买就没了”。", '"last chance to buy."'],
      ["别人晒出来的收益。", "other people's winnings."],
    ],
  },
  go: {
    says: [
      [
        "钱闲着也会变薄，先拿一小份去试，错了也伤不着。",
        "Idle money gets thinner, too. Try with a small part that you can afford to lose.",
      ],
      [
        "该要的款、该谈的价，开口就是收入。",
        "There's money to ask for and a price to discuss. Speaking up is income.",
      ],
    ],
    act: [
      ["今天去要一笔该收的钱，或谈一次价。", "Today, ask for money you're owed or negotiate one price."],
      ["今天就去比三家的价，选中一家。", "Compare three offers today, and pick one."],
    ],
    leave: [
      ["觉得谈钱伤感情。", "thinking that money talk is rude."],
      ["等最低点。", "waiting for the lowest price."],
    ],
  },
  hold: {
    says: [
      [
        "发财的念头先放一边，固定存下的那一份最听话。",
        "Forget about getting rich. The part you save every month is the one that obeys.",
      ],
      [
        "你现在的办法慢，可它从没让你睡不着。",
        "Your way is slow, and it has never cost you a night's sleep.",
      ],
    ],
    act: [
      ["设一笔自动转存，数目小到不心疼。", "Set up an automatic transfer, small enough not to hurt."],
      ["照原计划存这个月的，一分不改。", "Save this month exactly as planned."],
    ],
    leave: [
      ["每天看三次行情。", "checking prices three times a day."],
      ["新出的理财花样。", "the latest money trick."],
    ],
  },
  back: {
    says: [
      [
        "投进去的已经投进去了，要问的是今天还会不会再买它。",
        "What you put in is gone. Ask yourself if you'd buy it again today.",
      ],
      [
        "亏一点出来，换回来的是接着选的自由。",
        "Get out with a small loss, and you buy back the freedom to choose.",
      ],
    ],
    act: [
      [
        "给手上最不放心的那笔定一个退出的数，写下来。",
        "Set an exit price for whatever worries you most, and write it down.",
      ],
      ["卖掉或退掉一件买来没用过的东西。", "Sell or return one thing you bought and never used."],
    ],
    leave: [
      ["“等回本就走”。", "\"I'll sell when I'm even.\""],
      ["再补一点的冲动。", "the urge to put in a little more."],
    ],
  },
  help: {
    says: [
      [
        "自己算了三遍还是糊涂，说明该让懂行的人看一眼。",
        "You've done the math three times and it's still foggy. Let somebody who knows take a look.",
      ],
      ["钱的事一个人扛，数字会越看越大。", "Carry money worries alone, and the numbers seem to grow."],
    ],
    act: [
      [
        "把账目原样给一个懂行又不卖东西的人看。",
        "Show your real numbers to someone who knows money and sells nothing.",
      ],
      [
        "找一位过日子很稳的亲友，问他怎么记账。",
        "Ask someone whose money is always in order how they keep track.",
      ],
    ],
    leave: [
      ["向急着成交的人请教。", "advice from people who earn on the deal."],
      ["一个人在半夜算账。", "doing the math alone at midnight."],
    ],
  },
  care: {
    says: [
      [
        "回报写得很大，风险写得很小，字号的差别就是答案。",
        "The returns are in large print and the risks in small. There's your answer.",
      ],
      [
        "漏掉的往往不是大钱，是那几笔自动续费。",
        "Big sums rarely leak away. Those renewals you forgot about do.",
      ],
    ],
    act: [
      ["查一遍自动扣款，今天停掉两项。", "Go through your subscriptions, and cancel two today."],
      [
        "把合同里带数字的几行，逐条念一遍。",
        "Read every line of the contract that has a number in it, aloud.",
      ],
    ],
    leave: [
      ["看不懂也敢签的名。", "signing what you don't understand."],
      ["“熟人介绍，放心”。", '"a friend recommended it, so it\'s safe."'],
    ],
  },
  mend: {
    says: [
      [
        "窟窿不用一次填平，先让它不再变大。",
        "You don't have to fill the hole at once. First stop it from growing.",
      ],
      [
        "花钱的习惯里有一个老地方在漏，你知道是哪儿。",
        "Your spending has one old leak, and you know where it is.",
      ],
    ],
    act: [
      ["先还利息最高的那一笔，多还一点点也算。", "Pay a little extra on the debt with the highest interest."],
      [
        "记七天的小账，只记，不批评自己。",
        "Write down what you spend for seven days, without scolding yourself.",
      ],
    ],
    leave: [
      ["为了心情下的单。", "shopping to feel better."],
      ["靠下个月补这个月。", "letting next month pay for this one."],
    ],
  },
  give: {
    says: [
      [
        "请客、帮人、捐一点，钱动起来，人也松了。",
        "Treat someone, help someone, give a little away. Money that moves relaxes its owner.",
      ],
      [
        "为了两块钱争赢了，那顿饭就不香了。",
        "Win the argument over two dollars, and dinner doesn't taste as good.",
      ],
    ],
    act: [
      ["留一笔小钱，专门用来让别人高兴。", "Set aside a small sum for making other people happy."],
      ["请帮过你的人吃顿饭。", "Buy a meal for somebody who once helped you."],
    ],
    leave: [
      ["把每一笔都算成投资。", "treating every dollar as an investment."],
      ["为小钱生的闷气。", "sulking over small change."],
    ],
  },
  say: {
    says: [
      [
        "家里人对这笔钱想的可能不是一回事，先对一对。",
        "The people at home may see this money differently. Compare notes first.",
      ],
      [
        "借出去的、答应过的，说开了才不变成心结。",
        "What you lent or promised needs to be talked about, before it turns into a knot.",
      ],
    ],
    act: [
      [
        "和一起过日子的人，坐下来看一次账。",
        "Sit down once with whoever shares your bills, and go through them.",
      ],
      ["把借钱的期限说清楚，写成一句话发过去。", "Name the date a loan is due, in one friendly message."],
    ],
    leave: [
      ["瞒着的那一笔。", "the purchase you're hiding."],
      ["不好意思开的口。", "being too shy to ask."],
    ],
  },
  stop: {
    says: [
      [
        "赚到的时候最想再赚一次，手热的人看不见线。",
        "Right after a win you want another. Hot hands can't see the line.",
      ],
      [
        "开销已经顶到收入了，再舒服也先刹一刹。",
        "Spending has reached the level of your income. Nice as it is, brake now.",
      ],
    ],
    act: [
      ["定一个这个月的上限，到了就不再买。", "Set a limit for this month, and buy nothing beyond it."],
      ["今天一分钱也不花，就当玩个游戏。", "Spend nothing at all today, as a game."],
    ],
    leave: [
      ["再赌一把的心。", "one more roll of the dice."],
      ["凑满减。", "buying more to get the discount."],
    ],
  },
};
