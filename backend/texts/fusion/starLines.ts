import type { Pair } from "#/backend/texts/choose";
import type { SunSign } from "#/contract/common";

/** What other stars say by their signs: how one likes somebody, how one goes at things, and what makes them easier. */
export const starLines: Record<"venus" | "mars" | "jupiter", Record<SunSign, readonly Pair[]>> = {
  venus: {
    Aries: [
      [
        "你喜欢谁，当天就会去问他晚上有没有空。",
        "when you like someone, you ask that same day if they're free tonight.",
      ],
      [
        "你追人追得很勇敢，被追的时候，反倒不知道手放哪儿。",
        "you're brave when you do the chasing, and when somebody chases you, you don't know where to put your hands.",
      ],
      [
        "两个人一起做件没做过的事，你的心就跳快了。",
        "trying something new side by side is what makes your heart beat faster.",
      ],
    ],
    Taurus: [
      [
        "你喜欢一个人，会先记住他爱吃什么。",
        "when you like someone, the first thing you remember is what they eat.",
      ],
      [
        "你要慢慢来，同一张桌子坐过很多次，才肯说喜欢。",
        "you take it slowly, and it takes a good many dinners before you say so.",
      ],
      [
        "牵过的手，你比听过的话记得久。",
        "you remember a hand you've held longer than anything that was said.",
      ],
    ],
    Gemini: [
      [
        "你先爱上的是聊天，有一阵没话说了，你会担心。",
        "you fall for the conversation first, and a quiet week worries you.",
      ],
      [
        "一天里遇见什么，你都想头一个告诉他。",
        "whatever happens during the day, there's one person you want to tell first.",
      ],
      ["你喜欢能接住玩笑、还能扔回来的人。", "you like people who catch a joke and throw it back."],
    ],
    Cancer: [
      ["你喜欢一个人，就想留他吃饭。", "when you like someone, you want them to stay for dinner."],
      [
        "他随口说过小时候爱吃的菜，你有一天会做出来。",
        "they once mentioned a dish from their childhood, and one day you cook it.",
      ],
      ["你要先觉得安全，才肯把心软的样子给人看。", "you have to feel safe before you show how soft you are."],
    ],
    Leo: [
      ["你喜欢一个人，会喜欢得人人都知道。", "when you like someone, everybody hears about it."],
      [
        "你舍得给，也盼着人家眼睛一亮。",
        "you give with both hands, and you hope to see their eyes light up.",
      ],
      [
        "纪念日你能过成节日，平常日子，也想听一句好听的。",
        "you can turn an anniversary into a holiday, and on ordinary days, you'd still like to hear something nice.",
      ],
    ],
    Virgo: [
      [
        "你喜欢一个人，会悄悄替他把松了的扣子缝好。",
        "when you like someone, you quietly sew on their loose button.",
      ],
      [
        "你先看见他缺什么，再想起来说喜欢他。",
        "you see what people need before you think of telling them that you like them.",
      ],
      [
        "甜话你说得少，“带上伞”就是其中一句。",
        "you don't say many sweet things, and “take an umbrella” is one of them.",
      ],
    ],
    Libra: [
      [
        "你想让两个人都舒服，让到一半，才想起自己也有想去的地方。",
        "you want it to be nice for both, and halfway through giving in, you remember where you wanted to go.",
      ],
      [
        "你在意怎么说，声音一高，你心里就退了一步。",
        "you care about the tone, and when voices rise, you take a step back inside.",
      ],
      [
        "约会那天，你会换两回衣服，再装作随手穿的。",
        "before a date, you change twice and then pretend that you grabbed the first thing.",
      ],
    ],
    Scorpio: [
      [
        "你不轻易动心，动了，就想知道他全部的故事。",
        "you don't fall easily, and when you do, you want the whole story.",
      ],
      [
        "你话不多，可是他哪天不对劲，你头一个知道。",
        "you don't say much, and you're the first to know when something's wrong.",
      ],
      [
        "半心半意的喜欢你做不来，别人这样，你也看得出来。",
        "you can't love by halves, and you can tell when somebody else is trying to.",
      ],
    ],
    Sagittarius: [
      [
        "你喜欢能说走就走的人，也喜欢他不问你几点回来。",
        "you like people who'll come along on a whim and don't ask when you'll be back.",
      ],
      [
        "你喜欢上一个人，常常是从他讲的一个远地方开始的。",
        "for you, it often begins with a faraway place that somebody talks about.",
      ],
      [
        "喜欢就说，你说得很快，说完才想起可以先铺垫两句。",
        "you say it as soon as you feel it, and remember afterward that one can lead up to it.",
      ],
    ],
    Capricorn: [
      [
        "你先看一个人说话算不算数，再看他好不好看。",
        "you look first at whether people keep their word, and then at their face.",
      ],
      [
        "你表达喜欢的办法，是把他算进明年的计划里。",
        "your way of saying it is to count somebody into next year's plans.",
      ],
      [
        "你爱得很稳，稳得对方有时要听你说一句，才放心。",
        "you love so steadily that people sometimes need to hear it said.",
      ],
    ],
    Aquarius: [
      [
        "你先和人做朋友，做着做着，才发现不止是朋友。",
        "you begin as friends, and notice at some point that it's more.",
      ],
      [
        "你喜欢有点怪的人，也需要他由着你有点怪。",
        "you like people who are a little odd, and need them to let you be odd, too.",
      ],
      [
        "各有各的晚上，你反而更想见他。",
        "with a few evenings to yourself, you look forward to somebody all the more.",
      ],
    ],
    Pisces: [
      [
        "你喜欢一个人，会连他没说出口的难过也感觉到。",
        "when you like someone, you feel even the sadness they don't mention.",
      ],
      [
        "你容易把人想得太好，留点时间，看看他平常的样子。",
        "you tend to think too well of people, so take time to see what they're like on a plain Tuesday.",
      ],
      [
        "一首歌、一场雨，都能让你想起一个人。",
        "a song or a little rain is enough to remind you of somebody.",
      ],
    ],
  },
  mars: {
    Aries: [
      ["你说干就干，鞋带常常是在路上系的。", "you start at once and tie your shoes on the way."],
      [
        "你火气来得快，吵完十分钟，已经在问大家饿不饿。",
        "you flare up fast, and ten minutes after the fight, you ask if anybody's hungry.",
      ],
      ["排队最磨你的性子，出门带本书。", "waiting in line is your hardest sport, so bring a book."],
    ],
    Taurus: [
      ["你动得慢，可是动了就不停。", "you're slow to start, and then you don't stop."],
      ["别人越催，你越要按自己的步子来。", "the more people push, the more you keep to your own pace."],
      [
        "你很少发火，真发了，大家会记得是哪一天。",
        "you rarely lose your temper, and when you do, people remember the date.",
      ],
    ],
    Gemini: [
      [
        "你一边打电话一边出门，手上还回着另一条消息。",
        "you leave the house on the phone, answering somebody else with your thumb.",
      ],
      [
        "你吵架嘴快，赢了几句，忘了在争什么。",
        "you argue fast, score a few points, and forget what it was about.",
      ],
      ["两件事一起做，你比只做一件有劲。", "two jobs at once give you more energy than one."],
    ],
    Cancer: [
      [
        "为自己你不好意思争，为家里人，你一步也不让。",
        "you don't like to fight for yourself, and for your family, you won't give an inch.",
      ],
      ["你生气了不说，关门反而比平时轻。", "when you're angry, you close the door more softly than usual."],
      ["心情好的时候，你一天能做完三天的事。", "in a good mood, you get three days' work done in one."],
    ],
    Leo: [
      ["有人看着，你能多跑一圈。", "with somebody watching, you can run one more lap."],
      [
        "你争的多半不是输赢，是面子，面子可以明天再要。",
        "you fight less to win than for your pride, and pride can wait until tomorrow.",
      ],
      [
        "带头的事你一口答应，收尾的事，找个人搭伙。",
        "you'll take the lead at once, and it helps to have a partner for the last part.",
      ],
    ],
    Virgo: [
      [
        "你先列单子再动手，单子上的字还很整齐。",
        "you make a list before you begin, in very neat handwriting.",
      ],
      [
        "你急起来就挑错，其实是想快点弄好。",
        "when you're in a hurry, you point out mistakes, because you want it done.",
      ],
      [
        "小事你做得又快又准，大事就先拆成小事。",
        "small jobs you do fast and well, so cut the big ones into small ones.",
      ],
    ],
    Libra: [
      [
        "动手之前你要听两边的意见，听完，已经过了中午。",
        "you hear both sides before you act, and by then it's past noon.",
      ],
      [
        "你不爱吵架，可是看见不公平，声音自己会变大。",
        "you don't like to argue, and when something's unfair, your voice rises on its own.",
      ],
      ["身边有个伴，你的力气会多出一倍。", "with a partner beside you, you have twice the strength."],
    ],
    Scorpio: [
      [
        "你不声张，做完了，别人才知道你开始过。",
        "you say nothing, and people learn that you'd begun when it's done.",
      ],
      [
        "你生气的时候特别安静，认识你的人会先道歉。",
        "you go very quiet when you're angry, and people who know you apologize first.",
      ],
      [
        "认准的事，你能盯上三年。",
        "once you've set your mind on something, you can keep at it for three years.",
      ],
    ],
    Sagittarius: [
      ["你先出发，路上再看地图。", "you set out first and look at the map on the way."],
      [
        "有话你当面讲，讲完就忘，对方可能还在想。",
        "you say it to people's faces and forget it, while they may still be thinking about it.",
      ],
      [
        "坐得太久你会没劲，出去走一圈，劲就回来了。",
        "sitting drains you, and one walk around the block brings you back.",
      ],
    ],
    Capricorn: [
      [
        "你把力气分成很多天用，所以走得完。",
        "you spread your strength over many days, which is why you finish.",
      ],
      ["你急的时候，话更少，手更快。", "in a hurry, you talk less and work faster."],
      [
        "难的事你不抱怨，做完了才承认有点累。",
        "you don't complain about hard work, and when it's over, you admit that it was a lot.",
      ],
    ],
    Aquarius: [
      [
        "你不爱照老办法做，绕一圈，有时绕出一条近路。",
        "you don't like the usual way, and some of your detours turn out to be shortcuts.",
      ],
      [
        "别人一说“一直都这样”，你的劲就来了。",
        "nothing gets you going like “We've always done it this way.”",
      ],
      [
        "你争起来很冷静，冷静得对方更急。",
        "you stay cool in an argument, which makes the other side hotter.",
      ],
    ],
    Pisces: [
      [
        "你的劲一阵一阵的，顺着它走，比逼着它走快。",
        "your energy comes in waves, and riding them is faster than forcing them.",
      ],
      ["你不爱正面顶，会绕过去，把事情办了。", "you don't like to clash, so you go around and get it done."],
      ["放着音乐，你做什么都快一点。", "with music on, you do everything a little faster."],
    ],
  },
  jupiter: {
    Aries: [
      [
        "你一碰新东西就高兴，难的那课，也换个新开头试试。",
        "you're happy whenever something's new, so give the hard lesson a new beginning.",
      ],
      ["有人跟你比一比，你学得最快。", "you learn fastest with somebody to race."],
      ["你敢头一个试，试错了也笑得出来。", "you dare to go first, and can laugh when it goes wrong."],
    ],
    Taurus: [
      [
        "一顿好饭，一把舒服的椅子，你就肯把难题再看一遍。",
        "a good meal and a good chair, and you'll take another look at the hard part.",
      ],
      ["你不赶，所以学到手的都留得住。", "you don't rush, so what you learn stays learned."],
      ["手边有样摸得着的东西，你就有耐心。", "you're patient as long as there's something to touch."],
    ],
    Gemini: [
      ["和人聊着聊着，难题就松了。", "hard questions loosen while you talk about them."],
      ["同时学两样，你反而不容易腻。", "learning two things at once keeps you from getting bored."],
      [
        "你爱问，问着问着，就有人愿意教你。",
        "you like to ask, and sooner or later, somebody likes to explain.",
      ],
    ],
    Cancer: [
      [
        "家里有人等着听你讲，你就学得下去。",
        "you can keep at it if somebody at home is waiting to hear about it.",
      ],
      [
        "照顾别人的时候，你会忘了自己也在害怕。",
        "looking after somebody makes you forget that you were scared, too.",
      ],
      ["在熟悉的桌子前面，你的胆子最大。", "you're at your bravest at a familiar table."],
    ],
    Leo: [
      [
        "有人鼓掌，你能再来一遍，没人的时候，就自己鼓。",
        "applause gets you to do it again, and when nobody's there, clap for yourself.",
      ],
      [
        "把难的事演给人看，你就不怕了。",
        "show people the hard thing as if it were a performance, and you aren't afraid of it anymore.",
      ],
      [
        "你高兴的时候最大方，教着教着，自己也会了。",
        "you're generous when you're happy, and by teaching others, you learn it yourself.",
      ],
    ],
    Virgo: [
      [
        "做好一件小事，你就有了做下一件的劲头。",
        "one small thing done well gives you the strength for the next.",
      ],
      ["帮上了忙，你比受了表扬还高兴。", "being useful makes you happier than being praised."],
      [
        "你喜欢看见进步，哪怕只是错字少了两个。",
        "you love to see progress, even if it's only two typos fewer.",
      ],
    ],
    Libra: [
      ["找个伴一起学，你就不会半路停下。", "with a companion, you don't stop halfway."],
      ["屋子收拾得好看，你就坐得住。", "in a pretty room, you can sit still."],
      [
        "听过两边的说法，你常想得出第三个办法。",
        "once you've heard both sides, you tend to think of a third way.",
      ],
    ],
    Scorpio: [
      ["越是没人说得清的事，你越有兴趣。", "the less anybody can explain it, the more you want to know."],
      [
        "熬过一回难的，你的底气就多一层。",
        "every hard stretch you get through leaves you a little surer of yourself.",
      ],
      [
        "有一个能说真话的朋友，你就走得远。",
        "with one friend to whom you can tell the truth, you go a long way.",
      ],
    ],
    Sagittarius: [
      [
        "换个地方，你就想得通，难题可以带着出门。",
        "a change of place clears your head, so take the hard question along.",
      ],
      [
        "你相信事情会好，这份相信，旁边的人也沾得到。",
        "you believe that it'll work out, and it rubs off on whoever's next to you.",
      ],
      [
        "读一本讲远方的书，眼前的事就小了一点。",
        "a book about somewhere far away makes the trouble at hand a little smaller.",
      ],
    ],
    Capricorn: [
      [
        "看见台阶你就知道怎么走，难的事，先画成台阶。",
        "you know what to do with stairs, so draw the hard thing as a flight of them.",
      ],
      ["年纪越大，你越放得开。", "you get more lighthearted with every year."],
      [
        "一位做成过的前辈，比十本书更让你安心。",
        "one person who has done it before calms you more than ten books.",
      ],
    ],
    Aquarius: [
      ["几个想法古怪的朋友，是你最好的教室。", "a few friends with strange ideas are your best classroom."],
      ["做的事帮得上很多人，你就不觉得累。", "you don't get tired as long as it helps a lot of people."],
      ["准自己用个怪办法，你常常就过关了。", "allow yourself an odd method, and you often get through."],
    ],
    Pisces: [
      ["睡一觉，听首歌，难题自己会软下来。", "after a nap or a song, the hard part has gone soft."],
      ["你心软的地方，也是你学得最快的地方。", "you learn fastest where your heart is soft."],
      [
        "留点时间发呆，你的主意多半是那时候来的。",
        "leave some time for daydreaming, which is when most of your ideas come.",
      ],
    ],
  },
};
