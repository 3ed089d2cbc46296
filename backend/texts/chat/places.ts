/*
 * Answers questions about the app itself from two tables, one keyed by how people ask for
 * something and one by what a thing is called. Each pattern in the first covers both languages at
 * once, and its answer is a pair, Chinese before English. The second keeps its names as plain
 * strings of pattern source, such as "check[- ]in", so they have to be compiled before they can
 * match. English is matched in small letters without an i flag, so the text must be lower-cased
 * beforehand. Order matters where names overlap: 今年的命书 also contains 命书, and a first-fit search
 * finds the annual book only because its row stands higher.
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * Kept as a string and not as a RegExp, because the star sign match below puts it into one pattern
 * twice. The parentheses hold the names together, so that the word boundaries and the optional s
 * apply to each of them. Without them, the first | would split the whole pattern. In “are leos and
 * virgos a match”, leo takes its s, “ and ” fills 5 of the 16 characters allowed between, and
 * virgo takes its s, so it fits. A single sign doesn't. This has to stand above the table, which
 * reads it while the module loads.
 */
const star = "(aries|taurus|gemini|cancer|leo|virgo|libra|scorpio|sagittarius|capricorn|aquarius|pisces)";
/** What people want to do in the app, as they ask for it, and how it's done. */
export const doings: readonly (readonly [RegExp, Pair])[] = [
  [
    /^(?!.*圣诞老人).*(怎么|哪里|从哪).{0,3}(知道|算出|得出|看出).{0,4}(我|八字|命盘)|\bhow (do|did|can) you know (my|that|me|all)\b/,
    [
      "照你填的生日，按老历法一步步排出来的。别的我都不知道。",
      "From the birthday you entered, by the rules of the old calendar. I know nothing else about you.",
    ],
  ],
  [
    /(命盘|八字).{0,6}塔罗.{0,6}关系|塔罗.{0,6}(命盘|八字).{0,6}关系|\bchart\b.{0,20}\btarot\b.{0,12}\b(related|connected|do with)\b/,
    [
      "没有关系。命盘照生日排，牌是洗出来的。",
      "No. A chart comes from your birthday, and the cards come from shuffling.",
    ],
  ],
  [
    /(跟|和|与)?星座.{0,6}(冲突|矛盾|一样|关系|区别)|\bstar signs?\b.{0,16}\b(clash|differ\w*|same)\b|\b(clash|conflict)\w* with (my )?(star|zodiac) signs?\b/,
    [
      "不冲突。星座看那天太阳走到哪儿，八字看年月日时，各说各的。",
      "No. Star signs go by the sun, and your chart goes by the old calendar. They don't know of each other.",
    ],
  ],
  [
    new RegExp(`座.{0,4}(和|跟|与|配).{0,4}座|\\b${star}s?\\b.{0,16}\\b${star}s?\\b`),
    [
      "两个星座合不合，到“契宿”里点“星座匹配”，选好两边就有。要看得细，告诉我对方的生日，我来合盘。",
      "For two star signs, open “Same Stars” and tap “Star Sign Match”. For more than that, tell me their birthday, and I'll compare your charts.",
    ],
  ],
  [
    /(注销|删除?掉?|取消).{0,4}(账号|帐号|账户|帐户)|\b(delete|close|remove|cancel) (my |the |this )?account\b/,
    [
      "到“设置”最下面，点“注销账号”。这一步不能反悔，只是想歇歇的话，点“退出登录”，东西都还在。",
      "At the very bottom of “Settings”, tap “Delete Account”. There's no way back, so if you only need a break, “Log Out” keeps everything.",
    ],
  ],
  [
    /(改|换|填错|补|写错).{0,6}(生日|出生日期|生辰)|(生日|出生日期|生辰).{0,4}(填错|写错|改|错了|不对)|\b(change|correct|fix|edit|update) (my )?(birthday|birth ?date|date of birth)\b|\bwrong (birthday|birth ?date)\b/,
    [
      "在“我的”里，点昵称下面的“修改”。时辰和出生地自己就能改，生日要写信给客服，批准后会开放几天。",
      "Under “Me”, tap “Edit” below your name. You can change the hour and the place yourself. For the date, write to support, and they'll open it for a few days.",
    ],
  ],
  [
    /(改|换|补|填).{0,6}(时辰|出生(时间|地)|昵称|头像|性别|名字(?=$|[?？]))|\b(change|edit|update|add) (my )?(birth (hour|time)|birthplace|nickname|name|avatar|(profile )?(picture|photo)|gender)\b/,
    [
      "在“我的”里，点昵称下面的“修改”，都在那一页。昵称一个月能改一次。",
      "Under “Me”, tap “Edit” below your name. It's all on that page. The nickname can be changed once a month.",
    ],
  ],
  [
    /(不知道|不清楚|忘了|不记得).{0,6}(时辰|几点(出?生)|出生时间)|\b(don't|do not|forgot|no idea) (know )?(my |what |when )?(birth (hour|time)|time of birth|time i was born)\b/,
    [
      "不知道就空着，别猜。盘会先排三柱，哪天问到了，再去“个人信息”里补上。",
      "Leave it open, and don't guess. Your chart will have three pillars for now. When you find out, add the hour under “Profile”.",
    ],
  ],
  [
    /积分.{0,8}(怎么|哪|用|换|干|做什么|没|少)|(怎么|如何|哪).{0,6}(赚|得|拿|攒|领|查|看)(到)?(更多)?(的)?(积分|点数)|点数.{0,3}怎么|\b(get|earn|collect|use|spend|see|need) (more |my |the )?points\b|\bwhat are (the )?points\b/,
    [
      "每天去“今日”签到，就有积分。邀请好友、回答问答瓶、生日那天也有。攒着不过期，眼下也没有什么要花它。",
      "Check in on “Today”, and you get some every day. There are more for inviting friends, answering question bottles, and on your birthday. They don't expire, and right now nothing costs any.",
    ],
  ],
  [
    /(这个?|软件|app|应用|你|算命?|聊天).{0,4}(要|收|付|花)(不要)?(钱|费|付费)(吗|么|[?？]|$)|(免费|收费)(的)?(吗|么|[?？])|(算|用|问|看).{0,6}(多少钱|要钱)|\b(is|are) (this|it|the app|you|the readings?|everything)( app)? free\b|\b(does|do) (it|this|the app|i) (cost|have to pay)\b(?! (a|the|for a|somebody|someone))|\bhow much (is|does) (this|it|the app|a reading|one)\b/,
    ["不要钱。命书、占问和聊天，都直接能用。", "It's free. The books, the readings, the chat: all of it."],
  ],
  [
    /漂流瓶.{0,6}(是什么|怎么|哪|干|做什么|玩)|(怎么|如何|哪).{0,6}(漂流瓶|投瓶|捞瓶)|星海漂流.{0,4}(是|怎么)|\bwhat('s| is| are) (a |the |these )?(drift )?(bottles?|star sea)\b|\bhow do (the )?(drift )?bottles work\b/,
    [
      "你写一句话给陌生人，放进海里，也能捞一只别人的。从首页的“星海漂流”进去，不花积分。",
      "You write a line to a stranger and put it out to sea, or you fish out somebody else's. Open “Star Sea” on Home. It's free.",
    ],
  ],
  [
    /(怎么|如何|哪).{0,6}(加|添加|找|邀请).{0,4}(好友|朋友(?!圈))(?!.{0,6}(聊|玩|说话|真))|邀请码|\b(add|invite) (a |my )?friends?\b|\binvite code\b/,
    [
      "在“我的”里点“契宿好友”，再点“添加好友”，填上对方的邀请码。你自己的邀请码，也在“我的”里。",
      "Under “Me”, open “Fate Friends”, tap “Add Friend” and enter their invite code. Yours is under “Me”, too.",
    ],
  ],
  [
    /(?<!老人.{0,4})(换|改|切换?|变|设置?|说).{0,4}(成)?(英文|英语|中文|繁体|简体|语言)(吗|么|版|[?？]|$)|\b(change|switch|set) (the |my )?(app )?language\b|\blanguage to \w+|\b(do you|can you) speak \w+\b/,
    [
      "到“设置”里选语言：简体、繁体或英文。跟我聊天，中文英文都行。",
      "In “Settings” you can choose English, Simplified or Traditional Chinese. With me, English and Chinese both work.",
    ],
  ],
  [
    /(怎么|哪|能|换|改).{0,6}(主题|皮肤|外观|深色|夜间模式|字体|字号|背景)|\b(dark mode|change (the )?(theme|colors?|font|background|text size))\b/,
    [
      "在“设置”和首页的“外观与语言”里，都能换衣服。深色的也有。",
      "Under “Look & language” on Home, or in “Settings”. There are dark ones, too.",
    ],
  ],
  [
    /^(闪退|卡死|打不开|加载不(出|了)|白屏)|(软件|app|应用|页面|这里|命书|你们|图|聊天).{0,8}(闪退|卡死|打不开|加载|白屏|bug|坏|卡|崩|慢|出错|报错)|(联系|找).{0,3}客服|(我要|想|怎么|哪里)投诉|\b(app|page|it|this) (keeps |always )?(crash\w*|freez\w*|froze)\b|\b(found|there's|is) a bug\b(?! (in|on) (my|the))|\b(contact|customer) (support|service)\b|\b(page|book|chart|reading|app|it) won't (load|open)\b/,
    [
      "这个要请人来看。“我的”里有“联系客服”，把哪一页、点了什么写给他们。先关掉应用再打开，有时候就好了。",
      "That one needs a person. Under “Me” there's “Contact Support”: tell them which page it was and what you tapped. Closing the app and opening it again sometimes helps.",
    ],
  ],
  [
    /忘(了|记)(我的)?密码|密码.{0,4}(忘|找回|重置|怎么改)|(改|换|重置|找回)密码|\b(forgot|reset|change|lost) (my |the )?password\b/,
    [
      "还登录着的话，到“个人信息”里就能改。彻底忘了，现在还不能重设，先翻翻手机里存过的密码。",
      "While you're signed in, you can change it under “Profile”. If it's really gone, there's no reset yet, so look among the passwords saved on your phone.",
    ],
  ],
  [
    /(忘|漏|断)(了|记)?.{0,4}(签到|连签|打卡)|(签到|连签|打卡).{0,3}(断|漏|忘)|补签|\b(forgot|missed) (to check in|(my|a) check-in|yesterday's|a day of check)\b|\b(lost|broke) my streak\b/,
    [
      "只漏了昨天的话，还接得上：今天先签到，再用一张补签卡。更早的就补不了啦。",
      "If it was only yesterday, it can be saved: check in today, then use a repair card. Earlier days are gone.",
    ],
  ],
  [
    /(为什么|怎么).{0,8}(今天|每天|昨天).{0,8}(不一样|变了|不同)|(跟|和)(昨天|别(处|的)|其他).{0,6}不(一样|同)|\bwhy\b.{0,30}\bdifferent (from|than|to|every|each|today)\b/,
    [
      "每天的日子换一对干支，签和运势就跟着换。你的命盘不变，变的是今天。",
      "Every day has its own pair of signs, and the fortune follows the day. Your chart stays the same. The day doesn't.",
    ],
  ],
  [
    /(卖|泄露|出售|共享|分享)(给)?.{0,8}(我|用户|个人)的?.{0,4}(数据|信息|资料|隐私)|(我|用户|个人)的?.{0,4}(数据|信息|资料|隐私).{0,8}(卖|共享|给(广告|别的公司|第三方))|\b(sell\w*|shar\w+|giv\w+|pass\w*)\b.{0,16}\b(my|our|user|people's|personal|the) (\w+ )?(data|info\w*|details|chats?|birthday|messages)\b(?!.{0,16}\b(friend|mom|dad|boss)\b)|\bsell (it|them|this) to\b|\b(to|with) (advertisers|third parties|other companies)\b|\btrack(ing)? me\b.{0,12}\b(app|ads)\b/,
    [
      "不卖。应用里也没有别家的统计和广告代码。哪些会留着、留多久，“设置”里的《隐私协议》写得很清楚。",
      "No. Your data isn't sold, and there's no code in here from advertisers. What is kept, and for how long, is in the “Privacy Policy” in “Settings”.",
    ],
  ],
  [
    /你会告诉(别人|谁|我)|能保密吗|(谁|别人|人).{0,6}(能|会|可以)?(看到|看见|知道|读到).{0,6}(我(说|写|问|聊)|聊天|这些|我的)|(聊天|说的话|记录).{0,6}(保密|泄露|隐私|公开)|\b(who|can (anyone|anybody|other people|others|people)) (else )?(can )?(see|read)\b.{0,12}\b(this|these|my|what|it)\b|\bwill you tell (any|some|my)|\bkeep a secret\b|\bis this (chat )?(private|confidential|anonymous)\b/,
    [
      "别的用户看不到我们聊的，也看不到你的命书和占问。哪些会留着，“设置”里的《隐私协议》写得很清楚。",
      "Other users can't see our chat, nor your book or your readings. What is kept, and for how long, is in the “Privacy Policy” in “Settings”.",
    ],
  ],
  [
    /(升级|等级|境界|修为|徽章).{0,6}(怎么|是什么|哪|干)|(怎么|如何|哪).{0,6}(升级|升境|得徽章|看徽章)|\b(level up|how do (i get|the) (badges|levels|xp)|what('s| is| are) (xp|badges|realms?))\b/,
    [
      "签到、看书、跟人来往，都会长修为，修为够了就升一境。徽章都挂在“徽章墙”上。",
      "Checking in, reading and being with people all give you XP, and XP takes you to the next realm. Your badges hang on the Badge Wall.",
    ],
  ],
];

/** Where each thing in the app is: its names, and the way to it. */
export const places: readonly (readonly [zhNames: string, enNames: string, ...way: Pair])[] = [
  [
    "融合玄鉴|融合解读",
    "combined reading",
    "在命书最后一章的后面。到“玄鉴”点“翻开本命玄鉴”，翻到书末就是。",
    "It's after the last chapter of your book. Tap “Mirror”, open your Destiny Book, and go to the end.",
  ],
  [
    "流年玄鉴|年书|今年的(命)?书|流年(运势)?",
    "annual book|this year's book|annual fortune",
    "在“玄鉴”页，往下翻到“流年玄鉴”，点那张卡片最下面的按钮。",
    "Tap “Mirror”, scroll down to “Annual Book”, and tap the button at the foot of that card.",
  ],
  [
    "本命玄鉴|命书|玄鉴|我的书|报告",
    "destiny book|fate book|my (book|report)|mirror",
    "底部点“玄鉴”，再点“翻开本命玄鉴”。还没写的话，它会自己写好。",
    "Tap “Mirror” at the bottom, and then “Open my Destiny Book”. If it isn't written yet, one tap starts it.",
  ],
  [
    "大运(曲线|人生)?|八步大运",
    "life phases|major luck|luck (periods?|curve)",
    "在“玄鉴”页找到“大运人生”，点“看八步大运”。",
    "Tap “Mirror”, find “Life Phases”, and tap “All phases”.",
  ],
  [
    "(命理)?档案|历史记录|(以前|之前|过去|上次)(的|算过的?|问过的?|占过的?)?(占卜|测算|记录|结果|卦|牌|解读|签)|占卜时间轴",
    "fortune archive|timeline of readings|(old|past|earlier|saved|previous|last) (readings?|results?|questions?)|reading history",
    "在“我的”里点“命理档案”，翻到“占卜时间轴”，每一次都留着。",
    "Under “Me”, open “Fortune Archive” and look for “Timeline of Readings”. They're all there.",
  ],
  [
    "塔罗(牌)?|六爻|起卦|占卜|合盘|择日|起名|取名|排八字|八字工具|命理工具|工具",
    "tarot|i ching|hexagrams?|synastry|date selection|naming|(insight )?tools?",
    "在“玄鉴”页最下面的“命理工具”里，六样都在，进去以后点上面的名字就能换。",
    "They're under “Insight tools” at the bottom of “Mirror”. Once you're in, the names at the top take you from one to the next.",
  ],
  [
    "命盘|八字详解|四柱",
    "(my )?(birth )?chart",
    "在“玄鉴”页的“四柱命盘”里，点“看详解”。",
    "It's under “Four Pillars” on the “Mirror” page. Tap “See details”.",
  ],
  [
    "黄历|农历|宜忌",
    "almanac|(lunar|chinese) calendar",
    "首页上就有今天的黄历。想看整个月，到“今日”点“看黄历”。",
    "Today's is on Home. For the whole month, tap “Today” and then “Almanac”.",
  ],
  [
    "抽签|求签|灵签|每日一签|今日签",
    "(daily )?(stick|sign)",
    "底部点“今日”，再点“去抽签”。",
    "Tap “Today” at the bottom, and then “Draw a stick”.",
  ],
  [
    "平安符|求符|请符",
    "(peace )?talismans?",
    "底部点“今日”，再点“去请符”。每天能请一道。",
    "Tap “Today” at the bottom, and then “Draw” next to “Peace Talisman”. There's one a day.",
  ],
  [
    "签到|打卡",
    "check[- ]in",
    "底部点“今日”，再点“今日签到”。",
    "Tap “Today” at the bottom, and then “Check in today”.",
  ],
  [
    "今日运势|每日运势|运势",
    "(daily |today's )?(fortune|horoscope)",
    "底部点“今日”，当天的都在那儿。",
    "Tap “Today” at the bottom. It's all there.",
  ],
  [
    "星座(物语|运势|匹配|配对)?|月亮星座|上升星座",
    "(zodiac story|star signs?|moon sign|rising sign)",
    "在“今日”页往下翻，点“星座物语”。",
    "On “Today”, scroll down and tap “Zodiac Story”.",
  ],
  [
    "名人|同一天生日|契宿",
    "famous (people|person)|same stars|birthday twins?",
    "底部点“契宿”，往下翻，看看谁和你同一天生日。",
    "Tap “Same Stars” at the bottom and scroll down to see who shares your birthday.",
  ],
  [
    "契宿好友|好友(列表)?",
    "(fate )?friends?( list)?",
    "在“我的”里点“契宿好友”。",
    "Under “Me”, tap “Fate Friends”.",
  ],
  [
    "百签录|签到记录",
    "sign wall|check-in history",
    "在“今日”页的签到旁边，点“百签录”。",
    "It's beside the check-in on “Today”: tap “Sign Wall”.",
  ],
  [
    "徽章墙?|境界",
    "badges?|badge wall|realms?",
    "首页中间那张卡片上就是，点一下进“徽章墙”。",
    "They're on the card in the middle of Home. Tap it for the “Badge Wall”.",
  ],
  [
    "成长记录|日记|动态",
    "(growth )?journal|posts?",
    "在“玄鉴”页往下翻，点“成长记录”。",
    "On “Mirror”, scroll down to “Growth journal”.",
  ],
  [
    "本命佛|守护神|生肖守护",
    "(zodiac )?guardian",
    "在“玄鉴”页往下翻，点“生肖守护”。",
    "On “Mirror”, scroll down to “Zodiac guardian”.",
  ],
  [
    "藏经阁|知识库|命理知识|文章",
    "(knowledge )?library|articles?",
    "首页往下翻，点“藏经阁”。",
    "Scroll down on Home and tap “Library”.",
  ],
  [
    "(用户)?指南|说明书|教程|帮助",
    "(user )?guide|manual|tutorial",
    "在首页的“藏经阁”里，点“用户指南”。",
    "It's in the “Library” on Home: tap “User Guide”.",
  ],
  [
    "设置",
    "settings",
    "底部点“我的”，往下翻就是“设置”。",
    "Tap “Me” at the bottom and scroll down to “Settings”.",
  ],
];
