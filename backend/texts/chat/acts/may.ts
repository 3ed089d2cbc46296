import type { Lines } from "#/backend/texts/chat/lines";

export const may: Lines = {
  says: [
    ["换我，多半会。", "I probably would."],
    ["行啊，完了跟我说说怎么样。", "Sure. I'd like to hear how it goes."],
    ["能反悔的事，就试试。", "If you can still change your mind later, I'd go for it."],
    ["没什么不可以的，别人不介意就好。", "I don't see why not, if nobody minds."],
    ["你偏向哪边？", "Which way are you leaning?"],
    ["可以啊，只要没人在旁边催你。", "Fine by me, if nobody's rushing you."],
    ["你觉得合适，就行。", "If it feels right to you, it's fine."],
    ["你拿不准的是哪一点？", "What's making you unsure?"],
    ["不伤着谁，就行。", "As long as nobody gets hurt, sure."],
    ["最坏的结果你也扛得住，那就行。", "If you could live with the worst that might happen, then yes."],
    ["我看行，只要明天想起来不后悔。", "I'd say yes, as long as you won't be mad at yourself tomorrow."],
    ["我投赞成票，拍板还是你来。", "You've got my vote. The final say is yours."],
    ["可以，临时变卦也不丢人。", "Okay by me. And if you chicken out, that's fine, too."],
    ["我说行。可我就是本日历，你再问一个人。", "I say yes. But I'm a calendar, so get a second opinion."],
  ],
  heavy: [
    ["我觉得可以。", "I think so, yes."],
    ["可以，先做一点点就好。", "Yes. You can start very small."],
    ["可以的，也不用急着今天。", "I think that's okay. It doesn't have to be today, either."],
    ["你觉得合适，就合适。", "If it feels right to you, I think so."],
    ["可以试试，做到一半停下来也行。", "You can try, and you can stop halfway."],
  ],
};
