import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/sticks/sign";

/** What a sign's picture says to the person who looks at it. */
export const pictureLines: Record<Theme, readonly Pair[]> = {
  wait: [
    [
      "先看看{picture}。有些事有自己的时辰，催不来，也丢不掉。你惦记的那件事也可以这样放着：不丢开，也不硬拽。",
      "Look at {picture}. Some things keep their own time and can be neither hurried nor lost. What's on your mind can be left like that for now: not dropped, not dragged.",
    ],
    [
      "{picture}，说的是等的本事。等不是干坐着，是先把自己收拾停当，时候一到就能起身。",
      "Behind {picture} lies the skill of waiting. It isn't sitting idle. It's being ready to stand when the moment comes.",
    ],
    [
      "记住{picture}就够了。有些事越盯着越慢，你移开眼睛，它反而动了。",
      "If you keep one thing, keep {picture}. Some things slow down while they're watched; look away, and they start to move.",
    ],
    [
      "这支签把话藏在{picture}里：快慢不由你定，稳不稳由你定。",
      "This sign hides its advice in {picture}: the pace isn't yours to set, but your footing is.",
    ],
  ],
  begin: [
    [
      "故事里最要紧的，是{picture}。前后只差一步；你那件事也有这样一步，小到今天就能做。",
      "The whole story turns on {picture}. One step makes the difference. There's such a step in your own matter, small enough for today.",
    ],
    [
      "先看{picture}。想得再多，事情也要等人动手；办法常常是动手以后才有的。",
      "Start with {picture}. However long we think, things wait for a hand, and the method often comes after the first move.",
    ],
    [
      "把{picture}记在心里。想了十遍的事，做一遍就知道难在哪里。",
      "Carry {picture} around with you today. Ten rounds of thinking tell you less than one round of doing.",
    ],
    [
      "这支签不讲道理，只给你看{picture}。看懂了，就挑一件最小的事开个头。",
      "This sign doesn't argue. It shows you {picture} and leaves it there. Take the hint, and start the smallest thing on your list.",
    ],
  ],
  release: [
    [
      "你看{picture}。放不下的往往不是那样东西，而是当时的自己。谢谢他，然后往前走。",
      "Look at {picture}. What we can't put down is seldom the thing; it's who we were back then. Say thanks to that person, and walk on.",
    ],
    [
      "想想{picture}，再看看自己手里攥着的那件事。松开一点，手才空得出来。",
      "Think of {picture}, and then of what you're holding tight. Loosen your grip a little, and you'll have a hand free.",
    ],
    [
      "签里留了一个画面给你：{picture}。有的事到这里就很好，不用再添一笔。",
      "The sign leaves you one image: {picture}. Some things are fine where they stand and need no further stroke.",
    ],
    [
      "先看{picture}。肯停下、肯转身的人不一定输了，有时只是先看清了路。",
      "Consider {picture}. Whoever stops or turns around hasn't always lost; sometimes they saw the road sooner.",
    ],
  ],
  together: [
    [
      "想想{picture}：没有谁非得一个人撑着。今天有什么扛得吃力，先分出去一角。",
      "Think of {picture}. Nobody has to manage alone. If something is heavy today, hand over a corner of it.",
    ],
    [
      "先看{picture}。人和人之间，常常是一个小举动先走到，情分跟在后面。",
      "Look at {picture}. Between people some small gesture often arrives first, and the friendship follows.",
    ],
    [
      "记住{picture}。你以为是顺手的事，在别人那里可能会记很多年。",
      "Remember {picture}. What costs you little may be something another person keeps for years.",
    ],
    [
      "这支签想说的，是{picture}里的那点暖意。它不用等大日子，今天就能给，也能收。",
      "What this sign wants you to notice is the warmth in {picture}. It needs no occasion: you can give it today, and take it too.",
    ],
  ],
  learn: [
    [
      "先看{picture}。真本事的开头都不起眼，日子久了才发亮。",
      "Start with {picture}. Real skill begins without any shine and gets it from the days.",
    ],
    [
      "从{picture}想起，再想想自己还不会的那一样。肯承认，路就从那里开始。",
      "Begin with {picture}, and then with what you can't do yet. Once that's admitted, the road starts.",
    ],
    [
      "把{picture}当成今天的书签。翻到哪一页不要紧，要紧的是又翻开了。",
      "Use {picture} as today's bookmark. Which page you're on hardly matters; that you opened the book again does.",
    ],
    [
      "这支签给你的是{picture}。学会一样东西没有窍门，只有再来一次。",
      "What you've drawn is {picture}. There's no trick to learning anything, only one more try.",
    ],
  ],
  speak: [
    [
      "先看{picture}。一句话说得对不对，一半看内容，一半看有没有说出口。",
      "Look at {picture}. Half of getting a sentence right is what it says. The other half is saying it.",
    ],
    [
      "{picture}，背后是一句到了时候的话。你心里也有这样一句，它已经等了几天。",
      "Behind {picture} there are words whose time had come. You have some as well, and they've waited for days.",
    ],
    [
      "记住{picture}。猜来猜去最费力气，问一声，事情常常就小了。",
      "Keep {picture} in mind. Guessing is the hard way. Ask once, and the matter often shrinks.",
    ],
    [
      "这支签借{picture}提醒你：话不在多，在于对着该听的人说。",
      "With {picture} this sign reminds you that it isn't the number of words. It's saying them to the person who should hear.",
    ],
  ],
  rest: [
    [
      "先看{picture}。它什么也没催你做，这就是它的好处。",
      "Look at {picture}. Nothing here urges you on, and that's the good of it.",
    ],
    [
      "{picture}，可以在心里多放一会儿。人不是累倒才配休息，想歇的时候就可以歇。",
      "Let {picture} stay in your mind a while. You needn't collapse to deserve a rest; wanting one is enough.",
    ],
    [
      "这支签只给你一个画面：{picture}。今天少做一件事，也许正好。",
      "This sign gives you only an image: {picture}. One task fewer may be just right today.",
    ],
    [
      "把{picture}留给傍晚的自己。忙的事都有下文，这一刻没有，所以要现在看。",
      "Save {picture} for this evening. Everything busy has a sequel. A quiet moment has none, so it must be seen now.",
    ],
  ],
  hold: [
    [
      "先看{picture}。守着一样东西，外人看是慢，自己知道是真。",
      "Look at {picture}. From outside, keeping faith looks slow. From inside you know that it's real.",
    ],
    [
      "{picture}，不声不响，却比许多热闹留得久。你也有一样不想换掉的，今天多看它一眼。",
      "Think of {picture}. Quiet things outlast a great deal of noise. There's something you wouldn't trade either. Look at it once more today.",
    ],
    [
      "记住{picture}。能走到最后的，多半不是力气最大的，是每天都还在的。",
      "Remember {picture}. Those who arrive are seldom the strongest. They're the ones who were still there each day.",
    ],
    [
      "这支签把重量都放在{picture}上。问问自己：哪一件事，没人看着你也会做？",
      "All the weight of this sign rests on {picture}. Ask yourself what you would do even with nobody watching.",
    ],
  ],
};
