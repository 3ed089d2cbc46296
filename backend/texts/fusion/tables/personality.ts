/*
 * Holds the bilingual wording for one theme, whether a person is quick or steady, as plain data
 * with no logic. Two independent readings feed it: `east` gives each of the ten stems a mark and a
 * sentence, and `west` does the same for the twelve Sun signs. The two marks, East first, form the
 * key into `joined`, where the longer text for that combination sits. So 甲 (quick) with Taurus
 * (steady) leads to "quick+steady", while 乙 (steady) with Aries (quick) leads to "steady+quick", a
 * different entry with different advice. Both imports are type-only, so they vanish at runtime.
 */
import type { Theme } from "#/backend/texts/fusion/theme";
import type { Stem } from "#/lore/ganzhi";

/**
 * Each text pair is Chinese first, English second, and both must carry the same message. Key order
 * in `joined` matters: "quick+steady" opens with "The East says quick, the West says steady", so
 * swapping the halves would contradict the sentences above it. Changing one `mark` still
 * type-checks but moves that stem or sign to other `joined` entries, so its own sentence must be
 * reworded to fit. `advice` names the suggestion its text makes, as "finish" goes with "finish one
 * before you add another"; edit them together. It is left out in places, such as the
 * "steady+steady" `cost`. `old` carries `people`, plus its own `opening` only under
 * "steady+steady".
 */
export const personality: Theme<Stem, "quick" | "steady"> = {
  title: ["快还是稳", "Quick or steady"],
  question: ["你是快，还是稳？", "Are you quick or steady?"],
  childsQuestion: ["你是说动就动，还是慢慢来？", "Do you jump right in, or take your time?"],
  subject: ["性子快慢", "your pace"],
  east: {
    甲: {
      mark: "quick",
      text: [
        "东方叫你甲木：一棵大树，认准了哪边是上，就往上长。",
        "The East calls you Jia Wood, a tall tree that knows which way is up and asks nobody.",
      ],
    },
    乙: {
      mark: "steady",
      text: [
        "东方叫你乙木：一株藤，先找到依靠，再往高处长。",
        "The East calls you Yi Wood, a vine that finds something to hold on to before it climbs.",
      ],
    },
    丙: {
      mark: "quick",
      text: ["东方叫你丙火：像太阳，说来就来。", "The East calls you Bing Fire: like the sun, up at once."],
    },
    丁: {
      mark: "steady",
      text: [
        "东方叫你丁火：一盏灯，火不大，能亮一整夜。",
        "The East calls you Ding Fire, a lamp with a small flame that lasts all night.",
      ],
    },
    戊: {
      mark: "steady",
      text: [
        "东方叫你戊土：一座山，别人急，你站着看清楚。",
        "The East calls you Wu Earth, a mountain: others rush, and you stand and look first.",
      ],
    },
    己: {
      mark: "steady",
      text: [
        "东方叫你己土：一块田，种下去，就肯等它长。",
        "The East calls you Ji Earth, a field that gives things time to grow.",
      ],
    },
    庚: {
      mark: "quick",
      text: [
        "东方叫你庚金：一口大钟，敲一下就响。",
        "The East calls you Geng Metal, a big bell: one knock, and it answers.",
      ],
    },
    辛: {
      mark: "steady",
      text: [
        "东方叫你辛金：一件首饰，要细细打磨，急不得。",
        "The East calls you Xin Metal, a piece of jewelry, made slowly and with care.",
      ],
    },
    壬: {
      mark: "quick",
      text: [
        "东方叫你壬水：一条大河，停不住，边走边找路。",
        "The East calls you Ren Water, a big river that keeps moving and finds its way as it goes.",
      ],
    },
    癸: {
      mark: "quick",
      text: [
        "东方叫你癸水：像雨，情况一变，你跟着就变。",
        "The East calls you Gui Water: like rain, you change as soon as the weather does.",
      ],
    },
  },
  west: {
    Aries: {
      mark: "quick",
      text: [
        "西方说你的太阳在白羊座：想到就动身，路上再想细节。",
        "The West puts your Sun in Aries, which sets off first and works out the details on the way.",
      ],
    },
    Taurus: {
      mark: "steady",
      text: [
        "西方说你的太阳在金牛座：认定了才动，动了就不轻易改。",
        "The West puts your Sun in Taurus, which moves when it's sure, and then stays with it.",
      ],
    },
    Gemini: {
      mark: "quick",
      text: [
        "西方说你的太阳在双子座：什么都想试一试，一天能换三个主意。",
        "The West puts your Sun in Gemini, which wants to try everything and can change plans three times a day.",
      ],
    },
    Cancer: {
      mark: "steady",
      text: [
        "西方说你的太阳在巨蟹座：先把家安好，再出门。",
        "The West puts your Sun in Cancer, which settles in before it goes out.",
      ],
    },
    Leo: {
      mark: "quick",
      text: [
        "西方说你的太阳在狮子座：有人看着，更敢第一个上。",
        "The West puts your Sun in Leo, which likes to go first, all the more when people are watching.",
      ],
    },
    Virgo: {
      mark: "steady",
      text: [
        "西方说你的太阳在处女座：交出去以前，总要多查一遍。",
        "The West puts your Sun in Virgo, which checks everything once before letting go of it.",
      ],
    },
    Libra: {
      mark: "steady",
      text: [
        "西方说你的太阳在天秤座：两边都听完，才肯选。",
        "The West puts your Sun in Libra, which hears both sides before it chooses.",
      ],
    },
    Scorpio: {
      mark: "steady",
      text: [
        "西方说你的太阳在天蝎座：看得仔细，话不多，认准了就到底。",
        "The West puts your Sun in Scorpio, which watches quietly, makes up its mind and sees the thing through.",
      ],
    },
    Sagittarius: {
      mark: "quick",
      text: [
        "西方说你的太阳在射手座：听说有个新地方，心已经在路上了。",
        "The West puts your Sun in Sagittarius, which hears of a new place and is halfway there.",
      ],
    },
    Capricorn: {
      mark: "steady",
      text: [
        "西方说你的太阳在摩羯座：一步一步来，不抄近路。",
        "The West puts your Sun in Capricorn, which takes one step after another and no shortcuts.",
      ],
    },
    Aquarius: {
      mark: "quick",
      text: [
        "西方说你的太阳在水瓶座：老办法不顺手，马上换个新的。",
        "The West puts your Sun in Aquarius, which drops the old way as soon as it sees a better one.",
      ],
    },
    Pisces: {
      mark: "steady",
      text: [
        "西方说你的太阳在双鱼座：先看看别人高不高兴。",
        "The West puts your Sun in Pisces, which first looks to see if everyone's happy.",
      ],
    },
  },
  joined: {
    "quick+quick": {
      resonance: "amplify",
      opening: {
        text: [
          "两边说的是一件事，你快。别人还在商量，你已经做了一半，后一半却常常剩在那里。手上最多留两件，做完一件再添。",
          "They agree: you're quick. You're halfway through while others are still talking, and the second half tends to be left over. Keep two things going at most, and finish one before you add another.",
        ],
        advice: ["finish"],
      },
      people: {
        text: [
          "跟你出门不用等，吃什么、走哪条路，你一句话就定了。工作上，开头、救急、临时顶上，都合你的手。慢性子的人跟不上，也不一定会说，你只看见他话少了。动身前问他一句：“还差什么？”",
          "Going out with you is easy: where to eat and which way to walk are settled in a sentence. At work you're good at beginnings, emergencies and filling in at short notice. Slower people may fall behind without a word, and all you notice is that they've gone quiet. Before you set off, ask, “What do you still need?”",
        ],
        advice: ["ask"],
      },
      heading: ["三样要慢", "Three things to do slowly"],
      cost: {
        text: [
          "你的错多半出在最后一遍：附件忘了，日期看串了，钱转错了人。那时候你的心已经在下一件事上。要寄出、签字、付钱了，站起来走一圈，回来多看一遍。别的事，照你的速度来。",
          "Your mistakes tend to happen at the very end: the attachment is missing, the date is off by a week, the money goes to the wrong person. By then your mind is on the next thing. Before you send, sign or pay, get up, walk around the room, and look once more. Everything else can go at your speed.",
        ],
        advice: ["wait"],
      },
      old: {
        people: {
          text: [
            "去哪家吃、走哪条路，你一开口就定了，大家也乐意跟着。邻居要帮忙，你头一个应声。身边的人有的走得慢了，嘴上不一定说。约他们早一刻钟出门，谁都不用赶。",
            "You decide where to eat, and everybody's happy to follow. When a neighbor needs something, you're the first to answer. Some of the people around you have slowed down and may not say so. Set out fifteen minutes earlier, and nobody has to hurry.",
          ],
        },
      },
      teen: {
        text: [
          "两边说的是一件事，你快。题目还没念完，你已经在写了；社团刚说要办活动，你就报了名。丢分常常丢在最后一步：单位没写，第二问漏了。交卷以前留五分钟，只看两样：题目问的是什么，名字写了没有。",
          "They agree: you're quick. You're writing before the question has been read out, and you've signed up for things that others haven't heard of yet. What you lose, you lose at the end: the unit's missing, or all of part b. Keep the last five minutes of a test for two things: what did they ask, and is your name on it?",
        ],
        advice: ["finish"],
      },
      child: {
        text: [
          "东方和西方说得一样：你动得快！别人还在穿鞋，你已经到门口了。有时候画画到一半，你又去搭积木，画就忘在那里。今天挑一样没做完的，把它做完，再给家里人看。",
          "East and West say the same: you're fast! The others are still putting on their shoes, and you're at the door. Sometimes you start a picture, run off to build something, and forget the picture. Today, pick one thing you didn't finish, finish it, and show it to somebody at home.",
        ],
        advice: ["finish"],
      },
    },
    "quick+steady": {
      resonance: "tension",
      opening: {
        text: [
          "东方说快，西方说稳。所以你答应得快，过后又嫌太多。再有人开口，就说：“明早回你。”",
          "The East says quick, the West says steady. So you say yes quickly and find later that it was too much. Next time, say, “I'll tell you in the morning.”",
        ],
        advice: ["wait"],
      },
      people: {
        text: [
          "朋友有事爱找你，因为你应得爽快。挂了电话，你才想起那天已经有安排，又不好意思改口，只好两头赶。工作上也这样：会上接下来的活，回到座位才算得出要几天。接活以前看一眼日历，当着人看也行。",
          "Friends like to ask you, because you say yes so readily. After the call you remember that the day is taken, feel bad about backing out, and end up rushing from one to the other. At work you take something on in the meeting and count the days at your desk. Look at your calendar first, even while they're watching.",
        ],
        advice: ["wait"],
      },
      heading: ["答应以后", "After you've said yes"],
      cost: {
        text: [
          "勉强去做的事，你会拖，拖着又心里不安，一件事累你两回。已经后悔了，当天就说：哪一部分能做，哪一部分做不了。说得早，对方还来得及找别人。",
          "What you do against your will, you put off, and while you put it off, it bothers you, so it tires you twice. If you regret a yes, say so the same day: which part you can do, and which you can't. That early, they can still find somebody else.",
        ],
        advice: ["speak"],
      },
      old: {
        people: {
          text: [
            "有人开口，你先应下来：陪着去一趟、帮忙看几天家、凑个数。挂了电话才觉得累，又不好意思改口。日历放在电话旁边，接起来先看一眼。一天有一件，就算满了。",
            "When people ask, you say yes first: to come along, to watch the house, to fill an empty chair. Once you've hung up, you feel tired and don't like to back out. Keep your calendar by the phone and look at it as you pick up. A day with one thing in it is full.",
          ],
          advice: ["wait"],
        },
      },
      teen: {
        text: [
          "东方说快，西方说稳，所以你答应得快，过后又嫌太多。群里有人喊“周末谁来”，你头一个回；到了星期六，你只想在家待着。再有人叫你，先回一句“晚上告诉你”，看看那天还有什么，再定。",
          "The East says quick and the West says steady, so you say yes fast and find later that it was too much. Somebody asks who's free on the weekend, and you answer first. On Saturday you'd rather stay home. Next time, write, “I'll tell you tonight,” look at what else is on that day, and then decide.",
        ],
        advice: ["wait"],
      },
      child: {
        text: [
          "东方说你快，西方说你慢，两样你都有。有人叫你去玩，你马上说好，走到一半又想回家。下次先想一想：我今天累不累？想好了再说好，也来得及。",
          "The East says you're fast, the West says you're slow, and you're both. Somebody asks you to play, you say yes right away, and halfway there you want to go home. Next time, think first: am I tired today? You can still say yes after that.",
        ],
        advice: ["wait"],
      },
    },
    "steady+quick": {
      resonance: "balance",
      opening: {
        text: [
          "两样你都有：想的时候慢，动的时候快。别人看你说走就走，不知道你已经想了半个月。主意定了，当天就告诉一起过日子、一起做事的人。",
          "You have both, one after the other: you think slowly and act fast. People see you change everything in a day and don't know that you've been thinking about it for weeks. Once you've decided, tell those it concerns the same day.",
        ],
        advice: ["speak"],
      },
      people: {
        text: [
          "身边的人会说你“突然”：突然要搬，突然不去了，突然买回来一样大件。对你来说，那是想了很久的事，只是没讲出来。工作上，准备很久、上场一次的事合你，比如谈判、演讲、办活动。想到一半的时候，就说一句：“我在考虑这个。”",
          "People call you sudden: suddenly you're moving, suddenly you aren't coming, suddenly there's a new sofa. To you it's old news that you never mentioned. At work you're good at what is prepared first and then done in one go: negotiations, talks, events. While you're still making up your mind, say, “I'm thinking about this.”",
        ],
        advice: ["speak"],
      },
      heading: ["卡在中间的时候", "When you're stuck in between"],
      cost: {
        text: [
          "难的是差一点没想好的那几天：在屋里来回走，晚上也睡不沉。这时候再想，也想不出新的来。挑一小步能退回来的去试：看一次房，听一堂课，做一页样子。",
          "The hard part is the few days when you've almost decided: you pace the room and sleep badly. More thinking won't bring up anything new by then. Take one small step that can be undone: see one apartment, sit in on one class, make one page of it.",
        ],
        advice: ["begin"],
      },
      old: {
        people: {
          text: [
            "某天你忽然要出远门，或者把柜子清空了，身边的人吓一跳。其实你心里盘算了很久，没跟谁提过。下回主意才有一半，就在饭桌上说出来。他们能帮你搬，也能提醒你哪样别扔。",
            "One day you announce a long trip, or the closet's empty, and everybody's amazed. You'd been turning it over for weeks without a word. Next time, bring it up at dinner while it's still half an idea. They can help you carry, and tell you what not to throw away.",
          ],
          advice: ["speak"],
        },
      },
      teen: {
        text: [
          "两样你都有，一前一后：想的时候慢，动的时候快。要不要退出社团，你琢磨了一个月，退的那天只用了一分钟，朋友还以为出了什么事。下次想到一半，就先跟一个人说：“我在考虑这个。”他也许还能给你出个主意。",
          "You have both, one after the other: you think slowly and act fast. You spend a month wondering whether to leave the club, and then you leave in a minute, and your friends think something terrible has happened. Next time, tell one of them while you're still wondering. They may have an idea.",
        ],
        advice: ["speak"],
      },
      child: {
        text: [
          "东方说你慢，西方说你快，两样你都有。大滑梯你要看很久；滑过一次，就不想回家了。还在看的时候，先去滑小的那个。小小地试一下，就知道喜不喜欢。",
          "The East says you're slow, the West says you're fast, and you're both. You look at the big slide for a long time, and once you've been down, you don't want to go home. While you're looking, try the little one. A small try tells you if you like it.",
        ],
        advice: ["begin"],
      },
    },
    "steady+steady": {
      resonance: "amplify",
      opening: {
        text: [
          "两边说的是一件事，你慢热，稳下来以后走得远。换工作、搬家，给自己三个月再下结论。",
          "They agree: you start slowly and go far. After a move or a new job, give it three months before you decide whether it was right.",
        ],
        advice: ["wait"],
      },
      people: {
        text: [
          "新认识的人，头几次觉得你话少，熟了才知道你靠得住。工作上，要做很久、做得细的事合你：带老客户、管账、把一个项目从头跟到尾。刚坐下就要你表态，你最难受。告诉他哪天答复，这几天就归你自己。",
          "People who've just met you may find you quiet; it takes them a while to see how reliable you are. At work you're good at what takes time and care: long-standing clients, the books, a project from first day to last. Being asked for an opinion on the spot is the hard part. Say which day you'll answer, and then take your time.",
        ],
        advice: ["wait"],
      },
      heading: ["慢在哪里吃亏", "Where slow costs you"],
      cost: {
        text: [
          "好座位、便宜的票，常常在你还想的时候就没了。你也容易在不合适的地方待太久，因为挪动比忍着更累。每件要决定的事，旁边写一个日期。到了那天，手上知道多少，就凭多少定。",
          "Good seats and cheap tickets are often gone while you're still thinking. You may also stay too long where you aren't happy, because moving seems more tiring than putting up with it. Next to each thing you have to decide, write a date. On that day, decide with whatever you know by then.",
        ],
      },
      old: {
        opening: {
          text: [
            "东方和西方在这一点上一样：你要先熟悉，才能安心。搬了家，或者家里换了样子，住满三个月再说好不好。",
            "On this point East and West are one: you settle in slowly, and then you stay. After a move, or a change at home, give it a season before you say whether you like it.",
          ],
          advice: ["wait"],
        },
        people: {
          text: [
            "你的朋友多半是老朋友，常去的也是那几家店，人家知道你要什么。地方一换，你要过一阵才睡得好。出门住几天，就带上自己的枕头和杯子，头一晚会好过些。",
            "Most of your friends are probably old friends, and in the stores you go to, they know what you want. A new place costs you a few nights' sleep. When you travel, take your own pillow and your own cup; they help with the first night.",
          ],
        },
      },
      teen: {
        text: [
          "两边说的是一件事，你慢热。换了班，你要过几个星期才肯多说话，可是交上的朋友，一交就是几年。举手也一样，等你想好，题已经讲完了。课前先想好一个问题，写在本子边上，轮到你就照着念。",
          "They agree: you take your time. In a new class it's weeks before you say much, and then the friends you make last for years. It's the same with raising your hand: by the time you're sure, the lesson has moved on. Write one question in the margin before class, and when there's a pause, read it out.",
        ],
        advice: ["speak"],
      },
      child: {
        text: [
          "东方和西方说得一样：你喜欢慢慢来。到了新地方，你先站在旁边看一会儿，看明白了再去玩。这样很好，不用急。有人催你，你就说：“我先看一看。”",
          "East and West say the same: you like to take your time. In a new place you stand and watch for a while, and then you go and play. That's fine, there's no hurry. If somebody rushes you, say, “I'm just looking first.”",
        ],
        advice: ["wait"],
      },
    },
  },
};
