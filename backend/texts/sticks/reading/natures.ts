import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/sticks/sign";
import type { ElementKey } from "#/contract/common";
import type { Stem } from "#/lore/ganzhi";

/** How people of each element meet what a sign asks of them. */
export const natureLines: Record<Theme, Record<ElementKey, readonly Pair[]>> = {
  wait: {
    wood: [
      [
        "你属{own}，像树，最怕站在原地。可树在冬天也没闲着，它在长根。等的这几天，正好补一补底子。",
        "As {own} you're like a tree, and standing still feels like failing. But a tree in winter is busy with its roots. Use the wait for what lies underneath.",
      ],
      [
        "你属{own}，事情一慢就想再推一把。这回先把手收回来，苗自己会长，你去照看另一块地。",
        "Being {own}, you push when things slow down. This time take your hand away. Seedlings manage by themselves; look after another bed.",
      ],
      [
        "{own}喜欢看得见的生长，等待偏偏看不见。每天给它记一笔：今天有没有动一点点？",
        "{own} likes growth it can see, and waiting can't be seen. Write one line a day: did it move a little?",
      ],
    ],
    fire: [
      [
        "你属{own}，来得热，等起来就难熬。把火拨小一点，留着余温：今天只问一次进展，剩下的力气做别的。",
        "You're {own}, quick to warm, and waiting burns. Turn the flame down and keep the embers: ask about progress once today, then spend yourself elsewhere.",
      ],
      [
        "{own}的人一着急，话比事先到。消息没来以前，把想说的写下来，晚上再看，多半会删掉一半。",
        "When {own} people grow impatient, the words arrive before the facts. Write down what you want to say. By evening you'll cut half of it.",
      ],
      [
        "对{own}来说，没有回音最磨人。把那团热分成两份，一份留给这件事，一份今天就用在别人身上。",
        "For {own}, silence is the hardest answer. Split your warmth in two: keep half for this, and spend half on somebody today.",
      ],
    ],
    earth: [
      [
        "你属{own}，本来就沉得住气，只是容易把“等等”等成“算了”。给这件事写个日期，到那天再问一次。",
        "As {own} you're patient by nature, though “later” can quietly turn into “never mind.” Put a date on it, and ask again that day.",
      ],
      [
        "{own}的人像田，肯等一季。田也要有人看：隔几天去瞧一眼，心里就有数。",
        "{own} people are like a field: they can wait out a season. Fields still need looking at. Go and check every few days.",
      ],
      [
        "{own}的稳，是别人羡慕的。等的时候把眼前这顿饭做好吃，日子就没有白等。",
        "Others envy {own} its calm. While you wait, make a good dinner, and the day hasn't been spent on waiting.",
      ],
    ],
    metal: [
      [
        "你属{own}，喜欢事事有准信。眼下没有，就先定下自己的规矩：等到哪天，等不到又怎么办。",
        "You're {own} and like a firm answer. There is none yet, so make your own rule: how long you'll wait, and what you'll do then.",
      ],
      [
        "{own}的人受不了含糊，等待偏偏最含糊。能定的先定下来，剩下的允许它模糊两天。",
        "{own} people dislike a blur, and waiting is all blur. Settle what can be settled, and let the rest stay vague for two days.",
      ],
      [
        "对{own}来说，最难的是不去反复检查。给自己定两个看消息的钟点，其余时间把它合上。",
        "For {own} the hard part is not checking again. Choose two times a day to look for news, and keep it closed in between.",
      ],
    ],
    water: [
      [
        "你属{own}，人在等，心里早把十种结果走了一遍。今晚只留两种，最可能的和最想要的，别的放它流走。",
        "You're {own}: while you wait, your mind has already visited ten endings. Keep two tonight, the likeliest and the dearest, and let the others drift off.",
      ],
      [
        "{own}的人会绕路，遇到关着的门就去找窗。等这一头的时候，看看旁边有没有别的缝。",
        "{own} people find ways around; where a door is shut, they look for a window. While this side keeps you waiting, try the next one.",
      ],
      [
        "{own}怕的不是慢，是不知道。去问清楚一件能问清楚的，剩下的就只是时间。",
        "What troubles {own} isn't slowness but not knowing. Find out the one thing that can be found out. The rest is only time.",
      ],
    ],
  },
  begin: {
    wood: [
      [
        "你属{own}，点子发得快，枝也分得多。今天只留一根枝：别的想法记在纸上，手上只做这一件。",
        "You're {own}: ideas sprout fast and branch faster. Keep one branch today. Put the others on paper and your hands on this one.",
      ],
      [
        "{own}的人有股破土的劲，难的是头一寸。把开头切得小小的，五分钟就做完，后面它自己会长。",
        "{own} people have the push of a shoot, and the first inch is the hard one. Cut the start down to five minutes; the rest will grow.",
      ],
      [
        "{own}一有精神，就想同时发三根芽。先问自己：哪一根，没人催我也会天天浇水？",
        "Full of energy, {own} wants three shoots at once. Ask yourself which of them you'd water daily with nobody reminding you.",
      ],
    ],
    fire: [
      [
        "你属{own}，点火是天生的本事，难在第三天还热着。开头少用一点力，给后天留一把柴。",
        "Lighting fires comes naturally to {own}; keeping them warm on day three doesn't. Start with a little less, and leave wood for the day after tomorrow.",
      ],
      [
        "{own}的人说干就干，身边的人却还没热起来。动手以前，用一句话告诉他们你要做什么。",
        "{own} people are off at once, while everyone else is still cold. Before you start, tell them in one sentence what you're doing.",
      ],
      [
        "{own}的第一把火最亮。趁它亮着，先做最难的那一小块，后面都是容易的。",
        "The first flame of {own} is the brightest. Use it for the hardest small piece; the rest is easy.",
      ],
    ],
    earth: [
      [
        "你属{own}，总想等地基全夯实了再盖房。这次先搭个棚子，能遮雨就行，住进去再慢慢砌墙。",
        "As {own} you'd like the foundation finished before the first brick. This time put up a shed that keeps the rain off, and build the walls from inside.",
      ],
      [
        "{own}的人不爱折腾，一旦动了却很稳。难的只是从椅子上站起来，先做那个最小的动作。",
        "{own} people don't stir easily, but once moving they're steady. The only hard part is leaving the chair. Do the smallest thing first.",
      ],
      [
        "{own}习惯先替所有人安排好。这一次先安排自己，把开始的钟点写在别人的事前面。",
        "{own} tends to arrange things for everyone else first. This time write down your own starting hour before theirs.",
      ],
    ],
    metal: [
      [
        "你属{own}，头一稿就想做到最好，所以迟迟没有头一稿。今天允许自己做个难看的版本，明天再磨。",
        "You're {own} and want the first draft perfect, which is why there isn't one. Allow yourself an ugly version today and polish it tomorrow.",
      ],
      [
        "{own}的人像刀，越用越亮，放着反而生锈。挑最小的一块料先切下去，手感会回来。",
        "{own} people are like a blade: bright with use, dull in the drawer. Make one small cut, and the feel for it will come back.",
      ],
      [
        "对{own}来说，标准可以留到第二步。第一步只要一个数目：做十分钟，数到头就算赢。",
        "For {own}, standards can wait until step two. Step one needs only a number: ten minutes, and when they're over, you've won.",
      ],
    ],
    water: [
      [
        "你属{own}，路还没走，已经想好了七条岔路。选最近的一条走一百步，不对再拐，水就是这样找到海的。",
        "You're {own}: not a step taken, and seven forks already mapped. Take the nearest path for a hundred paces and turn if it's wrong. That's how water finds the sea.",
      ],
      [
        "{own}的人善于看形势，看久了就忘了下水。今天先把一只脚伸进去，冷暖一试便知。",
        "{own} people read the current well, sometimes so long that they never get in. Put one foot in today; it will tell you the temperature.",
      ],
      [
        "{own}适合边走边改。不用等计划写完，先告诉一个人你要做什么，话说出去，船就离岸了。",
        "{own} does best by changing course on the way. Don't finish the plan; tell one person what you'll do, and the boat has left the shore.",
      ],
    ],
  },
  release: {
    wood: [
      [
        "你属{own}，长出来的每根枝都舍不得剪。可果子甜的树都是修过的，今天停掉一件只是出于习惯在做的事。",
        "As {own} you hate to cut any branch you've grown. But trees with sweet fruit have been pruned. Stop one thing today that you do only out of habit.",
      ],
      [
        "{own}的人认准一个方向就不肯弯。弯一弯不丢人，竹子就是这样过冬的。",
        "Once {own} people have a direction, they don't bend. There's no shame in bending; it's how bamboo gets through the snow.",
      ],
      [
        "{own}放手，像树落叶，不是丢掉，是把力气收回根里。收回来的这点力气，你打算给谁？",
        "When {own} lets go, it's like a tree in fall: nothing is thrown away, the strength goes back to the roots. Who will get it next?",
      ],
    ],
    fire: [
      [
        "你属{own}，喜欢得深，气也来得快。真正耗你的是反复去想；想到第三遍，就站起来倒杯水。",
        "You're {own}: you love hard and flare fast. What drains you is the replay. At the third round, get up and pour some water.",
      ],
      [
        "{own}的人放手时爱说狠话，说完自己先疼。这次轻轻合上就好，门不用摔。",
        "{own} people let go with hot words and hurt first themselves. Close it gently this time; the door doesn't have to slam.",
      ],
      [
        "{own}记得的，多是最热闹的那一段。灯关了，热闹还在你这里，不用守着空场。",
        "{own} remembers the liveliest part. The lights are off, and you still have it. There's no need to guard an empty stage.",
      ],
    ],
    earth: [
      [
        "你属{own}，什么都肯收着，抽屉和心里都满了。今天清出一格来，空着，先别急着放新的。",
        "As {own} you keep everything, and the drawers are full, the inner ones too. Clear one today, and leave it empty for a while.",
      ],
      [
        "{own}的人念旧，旧日的好处都记得。把好处留下，把担子放下，这两样可以分开。",
        "{own} people are loyal to the past and remember what was good. Keep the good and put down the weight. They come apart.",
      ],
      [
        "对{own}来说，放下好像对不起谁。其实你已经尽了心，可以把椅子搬回原处了。",
        "To {own}, letting go feels like letting someone down. You've done what you could. You may put the chair back in its place.",
      ],
    ],
    metal: [
      [
        "你属{own}，断得干净，却常在断以前磨很久。给自己定个钟点，过了就不再称来称去。",
        "You're {own}: your cuts are clean, but you sharpen for ages. Set yourself an hour. After that, no more weighing.",
      ],
      [
        "{own}的人对错分明，所以难原谅，尤其难原谅自己。那时的你只知道那么多，今天少罚他一次。",
        "{own} people see right and wrong clearly and forgive slowly, themselves last. You only knew so much then. Skip the punishment once.",
      ],
      [
        "{own}喜欢有头有尾。那就给它一个尾：写一句结束的话，记上日期，收进抽屉。",
        "{own} likes things to have an end. Give this one an end: write a closing sentence, add the date, and put it in a drawer.",
      ],
    ],
    water: [
      [
        "你属{own}，嘴上早说过去了，夜里又绕回来。把它写满一页纸再撕掉；水有了出口，才不打转。",
        "You're {own}: by day it's long over, by night it circles back. Fill a page with it and tear that up. Water stops swirling once there's a way out.",
      ],
      [
        "{own}的人本来最会往前流，卡住你的多半是块小石头。说出它的名字，它就小了一半。",
        "{own} people are made to flow on, and what stops you is probably a small stone. Give it its name, and it's half the size.",
      ],
      [
        "{own}最懂流走的意思。今天洗手的时候想一想那件事，水停了，就当它也过去了。",
        "{own} knows about things flowing by. Think of it while you wash your hands today. When the water stops, let it be over too.",
      ],
    ],
  },
  together: {
    wood: [
      [
        "你属{own}，习惯自己长、自己扛风。成片的树才挡得住大风，今天请人搭把手，小事就行。",
        "As {own} you grow alone and take the wind alone. It takes a grove to stop a gale. Ask someone for a hand today, with something small.",
      ],
      [
        "{own}的人热心，总想帮别人长得更好。先问一句“你想怎么办”，再伸手。",
        "{own} people are generous and like to help others grow. Ask first, “What would you like to do?” Then reach out.",
      ],
      [
        "{own}在人群中长得最好，只是你常忘了这一点。今天别一个人吃饭，坐到有说有笑的那一桌。",
        "{own} grows best among others, and you keep forgetting it. Don't eat alone today; sit at the table where they're laughing.",
      ],
    ],
    fire: [
      [
        "你属{own}，走到哪里哪里就暖和，只是暖了一圈常忘了自己。今天让别人给你添一次柴。",
        "Wherever {own} goes, it gets warmer, and you're the one you forget. Let somebody else bring the wood today.",
      ],
      [
        "{own}的人开口快、点子多，旁人有时插不上话。今天留三秒空白，好帮手多半话少。",
        "{own} people speak fast and have ideas to spare. Leave three seconds of silence today; the best helpers often say little.",
      ],
      [
        "{own}的热情像门口的灯，人家远远看见就敢来。今天主动约一次，不用想好理由。",
        "The warmth of {own} is like a porch light: people see it and dare to come. Invite somebody today. You don't need a reason.",
      ],
    ],
    earth: [
      [
        "你属{own}，别人靠着你都觉得稳，你却不好意思靠别人。今天提一个小小的请求，也让人家有机会对你好。",
        "Others lean on {own} and feel safe, while you hardly dare to lean. Make one small request today. Give them the chance to be good to you.",
      ],
      [
        "{own}的人交朋友慢，一交就是多年。有个很久没联系的老朋友，今天发一句话过去。",
        "{own} people make friends slowly and keep them for decades. Send one line today to somebody you haven't heard from in a long time.",
      ],
      [
        "{own}记得每个人爱吃什么。今天也告诉他们，你爱吃什么。",
        "{own} remembers what everyone likes to eat. Tell them today what you like.",
      ],
    ],
    metal: [
      [
        "你属{own}，朋友不多，个个经得起敲。今天把“谢谢”说具体些：谢他哪一天、哪件事。",
        "You're {own}: your friends are few and ring true. Make a thank-you precise today. Say which day, and for what.",
      ],
      [
        "{own}的人看得见别人的毛病，也看得见真本事。先说你看见的那份本事，后面的话就好听进去了。",
        "{own} people notice flaws, and real ability too. Mention the ability first; whatever comes after will be heard better.",
      ],
      [
        "对{own}来说，麻烦别人比做事还难。试一次：请人帮个五分钟的小忙，对方多半挺高兴。",
        "For {own}, asking is harder than doing. Try it once: a favor of five minutes. Most people are glad to be asked.",
      ],
    ],
    water: [
      [
        "你属{own}，听得出别人没说的话，自己的话却藏得深。今天挑一个人，说一件你真正挂心的事。",
        "As {own} you hear what others leave unsaid, and keep your own words deep down. Choose one person today and tell them what's really on your mind.",
      ],
      [
        "{own}的人跟谁都处得来，容易分得太散。今天只陪一个人，陪得久一点。",
        "{own} people get along with everyone and spread thin. Be with one person today, and stay a little longer.",
      ],
      [
        "{own}常在心里替别人把答案想好了。今天少猜一步，直接问他，他的答案也许轻松得多。",
        "{own} often works out other people's answers for them. Guess less today and ask. The real answer may be much lighter.",
      ],
    ],
  },
  learn: {
    wood: [
      [
        "你属{own}，学什么都长得快，也容易见一样爱一样。这周只浇一棵，等它长出第三片叶子再说。",
        "As {own} you pick things up fast and fall for each new one. Water a single plant this week, until it shows a third leaf.",
      ],
      [
        "{own}的人要看见自己长高才有劲头。记下今天学会的这一点，一个月后翻出来比一比。",
        "{own} people need to see themselves grow. Write down what you learned today, and hold it against yourself in a month.",
      ],
      [
        "{own}爱新芽，也要记得给老根松松土。今天把一年前学的那样拿出来，看看还会几成。",
        "{own} loves new shoots, but old roots need care too. Take out something you learned a year ago, and see how much is left.",
      ],
    ],
    fire: [
      [
        "你属{own}，兴头来了一口气学三天，过后就凉。换成每天一小把火，十分钟，反而烧得久。",
        "You're {own}: three days of blaze, and then it's cold. Try a small fire daily, ten minutes. It burns longer.",
      ],
      [
        "{own}的人边说边懂。把今天学到的讲给一个人听，讲不顺的地方，就是明天要补的地方。",
        "{own} people understand by talking. Explain today's lesson to somebody. Where you stumble is where tomorrow begins.",
      ],
      [
        "对{own}来说，有人一起学，火才不灭。今天找个伴，各学各的，晚上互相报一声。",
        "For {own}, company keeps the fire going. Find a partner today, study apart, and report to each other tonight.",
      ],
    ],
    earth: [
      [
        "你属{own}，学得不快，学会了就不丢。别跟人比日子，今天把昨天那一段再走一遍。",
        "As {own} you learn slowly and lose nothing. Don't compare calendars. Walk yesterday's stretch once more.",
      ],
      [
        "{own}的人信手上的功夫。光看不算，动手做一遍，哪怕做得歪。",
        "{own} people trust their hands. Watching doesn't count. Make it once yourself, even if it comes out crooked.",
      ],
      [
        "{own}学东西靠攒，不靠冲。把今天这一点放进一个固定的地方，月底一起看。",
        "{own} learns by saving up and not by sprinting. Put today's bit in one fixed place, and look at it all when the month ends.",
      ],
    ],
    metal: [
      [
        "你属{own}，对自己要求高，错一次就想重来。错处其实最有用，今天留下一个，看清它是怎么来的。",
        "You're {own} and ask a lot of yourself; one mistake, and you start over. Keep one today and find out where it came from. It's the useful part.",
      ],
      [
        "{own}的人适合把一招练到发亮。今天不学新的，把最常用的那一招再磨二十遍。",
        "{own} people do best when they polish one move until it shines. Learn nothing new today; do the usual thing twenty times more.",
      ],
      [
        "{own}善于分清好坏。借这双眼睛看一件好作品，只看一处：它是怎么收尾的？",
        "{own} can tell good from less good. Turn those eyes on a fine piece of work, and study one thing: how does it end?",
      ],
    ],
    water: [
      [
        "你属{own}，什么都懂一点，深处还没去过。挑一个你说过“差不多懂”的题目，往下再问两个为什么。",
        "As {own} you know a little of everything and haven't been to the bottom. Take a topic you “more or less” understand, and ask why two more times.",
      ],
      [
        "{own}的人学东西像水，跟着什么形状就成什么形状。找个做得好的人跟着做，比自己摸索快得多。",
        "{own} people learn like water and take the shape that holds them. Find someone who does it well and follow along. It's much faster.",
      ],
      [
        "{own}的好奇心到处流，今天给它挖一条沟：只查一个词，查到能讲给小孩听为止。",
        "The curiosity of {own} runs everywhere. Dig it one channel today: look up a single word until you could explain it to a child.",
      ],
    ],
  },
  speak: {
    wood: [
      [
        "你属{own}，说话直，心是好的，听的人有时先看见刺。先说一句“我是为这件事着急”，意思就到了。",
        "As {own} you speak straight and mean well, but people may notice the thorns first. Begin with “I care about this,” and they'll hear the rest.",
      ],
      [
        "{own}的人有话憋着会难受。今天找个合适的时候说出来，先讲想要什么，再讲不想要什么。",
        "{own} people ache with words unsaid. Find a good moment today. Say first what you want, and only then what you don't.",
      ],
      [
        "{own}的话像新枝，直往上冒，也会戳人。先问一句“你现在想听吗”，再说。",
        "The words of {own} are like young twigs: straight up, and a little pointed. Ask first, “Would you like to hear it now?”",
      ],
    ],
    fire: [
      [
        "你属{own}，话一热就快，快了就重。先烧一壶水，水开了还想说，再说。",
        "You're {own}: warm words turn fast, and fast ones turn heavy. Put the kettle on. If you still want to say it when it boils, say it.",
      ],
      [
        "{own}的人一开口就有感染力。今天把它用在正地方：替一个不好意思说话的人说一句。",
        "When {own} people speak, others catch it. Use that well today: say a word for somebody too shy to say it.",
      ],
      [
        "对{own}来说，憋着比吵架还累。先把要说的说给镜子听，说到第三遍，火气就只剩下光了。",
        "For {own}, keeping it in is more tiring than a quarrel. Tell it to the mirror first. By the third time, the heat has turned to light.",
      ],
    ],
    earth: [
      [
        "你属{own}，怕人为难，话到嘴边又咽下去。咽下去的不会消失，只会变重，今天先说最轻的那一句。",
        "As {own} you swallow words so that nobody feels awkward. They don't vanish; they gain weight. Say the lightest one today.",
      ],
      [
        "{own}的人话少，所以每句都有分量。不必铺垫，直接说“我有件事想跟你商量”。",
        "{own} people say little, so each sentence counts. Skip the preamble: “There's something I'd like to talk over with you.”",
      ],
      [
        "{own}常用做事代替说话，饭做好了，话没说出口。今天把那句“我在乎”也端上桌。",
        "{own} does things instead of saying them: dinner's ready, and the words aren't. Serve “I care about you” as well today.",
      ],
    ],
    metal: [
      [
        "你属{own}，讲道理很少输，可对方要的也许不是道理。今天先问他累不累，道理放到第二句。",
        "You're {own} and seldom lose an argument, but perhaps nobody wants one. Ask first if they're tired, and keep the reasons for later.",
      ],
      [
        "{own}的人一句话就能说到点子上。再补半句你的感受，那句话就不只是对，还暖。",
        "{own} people hit the point in one sentence. Add half a sentence on how you feel, and it won't just be right. It'll be kind.",
      ],
      [
        "{own}说“没事”的时候，多半有事。今天换成一句准的：是哪件事，让你有什么感觉。",
        "When {own} says “It's nothing,” it's mostly something. Be exact today: what was it, and how did it feel?",
      ],
    ],
    water: [
      [
        "你属{own}，绕着说惯了，绕到后来别人没听懂。今天试一次直的：一句话，一个请求。",
        "As {own} you're used to saying things the long way around, and people lose the thread. Try it straight for once: one sentence, one request.",
      ],
      [
        "{own}的人懂得看时候。时候已经够好了，再等，话就凉了。",
        "{own} people have a sense for the right moment. This one is good enough. Wait longer, and the words go cold.",
      ],
      [
        "{own}写的常比说的好。先写三行，删掉一行，剩下的两行念出来就是了。",
        "{own} often writes better than it talks. Write three lines, cut one, and read out the other two.",
      ],
    ],
  },
  rest: {
    wood: [
      [
        "你属{own}，休息时也在想接下来往哪里长。今天允许自己什么都不长，晒晒太阳就算数。",
        "Even at rest, {own} plans where to grow next. Today you may grow nothing at all. Sitting in the light counts.",
      ],
      [
        "{own}的人累了，先是筋骨紧。起来抻一抻，走到有树的地方，站到呼吸慢下来。",
        "When {own} people are tired, the body tightens first. Stretch, walk to where there are trees, and stand there until your breath slows.",
      ],
      [
        "{own}累了，枝还在往外伸。今天推掉一件新鲜事，哪怕它很有意思。",
        "Even when {own} is tired, the branches keep reaching. Turn down something new today, however interesting it is.",
      ],
    ],
    fire: [
      [
        "你属{own}，像灯，亮着的时候不觉得费油。今晚早一点关，哪怕只早半小时。",
        "You're {own}, like a lamp that never notices the oil. Switch off earlier tonight, if only by half an hour.",
      ],
      [
        "{own}的人闲下来反而心慌，总想找点热闹。试试安静地待十分钟，火会自己变稳。",
        "Idle {own} people get uneasy and go looking for noise. Try ten quiet minutes. The flame steadies by itself.",
      ],
      [
        "对{own}来说，休息不是熄灯，是把光调到只够自己看。今晚先照照自己。",
        "For {own}, resting doesn't mean going dark. Turn the light down until it's just enough for you, and tonight keep it for yourself.",
      ],
    ],
    earth: [
      [
        "你属{own}，人人都来你这里放东西，你也不说重。今天有一件不归你背的，还回去。",
        "Everyone sets things down on {own}, and you never say they're heavy. One of them isn't yours. Give it back today.",
      ],
      [
        "{own}的人一歇着就觉得不该。地也要休耕，来年收成才好；今天空一块出来，不算偷懒。",
        "{own} people feel guilty when they rest. Fields lie fallow too and bear better for it. Leave a patch empty today; it isn't laziness.",
      ],
      [
        "{own}坐下来也在想谁还没吃饭。今天让他们自己热一次菜，你把脚搁起来。",
        "Even sitting down, {own} wonders who hasn't eaten. Let them warm up their own dinner today, and put your feet up.",
      ],
    ],
    metal: [
      [
        "你属{own}，弦绷得准，也绷得久。今天有一件事做到八分就收手，看看天会不会塌。",
        "You're {own}, a string tuned well and kept tight too long. Leave one thing at eighty percent today, and see if the sky falls.",
      ],
      [
        "{own}的人连休息都想安排妥当。这一次不排，想到什么做什么，到点回家就行。",
        "{own} people even schedule their rest. Not this time: do what comes to mind, and be home for dinner.",
      ],
      [
        "{own}的肩膀常比自己先知道累。现在就把它放下来，长长呼一口气，再看下一行。",
        "The shoulders of {own} know first that it's too much. Let them drop now, breathe out slowly, and then read on.",
      ],
    ],
    water: [
      [
        "你属{own}，身子停了，心里还在流。睡前把明天的事写成三行，交给纸，它整夜都记得。",
        "You're {own}: the body stops, and the mind keeps running. Before bed, write tomorrow down in three lines. The paper will remember all night.",
      ],
      [
        "{own}的人在静处恢复得最快。找个听得见水声或雨声的地方坐一会儿，什么也不用想明白。",
        "{own} people recover fastest where it's quiet. Sit within hearing of water or rain for a while. Nothing needs to be figured out.",
      ],
      [
        "{own}的夜晚容易太长。今晚把手机放到另一个房间，枕头边只留一杯水。",
        "Nights can get too long for {own}. Leave your phone in another room tonight, and keep only a glass of water by the pillow.",
      ],
    ],
  },
  hold: {
    wood: [
      [
        "你属{own}，根扎得深，风来了晃的只是枝叶。旁人说两句不要紧，今天照原来的方向再长一寸。",
        "As {own} your roots go deep; wind only moves the leaves. Let people talk, and grow one more inch the way you were going.",
      ],
      [
        "{own}的人守得住，也容易守成倔。问问自己：我守的是那件事，还是面子？答得出，就继续。",
        "{own} people hold on well, sometimes out of stubbornness. Ask yourself if it's the thing you're keeping, or your pride. If you can answer, go on.",
      ],
      [
        "{own}守一件事，靠的是每天长一点，不是咬牙不动。今天给老习惯换个新花样。",
        "{own} keeps things by growing a little, and not by standing rigid. Give an old habit a new twist today.",
      ],
    ],
    fire: [
      [
        "你属{own}，开头的热情人人看得见，留到最后的才是真火。今天不求旺，只求不灭。",
        "Everyone sees the blaze when {own} begins. The true fire is the one still there at the end. Today it doesn't have to roar, as long as it doesn't go out.",
      ],
      [
        "{own}的人受不了冷场，没人看就想散。这次没人鼓掌也做完它，你自己知道就行。",
        "{own} people find an empty room hard. Finish this one without applause. It's enough that you know.",
      ],
      [
        "对{own}来说，最难守的是平淡的那几天。给今天加个小仪式，泡杯茶，放首歌，再开始。",
        "For {own}, the plain days are the hard ones. Add a small ritual: make some tea, put on a song, and then begin.",
      ],
    ],
    earth: [
      [
        "你属{own}，守是你的老本行，只是别连不该守的也守着。今天挑出最要紧的一件，别的先放一放。",
        "Keeping is what {own} does best, but not everything deserves it. Pick the one that matters most, and ease off on the others.",
      ],
      [
        "{own}的人答应了就会做到，所以答应以前多想一晚。已经答应的，今天往前推一小步。",
        "{own} people do what they promise, so sleep on the next promise. As for the last one, move it a small step forward today.",
      ],
      [
        "{own}守得久了，会忘记自己也可以被人守着。今天让别人替你看一会儿门。",
        "After keeping watch for so long, {own} forgets that others can keep watch too. Let somebody mind the door for you today.",
      ],
    ],
    metal: [
      [
        "你属{own}，心里有一把尺。量自己正好，量别人时留一点余地，路会宽些。",
        "You're {own} and carry a ruler inside. It's right for measuring yourself. Allow others some margin, and the road gets wider.",
      ],
      [
        "{own}的人硬，硬的东西怕磕。原则守住，语气放软，两样并不冲突。",
        "{own} people are hard, and hard things chip. Keep the principle and soften the tone. They go together well.",
      ],
      [
        "{own}的坚持有棱有角。给它留一条写明白的例外：什么时候可以不做，反而能做得更久。",
        "The persistence of {own} has corners. Write down one clear exception, when you may skip it, and you'll last longer.",
      ],
    ],
    water: [
      [
        "你属{own}，善变通，变着变着就忘了起点。写下一句“我当初为什么要做这件事”，放在看得见的地方。",
        "You're {own}, so good at adapting that the starting point slips away. Write down why you began, and keep it where you can see it.",
      ],
      [
        "{own}的人看着软，其实最有长劲，石头就是这样被滴穿的。今天照旧滴一滴。",
        "{own} people look soft and last longest; that's how stone gets worn through. Let today's drop fall as usual.",
      ],
      [
        "{own}守东西像湖，看着不动，底下一直有活水。隔几天换一种做法，心就不会发闷。",
        "{own} keeps things as a lake does: still on top, with springs below. Change the way you do it now and then, and it won't go stale.",
      ],
    ],
  },
};

/** For people whose birth date is not known. */
export const anybodyLines: Record<Theme, readonly Pair[]> = {
  wait: [
    [
      "等一件事的时候，人会把它越想越大。今天先给它量个尺寸：最坏会怎样，我能不能应付。多半能。",
      "While we wait for something, it grows in our minds. Measure it today: what's the worst, and could you manage? You probably could.",
    ],
    [
      "问问自己在等人、等消息，还是等自己下决心。前两样急不来，第三样今天就能有个日子。",
      "Are you waiting for a person, for news, or for your own decision? The first two can't be hurried. The third can get a date today.",
    ],
  ],
  begin: [
    [
      "没开始的事，样子总是很吓人。把它写成一句话，再写出第一步；第一步要是还嫌大，就再切一刀。",
      "Things not yet begun look frightening. Write this one down as a sentence, then its first step. If that's still too big, cut it in half.",
    ],
    [
      "别等心情好了再动手，心情常常是动手以后才好的。定一个五分钟的闹钟，响了可以停。",
      "Don't wait for the mood; it often shows up after you start. Set a timer for five minutes. When it rings, you may stop.",
    ],
  ],
  release: [
    [
      "有件事你已经解释过很多遍，对别人，也对自己。今天可以不解释了，说一句“就到这里”。",
      "There's something you've explained many times, to others and to yourself. You can stop explaining today. “That's enough” will do.",
    ],
    [
      "看看手机里、柜子里、日程里，哪一样留着只是因为丢掉麻烦。今天麻烦一次，往后都轻。",
      "On your phone, in the closet, on the calendar: what stays only because removing it is a bother? Bother once, and be lighter after.",
    ],
  ],
  together: [
    [
      "想一想，上一次有人帮你是什么时候，那时你说谢谢了吗？今天补一句，不用解释为什么晚了。",
      "When did somebody last help you, and did you say thanks? Say it today. You don't have to explain why it's late.",
    ],
    [
      "你不必什么都会，身边的人加起来就什么都会了。今天把一个问题交给比你熟的人。",
      "You don't have to be good at everything; the people around you are, taken together. Hand one question today to somebody who knows.",
    ],
  ],
  learn: [
    [
      "学得慢的那一段，正是在长的那一段。今天不看还差多少，只看比上个月多会了什么。",
      "The slow stretch is where the growing happens. Don't look at what's missing today. Look at what you can do that you couldn't last month.",
    ],
    [
      "找一个你佩服的人，看他怎么做一件小事，照着做一遍。本事多半是这样传下来的。",
      "Watch somebody you admire do one small thing, then do it the same way. That's how most skills were handed down.",
    ],
  ],
  speak: [
    [
      "把想说的话压成一句，去掉“你总是”和“你从来”，剩下的多半就是能说出口的那句。",
      "Press what you want to say into one sentence. Take out “you always” and “you never.” What's left can probably be said.",
    ],
    [
      "面对面说不出口，就写下来；写下来怕太重，就先问一句“现在方便吗”。门是这样开的。",
      "If you can't say it face to face, write it. If writing feels too heavy, ask first, “Is this a good time?” Doors open that way.",
    ],
  ],
  rest: [
    [
      "今天的事里，挑一件明天做也不会怎样的，就放到明天。空出来的那一会儿，别再塞东西进去。",
      "Among today's tasks there's one that could just as well be tomorrow's. Move it, and don't fill the gap with anything.",
    ],
    [
      "歇也有好几种：累了身子就睡，累了眼睛就看远处，累了心就找个不用说话的人坐着。",
      "There are several kinds of rest: sleep for the body, a far view for the eyes, and for the heart, someone you don't have to talk to.",
    ],
  ],
  hold: [
    [
      "写下你这一年没有丢掉的一件事，不论大小。能留下来的，就是你的样子。",
      "Write down one thing you haven't dropped this year, large or small. What stays is what you're like.",
    ],
    [
      "坚持不必咬牙，把它做成每天同一个时候的小事，就不用每天重新下决心。",
      "Keeping on doesn't have to mean gritted teeth. Make it small, at the same hour daily, and you won't have to decide again every morning.",
    ],
  ],
};

/** In place of the line with that number, counted from 0, where its picture is of the other stem. */
export const stemLines: Partial<Record<Theme, Partial<Record<Stem, Partial<Record<number, Pair>>>>>> = {
  wait: {
    乙: {
      0: [
        "你是乙木，像藤，旁边没有动静，你就不知道往哪里伸。等的这几天，手上留一件自己说了算的事。",
        "You're Yi Wood, a vine, and when nothing moves around you, you don't know which way to grow. While you wait, keep one thing going that depends on you alone.",
      ],
    },
    戊: {
      1: [
        "你是戊土，像山，等多久都不说一句，别人就以为你不着急。今天告诉他，你在等，等到哪天。",
        "You're Wu Earth, a mountain: you wait without a word, and people think there's no hurry. Tell them that you're waiting, and until when.",
      ],
    },
  },
  release: {
    乙: {
      0: [
        "你是乙木，攀住了就舍不得松。今天先松最小的一处：删一个不再联系的号码，或者退一个不看的群。",
        "You're Yi Wood, and once you've taken hold, you don't like to let go. Start small today: delete a number you never call, or leave a group you never read.",
      ],
      1: [
        "乙木会绕，绕到后来，人还在原地。写下你已经为这件事让过几回，超过三回，就到这里。",
        "Yi Wood goes around an obstacle, and sometimes around and around. Count how often you've given way in this. If it's more than three times, stop here.",
      ],
      2: [
        "乙木怕松手以后没有依靠。先想好这个星期可以找谁，再把这件事放下。",
        "Yi Wood is afraid of having nothing to lean on. Decide first who you can turn to this week, and then put it down.",
      ],
    },
  },
  together: {
    乙: {
      0: [
        "你是乙木，有人可靠的时候长得最快，只是常常顺着别人的意思走。今天一起做事，先说你想要什么。",
        "You're Yi Wood and grow fastest with somebody to lean on, but you tend to go where they go. Before you do something together today, say what you want.",
      ],
    },
    丙: {
      2: [
        "你是丙火，像太阳，对谁都一样热情，亲近的人就分不出自己有什么不同。今天单独约一个人。",
        "You're Bing Fire, the sun, as warm to strangers as to friends, and your friends may wonder what makes them special. Invite just one of them today.",
      ],
    },
  },
  speak: {
    乙: {
      0: [
        "你是乙木，怕伤和气，铺垫一长，正事就没人听见了。把最后那句挪到最前面说。",
        "You're Yi Wood and don't want to upset anybody, so the point comes last, when nobody's listening. Say your last sentence first.",
      ],
      1: [
        "乙木的人常等别人来问。这件事没人会问，今天你自己提。",
        "Yi Wood people wait to be asked. Nobody is going to ask about this, so bring it up yourself today.",
      ],
      2: [
        "乙木说“都行”的时候，多半心里已经有了一个。今天就说那一个。",
        "When Yi Wood says “Either is fine,” there's usually a favorite. Name it today.",
      ],
    },
  },
  hold: {
    乙: {
      0: [
        "你是乙木，一个人守不久，有人一起就守得住。今天告诉一个朋友你在坚持什么，请他下星期问你一次。",
        "You're Yi Wood: alone you give up sooner than in company. Tell a friend what you're keeping up, and have them ask you about it next week.",
      ],
    },
    壬: {
      1: [
        "你是壬水，像大河，一天能冲出很远，天天做同一点却嫌慢。给这件事定个最少的量，累的日子也做得到。",
        "You're Ren Water, a big river: you get far in a day and find a little every day too slow. Set a minimum that you can manage even when you're tired.",
      ],
    },
    癸: {
      2: [
        "你是癸水，像细雨，做得久，也做得没声音，久了自己都忘了做过多少。今天数一数，写下来。",
        "You're Gui Water, a fine rain: you keep at things so quietly that you forget how much you've done. Count it today, and write it down.",
      ],
    },
  },
  rest: {
    戊: {
      1: [
        "你是戊土，谁都来靠着你，你一坐下就觉得不该。今天挑一个钟头不接电话，提前跟家里说好。",
        "You're Wu Earth, the mountain everybody leans on, and you feel guilty when you sit down. Take an hour without the phone today, and tell your family beforehand.",
      ],
    },
    丙: {
      0: [
        "你是丙火，像太阳，人多的地方少不了你，回到家才发现没力气了。今晚不出门，也不回消息。",
        "You're Bing Fire, the sun of every gathering, and you only notice at home how tired you are. Stay in tonight, and leave the messages.",
      ],
      2: [
        "丙火连休息都想叫上人。这一回一个人去走一圈，走到不想说话为止。",
        "Bing Fire even wants company for resting. Take a walk alone this time, until you no longer feel like talking.",
      ],
    },
  },
  begin: {
    辛: {
      1: [
        "你是辛金，像首饰，怕头一回拿出来就被人看见瑕疵。先做给自己看，第二遍再给别人看。",
        "You're Xin Metal, a piece of jewelry, and you hate to be seen unfinished. Make the first version for yourself, and show people the second.",
      ],
    },
  },
};

/** Of a single sign. */
export const signLines: Partial<Record<number, Partial<Record<Stem, Pair>>>> = {
  1: {
    乙: [
      "你是乙木，习惯绕着说。这回先说结果：做成了什么，想请他看哪里。",
      "You're Yi Wood, and you go around things. This time begin with the result: what you made, and which part they should look at.",
    ],
  },
};
