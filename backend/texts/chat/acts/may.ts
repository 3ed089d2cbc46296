import type { ActLines } from "./act";

export const may: ActLines = {
  says: [
    ["我看行，只要明天想起来不后悔。", "I'd say yes, as long as you won't be mad at yourself tomorrow."],
    ["没什么不可以的，别人不介意就好。", "I don't see why not, if nobody minds."],
    ["可以啊，前提是没人在旁边催你。", "Fine by me, if nobody's pushing you."],
    ["能反悔的事，就试试。", "If you can still change your mind later, I'd go for it."],
    [
      "换我，我会。不过我是个程序，没有脸可丢。",
      "I would. Then again, I'm a program, and nothing embarrasses me.",
    ],
    ["要是你最好的朋友不会拦你，那就行。", "If your best friend wouldn't stop you, go ahead."],
    ["我没看出哪里不妥。", "I can't find anything wrong with it."],
    ["行，别挑半夜三点就好。", "Okay, just not at three in the morning."],
    ["我赞成。最坏能坏到哪儿去？", "I'm for it. What's the worst that could happen?"],
    [
      "你自己想，就行。光为了让别人高兴，就算了。",
      "If it's what you want, yes. If it's only to please somebody, no.",
    ],
    ["我说行。可我就是本日历，你再问一个人。", "I say yes. But I'm a calendar, so get a second opinion."],
    ["睡一觉起来还这么想，那就是行。", "If it still sounds good in the morning, then yes."],
    ["可以，临时变卦也不丢人。", "Sure. And if you chicken out, that's fine, too."],
    ["我投赞成票，拍板还是你来。", "You've got my vote. The final say is yours."],
    ["吃饱了还想，就行。饿着别做决定。", "Yes, but eat something first. Nobody should decide things hungry."],
    ["我觉得没问题。是什么让你拿不准？", "Sounds all right to me. What's making you unsure?"],
  ],
  heavy: [
    ["可以的，没有人能怪你。", "You're allowed to. Nobody should blame you for it."],
    ["我想可以，按你心里过得去的来。", "I think so, if it feels right to you."],
    ["可以。要是能叫上一个人，就别自己去面对。", "Yes. If somebody can be with you for it, even better."],
    ["我觉得可以，也不用急着今天。", "I think that's okay. It doesn't have to be today, either."],
    ["行，做到一半停下来也行。", "Yes. And you can stop halfway, if it's too much."],
    ["你是用心想过的，我信你。", "You've put a lot of thought into this. I trust you with it."],
  ],
};
