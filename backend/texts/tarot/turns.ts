import type { Pair } from "#/backend/texts/choose";
import type { TarotSpread } from "#/contract/insight";

/** What to make of a bright, a plain and a heavy card in a place. */
type Turns = readonly [bright: readonly Pair[], plain: readonly Pair[], heavy: readonly Pair[]];

/** For the places of each spread, in their order; the large spread has none but says enough. */
export const turns: Record<TarotSpread, readonly (Turns | undefined)[]> = {
  single: [
    [
      [
        ["别只是点头，今天就用它一次。", "Don't just nod: use it once today."],
        ["它就在手边，拿起来就能用。", "It lies within reach, ready to be picked up."],
      ],
      [
        ["带着它过完今天，晚上再看一眼。", "Carry it through the day, and look at it again tonight."],
        ["不必马上懂，先放在口袋里。", "You needn't understand it at once, so keep it in your pocket."],
      ],
      [
        [
          "它不是判决，是提醒：看见了，就不会被绊倒。",
          "It is a reminder and no verdict: what you see won't trip you.",
        ],
        [
          "难是难，但叫得出名字的难，就有办法。",
          "It is hard, but a difficulty with a name can be dealt with.",
        ],
      ],
    ],
  ],
  three_card: [
    [
      [
        ["这份底气还在身上，借来用就好。", "You still carry that strength, so make use of it."],
        ["那时种下的，现在还在帮你。", "What was planted then is helping you still."],
      ],
      [
        [
          "不用翻案，记得它教了什么就行。",
          "There's no need to reopen the case; just remember what it taught you.",
        ],
        ["它教过你的，眼下还用得上。", "What it taught you is of use today."],
      ],
      [
        ["学费已经交过，不必再交一次。", "You have paid for that lesson and needn't pay again."],
        ["它解释得了今天，管不着明天。", "It explains today and has no say over tomorrow."],
      ],
    ],
    [
      [
        ["趁它在手边，多用一点。", "Use it freely while you have it at hand."],
        ["这是你眼下最顺手的力气。", "It is the strength that comes most easily to you now."],
      ],
      [
        ["先看清它，再谈下一步。", "See it clearly first, then speak of the next step."],
        ["不急着下结论，看它三天。", "Draw no conclusion yet, and watch it for three days."],
      ],
      [
        ["认出它来，就已经松了一半。", "Once you recognize it, half of the grip is gone."],
        ["别跟它硬碰，绕到旁边看一眼。", "Don't run into it head-on, and take a look from the side."],
      ],
    ],
    [
      [
        ["它不会自己跑过来，得你往那边走。", "It won't come running, so walk toward it."],
        ["现在多走一步，就早一步碰到它。", "Each step you take now brings it closer."],
      ],
      [
        ["什么时候到，看你这几周怎么走。", "When it comes depends on how you walk these weeks."],
        ["还有时间，可以边走边改。", "There's still time to correct the course on the way."],
      ],
      [
        ["还没有发生，来得及换个走法。", "It hasn't happened, and there's time to walk another way."],
        ["牌先说出来，就是让你绕得开。", "The cards name it early so that you can go around it."],
      ],
    ],
  ],
  relationship: [
    [
      [["这是你的长处，别藏着。", "It is a strength of yours, so don't hide it."]],
      [["自己知道就好，先别急着改。", "It's enough to know it; don't rush to change."]],
      [["先照顾好它，再去照顾关系。", "Look after that first, then after the two of you."]],
    ],
    [
      [["接得住它，两个人都轻松。", "Accept it, and both of you breathe easier."]],
      [["别替对方解释，问一句就好。", "Don't explain it on their behalf; ask."]],
      [["那多半不是冲你来的。", "It most likely isn't aimed at you."]],
    ],
    [
      [["这是你们的本钱，常拿出来用。", "It is what the two of you have to build on, so use it often."]],
      [["它会变，就看谁先动。", "It will change as soon as one of you moves."]],
      [
        [
          "是两个人一起弄出来的，也要两个人一起收。",
          "It took two to make it and takes two to clear it away.",
        ],
      ],
    ],
    [
      [
        [
          "好东西也会让人松懈，别当它是白来的。",
          "Good things can make people careless, so don't take it for granted.",
        ],
      ],
      [["慢一点过，别丢下谁。", "Take it slowly, and leave nobody behind."]],
      [["过得去，只是两个人都得低一低头。", "You can get past it if both of you bow a little."]],
    ],
    [
      [["不用赶，留住现在的好。", "There's no hurry, only something good to keep."]],
      [["结局还没写定，笔在你们手里。", "The ending isn't written yet, and the two of you hold the pen."]],
      [["若不想去那里，现在就可以拐弯。", "If you would rather not go there, you can turn now."]],
    ],
  ],
  decision: [
    [
      [["带着它选，不会选得太差。", "With that at your side you won't choose badly."]],
      [["先承认它，再谈选哪边。", "Admit it first, then choose."]],
      [["别让它替你投票。", "Don't let it vote for you."]],
    ],
    [
      [["这条路肯给回报。", "This road pays back what you put in."]],
      [["走得通，只是要留意脚下。", "It can be walked, with an eye on the ground."]],
      [["要走这边，先把这一处补好。", "If you go this way, mend this spot first."]],
    ],
    [
      [
        [
          "这一边也有光，别只当它是备选。",
          "There's light on this side too, so don't treat it as second best.",
        ],
      ],
      [["不坏，也不急。", "It isn't bad, and it isn't urgent."]],
      [["选这边，得准备好跟它相处。", "Choose this side, and you must be ready to live with it."]],
    ],
    [
      [["把它算进去，难题会变小。", "Add it to the sum, and the problem shrinks."]],
      [["补上这一笔，再看一遍。", "Enter it, and do the sum again."]],
      [["现在漏掉它，以后它会自己找上门。", "Leave it out now, and it will come looking for you."]],
    ],
    [
      [["有它在，选哪边都不算错。", "While you have it, neither choice is wrong."]],
      [["想明白这一点，答案就差不多了。", "Once that is clear, the answer is near."]],
      [["把它放下，再落笔。", "Put it down before you pick up the pen."]],
    ],
  ],
  celtic_cross: [],
};
