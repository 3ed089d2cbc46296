/*
 * Holds what a day says to a child, written to be acted on with a grown-up or a friend near. A day
 * is found by its kin group, then by whether it goes easy or hard, and then as one of three
 * variants. The line tells how the day feels, the deed turns that into one small act, and the
 * advice tags name the kind of act, so that other texts of the same day can be kept in step with
 * it. There is one voice for all styles, and no explanation by signs.
 */
import type { YoungDays } from "#/backend/texts/day/keys";

/**
 * The type asks for exactly three variants per group and ease, so adding or dropping one fails to
 * compile. Tags follow the deed, not the line: asking to be called five minutes early is "ask",
 * one flower instead of a garden is "finish". When a deed changes, its tag must change too; two
 * entries have none. The tests bar words such as 剪, 刀 and 花钱 for children, which is why the craft
 * idea needs just paper and tape. Variants need sentences of their own, as longer ones may not
 * return within nine days.
 */
export const childDays: YoungDays = {
  peers: {
    easy: [
      {
        advice: ["out"],
        line: ["今天适合一起玩。", "Today is a good day to play together."],
        deed: [
          "想玩什么，先叫一个小朋友来，再开始。",
          "Pick a game, and ask somebody to join before you start.",
        ],
      },
      {
        advice: ["ask"],
        line: ["今天两个人做，比一个人快。", "Two are faster than one today."],
        deed: [
          "收玩具、搬小椅子，都找个人抬另一头。",
          "If you're moving a chair or picking up toys, ask somebody to take the other end.",
        ],
      },
      {
        advice: ["speak"],
        line: ["今天很容易交到朋友。", "Making friends is easy today."],
        deed: [
          "看见有人自己待着，就去问他：“一起玩吗？”",
          "If you see somebody on their own, go over and say, “Want to play?”",
        ],
      },
    ],
    hard: [
      {
        advice: ["accept"],
        line: ["今天大家都想要同一样玩具。", "Everybody wants the same toy today."],
        deed: [
          "两个人想要同一个玩具，就轮流玩，每个人玩到数完二十。",
          "If you both want the same toy, take turns, and count to twenty each time.",
        ],
      },
      {
        advice: ["speak"],
        line: ["今天大家都想说了算。", "Everybody wants to be the boss today."],
        deed: [
          "这一回玩他挑的，下一回玩你挑的，先讲好。",
          "Your friend chooses this game, and you choose the next. Agree on it before you start.",
        ],
      },
      {
        line: ["今天输了，会特别难过。", "Losing feels extra bad today."],
        deed: [
          "玩不分输赢的：搭积木、吹泡泡、捉影子。",
          "Play something that nobody has to win, like building blocks or blowing bubbles.",
        ],
      },
    ],
  },
  output: {
    easy: [
      {
        advice: ["begin"],
        line: ["今天适合画画、唱歌、编故事。", "It's a good day for drawing, singing and telling stories."],
        deed: [
          "画一张画，或者编一首歌，做好了给家里人看。",
          "Draw a picture or make up a song, and show it to somebody at home.",
        ],
      },
      {
        advice: ["begin"],
        line: ["今天你的点子特别多。", "You're full of ideas today."],
        deed: [
          "拿一张纸、一卷胶带，把你最好玩的点子做出来。",
          "Get some paper and tape, and make the funniest thing you can think of.",
        ],
      },
      {
        advice: ["speak"],
        line: ["今天你很会逗人笑。", "You're good at making people laugh today."],
        deed: ["想一个笑话，吃饭的时候讲。", "Think of a joke, and tell it at dinner."],
      },
    ],
    hard: [
      {
        advice: ["wait"],
        line: ["今天话会跑得太快。", "Words come out too fast today."],
        deed: [
          "生气的时候，先闭上嘴，数三下，再说。",
          "When you're angry, close your mouth, count to three, and then talk.",
        ],
      },
      {
        advice: ["finish"],
        line: ["今天做东西，做到一半就不想做了。", "It's hard to finish things today."],
        deed: [
          "做一样小的：画一朵花，不用画一个花园。",
          "Make something small: one flower, and not the whole garden.",
        ],
      },
      {
        advice: ["ask"],
        line: ["今天一玩起来，就停不下来。", "It's hard to stop playing today."],
        deed: [
          "玩以前，请大人到时候提前五分钟叫你，听见了，就开始收。",
          "Before you play, ask a grown-up to call you five minutes early, and start cleaning up then.",
        ],
      },
    ],
  },
  wealth: {
    easy: [
      {
        advice: ["keep"],
        line: ["今天适合看看你的宝贝。", "It's a good day to look through your treasures."],
        deed: [
          "把小石头、小卡片排成一排，挑出最喜欢的三个。",
          "Line up your stones or your cards, and pick your three favorites.",
        ],
      },
      {
        advice: ["out"],
        line: ["今天适合出去找东西。", "It's a good day for a treasure hunt."],
        deed: [
          "和大人一起走一条新的路，找到三样圆的。",
          "Take a new way with a grown-up, and find three round things.",
        ],
      },
      {
        advice: ["finish"],
        line: ["今天你是个好帮手。", "You're a big help today."],
        deed: [
          "摆碗筷，或者浇花，挑一样，从头做到完。",
          "Set the table or water the plants. Choose one job, and do all of it.",
        ],
      },
    ],
    hard: [
      {
        advice: ["wait"],
        line: ["今天看见什么都想要。", "You want everything you see today."],
        deed: [
          "看见想要的，先把它画下来，过两天看看，还想不想要。",
          "Draw the thing you want. In two days, look at the picture and see if you still want it.",
        ],
      },
      {
        advice: ["keep"],
        line: ["今天东西爱躲猫猫。", "Your things like to hide today."],
        deed: ["玩好一样，放回去，再拿下一样。", "Put one toy back before you take out the next."],
      },
      {
        advice: ["hold"],
        line: ["今天不太想把东西分给别人。", "Sharing is hard today."],
        deed: [
          "最喜欢的玩具先收好，别的拿出来一起玩。",
          "Put away the toy you love most, and bring out the others for everybody.",
        ],
      },
    ],
  },
  officer: {
    easy: [
      {
        advice: ["begin"],
        line: ["今天胆子大。", "You feel brave today."],
        deed: [
          "有一点点怕的事，牵着大人的手试一次。",
          "Is there something that scares you just a little? Hold a grown-up's hand and try it once.",
        ],
      },
      {
        advice: ["ask"],
        line: ["今天学新游戏学得快。", "You learn new games quickly today."],
        deed: [
          "学新游戏，请大人先讲怎么玩，你再讲一遍给他听。",
          "Before a new game, ask a grown-up for the rules, and then say them back.",
        ],
      },
      {
        advice: ["finish"],
        line: ["今天有好多事，你自己就能做好。", "You can do a lot by yourself today."],
        deed: [
          "穿鞋、收拾小包，做完了再叫大人来看。",
          "Put on your shoes or pack your bag, and call a grown-up when you're done.",
        ],
      },
    ],
    hard: [
      {
        advice: ["ask"],
        line: ["今天很不爱听“不可以”。", "Hearing “no” makes you mad today."],
        deed: ["听见“不可以”，就问大人：“那什么可以？”", "When you hear “no,” ask, “What can I do instead?”"],
      },
      {
        advice: ["wait"],
        line: ["今天有点怕生。", "You feel a little shy today."],
        deed: [
          "人多的地方，先站在大人旁边看，想过去了再过去。",
          "Where you don't know anybody, stay next to a grown-up and watch. Go over when you're ready.",
        ],
      },
      {
        advice: ["ask"],
        line: ["今天老觉得“我不会”。", "Some things feel too hard today."],
        deed: ["最难的那一下，请人和你一起做。", "Ask somebody to do the hardest part with you."],
      },
    ],
  },
  resource: {
    easy: [
      {
        advice: ["ask"],
        line: ["今天适合问问题。", "Today is a good day for questions."],
        deed: [
          "有什么想知道的，就去问大人，连问三个也行。",
          "Ask a grown-up anything you like, even three things in a row.",
        ],
      },
      {
        advice: ["in"],
        line: ["今天适合听故事。", "It's a good day for a story."],
        deed: [
          "挑一本书请大人念，念完了，你讲给他听。",
          "Pick a book for a grown-up to read to you, and then tell it back in your own words.",
        ],
      },
      {
        advice: ["in"],
        line: ["今天适合慢慢地玩。", "It's a good day to play slowly."],
        deed: [
          "找个舒服的角落，拼图或者看书，没有人催你。",
          "Find a cozy corner for a puzzle or a book. There's no hurry.",
        ],
      },
    ],
    hard: [
      {
        advice: ["ask"],
        line: ["今天很想黏着大人。", "You want to stay close to your grown-ups today."],
        deed: [
          "先去抱一下大人，再问他什么时候能陪你玩。",
          "Get a hug from a grown-up first, and then ask when they can play with you.",
        ],
      },
      {
        advice: ["begin"],
        line: ["今天开头有点难。", "Getting started is hard today."],
        deed: [
          "先做最小的一步，比如把袜子穿上。",
          "Do the smallest thing first, like putting on your socks.",
        ],
      },
      {
        line: ["今天听过的话，一下子就忘了。", "Words go in one ear and out the other today."],
        deed: [
          "大人说完，你跟着说一遍，再去做。",
          "When a grown-up asks you to do something, say it back before you go.",
        ],
      },
    ],
  },
};
