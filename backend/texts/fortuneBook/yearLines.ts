import type { Pair } from "#/backend/texts/choose";

// The year as a whole.

/** Where the reader stood when the same animal last had its year: {then}, at the age of {age}. */
export const memories: Record<"grown" | "small" | "born" | "before", readonly Pair[]> = {
  grown: [
    [
      "上一个{animal}年，你{age}岁，那时候睡前想的是哪件事？",
      "In the last Year of the {animal} you were {age}; what did you think about before you fell asleep?",
    ],
    [
      "{then}年也是{animal}年，你{age}岁，翻翻那年的照片，看看谁站在你旁边。",
      "{then} was the Year of the {animal}, too, and you were {age}; find a picture and see who's standing next to you.",
    ],
    [
      "上一个{animal}年，{age}岁的你买过一样东西，说不定现在还在用。",
      "In the last Year of the {animal}, at {age}, you got hold of something you may still be using.",
    ],
    [
      "{animal}年隔十二年才回来一次，上回它来的时候，你{age}岁，正赶着去哪儿？",
      "The {animal} comes back every twelve years; last time you were {age}, and in a hurry to get where?",
    ],
    [
      "你{age}岁那年也是{animal}年，那时觉得天大的事，现在还说得出几件？",
      "At {age} you lived through the last Year of the {animal}; how many of its great worries can you still name?",
    ],
    [
      "上回过{animal}年，你{age}岁，那间屋子的窗户朝哪边，还记得吗？",
      "When the {animal} was last here you were {age}; which way did your window face?",
    ],
    [
      "{then}年，{age}岁的你也在过{animal}年，那个人要是推门进来，会先夸你什么？",
      "In {then}, another Year of the {animal}, you were {age}; if that person walked in now, what would they like about you?",
    ],
    [
      "离上一个{animal}年十二年了，{age}岁时挂在嘴边的那句话，你现在还说吗？",
      "It's twelve years since the last Year of the {animal}, when you were {age}: is your favorite phrase still the same?",
    ],
    [
      "上一个{animal}年，{age}岁的你常走哪条路回家？要是还在，去走一趟。",
      "In the last Year of the {animal}, when you were {age}, which way did you walk home? If it's still there, go and walk it.",
    ],
    [
      "{then}年你{age}岁，也是{animal}年，那时候最怕谁生气？",
      "{then} was a Year of the {animal}, and you were {age}; whose temper were you afraid of?",
    ],
    [
      "上回{animal}年的你，{age}岁，手机里、抽屉里，总还留着一样那年的东西。",
      "Somewhere in a drawer there's still a thing from the last Year of the {animal}, when you were {age}.",
    ],
    [
      "{age}岁那年也是{animal}年，你学会了哪样到今天还用的本事？",
      "You were {age} in the last Year of the {animal}; what did you learn then that you still use?",
    ],
    [
      "十二年前的{animal}年，你{age}岁，那年常听的歌，找一首出来放放。",
      "Twelve years ago, in another Year of the {animal}, you were {age}; find a song you played all the time, and play it.",
    ],
    [
      "{animal}年又来了，上一回，你{age}岁，跟谁说过“以后再说”？以后到了。",
      'The Year of the {animal} is back; at {age}, last time, whom did you tell "later"? It\'s later.',
    ],
    [
      "上一个{animal}年你{age}岁，有一个天天见的人，如今在哪儿？",
      "In the last Year of the {animal} you were {age} and saw somebody every single day; where are they now?",
    ],
    [
      "{then}年的你，{age}岁，也在{animal}年里许过愿，想想成了几个，又有几个已经不想要了。",
      "In {then}, a Year of the {animal}, you were {age} and made some wishes; which came true, and which are you glad didn't?",
    ],
  ],
  small: [
    [
      "上一个{animal}年，你才{age}岁，那些热闹是大人抱着看的，这回自己去看。",
      "In the last Year of the {animal} you were {age} and saw it all from somebody's arms; this time, go and look for yourself.",
    ],
    [
      "{then}年也是{animal}年，你{age}岁，那一年什么样，问问抱过你的人。",
      "{then} was the Year of the {animal}, too, and you were {age}; ask whoever carried you what it was like.",
    ],
    [
      "上一个{animal}年，你{age}岁，世界到桌子那么高，这回你看得见桌面了。",
      "In the last Year of the {animal} you were {age}, and the world went up to the edge of the table; now you can see what's on it.",
    ],
    [
      "{then}年，{age}岁的你在{animal}年里学会的东西，现在做起来都不用想。",
      "What you learned at {age}, in the last Year of the {animal}, you now do without thinking.",
    ],
  ],
  born: [
    [
      "上一个{animal}年，就是你来的那一年；转了一圈，它回来看你了。",
      "The last Year of the {animal} was the one you arrived in; it's been around once and has come to see you.",
    ],
    [
      "{then}年也是{animal}年，你就是那年到的，问问家里人，那天天气怎么样。",
      "{then} was the Year of the {animal}, too, and you arrived in it; ask what the weather was like that day.",
    ],
  ],
  before: [
    [
      "这是你过的头一个{animal}年，没有老规矩，样样算新的。",
      "This is your first Year of the {animal}: no old rules, and everything counts as new.",
    ],
    [
      "你和{animal}年还没见过面，先打个招呼。",
      "You and the Year of the {animal} have never met, so start with hello.",
    ],
    [
      "头一回碰上{animal}年，看见什么都可以问一句“这是什么”。",
      "It's your first Year of the {animal}, so you may ask \"what's that?\" about everything.",
    ],
  ],
};

/** Which half of the year goes easier, with its best months, {high}, and those to be careful in, {low}. */
export const shapes: Record<"rising" | "falling" | "even", readonly Pair[]> = {
  rising: [
    [
      "这一年，前半段像爬楼梯，后半段像走平路，{high}最省力，{low}走慢些。",
      "The first half is stairs and the second a level street: {high} will be the easiest going, and in {low} you can take your time.",
    ],
    [
      "好光景在后头，{high}放开手脚，{low}先歇歇脚。",
      "The better part comes late: stretch out in {high}, and rest your feet in {low}.",
    ],
    [
      "这一年后劲足，{high}站得高，{low}低头赶路就好。",
      "This year finishes stronger than it starts, with its high ground in {high} and some plain walking in {low}.",
    ],
    [
      "年头别着急，越往后越顺手，{high}尤其是，{low}少排两件。",
      "Don't rush the opening: things get easier as the months go by, most of all in {high}, with a shorter list in {low}.",
    ],
    [
      "前几个月打地基，后几个月盖房子，{high}最见工夫，{low}留着修修补补。",
      "Lay the foundation early and build late, with {high} for the big pieces and {low} for repairs.",
    ],
    [
      "先苦后甜的一碗汤，{high}喝到料，{low}慢慢吹凉。",
      "It's a soup with the best things at the bottom: they come up in {high}, and in {low} you blow on the spoon.",
    ],
    [
      "火车慢慢加速，{high}开得最稳，{low}停站久一些。",
      "The train is slow to pick up speed, runs best in {high}, and stops a little longer in {low}.",
    ],
    [
      "上半年练琴，下半年上台，{high}掌声最多，{low}调调弦。",
      "Practice first and play later, with the good audience in {high} and some tuning in {low}.",
    ],
    [
      "这一年像天亮，越来越看得清，{high}最亮堂，{low}带着手电走。",
      "The year gets lighter the way a morning does, brightest in {high}; take a flashlight along in {low}.",
    ],
    [
      "好菜都在后半桌，{high}多动筷子，{low}先喝茶。",
      "The good dishes come late: help yourself in {high}, and have some tea in {low}.",
    ],
  ],
  falling: [
    [
      "上半年往外走，下半年往回收，{high}最顺手，{low}留点力气。",
      "Go out in the first half and come home in the second: lean into {high}, and save your strength in {low}.",
    ],
    [
      "好风来得早，{high}就把帆挂起来，{low}靠靠岸。",
      "The good wind comes early: hoist your sail in {high}, and put into port in {low}.",
    ],
    [
      "要紧的事往前排，{high}最好推，{low}不妨只做一半。",
      "Put what matters up front, with {high} to give it a push, and do things by halves in {low}.",
    ],
    [
      "这一年开头响亮，收尾轻声，{high}唱高音，{low}换口气。",
      "The year opens loud and closes softly, with its high notes in {high} and a breath to catch in {low}.",
    ],
    [
      "今年先收成，后翻地，{high}忙着装筐，{low}让地歇一歇。",
      "This time the harvest comes before the digging: fill your baskets in {high}, and let the ground rest in {low}.",
    ],
    [
      "先下坡，后平路，{high}借着劲走，{low}推着车走也行。",
      "It starts downhill and levels off: coast in {high}, and get off and push in {low} if you like.",
    ],
    [
      "果子早熟的一年，{high}摘，{low}晒，都有得忙。",
      "The fruit is early this year: pick it in {high}, and sit in the shade in {low}.",
    ],
    [
      "开场就是好戏，{high}坐前排，{low}起来活动活动腿。",
      "The best scenes come first: sit up front in {high}, and stretch your legs in {low}.",
    ],
    [
      "电是满着出门的，{high}尽管用，{low}省着点亮。",
      "You leave home with a full battery: use it in {high}, and dim the screen in {low}.",
    ],
    [
      "先写正文，后写注脚，{high}落笔最顺，{low}改改错字。",
      "Write the text early and the footnotes late: do the writing in {high} and the spelling in {low}.",
    ],
  ],
  even: [
    [
      "前后两半分量相当，{high}抬头看景，{low}低头看路。",
      "Both halves of the year weigh about the same: look up in {high}, and watch your step in {low}.",
    ],
    [
      "这一年走走停停，{high}走，{low}停。",
      "The year goes, stops, and goes again: go in {high}, and stop in {low}.",
    ],
    [
      "好日子散在全年，{high}最密，{low}稀一些，别攒到一起过。",
      "The good days are scattered all through it, thickest in {high} and thinner in {low}.",
    ],
    [
      "像一首有起有伏的歌，{high}是副歌，{low}是过门。",
      "Think of it as a song, with the chorus in {high} and a quiet bridge in {low}.",
    ],
    [
      "这一年装得匀，{high}用力，{low}用心。",
      "It's an evenly packed year: use your strength in {high} and your patience in {low}.",
    ],
    [
      "像翻一本厚薄均匀的书，{high}一口气读，{low}夹上书签。",
      "Every chapter is about as long as the last: read on through {high}, and leave a bookmark in {low}.",
    ],
    [
      "一条有树荫也有太阳的路，{high}晒着走，{low}歇在树下。",
      "The road is half sun and half shade: walk in {high}, and sit under a tree in {low}.",
    ],
    [
      "两头一样沉的担子，挑着不晃，{high}走快些，{low}换换肩。",
      "The load hangs evenly on both sides: step out in {high}, and change shoulders in {low}.",
    ],
    [
      "这一年像潮水，来了又去，{high}下海，{low}捡贝壳。",
      "It comes and goes like the tide: swim in {high}, and look for shells in {low}.",
    ],
    [
      "做菜的火候，大小换着来，{high}开大火，{low}慢慢炖。",
      "Cook it on a high flame in {high} and on a low one in {low}, and it'll come out right.",
    ],
  ],
};

/** The year's advice to the thing the reader is, by the day stem. */
export const counsels: Record<string, readonly Pair[]> = {
  甲: [
    ["长得快的时候，别忘了往下也长一点。", "When you're growing fast, grow downward a little, too."],
    ["挡了别人光的枝条，自己剪一剪。", "Trim the branch that keeps the light from somebody else."],
    ["风来了弯一弯，不算认输。", "Bending in the wind isn't giving in."],
    ["坐在树下的人，比树上的果子要紧。", "Whoever sits under the tree matters more than the fruit on it."],
    ["年轮不用给人看，自己心里有数。", "Nobody needs to see your rings; you know how many there are."],
    ["让藤爬一爬，不会矮一截。", "Let a vine climb up on you; you won't be any shorter."],
    [
      "站久了，也让鸟搬进来住，你会热闹些。",
      "When you've stood there long enough, let the birds move in; it's livelier.",
    ],
    [
      "树皮厚，里头还是软的，挑个人说一说。",
      "Your bark's thick and you're soft inside; let one person know.",
    ],
    ["落叶不是赔本，是给脚下添土。", "Dropping leaves isn't losing; it's feeding the ground you stand on."],
    [
      "两棵树挨得近，根在底下早就牵了手。",
      "Trees that stand close have been holding hands underground for years.",
    ],
  ],
  乙: [
    ["花开的时候，记得给根浇水。", "While you're in bloom, water the roots."],
    ["找竿子，要直的，也要乐意让你靠的。", "Choose a pole that's straight and doesn't mind being leaned on."],
    ["绕过去的路，也是往上的路。", "The way around is also a way up."],
    ["爬得高了，回头看看借的是谁家的墙。", "When you're high up, remember whose wall it was."],
    ["软的东西最难折断，记住这一点。", "What bends is the hardest thing to break; remember that."],
    ["抓得太紧，也会累着墙。", "If you hold on too tight, the wall gets tired, too."],
    ["春天不用跟树比高，你先绿。", "You needn't be as tall as the trees; you're green before they are."],
    [
      "被踩过一脚，过两天又直起来，这是你的本事。",
      "Stepped on, you're up again in two days, and not many can say that.",
    ],
    ["墙到头了，就开花，不一定非得再爬。", "Where the wall ends, you can stop climbing and flower."],
    [
      "剪下一枝送人，你不会少，会多一处。",
      "Give somebody a cutting; there won't be less of you, there'll be more places.",
    ],
  ],
  丙: [
    ["照得远的时候，也照照自己家门口。", "When you're shining far, light up your own doorstep, too."],
    ["晒得到的地方，给人留一块荫凉。", "Wherever you shine, leave some shade."],
    ["太阳天天下山，没人怪过它。", "The sun goes down every day, and nobody holds it against the sun."],
    ["热乎劲匀着给，够分到年底。", "Spread the warmth, and it'll last to the end of the year."],
    ["别追着云解释，它过去了就晴。", "Don't explain yourself to the clouds; they pass."],
    ["早上的光最好，留一点给自己。", "Morning light is the best you've got; keep some for yourself."],
    [
      "冬天的太阳不烫，人家照样搬椅子出来等你。",
      "The winter sun isn't strong, and people still carry their chairs out to meet it.",
    ],
    [
      "窗帘拉着的人家，改天再照，不用敲。",
      "If their curtains are drawn, shine somewhere else, and come back another day.",
    ],
    [
      "有人喜欢你落山的样子，慢一点落。",
      "Some people like you best when you're going down, so take your time about it.",
    ],
    [
      "影子不是你的错，是有人站得近。",
      "Shadows aren't your fault; they only mean that somebody's standing close.",
    ],
  ],
  丁: [
    [
      "灯不怕小，就怕没人添油；那个人可以是你。",
      "A lamp needn't be big, it needs somebody to fill it, and that can be you.",
    ],
    ["照亮一个人，就够亮了。", "Lighting up one person is bright enough."],
    ["风大的晚上，先关窗，再点灯。", "On a windy night, close the window first and light the lamp second."],
    ["亮着的时候，也看看自己写的字。", "While you're lit, read your own handwriting, too."],
    ["换灯芯的工夫，不算偷懒。", "Stopping to change the wick isn't being lazy."],
    [
      "有人嫌你不够亮，他站得太远了。",
      "If someone says you aren't bright enough, they're standing too far off.",
    ],
    ["两盏小灯放在一起，影子就柔了。", "Put two small lamps together, and the shadows turn soft."],
    ["火苗会晃，屋里的人看着，反倒安心。", "A flame that flickers is still good company."],
    [
      "把灯放在窗口，总有一个人是看着它回来的。",
      "Put the lamp in the window; somebody's finding their way home by it.",
    ],
    [
      "该睡就吹灭，火柴在老地方。",
      "Blow it out when it's time to sleep; the matches are where they always are.",
    ],
  ],
  戊: [
    ["站得稳是本事，偶尔挪一挪，也是。", "Standing still is a skill, and so is moving over."],
    ["山不用答应每一阵风。", "A mountain needn't answer every wind."],
    ["让人爬上来看看，你那里风景很好。", "Let people climb up; the view from your place is good."],
    [
      "肩上的石头，有几块是别人放的，还回去。",
      "Some of the rocks on your shoulders belong to others; give them back.",
    ],
    ["雪崩都是从一句小话开始的，早点说。", "Avalanches start small; mention it early."],
    ["山脚下种点花，别人才敢走近。", "Plant some flowers at your foot, and people will dare to come closer."],
    [
      "云停在你肩上，不用赶，它歇歇就走。",
      "If a cloud sits down on your shoulder, let it; it'll leave when it's rested.",
    ],
    ["山也会长，一年一点，谁也没听见。", "Mountains grow, too, a little every year, and nobody hears it."],
    ["回声是别人喊的，你不必再喊一遍。", "An echo is somebody else's shouting; you needn't join in."],
    ["留一条好走的小路，熟人来得勤。", "Keep one easy path open, and your friends will come more often."],
  ],
  己: [
    ["别把地都种满，给自己留条走路的埂。", "Don't plant every inch; leave yourself a path."],
    ["什么都肯长的地，也可以挑挑种子。", "Soil as good as yours may be choosy about its seeds."],
    ["收成分出去以前，自己先尝一口。", "Before you give the harvest away, taste it."],
    ["下过雨再翻土，省一半力气。", "Dig after the rain; it's half the work."],
    ["石头捡出来，别扔，垒成埂。", "Don't throw away the stones you dig up; make a wall of them."],
    ["荒着的那一角，蝴蝶最多。", "The corner you let go wild has the most butterflies."],
    [
      "土松了，水才进得去；松一松肩膀，也一样。",
      "Water only gets into loose soil, and it's the same with shoulders.",
    ],
    ["别人扔下的种子，你可以不收。", "People drop all kinds of seeds on you, and you needn't grow them all."],
    ["地种累了，就让它长一年草。", "When a field's tired, let it be a meadow for a while."],
    ["菜长得歪，味道一点不歪。", "The crooked carrots taste just the same."],
  ],
  庚: [
    ["刀快，话就可以慢一点。", "With an edge like yours, you can afford to speak slowly."],
    ["砍断之前，先看看解不解得开。", "Before you cut it, see if it unties."],
    ["好铁也要离开火歇一歇。", "Even good iron needs time away from the fire."],
    ["钟敲一下就够，余音自己会走远。", "One stroke of the bell is enough; the sound travels by itself."],
    ["刀钝一点的日子，适合抹黄油。", "On your duller days, spread butter."],
    [
      "硬东西也怕潮，找个干爽的朋友。",
      "Even hard things mind the damp; keep a friend with a dry sense of humor.",
    ],
    ["锋利是天生的，刀鞘是自己做的。", "You were born with the edge; the sheath you make yourself."],
    ["一把好锯子也要停下来，掸掸木屑。", "Even a good saw stops now and then to shake off the dust."],
    ["锈从角落开始，角落里的事先擦。", "Rust begins in the corners, so wipe the corners first."],
    [
      "做把铲子也好，天天用得着，还能种花。",
      "You could be a spade, too: useful every day, and good with flowers.",
    ],
  ],
  辛: [
    ["给看得懂的人看，就够亮了。", "Shine for the people who notice; that's plenty."],
    ["身上有道划痕，说明一直有人用。", "A scratch only means that somebody's been using it."],
    ["你那双挑剔的眼睛，先拿来找好的。", "Use that sharp eye to find what's good."],
    ["银子在匣子里放久了会发黑，拿出来戴。", "Silver goes dark in its box; wear it."],
    ["好首饰别等大场合，平常日子就戴。", "Don't save your silver for an occasion; wear it on a Tuesday."],
    ["细的针，穿得过最密的布。", "A fine needle gets through the tightest cloth."],
    [
      "小东西容易丢，找个固定的地方放自己。",
      "Small precious things get lost, so have a place where you put yourself down.",
    ],
    [
      "别人说你太亮，是他站在了光里。",
      "If they say you glitter, they're standing where the light comes back.",
    ],
    ["擦一擦就行，不用重新打一件。", "A little polish will do; you needn't be melted down and made over."],
    ["配粗布也好看，不必总等绸子。", "You look good on plain cotton, too; don't wait for silk."],
  ],
  壬: [
    ["水大的时候，先想好往哪儿流。", "With this much water, decide where it should go."],
    ["经过谁的岸边，都打声招呼。", "Say hello to every bank you pass."],
    ["拐个弯，不耽误到海。", "A bend never kept anybody from the sea."],
    ["翻上来的泥沙，过一夜会沉下去一半。", "Half of what's churned up settles overnight."],
    ["流得快的时候，也给鱼留条路。", "However fast you run, leave a way for the fish."],
    ["借给别人的水，会变成云回来。", "The water you lend comes back as rain."],
    [
      "浪头上看得远，浪底下歇得好，两样都去。",
      "The crest has the view and the trough has the rest; you need both.",
    ],
    [
      "河口宽，是因为前头一路都肯收小溪。",
      "The river's wide at the end because it never turned away a creek.",
    ],
    ["结冰的那几天，让人在你身上走走，也很好玩。", "When you freeze over for a few days, let people skate."],
    [
      "把一只瓶子送到岸，比翻一条船有意思。",
      "Carrying one bottle to shore is more fun than turning over a boat.",
    ],
  ],
  癸: [
    ["一滴一滴也会满，别数。", "Drop by drop fills it, too; don't count."],
    ["你润着大家，自己也要有口井。", "You water everybody; keep a well of your own."],
    ["渗进去的话，比泼出去的管用。", "Words that soak in do more than words that splash."],
    ["雾里走得慢，也走得到。", "Slow in the mist still gets there."],
    ["雨下得久，比下得大管用。", "Long rain does more than heavy rain."],
    ["杯子满了就停，别怕人说小气。", "When the cup's full, stop, whatever people say."],
    [
      "露水见了太阳就走，走得干干净净，也是一种礼貌。",
      "Dew leaves when the sun comes up, and leaves nothing behind; that's good manners.",
    ],
    ["你落在谁家屋顶，谁家就睡得好。", "Wherever you fall on a roof, somebody sleeps well."],
    ["小溪唱歌，是因为有石头。", "A creek sings because of the stones."],
    [
      "去大河里挤一挤也行，回来还认得自己就好。",
      "Join the big river if you like, as long as you still know yourself afterward.",
    ],
  ],
};

/** A habit that lets in more of the element that helps the reader most. */
export const habits: Record<string, readonly Pair[]> = {
  wood: [
    ["木对你有益，约人见面，挑有树的地方。", "Wood does you good, so meet people where there are trees."],
    [
      "木对你有益，学一样要花好几年的本事，不着急。",
      "Wood does you good: take up something that needs years, and don't hurry.",
    ],
    [
      "木对你有益，早上先开窗，再开手机。",
      "Wood does you good: in the morning, open the window before you open the phone.",
    ],
    ["木对你有益，买花的时候，连着土一起买。", "Wood does you good, so buy your flowers with the soil on."],
    [
      "木对你有益，坐车的时候，挑看得见树的那一边。",
      "Wood does you good: on the bus, sit on the side with the trees.",
    ],
    [
      "木对你有益，旧书旧桌子，多摸摸它们的纹路。",
      "Wood does you good, so run your hand over an old table now and then.",
    ],
    [
      "木对你有益，案头放根铅笔，想事的时候闻一闻。",
      "Wood does you good: sharpen a pencil when you need to think, and smell it.",
    ],
    [
      "木对你有益，坐木椅子，用木勺子，手会记得。",
      "Wood does you good, so stir your soup with a wooden spoon.",
    ],
    ["木对你有益，隔几天去看看同一棵树。", "Wood does you good: have a tree that you visit."],
    [
      "木对你有益，先伸懒腰，再下床。",
      "Wood does you good, so stretch like a branch before you get out of bed.",
    ],
  ],
  fire: [
    [
      "火对你有益，能当面说的话，别打成字。",
      "Fire does you good: if you can say it in person, don't type it.",
    ],
    [
      "火对你有益，家里最冷的那盏灯，换成暖的。",
      "Fire does you good, so change the coldest bulb in the house to a warm one.",
    ],
    [
      "火对你有益，中午出门站一会儿，脸朝着亮处。",
      "Fire does you good: step outside at noon and turn your face to the light.",
    ],
    ["火对你有益，热饭要和爱笑的人一起吃。", "Fire does you good, so eat hot meals with people who laugh."],
    ["火对你有益，笑出声来，别只打三个字。", "Fire does you good: laugh out loud instead of typing it."],
    [
      "火对你有益，天黑得早的时候，早点把灯都点上。",
      "Fire does you good, so when it gets dark early, turn the lamps on early, too.",
    ],
    [
      "火对你有益，桌上添支蜡烛，平常的晚饭也算。",
      "Fire does you good: light a candle at dinner, on ordinary days, too.",
    ],
    [
      "火对你有益，衣柜里挑件红的、橙的，阴天穿。",
      "Fire does you good, so wear something red when the sky's gray.",
    ],
    [
      "火对你有益，心里喜欢的事，讲的时候声音大一点。",
      "Fire does you good: talk about what you love a little louder.",
    ],
    [
      "火对你有益，先把茶壶烧上，再坐下来谈。",
      "Fire does you good, so put the kettle on before you sit down to talk.",
    ],
  ],
  earth: [
    ["土对你有益，到点吃饭，到点回家。", "Earth does you good: eat on time and come home on time."],
    [
      "土对你有益，邻居叫什么名字，今年记全。",
      "Earth does you good, so learn all the neighbors' names this year.",
    ],
    [
      "土对你有益，去哪儿都多待一会儿，坐热了再走。",
      "Earth does you good: wherever you go, stay until the chair's warm.",
    ],
    [
      "土对你有益，常做点手上沾泥沾面的活。",
      "Earth does you good, so keep some flour or some dirt on your hands.",
    ],
    [
      "土对你有益，想事情的时候，先坐到地上去。",
      "Earth does you good: when you need to think, sit on the floor.",
    ],
    [
      "土对你有益，老地方、老时间、老朋友，多约几回。",
      "Earth does you good: same place, same time, same friend, and often.",
    ],
    ["土对你有益，出门走走，挑没铺水泥的那条。", "Earth does you good: take the path that isn't paved."],
    ["土对你有益，喝水用厚一点的陶杯子。", "Earth does you good, so drink from a thick clay mug."],
    [
      "土对你有益，约好的事，写在纸上，压在碗底下。",
      "Earth does you good: write down what you've agreed on, and put a stone on it.",
    ],
    ["土对你有益，炖菜的日子，多添两个土豆。", "Earth does you good, so put another potato in the stew."],
  ],
  metal: [
    [
      "金对你有益，话说短一句，门带上一扇。",
      "Metal does you good: say it one sentence shorter, and close one door behind you.",
    ],
    [
      "金对你有益，换季的时候，把桌面清空一次。",
      "Metal does you good, so clear your desk to the wood once a season.",
    ],
    ["金对你有益，常听听没有歌词的曲子。", "Metal does you good: listen to music that has no words."],
    [
      "金对你有益，进门一样新的，就出门一样旧的。",
      "Metal does you good, so for each thing that comes in, let one go out.",
    ],
    [
      "金对你有益，“好”和“不”，各说得干脆一点。",
      "Metal does you good, so make your yes a little shorter, and your no.",
    ],
    [
      "金对你有益，出门前，把钥匙放在同一个碗里听个响。",
      "Metal does you good: drop your keys into the same bowl every night, and listen to it ring.",
    ],
    [
      "金对你有益，早起第一件事，把床铺平。",
      "Metal does you good: make the bed before you do anything else.",
    ],
    [
      "金对你有益，清冷的早晨，出门深吸一口气。",
      "Metal does you good, so step out on a cold morning and breathe in.",
    ],
    [
      "金对你有益，笔记只记三行，第四行留白。",
      "Metal does you good: keep your notes to three lines, and leave the fourth one blank.",
    ],
    [
      "金对你有益，挑一把好剪刀，剪什么都痛快。",
      "Metal does you good, so own one really good pair of scissors.",
    ],
  ],
  water: [
    [
      "水对你有益，走得远的话，去看看海或者大河。",
      "Water does you good: if you travel, travel to an ocean or a big river.",
    ],
    [
      "水对你有益，睡前留十分钟，什么也不往里装。",
      "Water does you good, so leave ten minutes before bed with nothing in them.",
    ],
    [
      "水对你有益，想不通的事，隔一夜再想。",
      "Water does you good: what you can't work out at night, give to the morning.",
    ],
    [
      "水对你有益，回家有条河边的路，就走那条。",
      "Water does you good, so if there's a way home along the river, take it.",
    ],
    [
      "水对你有益，手上的事一卡住，就去洗洗手。",
      "Water does you good: when you're stuck, go wash your hands.",
    ],
    [
      "水对你有益，下雨天别急着躲，先听一会儿。",
      "Water does you good, so when it rains, listen before you run.",
    ],
    [
      "水对你有益，案头放一杯水，看着它平下来。",
      "Water does you good: set a glass on the table, and watch it come to rest.",
    ],
    [
      "水对你有益，聊天的时候，让别人先流过去。",
      "Water does you good, so let the other person's story run by first.",
    ],
    [
      "水对你有益，换条没走过的路，绕一点没关系。",
      "Water does you good: go around, and don't mind the longer way.",
    ],
    [
      "水对你有益，一周挑一晚，关了灯泡个澡。",
      "Water does you good, so take a bath in the dark once a week.",
    ],
  ],
};

/**
 * How the year stands to the ten years it lies in: of one element, fed by them, ruled by them, ruling them,
 * feeding them. {luck} and {year} are pairs.
 */
export const luckMeetings: readonly (readonly Pair[])[] = [
  [
    [
      "{luck}运里来了同路的{year}年，一个调子唱两遍，记得换气。",
      "{Year} sings the same tune as your {luck} period; twice as loud, so remember to breathe.",
    ],
    [
      "{year}年和{luck}运讲的是同一种话，今年的事，多半是这十年里那件事的一小段。",
      "{Year} speaks the language of your {luck} period: what happens now is mostly a chapter of the longer story.",
    ],
    [
      "{luck}运走在前头，{year}年踩着一样的拍子，方向不用改，脚步可以松。",
      "{Year} keeps step with your {luck} period, so you can loosen your stride and leave the direction alone.",
    ],
    [
      "{year}年跟{luck}运撞了衫，今年做什么，都比平时显眼一点。",
      "{Year} wears the same color as your {luck} period, so whatever you do shows a little more.",
    ],
    [
      "{luck}运起的头，{year}年接着写，笔迹都一样，记得分段。",
      "{Year} goes on writing what your {luck} period began, in the same hand; remember to start a new paragraph.",
    ],
  ],
  [
    [
      "{luck}运攒下的力气，{year}年正好拿来用。",
      "What your {luck} period has been saving up, {year} gets to spend.",
    ],
    ["{luck}运埋下的种子，{year}年冒了头。", "What your {luck} period planted, {year} brings up."],
    [
      "{year}年把{luck}运里藏着的东西叫了出来，早想做的，这会儿有地方做。",
      "{Year} calls out what your {luck} period has kept indoors: there's room now for what you've been meaning to do.",
    ],
    [
      "{luck}运烧热了水，{year}年来泡茶，想请谁，早点说。",
      "Your {luck} period has boiled the water and {year} makes the tea; think about whom to ask over.",
    ],
    [
      "{luck}运在后头推，{year}年在前头跑，你管好方向就行。",
      "Your {luck} period pushes and {year} runs ahead; all you have to do is steer.",
    ],
  ],
  [
    [
      "{luck}运握着方向盘，{year}年坐在旁边出主意，听听可以，路你认得。",
      "Your {luck} period is at the wheel and {year} rides along: listen to its ideas, but you know the road.",
    ],
    [
      "{year}年的脾气，{luck}运管得住，今年拿主意的是你。",
      "{Year} has a temper that your {luck} period can handle, so the say is yours.",
    ],
    [
      "{luck}运像河岸，{year}年像水，流得再急，也有个边。",
      "Your {luck} period is the bank and {year} the water: however fast it runs, it has an edge.",
    ],
    [
      "{year}年来{luck}运家里做客，规矩照你家的。",
      "{Year} is a guest in the house of your {luck} period, and the house rules are yours.",
    ],
    [
      "{luck}运给{year}年画好了格子，往里填就是。",
      "Your {luck} period has drawn the lines for {year}, and you only have to fill them in.",
    ],
  ],
  [
    [
      "{year}年来查{luck}运的作业，做了的都算数，没做的还来得及。",
      "{Year} has come to check the homework of your {luck} period: what's done counts, and there's time for the rest.",
    ],
    [
      "{year}年替{luck}运修了修枝，看着少了些，长得更齐。",
      "{Year} prunes your {luck} period: it looks like less, and it grows straighter.",
    ],
    [
      "{luck}运走惯的那条路，{year}年添了几个弯，正好看看两边。",
      "{Year} puts a few bends into the road of your {luck} period, which is a chance to see what's on either side.",
    ],
    [
      "{year}年给{luck}运出了几道新题，老答案改一改，还能用。",
      "{Year} has some new questions for your {luck} period; the old answers will do, with a few changes.",
    ],
    [
      "{luck}运坐久了，{year}年来喊你起身，活动活动也好。",
      "Your {luck} period has been sitting a while, and {year} wants you on your feet; a stretch won't hurt.",
    ],
  ],
  [
    [
      "{year}年给{luck}运送来了补给，照原来的路走就好。",
      "{Year} brings supplies for your {luck} period, so keep to the road you're on.",
    ],
    [
      "{luck}运走得有点渴，{year}年递来一碗水。",
      "Your {luck} period was getting thirsty, and {year} hands it a glass of water.",
    ],
    [
      "{year}年是{luck}运的顺风，帆不用拉满。",
      "{Year} is a tailwind for your {luck} period; you needn't hoist every sail.",
    ],
    [
      "{year}年往{luck}运的炉子里添了柴，屋里又暖了一圈。",
      "{Year} puts another log on the fire of your {luck} period, and the room gets warmer.",
    ],
    [
      "{luck}运走着走着，{year}年在路边摆了张茶桌。",
      "{Year} has set up a table with drinks along the road of your {luck} period.",
    ],
  ],
];

/** The {nth} of the ten years: early, on the way, near the end. */
export const luckPlaces: Record<"early" | "midway" | "late", readonly Pair[]> = {
  early: [
    [
      "这步运才走到第{nth}年，新鞋还没穿软，别跟人赛跑。",
      "It's only year {nth} of these ten, and the shoes are still stiff; don't race anybody.",
    ],
    [
      "十年里的第{nth}年，像搬家后的头几个星期，东西放哪儿，慢慢就顺手了。",
      "Year {nth} of ten is like the first weeks in a new apartment: you'll find out where things go.",
    ],
    [
      "第{nth}年，还在认门，走错一两回不算什么。",
      "In year {nth} you're still learning which door is which, and a wrong one or two is nothing.",
    ],
    [
      "第{nth}年，像刚换的一班车，先找座位，再看风景。",
      "Year {nth} is like a train you've just changed to: find a seat first, and look out the window later.",
    ],
    [
      "这步运的第{nth}年，笔还生，字写得慢，一笔一笔都是你的。",
      "In year {nth} of these ten the pen's still new: you write slowly, and every stroke is yours.",
    ],
    [
      "十年的第{nth}年，菜单刚递到手里，不用头一个点。",
      "It's year {nth} of ten and you've only just been handed the menu; you needn't be the first to order.",
    ],
    [
      "才第{nth}年，种子袋上的说明，值得再看一遍。",
      "In year {nth} it's worth reading the back of the seed packet again.",
    ],
  ],
  midway: [
    ["十年走到第{nth}年，路认得你的鞋了。", "It's year {nth} of ten, and by now the road knows your shoes."],
    [
      "这是这步运的第{nth}年，往前往后都看得见，适合坐下来喝口水。",
      "This is year {nth} of these ten, with a view both ways; a good place to sit and have some water.",
    ],
    [
      "第{nth}年，手熟了，可以边走边看。",
      "By year {nth} your hands know the work, so you can look around while you're at it.",
    ],
    [
      "十年的第{nth}年，不用再问路，可以问问自己累不累。",
      "In year {nth} of ten you no longer ask the way; ask yourself if you're tired.",
    ],
    [
      "第{nth}年，锅热了，油也热了，下什么菜，你说了算。",
      "It's year {nth}, and the pan's hot; what goes in is up to you.",
    ],
    [
      "这步运走到第{nth}年，家具都找到了位置，可以挂画了。",
      "By year {nth} of these ten the furniture has found its place, and you can hang the pictures.",
    ],
    [
      "十年里的第{nth}年，像一部看到中间的戏，谁是谁，你都分清了。",
      "Year {nth} of ten is the middle of the movie: you know who's who, and there's plenty to come.",
    ],
    [
      "第{nth}年，船在河中央，两边的岸都好看。",
      "In year {nth} the boat's in the middle of the river, and both banks look good.",
    ],
    [
      "走到第{nth}年，行李轻了几件，都是路上送掉的。",
      "It's year {nth}, and your bags are lighter by what you've given away on the road.",
    ],
    [
      "这是第{nth}年，鼓点你熟，可以加几个花样。",
      "By year {nth} you know the beat, and can put in something of your own.",
    ],
  ],
  late: [
    [
      "这步运走到第{nth}年，该收的收一收，该谢的谢一谢。",
      "It's year {nth} of these ten: time to gather things up, and to say some thank-yous.",
    ],
    [
      "十年的第{nth}年，像假期最后两天，捡最想去的地方去。",
      "Year {nth} of ten is like the last days of a vacation: go where you most want to go.",
    ],
    [
      "第{nth}年了，下一步运在门外等着，行李里只放用得上的。",
      "It's year {nth}, and the next ten are waiting outside; pack only what you'll use.",
    ],
    [
      "第{nth}年，像一本书剩下最后一章，慢点翻。",
      "Year {nth} is like the last chapter of a good book, so turn the pages slowly.",
    ],
    [
      "十年走到第{nth}年，把学会的写下来，带到下一站去。",
      "It's year {nth} of ten: write down what you've learned, and take it along to the next stop.",
    ],
    [
      "这步运的第{nth}年，灯还亮着，可以开始叠椅子了。",
      "In year {nth} of these ten the lights are still on, and you can begin to stack the chairs.",
    ],
    ["第{nth}年的果子最甜，也最该分。", "The fruit of year {nth} is the sweetest, and the best for sharing."],
  ],
};
