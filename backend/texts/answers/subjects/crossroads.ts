import type { Subject } from "./subject";

/** Decisions that change how people live and work, and with whom. */
export const crossroads: readonly Subject[] = [
  {
    name: "parent-new-partner",
    matter: "family",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(父亲|母亲|爸爸?|妈妈?|老爷子).{0,4}(想|要|打算)(再)?找(个|一个)?(老)?伴|(爸爸?|妈妈?|父亲|母亲|老爷子|公公|婆婆).{0,14}(找了(个|一个)?(新|老伴|女人|男人|对象|阿姨)|再婚|又结婚|改嫁|有了?新|谈了?(个|一个)?(对象|女朋友|男朋友)|谈恋爱)/,
      /\b(dad|father|mom|mum|mother)('s| is| has| got| started)? .{0,24}\b(new (girlfriend|boyfriend|wife|husband|partner|woman|man)|remarr\w+|dating|seeing (someone|somebody))\b/,
    ],
    how: [
      "生气很正常。见你想见的人，不用替谁高兴。",
      "It's all right to be angry. See the people you want to see. You needn't be happy for anybody.",
    ],
    means: [
      "一个人受不了空屋子，不等于把走了的人忘了。你还在难过，也没有错。两个人的快慢不一样。",
      "Somebody who can't bear an empty house hasn't forgotten. And you aren't wrong to be still grieving. You two just move at different speeds.",
    ],
    watch: [
      "头一回见面别谈房子和钱，也别在饭桌上比谁更难过。",
      "leave money and the house out of the first meeting, and don't compare who's grieving more.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我还没准备好见她。我想单独陪你吃顿饭，就咱俩，说说妈。”换成你们家的叫法。",
        "“I'm not ready to meet anybody yet. I'd like to have dinner with just you.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "这次不回去也行，早点说，再给自己排一件那天要做的事，找个人陪着。",
        "you can stay away this time. Say so early, and don't spend that day alone.",
      ],
    },
  },
  {
    name: "buyout",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /内退|买断(工龄)?|协商(解除|离职)|(大礼包|补偿金?|赔偿金?).{0,6}(走人|自愿走|主动走)/,
      /\bbuy-?out\b|\b(voluntary|early) (separation|severance|exit|retirement (package|offer|deal))\b|\b(package|severance|money) to (leave|go|quit)\b/,
    ],
    how: [
      "先别签。把两个数并排写下来：走能拿多少，留下能挣多少。",
      "Don't sign yet. Put two figures side by side: what you'd get for leaving, and what you'd earn by staying.",
    ],
    means: [
      "公司肯花钱请人走，后面可能还要裁，所以留下也不是全没风险。要看这笔钱够你过多久，下一份活好不好找。",
      "A company that pays people to leave may cut more jobs later, so staying has its risks, too. What counts is how long the money would last, and who'd hire you next.",
    ],
    watch: [
      "养老金、医保、没休的假怎么算，最晚哪天答复，都请公司写下来。",
      "get it in writing what happens to your pension, your health insurance and your unused vacation, and by which day they need an answer.",
    ],
    yes: {
      when: "week",
      text: [
        "签字以前，把文件拿给工会或者懂劳动法的律师看一遍。",
        "before you sign, have your union or an employment lawyer read the papers. An hour of that is cheap next to what you'd be giving up.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问公司两句：“条件还能不能谈？留下的人，接下来怎么安排？”",
        "ask them two things: “Can we talk about the terms?” and “What's planned for those who stay?”",
      ],
    },
  },
  {
    name: "less-pay",
    matter: "work",
    side: "rest",
    cues: [
      /(钱|工资|薪水|收入)(会)?(少|低).{0,16}(家|近|轻松|时间|双休|陪|清闲)|(降薪|少拿|少赚|少挣).{0,14}(家|近|轻松|时间|双休|陪)|(离家近|轻松|双休|清闲|稳定).{0,10}(钱|工资|薪水|收入)(少|低)/,
      /\b(less (money|pay)|pay cut|lower (pay|salary|wage)|(make|earn|pays?) less)\b.*\b(home|family|kids|hours|time|closer|remote|stress|nights?|nites?|weekends?)\b|\b(home|family|hours|closer|remote|stress|weekends?)\b.{0,30}\b(less (money|pay)|pay cut|pays? less)\b|\b(pays? (\w+ )?(more|better)|more (money|pay)|better (money|pay|paid)|higher (pay|salary))\b.{0,50}\b(shorter week|(four|4|three|3)[- ]days?\b|closer|remote|shorter|fewer|less stress|near home|home by)|\b((four|4)[- ]days?( a)? week|closer to home|remote|fewer hours|less stress)\b.{0,50}\b(pays? (\w+ )?(more|better)|more (money|pay)|better (pay|paid))\b/,
    ],
    how: [
      "先算清每个月真正少多少：税、路费、在外面吃饭的钱都减掉。",
      "First work out what you'd really lose each month, after taxes, gas and meals on the way.",
    ],
    means: [
      "少掉的钱，发工资那天就看得见；多出来的晚上，要过一阵才觉得出来。跟你一起住的人，早就知道值不值。",
      "You see the smaller paycheck at once, and feel the evenings at home only after a while. Whoever lives with you already knows what they're worth.",
    ],
    watch: [
      "离家近，不等于下班早。找一个正在做这份活的人，问他昨天几点到的家。",
      "closer to home doesn't always mean home earlier. Ask somebody who does that job what time they got in yesterday.",
    ],
    yes: {
      when: "week",
      text: [
        "这个月就照少的那份钱过日子，多的存起来。少了是什么滋味，先知道。",
        "live on the smaller pay for a month, and put the rest aside. Then you'll know what it's like.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问问有没有中间的办法：还做现在的活，每星期多在家一天。",
        "ask for something in between: the work you do now, with one more day a week at home.",
      ],
    },
  },
  {
    name: "after-baby",
    matter: "work",
    side: "rest",
    howFirst: true,
    cues: [
      /产假.{0,12}(回|上班|辞|还是)|全职(妈妈|爸爸|太太|主妇|在家|带)|辞职(在家)?带(娃|孩子)|(回去|继续)(上班|工作).{0,10}带(娃|孩子)/,
      /\b(after|from|when) (\w+ )?(maternity|parental|paternity) leave\b|\bstay(ing)? (at )?home with (the|my|our|him|her|them)\b|\bstay-at-home (mom|mum|dad|parent)\b/,
    ],
    how: [
      "先问单位有没有中间的办法：头半年少上几天，或者一部分在家做。",
      "Ask first for something in between: fewer days for the first half year, or some of them from home.",
    ],
    means: [
      "上班会想孩子，在家会想上班，哪一边都会缺一块。这不说明你是个不称职的家长。",
      "At work you'll miss the baby, and at home you'll miss work. Either way something's missing, and neither makes you a bad parent.",
    ],
    watch: [
      "别只拿工资减托费。社保、以后再找工作有多难，也要算进去。",
      "don't just subtract childcare from your pay. Count your pension, your insurance, and how hard it would be to get back in.",
    ],
    yes: {
      when: "week",
      text: [
        "照上班的样子过一个星期：六点起，孩子交给以后带的人。星期五看看一家人怎么样。",
        "live one week as if you were back: up at six, the baby with whoever would look after it. On Friday, see how all of you are.",
      ],
    },
    no: {
      when: "week",
      text: [
        "两个人一起定个期限：先在家到孩子一岁半，到那天再商量一次，不算一辈子的事。",
        "set a date together: “At home until then, and we'll talk again.” It needn't be forever.",
      ],
    },
  },
  {
    name: "prices",
    matter: "business",
    side: "doing",
    cues: [
      /^(?!.*(房东|房租|油价|物价|菜价|公司|机票)).*(涨价|提价|(价格|价钱|收费).{0,4}(涨|提高|调高))/,
      /\b(rais(e|ing)|increas(e|ing)|put(ting)? up|hik(e|ing)) (my|our) (\w+ )?(prices?|rates?|fees?)\b|\bcharg(e|ing) (my |our )?(customers |clients )?more\b/,
    ],
    how: [
      "先对新客人涨，看看还有多少人点头。",
      "Try the new price on new customers first, and see how many still say yes.",
    ],
    means: [
      "客人先看见的是活做得好不好，后看见的才是贵了一点。为一点钱就走的，多半平时也在还价。",
      "People notice good work before they notice a few percent. Those who leave over it were often the ones who haggled anyway.",
    ],
    watch: [
      "一次涨清楚，别每个月偷偷涨一点。老客人要先从你嘴里听到，别从账单上看到。",
      "do it once and openly, not a little every month. Regulars should hear it from you and not from the bill.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“从下个月起，价格会高一点，东西还是照原来的做。谢谢你一直来。”",
        "“From next month on, my prices go up a little, so that I can keep doing this well. Thank you for coming.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先找出最费工、最不赚的那一样，停掉它，或者只改它的价。",
        "find the one thing that takes the most work and earns the least. Drop it, or change only that price.",
      ],
    },
  },
  {
    name: "leave-school",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /^(?!.*(孩子|儿子|女儿|娃)).*(退学|休学|读不下去|挂科.{0,6}(多|退|怎么办))/,
      /^(?!.*\b(son|daughter|kid|child)\b).*\b(drop(ping)? out|(leave|quit) (college|nursing school|med school|law school|grad school|school|uni|university))\b/,
    ],
    how: [
      "先别退。这星期去找老师或者辅导员，问还能怎么补救。",
      "Don't leave yet. See your advisor this week, and ask what can still be saved.",
    ],
    means: [
      "在读和退学中间，多半还有别的路：只退一门课，重修，停一个学期。不去问，没有人会主动告诉你。",
      "Between staying and leaving there's usually something else: withdrawing from one class, taking it again, a term off. Nobody tells you unless you ask.",
    ],
    watch: [
      "每条路都有截止日期，也会影响学费和贷款。先把日子问清楚。",
      "each of these has a last day, and some change what you owe. Ask about the dates and about your loans first.",
    ],
    yes: {
      when: "today",
      text: [
        "给最难那门课的老师写一句：“这门课我跟得吃力，要怎么做才能过？”",
        "write to whoever teaches the hardest class: “I'm struggling with this. What would it take to pass?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "写下离开以后的第一个星期一，你几点起、去哪儿、做什么。写得出来，停一学期也许合适。写不出来，先把课救回来。",
        "write down your first Monday after leaving: when you'd get up, where you'd go, what you'd do. If that's easy, a term off may be right. If it stays blank, save the class first.",
      ],
    },
  },
  {
    name: "child-overnight",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(让|放心|同意|答应).{0,4}(孩子|儿子|女儿|娃|她|他).{0,12}(过夜|露营|夏令营|聚会|派对|演唱会|同学家|朋友家)/,
      /\blet (my|our|him|her|them)\b.{0,60}\b(overnight|sleepover|sleep over|spend the night|party|concert|camp|camping|trip with)\b/,
    ],
    how: ["先给那边的大人打个电话，打完再定。", "Call the grown-up who'll be there, and decide after that."],
    means: [
      "两分钟的电话，比担心一个星期管用：谁在家，谁接送，几点结束。不高兴你问的大人，也算答了你。",
      "Two minutes on the phone tell you more than a week of worrying: who's there, who drives, when it ends. A parent who minds being asked has told you something, too.",
    ],
    watch: [
      "跟孩子说好一个暗号，发过来，你多晚都去接，什么也不问。",
      "agree on a code word. When it comes by text, you go and pick them up, at any hour, and ask nothing.",
    ],
    yes: {
      label: ["可以这样问", "You could ask"],
      text: [
        "“晚上谁在家？还有谁来？半夜有事，我打哪个号码？”",
        "“Who'll be there at night? Who else is coming? Which number do I call at midnight?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "这次说不行，同时给一个行的：先请那个朋友来你家住一晚，接送的时候见见家长。",
        "say no to this one and yes to another: have the friend stay at your place first, and meet the parents at the door.",
      ],
    },
  },
  {
    name: "grown-child-home",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(儿子|女儿|孩子).{0,16}(啃老|不(上班|工作|找工作|出门)|在家(躺|待|闲|玩)|赶出去)|赶.{0,4}(儿子|女儿|孩子).{0,4}出去/,
      /\b(son|daughter|stepson|stepdaughter)\b.{0,30}\b(does nothing|lies around|sleeps all day|sits around|on the couch)\b|\b(son|daughter|stepson|stepdaughter|kid|(1[89]|2\d|3\d)[- ](year|yr)s?[- ]old)\b.{0,60}\b(no job|not working|won't (work|get a job|move out)|kick (him|her|them) out|(should|doesn't|won't|never) pay(s|ing)? (\w+ )?rent|in (my|our) basement|(dropped|flunked) out|pretend\w* to (go|work|study|be))\b/,
    ],
    how: [
      "先别赶人。给个期限，再给一份家里的活。",
      "Don't throw {him|them} out. Set a date, and share out the work at home.",
    ],
    means: [
      "吵一架，只管得住一个下午。说清楚住到哪天、交多少、做什么，两边都有数。",
      "A fight changes one afternoon. What changes more is knowing until when, for how much, and who does the dishes.",
    ],
    watch: [
      "整天睡，也可能是病了。直接问一句过得怎么样。要是做什么都没意思，一起去看医生。",
      "sleeping all day can be an illness. Ask straight out how {he's doing|they're doing}. If nothing is any fun anymore, see a doctor together.",
    ],
    yes: {
      when: "week",
      text: [
        "一起写三行：每月交多少，管哪几样家务，哪天以前找到工作、课程或者别的打算。写完贴在冰箱上。",
        "write down three things together: what {he pays|they pay}, which chores are {his|theirs}, and by which day there's a job, a course or another plan. Put it on the fridge.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“家里你可以住。从下个月起，饭钱你自己出。”说了就照做。",
        "“You can live here. From next month on, you pay for your food.” Then stick to it.",
      ],
    },
  },
  {
    name: "share-children",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /前(夫|妻|任).{0,16}(带|接|陪).{0,4}(孩子|儿子|女儿|娃).{0,12}(过年|过节|旅游|出去|暑假|寒假|周末|生日)/,
      /\b(my|the|his|her) ex\b.{0,24}\b(take|have|keep|see|bring|get)\b.{0,12}\b(kids?|children|son|daughter|boys|girls)\b.{0,40}\b(christmas|thanksgiving|easter|holidays?|weekends?|summer|vacation|birthday|new year'?s?|break|my (year|week|turn))\b/,
    ],
    how: [
      "孩子想去，你又能换回一次，就答应，换的那次要写下来。",
      "If the children want to, agree, and get the next one in return. Put that in writing.",
    ],
    means: [
      "轮到谁，孩子过几年就忘了。记得住的是，那天大人有没有吵。",
      "In a few years the children won't know whose turn it was. They'll remember whether you two fought over it.",
    ],
    watch: [
      "法院判过的，改动要两边都写明白。要带出国，先问律师。",
      "if a court has set the days, both of you should agree to a change in writing. Before a trip abroad, ask a lawyer.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“这次可以。下一个节日孩子跟我过。同意的话，回我一句。”",
        "“All right for this time. The next holiday is mine. Please write back that you agree.”",
      ],
    },
    no: {
      label: ["可以这样写", "You could write"],
      text: [
        "“这次还是照原来说的。后面那个周末归你，当天让孩子跟你视频。”",
        "“I'd like to keep to our plan this time. How about the weekend after, and a video call on the day itself?”",
      ],
    },
  },
  {
    name: "settling-in",
    matter: "children",
    side: "people",
    howFirst: true,
    cues: [
      /(孩子|儿子|女儿|娃).{0,16}(适应|习惯|合群|跟得上)|(转学|换学校|搬家|搬过去).{0,14}(孩子|儿子|女儿|娃)/,
      /\b(kids?|children|sons?|daughters?|boys?|girls?|toddler|he|she|they)\b.{0,16}\b(adjust|settle in|fit in|get used to|make (new )?friends (there|at the new))\b|\b(mov\w+|chang\w+ schools?|new school)\b.{0,40}\b(hard on|bad for|hurt|mess up) (the|my|our) (kids?|children|son|daughter)\b/,
    ],
    how: [
      "多数孩子几个月就熟了，有了第一个朋友，还会更快。",
      "Most children settle in within a few months, and sooner once they've made one friend.",
    ],
    means: [
      "熟的东西一下子全没了，新的要一样一样来。头几个星期发脾气、黏人，都算正常。",
      "They lose everything they know at once, and the new things come one by one. A few weeks of being angry or clingy belong to it.",
    ],
    watch: [
      "过了一个月还是不吃、不睡、不肯上学，就找老师，也看看医生。",
      "if there's still trouble with eating, sleeping or going to school after a month, talk to the teacher and a doctor.",
    ],
    yes: {
      when: "week",
      text: [
        "让孩子自己定几样：房间什么颜色，第一晚吃什么，先去哪儿玩。",
        "let them decide a few things: the color of the room, dinner on the first night, which place to see first.",
      ],
    },
    no: {
      when: "week",
      text: [
        "约好每个星期天跟老朋友视频，再在新地方找一样一样的：同一种球，同一种早饭。",
        "fix a call with an old friend for every Sunday, and find one thing that stays the same: the sport, the pizza, the bedtime story.",
      ],
    },
  },
  {
    name: "whom-to-invite",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(请不请|叫不叫|要不要(请|叫)|该不该(请|叫)|邀请).{0,14}(婚礼|生日|满月|毕业|年夜饭)|(婚礼|生日|满月|毕业|年夜饭).{0,10}(请不请|叫不叫|要不要(请|叫)|该不该(请|叫))/,
      /\b(not |un)?invit(e|ing)\b.{0,40}\b(wedding|party|birthday|graduation|christmas|thanksgiving|baby shower)\b/,
    ],
    how: [
      "以后翻照片，少了谁你会难过，就请谁。",
      "Invite the people you'd miss when you look at the pictures later.",
    ],
    means: [
      "请了，不等于什么都原谅了。不请，也不算报复。那是你的一天。",
      "An invitation doesn't mean that all is forgiven, and leaving somebody out isn't revenge. It's your day.",
    ],
    watch: [
      "先问一个人：要跟{他|那个人}同桌、当年又最受伤的那一位。",
      "ask one person first: the one who was hurt the most and would have to sit in the same room.",
    ],
    yes: {
      label: ["可以这样写", "You could write"],
      text: [
        "“那天我想请你来，就当客人坐坐。来不来，星期五以前告诉我。”",
        "“I'd like you to be there, as a guest. Please tell me by Friday whether you'll come.”",
      ],
    },
    no: {
      label: ["可以这样写", "You could write"],
      text: [
        "“那天我们只请了很少的人。改天我单独跟你吃顿饭。”",
        "“We're keeping it small. I'd rather meet you on another day, just the two of us.”",
      ],
    },
  },
  {
    name: "go-and-see",
    matter: "love",
    side: "people",
    cues: [
      /(飞|买.{0,3}票|坐.{0,4}(车|高铁|飞机)|跨(省|国)).{0,10}(看|见|找)(他|她|男友|女友|男朋友|女朋友|对象)/,
      /\b(ticket|flight|fly|plane|drive|travel|train)\b.{0,24}\b(see|visit|meet|surprise) (him|her|them|my (boyfriend|girlfriend|bf|gf))\b/,
    ],
    how: [
      "先问一句：“我想来看你，哪个周末方便？”",
      "Ask first: “I'd like to come and see you. Which weekend?”",
    ],
    means: [
      "发消息，看到的是对方一天里最好的十分钟。在一个城市待三天，别的也就看到了。",
      "Texting shows you the best ten minutes of somebody's day. Three days in the same town show you the rest.",
    ],
    watch: [
      "住处和回程票自己订，把地址告诉一个朋友。没见过面的，先视频，一分钱都别转。",
      "book your own room and your own way back, and tell a friend where you are. If you've never met in person, see each other on video first, and send no money.",
    ],
    yes: {
      when: "week",
      text: [
        "给两个日子让对方挑，只待三四天：够看清楚，也够想念。",
        "offer two dates, and stay three or four days. That's long enough to know, and short enough to miss each other.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先视频两次，不聊天，各做各的饭、洗各的碗。闷着也舒服，再买票。",
        "first have two video calls on which you both just cook and do the dishes. If it's still good when it's dull, book.",
      ],
    },
  },
  {
    name: "kept-hidden",
    matter: "love",
    side: "people",
    cues: [
      /不(发|晒)(我|合照|我们)|从不发我|(点赞|关注).{0,6}(前任|前女友|前男友)|不(公开|官宣|承认)|不(介绍|带)我(给|去|见)|(没|从来没|还没)带我(去)?见(过)?/,
      /\bred flag\b|\b(never|doesn't|does not|won't) (post(s)?|introduce(s)?|mention(s)?) (me|us|a picture of us)\b|\bstill (follows|likes|talks to) (his|her) ex\b|\bwon't call me (his|her) (girlfriend|boyfriend)\b/,
    ],
    how: ["说出你想要什么，别数对方少做了什么。", "Say what you'd like, instead of counting what's missing."],
    means: [
      "有人是什么都不爱往外说，有人是有事瞒着，从外面看，一个样。你说了在意，{他|对方}怎么做，才分得出来。",
      "Some people never show anything, and some have something to hide. From the outside it looks the same. You can tell by what happens once you've said that it matters to you.",
    ],
    watch: [
      "一样是习惯。朋友不让见、周末找不到人、手机总扣着，几样凑在一起，就不是了。",
      "one thing is a habit. If you never meet the friends and never get a weekend either, it's more than that.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“要是你朋友都知道有我，我会很高兴。你怎么想？”",
        "“It would mean a lot to me if your friends knew about us. How do you feel about that?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "看两个星期，别看两个小时：约你吗？说打电话就打吗？问不问你今天怎么样？",
        "look at two weeks instead of two hours: are there plans with you, calls that come when they were promised, questions about your day?",
      ],
    },
  },
  {
    name: "wedding-plans",
    matter: "love",
    side: "people",
    howFirst: true,
    moments: ["engaged", "wedding-plans"],
    cues: [
      /(筹备|准备|操办)婚礼|婚礼.{0,6}(怎么办|预算|筹备|顺利|请多少)/,
      /\bwedding (plans?|planning|budget|guest list|venue)\b|\bplan(ning)? (a|my|our|the) wedding\b/,
    ],
    how: [
      "恭喜！先定两样，后面就顺了：请多少人，花多少钱。",
      "Congratulations! It gets easier once two things are settled: how many guests, and how much money.",
    ],
    means: [
      "为婚礼吵架，多半吵的就是这两样。谁出钱，谁就想说话，这一句早点问。",
      "Most fights about a wedding are about one of the two. And whoever pays would like a say, so ask about that early.",
    ],
    watch: [
      "两边家里都听过人数以前，什么定金都别交。",
      "don't pay a deposit for anything before both families have heard the number.",
    ],
    yes: {
      when: "week",
      text: [
        "两个人各写三样最在意的。钱花在这六样上，别的从简。",
        "each of you writes down the three things that matter most. Spend on those six, and keep the rest simple.",
      ],
    },
    no: {
      when: "week",
      text: ["每星期留一个晚上，谁都不提婚礼。", "keep one evening a week on which nobody mentions it."],
    },
  },
  {
    name: "their-things",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(遗物|(去世|过世|走了|不在了?)(的|以后)?.{0,16}(衣服|东西|戒指|手表|车|工具|房间|书房)).{0,16}(扔|送|卖|留|收拾|处理|给|摘|改成)|(摘|戴).{0,6}(婚戒|戒指).{0,12}(老伴|老公|老婆|他|她)/,
      /\b(late|dead) (husband|wife|mom|mum|mother|dad|father|son|daughter|brother|sister|grand\w+)'?s (\w+ )?(tools|clothes|ring|things|watch|car|truck|room|stuff|books|records|workshop|garage|desk|guitar|piano|boat)\b|\btak(e|ing) off (my|the) wedding (ring|band)\b|\b(give|throw|sell|donate|keep|clean|clear)\w*\b.{0,16}\b(his|her|dad's|mom's) (clothes|tools|things|stuff|room|closet)\b.{0,30}\b(died|passed|gone|death|funeral)\b/,
    ],
    how: [
      "什么时候都不算早，也不算晚。舍得了，再动。",
      "It's never too soon or too late. Do it when it feels more like a gift than like a loss.",
    ],
    means: [
      "东西交出去，人不会跟着走远。给一个会用它的人，它还能陪着家里好多年。",
      "Parting with a thing takes nothing away from the person. With somebody who'll use it, it stays in the family for a long time.",
    ],
    watch: ["有人催你快点收拾，就说：“我自己定日子。”", "if anybody hurries you, say, “I'll pick the day.”"],
    yes: {
      when: "week",
      text: [
        "先挑一样自己留下，再动别的。送出去的时候，讲一件跟它有关的小事。",
        "choose one thing to keep for yourself first. When you hand over another, tell the story that goes with it.",
      ],
    },
    no: {
      when: "today",
      text: [
        "先收进一个盒子，写上今天的日期，放在拿得到的地方。想看的时候，打开就是。",
        "put it in a box with today's date on it, where you can reach it. You can open it whenever you like.",
      ],
    },
  },
  {
    name: "friend-far",
    matter: "friends",
    side: "people",
    isForAll: true,
    howFirst: true,
    cues: [
      /(朋友|闺蜜|同桌|同学).{0,10}(搬走|转学|搬去|搬到|出国|去外地)/,
      /^(?!.*\bmake friends\b).*\b(friends?|bestie|bff)\b.{0,40}\b(mov(es?|ed|ing) (away|to)|far away|different (schools?|states?|cit(y|ies)))\b/,
    ],
    how: [
      "住得远，也能是好朋友，只要两个人都记得联系。",
      "You can stay friends from far away, as long as you both keep in touch.",
    ],
    means: [
      "刚分开的几个星期最想。后来话会少一点，一见面又跟从前一样。",
      "The first weeks are the worst. Later you may talk less, and when you meet, it's as if nobody had left.",
    ],
    watch: [
      "有一阵没回你，多半是那边正忙着认识新的人，不是不要你了。",
      "no answer for a while mostly means a lot of new faces over there. It doesn't mean that you've been replaced.",
    ],
    yes: {
      when: "week",
      text: [
        "定一个你们俩的时间，比如每个星期天下午视频，一起玩同一个游戏，或者看同一部片子。",
        "pick a time that's yours, such as a video call every Sunday, and play the same game or watch the same show.",
      ],
    },
    no: {
      when: "week",
      text: [
        "在分开以前，一起做一样东西，一人留一半：一本相册，一串手链，一张地图。",
        "before the move, make something together and keep half of it each: an album, two bracelets, a map.",
      ],
    },
  },
  {
    name: "big-dream",
    matter: "self",
    side: "doing",
    isForAll: true,
    howFirst: true,
    cues: [
      /(当|成为|做).{0,6}(明星|球星|网红|宇航员|主播|歌手|演员|作家|画家|冠军|职业(选手|球员))(吗|么|[?？]|$)|(能|会)不?(能|会)?(出名|红)/,
      /\b(be|become|being) (a |an |the )?(\w+ )?(famous|pro|professional|star|astronaut|youtuber|streamer|singer|rapper|actor|actress|author|champion|president)\b/,
    ],
    how: [
      "谁也不知道。知道的是，走到那儿的人，都从小就天天练。",
      "Nobody knows that yet. The ones who got there all did a bit of it nearly every day.",
    ],
    means: [
      "能不能出名，有一半靠运气。练得好不好，靠你，而且练的时候本来就好玩。",
      "Being famous is half luck. Getting good at it is up to you, and that's the part that's fun.",
    ],
    watch: [
      "有人说交一笔钱就让你出名，那是骗人的。",
      "anybody who promises to make you famous for money is lying.",
    ],
    yes: {
      when: "today",
      text: [
        "挑最不拿手的那一样，练二十分钟，在纸上画一个勾。看看能连着画几个。",
        "take the one thing you're worst at, practice it for twenty minutes, and check it off on a list. See how long a row you get.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个比你厉害的人，问一句：“你刚开始的时候，练什么？”",
        "ask somebody who's better than you, “What did you practice when you started?”",
      ],
    },
  },
  {
    name: "after-tryout",
    matter: "study",
    side: "rest",
    isForAll: true,
    isOfPeople: true,
    howFirst: true,
    cues: [
      /(选拔|试训|试镜|海选|考级|面试演奏).{0,16}(完了|过了|昨天|上周|刚|搞砸|出错|没发挥|紧张)/,
      /^(?=.*\b(auditions?|auditioned|try-?outs?|tried out)\b)(?!.*\b(tomorrow|next|coming up|should i)\b).*\b(was|were|yesterday|last (night|week|month)|this morning|had (my|an?|the) (\w+ )?(audition|try-?out)|dropped|did i (make|get)|did i (blow|ruin|fail|mess up|bomb)|messed|screwed|blew|bombed|froze|forgot|went|auditioned|tried out)\b.*/,
    ],
    how: [
      "现在轮到他们定了。一处出错，很少就此落选。",
      "It's up to them now, and one slip seldom decides it.",
    ],
    means: [
      "你记得的是出错的那几秒，他们看的是整场，还有你出错以后怎么接下去。",
      "You remember the few seconds that went wrong. They saw all of it, and how you went on afterward.",
    ],
    watch: [
      "别在心里一遍遍重来，也别去打听别人发挥得怎么样。",
      "don't go through it again all night, and don't ask how the others did.",
    ],
    yes: {
      when: "today",
      text: [
        "把出错的那一处慢慢来一遍，来顺了就收起来，去玩。",
        "do the part that went wrong once more, slowly, for yourself. Then put it away and go out.",
      ],
    },
    no: {
      when: "today",
      text: [
        "问清哪天出名单，那天约个朋友一起看。没进，就去问一句：“下次我该练什么？”",
        "find out when they'll tell you, and have a friend with you then. If it's a no, ask, “What should I work on for next time?”",
      ],
    },
  },
  {
    name: "tryout",
    matter: "study",
    side: "doing",
    isForAll: true,
    howFirst: true,
    cues: [
      /选拔|试训|试镜|海选|(进|选上|入选).{0,4}(校队|球队|合唱团|乐队|国家队|剧组|社团)/,
      /\btry-?outs?\b|\bauditions?\b|\bmake (varsity|jv|the (\w+ )?(team|squad|cut|cast|band|choir))\b|\bget (the|a) (part|role|lead|solo)\b/,
    ],
    how: [
      "谁会选上，要到那天才知道。你能做的，是把拿手的那一样先亮出来。",
      "Nobody knows before the day. What you can do is show the thing you're best at first.",
    ],
    means: [
      "挑人的看的不只是本事，还看谁肯听、谁丢了球马上去追。",
      "They don't only look at who's best. They look at who listens, and who keeps going after a mistake.",
    ],
    watch: [
      "前一晚别加练，腿和嗓子都要歇。",
      "no extra practice the night before. Legs and voices need the rest.",
    ],
    yes: {
      when: "today",
      text: [
        "拿手的练十遍，最不拿手的也练十遍，然后收拾好明天要带的，早点睡。",
        "do your best move ten times and your weakest ten times. Then pack your things and go to bed early.",
      ],
    },
    no: {
      label: ["没选上的话", "If it doesn't work out"],
      text: [
        "问一句：“我下次要练好哪一样？”问了的人，下次最容易被记住。",
        "ask, “What should I work on for next time?” They remember the ones who ask.",
      ],
    },
  },
  {
    name: "shop-closed",
    matter: "business",
    side: "rest",
    howFirst: true,
    cues: [
      /(店|铺|馆|摊).{0,8}(关|歇|休息|放假|不开门|开门).{0,8}(过年|春节|国庆|中秋|元旦|节|几天|周[一二三四五六日])|(过年|春节|国庆|中秋|元旦|节).{0,8}(店|铺|馆|摊).{0,6}(关|歇|开)/,
      /\b(close|open|shut)\b.{0,12}\b(shop|store|salon|restaurant|cafe|bakery|studio|office|business)\b.{0,40}\b(christmas|thanksgiving|new year'?s?|holidays?|sundays?|mondays?|summer|week|day)\b/,
    ],
    how: [
      "翻出去年那几天的账，赚的不够工钱，就关。",
      "Look up what you took in on those days last year. If it didn't pay the wages, close.",
    ],
    means: [
      "歇几天，客人不会跑。歇好了的老板，一月份脾气好。",
      "Customers don't leave over a few days. And everybody likes an owner who's had some sleep.",
    ],
    watch: [
      "白跑一趟的客人才会生气。门上、网上、电话里，都早点写清楚哪天开。",
      "people only mind standing in front of a locked door. Put the days on it, online and on your voicemail well ahead.",
    ],
    yes: {
      when: "today",
      text: [
        "写一张告示：哪天关，哪天开，急事打哪个电话。贴出去，发出去。",
        "write the sign: closed from, open again on, and whom to call if it's urgent. Put it up and post it.",
      ],
    },
    no: {
      when: "week",
      text: [
        "开半天，只留卖得最好的几样，人也轮着来。",
        "open for half a day with only what sells best, and take turns.",
      ],
    },
  },
  {
    name: "shop-lease",
    matter: "business",
    side: "doing",
    howFirst: true,
    cues: [
      /(店面|铺子|门面|商铺|店里?的?房东).{0,16}(涨|卖|到期|收回|续租|不租)|房东.{0,12}(涨|卖|收回|不租).{0,8}(店|铺|门面)/,
      /\b(landlord|building|lease)\b.{0,40}\bmy (\w+ )?(shop|store|salon|restaurant|cafe|bakery|studio|gym|business|bar)\b|\bmy (\w+ )?(shop|store|salon|restaurant|cafe|bakery|studio|gym|business|bar)('s)?\b.{0,24}\b(lease|landlord|building)\b/,
    ],
    how: [
      "先翻租约：到哪天，换了房东还算不算数，能不能先续。",
      "Read your lease first: how long it runs, whether a new owner is bound by it, and whether you can renew now.",
    ],
    means: [
      "房子卖了，租约多半还在。新房东也想要一个按时交租的人，你手里不是没有牌。",
      "In most places a lease goes on when the building is sold. And a new owner likes somebody who pays on time, so you have something to offer.",
    ],
    watch: [
      "口头答应的都不算，什么都别签，先让懂租约的律师看一眼。",
      "nothing counts that was only said. Sign nothing before a lawyer who knows business leases has read it.",
    ],
    yes: {
      label: ["可以这样写给房东", "You could write to the owner"],
      text: [
        "“我想继续租。下一任房东会接着认我的租约吗？请书面回我。”",
        "“I'd like to stay. Will the next owner take over my lease as it is? Please answer in writing.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "在附近看两处，问清租金和押金。有了退路，谈起来不慌。",
        "look at two other places nearby, and ask for the rent and the deposit. It's easier to talk when you have somewhere to go.",
      ],
    },
  },
  {
    name: "second-thoughts",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(订婚|快结婚|要结婚|准备结婚|马上结婚|答应(了)?(他|她|求婚)).{0,30}(犹豫|别人|后悔|不确定|不甘心|怕|前任|没感觉)/,
      /^(?=.*\b(engaged|proposed|propose|said yes|getting married|my wedding|our wedding|fianc[eé]e?)\b)(?=.*\b(somebody else|someone else|another (man|woman|guy|girl)|cold feet|doubts|second thoughts|not sure|having doubts|wrong person)\b)/,
    ],
    how: [
      "先弄清楚一件事：你想的是那个人，还是没走的那条路？",
      "Find out one thing first: is it that person you miss, or the road you won't be taking?",
    ],
    means: [
      "定下来以前，心里多半会晃一晃，不一定是选错了。可是晃了几个月还不停，就得听。",
      "Most people waver before something that's meant to last, and it needn't mean that you chose wrong. If it goes on for months, listen to it.",
    ],
    watch: [
      "别去找那个人试一试，也别因为请帖发了，就硬着头皮办。",
      "don't test it by seeing that somebody. And don't go through with anything only because the invitations are out.",
    ],
    yes: {
      when: "week",
      text: [
        "写下来：十年以后一个平常的星期二，你希望谁在厨房里？写第一个想到的名字。",
        "write it down: on an ordinary Tuesday in ten years, whom would you like to find in the kitchen? The first name counts.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我们慢一点好不好？不是不要你，我想想清楚了再点头。”",
        "“I'd like us to slow down a little. I'm not leaving. I want to be sure when I say it.”",
      ],
    },
  },
  {
    name: "quote",
    matter: "home",
    side: "doing",
    howFirst: true,
    cues: [
      /(装修|师傅|工头|施工队|修(屋顶|漏水|空调|车)|4s店|修理厂).{0,12}(报价|靠谱|可信|能信|坑|要价|贵不贵|说(要|得|该)换)/,
      /\b(contractor|roofer|plumber|electrician|handyman|mechanic|builder|painter|guy who)\b.{0,40}\b(trust|quoted?|estimate|legit|rip\w* (me )?off|overcharg\w*|grand|\d{3,})\b|\b(garage|shop|dealer\w*|place|mechanic|dentist)\b.{0,12}\b(says?|said|told me|claims?)\b.{0,16}\b(i|it|my (car|truck|\w+)) needs?\b|\btrust (the|this|my|a) (contractor|roofer|plumber|electrician|handyman|mechanic|builder|painter)\b/,
    ],
    how: [
      "先再找两家报价，要分项写明的，再定。",
      "Get two more quotes first, each with the parts and the work listed separately.",
    ],
    means: [
      "三张单子放在一起，谁少写了一样，谁多要了一半，一眼就看得出来。",
      "With three of them side by side, you can see who left something out and who's asking double.",
    ],
    watch: [
      "要你今天就定、先付一大半、只收现金的，别用。",
      "stay away from anybody who needs an answer today, wants most of the money up front, or takes only cash.",
    ],
    yes: {
      when: "today",
      text: [
        "问他要两个老客户的电话，打过去问一句：“完工以后，加过钱吗？”",
        "ask for two earlier customers, call them, and ask, “Did the price go up along the way?” Look up the license and the insurance, too.",
      ],
    },
    no: {
      when: "week",
      text: [
        "要是不急，先只修最坏的那一处，看活做得怎么样。",
        "if it can wait, have only the worst spot repaired first, and see how the work turns out.",
      ],
    },
  },
  {
    name: "staff-habits",
    matter: "business",
    side: "people",
    howFirst: true,
    cues: [
      /(店里|请的|雇的).{0,8}(小姑娘|小伙子?|阿姨|师傅|人).{0,8}(迟到|偷懒|玩手机|请假|出错)|(店员|员工|伙计|徒弟|手下|保姆|阿姨).{0,14}(迟到|偷懒|玩手机|请假|出错|顶嘴|不听)/,
      /\b(employees?|workers?|staff|cook|barista|assistant|nanny|cashier|driver|server|hire)\b.{0,30}\b(late|lazy|on (his|her|their) phone|call(s|ing)? (in|out)( sick)?|no[- ]shows?|mistakes|rude|slacking)\b/,
    ],
    how: [
      "单独说，当天说：先说你看见的，再问是什么卡住了。",
      "Tell them alone, on the day it happens: first what you saw, then, “What's in the way?”",
    ],
    means: [
      "为同一件事生了一个月气，对方可能还不知道你在意。知道了缘由，有时候改一个钟点就好。",
      "You may have been annoyed for a month, and they may not know that it matters. Sometimes there's a bus or a child behind it, and another starting time solves it.",
    ],
    watch: ["别当着客人和同事说，也别说“你总是”。", "not in front of others, and without “you always.”"],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这星期有三天晚了二十分钟，门口站着客人。下星期起，八点，行不行？”",
        "“Three times this week you came twenty minutes late, and customers were waiting. From Monday on, eight sharp. Can you do that?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "说好了还照旧，就写下来：哪天，什么事，再有一次会怎么样。两个人都签字。",
        "if nothing changes, put it in writing: the days, what has to change, and what follows if it doesn't. You both sign.",
      ],
    },
  },
  {
    name: "too-fast",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(才|刚)(认识|谈|在一起|交往).{0,10}(就|他就|她就).{0,10}(说爱我|同居|结婚|见家长|见父母|表白)|(进展|发展).{0,4}太快/,
      /\b(moving|going) too fast\b|\blove ?bomb\w*\b|\bsaid (he |she )?(i )?loves? (me|you)\b.{0,20}\b(after|already|\d+|three|two|one) ?\w*\b|(?<!\b(broke up|dumped|left me|job|work|here|school|quit|leave|practice|lessons)\b.{0,20})\bafter (only )?(\d|one|two|three|four|a few) (dates?|days|weeks?|months?)\b/,
    ],
    how: [
      "不用跟着跑。说一句：“我也喜欢你，我想慢一点。”",
      "You needn't keep pace. Say, “I like you, and I'd like to go slower.”",
    ],
    means: [
      "有人心热得快，有人想早点把你拴住。你说了慢一点，{他|对方}怎么接，就看得出是哪一种。",
      "Some people warm up fast, and some want to tie you down early. How {he takes|they take} “slower” tells you which it is.",
    ],
    watch: [
      "一说慢就生气，或者不高兴你见朋友，那就走远一点。",
      "if “slower” makes {him|them} angry, or your friends become a problem, step away.",
    ],
    yes: {
      when: "week",
      text: [
        "照你自己的步子约：一星期见两次，别的晚上留给朋友和自己。",
        "plan the week at your own speed: two evenings together, and the others for your friends and yourself.",
      ],
    },
    no: {
      when: "today",
      text: [
        "问问一个认识你很久的朋友：“我跟{他|这个人}在一起，看起来像我自己吗？”",
        "ask somebody who's known you for years, “Do I seem like myself with {him|them}?”",
      ],
    },
  },
  {
    name: "works-away",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|男友|女友|他|她|孩子他?爸).{0,12}(去外地|外派|常驻|出海|跑船|跑长途|工地|海外).{0,16}(工作|上班|挣钱|干|孩子|怎么办|同意|吗)/,
      /\b(husband|hubby|wife|boyfriend|girlfriend|partner|dad|he|she)\b.{0,40}\b(oil rig|offshore|deploy\w*|long haul|on the road|over the road|out of town|weeks? (gone|away|off|on)|travel(s|ing)? for work|work(s|ing)? away)\b/,
    ],
    how: [
      "先试半年，说好哪天一起算一次：钱、孩子、你们俩。",
      "Try it for six months, with a date on which you both look at the money, the children and the two of you.",
    ],
    means: [
      "难的不是分开那几天，是回来那几天：一个人撑惯了，一个人想歇着。",
      "The weeks apart are often easier than the first days back, when one of you has run everything alone and the other only wants to rest.",
    ],
    watch: [
      "留在家里的那个，也要有一天是自己的。多挣的钱，先拿一份请人帮忙。",
      "whoever stays at home needs time off as well. Spend a part of the extra money on help.",
    ],
    yes: {
      when: "week",
      text: [
        "把头一个月画在日历上：哪天走，哪天回，孩子病了谁来。空着的那几格，先找好人。",
        "draw the first month on a calendar: who's gone, who's home, who comes if a child is sick. Fill the empty squares before you say yes.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一家已经这么过的，问一句：“哪一天最难？”",
        "ask a family that lives like this, “Which day is the hardest?”",
      ],
    },
  },
  {
    name: "awaited-proposal",
    matter: "love",
    side: "people",
    howFirst: true,
    cues: [
      /(他|男友|男朋友|对象|女友|女朋友).{0,10}(会不会|会|要|打算|准备|什么时候).{0,8}求婚/,
      /\bget (him|her|my (boyfriend|girlfriend|partner)) to (propose|marry me|commit)\b|\bbring up (marriage|getting married|the future)\b|\bwon't propose\b|\b(he|she|boyfriend|girlfriend|bf|gf|partner)\b.{0,24}\b(gonna|going to|will|ever|about to|planning to|finally) (ever )?propose\b|\b(will|is) (he|she|my (boyfriend|girlfriend|bf|gf|partner)) (ever |finally |gonna |going to )*propos(e|ing)\b/,
    ],
    how: [
      "只有{他|对方}知道。你想好的，是你怎么回答。",
      "Only {he knows|they know}. What you can settle now is your answer.",
    ],
    means: [
      "等的时候，每顿饭都像是那顿饭。少猜一点，才吃得出味道。",
      "While you wait, every dinner looks like the one. Guess less, and you'll enjoy more of them.",
    ],
    watch: [
      "看见了戒指或者收据，就放回原处，一个字别提，让{他|对方}有这一刻。",
      "if you've found a ring or a receipt, put it back and say nothing. Let {him|them} have that moment.",
    ],
    yes: {
      when: "week",
      text: [
        "先跟自己说清楚三件事：在哪儿过日子，要不要孩子，钱怎么管。这三样谈得拢，点头就踏实。",
        "be clear with yourself on three things: where to live, whether you want children, and how you'd share money. Then a yes is easy.",
      ],
    },
    no: {
      label: ["要是等了很久，可以这样说", "If you've waited long, you could say"],
      text: [
        "“我想跟你结婚。你呢？”这句话谁先说都行。",
        "“I'd like to marry you. Would you?” Anybody may say it first.",
      ],
    },
  },
  {
    name: "lead-others",
    matter: "work",
    side: "doing",
    cues: [
      /(让|叫|要|想让)我(当|做|带|管|负责).{0,8}(主管|经理|组长|店长|团队|几个人|新人|全组|整个)/,
      /\b(put|putting) me in charge\b|\b(offered|want|asked) me (to be|to become|to run|to lead|to manage|the|a) (\w+ )?(manager|supervisor|foreman|team lead|lead|shift lead|team|store|department|crew|position|promotion)\b/,
    ],
    how: [
      "先问清三件：管几个人，谁说了算，出了事算谁的。",
      "First ask three things: how many people, what you may decide, and who answers for it when it goes wrong.",
    ],
    means: [
      "多出来的钱，头一个月就习惯了。多出来的电话，要接到你不干的那天。",
      "You get used to the extra money in a month. The extra phone calls keep coming.",
    ],
    watch: [
      "只加责任、不加人也不给权，那就不是升职。",
      "more duties without more say or more hands is no promotion.",
    ],
    yes: {
      when: "week",
      text: [
        "先谈成试三个月，钱照新的给，不合适还能回原来的位置。写下来。",
        "agree on three months at the new pay, with your old place to go back to. Get that in writing.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢您想到我。要是加到这个数，再给我一个帮手，我愿意。”",
        "“Thank you for thinking of me. With this much more, and one more pair of hands, I'd do it.”",
      ],
    },
  },
  {
    name: "somebody-drinks",
    matter: "family",
    side: "people",
    howFirst: true,
    cues: [
      /(爸|妈|哥|姐|弟|妹|老公|老婆|丈夫|妻子|男友|女友|儿子|女儿|朋友|他|她).{0,8}(又(开始)?喝(酒|多|醉)|(天天|每天|老是|总是)喝(酒|醉)|酗酒|喝酒喝)/,
      /\b(mom|dad|mother|father|brother|sister|husband|wife|boyfriend|girlfriend|son|daughter|friend)'s drinking\b|\bdrinks too much\b|\b(mom|mum|mother|dad|father|brother|sister|husband|wife|boyfriend|girlfriend|son|daughter|friend|he|she)('s| is| has| keeps?)? (\w+ )?(drinking|using|drunk|relaps\w+)( (again|too much|a lot|every (day|night)))\b/,
    ],
    how: [
      "等{他|人}清醒的时候说，只说你看见的，再问一句：“我能怎么帮？”",
      "Say it when {he's|they're} sober: what you've seen, that you're worried, and “How can I help?”",
    ],
    means: [
      "是你看错了，最多尴尬一会儿。没看错，多半也早就在等有人开口。你劝得动的是看医生，戒不戒，得{他|对方}自己来。",
      "If you're wrong, it's awkward for a minute. If you're right, they may have been waiting for somebody to notice. You can't stop it for them, but you can go along to a doctor.",
    ],
    watch: [
      "有孩子跟着喝醉的人，先把孩子接到你这儿。喝了还要开车，拿走钥匙，拦不住就报警。",
      "if a child is there with somebody who's drunk, bring the child to your place first. If they're about to drive, take the keys, or call the police.",
    ],
    yes: {
      when: "today",
      text: [
        "打个电话，听听声音，约明天上午见面。上午最清醒。",
        "call, hear how they sound, and arrange to meet tomorrow morning. That's the clearest time of the day.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找一个家属互助会，先自己去坐一次。那里的人都走过这一段。",
        "go to a group for families of people who drink. Everybody there has been where you are.",
      ],
    },
  },
  {
    name: "left-with-papers",
    matter: "grief",
    side: "doing",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(老伴|老公|老婆|爸|妈|丈夫|妻子|他|她).{0,16}(以前|从前|一直|都是).{0,10}(管(钱|账)|交(水电|费)|报税|办(手续|这些)|修|开车|做饭).{0,30}(不会|不懂|怎么办|从哪|不知道)/,
      /\b(husband|wife|mom|mum|dad|he|she)\b.{0,12}\b(always|used to) (did|do|handled?|took care of|take care of|paid|pay)\b.{0,30}\b(tax(es)?|bills|money|finances|paperwork|insurance|accounts|car|cooking|everything)\b/,
    ],
    how: [
      "先不办，先归拢：这个月来的信和单子，全放进一个盒子。",
      "Don't solve it yet, collect it: every letter and bill that comes this month goes into one box.",
    ],
    means: [
      "两个人过日子，总有一半的事只有一个人会。不会不丢人，一样一样学，多半比想的少。",
      "In every couple, each knows half of it. There's no shame in not knowing the other half, and it's usually less than it looks.",
    ],
    watch: [
      "主动上门帮你理财、叫你快点签字的，一律说：“我先问问孩子。”",
      "to anybody who offers to look after your money, or wants a signature soon, say, “I'll ask my family first.”",
    ],
    yes: {
      when: "week",
      text: [
        "请一个懂的人坐一个下午，把盒子过一遍，只写三样：哪些有期限，哪些自动扣，哪些不用管。",
        "have somebody who knows such things go through the box with you for an afternoon. For taxes, last year's return shows what's needed, and many libraries and senior centers help for free.",
      ],
    },
    no: {
      when: "today",
      text: [
        "只办一样：给银行打个电话，问哪些账单是自动付的。",
        "do one thing only: call the bank, and ask which bills are paid automatically.",
      ],
    },
  },
  {
    name: "stay-sober",
    matter: "habits",
    side: "people",
    howFirst: true,
    cues: [
      /(戒(酒|赌|毒|烟)(了)?.{0,4}[一二三四五六七八九十几两半\d]+(个)?(天|月|年)|已经戒了).{0,40}(去|参加|喝|见|吗|怎么办)/,
      /\b(been|i'm|im) (sober|clean)\b.{0,80}\b(go|party|bar|drinks?|drinking|wedding|team|friends|invited|old crowd)\b|\b(?<!we were )(sober|in recovery)\b.{0,60}\b(should i go|do i go|can i go|go)\b/,
    ],
    how: [
      "戒住了的日子最要紧。人可以见，换个不喝的地方。",
      "Staying sober comes first. See the people, and pick a place where nobody drinks.",
    ],
    means: [
      "真想见你的人，吃顿早饭也肯来。只肯在酒桌上见的，想的未必是你。",
      "Those who miss you will come to breakfast, too. Those who only meet over drinks may not be missing you.",
    ],
    watch: [
      "非去不可，就自己开车去，手里先端一杯别的，一觉得难受就走，不用解释。",
      "if you have to go, drive yourself, keep a glass of something else in your hand, and leave as soon as it gets hard. You owe nobody a reason.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: ["“我想你们了。星期六早上一起吃早饭？”", "“I've missed you guys. Breakfast on Saturday?”"],
    },
    no: {
      when: "today",
      text: [
        "给也在戒的朋友或者互助会的人打个电话，把这件事说一遍，再定。",
        "call your sponsor or a sober friend, tell them about it, and decide after that.",
      ],
    },
  },
  {
    name: "said-it-first",
    matter: "love",
    side: "rest",
    howFirst: true,
    cues: [
      /(说了?|讲了?)(我)?(爱|喜欢)(他|她|你).{0,16}(没(说|回)|不说|只说|沉默|谢谢|嗯)/,
      /\bwon'?t say (i love you|it back|he loves me|she loves me)\b|\bnever says (i love you|he loves me|she loves me)\b|\b(told|said to) (him|her|them) (that )?i (love|loved|like|liked) (him|her|them)\b.{0,40}\b(said|didn't|nothing|just|only|silence|laughed|changed the subject)\b|\b(didn't|won't|doesn't|never) (say|said) (it|i love you) back\b/,
    ],
    how: [
      "先别追着要回话。话已经到了，给{他|对方}一点时间。",
      "Don't ask for it back. It has been heard, so give {him|them} some time.",
    ],
    means: [
      "没有马上说，不等于没有。有人说之前，要先在心里过几遍。看这两个星期待你怎么样，比看那一句准。",
      "Not saying it at once doesn't mean no. Some people need to be sure before it's out. How you're treated in the next two weeks tells you more than one sentence.",
    ],
    watch: [
      "别收回来，说是开玩笑。你说的是真话，没有什么丢人的。",
      "don't take it back as a joke. It was true, and there's nothing embarrassing about that.",
    ],
    yes: {
      when: "week",
      text: [
        "照常见面，做点两个人都拿手的事，别提那天。",
        "meet as usual, do something you're both good at, and leave that evening alone.",
      ],
    },
    no: {
      label: ["过一阵还悬着，可以这样问", "If it's still open in a month, you could ask"],
      text: [
        "“我说过的话还算数。你不用也这么说，我只想知道，我们是不是往一个方向走。”",
        "“I meant what I said. You needn't say it, too. I'd just like to know whether we're headed the same way.”",
      ],
    },
  },
  {
    name: "joy-after-loss",
    matter: "grief",
    side: "people",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(走了|去世|过世|不在了).{0,40}(旅游|旅行|出去玩|聚会|过年|生日|唱歌|打牌|跳舞|食堂|活动|老年大学).{0,24}(去|合适|对不起|内疚|吗)/,
      /\b(died|passed|gone|late (husband|wife)|widow\w*)\b.{0,80}\b(cruise|trip|vacation|party|dancing|holiday|concert|wedding|have fun|laugh\w*|enjoy\w*)\b/,
    ],
    how: [
      "想去就去。高兴一会儿，不会把人忘掉。",
      "If a part of you would like to go, go. Having a good day doesn't mean you've forgotten.",
    ],
    means: [
      "难过和高兴可以在同一天。内疚说的是你有多在乎，不是你做错了什么。",
      "You can be sad and glad on the same day. The guilt shows how much you care, and not that you're doing anything wrong.",
    ],
    watch: [
      "事先说好，累了就可以一个人待着，谁也不用劝。",
      "agree beforehand that you may leave the table whenever you need to, and that nobody has to cheer you up.",
    ],
    yes: {
      when: "week",
      text: [
        "带一样小东西去，一张照片，一条围巾。到了好看的地方，替两个人看一眼。",
        "take something small along, such as a picture or a scarf. When there's a view, look at it for both of you.",
      ],
    },
    no: {
      label: ["还不想去，可以这样说", "If it's too soon, you could say"],
      text: [
        "“谢谢你想着我。这次先不去，下次还叫我。”",
        "“Thank you for thinking of me. Not this time, but please ask me again.”",
      ],
    },
  },
  {
    name: "first-without",
    matter: "grief",
    side: "rest",
    howFirst: true,
    isAfterLoss: true,
    cues: [
      /(第一个|头一个|第一次)(没有|没)(他|她|老伴|爸|妈|老公|老婆)的?(年|春节|中秋|生日|纪念日|节)|(他|她|老伴|爸|妈)(走|不在)了?以后的?第一个/,
      /\bfirst (one|christmas|birthday|thanksgiving|anniversary|holidays?|new year'?s?|valentine'?s?|mother'?s day|father'?s day|summer)\b.{0,12}\bwithout (him|her|them|my \w+)\b|\b(christmas|birthday|thanksgiving|anniversary|holidays?)\b.{0,24}\b(the|my|our) first without (him|her|them|my \w+)\b/,
    ],
    how: [
      "提前把那天排好：一件事给{他|从前}，一个人陪你。",
      "Plan the day before it comes: one thing in memory, and one person to keep you company.",
    ],
    means: [
      "最难熬的常常是前几天，不是当天。当天知道几点做什么，就有东西可以扶着。",
      "The days before are often worse than the day itself. When you know what happens at four o'clock, you have something to hold on to.",
    ],
    watch: [
      "不想过，也可以不过。答应了别人，临时改主意，不用道歉。",
      "you may also let it pass like any other day, and change your mind at the last minute. Nobody needs an apology for that.",
    ],
    yes: {
      when: "today",
      text: [
        "打电话约一个人：“那天陪我吃顿饭吧，聊不聊都行。”",
        "call somebody: “Would you have dinner with me that day? We needn't talk about it.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "挑一件你们从前在那天做的小事，照做一遍，或者改一个样子做。",
        "choose one small thing that you two used to do on that day. Do it once more, or do it differently.",
      ],
    },
  },
  {
    name: "driving-late",
    matter: "habits",
    side: "rest",
    howFirst: true,
    cues: [
      /(爸|妈|爷爷|奶奶|外公|老人|我).{0,10}(年纪大|岁|眼睛|眼神).{0,16}(还(能|要)?开车|不让(我)?开车|开车)/,
      /\b(stop|quit|give up|still be|keep) driv(ing|in)\b.{0,16}\b(at night|after dark|at (my|his|her) age)\b|\b(dad|mom|grandpa|grandma|eyes|eyesight|[78]\d)\b.{0,60}\b(still|stop|quit|keep|give up) driv(es?|ing|in)\b|\b(take|give up|hand over) (away )?(his|her|my|dad's|mom's) (car )?keys\b/,
    ],
    how: [
      "先去查一次眼睛，再找教练陪着开一圈。照那个结果定，不吵。",
      "Have the eyes checked first, and take one drive with an instructor. Go by what they say, and nobody has to argue.",
    ],
    means: [
      "夜里看不清，是慢慢来的，自己最晚才发现。先停夜里和高速，白天去买菜，多半还能开很久。",
      "Night vision fades so slowly that the driver is the last to notice. Giving up nights and highways often saves the daytime trips for years.",
    ],
    watch: [
      "最近蹭过车、走错过熟路，或者吃的药让人犯困，就先别开，这星期去看医生。",
      "with new scratches on the car, a wrong turn on a familiar road, or pills that make you sleepy, stop for now and see a doctor this week.",
    ],
    yes: {
      when: "week",
      text: [
        "写下晚上非去不可的几个地方，每个后面写一个能接送的人，或者叫车的号码。",
        "list the places that matter in the evening, and put a name or a taxi number next to each.",
      ],
    },
    no: {
      label: ["可以这样说", "You could say"],
      text: [
        "“夜里我不开了。那星期四打牌，谁来接？”",
        "“No more driving at night, then. Who picks me up on Thursdays?”",
      ],
    },
  },
  {
    name: "hidden-money",
    matter: "money",
    side: "people",
    howFirst: true,
    cues: [
      /(老公|老婆|对象|丈夫|妻子|他|她).{0,8}(藏|瞒着我?|偷偷).{0,6}(私房钱|钱|存|转|借)/,
      /\b(husband|wife|partner|boyfriend|girlfriend|he|she)\b.{0,16}\b(hiding|hid|hides|secret|lying about)\b.{0,12}\b(money|account|cash|debts?|credit card|spending)\b/,
    ],
    how: [
      "别去翻，约一个晚上，两个人把账户都打开看一遍。",
      "Don't search for it. Pick an evening, and open all the accounts together, yours first.",
    ],
    means: [
      "藏钱的缘由有好几种：准备惊喜，怕不够用，欠了债，想走。猜是猜不出来的。",
      "There are many reasons to hide money: a surprise, fear of running out, a debt, a plan to leave. You can't tell which by guessing.",
    ],
    watch: [
      "要是一分钱都不让你管，或者用你的名字借过钱，先查自己的信用记录，再去问律师。",
      "if you're kept from all money, or something was borrowed in your name, check your credit report and talk to a lawyer.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我想心里有个数，星期天一起把账理一遍，好吗？”",
        "“I'd like to know where we stand. Can we go through everything on Sunday?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "写下你亲眼看见的：哪天，多少钱，哪个账户。只说这几样。",
        "write down what you saw yourself: the day, the sum, the account. Keep to that when you talk.",
      ],
    },
  },
];
