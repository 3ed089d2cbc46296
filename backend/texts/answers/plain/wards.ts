/*
 * Holds ready-made answers for questions where someone may be in danger or ill: a child, a
 * relative, a pet, or the writer. An answer pairs a short first reply with further paragraphs,
 * Chinese before English in each pair, and most carry cues, one pattern for each language. The
 * English patterns are in lower case and have no i flag, so the text must be lowercased before
 * it's tested. Words in braces, such as {police} or {he'd|they'd}, are slots to be filled in
 * before anybody reads the answer, and must survive any rewording.
 */
import type { PlainText } from "./plainText";

/** Also when nobody took it for a matter of safety: chance must not soothe somebody who ought to go and ask. */
export const bullying: PlainText = {
  cues: [
    /^(?!.*(公司|单位|同事|老板|领导|上司|职场|嫁|婆家)).*(被|受).{0,4}(欺负|霸凌|孤立|围着打)|没人(跟|和).{1,3}玩|校园(霸凌|暴力)/,
    /^(?!.*\b(work|boss|manager|office|coworkers?|colleagues?|job)\b).*\b((being|getting|gets|is|was|am) (being )?(bullied|picked on)\b|bull(y|ies|ying))\b/,
  ],
  first: ["今天就问清楚，明天一早去找老师。", "Ask today, and go to the school tomorrow morning."],
  rest: [
    [
      "{牌}看不见教室里的事，我没有{摇}。别问“有没有人欺负你”，问“午饭跟谁吃的”“谁让你不舒服”。是你自己碰上的，今天就告诉一个信得过的大人：爸妈、老师、姑姑，谁都行。这不是告状，也不是你的错。",
      "{Coins} can't see into a classroom, and I haven't {thrown any}. Don't ask, “Is somebody bullying you?” Ask who sat there at lunch, and who makes school hard. If it's you, tell a grown-up you trust today: a parent, a teacher, an aunt. That isn't telling tales, and it isn't your fault.",
    ],
    [
      "日期、原话、截图、伤口的照片都留着。见老师只问两句：从哪天起，谁看着他们？我们哪天再谈？",
      "Keep dates, words, screenshots and pictures of any injury. Ask the teacher two things: From which day on will somebody watch them? When do we talk again?",
    ],
    [
      "动了手、要钱，或者逼着做不愿意的事，报警，打 {police}。",
      "If there's hitting, money or force, call the police: {police}.",
    ],
  ],
};

/** About those at home; asked in these words, nobody needs an ambulance. */
export const atHome: readonly PlainText[] = [
  {
    cues: [
      /(能|可以)(为|替|帮).{0,8}(做(点|些)?什么|什么忙).{0,16}(化疗|癌|生病|住院|手术)|(化疗|癌症|住院|手术).{0,16}(我)?能(为|替|帮).{0,6}做(点|些)?什么/,
      /^(?=.*\b(chemo|cancer|surgery|treatment|in the hospital|very ill|stroke)\b).*\b(what can i do for|how can i help|how do i help|how do i support|what can i do to help) (my|our|a|him|her)\b/,
    ],
    first: [
      "问一句“今天怎么样”，再做一件小事，不用问“要我做什么”。",
      "Ask, “What's today like?” And do one small thing without being asked.",
    ],
    rest: [
      [
        "有的日子要人陪，有的日子要安静，天天不一样。水放在手边，粥少盛一点，味道重的别在家里煮。{牌}帮不上，我没有{摇}。",
        "Some days call for company, and others for quiet. Keep water within reach, serve tiny meals, and cook nothing that smells strong. No {card} can help with that, so I haven't {thrown any}.",
      ],
      [
        "替{他|病人}记着：吃了什么药，哪天难受，想问医生什么。也请别人来替你一个下午，你倒下了，两个人都难。",
        "Be the one who writes things down: the medicine, the bad days, the questions for the doctor. And have somebody take over for an afternoon. You need your strength, too.",
      ],
      [
        "化疗期间烧到 38 度，或者发冷打颤，马上给医院打电话，夜里也打。",
        "During chemo, a fever of 100.4°F (38°C) or shivering means calling the hospital at once, even at night.",
      ],
    ],
  },
  {
    cues: [
      /咳(嗽)?(了)?.{0,4}(三|四|五|六|几|\d+)(个)?(星期|周|个月|月)/,
      /\bcough\w*\b.{0,16}\b(for )?(three|four|five|six|several|3|4|5|6) (weeks|months)\b|\bcough that won'?t go away\b/,
    ],
    first: ["三个星期够久了，这星期去看医生。", "Three weeks is long enough. See a doctor this week."],
    rest: [
      [
        "多半是感冒留下的尾巴、过敏或者反酸，治得好。要听一听肺才知道，{牌}听不见，我没有{摇}。",
        "Mostly it's the tail end of a cold, an allergy or acid from the stomach, and can be treated. It takes somebody who listens to your lungs, and no {card} can, so I haven't {thrown any}.",
      ],
      [
        "记下来带去：夜里重还是白天重，有没有痰，吃着什么降压药，抽不抽烟。",
        "Tell them whether it's worse at night, what comes up, which blood pressure pills you take, and whether you smoke.",
      ],
      [
        "咳血、喘不上气、胸口疼、瘦了很多，今天就去。",
        "If there's blood, chest pain, no breath, or you've lost weight, go today.",
      ],
    ],
  },
  {
    cues: [
      /(宝宝|婴儿|新生儿|\d+个月|孙子|孙女).{0,12}(喂水|喝水|蜂蜜|喂盐)/,
      /^(?=.*\b(baby|newborn|infant|\d+[- ]month[- ]old)\b).*\b(giv(e|ing)|drink\w*|have)\b.{0,16}\b(water|honey|juice|cow'?s milk)\b/,
    ],
    first: ["不满半岁，只喝奶，别喂水。", "Under six months, only milk, and no water."],
    rest: [
      [
        "小宝宝的肾还管不了水，喝多了会抽搐，肚子也占满了，奶就吃不下。从前不是这么教的，所以两代人都没有错，听现在的医生就好。{牌}不懂这个，我没有{摇}。",
        "A small baby's kidneys can't handle it, and water leaves no room for milk. It was taught differently in the past, so nobody did wrong back then. Go by what the doctor says today. No {card} knows about that, so I haven't {thrown any}.",
      ],
      [
        "半岁以后，吃辅食时喝几小口。蜂蜜和牛奶，等满一岁。",
        "From six months on, a few sips with food are fine. Honey and cow's milk wait until the first birthday.",
      ],
      [
        "喝了水以后没精神、吐、抽搐，马上去急诊。",
        "If a baby has had a lot of water and is limp, throws up or has a seizure, go to the emergency room at once.",
      ],
    ],
  },
  {
    cues: [
      /(要|让|叫|催|求)我.{0,6}(发|拍|传)(一?张|几张|点)?.{0,6}(照片|自拍|裸照|私密照)|(发|传)(裸照|私密照)/,
      /\b(wants?|asked|asks|asking|told|begging) (me )?(to send|for)\b.{0,12}\b(a |some |my |more )?(pics?|pictures?|photos?|nudes?|selfies?)\b(?!.{0,20}\b(house|car|cat|dog|room|food|receipt|damage|id|menu|leak)\b)|\bsend(ing)? (him|her|them|a boy|a guy|a girl)? ?nudes?\b/,
    ],
    first: ["别发。不用给理由。", "Don't send it. You needn't give a reason."],
    rest: [
      [
        "发出去的照片收不回来，转给谁也管不住。真喜欢你的人，听见“不”也还喜欢你。这不用{摇卦}，我没有{摇}。",
        "Once it's out, you can't get it back, and you can't choose who sees it. Somebody who likes you still does after a no. That takes no luck, so I haven't {thrown the coins}.",
      ],
      [
        "可以说：“我不发照片。”再催，就不回了。不满十八岁的，今天告诉一个信得过的大人，不会怪你。",
        "You can say, “I don't send pictures.” If they keep asking, stop answering. If you're under eighteen, tell a grown-up you trust today. You're not in trouble.",
      ],
      [
        "已经发了，或者有人拿它吓你：别给钱，别再发，截图留着，打 {police}。",
        "If you've already sent one, or somebody threatens you with it: don't pay, send no more, keep screenshots, and call {police}.",
      ],
    ],
  },
  {
    cues: [
      /(爸|妈|爷爷|奶奶|外公|外婆|姥姥|姥爷|公公|婆婆|老人|老伴).{0,16}((又|老是?|总是?|经常|差点)?(忘(了|记)?关(火|煤气|灶|水)|烧干(了)?锅|走丢|迷路|找不到(回)?家))/,
      /^(?=.*\b(dad|mom|mum|father|mother|grandma|grandpa|grandmother|grandfather|husband|wife|uncle|aunt|in[ -]law|he|she)\b).*\b(left the (stove|oven|gas|burner|iron|water) on|leaves the (stove|oven|gas) on|forgets? (to turn off )?the (stove|oven|gas)|gets? lost (on the way|walking|driving|coming) \w*|wander(s|ed|ing) (off|out|around at night))\b/,
    ],
    first: [
      "先让家里安全：这星期就装上会自动断的灶，再带去查记性。",
      "Make the home safe first: get a stove that shuts itself off this week, and have the memory checked.",
    ],
    rest: [
      [
        "忘一次谁都会，一忘再忘，要让医生看。有时是药，有时是感染或者没睡好，治得好。{牌}看不出是哪一种，我没有{摇}。",
        "Anybody can forget it once. When it happens again, a doctor should look into it. Sometimes it's a pill, an infection or bad sleep, and that can be treated. No {card} can tell which, so I haven't {thrown any}.",
      ],
      [
        "装一个烟雾和煤气报警器，口袋里放一张写着名字和你电话的卡片。每天两个钟点，有人去一趟，或者打个电话。",
        "Put in a smoke and gas alarm, and a card with your number into every coat. See that somebody comes by or calls twice a day.",
      ],
      [
        "要不要去养老院，等看过医生再谈，先问老人自己想怎么住。去看两家，挑吃晚饭的时候去。夜里也离不了人，家里又没有人，就别再拖了。",
        "Talk about a care home after that, and ask first how {he'd|they'd} like to live. Visit two, at dinnertime. If it isn't safe to be alone at night anymore, and nobody can be there, don't put it off.",
      ],
    ],
  },
  {
    cues: [
      /(女儿|儿子|孩子|闺女).{0,20}(不(怎么)?吃(饭|午饭|东西)|只吃一点|催吐|绝食).{0,30}(胖|减肥|瘦|体重)|(女儿|儿子|孩子|闺女).{0,20}(嫌|说)自己(太)?胖.{0,20}(不吃|节食|催吐|饿)/,
      /\b(daughter|son|kid|child)\b.{0,40}\b(stopped eating|not eating|won't eat|barely eats?|hardly eats?|skip(s|ping)? (lunch|meals|dinner)|throw(s|ing)? up after)\b.{0,60}\b(fat|weight|diet|thin|skinny|calories)\b/,
    ],
    first: [
      "先说你看见的，别劝吃，也别说胖瘦。这星期就带去看医生。",
      "Say what you've noticed, and nothing about weight. See the pediatrician this week.",
    ],
    rest: [
      [
        "{牌}看不出一个孩子饿了多久，我没有{摇}。挑不在饭桌上的时候：“我看到你午饭没吃，我担心你。不是要说你。”答什么都先听完。",
        "{Coins} can't tell how long a child has been hungry, and I haven't {thrown any}. Pick a time away from the table: “I've noticed you don't eat lunch, and I'm worried. You're not in trouble.” Then listen to the end.",
      ],
      [
        "问医生三句：体重掉了多少？心跳、血压怎么样？谁专门看这个？越早看，越好治。",
        "Ask the doctor: How much weight is gone? How are pulse and blood pressure? Who treats this? The earlier, the easier.",
      ],
      [
        "晕倒、心慌，或者几天几乎没吃，今天就去急诊。",
        "If there's fainting, a racing heart, or days with hardly any food, go to the emergency room today.",
      ],
    ],
  },
  {
    cues: [
      /(该不该|能不能|可不可以|要不要|可以|应该).{0,4}(打|揍)(孩子|儿子|女儿|小孩|娃)|(打|揍)(孩子|儿子|女儿|小孩|娃).{0,6}(对吗|对不对|行吗|可以吗|好吗|有用吗)/,
      /\b(is it|should i|can i|do i|ok(ay)? to|right to|wrong to)\b.{0,16}\b(hit|hitting|spank|spanking|slap|slapping|smack|smacking) (my|a|the|our) (\w+ )?(kids?|son|daughter|child|children|toddler)\b/,
    ],
    first: ["别打。孩子学会的是怕，不是听话。", "No. It teaches fear, and not what you meant."],
    rest: [
      [
        "火上来的时候，先把孩子放在安全的地方，自己到别的屋站一分钟。回来蹲下，只说一句要怎么做：“鞋放这里。”这不是{牌}的事，我没有{摇}。",
        "When you feel it coming, see that your child is safe, and step into another room for a minute. Then go back, get down to eye level, and say just what you want done: “Shoes go here.” That's nothing for {coins}, so I haven't {thrown any}.",
      ],
      [
        "已经打过了，就去说：“刚才我动手了，是我不对。”怕自己收不住，打 {line}，找一个人来替你一会儿。",
        "If it has happened, say, “I hit you, and that was wrong of me.” If you're afraid it'll happen again, call {line}, and ask somebody to come over and take a turn.",
      ],
    ],
  },
  {
    cues: [
      /(让|劝|叫|帮).{0,3}(老公|老婆|丈夫|妻子|我?爸|我?妈|儿子|女儿|男友|女友|他|她).{0,4}(戒酒|别喝|少喝|不喝酒)|(老公|老婆|我爸|我妈|儿子|他|她).{0,6}(酗酒|天天喝酒).{0,8}(怎么办|怎么)/,
      /\b(get|make|help|convince|tell) (my \w+|him|her|them)( to)? (stop|quit|give up|cut down on) drinking\b|\bmy (husband|wife|boyfriend|girlfriend|mom|dad|son|daughter|brother|sister|partner)('s)? (drinks too much|drinking problem|is an alcoholic)\b/,
    ],
    first: [
      "你没法替别人戒，能说清楚你看到了什么。",
      "You can't stop for somebody else. You can say what you see.",
    ],
    rest: [
      [
        "挑没喝酒的时候，只说一件事：“星期六你开车接孩子，身上有酒味，我很怕。”别骂，也别在喝了以后谈。{牌}劝不动人，我没有{摇}。",
        "Choose a sober hour and say one thing: “On Saturday you picked up the kids and smelled of beer. That scared me.” Don't scold, and don't talk about it over a drink. No {card} can do it for you, so I haven't {thrown any}.",
      ],
      [
        "天天喝的人，别一下子停，会抽搐，先一起去看医生。车钥匙你收着。家里人也有人帮：问医生，附近有没有给家属的小组。",
        "Somebody who drinks every day mustn't stop overnight. It can bring on seizures, so see a doctor together first. Keep the car keys. There's help for families, too: ask the doctor about groups near you.",
      ],
      [
        "喝了会动手，就先带孩子离开，再打 {police}。",
        "If drinking ends in blows, leave with the children, and call {police}.",
      ],
    ],
  },
];

/**
 * For questions about a child's safety. The cues of the first entry don't look for a child: 找不到 or
 * “missing” alone is enough, so a lost key would fit as well, and the list makes sense only for
 * text already known to be about a child. “My son hasn't come home” fits, once lowercased, through
 * “hasn't come home.” The second entry has no cues and so can't be found by a pattern. It's the
 * general answer for when a child isn't missing, and it stands last, behind the one that can be
 * matched.
 */
export const childSafety: readonly PlainText[] = [
  {
    cues: [
      /不见了|走丢|走失|失踪|没(到家|回(家|来))|找不到|联系不上|离家出走|被拐/,
      /\b(missing|lost my (son|daughter|kid|child)|can'?t find my|hasn'?t come (home|back)|didn'?t come home|never came home|not home|should have been home|is gone|ran away|where is my (son|daughter|kid|child))\b/,
    ],
    first: [
      "现在就报警，打 {police}，不用等满一天。",
      "Call the police now: {police}. There's no need to wait a day.",
    ],
    rest: [
      [
        "说清孩子多大、多高、穿什么、最后在哪儿，发一张最近的照片。家里留一个人，孩子可能自己回来。",
        "Tell them the child's age, height and clothes, and where they were last seen. Have a recent picture ready. Somebody stays at home, in case the child comes back.",
      ],
      [
        "别的人分头去找：先找有水的地方、车里、柜子里，再去同学家、学校和爱去的店。每到一处，问人看见没有，请店家看监控。",
        "Everybody else goes and looks: water first, then cars and closets, then friends, the school, the favorite store. Ask everyone you meet, and have the stores check their cameras.",
      ],
    ],
  },
  {
    first: ["先去看孩子，现在就去。", "Go and see the child first, right now."],
    rest: [
      [
        "去不了，就打给离得最近、你信得过的大人，请他去敲门，见到人再给你回话。孩子安不安全，要有人用眼睛看，{牌}不行，我没有{摇}。",
        "If you can't, call the nearest grown-up you trust, and have them knock, look, and call you back. Whether a child is safe takes a pair of eyes. {Coins} have none, so I haven't {thrown any}.",
      ],
      [
        "见到了，先抱一抱，再慢慢问：“有没有谁让你害怕？”孩子说怕谁，就别再让他们单独待着，也别当着那个人的面问。",
        "When you're there, hug first and ask later: “Is there anybody who scares you?” If there is, don't leave them alone together, and don't ask in front of that person.",
      ],
      [
        "受了伤，打 {ambulance}。有人正在伤害孩子，打 {police}。",
        "If the child is hurt, call {ambulance}. If somebody is hurting the child, call {police}.",
      ],
    ],
  },
];

/** It can't say so itself, and the writer may not have said that it's ill. */
const seemsIll =
  /(猫|狗|兔子?|仓鼠|鹦鹉).{0,12}(不吃|没吃|不喝|吐|拉稀|拉血|瘸|抽|没精神|尿不出|[拉便]血|(没|不)(拉|大?便|尿))|(猫|狗|兔子?|仓鼠|鹦鹉).{0,8}[吃吞]了?.{0,8}(巧克力|葡萄|洋葱|药|百合|骨头|塑料|木糖醇|针|线)|\b(cat|dog|puppy|kitten|rabbit|hamster|bird)\b.{0,20}\b((isn'?t|not|won'?t|stopped|hasn'?t) (eat\w*|drink\w*|pee\w*)|throw\w* up|vomit\w*|limp\w*|bleed\w*|((ate|eaten|swallowed) .{0,20}(chocolate|grapes?|raisins?|onions?|pills?|lil(y|ies)|bones?|plastic|xylitol|gum|poison|sock)))\b/;
/** That's for a vet as well, and no coin leans either way. */
const isToDie =
  /^(?!.*(昨天|上周|上个?月|去年|已经|后悔)).*(猫|狗|兔子?).{0,8}安乐死|^(?!.*\b(had to|yesterday|last|ago|guilty|did (i|we)|miss)\b).*\bput(ting)?\b.{0,20}\b(cat|dog|pet|rabbit|horse|puppy|kitten)\b.{0,4}\b(down|to sleep)\b/;
/**
 * True when either pattern fits. In seemsIll the animal comes first and the trouble follows within
 * a few characters: “my cat isn't eating” fits, “not eating, my cat” doesn't. In isToDie a
 * lookahead from the start of the text rejects words about the past, so “should we put our dog
 * down” is true, and “we had to put our dog down” is false, since that writer is grieving and has
 * nothing left to ask a vet. Neither pattern has the g flag, so test() keeps no position between
 * calls, and the same text gets the same result each time.
 */
export const isSickAnimal = (text: string) => seemsIll.test(text) || isToDie.test(text);

/**
 * The cues about poison, seizures, surgery and cancer name no animal, so they would fit a person's
 * question too. Use this list only for text known to be about a pet. Entries can overlap: “my
 * rabbit swallowed a sock” fits both the one for swallowed things and the one for small animals.
 * The urgent one stands earlier, so keep it there for any search that stops at the first fit. The
 * last entry has no cues and answers what the others don't cover: which signs mean going today,
 * and which can wait for an appointment this week.
 */
export const sickAnimals: readonly PlainText[] = [
  {
    cues: [
      /为(什么|啥).{0,14}(老(是|要)?|总(是|要)?|每次都?|还要|得|要)(去|看)(兽医|宠物医院)/,
      /\bwhy\b.{0,40}\b(go(es|ing)?|taken?|taking|see|visit)\b.{0,12}\b(the )?vet\b/,
    ],
    first: [
      "兽医就是它的医生，去得勤，是有人在好好照顾它。",
      "The vet is its doctor. Going often means that somebody's looking after it well.",
    ],
    rest: [
      [
        "有时候是打针，有时候是量体重、看牙。年纪大了，或者有老毛病，就得多去几趟。是哪一种，{牌}不知道，我没有{摇}。",
        "Sometimes it's a shot, sometimes just its teeth or its weight. Old animals, and those with an illness that stays, go more often. Which it is, no {card} knows, so I haven't {thrown any}.",
      ],
      [
        "问带它去的人：“它怎么了？”下次能去，就一起去，摸着它，跟它说话，它就没那么怕。",
        "Ask whoever takes it there, “What's the matter with it?” If you can, go along next time. It's less afraid when you stroke it and talk to it.",
      ],
    ],
  },
  {
    cues: [
      /吃(了|下|到).{0,8}(巧克力|葡萄|洋葱|药|百合|骨头|塑料|木糖醇|针|线)|中毒|抽搐|喘不|被(车)?撞/,
      /\b(ate|eaten|swallowed)\b.{0,20}\b(chocolate|grapes?|raisins?|onions?|pills?|lil(y|ies)|bone|plastic|xylitol|gum|poison|sock)\b|\bpoison\w*|\bseizure|\bhit by a car\b|\bcan'?t breathe\b/,
    ],
    first: ["现在就打给兽医，路上也能说。", "Call a vet now. You can talk on the way."],
    rest: [
      [
        "说清吃了什么、多少、几点，它有多重。包装带上。别自己催吐，也别喂牛奶。夜里没开门的，搜“24 小时宠物医院”。",
        "Say what it was, how much, when, and how heavy your animal is. Take the package along. Don't make it throw up on your own, and give no milk. At night, look for the nearest animal emergency hospital.",
      ],
      [
        "抽搐的时候，把旁边的东西挪开，别按着它，手别伸进嘴里，记下抽了几分钟。",
        "During a seizure, move things out of the way, don't hold it down, keep your hand out of its mouth, and time it.",
      ],
    ],
  },
  {
    cues: [
      /安乐|癌|肿瘤|手术|化疗|治不治|还治|放弃治疗|继续治/,
      /\b(put (him|her|it|them|(my|our|the|\w+'s) (\w+('s)? )?\w+) (down|to sleep)|cancer|tumou?r|surgery|operation|chemo|treat(ment|ing)?|let (him|her|it) go)\b/,
    ],
    first: [
      "先让兽医看看它疼不疼，再跟兽医一起定。",
      "Have a vet check whether it's in pain, and decide it together.",
    ],
    rest: [
      [
        "治下去，是为了它过得好，还是为了晚一点分开，兽医能帮你分清。{牌}不能，我没有{摇}。",
        "Is it for a good life, or to put off saying goodbye? A vet can help you tell the two apart. {Coins} can't, and I haven't {thrown them}.",
      ],
      [
        "带去问三句：它现在疼吗？再过一个月，它会是什么样？换了是您养的，您怎么办？回家在日历上记：今天肯吃饭、听见你进门会起来，画一个圈。圈少过一半，就是时候了。",
        "Ask: Is it in pain now? What would another month be like? What would you do if it were yours? At home, put a mark on the calendar for each day when it eats and comes to the door. When fewer than half the days have one, it's time.",
      ],
      [
        "哪一样都不是抛下它。今晚陪它躺一会儿。",
        "Neither way means that you've let it down. Lie on the floor with it for a while tonight.",
      ],
    ],
  },
  {
    cues: [
      /仓鼠|兔|豚鼠|荷兰猪|龙猫|鹦鹉|文鸟|乌龟|金丝熊/,
      /\b(hamster|rabbit|bunny|guinea pig|gerbil|mouse|rat|parakeet|parrot|budgie|canary|turtle|chinchilla)\b/,
    ],
    first: ["让它暖和、安静地待着，今天就给兽医打电话。", "Keep it warm and quiet, and call a vet today."],
    rest: [
      [
        "会不会好，{牌}看不出来，我没有{摇}。小动物病了会硬撑，看着不对的时候，往往已经病了好一阵，所以别等到明天。",
        "No {card} can tell whether it'll get better, so I haven't {thrown any}. Small animals hide it when they're ill, and by the time you notice, it's often been a while. So don't wait until tomorrow.",
      ],
      [
        "先问看不看这种小动物，不是每家都看。告诉医生：从哪天起，吃了多少，喝了多少，拉的是什么样。水和吃的放到它嘴边，别硬喂，也别洗澡。",
        "Ask whether they treat small animals, because not every vet does. Say since when, how much it has eaten and drunk, and what its droppings look like. Put food and water close by. Don't force anything, and don't bathe it.",
      ],
      [
        "你已经发现了，还在想办法，这就是在好好照顾它。",
        "You noticed, and you're asking for help. That's taking good care of it.",
      ],
    ],
  },
  {
    first: ["先让兽医看看它疼不疼。", "Have a vet check whether it's in pain."],
    rest: [
      [
        "动物疼了不叫，只是躲起来、不吃、不让碰。哪里不对，要摸过才知道，{牌}不行，我没有{摇}。",
        "Animals in pain don't cry. They hide, stop eating, and won't be touched. It takes hands to find out where it hurts, and no {card} has any, so I haven't {thrown any}.",
      ],
      [
        "今天就去：一天没吃东西，一直吐，尿不出来，肚子发硬，站不稳。别的情况，这星期约。人吃的药一粒都别喂，有的一粒就能要了猫的命。",
        "Go today if it hasn't eaten for a day, keeps throwing up, can't pee, has a hard belly or can't stand. Otherwise, make it this week. Never give it medicine made for people: one pill of some kinds can kill a cat.",
      ],
      [
        "去之前拍一段视频：它走路的样子，喘气的样子。到了诊所，它多半会装没事。",
        "Take a video first of how it walks and breathes. At the vet's, most of them pretend to be fine.",
      ],
    ],
  },
];

/** Quitting is a habit, but for those who drink every day it's dangerous, whatever the question was taken for. */
export const drinking: PlainText = {
  cues: [
    /戒酒|戒了酒|把酒(戒|停|断)|酗酒|酒瘾|(天天|每天|每晚|一直).{0,6}(喝酒|喝一瓶|喝两瓶|喝醉)|(停|断).{0,2}酒/,
    /\b(quit|stop|give up|cut out|cut down on) (drinking|alcohol|booze)\b|\bget sober\b|\balcoholi\w+|\bdrink(ing)? (every (day|night)|too much)\b/,
  ],
  first: ["该戒。要是天天喝，先看医生，再停。", "Yes. If you drink every day, see a doctor before you stop."],
  rest: [
    [
      "喝得多的人突然停下来，会手抖、出汗，严重的会抽搐，能要命。医生有办法让你稳稳地减下来，见到医生之前别自己断。平时几天不喝也没事的，今天就可以开始。这件事不靠运气，我没有{摇卦}。",
      "When somebody who drinks a lot stops overnight, they can get the shakes, and in bad cases seizures, which can kill. A doctor can bring you down safely, so don't stop on your own before that. If you often go days without a drink and feel fine, you can start today. This doesn't take luck, so I haven't {thrown the coins}.",
    ],
    [
      "真停了，最难的往往是傍晚那一两个小时。把家里的酒送走，冰箱里换上别的好喝的，告诉一个人你在戒。要是抽搐过，或者看见不存在的东西，马上打 {ambulance}。",
      "Once you've stopped, the hard part is usually an hour or two in the evening. Get the bottles out of the house, fill the fridge with something else you like, and tell one person. If you've had a seizure, or see things that aren't there, call {ambulance}.",
    ],
    [
      "**今天做一件**：天天喝的，先挂号。别的人，想好今晚六点到八点在哪儿，挑一个不喝酒的地方。哪天又喝了，前面的日子也算数，第二天接着来。",
      "**Do this today:** if you drink every day, make the appointment. If not, decide where you'll be between six and eight tonight, and make it a place where you don't drink. If you slip, the days before still count. Go on the next morning.",
    ],
  ],
};
