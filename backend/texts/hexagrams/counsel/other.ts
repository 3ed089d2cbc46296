/*
 * Offers advice that isn't tied to a subject such as love, money or health, in the same stance,
 * list, entry and language layout that those topics use. Because the layouts match, code that can
 * walk one of these objects can walk this one without a special case. The entries refer to the
 * reader's concern mostly as "it" or "this", which lets one line fit many situations. It is plain
 * data, complete as soon as the module has loaded, and no call has to come first.
 */
import type { Counsel } from "./counsel";

/**
 * Wording here has to work without knowing what was asked, so an entry that names a partner, a sum
 * or an illness would be out of place. Time spans are part of the meaning: wait.act[0] gives it
 * three days and looks again on the fourth morning, so changing three to five would also mean
 * changing fourth to sixth, in both languages. Stances that seem close still differ: wait expects
 * something to arrive before moving, hold carries on in the usual way, and stop ends the work for
 * today. Lists are indexed from 0 and hold two entries, so index 2 yields undefined; a picker
 * should use the list's length.
 */
export const other: Counsel = {
  wait: {
    says: [
      [
        "这件事自己会露出下一步，先别替它着急。",
        "This will show its own next step. Don't worry on its behalf.",
      ],
      [
        "缺的那块拼图在路上，等它到了再动。",
        "One piece of the puzzle is still on its way. Move when it arrives.",
      ],
    ],
    act: [
      ["给它三天，第四天早上再看一眼。", "Give it three days, and look again on the fourth morning."],
      [
        "在日历上写下再看它的日子，今天先合上。",
        "Put a date on the calendar for looking at it again, and close it for today.",
      ],
    ],
    leave: [
      ["每隔一小时想一遍。", "going over it every hour."],
      ["催着它开花。", "tugging at it to make it grow."],
    ],
  },
  go: {
    says: [
      ["能做的第一步很小，小到今天就能做完。", "There's a first step so small that you can finish it today."],
      ["想法够多了，缺一个动手的下午。", "You have enough ideas. What you need is an afternoon to start."],
    ],
    act: [
      ["把第一步写成一句话，现在就做。", "Write the first step as one sentence, and do it now."],
      ["花十分钟做个最粗的样子出来。", "Take ten minutes, and make the roughest version of it."],
    ],
    leave: [
      ["等一个好兆头。", "waiting for a good sign."],
      ["想到万无一失。", "planning for every case."],
    ],
  },
  hold: {
    says: [
      ["照原来的办法来，它没坏，就是慢。", "Keep doing it your way. It isn't broken, just slow."],
      ["外面吵，是外面的事，你手里的线别松。", "There's noise out there. Keep hold of your own thread."],
    ],
    act: [
      ["把正在做的这件做完，再看下一件。", "Finish what you're doing before you look at the next thing."],
      ["按昨天的做法，再做一遍。", "Do it once more, the way you did yesterday."],
    ],
    leave: [
      ["临时冒出来的新主意。", "the brilliant new idea that just turned up."],
      ["听一句就改。", "changing it at every remark."],
    ],
  },
  back: {
    says: [
      [
        "走到这里看清了，转身也算收获。",
        "You've come far enough to see clearly. Turning around is a gain, too.",
      ],
      [
        "留一点余地给自己，话和钱都别用到头。",
        "Leave yourself some room. Don't use up all your words or all your money.",
      ],
    ],
    act: [
      ["定一条线，过了它就收手。", "Draw one line, and stop when you reach it."],
      ["把它交还给该管的人。", "Give it back to whoever it belongs to."],
    ],
    leave: [
      ["“都到这一步了”。", '"I\'ve come this far."'],
      ["舍不得的那点投入。", "what you've already put in."],
    ],
  },
  help: {
    says: [
      ["别人家里可能就有现成的答案，敲敲门。", "Somebody may have the answer lying around at home. Knock."],
      ["这件事两个人做，难处会少一大半。", "With two people on it, most of the difficulty goes away."],
    ],
    act: [
      ["今天问一个可能知道的人。", "Ask one person today who might know."],
      ["把问题写成两句话，发给三个人。", "Put the question in two sentences, and send it to three people."],
    ],
    leave: [
      ["自己再琢磨一晚。", "puzzling over it alone for another night."],
      ["觉得该自己会。", "thinking you ought to know."],
    ],
  },
  care: {
    says: [
      ["有个细节你扫了一眼就过去了，回去看看。", "There's a detail you skimmed over. Go back to it."],
      [
        "太顺的地方多停一秒，顺得有没有道理？",
        "Where it goes too smoothly, pause a second. Is there a reason?",
      ],
    ],
    act: [
      ["把关键的那一处再核对一遍。", "Double-check the one point everything depends on."],
      ["动手前先拍张照，留个原样。", "Take a picture before you start, so you know how it was."],
    ],
    leave: [
      ["“应该没问题”。", '"it\'s probably fine."'],
      ["顺手的那一下。", "the careless last touch."],
    ],
  },
  mend: {
    says: [
      [
        "毛病出在开头那一步，回去改，后面就不用补了。",
        "The trouble started with the first step. Fix that, and you won't need patches later.",
      ],
      [
        "换个顺序试试，同样的东西会听话得多。",
        "Try a different order. The same pieces will behave much better.",
      ],
    ],
    act: [
      ["找到最早出错的地方，从那里重来。", "Find where it first went wrong, and start over from there."],
      ["拆开来，只修最小的那个零件。", "Take it apart, and fix only the smallest piece."],
    ],
    leave: [
      ["在旧办法上再加把劲。", "pushing harder on the old way."],
      ["将就着用。", "making do."],
    ],
  },
  give: {
    says: [
      ["放低一点要求，事情反而走得动。", "Lower the bar a little, and things start moving."],
      [
        "让别人也得一份，路上就少一个挡着的人。",
        "Let someone else gain as well, and one obstacle less stands in the road.",
      ],
    ],
    act: [
      ["主动让出一个对你不要紧的条件。", "Offer one condition that doesn't matter much to you."],
      [
        "先问对方最在意哪一点，那一点让给他。",
        "Ask what matters most to the other side, and let them have it.",
      ],
    ],
    leave: [
      ["样样都要按你的来。", "having it all your way."],
      ["争到最后一寸。", "fighting for the last inch."],
    ],
  },
  say: {
    says: [
      [
        "说清楚比做漂亮更省事，先把话摊开。",
        "Being clear saves more trouble than being clever. Put it on the table.",
      ],
      ["别人会错意了，一句话就能扶正。", "Somebody got the wrong idea, and one sentence will set it right."],
    ],
    act: [
      [
        "用一句话告诉相关的人，你打算怎么做。",
        "Tell the people involved, in one sentence, what you plan to do.",
      ],
      ["当面讲，讲完请对方复述一遍。", "Say it in person, and ask them to repeat it."],
    ],
    leave: [
      ["以为大家都明白。", "assuming that everyone understands."],
      ["转了三手的话。", "news at third hand."],
    ],
  },
  stop: {
    says: [
      [
        "够了就是够了，再添一笔，画就脏了。",
        "Enough is enough. One more stroke, and you'd spoil the picture.",
      ],
      ["今天到此为止，明天的眼睛更好使。", "That's it for today. You'll have better eyes tomorrow."],
    ],
    act: [
      ["收拾好桌面，今天不再碰它。", "Clear the desk, and don't touch it again today."],
      ["关灯，锁门，去吃饭。", "Lights off, door locked, dinner."],
    ],
    leave: [
      ["最后再改一下。", "one last change."],
      ["睡前再想一遍。", "one last thought before sleep."],
    ],
  },
};
