import type { Advice, KnownMatter, Lean } from "./subjects/subject";

/** What an answer says when no subject fits. */
export const matterAdvice: Record<KnownMatter, Record<Lean, Advice>> = {
  work: {
    go: {
      side: "doing",
      means: [
        "每张桌上都有一件活，大家绕着它走。先把它做掉，这个星期就轻一半。",
        "On every desk there's one task that everybody walks around. Once it's done, the rest of the week feels lighter.",
      ],
      step: {
        when: "first",
        text: [
          "明天上午第一个做它，做完再开邮箱，然后告诉上司一声。",
          "begin tomorrow with that one, before you open your mail, and tell your boss when it's finished.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "猜上面怎么想，能猜一个月；当面问，五分钟，也没人会看轻你。",
        "You can spend a month guessing what they want upstairs. Asking takes five minutes, and nobody thinks less of you for it.",
      ],
      step: {
        when: "week",
        text: [
          "找管这件事的人，问：“这里头您最看重哪一点？”问完别说话，等。",
          "ask whoever decides, “What matters most to you in this?” Then stop talking and wait.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "单位里的风向，过几个月就变。今天不动，不算放弃。",
        "In most companies the wind changes every few months. Staying put today doesn't mean that you've given up on it.",
      ],
      step: {
        when: "today",
        text: [
          "手上的活照常做，准点下班。这件事放到下个发工资的日子再看，到那天还想着它，再动也不晚。",
          "do your usual work and leave on time. Look at this again on the next payday. If it's still on your mind then, that's early enough.",
        ],
      },
    },
  },
  business: {
    go: {
      side: "doing",
      means: [
        "试一个星期，比想三个月知道得多，错了也赔得起。",
        "A week of trying it tells you more than three months of thinking, and a week is cheap.",
      ],
      step: {
        when: "week",
        text: [
          "当它已经定了，过一个星期，先不对外说。星期天看看账，也看看自己睡得怎么样。",
          "live for a week as if it were settled, and announce nothing. On Sunday, look at your takings, and at how you've slept.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "你想不通的，客人常常一句话就说清了。",
        "What you can't work out by yourself, a customer can often tell you in one sentence.",
      ],
      step: {
        when: "today",
        text: [
          "问今天最后一个客人：“刚才差点让你不买的，是什么？”只听，别解释。",
          "ask your last customer of the day, “What almost kept you from buying?” Just listen, and don't explain.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "不扩、不换也是在做生意：钱留在手里，房租才付得出。",
        "Changing nothing is a business decision, too. The cash stays where the rent comes from.",
      ],
      step: {
        when: "week",
        text: [
          "找出放得最久的货，或者拖得最久的账，只对付它。换成钱了，再想下一步。",
          "find whatever has been on your shelves longest, or the oldest unpaid bill, and deal with just that. Think about the next step when it has turned into money.",
        ],
      },
    },
  },
  money: {
    go: {
      side: "doing",
      means: [
        "小钱不见得是没有，是没人去要，有的还会过期。",
        "Small sums don't disappear. They wait for somebody to come and get them, and some have a deadline.",
      ],
      step: {
        when: "today",
        text: [
          "查查有没有该拿没拿的：没报的发票、没退的押金、抽屉里快过期的卡。挑最大的一笔，把要填的填了。",
          "look for money that's yours already: an expense you never claimed, a deposit, a gift card in a drawer. Take the biggest one and fill in the form.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "标价是给不问的人看的。问了也许不成，可是没人会因此多收你钱。",
        "Many prices are for people who don't ask. Asking may not work, but nobody charges you more for it.",
      ],
      step: {
        when: "week",
        text: [
          "给手机公司打个电话：“有没有更便宜、我也够用的套餐？”十分钟，省的是每个月。",
          "call your phone company and ask, “What's the cheapest plan that would do for me?” It takes ten minutes, and you save every month.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "看得见还剩多少，花得就慢。手机付钱，看不见它变薄。",
        "People spend more slowly when they can see what's left. A phone never gets thinner when you pay with it.",
      ],
      step: {
        when: "today",
        text: [
          "把这星期能花的数转进一张单独的卡，出门只带这张。星期天有剩的，买点好吃的。",
          "put this week's spending money on one card, and leave the others at home. Whatever is left on Sunday buys something nice.",
        ],
      },
    },
  },
  study: {
    go: {
      side: "doing",
      means: [
        "手里有第二条路，第一条走起来就稳。",
        "People with a second plan are calmer about the first, and it shows.",
      ],
      step: {
        when: "week",
        text: [
          "给备用的那条路也办一步：多报一所，多问一位老师，或者问清楚改主意了怎么回来。",
          "do one thing for your second choice, too: send another application, talk to another teacher, or find out how you could come back if you change your mind.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "学校里叫人发愁的事，一半写在没人看的通知里，另一半办公室里有个人知道。",
        "Half of what people worry about at school is in a notice that nobody has read. The other half is known to one person in the office.",
      ],
      step: {
        when: "week",
        text: [
          "去找那个人，当面问一句：“现在还能做点什么？”比发三封邮件快。",
          "go and see that person, and ask, “Is there anything that can still be done?” It's quicker than three emails.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "学进去的东西，结果怎么样都还在。",
        "What's been learned stays learned, whatever the answer turns out to be.",
      ],
      step: {
        when: "today",
        text: [
          "不加新的。书桌上摊着三本，就合上两本，把剩下那本看完一章。",
          "add nothing new. If there are three books open on the desk, close two, and finish a chapter of the one that's left.",
        ],
      },
    },
  },
  love: {
    go: {
      side: "doing",
      means: [
        "两个人的事，最容易漏掉的是你自己想要什么。",
        "When it's about two people, what you want yourself is the easiest part to leave out.",
      ],
      step: {
        when: "today",
        text: [
          "找一个向着你的朋友，把你想要的说出来，说具体一点。说得出口，下一步就不难。",
          "tell a friend who's on your side what you want, as plainly as you can. Once it's been said out loud, the next step is easier to see.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "两个人的事，你一个人只想得出一半，另一半得问。",
        "You can only think through your own half of it. The other half takes asking.",
      ],
      step: {
        when: "week",
        text: [
          "把猜了很久的那件事问出来，问成一句话能答的。要是你怕对方发火，就去跟信得过的人说。",
          "ask about the one thing you keep guessing at, in a question with a short answer. If you're afraid of how they'd take it, talk to somebody you trust instead.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "站得住的关系，安静几天不会散。一安静就散的，多发几条消息也留不住。",
        "A few quiet days won't break anything that holds. What they do break wouldn't have been saved by another message.",
      ],
      step: {
        when: "week",
        text: [
          "星期六约个朋友走两个钟头，手机放包里。",
          "go for a long walk with a friend on Saturday, and leave your phone in your bag.",
        ],
      },
    },
  },
  family: {
    go: {
      side: "doing",
      means: [
        "家里的规矩，很多没人定过，只是一直没人改，总得有人头一个。",
        "Nobody ever made most family rules. Nobody has changed them, that's all, and somebody has to be the first.",
      ],
      step: {
        when: "first",
        text: [
          "早点说，两句话说完，别挑全家吃饭的时候。说完去帮着洗碗。",
          "say it early and in two sentences, and not at the big dinner. Then help with the dishes.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "话隔着一个人传过去，比说的时候重。",
        "Whatever goes through a third person arrives heavier than it left.",
      ],
      step: {
        when: "today",
        text: [
          "自己打个电话，从别的说起：膝盖怎么样，饺子馅怎么调。要是怕这个人，就打给一个好说话的亲戚。",
          "call them yourself, and begin with something else: the knee, the garden, how that soup is made. If you're afraid of them, call a relative who's easy to talk to.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "没吵赢，也能坐在一张桌上吃饭。谁对谁错，菜凉了也分不出来。",
        "You can eat at the same table without having won. Who was right won't be settled before the food gets cold.",
      ],
      step: {
        when: "first",
        text: [
          "这回不解释。话头再起来，就说“我再想想”，然后去倒杯水。等你回来，他们已经说别的了。",
          "don't explain yourself this time. When it starts again, say, “I'll think about it,” and go and get some water. By the time you're back, they may be on to something else.",
        ],
      },
    },
  },
  children: {
    go: {
      side: "doing",
      means: [
        "带孩子的主意好不好，看大人累的时候还行不行得通。",
        "With children, a plan is good if it still works when the grown-ups are tired.",
      ],
      step: {
        when: "week",
        text: [
          "跟家里另一个大人先说好，从哪天起，怎么做。孩子来问，两边的话要一样。",
          "settle it with the other grown-up at home: what changes, and from which day. Whoever your child asks should give the same answer.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "带孩子的人差不多都碰上过这种事，只是没人拿出来讲。",
        "Most parents have been through something like it. They just don't talk about it.",
      ],
      step: {
        when: "week",
        text: [
          "找一个孩子大几岁的家长问：“你们那时候，最管用的是哪一样？”",
          "ask somebody whose children are a little older, “What helped most when you were there?”",
        ],
      },
    },
    stay: {
      side: "rest",
      how: ["这件事不用今晚定。", "This needn't be settled tonight."],
      means: [
        "夜里想孩子的事，样样都比白天大。明早再看，有几样已经小了。",
        "At night, everything about children looks bigger than it is. Some of it will have shrunk by breakfast.",
      ],
      step: {
        when: "today",
        text: [
          "今天放过一样：饭叫外卖，地明天再拖，人早点睡。",
          "let one thing go: order dinner, leave the floor till tomorrow, and get to bed early.",
        ],
      },
    },
  },
  friends: {
    go: {
      side: "doing",
      means: [
        "朋友间拖着的事，越拖越像大事，真办起来也就一碗面的工夫。",
        "What you put off with friends keeps growing. Most of it takes no longer than a bowl of noodles.",
      ],
      step: {
        when: "week",
        text: [
          "就给它一个钟头，见面先说几点要走。来也容易，走也容易。",
          "give it one hour, and say at the start when you have to leave. That makes it easier to come and easier to go.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "朋友的心思，猜十回不如问一回。",
        "With friends, one honest question saves a month of guessing.",
      ],
      step: {
        when: "today",
        text: [
          "单独约出来，先问问对方最近怎么样，再说你的事，一次只说一件。",
          "ask them out, just you two. Begin with how they've been, and then bring up one thing, not three.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "老朋友一年不见，坐下来还能接着上次那句说。新朋友相反，要常见面。",
        "With an old friend you can pick up in the middle of a sentence after a year. New ones take the opposite: seeing each other all the time.",
      ],
      step: {
        when: "week",
        text: [
          "空出来的晚上，去一个每星期都是那几张脸的地方：球场、合唱团、棋牌室。",
          "spend the free evening somewhere with the same faces every week: a court, a choir, a chess table.",
        ],
      },
    },
  },
  home: {
    go: {
      side: "doing",
      means: [
        "家里的事，没有日子就永远是下个周末，下个周末又下雨。",
        "Without a date, things around the house are always for next weekend, and next weekend it rains.",
      ],
      step: {
        when: "today",
        text: [
          "定一个日子和钟点，发给要来的人：“星期六上午十点，行吗？”有人要来，剩下的自然就动了。",
          "pick a day and an hour, and send them to whoever has to be there: “Saturday at ten?” Once somebody's coming, the rest gets done.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "你猜了一晚上的事，干这行的人看一眼照片就知道。",
        "Somebody who does this for a living sees in one picture what you've been puzzling over all evening.",
      ],
      step: {
        when: "today",
        text: [
          "拍两张照片，发给两个师傅，问怎么弄、多少钱。归房东或物业管的，就发给他们。",
          "take two pictures and send them to two people in the trade. Ask how they'd do it and what it costs. If it's the landlord's job, that's where they go.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "屋里的事，大都等得起。漏水、漏气、漏电等不起，今天就找人。",
        "Most things at home can wait. Leaks, gas and bad wiring can't: call somebody today.",
      ],
      step: {
        when: "week",
        text: [
          "就这么住一个星期，哪里别扭就在哪里贴张小纸条。星期天看看哪儿最多。",
          "live with it for a week, and put a sticky note wherever something annoys you. On Sunday, see where the notes are.",
        ],
      },
    },
  },
  travel: {
    go: {
      side: "doing",
      means: [
        "路上出的岔子，早到半个钟头，一半就不算事。",
        "Half of what goes wrong on the way doesn't matter if you're thirty minutes early.",
      ],
      step: {
        when: "first",
        text: [
          "充电器、常吃的药、证件，都放进随身的包。箱子偶尔会自己去别的城市。",
          "put your charger, your pills and your papers in the bag you carry. Suitcases sometimes go to another city by themselves.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "晚不晚点、有没有票，车站和航空公司比谁都清楚。",
        "Nobody knows more about delays and seats than the railroad and the airline.",
      ],
      step: {
        when: "first",
        text: [
          "出门前查一次天气，再查一次班次，把客服电话存进手机。真出了事，别人排队，你打电话。",
          "check the weather and your connection before you leave the house, and save the company's number. If something goes wrong, the others stand in line and you call.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "晚到一天，过后没人记得；累着开车、冒雨上山，会出事。",
        "Nobody remembers a late arrival. Driving tired is another matter, and so is a mountain in the rain.",
      ],
      step: {
        when: "first",
        text: [
          "出发往后挪，睡够七个钟头再走。已经在路上的，找个地方停下来歇二十分钟。",
          "put off leaving until you've slept seven hours. If you're already on the road, stop somewhere for twenty minutes.",
        ],
      },
    },
  },
  lost: {
    go: {
      side: "doing",
      means: [
        "丢了的东西，多半就在最后用它的地方几步以内。人往高处找，东西往低处掉。",
        "Most lost things are within a few steps of where they were last used. People search at eye level, and things fall down.",
      ],
      step: {
        when: "today",
        text: [
          "站到最后用它的地方，蹲下来，拿手电往低处照。",
          "go and stand where you last used it, crouch down, and shine a flashlight along the floor.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "捡到的人想还，也得知道还给谁。",
        "People who find things can only return them if they know whose they are.",
      ],
      step: {
        when: "today",
        text: [
          "去过的地方一处处打电话：店里、车站、出租车公司。说清样子，留下号码，过两天再打一次，有人交得晚。",
          "call every place you were in: the store, the station, the cab company. Say what it looks like, leave a number, and call again in two days. Some people hand things in late.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "越急越看不见，它也许就在你翻过两遍的抽屉里。",
        "Hurry makes people blind. It may be in the drawer you've been through twice.",
      ],
      step: {
        when: "today",
        text: [
          "能挂失的先挂失：银行卡、手机、门禁。天亮了请别人来找，别人不知道哪里“不可能有”。",
          "block whatever can be blocked: bank cards, phone, door pass. In daylight, have somebody else look. They don't know where it can't be.",
        ],
      },
    },
  },
  animals: {
    go: {
      side: "doing",
      means: [
        "动物认钟点，几点吃、几点出门，比买什么都要紧。",
        "Animals live by the clock. When they eat and go out matters more than anything you buy them.",
      ],
      step: {
        when: "week",
        text: [
          "每天同一个钟点留半小时给它，试一个星期。还没养的，也照这个钟点出门走一圈。",
          "keep the same half hour for it every day. If you haven't got one yet, go out for that half hour anyway, whatever the weather.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "动物不会说哪里不对，吃和睡变了，就是在说。",
        "An animal can't tell you what's wrong. Eating or sleeping differently is how it says so.",
      ],
      step: {
        when: "week",
        text: [
          "问一个天天跟它们打交道的人：兽医、收容所、养过三只的邻居。不吃东西或者像在疼，今天就去看兽医。",
          "ask somebody who knows the kind: a vet, a shelter, the neighbor who's had three. If it won't eat or seems to be in pain, see the vet today.",
        ],
      },
    },
    stay: {
      side: "rest",
      means: [
        "它们不要什么新花样，要的是你明天也在。",
        "They don't want anything new from you. They want you home tomorrow.",
      ],
      step: {
        when: "week",
        text: [
          "不换粮，不立新规矩，坐到地上等它自己过来。还没养的，替朋友带一个周末试试。",
          "change neither the food nor the rules. Sit on the floor and let it come to you. If you haven't got one yet, look after a friend's for a weekend.",
        ],
      },
    },
  },
  habits: {
    go: {
      side: "doing",
      means: ["习惯认地方，不太认决心。", "Habits hang on places more than on willpower."],
      step: {
        when: "today",
        text: [
          "把东西挪个地方：要少碰的放进最难拿的柜子，要常做的放在枕头边。多走五步，人就来得及想一想。",
          "move things: what you want less of goes on the highest shelf, what you want more of beside your pillow. Five extra steps are enough to change your mind.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "开头没人知道，停了也就没人知道。",
        "If nobody knows you've begun, nobody notices when you stop.",
      ],
      step: {
        when: "today",
        text: [
          "告诉一个人，请他每晚只发两个字来：“今天？”答“没有”也行，第二天接着来。",
          "tell one person, and ask them to text you a single word every evening: “Today?” “No” is an answer, too. You go on the next day.",
        ],
      },
    },
    stay: {
      side: "rest",
      how: ["不用一下子全改。", "You needn't do it all at once."],
      means: [
        "一口气改三样，多半三样都回来。",
        "Change three things together, and usually all three come back.",
      ],
      step: {
        when: "week",
        text: [
          "先数。每来一次就在日历上画一道，画满七天，从最多的那天改起。",
          "just count for now. Make a mark on the calendar each time, and after seven days begin with the one that has the most.",
        ],
      },
    },
  },
  grief: {
    go: {
      side: "doing",
      how: ["想怎么做就怎么做，没有什么不合适。", "Do what you feel like doing. There's no wrong way."],
      means: [
        "想念的时候，手里有点事做，会好受一点。",
        "When you miss somebody, it helps to have something in your hands.",
      ],
      step: {
        when: "week",
        text: [
          "挑一张好照片印出来，背面写上哪年、在哪儿。多印一张，给另一个也在想念的人。",
          "have one good picture printed, and write on the back when and where it was. Give a second one to somebody who misses them, too.",
        ],
      },
    },
    speak: {
      side: "people",
      how: ["想说的话，说出来就好。", "Say whatever you'd like to say."],
      means: [
        "旁人不敢提那个名字，难过的人却常常正想听见。",
        "People are afraid to say the name. Those who grieve often long to hear it.",
      ],
      step: {
        when: "today",
        text: [
          "给一个也记得的人打电话，讲一件小事，把名字说出来。讲着讲着笑了，也没有关系。",
          "call somebody who remembers, too. Tell one small story, and say the name. If you both end up laughing, that's all right.",
        ],
      },
    },
    stay: {
      side: "rest",
      how: ["不用急着好起来。", "You needn't hurry to feel better."],
      means: [
        "难过不看日历。半年了还哭，一个月就笑了，都正常。",
        "Grief keeps no calendar. It's normal to cry after half a year, and to laugh after a month.",
      ],
      step: {
        when: "today",
        text: [
          "东西都先留着，衣服、照片、号码，哪样都不用今天收。要是几个星期吃不下、睡不着，去看看医生。",
          "leave everything where it is: the clothes, the pictures, the number in your phone. If you haven't eaten or slept properly for weeks, see a doctor.",
        ],
      },
    },
  },
  self: {
    go: {
      side: "doing",
      means: [
        "心情跟在脚后面，人动了，劲才来。",
        "Moods follow the feet. Most people feel like doing something once they've begun.",
      ],
      step: {
        when: "today",
        text: [
          "出门走二十分钟，顺路办一件拖着的小事：取个快递，还本书。办成一件，别的也没那么沉了。",
          "go out for twenty minutes, and do one small thing on the way that you've been putting off: a parcel, a library book. The others weigh less after that.",
        ],
      },
    },
    speak: {
      side: "people",
      means: [
        "心里转了十圈的事，说给人听，常常一圈就完。",
        "What goes around in your head ten times often ends when you've said it once.",
      ],
      step: {
        when: "today",
        text: [
          "打给一个不急着出主意的人，开头就说：“你听着就行。”说完了，也问问对方今天怎么样。",
          "call somebody who isn't quick with advice, and begin with, “You only have to listen.” When you're done, ask how their day was.",
        ],
      },
    },
    stay: {
      side: "rest",
      how: ["先歇一歇，这个问题不急。", "Rest first. This question can wait."],
      means: [
        "人累的时候看自己，哪里都不顺眼，到了夜里又人人都累。",
        "Nobody looks good to themselves when they're tired, and at this hour most people are.",
      ],
      step: {
        when: "tonight",
        text: [
          "洗个热水澡，早半个钟头关灯。明天吃过早饭，再看这个问题。",
          "take a hot shower and turn off the light half an hour early. Come back to this after breakfast.",
        ],
      },
    },
  },
};
