/*
 * Holds the reading written for a child, in Chinese and English, by chapter and then by what the
 * chart shows, with a separate passage for the years before the first luck period. Summary, text
 * and practice speak to the child, while toGrownUp speaks to the adult about the child, so the two
 * voices must not be mixed. The English toGrownUp lines open in lower case, as the continuation of
 * a lead-in, and a capital would break that. The languages agree in sense but not in detail: one
 * rule of the house concerns 筷子 in Chinese and a fork in English. The passage for the years before
 * luck needs {firstAge} filled in.
 */
import type { ForChild, Young } from "#/backend/texts/edition/young";

/**
 * The overview goes by the ten day stems, learning by in, out or even, health by hot, cold or
 * neither, and the other chapters by the five kin groups. Luck adds noGender, for when the
 * direction of the years can't be counted; it alone has no practice, so readers must allow for
 * that. Its text counts on seven other chapters that come before it, so adding, removing or
 * reordering chapters means rewording it, and its note quotes the labels “Me” and “Edit”, which
 * must match the interface. Each health note says when to see a doctor; keep that in both
 * languages.
 */
export const children: Young<ForChild> = {
  overview: {
    甲: {
      summary: [
        "你有自己的方向；要拐弯的时候，给自己一分钟。",
        "You know where you're going. When you have to turn, take a minute.",
      ],
      text: [
        "你像一棵小树，看准了哪边亮，就直直地往哪边长。说好去公园，半路改去超市，你就站住不走了，因为心里那条路还没拐过来。下回可以说：“等我想一下。”想好了，腿自己就走了。",
        "You're like a young tree: once you see where the light is, you grow straight toward it. If it was going to be the park and suddenly it's the store, you stop on the sidewalk and won't move. Your head needs a minute to turn the corner. Next time, say, “Wait, I'm thinking.”",
      ],
      toGrownUp: [
        "要改计划，提前五分钟说，比到时候拉着走省力。",
        "announce a change of plans five minutes early, and nobody has to be dragged.",
      ],
      practice: [
        "今天让别人定玩什么，你跟着玩到完。",
        "Let somebody else choose the game today, and play it to the end.",
      ],
      advice: ["wait"],
    },
    乙: {
      summary: [
        "你很会绕弯；旁边有个熟人，你什么都敢试。",
        "You always find a way around, and with somebody you know nearby, you'll try anything.",
      ],
      text: [
        "你像一根小藤，软软的，很会绕。秋千上有人，你就去玩沙子，等人走了，你正好回来荡。到了不认识的地方，你要挨着一个熟人，待一会儿才肯松手。口袋里放一块家里的小手帕，想家了就摸一摸。",
        "You're like a little vine: soft, and very good at going around things. If somebody's on the swing, you dig in the sand, and when it's free, there you are. In a strange place, you like to hold on to a person you know before you let go and play. Keep something small from home in your pocket, like a button, and touch it when you feel homesick.",
      ],
      toGrownUp: [
        "头一天去新地方，多陪十分钟，后面一整天都省心。",
        "on the first day anywhere new, stay ten minutes longer, and the rest of the day is easy.",
      ],
      practice: [
        "和大人一起，走一条拐弯最多的路回家。",
        "Walk home with a grown-up, and take the way with the most corners.",
      ],
      advice: ["ask"],
    },
    丙: {
      summary: [
        "你一高兴，大家都高兴；到了晚上，慢慢变小声。",
        "When you're happy, everybody is. In the evening, turn yourself down a little.",
      ],
      text: [
        "你像早上的太阳，一出来，大家都知道。你高兴，全家跟着笑；你不高兴，连猫都躲起来。太阳到了傍晚也要下山，玩得太晚，你就容易哭。天黑以后，玩一个只许说悄悄话的游戏。",
        "You're like the sun in the morning: when you're up, everybody knows. When you're happy, the whole family laughs, and when you're not, even the cat hides. The sun goes down in the evening, and if you play too long after that, you end up crying. After dark, choose a game that you can play in a whisper.",
      ],
      toGrownUp: [
        "晚饭后把灯调暗一点，孩子的嗓门也跟着小下来。",
        "dim the lights after dinner, and the volume comes down with them.",
      ],
      practice: [
        "谁今天还没笑过？把那个人逗笑。",
        "Find somebody who hasn't laughed today, and make them laugh once.",
      ],
      advice: ["rest"],
    },
    丁: {
      summary: [
        "你看得见别人没看见的；你心里的话，也要有人听见。",
        "You see what others miss. Let somebody hear what's inside you, too.",
      ],
      text: [
        "你像床边的小灯，光不大，照得很仔细。哪个小朋友今天没说话，哪只小狗走路一瘸一拐，都是你看见的。风一吹，小灯会晃：有人大声说你，你就一个字也说不出来了。睡觉以前，把那句没说出来的话，小声讲给大人听。",
        "You're like the lamp beside the bed: a small light that sees a lot. Who didn't say a word today, which dog has a sore paw, you're the one who notices. A little flame shakes in the wind, and when somebody talks loudly at you, all your words are gone. Before you fall asleep, whisper them to a grown-up.",
      ],
      toGrownUp: [
        "要紧的事关了灯慢慢问，当着别人问，多半问不出来。",
        "save important questions for after lights-out, because in front of other people you won't get an answer.",
      ],
      practice: [
        "画一张很小很小的画，只给一个人看。",
        "Draw a very, very small picture, and show it to only one person.",
      ],
      advice: ["speak"],
    },
    戊: {
      summary: [
        "大家都爱靠着你；你想要什么，也说出来。",
        "Everybody likes to lean on you. Say what you'd like, too.",
      ],
      text: [
        "你像一座小山，别人跑来跑去，你稳稳地坐着。小伙伴哭了，爱来你旁边坐；玩具放在你这儿，丢不了。可是山不说话，大家就常常忘了问你想要什么。今天吃饭，你第一个说：“我想吃这个。”",
        "You're like a small mountain: others run around, and you sit there and aren't in a hurry. When a friend is crying, the place next to you is a good place to sit. But mountains don't talk, and so people forget to ask what you want. At dinner tonight, be the first to say, “I'd like that one.”",
      ],
      toGrownUp: [
        "不吵不闹的孩子最容易被落下，每天单独问一句：“你呢？”",
        "a child who makes no fuss is easily skipped, so ask once a day, “And you?”",
      ],
      practice: [
        "和大人比一比，谁能一动不动地坐到二十下。",
        "Count to twenty with a grown-up, and see which of you can sit still that long.",
      ],
      advice: ["speak"],
    },
    己: {
      summary: [
        "你照顾着好多小东西，别漏了你自己。",
        "You take care of so many small things. You're one of them.",
      ],
      text: [
        "你像一块小菜地，什么放进来都照顾得好。小金鱼，掉了胳膊的娃娃，谁也不认识的新同学，你都要管。好吃的你也分给大家，分到最后，自己没有了。下回分东西，从自己那一份开始数。",
        "You're like a little vegetable garden: whatever lands in it gets taken care of. The goldfish, the doll with one arm, the new kid who doesn't know anybody, they're all yours. When there are cookies, you hand them out until there's none left for you. Next time, start counting with your own.",
      ],
      toGrownUp: [
        "听见孩子说“随便”，就拿两样出来，请孩子自己挑。",
        "when you hear “I don't care,” hold out two things and let your child point.",
      ],
      practice: ["种一颗豆子，每天早上去看一眼。", "Plant a bean, and look in on it every morning."],
      advice: ["keep"],
    },
    庚: {
      summary: [
        "你很勇敢；生气的时候，用嘴，不用手。",
        "You're brave. When you're angry, use your words and not your hands.",
      ],
      text: [
        "你像一把小锤子，说干就干，叮叮当当。有人欺负小的，你第一个站出来。锤子有时候落得太重，本来是去讲理，手却把人推倒了。手想推的时候，就把它背到身后，用嘴说：“我不喜欢这样。”",
        "You're like a small hammer: no waiting, just bang, and it's done. When somebody picks on a little kid, you're the first to step in. Sometimes the hammer comes down too hard, and you wanted to talk but you pushed. When your hands want to push, put them behind your back and say, “I don't like that.”",
      ],
      toGrownUp: [
        "气头上别讲道理，陪孩子跑两圈，跑完了才听得进去。",
        "there's no reasoning with an angry child, so run around the block together and talk when you're both out of breath.",
      ],
      practice: [
        "帮家里搬一样你搬得动的东西。",
        "Carry something for your family, as heavy as you can manage.",
      ],
      advice: ["speak"],
    },
    辛: {
      summary: [
        "你看得很细；画错的地方，也能变成好东西。",
        "You see every little thing. Even a wrong line can turn into something good.",
      ],
      text: [
        "你像一颗小珠子，亮亮的，样样要刚刚好。袜子上的线要对齐，太阳要涂到边，差一点点，你就想把整张画撕掉。别撕，在画错的地方添两笔，它也许是一只虫子，也许是一朵云。",
        "You're like a small bright bead, and everything has to be just right. The socks have to line up, the sun has to be colored to the very edge, and one wrong line makes you want to tear up the whole picture. Don't tear it. Add two strokes to the mistake, and maybe it's a beetle, or a cloud.",
      ],
      toGrownUp: [
        "夸孩子的时候指着一处说，“这条线画得真直”，比说“真棒”管用。",
        "point to one thing you like, such as how straight that line is, and it'll mean more than “Well done!”",
      ],
      practice: [
        "闭上眼睛画一只猫，画成什么样都留着。",
        "Draw a cat with your eyes closed, and keep it, whatever it looks like.",
      ],
      advice: ["accept"],
    },
    壬: {
      summary: [
        "你哪儿都想去看看，记得回头找大人。",
        "You want to see everything. Remember to look back for your grown-up.",
      ],
      text: [
        "你像一条小河，一直往前跑，样样想看一看。墙那边有什么？蚂蚁扛着面包屑去哪儿？你问着问着，人已经走远了。小河有两边的岸，才不会跑丢；你出门玩，隔一会儿就回头找找大人。",
        "You're like a little river: always moving, and there's always something to see. What's behind that wall? Where is the ant going with that crumb? While you're asking, you're halfway down the street. A river has banks so that it doesn't get lost. When you're out playing, turn around now and then, and look for your grown-up.",
      ],
      toGrownUp: [
        "“别乱跑”孩子看不见，“到那棵树为止”看得见。",
        "a child can't see “Don't run off,” but anybody can see “As far as that tree.”",
      ],
      practice: [
        "和大人出门散步，今天由你带路，走到第三个路口。",
        "Take a grown-up for a walk. You lead the way, as far as the third corner.",
      ],
      advice: ["out"],
    },
    癸: {
      summary: [
        "你什么都听见了；心里下雨，就画出来。",
        "You hear everything. When it rains inside you, you can draw it.",
      ],
      text: [
        "你像小雨，轻轻的，什么都听见了。大人在别的屋里叹一口气，你这边就不想玩了。你心里还有好多故事，云累了在哪儿歇脚，你都想过，只是很少讲出来。心里下雨的时候，挑一支颜色最像的笔，涂满一张纸。",
        "You're like soft rain: you hardly make a sound, and you hear everything. When a grown-up sighs in another room, you don't feel like playing anymore. You also have a lot of stories in you, like where clouds sit down when they're tired, and you don't tell many of them. When it's raining inside you, find the crayon that's the right color and fill a whole page.",
      ],
      toGrownUp: [
        "家里拌了嘴，跟孩子说一声“这跟你没关系”，因为孩子听见了。",
        "after a fight at home, say, “That wasn't about you,” because your child heard it.",
      ],
      practice: [
        "敲一敲家里的三样东西，听听哪一样最像下雨。",
        "Tap on three things at home, and find out which one sounds most like rain.",
      ],
      advice: ["speak"],
    },
  },
  personality: {
    peers: {
      summary: [
        "你样样想自己来；两只手不够的时候，再借两只。",
        "You like to do it all yourself. When two hands aren't enough, borrow two more.",
      ],
      text: [
        "“我自己来！”这句话，你一天要说好多遍。书包自己背，瓶盖自己拧，别人伸手帮了忙，你就从头再做一遍。自己做成的，你最高兴。有些事一双手不够用，那就说：“你扶着，我来弄。”",
        "“I can do it myself!” You say that a lot. You carry your own backpack and open your own bottles, and if anybody helps, you start all over again. Nothing feels better than having done it alone. Some things need more than two hands, though, and then you can say, “You hold it, and I'll do it.”",
      ],
      toGrownUp: [
        "早上多留十分钟，等孩子自己弄完。",
        "leave ten extra minutes in the morning, and keep your hands in your pockets.",
      ],
      practice: [
        "今天做一件要四只手才做得成的事，比如叠床单。",
        "Do something today that takes four hands, like folding a sheet.",
      ],
      advice: ["ask"],
    },
    output: {
      summary: [
        "你说话好玩；开口以前，看一眼人家的脸。",
        "You say funny things. Look at the other person's face before you say them.",
      ],
      text: [
        "你心里想到什么，嘴上就说什么，常常把一屋子人逗笑。有时候嘴跑得太快，一句“你头发好怪”，那个人就不笑了。话到嘴边，看一眼人家的脸；特别怪的那几句，留着回家说。",
        "Whatever you think comes right out of your mouth, and a lot of it is funny. Sometimes your mouth is too quick. You say, “Your hair looks weird,” and only one of you is laughing. Take a look at the other person's face first, and save the very strange ones for home.",
      ],
      toGrownUp: [
        "别在客人面前学孩子说过的傻话，孩子听得懂。",
        "don't tell your guests the silly things your child has said while your child is listening.",
      ],
      practice: ["学一种动物走路，让家里人猜。", "Walk like an animal, and let your family guess which one."],
      advice: ["hold"],
    },
    wealth: {
      summary: [
        "好东西你都想要；两个里挑一个，也很高兴。",
        "You'd like to have everything nice. Choosing one can be fun, too.",
      ],
      text: [
        "你的眼睛很忙，看见好东西，手就伸过去了。在店里想要这个，走两步又想要那个，抱了满满一怀，哪个也放不下。把最喜欢的两个拿到亮的地方比一比，带走一个，跟另一个说再见。",
        "You have busy eyes, and when they see something nice, your hands are already there. In a store you want this one, and two steps later that one, and soon your arms are full. Hold your two favorites up to the light, take one, and say goodbye to the other.",
      ],
      toGrownUp: [
        "进门以前说好今天能拿几样，拿定了，就别替孩子改主意。",
        "agree on the number before you go in, and then let your child's choice stand.",
      ],
      practice: [
        "出门捡三片叶子，把最喜欢的一片带回家。",
        "Pick up three leaves outside, and take your favorite one home.",
      ],
      advice: ["accept"],
    },
    officer: {
      summary: [
        "你想样样做对；做错了，说声“哎呀”，还能再来。",
        "You like to get it right. If it goes wrong, say “Oops,” and try again.",
      ],
      text: [
        "你想把事情做对，做对了，心里才舒服。老师说过的你都记得，别人没排好队，你比老师还急。要是怕做错，你就站着不动，让别人走在前面。大人一天也要错好几回呢。今天试一样不会的，错了就说：“哎呀，再来。”",
        "You like to do things right. You remember everything the teacher said, and when the line isn't straight, it bothers you more than the teacher. If you think you might get it wrong, you stand still and let the others go ahead. Grown-ups get things wrong all day long. Try something new today, and if it comes out wrong, say, “Oops, again.”",
      ],
      toGrownUp: [
        "晚饭时讲一件自己今天做错的事，讲得好笑一点。",
        "at dinner, confess a mistake you made today, and make it funny.",
      ],
      practice: [
        "明天故意穿两只不一样的袜子，看谁第一个发现。",
        "Wear two different socks on purpose tomorrow, and see who notices.",
      ],
      advice: ["begin"],
    },
    resource: {
      summary: [
        "你脑袋里问题多；每天问出来一个，晚上好睡觉。",
        "Your head is full of questions. Ask one a day, and you'll sleep better.",
      ],
      text: [
        "你爱想，想得比说得多。别人都跑过去了，你还蹲在那儿琢磨：影子晚上睡在哪里？关了灯，问题一个个排着队来，你就睡不着了。每天吃晚饭的时候，问出一个来，别的叫它们明天再来。",
        "You think a lot, and you say much less than you think. The others have run past, and you're still squatting there, wondering where shadows sleep. Once the light's out, the questions line up in your head, and you can't fall asleep. Ask one of them at dinner every day, and tell the others to come back tomorrow.",
      ],
      toGrownUp: [
        "“我也不知道”是个好回答，后面加一句“星期天一起去查”。",
        "“I don't know” is a good answer, if you add, “Let's find out on Sunday.”",
      ],
      practice: [
        "躺在地板上看一会儿天花板，想一件怪事，讲给人听。",
        "Lie on the floor, look at the ceiling, think of something odd, and tell somebody.",
      ],
      advice: ["ask"],
    },
  },
  career: {
    peers: {
      summary: [
        "你最爱和大家一起玩；队长可以轮着当。",
        "You like to play with everybody. The captain can change every day.",
      ],
      text: [
        "你爱玩人多的游戏：踢球，捉迷藏，搭一座大家都钻得进去的房子。一个人玩，玩不了多久，你就出去找人了。人一多，就要吵谁当队长。轮着当吧：今天你，明天别人，后天是最小的那个。",
        "You like games with lots of people in them: soccer, hide-and-seek, building a house that everybody fits into. On your own, you last a little while, and then you go looking for somebody. The trouble with lots of people is that they all want to be captain. Take turns: you today, somebody else tomorrow, and then the smallest one.",
      ],
      toGrownUp: [
        "孩子想学什么，替孩子找个伴，比找个有名的班管用。",
        "whatever your child takes up, a friend to do it with matters more than a famous class.",
      ],
      practice: [
        "把你最会玩的游戏，教给一个比你小的孩子。",
        "Teach your best game to somebody smaller than you.",
      ],
      advice: ["accept"],
    },
    output: {
      summary: [
        "你爱做东西；底下铺张旧报纸，想怎么做就怎么做。",
        "You love making things. With old newspaper underneath, you can make anything.",
      ],
      text: [
        "你爱做东西：画画，捏面团，编歌，把两样玩具拆开，拼成第三样。做得高兴的时候，叫你吃饭你都听不见。做完了，桌上是纸，地上也是纸。下回开工以前，底下铺一张旧报纸，收拾起来一卷就好。",
        "You like to make things. You draw, you squash dough, you invent songs, and you take two toys apart and build a third. When it's going well, you can't hear anybody calling you for dinner. Afterward there's paper on the table, and paper on the floor. Next time, spread out an old newspaper before you start, and you can just roll it all up.",
      ],
      toGrownUp: [
        "别问“这画的是什么”，说“讲给我听听”，后面有一整个故事。",
        "instead of “What is it?” try “Tell me about it,” because there's a whole story.",
      ],
      practice: [
        "用一个空鸡蛋盒做一样东西，做成什么都行。",
        "Make something out of an empty egg carton. Anything will do.",
      ],
      advice: ["finish"],
    },
    wealth: {
      summary: [
        "你样样都想玩；每天把一样玩到头。",
        "You want to play with everything. Each day, play one thing to the end.",
      ],
      text: [
        "你爱换着玩：积木搭到一半，去看蚂蚁，又去问隔壁在烤什么。自己的东西，你也肯拿去和别人换。每天睡觉以前，挑一样今天开了头的，把它做完。",
        "You like to change games: half a castle, then the ants, and then you have to find out what the neighbors are baking. You like to swap your things, too. Every evening, pick one thing you began today and finish it.",
      ],
      toGrownUp: [
        "先别急着选特长，看看哪一样过了三天，孩子还会自己拿出来。",
        "don't choose a talent yet. Watch which toy still comes out after three days.",
      ],
      practice: [
        "拿一本看熟的书，和朋友换着看三天。",
        "Trade a book you know by heart for one of your friend's, for three days.",
      ],
      advice: ["finish"],
    },
    officer: {
      summary: [
        "你喜欢有规矩的事，还要有一件只归你管。",
        "You like things with rules, and one thing that only you look after.",
      ],
      text: [
        "你喜欢有规矩的事：下棋，拼图，照着图纸搭，搭完了和图上一模一样。要是谁也说不清怎样算赢，你就不想玩了。在家里认一件只归你管的事，喂鱼、浇花、摆筷子，都行。",
        "You like things that have rules: checkers, puzzles, building a model until it looks exactly like the plan. If nobody can say how you win, you don't feel like playing. Ask for one thing at home that's only yours to look after, such as the fish, the flowers or the spoons on the table.",
      ],
      toGrownUp: [
        "孩子摆歪了也别重摆，重摆一回，下回就没人摆了。",
        "leave the spoons crooked, because if you straighten them, you'll be the one who sets the table next time.",
      ],
      practice: [
        "自己想一个游戏，定三条规矩，教给大人。",
        "Invent a game with three rules, and teach it to a grown-up.",
      ],
      advice: ["keep"],
    },
    resource: {
      summary: [
        "你最爱听故事；讲的时候，让腿也动一动。",
        "You love stories. When you tell one, let your legs join in.",
      ],
      text: [
        "你爱听故事，爱翻书，爱问一样东西是从哪儿来的。喜欢上恐龙，你就把恐龙的名字全记住，大人念错了，你还要改。你坐得住，坐久了，腿就忘了自己会跑。找一个最熟的故事，边讲边演，恐龙怎么走，你就怎么走。",
        "You like stories and books, and you want to know where things come from. If it's dinosaurs this year, you know all their names, and you correct the grown-ups. You can sit for so long that your legs forget they can run. Take the story you know best and act it out, and when there's a dinosaur in it, walk the way a dinosaur walks.",
      ],
      toGrownUp: [
        "同一本书要听第二十遍，就念第二十遍，孩子每遍听的地方不一样。",
        "if it's the same book for the twentieth time, read it for the twentieth time, because your child is listening to a different part.",
      ],
      practice: ["给今晚的故事换一个结尾。", "Give tonight's story a different ending."],
      advice: ["speak"],
    },
  },
  marriage: {
    peers: {
      summary: [
        "你和好朋友分不开；吵了架，滚一个球过去。",
        "You and your friend belong together. After a fight, roll a ball over.",
      ],
      text: [
        "你和好朋友像一双鞋，到哪儿都是两只。你们都想走在前面，就吵起来了，吵完谁也不肯先开口。不说话也能和好：拿一个球，滚到朋友脚边去。",
        "You and your best friend are like a pair of shoes: where one goes, the other goes. The trouble starts when you both want to be in front, and afterward neither of you wants to talk first. You can make up without a word. Take a ball and roll it over to your friend's feet.",
      ],
      toGrownUp: [
        "客人来以前，把孩子最宝贝的那一样收起来，剩下的就好分了。",
        "before a friend comes, put away the one toy that your child can't share, and the others will be easy.",
      ],
      practice: [
        "和好朋友站在太阳底下，比一比谁的影子长。",
        "Stand in the sun with a friend, and see whose shadow is longer.",
      ],
      advice: ["speak"],
    },
    output: {
      summary: [
        "你的新主意多；朋友的主意，也放一个进来。",
        "You have lots of ideas. Let your friends put one in, too.",
      ],
      text: [
        "朋友爱找你，因为你这里总有新花样：今天沙发是船，明天桌子底下是山洞。你一边玩一边改，朋友还没弄明白，规矩已经换了三回。停一停，问一句：“你想让船开到哪儿？”",
        "Friends come to you because there's always something new. Today the sofa's a ship, and tomorrow there's a cave under the table. You invent so fast that the rules have changed three times before your friends understood the first ones. Stop for a moment and ask, “Where do you want the ship to go?”",
      ],
      toGrownUp: [
        "小朋友来家里，备一个大纸箱就够，顶得上一架子玩具。",
        "when children come over, one big cardboard box does more than a shelf of toys.",
      ],
      practice: [
        "今天玩朋友想出来的游戏，规矩一条也不改。",
        "Play your friend's game today, and don't change a single rule.",
      ],
      advice: ["accept"],
    },
    wealth: {
      summary: [
        "你的朋友多；走开以前，跟等你的那个说一声。",
        "You have lots of friends. Tell the one who's waiting when you'll be back.",
      ],
      text: [
        "你跟谁都玩得来，到公园里转一圈，就多了三个朋友。朋友多了，就有人在等你：说好一起跳绳，你跑去看小狗，人家还拿着绳子站在那儿。走开以前说一声：“我看完小狗就回来。”看完了，真的回来。",
        "You can play with anybody. One trip around the playground, and you have three new friends. With so many, somebody's often waiting for you: you were going to jump rope together, then there was a puppy, and your friend is still standing there with the rope. Before you run, say, “I'll look at the puppy and come back.” And then come back.",
      ],
      toGrownUp: [
        "请小朋友来家里，一回请一个，玩得久，吵得少。",
        "invite one child at a time, and there'll be more playing and less shouting.",
      ],
      practice: [
        "问一个朋友最爱吃什么，明天还记得，就算你赢。",
        "Ask a friend what they like to eat best. If you still know tomorrow, you win.",
      ],
      advice: ["speak"],
    },
    officer: {
      summary: [
        "你肯让着朋友；轮到你的时候，大声说出来。",
        "You're good at letting others go first. When it's your turn, say it loudly.",
      ],
      text: [
        "朋友都知道，你说话算数。你肯等，肯排队，大的那一块也肯让给别人。要是有人老抢在你前面，你当时不吭声，回到家才哭。有一句话，你可以大声说：“现在轮到我了。”",
        "Your friends know that you do what you say. You can wait, you stand in line, and you let others have the bigger piece. But when somebody keeps pushing ahead of you, you don't say anything, and then you cry at home. Here's something you may say as loudly as you like: “It's my turn now.”",
      ],
      toGrownUp: [
        "在家里演一遍，你来当那个插队的。",
        "act it out at home, with you as the one who cuts in line.",
      ],
      practice: [
        "今天分点心，你拿大的那一块，说声谢谢。",
        "When there's a treat today, take the bigger piece, and say thank you.",
      ],
      advice: ["speak"],
    },
    resource: {
      summary: [
        "你有一两个好朋友就够；想认识谁，就到谁旁边去画画。",
        "One or two good friends are enough for you. To find one, go and draw where people are.",
      ],
      text: [
        "交朋友，你不着急，有一两个要好的就够了。你们能坐在一块儿，各玩各的，一下午也说不了几句话。有时候你在等别人来叫你，别人却以为你想一个人待着。带一盒粉笔出去，在地上画，画着画着，常有人蹲下来看。",
        "You take your time with friends, and one or two good ones are enough. You can sit next to each other all afternoon, each with your own game, and hardly talk. Sometimes you're waiting to be asked, and the others think you'd rather be alone. Take some chalk outside and draw on the ground. People like to squat down and look.",
      ],
      toGrownUp: [
        "别数孩子有几个朋友，看有没有一个，见了面两个人都笑。",
        "don't count your child's friends; see if there's one where both of them smile.",
      ],
      practice: ["画一张画，送给一个你想认识的人。", "Draw a picture for somebody you'd like to know."],
      advice: ["out"],
    },
  },
  family: {
    peers: {
      summary: [
        "家里人多热闹；跟大人约十分钟，只归你们两个。",
        "There's always somebody to play with at home. Ask for ten minutes that are just for two.",
      ],
      text: [
        "家里陪你玩得最多的，大概是和你差不多高的：哥哥姐姐，弟弟妹妹，表哥堂妹，或者一个肯趴在地上当马的大人。人多热闹，就是大人只有两只耳朵，你说话要等。去跟一个大人约好，每天有十分钟，只归你们两个。",
        "The ones at home who play with you most are probably about your size: brothers, sisters, cousins, or a grown-up who doesn't mind being a horse. It's fun, but grown-ups have only two ears, and you have to wait until one is free. Ask for ten minutes a day that belong to just the two of you.",
      ],
      toGrownUp: [
        "这十分钟孩子说了算，说当马，就当马。",
        "in those ten minutes your child decides, so if you're a horse, you're a horse.",
      ],
      practice: [
        "给家里的每个人取一个动物名字，你自己也要有。",
        "Give everybody in your family an animal name, and yourself, too.",
      ],
      advice: ["ask"],
    },
    output: {
      summary: [
        "你们家的饭桌最热闹；去厨房帮一样忙，饭更香。",
        "The table is the best place in your home. Help with dinner, and it tastes even better.",
      ],
      text: [
        "你们家大概爱吃、爱说笑，好玩的事常常出在饭桌上。你要讲的太多，讲着讲着，饭就凉了。去厨房里找一件你能做的事，剥豆子，撕菜叶，把面团搓圆。自己搓过的那一碗，吃得特别快。",
        "Your family probably likes to eat and talk, and the funny things happen at the table. You have so much to tell that your food gets cold. Find something in the kitchen that you can do: shell the peas, tear up the lettuce, roll the dough into balls. Food tastes better when you've had your hands in it.",
      ],
      toGrownUp: [
        "有孩子帮忙，做饭要多花十分钟，剩饭会少半碗。",
        "with your child's help, dinner takes ten minutes longer and leaves less on the plates.",
      ],
      practice: [
        "今晚每个人讲一件好笑的事，你来点名。",
        "Tonight everybody tells one funny thing, and you call out the names.",
      ],
      advice: ["begin"],
    },
    wealth: {
      summary: [
        "家里人都忙；问清楚长针走到几，就不怕等了。",
        "Everybody's busy at home. Ask where the big hand will be, and waiting is easier.",
      ],
      text: [
        "你们家大概是个忙人家，有人出门，有人进门，总有事要办。钥匙挂在哪儿，雨伞收在哪儿，你都知道。你听得最多的一句是“等一下”。别问“好了没有”，问：“长针走到几，你就来？”",
        "Yours is probably a busy home, with people coming and going and always something to see to. You know where the keys hang and where the umbrellas are. What you hear most is “In a minute.” Don't ask, “Are you done yet?” Ask, “Where will the big hand be when you come?”",
      ],
      toGrownUp: [
        "说一个钟点，到点就去，这样的“等一下”孩子等得住。",
        "name a time and be there, and “in a minute” will be something a child can believe.",
      ],
      practice: [
        "明天早上站在门口，跟每个出门的人挥挥手。",
        "Stand at the door tomorrow morning, and wave to everybody who leaves.",
      ],
      advice: ["wait"],
    },
    officer: {
      summary: [
        "家里的规矩你都记得；有时候，让一条规矩放假。",
        "You know every rule in the house. Now and then, one of them can have the night off.",
      ],
      text: [
        "你们家大概规矩不少：鞋子放哪里，几点关灯，筷子怎么拿。你全记得，还会提醒别人，连大人也逃不掉。一整天都要乖，是很累的。跟大人商量，哪天晚上给一条规矩放假，比如坐在地毯上吃晚饭。",
        "There are probably quite a few rules in your home: where the shoes go, when the light goes out, how to hold your fork. You know them all, and you remind everybody, even the grown-ups. Being good all day is tiring. Ask if one rule can have the night off, and eat dinner on the rug.",
      ],
      toGrownUp: [
        "留三条要紧的规矩，别的，孩子忘了就忘了。",
        "keep the three rules that matter, and let your child forget the rest.",
      ],
      practice: [
        "数一数家里有几条规矩，找出最奇怪的一条。",
        "Count the rules in your home, and find the strangest one.",
      ],
      advice: ["rest"],
    },
    resource: {
      summary: [
        "家里有人特别疼你；请这个人教你一样本事。",
        "Somebody in your family has a soft spot for you. Ask them to teach you something.",
      ],
      text: [
        "家里大概有一个特别疼你的大人，常常是年纪大的。好吃的给你留着，从前的事讲给你听。这么疼你，也就什么都抢着替你做了。请这个大人教你一样，一首老歌，或者怎么包饺子，学会了，换你来做给大家看。",
        "There's probably one grown-up in your family who has a very soft spot for you, and often it's one of the older ones. They save you the best piece, and they tell you what it was like long ago. They'd also like to do everything for you. Ask them to teach you something instead, an old song or how to make dumplings, and then show the whole family.",
      ],
      toGrownUp: [
        "老人讲故事的时候，悄悄录一段声音，留着。",
        "when the old stories are told, quietly record one, and keep it.",
      ],
      practice: [
        "问问家里年纪最大的人：你小时候最怕什么？",
        "Ask the oldest person in your family, “What were you afraid of when you were little?”",
      ],
      advice: ["ask"],
    },
  },
  learning: {
    in: {
      summary: [
        "你看着看着就会了；看三遍，就轮到你。",
        "You learn by watching. After the third time, it's your turn.",
      ],
      text: [
        "你学东西，靠眼睛和耳朵。别人已经动手了，你还站在旁边看，看够了，一下子就会。看得太久也不好，轮到你的时候，你又不敢了。看三遍，第四遍就自己来，做成什么样都算。",
        "You learn with your eyes and ears. The others have started, and you're still standing there watching, and then all at once you can do it. If you watch for too long, though, you get scared when it's your turn. So watch three times, and the fourth time, try it, however it comes out.",
      ],
      toGrownUp: [
        "刚教完别考，隔一天再问，孩子常常已经会了。",
        "don't quiz your child right after the lesson; ask the next day, and you may be surprised.",
      ],
      practice: [
        "看家里人做一件事，从头看到尾，然后不出声地演一遍。",
        "Watch somebody at home do something from beginning to end, and then act it out without a word.",
      ],
      advice: ["begin"],
    },
    out: {
      summary: [
        "你动手就会；晚上当一回老师，就记住了。",
        "You learn by doing. Play teacher in the evening, and it stays in your head.",
      ],
      text: [
        "你学东西，靠手，靠脚，靠嘴巴。讲给你听，你坐不住；让你试一回，你就懂了。学数数就去数楼梯，学认字就去认招牌。晚上把今天学会的教给家里人，教给小熊也行。",
        "You learn with your hands and your feet and your mouth. When somebody explains, you can't sit still, and when you've tried it once, you've got it. For numbers, count the stairs; for letters, read the signs on the street. In the evening, teach somebody at home what you learned today. A teddy bear will do.",
      ],
      toGrownUp: [
        "让孩子站着学、走着背，“坐好”不用放在第一课。",
        "let your child learn standing up or walking around, because “Sit still” is a different lesson.",
      ],
      practice: [
        "用整个身体摆出一个字，让别人猜。",
        "Make a letter with your whole body, and let somebody guess it.",
      ],
      advice: ["speak"],
    },
    even: {
      summary: [
        "你又爱看又爱试；卡住了，就换一个办法。",
        "You like to look and you like to try. When you're stuck, switch.",
      ],
      text: [
        "你看一会儿，就想试一会儿，两样你都喜欢。卡住的时候，多半是一个办法用得太久了。想不出来，就画出来；画不出来，拿几颗豆子当小人，演一遍。",
        "You like to look for a while and try for a while, and you enjoy both. When you're stuck, you've usually been doing the same thing for too long. If you can't do it in your head, draw it. If you can't draw it, take a few beans, let them be the people, and play it.",
      ],
      toGrownUp: [
        "孩子学不动了，换一种学法，比多坐半小时管用。",
        "when your child is stuck, another half hour in the chair does less than another way of learning it.",
      ],
      practice: [
        "找一件你还不会的事，用两种办法各试一回。",
        "Take something you can't do yet, and try it in two different ways.",
      ],
      advice: ["accept"],
    },
  },
  health: {
    hot: {
      summary: ["你热得快，要常常回来喝水。", "You get hot fast, so come back often for a drink of water."],
      text: [
        "你热得快，跑几圈脸就红了，玩得高兴，连渴也忘了。太热的时候，你会忽然发脾气，自己也不知道为什么。每换一个游戏，就去喝两口水；太阳最大的那一会儿，到树底下玩。",
        "You get hot fast. A few laps, and your face is red, and when you're having fun, you forget that you're thirsty. Sometimes you're so hot that you get angry, and you don't even know why. Every time you change games, have two sips of water, and when the sun's strongest, play under a tree.",
      ],
      toGrownUp: [
        "孩子闹起来，摸摸后背，湿了就换件衣服；要是发烧，或者蔫蔫的不肯喝水，马上去看医生。",
        "in a tantrum, feel your child's back and change the damp shirt, but with a fever, or a child who's limp or won't drink, see a doctor right away.",
      ],
      practice: [
        "给你的水杯取个名字，走到哪儿都带着它。",
        "Give your water bottle a name, and take it everywhere.",
      ],
      advice: ["rest"],
    },
    cold: {
      summary: [
        "你暖得慢；早上跳一跳，喝点热的。",
        "You warm up slowly. In the morning, hop a little and drink something warm.",
      ],
      text: [
        "你多半怕冷，早上醒得慢，手和脚还要再过一会儿才醒。这时候叫你快点，你就更慢了。在床上学小猫伸个懒腰，下地跳十下，喝点热的，身体就暖和了。天晴的日子，出去晒晒太阳。",
        "You probably get cold easily. In the morning you wake up slowly, and your hands and feet wake up even later. If somebody says “Hurry,” you only get slower. Stretch like a cat, get out of bed, hop ten times and drink something warm. On a clear day, go out and find some sun.",
      ],
      toGrownUp: [
        "冬天早上，把衣服放进被窝里捂热；孩子要是老没精神，或者手脚总是冰凉，带去问问医生。",
        "on winter mornings, warm the clothes under the blanket first, and if your child's hands are always cold or there's no energy for playing, ask a doctor.",
      ],
      practice: [
        "找到家里最暖和的那个角落，在那儿听一个故事。",
        "Find the warmest corner in your home, and listen to a story there.",
      ],
      advice: ["begin"],
    },
    neither: {
      summary: [
        "每天差不多的钟点吃饭、睡觉，你就舒服。",
        "Eat and sleep at about the same time every day, and you'll feel fine.",
      ],
      text: [
        "冷一点，热一点，你多半都过得去。让你不舒服的，常常是日子乱了：昨天睡晚了，今天午饭又没准时吃。每天睡觉以前做一样的三件事，刷牙，听故事，说晚安，身体就知道该睡了。",
        "A bit too hot or a bit too cold, you're usually fine. What bothers you more is a mixed-up day, when you were up late and lunch came at the wrong time. Do the same three things every night: brush your teeth, hear a story, say good night. Then your body knows it's time to sleep.",
      ],
      toGrownUp: [
        "出门玩了几天，回来留一天在家；孩子哪里老是疼，就去看医生。",
        "after a trip, keep the next day free for staying home, and if something keeps hurting, see a doctor.",
      ],
      practice: ["今天晚上，由你来说“关灯”。", "Tonight, you're the one who says, “Lights out!”"],
      advice: ["keep"],
    },
  },
  luck: {
    peers: {
      summary: [
        "这几年小伙伴多；输了不要紧，再来一局。",
        "There are lots of kids around you now. If you lose, play one more game.",
      ],
      text: [
        "这几年，你身边的小伙伴多。在一起要玩，也要比：谁高，谁快，谁先学会。比赢了高兴，比输了，能一直气到上床。输了就喊一声“再来一局”，喊完真的再来。",
        "These are years with lots of other kids in them. You play together, and you compare: who's taller, who's faster, who learned it first. Winning is great. When you lose, you can stay mad until bedtime. Try shouting, “One more game!” And then play it.",
      ],
      toGrownUp: [
        "下棋别局局都让，轮到你输，就输得高兴一点，给孩子做个样子。",
        "don't let your child win every time, and when it's your turn to lose, lose cheerfully, so that somebody can see how it's done.",
      ],
      practice: [
        "和家里人玩一个没有输赢的游戏，比如吹泡泡。",
        "Play something that nobody can win, like blowing bubbles.",
      ],
      advice: ["accept"],
    },
    output: {
      summary: [
        "这几年你会的多；开个小剧场，演给家里人看。",
        "You can do so many new things now. Open a little theater and show your family.",
      ],
      text: [
        "这几年，你有好多东西想给人看：新学的歌，新画的画，刚编的笑话。没人看的时候，你的声音就越来越大。在家里开个小剧场吧，定好哪天，自己画票，一张一张送出去。",
        "In these years, you have a lot to show: a new song, a new picture, a joke you've just made up. When nobody's looking, you get louder and louder. Open a little theater at home. Choose the day, draw the tickets, and hand them out one by one.",
      ],
      toGrownUp: [
        "收了票，就坐到最后，手机别带进场。",
        "once you've accepted a ticket, stay to the end, and leave your phone outside.",
      ],
      practice: ["打开窗户，给外面的鸟唱一首歌。", "Sing a song for the birds outside your window."],
      advice: ["speak"],
    },
    wealth: {
      summary: [
        "这几年适合学真本事，一个月学会一样。",
        "These are good years for learning real skills, one a month.",
      ],
      text: [
        "这几年，适合学大人会的本事：打一个结，看懂钟，洗自己的袜子，在大人旁边煎一个鸡蛋。学会一样，就少一样要等别人。可是手很健忘，几天不做就不会了。这个月学一样，天天做一回。",
        "These are good years for learning what grown-ups can do: tie a knot, tell the time, wash your own socks, fry an egg with somebody standing next to you. Each thing you learn is one less thing to wait for. Hands forget quickly, though, when they don't get any practice. Learn one thing this month, and do it every day.",
      ],
      toGrownUp: [
        "下回买菜，让孩子认路、拿单子、付钱，你跟在后面。",
        "on your next trip to the store, let your child lead the way and pay, and walk a few steps behind.",
      ],
      practice: [
        "今天由你看钟，到了吃晚饭的时间，喊大家一声。",
        "Watch the clock today, and call everybody when it's dinnertime.",
      ],
      advice: ["begin"],
    },
    officer: {
      summary: [
        "这几年要学的多；装不下的时候，告诉大人。",
        "There's a lot to learn right now. When it's too much, tell a grown-up.",
      ],
      text: [
        "这几年，要学、要练、要记的事比从前多。有些一开始不会，练着练着就会了。要是觉得太多，肚子不舒服，早上不想去，别一个人憋着，找个大人说：“我今天装不下了。”",
        "These years bring more to learn, more to practice and more to remember than before. Some of it's hard at first, and then it isn't. If it gets to be too much, and your tummy feels funny and you don't want to go, don't keep it to yourself. Find a grown-up and say, “I'm full today.”",
      ],
      toGrownUp: [
        "每周留一个下午什么班也不排；孩子老说肚子疼，带去看医生，也问问在学校过得怎么样。",
        "keep one afternoon a week without any classes, and if the tummy keeps hurting, see a doctor, and ask how things are at school.",
      ],
      practice: [
        "今天有十分钟，什么也不用学，什么也不用练。",
        "Take ten minutes today when there's nothing to learn and nothing to practice.",
      ],
      advice: ["speak"],
    },
    resource: {
      summary: [
        "这几年肯教你的人多；想问什么，就去问。",
        "There are people who like to teach you now. Bring them your questions.",
      ],
      text: [
        "这几年，肯教你的人多，是学东西的好时候。遇到喜欢的老师，你学得飞快；遇到不喜欢的，会的也忘了。攒三个想问的问题，去问你最喜欢的那一位。",
        "These are good years for learning, because there are people around who like to teach you. With a teacher you like, you learn in no time, and with one you don't, you forget even what you knew. Save up three questions, and take them to your favorite.",
      ],
      toGrownUp: [
        "打听一下孩子为什么喜欢这位老师，在家也照那个样子教。",
        "find out what your child likes about that teacher, and try a little of it at home.",
      ],
      practice: ["今天跟教你的人说一句：“这个我喜欢。”", "Tell somebody who teaches you, “I liked that.”"],
      advice: ["ask"],
    },
    noGender: {
      summary: [
        "这一章还缺一样东西，先听别的。",
        "Something's still missing in this chapter. Hear another one first.",
      ],
      text: [
        "这一章要讲你这几年的路，现在还缺一样东西，所以只有半页。前面七章都是你的，可以翻回去，挑最喜欢的一章再听一遍。",
        "This chapter is about the years you're in right now, and something's still missing, so it's only half a page. The other seven are all yours. Go back, choose the one you like best, and hear it again.",
      ],
      toGrownUp: [
        "这条路往哪边数，老历法要看性别，到“我的”里点“修改”补上，这一页就写得全了。",
        "the old calendar counts these years forward or backward depending on gender, so tap “Edit” under “Me,” add it, and the page can be written.",
      ],
      advice: ["ask"],
    },
  },
};

/** While the first luck period is still to come. */
export const beforeLuck: ForChild = {
  summary: ["大运还没开始，好好玩。", "Your luck periods haven't begun. Go and play."],
  text: [
    "你还没有大运，要到{firstAge}岁才开始。大运就是十年换一次的天气。现在呢，家里是什么天气，你就过什么天气：大人笑了，就是晴天。今天想玩什么，就去玩。",
    "You don't have a luck period yet. The first one starts when you're {firstAge}. A luck period is ten years of the same weather, and until then you have the weather at home: when the grown-ups laugh, it's sunny. So go and play whatever you like.",
  ],
  toGrownUp: [
    "这几年不用替孩子算运。早点睡，多念一个故事，就很好。",
    "there's nothing to work out for these years. An early bedtime and one more story will do.",
  ],
  practice: ["今晚挑一本书，请大人念给你听。", "Pick a book tonight, and ask a grown-up to read it to you."],
};
