/*
 * Gives the chat its material on jobs, study and money: patterns that recognize a subject, and
 * bilingual lines to answer with. It is plain data, with no logic or state of its own. `topics.ts`
 * spreads the list into its larger one, after the love topics and before those about people, and
 * tries `words` from the top down, so the first match decides what is being talked about. `hints`
 * get a second pass, only when no `words` matched and the current topic is light or there is none.
 * `takes`, `steps` and `asks` play no part in matching.
 */
import type { Topic } from "./topic";

/**
 * Order matters: "my boss yelled at me" fits both "being yelled at" and "your boss", and here the
 * earlier one wins. Hints lose to `words` even from higher up: "my grades" with "boss" gives the
 * boss, not the exam. No entry sets `mood`, so each stays current for ten texts unless named
 * again, and meanwhile hints are skipped: after "interview", the hint on "quit" no longer counts.
 * Keep patterns in lower case like the texts, and without a `g` flag, which would make `test`
 * remember its position between calls. The guards around "broke" admit "i'm broke" but not "it
 * broke".
 */
export const workTopics: readonly Topic[] = [
  {
    name: ["面试", "the interview"],
    words: /面试|\binterview/,
    side: "doing",
    isEvent: true,
    takes: {
      zen: [
        "盆里的月亮看着远，伸手，只是一盆水。面试也是。",
        "The moon in the basin looks far away. Reach in: it's a basin of water. So is an interview.",
      ],
      warm: [
        "面试啊，手心出汗很正常，说明你是真的想去。",
        "An interview! Sweaty palms are normal. They only mean that you want this.",
      ],
      savage: [
        "放心，面试官昨天开会也忘了关麦。",
        "Relax. Your interviewer forgot to mute himself yesterday.",
      ],
    },
    steps: [
      [
        "先备好一个故事：出过什么麻烦，你做了什么，后来怎样，九十秒讲完。大半的问题都能用它答。",
        "Prepare one story: what went wrong, what you did, how it ended. Ninety seconds. It answers half of all questions.",
      ],
      [
        "今晚用手机录一遍自我介绍，只听一次，只改一处。",
        "Record your introduction on your phone tonight. Listen once, change one thing, stop.",
      ],
      [
        "给自己留一个真想知道的问题去问他们，比如“上一个做这份工作的人去哪儿了”。",
        'Keep one question you really want answered. "Where did the last person in this job go?" is a good one.',
      ],
      [
        "早到一刻钟，先别进门，在楼下走一圈，等气顺了再上去。",
        "Get there fifteen minutes early and don't go in yet. Walk around the block until your breath catches up.",
      ],
    ],
    asks: [
      ["你最怕他们问到哪一句？", "Which question are you hoping they won't ask?"],
      ["这份工作里，哪一点让你心动？", "What is it about this job that made you apply?"],
    ],
  },
  {
    name: ["考试", "the exam"],
    words:
      /考试|考研|高考|中考|期末|期中|复习|背书|(没|背)(背|不)(下来|完)|挂科|\bexams?\b|\bfinals\b|\bmidterms?\b|\bstud(y|ying|ied) (for|enough)\b|\ba (big )?test\b|\bthe test\b/,
    hints: /考公|考编|成绩|\bmy grades?\b/,
    side: "doing",
    isEvent: true,
    takes: {
      zen: [
        "书页翻过去，字会留下一些，不会留下全部。够用了。",
        "Turn a page, and some of the words stay. Not all. Some is enough.",
      ],
      warm: [
        "备考的日子真熬人，你肯定已经比自己以为的多会了不少。",
        "Studying is a long, lonely business. I bet you know more than you think you do.",
      ],
      savage: [
        "书不会因为你盯着它叹气就自己进脑子，师兄试过。",
        "Sighing at a book won't make it climb into your head. I've tried.",
      ],
    },
    steps: [
      [
        "挑最怕的那一章，只看二十分钟，闹钟一响就停。怕的东西，看过一眼会小一圈。",
        "Take the chapter you dread and give it twenty minutes, by the clock. Things shrink a size once you've looked at them.",
      ],
      [
        "合上书，把刚看的讲给一把椅子听。卡住的地方，才是今晚该看的地方。",
        "Close the book and explain it to a chair. Wherever you get stuck is what tonight is for.",
      ],
      [
        "先做一道去年的题，再回去翻书。带着问题看，比从头看快一半。",
        "Do one question from last year before you read. You'll find things twice as fast with a question in hand.",
      ],
      [
        "今晚定个收工的点，到点就睡。觉睡够了，看过的才留得住。",
        "Pick a time to stop tonight, and then go to bed. What you've read only stays if you sleep on it.",
      ],
    ],
    asks: [
      ["哪一科最让你心里没底？", "Which subject worries you most?"],
      ["离考试还有几天？", "How many days do you have?"],
    ],
  },
  {
    name: ["论文", "your thesis"],
    words: /论文|答辩|开题|导师|\b(thesis|dissertation|term paper|my paper)\b/,
    side: "doing",
    takes: {
      zen: ["蚕不想着绸缎，只吐这一寸。", "The silkworm isn't thinking of silk. It spins this inch."],
      warm: [
        "写论文是一个人的长跑，路边连个送水的都没有。我来递水。",
        "A thesis is a long run with nobody handing out water. Here, have some.",
      ],
      savage: [
        "文献下载了两百篇，读了几篇？标题不算。",
        "You've downloaded two hundred papers. How many have you read? Titles don't count.",
      ],
    },
    steps: [
      [
        "今天只写一段，写你最清楚的那一段，不用从头开始。",
        "Write one paragraph today, the one you know best. Nobody said you had to begin at the beginning.",
      ],
      [
        "把整篇要说的话讲给一个外行听，三句讲完。那三句就是你的摘要。",
        "Tell somebody who knows nothing about it, in three sentences. That's your abstract.",
      ],
      [
        "给导师发半页，问一个能用“行”或“不行”回答的问题。",
        "Send your advisor half a page with one question that can be answered yes or no.",
      ],
      [
        "收工时停在一句的中间，明天一坐下就知道怎么接。",
        "Stop in the middle of a sentence. Tomorrow you'll know exactly how to go on.",
      ],
    ],
    asks: [
      ["卡在哪一章了？", "Which chapter are you stuck in?"],
      ["什么时候交？", "When is it due?"],
    ],
  },
  {
    name: ["上台讲话", "the presentation"],
    words: /汇报|演讲|演示|(?<!考)上台|发言|路演|\bpresentation\b|\bspeech\b|\bpitch\b|\bpublic speaking\b/,
    side: "doing",
    isEvent: true,
    takes: {
      zen: [
        "钟只响一声，整座山都听见。话也不用多。",
        "A bell rings once and the whole hill hears it. You won't need many words.",
      ],
      warm: [
        "要当着那么多人讲话，换谁都会心跳快。",
        "Talking in front of all those people would make anyone's heart race.",
      ],
      savage: [
        "台下一半人在想午饭，你慌什么。",
        "Half of them will be thinking about lunch. What's to be afraid of?",
      ],
    },
    steps: [
      [
        "只背第一句和最后一句，中间看着提纲说。开头稳了，后面会跟上来。",
        "Learn your first and last sentence by heart, and talk from notes in between. Once the start holds, the rest follows.",
      ],
      [
        "先想好：他们出门时该记住哪一句？其余的都给它让路。",
        "Decide on the one sentence they should leave with. Everything else can step aside for it.",
      ],
      [
        "站着、出声，完整讲一遍。心里过十遍，不如嘴上走一遍。",
        "Say it once, out loud, on your feet. One real run beats ten in your head.",
      ],
    ],
    asks: [
      ["底下坐的是谁？你想让他们听完做什么？", "Who'll be listening, and what should they do afterward?"],
    ],
  },
  {
    name: ["换工作", "changing jobs"],
    words:
      /辞职|离职|裸辞|不想干了|跳槽|换工作|换份工作|转行|\bquit(ting)? (my|this|the) job\b|\bresign|\bleave my job\b|\b(a|find|want|need) new job\b|\b(chang|switch)(e|ing) (jobs|careers?)\b/,
    hints: /\bquit\b/,
    side: "doing",
    takes: {
      zen: [
        "鸟离开树枝，先松爪，再看天。你现在松到哪一步了……",
        "A bird loosens its claws before it looks at the sky. How far have you loosened yours…",
      ],
      warm: [
        "动了走的念头，多半是忍了有一阵了。",
        "By the time you think of leaving, you've usually put up with it for a good while.",
      ],
      savage: [
        "辞职信在草稿箱里躺多久了？都快领年终奖了。",
        "How long has that resignation letter been in your drafts? It's nearly due a bonus.",
      ],
    },
    steps: [
      [
        "先分清你想离开的是什么：这个人，这份活，还是这个钟点。换错了，新地方会一模一样。",
        "Work out what you'd be leaving: the people, the work, or the hours. Get it wrong, and the next place will feel the same.",
      ],
      [
        "算一个数：没有工资，你能安稳过几个月？满六个月，这事就从冒险变成了选择。",
        "Work out one number: how many months could you live without pay? At six, it stops being a leap and becomes a choice.",
      ],
      [
        "别先辞，先聊。这周约一个做着你想做的事的人，问他最烦哪一天。",
        "Talk before you quit. This week, find someone who does what you want to do, and ask which day of it they hate.",
      ],
      [
        "写下留下来的一个条件，拿去跟上面谈。谈成了不用走，谈不成你也走得明白。",
        "Write down the one thing that would make you stay, and ask for it. Either you get it, or you leave with a clear head.",
      ],
    ],
    asks: [
      ["是哪一天开始，你早上不想出门了？", "When did you begin to dread the mornings?"],
      [
        "如果下家已经定了，你会为什么松一口气？",
        "If the next job were settled, what would you be most relieved about?",
      ],
    ],
  },
  {
    name: ["挨骂这件事", "being yelled at"],
    words:
      /被.{0,8}(骂|批评|训|怼|吼)|挨(骂|批|训)|\b(yell(ed|ing)|scream(ed|ing)|shout(ed|ing)) at( me)?\b|\btold off\b|\bchewed (me )?out\b/,
    side: "rest",
    takes: {
      zen: [
        "别人的火溅到你身上，拍灭就好，不用留着取暖。",
        "Sparks from somebody else's fire. Brush them off. You needn't keep warm by them.",
      ],
      warm: [
        "被人那样骂，脸上发烫，心里发凉，太难受了。",
        "Being yelled at is awful. You go hot on the outside and cold on the inside.",
      ],
      savage: [
        "嗓门最大的那个，多半心里最没底。",
        "The loudest person in the room is usually the one without a plan.",
      ],
    },
    steps: [
      [
        "把那段话写下来，划掉形容词，剩下的才是要改的。通常没几个字。",
        "Write down what was said and cross out the adjectives. What's left is the actual point. It's usually short.",
      ],
      [
        "明天见面，你先开口，说一句平常的：“昨天那份，我补好了。”先说话的人，心跳会慢下来。",
        "Tomorrow, speak first, one plain sentence: \"Yesterday's thing is fixed.\" Your pulse settles once you've spoken.",
      ],
      [
        "找个当时也在场的人聊两句。他们记得的是谁在吼，不是你怎么了。",
        "Talk to somebody who was there. What they remember is the shouting, not you.",
      ],
    ],
    asks: [["最刺你的是哪一句？", "Which part of it stung most?"]],
  },
  {
    name: ["老板", "your boss"],
    words:
      /(老师|教授|导师|teacher|professor|coach).{0,16}(讨厌|针对|骂|不喜欢|不公平|机车|刁难|偏心|\b(hates?|mean|unfair|picks? on|yells?|yelled|doesn't like|strict|humiliat\w*))|老板|领导|甲方|穿小鞋|上司|经理|主管|\bboss\b|\bmanager\b|\bsupervisor\b/,
    side: "people",
    takes: {
      zen: [
        "风大的时候，竹子先弯一弯，根没有动。",
        "In a strong wind, bamboo bends first. The root stays where it is.",
      ],
      warm: [
        "在上面的人面前，委屈常常只能先咽下去，这个滋味我懂。",
        "With someone above you, you mostly have to swallow it first. That's a rotten taste.",
      ],
      savage: [
        "当领导又不考情商，不然及格的没几个。",
        "Nobody takes a people-skills test to become a boss. We'd be short of bosses.",
      ],
    },
    steps: [
      [
        "下次先问一句：“您最想先看到哪一部分？”要求说清了，火气就少了一半落点。",
        'Next time, ask first: "Which part do you need to see soonest?" A clear request leaves less to shout about.',
      ],
      [
        "把口头说的用一条消息确认一遍：“我理解是这样，对吗？”日后能省一场架。",
        'Put what was said into a short message: "This is how I understood it. Right?" It saves an argument later.',
      ],
      [
        "把那句话里说事的部分留下，说你这个人的部分扔掉。两样东西，别一起带回家。",
        "Keep the part that was about the work and drop the part that was about you. Don't carry both home.",
      ],
      [
        "挑他不赶时间的时候，只谈一件事，带一个办法去。抱怨会被听见，办法会被用上。",
        "Pick a calm moment, bring one issue and one way to fix it. Complaints get heard; fixes get used.",
      ],
    ],
    asks: [
      ["他说了哪句话，到现在还在你耳边？", "Which sentence is still ringing in your ears?"],
      ["这种事是头一回，还是常常这样？", "Was this the first time, or is it always like that?"],
    ],
  },
  {
    name: ["同事", "your coworkers"],
    words: /同事|甩锅|抢功|办公室政治|\b(coworkers?|co-workers?|colleagues?|teammates?)\b/,
    hints: /客户|\bclients?\b/,
    side: "people",
    takes: {
      zen: ["一口锅里煮两种米，总有一种先熟。", "Two kinds of rice in one pot: one is always done first."],
      warm: [
        "天天要见的人处得别扭，比加班还累。",
        "Being on bad terms with someone you see every day is more tiring than overtime.",
      ],
      savage: [
        "同事是随机发的，不是你选的，手气差不用检讨。",
        "Coworkers are dealt, not chosen. You can't be blamed for the hand.",
      ],
    },
    steps: [
      [
        "当面说一句只讲事实的话：“那部分是我做的，我想补充两点。”不解释，不道歉。",
        'Say one plain fact in the room: "I did that part, and I\'d like to add two things." No excuse, no apology.',
      ],
      [
        "把谁做什么、哪天交写进群里。纸面越清楚，脸面越好看。",
        "Write down in the group who does what by when. The clearer it is on paper, the kinder everyone can be.",
      ],
      [
        "请他喝杯东西，聊点跟工作无关的。很多刺，是隔着屏幕长出来的。",
        "Buy them a coffee and talk about anything but work. A lot of thorns only grow on screens.",
      ],
    ],
    asks: [["要是只能让他改一样，你选哪样？", "If they could change just one thing, what would you pick?"]],
  },
  {
    name: ["工作量", "your workload"],
    words:
      /工作.{0,4}(压得|喘不过)|\b(drowning|buried) in (work|emails?)\b|加班|忙(死|不过来|疯|到)|好忙|太忙|工作量|996|赶(工|进度)|\bovertime\b|\bworkload\b|\btoo much work\b|\b(so|too|crazy) busy\b|\bburn(ed|t|ing)?[- ]?out\b|\bwork(ing|ed)? (so )?late\b/,
    side: "rest",
    takes: {
      zen: [
        "水桶满了还在接，地就湿了。",
        "The bucket is full and the tap is still running. That's how floors get wet.",
      ],
      warm: [
        "忙成这样，今天有没有坐下来好好吃一顿？",
        "That's a lot. Did you get to sit down for a proper meal today?",
      ],
      savage: ["公司没有你照样转，你没有你自己可不行。", "The company would run without you. You wouldn't."],
    },
    steps: [
      [
        "把清单念给派活的人听，问他：“哪件可以晚一天？”顺序该由他来排，不该由你的睡眠来付。",
        'Read your list to whoever hands out the work and ask, "Which of these can wait a day?" The order is their job. Don\'t pay for it in sleep.',
      ],
      [
        "今天只认一个下班时间，到点先站起来，站起来就好走了。",
        "Choose one time to stop today. When it comes, stand up. Leaving is easier on your feet.",
      ],
      [
        "把最费脑子的那件放到明早第一个小时，今晚只做不用想的。",
        "Move the job that needs your brain to the first hour of tomorrow. Tonight, do only what you could do half asleep.",
      ],
      [
        "中午离开座位二十分钟，手机留在桌上。它不会饿。",
        "Leave your desk for twenty minutes at noon, and leave your phone on it. It won't starve.",
      ],
    ],
    asks: [
      ["这里面有没有哪件，其实不该是你的？", "Is there anything on that pile that isn't really yours?"],
      ["你上一次整天没碰工作，是什么时候？", "When did you last have a whole day without work?"],
    ],
  },
  {
    name: ["找工作", "the job hunt"],
    words:
      /裁员|被裁|失业|找工作|求职|投简历|简历|没收到offer|拒信|\blaid off\b|\bunemployed\b|\blost my job\b|\bgot fired\b|\bjob (hunt|search)\w*|\blooking for (a )?(job|work)\b|\bresume\b|\brejection\b/,
    side: "doing",
    takes: {
      zen: [
        "渡口人多，船一只一只来。站着等，不算落水。",
        "A crowded ferry landing. The boats come one by one. Waiting on the shore isn't drowning.",
      ],
      warm: [
        "找工作的日子特别容易怀疑自己，先说好：没回音，不等于你不好。",
        "A job hunt makes anyone doubt themselves. So let's agree on this first: no reply isn't a verdict on you.",
      ],
      savage: [
        "简历石沉大海？那是筛选软件没眼光，它连标点都看不懂。",
        "They ignored your résumé? A piece of software did. It can't even read a comma.",
      ],
    },
    steps: [
      [
        "每天只投三家，每家改一行：把他们招聘里的那个词，换成你做过的那件事。",
        "Send three a day, and change one line in each: take a word from their ad and put your own proof next to it.",
      ],
      [
        "给三个老同事各发一句“我在看机会”。多数工作是人带来的，不是网页带来的。",
        'Write "I\'m looking around" to three people you used to work with. Most jobs arrive through people, not websites.',
      ],
      [
        "给找工作定个下班时间，比如下午四点。之后你是来过日子的。",
        "Give the job hunt closing hours, say four in the afternoon. After that, you're off duty.",
      ],
    ],
    asks: [
      [
        "上一份工作里，哪件事你做得比谁都顺手？",
        "In your last job, what came easier to you than to anyone else?",
      ],
    ],
  },
  {
    name: ["拖延", "putting things off"],
    words:
      /拖延|一直拖|拖着|(?<!都.{0,3})提不起劲|不想动|没动力|专注|分心|\bddl\b|\bprocrastinat|\bput(ting)? (it |things )?off\b|\bmotivat|\bcan'?t (focus|concentrate|get started)\b|\bdistract|\bdeadlines?\b|\blazy\b/,
    side: "doing",
    takes: {
      zen: [
        "墨磨了一上午，纸还是白的。落一点就好。",
        "All morning grinding ink, and the page is white. One dot will do.",
      ],
      warm: [
        "拖着多半不是懒，是那件事看起来太大了。",
        "It's rarely laziness. Usually the thing just looks too big.",
      ],
      savage: [
        "你不是拖延，你是在等一个神仙替你写开头。他也在拖。",
        "You're waiting for a spirit to write the first line for you. He's putting it off, too.",
      ],
    },
    steps: [
      [
        "只做两分钟：打开文件，写上标题。两分钟后想停就停，多半你不会停。",
        "Give it two minutes: open the file and type the title. Then you may stop. You probably won't.",
      ],
      [
        "把手机放到要站起来才拿得到的地方，比什么意志力都管用。",
        "Put your phone somewhere you'd have to stand up to reach. It beats willpower.",
      ],
      [
        "先故意做一版难看的。改烂稿子，比面对白纸容易得多。",
        "Make an ugly version on purpose. Fixing a bad draft is far easier than facing a blank page.",
      ],
      [
        "告诉一个人：“八点我给你看一眼。”有人等着，手就动了。",
        "Tell somebody, \"I'll show you something at eight.\" Hands move when someone's waiting.",
      ],
    ],
    asks: [
      [
        "那件事的第一个动作是什么？小到有点好笑的那种。",
        "What's the very first move? Small enough to be silly?",
      ],
    ],
  },
  {
    name: ["创业", "your own business"],
    words:
      /创业|开(一)?(家|个|间)?.{0,6}(店|公司|工作室|民宿|咖啡馆|餐馆)|自己干|做生意|\b(my own|start(ing)? a) (business|company|shop|cafe|café|studio)\b|\bstartup\b|\bopen(ing)? a (\w+ )?(bakery|bar|shop|cafe|café|restaurant|store)\b/,
    side: "doing",
    takes: {
      zen: ["灶台搭好之前，先煮一碗给自己喝。", "Before you build the stove, cook one bowl for yourself."],
      warm: [
        "想做一件自己的事，光是说出来就挺勇敢的。",
        "Wanting something of your own takes courage, even just to say it.",
      ],
      savage: [
        "当老板啊？恭喜，以后骂老板就是骂自己。",
        "Your own boss? Congratulations. From now on, when you complain about the boss, it's you.",
      ],
    },
    steps: [
      [
        "先卖出十份，再租店面。用周末的一张桌子，就能知道有没有人回头。",
        "Sell ten before you sign a lease. One table on a weekend will tell you whether people come back.",
      ],
      [
        "算一笔最坏的账：一分钱没进，能撑几个月？写下停手的那条线，今天就写，趁脑子还凉。",
        "Do the worst-case sum: with nothing coming in, how many months? Write down where you'd stop, today, while your head is cool.",
      ],
      [
        "找一个做过这行又关了门的人喝杯咖啡。开着的店讲梦想，关了的店讲实话。",
        "Have coffee with someone who did this and closed. Open shops tell you dreams. Closed ones tell you the truth.",
      ],
    ],
    asks: [
      ["第一个会来买的人，是谁？", "Who'd be your very first customer?"],
      ["你最喜欢里面的哪一部分？", "Which part of it do you love most?"],
    ],
  },
  {
    name: ["投资", "the investment"],
    words:
      /股票|基金|补仓|抄底|套牢|亏了.{0,4}(万|千|钱)|投资|炒股|理财|彩票|币圈|比特币|\bstocks?\b|\bthe dip\b|\blost (\$?\d+\w*|a lot|all my|some) ?(grand|k|thousand|dollars|bucks|money|savings)?\b(?= *(grand|k|thousand|dollars|bucks|money|savings|on|$))|\bcrypto\b|\bbitcoin\b|\binvest|\blottery\b|\bbetting\b|\bgambl/,
    isForExperts: true,
    side: "doing",
    takes: {
      zen: ["潮水来去，不看谁的账本。", "The tide comes and goes. It reads nobody's ledger."],
      warm: [
        "一涨一跌的，人也跟着坐过山车，辛苦了。",
        "Up and down all day, and your stomach along with it. That's wearing.",
      ],
      savage: [
        "师兄要是知道明天涨跌，还用得着头顶星星站在这儿？",
        "If I knew what it'd do tomorrow, would I be standing here with a star on my head?",
      ],
    },
    steps: [
      [
        "涨跌我不猜，星星也不管。只问一件：这笔钱三年不用，你睡得着吗？睡不着，就是放多了。",
        "I don't guess prices, and the stars aren't interested. One test: could you sleep if you couldn't touch this money for three years? If not, it's too much.",
      ],
      [
        "先写下什么价钱会卖，再决定买不买。写不出来，就是还没想好。",
        "Write down at what price you'd sell before you buy. If you can't, you aren't ready.",
      ],
      [
        "今天先不动。急着催你下手的消息，多半是在催自己的佣金。",
        "Don't move today. Whoever says it has to be now is usually thinking of their commission.",
      ],
    ],
    asks: [["这笔钱原本是留着做什么的？", "What was that money meant for in the first place?"]],
  },
  {
    name: ["钱", "money"],
    words:
      /没钱|缺钱|月光|花呗|信用卡|钱(都)?花(在)?(哪|光)|(?<!来|又|我)借(了)?钱|存钱|攒钱|乱花|月光族|欠(钱|债|款)|负债|还款|还不(上|起)|\bno money\b|\bpayday\b|\bmoney (problems|trouble|is tight)\b|\bdebts?\b|(?<!\b(he|she|it|they|i|we|who|that|heart) )\bbroke\b(?! (my|the|his|her|up|a|into|down|off|in)\b)|\b(can'?t|cannot) afford\b|\bpay (my|the) (rent|bills?)\b/,
    hints: /花钱|房租|房贷|贷款|工资|债|\bmoney\b|\brent\b|\bsalary\b|\bsavings?\b|\bbills?\b|\bmortgage\b/,
    side: "doing",
    takes: {
      zen: [
        "碗小，就一口一口吃。碗不丢人。",
        "With a small bowl, take small bites. There's no shame in the bowl.",
      ],
      warm: [
        "钱紧的时候，连买杯水都要想一想，真的很耗人。",
        "When money's tight, even a bottle of water takes thinking. It wears you out.",
      ],
      savage: [
        "钱包：我瘦成这样，你还带我逛街？",
        "Your wallet would like a word. It's lost weight, and you keep taking it shopping.",
      ],
    },
    steps: [
      [
        "翻最近一个月的账单，圈出三笔你已经想不起来的。先从那三笔下手。",
        "Go through last month's bill and circle three things you can't remember buying. Start with those.",
      ],
      [
        "发工资当天先转走一小笔，小到不心疼。剩下的才是这个月的钱。",
        "On payday, move a little away before anything else, so little that it doesn't hurt. What's left is this month's money.",
      ],
      [
        "欠着的那笔，主动打个电话问能不能分期。对方多半更想听见你的声音，而不是忙音。",
        "Call about the debt and ask to pay in parts. They'd rather hear from you than from nobody.",
      ],
      [
        "想买的东西放三天购物车。三天后还想要，再说它的好话。",
        "Leave it in the cart for three days. If you still want it then, it can plead its case.",
      ],
    ],
    asks: [
      [
        "是眼前这个月过不去，还是想到以后心慌？",
        "Is it this month that's tight, or is it the years ahead that scare you?",
      ],
    ],
  },
];
