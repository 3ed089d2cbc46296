import type { Pair } from "#/backend/texts/choose";

/** What is true of a craft, whoever practices it; `work` stands for those that no other list fits. */
export const crafts: Record<string, readonly Pair[]> = {
  literature: [
    [
      "写字的人都知道，第一句最难，第二句是跟着第一句来的。",
      "Anyone who writes knows it: the first sentence is the hard one. The second follows the first.",
    ],
    [
      "写不下去的时候，往往是前面有一句不是真话。",
      "When a page won't go on, there's usually a sentence further up that isn't true.",
    ],
    ["删掉的字，也替留下的字出了力。", "The words you cross out have worked for the ones that stay."],
    ["故事里没有小角色，日子里也没有。", "There are no small parts in a story, nor in a week."],
  ],
  art: [
    ["画画的人先看，再看，最后才动笔。", "To paint is to look, and look again. The brush comes last."],
    ["留白不是没画完，是让别的东西能呼吸。", "An empty corner isn't unfinished. It lets the rest breathe."],
    [
      "退后三步，画才看得全。心事也一样。",
      "Step back three paces, and you see the whole picture. That goes for troubles, too.",
    ],
    ["颜色脏了，多半是手太急。", "Colors turn muddy when the hand is in a hurry."],
  ],
  music: [
    [
      "休止符也算在拍子里。你歇的时候，曲子没有停。",
      "A rest is part of the measure. The piece goes on while you're silent.",
    ],
    [
      "难的那一小节，放慢一半，弹十遍，它就不难了。",
      "Take the hard bar at half speed, ten times. Then it isn't the hard bar.",
    ],
    ["先听旁边的人，再决定自己多大声。", "Listen to the one next to you before you choose how loud to be."],
    ["走音不可怕，停下来道歉才打断曲子。", "A wrong note does no harm. Stopping to apologize does."],
  ],
  science: [
    [
      "做学问的人，最有用的一句话是“我不知道”。",
      'The most useful sentence in any science is "I don\'t know."',
    ],
    [
      "一次只改一样东西，你才知道是什么起了作用。",
      "Change one thing at a time, or you'll never know what worked.",
    ],
    [
      "结果和想的不一样，不叫失败，叫数据。",
      "When it comes out differently than you thought, that isn't failure. It's data.",
    ],
    ["先把问题问小，小到能回答。", "Make the question smaller until it can be answered."],
  ],
  philosophy: [
    ["问题问得好，答案就走了一半的路。", "Ask it well, and the answer has come half the way."],
    ["把对面的道理说得比他自己还好，再反驳。", "State the other side better than they can. Then disagree."],
    [
      "想不通的时候，先看看自己把哪个词用错了。",
      "When a thought won't come out, look for the word you've been using wrongly.",
    ],
  ],
  film: [
    ["一个镜头放太久，不是它不好，是该剪了。", "A shot that runs too long isn't bad. It needs a cut."],
    ["关系都在停顿里，不在台词里。", "What's between two people is in the pauses, not in the lines."],
    ["拍坏了就再来一条，没有人记得第一条。", "If a take goes wrong, do another. Nobody remembers take one."],
  ],
  entertainment: [
    [
      "上台前腿都抖，上去了，腿就忘了。",
      "Everybody's knees shake before they go on. Once you're out there, the knees forget.",
    ],
    ["台下练的是慢，台上才快得起来。", "You practice slowly so that you can be quick in front of people."],
  ],
  sports: [
    ["歇着的那天，肌肉才长。", "Muscles grow on the day off."],
    [
      "输了的那场，录像多看一遍；赢了的那场，少看一遍。",
      "Watch the games you lost once more, and the ones you won once less.",
    ],
  ],
  business: [
    ["好买卖是两边都想再来一次。", "A good deal is one that both sides would do again."],
    ["账要当天算，情也是。", "Settle your books on the day. The same goes for people."],
  ],
  work: [
    ["手艺是做出来的，不是想出来的。", "A craft is learned by the hands, not by thinking about it."],
    ["先把今天这一份做好，明天的明天再说。", "Do today's share well. Tomorrow has its own."],
    ["教别人一遍，自己才真懂。", "You only understand a thing once you've taught it."],
  ],
};
