/*
 * Supplies the wording of eight guardian deities in Chinese and English, as pieces for longer
 * sentences and as short labels. A voice is picked by its GuardianKey, and each field fills one
 * slot, so its grammar, first letter and closing mark have to stay as they are when a text is
 * reworded. Two kinds of double braces occur: those with a colon are emphasis marks that
 * parseSegments reads, those without are placeholders to be replaced before display.
 */
import type { ElementKey } from "#/contract/common";

/**
 * Eight keys stand against the twelve animals of zodiacAnimalNatures, so a table that gives each
 * animal one of them must repeat some. A key added here won't compile until guardianNarratives has
 * a complete voice for it.
 */
export type GuardianKey =
  "qianshouGuanyin" | "xukongzhang" | "wenshu" | "puxian" | "dashi" | "dari" | "amituofo" | "budong";

/** What a deity sees in people and tells them. The texts stand inside the sentences of `narrative.ts`. */
export interface GuardianVoice {
  /**
   * Not unique: fire belongs to dashi, dari and amituofo, earth and metal to two each, water to
   * one and wood to none. An element therefore can't be turned back into one guardian.
   */
  fateElement: ElementKey;
  /**
   * A motto without a closing mark; it may hold a comma, as in “照一处，亮一处”.
   */
  pointZh: string;
  /**
   * Starts in lower case and may hold a semicolon, as in “take your time; the light stays on”. A
   * heading made from it has to raise the first letter itself.
   */
  pointEn: string;
  /** 看穿了这份「……」 */
  gapZh: string;
  /**
   * A noun phrase without an article, such as “overfull heart”, so the sentence around it must
   * bring “your” or “this”.
   */
  gapEn: string;
  /** 只是…… */
  reasonZh: string;
  /**
   * A whole clause that accounts for the gap: wenshu's “thinking in circles” is explained by “you
   * have found a reason for every road”. Reword the two together.
   */
  reasonEn: string;
  /** 那……的心 */
  softZh: string;
  /**
   * Names a kind of person with its article, such as “a careful friend”, whereas softZh describes
   * a heart. The two languages need different frames.
   */
  softEn: string;
  /** 祂……, with one golden word. */
  symbolClauseZh: string;
  /**
   * Begins with a verb in the third person and has no subject, so the deity must be named just
   * before it. From “lifts {{gold:the sword of wisdom}} and cuts …” parseSegments makes a plain
   * “lifts ”, a run with hl-gold and a plain rest.
   */
  symbolClauseEn: string;
  /**
   * Has no closing mark. It may contain 「」, as amituofo's does, which matters if the frame puts
   * the teaching in quotation marks too.
   */
  teachingZh: string;
  /**
   * Tells the reader to do something, in lower case, sometimes after a condition: “before you run,
   * look where to”. It can follow a colon but not “to”.
   */
  teachingEn: string;
  /** 把……收拢于一事 */
  scatterZh: string;
  /**
   * Brings its own “the” or “your”, so it can stand straight after a verb, as in “gather the care
   * you hand out in all directions”.
   */
  scatterEn: string;
  /** 更有…… */
  gainZh: string;
  /**
   * One bare noun, such as “clarity”, so it can follow “more” or join a list.
   */
  gainEn: string;
  /** `{{strong}}` may be an element or 五行 / "flowing". */
  preceptTextZh: string;
  /**
   * Each text holds {{strong}}, {{yongEl}} and {{advice}}; dashi's also has {{ele}}. The word
   * “energy” follows {{strong}}, so “metal” gives “Your metal energy …”. A colon stands before
   * {{advice}} and a full stop after it, so the advice must come without its own. parseSegments
   * leaves an unfilled {{strong}} as literal text, because its pattern demands a colon after the
   * tag.
   */
  preceptTextEn: string;
  /**
   * The thing to do, as a short label without a closing mark; it pairs with preceptJiZh.
   */
  preceptYiZh: string;
  /**
   * Starts with a capital, so it reads as a label of its own and not as part of a sentence.
   */
  preceptYiEn: string;
  /**
   * The thing to avoid, written without a 不 or 别. Taken alone, 有求必应 could pass for a
   * recommendation, so the display has to mark it as a warning.
   */
  preceptJiZh: string;
  /**
   * No “don't” is written in here either: “Piling higher” is what to avoid. puxian's label brings
   * its own quotation marks.
   */
  preceptJiEn: string;
  /**
   * A parting line without 。 at its end, even where it is a full sentence.
   */
  closeZh: string;
  /**
   * Has a capital but no full stop, so it suits a line of its own. Joined to further text it would
   * need a stop.
   */
  closeEn: string;
  /**
   * The dashes and the middle dot belong to the string, so the display must not add its own. The
   * two halves have the same number of characters, as in 慢慢应 and 轻轻放.
   */
  footZh: string;
  /**
   * Framed by the same dashes and dot as footZh, but in lower case and with halves of unequal
   * length.
   */
  footEn: string;
  /**
   * Often the same words as the gold mark in symbolClauseZh, but not derived from it: dashi has 宝瓶
   * there and 宝瓶之光 here. A change of symbol has to be made in both places.
   */
  fateSymbolZh: string;
  /**
   * Capitalised as a title, “The sword of wisdom”, where the clause has “the sword of wisdom”. The
   * one can't simply be cut out of the other.
   */
  fateSymbolEn: string;
  /**
   * Two finished sentences, each with its 。: the first reads the symbol, the second turns to 你.
   */
  fateDescZh: string;
  /**
   * Two finished sentences with capitals and full stops, so it can stand as a paragraph and needs
   * nothing added.
   */
  fateDescEn: string;
  /**
   * Ends with 。, unlike teachingZh. Where it says 祂, the deity must have been named before.
   */
  dayTeachZh: string;
  /**
   * Starts in lower case but ends with a full stop, so it finishes a sentence begun elsewhere. In
   * amituofo's text the stop stands inside the quotation mark, “quickly.”, so a check for a final
   * “.” would miss it.
   */
  dayTeachEn: string;
  /**
   * Speaks of 它 or 这一分 without saying what is meant, so the words before it must name that. The
   * text thus fits whichever element is put there.
   */
  yongTeachZh: string;
  /**
   * Says “it” for something named earlier and closes the sentence with its own full stop. For
   * puxian, “wood: ” before it would give “wood: it lays you a stone to step off from.”
   */
  yongTeachEn: string;
}

/**
 * No field of a voice is optional, so an entry that lacks one language fails to compile. Readonly
 * protects the entries from being replaced but not the strings inside them. Placeholders are plain
 * text to the compiler, so a misspelt one goes unnoticed there.
 */
export const guardianNarratives: Readonly<Record<GuardianKey, GuardianVoice>> = {
  qianshouGuanyin: {
    fateElement: "water",
    pointZh: "先接住自己",
    pointEn: "catch yourself first",
    gapZh: "放心不下",
    gapEn: "worry that never rests",
    reasonZh: "谁喊一声，你都先应了",
    reasonEn: "you answer whoever calls",
    softZh: "见不得人受苦",
    softEn: "a born comforter",
    symbolClauseZh: "以{{gold:千手千眼}}看顾四方",
    symbolClauseEn: "looks to every side with {{gold:a thousand hands and eyes}}",
    teachingZh: "能帮的伸手，帮不了的放手",
    teachingEn: "help where you can, and open your hand where you can't",
    scatterZh: "分给众人的心力",
    scatterEn: "the care you hand out in all directions",
    gainZh: "力量",
    gainEn: "strength",
    preceptTextZh: "命里的{{strong}}已经够忙了，今天把一只手留给自己。向{{yongEl}}靠一靠：{{advice}}。",
    preceptTextEn:
      "Your {{strong}} energy has worked hard enough: keep one hand free for yourself today. Lean toward {{yongEl}}: {{advice}}.",
    preceptYiZh: "先问自己",
    preceptYiEn: "Ask yourself first",
    preceptJiZh: "有求必应",
    preceptJiEn: "Saying yes to all",
    closeZh: "手空下来，才接得住自己",
    closeEn: "An empty hand can hold you too",
    footZh: "— 慢慢应 · 轻轻放 —",
    footEn: "— answer slowly · let go gently —",
    fateSymbolZh: "千手千眼",
    fateSymbolEn: "A thousand hands",
    fateDescZh: "一只手一只眼，看见了才伸手。你也可以先看清，再答应。",
    fateDescEn:
      "Each hand holds an eye: it sees before it reaches out. You too may look first and promise later.",
    dayTeachZh: "祂有一千只手，也不曾用它们替人走路。",
    dayTeachEn: "even a thousand hands never walked the road for anyone.",
    yongTeachZh: "补上这一分，你就不必事事亲手去接。",
    yongTeachEn: "with that much more of it you don't have to catch everything yourself.",
  },
  xukongzhang: {
    fateElement: "earth",
    pointZh: "心里留白",
    pointEn: "keep some room inside",
    gapZh: "装得太满",
    gapEn: "overfull heart",
    reasonZh: "怕漏掉一样，就样样都收着",
    reasonEn: "you keep everything for fear of losing one thing",
    softZh: "想给所有人留一份",
    softEn: "a generous giver",
    symbolClauseZh: "捧着{{gold:如意宝珠}}，胸中却空阔如天",
    symbolClauseEn: "carries {{gold:a wish-granting jewel}} and a heart as empty as the sky",
    teachingZh: "先腾出地方，好东西才进得来",
    teachingEn: "make room, and good things can come in",
    scatterZh: "收在各个角落的念头",
    scatterEn: "the thoughts you keep in every corner",
    gainZh: "余裕",
    gainEn: "ease",
    preceptTextZh: "{{strong}}在你命里占了不少地方。今天腾一格给{{yongEl}}，从小事做起：{{advice}}。",
    preceptTextEn:
      "Your {{strong}} energy has filled its shelves. Clear one for {{yongEl}} today and begin small: {{advice}}.",
    preceptYiZh: "清出一格",
    preceptYiEn: "Empty one shelf",
    preceptJiZh: "越堆越高",
    preceptJiEn: "Piling higher",
    closeZh: "天空什么都不占，所以什么都放得下",
    closeEn: "The sky keeps nothing, and so it has room for all",
    footZh: "— 留一点空 · 来一点光 —",
    footEn: "— a little space · a little light —",
    fateSymbolZh: "如意宝珠",
    fateSymbolEn: "The wish-granting jewel",
    fateDescZh: "珠子圆满，是因为里头什么也没有塞。你的福气也要一块空地来落。",
    fateDescEn:
      "The jewel is whole because nothing was stuffed into it. Good fortune needs an empty place to land.",
    dayTeachZh: "祂的宝库叫虚空，钥匙就是放下一件。",
    dayTeachEn: "the storehouse is called empty space, and letting one thing go is its key.",
    yongTeachZh: "有了它，收进来的东西才各有各的位置。",
    yongTeachEn: "it gives each thing that you keep a place of its own.",
  },
  wenshu: {
    fateElement: "metal",
    pointZh: "分清这一件",
    pointEn: "tell this one thing apart",
    gapZh: "想得太多",
    gapEn: "thinking in circles",
    reasonZh: "每条路你都替它找了理由",
    reasonEn: "you have found a reason for every road",
    softZh: "生怕选错会伤到人",
    softEn: "a careful friend",
    symbolClauseZh: "举着{{gold:智慧之剑}}，只斩缠住人的那根线",
    symbolClauseEn: "lifts {{gold:the sword of wisdom}} and cuts only the thread that ties you",
    teachingZh: "一次只问一个问题",
    teachingEn: "ask one question at a time",
    scatterZh: "绕来绕去的思量",
    scatterEn: "the thoughts that go round and round",
    gainZh: "主见",
    gainEn: "clarity",
    preceptTextZh:
      "命中{{strong}}热闹，念头也跟着热闹。写下一个最要紧的问题，再借{{yongEl}}静一静：{{advice}}。",
    preceptTextEn:
      "When your {{strong}} energy runs high, thoughts crowd in. Write down the one question that matters, then let {{yongEl}} quiet you: {{advice}}.",
    preceptYiZh: "写下来",
    preceptYiEn: "Write it down",
    preceptJiZh: "反复推演",
    preceptJiEn: "One more round",
    closeZh: "剑不在快，在知道停在哪里",
    closeEn: "A good blade knows where to stop",
    footZh: "— 问得清 · 走得轻 —",
    footEn: "— ask clearly · walk lightly —",
    fateSymbolZh: "智慧之剑",
    fateSymbolEn: "The sword of wisdom",
    fateDescZh: "这把剑不伤人，只把真的和怕的分开。你手里那团线，剪一刀就松了。",
    fateDescEn:
      "This sword wounds nobody; it parts what is true from what is feared. One cut will loosen your knot.",
    dayTeachZh: "祂骑着狮子走路，狮子从不为回头而回头。",
    dayTeachEn: "the lion that carries this guardian never looks back just to look back.",
    yongTeachZh: "添上这一分，主意会自己沉到底。",
    yongTeachEn: "a little more of it, and your answer settles by itself.",
  },
  puxian: {
    fateElement: "earth",
    pointZh: "走出下一步",
    pointEn: "take the next step",
    gapZh: "迟迟未动",
    gapEn: "waiting for the right moment",
    reasonZh: "愿望太大，大得不知从哪里下脚",
    reasonEn: "the wish is so large that it offers no foothold",
    softZh: "怕辜负了心愿",
    softEn: "a keeper of promises",
    symbolClauseZh: "乘着{{gold:六牙白象}}，一步是一步",
    symbolClauseEn: "rides {{gold:a white elephant with six tusks}}, one firm step after another",
    teachingZh: "把大愿拆成今天的一件小事",
    teachingEn: "cut the great wish down to one small thing today",
    scatterZh: "许过的许多愿",
    scatterEn: "your many good intentions",
    gainZh: "行动力",
    gainEn: "momentum",
    preceptTextZh: "你的{{strong}}不缺力气，缺的是一个开头。今天就从{{yongEl}}开始：{{advice}}。",
    preceptTextEn:
      "Your {{strong}} energy is strong enough and only needs a beginning. Begin today with {{yongEl}}: {{advice}}.",
    preceptYiZh: "做完一件",
    preceptYiEn: "Finish one thing",
    preceptJiZh: "从明天起",
    preceptJiEn: "“From tomorrow on”",
    closeZh: "象走得慢，从没走错方向",
    closeEn: "An elephant is slow, and it arrives",
    footZh: "— 愿要大 · 步要小 —",
    footEn: "— wish greatly · step small —",
    fateSymbolZh: "六牙白象",
    fateSymbolEn: "The white elephant",
    fateDescZh: "象背上驮着愿望，脚下踩的是泥地。你的愿也要沾一点土，才走得起来。",
    fateDescEn:
      "The elephant carries vows on its back and has mud under its feet. Your wish needs some earth on it too.",
    dayTeachZh: "十个大愿里，没有一个是一天走完的。",
    dayTeachEn: "of the ten great vows not one was walked in a day.",
    yongTeachZh: "它替你垫一块石头，好踩着跨出去。",
    yongTeachEn: "it lays you a stone to step off from.",
  },
  dashi: {
    fateElement: "fire",
    pointZh: "照一处，亮一处",
    pointEn: "light one place at a time",
    gapZh: "停不下来",
    gapEn: "restlessness",
    reasonZh: "一停就怕落在后面",
    reasonEn: "a halt feels like falling behind",
    softZh: "想早一点赶到人前接应",
    softEn: "a tireless helper",
    symbolClauseZh: "头顶{{gold:宝瓶}}，里面盛的全是光",
    symbolClauseEn: "wears {{gold:a vase of light}} in the crown",
    teachingZh: "跑之前，先看清要去哪里",
    teachingEn: "before you run, look where to",
    scatterZh: "四面八方的冲劲",
    scatterEn: "the drive that pulls you every way",
    gainZh: "光亮",
    gainEn: "light",
    preceptTextZh:
      "你的{{ele}}今天有点急，{{strong}}又在旁边催。今天只做一件事，{{hl:做完再看下一件}}；借{{yongEl}}歇脚：{{advice}}。",
    preceptTextEn:
      "Your {{ele}} nature is in a hurry, and your {{strong}} energy spurs it on. Do one thing today before you look at the next, and rest with {{yongEl}}: {{advice}}.",
    preceptYiZh: "歇一歇脚",
    preceptYiEn: "A short rest",
    preceptJiZh: "同时开工",
    preceptJiEn: "All at once",
    closeZh: "光不追人，它只是在那里",
    closeEn: "Light chases nobody; it is simply there",
    footZh: "— 慢半步 · 亮一程 —",
    footEn: "— half a step slower · a mile brighter —",
    fateSymbolZh: "宝瓶之光",
    fateSymbolEn: "The vase of light",
    fateDescZh: "瓶口收着，光才照得远。你的劲头收一收，也能照见更远的路。",
    fateDescEn:
      "A narrow neck sends the light far. Gather your drive a little, and it shows you more of the road.",
    dayTeachZh: "祂走一步，大地为之一动；所以祂走得不急。",
    dayTeachEn: "at each step the earth trembles, and so no step is hurried.",
    yongTeachZh: "有它在旁，跑累了也有个地方坐下。",
    yongTeachEn: "beside it there is somewhere to sit when you are tired of running.",
  },
  dari: {
    fateElement: "fire",
    pointZh: "你就在中间",
    pointEn: "you are the middle",
    gapZh: "围着别人转",
    gapEn: "need to please",
    reasonZh: "总在等谁点头，才敢觉得好",
    reasonEn: "you wait for somebody's nod before you call it good",
    softZh: "盼着大家都高兴",
    softEn: "a generous host",
    symbolClauseZh: "端坐{{gold:日轮}}当中，不向哪边倾",
    symbolClauseEn: "sits in the middle of {{gold:the sun's disk}} and leans to no side",
    teachingZh: "先合自己的意，再问别人的意见",
    teachingEn: "know your own mind, then ask what others think",
    scatterZh: "挂在别人脸色上的心思",
    scatterEn: "the thoughts you hang on other people's faces",
    gainZh: "分量",
    gainEn: "poise",
    preceptTextZh: "{{strong}}在外头转得热闹，你在里头坐稳就好。今天给{{yongEl}}留个座：{{advice}}。",
    preceptTextEn:
      "Let your {{strong}} energy whirl outside while you sit still inside. Keep a seat for {{yongEl}} today: {{advice}}.",
    preceptYiZh: "自己拿主意",
    preceptYiEn: "Decide yourself",
    preceptJiZh: "看人脸色",
    preceptJiEn: "Reading faces",
    closeZh: "太阳从不问谁在看它",
    closeEn: "The sun never asks who is watching",
    footZh: "— 坐得正 · 照得匀 —",
    footEn: "— sit upright · shine evenly —",
    fateSymbolZh: "日轮",
    fateSymbolEn: "The sun's disk",
    fateDescZh: "轮子转得再快，轴心是静的。你回到轴心，日子就不晃了。",
    fateDescEn: "However fast a wheel turns, its hub is still. Go back to the hub and the days stop shaking.",
    dayTeachZh: "祂的光照着每个人，也从来算上了你。",
    dayTeachEn: "that light falls on everyone, and you were always counted in.",
    yongTeachZh: "它让你坐得住，不必时时起身去迎。",
    yongTeachEn: "it lets you stay seated instead of jumping up for everybody.",
  },
  amituofo: {
    fateElement: "fire",
    pointZh: "慢慢来，光一直在",
    pointEn: "take your time; the light stays on",
    gapZh: "怕来不及",
    gapEn: "fear of being late",
    reasonZh: "总拿自己和走在前面的人比",
    reasonEn: "you measure yourself against those who walk ahead",
    softZh: "想守住每个人",
    softEn: "a faithful guardian",
    symbolClauseZh: "身后那圈{{gold:无量光}}，不挑人，也不催人",
    symbolClauseEn: "sends out {{gold:boundless light}} that picks nobody and hurries nobody",
    teachingZh: "把「赶快」换成「还有时间」",
    teachingEn: "trade “hurry” for “there's time”",
    scatterZh: "四处张望的着急",
    scatterEn: "the hurry that looks in all directions",
    gainZh: "底气",
    gainEn: "calm",
    preceptTextZh: "命里{{strong}}当令，心容易被推着走。今天走慢一点，到{{yongEl}}身边停一停：{{advice}}。",
    preceptTextEn:
      "Your {{strong}} energy hurries the heart along. Go a little slower today and stop beside {{yongEl}}: {{advice}}.",
    preceptYiZh: "慢一步",
    preceptYiEn: "One step slower",
    preceptJiZh: "独自硬撑",
    preceptJiEn: "Toughing it out",
    closeZh: "光照得到的地方，都是路",
    closeEn: "Wherever light falls there is a way",
    footZh: "— 走得慢 · 到得了 —",
    footEn: "— slowly · and you arrive —",
    fateSymbolZh: "无量光",
    fateSymbolEn: "Boundless light",
    fateDescZh: "无量，就是不必分给谁多一点。轮到你的那份，一直留着。",
    fateDescEn: "Boundless means that nobody needs to get more than another. Your share is still there.",
    dayTeachZh: "祂许过四十八个愿，没有一个写着「要快」。",
    dayTeachEn: "among forty-eight vows there is none that says “quickly.”",
    yongTeachZh: "靠近它的日子，你最不慌。",
    yongTeachEn: "on the days you spend near it, nothing is urgent.",
  },
  budong: {
    fateElement: "metal",
    pointZh: "站稳再开口",
    pointEn: "stand firm, then speak",
    gapZh: "容易被激起来",
    gapEn: "quick temper",
    reasonZh: "听不得一句不公道的话",
    reasonEn: "you can't hear an unfair word and be silent",
    softZh: "护着弱小",
    softEn: "a born protector",
    symbolClauseZh: "坐在{{gold:磐石}}上，火在身后，人纹丝不动",
    symbolClauseEn: "sits on {{gold:bare rock}} with fire behind and doesn't stir",
    teachingZh: "火气来时，先数脚下的石头",
    teachingEn: "when anger comes, feel the stone under your feet",
    scatterZh: "为小事烧掉的火气",
    scatterEn: "the fire you spend on trifles",
    gainZh: "定力",
    gainEn: "firmness",
    preceptTextZh:
      "命里{{strong}}一动，话就到了嘴边。今天先喝一口水再回，让{{yongEl}}替你压一压：{{advice}}。",
    preceptTextEn:
      "When your {{strong}} energy stirs, the words are out already. Take a sip of water before you answer, and let {{yongEl}} steady you: {{advice}}.",
    preceptYiZh: "停三口气",
    preceptYiEn: "Three breaths",
    preceptJiZh: "当场较真",
    preceptJiEn: "Settling it now",
    closeZh: "不动，是把力气留给要紧的那一下",
    closeEn: "Stillness saves its strength for the moment that counts",
    footZh: "— 心要热 · 脚要稳 —",
    footEn: "— a warm heart · firm feet —",
    fateSymbolZh: "磐石与火",
    fateSymbolEn: "Rock and fire",
    fateDescZh: "火在背后，不在手里。你的脾气也可以只照亮，不伤人。",
    fateDescEn: "The fire is behind, not in the hand. A temper can give light without burning anyone.",
    dayTeachZh: "祂面带怒容，护的却是每一个胆小的人。",
    dayTeachEn: "the angry face is there to protect whoever is afraid.",
    yongTeachZh: "多它一分，你脚下就多一块石头。",
    yongTeachEn: "each bit of it is one more stone to stand on.",
  },
};
