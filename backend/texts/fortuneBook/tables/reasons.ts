import type { Pair } from "#/backend/texts/choose";
import type { Taste } from "#/backend/texts/fortuneBook/keys";
import type { Passage } from "#/backend/texts/passage";

/** Why a month stands out: what the chart makes of its stem, then of its branch. One of each list at a time. */
export const reasons: Record<Taste, Record<Taste, readonly Pair[]>> = {
  wanted: {
    wanted: [
      [
        "{stem}是{stemElement}，{branch}是{branchElement}，两样都帮你，所以这个月省力。",
        "This month is {stemElement} and {branchElement}, and your chart can use both, which is why it's easy.",
      ],
      [
        "上面的{stemElement}、底下的{branchElement}，都是你要的，难得。",
        "{stemElement} above and {branchElement} below: it isn't often that you can use them both.",
      ],
      [
        "这个月的{stemElement}和{branchElement}都向着你。",
        "{stemElement} and {branchElement} are both on your side.",
      ],
    ],
    much: [
      [
        "{stem}是{stemElement}，帮得上你；{branch}是{branchElement}，你本来就多。",
        "The {stemElement} on top helps you, and the {branchElement} below it is more than you need.",
      ],
      [
        "{stem}的{stemElement}在上面帮你，{branch}的{branchElement}在底下添事。",
        "{stemElement} gives you a hand this month, and {branchElement} gives you something to carry.",
      ],
      [
        "这个月一半顺一半挤：{stemElement}是你要的，{branchElement}你早就够了。",
        "Half of this month suits you: {stemElement} is what you need, and {branchElement} is what you have.",
      ],
    ],
    load: [
      [
        "{stem}是{stemElement}，帮得上你；{branch}是{branchElement}，和你的盘不大合。",
        "The {stemElement} on top helps you, and the {branchElement} below it doesn't agree with your chart.",
      ],
      [
        "{stem}的{stemElement}帮得上你，{branch}的{branchElement}合不来，绕着点走。",
        "{stemElement} helps you, and {branchElement} is best left alone.",
      ],
      [
        "靠着{stemElement}走，{branchElement}少碰。",
        "Keep to the {stemElement}, and stay clear of the {branchElement}.",
      ],
    ],
    even: [
      [
        "{stem}是{stemElement}，正帮得上你，{branch}的{branchElement}也不碍事。",
        "{stemElement} helps you this month, and {branchElement} isn't in the way.",
      ],
      [
        "{stemElement}是你要的，{branchElement}在一边待着，这个月也好走。",
        "{stemElement} is what you need, and {branchElement} keeps to itself, so this month goes well, too.",
      ],
      ["有{stem}的{stemElement}搭手，事情推得动。", "With {stemElement} to help, things move."],
    ],
  },
  much: {
    wanted: [
      [
        "{stem}是{stemElement}，你已经够了；{branch}是{branchElement}，在底下帮你。",
        "The {stemElement} on top is more than you need, and the {branchElement} below it helps you.",
      ],
      [
        "{branch}的{branchElement}在底下撑着你，只是{stem}的{stemElement}又添了一层。",
        "{branchElement} holds you up from below, while {stemElement} adds one more thing on top.",
      ],
      [
        "面上是{stemElement}，你嫌多；底子是{branchElement}，你用得上。",
        "What you see first is {stemElement}, and there's too much of it. What's underneath is {branchElement}, and you can use it.",
      ],
    ],
    much: [
      [
        "{stem}是{stemElement}，{branch}是{branchElement}，这两样你本来就多，所以这个月费力。",
        "This month is {stemElement} and {branchElement}, and you had enough of both, which is why it's hard.",
      ],
      [
        "{stemElement}加{branchElement}，两样都嫌多，走起来就重。",
        "{stemElement} plus {branchElement}, and you had enough of both, so it's hard going.",
      ],
    ],
    load: [
      [
        "{stem}是{stemElement}，你本来就多；{branch}是{branchElement}，你也用不上，所以这个月费力。",
        "You had enough {stemElement} already, and {branchElement} is hard on your chart, too, which is why this month takes so much out of you.",
      ],
    ],
    even: [
      [
        "{stem}是{stemElement}，你用不着再添，{branch}的{branchElement}又帮不上忙，要省着点力气。",
        "You had enough {stemElement} already, and {branchElement} is no help, so this month takes some effort.",
      ],
      [
        "{stem}又添一层{stemElement}，{branch}的{branchElement}站在一边看。",
        "There's one more layer of {stemElement}, and {branchElement} just stands by.",
      ],
    ],
  },
  load: {
    wanted: [
      [
        "{stem}是{stemElement}，和你合不来；{branch}是{branchElement}，在底下帮你。",
        "The {stemElement} on top gets in your way a little, and the {branchElement} below it helps you.",
      ],
      [
        "{branch}的{branchElement}帮你，{stem}的{stemElement}合不来，别和它较劲。",
        "{branchElement} helps you, and {stemElement} isn't worth a fight.",
      ],
    ],
    much: [
      [
        "{stem}是{stemElement}，你用不上；{branch}是{branchElement}，你本来就多，所以这个月费力。",
        "{stemElement} is no use to you, and you had enough {branchElement} already, which is why this month is hard.",
      ],
    ],
    load: [
      [
        "{stem}是{stemElement}，{branch}是{branchElement}，两样都和你的盘不大合，力气省着用。",
        "Neither {stemElement} nor {branchElement} agrees with your chart, so save your strength.",
      ],
    ],
    even: [
      [
        "{stem}是{stemElement}，有点碍你的事，{branch}的{branchElement}又搭不上手，力气省着用。",
        "{stemElement} is a bit of a nuisance to you, and {branchElement} is no help, so go easy.",
      ],
    ],
  },
  even: {
    wanted: [
      [
        "{stem}是{stemElement}，不帮也不碍；{branch}是{branchElement}，在底下托着你，走得稳。",
        "The {stemElement} on top does little for you, but the {branchElement} below it holds you up, so things go well.",
      ],
      [
        "{branch}的{branchElement}不声不响地帮你，{stem}的{stemElement}只是路过。",
        "{branchElement} helps you without any noise, and {stemElement} is only passing through.",
      ],
      [
        "这个月底子好：{branch}是{branchElement}，你用得上。",
        "This month is good underneath, where its {branchElement} is.",
      ],
    ],
    much: [
      [
        "{stem}是{stemElement}，帮不上忙，{branch}是{branchElement}，你早就够了，所以活不显眼，可是不少。",
        "{stemElement} is no help to you, and you had enough {branchElement}, so there's more work than anybody sees.",
      ],
      [
        "累人的是{branch}里的{branchElement}，你早就够了；{stem}的{stemElement}搭不上手。",
        "What tires you is the {branchElement}, which you have enough of, and {stemElement} can't help.",
      ],
    ],
    load: [
      [
        "{stem}是{stemElement}，不帮也不碍；{branch}是{branchElement}，和你合不来，活都在看不见的地方。",
        "{stemElement} does nothing for you, and the {branchElement} below it is hard on your chart, so the work is where nobody sees it.",
      ],
    ],
    even: [
      [
        "{stem}是{stemElement}，{branch}是{branchElement}，都帮不上你，这个月全靠自己的力气。",
        "{stemElement} and {branchElement} are no help to you, so this month runs on your own strength.",
      ],
    ],
  },
};

/** When both signs are of one element. */
export const doubleReasons: Record<Taste, readonly Pair[]> = {
  wanted: [
    [
      "{stem}和{branch}都是{stemElement}，你的盘正想要，样样省力。",
      "Both signs of this month are {stemElement}, which your chart is glad to have, so things come easily.",
    ],
    [
      "上下都是{stemElement}，你要的来了双份。",
      "{stemElement} above and {stemElement} below: a double helping of what's good for you.",
    ],
    ["{stemElement}来了两份，你正用得上。", "Twice {stemElement}, and you can use it all."],
  ],
  much: [
    [
      "{stem}和{branch}都是{stemElement}，你本来就多，所以这个月费力。",
      "Both signs of this month are {stemElement}, and you had plenty already, which is why it's hard.",
    ],
    [
      "上下都是{stemElement}，一层压一层，所以重。",
      "{stemElement} above and {stemElement} below: that's a lot of it, and you feel the weight.",
    ],
  ],
  load: [
    [
      "{stem}和{branch}都是{stemElement}，和你的盘不大合，走起来费力。",
      "Both signs of this month are {stemElement}, which doesn't suit your chart, so it's hard going.",
    ],
  ],
  even: [
    [
      "{stem}和{branch}都是{stemElement}，帮不上你，这个月全靠自己的力气。",
      "Both signs of this month are {stemElement}, which is no help to you, so you run on your own strength.",
    ],
  ],
};

/** Both signs are what the chart longs for most, in the best month of the year. */
export const bestReason: Pair = [
  "{stem}和{branch}都是{stemElement}，正是你的盘最想要的，所以这是全年最省力的一个月。",
  "Both signs of this month are {stemElement}, which your chart wants most, and that makes it the easiest month of the year.",
];

/** The month before had the same two elements. */
export const stretchReasons: Record<"good" | "hard", Pair> = {
  good: ["还是{signs}，还是帮着你，好走的路接着走。", "It's {signs} again, and the easy stretch goes on."],
  hard: ["又是{signs}，还是累人，接着省力气。", "It's {signs} again, so keep saving your strength."],
};

/** The one date that a month's advice may name. */
export const datesToName: Record<"ask" | "birthday", Passage> = {
  ask: {
    text: [
      "{date}（{pair}）最好开口，那两个字，一个是你的帮手，一个是你的贵人。",
      "The best day to ask for something is {date}: one of its signs is a helper of yours, and the other is your noble person.",
    ],
    advice: ["ask"],
  },
  birthday: {
    text: ["{date}是你的生日，那天什么也不赶。", "{date} is your birthday, so don't rush anywhere that day."],
    advice: ["rest"],
  },
};
