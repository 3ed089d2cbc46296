/*
 * Holds a fixed table of work-related topics, from sick days and pay to layoffs and quitting, as
 * plain data with no functions. Each entry couples patterns that recognise a question with the
 * advice to give, and the advice splits into a yes and a no branch, each with its own concrete
 * step. Wording comes in pairs, Chinese first and English second, and the two cue patterns follow
 * the same order, so a swapped pair would put text in the wrong language. The entries share no
 * state and do not refer to one another; the imported type is what holds them to one shape.
 */
import type { Subject } from "./subject";

/**
 * Cues overlap, so array order matters to any first-match lookup. "i got laid off, what now" fits
 * both just-laid-off and layoff; "i might get laid off, what now" fits only layoff, because the
 * leading lookahead in just-laid-off rejects "might". Such lookaheads start at ^ and scan the text
 * for excluding words, but the dot stops at a line break, so a word on a later line excludes
 * nothing. No pattern has the i flag: English input must already be lowercase, and "what's next"
 * needs a straight apostrophe. Without g or y, repeated tests carry no position between calls.
 */
export const work: readonly Subject[] = [
  {
    name: "sick-day",
    matter: "work",
    side: "rest",
    howFirst: true,
    cues: [
      /^(?!.*装病).*(请|休).{0,6}病假|^(?!.*装病).*(太累|累得|感冒|发烧|不舒服).{0,16}(请(个|一天)?假|还去上班|要不要上班)/,
      /^(?!.*\b(fake|pretend)\b).*(\b(sick|mental health|personal) day\b|\bcall(ing)? in sick\b|\bcall out (sick|of work)\b)/,
    ],
    how: [
      "累到做不了事，就是身体在请假。可以休，早点说，一句就够。",
      "If you're too worn out to work, yes, that's what it's for. Say it early, in one sentence.",
    ],
    means: [
      "硬撑一天，出的错要花两天补。歇一天就真歇：睡觉，出去走走，别开电脑。",
      "A day pushed through often takes two to mend. If you stay home, really rest: sleep, go for a walk, and leave the laptop shut.",
    ],
    watch: [
      "先看单位要不要病假条。歇了还是累，两三个星期都这样，去看医生。",
      "find out whether you need a doctor's note. And if rest doesn't help and it goes on for weeks, see a doctor.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“我今天身体不舒服，请一天病假。急事找小王，明天我再接上。”",
        "“I'm not well and won't be in today. I'll be back tomorrow.”",
      ],
    },
    no: {
      when: "today",
      text: [
        "走不开，就只做最要紧的一件，准点下班，今晚十点睡。",
        "if you can't stay away, do only the one thing that has to be done, leave on time, and be in bed by ten.",
      ],
    },
  },
  {
    name: "steady-or-exciting",
    matter: "work",
    side: "doing",
    cues: [
      /(体制|国企|编制|公务员|考公|考编|铁饭碗|稳定).{0,10}(还是|但是|可是)|(国企|体制|编制|事业单位|公务员|稳定).{0,24}(私企|大厂|民企|外企|创业)|还是.{0,5}(国企|考公|体制|公务员|稳定)|(大厂|私企|外企).{0,8}还是.{0,8}(考公|考编|体制|县城|老家)|创业还是上班|(开店|自己做)还是(继续)?上班/,
      /\b(stay at|stay in|keep) (the|my) (bank|job|office)\b.{0,12} or\b|\b(stable|secure|steady|safe) (job )?(or|but)\b|\b(boring|secure|stable)\b.{0,80}\b(startup|love it|exciting)\b|\bjoin the startup\b/,
    ],
    how: [
      "算出最坏的那一年要赔掉什么。受得了，就选有意思的那份。",
      "Work out what the worst year would cost you. If you could bear it, take the interesting one.",
    ],
    first: ["先算出最坏的那一年要赔掉什么", "first work out what the worst year would cost you"],
    means: [
      "两边都有风险：一边怕公司没了，一边怕十年后只会这里的活。",
      "Both have their risk. One may be gone next year, and after ten years in the other you may not fit in anywhere else.",
    ],
    watch: [
      "家里人说的“稳定”，常常是三十年前的样子。",
      "when your family says “secure,” they may mean what was secure thirty years ago.",
    ],
    yes: {
      when: "week",
      text: [
        "跟最替你担心的人说定一个期限，比如两年，到时候再看。有了日子，两边都睡得着。",
        "agree on a trial period with whoever worries about you most, say two years, and look at it again then. With a date, you both sleep better.",
      ],
    },
    no: {
      when: "week",
      text: [
        "在稳的那边问一圈，哪件活大家都嫌麻烦。有意思的就藏在那里头。",
        "ask around on the steady side for the task that everybody finds a nuisance. The interesting work hides there.",
      ],
    },
  },
  {
    name: "raise",
    matter: "work",
    side: "people",
    moments: ["want-raise"],
    cues: [
      /[加涨调提]工资|(同事|新人|新来的)[^,。]{0,8}(工资|薪水|收入|拿得|挣得)比我(高|多)|[加涨调]薪|谈(工资|薪)|工资.{0,4}(没动|没涨|太低)|(年终奖|奖金).{0,8}(没|少|不公|就我)/,
      /\b(a|my|the|pay|salary) (raise|rise|increase)\b|\bask for more (money|pay)\b|\bsalary talk\b|\bunderpaid\b|\bbonus(es)?\b.{0,24}\b(but|except|not|didn't|without) (for )?(me|i|get)\b/,
    ],
    how: [
      "先把今年做成的事摆出来，再说你要的数目。",
      "Show what you got done this year, then name your number.",
    ],
    means: ["你多做了什么，老板未必记得。", "Your boss may not remember what you took on."],
    watch: [
      "房租、孩子、同事的工资都别拿来当理由。谈的是你这份活值多少。",
      "rent, children and what a coworker earns are no arguments. You're talking about what your work is worth.",
    ],
    yes: {
      when: "today",
      text: [
        "写下今年做成的三件事，每件带一个数字。然后发一句：“下周能占您二十分钟吗？想聊聊我的工作和薪水。”",
        "write down three things you got done this year, each with a number in it. Then send one line: “Could I have twenty minutes next week to talk about my work and my pay?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "打听公司每年几月定工资，在那之前六个星期设个提醒。到那天开口，钱还没分完。",
        "find out in which month your company sets next year's pay, and put a reminder in your phone for six weeks earlier. That's when there's still money to give.",
      ],
    },
  },
  {
    name: "promotion",
    matter: "work",
    side: "people",
    cues: [
      /升职(?!了|啦)|升(主管|经理|总监|组长|店长|处长|科长|副|一级|上)|画(大)?饼|(给不给|会不会给|能不能给)我?升|晋升|升上去|升不上去|提拔|当上?(主管|经理|组长|领导)|(还是|只是)(组长|专员)|评职称|竞聘|适合管人/,
      /^(?!.*\b(i|we) (just )?(got|was given) (the|a|my) promotion\b)(?!.*\b(offered|move to|relocat\w*)\b).*(\bpromot(ed?|ion)\b|\b(manager|team lead|supervisor) (position|job|role)\b|\bmove up at work\b)/,
    ],
    how: [
      "上面那份活，先接一小块来做。",
      "Take on a piece of the bigger job before anybody gives it to you.",
    ],
    means: [
      "升谁，在开会以前就谈得差不多了，靠的是你不在场的时候有人替你说话。",
      "Who moves up is settled before the meeting, by people who speak for you while you're not in the room.",
    ],
    watch: [
      "一份活只有你会做，公司就舍不得把你挪走。早点教会一个人。",
      "if nobody else can do your job, they'll want to keep you in it. Teach somebody.",
    ],
    yes: {
      when: "week",
      text: [
        "问你的上司：“要升上去，我还差哪一样？”听的时候别解释，道声谢，这个月就补那一样。",
        "ask your boss, “What would you need to see from me first?” Don't defend yourself. Say thanks, and work on that one thing this month.",
      ],
    },
    no: {
      when: "week",
      text: [
        "请最近升上去的那个人吃顿饭，问问有什么是没想到的。听完，你可能更想要，也可能不想了。",
        "take whoever moved up last to lunch, and ask what surprised them most. You may want the job more afterward, or not at all.",
      ],
    },
  },
  {
    name: "interview",
    matter: "work",
    side: "people",
    moments: ["interview-ahead", "interview-behind", "interview-waiting"],
    cues: [
      /^(?!.*(教资|研究生|考研|签证)).*(面试|面了.{0,3}轮|终面)/,
      /^(?!.*\b(visa|college|university|med school|grad school)\b).*\binterviews?\b/,
    ],
    how: [
      "备好三件你做过的事，每件一分钟讲完。",
      "Have three stories ready about things you've done, a minute each.",
    ],
    means: [
      "对面的人盼着就是你：位置空一天，活就压在他们身上一天。",
      "They're hoping it'll be you. As long as that chair is empty, they're doing the work.",
    ],
    watch: [
      "别背答案。没听懂就请对方再说一遍，没有人为这个扣分。",
      "don't learn your answers by heart. If you didn't get the question, say so. Nobody loses a job over that.",
    ],
    yes: {
      when: "tonight",
      text: [
        "写下最想让他们记住的三句话，出声说一遍。已经面完的，写进一封短短的感谢信。",
        "write down the three things you want them to remember, and say them out loud. If the interview is behind you, put them in a short thank-you note.",
      ],
    },
    no: {
      when: "today",
      text: [
        "再投一家。手里不止这一次机会，人坐在那儿就松得多。",
        "apply somewhere else as well. People do better in an interview when it isn't their only chance.",
      ],
    },
  },
  {
    name: "presentation",
    matter: "work",
    side: "people",
    moments: ["presentation-ahead"],
    cues: [
      /^(?!.*(跳舞|唱歌|表演|节目)).*(述职|汇报|答辩|演讲|上台|当众(讲|说)|发言)/,
      /\bpresent(ation|ing)s?\b|\bi have to present\b|\b(give|giving|hold) a (speech|talk)\b|\bpublic speaking\b/,
    ],
    how: [
      "开头一句和最后一句背熟，中间可以看着讲。",
      "Learn the first sentence and the last one. In between, you can look at your notes.",
    ],
    means: [
      "台下的人都在想自己的事，没人数你停了几次。",
      "Most people in the room are thinking about their own day. Nobody counts your pauses.",
    ],
    watch: ["超了时间就删一页，别靠说快来补。", "if it runs too long, cut a page. Don't talk faster."],
    yes: {
      when: "tonight",
      text: [
        "只写第一句，写在纸上，放到鞋边。后面的，明早路上再想。",
        "write down just your first sentence, on paper, and put it by your shoes. The rest can wait for the train.",
      ],
    },
    no: {
      when: "first",
      text: [
        "定好早到二十分钟，站到要讲的地方，试试投影和麦克风。站过一回，就不是生地方了。",
        "plan to be there twenty minutes early. Stand where you'll be standing, and try the projector. After that, it's a room you know.",
      ],
    },
  },
  {
    name: "just-laid-off",
    matter: "work",
    side: "rest",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /^(?!.*(怕|可能|快要|会不会|万一|听说)).*(被(裁|辞退|优化|开除)|丢了工作|失业|下岗)(了|掉)?.{0,24}(怎么办|接下来|往后|以后|该干(什么|嘛)|做什么)/,
      /^(?!.*\b(might|may|could|going to|gonna|will|afraid|if i|rumou?rs?|worried)\b).*\b(laid off|made redundant|redundan(t|cy)|(was|got|were|been|being|getting) let go|let me go|lost my job|was fired|got fired|been fired|out of (a job|work))\b.{0,50}\b(what (now|next|do i do|should i do|am i supposed)|now what|what's next|where do i (start|go|begin))\b/,
    ],
    how: [
      "这星期只办手续，别的都不急：赔偿、保险、失业金。",
      "This week, do only the paperwork: your severance, your insurance, and unemployment benefits.",
    ],
    means: [
      "干了那么久，一下子停下来，心里空是正常的。你会的那些，没有跟着工牌交回去。",
      "After a place has had so much of your life, anybody would feel lost. What you know how to do, you didn't hand in with your badge.",
    ],
    watch: [
      "要你签的，先带回家，请免费的法律援助看一眼。签了就难改了。",
      "don't sign anything on the spot. Take it home, and let free legal aid look at it first.",
    ],
    yes: {
      when: "today",
      text: [
        "告诉一个以前一起干活的人：“我从那儿出来了，有什么活想着我。”活多半是这样来的。",
        "tell one person you used to work with, “I'm free now. Think of me if you hear of something.” That's how most jobs are found.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把每个月非花不可的数写下来，看看能撑几个月。有了数，夜里就没那么怕。",
        "write down what you can't do without each month, and how many months you have. A number is easier to sleep with than a fear.",
      ],
    },
  },
  {
    name: "layoff",
    matter: "work",
    side: "rest",
    howFirst: true,
    moments: ["laid-off", "afraid-of-layoff"],
    cues: [
      /^(?!.*(不想|要不要|该不该)裁).*(裁(员|掉|了)|被裁|被(辞|开除|优化|炒)|(老板|公司|领导).{0,6}(开了?|炒了?|裁)我|优化名单|丢了工作)/,
      /\b(laid off|lay-?offs?|(got|get|getting|be|being) fired|lost my job|restructuring|let me go|get rid of me)\b|\b(going to|gonna|will|want to) fire me\b/,
    ],
    how: [
      "别干等消息，这个星期就把合同和简历找出来。",
      "Don't sit and wait for news. Get out your contract and your résumé this week.",
    ],
    means: [
      "裁谁，有时只是照着一张预算表定，做得好的人也会在上面。",
      "Sometimes layoffs are decided on a spreadsheet, and good people are on it, too.",
    ],
    watch: [
      "叫你当场签字，别签。带回家，请免费的法律援助看一眼。",
      "don't sign anything on the spot. Take it home, and have free legal aid look at it.",
    ],
    yes: {
      when: "today",
      text: [
        "把公司电脑里属于你自己的东西拷出来：证书、照片、熟人的电话。公司的文件别动。",
        "copy what's yours off the company computer: certificates, photos, people's numbers. Leave the company's files where they are.",
      ],
    },
    no: {
      when: "today",
      text: [
        "停掉两样每月自动扣钱、你又不怎么用的东西。多出来的先存着，夜里会好睡一点。",
        "cancel two things that charge you every month and that you hardly use. It's a small cushion, and you'll sleep better on it.",
      ],
    },
  },
  {
    name: "job-hunt",
    matter: "work",
    side: "doing",
    moments: ["job-hunt"],
    cues: [
      /找(到|个|份)?工作|找.{0,2}活干|简历|求职|(拿到|应聘).{0,4}(岗位|职位)|秋招|春招|投了.{0,4}份/,
      /\b(find|get|land|look(ing)? for|need) (a|an|another|any) (new )?job\b|\br[eé]sum[eé]s?\b|\bcover letter\b|\bjob (hunt|search)\w*|\bapplications?, \w+ repl|\bkeep getting rejected\b|\bwill i get the job\b/,
    ],
    how: [
      "少投几份，每一份都照招聘启事里的原话改过。",
      "Send fewer applications, and use the ad's own words in each.",
    ],
    means: [
      "没有回音，通常是没人看到那一页，跟你行不行关系不大。",
      "If there's no answer, chances are that nobody read that far. It says little about you.",
    ],
    watch: [
      "培训费、押金、服装费，要你先交钱的，都不是工作。",
      "anybody who wants money from you first, for training, a uniform or a deposit, has no job for you.",
    ],
    yes: {
      when: "today",
      text: [
        "给三个一起干过活的人各发一句：“我在找工作，你那边听到什么，告诉我一声。”不少位置没贴出来就有人了。",
        "write to three people you've worked with: “I'm looking for a job. If you hear of anything, let me know.” Many places are filled before they're advertised.",
      ],
    },
    no: {
      when: "today",
      text: [
        "把简历给朋友看十秒钟，收回来，问他记住了什么。把那一条挪到最上面。",
        "show a friend your résumé for ten seconds, take it back, and ask what stuck. Move that to the top.",
      ],
    },
  },
  {
    name: "offer",
    matter: "work",
    side: "doing",
    moments: ["choosing-offer"],
    cues: [
      /^(?!.*怀孕).*(offer.{0,6}(接|选|去|签|要不要)|(两|三|几)个offer|offer(两|三|几)个|(接|选|签|收到).{0,4}offer|接受.{1,8}的?(工作|职位)|(份|个)(工作|职位).{0,4}(接不接|要不要(接|去)|该不该(接|去))|(去|留在).{0,10}新公司|去不去这家|调(岗|到外地)|外派|驻外|(小|大|另一家)公司.{0,3}找我)/,
      /\b(take|accept|turn down|decline|got|have) (the|this|that|a|another) (job )?offer\b|\b(job )?offers? (from|at)\b|\b(take|accept) (the|this|that|a) (new )?(job|position) (in|at|with)\b|\boffered me (the|a|this)\b|\bjob offer\b|\b(join|go to) the new company\b|\bremote job\b|\boffice or remote\b/,
    ],
    how: [
      "跟以后天天一起干活的人吃顿午饭，再答复。",
      "Have lunch with the people you'd work with, and answer after that.",
    ],
    first: ["先跟以后天天一起干活的人吃顿午饭", "first have lunch with the people you'd work with"],
    means: [
      "合同里写着工资，没写谁带你、大家几点下班。",
      "The contract tells you the pay. It doesn't say who'd help you in the first weeks, or when people go home.",
    ],
    watch: [
      "奖金、头衔、在家上班，口头答应的不算数，请他们写进邮件。",
      "what was only said on the phone doesn't count. Have the bonus, the title and the days at home put in an email.",
    ],
    yes: {
      when: "today",
      text: [
        "算算真正到手多少：扣掉税和保险，再减去路费和午饭。嫌少，就在签字以前谈。",
        "work out what would be left each month after tax, insurance, the commute and lunch. If it's too little, say so before you sign.",
      ],
    },
    no: {
      when: "first",
      text: [
        "回绝{a|}之前，跟他们多要两个星期。趁这两个星期看看，最吸引你的那一条，别处给不给得了。",
        "before you say no to {a|the offer}, ask them for two more weeks. Use the time to see whether you could get what tempted you somewhere else, or where you are.",
      ],
    },
  },
  {
    name: "posted-away",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(单位|公司|领导|老板).{0,4}(让|派|叫|要)我.{0,3}(去|到)(外地|外省|国外|分公司)|外派|驻外|(公司|单位|领导|老板)?.{0,2}(要|想|让)?(派|调)我?(去|到).{1,8}([一二两三四五半\d]年|工作|上班|分公司|分部|分店|总部|常驻)/,
      /\b(relocat\w*|transfer(red)? (me )?to|posted (abroad|overseas)|work(ing)? abroad|expat|(send|move|moving|sending) me to)\b/,
    ],
    how: [
      "先跟要一起过这段日子的人商量，再回公司。",
      "Talk first with those who'd live it with you, and then answer your company.",
    ],
    means: [
      "钱多，算得出来。孩子哪天学会什么、老人哪天生病，算不出来，可也要放上去称。",
      "The extra money is easy to count. What you'd miss at home isn't, and it belongs on the scales, too.",
    ],
    watch: [
      "口头答应的不算：几年、多久回来一趟、家人能不能一起去、回来做什么岗位，都写进纸里。",
      "have it in writing: how long, how often they fly you home, whether your family can come, and which job waits when you're back.",
    ],
    yes: {
      when: "week",
      text: [
        "找一个去过的同事，问一句：“最没想到的是什么？”",
        "find somebody who's done it and ask, “What surprised you most?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "问公司一句：“能不能先去三个月试试？”",
        "ask your company, “Could I try it for three months first?”",
      ],
    },
  },
  {
    name: "office-days",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /居家办公|远程(办公|工作)|在家(办公|上班)|(通勤|上班路上|单程).{0,10}(小时|钟头|分钟|太远|太久)|回(公司|办公室)(坐班|上班)/,
      /\b(back (in|to) the office|return[- ]to[- ]office|rto|work(ing)? from home|remote(ly)?|wfh|(my|the|long|hour|minute) commute)\b/,
    ],
    how: ["先要两天在家，别一上来就要全部。", "Ask for two days at home, and not for all five."],
    means: [
      "路上的时间也是上班的时间，只是没人付钱。老板要的多半是找得到人、交得出活。",
      "The commute is working time that nobody pays for. Most bosses want to find you when they need you, and the work done.",
    ],
    watch: [
      "先翻合同，看上班地点是怎么写的。别拿别的同事来比。",
      "look up what your contract says about the place of work. And don't bring up what coworkers are allowed.",
    ],
    yes: {
      when: "week",
      text: [
        "把在家做得更快的三件活写下来，再说：“周三、周五在家试一个月，到时候您看结果，行吗？”",
        "write down three things you get done faster at home. Then say, “Could we try Wednesdays and Fridays from home for a month, and look at the results?”",
      ],
    },
    no: {
      when: "week",
      text: [
        "算一算：路上的钱和钟点，一个月是多少。找下一份工作的时候，这个数就是底线。",
        "work out what the way costs you each month, in money and hours. If you ever look for another job, that's your figure.",
      ],
    },
  },
  {
    name: "quit",
    matter: "work",
    side: "rest",
    moments: ["want-to-quit"],
    cues: [
      /交接.{0,6}走|辞职|离职(?!了,活)|裸辞(?!.{0,4}[天周月年])|跳槽|换(个|份)?工作|不想干了|(刚入职|入职).{0,3}想(跑|走)|提桶跑路/,
      /\b(quit(ting)?|leave|leaving|resign(ing)? from) (my|this|the) (job|company|work)\b|\b(change|switch|changing|switching) jobs\b|\bhand in my notice\b|\bresign\b|\bi hate my job\b|\bi'?m an? \w+( \w+)? and i hate it\b|\b\d+ (more )?years? (till|until|to|from) (my )?(pension|retirement)\b|\bquit (and|to) \w+/,
    ],
    how: [
      "签好下一份合同，再当面去说，两句就够。",
      "Sign the next contract first. Then say it in person, in two sentences.",
    ],
    means: [
      "想走，有时是活不对，有时只是太久没歇。难受起来，两样一个滋味。",
      "Sometimes the job is wrong, and sometimes you've gone too long without a break. Both feel the same.",
    ],
    watch: [
      "别在吵完架那天提。年终奖哪天发、假剩几天、社保怎么接上，都看清楚。",
      "don't do it on the day of a fight. Look up when the bonus comes, how much vacation you have left, and what happens to your insurance.",
    ],
    yes: {
      when: "today",
      text: [
        "算算手里的钱够过几个月。不到六个月，就先不声张，今晚把简历发出去。",
        "count how many months you could live on what you have. If it's fewer than six, send out your résumé before you say a word.",
      ],
    },
    no: {
      when: "first",
      text: [
        "请三天假，工作消息一条都不看。回去那天早上还是想走，就开始找下家。",
        "take three days off and don't read a single work message. If you still want to leave on the morning you go back, start looking.",
      ],
    },
  },
  {
    name: "which-work",
    matter: "work",
    side: "doing",
    moments: ["career-change"],
    cues: [
      /适合(当|做).{1,6}吗|适合(干|做)(点)?(什么|啥)|从.{2,6}转.{2,8}$|转行|改行|换(个)?行(业|当)?|(往|去|适合).{0,3}(哪个|什么)(行业|工作|岗位)|做(销售|行政|老师|护士|会计|翻译|设计).{0,3}还是|[三四五]十(岁)?了?(还|再)?(能)?[转改换].{0,6}(来得及|晚不晚)/,
      /\b(switch|change|new) careers?\b|\bcareer change\b|\bbecome an? \w+( \w+)? at \d+|\bretrain\b|\btoo (late|old) to (become|learn a)\b|\bwhat (job|career|kind of work)\b|\bjob right for me\b|\b(teacher|nurse|lawyer|designer|translator) or (a )?\w+/,
    ],
    how: [
      "你老惦记着哪一行，就跟着做这行的人过一天。",
      "Spend a day with somebody who does what you keep thinking about.",
    ],
    first: ["先跟着做这行的人过一天", "first spend a day with somebody who does that work"],
    means: [
      "换一行不等于从头来：会带人、会算账、会应付难缠的客人，都能带走。",
      "Nobody starts a new line of work from nothing. If you're good with people, with figures or with bad days, that comes along.",
    ],
    watch: [
      "头两年可能挣得少。少多少，早点告诉一起过日子的人。",
      "the first two years may pay less. Whoever lives with you should hear the figure early.",
    ],
    yes: {
      when: "week",
      text: [
        "给一家招人的地方打电话：“像我这样半路来的，你们收吗？还差什么证？”十分钟就知道路有多长。",
        "call a place that hires for it and ask, “Would you take somebody like me, and what certificate would I need?” In ten minutes you'll know how long the road is.",
      ],
    },
    no: {
      when: "first",
      text: [
        "每星期给它一个晚上，给六个星期。到时候还盼着那个晚上，再来问一次。",
        "give it one evening a week for six weeks. If you still look forward to that evening, ask again.",
      ],
    },
  },
  {
    name: "overtime",
    matter: "work",
    side: "rest",
    moments: ["overtime"],
    cues: [
      /加班|活.{0,4}(太多|都给我|干不完)|老是?让我(干|做)|周末.{0,6}改方案/,
      /\bovertime\b|\boverwhelmed\b|\btoo much work\b|\bworking (on )?(a |every )?(sunday|weekend|late)s?\b|\bburn(ed|t) ?out\b|\bworkload\b/,
    ],
    how: [
      "再派活来，就问一句：“行，那手上哪一件往后放？”",
      "When the next thing lands on your desk, ask, “Sure. Which of the others can wait?”",
    ],
    means: [
      "派活的人看不见你手上一共有多少。你不出声，在人家眼里就是有空。",
      "Whoever hands out the work can't see your whole pile. As long as you're quiet, you look free.",
    ],
    watch: ["半夜的消息回过两次，就成了规矩。", "answer a message at midnight twice, and it becomes a rule."],
    yes: {
      when: "week",
      text: [
        "挑一个晚上准点走，头一天就说：“明天我六点走。”不用给理由。",
        "choose an evening and say the day before, “I'm leaving at six tomorrow.” You needn't give a reason.",
      ],
    },
    no: {
      when: "week",
      text: [
        "问清楚这样要忙到哪一天。说得出日子，就撑到那天；说不出来，那就不是忙一阵，是这份工作本来的样子。",
        "ask until what date it'll go on like this. If somebody can name one, hold out till then. If nobody can, it isn't a busy spell. It's the job.",
      ],
    },
  },
  {
    name: "boss",
    matter: "work",
    side: "people",
    howFirst: true,
    moments: ["bad-boss", "told-off"],
    cues: [
      /^(?!.*功劳).*((领导|老板|主管|上司|经理).{0,8}(针对|骂|批(?!准|假|吗|不批)|不喜欢|讨厌|难|关系|穿小鞋|脾气|日报|微信)|(和|跟).{0,2}(领导|老板|主管|上司).{0,4}(吵|闹|处|关系|合不来|沟通|相处|翻脸)|被.{0,2}(领导|老板|主管|上司))/,
      /\b(difficult|bad|new|mean|toxic|horrible) (boss|manager|supervisor)\b|\bmy (boss|manager|supervisor) (is|hates?|yells?|keeps|never|always|doesn'?t|won'?t|treats|screams?|micromanages|ignores|thinks)\b|\b(deal|get along|argument|fight|fought|happy) with my (boss|manager|supervisor)\b/,
    ],
    how: [
      "弄清上司最怕哪里出错，赶在被问之前报上去。",
      "Find out what your boss worries about most, and report on it before you're asked.",
    ],
    means: [
      "看看上司对别人是不是也这样。要是人人有份，就不是冲着你来的。",
      "Look at how the others are treated. If everybody gets it, it isn't about you.",
    ],
    watch: [
      "气头上别回消息。被骂、被扣钱，日期和原话都留着。",
      "don't reply while you're angry. If you've been shouted at or paid short, keep the date and the exact words.",
    ],
    yes: {
      when: "week",
      text: [
        "下次见面，报一件做完的，再报一件要晚的。坏消息早到一天，脾气就小一半。",
        "next time you talk, bring one thing that's done and one that'll be late. Bad news makes less noise when it comes a day early.",
      ],
    },
    no: {
      when: "week",
      text: [
        "不争，也不讨好。活照做，到点回家，晚上把这件事讲给公司外面的人听。",
        "don't argue, and don't try to please. Do your work, go home on time, and tell the story to somebody outside the company.",
      ],
    },
  },
  {
    name: "coworker",
    matter: "work",
    side: "people",
    moments: ["coworker"],
    cues: [
      /^(?!.*(喜欢上|暗恋|喜欢我|老公|老婆|男友|女友|男朋友|女朋友|没叫我|不叫我|聚餐)).*同事(?!走了|突然走|欠我|说买)|甩锅|抢.{0,3}功劳|背后告状/,
      /^(?!.*\b(died|farewell|party|out|kiss\w*|slept|crush|dat(e|ing)|husband|wife|boyfriend|girlfriend|invited)\b).*\b(co-?workers?|colleagues?)\b|\b(took|take|taking|steals?|stealing) (the )?(credit|my ideas?)\b/,
    ],
    how: [
      "开工以前说定谁做哪一块，发在大家都看得见的地方。",
      "Settle who does what before you start, in writing, where everybody can see it.",
    ],
    means: [
      "同事不用处成朋友，活分得清就行。",
      "You needn't like each other. It's enough if everybody knows whose work is whose.",
    ],
    watch: [
      "跟别人抱怨，当时痛快，传回去就变了样。",
      "complaining to the others feels good, and it gets back in a worse version.",
    ],
    yes: {
      when: "week",
      text: [
        "只拿最近那一次，私下说：“上回那样，我不好办。往后这样分，行吗？”",
        "take the latest case and say, in private, “That was hard for me last time. Could we split it like this from now on?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "你做的那份，自己存一份带日期的。哪天说不清了拿得出来，眼下就不用吵。",
        "keep a dated copy of your own part. If it ever has to be cleared up, you can do it then, and you're spared the fight now.",
      ],
    },
  },
];
