import type { TenGod } from "#/backend/chart/pairs";
import type { ToldDay } from "#/backend/texts/day/keys";
import type { Ease } from "#/backend/texts/fortuneBook/keys";

export const oldDays: Record<TenGod, Record<Ease, ToldDay>> = {
  比肩: {
    easy: {
      advice: ["out"],
      line: ["今天{how}，适合找老朋友。", "A {very}good day for old friends."],
      by: [
        "{sign}对你来说是同辈和老朋友{lack}，跟他们说话不用从头讲起。",
        "Today's sign is {sign}{lack}; for you it means people of your own kind, who don't need the whole story.",
      ],
      deed: [
        "给一个好久没见的人打电话，定下哪天见。",
        "Call somebody you haven't seen in a while, and settle on a day.",
      ],
    },
    hard: {
      advice: ["wait"],
      line: ["今天不省力，大事先别定。", "Not an easy day, so leave the big decisions."],
      by: [
        "今天的字是{sign}，对你来说是和你一样有主见的人，个个有理，事情就定不下来。",
        "Today's sign is {sign}; for you it means people with minds of their own, like you. Everybody has a point, and nothing gets settled.",
      ],
      deed: [
        "拿不定的事，请两个人各说一遍，你听着，明天再拿主意。",
        "If something's undecided, listen to two people today, and make up your own mind tomorrow.",
      ],
    },
  },
  劫财: {
    easy: {
      advice: ["ask"],
      line: ["今天{how}，适合找人搭把手。", "A {very}good day to let somebody help."],
      by: [
        "{sign}对你来说是来分一份的人{lack}，今天分走的是力气活。",
        "Today's sign is {sign}{lack}; for you it means people who take a share, and today they'll share the work.",
      ],
      deed: [
        "重的东西、够不着的柜子，等人来了再动。",
        "Leave the heavy bag and the top shelf until somebody's there.",
      ],
    },
    hard: {
      advice: ["keep"],
      line: ["今天费力，钱要看紧一点。", "Hard going today, so keep an eye on your money."],
      by: [
        "今天的字是{sign}，对你来说是来分你一份的人，你心一软就答应了。",
        "Today's sign is {sign}; for you it means people who want a share, and you don't like to say no.",
      ],
      deed: [
        "有人借钱、推销、要验证码，先挂电话，问过信得过的人再说。",
        "If anybody asks for a loan, a payment or a code, hang up and talk to a person you trust.",
      ],
    },
  },
  食神: {
    easy: {
      advice: ["out"],
      line: ["今天{how}，适合好好吃一顿。", "A {very}good day for a good meal."],
      by: [
        "{sign}对你来说是胃口和兴致{lack}，今天吃什么都香。",
        "Today's sign is {sign}{lack}; for you it means appetite and good spirits.",
      ],
      deed: [
        "做一道拿手菜，留一碗给邻居，或者叫个人来一起吃。",
        "Cook the dish that everybody asks you for, and have somebody over, or take a bowl next door.",
      ],
    },
    hard: {
      advice: ["rest"],
      line: ["今天没什么劲，安排减半。", "Not much energy today, so halve your plans."],
      by: [
        "今天的字是{sign}，对你来说是胃口和兴致，这两样今天都来得慢。",
        "Today's sign is {sign}; for you it means appetite and good spirits, and both take their time today.",
      ],
      deed: [
        "饭按时吃，先吃爱吃的。别的事只留一件。",
        "Eat at your usual hours, start with what you like, and keep one plan.",
      ],
    },
  },
  伤官: {
    easy: {
      advice: ["speak"],
      line: ["今天{how}，适合把想法讲出来。", "A {very}good day to say what you think."],
      by: [
        "{sign}对你来说是直话和新点子{lack}，今天说了有人听。",
        "Today's sign is {sign}{lack}; for you it means plain words and new ideas, and today people listen.",
      ],
      deed: [
        "家里哪样东西用着不顺手，今天就换个放法。",
        "If something at home has always been in the wrong place, move it.",
      ],
    },
    hard: {
      advice: ["hold"],
      line: ["今天费力，看什么都想改。", "Hard going today, and nothing seems right as it is."],
      by: [
        "今天的字是{sign}，对你来说是直话和新点子，一天里冒出来太多。",
        "Today's sign is {sign}; for you it means plain words and new ideas, more of them than one day can use.",
      ],
      deed: [
        "想改的先记在纸上，挑一条，好好说。",
        "Write down what you'd change, and bring up one thing, kindly.",
      ],
    },
  },
  偏财: {
    easy: {
      advice: ["out"],
      line: ["今天{how}，适合出门走动。", "A {very}good day to go out."],
      by: [
        "{sign}对你来说是来往和热闹{lack}，今天碰见的人都愿意聊。",
        "Today's sign is {sign}{lack}; for you it means company, and people feel like talking today.",
      ],
      deed: [
        "去趟公园或者市场，早点去，挑人不挤的时候。",
        "Go to the park or the market, early, before it gets crowded.",
      ],
    },
    hard: {
      advice: ["wait"],
      line: ["今天来找你的事多，容易累。", "A lot comes your way today, and it's tiring."],
      by: [
        "今天的字是{sign}，对你来说是来往的人和流动的钱，来得快，去得也快。",
        "Today's sign is {sign}; for you it means visitors, and money that comes and goes.",
      ],
      deed: [
        "约会只留一个；要转出去的钱，过一晚再转。",
        "Keep one appointment. Any money you're about to send can wait until tomorrow.",
      ],
    },
  },
  正财: {
    easy: {
      advice: ["keep"],
      line: ["今天{how}，适合理理家里的账。", "A {very}good day for the household accounts."],
      by: [
        "{sign}对你来说是家用和细账{lack}，今天数目看得清。",
        "Today's sign is {sign}{lack}; for you it means everyday money, and today the figures make sense.",
      ],
      deed: [
        "找出这个月的单子，核对一张。看不懂的那一行，打电话问。",
        "Take out one bill and check it. If there's a line you don't understand, call and ask.",
      ],
    },
    hard: {
      advice: ["rest"],
      line: ["今天琐事多，一件接一件。", "Lots of small jobs today, one after another."],
      by: [
        "今天的字是{sign}，对你来说是家用和家务，做不完，也没人催。",
        "Today's sign is {sign}; for you it means running a household, which is never finished.",
      ],
      deed: ["写下三件，做完第一件就歇。", "Write down three things, do the first, and sit down."],
    },
  },
  偏官: {
    easy: {
      advice: ["begin"],
      line: ["今天{how}，适合办一件嫌麻烦的事。", "A {very}good day for the chore you've been avoiding."],
      by: [
        "{sign}对你来说是要求和期限{lack}，拖着的事今天办得动。",
        "Today's sign is {sign}{lack}; for you it means rules and deadlines, and today they help.",
      ],
      deed: [
        "早上打一个电话，把体检约好，或者把那张账单问清楚。办完一件就够。",
        "Make one phone call this morning: the checkup, or that bill you don't understand. One is enough.",
      ],
    },
    hard: {
      advice: ["wait"],
      line: ["今天费力，有人催你也别急。", "Hard going today, so don't let anybody rush you."],
      by: [
        "今天的字是{sign}，对你来说是要求和期限，一催，人就紧张。",
        "Today's sign is {sign}; for you it means demands and deadlines, and they make you tense.",
      ],
      deed: [
        "有人催你，先问清楚最晚哪天要。今天不用当场答应，也不用签字。",
        "If somebody's in a hurry, ask for the last possible date. You needn't agree to anything today, or sign it.",
      ],
    },
  },
  正官: {
    easy: {
      advice: ["finish"],
      line: ["今天{how}，适合办手续。", "A {very}good day for paperwork."],
      by: [
        "{sign}对你来说是规矩和凭证{lack}，照章办的事今天走得通。",
        "Today's sign is {sign}{lack}; for you it means rules and documents, and today they're on your side.",
      ],
      deed: [
        "证件、医保、预约，挑一样去办，老花镜别忘了。",
        "Renew a card, or make that appointment. Take your reading glasses.",
      ],
    },
    hard: {
      advice: ["ask"],
      line: [
        "今天规矩多，出门办事先问清楚。",
        "There are a lot of rules today, so ask before you go anywhere.",
      ],
      by: [
        "今天的字是{sign}，对你来说是规矩和手续，少一张纸都不行。",
        "Today's sign is {sign}; for you it means forms and offices, where one missing paper is enough.",
      ],
      deed: [
        "出门办事以前，打个电话，问问要带什么，当场写下来。",
        "Before you go anywhere official, call and ask what to bring, and write it down while you're on the phone.",
      ],
    },
  },
  偏印: {
    easy: {
      advice: ["in"],
      line: ["今天{how}，适合一个人做点喜欢的事。", "A {very}good day to enjoy your own company."],
      by: [
        "{sign}对你来说是独处和琢磨{lack}，今天静得下来。",
        "Today's sign is {sign}{lack}; for you it means time alone and things to puzzle over.",
      ],
      deed: [
        "翻开那本看了一半的书，或者把老照片理出十张，背面写上名字。",
        "Go on with the book you left half read, or take ten old photos and write the names on the back.",
      ],
    },
    hard: {
      advice: ["speak"],
      line: ["今天心思重，容易越想越多。", "Your mind is full of worries today."],
      by: [
        "今天的字是{sign}，对你来说是独处和琢磨，关起门来，小事也会变大。",
        "Today's sign is {sign}; for you it means time alone with your thoughts, and small things grow there.",
      ],
      deed: [
        "把担心的那件事讲给一个人听。身上真有不舒服，就问医生。",
        "Tell somebody what's on your mind. If something really hurts, ask your doctor.",
      ],
    },
  },
  正印: {
    easy: {
      advice: ["accept"],
      line: ["今天{how}，适合让人照顾一回。", "A {very}good day to be looked after."],
      by: [
        "{sign}对你来说是靠山和照顾你的人{lack}，今天你开口，他们高兴。",
        "Today's sign is {sign}{lack}; for you it means the people who back you, and they're glad to be asked.",
      ],
      deed: [
        "有人说要帮忙，就说好，再告诉他先做哪一样。",
        "If somebody offers to help, say yes, and tell them what to start with.",
      ],
    },
    hard: {
      advice: ["out"],
      line: ["今天提不起劲，慢慢来。", "It's hard to get going today, so take it slowly."],
      by: [
        "今天的字是{sign}，对你来说是休息和照顾，歇多了，人反而更乏。",
        "Today's sign is {sign}; for you it means rest and care, and too much rest makes you more tired.",
      ],
      deed: [
        "白天出去坐十分钟，晒晒太阳，回来再歇。",
        "Sit outside in the daylight for ten minutes, and lie down afterward if you still want to.",
      ],
    },
  },
};
