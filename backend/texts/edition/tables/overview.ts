/*
 * Holds the fixed wording for a chart reading as constant lookup tables, with no logic of its own.
 * A reader picks a row by stem, pillar, strength level, ten-god pattern or element, and gets text
 * with Chinese first and English second. Since the tables are typed as Record over those key
 * unions, a key left out fails type checking. Some entries are whole passages, while others are
 * fragments without a capital or full stop, meant to be joined into a longer sentence. Words in
 * braces, such as {few} or {least}, are plain characters here and have to be replaced before the
 * text is shown.
 */
import type { TenGod } from "#/backend/chart/pairs";
import type { Pair } from "#/backend/texts/choose";
import type { Passage, Practice, Summary } from "#/backend/texts/passage";
import type { StrengthLevel } from "#/contract/chart";
import type { ElementKey, Pillar } from "#/contract/common";
import type { Stem } from "#/lore/ganzhi";

/** What the day stem is like, in one picture, and an old verse on it. */
export const stems: Record<Stem, { picture: Pair; text: Pair; verse: Pair; meaning: Passage }> = {
  甲: {
    picture: ["一棵大树", "a tall tree"],
    text: [
      "甲木像大树，认准了就往上长。定下的事你很少改，弯腰倒是难：道歉、求人、说一句软话，到了嘴边又咽回去。别人爱到你这儿乘凉，讨一句准话，歇够了就走。你自己累了，还是站着。",
      "Jia Wood is a tall tree, and it knows one direction, which is up. Once you've decided something, it stays decided. What's hard for you is bending: the apology, the favor you'd have to ask, the soft word at the right time. People like to sit in your shade. They come for a straight answer, rest a little and go on their way. When you're tired yourself, you stay standing, as trees do.",
    ],
    verse: [
      "《滴天髓》云：地润天和，植立千古。",
      "《滴天髓》, Drops of Heaven's Marrow: “With moist ground and a mild sky, it stands for a thousand years.”",
    ],
    meaning: {
      text: [
        "地不干，天不烈，一棵树就能站上千年。书里夸的是地方，没提树有多大力气。你在一处待得住，也容易待得太久。每年生日问自己一句：这一年在这里，我学会了什么？答不上来，就换点新土：换个老师，换条路，换几本书。",
        "The book praises the ground. It doesn't say a word about how strong the tree is. You stay where you are for a long time, sometimes for too long. On every birthday, ask yourself what you've learned in this place since the last one. If nothing comes to mind, change the soil a little: a new teacher, a new route, other books.",
      ],
    },
  },
  乙: {
    picture: ["一株藤", "a vine"],
    text: [
      "乙木像藤，本事在软。高墙绕着走，矮墙爬过去，从不跟石头较劲。藤也最认地方：靠着树就往高处长，落在空地上就只能铺开。搬家、换个过法、交新朋友，对你都是大事，跟谁待得久，你就越来越像谁。",
      "Yi Wood is a vine, and a vine gets its way by being soft. It goes around the high wall and over the low one, and it never argues with a stone. It also depends on where it's planted: next to a tree it climbs, and on bare ground it spreads. A new street, a new routine or a new friend is a big thing for you. You grow to be like the people you spend your days with.",
    ],
    verse: [
      "《滴天髓》云：藤萝系甲，可春可秋。",
      "《滴天髓》, Drops of Heaven's Marrow: “A vine tied to a great tree is at home in spring and in fall.”",
    ],
    meaning: {
      text: [
        "甲是大树。藤自己站不高，有了靠的，换季也照样长。你的树不一定是人，也许是一门手艺、一条走熟的河堤、星期三晚上的合唱。想想最难的那一年，你靠的是什么，把它留在每个星期里。",
        "The great tree is called Jia. A vine can't stand up by itself, and with something to hold on to, it doesn't care what season it is. Your tree doesn't have to be a person. It may be a craft, a path along the river or a choir on Wednesdays. Think of what held you up in your hardest year, and keep a place for it in every week.",
      ],
    },
  },
  丙: {
    picture: ["一个太阳", "a sun"],
    text: [
      "丙火像太阳，照谁都一样亮。老朋友、新邻居、楼下修车的师傅，在你这儿得到同一张笑脸。你的心情也摊在外面，是阴是晴，一看就知道。最亲的人有时会委屈：他们想要单独的一份，领到的还是大家那一份。",
      "Bing Fire is the sun, and the sun has no favorites. Old friends, new neighbors and the man who fixes your bike all get the same smile. Your moods are public, too: anybody can see whether it's clear or cloudy. The people closest to you sometimes feel shortchanged. They were hoping for a ray of their own, and they got what the whole street got.",
    ],
    verse: [
      "《滴天髓》云：能煅庚金，逢辛反怯。",
      "《滴天髓》, Drops of Heaven's Marrow: “It can forge Geng, the iron, and turns shy before Xin, the silver.”",
    ],
    meaning: {
      text: [
        "庚是生铁，辛是银饰：太阳炼得了铁，见了银饰反倒手软。嗓门大的人吓不住你；有人轻轻说一句“算了，我自己来”，你就什么都揽过来了。遇上说话轻的人，也问清楚他要的是什么，也许他真想自己来。",
        "Loud people don't scare you. It's the soft-spoken ones who can do what they like with you. Somebody murmurs, “Never mind, I'll do it myself,” and you've taken the whole thing off their hands. Ask the quiet ones, too, what it is they want. Perhaps they did mean to do it themselves.",
      ],
      advice: ["ask"],
    },
  },
  丁: {
    picture: ["一盏灯", "a lamp"],
    text: [
      "丁火像灯，照得不远，照得细。跟你说话的人，会觉得屋里只坐着他一个；你手里的事，边边角角都看得见。灯圈外面就顾不上了：锅里的汤、没回的消息、站在门口的人。你怕打断，断一次，要过好一会儿，火苗才稳得住。",
      "Ding Fire is a lamp. It doesn't reach far, and up close it shows everything. Whoever is talking to you feels like the only person in the room, and whatever you work on, you see into every corner of it. Outside the circle it's dark: the pot on the stove, the unanswered message, the friend at the door. Interruptions are like a draft. After each one, it takes a while before you burn steadily again.",
    ],
    verse: [
      "《滴天髓》云：旺而不烈，衰而不穷。",
      "《滴天髓》, Drops of Heaven's Marrow: “At its height it doesn't scorch, and at its lowest it doesn't go out.”",
    ],
    meaning: {
      text: [
        "旺的时候不烫手，弱的时候也不灭。你高兴起来不吵人，难过了照常做饭、回消息，谁也看不出灯油快没了。跟一个信得过的人约好暗号，比如“我今天早睡”，他听见了，就知道该来陪你坐坐。",
        "When you're happy you aren't loud about it, and when you're low you still cook dinner and answer messages. Nobody can tell that the oil is running out. Agree on a code with somebody you trust. “I'm going to bed early” will do, as long as they know that it means “Come and sit with me.”",
      ],
      advice: ["speak"],
    },
  },
  戊: {
    picture: ["一座山", "a mountain"],
    text: [
      "戊土像山，天天都在老地方。一家面馆、一种牙膏、几个朋友，你认准了就很多年不换。别人的日子乱了，爱来你身边坐坐，看你还是老样子，他们心里就定了。代价是新鲜事来得少，它们不会自己爬上山。",
      "Wu Earth is a mountain, and people find it where they left it. You settle on a pizza place, a brand of toothpaste and a few friends, and that's that for years. When other people's lives turn upside down, they come and sit with you for a while. You're the same as ever, and it calms them. But you don't get much news up there. New things rarely climb a mountain by themselves.",
    ],
    verse: [
      "《滴天髓》云：静翕动辟，万物司命。",
      "《滴天髓》, Drops of Heaven's Marrow: “At rest it gathers in; when it stirs, it opens, and all things depend on it.”",
    ],
    meaning: {
      text: [
        "翕是合上，辟是打开。山静着的时候把东西收进去，动的时候才放出来，万物都在等它。你也一样，一件事能在心里收很久，等你的人抬头，只看见一座山。不用催自己，告诉他们你想到哪儿了，哪怕才一半。",
        "Gathering in is what you do best. You take a question and keep it for a long time, and the people waiting for an answer look up and see a mountain. There's no hurry. Just tell them how far you've gotten, even if it's only halfway.",
      ],
      advice: ["speak"],
    },
  },
  己: {
    picture: ["一片园子", "a garden"],
    text: [
      "己土像园子，什么种在你这儿都肯长。半死的盆栽、刚入门的新手、别人说了一半的点子，跟你待一阵，就有了样子。你等得起，也不怕脏了手。你下不去手的是拔：多年不穿的大衣，只剩你一头热的来往，总想着再等等，兴许还能活。",
      "Ji Earth is a garden, and what's left with you tends to grow. A half-dead plant, a beginner, an idea that somebody only half explained: after a while with you, they look like something. You can wait, and you don't mind getting your hands dirty. What you can't do is weed. There's the coat you haven't worn in years and the friendship that only you keep up, and you always think they might come back to life.",
    ],
    verse: [
      "《滴天髓》云：不愁木盛，不畏水狂。",
      "《滴天髓》, Drops of Heaven's Marrow: “It doesn't worry when Wood grows thick, and it isn't afraid when Water runs wild.”",
    ],
    meaning: {
      text: [
        "草木长疯了，它不愁；大水漫过来，它不怕。别人家的乱，你也接得住：孩子在哭，大人吵了一半，你进门先烧一壶水。倒是太平的日子，没人想起你。别等出事，挑个没事的晚上，叫他们来坐坐。",
        "Other people's chaos doesn't scare you, either. The baby's crying, the grown-ups are halfway through a fight, and you walk in and start dinner. It's on the quiet days that nobody thinks of you. Don't wait for the next disaster. Have them over on an evening when nothing's wrong.",
      ],
    },
  },
  庚: {
    picture: ["一块好铁", "a piece of good iron"],
    text: [
      "庚金像铁，越用越亮。手上有件难事，你话少了，动作快了，心情反而好。该断的，你断得干脆：旁人还在可惜那张旧沙发，你已经打了电话叫人来搬。刀快，也有切早了的时候：过了一年，你偶尔还会想起那张沙发。",
      "Geng Metal is iron, and iron gets brighter with use. When there's something hard to do, you talk less, work faster and feel better. You're good at a clean cut: while everybody else is still saying goodbye to the old sofa, you've had it picked up. Sometimes the blade is a little too quick. A year later, you still catch yourself thinking about that sofa.",
    ],
    verse: [
      "《滴天髓》云：得水而清，得火而锐。",
      "《滴天髓》, Drops of Heaven's Marrow: “With Water it turns clear, and with Fire it turns keen.”",
    ],
    meaning: {
      text: [
        "铁要过火才锋利，过水才干净。火是难事，水是肯听你说完的人，两样你都少不了。难事你自己会找，跟人说说有多难，你常常省了。辛苦的那天，睡觉以前找个人讲十分钟，先说好：不用替我想办法。",
        "Fire is a hard job, and Water is somebody who lets you finish your sentence. You need both. The hard jobs you find by yourself. What you skip is telling anybody how hard they were. After a rough day, take ten minutes to tell somebody about it before you sleep. Say first that you aren't looking for a solution.",
      ],
      advice: ["speak"],
    },
  },
  辛: {
    picture: ["一件银饰", "a piece of fine silver"],
    text: [
      "辛金像银饰，好在细处。画挂歪了，汤咸了半分，谁的笑慢了一拍，你都知道。自己做的东西，要到看不出接缝，你才肯拿出来。银子软，也容易留印子：别人随口一句，说完就忘了，你能带着过三天。",
      "Xin Metal is fine silver, and its worth is in the details. You notice the crooked picture, the extra pinch of salt and the smile that came a moment late. Whatever you make yourself stays in the drawer until nobody could find the seam. Silver is soft, though, and it marks easily. Somebody makes a remark and has forgotten it by the elevator, and you carry it around for three days.",
    ],
    verse: [
      "《滴天髓》云：畏土之叠，乐水之盈。",
      "《滴天髓》, Drops of Heaven's Marrow: “It dreads being buried in Earth and delights in plenty of Water.”",
    ],
    meaning: {
      text: [
        "银子怕一层层埋在土里，喜欢清水冲一冲。你也怕堆：东西多了，事情多了，人就发闷，说不上哪里不对。心里乱的时候，不急着想明白，把眼前这张桌子收空、擦干净，再坐下来想。",
        "Silver loses its shine under a pile, and so do you. With too many things around you and too many errands in your head, you go dull, and you couldn't say what's wrong. Don't try to think your way out. Clear the table in front of you, wipe it down, and then sit and look again.",
      ],
    },
  },
  壬: {
    picture: ["一条大河", "a wide river"],
    text: [
      "壬水像大河，总在往前走。这条路不通，你已经看好了下一条；到了生地方，别人还在认路，你连哪家早点好吃都知道了。没有期限的事，你会漫得到处都是，开了十个头也不嫌多。给它修两道岸，一道是做什么，一道是哪天要，你走得比谁都快。",
      "Ren Water is a wide river, always on its way somewhere. If one road is closed, you've already thought of another. In a strange town, you know where to get breakfast while the others are still looking at the map. Without a deadline, though, you spread out like a flood, and ten half-finished things don't strike you as many. Give yourself two banks, a goal and a date, and nobody moves faster.",
    ],
    verse: [
      "《滴天髓》云：刚中之德，周流不滞。",
      "《滴天髓》, Drops of Heaven's Marrow: “Firm at heart, it flows everywhere and never comes to a stop.”",
    ],
    meaning: {
      text: [
        "水面是软的，中间那股劲是硬的，所以流到哪里都不停。人家看你好说话，其实你早就定了：你不争，绕个弯就走了，只剩他还站在老地方等。走以前，跟等你的人说一声。",
        "You rarely argue. You made up your mind some time ago, and you simply go around, and somebody's left standing at the old bend, still waiting for you. Before you move on, tell them.",
      ],
      advice: ["speak"],
    },
  },
  癸: {
    picture: ["一场细雨", "a soft rain"],
    text: [
      "癸水像细雨，不声不响就进去了。谁跟谁闹了别扭，没人说，你脱外套的工夫就知道；你随口提的主意，过两个月大家都在用，都当是自己想的。雨渗得进去，也会把东西带回来：陪人难过一下午，到了晚上，你分不清那份难过是谁的。",
      "Gui Water is a soft rain that gets in everywhere without a sound. Two people have had a fight, nobody mentions it, and you know before your coat is off. You drop an idea in passing, and two months later everybody uses it and thinks it was theirs. It works the other way, too. Spend an afternoon with somebody sad, and by evening you can't tell whose sadness it is.",
    ],
    verse: [
      "《滴天髓》云：癸水至弱，达于天津。",
      "《滴天髓》, Drops of Heaven's Marrow: “The weakest of all waters, it reaches the ford of the Milky Way.”",
    ],
    meaning: {
      text: [
        "天津是银河上的渡口：最细的一股水，走到了最远的地方。你做成的事，多半也是一点一点来的，哪一天看都不起眼，你就以为自己没动。留一份最早的样子，头一张画、头一页字都行，过三个月拿出来比一比。",
        "You get far in the same way, a little at a time. No single day looks like much, so you think you're standing still. Keep the first version of whatever you're working on, the first drawing or the first page. Take it out after three months, and put the two side by side.",
      ],
    },
  },
};

/** What the verse on 乙 means when 甲, the tree, stands in one of these pillars. */
export const treeIn: Record<Exclude<Pillar, "day">, Passage> = {
  year: {
    text: [
      "甲是大树，它就在你的年柱上，那是家里人和老朋友的位置。藤攀上了树，春天秋天都能长。遇到难事，先去找他们，别等到撑不住。",
      "The great tree is called Jia, and it stands in your year pillar, the place of family and old friends. A vine that has found its tree can grow in any season. When something's hard, go to them first, and go before you're worn out.",
    ],
    advice: ["ask"],
  },
  month: {
    text: [
      "甲是大树，你的月柱上正好立着一棵。月柱是父母、师傅和一起做事的人坐的地方：有人走在你前头，你顺着他爬过的路往上爬，省一半力气。事情卡住了，拿去给他看，半成品就行，做好了他反而帮不上。",
      "The great tree is called Jia, and there's one in your month pillar, the place of parents, teachers and the people you work with. Somebody has gone up ahead of you, and you can climb where they climbed. When you're stuck, show them what you have. Half-finished is best, because that's when they can still help.",
    ],
    advice: ["ask"],
  },
  hour: {
    text: [
      "甲是大树，你的那一棵长在时柱上，那是晚辈和往后日子的位置。你的靠山来得晚一点，也许比你年轻，也许是你自己一手带大的。别等人家有了白头发才信他，遇到新鲜事，就问问比你小的人会怎么办。",
      "The great tree is called Jia, and yours grows in the hour pillar, the place of younger people and later years. Your support comes a little late. It may be younger than you are, and you may have raised it yourself. Don't wait for gray hair before you trust an opinion. When something's new to you, ask somebody younger what they would do.",
    ],
    advice: ["ask"],
  },
};

/**
 * The same level is worded at four lengths, so a change in tone has to be carried through all of
 * them. The summary and text are full sentences, while name and inShort are fragments that need a
 * sentence around them. The English inShort opens with "and", so it can't stand first: "a tall
 * tree" from the stems, "that pays its own way" from the patterns and "and tires easily" from here
 * read on as one phrase. The advice tags follow what the text tells the reader to do: weak says to
 * ask sooner and rest sooner and carries "ask" and "rest", while balanced carries no tags.
 */
export const strengths: Record<StrengthLevel, Passage & Summary & { name: Pair; inShort: Pair }> = {
  weak: {
    summary: [
      "你不缺本事，只是精力耗得快。歇够了，有人搭手，你能走很远。",
      "You have plenty to give, and you run out of energy before you run out of will. Rested, and with somebody to help, you'll go a long way.",
    ],
    text: [
      "身弱是说，盘里帮你的字少，要你出力的字多。别人忙完一天睡一觉就好，你得缓两天。这样的人感受细，做事周到，也常常撑到最后才肯开口。早一点开口，早一点歇，你会发现自己并不弱。",
      "“Weak” means that few signs in your chart feed you, and most of them want something from you. Others sleep off a hard day in one night. You need two. People like this notice everything, do things with care, and ask for help about a week too late. Ask sooner and rest sooner, and you'll find that you aren't weak at all.",
    ],
    name: ["身弱", "on the weak side"],
    inShort: ["也容易累", "and tires easily"],
    advice: ["ask", "rest"],
  },
  balanced: {
    summary: [
      "你的力气有多有少，看那几天过得好不好。把日子过顺，比咬牙管用。",
      "Some weeks you could carry anything, and some weeks you can't. It depends on how you live, more than on how hard you try.",
    ],
    text: [
      "中和是说，盘里帮你的字和要你出力的字，差不多打平。你有多大力气，要看最近过得怎样：睡了几个好觉，又碰上顺心事，你什么都敢答应；换个时候，同样的事能把你压趴下。麻烦在于，话是好日子里说的，活是平常日子里干的。约事情的时候，按普通的一天来算。",
      "“Balanced” means that what feeds you in the chart and what wants something from you come out about even. How strong you are depends on how you've been living. After a few good nights and a kind word, you'll say yes to anything, and two weeks later the same job can flatten you. The trouble is that you promise on the good days and deliver on the ordinary ones. When you make plans, plan for an ordinary day.",
    ],
    name: ["中和", "evenly balanced"],
    inShort: ["状态有起有落", "and is at its best after a good night"],
  },
  strong: {
    summary: [
      "你不缺力气，缺的是搭手的人。留一点给他们做。",
      "You have strength to spare and hardly anybody to share the work with. Do a little less, and there's room for somebody else.",
    ],
    text: [
      "身强是说，盘里帮你的字多，你自己就站得稳。难事来了，你一个人就扛了，想不到要喊人；真有人来帮，你又嫌他慢，顺手替他做完了。日子一长，大家以为你用不着谁，连问都不问。挑一件你拿手的小事交给别人，做得慢也别接回来。",
      "“Strong” means that much of your chart stands behind you. When something's hard you get to work, and it doesn't occur to you to call anybody. If somebody does come to help, you find them slow and finish it for them. After a few years people think you need no one, and they stop asking. Pick one small thing that you do better than anybody, hand it over, and don't take it back when it goes slowly.",
    ],
    name: ["身强", "on the strong side"],
    inShort: ["力气也足", "and doesn't tire easily"],
    advice: ["ask"],
  },
};

/** What the pattern adds to the picture of the stem. */
export const patternsInShort: Record<TenGod, Pair> = {
  比肩: ["凡事靠自己", "that pays its own way"],
  劫财: ["护着朋友", "that stands by its friends"],
  食神: ["懂得享受", "that enjoys the good things"],
  伤官: ["有话直说", "that says what it thinks"],
  偏财: ["看得懂人", "that reads people well"],
  正财: ["做事实在", "that gets things done"],
  偏官: ["时时警醒", "that's always on the alert"],
  正官: ["说话算数", "that keeps its word"],
  偏印: ["想法和人不同", "that thinks its own thoughts"],
  正印: ["听得进人说话", "that has time for people"],
};

/** What one has plenty of, and what one has least of. */
export const plenty: Record<ElementKey, Pair> = {
  wood: [
    "木管生长。你总想比去年多会一点，学了十年，还觉得自己刚入门。",
    "Wood is for growing: you want to know more than you did last year, and after ten years of something you still call yourself a beginner.",
  ],
  fire: [
    "火管兴致。你说来劲就来劲，一个晚上想出三个计划，第二天早上，有一个还热着。",
    "Fire is for enthusiasm: you make three plans in an evening, and in the morning one of them is still warm.",
  ],
  earth: [
    "土管实事和担子。你答应了就会做到，于是大家什么都往你这儿放。",
    "Earth is for practical things: you do what you promised, which is why everybody leaves things with you.",
  ],
  metal: [
    "金管界线。你说七点就是七点，朋友赴你的约，最后一段路都是跑着来的。",
    "Metal is for clear lines: when you say seven you mean seven, and your friends run the last block.",
  ],
  water: [
    "水管心思。你凡事先想到最坏的那一步，大晴天，包里也有一把伞。",
    "Water is for thinking ahead: you've already pictured what could go wrong, and you carry an umbrella under a blue sky.",
  ],
};

/**
 * Each text has one {few} slot per language, directly before the element's name, so that the same
 * sentence serves both a chart with none of the element and one with a little. The filler has to
 * be a quantity word that fits in the middle of a sentence: "little" turns the wood entry into
 * "With little Wood in the chart, your back gets stiff". When rewording an entry, keep the slot in
 * both languages and leave the noun right after it, or the sentence breaks once the word is put
 * in. The plenty table has no such slot, so its sentences can be used as they stand.
 */
export const scarce: Record<ElementKey, Pair> = {
  wood: [
    "木管伸展：走远路，爬楼梯，换个想法。盘里{few}木，你坐久了身子会僵，主意也跟着僵，得站起来走两圈。",
    "Wood is for stretching: a long walk, a flight of stairs, a change of mind. With {few} Wood in the chart, your back gets stiff, and so do your opinions. Get up and walk around, and both come loose.",
  ],
  fire: [
    "火管玩：笑，闹，说走就走。盘里{few}火，日子容易只剩下正事，得养一个没用的爱好。",
    "Fire is for fun: laughing, fooling around, leaving on the spur of the moment. With {few} Fire in the chart, life easily turns into errands. You need a hobby that's good for nothing.",
  ],
  earth: [
    "土管落地：换灯泡，交水费，把抽屉修好。盘里{few}土，自己的这些小事你能拖上半年，得固定一个钟点，一次办完。",
    "Earth is for getting things done around the house: the lightbulb, the water bill, the drawer that sticks. With {few} Earth in the chart, your own small jobs can wait half a year. They need an hour of their own, every week at the same time.",
  ],
  metal: [
    "金管收口：多少算够，到哪儿为止。盘里{few}金，你很难说出“够了”，得在开始以前就定个数。",
    "Metal is for knowing when it's enough. With {few} Metal in the chart, “enough” is a hard word to say. You have to pick the number before you begin.",
  ],
  water: [
    "水管停下来：睡觉、发呆、把一件事想深一层。盘里{few}水，你很难自己停下来，得写进日程。",
    "Water is for stopping: sleep, daydreams, a second thought. With {few} Water in the chart, stopping doesn't happen by itself. It has to go in the calendar.",
  ],
};

/** Above the counts: nothing else is missing, it is missing, it only hides in the branches, there is a little. */
export const scarceHeadings: Record<"only" | "none" | "hidden" | "few", Pair> = {
  only: ["五行里缺的是{least}", "Plenty of everything but {plainly}"],
  none: ["盘里没有{least}", "No {least} in the chart"],
  hidden: ["明面上没有{least}", "No {least} in sight"],
  few: ["五行里{least}最轻", "{least} weighs the least"],
};

/** What the element that helps most asks for. */
export const wishes: Record<ElementKey, Passage & Practice & { title: Pair }> = {
  wood: {
    text: [
      "这本书最想劝你的，是养一样长得慢的东西。一盆柠檬、一门外语、一件乐器都行，只养一样。每天给它一刻钟，头三个月不问有没有用，也不跟别人的比。哪天别的事都不顺，你还有它可以看一眼：比上个月又长了一截。",
      "This book has one wish for you: grow something slow. A lemon tree, a language or an instrument will do, as long as it's only one. Give it fifteen minutes a day. For the first three months, don't ask what it's good for, and don't compare it with anybody else's. On a day when nothing else goes right, you can look at it, and it has grown since last month.",
    ],
    practice: [
      "从学琴、学外语、种一盆果树里挑一样，明天早饭后给它一刻钟。",
      "Decide tonight what your one slow thing will be, and begin after breakfast tomorrow.",
    ],
    title: ["养一样长得慢的", "Grow something slow"],
    advice: ["begin"],
  },
  fire: {
    text: [
      "这本书想教你的，是好事要庆祝，小的也算。还清一笔钱、看完一本厚书、终于去拔了那颗牙，都够得上一块蛋糕。人多半做完就忘，到了年底，只记得还没做的那几样。别等凑成大的，当天就点支蜡烛，叫个人来分蛋糕，讲讲你是怎么做成的。",
      "This book would like you to celebrate more often, and small things count. A debt paid off, a thick book finished, that tooth pulled at last: each of them is worth a cake. Most people check them off and forget them, and in December they only remember what isn't done. Don't save it up for something big. Light a candle the same day, have a friend over to share the cake, and tell them how you did it.",
    ],
    practice: [
      "想一件最近做成的小事，今晚点支蜡烛，为它吃点好的。",
      "Think of something small that you've managed lately. Tonight, light a candle for it and eat something good.",
    ],
    title: ["小事也庆祝", "Celebrate the small things"],
    advice: ["speak"],
  },
  earth: {
    text: [
      "这本书要你记住的事很小：每天用手做成一样东西。一盘饺子、一颗缝好的扣子、一扇不再吱呀响的门，都算。脑子转个不停的时候，手上有活，人就落了地。做完先别走，看它一眼，今天至少有这一样是做成的。",
      "The lesson of this book is a small one: every day, do something with your hands that you can look at afterward. A sandwich counts, and so does a button sewn on or one clean shelf in the fridge. When your thoughts go around in circles, your hands can bring you back down. Then don't rush off. Take a good look. Whatever else the day was like, this is done.",
    ],
    practice: [
      "挑一样平常花钱买的小东西，这星期自己动手做一回。",
      "Pick something small that you'd usually buy, and make it yourself this week.",
    ],
    title: ["用手做成一样东西", "Make something by hand"],
  },
  metal: {
    text: [
      "这本书教你一条：每添一样，就减一样。柜子里进一件衣服，就出去一件；日历上多一个约，就划掉一个。减的时候会心疼，大概疼一天。空出来的地方先空着，过一个星期，你多半舍不得再把它填上。",
      "This book has one rule for you: when something comes in, something goes out. Buy a coat, and an old one leaves the closet. Make an appointment, and cross out another. Letting go hurts, for about a day. Leave the empty space as it is. After a week, you probably won't want to fill it.",
    ],
    practice: [
      "今晚把包倒空，只放回明天用得着的。",
      "Empty your bag tonight, and put back only what you'll need tomorrow.",
    ],
    title: ["添一样，减一样", "One in, one out"],
  },
  water: {
    text: [
      "这本书给你的头一条建议，就是别等累了才歇。每天早半小时关灯，一周留一个晚上什么也不排，要紧的决定隔一夜再说。做事可以找人搭手，休息只能自己来。",
      "The first advice in this book is to rest before you're tired, and not after. Turn the light off half an hour earlier. Keep one evening a week free of plans, and let big decisions wait until morning. Work can be shared. Rest is the one thing you have to do yourself.",
    ],
    practice: [
      "今晚起，手机放到别的房间充电，先试七天。",
      "Starting tonight, charge your phone in another room. Try it for seven days.",
    ],
    title: ["先歇够，再出发", "Rest first, then set out"],
    advice: ["rest", "wait", "in"],
  },
};
