import type { Moment } from "./moment";

/** Bosses and coworkers, finding and losing work, money, exams and theses, renting and moving, tickets and courts. */
export const work: readonly Moment[] = [
  {
    name: "told-off",
    sound: "hard",
    noun: ["挨说的那件事", "getting told off"],
    says: [
      [
        "挨了这么一顿说，一天都不好过。当时你回话了吗？",
        "That can spoil a whole day. Did you get to say anything back?",
      ],
      ["这种话，下了班还在脑子里转。", "Words like that follow you home."],
    ],
    onYes: ["当场能开口，不容易。后来怎么收场的？", "That takes nerve. How did it end?"],
    onNo: ["那种时候，谁都接不上话。", "Hardly anybody finds the words in that moment."],
    after: [
      ["你想要的是当面说清楚，还是让它过去？", "Do you want to have it out, or let it go?"],
      ["嗯，这一下不好咽。", "Yeah, that's hard to swallow."],
      ["今天有没有人站在你这边？", "Was anybody on your side today?"],
      ["等会儿吃点好的，今天够受的了。", "Have something good for dinner. You've had enough for one day."],
      ["过两天，说的人自己都忘了。", "In two days, whoever said it won't even remember."],
      ["这件事里，你觉得自己哪儿没错？", "Which part of it did you get right?"],
    ],
    advice: [
      [
        "等两边都静下来，私下说一句：“那件事我改，下次请单独跟我说。”",
        "Once things have cooled down, say in private: “I'll fix it. Next time, please tell me one-on-one.”",
      ],
      [
        "今晚别回消息。把要改的那一处写下来，明天一早先改好它，再去见人。",
        "Don't reply tonight. Write down the one thing that needs fixing, and fix it first thing tomorrow, before you talk.",
      ],
      [
        "明天照常打招呼，说手上的活就行。多数人过一夜就翻篇了。",
        "Say good morning as always, and talk about the work. Most people have moved on by the next day.",
      ],
    ],
  },
  {
    name: "bad-boss",
    sound: "hard",
    noun: ["你上司的事", "your boss"],
    says: [
      ["天天要见的人这样，上班就更累了。", "It's exhausting when it's somebody you see every day."],
      [
        "摊上这样的上司，活没干，力气先用掉一半。对别人也这样吗？",
        "Half your energy goes into the boss before you've done any work. Do the others get the same?",
      ],
    ],
    onYes: ["那就不是冲着你来的。累还是一样累。", "Then it isn't about you. It's still tiring."],
    onNo: ["只对你一个人这样，那更难受。", "Only you? That's worse."],
    after: [
      ["难怪你一提起来就有气。", "No wonder you're fed up."],
      ["同事里有谁能说说这些？", "Is there anybody at work you can talk to about it?"],
      ["这种日子，到点就走，别多待一分钟。", "On days like that, leave on the dot."],
      ["那边要是换了人，你还愿意留吗？", "If somebody else were in charge, would you want to stay?"],
      ["别让那个人跟你回家。", "Don't let them come home with you."],
    ],
    advice: [
      [
        "赶在被问之前先报：一件做完的，一件要晚的。坏消息早到一天，脾气就小一半。",
        "Report before you're asked: one thing that's done, one that'll be late. Bad news makes less noise a day early.",
      ],
      [
        "口头交代的事，回头发一句：“跟您确认一下，周四前先做这个，对吗？”往后改口，有字为证。",
        "After a talk, send one line: “Just to confirm, this one first, by Thursday?” If the story changes later, you have it in writing.",
      ],
      [
        "打听一下别的组要不要人。换个上司，有时不用换公司。",
        "Ask around whether another team needs somebody. You can change bosses without changing companies.",
      ],
    ],
  },
  {
    name: "coworker",
    sound: "hard",
    noun: ["同事那件事", "your coworker"],
    says: [
      ["一起干活的人这样，是挺窝火的。", "That's maddening from somebody you work with."],
      [
        "活没多少，气倒受了不少。这样多久了？",
        "Work's hard enough without that. How long has it been going on?",
      ],
    ],
    after: [
      ["换我也不想跟这人一组。", "I wouldn't want to share a shift with that, either."],
      ["别人看得出来吗？", "Do other people notice?"],
      ["嗯，忍着也费力气。", "Yeah. Putting up with it is work, too."],
      ["你最想当面说的是哪一句？", "What would you love to say to their face?"],
      ["下了班，就不归你操心了。", "After work, that's not your problem anymore."],
    ],
    advice: [
      [
        "只拿最近那一次，私下说：“上回那样，我不好办。往后这样分，行吗？”",
        "Take the latest case and say, in private: “That was hard for me last time. Could we split it like this from now on?”",
      ],
      [
        "再让你帮忙，就说：“我手上这件五点前要交，今天帮不了。”不用多解释。",
        "Next time you're asked to take over, say, “Mine's due at five, so I can't today.” No more reasons needed.",
      ],
      [
        "开工前把谁做哪一块发到群里。以后说不清，往上翻就行。",
        "Put who does what in the group chat before you start. If there's an argument later, scroll up.",
      ],
    ],
  },
  {
    name: "credit-stolen",
    sound: "hard",
    noun: ["功劳被拿走的事", "the credit you didn't get"],
    says: [
      [
        "活是你干的，名字是别人的，换谁都气。",
        "You did the work and somebody else took the bow. I'd be angry, too.",
      ],
      ["有没有人知道那其实是你做的？", "Does anybody know it was really yours?"],
    ],
    onYes: ["那就好，总有人心里有数。", "Good. At least somebody knows."],
    onNo: ["那就更憋屈了。", "That makes it worse."],
    after: [
      [
        "花了心思的东西，被人这样拿走，心里是过不去。",
        "You put thought into it, and that's what makes it sting.",
      ],
      ["你平时跟这个人处得怎么样？", "How are things between you two otherwise?"],
    ],
    advice: [
      [
        "把你做的那份带日期存好。下次交之前，自己先发给大家：“这是我做的第一版，请看看。”",
        "Keep dated copies. And next time, send it around yourself first: “Here's my first version, tell me what you think.”",
      ],
      [
        "私下说一句：“那个方案是我写的，下次汇报请带上我的名字。”",
        "Say in private: “I wrote that plan. Next time, please put my name on it.”",
      ],
    ],
  },
  {
    name: "overtime",
    sound: "hard",
    noun: ["加班的事", "all that overtime"],
    says: [
      ["这么干下去，谁都吃不消。今天吃饭了吗？", "Nobody can keep that up for long. Have you eaten today?"],
      ["你的晚上也是你的，不该都给了公司。", "Your evenings are supposed to be yours."],
    ],
    onYes: [
      "那还好。一忙起来，最先省掉的就是饭。",
      "Good. Meals are the first thing to go when it's like that.",
    ],
    onNo: ["先去吃一口，活跑不了。", "Go eat something first. The work isn't going anywhere."],
    after: [
      ["这么多活，换两个人干都嫌多。", "That sounds like work for two people."],
      ["说过要忙到哪天吗？", "Has anybody said when it's supposed to let up?"],
      ["忙完这一阵，欠的觉要补回来。", "When it's over, you've got some sleep coming to you."],
      ["这周有没有哪天，能准点走？", "Is there one day this week when you can leave on time?"],
      ["活是干不完的，人是会累的。", "The work never runs out. You do."],
    ],
    advice: [
      [
        "再派活来，就问一句：“行，那手上哪一件往后放？”",
        "When the next thing lands on your desk, ask: “Sure. Which of the others can wait?”",
      ],
      [
        "挑一个晚上准点走，头一天就说：“明天我六点走。”不用给理由。",
        "Choose an evening and say the day before: “I'm leaving at six tomorrow.” You needn't give a reason.",
      ],
      [
        "问清楚要忙到哪一天。说不出日子，那就不是忙一阵，是这份工作本来的样子。",
        "Ask until what date it'll go on. If nobody can name one, it isn't a busy spell. It's the job.",
      ],
    ],
  },
  {
    name: "work-dread",
    sound: "hard",
    noun: ["明天上班的事", "going back to work"],
    says: [
      [
        "还没开始就先累了。最怕的是哪一刻？",
        "It hasn't even started, and it's tiring already. Which moment are you dreading most?",
      ],
      [
        "上班的事，等到了再想。现在还不归它管。",
        "Work doesn't start until you're there. Until then, it gets nothing from you.",
      ],
    ],
    after: [
      ["知道了。光是想到它，就够累的。", "I see. Just thinking about it is tiring."],
      ["上班以前，还能做件舒服的事吗？", "Is there something nice you can do before you have to be there?"],
      ["嗯，那个到时候再说。", "All right. That one can wait until then."],
    ],
    advice: [
      [
        "把明天要做的第一件事写在纸上，放到鞋边。后面的，路上再想。",
        "Write the first thing you'll do tomorrow on a piece of paper and put it by your shoes. The rest can wait for the ride.",
      ],
      [
        "给明天留一样盼头：中午去吃想吃的那家，或者下班约个人。",
        "Put one good thing into tomorrow: lunch somewhere you like, or a friend after work.",
      ],
    ],
  },
  {
    name: "boring-job",
    sound: "even",
    noun: ["这份闷活", "that dull job"],
    says: [
      {
        zen: [
          "闲也累人。今天有哪一刻不闷？",
          "Doing nothing is tiring, too. Was any part of today not dull?",
        ],
        warm: [
          "一天坐到底，什么也没发生，也挺累的。今天有哪一刻不闷？",
          "A whole day of nothing is tiring in its own way. Was any part of today not dull?",
        ],
        savage: [
          "工资按小时算，时间按年过。今天有哪一刻不闷？",
          "Paid by the hour, and each one lasts a year. Was any part of today not dull?",
        ],
      },
      ["手闲着，脑子就到处跑。", "With nothing to do, the mind goes for a walk."],
    ],
    after: [
      ["好吧。离下班又近了一点。", "Fair enough. You're a little closer to going home, at least."],
      ["要是能随便挑，你想去做什么？", "If you could pick anything, what would you rather be doing?"],
    ],
    advice: [
      [
        "去问问哪件活大家都嫌麻烦，接过来。有意思的常常藏在那里头。",
        "Ask around for the task everybody finds a nuisance, and take it. The interesting work often hides there.",
      ],
      [
        "每天留半个钟头学一样跟工作沾边的东西。坐在那儿不算白坐。",
        "Take half an hour a day to learn something that's close to your job. Then the time isn't lost.",
      ],
    ],
  },
  {
    name: "drained-by-work",
    sound: "hard",
    noun: ["工作把你掏空的事", "how worn out work has left you"],
    says: [
      [
        "听着像是很久没好好歇过了。上一次整天不想工作，是什么时候？",
        "Sounds like you haven't had a real rest in ages. When did you last get a whole day without thinking about work?",
      ],
      ["累到这个份上，不是你不够努力。", "Getting this tired isn't for lack of trying."],
    ],
    after: [
      ["嗯，这样下去，人会被掏空的。", "That's too long."],
      ["今晚能早点躺下吗？", "Any chance of an early night?"],
      ["嗯，今天就到这儿，剩下的都不急。", "All right. Enough for today. The rest can wait."],
    ],
    advice: [
      [
        "这个星期请一天假，只写“身体不舒服，休息一天”。那天工作消息一条都不看。",
        "Take one day off this week. “I'm not well and need a day's rest” is all you have to write. Read no work messages that day.",
      ],
      [
        "把手上的事列出来，拿去问上司：“这些我做不完，哪两件可以停？”",
        "List everything on your plate, take it to your boss, and ask: “I can't do all of this. Which two can stop?”",
      ],
      [
        "歇了两个星期还是提不起劲，就去看看医生，把睡觉、吃饭怎么样也说一说。",
        "If two weeks of rest don't change it, see a doctor, and mention how you sleep and eat, too.",
      ],
    ],
  },
  {
    name: "want-to-quit",
    sound: "hard",
    noun: ["想辞职的事", "wanting to quit"],
    says: [
      [
        "想走的人，多半都忍了一阵了。最想躲开的是活、人，还是钟点？",
        "People who want out have usually put up with it for a while. What do you most want to get away from: the work, the people or the hours?",
      ],
      ["这个念头不用今天就有结果。", "You don't have to settle it today."],
    ],
    after: [
      ["嗯，天天碰上这个，是会想走。", "Yeah, with that every day, I'd think about leaving, too."],
      ["要是真走了，头一个星期你想做什么？", "If you did leave, what would you do in the first week?"],
      ["明白了。心里有数就好，不急着告诉谁。", "Got it. You don't have to tell anybody yet."],
      ["哪一样要是变了，你就愿意留？", "What would have to change for you to stay?"],
      ["先把觉睡够，再想大事。", "Sleep first. Big decisions come after."],
    ],
    advice: [
      [
        "先算手里的钱够过几个月。不到六个月，就先不声张，今晚把简历发出去。",
        "Count how many months you could live on what you have. If it's fewer than six, send out your résumé before you say a word.",
      ],
      [
        "签好下一份再当面去说，两句就够：“我决定离开了，最后一天是几号。交接我会做好。”",
        "Sign the next contract first. Then say it in person: “I've decided to leave. My last day is the 30th, and I'll hand everything over.”",
      ],
      [
        "先请三天假，工作消息一条不看。回去那天早上还是想走，就开始找。",
        "Take three days off first, with no work messages. If you still want to leave on the morning you go back, start looking.",
      ],
    ],
  },
  {
    name: "gave-notice",
    sound: "even",
    noun: ["离职的事", "leaving your job"],
    says: [
      [
        "走出这一步，可不小。现在是松了口气，还是有点慌？",
        "That's a big step. Are you more relieved or more nervous?",
      ],
      [
        "收拾抽屉的时候，总能翻出点想不到的东西。",
        "There's always something odd at the back of the desk drawer.",
      ],
    ],
    after: [
      ["这样也正常，走一个待久了的地方，滋味总是混着的。", "Makes sense. Leaving is usually a bit of both."],
      ["里面有没有谁，是你以后还想联系的？", "Is there anybody there you'd like to stay in touch with?"],
      ["剩下的，慢慢来。", "The rest can come in its own time."],
    ],
    advice: [
      [
        "最后一天以前，问清三件事：工资哪天结、保险怎么接上、离职证明谁开。",
        "Before the last day, ask three things: when the final pay comes, what happens to your insurance, and who gives you a reference.",
      ],
      [
        "离开前，把两三个人的电话存到自己手机里，跟他们道声谢。",
        "Before you go, save two or three people's numbers in your own phone, and thank them.",
      ],
    ],
  },
  {
    name: "job-hunt",
    sound: "hard",
    noun: ["找工作的事", "the job hunt"],
    says: [
      [
        "一份份投出去没有声音，很磨人。是没人回，还是面完没下文？",
        "Sending things out and hearing nothing wears anybody down. Is it silence from the start, or after the interviews?",
      ],
      [
        "没有回音，多半是没人看到那一页，跟你行不行关系不大。",
        "If there's no answer, chances are that nobody read that far. It says little about you.",
      ],
    ],
    after: [
      ["嗯，找工作本身就是份苦活。", "Yeah, that's the part that wears people out."],
      ["有没有哪一家，是你真心想去的？", "Is there one place you'd really like to work?"],
      ["今天就投到这儿吧，剩下的时间归你。", "That's enough applications for today. The evening's yours."],
      ["下一个投哪儿？", "What's the next one on your list?"],
      ["总有一家，正缺你这样的。", "Somewhere there's a place that needs just what you can do."],
    ],
    advice: [
      [
        "给三个一起干过活的人各发一句：“我在找工作，你那边听到什么，告诉我一声。”",
        "Write to three people you've worked with: “I'm looking for a job. If you hear of anything, let me know.”",
      ],
      [
        "把简历给朋友看十秒钟，收回来，问记住了什么。把那一条挪到最上面。",
        "Show a friend your résumé for ten seconds, take it back, and ask what stuck. Move that to the top.",
      ],
      [
        "少投几份，每一份都用招聘启事里的原话改过。要你先交钱的，都别去。",
        "Send fewer, and use the ad's own words in each. Skip anybody who wants money from you first.",
      ],
    ],
  },
  {
    name: "interview-ahead",
    sound: "even",
    noun: ["面试", "the interview"],
    says: [
      [
        "面试前心跳快，很平常。最怕被问到哪一句？",
        "A fast heart before an interview is normal. Which question are you hoping they won't ask?",
      ],
      [
        "对面的人也盼着就是你，位置空着，活就压在他们身上。",
        "They're hoping it'll be you. Until that chair's filled, they're doing the work.",
      ],
    ],
    after: [
      ["嗯，去的时候，你也在挑他们。", "Good, now that one can't surprise you."],
      ["这份工作，最吸引你的是什么？", "What draws you to this job most?"],
      ["祝你顺利，面完来跟我说说。", "Good luck. Tell me how it went."],
      ["衣服挑好了吗？", "Do you know what you'll wear?"],
      ["他们问完，你也可以问。", "You get to ask questions, too."],
    ],
    advice: [
      [
        "备好三件你做过的事，每件一分钟讲完，出声练一遍。",
        "Have three stories ready about things you've done, a minute each. Practice them out loud once.",
      ],
      [
        "被问住了就说：“这个我没做过，碰上了我会先这样试。”比硬编好。",
        "If you're stuck, say: “I haven't done that yet. Here's how I'd start.” It beats making something up.",
      ],
      [
        "备一个问题问他们：“头三个月，你们最希望这个人做成什么？”",
        "Bring a question of your own: “What would you want this person to get done in the first three months?”",
      ],
    ],
  },
  {
    name: "interview-behind",
    sound: "even",
    noun: ["那场面试", "that interview"],
    says: [
      ["面完就先喘口气。哪一句你答得最顺？", "It's done, so take a breath. Which answer came out best?"],
      ["出门就想起来更好的答案，人人都这样。", "Everybody thinks of the better answer on the way out."],
    ],
    after: [
      [
        "挺好。你记得住的那些磕巴，对面多半早忘了。",
        "All right. The stumbles you remember, they've mostly forgotten.",
      ],
      ["他们说了哪天给消息吗？", "Did they say when you'd hear?"],
      ["那就先把它放一放，去做点别的。", "Then let it rest for today."],
    ],
    advice: [
      [
        "今天发一封短信：谢谢他们的时间，再写一句你最想让他们记住的。",
        "Send a short note today: thank them, and add the one thing you'd like them to remember.",
      ],
      [
        "把他们问过的问题记下来，下一场用得上。",
        "Write down what they asked. You'll be glad of it next time.",
      ],
    ],
  },
  {
    name: "job-rejected",
    sound: "hard",
    noun: ["没被选上的事", "that rejection"],
    says: [
      ["盼了这么多天，等来这么一句，真失望。", "All that hoping, and then a line like that. I'm sorry."],
      ["那份工作，你最舍不得的是哪一点？", "What did you like most about that job?"],
    ],
    after: [
      ["嗯，会难受几天的，很正常。", "Yeah. It'll sting for a few days, and that's normal."],
      ["今天就不投简历了，行吗？", "How about no applications today?"],
      ["他们没选，不等于你不行。", "They picked somebody else. That doesn't mean you weren't good."],
    ],
    advice: [
      [
        "回一句：“谢谢告知。方便说说我还差哪一点吗？”十个人里总有两三个会认真回。",
        "Write back: “Thanks for letting me know. Could you tell me what was missing?” Some people do answer.",
      ],
      [
        "今天歇着，明天再投两家。手里不止一个机会，人会松很多。",
        "Rest today, and send out two more tomorrow. It's easier when it isn't your only chance.",
      ],
    ],
  },
  {
    name: "got-the-job",
    sound: "bright",
    noun: ["那份新工作", "the new job"],
    says: [
      ["恭喜！第一个告诉了谁？", "Congratulations! Who did you tell first?"],
      ["真替你高兴！什么时候开始？", "I'm so happy for you! When do you start?"],
    ],
    after: [
      ["真好，可得庆祝一下。", "Love it. That calls for something good."],
      ["最盼的是哪一样？", "What are you looking forward to most?"],
      ["这是你自己挣来的。", "You earned this one."],
      ["哪天开始？", "When's your first day?"],
      ["今晚好好吃一顿。", "Have a proper dinner tonight."],
    ],
    advice: [
      [
        "请他们把工资、奖金、上班地点都写进邮件，再签字。",
        "Have the pay, the bonus and the place of work put in writing before you sign.",
      ],
      [
        "签好了，再跟现在的公司说。两句就够：谢谢，最后一天是几号。",
        "Sign first, then tell your current job. Two sentences will do: thank you, and the date of your last day.",
      ],
    ],
  },
  {
    name: "choosing-offer",
    sound: "even",
    noun: ["去不去那份工作的事", "that job decision"],
    says: [
      [
        "两边都有舍不得的，难怪你想这么久。要是工资一样，你去哪边？",
        "You'd miss something either way, so no wonder it's hard. If the pay were the same, which would it be?",
      ],
      [
        "有得选，也累人。他们要你哪天回话？",
        "Having a choice is tiring, too. When do they need your answer?",
      ],
    ],
    after: [
      ["嗯，值得多想两遍。", "Hm. That's worth a second thought."],
      ["你跟谁聊过这件事？", "Who have you talked it over with?"],
      ["不用今天定。", "It doesn't have to be today."],
    ],
    advice: [
      [
        "跟以后天天一起干活的人吃顿午饭，再答复。",
        "Have lunch with the people you'd work with, and answer after that.",
      ],
      [
        "算算真正到手多少：扣掉税和保险，再减去路费和午饭。拿这个数去比。",
        "Work out what would be left each month after tax, insurance, the commute and lunch. Compare those figures.",
      ],
      [
        "先跟他们多要一个星期：“我很想认真考虑，下周五答复您，可以吗？”",
        "Ask for another week: “I'd like to think it through properly. Could I let you know next Friday?”",
      ],
    ],
  },
  {
    name: "new-job",
    sound: "even",
    noun: ["刚开始的新工作", "your new job"],
    says: [
      [
        "新地方，连厕所在哪儿都要重新认，头几天谁都累。最没底的是哪一样？",
        "In a new place, even finding the bathroom takes effort. What are you least sure about?",
      ],
      ["头几天，记住三个名字就够了。", "In the first few days, three names are enough to remember."],
    ],
    after: [
      [
        "嗯，头一个月谁都这样。他们招你，就是觉得你行。",
        "Everybody feels that way in the first month. They hired you because they think you can do it.",
      ],
      ["这份活里，你最想学会哪一样？", "What part of the job do you most want to get good at?"],
      ["慢慢来，没人指望你现在就全会。", "Take your time. Nobody expects you to know it all yet."],
      ["目前为止，谁对你最好？", "Who's been nice to you so far?"],
      ["晚上累成这样，很正常。", "No wonder you're tired in the evening. Everything's new."],
    ],
    advice: [
      [
        "听不懂就当场问：“这个我第一次碰，能带我走一遍吗？”头一个月问什么都不丢人。",
        "Ask right away: “This is new to me. Could you walk me through it once?” In the first month, no question is silly.",
      ],
      [
        "中午跟着别人去吃一次饭，只问一句：“这附近哪家好吃？”",
        "Go along to lunch once, and ask just one thing: “What's good around here?”",
      ],
      [
        "每天下班前写三行：今天学会的，明天要问的，谁帮了我。",
        "Before you leave, write three lines: what you learned, what to ask tomorrow, who helped you.",
      ],
    ],
  },
  {
    name: "laid-off",
    sound: "hard",
    noun: ["丢了工作的事", "losing your job"],
    says: [
      [
        "这种消息，谁听了都站不稳。今天有人陪着你吗？",
        "I'm so sorry. That's a lot to take in. Is somebody with you today?",
      ],
      [
        "裁谁，常常只是照着一张表定，做得好的人也会在上面。",
        "Layoffs are often decided on a spreadsheet, and good people are on it, too.",
      ],
    ],
    onYes: ["那就好，不用一个人揣着。", "Good. Then you're not carrying it alone."],
    onNo: ["那晚点给谁打个电话吧，不用说很多。", "Call somebody later, then. You don't have to say much."],
    after: [
      ["嗯，先别想下个月，今天先过完。", "Yeah. Never mind next month. Just get through today."],
      ["现在心里是气多一点，还是慌多一点？", "Are you more angry right now, or more scared?"],
      ["你干过的那些活，都还算数。", "The work you did still counts."],
      ["这几天先跟谁说说？", "Who will you talk to about it first?"],
      ["你不是被挑剩的。", "It doesn't say what you're worth."],
    ],
    advice: [
      [
        "叫你当场签字，别签。带回家，请法律援助看一眼，再问清赔多少、哪天到账。",
        "Don't sign anything on the spot. Take it home, have free legal aid look at it, and ask what you'll be paid, and when.",
      ],
      [
        "这两天去问失业金怎么领，越早登记越好。",
        "File for unemployment in the next day or two. It usually counts from the day you do.",
      ],
      [
        "跟家里就照实说：“我被裁了。钱还能撑几个月，下周开始找。今晚先陪我吃顿饭。”",
        "At home, say it plainly: “I've been laid off. We can manage for a while, and I'll start looking next week. Tonight, just have dinner with me.”",
      ],
    ],
  },
  {
    name: "afraid-of-layoff",
    sound: "hard",
    noun: ["怕被裁的事", "the layoff rumors"],
    says: [
      [
        "这样悬着，活都干不踏实。公司里有没有能说说这个的人？",
        "It's hard to work with that hanging over you. Is there anybody at work you can talk to?",
      ],
      ["什么都还没定，心里已经累了一圈。", "Nothing's decided, and it's wearing you out already."],
    ],
    onYes: ["那就好，有人一起想，心里稳一点。", "Good. It's easier with two."],
    onNo: ["那先跟我说说也行。", "Then tell me for now."],
    after: [
      ["嗯，这样等着，最耗人。", "Yeah, waiting like this takes it out of you."],
      ["真要是发生了，你头一个会找谁？", "If it did happen, who's the first person you'd call?"],
      ["今天它没发生，先把今天过好。", "It hasn't happened today. Let today be a normal day."],
    ],
    advice: [
      [
        "这个星期把合同和简历找出来，更新到今天。手里有东西，夜里会好睡一点。",
        "Get out your contract and your résumé this week and bring them up to date. You'll sleep better for it.",
      ],
      [
        "把电脑里属于你自己的东西拷出来：证书、照片、熟人的电话。公司的文件别动。",
        "Copy what's yours off the company computer: certificates, photos, phone numbers. Leave the company's files alone.",
      ],
    ],
  },
  {
    name: "passed-over",
    sound: "hard",
    noun: ["没升上去的事", "that promotion"],
    says: [
      [
        "干了那么多，还是没轮到你，心里不是滋味。你想要的是上面那份活，还是那份认可？",
        "You put in all that work, and it still wasn't your turn. Was it the job up there you wanted, or for somebody to notice?",
      ],
      ["你可以替别人高兴，也可以心里不舒服，两样都行。", "You can be happy for them and still mind."],
    ],
    after: [
      ["嗯，换我也要缓几天。", "Yeah, I'd need a few days, too."],
      ["跟你说过差在哪儿吗？", "Did they tell you what was missing?"],
      ["今天不用装作没事。", "You don't have to act fine today."],
    ],
    advice: [
      [
        "约上司聊二十分钟，只问一句：“下次要轮到我，还差哪一样？”听的时候别解释。",
        "Ask your boss for twenty minutes and one answer: “What would you need to see from me next time?” Listen, and don't defend yourself.",
      ],
      [
        "把今年做成的三件事写下来，每件带个数字。留在这儿或者去别处，都用得上。",
        "Write down three things you got done this year, each with a number. You'll need them here or somewhere else.",
      ],
    ],
  },
  {
    name: "promoted",
    sound: "bright",
    noun: ["升上去的事", "your promotion"],
    says: [
      [
        "恭喜！总算有人看见了。打算怎么庆祝？",
        "Congratulations! About time they noticed. How are you celebrating?",
      ],
      ["真好，这是你一天一天干出来的。", "Wonderful. That took a lot of ordinary days."],
    ],
    after: [
      ["听着就高兴。", "That makes me happy."],
      ["接下来第一件想做的是什么？", "What's the first thing you'd like to do with it?"],
      ["今天只管高兴，别的明天再说。", "Just enjoy it today. The rest can wait."],
    ],
    advice: [
      [
        "先跟组里每个人聊十五分钟，问一句：“哪件事最碍你的手？”",
        "Start with fifteen minutes for each person, and ask: “What's most in your way?”",
      ],
      [
        "请人把新的头衔、工资、从哪天算起，写进邮件里。",
        "Have the new title, the pay and the starting date put in writing.",
      ],
    ],
  },
  {
    name: "want-raise",
    sound: "even",
    noun: ["涨工资的事", "the raise"],
    says: [
      [
        "活是你干的，开口谈钱倒不自在。你心里有个数目吗？",
        "You do the work, and still it's awkward to talk about money. Do you have a number in mind?",
      ],
      ["干的活多了，工资也该跟上。", "If the work has grown, the pay should, too."],
    ],
    onYes: ["那就好，有数就不容易被绕进去。", "Good. That makes it harder to talk you out of it."],
    onNo: ["不急，先有个大概就行。", "That's all right. A rough one will do for a start."],
    after: [
      ["你做的那些，值得摆出来说。", "Then it's worth a talk."],
      ["公司里最近有谁涨过吗？", "Has anybody there had a raise lately?"],
      ["想好了再开口，不急这两天。", "You can take a few days to get ready."],
    ],
    advice: [
      [
        "写下今年做成的三件事，每件带一个数字。再发一句：“下周能占您二十分钟吗？想聊聊我的工作和薪水。”",
        "Write down three things you got done this year, each with a number. Then send: “Could I have twenty minutes next week to talk about my work and my pay?”",
      ],
      [
        "打听公司哪个月定工资，提前六个星期开口，那时候钱还没分完。",
        "Find out when next year's pay is set, and ask six weeks earlier, while there's still money to give.",
      ],
      [
        "房租、孩子、同事挣多少，都别拿来当理由。说你这份活值多少，说完数目就停下来等。",
        "Leave out rent, kids and what others earn. Say what your work is worth, name your number, and then stop talking.",
      ],
    ],
  },
  {
    name: "wages-late",
    sound: "hard",
    noun: ["没发的工资", "the pay they owe you"],
    says: [
      [
        "活干完了钱不到，这说不过去。这几天手头还转得开吗？",
        "You did the work, and that money's yours. Can you manage for the next few days?",
      ],
      ["你等着这钱过日子，他们倒不急。", "You live on that money. They should be in more of a hurry."],
    ],
    onYes: ["那还好。可这钱照样是你的。", "That's something. It's still your money."],
    onNo: ["那就更不该让你等。", "Then they really shouldn't keep you waiting."],
    after: [
      ["嗯，该急的是他们，现在成了你。", "They should be the ones losing sleep, and it's you."],
      ["别的同事也没拿到吗？", "Are the others waiting, too?"],
      ["他们怎么跟你说的？", "What are they telling you?"],
    ],
    advice: [
      [
        "今天发一条文字：“我某月的工资还没到账，请告诉我哪天发。”合同、打卡、聊天记录都存好。",
        "Ask in writing today: “My pay for this month hasn't arrived. What day will it come?” Keep your contract, your hours and the messages.",
      ],
      [
        "说不出日子，就去问当地的劳动监察，大陆打 12333，不花钱。几个人一起去更好。",
        "If they can't name a day, call your state's labor office. It's free, and it's better if several of you do.",
      ],
    ],
  },
  {
    name: "work-mistake",
    sound: "hard",
    noun: ["那个差错", "that mistake"],
    says: [
      [
        "这种事一发生，后背都凉了。现在还补得回来吗？",
        "That cold feeling down your back, I can imagine. Can it still be fixed?",
      ],
      [
        "干活的人才会出错，哪个老手没有过这么一回。",
        "People who do the work make mistakes. Everybody good at it has one like this.",
      ],
    ],
    onYes: [
      "那就好，补上了，多数人就只记得你补上了。",
      "Good. Then what people remember is that you fixed it.",
    ],
    onNo: ["那就只能认了，认了就会过去。", "Then all you can do is own up, and it does pass."],
    after: [
      [
        "嗯，你现在想着它，别人多半已经在想午饭了。",
        "You're still on it. Most of the others have moved on to lunch.",
      ],
      ["有人知道了吗？", "Does anybody know yet?"],
      ["明天它就小一点了。", "It'll be smaller tomorrow."],
    ],
    advice: [
      [
        "赶在别人发现以前自己去说，三句：出了什么错，影响到哪儿，我打算怎么补。",
        "Tell them before they find out, in three sentences: what went wrong, what it affects, how you're going to fix it.",
      ],
      [
        "补完了，写一行“下次先看哪一步”，贴在屏幕边上。",
        "When it's fixed, write down the one step to check next time and stick it to your screen.",
      ],
    ],
  },
  {
    name: "presentation-ahead",
    sound: "hard",
    noun: ["上台讲的那件事", "the presentation"],
    says: [
      [
        "当着人讲话，大多数人都怕。最怕的是哪一刻？",
        "Most people are nervous about talking in front of others. Which moment are you dreading most?",
      ],
      [
        "台下的人都在想自己的事，没人数你停了几次。",
        "Most of the room will be thinking about their own day. Nobody counts your pauses.",
      ],
    ],
    after: [
      ["嗯，最慌的就是开头那几秒。", "That moment only lasts a few seconds."],
      ["有没有哪一段，你讲得最顺？", "Is there a part you really like?"],
      ["讲完回来告诉我。", "Tell me how it went."],
    ],
    advice: [
      [
        "今晚只写第一句，写在纸上，放到鞋边。后面的看着讲就行。",
        "Tonight, write down just your first sentence, on paper, and put it by your shoes. For the rest, you can look at your notes.",
      ],
      [
        "早到二十分钟，站到要讲的地方，试试投影和麦克风。",
        "Be there twenty minutes early. Stand where you'll be standing, and try the projector.",
      ],
      [
        "忘词了就喝口水，说：“我看一眼稿子。”没有人会介意。",
        "If you lose your place, take a sip of water and say, “Let me check my notes.” Nobody minds.",
      ],
    ],
  },
  {
    name: "praised-at-work",
    sound: "bright",
    noun: ["被夸的那件事", "that compliment at work"],
    says: [
      [
        "有人看见你做的事了，真好。事先想到过吗？",
        "Somebody noticed, and that feels good. Did you see it coming?",
      ],
      ["这种话，可以在心里多放几天。", "You get to keep that one for a few days."],
    ],
    onYes: ["你自己心里也有数，这更好。", "Good. You knew it, too."],
    onNo: ["没想到的，更甜。", "Even better when it's a surprise."],
    after: [
      ["说得没错。", "They're right."],
      ["你自己最满意的是哪一处？", "Which part are you proudest of yourself?"],
      ["今天可以走路带风。", "You're allowed to strut a little today."],
    ],
  },
  {
    name: "work-done",
    sound: "bright",
    noun: ["做完的那件事", "what you got done"],
    says: [
      [
        "做完了，肩膀都松下来了吧。哪一步最难？",
        "Done! I can almost hear your shoulders drop. What was the hardest part?",
      ],
      ["忙了这么久，接下来可以什么都不干。", "After all that, you get to do nothing for a while."],
    ],
    after: [
      ["都过来了，厉害。", "And now it's behind you. Well done."],
      ["接下来想先干点什么，跟工作没关系的？", "What would you like to do next that isn't work?"],
      ["好好歇着，这是你应得的。", "Go and rest. You've earned it."],
    ],
  },
  {
    name: "meetings",
    sound: "even",
    noun: ["那些会", "all those meetings"],
    says: [
      {
        zen: [
          "话很多，事很少。有没有哪怕一个是有用的？",
          "Many words, little done. Is even one of them any use?",
        ],
        warm: [
          "坐着听半天，比干活还累。有没有哪怕一个是有用的？",
          "Sitting through talk is more tiring than working. Is even one of them any use?",
        ],
        savage: [
          "能用一句话说完的，非得订个会议室。有没有哪怕一个是有用的？",
          "It could have been one sentence, so naturally they booked a room. Is even one of them any use?",
        ],
      },
      ["开完会，才轮到干活。", "And after the meetings, the actual work begins."],
    ],
    onYes: ["那就没全白坐。", "Then it's not all lost."],
    onNo: ["那就当坐着歇会儿，还有工资。", "Then call it paid sitting."],
    after: [
      ["嗯，嘴皮子也要休息的。", "Well, even talking has to stop sometime."],
      ["还剩几个？", "How many are left?"],
      ["下一个，带杯好喝的进去。", "Take something nice to drink into the next one."],
    ],
    advice: [
      [
        "回一句：“这个会需要我决定什么？没有的话，我看纪要就行。”",
        "Reply: “Is there something you need me to decide? If not, I'll read the notes.”",
      ],
      [
        "开头就问：“今天开完，要定下哪一件？”会能短一半。",
        "Begin with: “What do we want to have settled by the end?” It cuts most meetings in half.",
      ],
    ],
  },
  {
    name: "rude-customer",
    sound: "hard",
    noun: ["那个客人", "that customer"],
    says: [
      [
        "还得赔着笑脸，这最难受。后来怎么收场的？",
        "And you had to stay polite through all of it. How did it end?",
      ],
      [
        "人家是冲着一口气来的，正好碰上你在。",
        "They brought that mood in with them. You just happened to be there.",
      ],
    ],
    after: [
      ["换我，笑脸早就挂不住了。", "I'd have run out of smiles."],
      ["旁边有人帮你说句话吗？", "Did anybody step in for you?"],
      ["今天见的人够多了，晚上安静一会儿。", "You've dealt with enough people today. Have a quiet evening."],
    ],
    advice: [
      [
        "下次就说一句：“我想帮您解决，您先告诉我，最希望现在怎么处理？”再闹，就请经理来。",
        "Next time: “I'd like to help. What would you like me to do first?” If it goes on, get your manager.",
      ],
      [
        "下班前把经过写三行，时间、说了什么、你怎么回的。万一投诉，你有底。",
        "Before you leave, write three lines: when it was, what was said, what you did. If there's a complaint, you're covered.",
      ],
    ],
  },
  {
    name: "turned-down-work",
    sound: "hard",
    noun: ["你做的那件东西", "your work"],
    says: [
      ["花了那么多力气，换来这个，真泄气。", "You put so much into it, and then this. That's discouraging."],
      ["又一次。你还在做，不容易。", "Again. And you're still at it. That takes something."],
    ],
    after: [
      ["你自己最喜欢里头哪一段？", "Which part of it do you like best yourself?"],
      ["没人看见的那些晚上，也算数。", "The evenings that nobody saw count, too."],
    ],
    advice: [
      [
        "找两个跟你不熟的人看一遍，只问：“到哪儿你就没兴趣了？”改那一处，再送出去。",
        "Show it to two people who hardly know you, and ask one thing: “Where did you lose interest?” Mend that spot, and send it out again.",
      ],
      [
        "给自己定个数，比如再试十家。一边等，一边动手做下一件。",
        "Set yourself a number, say ten more tries. While you wait, begin the next one.",
      ],
    ],
  },
  {
    name: "stuck-on-task",
    sound: "hard",
    noun: ["卡住的那件活", "what you're stuck on"],
    says: [
      [
        "越盯越找不着，谁都碰上过。卡在哪一步？",
        "The longer you stare, the less you see. Where exactly does it go wrong?",
      ],
      [
        "离开十分钟，常常答案就自己冒出来了。",
        "Step away for ten minutes. That's often when it comes to you.",
      ],
    ],
    after: [
      ["嗯，这一步最烦人。", "Yeah, that's the annoying part."],
      ["旁边有没有人能帮你看一眼？", "Is there anybody who could take a quick look?"],
    ],
    advice: [
      [
        "从头讲给一个人听，或者讲给杯子听，讲到说不通的地方，就是那儿。再不行，退回上一个没问题的版本，一样一样加。",
        "Explain it out loud from the beginning, to a coworker or to your mug. Where it stops making sense, that's the spot. If not, go back to the last version that worked, and add one thing at a time.",
      ],
    ],
  },
  {
    name: "leading-people",
    sound: "even",
    noun: ["带人的事", "leading your team"],
    says: [
      [
        "带人比自己干还累，活要管，人也要管。你带几个人？",
        "Leading people is harder than doing the job yourself. How many are on your team?",
      ],
      ["夹在中间的那个，上面下面都要听。", "In the middle, you get it from above and from below."],
    ],
    after: [
      ["嗯，这个没人教，都是边带边学。", "Yeah. Nobody teaches you that part."],
      ["他们里面，谁让你最省心？", "Who on the team makes your life easier?"],
      ["今天先放下，明天再管他们。", "Let it go for today. They'll still be there tomorrow."],
    ],
    advice: [
      [
        "要说难听的话，就私下说，只说一件事：“周二那份晚了两天，后面的人都在等。出了什么情况？”",
        "If you have to say something hard, do it in private, about one thing: “Tuesday's report was two days late, and others were waiting. What happened?”",
      ],
      [
        "这个星期找每个人聊十五分钟，问：“哪件事最碍你的手？”听完先解决最小的那件。",
        "Take fifteen minutes with each person this week and ask: “What's most in your way?” Fix the smallest thing first.",
      ],
      [
        "交出去一件你一直自己做的事。说清要什么样、哪天要，中间别插手。",
        "Hand over one thing you always do yourself. Say what it should look like and by when, and then keep your hands off.",
      ],
    ],
  },
  {
    name: "starting-business",
    sound: "even",
    noun: ["自己做点什么的事", "your own business"],
    says: [
      [
        "想自己做点什么，真好。头一个会掏钱的客人，你想得出是谁吗？",
        "Something of your own, I like that! Can you picture your first paying customer?",
      ],
      ["这个念头放在心里多久了？", "How long have you been carrying that idea around?"],
    ],
    onYes: ["叫得出名字，就不是空想了。", "If you can name them, it's more than a dream."],
    onNo: ["那就先找到这个人，比找店面要紧。", "Then that's the first person to find."],
    after: [
      ["嗯，主意都是越聊越清楚的。", "Ideas do get clearer when you talk about them."],
      ["里面哪一块，你做着最高兴？", "Which part of it would you enjoy most?"],
      ["一步一步来，不急。", "One thing at a time."],
    ],
    advice: [
      [
        "先别租店面。定一个周末，一样东西，一个价钱，卖一回试试。",
        "Don't rent anything yet. Sell one thing at one price for one weekend.",
      ],
      [
        "去一家差不多的店坐两个钟头，数数进来几个人、几个掏了钱，再拿房租比一比。",
        "Sit for two hours in a place like it. Count who comes in and who pays, and hold that against the rent.",
      ],
      [
        "要合伙，就先各写三个数：出多少钱，出多少时间，拿多少。写下来，两个人都签字。",
        "With a partner, each write down three numbers: how much money, how many hours, how big a share. Then both of you sign.",
      ],
    ],
  },
  {
    name: "slow-business",
    sound: "hard",
    noun: ["生意的事", "your business"],
    says: [
      [
        "自己的生意，冷清一天，心里就慌一天。是最近才这样，还是有一阵了？",
        "When it's your own business, a slow day feels personal. Is it just lately, or has it been a while?",
      ],
      ["自己的店，关了门也还在心里开着。", "When it's your own place, it never quite closes in your head."],
    ],
    after: [
      ["嗯，天天看着那个数，心里不好受。", "Yeah, it's hard to look at those numbers every day."],
      ["有没有老来的熟客？", "Are there regulars who keep coming?"],
      ["今天就到这儿，账本合上吧。", "Close the books for today."],
    ],
    advice: [
      [
        "挑五个老客人，一个个发，别群发：“上次你喜欢的那样又有了，给你留着？”",
        "Write to five old customers, one by one: “What you liked last time is back. Shall I keep some for you?”",
      ],
      [
        "站到店对面看十分钟，当自己头一回来：看得出卖什么、多少钱吗？网店就用别人的手机搜一次。",
        "Stand across the street for ten minutes as if you'd never been here. Can you tell what's for sale, and for how much? Online, look yourself up on somebody else's phone.",
      ],
      [
        "把每月固定要付的钱列出来，去跟房东谈最大的那一笔。店空着，房东也怕。",
        "List what you pay every month and go talk about the biggest one. Landlords don't like an empty shop, either.",
      ],
    ],
  },
  {
    name: "good-business",
    sound: "bright",
    noun: ["生意的好消息", "the good news from your business"],
    says: [
      ["太好了！头一个知道的是谁？", "That's wonderful! Who was the first to know?"],
      [
        "有人愿意为你做的东西掏钱，这感觉真好。",
        "People paying for something you made. That's a great feeling.",
      ],
    ],
    after: [
      ["这下心里踏实多了吧。", "That must feel good."],
      ["客人最喜欢的是哪一样？", "What do people like best?"],
      ["今天值得吃顿好的。", "Today deserves a nice dinner."],
    ],
  },
  {
    name: "long-shift",
    sound: "hard",
    noun: ["倒班的事", "those shifts"],
    says: [
      [
        "这种班，最耗人。现在能坐下来歇会儿吗？",
        "Those shifts take it out of you. Do you get to sit down for a bit now?",
      ],
      ["别人睡的时候你醒着，身体怎么会不抗议。", "Being up while everybody else sleeps is hard on anybody."],
    ],
    onYes: ["好，先歇着，别的不急。", "Good. Stay there for a while."],
    onNo: ["那再撑一会儿，坐下的时候先喝口水。", "Hang in there, then. Some water when you get a minute."],
    after: [
      ["嗯，活多人少，谁都撑得辛苦。", "Yeah. Too much work and too few people."],
      ["离下一个休息天还有几天？", "How many days until you're off?"],
      ["回去把窗帘拉严，好好睡一觉。", "When you get home, close the curtains and sleep."],
      ["今天有没有谁，说了声谢谢？", "Did anybody say thank you today?"],
      ["先吃点热的。", "Get something warm to eat first."],
    ],
    advice: [
      [
        "下夜班路上戴墨镜，到家不看手机，先睡。窗帘拉严，手机调静音。",
        "Wear sunglasses on the way home after a night shift, stay off your phone, and go straight to bed with the curtains shut.",
      ],
      [
        "跟排班的人说一句：“夜班能不能连着排，中间别隔白班？”连着上，身体好受些。",
        "Ask whoever makes the schedule: “Could my nights be in a row, without day shifts in between?” It's easier on the body.",
      ],
    ],
  },
  {
    name: "off-work",
    sound: "bright",
    noun: ["下班以后的时间", "your time off"],
    says: [
      {
        zen: [
          "今天的活，到此为止。晚上打算怎么过？",
          "Work is over for today. What would you like to do now?",
        ],
        warm: [
          "辛苦啦！接下来的时间都是你的。打算怎么过？",
          "You made it! The rest of the day is yours. What are you up to?",
        ],
        savage: [
          "快走，趁还没人喊“等一下”。晚上打算怎么过？",
          "Go, before somebody says “one quick thing.” What are you up to now?",
        ],
      },
      ["这一刻，全天最好。", "Best moment of the day."],
    ],
    after: [
      ["听着不错。", "Sounds good."],
      ["好好歇着，工作的消息明天再看。", "Enjoy it. Work messages can wait until tomorrow."],
    ],
  },
  {
    name: "retiring",
    sound: "even",
    noun: ["退休的事", "your retirement"],
    says: [
      [
        "干了大半辈子，这可是件大事。头一样想做的是什么？",
        "After all those years, that's a big change. What's the first thing you want to do?",
      ],
      ["早上不用闹钟，刚开始也要习惯的。", "Even waking up without an alarm takes getting used to."],
    ],
    after: [
      ["嗯，日子是要重新过出个样子来。", "Yeah, the days have to find their new shape."],
      ["以前的同事还联系吗？", "Do you still see people from work?"],
      ["不急，有的是时间。", "You've got time."],
      ["现在早上几点醒？", "What time do you wake up these days?"],
      ["家里两个人都得重新习惯。", "Everybody at home has to get used to it, too."],
    ],
    advice: [
      [
        "每星期定两件有钟点、有别人的事：一堂课，一次球，一顿固定的午饭。",
        "Put two things into each week that have a time and other people in them: a class, a game, a regular lunch.",
      ],
      [
        "给一个老同事打电话：“周四喝茶去？”日子空，多半是少了人，不是少了活。",
        "Call an old coworker: “Coffee on Thursday?” It's mostly the people one misses, not the work.",
      ],
    ],
  },
  {
    name: "career-change",
    sound: "even",
    noun: ["换行的事", "changing careers"],
    says: [
      [
        "动这个念头，要有点胆子。是新的那行吸引你，还是这一行待够了？",
        "It takes some courage even to think about it. Is the new thing calling you, or have you had enough of the old one?",
      ],
      [
        "会带人、会算账、会应付难缠的人，换到哪儿都能带走。",
        "If you're good with people, figures or bad days, that comes along wherever you go.",
      ],
    ],
    after: [
      ["嗯，哪一样都是正经理由。", "Either one's a good reason."],
      ["身边有没有人已经在做那个？", "Do you know anybody who already does it?"],
      ["可以慢慢想，现在的工作又不会跑。", "You can take your time. Your job will still be there tomorrow."],
    ],
    advice: [
      [
        "给一家招人的地方打电话：“像我这样半路来的，你们收吗？还差什么证？”十分钟就知道路有多长。",
        "Call a place that hires for it: “Would you take somebody like me, and what certificate would I need?” In ten minutes you'll know how long the road is.",
      ],
      [
        "找个做这行的人，跟着过一天，再问：“平常的星期二是怎么过的？”",
        "Spend a day with somebody who does it, and ask what an ordinary Tuesday is like.",
      ],
    ],
  },
  {
    name: "money-tight",
    sound: "hard",
    noun: ["手头紧的事", "money being tight"],
    says: [
      [
        "每一笔都要掂量，很累人。这几天吃的还够吗？",
        "Having to think about every dollar is tiring. Do you have enough food for this week?",
      ],
      ["钱紧的时候，连去趟超市都要算。", "When money's tight, even the grocery store is math."],
    ],
    onYes: ["那就好，别的一样一样来。", "Good. The rest, one thing at a time."],
    onNo: [
      "那先顾吃的。问问社区，或者去亲近的人家里吃几顿，这不丢人。",
      "Then food comes first. Ask a food bank, or somebody close to you. There's no shame in it.",
    ],
    after: [
      ["嗯，这日子是过得紧。", "Yeah, that's a tight spot."],
      ["家里有人一起想办法吗？", "Is anybody sorting it out with you?"],
      [
        "再算一遍也多不出一块钱，歇会儿吧。",
        "The numbers won't change if you go over them again. Take a break.",
      ],
      ["最急的是哪一笔？", "Which bill comes first?"],
      ["钱紧的时候，还能照顾好日子，不容易。", "Keeping things going on so little is hard work."],
    ],
    advice: [
      [
        "先排个队：住的、吃的、水电、药，其余的往后放。付不出的那家，到期前打电话：“这个月我只能付一半，剩下的下月补，行吗？”",
        "Put them in order: housing, food, power, medicine. The rest comes after. Call before the due date: “I can pay half this month and the rest next month. Is that all right?”",
      ],
      ["翻翻自动扣款，今天停掉两样不怎么用的。", "Look through your subscriptions and cancel two today."],
      [
        "吃饭、房租真成了问题，就去问社区或居委会有什么补助，别借网上来得快的钱。",
        "If rent or food is the problem, call 211 or ask at city hall what help there is. Stay away from payday loans.",
      ],
    ],
  },
  {
    name: "debts",
    sound: "hard",
    noun: ["欠债的事", "the debt"],
    says: [
      [
        "天天背着这个数字，人会累。有没有哪个人知道这件事？",
        "A number like that is there when you wake up and when you go to bed. Does anybody know about it?",
      ],
      [
        "多少人都背过债，只是没人拿出来说。",
        "Lots of people have owed money. Hardly anybody talks about it.",
      ],
    ],
    onYes: ["有人知道，就轻一点。", "Good. That takes some of the weight off."],
    onNo: ["现在至少说出来了一次。", "Well, now you've said it once."],
    after: [
      [
        "嗯，不是一天欠下的，也不用一天还清。",
        "It didn't come in a day, and it doesn't have to go in a day.",
      ],
      ["这里头，哪一笔最让你睡不着？", "Which one keeps you up at night?"],
      ["今天不看那个数了。", "No more looking at that number today."],
    ],
    advice: [
      [
        "写成一张单子：欠谁、多少、利息多高、哪天到期。从利息最高的还起，别再借新的还旧的。",
        "Make a list: who, how much, what interest, when it's due. Pay off the highest interest first, and don't borrow to pay what you've borrowed.",
      ],
      [
        "打给银行客服：“我想还，现在还不上全部，能不能分期？”要到书面的再付钱。",
        "Call the bank: “I want to pay, but I can't pay it all now. What plan can you offer?” Get it in writing.",
      ],
      [
        "找个懂账、又不赚你钱的人一起看，家里人或者法律援助都行。收费帮你“消债”的，别信。",
        "Go through it with a nonprofit credit counselor. The first talk is usually free. Stay away from anybody who wants a fee to make it disappear.",
      ],
    ],
  },
  {
    name: "owed-money",
    sound: "hard",
    noun: ["别人欠你的钱", "the money you're owed"],
    says: [
      [
        "明明是自己的钱，要起来倒像欠了人家。除了这件事，你们处得还好吗？",
        "It's your own money, and asking for it still feels awkward. Do you two get along otherwise?",
      ],
      [
        "借出去的时候是情分，要的时候就成了难处。",
        "Lending it was kind. Having to ask for it isn't fair to you.",
      ],
    ],
    onYes: ["那就更难开口了。", "That makes it harder to ask."],
    onNo: ["那就不用太顾着情面。", "Then you don't have to tiptoe."],
    after: [
      ["嗯，心里别扭很正常。", "Yeah, it's normal to mind."],
      [
        "要是这钱回不来，你还想跟这个人来往吗？",
        "If you never saw it again, would you still want to see this person?",
      ],
      ["你帮过人，这一点没做错。", "Helping wasn't a mistake."],
    ],
    advice: [
      [
        "发一句：“上次借的钱，这周五前转我行吗？”后面别加“不急”。",
        "Write: “Could you send me the money I lent you by Friday?” Leave out “no rush.”",
      ],
      [
        "一次还不了，就说分几次：“每月五百，从一号开始，行吗？”让对方回个“行”，留着。",
        "If it's too much at once, offer parts: “A hundred a month, from the first?” Keep the “yes” in writing.",
      ],
      [
        "数目大又一直不还，带上转账记录和聊天记录去问法律援助，别拖太久。",
        "If it's a lot and nothing comes, take the transfers and messages to legal aid or small claims court. Don't wait for years.",
      ],
    ],
  },
  {
    name: "asked-to-lend",
    sound: "hard",
    noun: ["借钱的事", "being asked for money"],
    says: [
      [
        "开口的是熟人，答应和不答应都难受。这笔钱要是回不来，你的日子会变吗？",
        "When it's somebody you know, yes and no both feel bad. If it never came back, would it change your life?",
      ],
      [
        "你可以想两天再回话，人家开口前也想了好几天。",
        "You can take two days to answer. They took longer than that to ask.",
      ],
    ],
    onYes: ["那就是太多了，心里有数就好。", "Then it's too much, and now you know."],
    onNo: ["那你就有得选，慢慢想。", "Then you have a choice. Take your time."],
    after: [
      ["嗯，夹在中间是难办。", "Yeah, that's an awkward spot."],
      ["以前借过吗，还了没有？", "Have you lent them money before, and did it come back?"],
      ["舍不得钱，也不等于舍不得人。", "Keeping your money doesn't mean you don't care."],
    ],
    advice: [
      [
        "先打对方原来的号码，问一件只有你们俩知道的事。盗了号来借钱的很多。",
        "First call the number you've always had, and ask something only the two of you know. Many of these messages come from stolen accounts.",
      ],
      [
        "不想借，就说：“我这阵子也紧，帮不上，对不起。”不用编理由。",
        "If you don't want to, say: “I can't right now. I'm sorry.” You don't need a reason.",
      ],
      [
        "想帮又怕，就给个小数目：“一万拿不出来，一千可以，不急着还。”只借回不来也过得去的。",
        "If you'd like to help a little: “I can't do a thousand. I can do a hundred, and there's no hurry.” Lend only what you could do without.",
      ],
    ],
  },
  {
    name: "cannot-save",
    sound: "even",
    noun: ["存钱的事", "saving money"],
    says: [
      {
        zen: [
          "钱来了，又走了。存下来的话，头一件想做什么？",
          "Money comes, and money goes. If some of it stayed, what would you do with it first?",
        ],
        warm: [
          "钱留不住，好多人都这样。存下来的话，头一件想做什么？",
          "Plenty of people wonder where it all goes. If some of it stayed, what would you do with it first?",
        ],
        savage: [
          "工资到账，打了个招呼就走了。存下来的话，头一件想做什么？",
          "Your salary came by, said hello and left. If some of it stayed, what would you do with it first?",
        ],
      },
      ["总有那么一样小东西，悄悄把钱吃掉。", "There's always one small thing that quietly eats the money."],
    ],
    after: [
      ["嗯，一点一点来，不急。", "All right. Little by little."],
      ["你的钱去得最勤的，是哪家店？", "Which place sees your money most often?"],
      ["那家店该给你挂张照片。", "They should hang your picture on the wall."],
    ],
    advice: [
      [
        "设一笔自动转账，发工资第二天走，小到不心疼。剩下的放心花。",
        "Set up a transfer for the day after payday, so small that it doesn't hurt. Spend the rest without guilt.",
      ],
      [
        "翻翻付款记录，找出去得最勤的那家。这个星期少去一次。",
        "Look through your payments for the place where you pay most often. Go there once less this week.",
      ],
      [
        "想买就先放进购物车，过三天再看。三天后还记得它长什么样，再买。",
        "Leave things in the cart for three days. Buy what you can still picture after that.",
      ],
    ],
  },
  {
    name: "money-goal",
    sound: "bright",
    noun: ["钱上的好消息", "the good news about money"],
    says: [
      [
        "恭喜！这可是一个月一个月攒出来的。头一件想做的是什么？",
        "Congratulations! That took a lot of patience. What's the first thing you want to do?",
      ],
      ["看着那个数字，可以多看两眼。", "You're allowed to look at that number twice."],
    ],
    after: [
      ["听着就踏实。", "That sounds good."],
      ["有没有谁要一起高兴一下？", "Who's celebrating with you?"],
      ["这份轻松是你自己挣的。", "You earned this feeling."],
    ],
  },
  {
    name: "payday",
    sound: "bright",
    noun: ["发工资的事", "payday"],
    says: [
      {
        zen: ["钱到了。先给自己留点什么？", "The money's here. What will you get yourself first?"],
        warm: [
          "钱一到，心情都不一样！先给自己买点什么？",
          "Money coming in always helps the mood! What are you getting yourself first?",
        ],
        savage: [
          "快看一眼，账单也收到消息了。先给自己买点什么？",
          "Look at it quickly, the bills have heard, too. What are you getting yourself first?",
        ],
      },
      ["这一天，走路都轻一点。", "Everything's a little lighter today."],
    ],
    after: [["该花的，花得高兴点。", "Sounds like money well spent."]],
  },
  {
    name: "scammed",
    sound: "hard",
    noun: ["被骗的事", "the scam"],
    says: [
      [
        "这些人天天就干这个，聪明人也会上当。钱是刚转出去的吗？",
        "These people do it for a living, and smart people fall for it. Did the money only just go out?",
      ],
      ["该丢脸的是骗子，不是你。", "The shame belongs to them, not to you."],
    ],
    onYes: [
      "那现在就给银行打电话，再报警，越快越可能拦住。",
      "Then call your bank right now. The sooner you do, the better the chance to stop it.",
    ],
    onNo: ["还是去报个警，聊天和转账的记录都留着。", "Report it anyway, and keep every message."],
    after: [
      ["嗯，心里又气又悔，这几天都会有。", "Yeah. You'll be angry for a few days, and that's normal."],
      ["跟家里人说了吗？", "Have you told anybody at home?"],
      ["你没做错，是有人存心骗你。", "Somebody set out to fool you. That's on them."],
    ],
    advice: [
      [
        "现在就打银行客服，说“我被骗了，请拦截这笔转账”，再打 110。截图和账号都留好。",
        "Call your bank now: “I've been scammed. Please stop the transfer.” Then report it to the police, with screenshots and account numbers.",
      ],
      [
        "改掉密码，先改银行和邮箱的。谁说交一笔钱就能帮你追回来，也是骗子。",
        "Change your passwords, bank and email first. Anybody who offers to get the money back for a fee is a scammer, too.",
      ],
    ],
  },
  {
    name: "lost-investing",
    sound: "hard",
    noun: ["亏钱的事", "the money you lost"],
    says: [
      [
        "看着数字往下掉，心里发空。这笔钱是闲钱，还是等着用的？",
        "It's a sick feeling to watch a number fall. Was it money to spare, or money you need?",
      ],
      [
        "今天不用再看盘了，看一百遍也还是那个数。",
        "No need to check again today. It's the same number the hundredth time.",
      ],
    ],
    after: [
      ["嗯，难怪你一直想着。", "No wonder it's on your mind."],
      ["家里有人知道吗？", "Does anybody at home know?"],
      ["亏的是钱，不是你这个人。", "You lost money. You're still you."],
    ],
    advice: [
      [
        "这两天别为了回本再往里加，更别借钱。先把行情软件从手机首页挪走。",
        "Don't put in more to win it back, and never borrow for it. Move the app off your home screen for a few days.",
      ],
      [
        "找个懂钱、又不靠你这笔钱赚钱的人，把账摊开看一遍，再决定动不动。",
        "Before you do anything, go through the numbers with somebody who knows about money and earns nothing from your decision.",
      ],
    ],
  },
  {
    name: "gambling",
    sound: "hard",
    noun: ["赌钱的事", "the gambling"],
    says: [
      [
        "说出这件事不容易。是今天的事，还是有一阵了？",
        "That's not easy to say. Is it just today, or has it been a while?",
      ],
      [
        "停不下来，不是因为你笨，这东西就是照着让人停不下来做的。",
        "It's hard to stop because it's built that way, not because you're stupid.",
      ],
    ],
    after: [
      ["嗯，谢谢你说实话。", "Thank you for being honest about it."],
      ["这会儿身边有谁，可以把这件事告诉他？", "Is there somebody close to you who could know about it?"],
      ["今天不下注，就已经是一步了。", "Not betting today is a step already."],
    ],
    advice: [
      [
        "今晚别想着赢回来。把钱和卡先交给信得过的人管，软件当着他的面删掉。",
        "Don't try to win it back tonight. Give your cards to somebody you trust, and delete the apps while they watch.",
      ],
      [
        "跟最亲的人说一句：“我赌钱停不下来，你帮我管一阵子钱。”再去医院精神科问戒赌。",
        "Tell the person closest to you: “I can't stop gambling. Please look after my money for a while.” In the USA, 1-800-GAMBLER answers day and night.",
      ],
    ],
  },
  {
    name: "interview-waiting",
    sound: "hard",
    noun: ["等消息的事", "waiting to hear back"],
    says: [
      [
        "等消息的日子，手机一响就心跳。要是成了，头一件想做的是什么？",
        "While you're waiting, every ping makes you jump. If it's a yes, what's the first thing you'll do?",
      ],
      [
        "没消息还不是坏消息，多半是有人在休假。",
        "No news isn't bad news yet. Usually somebody's on vacation.",
      ],
    ],
    after: [
      ["嗯，该做的你都做完了。", "Well, your part is done."],
      ["最后一次有他们的消息，是什么时候？", "When did you last hear from them?"],
      ["去找点别的事，让手机也歇歇。", "Do something else for a while, and give your phone a rest."],
    ],
    advice: [
      [
        "说好的日子过了两天还没动静，就问一句：“想了解一下进展，您那边有消息了吗？”",
        "If the date they named is two days past, write: “I wanted to check in. Is there any news?”",
      ],
      [
        "等的时候再投一家。手里不止这一个，就没那么难等。",
        "Apply somewhere else while you wait. It's easier when this isn't the only one.",
      ],
    ],
  },
  {
    name: "exam-ahead",
    sound: "hard",
    noun: ["考试的事", "the exam"],
    says: [
      [
        "考前心里没底，谁都一样。最怕考到哪一块？",
        "Hardly anybody feels ready before an exam. Which part are you hoping won't come up?",
      ],
      [
        "会的东西不会一紧张就没了，看到题目它自己会出来。",
        "What you know doesn't vanish when you're nervous. It comes back when you see the question.",
      ],
    ],
    after: [
      ["嗯，会的先拿稳，别的算赚的。", "Well, that won't be the whole exam."],
      ["哪一块你最有把握？", "Which part do you know best?"],
      ["考完了来跟我说一声。", "Come tell me when it's over."],
      ["今晚早点睡，比多看一遍管用。", "A good night's sleep beats one more read-through."],
      ["考完第一件事想做什么？", "What's the first thing you'll do afterward?"],
    ],
    advice: [
      [
        "老错的那五样，抄在一张卡片上，路上只看这一张。",
        "Put the five things you keep getting wrong on one card. On the way there, look at nothing else.",
      ],
      [
        "照考试的时间做一套题，中间不停。做完只看错的。",
        "Do one old exam with the clock on. Then look only at what went wrong.",
      ],
      [
        "考前一晚别熬。东西装好放门口，照平常的点睡。",
        "Don't stay up the night before. Pack your things, put them by the door, and go to bed at your usual time.",
      ],
    ],
  },
  {
    name: "exam-over",
    sound: "even",
    noun: ["那场考试", "that exam"],
    says: [
      [
        "总算考完了。空出来的时间，想干点什么？",
        "At least the exam part is over. What would you like to do with the free time?",
      ],
      ["别对答案了，卷子已经不在你手里。", "Don't go comparing answers. It's out of your hands."],
    ],
    after: [
      ["去吧，你应得的。", "Go do it. You've earned it."],
      ["有没有哪道题，做出来你自己都意外？", "Was there a question you surprised yourself on?"],
      ["成绩的事，等它来了再说。", "The grade can wait until it's here."],
    ],
    advice: [
      [
        "成绩出来以前，别再翻那门书。后面还有考试，就歇一晚再看下一门。",
        "Leave that book closed until the grade is in. If there's another exam, take tonight off first.",
      ],
    ],
  },
  {
    name: "exam-failed",
    sound: "hard",
    noun: ["没考好的事", "the exam that went wrong"],
    says: [
      ["准备了那么久，看到这个结果，真难受。", "All that work, and then this. I'm sorry."],
      [
        "一次考试量的是那一天，量不出你这个人。以后还有机会再考吗？",
        "An exam measures one day, not you. Can you try again?",
      ],
    ],
    onYes: ["那就好，先歇两天再说。", "Good. Take a couple of days off first."],
    onNo: ["那是更难受。下一步不用今天想。", "That makes it harder. You don't need a next step today."],
    after: [
      ["嗯，今天难过就难过，不用马上振作。", "Yeah. You don't have to bounce back today."],
      ["家里人知道了吗？", "Have you told anybody?"],
      ["今天别翻书了。", "Leave the books closed today."],
      ["补考或者重来，是什么时候？", "When can you try again?"],
      ["很多很厉害的人，都挂过。", "Plenty of brilliant people have failed one."],
    ],
    advice: [
      [
        "先查清两个日子：哪天能补考或重考，哪天截止报名。记到手机里，今天就做这一件。",
        "Find two dates: when you can retake it, and when sign-up closes. Put them in your phone. That's enough for today.",
      ],
      [
        "把丢的分分成两堆：不会的，会了又做错的。先捡第二堆，那边快。",
        "Sort the lost points into two piles: what you didn't know, and what you knew and got wrong. Start with the second. It's quicker.",
      ],
      [
        "跟家里就说两句：“这次没过。我打算几月再考，这几天先让我缓缓。”",
        "At home, say it in two lines: “I didn't pass. I'll try again in spring, and I need a few days first.”",
      ],
    ],
  },
  {
    name: "exam-passed",
    sound: "bright",
    noun: ["考上的事", "passing"],
    says: [
      [
        "恭喜！这是你自己考出来的。第一个告诉了谁？",
        "Congratulations! You worked for that. Who did you tell first?",
      ],
      ["太好了，那些早起都没白费！", "All those early mornings paid off!"],
    ],
    after: [
      ["真替你高兴。", "I'm so happy for you."],
      ["接下来呢，先玩几天？", "What's next? A few days off, I hope."],
      ["今天谁也别想叫你学习。", "Nobody gets to make you study today."],
    ],
    advice: [
      [
        "今天先做一件：看清报到、缴费、交材料各是哪天，记到手机里。别的明天再说。",
        "Just one thing today: find the dates for signing up, paying and sending papers, and put them in your phone.",
      ],
    ],
  },
  {
    name: "due-soon",
    sound: "hard",
    noun: ["要交的东西", "what's due"],
    says: [
      {
        zen: [
          "时间还有。哪一段你最有把握？从那里写三行。",
          "There's still time. Which part are you surest of? Write three lines of it.",
        ],
        warm: [
          "赶的时候是挺慌的，先倒杯水。哪一段你最有把握？从那里写三行。",
          "Racing the clock is no fun. Get something to drink first. Which part are you surest of? Write three lines of it.",
        ],
        savage: [
          "你跟截止日期，感情是真好。哪一段最有把握？从那里写三行，忏悔明天再说。",
          "You and your deadlines, inseparable. Which part are you surest of? Write three lines of it, and save the guilt for tomorrow.",
        ],
      },
      ["先求有，再求好。", "Done first. Good comes after."],
    ],
    onDone: {
      zen: ["好，再写三行。", "Good. Three more."],
      warm: ["真好，开了头就不难了。再来三行。", "There you go! Three more."],
      savage: ["出版社坐不住了。再来三行。", "Publishers are calling. Three more."],
    },
    after: [
      ["好，就从那儿接着写，再来三行。", "Good. Go on from there, three more lines."],
      ["写多少了？", "How much have you got?"],
      ["接着写，我不吵你。", "Keep going. I'll be quiet."],
      ["现在还差哪一块？", "What's still missing?"],
      ["交上去的，就是好的。", "The best version is the one you hand in."],
    ],
    advice: [
      [
        "从最有把握的那一段写起，写三行。开头最后再补。",
        "Start with the part you're surest of, and write three lines. The opening comes last.",
      ],
      [
        "手机放到另一间屋，坐二十五分钟，再歇五分钟。先来一轮。",
        "Put your phone in another room, work for twenty-five minutes, rest for five. Do one round.",
      ],
      [
        "来不及就现在去要时间：“我能明天中午交吗？前两部分今晚先发您。”今天开口是商量，过了期是道歉。",
        "If it won't work, ask now: “Could I hand it in by noon tomorrow? You'll have the first two parts tonight.”",
      ],
    ],
  },
  {
    name: "thesis",
    sound: "hard",
    noun: ["论文的事", "your thesis"],
    says: [
      [
        "这东西一写好几个月，谁写谁瘦。现在卡在哪一步？",
        "A thing like that drags on for months. Where are you stuck right now?",
      ],
      ["写论文的人，多半都觉得自己写得最烂。", "Almost everybody who writes one thinks theirs is the worst."],
    ],
    after: [
      ["嗯，写到后来，谁见了它都烦。", "Yeah, that's a hard spot."],
      ["这里面有没有哪一块，你到现在还觉得有意思？", "Is there any part you still find interesting?"],
      ["今天写到这儿也行，它明天还在。", "You can stop here for today. It'll be there tomorrow."],
    ],
    advice: [
      [
        "给导师发一个能答“行”或“不行”的问题：“第三章我想砍掉第二个实验，可以吗？”忙的人也会回。",
        "Send your advisor a question that takes a yes or a no: “I'd like to cut the second experiment. Is that all right?” Even busy people answer those.",
      ],
      [
        "每天定两百字，写完就停，哪怕正顺手。明天好接着写。",
        "Two hundred words a day, and stop there, even if it's going well. It makes tomorrow easier.",
      ],
    ],
  },
  {
    name: "cannot-study",
    sound: "hard",
    noun: ["学不进去的事", "studying"],
    says: [
      [
        "坐着看不进去，比学着还累。今天是困，还是心里有事？",
        "Staring at a page is more tiring than studying. Are you sleepy, or is something on your mind?",
      ],
      ["脑子也有打烊的时候。", "Heads close for the day, too."],
    ],
    after: [
      ["嗯，有的日子就是这样。", "Well, some days are like that."],
      ["一天里，哪个钟点你最清醒？", "What time of day are you sharpest?"],
      ["今天学多少算多少。", "Whatever you get done today counts."],
      ["要不要先歇十分钟，我等你？", "Do you want to take ten minutes? I'll wait."],
      ["今天不行，就明天早一点。", "If it won't go in today, try again in the morning."],
    ],
    advice: [
      [
        "手机放到另一间屋，只坐二十五分钟。",
        "Put your phone in another room and sit down for just twenty-five minutes.",
      ],
      [
        "定一个小得好笑的量：两页，或者十个词。做完就停，明天还是这么多。",
        "Set yourself something laughably small: two pages, or ten words. Stop when it's done, and do the same tomorrow.",
      ],
      [
        "看完一页合上书，出声说一遍。说得出来才算记住了。",
        "After each page, close the book and say it out loud. What you can say, you know.",
      ],
    ],
  },
  {
    name: "group-work",
    sound: "hard",
    noun: ["小组作业的事", "that group project"],
    says: [
      [
        "小组作业，难的从来不是作业，是小组。你们几个人？",
        "The hard part of group work is never the work. It's the group. How many of you are there?",
      ],
      ["分组的时候，运气占一大半。", "Groups are mostly luck."],
    ],
    after: [
      ["嗯，够你受的。", "Yeah, that's a lot to put up with."],
      ["里面有没有一个靠得住的？", "Is there one person you can count on?"],
      [
        "反正过了这一次，就不用再跟他们一组。",
        "At least it ends, and you won't have to do it with them again.",
      ],
    ],
    advice: [
      [
        "在群里把活拆开，后面写名字和日子：“第二部分，小李，周三晚。”没人反对就算定了。",
        "Post the tasks with a name and a day behind each: “Part two, Sam, Wednesday night.” If nobody objects, it's settled.",
      ],
      [
        "还是不动，就提前告诉老师：“我们组有两个人联系不上，我先交自己的部分，可以吗？”",
        "If nothing moves, tell the teacher before it's due: “We can't reach two of our people. May I hand in my part?”",
      ],
    ],
  },
  {
    name: "hard-teacher",
    sound: "hard",
    noun: ["那位老师的事", "that teacher"],
    says: [
      [
        "碰上这样的老师，连喜欢的课都不想去了。别人也这么觉得吗？",
        "A teacher like that can spoil even a good subject. Do the others feel the same?",
      ],
      ["一门课的好坏，一大半在讲台上那个人。", "Half of any class is whoever's standing in front."],
    ],
    onYes: ["那就不是你的问题。", "Then it isn't you."],
    onNo: ["只有你碰上，更憋屈。", "Being the only one makes it harder."],
    after: [
      ["嗯，每个星期都要见，是不好受。", "Yeah, and you have to see them every week."],
      ["这门课还要上多久？", "How much longer does the class run?"],
      ["还好，总有上完的一天。", "At least every semester ends."],
    ],
    advice: [
      [
        "课后去问一句具体的：“我这份差在哪一点？下次怎么改能过？”把答案记下来。",
        "Ask one exact thing after class: “What was missing here, and what would make it pass?” Write down the answer.",
      ],
      [
        "一直不回你，就去问系里管学生的老师：“这种情况，我还能找谁？”分数不公平，也问那里怎么申诉。",
        "If you get no answer, or a grade seems unfair, go to the department office and ask: “Who else can I talk to about this?”",
      ],
    ],
  },
  {
    name: "study-choice",
    sound: "even",
    noun: ["学什么的事", "what to study"],
    says: [
      [
        "这一步像是要管一辈子，其实中途改道的人多得很。哪一样没人催，你也会自己去看？",
        "It feels like forever, and yet lots of people change along the way. What would you read about even if nobody made you?",
      ],
      [
        "家里想的和自己想的，有时候不是一件事。",
        "What your family pictures and what you picture aren't always the same.",
      ],
    ],
    after: [
      ["嗯，这个可以记下来。", "That's worth writing down."],
      ["要是没有别人看着，你会怎么选？", "If nobody were watching, what would you choose?"],
      ["还有时间，不用今天想明白。", "You don't have to know today."],
    ],
    advice: [
      [
        "去听一节普通的课，别挑开放日。坐最后一排，看看前面的人醒着没有。",
        "Sit in on an ordinary class, not the open day. Take the last row, and see how many are awake.",
      ],
      [
        "两条路各找一个走到第三年的人，问同一句：“平常的星期二是怎么过的？”",
        "Find somebody in their third year of each, and ask both: “What's an ordinary Tuesday like?”",
      ],
      [
        "找到你想做的那份工作的招聘启事，看它到底要不要这张文凭。",
        "Look up ads for the work you want, and see whether they ask for the degree at all.",
      ],
    ],
  },
  {
    name: "graduated",
    sound: "bright",
    noun: ["毕业的事", "graduating"],
    says: [
      ["恭喜毕业！这几年里，最舍不得的是什么？", "Congratulations, graduate! What will you miss most?"],
      ["那么多个早八，都走完了。", "All those early classes, and you made it to the end."],
    ],
    after: [
      ["这个是会一直记得的。", "That stays with you."],
      ["谁来看你了？", "Who was there for it?"],
      ["好好高兴几天。", "Enjoy it for a few days."],
    ],
    advice: [
      [
        "走之前，跟两三个人拍张照，约好下次什么时候见，写上日子。",
        "Before you go, take a picture with two or three people and set a date for seeing each other again.",
      ],
    ],
  },
  {
    name: "apartment-hunt",
    sound: "even",
    noun: ["找房子的事", "the apartment hunt"],
    says: [
      [
        "找房子真费腿。近、大、安静，只能留一样，你留哪样？",
        "Looking for a place is hard on the feet. Close, big or quiet: if you could have only one, which would it be?",
      ],
      ["照片上都亮堂，一开门就知道了。", "They all look bright in the pictures. Then you open the door."],
    ],
    after: [
      ["嗯，看房子，腿和眼睛都累。", "Good, that narrows it down."],
      ["到现在看过的，有没有一处你还记得？", "Is there one you've seen that you still think about?"],
      ["今天腿够累了，明天再看。", "That's enough stairs for today."],
      ["最晚什么时候要搬？", "When do you have to be out of the old place?"],
      ["对的那一间，进门就知道。", "You'll feel it when you walk into the right one."],
    ],
    advice: [
      [
        "签字以前晚上再去一次，站五分钟别说话。灯、龙头、马桶都试一遍，坏的拍下来发给房东。",
        "Before you sign, go back in the evening and stand still for five minutes. Try every light, tap and toilet, and send the landlord pictures of what doesn't work.",
      ],
      [
        "没进过屋、没看过房东的证件和房产证，一分钱都别付。",
        "Don't pay anything before you've been inside and know who owns it.",
      ],
      [
        "在朋友圈发一句：想住哪一带、多少钱、哪天要。转租的好房子，多半不上网。",
        "Post one line where friends can see it: which area, how much, by when. Good places often go by word of mouth.",
      ],
    ],
  },
  {
    name: "landlord",
    sound: "hard",
    noun: ["房东的事", "your landlord"],
    says: [
      [
        "住在人家的房子里，有事还得看人脸色，真憋屈。",
        "It's your home, and somebody else decides. That's frustrating.",
      ],
      ["你们平时是打电话，还是发消息？", "Do you two usually talk on the phone, or text?"],
    ],
    after: [
      ["嗯，换我也住不踏实。", "Yeah, I couldn't relax there, either."],
      ["合同在手边吗？", "Do you have the lease at hand?"],
      ["先别守着手机等回话，去透口气。", "Don't sit by the phone waiting for an answer. Get some air."],
    ],
    advice: [
      [
        "发文字，别打电话，说过的才有凭据。写清是什么事，要哪天以前办好，坏了东西就附上照片。",
        "Write, don't call, so that you have it on paper: what it's about, and by what day. If something's broken, add a picture.",
      ],
      [
        "把合同和入住那天的照片放在一起。不管为哪件事，多半靠这两样说得清。",
        "Keep your lease and the pictures from the day you moved in together in one place. Whatever it's about, those two settle most of it.",
      ],
      [
        "谈不拢，就带着合同去问法律援助或者街道的调解，不花钱。",
        "If you get nowhere, take the lease to a tenants' group or legal aid. Both are free.",
      ],
    ],
  },
  {
    name: "loud-neighbors",
    sound: "hard",
    noun: ["邻居吵的事", "the noise"],
    says: [
      [
        "在自己家里都歇不好，太累人了。现在还在响吗？",
        "Not getting any peace in your own home is exhausting. Is it still going on?",
      ],
      ["一响起来，人就竖着耳朵等下一声。", "Once it starts, you lie there waiting for the next one."],
    ],
    onYes: ["先戴上耳机，放点别的声音盖一盖。", "Put on some headphones for now and drown it out."],
    onNo: ["好，趁安静赶紧歇一会儿。", "Good. Get some rest while it lasts."],
    after: [
      ["嗯，天天这样，脾气再好也磨没了。", "Yeah, that would wear out anybody's patience."],
      ["你们平时打招呼吗？", "Do you ever say hello on the stairs?"],
      ["今晚能睡个整觉就好了。", "I hope you get a whole night's sleep."],
      ["一般闹到几点？", "How late does it usually go?"],
      ["耳塞虽然不解气，可管用。", "Earplugs aren't justice, but they help."],
    ],
    advice: [
      [
        "挑白天、心平气和的时候去敲门，约个时间：“十点以后能轻一点吗？”有个时间，人家才好答应。",
        "Knock in the daytime, when nobody's angry, and name a time: “Could you keep it down after ten?” People can say yes to that.",
      ],
      [
        "说了没用，就记下日子和钟点，交给物业或房东去说。",
        "If it doesn't help, write down dates and times, and let the landlord or building manager handle it.",
      ],
      [
        "要是对方喝了酒，或者你有点怕，就别自己去。",
        "If they've been drinking, or they scare you, don't go yourself.",
      ],
    ],
  },
  {
    name: "moving-home",
    sound: "even",
    noun: ["搬家的事", "the move"],
    says: [
      ["搬家能把人累散架。新地方怎么样？", "Moving wears everybody out. What's the new place like?"],
      ["搬一次家就知道，自己有十一条充电线。", "You never know how many chargers you own until you move."],
    ],
    after: [
      ["嗯，过了这几天就好了。", "A few more days, and it's behind you."],
      ["离老地方远吗？", "Is it far from the old one?"],
      ["歇会儿，叫份外卖，坐在箱子上吃。", "Take a break. Order in, and eat it sitting on a box."],
      ["哪个箱子最难打包？", "What's the hardest thing to pack?"],
      ["第一晚能找着牙刷就算赢。", "If you find your toothbrush on the first night, you've won."],
    ],
    advice: [
      [
        "第一晚要用的单独装一箱：被子、牙刷、充电线、剪刀、纸。最后上车，最先打开。",
        "Pack one box for the first night: bedding, toothbrush, charger, scissors, paper towels. Load it last and open it first.",
      ],
      [
        "走的那天，把空屋子和水电表都拍下来，退押金用得上。",
        "On the last day, take pictures of the empty rooms and the meters. You'll want them for the deposit.",
      ],
      [
        "每个箱子侧面写两样：哪间屋，里面最要紧的是什么。",
        "On the side of each box, write the room and the one thing in it you'd miss.",
      ],
    ],
  },
  {
    name: "new-home",
    sound: "bright",
    noun: ["新家", "your new place"],
    says: [
      ["新家！你最喜欢它哪一点？", "A new place! What do you love most about it?"],
      ["有自己的钥匙，这感觉真好。", "Your own key. There's nothing like it."],
    ],
    after: [
      ["光听着就想进去坐坐。", "I can picture it."],
      ["谁能第一个来做客？", "Who gets to visit first?"],
      ["住着住着，就有你的味道了。", "Give it a few weeks, and it'll feel like yours."],
      ["第一顿饭打算做什么？", "What's the first thing you'll cook there?"],
      [
        "晚上躺下，听听新房子的声音。",
        "Lie still the first night and listen. Every house has its own sounds.",
      ],
    ],
    advice: [["头一天先铺好床，别的都能等。", "Make the bed first. Everything else can wait."]],
  },
  {
    name: "renovation",
    sound: "hard",
    noun: ["装修的事", "the renovation"],
    says: [
      [
        "装修是件磨人的事，钱和耐心一起花。现在弄到哪一步了？",
        "Renovating eats money and patience at the same pace. How far along is it?",
      ],
      ["工人说的“明天”，多半不是明天。", "When a contractor says “tomorrow,” it's more of a mood."],
    ],
    after: [
      ["嗯，灰总有落完的一天。", "The dust does settle at some point."],
      ["弄好了，你最想先用哪间屋？", "Which room do you most want to use when it's done?"],
      ["等住进去，这些就成了饭桌上的笑话。", "One day it'll be a funny story at dinner."],
    ],
    advice: [
      [
        "没做完的列成一张单子，后面写日子，发给工头：“请确认这几个时间。”尾款等全做完再付。",
        "Make a list of what isn't done, with dates, and send it: “Please confirm these.” Keep the last payment until it's all finished.",
      ],
      [
        "要加钱的，先让对方写清加在哪儿、多少，回了“同意”再动工。",
        "If it's going to cost more, have them write down what for and how much before anybody starts.",
      ],
    ],
  },
  {
    name: "ticket",
    sound: "hard",
    noun: ["罚单的事", "the ticket"],
    says: [
      ["哎，一天的好心情没了。你觉得冤吗？", "Ugh, there goes your mood. Does it feel unfair?"],
      ["花这种钱，最不甘心。", "There's no worse way to spend money."],
    ],
    onYes: [
      "那可以申诉试试，先把地方拍下来。",
      "Then it may be worth an appeal. Take a picture of the place.",
    ],
    onNo: ["那就交了它，忘了它。", "Then pay it and forget it."],
    after: [
      ["哎，肉疼。", "Ouch."],
      ["那地方，标得清楚吗？", "Was it even marked clearly?"],
      ["算了，今天就让它坏到这儿。", "Well, that's enough bad luck for one day."],
    ],
    advice: [
      [
        "先看最晚哪天交、哪天申诉，记到手机里。觉得不对，拍下那块路牌，照单子上写的去申诉。",
        "Check the last day to pay and the last day to appeal, and put both in your phone. If it's wrong, take a picture of the sign and follow the steps on the ticket.",
      ],
      [
        "车被拖了，先打单子上或交警的电话，问停在哪儿、带什么证件、几点关门。",
        "If you were towed, call the number on the sign or the local police. Ask where the car is, what to bring, and when they close.",
      ],
    ],
  },
  {
    name: "legal-trouble",
    sound: "hard",
    noun: ["官司的事", "the legal trouble"],
    says: [
      [
        "跟法律沾上边，光是那些信就让人睡不好。身边有懂这个的人吗？",
        "Anything legal keeps people up at night, even just the letters. Do you know anybody who understands this stuff?",
      ],
      [
        "这种事一拖就是几个月，先把自己照顾好。",
        "These things take months, so look after yourself along the way.",
      ],
    ],
    onYes: ["那就好，明天先找那个人聊聊。", "Good. That's the person to talk to tomorrow."],
    onNo: ["没关系，有免费能问的地方。", "That's all right. There are places that help for free."],
    after: [
      ["嗯，心里悬着，是不好过。", "Yeah, it's hard to live with that hanging over you."],
      ["有没有哪个日子，是不能错过的？", "Is there a date you can't miss?"],
      ["今天别再看那些文件了。", "That's enough reading for today."],
    ],
    advice: [
      [
        "先问律师或者免费的法律援助，大陆打 12348。第一句就问：“最晚哪天要办？”",
        "Talk to a lawyer or free legal aid. In the USA, lawhelp.org lists them. Ask first: “What's the deadline?”",
      ],
      [
        "信、合同、聊天记录放进一个袋子，按日子排好，别扔，也别改。",
        "Put every letter, contract and message in one folder, by date. Throw nothing away, and change nothing.",
      ],
      [
        "律师看过以前，什么都别签，也别在网上说这件事。",
        "Until a lawyer has seen it, sign nothing, and post nothing about it.",
      ],
    ],
  },
  {
    name: "my-work",
    sound: "even",
    noun: ["你的工作", "your work"],
    says: [
      ["这份活，外人最不懂的是什么？", "What do other people get wrong about that job?"],
      ["少了你们，好多事都转不动。", "A lot of things would stop without people like you."],
    ],
    after: [
      ["干了多久了？", "How long have you been doing it?"],
      ["嗯，听着就不轻松。", "I can tell it keeps you busy."],
      ["一天里，你最喜欢哪一段？", "Which part of the day do you like best?"],
    ],
  },
  {
    name: "patient-saved",
    sound: "bright",
    noun: ["你救的那个人", "the one you helped save"],
    says: [
      [
        "有人今天还好好的，是因为你在场。你自己歇过一口气没有？",
        "Somebody's all right today because you were there. Have you had a minute to yourself since?",
      ],
      ["这样的时候，一辈子都记得。", "You remember a moment like that for good."],
    ],
    after: [
      [
        "当时稳得住，过后才腿软，这很正常。",
        "You're calm while it happens, and your knees go weak afterward. That's normal.",
      ],
      ["当时谁跟你一起？", "Who was there with you?"],
      ["今天好好吃一顿，再好好睡。", "A proper meal and a long sleep, you've earned both."],
    ],
  },
  {
    name: "patient-lost",
    sound: "hard",
    noun: ["你没能留住的那个人", "the one you lost at work"],
    says: [
      [
        "真让人难过。做这一行再久，这样的日子也不会变轻。",
        "I'm so sorry. Days like that don't get lighter, however long you've done this work.",
      ],
      ["你在那儿，尽了力。这个人不是一个人走的。", "You were there, and you tried. They weren't alone."],
    ],
    after: [
      ["下了班，有人能听你说吗？", "Is there somebody who'll listen when you get home?"],
      ["这种事，带回家也正常。", "It's normal that it comes home with you."],
      ["今天先吃一点，睡一会儿。", "Eat a little, and get some sleep."],
    ],
    advice: [
      [
        "找当时也在场的一个同事，说一句：“昨天那个，我还在想。”你们俩都会好受一点。",
        "Find one person who was there, and say, “I'm still thinking about yesterday.” It'll help both of you.",
      ],
      [
        "问问单位有没有事后一起聊的安排，或者心理支持。要是几个星期了还总在眼前，就去看医生。",
        "Ask whether there's a debriefing, or support for staff. If you still see it in front of you after some weeks, talk to a doctor.",
      ],
    ],
  },
  {
    name: "holiday-shift",
    sound: "hard",
    noun: ["过节上班的事", "working on the holiday"],
    says: [
      [
        "别人过节，你上班，辛苦了。自己的节补在哪天过？",
        "Everybody's celebrating, and you're on duty. When do you get your own holiday?",
      ],
      ["总得有人在，今天是你。", "Somebody has to be there, and today it's you."],
    ],
    after: [
      ["今天一起值班的，还有谁？", "Who's on with you?"],
      ["带点好吃的去，节就有一半了。", "Bring something good to eat. That's half of any holiday."],
      ["今天碰见你的人，运气不错。", "Whoever runs into you today is lucky."],
    ],
    advice: [
      [
        "跟家里另定一天，把节挪过去，一样的菜，一样的礼物。下次排班前先说：“这回节我上了，下回换我休。”",
        "Pick another day with your family and celebrate then, with the same food and the same presents. And tell whoever makes the schedule: “I worked this one, so I'd like the next one off.”",
      ],
    ],
  },
  {
    name: "first-time-at-work",
    sound: "hard",
    noun: ["你的头一回", "your first time doing it"],
    says: [
      [
        "头一回谁都手抖。有人带着你吗？",
        "Everybody's hands shake the first time. Will somebody be there to show you?",
      ],
      ["第二回就不一样了。", "The second time already feels different."],
    ],
    onYes: ["那就好，跟紧一点，不懂就问。", "Good. Stay close, and ask whatever you like."],
    onNo: [
      "那先找个看着面善的，问第一个问题。",
      "Then find the friendliest face and ask your first question there.",
    ],
    after: [
      ["你学过的，到时候会自己冒出来。", "What you've learned will be there when you need it."],
      ["最怕碰上什么？", "What are you hoping won't happen?"],
      ["回来告诉我怎么样。", "Come back and tell me how it was."],
    ],
    advice: [
      [
        "一见面就说：“我今天第一次，能先看您做一遍吗？”要是发晕，靠墙坐下，低头，说一声。人人都见过。",
        "Say it right away: “It's my first day. Could I watch you do it once?” If you feel faint, sit down against a wall, put your head low and tell somebody. They've all seen it.",
      ],
    ],
  },

  {
    name: "pay-cut",
    sound: "hard",
    noun: ["收入少了的事", "earning less"],
    says: [
      [
        "钱少了，门还是得照样出，这一口气憋得慌。家里有谁知道吗？",
        "Less money, and the days look the same from outside. That's a lot to keep up. Does anybody at home know?",
      ],
      ["又少一截，谁都得重新算日子。", "Even less. Anybody would be redoing the math."],
    ],
    onYes: ["那就好，两个人算账，比一个人扛轻。", "Good. A budget is lighter with two people bent over it."],
    onNo: [
      "瞒着的那份累，常常比少的那份钱还重。",
      "Keeping it from them can weigh more than the money does.",
    ],
    after: [
      ["这不是你干得不好。", "It doesn't mean that you did a bad job."],
      ["眼前最紧的是哪一笔？", "Which bill is the tightest right now?"],
    ],
    advice: [
      [
        "家里人还不知道的话，今晚只说一句：“有件事我一直没说，收入少了，我想跟你一起算算。”先说这个，细账明天再算。",
        "If they don't know at home, say just this tonight: “There's something I haven't told you. I'm earning less, and I'd like us to go through it together.” The numbers can wait until tomorrow.",
      ],
      [
        "让你签字的，先别当场签，拿回家看。中国大陆可以打 12333 问劳动部门，别处问工会或免费的法律援助。工资条和通知都留一份。",
        "Don't sign anything on the spot. Take it home, and ask the labor department or free legal aid what your rights are. Keep your pay stubs and the notice.",
      ],
    ],
  },
  {
    name: "let-somebody-go",
    sound: "hard",
    noun: ["辞退的事", "letting somebody go"],
    says: [
      ["话是你去说的，这一天不好过。", "You had to be the one to say it. That's a hard day."],
      [
        "心里过不去，说明你把人当人看。",
        "It bothers you because they're people to you, not names on a list.",
      ],
    ],
    after: [
      ["那张脸，一时半会儿忘不掉。", "You don't forget a face like that so soon."],
      ["这事是谁定的，你还是上面？", "Whose decision was it, yours or somebody else's?"],
      ["今晚有人陪你说说话吗？", "Is there anybody you can talk to tonight?"],
    ],
    advice: [
      [
        "第一句就说清楚：“今天要说的不是好消息，这个岗位没有了。”然后停下来，让对方说。",
        "Say it in the first sentence: “I have bad news. Your job is ending.” Then stop, and let them talk.",
      ],
      [
        "带上写好的一页纸：最后一天是哪天，钱怎么算，有事找谁。当场没人记得住。",
        "Bring one page with the last day, the pay and whom to call. Nobody remembers any of it afterward.",
      ],
      [
        "过几天问一声好，肯写推荐信就说出来。",
        "Check in after a few days. If you'd write a reference, say so.",
      ],
    ],
  },
];
