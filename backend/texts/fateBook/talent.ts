import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";

// "What you don't know you can do", by the ten god of the month stem.

export const talentLines: Record<TenGod, readonly Pair[]> = {
  比肩: [
    ["没人带头的时候，你自己就会走起来", "When nobody leads, you simply start walking"],
    ["你能把一件事独自做完，中间不用人催", "You can finish a thing alone, without one reminder"],
  ],
  劫财: [
    ["你三句话就能把生人拉到一边帮忙", "Three sentences from you, and a stranger is helping"],
    ["场面越乱，你越知道先抓哪一头", "The bigger the muddle, the better you know which end to pick up"],
  ],
  食神: [
    ["你能把普通的日子过出味道来", "You give ordinary days a taste"],
    ["你做东西的时候不慌，所以成品里有一股稳当劲儿", "You make things without hurry, and it shows in them"],
  ],
  伤官: [
    ["别人还在点头，你已经看出哪里不对", "While others are still nodding, you have seen what is off"],
    ["同一件事，你总能想出第二种说法", "You always have a second way of putting it"],
  ],
  偏财: [
    ["你闻得到机会的味道，哪怕它还没有名字", "You can smell a chance before it has a name"],
    [
      "你记得住谁在做什么，需要时一个电话就接上了",
      "You remember who does what, and one call puts it together",
    ],
  ],
  正财: [
    ["你心里有本账，不翻也知道数目", "You keep accounts in your head and know the sum without looking"],
    ["零零碎碎的东西到你手里，都能派上用场", "Odds and ends become useful in your hands"],
  ],
  偏官: [
    ["时间越紧，你的脑子越清楚", "The shorter the time, the clearer your head"],
    ["难开口的话，你能说得让人听进去", "You can say the hard thing so that it is heard"],
  ],
  正官: [
    ["你把规矩讲得让人愿意守", "You can explain a rule so that people want to keep it"],
    ["你一到场，事情就会自己排好队", "Things fall into line when you walk in"],
  ],
  偏印: [
    ["听人说话时，你听得见没说出口的那一半", "You hear the half of a sentence that was not spoken"],
    [
      "你会被冷门的东西吸引，后来它们都用上了",
      "Odd subjects attract you, and later on each of them turns out useful",
    ],
  ],
  正印: [
    ["你教人的时候，对方不觉得自己笨", "When you teach, nobody feels stupid"],
    ["你能让一间屋子安静下来，却不冷场", "You can make a room quiet without making it cold"],
  ],
};

export const talentEnds: readonly Pair[] = [
  ["你却以为人人都会", "you assume that everybody can"],
  ["这不是练出来的", "it did not come from practice"],
  ["你自己很少拿它当本事", "you would never call it a skill"],
  ["身边的人早就发现了", "the people around you noticed long ago"],
  ["用得上的地方，比你想的多", "it has more uses than you think"],
  ["下次不妨有意地用一回", "next time, try doing it on purpose"],
  ["越不使劲，越见效", "it works best when you are not trying"],
  ["你小时候大概就是这样", "you were probably like that as a child"],
];

/** `{naYin}` is what the year pillar sounds like. */
export const talentRoots: readonly Pair[] = [
  [
    "年命是{naYin}，这份天赋不在高处，在手边",
    "The year sounds as {naYin}: this gift lies close at hand, not high up",
  ],
  [
    "{naYin}的年命，底子厚，露出来的只是一角",
    "With a year of {naYin}, most of the gift is still below the surface",
  ],
  [
    "古人把你的年份叫作{naYin}，说的是一种不用解释的本领",
    "The old books call your year {naYin}, and mean a skill that needs no explaining",
  ],
  [
    "{naYin}三个字放在一起，像一句提醒：别急着换方向",
    "{naYin} reads like a reminder not to change direction too soon",
  ],
  [
    "带着{naYin}来的人，常在帮别人的时候认出自己",
    "People of {naYin} often recognize themselves while helping somebody else",
  ],
  [
    "{naYin}不是装饰，是你累的时候还剩下的那点东西",
    "{naYin} is no ornament; it is what is left in you when you are tired",
  ],
];

/** Short points, by kinship: peers, output, wealth, officers, resource. */
export const talentMarks: readonly (readonly Pair[])[] = [
  [
    ["单独做事更快", "Faster alone"],
    ["越比越精神", "Rises to a challenge"],
  ],
  [
    ["写比说更动人", "Better in writing"],
    ["手比脑子先会", "Hands learn first"],
  ],
  [
    ["会估数", "Good at guessing amounts"],
    ["借的东西记得还", "Returns what was lent"],
  ],
  [
    ["临场不乱", "Calm on the day"],
    ["看得出轻重", "Knows what comes first"],
  ],
  [
    ["一本书读三遍", "Reads things twice"],
    ["记得住气味", "Remembers smells"],
  ],
];

/** `{month}` is the month pillar. */
export const talentNotes: readonly Pair[] = [
  [
    "天赋是{month}月悄悄放进口袋的，摸到了再用，也不晚。",
    "A {month} month slipped the gift into your pocket; finding it late is early enough.",
  ],
  [
    "{month}给的本事怕吵，先给它一个安静的早晨。",
    "What {month} gave dislikes noise: begin with one quiet morning.",
  ],
  [
    "你做起来不费劲的事，就是{month}月留下的记号。",
    "Whatever costs you no effort is the mark a {month} month left.",
  ],
  ["{month}月的礼物不催人，但会等人。", "The gift of a {month} month never hurries anyone, and it waits."],
  ["把{month}月给你的那一样，每周用一次。", "Use what your {month} month gave you once a week."],
  [
    "有人谢你的时候，想一想{month}：谢的多半就是它。",
    "When somebody thanks you, think of {month}: that is mostly what they mean.",
  ],
];
