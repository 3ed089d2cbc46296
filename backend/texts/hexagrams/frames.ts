/*
 * Frames the parts of a reading: the hexagram thrown, the verses that count, the advice, and what
 * comes next. The number of moving lines, 0 to 6, is the index into the verse frames, and each row
 * uses only the placeholders it needs. With one or two moving, {place} names a moving line, and
 * with two it must be the upper one; with four or five it names a line at rest. The mood
 * "desperate" has no opening, so it must be ruled out before the lookup. Only two matters have a
 * note, so a lookup there can give undefined.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Matter } from "#/backend/texts/question/matters";
import type { Mood } from "#/backend/texts/question/understand";

// {phrase} is the question in its own words, {name} the hexagram, {picture} a sentence about it.

export const openings: Record<Exclude<Mood, "desperate">, readonly Pair[]> = {
  plain: [
    ["你问{phrase}，得**{name}**。{picture}", "You asked {phrase} and threw **{name}**. {picture}"],
    [
      "{phrase}，你带着这句话摇了六次，摇出**{name}**。{picture}",
      "{phrase}: with that in mind you threw six times, and **{name}** came up. {picture}",
    ],
    ["为{phrase}起的这一卦，是**{name}**。{picture}", "To {phrase} the coins answer **{name}**. {picture}"],
    [
      "铜钱听完{phrase}，落成**{name}**。{picture}",
      "The coins heard {phrase} and fell as **{name}**. {picture}",
    ],
  ],
  empty: [
    [
      "你没有写下问题，就当是问{phrase}。得**{name}**：{picture}",
      "You wrote no question, so let's say you asked {phrase}. You threw **{name}**. {picture}",
    ],
  ],
  rude: [
    [
      "火气先搁在门口，铜钱不记仇。你问{phrase}，得**{name}**：{picture}",
      "Leave the anger at the door; the coins don't hold grudges. You asked about {phrase} and threw **{name}**. {picture}",
    ],
  ],
};

/**
 * How the old rule hands over to the verses that count, by the number of moving lines. {place} and {other} are
 * lines, {first} and {second} what the verses say.
 */
export const verseFrames: readonly (readonly Pair[])[] = [
  [
    [
      "六爻都静，没有一处在动，听整卦的话：{first}",
      "All six lines are at rest, so the hexagram speaks as a whole. {first}",
    ],
    [
      "六次落下来全是静爻，卦里只说一句：{first}",
      "Not one line is moving, and there's one thing to hear. {first}",
    ],
  ],
  [
    [
      "动的只有{place}，话就在这一爻里：{first}",
      "Only the {place} line is moving, and it says this. {first}",
    ],
    ["{place}动了，它说：{first}", "The {place} line is moving. {first}"],
    [
      "六爻里，{place}一个在动，像有人举手：{first}",
      "One line moves, the {place}, like a hand going up. {first}",
    ],
  ],
  [
    [
      "{place}和{other}都动了，上面那爻说话更重：{first}{other}补一句：{second}",
      "The {place} and the {other} line are moving, and the upper one weighs more. {first} The other adds something. {second}",
    ],
    [
      "两爻在动，先听{place}：{first}再听{other}：{second}",
      "Two lines are moving. The {place} speaks first. {first} Then the {other}. {second}",
    ],
  ],
  [
    [
      "三爻动，三爻静，事情正走到一半。前一半是：{first}后一半是：{second}",
      "Three lines move and three rest: you're halfway. The first half says this. {first} And the second half says this. {second}",
    ],
  ],
  [
    [
      "四爻都动了，没动的两爻反而作准。{place}说：{first}{other}说：{second}",
      "Four lines are moving, so listen to the two that aren't. The {place} says this. {first} And the {other} says this. {second}",
    ],
  ],
  [
    [
      "五爻都在动，只剩{place}站着，听它的：{first}",
      "Five lines are moving, and only the {place} stands still. Listen to that one. {first}",
    ],
  ],
  [
    [
      "六爻全动了，旧局面整个翻过去，听新的这句：{first}",
      "All six lines are moving, and everything turns over. Listen to the new word. {first}",
    ],
  ],
];

/** {matter} is what the question is about, {says} the advice. */
export const matterFrames: readonly Pair[] = [
  ["说到{matter}：{says}", "Now for {matter}. {says}"],
  ["就{matter}来说：{says}", "About {matter}, then. {says}"],
  ["回到{matter}：{says}", "Back to {matter}. {says}"],
];

/** Where something weighs more than any hexagram. */
export const notes: Partial<Record<Matter, Pair>> = {
  health: [
    "身体的事，医生的话在前，卦在后。",
    "In matters of health, a doctor's word comes before any hexagram.",
  ],
  money: [
    "钱往哪里放，先算自己亏得起多少，别只凭一卦。",
    "Where your money goes depends on what you can afford to lose, and never on a hexagram alone.",
  ],
};

/**
 * Introduces the second hexagram, so it applies only when at least one line moves. Here {name} and
 * {picture} belong to the hexagram that results, not to the one thrown as in the openings; reusing
 * the earlier values would present the first hexagram as its own outcome. With two moving lines,
 * for example, those two flip, the other four stay, and the result is named here, with advice for
 * that stage coming from the later frames. With none moving, the still roads replace both, as they
 * carry their own {says}. No punctuation follows {picture} or {says}, so each value must bring its
 * own.
 */
export const roadFrames: readonly Pair[] = [
  [
    "动的爻翻过来，就成了**{name}**：{picture}",
    "Turn the moving lines over, and you get **{name}**. {picture}",
  ],
  ["这件事接下去走向**{name}**：{picture}", "From here it moves toward **{name}**. {picture}"],
  ["接在后面的是**{name}**。{picture}", "What comes next is **{name}**. {picture}"],
];

/** Advice for when that has come. */
export const laterFrames: readonly Pair[] = [
  ["到了那一步，想起这句：{says}", "When you get there, think of this. {says}"],
  ["走到那里，还有一句：{says}", "There's one more thing for that stretch. {says}"],
  ["那时候用得上的是：{says}", "Here's what will help you then. {says}"],
];

/** When nothing moves; {says} is advice for the time being. */
export const stillRoads: readonly Pair[] = [
  [
    "没有动爻，也就没有变卦：这样的日子还会过一阵，你有时间慢慢来。急着要结果的时候，想想这句：{says}",
    "Nothing moves, so nothing turns into something else. Things will stay like this for a while, and you can take your time. When you get impatient, think of this. {says}",
  ],
  [
    "卦不变，局面就还稳。别指望一夜之间换个样子，每天挪一点就好。这段日子里用得上的是：{says}",
    "The hexagram stays as it is, and so does the situation. Don't expect a new world overnight; move it a little each day. Here's what will help meanwhile. {says}",
  ],
  [
    "这一卦停在原地等你，往后几周会怎样，看你怎么过。给这几周留一句话：{says}",
    "This one waits where it is, and the next few weeks are what you make of them. Here's a thought to take along. {says}",
  ],
];
