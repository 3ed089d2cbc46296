/*
 * Provides the texts for hexagrams 41 to 48 as a plain ordered array, with no functions and no
 * state that changes here. Each hexagram carries its own picture, judgement and six lines, so an
 * entry can be shown without consulting its neighbours. The classical wording is kept apart from
 * the modern Chinese and English readings, which lets a caller show either language beside the
 * original. The modern readings are free renderings meant to agree with each other and with the
 * advice word, not word-for-word translations, so an edit to one usually calls for a look at the
 * other two.
 */
import type { HexagramText } from "./verse";

/**
 * Number n is at index n - 41, so 48 is from41[7], 水风井. Classical phrases recur, so don't use them
 * as keys: 或益之十朋之龟，弗克违 opens both the fifth line of 山泽损 and the second of 风雷益, and 臀无肤，其行次且 opens
 * the fourth of 泽天夬 and the third of 天风姤. Their modern readings differ on purpose of place, so
 * merging them would lose text. Hexagram index plus line index is what identifies a line. The
 * readonly modifier covers just the outer array and is a compile-time check, so it doesn't freeze
 * anything at run time.
 */
export const from41: readonly HexagramText[] = [
  {
    name: "山泽损",
    en: "Decrease",
    picture: [
      "行李减掉一半，山路忽然好走了。",
      "Half the luggage is gone, and the mountain path feels easy.",
    ],
    judgement: [
      "有孚，元吉，无咎，可贞，利有攸往。曷之用，二簋可用享。",
      "give",
      "先拿掉一样，再看看还缺不缺。",
      "Take one thing away, then see if you miss it.",
    ],
    lines: [
      [
        "初九：已事遄往，无咎，酌损之。",
        "give",
        "自己的活干完就去帮一把，帮多少自己量。",
        "Finish your own work, then go and help. You decide how much.",
      ],
      [
        "九二：利贞，征凶，弗损益之。",
        "hold",
        "不用亏待自己，也能帮到别人。",
        "You can help without shortchanging yourself.",
      ],
      [
        "六三：三人行则损一人，一人行则得其友。",
        "back",
        "三个人太挤，少一个，剩下的才说得上话。",
        "Three is a crowd. With one less, the other two can talk.",
      ],
      [
        "六四：损其疾，使遄有喜，无咎。",
        "mend",
        "改掉那个小毛病，越快，高兴来得越快。",
        "Drop that one bad habit. The sooner you do, the sooner you'll smile.",
      ],
      [
        "六五：或益之十朋之龟，弗克违，元吉。",
        "hold",
        "有人送来贵重的东西，推也推不掉，收下。",
        "Someone brings you something precious and won't take no for an answer. Accept it.",
      ],
      [
        "上九：弗损益之，无咎，贞吉，利有攸往，得臣无家。",
        "give",
        "给得出去又不少什么，人就跟着来了。",
        "You give and have no less than before, and people come to you.",
      ],
    ],
  },
  {
    name: "风雷益",
    en: "Increase",
    picture: [
      "风推着雷，雷催着风，一杯水倒进田里长出一碗米。",
      "Wind drives thunder and thunder drives wind. A cup of water on the field becomes a bowl of rice.",
    ],
    judgement: [
      "利有攸往，利涉大川。",
      "go",
      "现在加一点，往后长很多，趁这阵子动身。",
      "Add a little now, and it will grow into a lot. Start while this lasts.",
    ],
    lines: [
      [
        "初九：利用为大作，元吉，无咎。",
        "go",
        "能做大事的时候，别只做小修小补。",
        "You can do something big now. Don't settle for small repairs.",
      ],
      [
        "六二：或益之十朋之龟，弗克违，永贞吉。王用享于帝，吉。",
        "hold",
        "好处自己上门，稳稳接住，别换了心。",
        "Good things come to your door. Take them calmly and stay who you are.",
      ],
      [
        "六三：益之用凶事，无咎。有孚中行，告公用圭。",
        "help",
        "难处里得的帮助，明说用在哪里，大家都放心。",
        "You got help in hard times. Say openly where it went, and everyone can relax.",
      ],
      [
        "六四：中行，告公从，利用为依迁国。",
        "say",
        "想搬想换，先和说了算的人讲明白。",
        "If you want to move or change, explain it to whoever decides.",
      ],
      [
        "九五：有孚惠心，勿问元吉。有孚惠我德。",
        "give",
        "真心想让人好，不用问结果。",
        "You truly wish them well. You don't have to ask how it will turn out.",
      ],
      [
        "上九：莫益之，或击之，立心勿恒，凶。",
        "care",
        "只进不出，别人会伸手来拿。",
        "If you only take and never give, someone will reach out and take it back.",
      ],
    ],
  },
  {
    name: "泽天夬",
    en: "Decision",
    picture: [
      "水涨到堤坝顶上，差一道口子就泄下来。",
      "The water has reached the top of the dam, and one opening will let it out.",
    ],
    judgement: [
      "扬于王庭，孚号有厉。告自邑，不利即戎，利有攸往。",
      "say",
      "该断的事当众说清，不吵，也不再拖。",
      "Say openly what has to end. No shouting, and no more delay.",
    ],
    lines: [
      [
        "初九：壮于前趾，往不胜为咎。",
        "stop",
        "没把握就往前冲，伤的是脚趾。",
        "Charge ahead unprepared, and you'll stub your toe.",
      ],
      [
        "九二：惕号，莫夜有戎，勿恤。",
        "care",
        "夜里留一盏灯，有动静也不慌。",
        "Leave a light on at night, and no noise will scare you.",
      ],
      [
        "九三：壮于頄，有凶。君子夬夬独行，遇雨若濡，有愠无咎。",
        "hold",
        "决心别写在脸上，淋点雨、受点气，接着走。",
        "Don't wear your decision on your face. Get a little wet, and walk on.",
      ],
      [
        "九四：臀无肤，其行次且，牵羊悔亡，闻言不信。",
        "help",
        "坐不住又走不快，让人牵着走一段。",
        "You can't sit still and can't walk fast. Let someone lead you for a while.",
      ],
      [
        "九五：苋陆夬夬，中行无咎。",
        "back",
        "野草要连根拔，手不必重。",
        "Pull the weed out by the root. You don't have to be rough.",
      ],
      [
        "上六：无号，终有凶。",
        "care",
        "没人提醒的时候，自己提醒自己。",
        "Nobody is sounding the alarm, so set your own.",
      ],
    ],
  },
  {
    name: "天风姤",
    en: "Encounter",
    picture: [
      "风吹过整片大地，偏偏吹开了你这扇窗。",
      "The wind crossed the whole country and opened this one window.",
    ],
    judgement: [
      "女壮，勿用取女。",
      "care",
      "不期而遇的，先喜欢着，别马上许诺。",
      "It came out of nowhere. Enjoy it, and make no promises yet.",
    ],
    lines: [
      [
        "初六：系于金柅，贞吉。有攸往，见凶，羸豕孚蹢躅。",
        "stop",
        "车刚要滑，就把刹车踩住。",
        "The car is just starting to roll. Put the brake on.",
      ],
      [
        "九二：包有鱼，无咎，不利宾。",
        "hold",
        "鱼在自己厨房里，先别端出去请客。",
        "The fish is in your own kitchen. Don't serve it to guests yet.",
      ],
      [
        "九三：臀无肤，其行次且，厉，无大咎。",
        "wait",
        "坐立不安也只是难受，没出大事。",
        "You can't settle anywhere. It's uncomfortable, and that's all it is.",
      ],
      [
        "九四：包无鱼，起凶。",
        "mend",
        "鱼没了，是因为太久没去看，回去走动走动。",
        "The fish is gone because nobody looked in for so long. Go and visit again.",
      ],
      [
        "九五：以杞包瓜，含章，有陨自天。",
        "wait",
        "瓜用叶子包好，熟了自己会落下来。",
        "Wrap the melon in leaves. When it's ripe, it will drop by itself.",
      ],
      [
        "上九：姤其角，吝，无咎。",
        "back",
        "用角碰人，谁都不舒服，走开就好了。",
        "You met horns first, and nobody enjoyed it. Walk away, and it's fine.",
      ],
    ],
  },
  {
    name: "泽地萃",
    en: "Gathering",
    picture: [
      "雨水都往低处的池塘汇，岸边站满了人。",
      "All the rain runs down to one pond, and its banks are crowded.",
    ],
    judgement: [
      "亨。王假有庙，利见大人，亨，利贞。用大牲吉，利有攸往。",
      "help",
      "人聚齐了力量才大，先说好为什么聚。",
      "People are strong together. Agree first on what brought you here.",
    ],
    lines: [
      [
        "初六：有孚不终，乃乱乃萃，若号，一握为笑，勿恤，往无咎。",
        "say",
        "中间走散过，喊一声，握个手就笑了。",
        "You lost touch along the way. Call out: one handshake, and you'll be laughing.",
      ],
      [
        "六二：引吉，无咎，孚乃利用禴。",
        "help",
        "让人领进门，带点薄礼就行。",
        "Let someone bring you in. A small gift will do.",
      ],
      [
        "六三：萃如嗟如，无攸利，往无咎，小吝。",
        "back",
        "凑在一起只会叹气，出去走走。",
        "All you do together is sigh. Go out for a walk.",
      ],
      [
        "九四：大吉，无咎。",
        "go",
        "人和事都齐了，做大也不过分。",
        "The people are here and so is the work. Think big.",
      ],
      [
        "九五：萃有位，无咎，匪孚。元永贞，悔亡。",
        "hold",
        "位置坐稳了，有人还不服，日子久了就信。",
        "You have the seat, and some still doubt you. Time will convince them.",
      ],
      [
        "上六：赍咨涕洟，无咎。",
        "say",
        "没人聚过来，难过就哭一场，不丢人。",
        "Nobody came. Have a cry; there's no shame in it.",
      ],
    ],
  },
  {
    name: "地风升",
    en: "Rising",
    picture: [
      "树在地底下就开始长了，只是今年才看得见。",
      "The tree was growing underground all along, and this year you can see it.",
    ],
    judgement: [
      "元亨，用见大人，勿恤，南征吉。",
      "go",
      "往上走，一级一级来，别数台阶。",
      "Go up one step at a time, and don't count the stairs.",
    ],
    lines: [
      [
        "初六：允升，大吉。",
        "go",
        "上面的人点头了，抬脚。",
        "They've said yes upstairs. Take the first step.",
      ],
      [
        "九二：孚乃利用禴，无咎。",
        "say",
        "礼少一点，诚意足，就进得去。",
        "The gift is small and you mean it. That gets you in.",
      ],
      [
        "九三：升虚邑。",
        "go",
        "像走进一座空城，没人拦你。",
        "It's like walking into an empty town. Nobody stops you.",
      ],
      [
        "六四：王用亨于岐山，吉无咎。",
        "give",
        "到了半山腰，先谢谢带你上来的人。",
        "Halfway up, thank the people who brought you here.",
      ],
      [
        "六五：贞吉，升阶。",
        "hold",
        "一级一级上，稳稳的就到了。",
        "Step by step, steadily, and you're there.",
      ],
      [
        "上六：冥升，利于不息之贞。",
        "stop",
        "天黑了还在爬，看看是不是已经到顶。",
        "It's dark, and you're still climbing. See if you aren't at the top already.",
      ],
    ],
  },
  {
    name: "泽水困",
    en: "Hardship",
    picture: ["湖底漏了，水走光了，鱼还在。", "The lake has drained, and the fish are still there."],
    judgement: [
      "亨，贞，大人吉，无咎，有言不信。",
      "hold",
      "这阵子说什么都没人信，少说，多存力气。",
      "Nobody believes what you say right now. Talk less, and save your strength.",
    ],
    lines: [
      [
        "初六：臀困于株木，入于幽谷，三岁不觌。",
        "mend",
        "坐在树桩上太久了，站起来走到有光的地方。",
        "You've sat on that stump too long. Get up and walk toward some light.",
      ],
      [
        "九二：困于酒食，朱绂方来，利用享祀，征凶，无咎。",
        "wait",
        "吃喝不愁，心里闷，好消息已经在路上。",
        "You have enough to eat and still feel low. Good news is on its way.",
      ],
      [
        "六三：困于石，据于蒺藜，入于其宫，不见其妻，凶。",
        "back",
        "前面是石头，手扶的是刺，松手，回去。",
        "There's rock ahead and thorns under your hand. Let go and turn back.",
      ],
      [
        "九四：来徐徐，困于金车，吝，有终。",
        "wait",
        "帮忙的人坐着慢车来，会到的。",
        "Help is coming on a slow train. It will get here.",
      ],
      [
        "九五：劓刖，困于赤绂，乃徐有说，利用祭祀。",
        "hold",
        "面子上难看，慢慢会松开，先把心安住。",
        "It's embarrassing, and it'll ease slowly. Calm your mind first.",
      ],
      [
        "上六：困于葛藟，于臲卼，曰动悔有悔，征吉。",
        "go",
        "藤缠着脚，越怕动越紧，悔一下就迈出去。",
        "Vines hold your feet, and fear tightens them. Be sorry for a minute, then step out.",
      ],
    ],
  },
  {
    name: "水风井",
    en: "The Well",
    picture: [
      "村子搬走了，井还在，水一样清。",
      "The village has moved away. The well is still there, and its water is just as clear.",
    ],
    judgement: [
      "改邑不改井，无丧无得，往来井井。汔至亦未繘井，羸其瓶，凶。",
      "mend",
      "好东西一直在下面，差的是一根够长的绳子。",
      "The good thing is down there all the time. You need a longer rope.",
    ],
    lines: [
      [
        "初六：井泥不食，旧井无禽。",
        "back",
        "这口井满是泥，连鸟都不来，别守了。",
        "This well is all mud, and even the birds stay away. Stop waiting by it.",
      ],
      [
        "九二：井谷射鲋，瓮敝漏。",
        "mend",
        "水是有的，罐子漏了，先补罐子。",
        "There is water, and the jar leaks. Mend the jar first.",
      ],
      [
        "九三：井渫不食，为我心恻，可用汲，王明，并受其福。",
        "say",
        "井淘干净了没人来喝，去告诉他们一声。",
        "You've cleaned the well and nobody drinks. Tell them it's ready.",
      ],
      [
        "六四：井甃，无咎。",
        "mend",
        "这阵子专心砌井壁，没有水喝也值得。",
        "Spend this time lining the walls. It's worth a dry spell.",
      ],
      [
        "九五：井洌，寒泉食。",
        "go",
        "水又清又凉，端起来喝就是了。",
        "The water is clear and cold. Pick it up and drink.",
      ],
      [
        "上六：井收勿幕，有孚元吉。",
        "give",
        "打完水别盖盖子，让后来的人也喝。",
        "Leave the lid off when you're done, so the next person can drink.",
      ],
    ],
  },
];
