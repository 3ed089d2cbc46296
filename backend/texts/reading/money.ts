/*
 * Provides the money sentences for a day as three lists of Chinese and English pairs. The lists
 * give opposite advice at the two ends: high lines tell the reader to ask, bargain and claim,
 * while low lines tell them to wait, put the card away and leave loans alone. The tide therefore
 * decides the meaning of the advice, not just its mood, and has to come from the worth before a
 * list is opened. The shape is shared with the other tables typed as Lines, so code that reads one
 * of them can read this one in the same way.
 */
import type { Lines } from "./tides";

/**
 * Check the tide before moving a sentence between lists. At worth 4 a reader may be told to name a
 * price and stay quiet; at worth 2 the low list says to count to ten before paying, and the two
 * would clash if swapped. The readonly element type stops push and index assignment at compile
 * time only; nothing is frozen at run time, so a cast could change the lists for every importer.
 * Sentences have no identifier beyond their position, so inserting one in the middle shifts the
 * index of those after it, while appending leaves the earlier indexes alone.
 */
export const moneyLines: Lines = {
  high: [
    [
      "钱的事看得准，挑一张账单从头看到尾，总有一行能商量。",
      "Numbers talk to you today. Read one bill to the bottom; something on it is negotiable.",
    ],
    [
      "该要的报酬开得了口，数字说完就停，别自己往下解释。",
      "If someone owes you, you can ask today without your voice going up at the end.",
    ],
    [
      "翻翻自动扣款，里头住着一个你早就不用的会员。",
      "Somewhere in your monthly payments lives a membership you forgot. Show it the door.",
    ],
    [
      "谈价钱你沉得住气，先开口的那个，今天不是你。",
      "Name your price, then be quiet. The silence does the bargaining.",
    ],
    [
      "给将来的自己转一笔，小到不心疼就行。",
      "Move a little money to future you. An amount you won't miss is exactly right.",
    ],
    [
      "想想这一年花得最值的是哪一笔，往后照着花。",
      "Think of the best money you spent this past year. More of that, less of the rest.",
    ],
    [
      "柜子里有样东西，别人比你更想要，拍张照片挂出去。",
      "Something in your closet is worth more to a stranger than to you. Take its picture.",
    ],
    [
      "今天算账快，顺手替家里人也算一算。",
      "You're quick with sums today. Lend ten minutes of it to someone at home.",
    ],
    ["能替你省下一个钟头的钱，今天花得最值。", "The best deal today is anything that buys you back an hour."],
    [
      "比价你在行，省下来的那点先留着，别转身又花了。",
      "You'll find the better price. Let the difference sit in your account for a while.",
    ],
    [
      "报销、退款、押金，今天去要，多半要得回来。",
      "Refunds, deposits, that form you never sent in: go get your money.",
    ],
    [
      "有个数字你一直不敢看，看一眼吧，它没有担心的那么大。",
      "There's a number you've been avoiding. Look at it today; it's smaller than the worry.",
    ],
  ],
  middle: [
    [
      "照着单子买菜，推车就不会自己长东西。",
      "Shop with a list, and the cart stops growing things on its own.",
    ],
    [
      "想买的先截个图，明天还想要再说。",
      "Take a screenshot of the thing you want. See if tomorrow's you agrees.",
    ],
    [
      "钱包不鼓也不瘪，请人喝杯东西刚刚好。",
      "There's room in the budget for two coffees, one of them not yours.",
    ],
    [
      "记下今天的三笔开销，记完就算理过财了。",
      "Write down three things you paid for. Congratulations, that's bookkeeping.",
    ],
    [
      "家里那瓶没用完的，其实和货架上那瓶一样香。",
      "Finish the bottle you have. The new one only smells better in the store.",
    ],
    [
      "零钱找个罐子住下，过阵子它会吓你一跳。",
      "Give your spare change a jar. It grows up when you're not looking.",
    ],
    [
      "价钱合适就行，为了再便宜两块跑半天，不划算。",
      "A fair price found in five minutes beats the lowest one found in fifty.",
    ],
    ["坏了的东西先别换，翻出螺丝刀试一试。", "Before you replace it, try the screwdriver."],
    ["花在一起吃饭上的钱，今天最经得起回味。", "Money spent on a shared meal keeps its value longest today."],
    [
      "看见打折，先问自己一句：不打折我要不要？",
      "Half off is still money gone if you didn't want it. Decide first, then look at the tag.",
    ],
    ["下个月有笔大的，先给它留个座。", "Something big is due next month. Save it a seat now."],
    [
      "不用一分一分地算，知道钱往哪儿去了就好。",
      "No need to count every cent today, only to know roughly where they went.",
    ],
    [
      "没退的包裹，没还的人情，想起哪个办哪个。",
      "Return something today: a package, a library book, a favor.",
    ],
    ["最便宜的乐子就在楼下，走过去就有。", "The cheapest fun of the day is within walking distance."],
  ],
  low: [
    [
      "付款之前把手机扣在桌上数到十，多半就不想要了。",
      "Before you pay, put the phone face down and count to ten. Most wants don't last that long.",
    ],
    ["大笔的钱不急，让它在账上多睡一晚。", "Big sums can spend one more night where they are."],
    [
      "谁跟你说“只剩最后一天”，你就等到后天。",
      'Anyone who says "today only" can wait until the day after tomorrow.',
    ],
    [
      "冰箱里藏着一顿饭，找找看。",
      "There's a whole dinner hiding in your fridge. Treat it as a treasure hunt.",
    ],
    [
      "花钱的手有点松，把卡放进最难掏的口袋。",
      "Your spending hand is a little loose today. Put the card in the hard-to-reach pocket.",
    ],
    [
      "别人发财的故事，当鬼故事听就好。",
      "Enjoy other people's money stories the way you enjoy ghost stories.",
    ],
    ["心情不好时买的东西，最后都住在柜子顶上。", "Things bought in a bad mood end up on top of the closet."],
    [
      "账对不上就先合上本子，别半夜跟数字较劲。",
      "If the numbers won't add up, let them be till morning. They're not going anywhere.",
    ],
    ["借钱的话题先绕开，请人吃顿便饭更合适。", "Skip the subject of loans today. Offer a sandwich instead."],
    ["少花一笔不叫小气，叫心里有数。", "Saying \"not this month\" isn't cheap. It's arithmetic."],
    [
      "要勾“我已阅读”的那一大篇，今天真的读一读。",
      'You know the box that says "I have read the terms"? Today, read the terms.',
    ],
    [
      "把购物软件挪到最后一屏，手指懒得翻那么远。",
      "Move the shopping app to the last screen. Your thumb is lazier than you think.",
    ],
  ],
};
