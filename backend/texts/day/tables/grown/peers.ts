/*
 * Supplies the day texts for 比肩 and 劫财, the gods worded here as people of the reader's own kind
 * and as rivals or sharers. Nothing is computed: a reader goes from god to easy or hard, takes one
 * of the listed entries, then a tone, then the Chinese or English half of a pair. Headline, reason
 * and deed within a tone are written to follow one another, so they belong together and shouldn't
 * be mixed across entries. The reason is a template that needs its {sign} filled in before
 * display, while the other texts can be shown as they stand.
 */
import type { DaysOfGod } from "#/backend/texts/day/keys";

/**
 * Both halves of every "by" pair contain {sign}, and none here uses {lack}, so a new sentence
 * should keep the first and not count on the second. The three tones of an entry give the same
 * deed in different words, so a changed detail has to change in all of them: the last 劫财 entry
 * sets aside one hour in zen, warm and savage alike. Advice tags follow the deed too: "wait" and
 * "keep" sit on the entry that puts off a loan until the next day. Quotation marks inside texts
 * are curly, because a straight double quote would end the string literal.
 */
export const peersDays: Record<"比肩" | "劫财", DaysOfGod> = {
  比肩: {
    easy: [
      {
        advice: ["ask"],
        keywords: [
          ["同行", "Good Company"],
          ["并肩", "Side by Side"],
          ["投缘", "Kindred"],
        ],
        titles: [
          ["老朋友的一句话，顶得过十篇道理", "One line from an old friend beats ten lectures"],
          ["找一个懂你的人，把话说完", "Find someone who gets it, and finish the sentence"],
        ],
        note: ["约好了就去，别改期", "If you've made a date, keep it"],
        zen: {
          line: ["今天平顺，适合和同路人说话。", "An easy day for talking with people on the same road."],
          by: [
            "今天的字是{sign}，和你同类。你说半句，对方就懂。",
            "{sign} is your own element. You say half, and they understand.",
          ],
          deed: [
            "头一回做的事，去问走过的人，只问第一步。",
            "If it's new to you, ask somebody who's done it. Ask only about the first step.",
          ],
        },
        warm: {
          line: ["今天顺手，适合找同行聊聊。", "A good day to talk shop."],
          by: [
            "{sign}对你来说是和你差不多的人，说话省力，不用从头解释。",
            "Today's sign is {sign}: for you, people of your own kind, who don't need the long explanation.",
          ],
          deed: [
            "挑一件你头一回做的事，问问做过的人，第一步怎么走。",
            "Pick something you're doing for the first time, and ask somebody who's been through it how they began.",
          ],
        },
        savage: {
          line: [
            "今天顺得很，适合找同类吐槽，顺便学两招。",
            "Going nicely. Trade complaints with your own kind, and steal a trick or two.",
          ],
          by: [
            "{sign}和你是一类人，你踩过的坑他们也踩过，还记得在哪儿。",
            "{sign} means your own kind: they fell into the same holes, and remember where they are.",
          ],
          deed: [
            "第十篇攻略可以关了，找个真做过的人，问他从哪儿下手。",
            "Close the tenth tutorial. Ask somebody who's really done it where to start.",
          ],
        },
      },
      {
        advice: ["speak"],
        keywords: [
          ["本色", "True Colors"],
          ["站稳", "Firm Footing"],
          ["自在", "At Ease"],
        ],
        titles: [
          ["你原本的样子，已经够用了", "You'll do nicely, exactly as you are"],
          ["自己挑的鞋，走着不磨脚", "Shoes you chose yourself don't pinch"],
        ],
        note: ["定了，就不回头看", "Once you've decided, don't look back"],
        zen: {
          line: ["今天稳，宜定一件事。", "A steady day, good for one decision."],
          by: [
            "{sign}是你自己的五行，主意就在你这里。",
            "The day has your own element, {sign}. You already know what you want.",
          ],
          deed: [
            "一件小事，两个选择。选一个，说出口。",
            "One small matter, two choices. Take one, and say it aloud.",
          ],
        },
        warm: {
          line: ["今天心里有数，适合自己拿主意。", "You know your own mind today. Decide something."],
          by: [
            "今天的{sign}跟你是同一种五行，像多了一个自己，不用先问一圈。",
            "{sign} is your element too, so it's like having a second you in the room. You don't need to ask around first.",
          ],
          deed: [
            "挑一件拖了一周的小事，今晚以前定下来，告诉等你回话的人。",
            "Take a small question that's been open all week, settle it by tonight, and tell whoever's waiting.",
          ],
        },
        savage: {
          line: [
            "今天状态不错，适合不开会就拍板。",
            "Good form today. Decide something without forming a committee.",
          ],
          by: [
            "{sign}是你的同类，等于你这边多了一票，够了。",
            "{sign} is on your side, being the same element. That's one extra vote, and a majority.",
          ],
          deed: [
            "那件小事晾得比衣服还久，今天选一个，回人家话。",
            "That small question has been hanging longer than the laundry. Answer it, and tell whoever's waiting.",
          ],
        },
      },
    ],
    hard: [
      {
        advice: ["speak"],
        keywords: [
          ["分工", "Who Does What"],
          ["坚持", "Keeping On"],
          ["商量", "Talking It Over"],
        ],
        titles: [
          ["有两把椅子，就不用抢", "With two chairs, nobody has to fight over one"],
          ["一人一半，也要说好哪一半", "Half each is fair, once you know which half"],
        ],
        note: ["争归争，饭还是一起吃", "Argue if you must, and still have lunch together"],
        zen: {
          line: ["今天不太顺，各做各的那份较好。", "Uneven today. Let everyone do their own part."],
          by: [
            "{sign}与你同类，两个人都有主意，路就窄了。",
            "{sign} is the same element as you. Two firm opinions, and the path gets narrow.",
          ],
          deed: ["动手以前，分清哪份是你的。", "Before you begin, sort out which part is yours."],
        },
        warm: {
          line: ["今天有点费劲，先把分工说清楚。", "A bit of a struggle today. Settle who does what."],
          by: [
            "{sign}对你来说是和你一样有主见的人，谁也不太肯让。",
            "For you, {sign} means people with minds of their own, and nobody much likes giving way.",
          ],
          deed: [
            "两个人一起做的事，先说好哪一半归你。",
            "Before you do something together, agree on which half you'll take.",
          ],
        },
        savage: {
          line: [
            "今天费劲，先划清地盘，免得抢同一把椅子。",
            "Hard work today. Mark out the territory before two of you want the same chair.",
          ],
          by: [
            "{sign}派来的人跟你一样能干，也一样觉得自己对。",
            "The people {sign} sends you are just as capable as you, and just as sure of being right.",
          ],
          deed: [
            "趁还没吵，把“你做这个，我做那个”说出来。",
            "Say “you take this, I'll take that” while it's still a friendly sentence.",
          ],
        },
      },
      {
        advice: ["finish"],
        keywords: [
          ["专心", "One Thing"],
          ["坚持", "Keeping On"],
          ["步调", "Your Own Pace"],
        ],
        titles: [
          ["不必赢过谁，走稳自己的步子", "No need to win, just your own steady step"],
          ["守住一件小事，一天就有了骨架", "Keep one small habit and the day has a spine"],
        ],
        note: ["别人的快慢，跟你没关系", "How fast others go has nothing to do with you"],
        zen: {
          line: ["今天走得慢，只顾手上这一件。", "A slow day. Keep to your own piece of work."],
          by: [
            "{sign}是你的同类。看他们看久了，就忘了自己在做什么。",
            "{sign} means people like you. Watch them too long, and you lose your place.",
          ],
          deed: ["收起手机，把最小的一件做完。", "Put the phone away, and finish the smallest thing."],
        },
        warm: {
          line: ["今天进度慢，专心做完自己的一件。", "Slow going, so finish one thing of your own."],
          by: [
            "{sign}的日子，你老看见差不多的人在做什么，一比，心就乱了。",
            "{sign} stands for people at your own level. You look over at what they've done, and your work seems small.",
          ],
          deed: [
            "挑一件快完的事做完，做完以前不看别人的动态。",
            "Finish something that's nearly done, and stay off everyone's feed until it is.",
          ],
        },
        savage: {
          line: ["今天不快，少看别人晒的成绩单。", "Not a fast day. Skip other people's good news."],
          by: [
            "{sign}代表跟你差不多的人，今天个个看着都比你顺，其实只是照片拍得好。",
            "{sign} means people much like you, and they all seem to be doing better. They're only posting better.",
          ],
          deed: [
            "别人的动态不会替你干活。先把快完的那件收尾，再去点赞。",
            "Nobody's feed ever did your work. Finish the thing that's nearly done, and then hand out likes.",
          ],
        },
      },
    ],
  },
  劫财: {
    easy: [
      {
        advice: ["begin"],
        keywords: [
          ["伸手", "Reaching Out"],
          ["劲头", "Drive"],
          ["热闹", "Full House"],
        ],
        titles: [
          ["想要的那一块，要伸手才拿得到", "The piece you want is the one you reach for"],
          ["门开着，总要有人先进去", "The door's open, and somebody has to go in first"],
        ],
        note: ["报了名，就去", "If you've signed up, show up"],
        zen: {
          line: ["今天力气足，适合争一次。", "Strong today. Try for something."],
          by: [
            "{sign}是劫财，也就是来和你争的人。有他们在，你更清醒。",
            "{sign} is Rob Wealth, a rival. With one nearby, you're wide awake.",
          ],
          deed: ["有一个你想要的名额，去填表。", "There's a place you'd like to have. Fill in the form."],
        },
        warm: {
          line: ["今天有劲，适合去争取一样东西。", "Plenty of drive today. Go after something you want."],
          by: [
            "{sign}对你来说是对手，旁边有人在跑，你自己也快了。",
            "For you, {sign} means a rival, and you run faster next to one.",
          ],
          deed: [
            "挑一个要报名才有份的机会，今天就把名字填上。",
            "Pick something you have to sign up for, and put your name down today.",
          ],
        },
        savage: {
          line: ["今天火力足，适合去抢，排着队抢。", "You're in fighting form. Go and compete, politely."],
          by: [
            "{sign}给你送来一个对手，比三个闹钟都管用。",
            "{sign} sends you a rival, which works better than three alarm clocks.",
          ],
          deed: ["报名表不咬人，今天就填。", "The sign-up form doesn't bite. Fill it in today."],
        },
      },
      {
        advice: ["ask"],
        keywords: [
          ["分享", "Sharing"],
          ["合伙", "Joining In"],
          ["大方", "Open Hand"],
        ],
        titles: [
          ["两个人抬的桌子，轻一半", "A table carried by two weighs half as much"],
          ["一桌人吃饭，菜比独食香", "Food tastes better at a full table"],
        ],
        note: ["分出去的，就让他照自己的办法做", "What you've given away, let them do their way"],
        zen: {
          line: ["今天轻快，适合两个人抬一件重的。", "A light day. Carry something heavy, in pairs."],
          by: [
            "{sign}是来分的人。重的东西，分了就轻。",
            "{sign} is the one who takes a share. Give away some of the weight.",
          ],
          deed: ["一件大事，请人分一半。", "One big job. Ask somebody to take half."],
        },
        warm: {
          line: ["今天搭得上手，适合把大事分开做。", "A good day for teamwork. Share a big job."],
          by: [
            "{sign}的意思是有人和你分，今天可以分的是活。",
            "{sign} means that somebody takes a share of what's yours. Today that can be the work.",
          ],
          deed: [
            "把一件大事切成两半，问一个人愿不愿意拿走一半。",
            "Cut a big job in two, and ask who'd like the other part.",
          ],
        },
        savage: {
          line: [
            "今天挺顺，适合把活儿大方地分出去。",
            "Nice and easy. Be generous, and give some of your work away.",
          ],
          by: [
            "{sign}专爱分你的东西，那就先把最重的箱子递过去。",
            "{sign} always wants some of what you have. Start with the heaviest box.",
          ],
          deed: [
            "一个人硬扛没有奖金，找个人，把那件大事劈成两半。",
            "There's no bonus for doing it all alone. Find somebody for the other half.",
          ],
        },
      },
    ],
    hard: [
      {
        advice: ["wait", "keep"],
        keywords: [
          ["边界", "Boundaries"],
          ["守住", "Holding On"],
          ["隔夜", "Overnight"],
        ],
        titles: [
          ["借出去的东西，心里要有数", "Keep track of what you've lent out"],
          ["先把自己的那份留下，再分给大家", "Fill your own plate, then pass the dish"],
        ],
        note: ["心软的时候，先睡一觉", "When you feel soft-hearted, sleep on it"],
        zen: {
          line: ["今天不宽裕，先把手里的守住。", "Little to spare today. Keep what you have."],
          by: [
            "{sign}来分东西。给出去以前，先看看还剩多少。",
            "{sign} comes for a share. Before you give, look at what's left.",
          ],
          deed: ["谁来借，都等一夜再答。", "Whoever asks for a loan, let a night go by before you answer."],
        },
        warm: {
          line: ["今天容易吃亏，晚一天再答应。", "You could come up short today, so sleep on every promise."],
          by: [
            "{sign}对你来说是劫财，有人来分你的钱和时间，你又不好意思推。",
            "{sign} is your Rob Wealth: people want some of your money or your time, and it's hard to say no.",
          ],
          deed: [
            "有人来借钱，或者要占你一个下午，就说“明天回你”。",
            "If somebody wants a loan, or your whole afternoon, say you'll let them know tomorrow.",
          ],
        },
        savage: {
          line: [
            "今天要防着点，先把“没问题”三个字锁起来。",
            "Guard your pockets today. Lock up the words “no problem.”",
          ],
          by: [
            "{sign}是劫财，听名字就知道，它不是来送礼的。",
            "{sign} is your Rob Wealth. With a name like that, it isn't bringing presents.",
          ],
          deed: [
            "借钱、借车、借人，统一回复：“明天说。”",
            "Your money, your car, your Saturday: whatever they'd like to borrow, the answer is “ask me tomorrow.”",
          ],
        },
      },
      {
        keywords: [
          ["留白", "Room to Spare"],
          ["关门", "Door Closed"],
          ["边界", "Boundaries"],
        ],
        titles: [
          ["帮完别人，也轮到自己了", "After everyone else's turn comes yours"],
          ["先问清几点散场，再答应去", "Ask when it ends before you say you'll come"],
        ],
        note: ["有些消息，过一小时自己就解决了", "Some messages answer themselves within an hour"],
        zen: {
          line: ["今天散，关一会儿门。", "Scattered today. Close the door for a while."],
          by: [
            "今天的字是{sign}，人人取走你一点时间。",
            "On a day of {sign}, everyone takes a little of your time.",
          ],
          deed: ["留一个钟头，谁也不给。", "Keep one hour, and give it to nobody."],
        },
        warm: {
          line: ["今天零碎，给自己留一小时。", "A day in pieces. Save one hour for yourself."],
          by: [
            "{sign}是来和你分时间的人，这个问一句，那个叫一声，一天就没了。",
            "{sign} stands for people who take a share of your day: a question here, a favor there, and it's evening.",
          ],
          deed: [
            "手机静音一小时，只做你自己的那件事。",
            "Silence your phone for an hour, and do something that's only yours.",
          ],
        },
        savage: {
          line: ["今天不得清静，适合假装信号不好。", "No peace today. A good day for bad reception."],
          by: [
            "{sign}爱分东西，今天分的是你的时间，一人一口，像超市试吃。",
            "{sign} likes to share, and today it's sharing your time, like cheese on toothpicks.",
          ],
          deed: [
            "开一小时飞行模式，做自己的事，机票都省了。",
            "Switch to airplane mode for an hour, and do your own work. No ticket needed.",
          ],
        },
      },
    ],
  },
};
