import type { SideLines } from "./sides";

// What a month under each ten god is like at work, or wherever one's hands are busy.

export const careerLines: SideLines = {
  比肩: {
    bright: [
      [
        "{when}同样的活，你会按自己的顺序来，做完才发现省了半天。",
        "{when}you'll do the usual job in your own order and find half a day left over.",
      ],
      [
        "{when}找个和你差不多的人坐到一起做，谁也不说要比，两个人都会快。",
        "{when}work next to someone a lot like you; nobody says race, and you'll both speed up.",
      ],
      [
        "别人等着开会才决定的事，你站着就定了。",
        "What others save for a meeting, you'll settle standing up.",
      ],
      [
        "{when}关上门，一个人，拖了很久的那份东西就做完了。",
        "{when}one closed door and one quiet afternoon will finish what three meetings couldn't.",
      ],
      [
        "{when}要是有人问这件事归谁管，你可以说：“我来。”",
        "{when}if somebody asks who owns this, it could be you.",
      ],
      [
        "照别人的模板改来改去都不顺，你干脆新开一页，笔就动了。",
        "After the third try at somebody else's template you open a blank page, and that's when it moves.",
      ],
      [
        "{when}你按自己的拍子做事，隔壁桌听着听着，也合上了拍。",
        "{when}you work to your own beat, and after a while the next desk falls in.",
      ],
      [
        "一件事从头到尾都是你做的，签名的时候，笔画特别清楚。",
        "The thing is yours from the first line to the last, and you sign it with a very clear hand.",
      ],
      [
        "{when}自己到白板前站五分钟，大家议了一周的事，会有个样子。",
        "{when}spend five minutes at the whiteboard alone, and a week of talk will get a shape.",
      ],
      [
        "{when}教别人照你的样子做一遍，你会看出自己的门道。",
        "{when}show somebody how you do it, and you'll finally see it yourself.",
      ],
      [
        "{when}找一件从没独自做过的活，一个人从头做到尾。",
        "{when}take a job you've only ever done with others, and do it start to finish by yourself.",
      ],
      [
        "{when}把自己的做法写成三行，贴在屏幕边上。",
        "{when}write down how you work in three lines, and tape them to the screen.",
      ],
      [
        "你不问人要掌声，做完把椅子推回去，就下一件。",
        "You don't wait for applause; you push in your chair and start on the next thing.",
      ],
      [
        "{when}和做同样活的人换一样工具，用一天试试。",
        "{when}trade one tool with someone who does what you do, and try it for a day.",
      ],
      [
        "{when}不看别人的进度，把自己的那一格填满。",
        "{when}fill in your own part of the chart without looking at the others'.",
      ],
      [
        "{when}把桌子转个方向，背对着门，做一上午。",
        "{when}turn your chair away from the door, and see what one morning can do.",
      ],
      [
        "人家问你怎么学会的，你说，弄坏过三个。",
        "When people ask how you learned it, you tell them about the three you broke.",
      ],
      [
        "{when}跟自己去年的活比一比，笔迹都稳了。",
        "{when}put this year's work next to last year's; even the handwriting has settled.",
      ],
    ],
    careful: [
      [
        "{when}你不太想开口求人，一件两个人的活，一个人扛到了天黑。",
        "{when}you'd rather not ask, and so a job for two keeps one of you there till dark.",
      ],
      [
        "话被打断两次以后，你容易不说了；写下来递过去，也算说过。",
        "After the second interruption you may go quiet; hand it over on paper, and it's been said.",
      ],
      [
        "{when}最惹你生气的那个人，做的正是你一直忍着没做的事。",
        "{when}the colleague who annoys you most is doing exactly what you've kept yourself from doing.",
      ],
      [
        "{when}清单上每一行都是你的名字，挑两行，换成别人的。",
        "{when}every line on the list has your name on it; give two of them somebody else's.",
      ],
      [
        "{when}两个人争了半天，争的是同一件事；画在纸上，就都看见了。",
        "{when}two of you are arguing for the same thing in different words; draw it, and it shows.",
      ],
      [
        "{when}你认准了一条路，导航已经叫了你三声。",
        "{when}you're sure of the way, and the navigation has called you three times.",
      ],
      [
        "“这个我最清楚”出口之前，看看旁边那位有没有举手。",
        'Before you say "I know this best," see whether the person next to you has a hand up.',
      ],
      [
        "{when}一件事扛不动了，就说声“搭把手”，不丢人。",
        '{when}if it\'s too much for one, say "give me a hand"; nobody will think less of you.',
      ],
      [
        "你说“不用管我”，人家就真的没管，连开饭也没叫你。",
        "You said not to mind you, so nobody did, and nobody told you about lunch, either.",
      ],
      [
        "{when}看看隔壁是怎么做的，看一眼不算抄。",
        "{when}see how the next desk does it; looking isn't copying.",
      ],
      [
        "{when}你和另一个人做了同一份东西，比一比，各留一半。",
        "{when}you and somebody else turn out to have made the same thing; compare, and keep the better half of each.",
      ],
      [
        "你不肯改的那一处，先搁着，改别处；回来时常常就肯了。",
        "There's one spot you refuse to change, so change the others first; you may feel different when you get back to it.",
      ],
    ],
  },
  劫财: {
    bright: [
      [
        "屋里最热闹的那张桌子，这阵子是你的，活也没少干。",
        "The loudest table in the room is yours for a while, and work gets done at it.",
      ],
      [
        "{when}一件没人肯接的活，你拉上两个人，说说笑笑就做掉了。",
        "{when}nobody wants the job, so you rope in two friends and it's gone by lunch.",
      ],
      [
        "{when}缺什么资料，别闷头找，问一圈常常就有，还能认识个人。",
        "{when}if a file's missing, ask around; it's usually three questions away.",
      ],
      [
        "{when}要是有人半路插进来，先乱一阵也不要紧，后来往往更快。",
        "{when}if somebody barges in halfway, put up with the mess for a bit; it often goes faster afterward.",
      ],
      [
        "{when}把你的窍门教给一个人，教会了，以后就多一个能替你的。",
        "{when}show someone your trick, and there'll be two of you who can do it.",
      ],
      [
        "几个人抢着说话，你低头在记，末了大家都照你记的做。",
        "While everyone talks at once you're the one writing it down, and your version becomes the plan.",
      ],
      [
        "等水烧开的工夫，你让两拨人听懂了对方。",
        "Waiting for the kettle, you get two groups of people to understand each other.",
      ],
      [
        "{when}一个人要干一下午的活，叫上几个人，再备一盒点心。",
        "{when}if it's an afternoon's work for one, call a few people, and bring a box of doughnuts.",
      ],
      [
        "{when}能说“我”的地方，说一句“我们”，下回大家还肯来。",
        '{when}say "we" where you could say "I," and everybody will be willing to do it again.',
      ],
      ["{when}看看谁还没有座位，往旁边挪一挪。", "{when}see who has no seat yet, and scoot over."],
      [
        "{when}把两件小事跟同事换着做，各做各拿手的。",
        "{when}trade two chores with a coworker, so each of you gets the one you're good at.",
      ],
      [
        "{when}大家都累了的时候，提议换个房间，接着聊。",
        "{when}suggest another room if everyone's tired, and go on from there.",
      ],
      [
        "你叫得出楼里看门人的名字，所以你的包裹从来没丢过。",
        "You know the name of whoever runs the front desk, and your packages never get lost.",
      ],
      [
        "{when}开工前，让每个人说一句今天最想做完什么。",
        "{when}have everyone name the one thing they'd like to finish, and then start.",
      ],
      [
        "{when}把零食放在桌子正中间，再开始讨论。",
        "{when}put the snacks in the middle of the table before anyone opens a laptop.",
      ],
      [
        "{when}去帮隔壁组抬一回桌子，下回你喊人，来得快。",
        "{when}help another team move their tables, and they'll come fast when you call.",
      ],
      [
        "谁和谁吵过架，你都知道，所以座位由你来排。",
        "You know who isn't speaking to whom, which is why you do the seating.",
      ],
      [
        "{when}一件活分成四块，让大家自己挑，挑剩的归你。",
        "{when}cut the job into four, let the others choose, and take the piece that's left.",
      ],
    ],
    careful: [
      [
        "人人有份的事，最后常常没人收尾；动手之前，先把名字写上。",
        "What belongs to everyone gets finished by no one, so put names on it before you start.",
      ],
      [
        "{when}你的点子从别人嘴里说出来，听着格外耳熟；下回先写成邮件，再聊。",
        "{when}your idea may come back to you in someone else's voice; next time, send the email before the chat.",
      ],
      [
        "帮忙帮到一半，回头看见自己的活，还原封不动地摆着。",
        "Halfway through everyone's favors you'll notice your own work, untouched, where you left it.",
      ],
      [
        "和人搭伙，先说谁做什么，再说那个梦。",
        "With partners, talk about who does what before you talk about the dream.",
      ],
      [
        "{when}群里响个不停，静音一个上午试试，天不会塌。",
        "{when}mute the group chat for one morning and see: the roof stays on.",
      ],
      [
        "{when}来了五个出主意的，没有一个带螺丝刀；你先站起来。",
        "{when}five people bring ideas and nobody brings a screwdriver; stand up first.",
      ],
      [
        "替人顶班顶惯了，日历上看不出哪天是你自己的。",
        "You've covered for so many people that the calendar can't tell which days are yours.",
      ],
      [
        "{when}先把自己的那份做到一半，再去帮别人。",
        "{when}get halfway through your own work before you help with theirs.",
      ],
      [
        "{when}先问清楚是来帮忙的，还是来聊天的，两样都好，别混着来。",
        "{when}find out whether they've come to help or to talk; both are fine, just not at once.",
      ],
      [
        "大家都说行，你也说行，出了门才想起，你有话没讲。",
        "Everyone says yes and so do you, and in the hallway you remember what you wanted to object to.",
      ],
      [
        "分功劳的时候你手松，分活的时候也松；后一样，捏紧一点。",
        "You're generous in sharing out the credit and in taking on the work; go easy on the second.",
      ],
      [
        "{when}别人的急事坐满了你的桌子，请它们排到下午。",
        "{when}other people's emergencies are sitting all over your desk; ask them to come back in the afternoon.",
      ],
    ],
  },
  食神: {
    bright: [
      [
        "{when}手上的活渐渐有了手感，像面揉到不粘盆。",
        "{when}the work gets a feel to it, like dough that has stopped sticking.",
      ],
      [
        "{when}在一处没人会看的地方多花点工夫，被问起的偏偏常是那一处。",
        "{when}take extra care with something nobody looks at; that's often the part they ask about.",
      ],
      [
        "{when}有人一边干活一边哼歌，过了一会儿你才听出来，是自己。",
        "{when}someone is humming while they work, and it turns out to be you.",
      ],
      [
        "{when}你不催事情，事情也不催你，茶还热着，稿子已经过半。",
        "{when}you don't hurry and neither does the work; the tea's still warm and you're half done.",
      ],
      [
        "{when}要是有人站在旁边看你做，就让他也试试。",
        "{when}if somebody stops to watch you work, let them try.",
      ],
      [
        "把闭着眼都会做的那一样，再做小一号，你会想把它留下来。",
        "Make the thing you know by heart, one size smaller, and you'll want to keep it.",
      ],
      [
        "{when}边做边尝，改上三回，最后一回，常常只差一撮盐。",
        "{when}taste as you go; the last change is often just a pinch of salt.",
      ],
      [
        "{when}把午饭带出去吃，回来再看，那块硬骨头会软一点。",
        "{when}take your lunch outside, and look at the hard part again when you're back.",
      ],
      [
        "{when}没人催的那一份，你做得最好。",
        "{when}the piece nobody's asking for turns out to be your best.",
      ],
      [
        "{when}教会一双笨手试试，比自己做成了还高兴。",
        "{when}teach a pair of clumsy hands, and see if it doesn't please you more than doing it yourself.",
      ],
      [
        "{when}给做好的东西找个合适的盒子，交出去的时候，像送礼。",
        "{when}find a good folder for what you've made, and hand it over like a present.",
      ],
      [
        "{when}把桌上那盆花转个身，再坐下来做，手会顺一点。",
        "{when}water the plant on your desk before you start; you'll both do better.",
      ],
      [
        "同一句话，你讲得比别人好懂，连小孩也听得下去。",
        "You can say the same thing so that it's easier to follow, and even kids stay to listen.",
      ],
      [
        "{when}留半个钟头，只为好玩，做一个用不上的版本。",
        "{when}give half an hour to a version nobody can use, just for fun.",
      ],
      [
        "{when}把要交的东西念出声来，哪里拗口，就改哪里。",
        "{when}read your work aloud, and change it wherever you trip.",
      ],
      [
        "{when}先把最好玩的那一段做了，剩下的会跟着来。",
        "{when}do the part that's fun first, and let it pull the rest along.",
      ],
      [
        "你做东西的时候，桌上总有一点香味，或者一点木屑。",
        "When you're making something, there's always a smell in the air, or some sawdust.",
      ],
      [
        "{when}给手上的活留一晚上，像留面团那样，早上再看。",
        "{when}leave the work overnight, the way you'd leave dough, and look at it in the morning.",
      ],
    ],
    careful: [
      [
        "{when}舒服的活总是先做，难的那件就越排越后；换个次序，试一个星期。",
        "{when}the pleasant jobs keep cutting in line; for one week let the awkward one go first.",
      ],
      [
        "一个细节，你能在里面住上半天；旁边放个闹钟，响了就交。",
        "You can live inside a detail for hours; set a timer, and hand it in when it rings.",
      ],
      [
        "午饭后那一个钟头软得像棉花，别往里面塞要紧事。",
        "The hour after lunch is made of cotton, so don't put anything heavy on it.",
      ],
      [
        "“差不多了”这句话，你会说得比真的差不多早一点。",
        "You'll say \"nearly there\" a little before it's true; look once more.",
      ],
      [
        "{when}有人催，你笑笑没动；把做到哪儿说出来，他就安心了。",
        "{when}they push, you smile, nothing moves; tell them how far you've got, and the pushing stops.",
      ],
      [
        "{when}开头磨得锃亮，中间那段还没动。",
        "{when}the beginning shines from all your polishing, and the middle isn't there yet.",
      ],
      [
        "喜欢的活接得太多，也会变成不喜欢的；留一样，只为自己做。",
        "Take on too much of what you love, and it turns into work; keep one piece of it for yourself.",
      ],
      [
        "{when}给手上的活定个交的日子，写在看得见的地方。",
        "{when}give the work a date, and write it where you can see it.",
      ],
      [
        "{when}歇一会儿，歇成了一下午；站起来洗个杯子，顺势接着做。",
        "{when}the short break has turned into an afternoon; get up, rinse a cup, and let that carry you back.",
      ],
      [
        "你想做得好看，人家只想知道能不能用；先给他看能用的。",
        "You want it beautiful and they want to know if it works; show them that it works.",
      ],
      [
        "{when}一件事聊得太开心，聊完才发现，没人记。",
        "{when}it was such a nice talk that nobody took notes; write three lines before you forget.",
      ],
      [
        "嫌一件活没意思，就给它配首歌，歌完，活也完了。",
        "If a chore bores you, give it a song, and stop when the song does.",
      ],
    ],
  },
  伤官: {
    bright: [
      [
        "别人还在点头，你已经看见第三页有个数算错了。",
        "While the others nod, you've already seen the wrong number on page three.",
      ],
      [
        "{when}有句话卡住了，先去洗个澡，它爱挑那时候来。",
        "{when}if a line won't come, take a shower, which is where it likes to turn up.",
      ],
      [
        "{when}把一份说明砍掉一半，看看是不是就没人来问怎么弄了。",
        "{when}cut the instructions in half, and see if people stop asking questions.",
      ],
      [
        "对着老规矩问一句“为什么”，要是没人答得上来，那里就是你的地方。",
        "Ask an old rule why it's there; if nobody knows, there's your opening.",
      ],
      [
        "轮到你讲的时候，从那个有点跑题的故事讲起，大家会抬起头。",
        "When it's your turn to talk, begin with the story that's slightly off topic, and heads come up.",
      ],
      [
        "{when}随手画在废纸背面的图，别扔，它可能比正稿好。",
        "{when}don't throw away the sketch on scrap paper; it may be better than the plan.",
      ],
      [
        "{when}给一样旧东西起个新名字，大家就又看得见它了。",
        "{when}give an old thing a new name, and people will see it again.",
      ],
      [
        "{when}把那个有点傻的问题问出来，一屋子人都会松口气。",
        "{when}ask the slightly stupid question; the whole room will be relieved.",
      ],
      [
        "{when}找两样不相干的东西，看看拼不拼得成一样。",
        "{when}take two things that never met, and see if they make one.",
      ],
      [
        "{when}试试删掉最得意的那一句，整篇说不定就站起来了。",
        "{when}cut the sentence you're proudest of, and see if the whole page stands up.",
      ],
      [
        "{when}开会以前，先在纸上画一遍，拿着画去讲。",
        "{when}draw it before the meeting, and bring the drawing instead of the speech.",
      ],
      [
        "{when}挑一封干巴巴的信，写得像人说的话，看看回得快不快。",
        "{when}take a stiff letter and write it the way people talk; see if the answer comes sooner.",
      ],
      [
        "你打的那个比方，第二天整层楼都在用。",
        "The comparison you made up is all over the building by the next day.",
      ],
      [
        "{when}挑一条没人守的规矩，问问能不能划掉。",
        "{when}find a rule nobody follows, and ask if it can go.",
      ],
      [
        "{when}把标题换成一个问句，看看谁会回答。",
        "{when}make the headline a question, and see who answers.",
      ],
      [
        "{when}挑一件人人照做的事，反过来做一回。",
        "{when}take something everybody does in the same order, and do it backward once.",
      ],
      [
        "你在会上画的那只鸭子，后来成了这件事的代号。",
        "The duck you drew in the meeting is now what everyone calls the project.",
      ],
      [
        "{when}把想法讲给一个十岁的孩子，讲得通，就能用。",
        "{when}try your idea on a ten-year-old; if it gets through, it works.",
      ],
    ],
    careful: [
      [
        "{when}你说得对，可惜说在了人最多的时候；同样的话，留到走廊上讲。",
        "{when}you're right, and you said it in front of everyone; the same words work better in the hallway.",
      ],
      [
        "{when}手比脑子快的那封回信，先当草稿存着，吃完饭再看一眼。",
        "{when}that quick reply is a draft; have lunch, then read it as if it came to you.",
      ],
      [
        "觉得人人都慢的时候，看看自己跳过了哪一步。",
        "When everybody seems slow, check which step you skipped; there's usually one.",
      ],
      [
        "改到第五版，问问自己：是它不好，还是我腻了？",
        "By the fifth version, ask whether it's weak or you're just bored with it.",
      ],
      [
        "白眼翻上去之前，还来得及低头喝口水。",
        "In the second before you roll your eyes, take a sip of water; that's what the glass is for.",
      ],
      [
        "{when}点子来得太快，别人还在记头一个；等等他们。",
        "{when}the ideas come so fast that the others are still writing down the first; wait for them.",
      ],
      [
        "你那双会挑错的眼睛，下班的时候，也让它下班。",
        "That eye for mistakes is a good one; let it go home when you do.",
      ],
      [
        "{when}想挑错的时候，先说一处好的，再说那一处。",
        "{when}before you point out the mistake, mention one thing that works.",
      ],
      [
        "有人照你说的做了，做得不像，先别伸手，让他做完。",
        "Someone's doing it your way and getting it wrong; keep your hands in your pockets until they're through.",
      ],
      [
        "{when}你在纸边上画满了小人，会上说了什么，问问旁边的人。",
        "{when}the margin's full of little drawings; ask your neighbor what was decided.",
      ],
      [
        "一句俏皮话想了半天，话头早就过去了，留给下一回。",
        "By the time you've polished the joke, the talk has moved on; save it for next time.",
      ],
      [
        "{when}三个新点子先关在抽屉里过一夜，早上还吵着要出来的，才做。",
        "{when}shut three new ideas in a drawer overnight, and go with the one that's still making noise in the morning.",
      ],
    ],
  },
  偏财: {
    bright: [
      [
        "你出门办一件事，常常带着三件回来，其中一件，你是真喜欢。",
        "You go out for one errand and tend to come back with three, one of which you like.",
      ],
      [
        "{when}给很久没联系的人发一句问候，后面跟一件正经事。",
        "{when}write to an old contact, and make it about something real.",
      ],
      [
        "谁在做什么，你心里有一张图，把两头一牵，事情自己就走了。",
        "You remember who does what; introduce two of them and step back.",
      ],
      [
        "{when}换个地方干活，图书馆也好，阳台也好，想法跟着换了件衣服。",
        "{when}take the work to a café, a library or the back steps, and the ideas change clothes, too.",
      ],
      [
        "{when}电梯里随口聊的那几句，比开一下午会还管用。",
        "{when}two sentences in an elevator will do more than the whole meeting.",
      ],
      [
        "{when}先开个玩笑，等一桌人的肩膀松下来，再说正事。",
        "{when}begin with a joke, and talk business when the shoulders at the table have come down.",
      ],
      [
        "{when}有的事在路上打个电话就说得定，不用等到开会。",
        "{when}settle one thing on the phone, on your way somewhere, instead of waiting for the meeting.",
      ],
      [
        "{when}翻翻那叠旧名片，也许正好有你要找的行当。",
        "{when}go through your old business cards; one of them may be exactly the trade you need.",
      ],
      [
        "{when}顺路去看一眼，能省别人写三页说明。",
        "{when}stop by and have a look, and save somebody three pages of explaining.",
      ],
      [
        "{when}多问一句“还有呢”，人家常常这时才说到要紧处。",
        '{when}ask "what else?" and wait; that\'s often when people get to the point.',
      ],
      [
        "{when}带个外行去看看你做的事，他问的话，比内行的有用。",
        "{when}show your work to someone from another trade; their questions are better.",
      ],
      [
        "{when}把等车的一刻钟用来回三个人的话。",
        "{when}answer three people while you're waiting for your ride.",
      ],
      [
        "别人看见一个没人要的东西，你看见两个要它的人。",
        "Where others see something nobody wants, you can think of two people who'd be glad of it.",
      ],
      [
        "{when}去隔壁部门借个订书机，顺便听听他们在忙什么。",
        "{when}borrow a stapler from another floor, and hear what they're up to.",
      ],
      [
        "{when}中午和不认识的人坐一桌，问问他忙什么。",
        "{when}have lunch with someone you don't know, and ask what they do all day.",
      ],
      [
        "{when}把“下次见面聊”改成一个日子，现在就写上。",
        '{when}turn "we should meet sometime" into a date, right there.',
      ],
      [
        "你随手介绍的两个人，后来一起做成了一件事，还记得请你吃饭。",
        "You once introduced two people in passing, and now they're building something and want to buy you lunch.",
      ],
      [
        "{when}去现场转一圈，看一眼，顶得上十封信。",
        "{when}go and stand where it actually happens; it's worth ten emails.",
      ],
    ],
    careful: [
      [
        "{when}新鲜事一端上来，手里那碗就放凉了；先把凉的吃完。",
        "{when}something new is hot and the old plate's getting cold; finish the cold one first.",
      ],
      [
        "{when}你答应得快，日历上同一个下午，写着两个名字。",
        "{when}you say yes fast, and one afternoon has two names on it; check before the third.",
      ],
      [
        "{when}路上花的时间，比办事还长；攒成一趟再出门。",
        "{when}you're on the road longer than on the job; save the errands up for one trip.",
      ],
      [
        "什么都会一点的时候，最容易忘了自己最会哪一样。",
        "Knowing a little of everything, you may forget which thing you know best.",
      ],
      [
        "人家说“回头细聊”，你已经替他把细节都想完了。",
        "\"Let's talk soon\" is only that; don't plan the whole thing on their behalf.",
      ],
      [
        "{when}三个机会一起敲门，先问问哪一个打算坐下。",
        "{when}three chances knock at once; ask which one means to stay.",
      ],
      ["{when}你讲得太好，人家以为已经做完了。", "{when}you tell it so well that they think it's done."],
      [
        "{when}手上的事数一数，超过五件，就先送走一件。",
        "{when}count what you're working on; if it's more than five, let one go.",
      ],
      [
        "{when}包里有五张写着号码的纸条，挑一张打过去，别的放生。",
        "{when}you've got five phone numbers on five slips of paper; call one, and let the others go.",
      ],
      [
        "你在门口把事情讲得很热闹，坐下来要填的那张表，还是白的。",
        "You talk a good project in the doorway; the form that goes with it is still blank.",
      ],
      [
        "{when}有人找你，谁都说“刚走”；留张条，说几点回来。",
        "{when}people come looking, and you've always just left; put up a note saying when you'll be back.",
      ],
      ["顺手接下的那件小事，问一句它有多小，再接。", "Before you take on a small favor, ask how small."],
    ],
  },
  正财: {
    bright: [
      [
        "{when}清单上的字一行行划掉，那一声“沙”，只有你听得见。",
        "{when}you cross things off one by one, and the small scratch of the pen is oddly satisfying.",
      ],
      [
        "你桌上样样有自己的位置，所以别人找不到的，都跑来问你。",
        "Everything on your desk has a place, which is why people come to you for what they've lost.",
      ],
      [
        "每天只往前挪一点，月底回头一看，把自己吓了一跳。",
        "A little every day doesn't look like much until you turn around at the end of the month.",
      ],
      [
        "{when}把一件麻烦事理成表，往后每回都省一刻钟。",
        "{when}turn a nuisance into a checklist, and it'll save you fifteen minutes every time.",
      ],
      [
        "按时到，按时交，这两样加起来，比聪明还让人记得住。",
        "On time and as promised: people remember that longer than clever.",
      ],
      [
        "{when}翻翻旧文件夹，没用上的底稿里，常有能补缺口的。",
        "{when}look through your old folders; a draft you never used may fill the gap.",
      ],
      [
        "{when}给钥匙、箱子、电线都贴上条，往后谁找东西都念你的好。",
        "{when}label the keys, the boxes and the cables, and people will bless you for it.",
      ],
      [
        "{when}人人跳过的那一页，你看一看，常能省下一趟冤枉路。",
        "{when}read the page everybody skips; it often saves a trip.",
      ],
      [
        "{when}留意一下机器的声音，哪里不对劲，你听得出来。",
        "{when}listen to the machines you use; you can tell when one doesn't sound right.",
      ],
      ["你不快，可是从来不用做第二遍。", "You aren't fast, and you never have to do it twice."],
      [
        "{when}把明早头一件要做的事，写好压在杯子底下。",
        "{when}write down tomorrow's first task and leave it under your cup.",
      ],
      [
        "{when}把用了多年的那张表删掉两栏，看看有没有人发现。",
        "{when}drop two columns from the form you've used for years, and see if anyone notices.",
      ],
      [
        "你交出去的东西，人家不用再看第二眼，这是一种很安静的名气。",
        "People don't check what you hand in, which is a quiet way of being famous.",
      ],
      [
        "{when}修一修那把摇晃的椅子，坐它的人会干得久一点。",
        "{when}tighten the screws on the wobbly chair, and whoever sits there will get more done.",
      ],
      [
        "{when}把要用的东西在前一晚摆齐，早上伸手就是。",
        "{when}lay everything out the night before, and in the morning just reach for it.",
      ],
      [
        "{when}留一个钟头，专门收尾，把开着口的都合上。",
        "{when}keep one hour for endings only, and close whatever's still open.",
      ],
      [
        "你写的日期、页码、单位，从来没让人回头来问。",
        "Dates, page numbers, units: nobody has ever had to come back and ask you.",
      ],
      [
        "{when}给做熟了的那件事掐个表，看看比头一回快了多少。",
        "{when}time yourself at something you know well, and remember how long the first one took.",
      ],
    ],
    careful: [
      [
        "小事做得太好，小事就都来找你；挑一件，做到够用为止。",
        "Do small things too well and they all find you; let one of them be merely fine.",
      ],
      [
        "{when}老办法不灵了，先别怪自己，去看看是哪一步换了人。",
        "{when}the old way stops working; before you blame yourself, see which step has someone new in it.",
      ],
      [
        "杂事多得抬不起头的时候，把最要紧的一件写在手背上。",
        "In a week of errands, write the one that matters on the back of your hand.",
      ],
      [
        "怎么核都对不上，就去看第一行，多半是抄的时候错的。",
        "When it doesn't add up, look at the first line; that's where it usually went wrong.",
      ],
      [
        "{when}你想等样样齐了再开始，可总是差一样；就差着那样开始吧。",
        "{when}you're waiting until everything's ready, and one thing never is; start without it.",
      ],
      [
        "{when}日程排得很美，活还站在日程外面。",
        "{when}the schedule's a beauty, and the work is still standing outside it.",
      ],
      [
        "{when}核对了四遍，第五遍是因为舍不得交。",
        "{when}you've checked it four times; the fifth is because you hate to let it go.",
      ],
      [
        "{when}有一步你天天做，想想不做它会怎样。",
        "{when}take one step that you do every day, and ask what would happen if you didn't.",
      ],
      [
        "{when}你把桌子收拾得太干净，连要做的事也收起来了。",
        "{when}you've tidied so well that the work's been put away, too; get one thing back out.",
      ],
      [
        "别人改了你一个字，你又改了回去；想想那个字值几分钟。",
        "They changed one word and you changed it back; ask yourself how many minutes that word is worth.",
      ],
      [
        "{when}文件名写到了“最终版七”，挑一个，把别的删掉。",
        '{when}there\'s a file called "final 7"; choose one, and delete the rest.',
      ],
      [
        "按部就班走到一半，抬头看看，要去的地方搬了没有。",
        "Halfway through the plan, look up and make sure the place you're headed hasn't moved.",
      ],
    ],
  },
  偏官: {
    bright: [
      [
        "{when}从最急的那件做起，越是赶，你越分得清先做哪样。",
        "{when}begin with whatever's due first; you're at your clearest then.",
      ],
      [
        "{when}看见烂摊子，别跟着退那半步，你收拾得来。",
        "{when}when everyone takes half a step back from a mess, stay where you are; you can handle it.",
      ],
      [
        "{when}把一直不想打的那通电话打了，多半只要几分钟。",
        "{when}make the call you've been dreading; it usually takes a few minutes.",
      ],
      [
        "{when}有人说一件事办不成，就问问他，是哪一步。",
        "{when}if somebody says it can't be done, ask which part.",
      ],
      [
        "最难的那一段放在清早，做完了，整天都是下坡路。",
        "Put the hardest part before breakfast, and the rest of the day runs downhill.",
      ],
      [
        "{when}把“不行”说得平静一点，对面反倒会认真听。",
        "{when}say no without raising your voice; that's what makes people listen.",
      ],
      [
        "{when}大家还在说“再等等”，你可以先去按电梯。",
        "{when}while everyone's saying \"let's wait,\" go and call the elevator.",
      ],
      [
        "{when}少带几页稿子，看看你站在那儿，能不能照样讲完。",
        "{when}leave the slides at home, and see if you can tell it standing there.",
      ],
      [
        "{when}有坏消息就先说，后面的会开得飞快。",
        "{when}start with the bad news, and the rest of the meeting will fly.",
      ],
      [
        "{when}把一件吓人的事拆开来，多半是七件不吓人的。",
        "{when}take the frightening thing apart; it's probably seven that aren't.",
      ],
      [
        "{when}先答应一个做得到的日子，再提前一天做完。",
        "{when}promise a date you can keep, and then beat it by a day.",
      ],
      [
        "{when}把站着开的会定成十分钟，到点就散。",
        "{when}hold the meeting standing up, for ten minutes, and leave when they're over.",
      ],
      [
        "场面越乱，你说话越短，大家反而都听清了。",
        "The messier it gets, the shorter your sentences, and everybody understands them.",
      ],
      [
        "{when}挑一件怕了很久的事，只做头五分钟。",
        "{when}pick something you've been dreading, and do just the first five minutes.",
      ],
      [
        "{when}把目标写得大一点，把头一步写得小一点。",
        "{when}write the goal a little larger, and the first step a little smaller.",
      ],
      [
        "{when}去跟那个最难讲话的人谈，带上两杯喝的。",
        "{when}go talk to the difficult one, and bring two coffees.",
      ],
      [
        "闹钟、雨、堵车都跟你作对，你还是头一个到。",
        "The alarm, the rain and the traffic are all against you, and you're still the first one in.",
      ],
      [
        "{when}把做不完的划掉三行，剩下的，一口气做完。",
        "{when}strike three lines from the list, and finish the rest in one go.",
      ],
    ],
    careful: [
      [
        "{when}件件都写着“急”，问一句哪件是真的，往往只有一件。",
        "{when}it all arrives marked urgent; ask, and usually one thing is.",
      ],
      [
        "做梦都在填表的话，睡前写张条子，让它留在桌上过夜。",
        "If you start dreaming in spreadsheets, leave them a note on the desk at night and go to bed.",
      ],
      [
        "急着证明自己的时候，容易把别人的期限也揣进兜里。",
        "In a hurry to prove yourself, you may pick up somebody else's deadline.",
      ],
      [
        "被挑了毛病，先拿走有用的那一条，剩下的还给他。",
        "When the criticism comes, keep the one useful line and hand the rest back.",
      ],
      [
        "{when}不好开的会，带上那个爱笑的同事一起去。",
        "{when}bring the colleague who laughs easily to the meeting that won't be easy.",
      ],
      [
        "{when}你把自己赶得太紧，连歇着都定了闹钟。",
        "{when}you're driving yourself so hard that even the break has an alarm.",
      ],
      [
        "{when}有人嗓门大，那不等于有理；椅子往后挪一挪，再听。",
        "{when}somebody's loud, which isn't the same as right; move your chair back a little, and listen.",
      ],
      [
        "{when}一天只许一件事叫“急”，别的排队。",
        "{when}allow one thing a day to be urgent; the others can stand in line.",
      ],
      [
        "{when}四面八方都在喊你，先把电话扣过去，做完手上这一行。",
        "{when}they're calling you from all sides; turn the phone over and finish the line you're on.",
      ],
      [
        "你把难的都留给自己，容易的分给别人，换一件试试。",
        "You keep the hard parts and give away the easy ones; trade one, for a change.",
      ],
      [
        "{when}走得太快，回头看看，跟着你的人在哪个路口。",
        "{when}you're going fast; look back and see at which corner you lost the others.",
      ],
      [
        "有人话里带刺，刺是他的，话里那点事才是你的。",
        "If a remark has thorns on it, the thorns are theirs; only the point of it is yours.",
      ],
    ],
  },
  正官: {
    bright: [
      [
        "{when}留意一下，谁会一句话不多说，就把钥匙交给你。",
        "{when}notice who'd hand you their keys without a speech; that's what trust looks like.",
      ],
      [
        "谁也没宣布过，可是遇到问题的人，都先来找你了。",
        "Nobody announced it, but the questions have started coming to you first.",
      ],
      [
        "规矩一讲清楚，你整个人都松快了，活也做得漂亮。",
        "Once the rules are clear you relax, and it shows in the work.",
      ],
      [
        "{when}你每次准点坐下，坐着坐着，别人也准点了。",
        "{when}you sit down on the hour, and after a while everybody does.",
      ],
      [
        "说好周三给的东西，周二已经放在了那张桌上，边角对齐。",
        "Promised for Wednesday, it's on their desk by Tuesday, squared to the edge.",
      ],
      [
        "一张要签很多名字的单子，在你手里走得最快。",
        "A form that needs six signatures moves fastest when you're carrying it.",
      ],
      [
        "{when}两边要是争起来，把当初写下的那行字念一遍，多半就够了。",
        "{when}if two sides argue, read out the line that everyone once agreed on.",
      ],
      [
        "{when}你扣子扣得齐整，话也说得齐整，事情都很听话。",
        "{when}your buttons are done up and so are your sentences, and things do as they're told.",
      ],
      [
        "{when}人家把整件事交给你，你就替他留个备份。",
        "{when}if people trust you with the whole thing, keep a copy on their behalf.",
      ],
      [
        "{when}替后来的人写张说明，贴在机器旁边。",
        "{when}write a note for whoever comes next, and tape it to the machine.",
      ],
      [
        "{when}散会前用一句话说清楚，谁、做什么、到哪天。",
        "{when}end the meeting with one sentence: who does what by when.",
      ],
      [
        "{when}去谢谢那个总把事情办妥、从没人提起的人。",
        "{when}thank the person who always gets it done and never gets mentioned.",
      ],
      [
        "你答应得慢，所以你一点头，大家就去准备了。",
        "You're slow to say yes, and so when you nod, people start getting ready.",
      ],
      [
        "{when}把门牌、名单、钥匙都核一遍，往后谁来都找得到路。",
        "{when}check the names on the doors and the list, and whoever comes next will find their way.",
      ],
      [
        "{when}在门上贴张纸，写明几点可以敲，几点别敲。",
        "{when}put a note on the door that says when to knock.",
      ],
      [
        "{when}该谁签、该谁看，画成一张图，贴在墙上。",
        "{when}draw who signs and who only reads, and hang it on the wall.",
      ],
      [
        "你开场从不迟到，收场也从不拖，大家都爱来你的会。",
        "Your meetings begin on time and end on time, and people actually come.",
      ],
      [
        "{when}把去年定的那几条再念一遍，还有用的，描粗一点。",
        "{when}read last year's rules again, and underline the ones that still help.",
      ],
    ],
    careful: [
      [
        "{when}一步一步都照着做，做到中间问一句：这一步，现在还有人要吗？",
        "{when}you'll follow every step; somewhere around the fourth, ask whether anyone still needs it.",
      ],
      [
        "{when}上头随口一句话，你琢磨了一晚上；一问，人家早忘了。",
        "{when}one remark from above keeps you up half the night; ask in the morning, and they've forgotten it.",
      ],
      ["怕出错，每封信都在你手里多住了一天。", "Afraid of a slip, you keep every letter a day too long."],
      [
        "头衔和活儿对不上的时候，先把活儿写清楚。",
        "When the title and the job don't match, write down the job.",
      ],
      [
        "别人的规矩，不用你替他守，提醒一次就够了。",
        "You aren't the keeper of everyone's rules; one reminder will do.",
      ],
      [
        "{when}别为一个签名操三天的心，先看看笔有没有水。",
        "{when}don't worry about a signature for three days; just see that the pen works.",
      ],
      [
        "{when}人人都当你记得，你也当自己记得；写下来。",
        "{when}everyone assumes you'll remember, and so do you; write it down.",
      ],
      [
        "{when}规矩和人顶上了，先去问问人。",
        "{when}if the rule and the person don't agree, ask the person first.",
      ],
      [
        "{when}你在等一个正式的通知，人家以为上回那句话就算通知了。",
        "{when}you're waiting to be told officially, and they think they've told you; ask.",
      ],
      [
        "一封三行的信，你写了称呼、缘由和附件；把中间那行发出去。",
        "It's a three-line note, and you've given it a heading and an appendix; send the middle line.",
      ],
      [
        "{when}轮到你拍板了，看看周围，真的没有别人，就是你。",
        "{when}somebody has to decide; look around, and yes, it's you.",
      ],
      [
        "挑不出错的那一份，也可能没人记得；留一处像你的地方。",
        "A thing without a single mistake may also be one nobody remembers; leave in something that's like you.",
      ],
    ],
  },
  偏印: {
    bright: [
      [
        "{when}去没人在意的角落里看看，钥匙常常掉在那种地方。",
        "{when}look in the corner nobody cares about; that's where keys tend to be.",
      ],
      ["门一关，两个钟头过得像二十分钟。", "With the door closed, two hours feel like twenty minutes."],
      [
        "{when}把你那点冷门的学问讲出来，也许正有人要用。",
        "{when}mention that odd thing you know about; somebody may need just that.",
      ],
      [
        "{when}大家都往左拐，你站着想了想，看见了第三条路。",
        "{when}everyone turns left; you stand there a moment and see a third road.",
      ],
      [
        "{when}哪一页让你皱了眉，就说出来，你多半没看错。",
        "{when}if a page makes you frown, say so; you're usually right about it.",
      ],
      [
        "半夜冒出来的主意，早饭时看着还成立，这个是真的。",
        "A thought from the middle of the night still makes sense at breakfast: that one's real.",
      ],
      [
        "{when}你要找的那一段，去没人借的书里翻翻。",
        "{when}if you're missing something, look in the books that nobody checks out.",
      ],
      [
        "{when}画张图，谁也看不懂没关系，你自己看得出下一步就行。",
        "{when}draw a diagram; it doesn't matter if nobody else can read it, as long as it tells you the next step.",
      ],
      [
        "{when}散了会，一个人多坐一会儿，答案爱等人走了再来。",
        "{when}stay in your chair for a while after the meeting; answers like to come when everyone has left.",
      ],
      [
        "{when}换个问法试试，有的锁自己就开了。",
        "{when}put the question another way; some locks open by themselves.",
      ],
      [
        "{when}翻翻十年前的人怎么解这道题，有些笨办法很聪明。",
        "{when}look up how people did this before there was an app for it; some of the slow ways are clever.",
      ],
      [
        "{when}把一个问题带去散步，别带纸，看它回来时变成什么样。",
        "{when}take a problem for a walk without a notebook, and see what it looks like when you're home.",
      ],
      [
        "你不爱插话，可是散会以后，总有人来问你怎么看。",
        "You don't say much in meetings, and afterward somebody always comes to ask what you think.",
      ],
      [
        "{when}把两份对不上的说法并排放着，缝里常有东西。",
        "{when}lay two stories that don't match side by side, and look into the gap.",
      ],
      [
        "{when}把搁了很久的那份草稿翻到第三页，那里有句好的。",
        "{when}open the draft you gave up on, and look around page three; there's something good in there.",
      ],
      [
        "{when}去问一个干了三十年的人，他靠什么听出毛病。",
        "{when}ask someone who's done it for thirty years how they can tell when something's off.",
      ],
      [
        "你记笔记的本子，别人借去也看不懂，你一翻就到。",
        "Nobody else can read your notebook, and you never need more than two seconds to find the page.",
      ],
      ["{when}先想想它为什么会坏，再想怎么修。", "{when}find out why it broke, and fix it after that."],
    ],
    careful: [
      [
        "{when}你在使劲想，别人只看见你没动；说一声想到哪儿了。",
        "{when}you're thinking hard, and all they can see is somebody not moving; say where you are.",
      ],
      [
        "查到第十个网页，早已不是开头那个问题了。",
        "Ten tabs in, you're no longer on the question you started with.",
      ],
      [
        "{when}闷头做了很久的东西，拿给外行看一眼，他会问到点子上。",
        "{when}show the thing you've been brooding over to someone who knows nothing about it.",
      ],
      [
        "你猜对方不高兴，他只是没吃早饭。",
        "You think they're displeased; they may just have skipped breakfast.",
      ],
      [
        "不想见人的那几天，一封写清楚的信，抵得上一个会。",
        "On the days you can't face a meeting, a clear letter does the same job.",
      ],
      [
        "{when}前面那个坑，只有你看见；别光绕过去，插面小旗。",
        "{when}you see a hole nobody else has noticed; don't just walk around it, put up a flag.",
      ],
      [
        "{when}要想的太多，就从最没意思的那件做起，手一动，脑子会让路。",
        "{when}there's too much to think about; start with the dullest piece, and your head makes room.",
      ],
      [
        "{when}想了三天的事，说给一个人听，说得不全也行。",
        "{when}tell somebody what you've been thinking about for three days, finished or not.",
      ],
      [
        "{when}你懂得太细，讲得太省，人家只听见中间一截；从头讲一遍。",
        "{when}you know it so well that you leave out the beginning; go back and put it in.",
      ],
      [
        "准备了三种退路，正路还没走过；先走两步。",
        "You've planned three ways out and haven't tried the way in; take two steps.",
      ],
      [
        "{when}戴着耳机太久，有人在旁边站了一会儿又走了。",
        "{when}you've had your headphones on so long that someone came, waited, and left; go find out what it was.",
      ],
      [
        "别人一句“随便做做”，你当成了一道谜，它真的是随便。",
        'They said "whatever works," and you took it for a riddle; it isn\'t one.',
      ],
    ],
  },
  正印: {
    bright: [
      [
        "{when}去问问比你早来几年的人，一句话能省一段弯路。",
        "{when}ask somebody who's been there longer; one sentence can save you a detour.",
      ],
      [
        "{when}把那本说明书再读一遍，第二遍好懂得多。",
        "{when}read the manual again; the second time, it usually speaks English.",
      ],
      [
        "{when}手把手教了新来的人一遍，你自己也理顺了一遍。",
        "{when}explain your work to the new person, and you'll finally see how it hangs together.",
      ],
      [
        "{when}谁几年前帮过你一件小事，当面讲给他听，他多半忘了。",
        "{when}remind someone of a small thing they did for you years ago; they've probably forgotten.",
      ],
      ["学点跟眼下毫不相干的，它很快就会相干。", "Learn something useless; it won't stay useless for long."],
      ["{when}说话慢半拍试试，听的人会多一圈。", "{when}talk a little slower, and more people will listen."],
      [
        "{when}借前辈的旧笔记看看，最值钱的是边上的小字。",
        "{when}ask to see somebody's old notes; the best part is in the margins.",
      ],
      [
        "{when}别抢着答，多等三秒，会有个更好的。",
        "{when}don't answer right away; wait three seconds, and see if there's a better one.",
      ],
      [
        "{when}坐到头一排去，铅笔削好，像开学那天。",
        "{when}sit in the front row with a sharpened pencil, as on the first day of school.",
      ],
      [
        "{when}有人夸你，别急着摆手，留到回家的路上再听一遍。",
        '{when}if someone says "well done," don\'t wave it away; replay it on the way home.',
      ],
      [
        "{when}把学会的一样新东西，当天就讲给人听，讲完才算你的。",
        "{when}explain something new to somebody the day you learn it; then it's yours.",
      ],
      [
        "{when}给自己配一支好写的笔，难写的东西，交给它。",
        "{when}get a pen you like, and give it the hard things to write.",
      ],
      [
        "有人慌慌张张来找你，坐了一会儿，走的时候不慌了。",
        "People come to you in a flap, sit for a while, and leave without it.",
      ],
      ["{when}整理一份你当初希望有人给你的说明。", "{when}write the guide you wish somebody had given you."],
      [
        "{when}挑一个你佩服的人，照他的法子做一天。",
        "{when}choose someone you admire, and work the way they do for a day.",
      ],
      [
        "{when}给新来的人留个靠窗的位子，再告诉他水在哪儿。",
        "{when}give the new one the seat by the window, and show them where the cups are.",
      ],
      [
        "旁边有你坐着，别人出错的时候，手也不那么抖。",
        "People's hands shake less when you're sitting next to them.",
      ],
      [
        "{when}把最难的那个词查清楚，写在手边，用上三回。",
        "{when}look up the word everybody uses and nobody explains, and use it three times.",
      ],
    ],
    careful: [
      [
        "{when}你在等人点头，那个人在等你动。",
        "{when}you're waiting for a nod from somebody who's waiting for you to move.",
      ],
      [
        "{when}六本书里夹着书签，没有一张走到第二章。",
        "{when}there are bookmarks in six books, and none has reached chapter two.",
      ],
      [
        "每个人的那份你都照顾到了，自己的那份，留到了下班以后。",
        "You look after everybody's part and do your own after hours.",
      ],
      [
        "老办法像件旧毛衣，暖和，就是肩膀那里有点紧了。",
        "The old method is a favorite sweater: warm, and a little tight in the shoulders.",
      ],
      [
        "{when}事情都替你安排好了，谢过以后，也讲讲你想怎么做。",
        "{when}it's all been arranged for you; say thank you, and then say what you'd like.",
      ],
      [
        "{when}你备的材料够搬一次家，要讲的只有十分钟。",
        "{when}you've packed enough material to move house, and it's a ten-minute talk.",
      ],
      [
        "{when}有人替你说了话，很好；下一句你自己说。",
        "{when}somebody speaks up for you, which is nice; say the next sentence yourself.",
      ],
      [
        "{when}资料看到八成就动手，剩下的边做边补。",
        "{when}begin when you've read most of it; the rest you can look up on the way.",
      ],
      [
        "{when}课报了三门，先上完一门，证书又不会跑。",
        "{when}you've signed up for three courses; finish one, and the others will wait.",
      ],
      [
        "你等别人讲完，讲完就散会了；下回坐到前头去。",
        "You let everyone finish, and then the meeting's over; next time, sit up front.",
      ],
      [
        "{when}又去请教了一位，答案和前两位一样，可以动手了。",
        "{when}you've asked a third person and gotten the same answer; that'll do, begin.",
      ],
      [
        "替人把错改了，他下回还错在那儿；指给他看一次。",
        "Fix it for them, and it'll be wrong again next time; show them once.",
      ],
    ],
  },
};
