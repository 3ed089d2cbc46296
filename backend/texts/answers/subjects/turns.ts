import type { Subject } from "./subject";

/** What somebody else has set going: a last warning at work, a father who writes after years. */
export const turns: readonly Subject[] = [
  {
    name: "meet-again",
    matter: "grief",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    isForAll: true,
    cues: [
      /(天堂|天上|来世|来生|下辈子|死(了)?(以)?后|走了(以)?后|去世(以)?后|另一个世界).{0,12}(见(面|到)|重逢|团聚|等(着)?我|认得|看(着|得见))/,
      /\b(in heaven|after (we die|death)|afterlife|next life|on the other side)\b.{0,30}$|\bdead (people|relatives|pets) visit\b/,
    ],
    how: ["没有人知道，很多人都这样盼着。", "Nobody knows, and a great many people hope so."],
    means: [
      "盼着再见，是因为心里一直给那一位留着地方。",
      "You hope for it because there's a place in you that's still kept free.",
    ],
    watch: [
      "收了钱，说能替你传话的，都是骗人的。",
      "anybody who takes money to pass on a message is a fraud.",
    ],
    yes: {
      when: "today",
      text: [
        "把见了面想说的第一句写下来，出声念一遍。",
        "write down the first thing you'd say, and read it out loud.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个也想念的人，一起讲一件好笑的小事。",
        "call somebody who misses them, too, and tell each other something funny from back then.",
      ],
    },
  },
  {
    name: "last-warning",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /绩效改进|改进计划|pip|末位淘汰|不合格.{0,8}(观察|整改)|最后一次(警告|机会).{0,8}(公司|领导|老板|经理)?/,
      /\b(performance|improvement) (improvement )?plan\b|\b(on|got|given) a pip\b|\b(final|last|written) warning\b|\bbefore (they|he|she) (can )?fires? me\b/,
    ],
    how: [
      "先别自己辞。一边照做留底，一边今天就开始找下家。",
      "Don't quit yet. Do what the plan asks, keep a record, and start looking today.",
    ],
    means: [
      "自己走，补偿和失业金多半就没了。留着的这几个星期，是有工资的找工作时间。",
      "If you quit, you usually lose severance and unemployment pay. The weeks of the plan are weeks in which you're paid while you look.",
    ],
    watch: [
      "当场什么都别签。先拿回家，问劳动部门或者免费的法律援助。",
      "sign nothing on the spot. Take it home, and ask a lawyer or free legal aid what it means.",
    ],
    yes: {
      when: "today",
      text: [
        "发邮件问清三样：哪几条算达标，谁来看，哪天看。回信存好。",
        "ask by email what counts as passing, who decides, and on what day. Keep the answer.",
      ],
    },
    no: {
      when: "today",
      text: [
        "改好简历，发给两个从前一起干过活的人。",
        "bring your résumé up to date, and send it to two people you used to work with.",
      ],
    },
  },
  {
    name: "second-pet",
    matter: "animals",
    side: "doing",
    cues: [
      /^(?!.*(死了|去世|没了)).*((再|又)(养|领养|买)(一)?[只条个]|(第二|二)[只条](猫|狗)|给.{0,4}(猫|狗|它).{0,4}(找|买|养)个?(伴|伙伴))/,
      /\b(get|adopt|buy|have) (another|a second|one more) (\w+ )?(dog|cat|puppy|kitten|pet|hamster|rabbit|bird|parrot)\b|\b(friend|company|companion|buddy) for (my|our|the) (dog|cat|puppy|rabbit|bird)\b/,
    ],
    how: ["先让它跟一只合得来的待几个周末。", "First let yours spend a few weekends with another one."],
    means: [
      "有的盼着有伴，有的盼的只是你回家。第二只治不了第一只的孤单，倒可能一起等你。",
      "Some want company, and some only want you. If it's you they miss, you'll have two of them waiting at the door.",
    ],
    watch: [
      "看病、吃饭、出门托管，样样都是两份。第一只还没教好的毛病，第二只一个星期就学会。",
      "food, vet, and sitters all come twice. And what the first hasn't unlearned, the second picks up within a week.",
    ],
    yes: {
      when: "week",
      text: [
        "约一个有猫有狗的朋友，先在外面碰头，再带回家待一下午，看它是放松还是躲。",
        "ask a friend with a friendly animal to meet you on neutral ground, and then at your place. See whether yours relaxes or hides.",
      ],
    },
    no: {
      when: "week",
      text: [
        "请人中午来陪它一趟，或者录一天，看它是睡觉还是在叫。",
        "have somebody come by at noon, or film an ordinary day: is it crying, or asleep?",
      ],
    },
  },
  {
    name: "parent-returns",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(爸|妈|父亲|母亲).{0,12}(\d+|[几十一二三四五六七八九]+)年(没|不).{0,16}(找|联系|来信|想见|回来|认)|(失联|断联|多年不见)的?(爸|妈|父亲|母亲)/,
      /\b(dad|father|mom|mum|mother)\b.{0,40}\b(back in(to)?|in|part of) my life\b|\b(dad|father|mom|mum|mother)\b.{0,24}\b(left|walked out|disappeared)\b.{0,50}\b(wrote|letter|called|texted|contacted|reached out|found me|wants to)\b/,
    ],
    how: [
      "回不回都行，不欠谁。想回，就先回三句。",
      "You owe no answer. If you'd like to give one, keep it to three sentences.",
    ],
    means: [
      "回一封信，不等于原谅，也不等于以后要来往。走多近、走多快，这回由你定。",
      "An answer isn't forgiveness, and it doesn't promise anything. This time you decide how close, and how fast.",
    ],
    watch: [
      "先写信，别先见面。头几次就提钱、提要你照顾的，停一停。要是从前打过你，就别给地址。",
      "letters before meetings. If money comes up early, stop for a while. And if you were ever hurt, don't give your address.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“信收到了。我还没想好，想先知道一件事：当年为什么走？先写信吧。”",
        "“I got your letter. I don't know yet what I want. I'd like to know why you left. Let's stay with letters for now.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把信收好，定一个日子再看一遍。先讲给一个知道这段事的人听。",
        "put the letter away, and choose a day to read it again. Until then, tell somebody who knows the story.",
      ],
    },
  },
  {
    name: "pet-bites",
    matter: "animals",
    side: "doing",
    howFirst: true,
    isForAll: true,
    cues: [
      /(仓鼠|兔子|猫|狗|鹦鹉|乌龟)[^,。]{0,6}(咬|抓)(了|伤)?我/,
      /\b(hamster|rabbit|bunny|cat|kitten|puppy|bird|parrot|gerbil|guinea pig)\b.{0,12}\b(bit|bites|scratched|scratches|nipped) me\b/,
    ],
    how: ["别送走。它是吓着了，不是讨厌你。", "Keep it. It was scared, and it doesn't hate you."],
    means: [
      "小动物被从上面一把抓起来，会以为自己要被吃掉。手慢慢伸过去让它闻，过一阵就不咬了。",
      "A small animal that's grabbed from above thinks it's being eaten. Let it sniff your hand first, and it will soon stop.",
    ],
    watch: [
      "伤口现在就用肥皂和水冲，再给大人看。出血了，或者是猫狗咬的，今天就去看医生。",
      "wash the bite with soap and water now, and show it to a grown-up. If it bled, or it was a cat or a dog, see a doctor today.",
    ],
    yes: {
      when: "today",
      text: [
        "手心放一点它爱吃的，放在笼子里别动，等它自己过来。睡着的时候别碰它。",
        "hold still with a treat on your open hand, and let it come to you. Never wake it up to play.",
      ],
    },
    no: {
      when: "week",
      text: [
        "每天在旁边坐五分钟，小声说话，不抱。到星期天再试一次。",
        "sit next to it for five minutes a day and talk softly. Try holding it again on Sunday.",
      ],
    },
  },
  {
    name: "ashamed-of-body",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(女儿|儿子|孩子|闺女).{0,30}(说自己|嫌自己|觉得自己|怕).{0,4}(胖|丑|难看)/,
      /\b(daughter|son|kid|\d+ ?(yo|year old)|she|he)\b.{0,60}\b(body|thighs|stomach|legs)\b.{0,12}\b(too )?(big|fat|ugly|gross|huge)\b|\b(daughter|son|kid)\b.{0,30}\b(thinks|says) (she|he)'?s? (is )?(too )?(fat|ugly)\b/,
    ],
    how: [
      "先别管{他|孩子}去不去。今晚问一句：是谁说了什么？",
      "Leave the rest for later. Tonight, ask who said something.",
    ],
    means: [
      "这个年纪，身体几个月就变个样，别人一句话能记好几年。“你不胖”帮不上，听{他|孩子}讲完才帮得上。",
      "At that age a body changes in months, and one remark can stay for years. “But you aren't!” doesn't help. Listening to the end does.",
    ],
    watch: [
      "不吃饭、躲着吃、吃完就去厕所，或者拼命运动，这个星期就带{他|孩子}看医生。",
      "skipped meals, eating in secret, going to the bathroom right after, or endless exercise: see a doctor this week.",
    ],
    yes: {
      when: "week",
      text: [
        "去换一件穿着舒服的，让{他|孩子}自己挑。再跟教练或老师说一声，谁也不许拿身材开玩笑。",
        "let {him|them} choose clothes that feel good to move in. And ask the coach or teacher to stop all remarks about looks.",
      ],
    },
    no: {
      when: "today",
      text: [
        "家里先不说减肥，也不说谁胖了，连自己也不说。",
        "no talk of diets or weight at home, not even about yourself.",
      ],
    },
  },
  {
    name: "after-hours",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(工作群|公司群).{0,10}(半夜|深夜|晚上|凌晨|下班|周末|休息)|(老板|领导|主管|经理|公司|客户).{0,12}(半夜|深夜|晚上|凌晨|下班(后|了)|周末|休息).{0,10}(发|打|找|叫|微信|消息|电话|@|艾特)/,
      /\b(boss|manager|supervisor|work|client|coworker)\b.{0,12}\b(texts?|calls?|emails?|messag\w+|slack\w*|pings?)\b.{0,24}\b(night|\d+ ?pm|\d+ ?am|midnight|weekends?|sundays?|vacation|day off|after (work|hours))\b/,
    ],
    how: [
      "先说好一个钟点：过了几点，第二天早上回。",
      "Agree on an hour first: whatever comes after it, you'll answer in the morning.",
    ],
    means: [
      "忽然不回，人家以为你出了事，或者在赌气。说过一声再不回，就只是规矩。很多人半夜发，只是怕自己忘了，没指望你当场答。",
      "If you just go silent, it looks like trouble. If you've said so before, it's a rule. Many people send things at night so that they won't forget, and don't expect an answer.",
    ],
    watch: [
      "轮到值班、夜里拿了钱的，要照回。别的，留着截图，加班怎么算，劳动部门说了算。",
      "if you're on call and paid for it, it's your job. If not, keep the messages: by the hour, answering may count as work.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“晚上八点以后我把手机放下了，消息第二天一早先回您。真着急，就打电话。”",
        "“I put my phone away at eight, and I'll answer first thing in the morning. If it's urgent, call me.”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "把工作群设成静音，早上八点再响。第一晚会不自在，第三晚就好了。",
        "mute work until the morning. The first night feels odd. The third is fine.",
      ],
    },
  },
  {
    name: "too-long-silent",
    matter: "friends",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(好久|很久|几个月|半年|[一二两三四五几十]+年)(都)?没(去看|联系|回|去).{0,20}(打扰|不好意思|尴尬|开不了口|没脸|怎么(说|开口))/,
      /\bi (haven'?t|never) (replied|answered|written|texted|called)\b.{0,60}\b(how do i|what do i say|where do i start|too late)\b|\b(grew|grown|drifted|growing|drifting) apart\b|\btoo late to (fix|mend|repair|make up|make things right|reconcile|reconnect)\b|\b(haven't|have not|never) (visited|called|written|answered|been|texted|replied|seen)\b.{0,60}\b(embarrassed|ashamed|awkward|guilty|feel bad|too late)\b/,
    ],
    how: [
      "就说：“我早该来的，我想你了。”别的都不用解释。",
      "Say, “I should have come sooner. I've missed you.” That's all it takes.",
    ],
    means: [
      "隔得越久，越觉得要有个好理由。对方要的不是理由，是看见你。",
      "The longer it's been, the better an excuse we think we need. They don't want an excuse. They want to see you.",
    ],
    watch: [
      "别从一长串对不起说起，不然得人家来安慰你。",
      "don't begin with a long apology, or they'll have to comfort you.",
    ],
    yes: {
      when: "week",
      text: [
        "打个电话，问哪天下午方便。带一样从前一起吃的、一起看的。",
        "call and ask which afternoon is good. Bring something from the old days: a picture, or the cookies you used to share.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先寄一张卡片，写三行：你记得的一件事，你好不好，我哪天来。",
        "send a card with three lines: something you remember, how you are, and when you'd like to come.",
      ],
    },
  },
  {
    name: "others-babies",
    matter: "family",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(备孕|怀不上|试管|流产|没保住).{0,40}(满月酒|百日宴|生了|又怀|二胎|三胎|聚会|生日|见她).{0,16}(去不去|要不要去|该不该去|不想去)/,
      /\b(trying for|trying to (have|get)|infertil\w*|ivf|miscarr\w*|can't (have|get))\b.{0,100}\b(baby )?(shower|gender reveal|christening|baptism)\b/,
    ],
    how: [
      "不用去。寄一份礼物，再写一句高兴的话，就够了。",
      "You may stay away, or stay for an hour. A gift and one kind line are enough.",
    ],
    means: [
      "替人高兴，跟为自己难过，可以同时是真的。不去那两个钟头，不等于不爱那个孩子。",
      "You can be glad for them and sad for yourself, both at once. Missing two hours doesn't mean that you don't love that child.",
    ],
    watch: [
      "理由不用编，也不用全说。“这次我来不了，过两天单独去看你们”就行。",
      "you needn't invent a reason, or tell the whole story. “I can't make it, and I'd love to see you on your own soon” will do.",
    ],
    yes: {
      when: "today",
      text: [
        "回了那句话，再给那天下午排一件两个人喜欢的事。",
        "send that line, and plan something you both enjoy for that afternoon.",
      ],
    },
    no: {
      when: "first",
      text: [
        "想去，就跟一个知道的人一起去，说好一个暗号，说了就走。",
        "if you'd rather go, take somebody who knows, and agree on a word that means “let's leave.”",
      ],
    },
  },
  {
    name: "guns-in-the-house",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(孩子|儿子|女儿).{0,30}(去|住|玩).{0,20}家.{0,10}(有枪|猎枪|气枪)/,
      /\b(sleepovers?|play ?dates?|stay(ing)? (over|the night)|spend(ing)? the night|over (at|to) (his|her|their)|at (a|his|her|their) (house|friend'?s?))\b.{0,60}\b(guns?|rifles?|pistols?|firearms?)\b(?!.*\b(point\w*|threat\w*|shot)\b)/,
    ],
    how: [
      "先问那家大人：枪锁着吗？子弹是不是另放？没有一句干脆的“是”，就别让孩子去。",
      "Ask the parents first: are the guns locked up and unloaded, with the ammunition somewhere else? Without a plain yes, it's a no.",
    ],
    means: [
      "问这个，跟问有没有花生一样平常，用心的人家不会见怪。孩子再听话，看见了也会想摸。",
      "It's as ordinary as asking about peanuts, and careful owners don't mind. Even good kids pick one up when they find it.",
    ],
    watch: [
      "告诉孩子：看见枪，别碰，走开，马上打电话给我。这句话练两遍。",
      "practice with your child: if you see a gun, don't touch it, leave the room, and call me.",
    ],
    yes: {
      label: ["可以这样说", "You could write"],
      text: [
        "“孩子盼着去呢。我每家都问一句：家里的枪都锁好了吗？”",
        "“He can't wait! One thing I ask every family: are any guns in the house locked up?”",
      ],
    },
    no: {
      label: ["不放心，就换个办法", "If you aren't sure"],
      text: [
        "请那几个孩子到你家来住一晚，谁也不会错过什么。",
        "invite them all to your place, or pick yours up at ten. Nobody misses the fun.",
      ],
    },
  },
  {
    name: "dear-or-cheap-college",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(名校|民办|中外合作|留学|梦想的学校).{0,24}(学费|一年.{0,4}万).{0,40}(公办|全奖|奖学金|免学费|便宜)/,
      /\b(full ride|full scholarship|free tuition|in-state|state school|community college)\b.{0,80}\b(dream|private|\d+k|debt|loans|ivy|out[- ]of[- ]state)\b|\b(dream|private|\d+k|loans|ivy)\b.{0,80}\b(full ride|full scholarship|free tuition|in-state|state school|community college)\b/,
    ],
    how: [
      "要借很多钱才上得起，就选不用借的那所。",
      "If the dream takes big loans, take the one that's paid for.",
    ],
    means: [
      "毕业以后，第一份工作看你会什么、认识谁。没有债，你才挑得了工作、去得了别的城市，还能再读一个更好的研究生。",
      "Your first job depends on what you can do and whom you know. Without debt you can choose the job and the city, and perhaps a great grad school later.",
    ],
    watch: [
      "算四年的，不是一年的：学费会涨，还有住宿和路费。借的总数，别超过毕业头一年能挣的。",
      "count four years and not one, with rent and travel. And never borrow more in all than you'll earn in your first year.",
    ],
    yes: {
      when: "week",
      text: [
        "给贵的那所打电话：“别的学校给了我全奖，你们能加多少？”常有人加。",
        "call the expensive one: “Another school offered me a full ride. Is there more aid?” It works more often than you'd think.",
      ],
    },
    no: {
      when: "week",
      text: [
        "去便宜的那所听一天课，找一个大三的学生吃饭，问毕业的人都去了哪儿。",
        "spend a day at the other one, and ask a junior where last year's class went.",
      ],
    },
  },
  {
    name: "never-met",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(网恋|网上(认识|聊)|聊了.{1,5}(月|年)).{0,40}(没见过|不(肯|愿)?(见面|视频)|总?取消|不露脸)/,
      /\b(texting|chatting|talking|online)\b.{0,50}\b(never met|cancels?|won't (video|call|facetime|meet)|always (has an excuse|busy)|supposed to meet)\b/,
    ],
    how: [
      "叫{他|对方}今晚跟你视频五分钟。不肯，就当不是真的。",
      "Ask for five minutes on video tonight. If there's an excuse again, {he isn't|they aren't} who {he says|they say}.",
    ],
    means: [
      "认真想见你的人，取消一次，就会自己再约一个日子。次次有事、次次不露脸的，多半有别的缘故。",
      "People who want to meet you cancel once and name another day themselves. If something always comes up, there's mostly a reason you haven't heard.",
    ],
    watch: [
      "一分钱都别给，证件和私密照片也别发。已经给过的，今天就告诉银行和警察。",
      "no money, no codes, and no private pictures, whatever the story. If you've sent any, tell your bank and the police today.",
    ],
    yes: {
      label: ["可以这样说", "You could write"],
      text: [
        "“我想看看你。今晚八点视频五分钟，行吗？”",
        "“I'd love to see your face. Five minutes on video tonight at eight?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "把头像拿去搜图，再给一个朋友看看聊天记录。外人常常一眼就看出来。",
        "search for the profile picture, and show the chat to a friend. Others often see it at a glance.",
      ],
    },
  },
  {
    name: "will-santa-come",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /圣诞老人.{0,10}(还)?(会|能)?来(吗|不)|圣诞老人.{0,16}(不听话|淘气|生气)/,
      /\bsanta\b.{0,16}\b(come|bring|skip|mad|forget|naughty)\b|\bnaughty list\b/,
    ],
    how: [
      "一次不乖，不算不乖的孩子。去把它弄好，就没事了。",
      "One bad day doesn't make anybody a bad kid. Put it right, and you're fine.",
    ],
    means: [
      "人人都有凶巴巴的时候，大人也有。要紧的是后来怎么做。",
      "Everybody's mean sometimes, even grown-ups. What counts is what you do next.",
    ],
    watch: [
      "说对不起，不是为了礼物，是为了那个人。人家听得出来。",
      "say sorry for the other person, and not for the presents. People can tell.",
    ],
    yes: {
      when: "today",
      text: [
        "去说一句“刚才我不该那样”，再一起玩一个对方挑的游戏。",
        "say, “I was mean, and I'm sorry,” and then play a game that the other one picks.",
      ],
    },
    no: {
      when: "today",
      text: [
        "说不出口，就画一张画，放在枕头上。",
        "if it's hard to say, draw a picture and leave it on the pillow.",
      ],
    },
  },
  {
    name: "not-mine-to-tell",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(跟|和|向|对)我(出柜|坦白|说了?(个|一个)?秘密).{0,40}(要不要|该不该|能不能)(告诉|跟|说)|(答应|说好)了?.{0,4}(保密|不说).{0,30}(告诉|说出来|说不说)/,
      /\b(came out to me|confided in me|told me (a secret|in (confidence|secret))|swore me to secrecy|made me promise not to tell|asked me not to tell)\b.{0,120}\b(tell|say|keep)\b/,
    ],
    how: [
      "别替{他|别人}说。告诉{他|对方}：这件事得由你自己说，我等你。",
      "No. It's {his|theirs} to tell. Say to {him|them} that you can't carry it for long.",
    ],
    means: [
      "从你嘴里听到，受伤的是两个人：一个最后才知道，一个没机会自己说。",
      "If it comes from you, two people get hurt: one who heard it second-hand, and one who never got to say it.",
    ],
    watch: [
      "有人会因此受伤、生病，或者有孩子不安全，就别守这个秘密，今天就去找能帮忙的人。",
      "if somebody could get hurt or ill by not knowing, or a child isn't safe, it's no secret to keep. Tell a person who can help, today.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢你信我。我不会替你说，可我也没法一直装不知道。这个月里你自己说，要我陪，我就陪。”",
        "“Thank you for trusting me. I won't tell for you, and I can't pretend forever. Will you do it this month? I'll be there if you like.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "你也需要有人听。找一个跟这家人都不认识的，说给那个人。",
        "you need somebody, too. Talk to a person who knows none of them.",
      ],
    },
  },
  {
    name: "staff-drinks",
    matter: "business",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(员工|司机|师傅|伙计|下属).{0,24}(喝酒|酒气|酒味|醉)/,
      /\b(employee|driver|worker|foreman|staff|cook|my guy)\b.{0,40}\b(drinking|drunk|hungover|smell (it|alcohol|booze)|booze)\b/,
    ],
    how: [
      "今天就别让{他|人}碰方向盘和机器，单独谈，别当着大家。",
      "Take the keys and the machines away today. Then talk alone, and kindly.",
    ],
    means: [
      "出了事，伤的是路上的人，赔的是你。留住一个干了多年的人，也要从这一步开始：有人当真，才会去治。",
      "If something happens, somebody gets hurt, and you're responsible. It's also how you keep a good worker: people get help when somebody means it.",
    ],
    watch: [
      "只说看见的：哪天，几点，什么味。别断定是病，那是医生的事。怎么处理合法，先问懂劳动法的人。",
      "say what you noticed, with day and time, and leave the diagnosis to a doctor. Ask an employment lawyer what you may ask for.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这星期有三个早上我闻到酒味。车你先别开。我想留住你，所以这个星期去看医生，我给你假。”",
        "“I've smelled alcohol on three mornings. You're off the road for now. I want to keep you, so see a doctor this week. I'll give you the time.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "先排好谁替他开车，再写下你看见的，存着日期。",
        "find somebody else to drive, and write down what you saw, with dates.",
      ],
    },
  },
  {
    name: "open-relationship",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|男友|男朋友|老婆|女友|女朋友|他|她)(想|要|提出?).{0,6}开放(式|关系|婚姻)/,
      /\bopen(ing)? (the|our|up the|up our) (relationship|marriage)\b|\bopen (relationship|marriage)\b|\b(poly|polyamor\w+)\b|\b(see|seeing|date|dating|sleep with|sleeping with) other (people|men|women)\b/,
    ],
    how: [
      "你不想，就说不想。怕{他|对方}走而答应，最后会丢两样。",
      "If you don't want it, say no. A yes out of fear costs you both: the peace and the partner.",
    ],
    means: [
      "这样的关系，只有两个人都真心愿意才过得下去。一个人忍着，另一个人早晚看得出来。",
      "It only works when both really want it. If one of you is just putting up with it, the other will notice sooner or later.",
    ],
    watch: [
      "“你不答应我就走”不是商量。听到这句，先找一个站在你这边的人。",
      "“say yes, or I'm leaving” isn't a question. If you hear that, talk to somebody who's on your side.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我不想要这个。可我想知道，你缺的是哪一样？也许我们两个就能办到。”",
        "“That's not for me. But tell me what you're missing. Maybe it's something the two of us can change.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "写下你在一段关系里非有不可的三样，拿去跟{他|对方}的三样比。",
        "each of you writes down three things you can't do without. Compare them.",
      ],
    },
  },
  {
    name: "cat-hunts",
    matter: "animals",
    side: "doing",
    howFirst: true,
    cues: [
      /猫.{0,10}(叼|抓|带).{0,8}(老鼠|鸟|虫|壁虎)/,
      /\bcats?\b.{0,30}\b(brings?|catch(es)?|kills?|leaves?)\b.{0,20}\b(mouse|mice|birds?|rats?|lizards?)\b/,
    ],
    how: [
      "傍晚到清早别放它出门，再每天陪它“打猎”十分钟。",
      "Keep her in from dusk until morning, and let her hunt a toy for ten minutes a day.",
    ],
    means: [
      "它不是使坏，是把猎物带回最安全的地方。骂没有用。玩够了、吃得上肉，带回来的就少一大半。",
      "She isn't being bad. She brings her catch to where she feels safe, so scolding won't help. Cats that play and eat meaty food bring home a lot less.",
    ],
    watch: [
      "别用手捡，戴手套。驱虫按时做，家里别放老鼠药。",
      "pick them up with gloves, keep up with her worm treatment, and put out no poison.",
    ],
    yes: {
      when: "today",
      text: [
        "晚饭前用逗猫棒玩十分钟，让它抓到，再开饭。",
        "play with a feather on a string before dinner, let her catch it, and feed her right after.",
      ],
    },
    no: {
      when: "week",
      text: [
        "给它戴一个带铃铛的安全项圈，一拉就开的那种。",
        "get her a bright collar with a bell, the kind that opens when it's caught.",
      ],
    },
  },
  {
    name: "school-trip-money",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(春游|秋游|研学|夏令营|班级旅行|毕业旅行).{0,30}([贵\d]|钱|交不起)|(钱|\d).{0,30}(春游|秋游|研学|夏令营)/,
      /\b(class|school|field|band|senior) (trip|camp)\b.{0,40}(\$ ?\d|\b(\d{2,4}|money|afford|expensive|bucks)\b)|(\$ ?\d|\b(afford|left this month)\b).{0,60}\b(class|school|field|band|senior) (trip|camp)\b/,
    ],
    how: [
      "先问老师：能不能减免，能不能分几次交？",
      "Ask the school first. Most have a fund for this, or let you pay in parts.",
    ],
    means: [
      "老师每年都碰到，不会告诉别的孩子。对孩子来说，少的不是那几天风景，是回来以后大家都在讲的事。",
      "Teachers get that question every year, and the other kids never hear of it. What a child misses isn't the sights. It's being part of the stories afterward.",
    ],
    watch: [
      "房租、吃饭、药钱先留出来。别为这个借钱。",
      "rent, food and medicine come first. Don't borrow for it.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“孩子很想去。这个月我们手头紧，有没有减免，或者分几次交？”",
        "“He'd love to go. Money's tight this month. Is there any help, or could we pay in parts?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "真去不了，就跟孩子直说，那几天请一个也没去的同学来家里住一晚。",
        "if it can't be done, say so honestly, and invite another kid who isn't going to stay over.",
      ],
    },
  },
  {
    name: "habit-of-two",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isAfterLoss: true,
    isOfPeople: true,
    cues: [
      /(还|总|老)(是)?.{0,6}(摆|盛|留|买)(两|他|她).{0,6}(副|碗|双|份|筷)|(还|总)(给|跟)(他|她|老伴).{0,6}(留|说话|盛)/,
      /\bstill (set|lay|cook|buy|make|sleep|pour|talk)\b.{0,30}\b(for two|two (cups|plates)|his (side|chair|cup)|her (side|chair|cup)|to (him|her))\b/,
    ],
    how: [
      "不用改。哪天不想摆了，自然就不摆了。",
      "There's no need to stop. One day you may not feel like it, and that will be all right, too.",
    ],
    means: [
      "这不是糊涂，是惦记。几十年的手，比心慢一点才知道。",
      "It isn't foolish, it's love. Hands that did something for years take longer to learn than the head does.",
    ],
    watch: [
      "要是好几个星期吃不下、睡不着，或者想跟着去，今天就告诉一个人，再去看医生。",
      "if you can't eat or sleep for weeks, or think of following them, tell somebody today, and see a doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "哪天把那副碗筷给一个活人用：请邻居、孙辈、老朋友来坐坐。",
        "one evening, let somebody sit there: a neighbor, a grandchild, an old friend.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "摆着，说一句今天的事给{他|那个人}听，再慢慢吃。",
        "set it, say one thing about your day out loud, and take your time over dinner.",
      ],
    },
  },
  {
    name: "ex-at-the-party",
    matter: "family",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(婚礼|满月|毕业典礼|生日).{0,40}(前夫|前妻|他爸|她妈|孩子他爸).{0,16}(带|来|新|小三|现任)/,
      /\b(wedding|graduation|christening|party|birthday)\b.{0,60}\b(my ex|ex[- ](husband|wife)|his father|her father|his mother|her mother|their (father|mother|dad|mom)|his dad|her mom)\b.{0,60}\b(bringing|new (wife|husband|girlfriend|boyfriend)|woman|man|plus one|left me)\b/,
    ],
    how: [
      "不用亲热，客气就够：一句“你好”，一整天就过去了。",
      "No. Polite is enough: one “hello” will carry you through the day.",
    ],
    means: [
      "那天大家会记得的是孩子，还有你的样子。你坐得稳，就是你赢了。",
      "People will remember your child, and how you carried yourself. You needn't forgive anybody to do that well.",
    ],
    watch: [
      "酒少喝，合影站两头。座位提前跟孩子说一声，别让孩子当天选边。",
      "go easy on the wine, and ask early to be seated apart. Your child shouldn't have to choose sides that day.",
    ],
    yes: {
      when: "week",
      text: [
        "请一个朋友整天陪着你，说好一个暗号，一说就陪你出去透气。",
        "ask a friend to be yours for the day, with a word that means “get me some air.”",
      ],
    },
    no: {
      label: ["可以这样回", "If somebody asks, say"],
      text: [
        "“今天是孩子的日子，我很高兴。”说完去跳舞。",
        "“It's their day, and I'm happy to be here.” Then go and dance.",
      ],
    },
  },
  {
    name: "go-gray",
    matter: "self",
    side: "rest",
    cues: [
      /(不染|别染|白(头)?发).{0,10}(了|留着|好不好|吗|算了)/,
      /\b(go|going|let(ting)? my hair go|stay|grow out (my|the)) (gr[ae]y|natural|white)\b/,
    ],
    how: [
      "先剪短一点，长出来的那条线就没那么显眼。",
      "Have it cut shorter first, and the line won't show so much.",
    ],
    means: [
      "最难看的是头半年，一半一半的时候。过了那阵，常有人问你在哪儿做的头发。",
      "The first half year is the hard part, when it's two colors. After that, people ask who does your hair.",
    ],
    watch: [
      "皮肤的颜色会跟着显得不一样，旧的口红和眼镜框可能要换。",
      "your skin will look different beside it, so an old lipstick or frame may have to go.",
    ],
    yes: {
      when: "week",
      text: [
        "问理发师，能不能挑染几缕浅的，让新旧混在一起长。",
        "ask your hairdresser for a few lighter strands, so that old and new grow out together.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先把两次染发隔久一点，多出四个星期，看看镜子里那个人你喜不喜欢。",
        "wait four weeks longer than usual before the next coloring, and see how you like the person in the mirror.",
      ],
    },
  },
  {
    name: "car-noise",
    matter: "travel",
    side: "doing",
    howFirst: true,
    cues: [
      /(车|刹车|发动机|轮胎).{0,16}(响|异响|抖|漏油|亮灯|故障灯).{0,30}(开|上高速|跑长途|回家|能)/,
      /\b(car|truck|brakes?|engine|tires?|van)\b.{0,50}\b(noises?|grinding|squeal\w*|shak\w*|leak\w*|warning light|check engine|rattl\w*|knocking)\b.{0,80}\b(drive|trip|highway|make it|go)\b/,
    ],
    how: ["没让师傅看过，别跑长途。", "Not before a mechanic has looked at it."],
    means: [
      "响声是开得慢的时候在提醒你。{牌}看不见车底，师傅抬起来十分钟就知道。",
      "A noise is a warning you get while you're still going slowly. No {card} can see under a car. On a lift it takes ten minutes.",
    ],
    watch: [
      "刹车软、方向跑偏、底下滴水滴油、温度表往上走，就一步也别开，叫拖车。",
      "if the brakes feel soft, it pulls to one side, drips, or runs hot, don't drive it at all. Have it towed.",
    ],
    yes: {
      when: "today",
      text: [
        "打给最近的修车铺，问今天能不能抬起来看一眼。再问保险公司，管不管一辆代步车。",
        "call the nearest garage and ask for a quick look today. And ask your insurance whether it covers a rental.",
      ],
    },
    no: {
      when: "today",
      text: [
        "租一辆，或者晚一天走。打个电话说一声，没人会怪你。",
        "rent one, or leave a day later. One call, and nobody will mind.",
      ],
    },
  },
  {
    name: "bad-roads",
    matter: "work",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(暴雨|暴雪|大雪|结冰|台风|大雾|太困|犯困).{0,30}(开车|出车|跑车|上高速|送货|接单|跑一趟)|(出车|跑车|送货|接单).{0,30}(暴雨|暴雪|大雪|结冰|台风|大雾|太困)/,
      /^(?=.*\b(storm|blizzard|ice|icy|black ice|snow(storm|ing)?|fog|tornado|flood\w*|hurricane|exhausted|falling asleep)\b)(?=.*\b(run|driv\w+|haul\w*|dispatch\w*|load|truck|deliver\w*|rig)\b)(?=.*\b(tonight|tonite|now|today|tomorrow|park it|should i|do i)\b)/,
    ],
    how: ["停下来，别跑。没有哪车货值这个。", "Park it. No load is worth it."],
    means: [
      "方向盘在你手里，能不能开，你说了算。别人都在跑，路也不会因此好走。",
      "You're the one at the wheel, so it's your call. The road doesn't get any better because everybody else is on it.",
    ],
    watch: [
      "已经在路上，就在下一个服务区停，别停路肩。",
      "if you're already out there, stop at the next exit or truck stop, not on the shoulder.",
    ],
    yes: {
      label: ["可以这样发", "You could text"],
      text: [
        "“路况不安全，我停在……，天亮再看。”截图天气预警，存着。",
        "“Unsafe conditions. I'm parked and will check again at six.” Save a picture of the weather warning with it.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "要是拿扣钱逼你，留好聊天记录。逼人冒险上路，多半是违法的。",
        "keep their messages. In the USA it's against the law to punish a trucker for refusing to drive when it isn't safe.",
      ],
    },
  },
  {
    name: "unequal-pay-at-home",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(工资|收入|挣|赚).{0,30}(aa|平摊|一人一半|对半)/,
      /\b(make|makes|earns?|salary|\d+k)\b.{0,80}\b(50 ?\/ ?50|fifty[- ]fifty|half and half|split (everything|the (bills|rent|mortgage))|pay half)\b/,
    ],
    how: [
      "不太公平。按各人挣的比例出，才是一样重。",
      "Not really. If each pays by what they earn, it weighs the same on both.",
    ],
    means: [
      "一半对一半，听着平等，可是挣得少的那个月底什么也不剩。按比例出完，两个人手里留下的才差不多。",
      "Half and half sounds equal, but it leaves one of you with nothing at the end of the month. By share of income, you both have something left.",
    ],
    watch: [
      "谁在家做得多、带孩子多，也要算进去。自己名下都要留一点钱。",
      "count who does more at home, too. And each of you should keep some money in your own name.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我们把两份工资加起来，各占几成，家用就各出几成，试三个月，好吗？”",
        "“Let's add up both paychecks, and each pay the same share of our own. Could we try it for three months?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "把上个月的家用写在一张纸上，后面写谁付的。看着数字谈，不容易吵。",
        "write down last month's bills and who paid what. It's easier to talk with the figures in front of you.",
      ],
    },
  },
  {
    name: "gap-year",
    matter: "study",
    side: "doing",
    howFirst: true,
    isForAll: true,
    cues: [/间隔年|(先|想)(休息|玩|打工)一年再(上大学|读)/, /\bgap year\b/],
    how: [
      "先把录取拿稳，再问学校能不能晚一年入学。",
      "Accept the place first, and ask whether you can start a year later. Many colleges say yes.",
    ],
    means: [
      "这样两边都不丢。有事做的一年，回来的人读得更明白；没安排的一年，过得比想的快。",
      "That way you lose neither. A year with a plan makes for better students. A year without one is over before you notice.",
    ],
    watch: ["奖学金不一定能留到明年，先写信问清。", "scholarships don't always wait. Get that in writing."],
    yes: {
      when: "week",
      text: [
        "写出头三个月：在哪儿，做什么，靠什么钱。写得满，就值得。",
        "write down the first three months: where, doing what, and paid by what. If you can fill the page, it's worth it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "今年就去读，把想做的那件事排进第一个暑假。",
        "go now, and put the thing you were dreaming of into your first summer.",
      ],
    },
  },
  {
    name: "coworker-love",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(同事|领导|老板).{0,16}(配对|交友|软件|刷到|约我|约会|谈恋爱|暧昧)|办公室恋情/,
      /\b(coworker|colleague|guy at work|girl at work)\b.{0,30}\b(hinge|tinder|bumble|dating app|date|asked me out|crush|kiss\w*|hook\w* up|swipe)\b|\b(matched with|kissed|crush on|dating) (my |a )?(coworker|colleague)\b/,
    ],
    how: [
      "先想星期一：要是没成，你们见面还自在吗？自在，就回。",
      "Think of the Monday after a no. If you could both laugh about it, go ahead.",
    ],
    means: [
      "认识的人比陌生人好开头，只是散了以后还得天天见。先喝杯咖啡，别先当回事。",
      "It's easier to begin with somebody you know, and harder to end. So begin with a coffee and not with a big evening.",
    ],
    watch: [
      "谁管着谁，就别开始。公司有没有规定，先查一眼。",
      "if one of you is the other's boss, leave it. And check whether your company has a rule.",
    ],
    yes: {
      label: ["可以这样说", "You could write"],
      text: [
        "“在这儿碰到你，挺巧。下班喝一杯？不想也没事，星期一照样打招呼。”",
        "“Well, this is funny. Coffee after work? If not, no harm done, and see you Monday.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "不回也行，见面照常打招呼，谁也别提。",
        "leave it, and say hello at work as always. Nobody has to mention it.",
      ],
    },
  },
  {
    name: "dream-job",
    matter: "self",
    side: "doing",
    howFirst: true,
    isForAll: true,
    isOfPeople: true,
    cues: [
      /(能|可以)(当|做).{0,3}(兽医|医生|护士|老师|飞行员|消防员|警察|科学家)(吗|么|[?？]).{0,20}|(怕血|怕高|数学不好).{0,12}(能|可以)(当|做)/,
      /\b(can|could|will) i (still |ever )?(be|become) an? (\w+ )?(vet|doctor|nurse|teacher|pilot|firefighter|scientist|cop|chef|engineer|lawyer|paramedic)\b/,
    ],
    how: ["能。怕的那一样，练着练着就不怕了。", "Yes. What scares you now gets easier with practice."],
    means: [
      "做这行的人，好多第一次也头晕。学的时候是一点一点来的，旁边有人教。",
      "Lots of people who do that job felt sick or scared the first time. You learn it in small steps, with somebody next to you.",
    ],
    watch: [
      "一行里有好多种活。不喜欢这一样，还有别的那几样。",
      "every job has many corners. If you don't like one, there's another.",
    ],
    yes: {
      when: "week",
      text: [
        "去问一个做这行的人：“你第一天怕什么？”",
        "ask somebody who does it, “What were you afraid of on your first day?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "借一本讲这行的书，看到怕的那页，停一下，明天再看一页。",
        "get a book about it from the library. When you reach a scary page, stop, and look at one more tomorrow.",
      ],
    },
  },
  {
    name: "child-moves-back",
    matter: "children",
    side: "people",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /(女儿|儿子|闺女).{0,30}(离婚|失业|分手|辞职).{0,30}(搬回来|回(家|娘家)住|回来住)/,
      /\b(daughter|son|kid)\b.{0,80}\b(move|moving|come|coming) back (in|home)\b/,
    ],
    how: [
      "可以来，先说好住到哪天。",
      "Say yes, with an end date: “You can come for three months, and we'll help you find the next place.”",
    ],
    means: [
      "这时候最要紧的是有个地方睡得着。说好日子，不是赶人，是让大家都撑得到那天。",
      "Right now they need a place to sleep without worrying. A date isn't unkind. It's what makes a crowded home bearable for everybody.",
    ],
    watch: [
      "租房、公寓有没有人数规定，先看合同。帮忙带孩子，说清哪几天，别变成天天。",
      "check whether your lease or building limits how many may live there. And say on which days you'll mind the children, before it's all of them.",
    ],
    yes: {
      when: "week",
      text: [
        "坐下来写三样：谁睡哪儿，谁出什么钱，哪天一起找房子。",
        "sit down and write three things: who sleeps where, who pays for what, and on which day you'll start looking at apartments.",
      ],
    },
    no: {
      when: "week",
      text: [
        "实在住不下，就帮着出头一个月房租，或者先接一个孩子来。",
        "if there's really no room, help with the first month's rent somewhere close, and offer your couch for weekends.",
      ],
    },
  },
  {
    name: "drop-a-class",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(退课|退选|撤课|把.{0,6}课退)/,
      /\b(drop|withdraw from|stay in) (the|a|this|my|that) (\w+ )?(class|course)\b|\b(drop|withdraw from) (my )?(calc\w*|algebra|stats|statistics|physics|o-?chem|organic|chem\w*|bio\w*|econ\w*|history|spanish|french|latin|ap \w+)\b/,
    ],
    how: [
      "今天就问老师一句：“照现在这样，我还过得了吗？”过不了，就在截止日前退。",
      "Ask the teacher today, “Can I still pass?” If the answer isn't a clear yes, drop it before the deadline.",
    ],
    means: [
      "退掉的课，明年没有人记得。一个很低的分，要好几门高分才拉得回来。",
      "Nobody remembers a dropped class. A bad grade takes several good ones to make up for.",
    ],
    watch: [
      "退之前查清：学分还够不够全日制，奖学金、签证受不受影响。",
      "find out first whether you'd still count as full-time. Financial aid, housing and visas can depend on it.",
    ],
    yes: {
      when: "today",
      text: [
        "算一下：剩下的考试和作业要拿多少分才过。",
        "work out what you'd need on everything that's left to pass.",
      ],
    },
    no: {
      when: "today",
      text: [
        "留下来，就今天约好每周一次答疑，把名字写上去。",
        "if you stay, sign up for office hours or a tutor today, every week until the end.",
      ],
    },
  },
  {
    name: "share-of-sales",
    matter: "business",
    side: "doing",
    howFirst: true,
    cues: [
      /(抽成|提成|扣点|分成).{0,20}(值|划算|做不做|接不接|\d)/,
      /\b\d+ ?(%|percent)\b.{0,12}\b(of (our|my|the|all) (sales|revenue|take|tips)|cut|commission)\b.*/,
    ],
    how: [
      "先试四次。扣掉抽成、料钱和人工，手里还有剩，就接着做。",
      "Try it four times. If there's money left after their share, the food and the hours, stay.",
    ],
    means: [
      "抽成是从卖价里拿的，不是从赚的里拿的。卖十块赚三块，抽走两块，就只剩一块。",
      "Their share comes out of your sales and not your profit. If you keep three dollars of every ten, and they take two, you're working for one.",
    ],
    watch: [
      "别签长约，也别答应只在一家做。下雨没人来的那天怎么算，先写清。",
      "sign nothing long, and don't promise to sell nowhere else. Settle what happens on a rainy night.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“头一个月一成，卖过这个数再两成，行吗？”",
        "“How about ten percent up to a certain sum, and twenty above it?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "去那儿坐一晚，数数有多少人在找吃的。",
        "spend an evening there, and count how many people go looking for food.",
      ],
    },
  },
  {
    name: "tooth-fairy",
    matter: "family",
    side: "people",
    howFirst: true,
    isForAll: true,
    isOfPeople: true,
    cues: [/牙仙.*/, /\btooth fairy\b.*/],
    how: [
      "不是生气。有的晚上太忙，会晚一天来。",
      "She isn't mad at you. Some nights are so busy that she comes a day late.",
    ],
    means: [
      "好多小朋友都碰到过，第二天就来了。",
      "That's happened to lots of kids, and the next night it worked.",
    ],
    watch: [
      "牙齿别放丢了，装在小袋子里最好找。",
      "put the tooth in a little bag, so that it's easy to find.",
    ],
    yes: {
      when: "tonight",
      text: [
        "告诉爸爸妈妈昨晚没有来，再一起写张小纸条放在枕头下。",
        "tell your mom or dad that it didn't come. Then write a little note together, and put it under your pillow.",
      ],
    },
    no: {
      when: "tonight",
      text: ["告诉爸爸妈妈，再放一次。", "tell your mom or dad, and try once more."],
    },
  },
];
