/*
 * Stores day advice set among classmates, homework, family and pocket money, as a constant that
 * other modules read. Data is reached by day key, then by best or weakest, then by position in a
 * two-entry list, and the text pair found there gives Chinese before English. Work appears here as
 * schoolwork, and money widens to belongings, such as lending things or emptying a bag. The module
 * runs no code beyond building this object once, and importers share that one object, so sorting
 * or editing a list in place would change it for the others too.
 */
import type { SidesOfDays } from "#/backend/texts/day/keys";

/**
 * The two languages share a point but are not word-for-word copies. In 正印.best[0] the phone spends
 * the night in the living room in Chinese and in the kitchen in English, so edit each sentence in
 * its own right and keep the advice tag true for both. Quoted speech inside the strings uses curly
 * quotes, as in 正官.weakest[1]; a straight double quote there would end the string early. Of the 40
 * entries 27 have a tag. 偏官 shows both cases: its two best entries have none, and both weakest
 * entries have wait, because they tell the reader to pause before answering back.
 */
export const teenSides: SidesOfDays = {
  比肩: {
    best: [
      {
        text: [
          "四样里和朋友在一起最轻松，跟最熟的那个说说今天的事。",
          "Friends are the easiest part of today. Tell the one you know best how it went.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "四样里和同学最聊得来，问问他最近在听什么歌。",
          "Friends are the best part of today. Ask one of them what they've been listening to.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "东西借给谁、哪天还，当场记下来。",
          "If you lend something, write down who has it and when it's due back.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "大家都有的，你会也想要。先想想会用几回。",
          "You may want what everybody has. Ask yourself how often you'd use it.",
        ],
        advice: ["keep"],
      },
    ],
  },
  劫财: {
    best: [
      {
        text: [
          "有个朋友好久没说话了，发一张你们俩都会笑的照片。",
          "Is there a friend you haven't talked to in a while? Send a picture that'll make you both laugh.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "今天和人处得好，有人落单，就叫上他。",
          "You get along well with people today. If somebody's on their own, ask them along.",
        ],
        advice: ["out"],
      },
    ],
    weakest: [
      {
        text: [
          "和朋友一起买东西，先定好自己最多花多少。",
          "If you go shopping with friends, decide beforehand how much you'll spend.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "东西先分清是谁的，再放进一个包里。",
          "Before it all goes into one bag, sort out what belongs to whom.",
        ],
      },
    ],
  },
  食神: {
    best: [
      {
        text: [
          "有人帮了你，就谢得具体一点：谢他哪件事。",
          "If somebody helped you, thank them, and say exactly what for.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "四样里和人说笑最轻松，讲一件自己出的糗事。",
          "Joking around is the easiest part of today. Tell them something silly you did.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "功课最容易做烦，先定好做到哪一页，到了就歇。",
          "Homework is the tiring part today, so decide which page you'll stop at, and stop there.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "功课容易拖到晚上，先写十分钟，再去玩。",
          "Homework slides toward bedtime. Do ten minutes before you have fun.",
        ],
        advice: ["begin"],
      },
    ],
  },
  伤官: {
    best: [
      {
        text: [
          "吃晚饭时手机放远一点，给家里人讲一件好笑的事。",
          "Leave your phone in another room at dinner, and tell your family something funny.",
        ],
        advice: ["in"],
      },
      {
        text: [
          "家里总有人会一样你不会的，请他教你十分钟。",
          "Somebody at home can do something you can't. Ask for a ten-minute lesson.",
        ],
        advice: ["ask"],
      },
    ],
    weakest: [
      {
        text: [
          "学不进去的时候，先把题目抄一遍，抄完再想。",
          "When nothing goes in, copy out the question by hand, and think about it afterward.",
        ],
        advice: ["begin"],
      },
      {
        text: [
          "题目容易看一半就写，先圈出问的是什么。",
          "It's easy to answer before you've read the whole question. Circle what it asks.",
        ],
      },
    ],
  },
  偏财: {
    best: [
      {
        text: [
          "借了同学的东西，今天正好还掉。",
          "If you've borrowed anything from a friend, today is a good time to return it.",
        ],
      },
      {
        text: [
          "四样里整理东西最顺，手机里的照片删掉五十张。",
          "Sorting things out goes best today. Delete fifty photos from your phone.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "身体最容易累，今晚比平时早睡半小时。",
          "Your body tires first today, so go to bed half an hour early.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "身体跟不上你的安排，书包里放一瓶水。",
          "Your body can't keep up with your plans. Keep some water in your bag.",
        ],
      },
    ],
  },
  正财: {
    best: [
      {
        text: [
          "书包或者抽屉，挑一个倒出来，只放回用得着的。",
          "Empty your bag or one drawer, and put back only what you use.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "今天心里有数，数一数零花钱，写下来。",
          "You're good with numbers today. Count your pocket money, and write it down.",
        ],
        advice: ["keep"],
      },
    ],
    weakest: [
      {
        text: [
          "别空着肚子撑，下午加一点：牛奶、鸡蛋、水果都行。",
          "Don't run on an empty stomach. Have some milk, an egg or fruit in the afternoon.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "坐着坐着就驼背了，下课站起来走走。",
          "You slump when you sit too long. Get up between classes.",
        ],
      },
    ],
  },
  偏官: {
    best: [
      {
        text: [
          "四样里学习最顺，把上次错的那几题再看一遍。",
          "Learning goes best today, so look again at what you got wrong last time.",
        ],
      },
      {
        text: [
          "四样里学习最有劲，先做最不想做的那一科。",
          "You've got energy for schoolwork today. Begin with the subject you like least.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "跟家里人容易顶起来，去倒杯水，回来再把话说完。",
          "It's easy to snap at your family. Get a glass of water, and then finish the conversation.",
        ],
        advice: ["wait"],
      },
      {
        text: ["被说一句就想顶回去，先在心里数到五。", "You want to snap back today. Count to five first."],
        advice: ["wait"],
      },
    ],
  },
  正官: {
    best: [
      {
        text: [
          "刚学的东西，趁记得清，用自己的话写三行。",
          "While the last lesson is fresh, write it down in three lines of your own.",
        ],
        advice: ["finish"],
      },
      {
        text: [
          "今天做事有条理，把这星期要交的排成一列。",
          "You're well organized today. List what's due this week.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "玩笑开过了头，别解释，说声对不起。",
          "If a joke went too far, don't explain it. Say you're sorry.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "玩笑容易听成真的，先问一句：“你是开玩笑吗？”",
          "It's easy to take a joke seriously today. Ask, “Are you kidding?”",
        ],
        advice: ["ask"],
      },
    ],
  },
  偏印: {
    best: [
      {
        text: [
          "四样里身体最好，坐久了就去跑一圈，出点汗。",
          "Your body is doing best today, so when you've sat long enough, go for a run.",
        ],
        advice: ["out"],
      },
      {
        text: [
          "四样里身体最稳，睡前拉伸五分钟。",
          "Your body's in good shape today. Stretch for five minutes before bed.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "朋友回得慢，不一定是生气，你先做自己的事。",
          "A friend who takes hours to answer isn't necessarily angry. Do something else for a while.",
        ],
        advice: ["wait"],
      },
      {
        text: ["不想聊天，就说一声“明天聊”。", "If you don't feel like chatting, say, “Talk tomorrow.”"],
        advice: ["wait"],
      },
    ],
  },
  正印: {
    best: [
      {
        text: [
          "今晚适合早睡，手机睡在客厅，你睡在床上。",
          "It's a good night for sleep. Your phone can spend it in the kitchen.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "今天吃什么都香，晚饭慢慢吃。",
          "Everything tastes good today, so take your time over dinner.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "和朋友有误会，当面问他，别在群里猜。",
          "If there's a misunderstanding with a friend, ask in person, and don't guess in the group chat.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "家里人问得多，是想知道你好不好，答一句真的就行。",
          "If your family asks a lot of questions, they want to know how you are. One real answer will do.",
        ],
        advice: ["speak"],
      },
    ],
  },
};
