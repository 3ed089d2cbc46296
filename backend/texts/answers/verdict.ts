import { inLang, joined, type Pair } from "#/backend/texts/choose";
import type { Meaning } from "#/backend/understanding/meaning";
import type { Lang } from "#/contract/common";
import { askedOf, asksForDay, givesUp, isFeared, wishIn } from "./asked";
import type { Draw } from "./draw";
import { moves } from "./moves";
import { isLight, type Options, optionName, roadName, stayingAt } from "./options";
import type { Lean, Subject } from "./subjects/subject";

/** The first sentence of an answer, and where it leans. */
export type Verdict = {
  text: string;
  lean: Lean;
  /** It leans to neither of two ways. */
  isOpen?: true;
  /** Which of two it leans to. */
  option?: 0 | 1;
};

export type Question = {
  /** As it was written. */
  words: string;
  meaning: Meaning;
  subject?: Subject;
  /** The subject's own answer to "how", in the language of the answer. */
  how?: string;
  /** After "yes, but", where the answer to "how" would take the yes back. */
  first?: string;
  lang: Lang;
  /** No child is told that it won't become a vet. */
  isUnder16?: boolean;
};

export const drawnBy = { lines: ["卦", "The lines"], cards: ["牌", "The cards"] } satisfies Record<
  string,
  Pair
>;

/** With something better to say than how the draw feels about it. */
const noSides = ([zh, en]: Pair, how?: string): Pair =>
  how
    ? [`${zh}没有偏哪一边。${how}`, `${en} don't take sides. ${how}`]
    : [`${zh}没有偏哪一边，它说的是怎么选。`, `${en} don't take sides. They say how to choose.`];

const unseen = ([zh, en]: Pair): Pair => [
  `这件事${zh}看不见，它只说你可以怎么做。`,
  `${en} can't see that. They say what you can do.`,
];

const afterYou: Pair = ["要等你先走一步。", "That comes after a step of yours."];
const upToYou: Pair = ["要看你怎么做。", "That depends on what you do."];
export const neither = ([zh, en]: Pair): Pair => [
  `${zh}没说会，也没说不会。`,
  `${en} say neither yes nor no.`,
];

/** Where one of two ways is to speak, a draw that says "speak" has chosen. */
const speaking =
  /^(主动|先|直接)*(告诉|说|问|联系|表白|打给|打电话|发消息|找.{1,6}谈|跟.{1,6}(说|谈))|^(just )?(tell|call|text|ask|say|talk|write|message|confess)\b/i;

function betweenOptions(
  options: Options,
  { text, how, lang }: { text: string; how?: string; lang: Lang },
  draw: Draw,
  lean: Lean,
): Verdict {
  const [zh, en] = drawnBy[draw.tool];
  const staying = stayingAt(options);
  const toward = (at: 0 | 1): Verdict => {
    const name = (draw.roads ? roadName : optionName)(options[at], lang);
    return {
      text: inLang([`${zh}偏向${name}。`, `${en} lean toward ${name}.`], lang),
      lean: at === staying ? "stay" : "go",
      option: at,
    };
  };
  if (draw.roads?.better !== undefined) return toward(draw.roads.better);
  if (isLight({ options, text })) return toward(lean === "stay" ? 1 : 0);
  if (!draw.roads && staying === undefined && !how) {
    const text: Pair = [
      `两样都是新的，${zh}选不了，它说的是怎么选。`,
      `Both are new, and ${en.toLowerCase()} can't choose for you. They say how to.`,
    ];
    return { text: inLang(text, lang), lean: "go", isOpen: true };
  }
  const isToSpeak = lean === "speak" && staying !== undefined && speaking.test(options[1 - staying] ?? "");
  if (isToSpeak && !draw.roads) {
    const { text, option } = toward(staying === 0 ? 1 : 0);
    return { text: joined([text, how], lang), lean, option };
  }
  if (draw.roads || lean === "speak" || staying === undefined)
    return { text: inLang(noSides([zh, en], how), lang), lean: "speak", isOpen: true };
  return toward((lean === "stay") === (staying === 0) ? 0 : 1);
}

/** Whoever has just been told how to do it isn't told to leave it. */
const toDo = (lean: Lean) => (lean === "stay" ? "speak" : lean);
/** The night before an exam a no only costs sleep. */
const isAtHand = (subject: Subject | undefined, { text }: Meaning) =>
  /^(exam|interview|presentation)$/.test(subject?.name ?? "") &&
  /今[天晚早]|明[天早]|后天|\b(today|tonight|tomorrow|in the morning|monday)\b/.test(text);

/** Chance tells nobody to lie in wait for somebody, to spy, to pay them back, or to do at night what can wait. */
const unwise =
  /(老师|领导|医生|考官).{0,8}(送礼|红包)|行贿|(?<!(天天|总|老是?|每天|经常|邻居|楼上|隔壁|孩子|宝宝).{0,6})(凌晨|半夜)|喝(多|醉)了|堵([他她]|人|门)|跟踪|蹲(点|守)|(偷看|翻|查)[^,。]{0,6}(手机|日记|聊天|定位)|报复|撒谎|说谎|造假|(说是|赖|推给|怪到).{1,8}(弄|干|做|打|摔|拿|头上)|甩锅|栽赃|装病|(?<!被)作弊|花钱.{0,8}(化解|改运|转运|消灾|破解)|打([他她]|回去)|揍|骂(回去|[他她])|曝光|人肉|\b(show up at (his|her|their)|follow (him|her|them)(?! on\b)|spy on|track (him|her|his|her)|go through (his|her|their) (phone|things|texts)|(get|pay) (him|her|them|back at|even)\b.{0,12}\b(back|him|her|them|with)|hit (him|her)|slap|punish|ghost (him|her|them)|expose|lie (on|to|about)|cheat (on|in)|steal|pay [^.?!]{0,30}\b(luck|curse|karma|hex|spell)|blame (it|this|that) on|say (my|that my|it was) .{1,16} did)\b|\b[1-5] ?am\b|\bdrunk\b/;

/** Nor does it keep anybody from owning up, from asking those who can help, or from trying. */
const wise =
  /主动(去)?(问|说|谈|找)|报名|选拔|试镜|道歉|认错|说实话|求助|请.{0,2}假|(告诉|联系|去?找|问问?|发.{0,4}给|跟)(我?们?的?)?(老师|教授|导师|医生|爸妈|家长|警察|律师|辅导员|老板|领导|上司|主管|经理|人事|hr)|\b(apologi[sz]e|say sorry|own up|come clean|(try out|audition|apply) for|ask for help|get help|speak up|say no|set a limit|say some ?thin[g']?|bring(ing)? (it|this|that) up|bringing up|(email|tell|ask|call|write|text|talk to|see|go to) (my |the |a |an |our )?(boss|manager|professor|teacher|school|doctor|counselor|therapist|police|lawyer|parents|mom|dad|advisor|coach))\b/;
export const isUnwise = ({ text }: Pick<Meaning, "text">) => unwise.test(text);
export const isWise = ({ text }: Pick<Meaning, "text">) => wise.test(text) && !unwise.test(text);

/** What the draw advises, as far as chance may. */
function moveOf(meaning: Meaning, draw: Draw) {
  if (askedOf(meaning) !== "should") return moves[draw.move];
  if (unwise.test(meaning.text)) return moves.stop;
  return moves[isWise(meaning) ? "go" : draw.move];
}

/** What came up would speak against the answer. */
export const isOverruled = (meaning: Meaning, draw: Draw) =>
  moveOf(meaning, draw).lean !== moves[draw.move].lean;

/** What comes only once. */
const occasion =
  /过年|春节|除夕|中秋|国庆|元旦|圣诞|生日|婚礼|聚会|\b(christmas|thanksgiving|easter|new year'?s?|holidays|birthday|wedding|party|prom|reunion|funeral)\b/;
/** "Don't go yet", as far as there's a later. */
export const notYet = (wish: string, { text }: Meaning): Pair =>
  occasion.test(text)
    ? [`这次先别${wish}。`, `Don't ${wish} this time.`]
    : [`先别${wish}。`, `Don't ${wish.replace(/ (again|anymore|now|today|tonight)$/, "")} yet.`];

/** No coin tells anybody that they can't learn. */
const learns = /学(得|不)?会|\b(can|will) i (\w+ )?learn\b/;

/** How it was asked × which way the draw leans. */
export function verdictOn(question: Question, draw: Draw): Verdict {
  const { words, meaning, subject, how, lang, isUnder16 } = question;
  const asked = askedOf(meaning);
  const { lean, word, first } = moveOf(meaning, draw);
  const [zh, en] = drawnBy[draw.tool];
  const say = (towards: Lean, text: Pair, more?: string): Verdict => ({
    text: joined([inLang(text, lang), more], lang),
    lean: towards,
  });
  switch (asked) {
    case "should": {
      const wish = wishIn(words, meaning, lang);
      // A bare yes or no says nothing where it isn't clear to what.
      if (!wish && how && lang === "en") return { text: how, lean: toDo(lean) };
      if (lean === "stay")
        return say(
          lean,
          wish
            ? unwise.test(meaning.text)
              ? [`别${wish}。`, `Don't ${wish}.`]
              : notYet(wish, meaning)
            : ["先别。", "Not now."],
        );
      // How to keep a friend is no answer to whoever asks whether to part.
      const isParting = subject && givesUp(subject, meaning);
      const before = question.first ?? (how && !isParting ? undefined : first && inLang(first, lang));
      if (lean === "speak" && before)
        return say(
          lean,
          wish
            ? [`可以${wish}，不过${before}。`, `Yes, ${wish}, but ${before}.`]
            : [`可以，${before}。`, `Yes, but ${before}.`],
        );
      const yes: Pair = wish ? [`可以${wish}。`, `Yes, ${wish}.`] : ["可以。", "Yes."];
      return say(lean, yes, lean === "speak" && !isParting ? how : undefined);
    }
    case "will": {
      const isLost = subject?.matter === "lost";
      if (isFeared(meaning)) {
        // Nobody is told by a coin that the worst will happen.
        if (draw.outlook > 0) return say("go", [`${zh}偏向“不会”。`, `${en} lean toward no.`]);
        return say("speak", how && !subject?.isUpToOthers ? upToYou : unseen([zh, en]), how);
      }
      if (draw.outlook > 0)
        return isLost
          ? say("go", [`${zh}偏向“会”，不过得你去找。`, `${en} lean toward yes, if you go and look.`])
          : say("go", [`${zh}偏向“会”。`, `${en} lean toward yes.`]);
      // After a no, somebody would stop looking for a cat that sits under the next car.
      if (
        draw.outlook < 0 &&
        !isLost &&
        !isAtHand(subject, meaning) &&
        !isUnder16 &&
        !learns.test(meaning.text)
      )
        return say("stay", [`${zh}偏向“不会”，至少这阵子。`, `${en} lean toward no, for now.`]);
      return say("speak", subject?.isUpToOthers || !(how || isLost) ? neither([zh, en]) : upToYou, how);
    }
    case "is":
      if (how) return { text: how, lean: toDo(lean) };
      return say(lean, unseen([zh, en]));
    case "choice":
      return meaning.options
        ? betweenOptions(meaning.options, { text: meaning.text, how, lang }, draw, lean)
        : { ...say(lean, noSides([zh, en], how)), isOpen: true };
    case "when":
      if (asksForDay(meaning) && lean === "go")
        return say(lean, [`${zh}偏向“早一点”。`, `${en} lean toward “sooner.”`]);
      if (asksForDay(meaning) && lean === "stay")
        return say(lean, [`${zh}偏向“晚一点”。`, `${en} lean toward “later.”`]);
      if (lean === "go") return say(lean, [`${zh}偏向“快了”。`, `${en} lean toward “soon.”`]);
      if (lean === "stay") return say(lean, [`${zh}偏向“还没到时候”。`, `${en} lean toward “not yet.”`]);
      return say(lean, subject?.isUpToOthers ? unseen([zh, en]) : afterYou, how);
    default:
      return how
        ? { text: how, lean: toDo(lean) }
        : say(lean, [`${zh}给的办法是“${word[0]}”。`, `${en} have this advice: “${word[1]}.”`]);
  }
}
