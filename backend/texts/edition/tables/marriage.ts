import type { KinGroup, TenGod } from "#/backend/chart/pairs";
import type { PartnerStar } from "#/backend/texts/edition/reader";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";
import type { StrengthLevel } from "#/contract/chart";

/** Whom one attracts, by how the stars of a partner stand: officers for a woman, wealth for a man. */
export const partners: Record<
  "officer" | "wealth",
  Record<Exclude<PartnerStar, "none">, Passage> & { none: Record<StrengthLevel, Passage> }
> = {
  officer: {
    steady: {
      text: [
        "走近你的，多半是守时、话少、答应了就做到的人。盘里讲伴侣的字，你露在外面的是正官，它讲规矩，也讲分寸。这样的人不会说好听的，喜欢你，就是三回都准点到，走之前替你看看门锁。日子久了，你难免要猜：人家心里到底怎么想？别猜，直接问，你会听到一句准话。",
        "You tend to attract people who are on time, don't say much, and do what they promised. The sign for a partner that shows in your chart is Direct Officer, which stands for order and duty. Somebody like this won't write you poems. They'll be punctual three times in a row and check the lock on your door before they leave. After a while you may wonder what they actually feel. Ask. You'll get a straight answer.",
      ],
      advice: ["ask"],
    },
    fiery: {
      text: [
        "找上你的，多半是来得快、主意大的人，头一回见面，第三回的地方已经订好了。伴侣在你的盘里写作偏官，说的是冲劲和压力，明明白白摆在外面。跟这样的人在一起不闷，只是走着走着，你会发现自己一直在小跑。去哪儿、吃什么、几点回家，隔一回由你定一回；在一起二十年的，也可以从今天轮起。",
        "The people drawn to you know what they want, and they want it soon. On the first date, they've already booked the third. A partner appears in your chart as Seven Killings, the old books' name for drive and pressure, and there's nothing hidden about it. You won't be bored, but one day you may notice that you've been running to keep up. Let every second decision be yours: the restaurant, the weekend, the time to go home. If you've been together for twenty years, start tonight.",
      ],
      advice: ["speak"],
    },
    both: {
      text: [
        "稳当的和热烈的，两种人都会走近你，有时在同一个月。代表伴侣的两个字都露在你的盘里：正官守规矩，偏官有冲劲。跟前一种在一起，你嫌太静；跟后一种在一起，又盼着有人记得交电费。别比较他们，看看你自己：见过面的那个晚上，睡得好不好？在一起多年的，多半两样都在同一个人身上，说事以前，看清今天回来的是哪一位。",
        "Two kinds of people come toward you, the steady and the fiery, sometimes in the same month. Both signs for a partner are on show in your chart: Direct Officer, who keeps the rules, and Seven Killings, who's all drive. With the first you miss the excitement, and with the second you wish somebody would pay the electric bill. Don't compare them. Notice how you sleep after an evening together. If you've been with somebody for years, you've probably found both in one person. Check which of the two came home today.",
      ],
      advice: ["wait"],
    },
    fieryFirst: {
      text: [
        "先走近你的，往往是主动、有主见、说话直的人；真合你的那种，来得慢一些。你的盘里有两种伴侣：热烈的那种叫偏官，摆在明处；稳当的那种叫正官，藏在地支里，要过一阵才认得出。还在认识的，给彼此三个月，看看说好的八点，是不是八点。已经在一起的，认一认身边是哪一种：热烈的，凡事先约好；稳当的，记得多夸。",
        "The people who come toward you first tend to be direct, lively and sure of themselves. The kind that really suits you takes longer to arrive. Your chart shows both: the fiery kind, Seven Killings, stands in plain sight, and the steady kind, Direct Officer, is tucked away in the lower row. If you're still getting to know somebody, give it three months, and see whether eight o'clock means eight. If you're together already, look at which kind you have: the fiery kind needs agreements, and the steady kind needs compliments.",
      ],
      advice: ["wait", "speak"],
    },
    none: {
      weak: {
        text: [
          "走近你的，多半是从帮你一个忙开始的。代表伴侣的字叫官星，你的没有露在外面；盘里别的字，又多半等着你出力。所以感情来的时候，样子像帮忙：接过你手里的袋子，替你排队，下班晚了在门口等。你心里一松，分不清是感激还是喜欢。挑个什么忙也不用帮的下午见面，看看还想不想多坐一会儿。在一起多年的，也留这样一个下午。",
          "The people you attract tend to begin by doing you a favor. The officer signs, which stand for a partner, don't show on the surface of your chart, and most of the others have a job for you. So love arrives looking like help: somebody takes the heavy bag, waits in line for you, picks you up when it's late. You're so relieved that you can't tell if you're grateful or in love. Meet on an afternoon when you need nothing, and see if you'd like to stay. After years together, take an afternoon like that, too.",
        ],
      },
      balanced: {
        text: [
          "喜欢你的人，往往先做了很久的朋友。代表伴侣的字叫官星，在你的盘里没有露在外面，感情也就来得不声不响：常跟你借书的，爬山总走在你后面的，散了场还陪你等车的。你的力气不多不少，一个人也过得下去，谁都不急着开口，一等就是三年。舍不得谁走，就说一句“再坐一会儿”。在一起多年的，这句话也还管用。",
          "The people who fall for you have often been your friends for a long time. The officer signs, which stand for a partner, don't show on the surface of your chart, and love tends to arrive just as quietly: somebody who borrows your books, who hikes at your speed, who waits with you for the bus. You have about as much strength as you need, so nothing hurries you, and two people can manage to say nothing for three years. When you don't want somebody to go, say, “Don't go yet.” After thirty years together, it's still nice to hear.",
        ],
        advice: ["speak"],
      },
      strong: {
        text: [
          "喜欢你的人，多半在等你先开口。官星代表伴侣，你的盘里看不见它，很少有人捧着花冲过来；你的力气又足，看中了谁，自己就走过去了。号码是你要的，馆子是你订的，头一回旅行也是你排的。日子一长，你说不清人家是喜欢你，还是好说话。第一步你走了，第二步留给对方：这回什么也别订，看看会被带到哪儿。在一起二十年了，也试一回。",
          "The people who like you are often waiting for you to make the first move. The officer signs, which stand for a partner, stay below the surface of your chart, so hardly anybody comes running with flowers. And you're strong enough to walk over there yourself. You ask for the number, you pick the restaurant, you plan the first trip. After a while, you can't tell if they're in love or just easygoing. Leave the second move to them. Don't book anything this time, and see where you end up. Try it after twenty years, too.",
        ],
        advice: ["wait"],
      },
    },
  },
  wealth: {
    steady: {
      text: [
        "找上你的，多半是会过日子的人：知道哪家的菜新鲜，买早饭会多带你一份。露在你盘里的伴侣星是正财，说的是家用和平常日子。被这样的人照顾，很快就习惯了，习惯到看不见有人在照顾。挑一件对方总在做的事，接过来，从头管到尾，不用人提醒。刚认识不久的，明天的早饭你来带。",
        "You tend to be liked by people who are good at everyday life. They know where the good tomatoes are, and when they get coffee, they get you one. The partner who shows in your chart is Direct Wealth, the sign of the household and all that keeps it running. Being looked after is easy to get used to, so easy that you stop seeing it. Choose one thing they always do, and take it over completely, reminders included. If you've only just met, get the coffee next time.",
      ],
    },
    fiery: {
      text: [
        "你身边容易出现爱热闹、出手大方的人，朋友多，主意也多。在你的盘里，伴侣是偏财的样子：讲人缘，爱新鲜。早饭时说想看海，中午你们已经在车上了；晚上到家，客厅里可能还坐着六位你没见过的客人。高兴是真高兴，累也是真累。先约好一条：请人来家里，两个人都点头才算。",
        "You attract lively, generous people with a lot of friends and a new plan every morning. In your chart, a partner takes the form of Indirect Wealth, the sign of good company, and it's there for everyone to see. Somebody mentions the beach at breakfast, and by noon you're both in the car. When you get home, there may be six people in the living room you've never met. It's fun, and it's tiring. Agree on one rule: nobody's invited over until you've both said yes.",
      ],
      advice: ["speak"],
    },
    both: {
      text: [
        "会过日子的和会玩的，两种人都爱找你，你也两种都喜欢。正财和偏财都露在你的盘里，放在感情上，一个记得买米，一个记得买票。在家待久了，你想出门；跑了一圈，又想喝家里的粥。别指望一个人样样都会，周末轮着过就好：这一个在家，下一个上路。单身的，跟朋友也能这么排。",
        "You attract homebodies and adventurers, and you like them both. Your chart has Direct Wealth and Indirect Wealth side by side in the open, and in love, one of them remembers the groceries while the other buys the plane tickets. After a month at home you want to get away, and after a week away you'd pay good money for your own bed. Don't expect one person to be everything. Take turns with the weekends, one at home and one on the road. If you're single, your friends may like the plan.",
      ],
    },
    fieryFirst: {
      text: [
        "先注意到你的，常是人堆里最会聊的那位；跟你过得到一起的，要多见几面才看得出来。盘里的伴侣，你有两种：偏财爱热闹，露在外面；正财会持家，收在地支里。老约在餐馆，分不出谁是谁。一起去买趟菜，看看谁记得家里还有葱。已经在一起的，把家里的账交给对方管一个月，也许会看到没见过的一面。",
        "The first to notice you is often the best talker in the room. Somebody you could share a kitchen with takes a few more meetings to recognize. Your chart holds both: Indirect Wealth, who loves company, stands in front, and Direct Wealth, who runs a household, waits in the back. In a restaurant you can't tell them apart. Go grocery shopping together, and see who remembers there's still milk. If you've been a couple for years, hand over the budget for a month. You may discover a side you didn't know.",
      ],
      advice: ["wait"],
    },
    none: {
      weak: {
        text: [
          "喜欢你的人多半不明说，你往往是最后一个知道的。代表伴侣的字叫财星，在你的盘里没有露面；别的字倒都在给你派活，忙到晚上，谁对你好，你已经看不出来了。人家送你回家，说是顺路，其实住在城那头，你道了声谢，在车上睡着了。在一起久了，又容易把对方的好当成顺手。有人替你做了什么，别说“不用麻烦”，说“有你真好”。",
          "The people who like you don't make a show of it, and you're usually the last to know. The wealth signs, which stand for a partner, are out of sight in your chart, and plenty of others keep you busy. By evening you're too tired to notice who's being nice to you. Somebody drives you home because it's “on the way,” and it turns out that they live across town. You slept in the car. After years together, you take it for habit. Instead of “You didn't have to,” say, “I'm so glad you did.”",
        ],
        advice: ["speak"],
      },
      balanced: {
        text: [
          "跟你走到一起的，多半是慢慢处熟的人，说不出是哪一天开始的。财星代表伴侣，它没有露在你的盘里；你的力气又正好够用，没有哪一头催你。先是多买一杯豆浆，后来多配一把钥匙。只是没说过的事，各人想的不一样：一个在看房子，一个在看外地的工作。挑个晚上问一句：“咱们俩算什么？”在一起多年还没有纪念日的，也挑一天，补上。",
          "The people you end up with tend to arrive so gradually that neither of you could name the day. The wealth signs, which stand for a partner, aren't on view in your chart, and with your strength about even, nothing pushes you. First there's a second cup of coffee, and then there's a second key. But what nobody has said, each of you imagines differently: one's looking at apartments, the other at a job in Denver. Pick an evening and ask, “What are we?” If you've been together forever without an anniversary, pick a day for that, too.",
        ],
        advice: ["speak"],
      },
      strong: {
        text: [
          "追得上你的，多半是不怕碰钉子的人。代表伴侣的财星，在你的盘里没有露面；你的盘又强，一个人也过得有滋有味，看不出在等谁。人家约了三回，到第三回你才明白，这不是顺便吃个饭。脸皮薄的，头一回就退回去了，里面也许有你会喜欢的。跟谁聊得高兴，走以前就由你约下一回。在一起多年的，这个周末也换你来约。",
          "It takes somebody persistent to get through to you. The wealth signs, which stand for a partner, keep out of sight in your chart, and the chart is strong: you do well on your own, and you don't seem to be waiting for anyone. They ask you out three times, and the third time you realize that it isn't just lunch. The shy ones gave up after the first, and you might have liked one of them. When you've enjoyed talking to somebody, suggest the next time yourself. And after years together, it's your turn to ask for a date.",
        ],
        advice: ["speak"],
      },
    },
  },
};

/** What one is like in love, by the day branch, the seat of the partner. */
export const manners: Record<TenGod, Passage & Summary & Practice> = {
  比肩: {
    summary: [
      "你给足了自由；对方难受的时候，再往前走一步。",
      "You leave people plenty of room. On their bad days, come a step closer.",
    ],
    text: [
      "再亲近，你也要留着自己的那一份：自己的朋友，自己的杯子，自己的周六上午。日支在盘里是伴侣的位子，你的{branch}里坐着比肩，一个跟你一样的人，所以你找的是搭档。你不翻手机，不问去了哪儿，觉得这就是信任。对方病了、委屈了，盼着有人来管一管，你却在等人家自己好起来。",
      "However close you are, you keep something of your own: your friends, your mug, your Saturday mornings. The lower character of your birthday is a partner's place, and yours is Peer, somebody just like you, so what you want is a teammate. You don't read their messages or ask where they've been, and you call that trust. On a day when they're sick or sad, it can look as if you hadn't noticed.",
    ],
    practice: [
      "今天问亲近的人一句：“要不要我过来？”",
      "Ask somebody close to you today, “Should I come over?”",
    ],
    advice: ["ask"],
  },
  劫财: {
    summary: [
      "你样样肯分，只有关注不肯分。想要，就直接要。",
      "You'll share anything except attention. When you want some, ask for it.",
    ],
    text: [
      "你给得大方，也希望自己排在头一个。伴侣坐的位子叫日支，你的日支由劫财当家，它跟人有福同享，也爱跟人比。好吃的留一半，好消息先告诉对方，转过头你又在数：今天跟朋友聊了一个钟头，跟我聊了十分钟。没人要跟你争，你先输了一场。",
      "You give with both hands, and you'd like to come first. The lower character of your birthday is a partner's place, and it belongs to Rob Wealth, who shares everything and compares everything. You save them half of your dessert, and they're the first to hear your good news. Then you count: an hour on the phone with a friend, ten minutes with you. Nobody was competing, and you've already lost.",
    ],
    practice: [
      "想有人陪，就说出钟点：“今晚八点到九点归我，行吗？”",
      "When you'd like some company, ask for it by the hour: “Can I have you from eight to nine?”",
    ],
    advice: ["speak"],
  },
  食神: {
    summary: [
      "跟你过日子很舒服；要紧的话，也得有人开头。",
      "Life with you is comfortable. Somebody still has to bring up the hard things.",
    ],
    text: [
      "你让喜欢的人吃好睡好，难谈的话却总往后放。盘里有个位子留给伴侣，叫日支，你那儿管事的是食神：好胃口，好脾气，见不得人饿着。人家爱吃什么你都记得，再难熬的一天，也能让你讲成笑话。碰到真要谈的事，你就起身去切瓜。瓜吃完了，事还在桌上。",
      "You keep people well fed and comfortable, and you put off the difficult talks. The seat of a partner, the lower character of your birthday, is held by Eating God, who has a good appetite and a good temper and sends nobody away hungry. You remember how they like their eggs, and you can turn a miserable day into a funny story. When something serious needs to be discussed, you get up and slice a melon. Then the melon's gone, and the subject is still on the table.",
    ],
    practice: [
      "下回一起吃饭，提一件你一直没提的小事，三句话说完。",
      "At your next meal with somebody close, bring up one small thing you've been avoiding. Three sentences will do.",
    ],
    advice: ["speak"],
  },
  伤官: {
    summary: [
      "外人得到你的客气，最亲的人得到你的实话。耐心也给家里留一点。",
      "Strangers get your good manners, and the one you love gets your honest opinion. Save some patience for home.",
    ],
    text: [
      "越亲的人，你说话越直。日支是留给伴侣的位子，你的是{branch}，里面当家的叫伤官：眼尖，嘴快，有趣，也挑剔。喜欢一个人，你会逗人家笑，替人家出主意，顺手把衣领翻好。你觉得这是上心，对方听见的，常常只是哪里又不对了。",
      "The closer somebody is, the more honestly you speak. The lower character of your birthday is the seat of a partner, and the sign in charge there is Hurting Officer: sharp-eyed, quick, funny, and hard to please. When you like somebody, you make them laugh, solve their problems and straighten their collar. To you that's affection. What they hear is one more thing that's wrong with them.",
    ],
    practice: [
      "想挑毛病的时候，先喝一口水，再把它改成一个请求。",
      "When you're about to find fault, take a sip of water, and then turn it into a request.",
    ],
    advice: ["speak"],
  },
  偏财: {
    summary: [
      "你给得出惊喜，也试试给一个平常的晚上。",
      "You're good at surprises. Try being good at a Tuesday.",
    ],
    text: [
      "你最会过节，平常的日子容易走神。日支讲的是你和伴侣，你的{branch}里，说了算的叫偏财：爱新鲜，出手大方，总想着下一件好玩的。生日有惊喜，旅行说走就走，朋友都羡慕。到了星期二晚上，桌上是剩菜，你的心已经在下个月了。对方盼的，也许就是这个星期二。",
      "You're wonderful on birthdays and a little absent on Tuesdays. The lower character of your birthday is the place for a partner, and yours is Indirect Wealth: generous, curious, always on the way to something new. You plan the surprise and book the trip, and your friends wish somebody would do that for them. Then comes an ordinary evening with leftovers, and your mind's already in next month. That may be the evening the other one was looking forward to.",
    ],
    practice: [
      "这星期挑一个晚上，陪人把剩菜吃完，不提下一个计划。",
      "One evening this week, eat leftovers with somebody, and don't mention any plans.",
    ],
    advice: ["rest"],
  },
  正财: {
    summary: [
      "你样样替人想到了，只漏了一句“我喜欢你”。",
      "You think of everything, except saying that you care.",
    ],
    text: [
      "你爱一个人，就把人家的日子安排妥当。你的日支，也就是伴侣的位子，归正财管，它只信实在的：轮胎换了，牙医约了，降温前一天，厚衣服已经挂在门口。你的“我爱你”，听起来像一张待办清单。对方伸手想要个拥抱，你递过去一把伞。",
      "When you love somebody, you put their life in order. The lower character of your birthday is a partner's place, and yours is run by Direct Wealth, which believes in practical things: new tires, a dentist's appointment, a warm coat by the door the night before it snows. Your “I love you” tends to sound like a list of errands. They reach out for a hug, and you hand them an umbrella.",
    ],
    practice: [
      "今天替人做事以前，停一停，先说一句好听的。",
      "Before you fix something for somebody today, say something nice.",
    ],
    advice: ["speak"],
  },
  偏官: {
    summary: [
      "出了事，你最靠得住；没事的晚上，也让自己歇一歇。",
      "Nobody's better in an emergency. On a quiet evening, go off duty.",
    ],
    text: [
      "你爱谁就护着谁，没事的时候也松不下来。盘里讲伴侣的是日支，你的日支里是偏官，也叫七杀，说的是压力和胆量。谁让你的人受了委屈，你第一个站出来；半夜要去医院，钥匙已经在你手里。难的是平常日子：怎么没回消息，是出事了，还是我说错话了？你在担心，对方以为你在查岗。",
      "You love like a bodyguard, and a bodyguard never quite sits down. The lower character of your birthday is a partner's seat, and yours is held by Seven Killings, which is nerve and pressure. If anybody's unkind to your people, they'll hear from you, and when there's a trip to the hospital at midnight, you've got the keys in your hand. Peace and quiet is harder. Why haven't they answered? Did I say something wrong? You're worried, and to them it feels like an inspection.",
    ],
    practice: [
      "想发第二条“到了吗”的时候，先去泡杯茶，喝完再看手机。",
      "Before you send a second “Home yet?” make a cup of tea, and drink it.",
    ],
    advice: ["rest", "wait"],
  },
  正官: {
    summary: ["你说话算数，只有一句不算：“没关系。”", "You mean everything you say, except “It's fine.”"],
    text: [
      "你对感情认真，说出口的都算数，也盼着对方句句算数。伴侣的位子叫日支，守在你那儿的是正官：讲信用，也爱面子。纪念日你记得，说好七点，你六点五十就到。对方晚了二十分钟，你说“没关系”，脸上写的是另一句；攒到第五回，为了一双没摆好的鞋，全说出来了。",
      "You mean what you say in love, and you expect the same in return. The seat of a partner is the lower character of your birthday, and yours is kept by Direct Officer: loyal, reliable, and careful about how things look. You remember the anniversaries, and you're polite to everybody's relatives. When somebody's twenty minutes late, you say it's fine, and your face says something else. The fifth time, it all comes out over a pair of shoes in the hallway.",
    ],
    practice: [
      "今天有件小事让你不舒服，就今天说，别攒着。",
      "If some little thing bothers you today, mention it today.",
    ],
    advice: ["speak"],
  },
  偏印: {
    summary: [
      "你心里的话多，嘴上的话少。想到的，说出一半就好。",
      "You have a lot to say, and most of it stays in your head. Let half of it out.",
    ],
    text: [
      "你把人放在心里想，想得多，说得少。日支这个位子属于伴侣，你的{branch}里住着偏印，它看得深，也爱独处。人家三月里随口说的一句话，你十月还记得；可是当时，你只“嗯”了一声。两个人不说话，你觉得正好，坐在旁边的那位，正猜自己哪里得罪了你。",
      "You think about people a lot more than you talk to them. Where a partner belongs, in the lower character of your birthday, lives Indirect Resource, which thinks a lot and likes to be alone. In October you still remember what somebody said in passing in March. At the time, all you said was “Hm.” An evening of silence together is perfect for you. The person next to you is wondering what they did wrong.",
    ],
    practice: [
      "今天想起谁，就把想到的那句话发过去。",
      "When somebody crosses your mind today, tell them what you were thinking.",
    ],
    advice: ["speak"],
  },
  正印: {
    summary: [
      "你照顾人很有一套；轮到自己难受，也开口要一回。",
      "You look after everybody. Once in a while, ask to be looked after.",
    ],
    text: [
      "你疼人，疼着疼着就管上了。伴侣的位子在日支，你的{branch}里是正印，它像母亲，也像老师：药放在手边，汤在锅里，出门的人都得围好围巾。被你爱着很暖和，只是人家偶尔也想自己决定，冻着就冻着。轮到你难受，你又不说，就等着别人想起来。",
      "You take care of people until it turns into raising them. Direct Resource has the partner's place in your chart, the lower character of your birthday, and it's half mother, half teacher: the pills are on the table, the soup's on the stove, and nobody leaves without a scarf. It's warm to be loved by you. Now and then, people would like to be cold and find out for themselves. And when you're the one who needs soup, you don't say so.",
    ],
    practice: [
      "今天请人替你做一件小事，做成什么样，都说谢谢。",
      "Ask somebody to do a small thing for you today, and say thank you however it turns out.",
    ],
    advice: ["ask"],
  },
};

/** What makes it easier. */
export const reliefs: Record<KinGroup, Passage> = {
  peers: {
    text: [
      "吵起来的时候，别分输赢，分活儿。两个人都有主意，谁也不肯先低头，争到最后，碗还在池子里。谁洗碗，谁打电话，谁去跟邻居道歉，一样样分下去，气也就消了一半。再立一条规矩：先开口和好的那个，挑今晚吃什么。跟兄弟姐妹、跟合住的人，也用得上。",
      "In an argument, don't settle who's right. Settle who does what. When two people have firm opinions and neither wants to back down, it can go on all night, and the trash is still by the door. Who takes it out, who makes the call, who apologizes to the neighbors? By the time that's divided, you'll be half as angry. Then add a rule: whoever makes peace first chooses dinner. It works with a brother or a roommate, too.",
    ],
    advice: ["speak"],
  },
  output: {
    text: [
      "先说想要什么，再说哪里不对。“我想你早点回来”，比“怎么又这么晚”管用。累了的晚上不谈将来，谈谈明天早饭吃什么；吵到一半说不下去，就约好明天几点接着说。要是现在一个人，这几条先拿家里人练手，他们习惯你了。",
      "Say what you'd like before you say what's wrong. “I'd love to have you home earlier” works better than “Late again?” On tired evenings, don't discuss the future; discuss breakfast. When an argument goes in circles, agree on a time tomorrow to go on with it. If you're on your own right now, practice on your family. They're used to you.",
    ],
    advice: ["speak", "wait"],
  },
  wealth: {
    text: [
      "少替对方办一件事，多陪对方坐十分钟。你习惯拿东西和安排来表示在乎，对方最缺的，往往是空着手的你。问一句今天怎么样，听完，不用想办法。钱的事另约一个时候，周日下午就很好，别在收银台前谈。现在一个人的，把这十分钟留给打电话来的人。",
      "Do one thing less for the people you love, and sit with them ten minutes longer. You show that you care by buying, booking and arranging, and what they miss is you with empty hands. Ask how the day was, and don't solve it. Money needs a time of its own: Sunday afternoon is good, and the checkout line isn't. If you live alone, give the ten minutes to whoever calls.",
    ],
    advice: ["ask", "rest"],
  },
  officer: {
    text: [
      "不好受的时候，别说“没事”，报个数：“十分里，我今晚只有四分。”在最亲的人面前，你也像在当班，难处不肯往外拿。报数不丢脸，也不用解释，听的人就知道，今晚少问两句，多盛一碗汤。家里的规矩，每个月删一条，从谁也想不起为什么立的那条删起。",
      "On a bad evening, don't say “I'm fine.” Give a number: “I'm a four tonight.” Even with the people closest to you, you act as if you were on duty, and you'd rather not explain. A number needs no explaining. Whoever hears it knows to ask less and bring more soup. And once a month, drop one of the rules of the house, beginning with the one nobody remembers the reason for.",
    ],
    advice: ["speak", "rest"],
  },
  resource: {
    text: [
      "帮忙以前先问一句：要主意，要安静，还是要人陪？你习惯先替人想好，也常常想得对；想错的那一回，你忙了一晚上，对方只是想早点睡。反过来也一样，你想要什么，用一句明白话说出来。别让人猜，猜心思这件事，别人没你拿手。",
      "Before you help, ask what's wanted: advice, quiet, or company? You like to work out what people need without being told, and you're often right. The other times, you've spent an evening on a problem, and they only wanted to go to bed. It goes both ways. When there's something you'd like, say it in plain words. Don't leave people to guess. They aren't as good at it as you are.",
    ],
    advice: ["ask", "speak"],
  },
};
