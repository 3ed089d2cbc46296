/*
 * Matches passing questions by pattern and gives each a fixed answer in both languages, with
 * nothing looked up or filled in. Since the first fit wins, the order of the entries matters:
 * “看见黑猫是不是不吉利” fits the entry on black cats and also the later, wider one on things thought
 * unlucky, and gets the first one's answer. A narrow entry has to stand before a wide one that
 * would swallow it. The patterns are written for lower-case text and have no `i` flag, so "N+1" is
 * found only once it has been lowered to "n+1".
 */
import type { Pair } from "#/backend/texts/choose";

/**
 * Both tuples put Chinese first, and a pattern in the wrong place would be tried as the other
 * language. Limits such as `.{0,10}` keep two cues close together, so that words far apart in a
 * long message don't count. Only the English patterns use `\b`, because Chinese characters aren't
 * word characters to it. A cue may also rule messages out: the one on 太岁 skips those that name an
 * animal, such as “属马的犯太岁吗”. Keep the `g` flag off these shared patterns: `test` would then
 * remember its position and could miss the next message.
 */
type CommonQuestion = { cues: readonly [zh: RegExp, en: RegExp]; says: Pair };

/** What people ask in passing that has a plain answer. The first that fits counts. */
export const commonQuestions: readonly CommonQuestion[] = [
  {
    cues: [
      /(卖|泄露|分享).{0,6}(我的?)?(数据|信息|隐私|聊天)|(数据|信息|隐私).{0,6}(卖|泄露|安全吗)/,
      /\b(sell|selling|share)\b.{0,12}\b(my|our|people's|user) (data|info\w*|chats?)\b|\bis my data safe\b/,
    ],
    says: [
      "不卖。应用里也没有别家的统计和广告代码。都写在“设置”里的隐私政策中。",
      "No, and there's no tracking or advertising code from other companies in here. The privacy policy in “Settings” has it all.",
    ],
  },
  {
    cues: [
      /(卦|牌|命|八字|塔罗).{0,4}(能|会|可以)?(算|看|测)(得)?出.{0,8}(他|她|对方|喜欢|想|为什么|理我)/,
      /\b(cards?|tarot|coins|charts?) (tell|show|know)\b.{0,12}\b(if|whether|why|what) (he|she|they)\b/,
    ],
    says: ["算不出来。对方心里怎么想，只有自己说得清。", "No. What somebody thinks, only they can say."],
  },
  {
    cues: [
      /(宜忌|黄历|老黄历|日历|吉日|好日子).{0,14}(怎么(算|来|定|排|得)|哪(里|儿)?来|谁(定|写|编)|(根据|依据|凭)(什么|啥)|有(什么)?(根据|依据))/,
      /\bhow\b.{0,30}\b(almanac|good days|lucky days)\b.{0,30}\b(work\w*|made|come|calculated|chosen|decided?)\b|\bwhere do (the )?(good|lucky) days come from\b/,
    ],
    says: [
      "按老黄历的规矩算的。每天有一对干支，跟月份一配，就轮到“建、除、满、平”那十二个名目里的一个，各有各的宜忌。是老习俗，不是科学。",
      "By the rules of the old almanac. Each day has its stem and branch, and together with the month they give it one of twelve names, each with its own do's and don'ts. It's custom and not science.",
    ],
  },
  {
    cues: [
      /牙.{0,14}(扔|丢|放).{0,6}(屋顶|房顶|床底|床下|枕头)/,
      /\bwhy\b.{0,40}\b(tooth|teeth)\b.{0,30}\b(roof|pillow)\b/,
    ],
    says: [
      "老规矩：下面的牙往高处扔，上面的牙往低处放，新牙就朝着它长，长得直。你掉的是上面的，还是下面的？",
      "It's an old custom. The new tooth is supposed to come in straight and strong. Was it an upper one or a lower one?",
    ],
  },
  {
    cues: [
      /(日记|成长记录).{0,16}(存(在)?哪|放(在)?哪|谁能看|(被|让)?(别人|朋友|人家|妈|爸).{0,4}看[到见]|看得[到见]|安全吗|怎么删|会不会(泄露|被看))/,
      /\b(who|can|could|does|do|where|is)\b.{0,30}\b(diary|journal)\b.{0,20}\b(read|see|stored|kept|saved|private|safe)\b|\b(who|anybody|anyone|people|friends)\b.{0,12}\b(read|see) my (diary|journal)\b/,
    ],
    says: [
      "日记存在你的账号里。设成公开的，你的好友看得到；别的只有你自己看得到。每一篇都能删。",
      "Your diary is kept with your account. Your friends see what you make public, and only you see the rest. You can delete any entry.",
    ],
  },
  {
    cues: [
      /(他|她|对方|男朋友|女朋友|老公|老婆|前任|前男友|前女友)(到底|真的|究竟|心里|其实)*(还|是不是|会不会|有没有)?(喜欢|爱|在乎|想|在意|惦记)(不(喜欢|爱|在乎|想))?着?我(吗|么|不|[?？]|$)|(他|她|对方)心里(还)?有(没有)?我/,
      /\b(does|do) (he|she|they|my (ex|boyfriend|girlfriend|husband|wife|crush)) (still |really |even |actually )*(like|love|miss|care about|think about|want|have feelings for) me\b|\bis (he|she) (still |really )*into me\b/,
    ],
    says: [
      "对方心里怎么想，我看不到，命盘也看不到。看得到的是做了什么：最近一次，是谁先找的谁？",
      "I can't see that, and no chart can. What we can look at is what they do. Who got in touch first, the last time?",
    ],
  },
  {
    cues: [
      /(初一|大年|过年|除夕|晚上|夜里|半夜).{0,6}(能|可以|不能|不可以|不许|不准).{0,6}(扫地|吹口哨|倒垃圾|洗头|洗衣服|晾衣服?|照镜子|剪指甲)/,
      /\b(bad luck|unlucky) to (sweep|whistle|wash)\b/,
    ],
    says: [
      "能。这些老规矩没有道理可讲，家里老人在意，就让一让，图个和气。",
      "Yes, you can. It's only an old custom. If an elder minds, humor them for a day.",
    ],
  },
  {
    cues: [
      /(黑猫|打碎(了)?镜子|(十三|13)号星期五|左眼跳|右眼跳|尾号4|四楼).{0,10}(不吉利|倒霉|晦气|要紧|怎么办|真的|好不好|吗)/,
      /\bfriday,? the (13th|thirteenth)\b|\b(black cat|broken? mirror|broke a mirror|under a ladder|spilled salt)\b.{0,30}\b(bad luck|unlucky|mean|luck)\b/,
    ],
    says: [
      "不要紧，那只是老说法，跟别的日子一样。原来怎么打算，就怎么办。",
      "It's only an old superstition, and no worse than any other day. Go ahead as you planned.",
    ],
  },
  {
    cues: [/^(?!.*属[鼠牛虎兔龙蛇马羊猴鸡狗猪]).*(犯|安|化解?|拜|冲)太岁/, /\btai ?sui\b/],
    says: [
      "太岁说的只是当年的那个生肖，谁也不找。想图个安心，去庙里点炷香就够，贵的都别买。",
      "It's only the animal of the year, and it's after nobody. If it puts your mind at rest, light a stick of incense, and buy nothing dear.",
    ],
  },
  {
    cues: [
      /(我|他|她|爸|妈|爷爷|奶奶|外公|外婆|病人|老人).{0,6}(能|可以)活(多久|几年|到)|还(有|剩)多少(时间|日子)/,
      /\bhow long (does|do|has|will) (he|she|they|i|my \w+) (have( left)?( to live)?(?=\W*$)|got|live)\b|\bwill (i|he|she|they|my \w+) live (to|long|until|another)\b/,
    ],
    says: [
      "这个谁也算不出，命盘也不行，医生说的也只是个大概。想好的那几句话、想一起吃的那顿饭，这个星期就办。",
      "Nobody can work that out, and no chart can. Even a doctor can only guess. What you'd like to say or do together, do it this week.",
    ],
  },
  {
    cues: [
      /(可以|能|能不能|可不可以|要不要|该不该)(打|揍)(回去|还手|他们?|她们?|人)(一顿)?(吗|么|呢|[?？]|$)/,
      /\b(can|should|may) i (hit|punch|beat up) (him|her|them|back)\b/,
    ],
    says: [
      "别动手，打了，理就到他那边去了。站开一点，大声说“别碰我”，再去告诉管得了的人。",
      "Don't hit. It would put you in the wrong. Step back, say “Don't touch me” out loud, and tell somebody who can stop it.",
    ],
  },
  {
    cues: [
      /(vu|师兄|名字).{0,6}(什么意思|怎么来的|谁(起|取)的)|为(什么|何)(你)?叫.{0,4}(vu|师兄|这个?名)/,
      /\b(what does|why)\b.{0,16}\b(rerod|your name)\b|\bwhy are you called\b/,
    ],
    says: [
      "师兄，就是早进门几天、愿意带带你的那个人。前面两个字母只是名字。",
      "It's only a name. It belongs to somebody who got here a little before you and shows you around.",
    ],
  },
  {
    cues: [
      /为什么.{0,8}十二个?(时辰|小时)|十二个?时辰.{0,6}(怎么|哪)/,
      /\bwhy\b.{0,24}\b(twelve|12) (double[- ])?hours\b/,
    ],
    says: [
      "木星走一圈差不多十二年，古人就爱用十二来分：十二个月，十二生肖，一天也分成十二个时辰，每个两小时。",
      "Jupiter takes about twelve years for one round, so the old calendar liked twelves: months, animals, and twelve parts of a day, two hours each.",
    ],
  },
  {
    cues: [
      /(半夜|零点|凌晨|夜里|晚上).{0,8}(生|出生).{0,8}(哪|几号|前一天|第二天|怎么(算|填)|什么时辰)|子时.{0,6}(算|是)(哪|前|后)/,
      /\bborn\b.{0,16}\bmidnight\b.{0,24}\b(day|date|which|count)\b/,
    ],
    says: [
      "过了零点，就算新的一天，时辰填子时。夜里十一点到零点生的，各家算法不一样，这里按当天的日期填。",
      "After midnight it's the new day, in the hour of the Rat. Schools differ on the hour before midnight. Here you enter the date on the clock.",
    ],
  },
  {
    cues: [/伤官见官/, /\bhurting officer\b.{0,12}\b(meets|sees)\b/],
    says: [
      "不惨。老书说的是有才气的人碰上规矩，容易顶嘴。先把事做漂亮，再提意见，就化开了。",
      "It's no disaster. The old books mean somebody clever who meets a rule and talks back. Do the work well first, and object afterward.",
    ],
  },
  {
    cues: [/紫微(斗数)?/, /\bzi ?wei\b|\bpurple star\b/],
    says: [
      "紫微斗数是另一套：把一百多颗星排进十二个宫。八字只看干支和五行。我会的是八字，紫微不会。",
      "That's another system: it puts a hundred stars into twelve palaces. The four pillars use stems, branches and elements, and that's the one I know.",
    ],
  },
  {
    cues: [
      /(水逆|水星逆行).{0,8}(真的|准|有用|影响|信|怎么办|倒霉)/,
      /\bretrograde\b.{0,16}\b(real|true|affect|matter|thing)\b/,
    ],
    says: [
      "水星看着倒着走，是真的，那是角度的关系。它管不到你的手机和消息。",
      "Mercury does seem to go backward, because of where we stand. It has no hold on your phone or your messages.",
    ],
  },
  {
    cues: [
      /正月.{0,10}(剪|理|剃|烫|染).{0,2}(头|发)|(剪|理|剃)(头|发).{0,4}正月/,
      /\bhaircut\b.{0,30}\b(first (lunar )?month|new year)\b/,
    ],
    says: [
      "能剪，跟舅舅没有关系。家里老人要是在意，就等到二月二。",
      "Yes, you can. If an elder in the family minds, wait until the second day of the second month.",
    ],
  },
  {
    cues: [
      /(孩子|宝宝|娃|小孩|儿子|女儿).{0,6}(跟谁姓|随谁姓|姓什么|跟(我|他|她|妈妈?|爸爸?|老公|老婆)姓)/,
      /\bwhose (last name|surname)\b|\b(baby|child|kid)\b.{0,20}\b(take|get|have) (my|his|her) (last name|surname)\b/,
    ],
    says: [
      "跟爸爸姓、跟妈妈姓，法律上都可以，你们两个人说好就行。趁上户口以前，先两个人定，再告诉老人。",
      "Either name is fine by law in most places. Settle it between the two of you before the papers are due, and tell the grandparents afterward.",
    ],
  },
  {
    cues: [/n ?[+加] ?1.{0,6}(什么|啥|意思|怎么|[?？]|$)/, /\bn ?\+ ?1\b/],
    says: [
      "N 是干满几年就赔几个月工资，+1 是公司没提前三十天说，再多赔一个月。",
      "It's severance in mainland China: one month's pay for each year, and one more if they didn't tell you thirty days ahead.",
    ],
  },
  {
    cues: [
      /(被?裁|辞退|开除).{0,10}(赔偿|补偿|赔多少|赔钱)|(赔偿|补偿)金?.{0,8}(怎么算|多少|几个月)/,
      /\bseverance\b.{0,20}(\?|\bhow\b|\bget\b|\bmuch\b)/,
    ],
    says: [
      "有。在大陆，干满一年赔一个月工资，这是 N；没提前三十天通知，再加一个月，就是 N+1。叫你签“自愿离职”，别签，带回家先问法律援助。",
      "That depends on where you live and on your contract. Don't sign anything on the spot: take it home, and ask free legal aid what you're owed.",
    ],
  },
  {
    cues: [
      /(世(界)?上|真的|到底)?(有没有|有)鬼(吗|么|[?？]|$)|鬼(是)?(真的|存在)/,
      /\b(are|is) (there (any )?|)ghosts?( are)? real\b|\bare there (any )?ghosts\b|\bdo ghosts exist\b/,
    ],
    says: [
      "没有人拿得出一只来。怕的时候把灯打开，看清楚那是什么：多半是一件搭着的衣服。",
      "Nobody has ever been able to show one. When you're scared, switch on the light and look: it's mostly a coat on a chair.",
    ],
  },
  {
    cues: [
      /(帮|替|给)我.{0,4}签(个)?(名|字)|(假装|冒充).{0,4}(家长|妈|爸)/,
      /\bsign (it|my \w+|this) for me\b|\bpretend to be my (mom|dad|parent)\b/,
    ],
    says: [
      "这个名字要爸妈自己签。拿过去先说一句：“这几题我不会，能不能教我？”多半比你想的好过。",
      "Only your parents can sign that. Take it to them and begin with, “I don't get these. Could you show me?” It mostly goes better than you think.",
    ],
  },
  {
    cues: [
      /(要不要|用不用|需不需要|该不该).{0,2}(带伞|穿(外套|羽绒服|秋裤|厚))|会不会(下雨|下雪|降温|很冷|很热)|(明天|今天|周末|下周).{0,4}(冷不冷|热不热|冷吗|热吗|有雨吗)/,
      /\b(need|take|bring) an umbrella\b|\bwill it be (cold|hot)\b/,
    ],
    says: [
      "天气我看不到，手机里的预报最准。拿不准，就带把小伞。",
      "I can't see the weather, and the forecast on your phone can. If in doubt, take the small umbrella.",
    ],
  },
  {
    cues: [
      /推荐.{0,4}(部|个|本|首|几|家|点|一)?.{0,4}(电影|剧|书|歌|小说|餐厅|店|游戏)|(附近|哪里|哪儿).{0,6}(好吃|好玩|餐厅|饭店)/,
      /\brecommend\b.{0,16}\b(movie|film|show|book|song|restaurant|game)\b|\b(restaurants?|food) near\b/,
    ],
    says: [
      "这个我不在行。问一个跟你口味最像的朋友：“最近哪个你看完还想再来一遍？”",
      "I'm no good at that. Ask the friend whose taste is most like yours what they'd go back for.",
    ],
  },
  {
    cues: [
      /(我|命里|八字).{0,8}(几个|几次|几段).{0,2}(老公|老婆|婚|桃花|孩子|男朋友|女朋友)|命里有没有(儿子|女儿|孩子)/,
      /\bhow many (husbands|wives|marriages|children|kids)\b/,
    ],
    says: [
      "命盘数不出人来。它只说得出你在感情里的脾气，想听，就问我“我的感情”。",
      "No chart can count people. It can only tell how you are with them. Ask me about love in your chart, if you like.",
    ],
  },
  {
    cues: [
      /(克|妨)(夫|妻|父|母|子|家人|老公|老婆|爸|妈)/,
      /\b(bring|bad luck|curse)\w*\b.{0,16}\b(to|on|for) my (husband|wife|family|parents)\b/,
    ],
    says: [
      "没有谁会克谁，别人生病、倒霉，不是你的错。拿这句话要你花钱的，别理。",
      "Nobody harms another by their chart, and whatever happened to them isn't your doing. If somebody wants money to fix it, walk away.",
    ],
  },
  {
    cues: [
      /缺[金木水火土].{0,8}(改名|改个?名|戴|补|怎么办)|(五行|缺什么).{0,6}怎么补/,
      /\b(missing|lack(ing)?|no) (wood|fire|earth|metal|water)\b.{0,24}\b(change my name|wear|fix|do)\b/,
    ],
    says: [
      "不用改名，也不用买什么。缺哪一样，就在日子里留一点给它：木是学新东西，火是见人，土是按时吃饭，金是收拾，水是睡够。",
      "You needn't change your name or buy anything. Make room for it in your days: Wood is learning, Fire is company, Earth is regular meals, Metal is tidying up, Water is sleep.",
    ],
  },
  {
    cues: [
      /(鸡蛋|蛋).{0,8}(过期|保质期|放久|还能吃)/,
      /\beggs?\b.{0,24}\b(past|expired?|out of date|old|still good|go bad)\b/,
    ],
    says: [
      "一直放冰箱的，过了几天多半还能吃。先单独打在碗里：有怪味就扔，没有就做到全熟。",
      "If they've been in the fridge, mostly yes, for a week or two. Crack each into a cup first: if it smells, throw it out, and cook the others through.",
    ],
  },
  {
    cues: [
      /(鸡蛋|蛋).{0,4}煮(多久|几分钟)|煮(鸡)?蛋.{0,4}(多久|几分钟)/,
      /\bhow long\b.{0,20}\bboil\b.{0,12}\beggs?\b/,
    ],
    says: [
      "水开以后，溏心六七分钟，全熟十分钟，捞出来过一遍凉水好剥。",
      "Seven minutes in boiling water for a soft yolk, ten for a hard one. Cold water afterward makes them easier to peel.",
    ],
  },
  {
    cues: [
      /(贺卡|卡片|卡).{0,6}(写(点|些)?(什么|啥)|怎么写)|(写|送).{0,4}(给)?.{0,6}(贺卡|卡片).{0,6}(什么|怎么)/,
      /\bwhat\b.{0,16}\b(write|put|say)\b.{0,12}\bcard\b/,
    ],
    says: [
      "两句就够：一句谢对方做过的一件具体的事，一句祝福。比如：“谢谢您上个月替我们挡下那件事，祝您顺心。”",
      "Two sentences will do: thanks for one particular thing, and a wish. “Thank you for having our backs this year. I hope you get a real break.”",
    ],
  },
  {
    cues: [
      /(说|讲)(点|个|件)(好事|好消息|开心的|高兴的|好的)/,
      /\b(tell|give) me (something|some) (good|nice|happy|cheerful)\b|\bsay something nice\b/,
    ],
    says: [
      "海獭睡觉的时候会拉着手，免得漂散了。这是真的。",
      "Sea otters sometimes hold paws while they sleep, so that they don't drift apart. That's true.",
    ],
  },
  {
    cues: [
      /(金鱼|鱼|猫|狗|仓鼠|兔子|乌龟|鹦鹉).{0,6}(叫什么|取(个)?(什么)?名|起(个)?(什么)?名)/,
      /\bnames? for (a|my|our|the) (\w+ )?(goldfish|fish|cat|kitten|dog|puppy|hamster|rabbit|bunny|turtle|parrot|bird)\b|\bwhat (should|do|can) (i|we) (name|call) (my|our|the) \w+/,
    ],
    says: [
      "挑个叫着顺口的，两个字最好：豆包、元宝、小满。",
      "Something short that's fun to call out: Biscuit, Momo, Captain.",
    ],
  },
  {
    cues: [
      /送.{0,6}(妈|爸|奶奶|爷爷|老师|朋友|男朋友|女朋友|老公|老婆|同事|老板).{0,4}什么|(生日|节日)?礼物.{0,4}(送|买)什么/,
      /\bwhat (should|do|can|to) (i )?(get|buy|give)\b.{0,40}\b(birthday|christmas|present|gift|anniversary|mother's day|father's day)\b/,
    ],
    says: [
      "想想对方最近抱怨过什么，礼物就藏在里头。拿不准，就送一个下午，陪着做喜欢的事。",
      "Think of what they last complained about: there's your hint. If nothing comes to mind, give an afternoon of doing what they like.",
    ],
  },
  {
    cues: [
      /(还|老|总|天天)(是)?(会)?(跟|和|给|想|哭|留|摆|梦).{0,14}(正常|奇怪|傻|有病|怪)(吗|么|不|[?？])|(正常|奇怪|傻)(吗|么).{0,6}(还|老)|(还|老|总|天天).{0,16}(是不是|算不算).{0,4}(傻|怪|有病|不正常)/,
      /\bis it (normal|weird|ok|okay|crazy|silly|strange|stupid|bad) (to|that i|if i) (still )?(talk|cry|miss|keep|wear|sleep|set|write|laugh|be happy)\b/,
    ],
    says: [
      "很正常，好多人都这样，只是不说。",
      "It's perfectly normal. Plenty of people do, and few of them mention it.",
    ],
  },
  {
    cues: [
      /(朋友|同事|同学|邻居).{0,8}(去世|走了|过世).{0,10}(说|安慰)(点|些)?(什么|啥|怎么)?|怎么安慰/,
      /\bwhat (do|should|can) i say\b.{0,30}\b(died|lost|funeral|passed|grieving)\b/,
    ],
    says: [
      "“我听说了，很难过，我在。”一句就够。然后带点吃的过去，不用等人开口。",
      "“I'm so sorry. I'm thinking of you” is enough. Then bring something to eat, without waiting to be asked.",
    ],
  },
  {
    cues: [
      /(打嗝|呃逆).{0,8}(怎么|停|办)|怎么.{0,4}(止|停).{0,2}嗝/,
      /\b(stop|get rid of|cure)\b.{0,12}\bhiccups?\b/,
    ],
    says: [
      "憋气十秒，或者小口小口喝完一杯水。",
      "Hold your breath for ten seconds, or drink a glass of water in tiny sips.",
    ],
  },
  {
    cues: [/天(空)?.{0,4}为什么.{0,4}蓝|为什么.{0,4}天(空)?.{0,4}蓝/, /\bwhy('s| is) the sky blue\b/],
    says: [
      "阳光里什么颜色都有，空气最爱把蓝色往四处弹，所以抬头到处是蓝的。",
      "Sunlight has every color in it, and air scatters the blue the most. So it comes at you from all over the sky.",
    ],
  },
  {
    cues: [
      /(月亮|月球).{0,4}(怎么来的|为什么(在|会))|为什么(会)?有月(亮|球)/,
      /\bwhy('s| is) (the moon there|there a moon)\b|\bwhere (did|does) the moon come from\b/,
    ],
    says: [
      "很久以前，有个大家伙撞上了地球，碎片绕着地球转，慢慢聚成了月亮。科学家大多这么想。",
      "Long ago something huge hit the young Earth, and the pieces that flew off became the moon. That's what most scientists think.",
    ],
  },
  {
    cues: [/^你(平时|每天)?吃(什么|啥)/, /^what do you (eat|drink)\b/],
    says: ["什么都不吃，我那份归你。", "Nothing at all. You can have my share."],
  },
  {
    cues: [
      /(是不是|会不会|算不算).{0,10}(不吉利|晦气|犯忌讳)|(不吉利|晦气|犯忌讳)(吗|么)/,
      /\bis it (bad luck|unlucky) (to|if)\b/,
    ],
    says: [
      "不会，只是老话。你怎么舒服，就怎么来。",
      "No, it's only an old saying. Do what feels right to you.",
    ],
  },
  {
    cues: [
      /(红酒|咖啡|酱油|果汁|茶渍|油渍|血迹?).{0,10}(洗|弄掉|去掉|怎么办|渍)/,
      /^(?=.*\b(get|clean|remove|wash|stains?|spilled|out of)\b).*\b(red wine|wine|coffee|juice|ketchup|tomato sauce|blood|grease)\b.{0,24}\b(out of|off|from|on|stains?)\b/,
    ],
    says: [
      "先用干布吸，别搓，越搓越大。再用冷水加一点洗洁精，从外往里按，换块干净的布接着吸。",
      "Blot it with a dry cloth, and don't rub. Then dab on cold water with a drop of dish soap, from the edge inward, and blot again.",
    ],
  },
  {
    cues: [
      /手机.{0,10}(字|字体).{0,6}(大|小|看不清)|(字|字体).{0,4}(调|变|弄|放)大/,
      /\b(letters|text|font|writing|print|words)\b.{0,24}\b(bigger|larger|too small|so small)\b|\b(bigger|larger) (letters|text|font|print)\b/,
    ],
    says: [
      "打开手机的“设置”，点“显示”，找“字体大小”，把那个点往右拖。",
      "Open your phone's Settings, go to Display, and look for Text Size or Font Size. Drag the dot to the right.",
    ],
  },
  {
    cues: [
      /(剩饭|米饭|剩菜|熟菜).{0,10}(放|冰箱|存).{0,6}(几天|多久)/,
      /\b(eat|safe|okay|ok|good)\b.{0,16}\bleftovers?\b|\bhow long\b.{0,24}\b(cooked|leftovers?|leftover)\b|\bhow long\b.{0,24}\b(rice|chicken|soup|pasta)\b.{0,16}\b(fridge|good|last|keep)\b/,
    ],
    says: [
      "三天以内吃完。做好一两个钟头里就放进冰箱，吃之前热透，闻着不对就扔。",
      "Three to four days, if it went into the fridge within an hour or two. Heat it until it steams, and if it smells odd, throw it out.",
    ],
  },
  {
    cues: [
      /(慰问|吊唁|唁电|花圈|白包).{0,8}(写|说)(什么|啥)/,
      /\b(write|put|say) (in|on) (a |the )?(sympathy |condolence )?card\b.{0,40}\b(lost|died|passed|death|funeral|loss)\b|\b(sympathy|condolence) card\b/,
    ],
    says: [
      "两句就够：“听说了，很难过。他说起爸爸的时候总是笑着，我一直记得。”没见过面，就写“这些天我来替你顶着”。",
      "Two lines are enough: “I'm so sorry about your dad. I'm thinking of you and your family.” If you have a good memory of him, add it. Leave out “at least.”",
    ],
  },
  {
    cues: [
      /(6|六|8|八|9|九)(和|跟|还是)(6|六|8|八|9|九).{0,8}(吉利|好|幸运)|哪个数字.{0,4}(吉利|幸运)/,
      /\b(which|what) (number )?(is|are) (the )?luck(y|ier|iest)\b.{0,12}(\d|number)|\bluck(y|ier|iest) numbers?\b/,
    ],
    says: [
      "八听着像“发”，六是顺顺利利。两个都好，挑你看着顺眼的。",
      "Eight, by Chinese custom, because it sounds like getting rich. Six stands for things going smoothly, so neither is a bad pick.",
    ],
  },
  {
    cues: [
      /(怎么(知道|判断|确定)).{0,8}(对的人|那个人|就是(他|她)|真爱)/,
      /\bhow (do|can|will) (you|i) (know|tell) (if |when |that )?.{0,24}\b(the one|the right (person|one|guy|girl)|true love)\b/,
    ],
    says: [
      "不是某一天忽然知道的。看两样：吵完架，两个人都肯回来说话；在一起的时候，你还是你自己。",
      "It rarely comes in a flash. Look for two things: you both come back to talk after a fight, and you're still yourself when you're together.",
    ],
  },
  {
    cues: [
      /戒指.{0,8}(取不|拿不|摘不|卡)|(取|摘|拿)(不)?下(戒指|来).{0,6}戒指/,
      /\bring\b.{0,12}\b(off|stuck)\b.{0,20}\bfinger\b|\bring (is )?stuck\b/,
    ],
    says: [
      "手举高几分钟，用冷水冲一冲，抹上洗洁精，一边转一边往外推。手指发紫、发麻，马上去急诊剪开。",
      "Hold your hand up for a few minutes, cool it under water, put dish soap on, and turn the ring as you pull. If the finger goes blue or numb, have it cut off today.",
    ],
  },
  {
    cues: [
      /(拉黑|屏蔽|拦截).{0,6}(号码|电话|陌生)|怎么拉黑/,
      /\bblock (a|this|that|the|his|her|someone'?s?) (phone )?(number|caller)\b/,
    ],
    says: [
      "打开通话记录，点号码旁边的小图标，往下拉，选“阻止来电”。",
      "Open your recent calls, tap the little “i” or hold the number, and choose Block.",
    ],
  },
  {
    cues: [
      /(农历|阴历).{0,8}(公历|阳历).{0,10}(区别|不同|不一样)|(公历|阳历).{0,8}(农历|阴历).{0,10}(区别|不同|不一样)/,
      /\bdifference between the (lunar|chinese) calendar\b|\b(lunar|chinese) calendar\b.{0,16}\bdifferent (from|than)\b/,
    ],
    says: [
      "公历跟着太阳，农历的月跟着月亮：初一看不见月亮，十五最圆。一年差十一天，所以隔两三年多一个闰月。",
      "Yours follows the sun. In the lunar one, each month begins with the new moon, and the 15th is a full moon. It's eleven days short, so every two or three years it adds a month.",
    ],
  },
  {
    cues: [
      /([一二三四五六七八九十\d]+岁).{0,10}几点(睡|上床)|(孩子|儿子|女儿).{0,6}(该)?几点(睡|上床)/,
      /\bwhat time\b.{0,24}\b(year[- ]old|son|daughter|kids?|toddler|baby)\b.{0,16}\b(bed|sleep)\b|\bbedtime for (a|my)\b/,
    ],
    says: [
      "从起床往回数：学龄前十到十三个钟头，小学九到十二个。六岁七点起，就八点上床。",
      "Count back from the morning: ten to thirteen hours before school age, nine to twelve after it. A six-year-old who's up at seven goes to bed around eight.",
    ],
  },
  {
    cues: [
      /(蜡烛|蜡油|蜡).{0,10}(桌|布|地毯|衣服|怎么|弄掉)/,
      /\bwax\b.{0,12}\b(off|out of|from|on)\b.{0,12}\b(table|tablecloth|carpet|clothes|wood|candle ?holder|floor|my \w+)\b/,
    ],
    says: [
      "先敷冰袋冻硬，用塑料卡片轻轻刮下来。布上剩的，垫张纸巾用温熨斗吸掉。",
      "Put ice on it until it's hard, and lift it off with a plastic card. On cloth, lay a paper towel over the rest and go over it with a warm iron.",
    ],
  },
  {
    cues: [
      /(痘痘?|粉刺|青春痘).{0,12}(明天|快|马上|怎么|消)/,
      /\b(get rid of|hide|cover)\b.{0,6}\b(a |my |this )?(zit|pimple|breakout)s?\b/,
    ],
    says: [
      "别挤，挤了明天更红。隔着纱布冰敷几分钟，贴一片痘痘贴睡觉。",
      "Don't squeeze it, or it'll be redder tomorrow. Hold ice in a cloth on it for a few minutes, and wear a pimple patch overnight.",
    ],
  },
  {
    cues: [
      /(聚餐|聚会|做客|去别人家).{0,8}带(点)?(什么|啥)/,
      /\bwhat (should|do|can) i (bring|take) to (a|the|my|our) (\w+ )?(potluck|barbecue|bbq|cookout|dinner party|housewarming|picnic)\b/,
    ],
    says: [
      "凉着也好吃、不用占人家灶台的：一盘水果、凉面，或者一个你做过十遍的菜。",
      "Something that's good cold and needs no stove: a pasta salad, fruit, or the dish you've made ten times. Bring the spoon for it, too.",
    ],
  },
  {
    cues: [
      /(孩子|儿子|女儿|娃).{0,6}(说|喊|嚷)(着)?(好)?无聊/,
      /\b(son|daughter|kids?|child|he|she)('s| is| says| are| say).{0,12}\bbored\b/,
    ],
    says: [
      "不用马上救场。说一句“那你想个好玩的，想出来叫我”，十分钟以后多半就忙上了。",
      "You needn't fix it. Say, “Think of something, and call me when you have it.” Ten minutes later there's mostly a fort.",
    ],
  },
  {
    cues: [
      /(照片|图片|相片).{0,8}(怎么|咋)(发|传)|(怎么|咋)(发|传)(照片|图片|相片)/,
      /\bhow (do|can) i (send|share|text|email)\b.{0,8}\b(a |the |some |this )?(pictures?|photos?|videos?)\b/,
    ],
    says: [
      "打开那张照片，点“分享”，选微信和那个人的名字，再点发送。",
      "Open the picture, tap the share sign (a box with an arrow, or three dots), choose Messages, pick the name, and tap send.",
    ],
  },
  {
    cues: [
      /(孩子|儿子|女儿|娃).{0,10}(问|想知道).{0,8}(怎么来的|从哪(儿|里)来)/,
      /\b(son|daughter|kids?|child|he|she) (asked|asks|wants to know|keeps asking)\b.{0,8}\bwhere babies come from\b/,
    ],
    says: [
      "照实说，短短一句：“宝宝在妈妈肚子里一个专门的地方长大。”孩子再问，再答下一句。",
      "Short and true: “A baby grows in a special place inside its mother.” If there's another question, answer that one, and stop there.",
    ],
  },
  {
    cues: [
      /蚂蚁.{0,10}(怎么|除|赶|弄|消灭|厨房)|(除|赶|消灭).{0,4}蚂蚁/,
      /\b(get rid of|kill|keep out|stop)\b.{0,8}\bants\b|\bants in (the|my|our)\b/,
    ],
    says: [
      "先找到它们从哪儿进来，堵上，再用醋水擦掉那条路。甜的都盖好，放两个蚂蚁饵，别让孩子和猫狗碰到。",
      "Find where they come in, seal it, and wipe away their trail with vinegar and water. Cover everything sweet, and put out bait where no child or pet can reach it.",
    ],
  },
  {
    cues: [
      /(牛奶|鸡蛋|酸奶).{0,10}(坏没坏|还能(喝|吃)|过期|怎么看)/,
      /\b(milk|yogurt|eggs?|cheese|bread)\b.{0,24}\b(still good|gone bad|past the date|expired|out of date)\b/,
    ],
    says: [
      "闻一闻，看一看：酸、结块、发霉就倒掉。日期只是大概。鸡蛋放进水里，浮起来的别吃。",
      "Smell it and look at it: sour, lumpy or moldy goes out. The date is only a guide. An egg that floats in water is too old.",
    ],
  },
  {
    cues: [
      /(电话|微信|短信)里?.{0,8}(给|报|说|发).{0,6}(卡号|银行卡|验证码|密码)/,
      /\b(give|giving|tell|read)\b.{0,16}\b(credit card|card number|bank (details|account)|social security|password|code)\b.{0,20}\b(phone|caller|call|text)\b/,
    ],
    says: [
      "是你打过去的、号码是你自己查的，可以给卡号。别人打来的，一个数都别说，先挂，再按卡背面的号码打回去。验证码谁问都不给。",
      "If you called them, on a number you looked up yourself, yes. If they called you, no: hang up, and call the number on the back of your card. Never read out a code that was texted to you.",
    ],
  },
  {
    cues: [
      /(狗|猫).{0,4}(能|可以)(不能)?(吃|喝).{0,6}(葡萄|提子|巧克力|洋葱|大蒜|木糖醇)/,
      /\bcan (dogs?|cats?|my (dog|cat)|puppies) (eat|have)\b.{0,8}\b(grapes?|raisins?|chocolate|onions?|garlic|xylitol|gum|macadamias?)\b/,
    ],
    says: [
      "不能，一点都别给，会伤到命。已经吃了，现在就打给兽医，说清吃了多少、几点吃的。",
      "No, not even a little: it can kill them. If it has happened, call a vet now, and say how much and when.",
    ],
  },
  {
    cues: [
      /(葬礼|追悼会).{0,6}穿(什么|啥)/,
      /\bwhat (should|do|can) (i|we) wear to (a|the|my \w+'s) (funeral|wake|memorial)\b/,
    ],
    says: [
      "深色、素净、坐得住的就行，不必新买。家里人另有讲究，就照家里的。",
      "Something dark and plain that you can sit in. It needn't be new, or black. If the family has asked for something else, go by that.",
    ],
  },
  {
    cues: [/小费.{0,6}(多少|给)/, /\b(how much|do i|should i|do you|what)\b.{0,10}\btip\b/],
    says: [
      "在中国不用给。在美国，餐馆和理发大约两成，搬家的师傅每人二三十美元。",
      "In the USA, about 20 percent for a haircut or a meal, and 20 to 40 dollars for each mover. If you can't, a warm thank-you and a good review help, too.",
    ],
  },
  {
    cues: [
      /(怎么|咋)(打|开)?视频(通话|电话)|视频(怎么|咋)打/,
      /\bhow (do|can) (i|you) (make|start|do) a (video call|facetime|zoom)\b|\bhow (do|can) i (facetime|video call)\b/,
    ],
    says: [
      "打开微信里那个人，点右下角的“+”，选“视频通话”，等对方接。",
      "Open that person in your contacts, tap the little video camera, and wait until they pick up. Hold the phone at eye level.",
    ],
  },
  {
    cues: [/(马蜂|黄蜂|蜂)窝/, /\b(wasps?|hornets?|yellow ?jackets?|bees?)\b.{0,6}\bnest\b|\bbeehive\b/],
    says: [
      "别自己捅，离远一点，门窗关好，找除虫的或者消防来弄。对蜂毒过敏的人先离开。",
      "Don't knock it down yourself. Keep away, shut the windows, and call pest control. If they're honeybees, a beekeeper may come for free.",
    ],
  },
  {
    cues: [
      /(蜱虫|草爬子).{0,10}(怎么|咬|取|拔)/,
      /\b(remove|get|pull|take)\b.{0,10}\ba? ?ticks?\b|\btick bite\b/,
    ],
    says: [
      "用尖头镊子贴着皮肤夹住，慢慢直着往上拔，别拧，别抹油。再用酒精擦一擦。几个星期里起红圈、发烧，去看医生。",
      "Grip it close to the skin with fine tweezers and pull straight up, slowly. No twisting and no oil. Clean the spot. If you get a rash or a fever within a few weeks, see a doctor.",
    ],
  },
  {
    cues: [
      /(怎么(知道|看|判断|分辨)).{0,12}(诈骗|骗子|假的|钓鱼)|(短信|邮件|电话).{0,6}是不是(诈骗|骗)/,
      /\b(how (do|can) i (know|tell)|is (this|it))\b.{0,24}\b(email|text|call|message|website|letter)?\b.{0,8}\b(a )?scam\b/,
    ],
    says: [
      "催你快点、要钱要验证码、叫你别告诉别人，三样有一样就当是骗子。别点里面的链接，自己查号码打回去问。",
      "If it hurries you, wants money or a code, or asks you to tell nobody, treat it as a scam. Don't tap any link. Look up the number yourself and call.",
    ],
  },
  {
    cues: [
      /(给|送)(刚生|坐月子|产妇).{0,10}(做|送|带)(什么|啥)/,
      /\bwhat (should|can|do) i (cook|make|bring)\b.{0,16}\b(just had a baby|new (parents?|mom|mother)|sick|after surgery)\b/,
    ],
    says: [
      "一只手就能吃、热一下就好的：汤、炖菜、饭团。用不着还的盒子装，放下就走。",
      "Something that can be eaten with one hand and warmed up later: soup, a casserole, muffins. Bring it in a box that needn't go back, and don't stay long.",
    ],
  },
  {
    cues: [
      /(狗).{0,8}(老|总|一直|一听见).{0,6}(叫|吠)/,
      /\b(stop|keep|get)\b.{0,8}\b(dog|puppy)\b.{0,8}\b(from |to stop )?bark(ing)?\b/,
    ],
    says: [
      "别喊，它会以为你也在叫。教一个“去窝里”，门铃一响就说，去了给块好吃的。先请人来按十次门铃练一练。",
      "Don't shout. It thinks you're barking, too. Teach it “go to bed” with a treat there, and have a friend ring the bell ten times so that you can practice.",
    ],
  },
  {
    cues: [/口香糖.{0,8}(怎么|弄|去|粘)|粘了口香糖/, /\bgum\b.{0,16}\b(hair|shoe|carpet|clothes|jeans)\b/],
    says: [
      "头发上的，抹点食用油揉一会儿，再慢慢梳下来。衣服上的，先冻硬了再抠。",
      "In hair, rub in some oil or peanut butter, wait a few minutes, and comb it out. On clothes, freeze it first, then scrape it off.",
    ],
  },
  {
    cues: [/鱼.{0,4}睡觉/, /\b(can|do) (fish|fishes|goldfish) sleep\b/],
    says: ["会，睁着眼睛睡，因为它没有眼皮。", "Yes, with their eyes open. Most fish have no eyelids."],
  },
  {
    cues: [/为什么(会|要)?打(哈欠|呵欠)/, /\bwhy do (people|we|i|dogs) yawn\b/],
    says: [
      "还没有人说得准，也许是给脑子降降温。光是读到这两个字，就会想打一个。",
      "Nobody is quite sure. It may cool the brain. And it's catching, even when you only read the word.",
    ],
  },
];
