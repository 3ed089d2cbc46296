import type { Subject } from "./subject";

/** What goes on between people and their jobs. */
export const workdays: readonly Subject[] = [
  {
    name: "long-commute",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /(公司|上班|单位|通勤).{0,6}(离家|单程|路上|要|来回)?.{0,4}([一二两三四\d]个?半?(小时|钟头)|太远|很远)(?!.*(还是|近一点的房)).{0,20}/,
      /\b(commut\w+|drive to work)\b.{0,24}\b(hours?|\d+ min\w*|too long|too far|long)\b|\b(hours?|\d+ min\w*)( long)? commute\b/,
    ],
    how: [
      "先照上班的钟点走一趟，来回都走，再答复。",
      "Make the trip once, both ways and at rush hour, before you answer.",
    ],
    means: [
      "两个钟头在纸上是个数，站在车上就清楚了。坐得着、能睡能看书，跟换三趟车是两回事。",
      "On paper it's a number. A seat and a book is one thing, and three changes is another.",
    ],
    watch: [
      "通勤的时间不给钱。把它也算进去，再看一个钟头到底挣多少。",
      "nobody pays you for the road. Count those hours, too, and see what an hour of work really earns.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“这份工作我很想做。一星期能不能有两天在家干？”",
        "“I'd love to do this. Could I work from home two days a week?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "试用期先别搬家。三个月后还想留，再去那边租。",
        "don't move during the trial period. If you still want to stay after three months, look for a place nearby.",
      ],
    },
  },
  {
    name: "after-interview",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /面试.{0,16}(答得(很|不|太)?(烂|好|差)|没答(好|上)|搞砸|说错|越想越后悔)|(面试|面)(完|过|了).{0,16}(没(有)?(消息|回|通知|结果)|等(通知|消息|结果)|会(不会)?(要|录|通知)|能(不能)?(过|录|进)|几天|要不要问)/,
      /\bget the (job|position) i interviewed for\b|\b(after|since|from) (the|my|an) (\w+ )?interview\b|\b(call|email|get back to|hear back|heard back|heard anything)\b.{0,30}\b(interview|from them)\b|\binterview\b.{0,30}\b(haven'?t heard|no (answer|word|news)|how long|(\d+|two|three) (days|weeks) ago)\b/,
    ],
    how: ["过了一个星期，就写两行去问，今天就写。", "If it's been a week, write them two lines today."],
    means: [
      "没消息，多半是有人休假、还在面别人，跟你好不好没关系。问一句不会扣分。",
      "Silence mostly means that somebody's on vacation or they're still seeing others. Asking politely costs you nothing.",
    ],
    watch: [
      "别停下来等，这星期再投两家。问一次就够，天天问就不好了。",
      "don't stop looking while you wait. And ask once, not every day.",
    ],
    yes: {
      label: ["可以这样发", "You could write"],
      text: [
        "“您好，我是上周三来面试的小李，还是很想加入。请问大概什么时候有结果？”",
        "“Thank you for seeing me last week. I'm still very interested. When do you expect to decide?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "再投一份。有两处在等，一处不回就没那么难熬。",
        "apply for one more job. With two answers to wait for, each of them weighs less.",
      ],
    },
  },
  {
    name: "looking-secretly",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /(告诉|跟|让).{0,4}(老板|领导|公司|同事).{0,6}(我)?(在)?(找工作|找下家|想走|面试)/,
      /\b(tell|let)\b.{0,10}\b(my )?(boss|manager|work|company|coworkers?)\b.{0,8}\b(i'?m |that i'?m |know i'?m )?(looking for (another|a new|other)|job hunting|interviewing|applying)\b/,
    ],
    how: ["新合同签了字再说，先别提。", "Not before you've signed the new contract."],
    means: [
      "说早了，要紧的事就不交给你了，下家要是没成，你还得坐在那儿。",
      "Say it early, and you'll be left out of everything that matters. If the new job falls through, you're still sitting there.",
    ],
    watch: [
      "别用公司的电脑和邮箱投简历，也别只告诉一个同事。",
      "don't apply from your work computer, and don't tell “only one” coworker.",
    ],
    yes: {
      when: "first",
      text: [
        "想留下、只是想多拿点或者换组，就谈那一样，别提找工作。",
        "if you'd stay for better pay or another team, talk about that, and not about leaving.",
      ],
    },
    no: {
      when: "today",
      text: [
        "面试约在早上或者午休，请假只说“有点私事”。",
        "put interviews early or at lunch. “I have an appointment” is all anybody needs to hear.",
      ],
    },
  },
  {
    name: "negotiate-offer",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(开|给|offer|薪资|工资).{0,8}(低|少).{0,12}(谈|争取|还价|要求|接)|(能不能|要不要|怎么)(谈|还)(薪|价|工资)/,
      /\b(offer(ed)?|salary|pay)\b.{0,24}\b(less than|lower than|too low|not enough)\b.{0,40}\b(negotiate|ask|counter|take it|accept|do)\b|\b(negotiate|counter) (the |my |an |a )?(offer|salary|pay)\b|\bdo i negotiate\b/,
    ],
    how: ["谈一次，说一个数，再说一条理由。", "Ask once, with one number and one reason."],
    means: [
      "对方多半留了余地，客气地问，很少有人因此收回。",
      "Most offers have some room in them, and hardly anybody takes one back because of a polite question.",
    ],
    watch: [
      "别拿房租当理由，说你会做什么。谈好的写进合同。",
      "leave out your rent, and speak of what you can do. Whatever you agree on belongs in the contract.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“我很想来。照我做过的这些，多一成就能马上答应，可以吗？”",
        "“I'd love to join you. With what I bring, ten percent more would make it an easy yes. Is that possible?”",
      ],
    },
    no: {
      when: "first",
      text: [
        "钱加不了，就问别的：假期、在家上班、半年后再谈一次。",
        "if there's no more money, ask for something else: vacation, days at home, or a new look at it in six months.",
      ],
    },
  },
  {
    name: "leave-soon",
    matter: "work",
    side: "doing",
    howFirst: true,
    cues: [
      /(入职|干了?|上班|才来|刚来)(才|不到)?[一两二三四五六\d](个)?(月|周|星期).{0,12}(想走|辞|跳槽|不想干|离职)/,
      /\b(leave|leaving|quit|quitting)\b.{0,20}\bjob\b.{0,16}\b(after|in) (only |just )?(a|one|two|three|four|five|six|\d) (weeks?|months?)\b|\b(started|been here|been there) (only |just )?(a|one|two|three|four|\d) (weeks?|months?)( ago)?\b.{0,30}\b(quit|leave|hate it)\b/,
    ],
    how: [
      "可以走，找好下一份再提，按规矩提前说。",
      "You may, and it isn't rude. Find the next one first, and give proper notice.",
    ],
    means: [
      "头三个月本来就是两边互相看。一段短的没人在意，接连三段才有人问。",
      "The first months are for both sides to find out. One short job bothers nobody. Three in a row make people ask.",
    ],
    watch: [
      "先看合同：试用期提前几天说，签约奖金、培训费要不要退。",
      "look into your contract first: how much notice, and whether you'd have to pay back a bonus or training.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢给我这个机会。我发现这份工作跟我不合适，我会把手上的交接清楚。”",
        "“Thank you for the chance. I've found that it isn't the right job for me, and I'll hand everything over properly.”",
      ],
    },
    no: {
      when: "week",
      text: [
        "先说清哪一样不行，问能不能改。有时换个组就好了。",
        "say which one thing isn't working, and ask whether it can change. Sometimes another team is enough.",
      ],
    },
  },
  {
    name: "own-up-at-work",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(工作|上班|单位|公司|客户|数据|邮件).{0,16}(弄错|搞错|出错|做错|发错|错误|失误).{0,20}(说|承认|告诉|瞒|没人发现)/,
      /\b(mistake|messed up|screwed up|error|wrong (file|number|email|invoice))\b.{0,24}\b(at work|boss|client|nobody (noticed|knows)|no one (noticed|knows))\b.{0,40}\b(say|tell|admit|own up|fix|quiet)/,
    ],
    how: ["说，今天就说，带着怎么补救一起说。", "Yes, today, and bring a way to mend it along."],
    means: [
      "自己说出来的错，过几天就没人记得。被别人翻出来的，才记得久。",
      "A mistake you report yourself is soon forgotten. One that others find is remembered.",
    ],
    watch: [
      "别拉别人下水，也别先偷偷改了再说。牵涉到钱或者谁的安全，别等到明天。",
      "don't blame anybody else, and don't cover it up. If money or somebody's safety is in it, don't wait until tomorrow.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“周二那份数字我填错了，新的已经改好。要不要我跟客户说明？”",
        "“I got a number wrong on Tuesday. Here's the corrected version. Shall I tell the client?”",
      ],
    },
    no: {
      when: "today",
      text: [
        "小到自己能改、谁也没受影响的，改好，记下来，下回多看一遍。",
        "if it's small, harmed nobody and is yours to fix, fix it, and add a check for next time.",
      ],
    },
  },
  {
    name: "bad-review",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(绩效|考核|评估|评价).{0,8}(差|不好|低|不及格|C|垫底)|被(差评|打低分)/,
      /^(?!.*\b(leave|write|give|post) (a|an|him|her|them)\b).*\b(bad|poor|negative|terrible|harsh) (performance )?(review|evaluation|appraisal|feedback)\b/,
    ],
    how: [
      "先睡一觉，再去问：“最要紧先改哪一样？到哪天看？”",
      "Sleep on it, and then ask, “Which one thing matters most, and by when?”",
    ],
    means: [
      "挨批都难受。十条里多半有两条说得对，别的可能是没看见你做了什么。",
      "It stings. Two points out of ten are mostly fair, and the rest may be things nobody saw you do.",
    ],
    watch: [
      "别当天回长信，也别在不同意的地方签“同意”，可以写“已阅”。全是空话又来得突然，就把做过的事留底，去问法律援助。",
      "no long reply today. If you have to sign, you can write “received” instead of “agreed.” If it came out of nowhere, keep copies of your work, and ask legal aid.",
    ],
    yes: {
      label: ["可以这样说", "You could say"],
      text: [
        "“谢谢您说得直接。我想先把这一样改好，四个星期以后您再看一次，行吗？”",
        "“Thank you for being direct. I'd like to work on this one first. Could we look at it again in four weeks?”",
      ],
    },
    no: {
      when: "tonight",
      text: [
        "写下今年做成的三件事，给一个信得过的人看，把那口气缓过来。",
        "write down three things you got done this year, and show them to somebody who's on your side.",
      ],
    },
  },
  {
    name: "unseen-at-work",
    matter: "work",
    side: "people",
    howFirst: true,
    cues: [
      /(公司|单位|上班|同事|领导).{0,10}(没人(注意|在意|看见|理)|透明人|存在感|忽视|看不见我)/,
      /\b(invisible|overlooked|ignored|unappreciated|taken for granted|undervalued)\b.{0,16}\b(at work|at my job|by my boss|at the office)\b|\bnobody (notices|appreciates|sees)\b.{0,16}\b(work|i do)\b/,
    ],
    how: [
      "每星期五发三行给上司：做完了什么，卡在哪儿，下星期做什么。",
      "Send your boss three lines every Friday: what got done, what's stuck, what comes next.",
    ],
    means: [
      "把事做顺的人，别人看不见，因为什么都没坏。得自己说，三行不算吹。",
      "People who keep things running aren't noticed, because nothing breaks. You have to say it yourself, and three lines aren't bragging.",
    ],
    watch: [
      "别用加班去换一句好话，会越换越多。",
      "don't try to earn it with longer hours. They only become normal.",
    ],
    yes: {
      when: "week",
      text: [
        "开会的时候先开口，头五分钟说一句，后面就不难了。",
        "in the next meeting, speak within the first five minutes. After that it's easier.",
      ],
    },
    no: {
      when: "week",
      text: [
        "先夸别人一件具体的事，常常就有人也看见了你。",
        "thank a coworker for something particular. It's often the beginning of being seen.",
      ],
    },
  },
  {
    name: "quit-without-job",
    matter: "work",
    side: "doing",
    howFirst: true,
    isOfPeople: true,
    cues: [
      /裸辞|(没找到|没有)(下家|工作).{0,6}(就|先)?(辞|走)/,
      /\bquit(ting)?\b.{0,16}\b(without|before (i have|having|finding)|with no)\b.{0,10}\b(another|a new|new|other|next)? ?(job|offer|anything)\b.{0,12}/,
    ],
    how: [
      "手里有六个月的开销，就可以。没有，就边做边找。",
      "With six months of living costs saved, you can. Without that, look while you're still paid.",
    ],
    means: [
      "找工作常常要三到六个月。手上有钱，才挑得起；没有钱，碰上头一份就得接。",
      "A search mostly takes three to six months. With savings you can choose. Without them you take the first thing that comes.",
    ],
    watch: [
      "那里伤着你的身体，或者有人骚扰你，先看医生、问法律援助，不用硬撑到找好。",
      "if the place is making you ill, or somebody harasses you, see a doctor and legal aid, and don't wait for another job.",
    ],
    yes: {
      when: "week",
      text: [
        "先问清三样：最后一笔钱哪天发，医保到哪天，失业金领不领得到。",
        "find out when you'd get your last pay, until when you're insured, and that quitting may cost you unemployment pay.",
      ],
    },
    no: {
      when: "week",
      text: [
        "每天上班前投一份，把假攒着去面试。",
        "send one application each morning before work, and save your days off for interviews.",
      ],
    },
  },
];
