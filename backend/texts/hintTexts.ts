/*
 * Holds the short daily hints, sorted first by the element of the day and then by how that element
 * suits the person. There is no logic here: whoever reads the table works out both keys and picks
 * one hint from the list they lead to. Each hint is a pair with the Chinese text first and the
 * English second, so the language is chosen last, by position.
 */
import type { ElementKey } from "#/contract/common";
import type { Pair } from "./choose";

/** How the element of a day stands to a person: it helps, it is neither, or the chart holds plenty already. */
export type Welcome = "helps" | "plain" | "plenty";

/**
 * The two nested `Record` types make the compiler insist on every element and every `Welcome`, but
 * not on how many hints a list has; an empty list would still compile. At present each of the
 * fifteen lists holds four. The opening words state the key they stand under: "helps" says the
 * element is strong today, "plain" merely names the day, and "plenty" says the chart has enough
 * already. A hint moved to another list would therefore tell the reader something untrue. For
 * example, `hintTexts.fire.plenty[1][1]` is the English line about skipping the hot sauce.
 */
export const hintTexts: Record<ElementKey, Record<Welcome, readonly Pair[]>> = {
  wood: {
    helps: [
      [
        "今日木旺，替你添枝：约一个比你年轻的人聊聊。",
        "Wood is strong today, and it's on your side: talk with someone younger than you.",
      ],
      [
        "今日木旺，正合你用：新想法写下第一行，它会自己往下长。",
        "Wood is strong today, just what you need: write the first line of an idea and let it grow.",
      ],
      [
        "今日木旺，扶着你往上走：站着想，比坐着想得远。",
        "Wood is strong today and gives you a lift: you'll think farther standing up.",
      ],
      [
        "今日木旺，像有人给你浇了水：多问一个为什么。",
        "Wood is strong today, as if someone had watered you: ask one more why.",
      ],
    ],
    plain: [
      [
        "今日属木，沿街的树也有话说，抬头看两眼。",
        "A Wood day: the trees along the street have something to say. Look up.",
      ],
      [
        "今日属木，计划像豆苗，绑得松一点长得快。",
        "A Wood day: plans are like bean plants, so tie them loosely.",
      ],
      [
        "今日属木，说话留点弹性，事情会自己拐弯。",
        "A Wood day: leave some give in what you say, and things will bend instead of break.",
      ],
      [
        "今日属木，适合修枝：挑一件可做可不做的，不做。",
        "A Wood day is for pruning: find something optional, and don't.",
      ],
    ],
    plenty: [
      [
        "你盘里木已多，今天又来一些：肩颈容易紧，隔一会儿转转头。",
        "You have plenty of Wood already, and here comes more: necks get stiff, so turn yours now and then.",
      ],
      [
        "你盘里木已多，点子长得比手快，先挑一根枝条养。",
        "You have plenty of Wood already: ideas will outgrow your hands, so feed just one branch.",
      ],
      [
        "你盘里木已多，容易一口气答应三件事，先答应一件。",
        "You have plenty of Wood already: you may say yes three times in a row. Make it once.",
      ],
      [
        "你盘里木已多，今天不跟人比谁更直，弯一弯就过去了。",
        "You have plenty of Wood already: don't compete over who stands straighter. Bend, and you're through.",
      ],
    ],
  },
  fire: {
    helps: [
      [
        "今日火旺，照着你：拍一张自己喜欢的照片。",
        "Fire is strong today, and the light is on you: take one picture you like.",
      ],
      [
        "今日火旺，替你暖场：想说的话当面说，比打字管用。",
        "Fire is strong today and warms up the room for you: say it in person, not in a text.",
      ],
      [
        "今日火旺，正合你用：把做好的东西拿给人看看。",
        "Fire is strong today, and it suits you: show someone what you've made.",
      ],
      [
        "今日火旺，像有人往你炉子里添了柴：话趁热说，饭趁热吃。",
        "Fire is strong today, as if someone had added a log for you: talk and eat while it's hot.",
      ],
    ],
    plain: [
      [
        "今日属火，你心里有光，手机也记得充电。",
        "A Fire day: you're well lit. Remember to charge the phone, too.",
      ],
      [
        "今日属火，适合围坐，人多人少，先有个锅。",
        "A Fire day is for sitting around something warm. A pot will do.",
      ],
      [
        "今日属火，兴致来得快，出发前看看钥匙带了没有。",
        "A Fire day: enthusiasm moves fast, so check for your keys before you follow it.",
      ],
      ["今日属火，话说一遍就够亮，不用说三遍。", "A Fire day: say it once. It glows long enough."],
    ],
    plenty: [
      [
        "你盘里火已多，今天又添一把：要紧的消息先写草稿，过一会儿再发。",
        "You have plenty of Fire already, and today adds a log: draft the touchy message now, send it later.",
      ],
      [
        "你盘里火已多，少吃一口辣，往树荫底下走。",
        "You have plenty of Fire already: skip the hot sauce and walk on the shady side.",
      ],
      [
        "你盘里火已多，晚上早点调暗灯，脑子才肯下班。",
        "You have plenty of Fire already: dim the lights early, or your mind will keep the store open.",
      ],
      [
        "你盘里火已多，着急的时候先慢下手，嘴会跟着慢。",
        "You have plenty of Fire already: when you feel rushed, slow your hands. Your mouth will follow.",
      ],
    ],
  },
  earth: {
    helps: [
      [
        "今日土旺，正托着你：站稳了，再伸手去够。",
        "Earth is strong today and holds you up: get your footing, then reach.",
      ],
      [
        "今日土旺，给你垫了一层底：悬着的事，落到纸上。",
        "Earth is strong today and puts a floor under you: get what's up in the air down on paper.",
      ],
      [
        "今日土旺，让你安稳：三顿饭吃好，比什么都补。",
        "Earth is strong today and steadies you: three real meals will do more than any vitamin.",
      ],
      [
        "今日土旺，适合你扎根：去常去的店，坐常坐的位子。",
        "Earth is strong today, good for your roots: go to your usual place and take your usual seat.",
      ],
    ],
    plain: [
      ["今日属土，慢火炖的菜和慢慢说的话都好。", "An Earth day: good for slow stews and slow talk."],
      [
        "今日属土，照原来的安排走，别临时加项。",
        "An Earth day: keep to the plan and add nothing at the last minute.",
      ],
      [
        "今日属土，东西归位，心情也跟着归位。",
        "An Earth day: put things back where they belong, moods included.",
      ],
      [
        "今日属土，借出去的书，会想起来在谁那儿。",
        "An Earth day: you may suddenly remember who has your book.",
      ],
    ],
    plenty: [
      [
        "你盘里土已多，今天又厚一层：坐久了起来走一圈，念头就松了。",
        "You have plenty of Earth already, and today adds a layer: take a lap around the room to loosen your thoughts.",
      ],
      [
        "你盘里土已多，别一个人闷着想，找人聊五分钟。",
        "You have plenty of Earth already: don't brood alone. Five minutes with someone will do.",
      ],
      [
        "你盘里土已多，甜的少吃一口，路多走一段。",
        "You have plenty of Earth already: one bite less of the sweet stuff, one block more on foot.",
      ],
      [
        "你盘里土已多，容易替人操心，先问问人家要不要。",
        "You have plenty of Earth already: before you worry for other people, ask if they'd like you to.",
      ],
    ],
  },
  metal: {
    helps: [
      [
        "今日金旺，替你收尾：九成的事，做到十成。",
        "Metal is strong today and helps you finish: take something from ninety percent to done.",
      ],
      [
        "今日金旺，帮你理清头绪：先划掉不做的事。",
        "Metal is strong today and clears your head: begin by crossing out what you won't do.",
      ],
      [
        "今日金旺，正合你用：给一件事定个期限，它就听话了。",
        "Metal is strong today, and it suits you: set a deadline and watch things behave.",
      ],
      [
        "今日金旺，替你撑腰：一直想说的那个“不”，说得出口了。",
        "Metal is strong today and has your back: the no you've been saving comes out easily.",
      ],
    ],
    plain: [
      [
        "今日属金，磨一磨刀，厨房里的和文章里的都算。",
        "A Metal day: sharpen something, in the kitchen or on the page.",
      ],
      ["今日属金，话短一点，意思反而清楚。", "A Metal day: the shorter the sentence, the clearer the point."],
      [
        "今日属金，核对一下细节，先看名字和数字。",
        "A Metal day: check the details, names and numbers first.",
      ],
      [
        "今日属金，过期的券和没水的笔，可以走了。",
        "A Metal day: let go of the expired coupons and the dead pens.",
      ],
    ],
    plenty: [
      [
        "你盘里金已多，今天又添一分：别人的错字，放过一个。",
        "You have plenty of Metal already, and today adds some: let one of their typos live.",
      ],
      [
        "你盘里金已多，对人对己都放宽一寸。",
        "You have plenty of Metal already: give everyone an inch more room, yourself included.",
      ],
      [
        "你盘里金已多，少挑一个毛病，多挑一朵花回家。",
        "You have plenty of Metal already: pick one fault fewer and one flower more.",
      ],
      [
        "你盘里金已多，话容易说得硬，句尾加个“吧”。",
        'You have plenty of Metal already: words come out hard, so add a "maybe."',
      ],
    ],
  },
  water: {
    helps: [
      [
        "今日水旺，带着你走：挑一条沿河或者有喷泉的路。",
        "Water is strong today and carries you along: walk by a river, or at least a fountain.",
      ],
      [
        "今日水旺，润着你：想不通的先放下，它自己会化开。",
        "Water is strong today and does you good: put the puzzle down and let it dissolve.",
      ],
      [
        "今日水旺，正合你用：多听少说，好主意在别人的话里。",
        "Water is strong today, and it suits you: listen. Your next idea is in somebody else's sentence.",
      ],
      [
        "今日水旺，替你找路：走不通的地方，绕过去也算过去。",
        "Water is strong today and knows a way around: a detour still gets you there.",
      ],
    ],
    plain: [
      [
        "今日属水，话到嘴边绕一绕，会更好听。",
        "A Water day: let your words take the scenic route. They'll arrive kinder.",
      ],
      ["今日属水，行程可以变，睡觉的钟点别变。", "A Water day: plans may change. Bedtime shouldn't."],
      [
        "今日属水，适合问问题，不急着要答案。",
        "A Water day is for asking questions, not for demanding answers.",
      ],
      ["今日属水，有首旧歌会浮上来，让它唱完。", "A Water day: an old song may float up. Let it finish."],
    ],
    plenty: [
      [
        "你盘里水已多，今天又涨一寸：想太多的时候，去把碗洗了。",
        "You have plenty of Water already, and it's rising: when you think too much, do the dishes.",
      ],
      [
        "你盘里水已多，出门晒晒背，心思就干爽了。",
        "You have plenty of Water already: get some sun on your back and let your thoughts dry out.",
      ],
      [
        "你盘里水已多，手脚容易凉，多穿一双袜子。",
        "You have plenty of Water already: cold feet are likely, so put on the thick socks.",
      ],
      [
        "你盘里水已多，别替明天担心，它自己会来。",
        "You have plenty of Water already: don't worry on tomorrow's behalf.",
      ],
    ],
  },
};
