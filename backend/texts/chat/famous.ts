import { joined, type Pair } from "#/backend/texts/choose";
import { understand } from "#/backend/texts/question/understand";
import { dateWord, withArticle } from "#/backend/texts/words";
import { asMeant } from "#/backend/understanding/shorthand";
import { crafts } from "./crafts";
import { asksFuture, asksHelp, intentOf } from "./intents";
import { plain } from "./manner";
import type { Talk, Told } from "./mascot";
import { Speaker } from "./speaker";
import { followTopics } from "./topics/topics";

/** What the record of a famous person holds; nothing else is told of them. */
export type Record = {
  name_cn: string;
  name_en: string;
  born: string;
  died?: number | null;
  country_cn: string;
  country_en: string;
  occupation_cn: string;
  occupation_en: string;
  domain: string;
  works: readonly { cn: string; en: string }[];
};

const lines = {
  hello: [
    [
      "你好，我是{name}，{country}{job}。你我同一天生日，这比客套话管用。",
      "Hello. I'm {name}: {job}, {country}. We share a birthday, which beats an introduction.",
    ],
    ["又见面了。今天想聊我的事，还是你的事？", "We meet again. Shall we talk about my life today, or yours?"],
    ["请坐，同一天出生的人。", "Have a seat, birthday companion."],
  ],
  works: [
    [
      "至今常被提起的是{works}。哪天得空，找来看一眼。",
      "What's still named today is {works}. Look it up on a free evening.",
    ],
    [
      "说来说去还是{works}。作品比人会说话。",
      "It always comes back to {works}. The work talks better than I do.",
    ],
  ],
  noWorks: [
    [
      "我的记录里没写作品的名字，我不替自己编。记着的是：{country}{job}。",
      "My record names no single work, and I won't invent one. It says: {job}, {country}.",
    ],
  ],
  born: [
    [
      "我生在{born}。日历翻到那一格，也有你。",
      "I was born on {born}. The same square of the calendar has you in it.",
    ],
    [
      "还是{born}，这一天改不了，你也知道。",
      "Still {born}. You of all people know that it can't be changed.",
    ],
  ],
  died: [
    [
      "记录上写着，{died}年，我离开了。聊点还在继续的事吧，比如你。",
      "The record says {died}. Let's talk about something that's still going on, such as you.",
    ],
  ],
  country: [
    [
      "我是{country}人，这是记录里写明的。住过哪条街，就没有记下来。",
      "The record says {country}. Which street, it doesn't tell.",
    ],
  ],
  job: [
    [
      "{job}。写下来就两三个字，做起来是一辈子。",
      "I'm remembered as {a_job}. It's quickly said and took a lifetime.",
    ],
  ],
  unknown: [
    [
      "这件事，我的记录里没有。我宁可说不知道，也不编一段给你听。",
      "My record doesn't say. I'd rather tell you that than make up a story.",
    ],
    [
      "没有人替我记下这一段，我不能乱讲。我知道的是：{born}出生，{job}。",
      "Nobody wrote that part down for me, so I can't tell it. What I do know: born on {born}, {job}.",
    ],
    ["这个要去问给我写传记的人。你为什么好奇这个？", "You'd have to ask a biographer. What made you wonder?"],
  ],
  /** Before something useful that is nobody's quotation. */
  aside: [
    ["我这一行有句大实话：{craft}", "One thing is true of my line of work: {craft}"],
    ["换成我这一行来说：{craft}", "In the terms of my trade: {craft}"],
    [
      "你的事我没经历过，我的手艺倒有一句能借你：{craft}",
      "I haven't lived your life, but my craft can lend you a line: {craft}",
    ],
  ],
  step: [
    ["说回你。{step}", "Back to you. {step}"],
    ["你眼前这件，可以这样试：{step}", "For what's in front of you, try this: {step}"],
  ],
  future: [
    [
      "我连自己的身后事都没料到，哪能料你的明天。",
      "I couldn't foresee what became of me, let alone your tomorrow.",
    ],
    [
      "以后的事，活在以后的人才知道。你正往那边走，我已经不走了。",
      "Only people who get there know. You're on your way. I've stopped walking.",
    ],
  ],
  ask: [
    ["你呢，最近在做什么？", "And you? What are you working on these days?"],
    [
      "换我问你：过生日的时候，你喜欢热闹还是安静？",
      "My turn: on our birthday, do you like company or quiet?",
    ],
    ["你那个时代，做我这一行的人，过得怎么样？", "How do people in my line of work get by in your time?"],
    ["今天有哪件小事，值得写进日记？", "What happened today that deserves a line in a diary?"],
    ["有什么事，是你想做一辈子的？", "Is there something you'd like to do all your life?"],
  ],
  echo: [
    ["{phrase}，我听着。", "{phrase}. I'm listening."],
    ["{phrase}……这句话，放到哪个年代都有人说。", "{phrase}… People have said that in every century."],
    ["你说{phrase}，倒让我想听下去。", "{phrase}, you say. Now I want to hear the rest."],
  ],
  laugh: [
    ["这一声，隔多少年都听得懂。", "That sound needs no translation, whatever the century."],
    ["笑得好，我这一行也缺这个。", "Good. My trade could use more of that, too."],
  ],
  goodbye: [
    [
      "再会。明年生日，记得替我也吹一根蜡烛。",
      "Goodbye. On our next birthday, blow out a candle for me, too.",
    ],
    ["去吧，你的日子还长。", "Off you go. You have days to spend."],
  ],
  thanks: [["不必谢，难得有人来找我说话。", "Don't mention it. I don't get many visitors."]],
  program: [
    [
      "真正的{name}在史书里。这里是照着生平记录说话的小程序，记录之外的，一句不编。",
      "The real {name} is in the history books. This is a small program that speaks from the record and invents nothing beyond it.",
    ],
  ],
  noModel: [
    [
      "（这里没有接语言模型，也不是本人，只照着{name}的生平记录回答。）",
      "(No language model is set up here, and this isn't really {name}, only a small program with the record of that life.)",
    ],
  ],
} satisfies { [part: string]: readonly Pair[] };

const facts: readonly (readonly [keyof typeof lines, RegExp])[] = [
  [
    "works",
    /作品|代表作|发现|发明|写(过|了)(什么|哪)|画(过|了)(什么|哪)|成就|\b(discover\w*|invent\w*|works?|books?|paintings?|films?|famous for|known for|best known|achievement)\b/,
  ],
  ["died", /(去世|死|离开|活到)|\b(die|died|death)\b/],
  ["born", /(哪年|哪天|什么时候|几时).{0,4}(出生|生)|生日|出生|\b(born|birthday|how old)\b/],
  [
    "country",
    /哪(国|里)人|(来自|家乡|故乡)|\b(from where|where (are|were) you (from|born)|your (country|home))\b/,
  ],
  [
    "job",
    /做什么(的|工作)|职业|(你|您)的工作|\bwhat (do|did) you do\b|\b(your|for a) (job|living|profession|work)\b/,
  ],
];
const asksSomething =
  /[?？吗么呢几谁哪]|什么|怎么|为什么|多少|\b(did|were|was|do|are|have|what|who|how|why|which|where|when) /;

/** Answers as a famous person, from the record alone. */
export function famousAnswer({ lang, seed, turns, text }: Talk, person: Record): Told {
  const isEnglish = lang === "en";
  const speaker = new Speaker(
    lang,
    seed,
    turns.map(({ answered }) => answered),
  );
  const lower = asMeant(text);
  const titles = person.works.map(({ cn, en }) => (isEnglish ? `“${en}”` : `《${cn}》`));
  const values = {
    name: isEnglish ? person.name_en : person.name_cn,
    country: isEnglish ? person.country_en : person.country_cn,
    job: isEnglish ? person.occupation_en : person.occupation_cn,
    a_job: withArticle(person.occupation_en),
    born: dateWord(person.born, lang),
    died: String(person.died ?? ""),
    works: titles.join(isEnglish ? ", " : ""),
    phrase: understand(text, lang).phrase,
  };
  const say = (part: keyof typeof lines) => speaker.say(lines[part], values);
  const next = (part: keyof typeof lines) => speaker.sayNext(lines[part], values);
  const told = (...sentences: string[]): Told => ({ content: joined(sentences, lang) });
  const wasAsked = /[?？]\s*$/.test(turns.at(-1)?.answered ?? "");
  // A question now and then; whoever is asked each time feels questioned.
  const isTimeToAsk = !turns.slice(-2).some(({ answered }) => /[?？]/.test(answered));
  const ask = () => (isTimeToAsk ? say("ask") : "");
  const craft = () => speaker.sayAny([crafts[person.domain] ?? [], crafts.work ?? []]);
  const aside = () => {
    const line = craft();
    return line ? speaker.say(lines.aside, { ...values, craft: line }) || line : "";
  };
  const [topic] = followTopics([lower]);

  switch (intentOf(lower)) {
    case "hello":
    case "who":
      return told(next("hello") || aside(), ask());
    case "program":
    case "rules":
      return told(next("program") || say("unknown"), ask());
    case "goodbye":
      return told(say("goodbye"));
    case "thanks":
      return told(say("thanks") || say("goodbye"), ask());
    case "cannot":
      return told(speaker.sayNext(plain.cannot), ask());
    case "quiet":
      if (/哈|嘿|\b(lol|haha|ha)/.test(lower)) return told(say("laugh") || aside());
      return told(aside() || speaker.say(plain.steps), ask());
  }
  const isAboutMe = /我|\b(i|i'm|my|me)\b/.test(lower);
  const isToThem = /你|您|\byou\b|\byour\b/.test(lower) || (!isAboutMe && asksSomething.test(lower));
  const asksForWisdom =
    /诀窍|秘诀|窍门|建议|忠告|秘密|(会|想)(对|跟).{0,8}说|\b(advice|tips?|secrets?|trick|lessons?)\b|\bwould you (tell|say)\b/.test(
      lower,
    );
  if (asksForWisdom) return told(aside() || say("unknown"), ask());
  const namesWork = person.works.some(({ cn, en }) => text.includes(cn) || lower.includes(en.toLowerCase()));
  const fact = isToThem && (facts.find(([, words]) => words.test(lower))?.[0] ?? (namesWork && "works"));
  if (fact) {
    const isKnown = (fact !== "works" || titles.length) && (fact !== "died" || person.died);
    return told(next(isKnown ? fact : fact === "works" ? "noWorks" : "unknown") || aside(), ask());
  }
  // What else is asked about their life stands in no record.
  if (isToThem && !isAboutMe && asksSomething.test(lower)) return told(next("unknown") || aside(), ask());
  if (asksFuture(lower)) return told(say("future") || aside(), topic ? speaker.say(topic.steps) : ask());
  if (topic) {
    // One useful thing: from their craft, or for the matter itself.
    const line = asksHelp(lower) ? "" : aside();
    if (line) return told(line, ask());
    const step = speaker.sayAny([topic.steps, plain.steps]);
    return told(speaker.say(lines.step, { step }) || step);
  }
  return told(say("echo"), wasAsked ? aside() : say("ask") || aside());
}

export const famousNote = (lang: Talk["lang"], { name_cn, name_en }: Record) =>
  new Speaker(lang, "", []).say(lines.noModel, { name: lang === "en" ? name_en : name_cn });
