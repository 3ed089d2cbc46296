/*
 * Holds short bilingual tips for a small child's day, as plain data with no logic of its own. A
 * lookup goes by the day's god first, then by the side of life that is strongest or weakest that
 * day, and ends at two alternative tips. Each tip carries its wording as a pair, Chinese first and
 * English second, and may carry an advice tag naming what the wording asks for. The sentences are
 * finished text without slots in braces, so they can be shown as they stand. The import is
 * type-only and leaves nothing behind at run time.
 */
import type { SidesOfDays } from "#/backend/texts/day/keys";

/**
 * Neighboring gods share their themes, and the themes form a ring of five: friends, affection,
 * belongings, learning, the body. Friends are best under 比肩 and 劫财 and weakest under 偏印 and 正印;
 * learning is best under 偏官 and 正官 and weakest under 食神 and 伤官. A tip moved to another key or side
 * breaks this, since some state how the day goes: “Your body feels good today” under 偏印 would
 * contradict the tired body under 偏财. Keep the tag in step with both languages when rewording:
 * going to bed early carries "rest", while slowing down downhill leaves the field out instead of
 * giving an empty list.
 */
export const childSides: SidesOfDays = {
  比肩: {
    best: [
      {
        text: [
          "今天和小朋友在一起最开心，走的时候说一声：“下次还一起玩。”",
          "Your friends are the best part of today. When you leave, say, “Let's play again soon.”",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "今天和小朋友玩得好，教他一个你会的游戏。",
          "You play well with others today. Teach a friend a game you know.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "带出门的玩具，出去时数一遍，回来再数一遍。",
          "If you take toys along, count them when you leave and again when you come home.",
        ],
        advice: ["keep"],
      },
      {
        text: [
          "大家的玩具放在一起，容易拿错。回家以前，看看是不是你的。",
          "When toys get mixed up, it's easy to take the wrong one. Before you go home, check that it's yours.",
        ],
        advice: ["keep"],
      },
    ],
  },
  劫财: {
    best: [
      {
        text: ["画一张小画，送给你最喜欢的小朋友。", "Draw a little picture for the friend you like best."],
        advice: ["out"],
      },
      {
        text: ["给家里人倒一杯水，端着慢慢走。", "Bring somebody at home a glass of water, and walk slowly."],
      },
    ],
    weakest: [
      {
        text: ["想跟别人换玩具，先问问大人。", "Before you trade toys with somebody, ask a grown-up."],
        advice: ["ask"],
      },
      {
        text: [
          "别人有的，你不一定也要有。先玩玩家里那一个。",
          "You don't need everything your friends have. Play with what's at home first.",
        ],
      },
    ],
  },
  食神: {
    best: [
      {
        text: ["睡觉以前，去抱抱家里每一个人。", "Before bed, give everybody at home a hug."],
        advice: ["in"],
      },
      {
        text: ["跟你最好的朋友说说，你喜欢他哪一点。", "Tell your best friend what you like about them."],
        advice: ["speak"],
      },
    ],
    weakest: [
      {
        text: [
          "学东西学累了，就站起来跳十下，再坐回去。",
          "When learning makes you tired, stand up, jump ten times, and sit down again.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "学新东西的时候，先看一遍，再动手。",
          "When you learn something new, watch first, and then try.",
        ],
      },
    ],
  },
  伤官: {
    best: [
      {
        text: [
          "有人对你好，就说“谢谢你”，再说是哪一件事。",
          "If somebody is nice to you, say thank you, and say what for.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "想谁了，就请大人帮你打个电话。",
          "If you miss somebody, ask a grown-up to help you call them.",
        ],
        advice: ["ask"],
      },
    ],
    weakest: [
      {
        text: [
          "有个地方老是做错，就先放着，吃完点心再来。",
          "If the same thing keeps going wrong, leave it, and come back after a snack.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "一下子学不会，没关系，说一声“再来一次”。",
          "If you can't do it right away, that's fine. Say, “One more time!”",
        ],
      },
    ],
  },
  偏财: {
    best: [
      { text: ["借来的书和玩具，今天还回去。", "If you've borrowed a book or a toy, take it back today."] },
      {
        text: [
          "找一本看过的书，看看有没有上次没看见的东西。",
          "Take a book you know, and look for something you never noticed.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "身体容易累，晚上早一点躺下。哪里疼，马上告诉大人。",
          "Your body gets tired quickly, so go to bed a little early. If anything hurts, tell a grown-up right away.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "跑太快会摔跤，下坡的时候走慢点。",
          "Running too fast makes you fall. Slow down when it goes downhill.",
        ],
      },
    ],
  },
  正财: {
    best: [
      {
        text: [
          "把画笔的盖子一个个盖好，下次还能画。",
          "Put the caps back on your markers, so they'll work next time.",
        ],
        advice: ["keep"],
      },
      { text: ["今天自己铺好小床，再把椅子推回去。", "Make your own bed today, and push in your chair."] },
    ],
    weakest: [
      {
        text: [
          "玩得满头是汗，就坐下来喝水。衣服湿了，换一件。",
          "When you get hot from playing, sit down and drink some water. If your shirt is wet, change it.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "忙着玩，会忘了上厕所。别等到很急才跑。",
          "When you're busy playing, you forget the bathroom. Go before you have to run.",
        ],
      },
    ],
  },
  偏官: {
    best: [
      {
        text: [
          "学东西比别的都顺，先学一小会儿，再去玩。",
          "Learning goes better than anything else today, so practice for a little while before you play.",
        ],
        advice: ["begin"],
      },
      {
        text: [
          "今天学动作学得快，有一个不会的，就请人慢慢做一遍。",
          "You're quick to learn new moves today. If there's one you can't do yet, ask to see it slowly.",
        ],
        advice: ["ask"],
      },
    ],
    weakest: [
      {
        text: [
          "不小心弄哭了别人，先说“对不起”，再问他想要什么。",
          "If you made somebody cry by accident, say sorry first, and then ask what would help.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "有人说话很大声，你就站到大人旁边去。",
          "If somebody talks too loudly, go and stand next to a grown-up.",
        ],
      },
    ],
  },
  正官: {
    best: [
      {
        text: [
          "今天学会了什么？睡觉前讲一样给大人听。",
          "What did you learn today? Tell a grown-up one thing before bed.",
        ],
        advice: ["speak"],
      },
      {
        text: [
          "数一数你会唱几首歌，挑一首唱完。",
          "How many songs do you know? Pick one, and sing all of it.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "你不高兴，别人不一定看得出来，要说给他听。",
          "Other people can't always see that you're sad. You can tell them.",
        ],
        advice: ["speak"],
      },
      { text: ["不想抱抱的时候，可以挥挥手。", "If you don't feel like a hug, you can wave."] },
    ],
  },
  偏印: {
    best: [
      {
        text: [
          "身体很舒服，晚上按时躺下，会睡得像小熊一样香。",
          "Your body feels good today. Go to bed on time, and sleep like a bear.",
        ],
        advice: ["rest"],
      },
      {
        text: [
          "今天身体很有劲，伸个大懒腰，看看能摸到哪里。",
          "You're full of energy today. Stretch as far as you can, and see what you can touch.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "小朋友不想玩，你就先自己玩，过一会儿再去问。",
          "If your friend doesn't want to play, play by yourself for a bit, and ask again later.",
        ],
        advice: ["wait"],
      },
      {
        text: [
          "想一个人玩，就说：“我想自己玩一会儿。”",
          "If you want to play alone, say, “I'd like to be by myself for a bit.”",
        ],
        advice: ["speak"],
      },
    ],
  },
  正印: {
    best: [
      {
        text: [
          "今天饭吃得香，有没吃过的菜，就尝一小口。",
          "Food tastes good today, so take one bite of something new.",
        ],
        advice: ["begin"],
      },
      {
        text: [
          "今天洗澡很舒服，多玩一会儿泡泡。",
          "A bath feels extra nice today. Play with the bubbles a little longer.",
        ],
      },
    ],
    weakest: [
      {
        text: [
          "和小朋友吵起来了，先去喝口水，再回来接着玩。",
          "If you and a friend start to quarrel, get a drink of water first, and then go on playing.",
        ],
        advice: ["wait"],
      },
      {
        text: [
          "大人在忙，就先画一张画，等他忙完。",
          "If the grown-ups are busy, draw a picture until they have time.",
        ],
        advice: ["wait"],
      },
    ],
  },
};
