import type { Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
import type { Season } from "#/contract/fortune";

// "What you are made of". First halves go by the day stem, second halves by its strength.

export const stemImages: Record<string, readonly Pair[]> = {
  甲: [
    ["你是一棵认准了方向的树", "You are a tree that has made up its mind where the light is"],
    ["你像村口那棵大树，谁路过都认得", "You are the tall tree at the crossroads that everybody knows"],
  ],
  乙: [
    ["你是沿着墙往上走的藤", "You are a vine on its way up the wall"],
    ["你像石缝里开的花，地方小也活得好看", "You are the flower that makes a home in a crack of stone"],
  ],
  丙: [
    ["你是一早就照进屋里的太阳", "You are the sun that comes in before the alarm does"],
    ["你像夏天的大晴天，藏不住云", "You are a clear summer day that hides no clouds"],
  ],
  丁: [
    ["你是夜里给人留的那盏灯", "You are the lamp somebody leaves on for the late one"],
    ["你像灶上的小火，不声不响就把汤炖好了", "You are the low flame under the pot that gets the soup done"],
  ],
  戊: [
    ["你是一座让人心里有数的山", "You are the hill people find their way by"],
    ["你像老城的城墙，站在那里就是答复", "You are an old city wall, and standing there is your answer"],
  ],
  己: [
    ["你是一块什么都肯试着种的地", "You are a garden willing to try any seed"],
    ["你像晒过太阳的田埂，踩上去是软的", "You are a path between fields, soft from the sun"],
  ],
  庚: [
    ["你是一把刚磨好的刀", "You are a blade fresh from the whetstone"],
    ["你像老式的门闩，一推一拉，干脆利落", "You are an iron bolt: open or shut, and nothing in between"],
  ],
  辛: [
    ["你是一枚擦得很亮的银扣子", "You are a silver button, polished bright"],
    ["你像清晨窗上的霜花，细处最经得起看", "You are frost on a window, best seen from close by"],
  ],
  壬: [
    ["你是一条不肯停在原地的江", "You are a river that will not stay where it is"],
    ["你像涨潮，来的时候谁都看得见", "You are a rising tide, and nobody misses your arrival"],
  ],
  癸: [
    ["你是檐下一滴一滴的雨水", "You are the rain that drips from the eaves all night"],
    ["你像山里的雾，走近了才知道有多润", "You are mountain mist, and only up close does one feel how mild"],
  ],
};

export const strengthEnds: Record<StrengthLevel, readonly Pair[]> = {
  strong: [
    ["根扎得比看上去深，推是推不动的", "with deeper roots than it shows, and no use pushing"],
    ["力气多得用不完，闲下来反倒不自在", "with strength to spare, so that idle days make you restless"],
    ["主意一定，就很少再回头看", "and once you have decided, you rarely look back"],
    ["有人靠过来，你也站得稳", "steady enough for others to lean on"],
    ["自己扛得下，所以常常忘了开口", "so used to carrying things that you forget to ask"],
  ],
  balanced: [
    ["进一步退一步都有余地", "with room to move either way"],
    ["该软的时候软，该硬的时候硬", "soft when that helps and firm when it counts"],
    ["和什么人同坐一桌，都能找到话说", "and at any table you find something to talk about"],
    ["不抢在前头，也不会掉队", "never first through the door and never left behind"],
    ["脾气像不冷不热的天，让人愿意多待", "with a temper like mild weather, in which people like to stay"],
  ],
  weak: [
    ["看着软，其实最会找路", "soft to look at and very good at finding a way"],
    ["风大的时候弯一弯，风过了还在那里", "and you bend in the wind and are still there afterward"],
    ["谁给过你一口水，你都记得", "and you remember everyone who ever gave you water"],
    ["借得到别人的力，也肯把功劳分出去", "good at borrowing strength and quick to share the credit"],
    ["不和人比声音大，却总有人听见", "never the loudest, and heard all the same"],
  ],
};

/** By the season of birth; `{month}` is the month pillar. */
export const seasonLines: Record<Season, readonly Pair[]> = {
  spring: [
    [
      "生在{month}月，你身上有春天的急：想到了，就想动手",
      "Born in a {month} month, you have the hurry of spring: a thought wants to be a deed by evening",
    ],
    [
      "{month}月的木托着你，所以你总相信事情还会再长一长",
      "The green air of a {month} month holds you up, and you keep believing that things can still grow",
    ],
    [
      "{month}月出生的人开头快，记得给后半程留点力气",
      "People of a {month} month start fast; keep some breath for the second half",
    ],
  ],
  summer: [
    [
      "生在{month}月，你的热情来得早，往往话还没说完，人已经动了",
      "Born in a {month} month, you warm up early and are often moving before the sentence is over",
    ],
    [
      "{month}月的火给了你一张藏不住心事的脸",
      "The heat of a {month} month gave you a face that keeps no secrets",
    ],
    [
      "{month}月出生的人照得亮别人，也要记得找片树荫",
      "People of a {month} month light up a room and need to remember the shade",
    ],
  ],
  autumn: [
    [
      "生在{month}月，你天生会收拾：东西、日子，还有散掉的场面",
      "Born in a {month} month, you are good at gathering up: things, days, and a party that has come apart",
    ],
    [
      "{month}月的金给了你一把尺，量别人之前，你先量自己",
      "The clear air of a {month} month put a ruler in your hand, and you measure yourself first",
    ],
    [
      "{month}月出生的人懂得取舍，扔掉一样，另一样就更清楚",
      "People of a {month} month know how to let go: one thing leaves and another comes into focus",
    ],
  ],
  winter: [
    [
      "生在{month}月，你习惯先想透，再开口",
      "Born in a {month} month, you think a thing through before you open your mouth",
    ],
    [
      "{month}月的水让你静得下来，热闹散场以后，你才开始回味",
      "The quiet of a {month} month is in you: you taste the evening after everybody has gone",
    ],
    [
      "{month}月出生的人藏得住火种，天越冷，越知道往哪儿走",
      "People of a {month} month keep an ember in their pocket, and the colder it gets the surer they walk",
    ],
  ],
};

/** `{sound}` is what the day pillar sounds like. */
export const soundLines: readonly Pair[] = [
  [
    "日柱的纳音是{sound}，别人先看见的，往往是它的声势，相处久了才知道分寸",
    "The day sounds as {sound}: people notice the force of it first and its measure later",
  ],
  [
    "{sound}在日柱上，说的是你一个人待着时的样子",
    "{sound} stands over the day and describes you when you are alone",
  ],
  [
    "日柱一念出来是{sound}，你的好脾气和坏脾气，根都在这里",
    "Read aloud, the day is {sound}, and both your good and your bad moods start there",
  ],
  [
    "纳音{sound}像你家里的灯光：客人不一定注意，你一进门就放松",
    "{sound} is like the light in your own home: guests may not notice it, and you relax at the door",
  ],
  [
    "老黄历给你的日子配了{sound}，听着大，用起来很日常",
    "The old almanac gives your day {sound}, which sounds grand and is quite everyday in use",
  ],
];

/** Short points, by the strongest element. */
export const baseMarks: Record<string, readonly Pair[]> = {
  wood: [
    ["爱开新头", "Loves a fresh start"],
    ["说话留余地", "Leaves room in words"],
    ["见不得浪费", "Hates waste"],
  ],
  fire: [
    ["高兴会写在脸上", "Joy shows at once"],
    ["守时，也爱催人", "Punctual, and impatient"],
    ["一夸就更起劲", "Runs on praise"],
  ],
  earth: [
    ["答应了就算数", "Keeps every promise"],
    ["念旧", "Fond of old things"],
    ["慢热，但长久", "Slow, then lasting"],
  ],
  metal: [
    ["说一不二", "Yes or no"],
    ["东西要摆正", "Straightens the picture"],
    ["吃软不吃硬", "Asked, never pushed"],
  ],
  water: [
    ["一个问题三个办法", "Three ways out, always"],
    ["睡前想得多", "Thinks before sleep"],
    ["听得出弦外之音", "Hears the unsaid"],
  ],
};

/** `{day}` is the day pillar. */
export const baseNotes: readonly Pair[] = [
  ["{day}日的人，慢不是落后，是在认路。", "For somebody of a {day} day, slow means learning the road."],
  [
    "记住{day}这两个字：先把自己安顿好，再去安顿别人。",
    "Keep the two signs {day} in mind: settle yourself first, then the others.",
  ],
  [
    "{day}日生人，最像自己的时候，往往是没人在看的时候。",
    "Those of a {day} day are most themselves when nobody is looking.",
  ],
  ["你的{day}不用改成别的样子，只要放对地方。", "Your {day} needs no changing, only the right place."],
  [
    "{day}日给你的东西不吵闹，要过一阵子才听得见。",
    "What a {day} day gives is quiet, and takes a while to be heard.",
  ],
  [
    "别人夸你的，和{day}日真正给你的，常常不是同一样。",
    "What people praise in you and what your {day} day gave you are often two things.",
  ],
  ["{day}日的人，退一步不是认输，是看清楚。", "For a {day} day, one step back is how one sees."],
  ["把{day}当成一间屋子：先开窗，再请客。", "Think of {day} as a room: open the window, then ask people in."],
];
