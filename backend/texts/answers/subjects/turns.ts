import type { Subject } from "./subject";

/** What somebody else has set going: a last warning at work, a father who writes after years. */
export const turns: readonly Subject[] = [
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
      /(再|又)(养|领养|买)(一)?[只条个]|(第二|二)[只条](猫|狗)|给.{0,4}(猫|狗|它).{0,4}(找|买|养)个?(伴|伙伴)/,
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
];
