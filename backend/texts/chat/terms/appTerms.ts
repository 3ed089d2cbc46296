import type { TermRow } from "./term";

/** Words that only this app uses. */
export const appTerms: readonly TermRow[] = [
  [
    "契宿星主",
    "kin star guides?",
    "和你同一天生日的一位名人，在“契宿”里翻出来，还能跟他聊。",
    "Somebody famous who shares your birthday. You'll find them under “Same Stars”, and you can chat with them.",
  ],
  [
    "契宿好友",
    "fate friends?",
    "你在这里加的好友，能看两个人的命盘合在哪儿。",
    "The friends you've added here. You can see how your charts compare.",
  ],
  [
    "真契宿|同辰旅人|契宿有缘人",
    "true kin|star travelers?|fellow travelers?",
    "和你同年同月同日生、也在用这个应用的人。",
    "People using this app who were born on the very same day as you.",
  ],
  [
    "契宿",
    "same stars",
    "和你同一天过生日的人。有的在历史书里，有的今天也在用这个应用。",
    "People who share your birthday. Some are in history books, and some use this app today.",
  ],
  [
    "本命玄鉴",
    "destiny book",
    "写你这个人的一本书，八章，照你的命盘写。在“玄鉴”里翻开。",
    "A book about you in eight chapters, written from your chart. Open it under “Mirror”.",
  ],
  [
    "流年玄鉴",
    "annual book",
    "写你这一年的一本书，每个月一章。在“玄鉴”里翻开。",
    "A book about your year, with a chapter for every month. Open it under “Mirror”.",
  ],
  [
    "融合玄鉴",
    "combined reading",
    "把你的八字和星盘放在一起看：哪里说的是同一件事，哪里互相补上。",
    "Your Chinese chart and your star signs side by side: where they agree, and where one adds to the other.",
  ],
  [
    "玄鉴延读",
    "extended readings?",
    "每个月四篇短文，讲这个月和你的命盘处得怎么样。",
    "Four short texts a month on how the month goes with your chart.",
  ],
  [
    "玄鉴",
    "(the |destiny )?mirror",
    "这里对命书的叫法。鉴就是镜子，拿来照照自己。",
    "What this app calls its books about you, since they're for looking at yourself.",
  ],
  [
    "境界|凡尘客|观星者|问卜人|执牌手|解牌师|知命者|洞玄客|御五行|掌卦人|通天者|造化师",
    "realms?|mortal wanderer|stargazer|fortune seeker|card bearer|card reader|fate knower|mystery adept|element master|hexagram keeper|heaven channeler|fate weaver",
    "你在这个应用里的等级，从“凡尘客”往上升，修为够了就升一境。",
    "Your rank in this app. You begin as a Mortal Wanderer, and XP takes you up.",
  ],
  [
    "修为",
    "xp",
    "签到、看书、跟人来往攒下的分，攒够了就升一境。",
    "What you collect by checking in, reading and being with people. Enough of it takes you to the next realm.",
  ],
  [
    "补签卡|补卡",
    "repair cards?",
    "漏签了昨天，用一张就能接上连签。连着签到会再送。",
    "If you missed yesterday's check-in, one card saves your streak. You earn more by checking in.",
  ],
  [
    "天命奇物|奇物|孤品|御赐",
    "(destiny )?curios?",
    "捞瓶子时偶尔带上来的小宝贝，收在“奇物收藏馆”里。",
    "Small treasures that sometimes come with a bottle. They're kept in your “Curio Gallery”.",
  ],
  [
    "漂流瓶|星海漂流|星海",
    "drift bottles?|star sea",
    "写一句话给陌生人，放进海里；也能捞一只别人的。从首页的“星海漂流”进去。",
    "You write a line to a stranger and put it out to sea, or fish out somebody else's. Open “Star Sea” on Home.",
  ],
  [
    "百签录",
    "sign wall",
    "你签到和抽签的本子，哪天得了什么，都在里面。",
    "The album of your check-ins and sticks, day by day.",
  ],
  [
    "本命佛|守护神|生肖守护",
    "(zodiac )?guardians?( buddhas?)?",
    "老习惯给每个生肖配一位菩萨或佛，叫本命佛。在“玄鉴”里能看到你的那位。",
    "By old custom, each zodiac animal has a guardian among the Buddhas. You'll find yours under “Mirror”.",
  ],
  [
    "藏经阁",
    "(knowledge )?library",
    "讲历法、八字、六爻和塔罗的文章，都在这里，想弄懂就慢慢读。",
    "Articles about the calendar, charts, hexagrams and tarot, for when you want to know more.",
  ],
];
