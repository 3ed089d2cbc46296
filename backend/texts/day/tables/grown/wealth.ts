/*
 * Supplies the day readings for 偏财, about money and people on the move, and 正财, about steady
 * earnings and practical chores. Nothing is computed: a reader goes from key to easy or hard,
 * takes one of the two entries there, then a voice, and finally the Chinese or English half of a
 * pair. Keywords, titles and note belong to the whole entry, so they have to suit all three
 * voices. The import is type-only and disappears when compiled, which leaves this table with no
 * runtime dependency of its own.
 */
import type { DaysOfGod } from "#/backend/texts/day/keys";

/**
 * Three entries carry no advice: the second easy and second hard ones of 偏财 and the first hard one
 * of 正财; others list one or two codes, such as wait with keep. Within an entry the deeds vary in
 * tone but ask for much the same act: in the second easy 偏财 entry all three voices say to
 * photograph an unused thing and offer it up. Change one and the others need checking. Quotation
 * marks inside texts are curly because a straight double quote would end the string. The const
 * fixes only the binding, so an importer that edits an entry changes it for every other importer.
 */
export const wealthDays: Record<"偏财" | "正财", DaysOfGod> = {
  偏财: {
    easy: [
      {
        advice: ["out"],
        keywords: [
          ["走动", "Out and About"],
          ["见面", "Face to Face"],
          ["机会", "Openings"],
        ],
        titles: [
          ["见一面，胜过十条消息", "One meeting is worth ten messages"],
          ["换条路回家，街角可能有新店", "Take another way home; there may be a new place on the corner"],
        ],
        note: ["见了面，手机放包里", "When you meet, keep your phone in your bag"],
        zen: {
          line: ["今天路宽，适合走出去。", "The roads are open. Go out."],
          by: [
            "来来往往的人和机会，对你来说都是{sign}{lack}。",
            "The day belongs to {sign}{lack}. For you that's people and chances, coming and going.",
          ],
          deed: ["去见一个久未见的人，走一条没走过的路。", "See an old friend, and take a new way there."],
        },
        warm: {
          line: ["今天热闹，出门见见人。", "A lively day. Go out and see people."],
          by: [
            "{sign}对你来说是偏财，流动的钱和人{lack}。",
            "Today's sign is {sign}{lack}; for you it means money and people on the move.",
          ],
          deed: [
            "约一个半年没见的人，地方挑一条你没逛过的街。",
            "Call somebody you haven't seen in six months, and meet in a part of town you don't know.",
          ],
        },
        savage: {
          line: [
            "今天到处有动静，出门吧，机会不送外卖。",
            "Things are moving. Go out: chances don't deliver.",
          ],
          by: [
            "今天的字是{sign}，你的偏财{lack}，钱和人都长着腿。",
            "Out and about today: {sign}{lack}. For you it's money and people, and both have legs.",
          ],
          deed: [
            "那句“改天约”都改了半年了，今天给它定个日子。",
            "“Let's get together sometime” is six months old. Give it a date.",
          ],
        },
      },
      {
        keywords: [
          ["顺手", "Within Reach"],
          ["人情", "Good Turns"],
          ["开窗", "Open Window"],
        ],
        titles: [
          ["顺手帮的忙，往往最让人记得", "The favors you do in passing are the ones they remember"],
          ["你闲着的东西，别人正在找", "What you don't use, somebody else is looking for"],
        ],
        note: ["价钱说在前头，朋友照样做", "Name the price first, and stay friends"],
        zen: {
          line: ["今天流转，适合让闲物换个主人。", "Things flow today. Let something find a new owner."],
          by: [
            "{sign}对你来说是流动的财{lack}。",
            "Today's sign is {sign}{lack}; it's money that likes to travel.",
          ],
          deed: [
            "一件不用的东西，拍照，定价，放手。",
            "One thing you don't use. A photo, a price, and let go.",
          ],
        },
        warm: {
          line: ["今天活络，适合谈价和换东西。", "Things change hands easily today. Make a small deal."],
          by: ["{sign}对你来说是做买卖的眼光{lack}。", "A trader's eye comes with {sign}{lack}."],
          deed: [
            "找一样半年没用的东西，拍张照，标个价挂出去。",
            "Find something you no longer use, take a picture, and put it up for sale.",
          ],
        },
        savage: {
          line: [
            "今天会算账，适合把闲置请出家门。",
            "Your head for business is awake. Evict something you don't use.",
          ],
          by: [
            "{sign}管外快{lack}，一进门就盯上了柜子最里面那一层。",
            "Here comes {sign}{lack}. It's in the business of quick money, and it has noticed the back of your closet.",
          ],
          deed: [
            "“以后用得上”的那样东西，以后已经过了。拍照，挂出去。",
            "“I might need it someday” has had its chance. Photo, price, post.",
          ],
        },
      },
    ],
    hard: [
      {
        advice: ["wait", "keep"],
        keywords: [
          ["掂量", "Weighing It"],
          ["等等", "Wait a Bit"],
          ["口袋", "Pockets Closed"],
        ],
        titles: [
          ["看见好东西，也看看自己的口袋", "Admire the nice thing, then check your pocket"],
          ["橱窗里的，明天还在橱窗里", "What's in the window today is in the window tomorrow"],
        ],
        note: ["便宜不是理由，用得着才是", "Cheap is no reason. Needing it is"],
        zen: {
          line: ["今天心痒，空手回家最好。", "You feel like buying things today. Come home with nothing."],
          by: [
            "{sign}是流动的钱，到了手就想走。",
            "{sign} is money on the move, and doesn't like your pocket.",
          ],
          deed: ["想买的，隔一夜再看。", "Whatever you'd like to buy, leave it there for a night."],
        },
        warm: {
          line: ["今天什么都想要，只看不买。", "You want everything today, so look and don't buy."],
          by: [
            "{sign}是偏财，来得快的钱，走得也快。",
            "{sign} is Indirect Wealth, money that comes fast and leaves the same way.",
          ],
          deed: [
            "想买的先放进购物车，明天早上再看一眼。",
            "Whatever you'd like to buy, leave it in the cart and look again tomorrow morning.",
          ],
        },
        savage: {
          line: [
            "今天看什么都想带回家，适合逛街不带卡。",
            "Everything in the store wants to come home with you today. Leave your wallet there first.",
          ],
          by: [
            "{sign}管你的快钱，在它眼里“打折”和“免费”是同一个词。",
            "{sign} handles your quick money, and can't tell “on sale” from “free.”",
          ],
          deed: [
            "购物车里的东西，今晚留在车里，它们不会着凉。",
            "Let the shopping cart spend the night outside. It won't catch cold.",
          ],
        },
      },
      {
        keywords: [
          ["取舍", "Choosing"],
          ["收心", "Settling Down"],
          ["从简", "Keep It Simple"],
        ],
        titles: [
          ["一晚只看一场戏，才看得到结尾", "See one show a night, and you'll see how it ends"],
          ["地图很大，今天走一条街", "It's a big map. Walk one street today"],
        ],
        note: ["不去的那几处，早点说一声", "Tell the others early that you aren't coming"],
        zen: {
          line: ["今天忙乱，少跑一处。", "A busy, tangled day. Go to one place fewer."],
          by: [
            "{sign}是来往和机会，在每个路口招手。",
            "{sign} is company and chances, and waves from every corner.",
          ],
          deed: ["几处都想去，就去一处。", "Of all the places you could go, go to one."],
        },
        warm: {
          line: ["今天像赶场，挑一处去。", "Too many places to be today. Choose one."],
          by: [
            "{sign}对你来说是来往和机会，每样都有意思，跑完人也空了。",
            "For you, {sign} means invitations and offers. They're all tempting, and by evening you're worn out.",
          ],
          deed: [
            "今天的几个约，留最想去的那个，别的改天。",
            "Keep the one plan you're looking forward to, and move the others.",
          ],
        },
        savage: {
          line: [
            "今天的行程像春运，退两张票吧。",
            "Your day looks like an airport at Christmas. Cancel a flight or two.",
          ],
          by: [
            "{sign}是你爱凑热闹的那一面，听见“一起吗”就站起来了。",
            "{sign} is the side of you that hears “want to come?” and already has its coat on.",
          ],
          deed: [
            "一天赶三场，最后只记得鞋磨脚。留一场。",
            "After three parties, all you'll remember is your shoes. Pick one.",
          ],
        },
      },
    ],
  },
  正财: {
    easy: [
      {
        advice: ["finish"],
        keywords: [
          ["细账", "Small Sums"],
          ["兑现", "Keeping Your Word"],
          ["积攒", "Saving Up"],
        ],
        titles: [
          ["账目清楚了，心也跟着清楚", "Clear books, clear head"],
          ["把欠着的小事，一件件还清", "Pay off the small things you owe, one by one"],
        ],
        note: ["零头也算数", "Small change counts, too"],
        zen: {
          line: ["今天安稳，适合数一数。", "A calm day. Count what you have."],
          by: [
            "{sign}是慢慢攒下来的东西{lack}。",
            "Saving little by little: that's the way of {sign}{lack}.",
          ],
          deed: ["一笔旧账，今天结清。", "One old bill. Settle it today."],
        },
        warm: {
          line: ["今天踏实，把账理一理。", "A solid day for sorting out money."],
          by: [
            "{sign}对你来说是正财，一笔一笔挣来的钱{lack}。",
            "You're dealing with {sign}{lack}. For you that's Direct Wealth, money earned bit by bit.",
          ],
          deed: [
            "找出一笔还没结的账，该收的收，该付的付。",
            "Find one unpaid bill, yours or somebody else's, and get it out of the way.",
          ],
        },
        savage: {
          line: ["今天靠谱，直视一下银行余额。", "A dependable day. Look your bank balance in the eye."],
          by: [
            "今天的字是{sign}，你的正财{lack}，不刺激，但数得清。",
            "Say hello to {sign}{lack}. It's regular money: no thrills, and it adds up.",
          ],
          deed: [
            "那笔“下次给你”的钱，已经过了三个下次。今天给，或者今天要。",
            "“I'll pay you next time” was three times ago. Pay it, or ask for it.",
          ],
        },
      },
      {
        advice: ["finish"],
        keywords: [
          ["踏实", "Solid Ground"],
          ["收拾", "Tidying Up"],
          ["日常", "Everyday"],
        ],
        titles: [
          ["今天的浪漫，是把台灯修好", "Today, romance is fixing the reading lamp"],
          ["扣子缝上了，衣服又能穿三年", "One button, and the coat is good for three more years"],
        ],
        note: ["两分钟能做完的，现在就做", "If it takes two minutes, do it now"],
        zen: {
          line: ["今天稳当，适合动手修一样。", "Steady hands today. Mend something."],
          by: ["过日子的本事，写作{sign}{lack}。", "Good housekeeping is the art of {sign}{lack}."],
          deed: ["换一个灯泡，或缝一颗扣子。", "Change a light bulb, or sew on a button."],
        },
        warm: {
          line: ["今天手脚利落，适合修修补补。", "Practical things go well today. Repair something."],
          by: [
            "{sign}对你来说是过日子的实际事{lack}。",
            "Today brings {sign}{lack}; it's the practical sort, and owns a toolbox.",
          ],
          deed: [
            "家里有样东西坏了一阵子，今天修好，或者约人来修。",
            "Something at home has been broken for a while. Fix it today, or make the appointment.",
          ],
        },
        savage: {
          line: [
            "今天干一样成一样，适合收拾那扇吱呀叫的门。",
            "What you touch gets done today. Deal with the squeaky door.",
          ],
          by: [
            "{sign}只认实在的，鸡汤一口不喝{lack}。",
            "The boss today is {sign}{lack}. It stands for practical things, and has no use for inspirational quotes.",
          ],
          deed: [
            "“有空再修”的那样东西，今天就是有空。",
            "You were going to fix it “when there's time.” Here's some time.",
          ],
        },
      },
    ],
    hard: [
      {
        keywords: [
          ["细心", "Careful Hands"],
          ["核对", "Double Check"],
          ["日常", "Everyday"],
        ],
        titles: [
          ["慢慢数，数目才不会跑", "Count slowly, and the numbers stay put"],
          ["一天一点，攒出来的最牢", "What grows a little each day holds best"],
        ],
        note: ["看不懂的数目，先不付", "If you don't understand the amount, don't pay it yet"],
        zen: {
          line: ["今天细碎，慢慢核对。", "Many small things today. Check them slowly."],
          by: [
            "{sign}是细账，错也错在零头上。",
            "{sign} is small change, and that's where the mistakes are.",
          ],
          deed: [
            "付钱之前，停一口气，再看一遍数字。",
            "Before you pay, take a breath, and read the number again.",
          ],
        },
        warm: {
          line: ["今天琐碎，付款前多看一眼。", "A fiddly day. Look twice before you pay."],
          by: [
            "{sign}是正财，管钱的细处，人一累就容易看漏。",
            "{sign} is Direct Wealth, the small print of money, and it's easy to miss a line when you're tired.",
          ],
          deed: [
            "转账以前，把名字和数字念出声。",
            "Before you transfer anything, read the name and the amount aloud.",
          ],
        },
        savage: {
          line: [
            "今天麻烦藏在小字里，戴上眼镜再付钱。",
            "The trouble's in the small print today. Glasses first, then payment.",
          ],
          by: [
            "{sign}替你管钱，算得到分，耐心只到角。",
            "{sign} counts your money to the last cent, and runs out of patience one cent earlier.",
          ],
          deed: [
            "多一个零是很贵的手滑，付款前数一遍。",
            "An extra zero is an expensive typo. Count them before you pay.",
          ],
        },
      },
      {
        advice: ["finish", "rest"],
        keywords: [
          ["收工", "Time to Stop"],
          ["耐心", "Patience"],
          ["踏实", "Solid Ground"],
        ],
        titles: [
          ["答应过的事，做一件划一件", "Do what you promised, and cross it off"],
          ["东西归位，人也归位", "Put things back, and you fall into place too"],
        ],
        note: ["没做完的，明天还认得你", "What isn't done will still know you tomorrow"],
        zen: {
          line: ["今天拖沓，做一件，歇一会儿。", "The day drags. One task, then a rest."],
          by: ["{sign}是慢工，今天更慢。", "{sign} is slow work, and slower today."],
          deed: ["做完一件小的，坐下来。", "Finish something small. Sit down."],
        },
        warm: {
          line: [
            "今天做得多、见得少，做完一件就收。",
            "A lot of work today, and little to show for it. Finish one thing, and stop.",
          ],
          by: [
            "{sign}对你来说是一点一点来的事，人一急，就嫌每一点都慢。",
            "{sign} means things done bit by bit, and when you're in a hurry, every bit feels slow.",
          ],
          deed: [
            "挑一件一小时做得完的，做完把椅子推回去。",
            "Choose something that takes an hour, do it, and push in your chair.",
          ],
        },
        savage: {
          line: [
            "今天像推一辆歪轮子的购物车，少装点。",
            "Today's a shopping cart with a bad wheel. Don't load it up.",
          ],
          by: [
            "{sign}讲究一分耕耘一分收获，今天那份收获还堵在路上。",
            "{sign} believes in honest work and honest pay. The pay is stuck in traffic.",
          ],
          deed: [
            "一小时能完的活，做一件就下班，别给自己排加班。",
            "One job that takes an hour, and you're off. No overtime.",
          ],
        },
      },
    ],
  },
};
