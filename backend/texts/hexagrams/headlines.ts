import type { Pair } from "#/backend/texts/choose";
import type { Move } from "./verse";

/** The answer in one breath. */
export const headlines: Record<Move, readonly Pair[]> = {
  wait: [
    ["先等等，时候还差一点。", "Wait a little. It isn't quite time."],
    ["不用急，答案还在路上。", "No rush. The answer's on its way."],
    ["这几天只看，不动。", "Watch for a few days, and leave it alone."],
  ],
  go: [
    ["可以动了，先迈小的一步。", "You can move. Start with a small step."],
    ["去做吧，别再等更好的日子。", "Go ahead. Don't wait for a better day."],
    ["方向没错，往前走。", "The direction is right. Keep walking."],
  ],
  hold: [
    ["照现在这样，守住就好。", "Keep it as it is, and hold steady."],
    ["先不换，慢慢做下去。", "Don't switch yet. Carry on, slowly."],
    ["你手上的是对的，别松。", "What you have is right. Hold on to it."],
  ],
  back: [
    ["退一步，路反而宽。", "One step back, and the road gets wider."],
    ["有一处可以放手了。", "There's something you can let go of now."],
    ["先抽身，再打算。", "Get clear first, and plan afterward."],
  ],
  help: [
    ["找人帮一把，别一个人扛。", "Get some help. Don't carry it alone."],
    ["答案在一个你认识的人那里。", "Somebody you know has the answer."],
    ["这段路结伴走，更稳。", "You'll walk this stretch better in company."],
  ],
  care: [
    ["能走，先看清脚下。", "You can go, once you've looked where you step."],
    ["再查一遍，然后点头。", "Check once more, then say yes."],
    ["小处留神，大处就稳。", "Mind the small things, and the big one will hold."],
  ],
  mend: [
    ["先修好一处，事情就活了。", "Fix one thing, and the rest comes to life."],
    ["有个地方要改，改了就顺。", "Something needs changing. Once it's changed, things will run."],
    ["回头补上，还来得及。", "Go back and set it right. There's still time."],
  ],
  give: [
    ["让一点，得的会更多。", "Give a little, and you'll get more."],
    ["手松一松，事情自己会走。", "Loosen your grip, and it'll move by itself."],
    ["先给，再谈要。", "Give first. Ask later."],
  ],
  say: [
    ["把话说出来，就有下一步了。", "Say it out loud. That's the next step."],
    ["该开口了，说真话。", "It's time to speak, and to be honest."],
    ["说清楚，比猜来猜去省力。", "Saying it is less work than guessing."],
  ],
  stop: [
    ["到这里，先停一停。", "Stop here for now."],
    ["见好就收。", "Stop while it's good."],
    ["今天先不往前了。", "No further today."],
  ],
};
