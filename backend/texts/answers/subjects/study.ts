/*
 * Supplies a fixed table of advice on school and study, with each text held as a Chinese and
 * English pair. Nothing runs here apart from building the array and its regular expressions. An
 * entry joins the patterns that recognise a question to the pieces of its reply: a short answer
 * under how, a reason under means, a caution under watch, and two alternative next steps under yes
 * and no. Index 0 is Chinese and index 1 English throughout, in cues as well as in the texts, so
 * swapping a pair would mix the languages.
 */
import type { Subject } from "./subject";

/**
 * Cues overlap, so check a changed pattern against its neighbours. "will i pass the retake"
 * matches both resit-ahead and exam-again; a caller taking the first match gets resit-ahead only
 * because it stands earlier. Leading ^(?!...) guards reject a whole line: "waiting for my exam
 * results" matches results-pending, while the English cue of exam refuses it because of "results".
 * The patterns have no i flag, so English input must be lower case: "phd" matches grad-school,
 * "PhD" doesn't. A yes or no step carries either when or label; English text beside when starts in
 * lower case, as does watch, while labelled text is a quoted sentence.
 */
export const study: readonly Subject[] = [
  {
    name: "results-pending",
    matter: "study",
    side: "rest",
    howFirst: true,
    isForAll: true,
    cues: [
      /^(?=.*(考|分|录取|四六级|教资|雅思)).*(成绩|分数|录取|结果).{0,4}(还没|没有|没|快要?|马上|明天|后天)(出|公布|下来)(?!.*(体检|化验|活检|医院))/,
      /\b(waiting (for|on)|haven'?t (got|gotten|heard)|until) (my |the |our )?(exam|test|sat|final|bar|board)s? (results?|scores?|grades?)\b/,
    ],
    how: [
      "考完的改不了了。白天排满，出分那天叫个人陪你查。",
      "It's done, and nothing you do now changes it. Fill your days, and have somebody with you when you look.",
    ],
    means: [
      "睡不着的时候，脑子在替你改卷子，改来改去都是错的地方。",
      "At night your head keeps grading the test, and it only finds the mistakes.",
    ],
    watch: [
      "别去对答案，也别一天刷十遍网站。夜里躺着超过半个钟头，就起来坐一会儿。",
      "don't compare answers, and don't check the site ten times a day. If you lie awake for half an hour, get up for a while.",
    ],
    yes: {
      when: "today",
      text: [
        "写两行：过了，第一件事做什么；没过，第一件事做什么。写完合上。",
        "write two lines: the first thing you'll do if you passed, and the first thing if you didn't. Then close the notebook.",
      ],
    },
    no: {
      when: "week",
      text: [
        "约三件有钟点的事：一顿饭，一场球，一个下午的活。",
        "make three plans with a time to them: a meal, a game, an afternoon of work.",
      ],
    },
  },
  {
    name: "class-leader",
    matter: "study",
    side: "people",
    howFirst: true,
    isForAll: true,
    cues: [
      /当.{0,4}(班长|班干部|课代表|学习委员|队长|社长|组长).{0,40}(怕|得罪|耽误|要不要|当不当|吗)|(班主任|老师)(让|叫|选)我当/,
      /\b(class (president|rep\w*|monitor)|student council|team captain)\b/,
    ],
    how: [
      "可以先当一个学期，跟老师说好哪些事归你。",
      "Try it for one term, and settle with your teacher what your job is.",
    ],
    means: [
      "得罪人的不是当班长，是记名字、打小报告。先说好你不做这个，多半没事。",
      "Nobody minds whoever organizes things. They mind being reported. Say beforehand that you won't do that.",
    ],
    watch: [
      "作业做不完、觉睡不够了，就告诉老师和爸妈，退下来不丢人。",
      "if you can't keep up with homework or sleep, tell your teacher and your parents. Stepping down is no shame.",
    ],
    yes: {
      label: ["跟老师可以这样说", "You could tell your teacher"],
      text: [
        "“我愿意试一个学期。纪律的事，能不能由您来管，我来组织活动？”",
        "“I'd like to try it for one term. Could I organize things, and you take care of the rules?”",
      ],
    },
    no: {
      label: ["不想当，可以这样说", "If you'd rather not, you could say"],
      text: [
        "“谢谢老师想到我。这学期我想先把功课跟上，别的忙我可以帮。”",
        "“Thank you for thinking of me. This term I'd like to catch up first. I can help with something smaller.”",
      ],
    },
  },
  {
    name: "tutor",
    matter: "children",
    side: "people",
    howFirst: true,
    moments: ["extra-lessons", "kids-school-trouble", "child-results"],
    cues: [
      /家教|补习|补课|辅导班|一对一|(请|找|报).{0,6}(老师|班).{0,4}(补|教|辅导)/,
      /\btutor(ing|s)?\b|\b(extra|private) (lessons|classes)\b/,
    ],
    how: [
      "可以请，先弄清差在哪儿：听不懂，还是没心思听。",
      "Yes, once you know which it is: not understanding, or not listening.",
    ],
    means: [
      "听不懂的，一对一很管用。没心思听的，多半是累了、跟谁闹僵了，或者心里有事，再请一位老师，只是多一个人催。",
      "If it's the first, a tutor helps a lot. If it's the second, something else is going on: too little sleep, trouble with a friend, a worry. Then a tutor is one more person who pushes.",
    ],
    watch: [
      "吃不下、睡不着、门一关就是好几天，先别谈分数，带去看医生。",
      "somebody who hardly eats or sleeps, or stays behind a closed door for days, needs a doctor before a tutor.",
    ],
    yes: {
      when: "tonight",
      text: [
        "端点吃的进去，不提名次，只问一句：“哪一门上课最难熬？”听完再决定请不请。",
        "bring something to eat, leave the grades out of it, and ask, “Which class is the hardest to sit through?” Then decide.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先试四次课，只补最弱的一门。四次以后问孩子：“比原来听得懂了吗？”",
        "try four lessons in the weakest subject only. Then ask, “Is it any clearer now?”",
      ],
    },
  },
  {
    name: "retrain",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(转行|改行|重新学|回(学校|去读书)|再(读|学)).{0,16}(年纪|岁|来得及|晚|值)|([三四五]十|[345]\d)(多)?岁?.{0,10}(转行|改行|学护理|考证转)/,
      /\b(back to (school|college)|retrain\w*|chang(e|ing) careers?|career change|switch(ing)? careers?|become an? \w+|start over)\b.{0,30}\b(at my age|at \d\d|in my (thirties|forties|fifties|\ds?0s)|this late|worth)\b|\bworth (it )?(to )?(going|go) back to (school|college)\b/,
    ],
    how: [
      "值不值，先去看一天真的活：请一个做这行的人让你跟一天。",
      "Before you pay for anything, spend one day beside somebody who does the work.",
    ],
    means: [
      "算一算毕业以后还能做几年。哪怕只有十年，也是十年。带着半辈子的经验进去，你不是从零开始。",
      "Count the years you'd work afterward. Ten are a long time, too. And you don't begin at zero: you know how to deal with people.",
    ],
    watch: [
      "问清学费、实习那几个月没有收入怎么过、毕业的人有几成找到了工作。别家保证就业的，更要问。",
      "ask what it costs, how you'd live through the unpaid months, and how many graduates found work. Be careful with schools that promise you a job.",
    ],
    yes: {
      when: "week",
      text: [
        "先报一门晚上或者网上的课。学着有劲，再报全部。",
        "take one evening or online class first. If it leaves you wide awake, sign up for the rest.",
      ],
    },
    no: {
      when: "week",
      text: [
        "看看这一行有没有不用从头读的活，先从旁边那扇门进去。",
        "look for a job in the same field that needs a shorter course. It's the side door, and you can go on from there.",
      ],
    },
  },
  {
    name: "resit-ahead",
    matter: "study",
    side: "doing",
    howFirst: true,
    cues: [
      /(补考|重考|二战|再考).{0,10}(能|会|可以)(不能|不会)?.{0,4}(过|上|考上)(吗|么|不|[?？]|$)|(能|会)(不能|不会)?(过|考过).{0,4}(补考|重考)/,
      /\b(will|can|am|do|gonna|going to)\b.{0,16}\b(pass|make it|fail|ace)\b.{0,24}\b(retake|resit|make-?up (exam|test)|second (try|time|attempt))\b/,
    ],
    how: [
      "上次错的题，合上书能做对八成，就有戏。",
      "Try last time's failed problems with the book closed. If most come out right, your chances are good.",
    ],
    means: [
      "谁也不知道你会不会过，可这一试，比什么都准。丢分的常常还是那几样，先补那几样。",
      "Nobody can know, and that test tells you more than anything else. It's mostly the same few things that cost the points, so begin there.",
    ],
    watch: [
      "别从头再背一遍，也别熬夜。眼熟不等于会做。",
      "don't just read it all again. What looks familiar isn't what you can do. And sleep the night before.",
    ],
    yes: {
      when: "today",
      text: [
        "翻出上次的卷子，圈出丢分最多的三样，今晚做第一样，计时。",
        "get out the old exam, circle the three things that cost you most, and do the first one tonight, with a clock running.",
      ],
    },
    no: {
      when: "week",
      text: [
        "带着一道怎么都不会的题去找老师或者助教，请对方看着你做。",
        "take one problem you can't do to the professor or the tutor, and have them watch you try it.",
      ],
    },
  },
  {
    name: "exam-again",
    matter: "study",
    side: "doing",
    howFirst: true,
    moments: ["exam-failed"],
    cues: [
      /[考挂]了?.{0,3}[两二三四五六几\d]次|[两二三四五六几\d]次.{0,6}(没过|没考[过上]|不过|差)|二战|三战|没考上.{0,16}(再|还|明年)|放弃.{0,6}明年|明年再(来|考|战)|还考不考|再考一(次|年)/,
      /\b(fail(ed)?|flunk(ed)?|didn't pass)\b.{0,50}\b(again|twice|three times|(second|third|fourth) (time|try)|retake|another (try|shot|year))\b|\bretak(e|ing)\b/,
    ],
    how: [
      "再考一次，换个练法。照老样子练，就别报。",
      "Take it again if you'll prepare in another way. If it's the same way, don't.",
    ],
    means: [
      "差的常常是同一块。把那一块找出来，比从头再背一遍省一半力气。",
      "It's mostly the same part that lets people down. Finding it takes half the work of going through everything again.",
    ],
    watch: [
      "先看清最晚哪天报名、一共还能考几次。这次的名额已经报上了，就去考，当一回练习也值。",
      "find out when you have to sign up, and how many tries you have left. If you're already signed up, go. It's good practice at the least.",
    ],
    yes: {
      when: "today",
      text: [
        "翻出上次的成绩单，圈出丢分最多的一项。接下来三个星期，只练它。",
        "get out your last result and circle the part that cost you most. For three weeks, practice only that.",
      ],
    },
    no: {
      when: "week",
      text: [
        "算一笔账：过了，能多出哪样？说不出来，就把这份力气放到别处。",
        "write down what passing would bring you. If nothing comes to mind, spend the effort elsewhere.",
      ],
    },
  },
  {
    name: "own-path",
    matter: "study",
    side: "people",
    howFirst: true,
    cues: [
      /艺考|体考|体育生|美术生|音乐生|艺术生|选科|(文|理)科(还是|好|吗)|选(物理|历史)|走(文化|艺术|体育)/,
      /\b(art|music|drama|film) school\b|\b(humanities|arts|sports) or\b|\bor (the )?(humanities|arts)\b/,
    ],
    how: [
      "看没人催的时候，哪一样照样在练，就往哪边靠。",
      "Lean toward the one that gets practiced when nobody asks for it.",
    ],
    means: [
      "两条路都要苦一年。自己想去的那条，熬得住。",
      "Both ways mean a hard year. It's easier to get through on the one you've chosen yourself.",
    ],
    watch: [
      "先问清楚：这一条没考上，还能不能转回另一条，最晚哪天转。",
      "find out whether there's a way back if it doesn't work, and until when.",
    ],
    yes: {
      when: "week",
      text: [
        "各找一个去年走过的人，问两句：一共花了多少钱？没考上的人后来去了哪儿？",
        "ask somebody who took each way last year what it cost, and where those went who weren't accepted.",
      ],
    },
    no: {
      label: ["跟家里可以这样说", "At home you could say"],
      text: [
        "“先让我照这条路走到下次模考，到了这个分数就接着走，不到，我听你们的。”",
        "“Let me try until the next big test. If I reach this grade, I go on. If not, we'll do it your way.”",
      ],
    },
  },
  {
    name: "supervisor-asks",
    matter: "study",
    side: "people",
    howFirst: true,
    cues: [
      /(导师|教授|老板).{0,10}(延毕|延期毕业|干私活|帮他|不让我?(毕业|实习|走)|横向)/,
      /\b(advisor|supervisor|professor)\b.{0,24}\b(wants|asked|asks|expects) me to (stay|delay|postpone|work|help)\b/,
    ],
    how: [
      "先别点头，要他写清三样：哪天毕业，给多少钱，论文算谁的。",
      "Don't say yes yet. Have three things in writing first: when you graduate, what you're paid, and whose paper it will be.",
    ],
    means: [
      "推荐信、以后的机会，都要等到最后才看得见。耽误的时间，从下个月就开始算。",
      "The letter and the chances come at the very end. The time you lose begins next month.",
    ],
    watch: [
      "别当面顶，也别私下答应。学院管毕业的老师知道规定，先去问。",
      "no quarrel, and no yes in passing. Somebody in the department knows the rules. Ask there first.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我愿意把这一块做完。我想六月按时答辩，您看哪些非我做不可？”",
        "“I'd like to finish this part, and I'd like to graduate on time. Which pieces do you need from me?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "找两个他带过的学长学姐，问问答应过的事后来兑现了没有。",
        "ask two former students whether such promises were kept.",
      ],
    },
  },
  {
    name: "no-school",
    matter: "study",
    side: "people",
    howFirst: true,
    moments: ["hate-school"],
    cues: [
      /(不想|不肯|不愿意?|不敢|害怕)(再)?(去)?(上学|学校|上课)|(儿子|女儿|孩子|娃).{0,10}不上学了?|厌学/,
      /\b((don'?t|doesn'?t|won'?t|not) (want to )?go(ing)? to school|refus\w+ to go to school|hates? (going to )?school|skip(ping)? school)\b/,
    ],
    how: [
      "先弄清躲的是哪一样：一个人，一门课，还是早上那一个钟头。",
      "First find out what there is to avoid: a person, a class, or just the mornings.",
    ],
    means: [
      "不想上学，很少是因为懒。多半有一样东西，天天都要硬着头皮去碰。",
      "It's rarely laziness. Usually there's one thing at school that takes courage every single day.",
    ],
    watch: [
      "有人动手、要钱、起哄，或者谁都不跟自己说话，就不是一个人扛得了的，今天就告诉一个信得过的大人。",
      "if there's hitting or mocking, or nobody to talk to, that's too much to carry alone. Tell a grown-up you trust, today.",
    ],
    yes: {
      when: "today",
      text: [
        "拿出课表，把最难熬的那一节圈出来，跟班主任或者家里人就谈这一节。",
        "take the schedule and mark the hardest hour. Then talk to a teacher or somebody at home about that one hour.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "今晚不谈上不上学，吃顿好的，早点睡。明天去半天也算去。一连两个星期都起不来，就去看医生。",
        "don't settle it tonight. Have a good dinner and an early night. Half a day counts, too. If getting up has been impossible for two weeks, see a doctor.",
      ],
    },
  },
  {
    name: "bad-grades",
    matter: "study",
    side: "people",
    howFirst: true,
    moments: ["mark-at-home", "bad-mark"],
    cues: [
      /(考砸|没考好|不及格|挂科|倒数|成绩|分数|卷子).{0,10}(告诉|跟.{0,3}[爸妈]|给.{0,3}[爸妈]看|家长|签字|挨骂|挨打|骂我)/,
      /\btell my (parents|mom|mum|dad|family)\b.{0,12}\b(i )?(failed|flunked|got an? [cdf])\b|\b(tell|show|hide from) my (parents|mom|mum|dad)\b.{0,24}\b(got an? [b-f]\b|fail\w*|grades?|report card|score|test|exam)\b|\b(fail\w*|grades?|report card|score|test|exam)\b.{0,30}\b(tell|show|hide (it )?from) my (parents|mom|mum|dad)\b/,
    ],
    how: [
      "今晚就说：先说分数，再说打算从哪儿补。",
      "Tell them tonight: the grade first, and then where you'll begin.",
    ],
    means: [
      "爸妈为分数发火，多半是怕你不在乎。你自己先来说，他们就知道你在乎。",
      "When parents get angry about grades, they're mostly afraid that you don't care. If you come to them first, they can see that you do.",
    ],
    watch: [
      "别改分数，也别自己签字，那个比分数难解释得多。要是在家会挨打，先去找老师，或者一个护着你的大人。",
      "don't change the grade, and don't sign it yourself. That's much harder to explain. If somebody at home hits you, go to a teacher first, or to a grown-up who stands up for you.",
    ],
    yes: {
      when: "today",
      text: [
        "把丢的分分成两堆：不会的，会了又做错的。拿着这张单子去说，三分钟就说完。",
        "sort the lost points into two piles: what you didn't know, and what you knew and got wrong. Take the list along. It'll be a three-minute talk.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "先告诉好说话的那一个，请他陪着你，再告诉另一个。",
        "begin with whoever is easier to talk to, and have them beside you when you tell the other one.",
      ],
    },
  },
  {
    name: "grad-school",
    matter: "study",
    side: "doing",
    cues: [
      /读(研|博)|考研还是|(出国|继续)(读书|留学|深造)|留学|保研|硕士|博士/,
      /\bgrad(uate)? school\b|\bph\.?d\b|\bmaster'?s( degree)?\b|\bstudy abroad\b|\bback to school\b/,
    ],
    how: [
      "弄清楚你想做的那份工作，到底要不要这张文凭。",
      "Find out whether the work you want asks for the degree at all.",
    ],
    first: [
      "先弄清楚你想做的那份工作要不要这张文凭",
      "first find out whether the work you want asks for the degree",
    ],
    means: [
      "有的门没有文凭进不去；有的门，早进去三年更值钱。",
      "Some doors stay shut without the degree. Behind others, three years of work count for more.",
    ],
    watch: [
      "读研、读博也要天天做，一做好几年。要是有一个题目你怎么都放不下，{a|读书}那边就重得多，别为了安稳把它丢掉。",
      "studying is daily work as well, for years. If there's a question you can't stop thinking about, {a|that road} weighs a lot more. Don't drop it just to be safe.",
    ],
    yes: {
      when: "week",
      text: [
        "给最想跟的那位老师写三句话：你在想什么题目，做过什么，今年还收不收人。",
        "write three sentences to the professor you'd most like to work with: your question, what you've done so far, and whether there's a place this year.",
      ],
    },
    no: {
      when: "week",
      text: [
        "两条路各找一个走到第三年的人，问同一句：“平常的星期二，你是怎么过的？”",
        "find somebody in their third year of each, and ask both the same thing: “What's an ordinary Tuesday like?”",
      ],
    },
    stems: {
      乙: [
        "你是乙木，跟谁待得久就像谁，所以跟谁一起做，比在哪座城市要紧。",
        "You're Yi Wood and grow to be like the people around you, so the people you'd work with matter more than the city.",
      ],
    },
  },
  {
    name: "major",
    matter: "study",
    side: "doing",
    cues: [
      /^(?!.*孩子.{0,2}适合).*(专业|志愿|文科还是理科|文理分?科|选(文|理)科?(还是|$)|理科还是文科|学(什么|医|法|计算机|金融|师范).{0,3}(好|还是|有前途)|选.?(医学|法学|法律|计算机|金融|师范)还是|(换|选)(学校|院校)|(学校|大学)还是|适合学什么)/,
      /\bmajor(s|ed)?\b|\b(what|which) (should i study|(university|college|school))\b|\b(law|medicine|engineering|art school|computer science) or\b|\bwhat should (my )?(son|daughter|kid|child|he|she) study\b/,
    ],
    how: ["看第三年的课表，别看招生简章。", "Read the third-year schedule, not the brochure."],
    first: ["先看第三年的课表，别看招生简章", "read the third-year schedule first, not the brochure"],
    means: [
      "专业叫什么名字，跟每天坐在里面做什么，是两回事。",
      "What a subject is called and what people do in it all day are two different things.",
    ],
    watch: [
      "“有前途”说的是今年。等念完，缺的也许是别的人。",
      "“good prospects” means this year's. By the time the course is over, they may be short of somebody else.",
    ],
    yes: {
      when: "week",
      text: [
        "去听一节普通的课，别挑开放日。坐最后一排，看看前面的人醒着没有。",
        "sit in on an ordinary class, not the open day. Take the last row, and see how many are awake.",
      ],
    },
    no: {
      when: "week",
      text: [
        "找来两门课的第一章，各看一个钟头。哪一个钟头过得快，记住它。",
        "get a first textbook in both subjects, and give each an hour. Notice which hour went faster.",
      ],
    },
  },
  {
    name: "deadline",
    matter: "study",
    side: "doing",
    moments: ["due-soon", "thesis"],
    cues: [
      /^(?!.*(孩子|娃|儿子|女儿|盲审)).*(论文|开题|查重|写(方案|报告|作业|稿)|作业.{0,3}(写不完|没写|太多)|(最后一晚|明天)(才写|交|要交|截止)|截止日期|ppt还缺)/,
      /^(?!.*\bmy (son|daughter|kids?|child)\b).*(\b(thesis|essay|dissertation|term paper|homework)\b|\b(report|paper) (is )?(due|to the last|for tomorrow)\b|\bdue (tomorrow|tonight|friday|monday)\b|\bdeadline\b|\blast night again\b)/,
    ],
    how: ["从最有把握的那一段写起，写三行。", "Start with the part you're surest of, and write three lines."],
    means: ["开头最难写，所以别从开头写起。", "The beginning is the hardest part, so don't begin there."],
    watch: [
      "第一段改一晚上，第二段就还是空的。",
      "if you polish the first page all evening, the second one stays empty.",
    ],
    yes: {
      when: "today",
      text: [
        "拿不准的地方挑一处问出去，写成一句能答“行”或“不行”的话。忙的人也会回。",
        "send your one real doubt to whoever will read it, as a question that takes a yes or a no. Even busy people answer those.",
      ],
    },
    no: {
      when: "today",
      text: [
        "现在就去要三天。今天开口是商量，到期那天开口是道歉。",
        "ask for three more days now. Today it's a request. On the day it's due, it's an apology.",
      ],
    },
  },
  {
    name: "focus",
    matter: "study",
    side: "doing",
    moments: ["cannot-study"],
    cues: [
      /静下心|学不进去|看不进去|看进去两页|专心|走神|注意力|背(单词|书).{0,4}(忘|不下来|不住)|怎么(提高|学好)|学习效率/,
      /\bbetter grades\b|(?<!what (should|do|can) i )\b(focus|concentrate)\b|\bstudy (better|faster|tonight)\b|\b(learn|memorize|remember) (vocab\w*|words|faster)\b|\bget better at (math|english)\b/,
    ],
    how: [
      "手机放到另一间屋，只坐二十五分钟。",
      "Put your phone in another room and sit down for just twenty-five minutes.",
    ],
    means: [
      "静不下来，也许是下一步太大，不知道从哪儿下手。",
      "It's easy to drift off when the next step is too big to begin with.",
    ],
    watch: [
      "看着眼熟不等于记住了。合上书说得出来，才算。",
      "it isn't learned because it looks familiar. Close the book and see what you can say.",
    ],
    yes: {
      when: "today",
      text: [
        "定一个小得好笑的量：两页，或者十个词。做完就停，明天还是这么多。",
        "set yourself something laughably small, two pages or ten words. Stop when it's done, and do the same tomorrow.",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "去睡。关灯前看五行，醒来在枕头上想一遍，缺了哪行再翻书。",
        "go to bed. Read five lines before you turn off the light, and see in the morning which of them are still there.",
      ],
    },
  },
  {
    name: "exam",
    matter: "study",
    side: "doing",
    moments: ["exam-ahead", "school-test"],
    cues: [
      /^(?!.*((拿到?|有)(了)?驾照|(大厂|私企|国企|外企|老家|县城).*还是|还是.*(老家|县城|体制|考编|考公)|作弊|(老公|老婆|侄子|侄女|外甥|亲戚|男友|女友|男朋友|女朋友).{0,10}(考研|考公|考编|住)|辞职|来我家)).*((高考|中考|考研|考公|考编|四级|六级|雅思|托福|科目[一二三四]|驾照|驾考|教资|期末|期中|补考|一模(?!一样)|二模|模考|考试)(?!.{0,3}还是)|考前|考.{0,3}(得过|能过|过吗|上吗|砸)|能考上|能?上岸|能?及格|挂(了.{0,2})?科|二战|一本线)/,
      /^(?!.*\b(results?|scores?)\b).*(\b(exams?|finals|midterms?|lsat|(the|my|take|retake|for) sats?|sat (score|prep|test)s?|gre|gmat|mcat|nclex|bar exam|ielts|toefl)\b|\b(pass|fail(ed)?|retake) (the|my|this) (\w+ )?(exam|test|class|course)\b|\b(pass|fail|ace) (my|the|this) (\w+ ){0,2}(final|test|quiz|midterm)\b|\b(nursing|medical|state) boards\b|\bboard exams?\b|\bdriving test\b|\bfailed (calculus|math|chemistry|physics)\b|\bspelling bee\b)/,
    ],
    how: [
      "照考试的时间，从头到尾做一遍，中间不停。",
      "Do one whole run, from beginning to end, with the clock on.",
    ],
    means: [
      "在家慢慢做对的，计着时就未必来得及。",
      "What comes out right at home, with plenty of time, may not when the clock is running.",
    ],
    watch: ["考前熬一夜，丢的分比背进去的多。", "a night without sleep costs more points than it brings."],
    yes: {
      when: "today",
      text: [
        "老错的那五样，抄在一张卡片上，路上只看这一张。",
        "put the five things that keep going wrong on one card. On the way there, look at nothing else.",
      ],
    },
    no: {
      when: "today",
      text: [
        "上次丢的分，分成两堆：不会的，会了又做错的。从第二堆捡起，那边快。",
        "sort the points lost last time into two piles: what wasn't known, and what was known and went wrong anyway. Begin with the second. It's quicker.",
      ],
    },
  },
];
