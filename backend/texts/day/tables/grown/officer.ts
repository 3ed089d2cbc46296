/*
 * Holds the adult texts for days under 偏官, told as pressure and nerve, and 正官, told as rules and
 * reliability. Each god has two thoughts for easy days and two for hard ones, to be used in turns.
 * A thought keeps its keywords, titles and note common to all readers, and tells line, reason and
 * deed once for each of the three styles. The reasons are templates with slots in braces, so they
 * have to be filled before anybody reads them.
 */
import type { DaysOfGod } from "#/backend/texts/day/keys";

/**
 * The {lack} slot stands only in the reasons of easy days. It follows the word before it without a
 * space, so its filling must bring its own; left empty, the sentence still reads whole: "Pressure
 * comes from {sign}. Today you can use it." Advice belongs to the thought, not the style, so the
 * three deeds must ask for the same act, like the forty-five minutes on the hardest thing.
 * Keywords recur between thoughts, as 胆量 does, but titles don't: three keywords and two titles
 * give six cards a thought, twelve for a god and ease.
 */
export const officerDays: Record<"偏官" | "正官", DaysOfGod> = {
  偏官: {
    easy: [
      {
        keywords: [
          ["破题", "First Strike"],
          ["担当", "Stepping Up"],
          ["胆量", "Nerve"],
        ],
        titles: [
          ["把大石头敲成几块，再搬", "Break the boulder, then carry the pieces"],
          ["从山脚看是山，走起来是一步一步", "From below it's a mountain, and on the way it's just steps"],
        ],
        note: ["做完了，犒劳一下自己", "When it's done, treat yourself"],
        zen: {
          line: ["今天有力，适合先难后易。", "There's strength in the day. Hard things first."],
          by: [
            "{sign}是压力{lack}，今天正好借来用。",
            "Pressure comes from {sign}{lack}. Today you can use it.",
          ],
          deed: [
            "最难的那件，做四十五分钟，别的都等着。",
            "Forty-five minutes for the hardest thing. The others can wait.",
          ],
        },
        warm: {
          line: ["今天有胆量，先办最难的那件。", "You've got nerve today. Take on the hard one."],
          by: [
            "{sign}对你来说是要求和压力{lack}，今天它在后面推你一把。",
            "Today's sign is {sign}{lack}; for you it means pressure, and today it pushes from behind.",
          ],
          deed: [
            "把最难的一件排在最前面，先做四十五分钟。",
            "Put the hardest thing first, and stay with it for forty-five minutes.",
          ],
        },
        savage: {
          line: [
            "今天气势很足，去收拾那件你一直绕着走的事。",
            "You mean business today. Deal with the thing you've been walking around.",
          ],
          by: [
            "{sign}是你的偏官，古名七杀{lack}，今天它站在你这边。",
            "Seven Killings is an old name for pressure, and for you it's {sign}{lack}. Today it's on your side.",
          ],
          deed: [
            "先跟最难的那件过四十五分钟的招，回邮件不算热身。",
            "Go forty-five minutes with the toughest one. Answering e-mail doesn't count as a warm-up.",
          ],
        },
      },
      {
        advice: ["ask", "speak"],
        keywords: [
          ["胆量", "Nerve"],
          ["直说", "Straight Out"],
          ["担当", "Stepping Up"],
        ],
        titles: [
          ["把电话打出去，事情就松动了", "Make the call, and things start to move"],
          ["话在嘴边站久了，也会累", "A question gets tired of waiting on your tongue"],
        ],
        note: ["听见“不行”，也比一直猜好", "Even a no is better than guessing"],
        zen: {
          line: ["今天心定，适合问一句难问的。", "You're calm enough today for a difficult question."],
          by: ["{sign}是胆气{lack}。", "Today's sign is {sign}{lack}; it means courage."],
          deed: [
            "一直想问的那句，不加解释，问出来。",
            "Ask what you've long wanted to know, without explaining why.",
          ],
        },
        warm: {
          line: ["今天不怯场，有话就问明白。", "Not much scares you today. Get a straight answer."],
          by: [
            "敢上前一步的那股劲，就是{sign}{lack}。",
            "The push to step forward goes by the name of {sign}{lack}.",
          ],
          deed: [
            "有一句话你一直没敢问，今天找到那个人，问出来。",
            "There's a question you've never dared to ask. Find the person, and ask it.",
          ],
        },
        savage: {
          line: [
            "今天胆子大一号，适合问“到底行不行”。",
            "Your courage is one size up today. Ask for a yes or a no.",
          ],
          by: [
            "今天的胆子是{sign}借给你的{lack}，晚上要还。",
            "Your nerve is on loan from {sign}{lack}. It's due back tonight.",
          ],
          deed: [
            "那个问题你在心里排练过二十遍了，也给对方一句台词吧。",
            "You've rehearsed that question twenty times. Ask it, and give the other person a line.",
          ],
        },
      },
    ],
    hard: [
      {
        keywords: [
          ["定力", "Holding Still"],
          ["攻坚", "The Hard Part"],
          ["先后", "First Things First"],
        ],
        titles: [
          ["事情急，你可以不急", "It may be urgent. You don't have to be"],
          ["被催的时候，先把句子说完", "When they rush you, finish your sentence"],
        ],
        note: ["赶不上的，早点说", "If you won't make it, say so early"],
        zen: {
          line: ["今天紧，一件一件来。", "A tight day. One thing, then another."],
          by: ["{sign}是要求，从几个方向推你。", "{sign} is what others ask of you, from several sides."],
          deed: ["最近的期限是哪一个？先做它。", "Which deadline is closest? Do that."],
        },
        warm: {
          line: [
            "今天压力不小，只顾最急的一件。",
            "A lot of pressure today. Look after the most urgent thing only.",
          ],
          by: [
            "{sign}是偏官，管要求和期限，今天几样一起来。",
            "{sign} is your sign for demands and deadlines, and several come at once.",
          ],
          deed: [
            "把期限写在一张纸上，圈出最近的那个，先只看它。",
            "Write your deadlines on a sheet of paper, circle the nearest, and look only at that one.",
          ],
        },
        savage: {
          line: [
            "今天人人都说急，先看看到底谁着火了。",
            "Everyone says it's urgent. Check who's actually on fire.",
          ],
          by: [
            "{sign}是你的期限，约好了今天一起到。",
            "{sign} looks after your deadlines, and they've all arranged to arrive together.",
          ],
          deed: [
            "手上的事按日期排个队，插队的请到后面去。",
            "Line your jobs up by date, and send the ones that cut in line to the back.",
          ],
        },
      },
      {
        advice: ["rest"],
        keywords: [
          ["松肩", "Shoulders Down"],
          ["喘口气", "A Breather"],
          ["定力", "Holding Still"],
        ],
        titles: [
          ["压力来了，先把肩膀放下来", "When the pressure comes, lower your shoulders first"],
          ["硬仗打完，记得卸甲", "After the battle, take off the armor"],
        ],
        note: ["今天扛得少一点，不算输", "Carrying less today isn't losing"],
        zen: {
          line: ["今天弦紧，松一扣。", "The string is tight today. Loosen it a little."],
          by: ["{sign}是压力，压在肩上。", "{sign} is pressure, and sits on your shoulders."],
          deed: ["中午走一走，什么也不带。", "Walk at noon, and carry nothing."],
        },
        warm: {
          line: ["今天绷得紧，中间停一停。", "You're wound up today. Take a break in the middle."],
          by: [
            "{sign}对你来说是压力，肩膀往往比你先知道。",
            "For you, {sign} means pressure, and your shoulders often know it before you do.",
          ],
          deed: [
            "午饭后走十五分钟，手机留在桌上。",
            "After lunch, walk for fifteen minutes without your phone.",
          ],
        },
        savage: {
          line: [
            "今天像被人按着快进，自己找找暂停键。",
            "Somebody's holding down fast-forward. Find the pause button.",
          ],
          by: ["{sign}给你送压力，天天包邮。", "{sign} delivers your pressure, and shipping is always free."],
          deed: [
            "吃完午饭出去走十五分钟，消息会自己排队。",
            "Take a fifteen-minute walk after lunch. Your messages know how to stand in line.",
          ],
        },
      },
    ],
  },
  正官: {
    easy: [
      {
        advice: ["finish"],
        keywords: [
          ["秩序", "Order"],
          ["端正", "Standing Tall"],
          ["得体", "Good Manners"],
        ],
        titles: [
          ["先做该做的，再做想做的", "First what you should, then what you like"],
          ["把桌面理正，思路也跟着正", "Straighten the desk, and your thoughts line up"],
        ],
        note: ["交出去了，就别再惦记", "Once you've handed it in, forget about it"],
        zen: {
          line: ["今天端正，宜办手续。", "An orderly day. Finish the paperwork."],
          by: [
            "{sign}是规矩{lack}，今天照着走最近。",
            "Order, for you, is {sign}{lack}. Today it's the shortest way.",
          ],
          deed: ["一张表，填好，交出去。", "One form. Complete it, and hand it over."],
        },
        warm: {
          line: ["今天有章法，适合办手续。", "Rules are on your side today. Good for anything official."],
          by: [
            "{sign}对你来说是正官，规矩和名分{lack}。",
            "The day follows {sign}{lack}. For you that's Direct Officer, rules and a good name.",
          ],
          deed: [
            "有一张表一直没交，今天填完交上去。",
            "There's a form you haven't handed in. Finish it, and send it off.",
          ],
        },
        savage: {
          line: ["今天连表格都讲道理，适合办手续。", "Even forms make sense today. Get one over with."],
          by: [
            "{sign}管规矩和公章{lack}，难得今天肯笑一下。",
            "Rules and rubber stamps are the business of {sign}{lack}. Today it almost smiled.",
          ],
          deed: [
            "桌角那张表都认识你了，填完，送它走。",
            "That form on your desk knows you by name. Fill it in and say goodbye.",
          ],
        },
      },
      {
        advice: ["speak"],
        keywords: [
          ["信用", "Trust"],
          ["守时", "On Time"],
          ["分寸", "Just Enough"],
        ],
        titles: [
          ["话说三分，事做十分", "Say a little, do all of it"],
          ["写在纸上的约，不会走样", "What's written down stays what it was"],
        ],
        note: ["答应几点，就几点到", "Be there when you said you would"],
        zen: {
          line: ["今天稳重，宜约定。", "A settled day. Make an agreement."],
          by: ["{sign}是说到做到{lack}。", "A promise kept: that's {sign}{lack}."],
          deed: [
            "约好的事，几点、在哪里，写一句发过去。",
            "You've made a plan. When, and where? Write it in a line, and send it.",
          ],
        },
        warm: {
          line: ["今天说话有分量，适合把事情定下来。", "Your word counts today. Make arrangements."],
          by: ["{sign}对你来说是信用{lack}。", "Being reliable has a sign of its own, {sign}{lack}."],
          deed: [
            "口头说好的事，把时间和地点写成一句话，发给对方。",
            "Take something you've agreed on, put the time and place into one sentence, and send it.",
          ],
        },
        savage: {
          line: [
            "今天你的话很值钱，适合把“差不多”改成几点几分。",
            "Your word's worth something today. Turn “sevenish” into a time.",
          ],
          by: [
            "今天的字是{sign}，像来了一位班主任{lack}。",
            "Today's substitute teacher is {sign}{lack}. It likes rules and exact times.",
          ],
          deed: [
            "“到时候再说”不是时间，今天写清楚几点、在哪里。",
            "“We'll see” isn't a time. Write down when and where, and let them know.",
          ],
        },
      },
    ],
    hard: [
      {
        advice: ["ask"],
        keywords: [
          ["规矩", "The Rules"],
          ["分寸", "Just Enough"],
          ["耐心", "Patience"],
        ],
        titles: [
          ["规矩是扶手，累了可以靠一靠", "Rules make a decent handrail; lean when you're tired"],
          ["按时到，就是今天的体面", "Being on time is today's good manners"],
        ],
        note: ["少跑一趟，就是赚了", "Every trip you save is a win"],
        zen: {
          line: ["今天门槛高，先问路。", "High thresholds today. Ask the way first."],
          by: [
            "{sign}是别人立的规矩，今天立得多。",
            "{sign} is other people's rules, and today there are many.",
          ],
          deed: ["去办事以前，问一句要带什么。", "Before an errand, ask what you'll need."],
        },
        warm: {
          line: ["今天手续多，问清了再跑。", "Lots of rules today. Ask first, and then go."],
          by: [
            "{sign}是正官，别人定的规矩，少带一样就得再来。",
            "{sign} is Direct Officer, rules made by others, and one missing paper means a second trip.",
          ],
          deed: [
            "出门办事以前，先打电话问要带什么。",
            "Before you go anywhere official, call and ask what to bring.",
          ],
        },
        savage: {
          line: [
            "今天办事像闯关，先看规则。",
            "Today's errands come with levels and a boss. Read the rules first.",
          ],
          by: [
            "{sign}对你来说是规矩，今天的口头禅是“还差一张”。",
            "{sign} is in charge of your rules, and its favorite line today is “one more form.”",
          ],
          deed: [
            "先打个电话问要带什么，排两回队不算爱好。",
            "Call first and ask what to bring. Standing in line twice isn't a hobby.",
          ],
        },
      },
      {
        keywords: [
          ["松绑", "Loosening Up"],
          ["分寸", "Just Enough"],
          ["得体", "Good Manners"],
        ],
        titles: [
          ["肩膀只有两个，担子挑两样就够", "You have two shoulders, and two loads are plenty"],
          ["做到八成，也是好好做了", "Eighty percent done well is done well"],
        ],
        note: ["说“不行”，用不着三个理由", "You don't need three reasons to say no"],
        zen: {
          line: ["今天拘谨，放下一件。", "A stiff day. Put one thing down."],
          by: ["{sign}的日子，像总有人在看。", "With {sign}, it feels as if somebody's watching."],
          deed: ["不是你的那件事，还给人家。", "If it isn't yours to do, give it back."],
        },
        warm: {
          line: [
            "今天顾虑多，少担一件。",
            "You worry about getting it right today, so take on one thing less.",
          ],
          by: [
            "{sign}让你在意别人怎么看，别人托的事就都接了。",
            "{sign} makes you care what people think, so you end up doing what everyone asks.",
          ],
          deed: [
            "别人托你的事，挑一件还回去，说一声“这次我做不了”。",
            "Of the things you've been asked to do, give one back: “I can't manage it this time.”",
          ],
        },
        savage: {
          line: [
            "今天人容易太乖，适合练习说“做不了”。",
            "Too much good behavior today. Practice saying, “I can't.”",
          ],
          by: [
            "{sign}是你的正官，总觉得背后有人打分。并没有。",
            "{sign} is your Direct Officer, who's sure that somebody's keeping score. Nobody is.",
          ],
          deed: ["帮忙清单上退掉一件，别人也长着手。", "Resign from one favor. Other people have hands too."],
        },
      },
    ],
  },
};
