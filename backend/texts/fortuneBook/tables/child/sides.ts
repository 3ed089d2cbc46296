/*
 * Supplies what is said to a child about four sides of life, as one nested constant without logic.
 * A text is reached by the side, then by one of five groups, then by easy or hard, which ends in a
 * list of four interchangeable passages. The sides are retold at a child's scale: career is
 * learning, making and helping, wealth is toys, treats and belongings, love is friends and family,
 * and health is energy, food and sleep. A passage pairs Chinese with English, and some also carry
 * an advice tag naming the kind of action they suggest.
 */
import type { SidesByGroup } from "#/backend/texts/fortuneBook/keys";

/**
 * The name wealth occurs at two levels, as a side and as a group, so childSides.wealth.wealth.easy
 * is about a well-kept collection while childSides.career.wealth.easy is about counting and
 * helping at home. Hard passages name a trouble and then offer a way through it, so keep both
 * halves when rewording. The advice tag has to follow the text: career.wealth.hard opens with
 * "finish" because it tells the child to finish the smallest thing. It is optional, and its
 * absence does not mean that nothing is suggested. Speech inside the English strings uses curly
 * quotes, since a straight one would end the string.
 */
export const childSides: SidesByGroup = {
  career: {
    peers: {
      easy: [
        {
          text: [
            "和小朋友一起学，学得最快。一个会拍球，一个会折飞机，今天你教他，明天他教你。",
            "You learn fastest with another kid around. One of you can bounce a ball, and the other can fold a plane. Teach each other.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "搭大东西很顺手，两个人搭得更高。你递积木，他往上放，再换过来。",
            "Big things are easy to build when there are two of you. One hands up the blocks, the other stacks them, and then you trade places.",
          ],
        },
        {
          text: [
            "新游戏你看一遍就会。旁边有人还不会，你慢慢地做一次给他看。",
            "You pick up new games just by watching. If somebody doesn't get it yet, show them once more, slowly.",
          ],
        },
        {
          text: [
            "和别人一起做，样样都轻。两个人抬一把椅子，先喊“一、二、三”，一点也不重。",
            "Doing things together makes them easy. Carry a chair with somebody. Count to three first, and it hardly weighs a thing.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "学东西有点急，因为旁边的小朋友先会了。两个人不用一样快。你比昨天多会了一点点，就去告诉大人。",
            "Learning feels slow when the kid next to you can do it already. You two don't have to be the same speed. When you can do a little more than yesterday, go and tell someone.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "一起搭东西有点难：你想这样搭，他想那样搭。那就搭两座，一人一座，中间架一座桥。",
            "Building together is a bit hard, because you want it this way and your friend wants it that way. Build two houses, and put a bridge between them.",
          ],
        },
        {
          text: [
            "一个人练有点没劲，练着练着就不想练了。叫个伙伴来，你一遍，他一遍。",
            "Practicing alone gets boring quickly. Ask a friend to take turns: once you, once them.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "新的拍手歌，别人都会了，你还会拍错。挑一个最好说话的朋友，请他慢慢拍给你看。",
            "Everybody knows the new clapping game, and your hands still get it wrong. Ask the friendliest kid to do it slowly, just for you.",
          ],
          advice: ["ask"],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "画画、唱歌、编故事，样样都顺。想到什么就做出来，做好了，讲给家里人听。",
            "Drawing, singing and making up stories all go well. When you have an idea, make it, and then tell somebody at home what it is.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你的手现在很巧。折一只小船，或者捏一个小碗，做好了送给你喜欢的人。",
            "Your hands are clever these days. Fold a boat or shape a little bowl, and give it to somebody you like.",
          ],
        },
        {
          text: [
            "新的歌、新的话，听几遍就会了。晚饭的时候你当小老师，教大家一句。",
            "New songs and new words stick after a few times. At dinner, you be the teacher, and teach everybody one line.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "你会的词越来越多，说话越来越好玩。今天给家里的东西取名字，从冰箱开始。",
            "You know so many words now, and you like to play with them. Give the things at home names of their own, and start with the fridge.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "学新本领有点吃力。昨天会了，今天又忘了，大家都这样。每天只练一样，练十分钟，就去玩。",
            "Learning new things is a bit hard right now. You knew it yesterday, and today it's gone, and that happens to everybody. Practice one thing for ten minutes, and then go and play.",
          ],
        },
        {
          text: [
            "好主意太多，一张画还没涂完，又想画下一张。新主意先在纸边上画个小的，等这张涂完，它还在那儿。",
            "You have so many ideas that the next picture wants to start before this one is done. Draw the new idea very small in the corner. It'll still be there when you've finished.",
          ],
          advice: ["finish"],
        },
        {
          text: [
            "坐着听讲有点难，小手小脚都想动。跳二十下，再回来坐好听。",
            "Sitting still and listening is a bit hard, because your feet want to move. Jump twenty times, and then come back and sit down.",
          ],
        },
        {
          text: [
            "剪歪了，涂到线外面了，你就想把纸揉掉。先别揉，把歪的那边画成怪兽，怪兽就长这样。",
            "When the scissors slip, you want to crumple it all up. Wait. Turn the crooked side into a monster. Monsters are supposed to look like that.",
          ],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "数一数、分一分，这些你做得又快又好。积木按颜色装好，明天要哪块，一下就找到。",
            "Counting and sorting are easy for you now. Put the blocks away by color, and tomorrow you'll find the one you need.",
          ],
        },
        {
          text: [
            "你是个能干的小帮手。摆筷子、浇花、喂猫，挑一样，每天都归你。",
            "You're a real help at home. Setting the table, watering the plants, feeding the cat: choose one, and make it yours every day.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "要慢慢等的事，你也做得好。种一颗豆子，每天去看看，量量它长高了多少。",
            "You're good at things that take time. Plant a bean, visit it every day, and measure how tall it is.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "大人做什么，你看几回就会了。今天煮饭，你来量米，一杯，两杯，抹平了再倒。",
            "You watch how things are done, and then you can do them. Tonight, you measure the rice: one cup, two cups, level on top.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "要做的事有点多：要搭，要画，还要收拾。挑最小的那件做完，别的看上去就没那么大了。",
            "There's a bit much to do: building, drawing, tidying up. Finish the smallest thing, and the others won't look so big.",
          ],
          advice: ["finish"],
        },
        {
          text: [
            "你想做得一模一样，差一点就不高兴。歪一点的房子也站得住，给它取个名字，叫歪歪楼。",
            "You want it to look exactly right, and it's upsetting when it doesn't. A crooked house can stand, too. Give it a name.",
          ],
        },
        {
          text: [
            "收拾东西有点烦，越堆越高。放一首歌，看看唱完以前能收好几样。",
            "Tidying up is no fun, and the pile keeps growing. Put on a song, and see how much you can put away before it ends.",
          ],
        },
        {
          text: [
            "一件事做太久，你就坐不住了。请大人把它分成三小块，做完一块，跑去摸一下门，再回来。",
            "It's hard to stay with one thing for a long time. Ask a grown-up to cut it into three. After each piece, run to the door, touch it, and come back.",
          ],
          advice: ["ask"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "新规矩你记得最快。今天玩游戏，你来当裁判，开始以前给大家讲一遍怎么玩。",
            "You learn new rules faster than anybody. Be the referee today, and explain the game to everybody before it starts.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "有点难的事，你现在敢试。骑车、游泳、站起来唱歌，挑一样，和大人一起开始。",
            "You're brave enough for something a bit difficult. Riding a bike, swimming, singing for people: choose one, and start it with a grown-up.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "你说要做，就真的会去做。给每天早上定一件小事，做完了，贴一颗星星。",
            "When you say you'll do something, you do it. Choose one small thing for every morning, and stick up a star each time it's done.",
          ],
          advice: ["begin"],
        },
        {
          text: [
            "钟上的时间，你快要都认得了。今天你来报时，时候一到就喊：“该刷牙啦！”",
            "You're getting good at telling the time. Today, you're the clock: call out when it's time to brush teeth.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "要记的规矩有点多：排队，举手，轻轻关门。一下子记不住没关系，今天只记一条。",
            "There are a lot of rules to remember: stand in line, raise your hand, close the door quietly. You don't need them all at once. Pick one for today.",
          ],
        },
        {
          text: [
            "写错了，画错了，你会特别难受。大家都会错，所以才有橡皮。擦掉，再来一次。",
            "It feels terrible when you make a mistake. Everybody makes them, and that's why there are erasers. Rub it out, and try again.",
          ],
        },
        {
          text: [
            "穿衣服、收书包，越催你越慢。告诉大人你做到哪儿了：“我在穿第二只鞋。”",
            "When everybody says “Hurry up,” you only get slower. Tell them how far you are: “I'm on my second shoe.”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "有人看着你做，你就容易忘。先做给小熊看，它从来不挑毛病。",
            "When people watch you, you forget how it goes. Show your bear first. Bears never look for mistakes.",
          ],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "听故事、认字都很顺，你记得住好多。今晚听一个新的，明天你讲回给大人听。",
            "Stories and letters stay in your head. Ask for a new story tonight, and tomorrow you tell it back.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "你问的问题真好，有人愿意慢慢答。每天挑一个“为什么”，拿去问知道的人。",
            "You ask good questions, and people like to answer them. Choose one “why” a day, and take it to somebody who knows.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "有人陪在旁边，你学得特别好。最难的那一步，请大人做一次，下一次你来。",
            "You do very well with somebody next to you. When you get to the hard part, ask a grown-up to do it once. The next time, it's your turn.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "你记性真好，去过一回的地方就认得路。下回出门你走前面，大人跟着。",
            "You have a good memory, even for places. Next time you go out, you lead the way, and the grown-ups follow.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "一个人学东西，心里有点没底，老想叫人来。自己试三次，三次还不行，再喊。",
            "Trying things alone feels a bit scary, and you'd like a grown-up there every time. Try it three times on your own. If it still doesn't work, call.",
          ],
        },
        {
          text: [
            "小脑袋里装得太满，新的进不去了。合上书，去外面捡一片好看的叶子。",
            "Your head is full, and nothing new fits in. Close the book, and go find a good-looking leaf.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "学新东西，你开始得慢一点，因为你想看明白。那就看。看够了，就说：“现在我来。”",
            "You're slow to start on new things, because you like to watch first. So watch. When you've seen enough, say, “Now me.”",
          ],
        },
        {
          text: [
            "大人说了一长串，你只记得头一句。伸出手来，请大人再说一遍，一根手指记一样。",
            "When somebody tells you five things, you remember the first one. Hold up your hand, and ask for them again, one for each finger.",
          ],
          advice: ["ask"],
        },
      ],
    },
  },
  wealth: {
    peers: {
      easy: [
        {
          text: [
            "玩具正好够玩，两个人玩也够。拿两样出来，给朋友一样，玩一会儿再换。",
            "You have plenty of toys, even for two. Take out two, give one to a friend, and swap after a while.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "你的玩具和朋友的放到一起，能玩出新花样。他的小车，你的积木，正好造个停车场。",
            "Your toys and your friend's toys go well together. With their cars and your blocks, you can build a parking garage.",
          ],
        },
        {
          text: [
            "好吃的有不少，你也肯分。多带一份点心，给那个忘了带的小朋友。",
            "There are plenty of snacks, and you like to share. Take an extra one along for somebody who forgot theirs.",
          ],
        },
        {
          text: [
            "你的东西，朋友也很爱惜。两个人合养一盆花吧，这星期住你家，下星期住他家。",
            "Your friends take good care of your things. Share something that grows: a plant can live at your place this week, and at your friend's the next.",
          ],
          advice: ["begin"],
        },
      ],
      hard: [
        {
          text: [
            "别人有的玩具，你也想要。借来玩一天，再看看还想不想。",
            "Your friend has a new toy, and now you want one too. Ask if you can borrow it for a day, and then see if you still want it.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "你的玩具，大家都想拿，你有点舍不得。最心爱的那一样放进自己的抽屉，别的一起玩。",
            "Everybody wants to play with your toys, and you don't quite like it. Put your very favorite in your own drawer, and share the rest.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "分点心的时候，总觉得自己那份小。下回你来分，让别人先挑，你看，两份就一样大了。",
            "When snacks are shared out, yours always looks smaller. Next time, you do the sharing, and let your friend choose first. You'll see how even it gets.",
          ],
        },
        {
          text: [
            "你们的水壶长得一样，拿错了就要吵。在你的上面画个记号，一条小鱼，或者一朵云。",
            "Two bottles look the same, and you both say, “That's mine!” Draw something on yours, like a fish or a cloud.",
          ],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "什么东西到你手里，都能变成玩具。要一个空纸箱，做一条船，坐进去。",
            "In your hands, anything turns into a toy. Ask for an empty box, make a boat, and climb in.",
          ],
        },
        {
          text: [
            "好吃的、好玩的都不缺。挑你最喜欢的一样，慢慢吃，或者慢慢玩，说说它好在哪儿。",
            "There are plenty of good things to eat and to play with. Take your favorite, take your time, and say what's so good about it.",
          ],
        },
        {
          text: [
            "你做的东西越来越多，可以开展览了。画贴在门上，请家里人来看，你来讲解。",
            "You've made so many things that you could have a show. Hang your pictures on the door, invite the family, and be the guide.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "旧东西到你手里，又能玩了。找一只落单的袜子，画上两只眼睛，今晚让它说话。",
            "You can make old things new. Find a sock that's lost its partner, give it two eyes, and let it talk tonight.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "玩具有点太多了。样样都想玩，哪一个也没玩够。挑三样摆在外面，别的放进箱子睡觉，下星期再换。",
            "There are a few too many toys around. You want to play with all of them, and then you don't really play with any. Pick three, and let the others sleep in a box until next week.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "玩具玩一会儿就丢下，要找又找不到。给每样玩具安个家，睡觉以前送它回去。",
            "Toys get dropped after a minute, and later nobody can find them. Give each one a home, and take it back there before bed.",
          ],
        },
        {
          text: [
            "石头、瓶盖、小树枝，你样样想带回家，口袋装不下了。找一个小盒子，装满了，就不捡了。",
            "Stones, bottle caps, sticks: you'd like to take them all home, and your pockets are full. Find one little box. When it's full, it's full.",
          ],
          advice: ["keep"],
        },
        {
          text: [
            "颜料、胶水、贴纸，一玩就用光，没了又心疼。先挤豆子那么大一点，不够再挤。",
            "Paint, glue and stickers run out so fast. Take a drop as big as a pea. If it isn't enough, take another.",
          ],
          advice: ["keep"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "你的宝贝越攒越多，管得也好。全拿出来数一数，再让它们排个队。",
            "Your collection is growing, and you take good care of it. Take everything out, count it, and line it up.",
          ],
        },
        {
          text: [
            "想要的东西，你现在等得住。把它画下来贴在墙上，等到生日那天，再看看是不是还想要。",
            "You're good at waiting for something you'd like to have. Draw it, put the picture on the wall, and look at it again on your birthday.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "玩具可以换着玩了。不想拼的拼图，换一本没看过的书，换以前问问两家的大人。",
            "It's a good time for swapping toys. Trade a puzzle you're done with for a book you haven't read, and ask the grown-ups on both sides.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "贝壳、弹珠、小石子，你有几个，数得清清楚楚。开一家小店，石头当钱，请家里人来买。",
            "Shells, marbles, pebbles: you know exactly how many you have. Open a little store, use the pebbles for money, and let the family come shopping.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "玩具坏了，你会很心疼。拿去请大人看看能不能修，贴了胶带的小车也能跑。",
            "When a toy breaks, it makes you very sad. Take it to a grown-up, and see if it can be fixed. A car with tape on it still drives.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "这个想要，那个也想要，拿不到就难过。一次只说一样，告诉大人你喜欢它什么。",
            "You want this, and that, and the other thing too, and it's sad when you can't have them. Ask for just one, and say what you like about it.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "你的东西，谁碰一下你都着急。可以跟他们说：“看可以，想摸要问我。”",
            "You don't like it when people touch your things. You can tell them, “Looking is fine, but ask before you touch.”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "一进店，样样东西都在叫你。进门以前跟大人说好，今天只看，看完说说哪一样最怪。",
            "Everything in the store seems to call your name. Before you go in, agree that today is for looking. On the way home, say which thing was the strangest.",
          ],
          advice: ["keep"],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "你的东西收得整整齐齐。今晚自己装明天的小包，少了什么，你头一个知道。",
            "Your things are in good order. Pack your own bag for tomorrow, and you'll be the first to know if something's missing.",
          ],
        },
        {
          text: [
            "借来的东西你很爱惜，人家也愿意再借给你。去借一本想看的书，说好哪天还。",
            "You take good care of borrowed things, so people like to lend you more. Borrow a book you'd like to read, and say which day you'll bring it back.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "吃零食、看动画，你说停就能停。今天看完一集，你来按那个开关。",
            "One cookie, one cartoon: you can stop when you said you would. Today, you're the one who presses the button.",
          ],
        },
        {
          text: [
            "交给你看着的东西，一样也没丢。明天出门，钥匙归你拿，走到门口再给大人。",
            "When you're in charge of something, it doesn't get lost. Tomorrow, you carry the keys, and you hand them over at the door.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "这个不许碰，那个不许拿，你有点委屈。去问一句：“那我可以玩哪个？”",
            "“Don't touch this. Don't take that.” It doesn't seem fair. You can ask, “Which one may I play with?”",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "到点要收玩具，你舍不得拆。留一个小角不动，明天从那儿接着搭。",
            "It's hard to put the toys away when you've just built something. Leave one corner standing, and go on from there tomorrow.",
          ],
          advice: ["wait"],
        },
        {
          text: [
            "弄坏了别人的东西，你会怕得不敢说。去说：“是我弄的。”然后一起想怎么修。",
            "If you break something that isn't yours, it's scary to say so. Say, “That was me,” and then think together about how to fix it.",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "别人的东西要先问，你有时候忘了，拿起来就玩。放回去，问一声，多半还是能拿到。",
            "Sometimes you forget to ask, and you just pick up what isn't yours. Put it back, and ask. You'll probably get it after all.",
          ],
          advice: ["ask"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "大家都疼你，常常有好东西给你。收到一样，就画一张画，谢谢送你的人。",
            "People are kind to you, and you get nice things. For each one, draw a picture to say thank you.",
          ],
        },
        {
          text: [
            "旧玩具又变好玩了。找出最早的那一个，请大人讲讲它是怎么来的。",
            "Old toys are fun again. Find your very first one, and ask a grown-up where it came from.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "你的书够看好久了。用枕头搭个小窝，带上最喜欢的三本，钻进去。",
            "You have enough books for a long time. Build a den out of pillows, choose your three favorites, and crawl in.",
          ],
          advice: ["in"],
        },
        {
          text: [
            "有一件衣服你很喜欢，可是穿不下了。给小熊试一试，再想想哪个小弟弟、小妹妹穿得下。",
            "There's something you love to wear, and it doesn't fit anymore. Try it on your bear, and then think of a smaller child who could wear it.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "新玩具玩两天就没意思了，你想要的是有人陪。拿一个旧的，去找大人玩一会儿。",
            "New toys get boring fast, because what you'd really like is company. Take an old one, and ask a grown-up to play.",
          ],
          advice: ["ask"],
        },
        {
          text: [
            "最喜欢的那样东西一会儿不见，你就着急。闭上眼睛想一想：上一回摸到它，是在哪儿？",
            "When your favorite thing is missing, you worry. Close your eyes: where did you last touch it?",
          ],
        },
        {
          text: [
            "大人给的东西太多，你都来不及喜欢它们。可以说：“我有一个就够了，谢谢。”",
            "You're given so many things that there's no time to like them. You can say, “One is enough, thank you.”",
          ],
          advice: ["speak"],
        },
        {
          text: [
            "收到的礼物不是你想的那样，你会不知道说什么。先说谢谢，回家再告诉大人，你喜欢什么样的。",
            "When a present isn't what you hoped for, it's hard to know what to say. Say thank you, and when you're home, tell a grown-up what you'd like.",
          ],
          advice: ["speak"],
        },
      ],
    },
  },
  love: {
    peers: {
      easy: [
        {
          text: [
            "和朋友最合得来。你们爱玩的一样，笑的地方也一样。今天数一数，你们一起笑了几回。",
            "You and your friends like the same games and laugh at the same things. Count how often you laugh together today.",
          ],
        },
        {
          text: [
            "和朋友在一起，什么都能玩。把椅子排成一列火车，朋友当乘客，你来卖票。",
            "You and your friends can play with anything. Put the chairs in a row to make a train. Your friends are the passengers, and you sell the tickets.",
          ],
        },
        {
          text: [
            "和朋友越玩越好。想一个只有你们懂的招手，见面的时候做一次。",
            "You and your friend get along better every day. Make up a wave that only you two know, and use it when you meet.",
          ],
        },
        {
          text: [
            "和朋友在一起，你最高兴。你学他走路，他学你走路，看谁学得像。",
            "You're happiest with your friends. Copy how your friend walks, and let your friend copy you.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "和朋友有点不服气。你要当队长，人家也要当。石头剪刀布，赢的当一局，下一局换人。",
            "You want to be captain, and your friends want to be captain, too. Play rock, paper, scissors. Whoever wins is captain for one game, and then you trade.",
          ],
        },
        {
          text: [
            "朋友有时候跟别人玩，你就有点难过。可以问：“加我一个行吗？”要是说等一会儿，你先玩自己的，再去问一次。",
            "Sometimes your friend plays with somebody else, and it hurts a little. You can ask, “Can I play, too?” If they say “Later,” play something of your own, and then ask again.",
          ],
        },
        {
          text: [
            "和朋友挤在一起久了，就容易吵。吵起来了，大家都趴到地上当乌龟，当完了再说。",
            "When friends are together for too long, they start to quarrel. If that happens, you all lie down on the floor and are turtles for a while. Then you try again.",
          ],
        },
        {
          text: [
            "三个人玩，总有一个没人理，有时候是你。玩一个非得三个人的：两个人甩绳子，一个人跳。",
            "With three of you, somebody gets left out, and sometimes it's you. Play something that takes three: two turn the rope, and one jumps.",
          ],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "和朋友玩得挺好。你爱说话，也肯分点心，大家就来找你。两个人抢一样东西，你就说：“你先玩，数到五十换我。”",
            "You and your friends get along fine. You like to talk and you share your snacks, so they come looking for you. When two of you want the same thing, say, “You first, and when I've counted to fifty, it's my turn.”",
          ],
        },
        {
          text: [
            "和朋友在一起，数你点子多。今天你来编故事，编到一半停下，请朋友接着编。",
            "When you play with your friends, you're the one with the ideas. Start a story today, stop in the middle, and let a friend go on with it.",
          ],
        },
        {
          text: [
            "你一笑，朋友也跟着笑。今晚想一个笑话，明天讲给最不爱笑的那个听。",
            "When you laugh, your friends laugh, too. Think of a joke tonight, and tell it tomorrow to the one who never laughs.",
          ],
        },
        {
          text: [
            "你和朋友的话，怎么说也说不完。把你们昨天做的事画下来，送给他。",
            "You and your friends always have something to talk about. Draw the two of you doing what you did yesterday, and give your friend the picture.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "和朋友说笑，有时候会说过头。看看人家的脸：没有笑，就不是玩笑。说声“对不起”，再一起玩。",
            "Sometimes you make a joke, and your friend doesn't like it. Look at their face: if they aren't laughing, it isn't a joke. Say you're sorry, and go on playing.",
          ],
        },
        {
          text: [
            "和朋友聊天，你说得太快，人家还没说完呢。拿一个小球，球在谁手里，谁就说话。",
            "You talk so fast that your friends can't finish. Take a little ball. Whoever holds it may talk, and then it goes to the next one.",
          ],
        },
        {
          text: [
            "你想了个好游戏，朋友偏要玩别的，你就生气了。今天先玩人家的，明天玩你的。",
            "You have a great idea for a game, and your friends want to play something else. That makes you angry. Play theirs today and yours tomorrow.",
          ],
        },
        {
          text: [
            "你说了句话，朋友就不理你了，你还不知道为什么。走过去问：“我说错了吗？”",
            "Sometimes a friend stops talking to you, and you don't know why. Go over and ask, “Did I say something wrong?”",
          ],
          advice: ["ask"],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "你爱交新朋友。看见谁一个人站着，就带上你的球走过去，问一声：“一起玩吗？”",
            "You like making friends. If you see somebody standing alone, take your ball over and ask, “Want to play?”",
          ],
        },
        {
          text: [
            "你爱去朋友家玩。进门先叫人，走以前，帮忙把玩具放回原来的地方。",
            "You like visiting your friends. Say hello when you come in, and before you leave, help put everything back where it was.",
          ],
        },
        {
          text: [
            "朋友爱来你家，因为你会当小主人。先告诉人家厕所在哪儿，再一起选玩什么。",
            "Friends like to come to your house, because you're a good host. First show them where the bathroom is, and then choose a game together.",
          ],
        },
        {
          text: [
            "朋友摔了，你头一个跑过去，大家都喜欢你这样。蹲下来问一声：“要不要叫大人？”",
            "When a friend falls down, you're the first one there, and everybody likes that about you. Ask, “Should I get a grown-up?”",
          ],
          advice: ["ask"],
        },
      ],
      hard: [
        {
          text: [
            "好几个朋友一起叫你，你不知道该跟谁玩。先去找头一个叫你的，再把大家叫到一块儿。",
            "Three friends call you at once, and you don't know where to go. Go to the one who asked first, and then bring everybody together.",
          ],
        },
        {
          text: [
            "和朋友会争谁的更好：你的车快，还是人家的车快。让两辆车比一比，再换过来开一回。",
            "You and your friends argue about whose car is faster. Let them race, and then trade cars and race again.",
          ],
        },
        {
          text: [
            "朋友要回家了，你还没玩够，就发脾气。说好下回玩什么，画下来，贴在门上等着。",
            "When a friend has to go home, you get angry, because you'd like to go on. Decide what you'll play next time, and draw it, so that it's waiting for you both.",
          ],
        },
        {
          text: [
            "答应了这个朋友，又答应那个，后来就忘了一个。今天一次只答应一个。",
            "You say yes to one friend, then to the next, and then you forget the first. Today, say yes to one at a time.",
          ],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "玩游戏你守规矩，朋友都爱跟你一队。有人输了哭鼻子，你就说：“再来一盘。”",
            "You play fair, so your friends like to be on your team. If somebody loses and cries, say, “Let's play again.”",
          ],
        },
        {
          text: [
            "朋友信得过你，因为你说了就做到。说好明天一起玩的，明天头一个去找。",
            "Your friends trust you, because you do what you say. If you've promised to play with somebody tomorrow, look for them first thing.",
          ],
        },
        {
          text: [
            "比你小的孩子爱跟着你，因为你会照顾人。今天照他们的快慢走一段，能看见好多蚂蚁。",
            "Smaller children like to follow you, because you look after them. Walk at their speed today. You'll see more ants.",
          ],
        },
        {
          text: [
            "你会排队，也会等，朋友都跟着你学。在滑梯下面，说一次：“你先滑。”",
            "You know how to wait your turn, and your friends learn it from you. At the slide, say, “After you.”",
          ],
        },
      ],
      hard: [
        {
          text: [
            "和小朋友玩，有时候会害怕。有人冲你大声吼，你就说：“我不喜欢这样。”然后走开，去告诉大人。这不叫告状。",
            "Sometimes other children can be scary. If somebody shouts at you, say, “I don't like that.” Then walk away, and tell a grown-up. That isn't tattling.",
          ],
        },
        {
          text: [
            "和朋友玩，规矩太多，玩着玩着就吵起来。今天只留一条，你们一起想想，留哪一条？",
            "You and your friends have so many rules that you argue more than you play. Keep just one of them today. Which one will it be?",
          ],
        },
        {
          text: [
            "在朋友面前挨了说，脸会发烫。过一会儿就不烫了。去拉拉朋友的手，接着玩。",
            "Being scolded in front of your friends makes your face hot. It goes away. Take a friend by the hand, and go on playing.",
          ],
        },
        {
          text: [
            "有的小朋友老叫你做这做那，你不敢说不。今晚对着枕头喊三遍：“我不要！”明天就敢了。",
            "Some kids like to tell you what to do, and it's hard to say no. Shout “I don't want to!” into your pillow three times tonight. Tomorrow, it'll be easier.",
          ],
          advice: ["speak"],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "和家里的大人特别亲。出门拉着手，你说一样看见的，大人也说一样，看谁先没话了。",
            "You love being close to your grown-ups. On your next walk, hold hands, and take turns naming what you see. Who runs out first?",
          ],
        },
        {
          text: [
            "你爱抱抱大家，大家也爱抱抱你。今天谁看起来累了，问一声“要抱抱吗”，数到十再松手。",
            "You like hugs, and people like hugging you. If somebody looks tired today, ask if they'd like one, and count to ten before you let go.",
          ],
        },
        {
          text: [
            "大人都爱跟你说话。问问他们，小时候最好的朋友叫什么名字。",
            "Grown-ups like talking to you. Ask one of them what their best friend was called when they were little.",
          ],
        },
        {
          text: [
            "你会听人说话，朋友有秘密，都爱告诉你。好玩的，替他藏好；听了害怕的，要告诉大人。",
            "You're a good listener, so your friends tell you their secrets. Keep the funny ones. If a secret scares you, tell a grown-up.",
          ],
          advice: ["speak"],
        },
      ],
      hard: [
        {
          text: [
            "和大人分开的时候，心里会有点酸。口袋里放一样家里的小东西，想家了就摸一摸。",
            "It's hard to say goodbye to your grown-ups. Put something small from home in your pocket, and touch it when you miss them.",
          ],
        },
        {
          text: [
            "小朋友一多，你就不想说话。那就只找一个玩，两个人也很好玩。",
            "When there are lots of children, you don't feel like talking. Find just one of them to play with. Two is plenty.",
          ],
        },
        {
          text: [
            "家里来了客人，有的你不认得，就想躲起来。不抱抱也行，挥挥手，说一声“你好”。",
            "When there are visitors you don't know, you feel like hiding. You don't have to hug anybody. Wave, and say hello.",
          ],
        },
        {
          text: [
            "有个朋友好久没见，你有点想他。画一张画，请大人帮你寄过去。",
            "There's a friend you haven't seen for a while, and you miss them. Draw a picture, and ask a grown-up to help you send it.",
          ],
          advice: ["ask"],
        },
      ],
    },
  },
  health: {
    peers: {
      easy: [
        {
          text: [
            "身体很有劲，跑得快，跳得高。跑累了就坐下，看看鞋带松了没有。",
            "You're full of energy, and you run fast and jump high. When you need a rest, sit down and see if your shoes are still tied.",
          ],
        },
        {
          text: [
            "身体好，有人一起动就更好。学大象走路，再学螃蟹走路，让朋友猜你是谁。",
            "You feel strong, and moving is more fun with somebody else. Walk like an elephant, and then like a crab, and let a friend guess what you are.",
          ],
        },
        {
          text: [
            "身体长得快。请大人在门框上画一道线，下个月再来量。",
            "You're growing fast. Ask a grown-up to draw a line on the door frame, and measure again next month.",
          ],
        },
        {
          text: [
            "身体又稳又有劲。跟朋友比单脚站，谁先晃，谁就换一只脚。",
            "You're strong and steady. Stand on one leg with a friend. Whoever wobbles first gets to change legs.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "你不肯第一个停下来，所以累得快。说一声“我歇一会儿”，你看，别人也坐下了。",
            "You get tired because you don't want to be the first one to stop. Say, “I need a break.” Look, the others are sitting down, too.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "腿已经累了，嘴巴还说不累。把手放在心口，跳得很快，就坐下来等它慢一点。",
            "Your legs are tired, and your mouth says they aren't. Put your hand on your heart. If it's beating fast, sit down until it's slow again.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "跑得太快，容易摔。摔了先坐着，数到五，看看哪里疼，再叫大人。",
            "When you run too fast, you fall. Stay on the ground, count to five, find out where it hurts, and then call a grown-up.",
          ],
        },
        {
          text: [
            "别人不穿外套，你也不肯穿，玩完就打喷嚏。出汗了脱下来，起风了再穿上。",
            "Nobody else is wearing a jacket, so you won't either, and then you sneeze. Take it off when you're hot, and put it on when the wind blows.",
          ],
        },
      ],
    },
    output: {
      easy: [
        {
          text: [
            "吃得香，睡得也香。今天帮大人洗菜，挑一样没吃过的尝一口。",
            "You eat well and sleep well. Help wash the vegetables today, and taste one you've never tried.",
          ],
        },
        {
          text: [
            "身体好，嗓门也亮。唱一首歌，唱一句，跳一下，唱完喝两口水。",
            "You feel good, and you sing loudly. Sing a song and hop after every line, and then have a drink of water.",
          ],
        },
        {
          text: [
            "身体爱跳舞。放一首歌，音乐一停就不许动，看谁先笑出来。",
            "Your body wants to dance. Put on a song, and freeze when somebody stops the music. Who laughs first?",
          ],
        },
        {
          text: [
            "肚子舒服，吃什么都香。闭上眼睛吃一口，猜猜是什么，再换你喂别人。",
            "You're hungry, and everything tastes good. Close your eyes, take a bite, and guess what it is. Then it's somebody else's turn.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "容易热，也容易累。玩一会儿，就回来喝水。晚上听完一个故事，就关灯。",
            "You get hot and tired quickly. Play a little, then come back for a drink of water. At night it's one story, and then lights out.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "玩得太高兴，晚上就睡不着。上床以前，让声音一点点变小：先说话，再悄悄说，再不说。",
            "After a lot of fun, it's hard to fall asleep. At bedtime, let your voice get smaller and smaller: first you talk, then you whisper, and then you say nothing at all.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "喊了一整天，嗓子会疼。玩一个不出声的游戏，用手说话，让大家猜。",
            "After a day of shouting, your throat hurts. Play a quiet game: talk with your hands, and let the others guess.",
          ],
        },
        {
          text: [
            "好吃的一上桌，你就吃得太快，肚子胀胀的。吃一口，放一次勺子。",
            "When it's something good, you eat too fast, and your tummy feels tight. Put your spoon down after every bite.",
          ],
        },
      ],
    },
    wealth: {
      easy: [
        {
          text: [
            "腿很有力气，走远路也不喊累。出去散步，找三样东西：圆的、尖的、软的。",
            "Your legs are strong, and you can walk a long way. On your next walk, find three things: one round, one pointed, and one soft.",
          ],
          advice: ["out"],
        },
        {
          text: [
            "身体好，手也巧。今天用另一只手刷牙，看看刷不刷得干净。",
            "You're feeling well, and your fingers are clever. Brush your teeth with the other hand today, and see how clean they get.",
          ],
        },
        {
          text: [
            "你有力气，能帮大忙。买菜回来，挑一个袋子你拎，拎到门口，可以换手。",
            "You're strong enough to be a real help. After shopping, choose one bag, and carry it to the door. You may change hands.",
          ],
        },
        {
          text: [
            "手脚都听你的话，爬上爬下也稳。到了公园，找一样你从前够不着的，再试一回。",
            "Your arms and legs do what you want. At the playground, find something you used to be too small for, and try again.",
          ],
        },
      ],
      hard: [
        {
          text: [
            "好吃的太多，肚子会不舒服。糖和饼干一天挑一样，吃完饭再吃。肚子疼，就告诉大人。",
            "With so many treats around, your tummy gets upset. Choose one a day, and eat it after dinner. If your tummy hurts, tell a grown-up.",
          ],
        },
        {
          text: [
            "一天去了好多地方，身体就累了。回到家，脱了鞋，躺在地上看看天花板。",
            "Going to so many places makes you tired. When you're home, take off your shoes, lie down on the floor, and look at the ceiling for a while.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "床上的东西太多，你就睡不好。今晚只留一样陪你，别的到椅子上睡。",
            "With so many things in your bed, you don't sleep well. Choose one to stay. The others sleep on the chair.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "你玩得太忙，忘了喝水，连上厕所也忘了。每换一样玩具，就问问自己：要不要去？渴不渴？",
            "You're so busy playing that you forget to drink, and you almost forget the bathroom. Each time you change toys, ask yourself: Do I need to go? Am I thirsty?",
          ],
        },
      ],
    },
    officer: {
      easy: [
        {
          text: [
            "该刷牙、该洗手，你都记得。洗手的时候唱完一首歌，手就真的干净了。",
            "You remember to brush your teeth and wash your hands. Sing one whole song while you wash, and your hands are really clean.",
          ],
        },
        {
          text: [
            "早上起得来，晚上也肯睡，所以你有劲。今晚把明天的衣服摆在地上，摆成一个人的样子。",
            "You get up on time and go to bed on time, and it makes you strong. Tonight, put tomorrow's clothes on the floor so that they look like a person.",
          ],
        },
        {
          text: [
            "看书的时候，你知道要坐直。看完一本，抬起头，找找最远的那样东西是什么。",
            "You sit up straight when you read. After each book, look up, and find the thing that's farthest away.",
          ],
        },
        {
          text: [
            "看牙、打针，你都比从前勇敢。下回看牙，问问医生你一共有几颗牙。",
            "You're braver than you used to be, even at the dentist. Next time, ask how many teeth you have.",
          ],
          advice: ["ask"],
        },
      ],
      hard: [
        {
          text: [
            "心里担心，身体也会累。睡觉前把担心的那件事告诉大人，说完了，就归大人去想。",
            "Worrying makes your body tired, too. At bedtime, tell a grown-up what you're worried about. After that, it's up to them to think about it.",
          ],
        },
        {
          text: [
            "坐得端端正正一整天，身体憋坏了。回到家，绕着桌子跑三圈，再大声叫一次。",
            "Sitting still all day is hard work for your body. When you get home, run around the table three times, and shout once, as loud as you like.",
          ],
        },
        {
          text: [
            "怕黑的时候，就睡不好。请大人和你一起看看床底下，再留一盏小灯。",
            "When the dark is scary, it's hard to sleep. Look under the bed together with a grown-up, and leave a small light on.",
          ],
        },
        {
          text: [
            "咬指甲，扯衣角，多半是心里紧张。给两只手找点事做，捏一团橡皮泥。",
            "Biting your nails or pulling at your sleeve can mean that you're nervous. Give your hands something else to do, like a lump of clay.",
          ],
        },
      ],
    },
    resource: {
      easy: [
        {
          text: [
            "觉睡得香，早上自己就醒了。醒了别急着起来，先像猫那样伸个懒腰。",
            "You sleep well and wake up by yourself. Before you get up, stretch like a cat.",
          ],
        },
        {
          text: [
            "身体很舒服，因为你肯歇。吃完午饭，抱着枕头躺一会儿，不睡着也行。",
            "You feel well, because you know how to rest. After lunch, lie down with your pillow for a while. You don't have to sleep.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "洗完澡，身体暖暖的，也肯睡了。请大人用手指在你背上画画，你来猜。",
            "After your bath, you're warm and sleepy. Ask a grown-up to draw on your back with a finger. You guess what it is.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "身上暖暖的，心里也很安稳。和大人一起躺下，听听外面有几种声音。",
            "You feel warm and safe. Lie down with a grown-up for a while, and count the sounds you can hear outside.",
          ],
          advice: ["rest"],
        },
      ],
      hard: [
        {
          text: [
            "有点懒洋洋的，坐久了更没劲。到窗边看看外面在做什么，回来讲给家里人听。还是没精神，就告诉大人。",
            "You feel a bit lazy, and sitting makes it worse. Go to the window, see what's going on outside, and come back and tell everybody. If you still feel weak, say so.",
          ],
        },
        {
          text: [
            "一困就爱发脾气。今晚早十分钟上床，躺着想三件好玩的事。",
            "When you're sleepy, everything makes you cross. Go to bed ten minutes early tonight, and think of three funny things.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "这阵子要多睡一点，睡不够就爱哭。早点上床，请大人在床边多坐一会儿。",
            "You need a little more sleep than usual, and without it you feel like crying. Go to bed early, and ask a grown-up to sit with you for a while.",
          ],
          advice: ["rest"],
        },
        {
          text: [
            "早上软软的，像一根面条。先动动脚趾，再动动手指，最后喊一声：“我醒了！”",
            "In the morning, you're as floppy as a noodle. Wiggle your toes, wiggle your fingers, and then call out, “I'm awake!”",
          ],
        },
      ],
    },
  },
};
