import type { ElementKey } from "#/contract/common";
import type { Pair } from "./choose";

/** How the element of a day stands to a person: it helps, it is neither, or there is enough of it already. */
export type Welcome = "helps" | "plain" | "plenty";

export const hintTexts: Record<ElementKey, Record<Welcome, readonly Pair[]>> = {
  wood: {
    helps: [
      [
        "今日木气来添枝，约一个比你年轻的人聊聊。",
        "Today's Wood adds a branch: talk with someone younger than you.",
      ],
      [
        "今日木气正是你要的，新开头的事可以写下第一行。",
        "Today's Wood is what you need: write the first line of something new.",
      ],
      [
        "今日木气养你，多站起来走动，想法会跟着长。",
        "Today's Wood feeds you: get up and move, and ideas grow along.",
      ],
    ],
    plain: [
      [
        "今日属木，沿街的树也有话说，抬头看两眼。",
        "A Wood day: the street trees have something to say; look up.",
      ],
      [
        "今日属木，适合给计划浇水，不必急着看花。",
        "A Wood day: water the plan, no need to check for flowers.",
      ],
      [
        "今日属木，和人说话留点弹性，事情会自己拐弯。",
        "A Wood day: stay flexible when you talk, and things find their own bend.",
      ],
    ],
    plenty: [
      [
        "木气偏旺，肩颈容易紧，每小时转一转头。",
        "Wood runs high: necks get stiff, so turn your head once an hour.",
      ],
      [
        "木气于你已多，今天别再添新摊子，先修枝。",
        "You have plenty of Wood: start nothing new today, prune instead.",
      ],
      [
        "木气偏旺，你容易一口气答应三件事，先答应一件。",
        "Wood runs high: you may promise three things at once. Promise one.",
      ],
    ],
  },
  fire: {
    helps: [
      [
        "今日火气照着你，拍张好看的照片留给自己。",
        "Today's Fire shines on you: take one nice picture to keep.",
      ],
      [
        "今日火气暖你，想说的话当面说，效果更好。",
        "Today's Fire warms you: say it face to face, it works better.",
      ],
      [
        "今日火气正合你用，把做好的东西拿给人看看。",
        "Today's Fire suits you: show someone what you have made.",
      ],
    ],
    plain: [
      [
        "今日属火，心里有光，也记得给手机充电。",
        "A Fire day: there is light in you; remember to charge the phone as well.",
      ],
      ["今日属火，热闹适度就好，晚上早点调暗灯。", "A Fire day: some company, then dim the lights early."],
      [
        "今日属火，兴致来得快，先喝口水再出发。",
        "A Fire day: enthusiasm comes fast; drink some water before you set off.",
      ],
    ],
    plenty: [
      [
        "火气于你已多，买东西先放进购物车过夜。",
        "You have plenty of Fire: let purchases sleep in the basket overnight.",
      ],
      ["火气于你已多，回消息前数到十。", "You have plenty of Fire: count to ten before you reply."],
      [
        "火气偏旺，今天少熬夜、少吃辣，多在树荫里走。",
        "Fire runs high: less chilli, no late night, more shade.",
      ],
    ],
  },
  earth: {
    helps: [
      ["今日土气给你垫脚，站稳了再伸手。", "Today's Earth lifts you a little: stand firm, then reach."],
      [
        "今日土气托着你，适合把悬着的事落到纸上。",
        "Today's Earth carries you: put what is up in the air on paper.",
      ],
      [
        "今日土气让你安稳，吃好三餐，比什么都补。",
        "Today's Earth steadies you: three proper meals do more than anything.",
      ],
    ],
    plain: [
      ["今日属土，慢火炖的菜和慢慢说的话都好。", "An Earth day: slow stews and slow talk are both good."],
      ["今日属土，照原计划走，少临时加项。", "An Earth day: keep to the plan and add little to it."],
      ["今日属土，适合归置东西，也归置心情。", "An Earth day: good for putting things back, moods included."],
    ],
    plenty: [
      ["土气偏重，少吃一口甜的，多喝一杯茶。", "Earth weighs a little: one sweet less, one tea more."],
      [
        "土气于你已多，坐久了起来走一圈，念头就松了。",
        "You have plenty of Earth: get up and walk a round, and thoughts loosen.",
      ],
      [
        "土气偏重，别一个人闷着想，找人聊五分钟。",
        "Earth weighs a little: don't brood alone, talk to someone for five minutes.",
      ],
    ],
  },
  metal: {
    helps: [
      [
        "今日金气替你收尾，把九成的事做到十成。",
        "Today's Metal helps you finish: take the ninety per cent to a hundred.",
      ],
      [
        "今日金气帮你理清头绪，先划掉不做的事。",
        "Today's Metal sorts things for you: cross out what you won't do.",
      ],
      [
        "今日金气合你，定个期限，事情会利落很多。",
        "Today's Metal suits you: set a date and the matter gets simple.",
      ],
    ],
    plain: [
      [
        "今日属金，磨一磨刀，厨房里的和文章里的都算。",
        "A Metal day: sharpen something, in the kitchen or on the page.",
      ],
      ["今日属金，话短一点，意思反而清楚。", "A Metal day: shorter words, clearer meaning."],
      [
        "今日属金，适合核对细节，尤其是数字和名字。",
        "A Metal day: check the details, names and numbers first.",
      ],
    ],
    plenty: [
      [
        "金气于你已多，别人的错字，今天可以放过一个。",
        "You have plenty of Metal: let one of their typos pass today.",
      ],
      [
        "金气于你已多，对人对己都放宽一寸。",
        "You have plenty of Metal: give others, and yourself, an inch more room.",
      ],
      [
        "金气偏重，今天少挑错，多挑一朵花回家。",
        "Metal runs high: pick fewer faults today, and one flower to take home.",
      ],
    ],
  },
  water: {
    helps: [
      [
        "今日水气带你走，换条沿河或有喷泉的路。",
        "Today's Water leads the way: walk by a river or a fountain.",
      ],
      [
        "今日水气润你，想不通的先放着，夜里会沉下来。",
        "Today's Water refreshes you: leave the puzzle, it settles overnight.",
      ],
      [
        "今日水气合你，多听多看，灵感在别人的话里。",
        "Today's Water suits you: listen and look; ideas hide in what others say.",
      ],
    ],
    plain: [
      [
        "今日属水，话到嘴边绕一绕，会更好听。",
        "A Water day: let the words take a small detour; they will sound kinder.",
      ],
      ["今日属水，行程可以变，睡觉的时间别变。", "A Water day: plans may change, bedtime shouldn't."],
      ["今日属水，适合问问题，不急着要答案。", "A Water day: ask questions, and don't rush the answers."],
    ],
    plenty: [
      [
        "水气偏重，出门晒晒背，心思就干爽了。",
        "Water runs high: get some sun on your back and thoughts dry out.",
      ],
      [
        "水气于你已多，想太多时，去把碗洗了。",
        "You have plenty of Water: when you think too much, wash the dishes.",
      ],
      ["水气偏重，保暖、早睡，别替明天担心。", "Water runs high: stay warm, sleep early, let tomorrow be."],
    ],
  },
};
