import type { FortuneStyle } from "#/contract/user";
import type { Pair } from "./choose";
import type { Tide } from "./readingTexts";

/** The last word on a day, in the voice that a person chose. */
export const voices: Record<FortuneStyle, Record<Tide, readonly Pair[]>> = {
  zen: {
    high: [
      ["花开得正好，不必数。", "The flowers are open; no need to count them."],
      ["顺水的船，也会靠岸……", "Even a boat with the current comes to shore …"],
      ["风来了，帆自己知道。", "The wind is here; the sail knows."],
      ["月亮圆的时候，抬头就够了。", "When the moon is full, looking up is enough."],
    ],
    middle: [
      ["茶凉了，再添一点热的。", "The tea has cooled; add a little hot."],
      ["门开着，进出都随你。", "The door stands open, in or out."],
      ["一步，再一步……", "One step, then another …"],
      ["云没有停，山也没有赶。", "The clouds don't stop, the mountain doesn't hurry."],
    ],
    low: [
      ["雨声里，什么都可以慢。", "In the sound of rain, everything may be slow."],
      ["灯暗一点，也看得见自己的手。", "With the lamp turned low, you still see your own hands."],
      ["今天不追，明天也在……", "Not chased today, still there tomorrow …"],
      ["雪底下，根是醒着的。", "Under the snow, roots are awake."],
    ],
  },
  warm: {
    high: [
      [
        "看你今天这么亮堂，真替你高兴；也记得歇口气。",
        "It is good to see you this bright; do stop for breath as well.",
      ],
      ["前几天不容易吧？今天让自己松快一点。", "The last days weren't easy, were they? Go lightly today."],
      ["心情好的话，分一点给想念的人。", "If you feel good, give someone you miss a share of it."],
      ["你一直在认真过日子，看得出来。", "You take care with your days, and it shows."],
    ],
    middle: [
      [
        "平平常常也会累，晚上给自己留半小时吧。",
        "Ordinary days are tiring too; keep half an hour for yourself tonight.",
      ],
      [
        "提不起劲也没关系，先做最小的那件。",
        "If you can't quite get going, that's all right; begin with the smallest thing.",
      ],
      ["你不用每件事都答得漂亮。", "You needn't have a fine answer for everything."],
      ["忙归忙，饭要好好吃。", "Busy or not, sit down to eat."],
    ],
    low: [
      [
        "今天要是有点沉，不怪你；先坐下来，喝口热的。",
        "If today feels heavy, it isn't your fault; sit down with something warm.",
      ],
      ["累了就说累，身边有人愿意听。", "If you are tired, say so; someone near you would like to know."],
      ["先对自己好一点，剩下的明天再想。", "Be kind to yourself first; the rest can wait until tomorrow."],
      ["走到这儿已经不容易，今晚早点睡吧。", "You have carried a lot to get here; go to bed early tonight."],
    ],
  },
  savage: {
    high: [
      ["状态这么好，就别拿来刷手机了。", "In such good form, and you were going to spend it scrolling?"],
      [
        "今天再说没灵感，闹钟都不信。",
        "Say you have no ideas today and not even your alarm clock believes it.",
      ],
      ["先把活干了，再发朋友圈。", "Do the work first, post about it later."],
      ["难得这么精神，那封邮件等你三天了。", "Wide awake for once? That e-mail has waited three days."],
    ],
    middle: [
      ["不好不坏，正好没有借口。", "Neither good nor bad, so no excuses either."],
      ["计划列得很漂亮，现在轮到做了。", "A beautiful list. Now comes the doing part."],
      ["再等状态来，状态都下班了。", "Wait any longer for the right mood and it will have gone home."],
      ["你不是没时间，是手机太黏手。", "It isn't time you lack; the phone is stuck to your hand."],
    ],
    low: [
      ["今天别逞强，沙发比你更懂你。", "No heroics today; the sofa knows you better than you do."],
      ["吵赢了也没有奖金。", "Win the argument and there is still no prize money."],
      ["脑子转不动就别硬转，它又不是陀螺。", "If your head won't spin, let it be; it isn't a top."],
      ["消息晚点回，地球照样转。", "Reply later; the planet turns without you."],
    ],
  },
};
