import type { Subject } from "./subject";

/** What parents and grandparents of young children ask. */
export const upbringing: readonly Subject[] = [
  {
    name: "child-took-from-shop",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /^(?!.*(开(个|了)?.{0,3}(店|超市)|家长|被我看见)).*(孩子|小孩|儿子|女儿|娃|宝宝).{0,16}(超市|店里|商店|便利店|小卖部|同学家).{0,6}(偷|拿)|(孩子|小孩|儿子|女儿|娃).{0,6}偷(拿|了|东西)/,
      /\bmy (\w+ )?(son|daughter|kid|child|toddler|\d+[- ]year[- ]old)\b.{0,16}\b(stole|took|shoplift\w*|swiped)\b.{0,40}\b(store|shop|candy|toy|from)\b/,
    ],
    how: [
      "带他回去还，你站在旁边，让他自己说一句“对不起”。",
      "Go back together. Stand beside your child, who says “I'm sorry” and hands it over.",
    ],
    means: [
      "小孩子看见想要就拿，还分不清。还一次，比讲十遍都记得牢。",
      "Small children take what they like, and don't know better yet. Bringing it back once teaches more than ten speeches.",
    ],
    watch: [
      "别叫他“小偷”，也别当着一堆人骂。大一点的孩子一拿再拿，先问是不是缺什么、有没有人逼他。",
      "never say “thief,” and don't scold in front of people. If an older child keeps doing it, find out what's missing, or whether somebody's making them.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个还没付钱，不是我们的。我陪你还回去，说完就没事了。”",
        "“We didn't pay for this, so it isn't ours. I'll come with you, and then it's over.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "吃掉了，就让他拿自己的零花钱去付。",
        "if it's been eaten, let your child pay for it out of their own money.",
      ],
    },
  },
  {
    name: "baby-prefers-another",
    matter: "children",
    side: "rest",
    howFirst: true,
    cues: [
      /(宝宝|孩子|娃|女儿|儿子).{0,6}(只|就)(要|跟|亲|认|找|黏).{0,8}(奶奶|外婆|姥姥|爸爸?|妈妈?|保姆|阿姨)/,
      /\bmy (baby|toddler|son|daughter|kid)\b.{0,10}\b(only wants|prefers|always wants)\b.{0,16}\b(dad|daddy|mom|mommy|grandma|nanny|him|her|my (husband|wife))\b/,
    ],
    how: [
      "每天留一样只归你做：洗澡，或者睡前那本书。",
      "Keep one thing a day that's only yours: the bath, or the book at bedtime.",
    ],
    means: [
      "宝宝先找抱得最多的那个人，过几个月又会换。不是不要你。",
      "Babies reach for whoever holds them most, and it changes every few months. It says nothing about you.",
    ],
    watch: [
      "别从人家怀里抢过来。他一哭，大家都难受。",
      "don't pull your child out of somebody's arms. It ends in tears all around.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“妈，晚上洗澡以后都交给我，您早点歇着。”",
        "“Let me do every bath from now on. You put your feet up.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "蹲下来陪着玩十分钟，手机放远一点，玩什么听宝宝的。",
        "get down on the floor for ten minutes, without your phone, and let your child choose the game.",
      ],
    },
  },
  {
    name: "first-phone",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /([一二三四五六七八九十\d]+)岁.{0,8}(能|该|可以|适合|要不要)?.{0,6}(有|给|买|配)(自己的)?(手机|电话手表)|(什么时候|几岁).{0,6}(给|买|有).{0,6}手机/,
      /\b(too young|old enough|right age|ready|what age|how old)\b.{0,24}\b(phone|smartphone|cell ?phone)\b|\b(get|give|buy)\b.{0,16}\b(son|daughter|kid|child|\d+[- ]year[- ]old)\b.{0,12}\b(a|his|her|their) (first |own )?(phone|smartphone|cell ?phone)\b/,
    ],
    how: [
      "先给只能打电话、发短信的，上中学再说智能手机。",
      "Begin with one that only calls and texts. A smartphone can wait until middle school.",
    ],
    means: [
      "孩子要的多半不是手机，是不想一个人没有。跟要好的两三家商量好一起等，就好办了。",
      "It's mostly about not being the only one. If two or three families agree to wait together, it's much easier.",
    ],
    watch: [
      "给之前说好三条：晚上放客厅，大人知道密码，有人吓你、要照片，就来找我，不骂你。",
      "agree on three things first: it sleeps in the living room, you know the code, and if anybody scares them or wants pictures, they come to you and won't be scolded.",
    ],
    yes: {
      when: "week",
      text: [
        "先借旧手机试一个月，只开电话和相机。",
        "lend an old phone for a month, with calls and the camera only.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“现在还不行，上初中那天给你。在那之前，想打电话就用我的。”",
        "“Not yet. You'll get one when you start middle school. Until then, use mine whenever you want to call somebody.”",
      ],
    },
  },
  {
    name: "child-alone",
    matter: "children",
    side: "doing",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃).{0,12}(自己|一个人|独自)(走|上学|上下学|坐车|坐公交|在家|回家)/,
      /\bleav(e|ing) (my|our|the) (\w+ )?(kids?|children|son|daughter|\d+[- ]year[- ]old)\b.{0,8}\b(home )?alone\b|\b(son|daughter|kids?|child|he|she|\d+[- ]year[- ]old)\b.{0,20}\b(walk|bike|ride|go|take the bus|stay|be|come) (\w+ ){0,3}(alone|by (himself|herself|themselves)|on (his|her|their) own)\b/,
    ],
    how: [
      "先一起走三回，再让孩子带你走一回，走对了就能放手。",
      "Go together three times, and then let your child lead. If that goes well, you can let go.",
    ],
    means: [
      "看的不是几岁，是会不会看车、会不会开口找人帮忙。",
      "It's less about the age than about watching for cars and daring to ask somebody for help.",
    ],
    watch: [
      "先问问当地有没有年龄的规定。有大马路要过、天黑才到家，就再等等。",
      "some places have rules about the age, so ask the school. If there's a big road to cross, or it's dark, wait a while.",
    ],
    yes: {
      when: "week",
      text: [
        "认好路上两个能求助的地方，记住你的电话号码，到了发一声。",
        "choose two places on the way where help can be found, practice your phone number, and agree on a call on arrival.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找个同路的孩子结伴，或者你隔着二十步跟在后面。",
        "find another child who goes the same way, or follow twenty steps behind for a week.",
      ],
    },
  },
  {
    name: "child-bites",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃|宝宝).{0,8}(咬|打|推)(人|别的|小朋友|同学|其他)/,
      /\b(son|daughter|kid|child|toddler|\d+[- ]year[- ]old|he|she)\b.{0,8}\b(bites|hits|pushes|bit|keeps (biting|hitting|pushing)|is (biting|hitting))\b.{0,12}\b(other|kids|children|people|his|her|classmates|everyone)\b/,
    ],
    how: [
      "蹲下来说一句：“不能咬，会疼。”然后先去看被咬的孩子。",
      "Get down and say, “No biting. It hurts.” Then look after the other child first.",
    ],
    means: [
      "小孩子动手，多半是话不够用，或者累了、饿了、太挤了。过了三岁，大都会少。",
      "Small children do it when they run out of words, or when they're tired, hungry or crowded. After three it mostly fades.",
    ],
    watch: [
      "别咬回去，也别打，那是在教。天天有，或者四岁以后还这样，问问老师和医生。",
      "never bite or hit back, because that teaches it. If it happens daily, or goes on after four, ask the teacher and the doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "记三天：几点，跟谁，之前发生了什么。下次在那之前先把孩子抱开。",
        "write down for three days when it happens and what came before. Next time, step in just ahead of it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "教一句能用的话：“我还没玩完。”在家里轮流演。",
        "practice words that work instead, such as “I'm still using that.” Take turns playing it at home.",
      ],
    },
  },
  {
    name: "diary",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(看|翻|偷看)(了)?.{0,4}(孩子|儿子|女儿|娃|闺女).{0,4}(日记|聊天|手机)/,
      /\b(read|look (in|at|into)|open|check|go through)\b.{0,8}\b(my )?(son|daughter|kid|child|teen(ager)?)'?s (diary|journal|texts|messages|room|backpack)\b/,
    ],
    how: ["别看，除非你怕孩子有危险。", "Don't, unless you're afraid that your child is in danger."],
    means: [
      "看了一次，孩子知道了，往后要紧的话就不写、也不说了。",
      "If it's ever found out, the important things won't be written down again, or told.",
    ],
    watch: [
      "有伤口、说不想活、跟陌生的大人见面，就看，也要直接问，今天就找人帮忙。",
      "wounds, talk of dying, or a strange grown-up online are reasons to look, to ask straight out, and to get help today.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我没看你的日记。你这几天不太说话，我有点担心，想聊的时候我都在。”",
        "“I haven't read your diary, and I won't. You've been quiet, and I'm worried. I'm here whenever you want to talk.”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "一起做件事，别面对面：洗碗，开车，遛狗。十分钟不问成绩。",
        "do something side by side, such as dishes or walking the dog, and ask nothing about school.",
      ],
    },
  },
  {
    name: "allowance",
    matter: "children",
    side: "doing",
    howFirst: true,
    cues: [
      /零花钱.{0,10}(多少|几块|给|该不该|要不要)|(给|一(个月|星期|周)).{0,8}零花钱/,
      /\b(how much|should|when)\b.{0,24}\b(allowance|pocket money)\b|\ballowance for\b/,
    ],
    how: [
      "一星期给一次，够买一样小东西，还能剩一点。",
      "Once a week, enough for something small with a little left over. Many families give about a dollar for each year of age.",
    ],
    means: [
      "数目不要紧，准时要紧。花光了就等下星期，这一课现在学最便宜。",
      "The sum matters less than giving it on time. If it's gone by Tuesday, waiting for Saturday is a cheap lesson.",
    ],
    watch: [
      "别拿它换成绩，也别一生气就扣。家里本来该做的事，不用给钱。",
      "don't pay for grades, and don't take it away when you're angry. What everybody does at home needs no pay.",
    ],
    yes: {
      when: "week",
      text: [
        "给三个罐子：花的，存的，送人的。第一个月一起分。",
        "get three jars: to spend, to save, to give. Sort it together for the first month.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先从一件事开始：让孩子拿着十块钱，自己去买一次早饭。",
        "begin with a single errand: hand over some money and let your child pay and count the change.",
      ],
    },
  },
  {
    name: "child-looks",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|闺女|[一二三四五六七八九十\d]+岁).{0,10}(想|要|能不能).{0,6}(化妆|打耳洞|染发|染头|纹身|美甲|烫头)/,
      /\b(son|daughter|kid|teen\w*) (got|came home with|has) (a|an|his|her) (\w+ )?(tattoo|piercing|nose ring|buzz cut|mohawk)\b|\b(son|daughter|kid|child|teen(ager)?|\d+[- ]year[- ]old)\b.{0,20}\b(wants?|get|wear|let|have|dye|pierce)\b.{0,16}\b(makeup|make-up|piercings?|pierced|tattoo|hair (dyed|colored)|dye|nails|bleach)\b/,
    ],
    how: [
      "洗得掉、长得回来的，可以。去不掉的，等满十八岁。",
      "What washes off or grows back is fine. What stays for good can wait until eighteen.",
    ],
    means: [
      "这个年纪，头发和脸是自己说了算的第一块地方。你让一步小的，大的就好商量。",
      "At that age, hair and face are the first things of one's own. Give way on the small ones, and the big ones are easier to discuss.",
    ],
    watch: [
      "打洞找正规的店，针要当面拆。要是总嫌自己丑、不敢见人，那就不是打扮的事，坐下来问问。",
      "for piercings, go to a proper studio with new needles. If it's more about hating how they look, sit down and talk about that.",
    ],
    yes: {
      when: "week",
      text: [
        "一起去买一样，挑好的，在家里先试一个周末。",
        "go and choose one thing together, and try it at home for a weekend.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这个要等等。我们说好一个日子，到那天你还想要，我陪你去。”",
        "“Not yet. Let's set a date. If you still want it then, I'll go with you.”",
      ],
    },
  },
  {
    name: "baby-cries",
    matter: "children",
    side: "rest",
    howFirst: true,
    cues: [
      /(宝宝|孩子|娃|婴儿).{0,10}(不(肯)?睡|夜醒|闹觉|哭).{0,16}(让.{0,3}哭|抱|哄|睡眠训练|怎么办)|哭声免疫/,
      /\b(let (him|her|the baby|them|it) cry|cry it out|sleep train\w*)\b|\bbaby\b.{0,16}\b(won'?t|doesn'?t|not) sleep(ing)?\b/,
    ],
    how: [
      "不满半岁，哭了就去。大一点的，先等两三分钟，再进去拍一拍。",
      "Under six months, go every time. Later, wait two or three minutes, and then go in and pat.",
    ],
    means: [
      "有的孩子一觉到天亮，有的一岁多还醒，不是你哪里没做好。",
      "Some sleep through early, and some still wake up at one. It doesn't mean that you're doing anything wrong.",
    ],
    watch: [
      "仰着睡，床上别放枕头和玩偶。哭得跟平时不一样、发烧、不吃奶，马上问医生。",
      "on the back, with no pillow or toys in the crib. If the crying sounds different, or there's a fever or no appetite, call the doctor at once.",
    ],
    yes: {
      when: "tonight",
      text: [
        "两个人分班，一个管前半夜，一个管后半夜，没轮到的戴耳塞。",
        "split the night in two. Whoever's off wears earplugs.",
      ],
    },
    no: {
      when: "today",
      text: [
        "实在撑不住，就把宝宝放进小床，关上门出来站五分钟，再打电话叫个人来。",
        "if you're at the end of your rope, lay the baby in the crib, step out for five minutes, and call somebody to come over.",
      ],
    },
  },
  {
    name: "kept-from-grandchildren",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(儿媳|媳妇|女婿|儿子|女儿).{0,6}不(让|给|许)(我|我们).{0,4}(见|看|带|抱).{0,4}(孙子|孙女|外孙|孩子)/,
      /\b(won'?t|doesn'?t|don'?t|never|refuses? to) (let|allow) (me|us)\b.{0,16}\b(see|visit|hold|meet)?\b.{0,10}\b(grand(kids|children|son|daughter|baby))\b|\b(keeps|keeping) (my |our |the )?grand\w+ (away )?from (me|us)\b/,
    ],
    how: [
      "给两个人一起写一行：“我想他们了。我能做点什么，让你们放心？”",
      "Write one line to both parents: “I miss them. What could I do differently?”",
    ],
    means: [
      "多半有一件事惹着了{他|对方}，你未必知道。肯听完、不解释，门常常就开一条缝。",
      "There's often one thing that hurt, and you may not know which. Listen to it without explaining, and the door may open a little.",
    ],
    watch: [
      "别通过孩子传话，也别在亲戚里评理。真的谈不拢，再问问当地的法律援助。",
      "don't send messages through the children, and don't bring in the relatives. If nothing helps, legal aid can tell you what rights grandparents have where you live.",
    ],
    yes: {
      when: "week",
      text: [
        "提一次短的：一个钟头，在他们家，他们也在。",
        "suggest something short: an hour, at their place, with them there.",
      ],
    },
    no: {
      when: "week",
      text: [
        "每个月寄一张明信片给孩子，只说开心的小事。留着底，将来看得到。",
        "send the children a postcard every month, with something cheerful on it. Keep copies.",
      ],
    },
  },
  {
    name: "who-babysits",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(让|给|放心让?).{0,10}(爷爷|奶奶|外婆|外公|公婆|婆婆|爸妈|妹妹|姐姐|邻居|保姆|阿姨).{0,4}(带|看|照看)(一?晚|几天|孩子|娃|宝宝)/,
      /\b(let|have|ask|trust)\b.{0,24}\b(babysit|watch (the|my|our) (kids?|baby|son|daughter|children)|look after (the|my|our) (kids?|baby|son|daughter|children))\b/,
    ],
    how: [
      "可以，前提是你最在意的三条，{他|对方}肯照做。",
      "Yes, if they'll keep to the three things that matter most to you.",
    ],
    means: [
      "别的都可以由着他们：几点吃饭，看什么动画片。孩子分得清两家的规矩。",
      "Leave the rest to them, such as dinner and cartoons. Children can tell one home's rules from another's.",
    ],
    watch: [
      "这几条没得商量：不在孩子身边抽烟喝酒，宝宝仰着睡，坐车系好，药和水边看牢。做不到，就请他们来你家，你也在。",
      "no smoke and no drink around the child, babies sleep on their backs, car seats always, pills and pools out of reach. If that can't be promised, have them visit while you're there.",
    ],
    yes: {
      when: "week",
      text: [
        "先试两个钟头，你在附近。回来别考问，看孩子高不高兴。",
        "begin with two hours while you're nearby. Don't question anybody afterward. See whether your child is happy.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“孩子咳嗽，医生说一点烟味都不行。你们来我们家陪他玩，好吗？”",
        "“The doctor says no smoke at all. Would you come and play at our place instead?”",
      ],
    },
  },
  {
    name: "fly-with-baby",
    matter: "travel",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(宝宝|婴儿|孩子|娃|\d+个月).{0,12}(坐飞机|飞|坐高铁|长途)|(坐飞机|坐高铁|长途).{0,10}(宝宝|婴儿|\d+个月)/,
      /\b(fly|flying|flight|plane|long drive|road trip)\b.{0,16}\b(with )?(a|an|our|my|the)? ?(\w+ )?(baby|newborn|infant|toddler|\d+[- ]month[- ]old)\b/,
    ],
    how: [
      "身体好、足了月的宝宝多半可以，先问一声儿科医生。",
      "A healthy baby mostly can. Ask the pediatrician first, above all in the first weeks.",
    ],
    means: [
      "起飞和下降的时候喂奶，耳朵就不疼。哭一会儿，旁边的人过两个钟头就忘了。",
      "Feed at takeoff and landing, and the ears won't hurt. If there's crying, everybody will have forgotten it two hours later.",
    ],
    watch: [
      "感冒、耳朵发炎、刚发过烧，就改天。",
      "with a cold, an ear infection or a fever, go another day.",
    ],
    yes: {
      when: "week",
      text: [
        "订在平时睡觉的钟点，随身带两套衣服，大人也带一件。",
        "book it for nap time, and pack two changes of clothes, and a shirt for yourself.",
      ],
    },
    no: {
      when: "week",
      text: [
        "能等就等到满三个月，或者请那边的人来看你们。",
        "if it can wait, wait until three months, or have them come to you.",
      ],
    },
  },
  {
    name: "imaginary-friend",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [/(想象|看不见|假想)的?(朋友|伙伴|小伙伴)/, /\bimaginary (friend|friends|playmate)\b.*/],
    how: ["陪着玩，添副碗筷也行。", "Yes, play along. An extra plate at dinner does no harm."],
    means: [
      "三到六岁很常见。孩子知道是假的，用它练说话、练胆子。",
      "It's common between three and six. Children know that it's pretend, and practice talking and being brave.",
    ],
    watch: [
      "“是它打碎的”，就说：“那你们俩一起收拾。”要是那个朋友老叫孩子做可怕的事，去问问医生。",
      "to “he broke it,” say, “Then the two of you clean it up.” If the friend keeps telling your child to do frightening things, ask a doctor.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“它今天想坐哪儿？”", "“Where would your friend like to sit?”"],
    },
    no: {
      when: "today",
      text: [
        "不想演，也别拆穿，听着就好。",
        "if you don't feel like pretending, just listen, and don't correct it.",
      ],
    },
  },
  {
    name: "take-in-young-relative",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(侄子|侄女|外甥|外甥女|亲戚家?的?孩子|表弟|表妹).{0,12}(住|接|来我家|待).{0,10}(暑假|一阵|几个月|惹事|不听话)?/,
      /\btake in (my |a |our )?(\w+ )?(nephew|niece|cousin|grandson|granddaughter|teen\w*|godson|goddaughter)\b|\b(nephew|niece|cousin|godson)\b.{0,16}\b(stay|live|come) with (me|us)\b/,
    ],
    how: [
      "可以，先定好到哪天、谁出钱、三条规矩。",
      "Yes, with an end date, an agreement about money, and three house rules.",
    ],
    means: [
      "惹过事的孩子，在亲戚家常常不一样：没人拿旧账看他。给他一件要紧的活，比训他管用。",
      "Somebody who's been in trouble is often different where nobody knows the old stories. A real job in the house does more than a lecture.",
    ],
    watch: [
      "先单独问他自己想不想来。家里有小孩的，问清惹的是什么事。药和钱收好。",
      "ask him first, alone, whether he wants to come. If you have small children, find out exactly what the trouble was.",
    ],
    yes: {
      when: "week",
      text: [
        "先来过一个周末，走的时候两边都问一句：“再来吗？”",
        "begin with one weekend, and afterward ask both sides, “Again?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "住不下，就包一样：每星期六他来，跟你干半天活，吃顿饭。",
        "if it's too much, give him every Saturday: half a day of work together, and a good meal.",
      ],
    },
  },
  {
    name: "baby-pictures",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(发|晒|传).{0,6}(宝宝|孩子|孙子|孙女|娃).{0,6}(照片|视频)|(宝宝|孩子|孙子|孙女|娃)的?(照片|视频).{0,8}(发|晒|传)/,
      /\b(post\w*|shar\w+|put(s|ting)?|upload\w*)\b.{0,12}\b(pictures?|photos?|videos?|pics)\b.{0,10}\b(of )?(the|my|our|her|his|their)? ?(\w+ )?(baby|kids?|son|daughter|grand\w+|child|children|newborn)\b/,
    ],
    how: [
      "可以说。爸妈说了算，别的人都可以问一句。",
      "You may say so. The parents decide, and anybody in the family may ask.",
    ],
    means: [
      "多数人只是高兴，没想过谁都能存下来。换个只有家里人的群，就两边都好。",
      "Most people are just proud, and don't think of who can save it. A family album that only you can see makes everybody happy.",
    ],
    watch: [
      "洗澡的、光着身子的、看得出学校和家在哪儿的，都请删掉。",
      "bath pictures, and any that show the school or the street, should come down.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“照片真可爱，我想存着。公开的地方我有点担心，发家里群好不好？”",
        "“I love these. I'm a bit worried about them being public. Could we share them in a family album?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "她不听，就别在下面评论。把你喜欢的印出来，放在家里看。",
        "if it goes on, don't argue in the comments. Print the ones you love, and keep them at home.",
      ],
    },
  },
  {
    name: "track-child",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(给|在)?(孩子|儿子|女儿|娃).{0,8}(定位|跟踪|监控|查看位置)|(定位|监控).{0,4}(孩子|儿子|女儿|娃)/,
      /\b(track|tracking|monitor|spy on|location)\b.{0,16}\b(son|daughter|kids?|child|teen\w*|year[- ]old)('s|s)?\b/,
    ],
    how: [
      "可以开定位，前提是孩子知道，你也让他看你的。",
      "Yes, if your child knows about it and can see where you are, too.",
    ],
    means: [
      "偷偷装的，早晚会被发现，以后真有事就不跟你说了。说开了的，多半还觉得踏实。",
      "Done in secret, it comes out, and after that you won't be told anything. Done openly, many even like it.",
    ],
    watch: [
      "只在没按时到家的时候看，别一天查十遍。怕孩子有危险，就直接问，别只盯着地图。",
      "look when somebody's late, and not ten times a day. If you fear for your child, ask straight out. A map doesn't tell you why.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我们三个都开着，谁晚了谁看一眼。你满十八岁，就由你关。”",
        "“All of us turn it on, and we only look when somebody's late. When you're eighteen, you can switch it off.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先试不开：到了发一个字，晚二十分钟以上打电话。",
        "try it without first: one word on arrival, and a call if it's twenty minutes late.",
      ],
    },
  },
  {
    name: "empty-nest",
    matter: "self",
    side: "doing",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿)(们)?(都)?(上大学|离家|走|搬出去|不在家)(了|以后|后).{0,20}(空|不知道|干什么|做什么|晚上|冷清|不习惯)/,
      /\b(kids|children|son|daughter|youngest)\b.{0,10}\b(are|is|has|have) (gone|left|moved out|off to college|out of the house)\b|\bempty[- ]?nest\w*/,
    ],
    how: [
      "先把星期二晚上填上：一件有人等你的事。",
      "Fill one evening first, Tuesday, with something where people expect you.",
    ],
    means: [
      "二十年来，晚上几点做什么都是他们定的。静下来发慌很正常，要过几个月才觉得宽敞。",
      "For twenty years, they decided what happened at six o'clock. The quiet feels wrong at first, and after some months it begins to feel like room.",
    ],
    watch: [
      "别一天打三个电话去填。整天提不起劲，过了一个月还这样，去看医生。",
      "don't fill it with three calls a day. If nothing's any fun for weeks, see a doctor.",
    ],
    yes: {
      when: "today",
      text: [
        "想一件他们出生以前你爱做的事，这星期做一回，做得不好也算。",
        "think of something you loved before they were born, and do it once this week, however badly.",
      ],
    },
    no: {
      when: "week",
      text: [
        "跟另一半或者朋友定一个晚上，轮流挑去处。",
        "fix one evening with your partner or a friend, and take turns choosing where to go.",
      ],
    },
  },
  {
    name: "move-and-school",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(学期|学年|暑假|期末).{0,6}(前|后|结束).{0,8}搬家|搬家.{0,16}(学期|转学|开学)/,
      /\b(move|moving)\b.{0,20}\b(before|after|during|mid|middle of)\b.{0,10}\b(school|semester|term)\b/,
    ],
    how: ["能等就等到学年结束，暑假里搬。", "If it can wait, after the school year, early in the summer."],
    means: [
      "有始有终，能好好道别；到了那边，开学时大家都在认人，不止他一个是新来的。",
      "It leaves time to say goodbye. And in the fall everybody's finding their seat, not only the new one.",
    ],
    watch: [
      "新学校的报名截止日和转学材料，现在就问。",
      "ask the new school now about its deadline and which papers it needs.",
    ],
    yes: {
      when: "week",
      text: [
        "带孩子去看一次新学校和附近的操场，照几张相。",
        "go and see the new school and the nearest playground together, and take pictures.",
      ],
    },
    no: {
      when: "week",
      text: [
        "非得中途搬，就挑假期后的第一个星期一，请老师先安排一个同伴。",
        "if it has to be in the middle, start on the first Monday after a break, and ask for a classmate to show the way.",
      ],
    },
  },
  {
    name: "child-at-funeral",
    matter: "grief",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(孩子|儿子|女儿|娃|[一二三四五六七八九\d]岁).{0,10}(参加|去|带去|要不要去).{0,10}(葬礼|追悼会|灵堂|告别|扫墓)/,
      /\b(son|daughter|kids?|child|children|\d+[- ]year[- ]old|he's \d|she's \d)\b.{0,20}\b(go|come|take|attend|bring)\b.{0,12}\b(funeral|wake|viewing|memorial|burial)\b|\b(take|bring|make)\b.{0,16}\b(kids?|son|daughter|child)\b.{0,20}\bfuneral\b/,
    ],
    how: [
      "问孩子想不想去，先把会看见什么讲一遍。去和不去都对。",
      "Tell your child what there'll be to see, and then ask. Both answers are right.",
    ],
    means: [
      "孩子不怕葬礼，怕的是没人解释。能放一朵花、画一张画，就不只是看着大人哭。",
      "Children aren't harmed by a funeral. What frightens them is what nobody explains. A flower or a drawing to lay down gives them something to do.",
    ],
    watch: [
      "别说“睡着了”。找一个不太难过的大人陪着，孩子想出去就出去。",
      "don't say “asleep.” Have a grown-up along who can leave with the child at any moment.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“奶奶的身体不动了，不会再醒。那里会有花，有人唱歌，有人哭。你想去，我牵着你。”",
        "“Grandma's body has stopped working. There'll be flowers and music, and some people will cry. If you come, I'll hold your hand.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "没去的，另挑一天单独去看一次，带上那张画。",
        "if it's a no, go to the grave together on another day, with that drawing.",
      ],
    },
  },
  {
    name: "teacher-dislikes-child",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃).{0,3}被(老师|班主任).{0,6}(点名|批评|骂|罚)|(老师|班主任).{0,10}(点名|当众|批评|骂|数落).{0,6}(孩子|儿子|女儿|娃|他|她)|老师.{0,8}(不喜欢|针对|看不上|偏心|讨厌).{0,6}(孩子|儿子|女儿|娃|他|她)?/,
      /\bteacher\b.{0,16}\b(doesn'?t like|hates|picks on|is mean to|has it in for|unfair to)\b.{0,10}\b(him|her|my|our)\b/,
    ],
    how: [
      "去谈，先问：“他在课上是什么样？您需要我在家做点什么？”",
      "Go and talk to the teacher. Begin with, “How is my child in class, and how can I help from home?”",
    ],
    means: [
      "带着问题去，多半能成一伙；带着罪状去，老师只会替自己辩。",
      "If you come with a question, you'll be on the same side within ten minutes. If you come with a list, you won't.",
    ],
    watch: [
      "当众羞辱、动手、不让上厕所，写下日期和原话，去找校长。",
      "shaming in front of the class, hitting, or being kept from the bathroom: write down dates and words, and go to the principal.",
    ],
    yes: {
      when: "today",
      text: [
        "先问孩子一件具体的事：“今天老师说了哪句话，你不舒服？”",
        "ask your child for one thing that was said, and when. “She hates me” isn't enough to go on.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先看两个星期，记下好的那几天，也带去说。",
        "watch it for two weeks, and note the good days, too. Take them along.",
      ],
    },
  },
  {
    name: "tantrum",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃|宝宝).{0,10}(在(超市|商场|外面|路上|地上)).{0,6}(哭闹|打滚|撒泼|发脾气)|(撒泼|打滚|发脾气|哭闹).{0,10}(怎么办|怎么管)/,
      /\b(tantrums?|meltdowns?|throws? (a )?fits?|screams? in (the )?(store|public|supermarket))\b/,
    ],
    how: [
      "蹲下来，说一句：“你很想要，今天不买。”然后等，不讲理。",
      "Get down and say, “You really wanted it, and we're not buying it today.” Then wait, without explaining.",
    ],
    means: [
      "那会儿孩子听不进话，抱着或者坐在旁边，几分钟就过去。旁边的人多半也当过爸妈。",
      "Nobody can listen in the middle of it. Sit close, and it's over in a few minutes. Most people who stare have been there, too.",
    ],
    watch: [
      "哭了就买，下回哭得更响。会撞头、憋气，或者天天好几次，问问儿科医生。",
      "buy it now, and the next one will be louder. If there's head-banging or breath-holding, or it happens many times a day, ask the pediatrician.",
    ],
    yes: {
      when: "first",
      text: [
        "进店之前说好：“今天买三样，你来拿香蕉。”吃饱睡够了再去。",
        "say it before you go in: “Three things today, and you carry the bananas.” Go after a nap and a snack.",
      ],
    },
    no: {
      when: "today",
      text: [
        "实在收不住，就放下篮子，抱到外面去。菜明天还在。",
        "if it won't end, leave the cart and carry your child outside. The groceries will be there tomorrow.",
      ],
    },
  },
  {
    name: "parents-disagree",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|他|她|爸|妈|孩子他?(爸|妈)).{0,16}(太(严|松|宠|惯)|管得太|教育.{0,4}(不一样|不一致|分歧|吵))|(教育|管)(孩子|娃).{0,8}(分歧|吵|不一致|意见)/,
      /\b(disagree|argue|fight|can'?t agree|don'?t agree)\b.{0,16}\b(about|on|over)\b.{0,16}\b(kids?|children|parenting|strict|discipline|bedtime|screen time|raising)\b|\b(husband|wife|he|she|partner) is too (strict|soft|easy|harsh) (on|with)\b/,
    ],
    how: [
      "定三条两个人都守的，别的谁在场谁说了算。",
      "Agree on three rules that you both keep. For the rest, whoever's there decides.",
    ],
    means: [
      "孩子受得了一个严一个松，受不了当着他的面改口。",
      "Children can live with one strict parent and one soft one. What confuses them is when one takes back what the other has said.",
    ],
    watch: [
      "别当着孩子争，也别拿孩子来投票。有人动手，就不是严不严的事了。",
      "not in front of the children, and don't have them vote. If there's hitting, it's no longer about being strict.",
    ],
    yes: {
      when: "week",
      text: [
        "等孩子睡了，各说一件自己小时候最怕的、最感激的。多半就明白{他|对方}为什么这样。",
        "when they're asleep, each of you tells what you feared as a child and what you were grateful for. It explains a lot.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: ["“今天照你说的来，我们晚上再商量。”", "“We'll do it your way now, and talk about it tonight.”"],
    },
  },
  {
    name: "sex-talk",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(怎么|要不要|该不该).{0,6}(跟|和|给|对)(孩子|儿子|女儿|娃).{0,8}(性教育|讲性|谈性|避孕|月经|遗精)/,
      /\b(talk|talking|speak|tell|explain)\b.{0,12}\b(my |our )?(teen\w*|son|daughter|kids?|children|\d+[- ]year[- ]old)\b.{0,10}\b(about )?(sex|puberty|periods?|birth control|condoms?|porn)\b/,
    ],
    how: ["在车上说，五分钟，别一次讲完。", "In the car, for five minutes, and not all at once."],
    means: [
      "不用互相看着，谁都好受。你开过一次口，孩子以后就知道可以来问你。",
      "Nobody has to look at anybody, which helps. Once you've begun, they know that they can ask you.",
    ],
    watch: [
      "别等出了事才说。讲清三样：不愿意就可以说不，怎么保护自己，网上那些是演的。",
      "don't wait until something has happened. Three things have to be said: no means no, how to stay safe, and that what's online is acting.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这话我说着也有点别扭，可我想让你从我这儿听到。你班上都怎么讲的？”",
        "“This is a bit awkward for me, too, and I'd like you to hear it from me. What do they say about it at school?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "开不了口，就放一本给这个年纪看的书在桌上，说一声“看完有话问我”。",
        "if you can't, leave a good book for that age on the table, and say, “Ask me anything.”",
      ],
    },
  },
  {
    name: "far-grandchildren",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(孙子|孙女|外孙|孙辈).{0,12}(在外地|离得远|国外|远).{0,12}(亲近|联系|亲|感情|忘)?|(怎么).{0,6}(跟|和)(孙子|孙女|外孙).{0,6}(亲|联系)/,
      /\b(close|closer|connect\w*|in touch|bond)\b.{0,12}\b(to|with) my grand(kids|children|son|daughter)\b|\bgrand(kids|children|son|daughter)\b.{0,20}\b(far away|live far|other side|overseas|another state|barely know me)\b/,
    ],
    how: [
      "定一件只有你们做的小事，每星期同一个钟点：视频里念一章故事。",
      "Have one small thing that's only yours, at the same hour each week, such as a chapter read over video.",
    ],
    means: [
      "小孩记得住的是常来的人，不是送大礼的人。五分钟也行，天天都在就好。",
      "Children remember who keeps turning up, and not who sent the biggest box. Five minutes will do.",
    ],
    watch: [
      "别一上来就问成绩。孩子跑开了，就跟镜头挥挥手，下回再来。",
      "don't begin with school. If they run off in the middle, wave, and try again next week.",
    ],
    yes: {
      when: "today",
      text: [
        "寄一张明信片，画个小谜语，答案下回电话里说。",
        "mail a postcard with a riddle on it. The answer comes with the next call.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问他爸妈：这阵子他迷什么？恐龙、挖土机，你也去弄懂一样。",
        "ask the parents what it is right now, dinosaurs or diggers, and learn something about it.",
      ],
    },
  },
  {
    name: "keep-from-parent",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(别|不要|不让我)(告诉|跟)(他|她)?(爸|妈|爸爸|妈妈|老公|老婆)(说)?|(让|叫|求)我.{0,4}(瞒着|保密).{0,6}(爸|妈)/,
      /\b(wants me to|asked me to|begged me|made me promise|told me) (to )?(not|never) (to )?tell\b.{0,10}\b(his|her|my|the) (dad|father|mom|mother|husband|wife|parents)\b|\b(not|don'?t) tell (his|her) (dad|father|mom|mother)\b/,
    ],
    how: ["不替他瞒，陪他去说。", "Don't keep the secret. Go along when it's told."],
    means: [
      "你瞒了这回，另一个早晚会知道，到时候两个人都不信你。孩子怕的是发火，你可以先去降降温。",
      "It comes out, and then neither of them trusts you. Your child is afraid of the first five minutes, and with those you can help.",
    ],
    watch: [
      "要是{他|对方}真会动手，就先顾孩子，别急着坦白，找人帮忙。",
      "if there's reason to fear blows, your child's safety comes first. Get help before anything's told.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我不会替你说，也不会替你瞒。今天晚饭后，我坐你旁边，你来说。”",
        "“I won't tell for you, and I won't hide it. After dinner you say it, and I'll sit next to you.”",
      ],
    },
    no: {
      when: "first",
      text: [
        "先把善后想好：修要多少钱，他出多少、怎么出。带着办法去，火小一半。",
        "work out the mending first: what it costs, and your child's share. It's easier to tell with a plan.",
      ],
    },
  },
  {
    name: "family-dinner",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(一家人|全家|孩子们?).{0,8}(一起吃(顿)?饭|坐下来吃|同桌吃)/,
      /\b(eat|have|sit down (to|for)|get)\b.{0,16}\b(dinner|supper|meals?) (together|as a family)\b|\bfamily dinners?\b/,
    ],
    how: [
      "从一星期一顿开始，定在人最齐的那天，早饭也算。",
      "Begin with one meal a week, on the day when most are home. Breakfast counts.",
    ],
    means: [
      "天天都要，三天就散了。一星期一顿、有人爱吃的菜，会自己长出第二顿。",
      "Every night lasts three days. One good meal a week tends to grow a second one.",
    ],
    watch: [
      "饭桌上不审成绩，大人的手机也收起来。",
      "no questions about grades, and no phones, yours included.",
    ],
    yes: {
      when: "today",
      text: [
        "让每个人轮流点菜，点的人帮忙做。",
        "let them take turns choosing the menu. Whoever chooses helps cook.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "凑不齐就先两个人坐下，香味会把别人叫来。",
        "if they won't come, sit down with whoever's there. The smell brings the rest.",
      ],
    },
  },
  {
    name: "picky-eater",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃).{0,6}(挑食|不吃(菜|青菜|蔬菜|饭)|偏食)/,
      /\b(picky|fussy) eater\b|\b(son|daughter|kids?|toddler|child)\b.{0,12}\b(won'?t|only|refuses? to|doesn'?t) eats?\b/,
    ],
    how: [
      "你定吃什么、几点吃，孩子定吃多少。",
      "You decide what's on the table and when. Your child decides how much.",
    ],
    means: [
      "新菜要见上十来回才肯尝，闻一下、碰一下都算进步。越劝越不吃。",
      "It often takes a dozen meetings before the first bite. Looking, sniffing and touching count. Coaxing makes it worse.",
    ],
    watch: [
      "体重往下掉、只剩三四样肯吃、一吃就噎，问医生。",
      "ask the doctor if weight is going down, only three or four foods are left, or there's gagging.",
    ],
    yes: {
      when: "tonight",
      text: [
        "盘子里放一样肯定吃的，旁边放一小口新的，什么都不说。",
        "put one thing on the plate that always works, and a single bite of something new. Say nothing about it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "带着一起做：洗菜、撕叶子、搅鸡蛋。自己做的，多半会尝。",
        "cook together: washing, tearing, stirring. People taste what they've made.",
      ],
    },
  },
  {
    name: "partner-stays-over",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(女儿|儿子|孩子).{0,6}(的)?(男|女)(朋)?友.{0,8}(过夜|留宿|住家里|睡(一)?间)/,
      /\b(son|daughter)'s (boyfriend|girlfriend|partner|fianc[eé]e?)\b.{0,16}\b(sleep over|stay (over|the night)|spend the night|share a (room|bed))\b/,
    ],
    how: [
      "成年了就看你家的规矩：你不别扭，就行；别扭，就铺沙发。",
      "With a grown-up child it's a question of your house. If you're fine with it, yes. If it makes you uneasy, make up the couch.",
    ],
    means: [
      "他们在别处怎么住，是他们的事。在你家怎么住，你可以定，说清楚，谁也不丢脸。",
      "How they live elsewhere is up to them. Under your roof you may say how you like it, and nobody need be embarrassed.",
    ],
    watch: [
      "提前说，别等人提着包站在门口。还没成年的，先跟对方爸妈通个话。",
      "say it before they arrive, and not in the doorway. If they're under age, talk to the other parents first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“欢迎他来。早饭九点，浴室轮着用。”",
        "“He's welcome. Breakfast's at nine, and you share the bathroom.”",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“在我们家，我习惯分开睡，客房铺好了。”",
        "“At our place I'd like you in separate rooms. The guest bed is made.”",
      ],
    },
  },
  {
    name: "daycare-guilt",
    matter: "children",
    side: "rest",
    howFirst: true,
    cues: [
      /(送|放).{0,6}(托班|幼儿园|托儿所|保姆).{0,12}(内疚|愧疚|不忍|心疼|对不起)|(上班|工作).{0,8}(对不起|愧对|内疚).{0,4}(孩子|宝宝|娃)/,
      /\b(guilty|guilt|bad|terrible|awful)\b.{0,24}\b(leav(e|ing)|dropp?(ing)?|send(ing)?|putting)\b.{0,20}\b(daycare|day care|nursery|preschool|nanny|sitter|back to work)\b/,
    ],
    how: [
      "你没有丢下孩子，你给{他|孩子}找了好几个会抱的人。",
      "You aren't leaving your baby behind. You've found more arms to be held in.",
    ],
    means: [
      "孩子认得谁是妈妈、谁是爸爸，一天里隔几个钟头不会忘。看的是接回来以后那一会儿，不是白天有几个钟头。",
      "Babies know who their parents are, and some hours apart don't change it. What counts is the half hour after pickup.",
    ],
    watch: [
      "要是那里老师总在换、孩子回来总是蔫的，就换一家。你自己天天哭，去看医生。",
      "if the staff keep changing, or your child comes home listless, look for another place. And if you cry every day, see a doctor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "到家先别做饭，坐在地上抱十分钟。",
        "when you get home, don't start dinner. Sit on the floor together for ten minutes.",
      ],
    },
    no: {
      when: "week",
      text: [
        "请老师每天中午发一张照片，看见在笑，你就能做事了。",
        "ask for one picture at noon. When you've seen the smile, you can work.",
      ],
    },
  },
  {
    name: "switch-schools",
    matter: "children",
    side: "doing",
    howFirst: true,
    cues: [
      /(转学|换(个)?学校)/,
      /\b(switch|change|changing|switching|transfer) schools?\b|\bnew school\b.{0,20}\b(hates|unhappy|bullied)\b/,
    ],
    how: [
      "先弄清恨的是哪一样：一个人，一门课，还是整个学校。",
      "Find out first what it is: one person, one class, or all of it.",
    ],
    means: [
      "是一个人、一门课，换个班、换个座位就好。每天早上都肚子疼，那就值得换。",
      "For one person or one class, another seat or another teacher may do. If there are stomachaches every morning, a new school can be worth it.",
    ],
    watch: [
      "有人打他、羞辱他，别等学期结束，今天就找校长。",
      "if there's hitting or shaming, don't wait for the end of term. Go to the principal today.",
    ],
    yes: {
      when: "week",
      text: [
        "带孩子去新学校坐一天，放学问：“你想再去一天吗？”",
        "have your child spend a day at the new one, and ask afterward, “Would you go back tomorrow?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "跟老师定一件这两个星期就改的事，到日子再看。",
        "agree with the teacher on one change for the next two weeks, and then look again.",
      ],
    },
  },
];
