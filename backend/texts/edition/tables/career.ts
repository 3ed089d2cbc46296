/*
 * Holds the advice on work and money, in Chinese and English, as four tables that are each looked
 * up by a different finding about the chart. The tables are full Records, so a new key in one of
 * those types fails to compile until its text is written. Many texts state the finding as fact:
 * under open the money signs stand in the upper row, under kept they are all in the lower row, and
 * under none there are none, so a wrong key tells the reader something false. Only the chances
 * contain a placeholder, {wish}, which must be filled in wherever it occurs, twice in the Chinese
 * for resource.
 */
import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { Purse } from "#/backend/texts/edition/facts";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";
import type { StrengthLevel } from "#/contract/chart";

/** Which work suits one, by the pattern. */
export const callings: Record<TenGod, Passage & Summary & Practice> = {
  比肩: {
    summary: [
      "有一样完全归你的事，好坏都算你的，你做得最起劲。",
      "You work best when one thing is all yours, mistakes included.",
    ],
    text: [
      "你适合自己拿主意、好坏都算在自己名下的工作：理发、修车、摄影、健身教练、理疗、独立设计、开一间小店。你的格局叫建禄格，禄就是饭碗，自己挣来的，你端得最踏实。有人站在背后一样样地改，你嘴上不说，心里已经在收拾桌子了。接一份工作，先说好哪一块归你，别人只看结果，不看你怎么做。",
      "The work that suits you has your own name on it: cutting hair, fixing cars, photography, personal training, physical therapy, freelance design, a small shop. Your pattern is called Establishment of Lu, and lu is a living, the kind you earn with your own two hands. If somebody corrects every step you take, you say nothing, and in your mind you're already clearing your desk. When you take a job, settle which part is yours, and that people will look at the result and not over your shoulder.",
    ],
    practice: ["这星期做好的东西，挑一样签上你的名字。", "Sign your name on one thing you make this week."],
    advice: ["speak"],
  },
  劫财: {
    summary: [
      "有人跟你较劲，你做得更好；怎么分，早一点说定。",
      "A little competition brings out your best. Settle early who gets what.",
    ],
    text: [
      "你适合有对手、也有队友的工作：销售、竞标、体育、剧组、办赛事、跟人合伙的生意。你的格局以劫财为底，劫财是跟你抢、也跟你分的同伴，旁边有人较劲，你跑得比平时快。麻烦多半出在做成以后：谁出了多少力，各人记得不一样。动手那天就把怎么分说定，赔了怎么算，也一起说。",
      "You do your best work with a rival in front of you and a team beside you: sales, bids, sports, film and stage crews, tournaments, a business with partners. Your pattern rests on Rob Wealth, the companion who competes with you and shares with you. With one around, you run faster. The trouble tends to start after you've won, when everybody remembers doing most of the work. Agree on the shares the day you begin, and on who pays if it goes wrong.",
    ],
    practice: [
      "约个同伴比一件小事，比如谁先清空桌面，输的泡茶。",
      "Race somebody at something small, such as clearing your desks. The loser gets the coffee.",
    ],
    advice: ["speak"],
  },
  食神: {
    summary: [
      "你的东西要慢慢做才好，挑一个肯等的地方。",
      "What you make gets better when nobody's rushing you. Choose a place that can wait.",
    ],
    text: [
      "你适合慢工出细活的工作：餐饮和烘焙、写作和编辑、手工、园艺、带孩子、教人一门手艺。食神格的人手上有味道，东西是谁做的，人家尝得出来。催得紧的地方，你交得出数量，交不出味道。看一份工作，先看给多少时间，再看给多少钱。",
      "Your work should be allowed to take its time: cooking and baking, writing and editing, crafts, gardens, children, teaching a skill. Your pattern is Eating God, the sign of good food and good hands, and people can taste who made it. In a rush you deliver the quantity without the flavor. When you get an offer, look at the time it gives you before you look at the pay.",
    ],
    practice: [
      "挑一样你常做的东西，这星期用双倍的时间做一回。",
      "Take something you make all the time, and this week, give it twice as long.",
    ],
    advice: ["ask"],
  },
  伤官: {
    summary: [
      "你的点子值钱，去一个听得进不同意见的地方。",
      "Your ideas are worth the most where people can stand to be contradicted.",
    ],
    text: [
      "你适合靠新点子吃饭、也容得下不同意见的工作：广告创意、产品设计、写评论、做节目、上台表演、打官司。伤官格的人一眼看得出哪一步多余，而且忍不住要说。话往往是对的，会议室却安静了，下回有好事，人家就找了别人。面试的时候，拿一件小事说说不同的看法，看看对面的脸色，再决定去不去。",
      "Look for work that pays for new ideas and can take a no: advertising, product design, reviews, shows, the stage, the courtroom. Your pattern is Hurting Officer, the talent that talks back. You see within a minute which step nobody needs, and then you say so. You're usually right. The room goes quiet all the same, and the next good project goes to somebody else. Before you join anybody, disagree about something small, and watch the face across the table.",
    ],
    practice: [
      "找一件大家都嫌麻烦的事，画出少一步的做法。",
      "Find a chore that everybody complains about, and sketch a way to do it with one less step.",
    ],
    advice: ["speak"],
  },
  偏财: {
    summary: [
      "做让人和东西碰上头的工作，再找一个爱收尾的搭档。",
      "Look for work that brings people and things together, and for a partner who loves to finish.",
    ],
    text: [
      "你适合让人和东西碰上头的工作：市场和品牌、选品采购、活动策划、客户关系、招聘、策展、旅行和餐饮。偏财格的财是流动的，跟着人走。一天见几拨人、办几件不同的事，你最有兴致；整天对着同一张表，你坐不到下午。你开头最快，最后那一成最容易拖。身边找个爱收尾的人；没有的话，就做完一件，再开下一件。",
      "The work that suits you puts people together with what they need: marketing, buying for a store, events, client work, recruiting, exhibitions, travel, food. Your pattern is Indirect Wealth, money that moves, and it moves with people. A day with five different conversations keeps you interested. A day with one spreadsheet loses you before lunch. You're the fastest at the start and the slowest at the end, so find somebody who loves finishing. Until you do, close one thing before you open the next.",
    ],
    practice: [
      "从手上的事里挑一件只差一点的，这星期把它做完。",
      "Pick one thing that's nearly done, and finish it this week.",
    ],
    advice: ["finish"],
  },
  正财: {
    summary: [
      "你做得稳，账也清；涨工资的事，要自己开口。",
      "Your work is solid and your numbers add up. The raise is something you have to ask for.",
    ],
    text: [
      "你适合看得见数目、一天比一天多一点的工作：会计、仓储、店面管理、工程预算、物业、设备维护。正财格认的是实实在在的东西，经过你手的，账都对得上。做得太稳也有代价：大家习惯了，就想不起来给你涨工资。每年定一天谈收入，把这一年的数目带去，省下多少，多做了多少。",
      "Your kind of work grows a little every day, and you can count it: accounting, stockrooms, running a store, construction estimates, property management, keeping machines alive. Your pattern is Direct Wealth, the sign of steady hands and numbers that add up. The trouble with being reliable is that people stop noticing. Choose one day a year to talk about your pay, and bring figures: what you saved, and what you did that wasn't in the job.",
    ],
    practice: [
      "算一算你干一个钟头的活值多少钱，下次谈价，就从它谈起。",
      "Work out what an hour of your time is worth, and start from there the next time you talk about money.",
    ],
    advice: ["speak"],
  },
  偏官: {
    summary: [
      "事情越急，你做得越好；不急的日子，也要会过。",
      "You're at your best when it's urgent. Make room for days when nothing is.",
    ],
    text: [
      "你适合有急事、要人当场拿主意的工作：急诊、抢修、调度、工地管理、安保、现场直播。偏官格又叫七杀格，说的是压力；别人慌的时候，你的脑子反而清楚。难过的是没有急事的日子，打印机卡了一张纸，也能让你跳起来。把不当班的日子排进日历，那一天，电话交给同事接。",
      "The work that suits you needs somebody to decide on the spot: emergency rooms, repair crews, dispatch, construction sites, security, live broadcasts. Your pattern is Seven Killings, a grim old name for pressure, and pressure clears your head. But you treat a paper jam like a fire, too, and at night you're still on call. Put your days off in the schedule like shifts, and on those days, let a colleague have the phone.",
    ],
    practice: [
      "今天有人说“急”，就问一句：最晚几点要？",
      "When somebody says “urgent” today, ask what time they need it by.",
    ],
    advice: ["rest"],
  },
  正官: {
    summary: [
      "去规矩清楚的地方，你答应一声，人家就放心了。",
      "Look for a place with clear rules, where a promise still counts.",
    ],
    text: [
      "你适合有章程、有名分的工作：行政、法务、教书、质量管理、公共服务。正官格的人守信，规矩清楚时做得最好，交代一遍就够。规矩天天变的地方，会把你磨得没了脾气。进门以前先问清楚：谁说了算，做到什么算做完。",
      "The work that suits you has clear rules and a title on the door: administration, law, teaching, quality control, public service. Your pattern is Direct Officer, the sign of people who keep their word, and you only need telling once. What wears you down is a place where the rules change every week. Before you sign, ask who decides, and how you'll know that something's finished.",
    ],
    practice: [
      "挑一件口头答应的事，发条消息说明白：做什么，哪天给。",
      "Take one thing you've agreed to out loud and put it in a message: what it is, and which day.",
    ],
    advice: ["ask"],
  },
  偏印: {
    summary: [
      "给你半天安静，别人绕着走的难题，你能想通。",
      "Half a day of quiet, and you'll solve what everybody else gave up on.",
    ],
    text: [
      "你适合能一个人钻进去的工作：研究、编程、数据分析、翻译、心理咨询、修复旧物。偏印格的人看得见别人没留意的那一面，安静半天，就能想通一件难事。一天五个会，你的本事就泡没了。谈条件的时候，要一扇关得上的门，或者两个不开会的上午。",
      "Look for work you can disappear into: research, programming, data, translation, counseling, restoring old things. Your pattern, Indirect Resource, sees the side that nobody else looked at, and half a quiet day is enough to crack a hard problem. Five meetings will drown it. When you negotiate, ask for a door that closes, or for two mornings a week without meetings.",
    ],
    practice: [
      "把想不通的那件事缩成一句话，带着它去散步，不带手机。",
      "Put the problem you're stuck on into one sentence, and take it for a walk without your phone.",
    ],
    advice: ["speak"],
  },
  正印: {
    summary: [
      "做教人、帮人的工作；不必样样备齐，才肯拿出来。",
      "Do work that teaches people or looks after them, and don't wait until you feel ready.",
    ],
    text: [
      "你适合让人学会、让人安心的工作：护理、药房、图书馆、博物馆、社工、带新人、编教材。正印格像老师，先弄懂，再开口，所以别人说不清的事，都爱拿来问你。只是你总觉得还差一本书，机会就让准备了一半的人领走了。备到七成，先给要用的人看，还缺什么，他们会告诉你。",
      "Your work should leave people wiser or calmer than before: nursing, a pharmacy, a library, a museum, social work, training newcomers, writing textbooks. Your pattern is Direct Resource, the sign of teachers, and you like to understand a thing before you open your mouth. There's always one more book to read first, and meanwhile somebody half as prepared gets the job. When something's seventy percent done, show it to the people who'll be using it. They'll tell you what's missing.",
    ],
    practice: [
      "把别人最常问你的那件事写成半页纸，下回直接递过去。",
      "Write half a page on the thing people always ask you about, and hand it over next time.",
    ],
    advice: ["speak"],
  },
};

/**
 * Advice on how fast and with whom to work, chosen by the strength of the chart. Each text names
 * its strength in both languages, so entries can't be swapped or shared between levels. These
 * passages have no summary or practice, unlike the callings above, and no placeholder, so they can
 * be shown as they stand. The purses below know only weak and firm: a balanced or strong level
 * indexes this table directly but has to be mapped to one of those two before it can be used
 * there.
 */
export const paces: Record<StrengthLevel, Passage> = {
  weak: {
    text: [
      "身弱的人，借力走得快。去一个有前辈、有规矩的地方，或者跟着一个信得过的人做，你的本事才用得出来。想自己开店、接活，先留着现在的收入，用周末试；有了头十个客人，再谈辞职。",
      "With a chart on the weak side, you get further when you can lean on something: a place with good people and clear rules, or one person you trust who goes ahead. If you dream of a business of your own, keep the salary and try it on weekends. Talk about quitting after the first ten customers.",
    ],
    advice: ["ask", "keep"],
  },
  balanced: {
    text: [
      "你的盘不强不弱，一个人做行，跟人合做也行，难的是挑。两件差不多的事摆在面前，你能比上一个月，比到人家不等了。给自己定个日子，到了那天只问一句：哪一件，让你星期一早上愿意起床？",
      "With a chart near the middle, you can work alone or on a team, and the hard part is choosing. Given two decent offers, you'll compare them until one of them is gone. Set yourself a date. When it comes, ask only this: which of the two would get you out of bed on a Monday?",
    ],
    advice: ["accept"],
  },
  strong: {
    text: [
      "身强的人，活太轻了反而难受。盘里帮你的字多，力气有富余，没处使，就用来挑旁人的毛病。手上的事一旦顺了，去要一件比现在难一号的，连该担的责任也一起要过来。忙起来的你，好相处得多。",
      "With a chart on the strong side, an easy job will bother you more than a hard one. When your energy has nowhere to go, you start reorganizing other people's desks. Once things run smoothly, ask for something a size bigger, together with the responsibility for it. You're much nicer to work with when you're busy.",
    ],
    advice: ["speak", "accept"],
  },
};

/** How money comes and goes. */
export const purses: Record<Purse, Record<"weak" | "firm", Passage>> = {
  open: {
    weak: {
      text: [
        "挣钱的机会，你常常一眼就看见；钱漏掉，多半是忘了去收。八字的上排好比临街的橱窗，你的财就摆在那儿，来问价的人不少。可是你力气有限，别人的事办妥了，自己的就没劲管：车费没报，尾款没催，该退的鞋还在门口。每月留半个钟头，什么也不买，只把该收的收回来。",
        "You're quick to see where money can be made, and slow to collect it. The upper row of a chart is like a store window, and your money signs stand right in it, so there's no shortage of people walking in. But your chart is on the weak side, and once everybody else has been served, you're too tired for your own affairs. The taxi receipt stays in your coat, the last invoice isn't sent, and the shoes you meant to return are still by the door. Once a month, take half an hour to get back what's yours.",
      ],
      advice: ["keep", "finish"],
    },
    firm: {
      text: [
        "挣钱花钱，你都爽快，花得最多的时候，旁边都有人。你的财露在八字的上排，像摆在橱窗里的货，路过的都看得见，你也乐意让人看见。一个人在家，一碗面就打发了；朋友一坐下，你的手比账单还快。每月给请客和送礼定个数，用完了，就请大家来家里吃面。",
        "You're at ease with money, earning it and spending it, and you spend the most when there's company. Your money signs are in the upper row of the chart, like goods in a store window: everybody can see them, and you don't mind. Alone at home you're happy with a bowl of noodles. With friends at the table, you've got the check before the waiter lets go of it. Set a monthly budget for treating people. When it's gone, invite them over for noodles.",
      ],
      advice: ["keep"],
    },
  },
  kept: {
    weak: {
      text: [
        "你的钱来得安静，靠一件件事攒起来；漏的时候，多半是累了。八字分上下两排，上排像店面，下排像库房，你的财全在库房里，外人看不出来。会漏的口子也就两个：累了花钱买轻松，心软了替人付账。收入到的那天，先把房租、账单和想存的转走，剩下的放心花。",
        "Your money comes in quietly, one job after another, and it leaks when you're tired. The upper row of a chart is like a store window and the lower row like a stockroom, and all your signs for money are in the stockroom, where nobody sees them. It leaks in two places: you buy yourself a break, and you pay for people you feel sorry for. On payday, move the rent, the bills and whatever you want to keep out of reach. Then spend the rest and enjoy it.",
      ],
      advice: ["keep"],
    },
    firm: {
      text: [
        "你的钱平时存得住，要走就走一大笔。你的八字像一间铺子，上排是橱窗，下排是仓库，财都码在仓库里，平日不显眼，你自己也不去动。一年总有那么一两回，你看上一个大件，仓库门一开，几个月攒的就出去了。给它单开一个户头，起个名字，比如“相机”，攒满了再去店里。",
        "You hardly spend for months, and then you spend a lot at once. Picture the chart as a store, with a window in front and shelves in the back. All your money signs are on the shelves, where they pile up and nobody thinks of them, including you. Once or twice a year you fall in love with something big, and a whole season's savings go out the door. Open an account just for that, call it “camera,” and go shopping when it's full.",
      ],
      advice: ["keep"],
    },
  },
  none: {
    weak: {
      text: [
        "钱不是你先想到的事，所以价钱常由别人来定。你的八字里，明处暗处都没有财；这不等于没钱，只是说你的心思在别处，钱跟着你做的事来。争价又费力气，人家开个数，你就点头，回家路上才觉得低了。谈价以前，请个懂行的朋友帮你想好一个数，进了门，由你先开口。",
        "Money isn't the first thing on your mind, so other people tend to set the price. No sign in your chart stands for wealth, in the open or hidden. That doesn't mean you'll be poor. It means that your mind is elsewhere, and that money follows from what you do. Haggling tires you, so you nod at the first figure, and on the way home it seems low. Next time, settle on a number with a friend who knows the business, and say yours first.",
      ],
      advice: ["ask", "speak", "keep"],
    },
    firm: {
      text: [
        "你的钱，是把事情做好挣来的，也是懒得看账漏掉的。财在你的盘里一个字也没有，这样的人干活有劲，见了数目就犯困。不去的健身房、不看的会员、悄悄涨价的套餐，月月都在扣。一年翻四回账，就在换季收衣服那天，认不出来的，一样样退掉。",
        "You earn money by doing things well, and you lose it by not looking. Your chart doesn't contain a single sign for wealth, and people like this can work all day and then fall asleep over a bank statement. Meanwhile they're paying for a gym they don't go to and a phone plan that got more expensive in March. On the first day of every season, go through your payments, and cancel whatever you don't recognize.",
      ],
      advice: ["keep"],
    },
  },
};

/** Which chances to take, by what the helpful element is to the day stem. */
export const chances: Record<KinGroup, Passage> = {
  peers: {
    text: [
      "该接的机会，是跟合得来的人一起做的：同行找你搭档，老同学拉你入伙，同事分你半个项目。你的盘最先要的是{wish}，它和你同类，说的是跟你差不多、能并排走的人。名头再大，满屋子没一个说得上话，你也做不长。答应以前，跟他们吃一顿午饭；要是一顿饭都嫌长，就别签一年。",
      "Take the ones you'd share with people you like: a colleague who needs a second pair of hands, an old friend with a plan, half of somebody's project. Your chart wants {wish} before anything else. It's your own element, and it means equals, people who walk beside you. A grand title won't keep you long in a room where you can't talk to anybody. Before you answer, have lunch with them. If lunch seems long, think of a year.",
    ],
    advice: ["accept", "ask"],
  },
  output: {
    text: [
      "该接的机会，做完以后，手里会多一样拿得出来的东西：一篇稿子、一个样品、一堂课、一场演出。{wish}是你的盘头一样想要的，在你身上，它就是把心里的东西做出来。光是开会、点头、签到的差事，待遇再好，你也容易发闷。接不接，就看一年以后，你能拿什么给朋友看。",
      "Take the ones that leave you with something to show: an article, a sample, a class, a performance. The element at the top of your chart's wish list is {wish}, and in your case it's for getting things out of your head and into the world. A job that's all meetings and signatures may pay well, and you'd be bored by spring. To decide, imagine a friend asking a year from now what you've made.",
    ],
    advice: ["accept"],
  },
  wealth: {
    text: [
      "该接的机会，说得清谁付钱、付多少、哪天付。你的盘盼着{wish}，它在你这里叫财，也就是落到手里的结果：一张订单、一个老客户、一份写明数目的合同。“先帮个忙”“就当露个脸”，听着体面，做完多半只有掌声。对方说不出数目，就请人家想好了再来。",
      "Take the ones where you know who pays, how much, and when. Your chart calls for {wish}, which to you means wealth, and wealth is a result you can hold in your hand: an order, a regular customer, a contract with a figure in it. “It's great exposure” and “We'll work out the details later” tend to end in applause. If nobody can name a number, tell them you'd love to hear from them when they can.",
    ],
    advice: ["accept", "ask"],
  },
  officer: {
    text: [
      "该接的机会，带着名分和期限：带一个小组，考一张证，代表大家去谈，管一件有人等着要的事。对你最有帮助的是{wish}，它在你的盘里说的是规矩和责任。没人等着的事，你能做一半，放一年；有人等着，你做得又快又好。答应的时候，当着大家说出哪天交。",
      "Take the ones with a title and a deadline: leading a small team, passing an exam, speaking for the group, anything that somebody's waiting for. The element that helps you most is {wish}, and in your chart it stands for order and responsibility. When nobody's waiting, something else always comes first. With a date on it, you're fast and you're good. When you say yes, say the date as well, and say it in front of people.",
    ],
    advice: ["accept", "speak"],
  },
  resource: {
    text: [
      "该接的机会，都带着一个人：老上司介绍的，有师傅带的，单位出钱让你学的。你的盘最想要{wish}，对你来说，{wish}就是老师和靠山。要你先垫钱、今晚就答应、一个人从零做起的，再热闹也放它过去。拿不准，就问一句：出了问题，谁和我一起扛？",
      "Take the ones that come with a person attached: the job a former boss tells you about, the project with somebody to learn from, the course your company pays for. What your chart wants most is {wish}, which to you means teachers and people who back you. Let the others go by, however exciting, if you'd have to put up the money, decide tonight and start alone. When you can't tell, ask one question: if this goes wrong, who's in it with me?",
    ],
    advice: ["accept", "ask"],
  },
};
