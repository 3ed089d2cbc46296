/*
 * Holds the wording for grown readers in two tables that meet in one place. A card is picked from
 * grownCards by god, or for wealth by purse and strength; workCard in fateBook.ts then adds lines
 * from workPeriods to the career text. For 比肩 with an output period from 2021 and a wealth period
 * after it, the English card ends “Through 2030 you have more ideas than hours…” and “From 2031
 * on, it's about steady work…”. Chinese period lines carry no full stop, since workCard adds it;
 * English ones carry their own.
 */
import type { KinGroup } from "#/backend/chart/pairs";
import type { Counsel } from "#/backend/texts/advice";
import type { Pair } from "#/backend/texts/choose";
import type { GrownCards } from "./card";

/**
 * Texts and notes give Chinese first, then English, and a note ends with a word for its kind of
 * advice. In career_runway that word must not contradict the now line of any work period, so
 * changing it means checking all five. Each career text has to end its last sentence, because
 * period lines are added straight after it. Only career texts are ever filled, so a placeholder
 * anywhere else would reach the reader as it stands. Cards from different sections land in one
 * book, so no two of them may share a sentence. Old readers get these cards too where oldCards has
 * none.
 */
export const grownCards: GrownCards = {
  hidden_talent: {
    比肩: {
      text: [
        "见了大人物你不矮半截，见了新来的你不端架子。所以人家肯跟你说真话，你还以为他们跟谁都这么说。",
        "You don't look up to the guest of honor, or down on the new kid. That's why people tell you the truth. You think they're like that with everyone.",
      ],
      marks: [
        ["平起平坐", "No airs"],
        ["听得到真话", "Hears the truth"],
      ],
      note: [
        "屋里要是有人一直没开口，问一句“你怎么看”。你问，人家肯答。",
        "When somebody in the room hasn't said a word, ask what they think. From you, it sounds like a real question.",
        "speak",
      ],
    },
    劫财: {
      text: [
        "你一说“走”，三个人就站起来了。你总当他们本来就想去，其实没有你，这几位还坐在沙发上。代价是订位子的、在门口等人的，也总是你。",
        "You say “Let's go,” and three people stand up. You think they wanted to go anyway. Without you, they'd still be on the couch. The price is that you're also the one who books the table and waits at the door.",
      ],
      marks: [
        ["一呼就应", "Gets people moving"],
        ["讲义气", "Loyal friend"],
      ],
      note: [
        "下回张罗，发地址的时候，把谁带什么也分好。",
        "Next time you send the address, tell everybody what to bring.",
        "ask",
      ],
    },
    食神: {
      text: [
        "跟你待一会儿，人就松下来了。你会挑地方，会点菜，一个平常晚上也过得有滋味。你觉得这不算什么，旁边的人可舍不得走。",
        "People relax around you. You find the good table and the right dish, and an ordinary evening tastes of something. You think it's nothing special. Nobody else wants to go home.",
      ],
      marks: [
        ["让人放松", "Easy company"],
        ["会过日子", "Good taste"],
      ],
      note: [
        "每周留一个晚上照你的步子过，叫上那个绷得最紧的朋友。",
        "Keep one evening a week at your own speed, and invite the friend who never slows down.",
        "keep",
      ],
    },
    伤官: {
      text: [
        "哪里不对劲，你第一个看出来，说出来还让人想笑。你以为自己在发牢骚，其实更好的办法，多半已经在你脑子里了。",
        "You're the first to see what doesn't work, and you can say it so that people laugh. You think you're complaining. Most of the time, you've already thought of something better.",
      ],
      marks: [
        ["眼尖", "Spots the flaw"],
        ["点子多", "Full of ideas"],
      ],
      note: [
        "挑毛病的时候，把改好的样子也画出来，画在餐巾纸上就行。",
        "When you criticize something, sketch the better version. A napkin will do.",
        "speak",
      ],
    },
    偏财: {
      text: [
        "别人听见的是闲话，你听见的是消息：谁要搬家，哪家店要转手，什么东西快缺货了。可你很少往下问，因为下一个又来了。",
        "Where others hear gossip, you hear an opening: who's moving, which shop is for sale, what's about to run out. You seldom follow one up, because the next is already there.",
      ],
      marks: [
        ["消息灵", "Well informed"],
        ["闻得到机会", "Nose for chances"],
      ],
      note: [
        "真让你心动的那个，当天打个电话去问；没打的，就让它过去。",
        "If one of them excites you, make a call about it the same day. Let the others go.",
        "out",
      ],
    },
    正财: {
      text: [
        "你估得准：几个人要买多少菜，几点出门刚好，这个价贵不贵，扫一眼就有数。你当这谁都会，直到看见别人买回来的面包。",
        "Your estimates are right. How much food for six, when to leave, whether the price is fair: one look, and you know. You think anybody can do that, until you see how much bread they bought.",
      ],
      marks: [
        ["心里有数", "Good estimates"],
        ["一眼就够", "Good eye"],
      ],
      note: [
        "一群人商量不出结果的时候，你报个数：几点，几个，多少钱。",
        "When a group can't make up its mind, give it a number: what time, how many, how much.",
        "speak",
      ],
    },
    偏官: {
      text: [
        "越急的事，你越稳。漏水、误车、临时少了一个人，别人还在慌，你已经排好了先后。你自己不觉得这是本事，因为平时你总在担心。",
        "The more urgent it gets, the calmer you are. A burst pipe, a missed train, somebody who doesn't show up: while others panic, you know what comes first. You don't think of it as a talent, because the rest of the time you worry.",
      ],
      marks: [
        ["临急不乱", "Calm in a crisis"],
        ["说到做到", "Keeps promises"],
      ],
      note: [
        "下回收拾完一个场面，记下你先做了哪三步，面试和谈工资时用得上。",
        "The next time you've saved the day, write down the first three things you did. You'll need them when you ask for a raise.",
        "keep",
      ],
    },
    正官: {
      text: [
        "两边吵起来，都肯听你说一句。你不偏心，东西交给你也不会少，大家早就看在眼里。你自己还当这只是讲礼貌。",
        "When two people argue, both of them will listen to you. You don't take sides, and whatever's left with you comes back complete. People noticed long ago. You think it's just good manners.",
      ],
      marks: [
        ["一碗水端平", "Fair to both"],
        ["托付得住", "Can be trusted"],
      ],
      note: [
        "有人请你评理，问清楚两边是不是都愿意听，愿意再开口。",
        "Before you settle an argument, ask if both sides want you to.",
        "ask",
      ],
    },
    偏印: {
      text: [
        "没人讲明白的事，你自己会想明白。故事说到一半，你已经猜到结尾；大家都在看正面，你看见了背面。你拿不出证据，所以常常没说。",
        "You work out what nobody explained. Halfway through the story, you know how it ends. Everybody's looking at the front of the thing, and you've seen the back. You can't prove it, so you often keep quiet.",
      ],
      marks: [
        ["猜得准", "Good hunches"],
        ["看得见背面", "Sees the back"],
      ],
      note: [
        "下回就这么开头：“我有个猜想，不一定对。”",
        "Next time, begin like this: “I have a hunch, and it may be wrong.”",
        "speak",
      ],
    },
    正印: {
      text: [
        "难懂的事，你一讲，别人就懂了。你记得自己当初卡在哪一步，所以从来不嫌人笨。对方学会了，你还夸人家聪明。",
        "When you explain something hard, people get it. You remember where you once got stuck yourself, so nobody feels slow with you. And when they've understood, you tell them how clever they are.",
      ],
      marks: [
        ["讲得明白", "Explains it well"],
        ["不嫌人笨", "Never talks down"],
      ],
      note: [
        "你刚弄懂的那样东西，这星期就去教会一个人。",
        "Take something you've only just understood, and teach it to one person this week.",
        "speak",
      ],
    },
  },
  minefield: {
    比肩: {
      text: [
        "再亲的人，你也各管各的：你忙你的，我忙我的。你觉得这是尊重，最亲的人有时觉得像合租。吵起来，你也不肯先开口。",
        "Even with the people you love, you keep your days neatly apart: they do their things, and you do yours. You mean it as respect. They sometimes feel like roommates, and after a fight, you won't be the first to talk.",
      ],
      marks: [
        ["各管各的", "Separate lives"],
        ["不肯低头", "Won't back down"],
      ],
      note: [
        "今天顺手把对方的那一份也做了，做完别提。",
        "Do the other person's share today, just once, and don't mention it.",
        "ask",
      ],
    },
    劫财: {
      text: [
        "你对人好得太快，嘴上说没什么，心里有个小本子。哪天对方没来帮你，旧账就一下子全翻出来。",
        "You do things for people before they ask, and you say it's nothing, but there's a little notebook in your head. The day they don't show up for you, all of it comes out at once.",
      ],
      marks: [
        ["帮得太快", "Helps too fast"],
        ["暗里记账", "Secretly keeps count"],
      ],
      note: [
        "帮之前问问自己：对方不还这份情，我还高兴吗？不高兴，就只帮一半。",
        "Before you help, ask yourself if you'd still be glad if nothing came back. If not, do half of it.",
        "hold",
      ],
    },
    食神: {
      text: [
        "你最怕扫兴。谁的脸色一沉，你就讲个笑话，换个话题，看着像是过去了。笑话过去了，事情没有。",
        "You hate to spoil the mood. When somebody's face falls, you tell a joke or change the subject, and it seems to be over. The joke is over. The problem isn't.",
      ],
      marks: [
        ["怕扫兴", "Dodges hard talks"],
        ["爱打岔", "Changes the subject"],
      ],
      note: [
        "笑话可以讲，讲完约好几点谈，谈多久。",
        "Go ahead and tell the joke. Then agree on when you'll talk, and for how long.",
        "speak",
      ],
    },
    伤官: {
      text: [
        "你的实话，说得太准。对外人你会留点面子，对最亲的人就直接改错，你是好心，听的人觉得是嫌弃。人一累，话更快。",
        "Your honest opinion is a little too accurate. With strangers you're tactful. With the people you love you go straight to the corrections, and what you mean as help sounds like a bad grade. It gets worse when you're tired.",
      ],
      marks: [
        ["嘴比心快", "Quick tongue"],
        ["爱纠正人", "Fixes everyone"],
      ],
      note: [
        "先说你想要什么，再说哪里不对；累了，就明天说。",
        "Begin with what you'd like, not with what's wrong. If you're tired, begin tomorrow.",
        "speak",
      ],
    },
    偏财: {
      text: [
        "谁叫你，你都去，最亲的人分到的，是剩下的那一点。说好两个人吃饭，你又叫了两个；说好在家歇一天，电话一响，你就出门了。",
        "You're there for whoever calls, and the people closest to you get what's left. It was dinner for two, and you brought two more. It was going to be a day at home, and then the phone rang.",
      ],
      marks: [
        ["人人有份", "Everybody's friend"],
        ["总在路上", "Always out"],
      ],
      note: [
        "一周定一个晚上，只留给一个人；别人来约，改天。",
        "Keep one evening a week for one person. Whoever else calls can have Thursday.",
        "keep",
      ],
    },
    正财: {
      text: [
        "你疼人靠做，不靠说。碗你洗，菜你买，做多了，又忍不住数这个月是谁倒的垃圾。人家等的是一句好话，等来一张清单。",
        "You show love by doing, and hardly ever by saying. You wash the dishes and get the groceries, and after a while you can't help counting who took out the trash. They were hoping for a kind word, and what they get is the score.",
      ],
      marks: [
        ["做多说少", "Does, doesn't say"],
        ["爱数家务", "Counts the chores"],
      ],
      note: [
        "下回洗碗，补上一句：“想让你歇会儿。”",
        "Next time you do the dishes, add one sentence: “I wanted you to have a rest.”",
        "speak",
      ],
    },
    偏官: {
      text: [
        "你护人护得太紧。到了没有？跟谁在一起？几点回来？你是担心，听的人像在过安检。",
        "You guard the people you love a little too well. Are you there yet? Who's with you? When are you coming home? You're worried, and to them it feels like airport security.",
      ],
      marks: [
        ["护得太紧", "Guards too closely"],
        ["连问三遍", "Asks three times"],
      ],
      note: [
        "三个问题换成一个：“要不要我来接你？”",
        "Trade the three questions for one: “Want me to come and get you?”",
        "hold",
      ],
    },
    正官: {
      text: [
        "轮到自己难过，你就客气起来：心里有事，嘴上说“没事”。人家信了，你又难过：怎么就真信了？",
        "When you're the one who's hurt, you turn polite. Something's wrong, and you say, “It's nothing.” They believe you, and that hurts even more.",
      ],
      marks: [
        ["嘴上没事", "Says “It's nothing”"],
        ["太要体面", "Too polite"],
      ],
      note: [
        "下回难过，别说“没事”，说“给我十分钟，我再告诉你”。",
        "Next time, don't say “It's nothing.” Say, “Give me ten minutes, and I'll tell you.”",
        "speak",
      ],
    },
    偏印: {
      text: [
        "一累，你就不见了：门关着，消息不回。你只是想静一静，外面的人在猜自己说错了什么。",
        "When it gets to be too much, you disappear. The door's shut, and nobody gets an answer. All you want is some quiet, and outside, somebody's wondering what they said wrong.",
      ],
      marks: [
        ["忽然不见", "Disappears"],
        ["让人猜", "Keeps people guessing"],
      ],
      note: ["关门以前留一句话：几点出来。", "Before you close the door, say when you'll open it.", "speak"],
    },
    正印: {
      text: [
        "你疼人像当家长：多穿一件，少吃凉的，这事听我的。对方觉得暖和，也觉得自己永远只有十岁。",
        "You love people the way a parent does. Take a jacket, eat something warm, let me handle that. It's lovely, and it makes them feel ten years old.",
      ],
      marks: [
        ["管得细", "Worries for others"],
        ["劝得多", "Gives instant advice"],
      ],
      note: [
        "听人诉苦的时候，问一句：“你想让我听着，还是想让我出主意？”",
        "When somebody tells you their troubles, ask, “Do you want me to listen, or do you want ideas?”",
        "ask",
      ],
    },
  },
  career_runway: {
    比肩: {
      text: [
        "适合你的工作，是靠自己一双手、挂自己的名字：理发、修车、摄影、教练、独立设计。",
        "Your kind of work is done with your own two hands and under your own name: hair, cars, photography, coaching, freelance design.",
      ],
      marks: [
        ["不用人催", "Self-starter"],
        ["自己拿主意", "Decides alone"],
      ],
      note: [
        "活儿一个人干，价钱找个同行一起商量。",
        "Work alone if you like, but talk to somebody in the trade before you set your prices.",
        "ask",
      ],
    },
    劫财: {
      text: [
        "有对手、也有队友的工作，你做得最起劲：销售、竞标、体育、剧组、合伙的生意。",
        "You're at your best with a rival in front of you and a team behind you: sales, bids, sports, film crews, a business with partners.",
      ],
      marks: [
        ["敢争", "Loves a race"],
        ["越比越快", "Team player"],
      ],
      note: ["赢了怎么分，开工那天就说。", "Settle on the first day how you'll share what you win.", "speak"],
    },
    食神: {
      text: [
        "慢慢做才有味道的工作，最合你的手：餐饮、烘焙、写作、园艺、教一门手艺。",
        "Look for work that gets better when nobody rushes it: food, baking, writing, gardens, teaching a craft.",
      ],
      marks: [
        ["手艺细", "Skilled hands"],
        ["回头客多", "Loyal customers"],
      ],
      note: [
        "接活的时候，工期多要三天。",
        "Whenever you take something on, ask for three days more than you need.",
        "wait",
      ],
    },
    伤官: {
      text: [
        "你最会把老办法改成新办法，适合做广告、产品设计、评论和节目，或者替人打官司。",
        "You find the better way to do an old thing, and there are jobs for that: advertising, product design, reviews, shows, courtrooms.",
      ],
      marks: [
        ["不照抄", "Never just copies"],
        ["说得动人", "Argues well"],
      ],
      note: [
        "找一个听得进真话的上司，这比头衔要紧。",
        "Look for a boss who can take the truth. It matters more than the title.",
        "speak",
      ],
    },
    偏财: {
      text: [
        "适合你的工作，是让人和东西碰上头：市场、采购、活动、客户、招聘。",
        "Your kind of work brings people and things together: marketing, buying, events, clients, recruiting.",
      ],
      marks: [
        ["会看人", "Reads people"],
        ["开头快", "Fast starter"],
      ],
      note: ["找一个爱收尾的人搭伙。", "Team up with somebody who loves to finish.", "ask"],
    },
    正财: {
      text: [
        "适合你的工作，天天看得见数目：会计、仓储、店面、工程预算、物业。",
        "Your kind of work shows you a number at the end of the day: bookkeeping, warehouses, stores, building costs, property.",
      ],
      marks: [
        ["看得懂数", "Good with numbers"],
        ["做得扎实", "Solid work"],
      ],
      note: [
        "每年拿着你省下来的数目，去谈一回收入。",
        "Once a year, take the sum you've saved them and go and talk about your pay.",
        "speak",
      ],
    },
    偏官: {
      text: [
        "别人一听就紧张的工作，你反而做得来：急诊、抢修、调度、安保、现场直播。",
        "What makes other people nervous is work that suits you: emergency rooms, urgent repairs, dispatch, security, live television.",
      ],
      marks: [
        ["越难越醒", "Sharp under pressure"],
        ["当场拍板", "Decides fast"],
      ],
      note: [
        "上一场欠的觉补回来，再接下一场。",
        "Catch up on the sleep that the last emergency cost you before you take the next.",
        "rest",
      ],
    },
    正官: {
      text: [
        "适合你的工作，有章程，也有名分：行政、法务、教书、质量管理、公共服务。",
        "Your kind of work has clear rules and a clear place for you: administration, law, teaching, quality control, public service.",
      ],
      marks: [
        ["做事有规矩", "Plays by the rules"],
        ["一遍就记住", "Needs telling once"],
      ],
      note: [
        "每个季度问一次上司：我手上哪件事最要紧？",
        "Every few months, ask your boss which of your tasks matters most.",
        "ask",
      ],
    },
    偏印: {
      text: [
        "给你一扇关得上的门，这些工作你都能钻得很深：研究、编程、数据、翻译、修复旧物。",
        "Behind a closed door, you can get to the bottom of things: research, programming, data, translation, restoring what's old.",
      ],
      marks: [
        ["钻得深", "Goes deep"],
        ["想得透", "Thinks it through"],
      ],
      note: [
        "最清醒的两个钟头，留给最难的那件，门上挂个牌子。",
        "Keep your two clearest hours for the hardest thing, and hang a sign on the door.",
        "in",
      ],
    },
    正印: {
      text: [
        "适合你的工作，让人学会，让人安心：护理、药房、图书馆、社工、带新人。",
        "Your kind of work helps people learn or get well: nursing, pharmacies, libraries, social work, training newcomers.",
      ],
      marks: [
        ["教得会人", "Born teacher"],
        ["让人安心", "Calms people down"],
      ],
      note: [
        "别等样样备齐，今天就把做到一半的拿给人看。",
        "Don't wait until it's perfect. Show somebody the half you have.",
        "speak",
      ],
    },
  },
  wealth_code: {
    open: {
      weak: {
        text: [
          "钱在你手上过得多，留下得少。机会一个接一个，你都想接；接到后来，人累了，尾款也忘了收。",
          "A lot of money passes through your hands, and little of it stays. Chances keep coming, and you take them all. By the end you're so tired that you forget to send the bill.",
        ],
        marks: [
          ["来得快", "Comes in fast"],
          ["忘了收", "Forgets to collect"],
        ],
        note: [
          "上一笔没到账，下一笔先不接。",
          "Don't start the next job until the last one's been paid.",
          "wait",
        ],
      },
      firm: {
        text: [
          "你看得见钱在哪儿，也有力气去挣，花起来一样痛快。大家都知道你手松，一桌人等着结账的时候，都在看窗外。",
          "You can see where the money is, and you have the strength to go and earn it. You spend it just as cheerfully. Everybody knows, and when the check comes, they're all looking out the window.",
        ],
        marks: [
          ["敢挣敢花", "Earns and spends"],
          ["爱请客", "Picks up checks"],
        ],
        note: [
          "卡里只留这个月要花的，别的存到要等两天才取得出来的地方。",
          "Keep this month's money on your card, and the rest where it takes two days to get it out.",
          "keep",
        ],
      },
    },
    kept: {
      weak: {
        text: [
          "钱来得安静，一件件事攒起来的。走的时候有两个口子：累了花钱买轻松，心软了替人付账。",
          "Money comes to you quietly, job by job. It leaves in two ways: you buy yourself a break when you're tired, and you pay for people you feel sorry for.",
        ],
        marks: [
          ["细水长流", "Slow and steady"],
          ["累了乱花", "Spends when tired"],
        ],
        note: [
          "收入到的那天，先付该付的，存想存的，剩下的放心花。",
          "On payday, first pay what you owe and put away what you want to keep. The rest is for fun.",
          "keep",
        ],
      },
      firm: {
        text: [
          "你存得住，外人看不出来。平时一分不乱花，一年总有一两回，看上一个大件，几个月攒的，一个下午就没了。",
          "You know how to save, and nobody would guess. You're careful for months. Then, once or twice a year, you fall in love with something big, and it's all gone in an afternoon.",
        ],
        marks: [
          ["攒得住", "Saves quietly"],
          ["一买就买大", "Splurges big"],
        ],
        note: [
          "看上大件，回家量一量放哪儿；隔一个周末还想要，就去买。",
          "Go home and measure where it would stand. If you still want it after the weekend, buy it.",
          "wait",
        ],
      },
    },
    none: {
      weak: {
        text: [
          "你的钱，多半是人带来的：有人介绍，有人记得你的好。你最怕开价，人家还没还价，自己先打了折。",
          "Money usually comes to you through people: somebody recommends you, and somebody remembers what you did for them. What you hate is naming a price. You've taken off ten percent before they've said a word.",
        ],
        marks: [
          ["有人惦记", "Well recommended"],
          ["不敢开价", "Charges too little"],
        ],
        note: [
          "价钱写成字发过去，发完就出门走一圈。",
          "Send your price in writing, and then go for a walk.",
          "speak",
        ],
      },
      firm: {
        text: [
          "你不追着钱跑，把事做好，钱跟在后面来。账单你懒得拆，余额也不看，心里倒很踏实，其实月月有钱悄悄溜走。",
          "You don't run after money. You do good work, and it follows you. You don't open the bills or look at the balance, and you feel fine about it, while a little slips away every month.",
        ],
        marks: [
          ["凭本事吃饭", "Paid for skill"],
          ["懒得看账", "Ignores the bills"],
        ],
        note: [
          "每个季度请一个爱算账的朋友吃饭，账单带上，当下酒菜。",
          "Four times a year, take a friend who loves numbers to dinner, and bring the bills.",
          "ask",
        ],
      },
    },
  },
};

/** What the luck period asks of one's work, and what the next one will be good for. */
export const workPeriods: Record<KinGroup, { now: Counsel; next: Pair }> = {
  peers: {
    now: [
      "{to}年底以前，做同一行的人多，挑一段别人嫌麻烦的，做到最熟",
      "Through {to} there are a lot of people doing what you do, so get very good at the part they find tedious.",
      "ask",
    ],
    next: ["{next}年起，找人搭伙，各管一摊", "From {next} on, team up, with each of you running a part."],
  },
  output: {
    now: [
      "{to}年底以前主意多，挑一个做到能拿给人看",
      "Through {to} you have more ideas than hours, so take one of them far enough to show people.",
      "finish",
    ],
    next: ["{next}年起，做一样自己的手艺", "From {next} on, it's about a craft of your own."],
  },
  wealth: {
    now: [
      "{to}年底以前要经手的实事多，做完一件再接一件",
      "Through {to} there's a lot of practical business to take care of, so finish one thing before you take on the next.",
      "finish",
    ],
    next: [
      "{next}年起，管一摊实在的事，进多少、出多少，看得见",
      "From {next} on, it's about steady work, where you can count what comes in.",
    ],
  },
  officer: {
    now: [
      "{to}年底以前，指望你的人多，一回只答应一件",
      "Through {to} a lot of people count on you, so promise one thing at a time.",
      "wait",
    ],
    next: ["{next}年起，接一个有名分的位子", "From {next} on, look for a position with a title."],
  },
  resource: {
    now: [
      "{to}年底以前适合补课，哪一块心虚，就去学哪一块",
      "Through {to} it's a good time for learning, so find the part you bluff about and take a course in it.",
      "ask",
    ],
    next: ["{next}年起，跟着一位好师傅，往深里走", "From {next} on, find a good teacher, and go deeper."],
  },
};
