import type { TenGod } from "#/backend/chart/pairs";
import type { ToldDay } from "#/backend/texts/day/keys";
import type { Ease } from "#/backend/texts/fortuneBook/keys";

/** The first and the second go with the words and titles of a grown-up's. */
export const oldDays: Record<TenGod, Record<Ease, readonly [ToldDay, ToldDay]>> = {
  比肩: {
    easy: [
      {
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
      {
        advice: ["speak"],
        line: ["今天{how}，适合自己拿主意。", "A {very}good day to make up your own mind."],
        by: [
          "{sign}对你来说是和你一路的人{lack}，今天他们都说“听你的”。",
          "Today's sign is {sign}{lack}; for you it means people of your own kind, and today they'll go along with you.",
        ],
        deed: [
          "挑一件小事，比如窗帘换什么颜色，自己定下来，再告诉别人。",
          "Take something small, like the color of the curtains. Decide it, and then tell people.",
        ],
      },
    ],
    hard: [
      {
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
      {
        line: ["今天走得慢，按自己的步子来。", "Slow going today, so keep your own pace."],
        by: [
          "今天的字是{sign}，对你来说是年纪差不多的人，跟他们一比，心里就不舒服。",
          "Today's sign is {sign}; for you it means people your own age, and comparing yourself with them does you no good.",
        ],
        deed: ["做一样自己喜欢的，做到哪里算哪里。", "Do something you like, and stop wherever you are."],
      },
    ],
  },
  劫财: {
    easy: [
      {
        advice: ["begin"],
        line: ["今天{how}，想要什么就开口。", "A {very}good day to ask for what you want."],
        by: [
          "{sign}对你来说是爱热闹、也爱争一争的人{lack}，有他们在，你也来劲。",
          "Today's sign is {sign}{lack}; for you it means lively people who like to win, and they wake you up.",
        ],
        deed: [
          "附近有想参加的活动，今天去报个名。",
          "If there's a class or an outing you'd like to join, put your name down today.",
        ],
      },
      {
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
    ],
    hard: [
      {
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
      {
        line: [
          "今天找你的人多，给自己留一个钟头。",
          "Everybody wants you today, so keep an hour for yourself.",
        ],
        by: [
          "今天的字是{sign}，对你来说是来分你时间的人，这个问一句，那个托一件。",
          "Today's sign is {sign}; for you it means people who take a share of your day, one favor at a time.",
        ],
        deed: [
          "挑一个钟头，泡好茶，关上门，做自己的事。",
          "Choose an hour, make some tea, close the door, and do something that's only yours.",
        ],
      },
    ],
  },
  食神: {
    easy: [
      {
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
      {
        line: ["今天{how}，适合动动手。", "A {very}good day to make something."],
        by: [
          "{sign}对你来说是手艺和闲情{lack}，今天手稳，做什么像什么。",
          "Today's sign is {sign}{lack}; for you it means skill and leisure, and your hands are steady today.",
        ],
        deed: [
          "写几个字、织几行、种一盆葱，做好了给人看看。",
          "Write a few lines, knit a few rows or plant some herbs, and show somebody.",
        ],
      },
    ],
    hard: [
      {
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
      {
        line: ["今天懒懒的，做一点就算。", "A lazy day, and a little is enough."],
        by: [
          "今天的字是{sign}，对你来说是舒服和好吃的，椅子一坐就不想起来。",
          "Today's sign is {sign}; for you it means comfort, and the chair doesn't want to let you go.",
        ],
        deed: ["起来走一圈，浇浇花，再坐回去。", "Get up, water the plants, and sit down again."],
      },
    ],
  },
  伤官: {
    easy: [
      {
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
      {
        advice: ["speak"],
        line: ["今天{how}，适合讲讲你的故事。", "A {very}good day to tell one of your stories."],
        by: [
          "{sign}对你来说是口才{lack}，今天你一开口，大家就围过来。",
          "Today's sign is {sign}{lack}; for you it means a way with words, and today you'll have an audience.",
        ],
        deed: [
          "挑一件从前的事，讲给一个年轻人听，慢慢讲。",
          "Choose something from the old days, and tell it to somebody young. Take your time.",
        ],
      },
    ],
    hard: [
      {
        advice: ["hold"],
        line: ["今天话容易重，慢一点说。", "Words come out heavier than you mean today, so speak slowly."],
        by: [
          "今天的字是{sign}，对你来说是直话。话是对的，听的人不一定受得住。",
          "Today's sign is {sign}; for you it means plain speaking. You're right, and it may still hurt.",
        ],
        deed: [
          "想说谁一句，先喝杯茶。喝完了还想说，再说。",
          "Before you tell somebody off, have a cup of tea. If you still want to when it's empty, go ahead.",
        ],
      },
      {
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
    ],
  },
  偏财: {
    easy: [
      {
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
      {
        line: [
          "今天{how}，适合给旧东西找个新主人。",
          "A {very}good day to find a new home for something old.",
        ],
        by: [
          "{sign}对你来说是来来去去的东西{lack}，今天送得出去。",
          "Today's sign is {sign}{lack}; for you it means things that come and go, and today they go easily.",
        ],
        deed: [
          "柜子里挑一样用不着的，问问邻居要不要。",
          "Take something you don't use out of the cupboard, and ask a neighbor if they'd like it.",
        ],
      },
    ],
    hard: [
      {
        advice: ["wait", "keep"],
        line: [
          "今天看什么都想买，先别掏钱。",
          "Everything looks tempting today, so leave your wallet alone.",
        ],
        by: [
          "今天的字是{sign}，对你来说是流动的钱，卖东西的人一热情，它就走了。",
          "Today's sign is {sign}; for you it means money on the move, and one friendly seller sets it going.",
        ],
        deed: [
          "谁说“今天最后一天”，你就说“那算了”。真想要，隔一夜，问过信得过的人再买。",
          "If somebody says it's the last day of the sale, let it go. If you still want it tomorrow, ask a person you trust.",
        ],
      },
      {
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
    ],
  },
  正财: {
    easy: [
      {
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
      {
        advice: ["finish"],
        line: ["今天{how}，适合修修补补。", "A {very}good day for small repairs."],
        by: [
          "{sign}对你来说是过日子的本事{lack}，今天样样顺手。",
          "Today's sign is {sign}{lack}; for you it means knowing how to run a home, and today it comes easily.",
        ],
        deed: [
          "缝一颗扣子，或者把老花镜的螺丝拧紧。够不着的灯泡，请人来换。",
          "Sew on a button, or tighten the screw in your glasses. If a light bulb is out of reach, have somebody change it.",
        ],
      },
    ],
    hard: [
      {
        advice: ["ask"],
        line: [
          "今天数目容易看错，付钱慢一点。",
          "Figures are easy to misread today, so take your time when you pay.",
        ],
        by: [
          "今天的字是{sign}，对你来说是家里的细账，字小，格子也小。",
          "Today's sign is {sign}; for you it means household accounts, in very small print.",
        ],
        deed: [
          "付钱以前，戴上眼镜，把数目念出声。不对，就问。",
          "Before you pay, put on your glasses and read the amount aloud. If it's wrong, ask.",
        ],
      },
      {
        advice: ["rest"],
        line: ["今天琐事多，一件接一件。", "Lots of small jobs today, one after another."],
        by: [
          "今天的字是{sign}，对你来说是家用和家务，做不完，也没人催。",
          "Today's sign is {sign}; for you it means running a household, which is never finished.",
        ],
        deed: ["写下三件，做完第一件就歇。", "Write down three things, do the first, and sit down."],
      },
    ],
  },
  偏官: {
    easy: [
      {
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
      {
        advice: ["ask", "speak"],
        line: ["今天{how}，适合把话问明白。", "A {very}good day to get a clear answer."],
        by: [
          "{sign}对你来说是胆量{lack}，今天不怕麻烦人。",
          "Today's sign is {sign}{lack}; for you it means courage, and today you don't mind being a bother.",
        ],
        deed: [
          "看病的时候，或者电话里，有一句没听懂的，今天再问一遍。",
          "At the doctor's or on the phone, was there something you didn't quite get? Ask again today.",
        ],
      },
    ],
    hard: [
      {
        advice: ["wait"],
        line: ["今天费力，有人催你也别急。", "Hard going today, so don't let anybody rush you."],
        by: [
          "今天的字是{sign}，对你来说是要求和期限，一催，人就紧张。",
          "Today's sign is {sign}; for you it means demands and deadlines, and they make you tense.",
        ],
        deed: [
          "有人催你，先问清楚最晚哪天要。今天不用当场答应，也不用签字。",
          "If somebody's in a hurry, ask for the last possible date. You don't have to agree to anything today, or sign it.",
        ],
      },
      {
        advice: ["rest"],
        line: ["今天绷得紧，中间歇一歇。", "You're tense today, so rest in between."],
        by: [
          "今天的字是{sign}，对你来说是压力，肩膀先知道。",
          "Today's sign is {sign}; for you it means pressure, and your shoulders feel it first.",
        ],
        deed: [
          "坐稳了，肩膀往后转十圈，再听一首老歌。",
          "Sit down, roll your shoulders ten times, and listen to an old song.",
        ],
      },
    ],
  },
  正官: {
    easy: [
      {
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
      {
        advice: ["speak"],
        line: ["今天{how}，适合把日子约好。", "A {very}good day to make plans."],
        by: [
          "{sign}对你来说是说话算数{lack}，你说几点，大家就记几点。",
          "Today's sign is {sign}{lack}; for you it means keeping your word, and today people count on yours.",
        ],
        deed: [
          "下个节谁来、哪天来，今天问好，写在日历上。",
          "Who's coming for the next holiday, and when? Settle it today, and write it on the calendar.",
        ],
      },
    ],
    hard: [
      {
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
      {
        line: ["今天顾虑多，少揽一件。", "You want to do everything right today, so take on one thing less."],
        by: [
          "今天的字是{sign}，对你来说是别人的眼光，其实没有人在打分。",
          "Today's sign is {sign}; for you it means what people think, and nobody's really keeping score.",
        ],
        deed: [
          "有人托你帮忙，累了就说：“这次不行。”",
          "If somebody asks a favor and you're tired, say, “Not this time.”",
        ],
      },
    ],
  },
  偏印: {
    easy: [
      {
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
      {
        advice: ["change"],
        line: ["今天{how}，老办法不行，就换一个。", "A {very}good day to try it another way."],
        by: [
          "{sign}对你来说是心里的一闪念{lack}，今天多半是对的。",
          "Today's sign is {sign}{lack}; for you it means hunches, and today they're mostly right.",
        ],
        deed: [
          "拧不开的瓶盖、找不到的眼镜，别着急，换个法子想想。",
          "A jar that won't open, glasses that are nowhere to be found: don't force it. Think of another way.",
        ],
      },
    ],
    hard: [
      {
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
      {
        advice: ["in", "rest"],
        line: ["今天话少，早点歇。", "Few words today. Turn in early."],
        by: [
          "今天的字是{sign}，对你来说是清静，热闹的地方待久了，人就乏。",
          "Today's sign is {sign}; for you it means quiet, and a crowd wears you out.",
        ],
        deed: [
          "可去可不去的，今天不去。温水泡泡脚，早点关灯。",
          "If you don't have to go, stay home. Soak your feet in warm water, and turn off the light early.",
        ],
      },
    ],
  },
  正印: {
    easy: [
      {
        advice: ["ask"],
        line: ["今天{how}，适合学一样新的。", "A {very}good day to learn something new."],
        by: [
          "{sign}对你来说是肯教你的人{lack}，今天他们有耐心。",
          "Today's sign is {sign}{lack}; for you it means people who like to teach, and today they're patient.",
        ],
        deed: [
          "手机上一直不会的那一步，找人教一遍，自己再做一遍。",
          "There's one thing on your phone you've never figured out. Have somebody show you, and then do it yourself.",
        ],
      },
      {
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
    ],
    hard: [
      {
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
      {
        line: ["今天出主意的人多，听一个就好。", "Everybody has advice today. Listen to one of them."],
        by: [
          "今天的字是{sign}，对你来说是关心你的人，今天个个都要说两句。",
          "Today's sign is {sign}; for you it means people who care about you, and today they all have something to say.",
        ],
        deed: [
          "身体的事，听医生的；别的事，听你最信得过的那一个。",
          "For your health, listen to your doctor. For everything else, listen to the one you trust most.",
        ],
      },
    ],
  },
};
