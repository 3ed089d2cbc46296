/*
 * Supplies hexagrams 33 to 40 as static bilingual data, in the same shape as its sibling arrays
 * because they share the HexagramText type. A reader goes from an entry to its judgement for the
 * figure as a whole, or to one of its six lines for a single position, and finds the same four
 * slots either way. The advice word in the second slot comes from a small vocabulary that repeats
 * freely, even within one hexagram, so it can group texts but cannot identify one. Everything is
 * built once when the module is first loaded, and importers share that one array.
 */
import type { HexagramText } from "./verse";

/**
 * Number n is at index n - 33, so 36 is from33[3], 地火明夷. The advice word can't be worked out from
 * the classical omen: in 雷天大壮, 贞吉 goes with hold on the second line, while 贞吉，悔亡 goes with go on
 * the fourth. Change the word and both modern readings together, or they will disagree. Code that
 * parses a prefix must allow for two orders: the middle lines put 九 or 六 first, as in 六二, but the
 * bottom and top lines put it second, as in 初六 and 上九. Judgements have no prefix at all.
 */
export const from33: readonly HexagramText[] = [
  {
    name: "天山遁",
    en: "Retreat",
    picture: [
      "山在长高，天往后退，中间留出一段干净的距离。",
      "The mountain rises and the sky moves back, leaving clean space between them.",
    ],
    judgement: [
      "亨，小利贞。",
      "back",
      "退得早是体面，带着力气走，以后还能回来。",
      "Leaving early is leaving well. Go while you're strong, and you can come back.",
    ],
    lines: [
      [
        "初六：遁尾，厉，勿用有攸往。",
        "wait",
        "走在最后面了，这会儿乱动反而显眼。",
        "You're last out the door. Moving now would only draw attention.",
      ],
      [
        "六二：执之用黄牛之革，莫之胜说。",
        "hold",
        "有一样东西要用牛皮绳绑牢，谁劝也不松。",
        "One thing deserves to be tied down with oxhide. Let nobody talk you out of it.",
      ],
      [
        "九三：系遁，有疾厉，畜臣妾吉。",
        "back",
        "想走又舍不得，先把牵挂的人安顿好。",
        "You want to leave and can't quite. See to the people you worry about first.",
      ],
      [
        "九四：好遁，君子吉，小人否。",
        "back",
        "喜欢也能离开，这是你的本事。",
        "You can leave something you like. Not everyone can.",
      ],
      [
        "九五：嘉遁，贞吉。",
        "say",
        "说声谢谢再走，门就一直开着。",
        "Say thank you before you go, and the door stays open.",
      ],
      ["上九：肥遁，无不利。", "back", "什么都不欠，走得轻快。", "You owe nothing. Go with a light step."],
    ],
  },
  {
    name: "雷天大壮",
    en: "Great Strength",
    picture: [
      "一头公羊低着头，前面正好有道篱笆。",
      "A ram lowers its head, and there happens to be a fence.",
    ],
    judgement: ["利贞。", "stop", "力气大的时候，门比篱笆好走。", "When you're this strong, use the gate."],
    lines: [
      [
        "初九：壮于趾，征凶，有孚。",
        "stop",
        "劲全在脚趾上，一冲就摔。",
        "All the strength is in your toes. Charge, and you'll fall.",
      ],
      ["九二：贞吉。", "hold", "劲收着用，正好。", "You're holding some strength back. That's just right."],
      [
        "九三：小人用壮，君子用罔，贞厉。羝羊触藩，羸其角。",
        "back",
        "角已经卡在篱笆上了，往后退才出得来。",
        "Your horns are caught in the fence. Backward is the way out.",
      ],
      [
        "九四：贞吉，悔亡。藩决不羸，壮于大舆之輹。",
        "go",
        "篱笆开了口，车轴也结实，走吧。",
        "There's a gap in the fence and the axle is strong. Go.",
      ],
      [
        "六五：丧羊于易，无悔。",
        "give",
        "羊走丢了就算了，脾气也跟着走了。",
        "The ram has run off, and your temper went with it. Let them both go.",
      ],
      [
        "上六：羝羊触藩，不能退，不能遂，无攸利，艰则吉。",
        "wait",
        "进不去也退不出，别再使劲，等一等就松了。",
        "You can't get in or out. Stop pushing, and it will loosen.",
      ],
    ],
  },
  {
    name: "火地晋",
    en: "Progress",
    picture: [
      "太阳刚爬出地面，影子一寸一寸变短。",
      "The sun has just cleared the ground, and the shadows are getting shorter.",
    ],
    judgement: [
      "康侯用锡马蕃庶，昼日三接。",
      "go",
      "往上走的时候，把做过的事给该看的人看。",
      "You're on the way up. Show your work to the people who should see it.",
    ],
    lines: [
      [
        "初六：晋如摧如，贞吉。罔孚，裕无咎。",
        "wait",
        "刚往前就被推回来，宽宽心，人家还不认识你。",
        "You stepped forward and got pushed back. Take it easy; they don't know you yet.",
      ],
      [
        "六二：晋如愁如，贞吉。受兹介福，于其王母。",
        "help",
        "一边走一边愁，会有位长辈替你撑一把伞。",
        "You're moving ahead and worrying. Someone older will hold an umbrella over you.",
      ],
      [
        "六三：众允，悔亡。",
        "help",
        "大家都点头了，后悔的念头可以放下。",
        "Everyone has said yes. You can drop the second thoughts.",
      ],
      [
        "九四：晋如鼫鼠，贞厉。",
        "care",
        "像松鼠一样什么都往窝里搬，容易被盯上。",
        "Hoard everything like a squirrel, and somebody will take notice.",
      ],
      [
        "六五：悔亡，失得勿恤，往吉，无不利。",
        "go",
        "得失先不算，往前走就对了。",
        "Stop counting wins and losses. Forward is right.",
      ],
      [
        "上九：晋其角，维用伐邑，厉吉无咎，贞吝。",
        "mend",
        "冲到角尖上了，把劲用来整理自己家。",
        "You've run right to the tip of the horn. Turn that energy on your own house.",
      ],
    ],
  },
  {
    name: "地火明夷",
    en: "Hidden Light",
    picture: [
      "灯用衣襟遮着，火没有灭，风也吹不着。",
      "You carry the lamp under your coat. It's still burning, and the wind can't get at it.",
    ],
    judgement: [
      "利艰贞。",
      "wait",
      "环境不亮，先护住自己的灯，少让人看见。",
      "It's dark out there. Protect your own light and keep it out of sight.",
    ],
    lines: [
      [
        "初九：明夷于飞，垂其翼。君子于行，三日不食。有攸往，主人有言。",
        "back",
        "翅膀有点伤，低着飞，少解释。",
        "One wing is hurt. Fly low, and don't explain.",
      ],
      [
        "六二：明夷，夷于左股，用拯马壮，吉。",
        "help",
        "腿伤了就借匹好马，别硬走。",
        "Your leg is hurt, so borrow a good horse.",
      ],
      [
        "九三：明夷于南狩，得其大首，不可疾贞。",
        "wait",
        "找到病根了，治的时候慢慢来。",
        "You've found the root of it. Take your time with the cure.",
      ],
      [
        "六四：入于左腹，获明夷之心，于出门庭。",
        "back",
        "看清对方的心思了，趁门还开着，走。",
        "You know now what they have in mind. Leave while the door is open.",
      ],
      [
        "六五：箕子之明夷，利贞。",
        "hold",
        "装糊涂也行，心里那盏灯别借出去。",
        "Play dumb if you must. Don't lend out the lamp inside.",
      ],
      [
        "上六：不明晦，初登于天，后入于地。",
        "stop",
        "升得太高又落下来，天黑了就睡觉。",
        "It climbed too high and fell. It's dark now, so go to sleep.",
      ],
    ],
  },
  {
    name: "风火家人",
    en: "Family",
    picture: [
      "灶里有火，烟从烟囱出去，路人知道这家在做饭。",
      "There's a fire in the stove and smoke from the chimney: somebody's cooking.",
    ],
    judgement: [
      "利女贞。",
      "say",
      "家里的事，各有各的活，说话算话就暖。",
      "Everyone at home has a job. When people keep their word, the house is warm.",
    ],
    lines: [
      [
        "初九：闲有家，悔亡。",
        "hold",
        "门闩先装好，规矩讲在前头。",
        "Put the bolt on the door first, and settle the rules early.",
      ],
      [
        "六二：无攸遂，在中馈，贞吉。",
        "give",
        "不必争着拿主意，一桌热饭就是分量。",
        "You don't have to win the argument. A hot meal carries weight.",
      ],
      [
        "九三：家人嗃嗃，悔厉吉。妇子嘻嘻，终吝。",
        "say",
        "声音大了会后悔，全不管更糟，把话说清。",
        "Too loud, and you'll be sorry; too lax is worse. Say it clearly.",
      ],
      [
        "六四：富家，大吉。",
        "hold",
        "家底厚，是因为每样东西都有人惦记。",
        "The house is well off because someone looks after every little thing.",
      ],
      [
        "九五：王假有家，勿恤，吉。",
        "say",
        "把外面的身份留在门口，进门就是家里人。",
        "Leave your title at the door. Inside, you're family.",
      ],
      [
        "上九：有孚威如，终吉。",
        "hold",
        "先管住自己，别人自然听。",
        "Hold yourself to it first, and the others will listen.",
      ],
    ],
  },
  {
    name: "火泽睽",
    en: "Differences",
    picture: [
      "火往上烧，湖往下沉，两个人住一间屋，睡两个钟点。",
      "Fire climbs and the lake sinks: two people share a room and keep different hours.",
    ],
    judgement: [
      "小事吉。",
      "give",
      "大事先别求一致，从一件小事开始合作。",
      "Don't aim to agree on everything. Do one small thing together.",
    ],
    lines: [
      [
        "初九：悔亡，丧马勿逐，自复。见恶人，无咎。",
        "wait",
        "跑掉的马别追，它认得路。",
        "Don't chase the runaway horse. It knows the way home.",
      ],
      [
        "九二：遇主于巷，无咎。",
        "say",
        "大路上碰不着，巷口倒遇见了，就在那里说。",
        "You missed each other on the main road and met in an alley. Talk right there.",
      ],
      [
        "六三：见舆曳，其牛掣，其人天且劓，无初有终。",
        "hold",
        "开头车被拖住，牛也不走，后半程会好。",
        "The cart is stuck and the ox won't move. The second half goes better.",
      ],
      [
        "九四：睽孤，遇元夫，交孚，厉无咎。",
        "help",
        "孤单的时候，遇上一个靠得住的，就够了。",
        "When you're alone, one reliable person is enough.",
      ],
      [
        "六五：悔亡，厥宗噬肤，往何咎。",
        "go",
        "自己人已经咬开了口子，去吧，怕什么。",
        "Your own people have opened the way. Go; there's nothing to fear.",
      ],
      [
        "上九：睽孤，见豕负涂，载鬼一车，先张之弧，后说之弧，匪寇婚媾，往遇雨则吉。",
        "mend",
        "疑心里看见一车鬼，放下弓，下场雨就看清了。",
        "Suspicion shows you a cartload of ghosts. Put down the bow; after the rain you'll see.",
      ],
    ],
  },
  {
    name: "水山蹇",
    en: "Obstacles",
    picture: [
      "前面是河，背后是山，脚还有点瘸。",
      "There's a river in front, a mountain behind, and you're limping.",
    ],
    judgement: [
      "利西南，不利东北。利见大人，贞吉。",
      "help",
      "难走的路先绕平地，顺便找个认路的。",
      "Go around by level ground, and find someone who knows the way.",
    ],
    lines: [
      [
        "初六：往蹇来誉。",
        "wait",
        "往前难，回来等，反而有人夸。",
        "Going on is hard. Come back and wait; people will respect it.",
      ],
      [
        "六二：王臣蹇蹇，匪躬之故。",
        "hold",
        "难是难，为的不是自己，继续做。",
        "It's hard, and you aren't doing it for yourself. Carry on.",
      ],
      [
        "九三：往蹇来反。",
        "back",
        "前面过不去，家里人正等着你回来。",
        "There's no way through, and the people at home are waiting. Go back.",
      ],
      [
        "六四：往蹇来连。",
        "help",
        "一个人过不了，回来拉上别人。",
        "You can't cross alone. Come back and join hands.",
      ],
      ["九五：大蹇朋来。", "help", "最难的那一刻，朋友到了。", "At the worst moment, friends arrive."],
      [
        "上六：往蹇来硕，吉，利见大人。",
        "help",
        "别再往外闯，回头看，收获在身后。",
        "Stop pushing on. Look back: what you gained is behind you.",
      ],
    ],
  },
  {
    name: "雷水解",
    en: "Release",
    picture: [
      "雷雨过了，冻住的河裂开第一道缝。",
      "The storm has passed, and the frozen river shows its first crack.",
    ],
    judgement: [
      "利西南，无所往，其来复吉。有攸往，夙吉。",
      "give",
      "结已经松了，能原谅的原谅，剩下的快点办完。",
      "The knot has come loose. Forgive what you can, and finish the rest quickly.",
    ],
    lines: [
      ["初六：无咎。", "wait", "没事了，坐下来喘口气。", "It's over. Sit down and breathe."],
      [
        "九二：田获三狐，得黄矢，贞吉。",
        "care",
        "草里还有三只狐狸，一只只找出来。",
        "There are still three foxes in the field. Find them one at a time.",
      ],
      [
        "六三：负且乘，致寇至，贞吝。",
        "give",
        "背着行李坐好车，等于告诉人有东西可拿。",
        "Ride in style with your bags on your back, and you're inviting thieves.",
      ],
      [
        "九四：解而拇，朋至斯孚。",
        "back",
        "先从拖后腿的关系里抽出脚，真朋友才靠得近。",
        "Pull your foot out of the tie that drags you, and real friends can get close.",
      ],
      [
        "六五：君子维有解，吉，有孚于小人。",
        "back",
        "说断就断得干净，对方也会信。",
        "Make a clean break, and the other side will believe it.",
      ],
      [
        "上六：公用射隼于高墉之上，获之，无不利。",
        "go",
        "鹰就停在墙头，箭早备好了，放。",
        "The hawk sits on the wall, and your arrow is ready. Let it fly.",
      ],
    ],
  },
];
