/*
 * Holds the sentences about the angle between two stars, by theme and then by kind of angle. Each
 * theme keeps to one couple: Sun and Moon for personality, Moon and Venus for emotion, Mercury and
 * Mars for expression, Saturn and Jupiter for life_task. The lines of one list are alternatives,
 * four for the first two themes and five for the others, so a choice among them has to go by the
 * length of the list. Both languages write the degree sign or 度 themselves, and `{angle}`
 * therefore takes a bare number.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "./resonance";

/**
 * The kind chooses the picture and the number is filled in separately, so both must describe the
 * same two stars. Lines under “together” say “only {angle}°” and one under “opposite” speaks of
 * half the way around: 170 would make nonsense of the first, and 5 of the second. The records
 * below are keyed by this type, so a new kind needs a list in each theme before the table
 * compiles, and every line in it should make sense for any angle of that kind.
 */
export type Angle = "together" | "near" | "square" | "easy" | "opposite";

/** How two stars of each theme stand to each other, `{angle}` degrees apart. */
export const angleLines: Record<Theme, Record<Angle, readonly Pair[]>> = {
  personality: {
    together: [
      [
        "太阳和月亮只隔{angle}度，挨着坐，你想要的和你需要的，常常是同一样东西，决定做得快，后悔也少。",
        "Your Sun and Moon are only {angle}° apart, side by side, so what you want and what you need tend to be the same thing.",
      ],
      [
        "太阳和月亮相距{angle}度，像两只手插在一个口袋里，你心里怎么想，脸上就怎么写。",
        "With {angle}° between them, your Sun and Moon are like two hands in one pocket, and what you feel is written on your face.",
      ],
      [
        "月亮离太阳只有{angle}度，你挑礼物挑得准，因为你自己也想要。",
        "The Moon is only {angle}° from your Sun, and you choose good presents, because you'd like them yourself.",
      ],
      [
        "从太阳到月亮才{angle}度，一步就到，你说走就走的时候，心已经先到了。",
        "It's {angle}° from Sun to Moon, a single step, and when you decide to go, your heart's already there.",
      ],
    ],
    near: [
      [
        "太阳和月亮隔着{angle}度，像同一层楼的邻居，借个酱油就能把心事聊开。",
        "Your Sun and Moon live {angle}° apart, like neighbors on one floor, and a borrowed cup of sugar turns into a good talk.",
      ],
      [
        "太阳和月亮相距{angle}度，走两步就到，你白天的主意和晚上的心情，隔一会儿就会碰个头。",
        "At {angle}°, your Sun and Moon are a short walk apart, and the plans of the day and the moods of the night check in with each other.",
      ],
      [
        "月亮在{angle}度外慢慢跟着太阳，你早上定的事，到中午会多一点人情味。",
        "Your Moon follows the Sun at {angle}°, and what you decide in the morning is a little kinder by noon.",
      ],
      [
        "从太阳到月亮是{angle}度，够近，你自己跟自己商量，不用提高嗓门。",
        "It's {angle}° from Sun to Moon, near enough to talk to yourself without raising your voice.",
      ],
    ],
    square: [
      [
        "太阳和月亮隔着{angle}度，正好是个墙角，你白天答应的事，晚上会重新想一遍，所以大事最好隔一夜。",
        "There are {angle}° between your Sun and Moon, a sharp corner, so what you agree to by day you think over at night, and big things should wait until morning.",
      ],
      [
        "太阳和月亮相距{angle}度，一个往前，一个往旁边，你走起路来有点拐弯，看见的店也比别人多。",
        "Your Sun goes straight and your Moon, {angle}° away, goes sideways, so you walk in zigzags and notice more shops than other people.",
      ],
      [
        "月亮从{angle}度外侧着看太阳，给你拍十张照片，你喜欢的是没站好的那张。",
        "Your Moon looks at the Sun sideways, from {angle}° away, and of ten photos of you, you like the one where you weren't ready.",
      ],
      [
        "从太阳到月亮要转{angle}度的弯，该歇的时候你闲不住，忙起来又想歇，先躺十分钟再说。",
        "There's a turn of {angle}° between Sun and Moon: when you rest, you want to be up, and when you're up, you want to rest, so start with ten minutes on the couch.",
      ],
    ],
    easy: [
      [
        "太阳和月亮隔着{angle}度，像两把调好音的琴，你不用使劲，里外就合上了，难得的是记得去练。",
        "At {angle}°, your Sun and Moon are two instruments in tune, and since it comes so easily, you have to remember to practice.",
      ],
      [
        "太阳和月亮相距{angle}度，互相看得见，又碰不着，你一个人待着不闷，人多时也不慌。",
        "Your Sun and Moon, {angle}° apart, can see each other and never collide, so you aren't bored alone or lost in a crowd.",
      ],
      [
        "月亮在{angle}度外给太阳伴奏，你心情好的时候，走路是有节拍的。",
        "Your Moon accompanies the Sun from {angle}° away, and in a good mood, you walk in rhythm.",
      ],
      [
        "从太阳到月亮是{angle}度的顺风路，别人问你怎么做到的，你一时答不上来，值得想一想。",
        "It's a smooth {angle}° from Sun to Moon, and when people ask how you do it, you don't know, though it's worth finding out.",
      ],
    ],
    opposite: [
      [
        "太阳和月亮隔着{angle}度，面对面，你是在别人眼睛里认识自己的，所以挑朋友，就是挑镜子。",
        "Your Sun and Moon face each other across {angle}°, so you get to know yourself in other people's eyes, and choosing friends means choosing mirrors.",
      ],
      [
        "太阳和月亮相距{angle}度，一个坐桌子这头，一个坐那头，你做决定像开会，好在每次都有人记录。",
        "With {angle}° between them, your Sun and Moon sit at the two ends of a table, and every decision is a meeting, luckily with good minutes.",
      ],
      [
        "月亮在{angle}度外照着太阳的背面，你在外面越能干，回家越想有人替你倒杯水。",
        "From {angle}° away, your Moon sees the back of the Sun, and the more capable you are out there, the more you'd like somebody at home to bring you a glass of water.",
      ],
      [
        "从太阳到月亮是{angle}度，一头是白天，一头是夜里，你半夜想通的事，早上要重新认识一遍。",
        "It's {angle}° from Sun to Moon, from broad day to deep night, and what you understood at midnight has to be introduced to you again at breakfast.",
      ],
    ],
  },
  emotion: {
    together: [
      [
        "月亮和金星只隔{angle}度，心软的时候正好也手巧，你难过了会做点好看的，或者好吃的。",
        "Your Moon and Venus are {angle}° apart, so when your heart is soft, your hands are clever, and sadness turns into something pretty or something good to eat.",
      ],
      [
        "月亮和金星相距{angle}度，几乎叠在一起，你喜欢谁，就想照顾谁，分不大清先后。",
        "At {angle}°, your Moon and Venus nearly overlap, and you can't quite tell liking people from looking after them.",
      ],
      [
        "金星离月亮只有{angle}度，你心里一暖，手上就想送点什么。",
        "Venus is only {angle}° from your Moon, and as soon as your heart warms up, you want to give something away.",
      ],
      [
        "从月亮到金星才{angle}度，你家里最舒服的地方，也是最好看的地方。",
        "It's {angle}° from Moon to Venus, and the coziest spot in your home is also the prettiest.",
      ],
    ],
    near: [
      [
        "月亮和金星隔着{angle}度，像厨房和饭厅，感情从一边端到另一边，还是热的。",
        "There are {angle}° between your Moon and Venus, like kitchen and dining room, and whatever you feel gets served while it's hot.",
      ],
      [
        "月亮和金星相距{angle}度，喊一声就听得见，你想念人的时候，多半会顺手买点他爱吃的。",
        "At {angle}°, your Venus can hear your Moon call, and when you miss somebody, you come home with their favorite snack.",
      ],
      [
        "金星在月亮{angle}度外等着，有人来安慰你，最好记得带点甜的。",
        "Venus waits {angle}° from your Moon, so people who come to comfort you should bring dessert.",
      ],
      [
        "从月亮到金星是{angle}度，一段散步的路，你的心里话，并排走着最说得出来。",
        "It's {angle}° from Moon to Venus, about the length of a walk, and that's how you best say what's in your heart, side by side.",
      ],
    ],
    square: [
      [
        "月亮和金星隔着{angle}度，你需要的和你喜欢的，有时不在同一家店，多走一趟，别将就。",
        "Your Moon and Venus are {angle}° apart, and what you need and what you like are sometimes sold in different stores, so make the second trip.",
      ],
      [
        "月亮和金星相距{angle}度，拐了个弯，你会对不该客气的人客气，回家再补一句真话。",
        "With a corner of {angle}° between your Moon and Venus, you're polite to people who don't need it and deliver the truth when you get home.",
      ],
      [
        "金星在{angle}度外挑花瓶，月亮只想泡个热水脚，你给自己买的礼物，常常成了摆设。",
        "Venus is {angle}° away, choosing a vase, while your Moon just wants a hot bath, so the presents you buy yourself tend to be for looking at.",
      ],
      [
        "从月亮到金星要拐{angle}度的弯，你嘴上说喜欢惊喜，心里想先知道是几点。",
        "There's a bend of {angle}° between Moon and Venus: you say that you like surprises, and would like to know at what time.",
      ],
    ],
    easy: [
      [
        "月亮和金星隔着{angle}度，搭得顺，屋子被你待久了，会自己变得舒服一点。",
        "At {angle}°, your Moon and Venus get along, and any room you spend time in gets a little cozier by itself.",
      ],
      [
        "月亮和金星相距{angle}度，像拍子和调子，你安慰人不用想词，坐在旁边就行。",
        "Your Moon and Venus, {angle}° apart, are like beat and tune, and when you comfort people, you needn't look for words.",
      ],
      [
        "金星在{angle}度外替月亮点了灯，你请人来家里，客人总坐到很晚。",
        "Venus lights a lamp for your Moon from {angle}° away, and when you have people over, they stay late.",
      ],
      [
        "从月亮到金星是{angle}度的顺水路，你跟人和好，一句话、一碗面就够。",
        "It's an easy {angle}° from Moon to Venus, and for making up, one sentence and a bowl of noodles will do.",
      ],
    ],
    opposite: [
      [
        "月亮和金星隔着{angle}度，一个想在家，一个想出门，折中的办法是请人来家里。",
        "Across {angle}°, your Moon wants to stay in and your Venus wants to go out, and the solution is to have people over.",
      ],
      [
        "月亮和金星相距{angle}度，隔着桌子对看，你爱的人常常和你很不一样，你爱的也正是这个。",
        "Your Moon and Venus look at each other across {angle}°, and the people you love tend to be nothing like you, which is what you love about them.",
      ],
      [
        "金星出门跳舞，月亮在{angle}度外留着门，你玩得再开心，也会看一眼几点了。",
        "Venus is out dancing and your Moon, {angle}° away, is waiting up, so however much fun you have, you look at the clock once.",
      ],
      [
        "从月亮到金星是{angle}度，中间一条河，喜欢你的人在那头搭桥，你也可以从这头搭起。",
        "It's {angle}° from Moon to Venus, with a river in between, and whoever likes you is building a bridge, which you could begin from your side.",
      ],
    ],
  },
  expression: {
    together: [
      [
        "水星和火星只隔{angle}度，话和动作一起出门，你刚说完“要不要”，票已经买了。",
        "Your Mercury and Mars are only {angle}° apart, so word and deed leave the house together, and by the time you've asked, you have the tickets.",
      ],
      [
        "水星和火星相距{angle}度，挨得太近，你打字有声音，隔壁都听得出你在说正事。",
        "With {angle}° between Mercury and Mars, you type so that people next door can tell it's important.",
      ],
      [
        "从水星到火星才{angle}度，你一激动，手比嘴先比划出来。",
        "It's only {angle}° from Mercury to Mars, and when you're excited, your hands start telling it first.",
      ],
      [
        "火星就在水星旁边，{angle}度，你答应帮忙的那声“好”，是站着说的。",
        "Mars is {angle}° from Mercury, next door, and by the time you've said, “Sure, I'll help,” you're on your feet.",
      ],
      [
        "水星挨着火星，{angle}度，你急起来说半句、做半句，要别人自己拼。",
        "Mercury and Mars are neighbors at {angle}°, so in a hurry, you say half of it and do the other half, and people have to put it together.",
      ],
    ],
    near: [
      [
        "水星和火星隔着{angle}度，一个起草，一个送信，你说要办的事，当天就有下文。",
        "At {angle}°, Mercury drafts the letter and Mars delivers it, and what you announce gets its next step the same day.",
      ],
      [
        "水星和火星相距{angle}度，配合过很多回了，你讲道理讲到最后，总会卷起袖子做给人看。",
        "Your Mercury and Mars, {angle}° apart, have worked together often, and your arguments end with rolled-up sleeves and a demonstration.",
      ],
      [
        "从水星到火星是{angle}度，你生气时先写下来，写完火小了，信也写得不错。",
        "It's {angle}° from Mercury to Mars, so when you're angry, you write it down, and the fire gets smaller and the letter better.",
      ],
      [
        "火星在{angle}度外接应水星，你说一声“这个电话我来打”，大家都松口气。",
        "Mars backs up Mercury from {angle}° away, and when you say, “I'll make the call,” everyone relaxes.",
      ],
      [
        "水星和火星之间这{angle}度，刚好够你在发火之前，想出一句玩笑。",
        "The {angle}° between Mercury and Mars are just enough to think of a joke before you lose your temper.",
      ],
    ],
    square: [
      [
        "水星和火星隔着{angle}度，嘴和脾气在拐角撞上过几回，你现在会先在心里按一下暂停。",
        "Over {angle}°, your tongue and your temper have bumped into each other at the corner, and by now you press pause in time, mostly.",
      ],
      [
        "水星和火星相距{angle}度，一个要说清楚，一个要赶紧走，急的时候，你会把最后三个字吞掉。",
        "Mercury wants to explain and Mars, {angle}° away, wants to leave, so in a hurry you swallow the last few words.",
      ],
      [
        "从水星到火星是{angle}度的急转弯，赶着写的消息，放五分钟再发。",
        "It's {angle}° from Mercury to Mars, a sharp turn, so let a message written in a hurry sit for five minutes.",
      ],
      [
        "火星在{angle}度外推了水星一把，你最冲的那句话里，常有最真的那个词。",
        "Mars gives Mercury a shove from {angle}° away, and in your most heated sentence, there's often the truest word.",
      ],
      [
        "水星和火星隔着{angle}度互相打断，你一辩论就精神，所以睡前别辩。",
        "Mercury and Mars interrupt each other across {angle}°, and a debate wakes you up, so don't have one at bedtime.",
      ],
    ],
    easy: [
      [
        "水星和火星隔着{angle}度，你说话有劲，又不伤人，适合替一群人去谈。",
        "At {angle}°, Mercury and Mars give your words force without a sting, so a group does well to send you to negotiate.",
      ],
      [
        "水星和火星相距{angle}度，一推一送，你讲笑话的时机，掐得刚刚好。",
        "Mercury and Mars toss it back and forth over {angle}°, and your timing with a joke is just right.",
      ],
      [
        "从水星到火星是{angle}度的顺路，你边走边想，主意跟得上脚步。",
        "It's an easy {angle}° from Mercury to Mars, and ideas come to you at walking speed.",
      ],
      [
        "火星在{angle}度外给水星打拍子，你教人做一件事，他当场就会了。",
        "Mars beats time for Mercury from {angle}° away, and when you show people how to do something, they can do it right there.",
      ],
      [
        "水星和火星隔着{angle}度也合拍，你说“走吧”的时候，大家正好也想走。",
        "Mercury and Mars keep time over {angle}°, and you say, “Let's go,” just when everyone feels like leaving.",
      ],
    ],
    opposite: [
      [
        "水星和火星隔着{angle}度，你能把对手的话说得比他自己还好，再一条条拆开。",
        "Across {angle}°, your Mercury and Mars can put your opponent's case better than he does, and then take it apart.",
      ],
      [
        "水星和火星相距{angle}度，你一边辩，一边已经有点同意对方，这不丢人，说出来，局面就松了。",
        "With {angle}° between Mercury and Mars, you begin to agree with the other side while you argue, and if you say so, everyone relaxes.",
      ],
      [
        "从水星到火星是{angle}度，隔着一整张桌子，你当裁判很公道，当队员会两边都帮。",
        "It's {angle}° from Mercury to Mars, the whole length of the table, which makes you a fair referee and a player who helps both teams.",
      ],
      [
        "火星在{angle}度外等水星把话说完，等得有点急，你讲到最后一句，总会加快。",
        "Mars waits {angle}° away for Mercury to finish, and not patiently, so your last sentence is always the fastest.",
      ],
      [
        "水星和火星隔着{angle}度喊话，你有把握的时候声音小，没把握的时候声音大。",
        "Mercury and Mars shout to each other across {angle}°, and you're quiet when you're sure and loud when you aren't.",
      ],
    ],
  },
  life_task: {
    together: [
      [
        "土星和木星只隔{angle}度，严师和好友坐在一张桌上，你做难的事，旁边总有块糖。",
        "Your Saturn and Jupiter are {angle}° apart, the strict teacher and the good friend at one table, so there's always a piece of candy next to the hard task.",
      ],
      [
        "土星和木星相距{angle}度，一个画线，一个推你过线，你的进步常常是被逗出来的。",
        "At {angle}°, Saturn draws the line and Jupiter nudges you over it, and you make progress because somebody made you laugh.",
      ],
      [
        "木星离土星只有{angle}度，你一边发愁，一边已经看见了好笑的地方。",
        "Jupiter is only {angle}° from Saturn, and while you worry, you already see the funny side.",
      ],
      [
        "从土星到木星才{angle}度，你学得最久的那样，也是你最爱拿给人看的。",
        "It's just {angle}° from Saturn to Jupiter, and what took you longest to learn is what you like to show people.",
      ],
      [
        "土星挨着木星，{angle}度，你定计划会多留一天，专门用来改计划。",
        "Saturn and Jupiter are neighbors at {angle}°, and your plans include a day for changing the plan.",
      ],
    ],
    near: [
      [
        "土星和木星隔着{angle}度，像课表和铃声，难的学一会儿，就该下课了，别忘了去操场。",
        "There are {angle}° between Saturn and Jupiter, like the timetable and the bell: after a while of hard work, recess is due.",
      ],
      [
        "土星和木星相距{angle}度，隔一条街，你累的时候，往热闹的那边走几步就行。",
        "Saturn and Jupiter live a street apart, at {angle}°, and when you're worn out, it's a few steps to the livelier side.",
      ],
      [
        "木星在土星{angle}度外亮着灯，难的一天过完，你总想得出一个可以去的地方。",
        "Jupiter keeps a light on {angle}° from Saturn, and after a hard day, you can always think of a place to go.",
      ],
      [
        "从土星到木星是{angle}度，走得到，你给自己定的规矩，都留了一扇小门。",
        "It's {angle}° from Saturn to Jupiter, a walkable distance, and every rule you make for yourself has a little door in it.",
      ],
      [
        "土星排日程，木星在{angle}度外留空白，你忙归忙，总有一个晚上是空的。",
        "Saturn fills in the calendar and Jupiter, {angle}° away, keeps a page free, so however busy you are, there's one open evening.",
      ],
    ],
    square: [
      [
        "土星和木星隔着{angle}度，一个说“再等等”，一个说“试试看”，你每年大概会为一件事，听它们吵一回。",
        "At {angle}°, Saturn says, “Wait,” and Jupiter says, “Try it,” and once a year or so, you get to listen to them argue.",
      ],
      [
        "土星和木星相距{angle}度，油门和限速牌摆在同一个路口，开慢一点过去，后面的路就宽了。",
        "Saturn's speed limit and Jupiter's open road meet at a corner of {angle}°, so go through it slowly, and it widens after that.",
      ],
      [
        "木星在{angle}度外招手，土星还在检查行李，你出发总晚一点，东西倒是齐的。",
        "Jupiter waves from {angle}° away while Saturn's still checking the bags, so you leave late and have everything with you.",
      ],
      [
        "从土星到木星要转{angle}度的弯，你刚放松就想起一件事，写下来，接着放松。",
        "From Saturn to Jupiter, there's a turn of {angle}°, and just as you relax, you remember something, so write it down and go on relaxing.",
      ],
      [
        "土星和木星中间隔着{angle}度，你夸自己小声，怪自己大声，可以换过来试试。",
        "With {angle}° between Saturn and Jupiter, you praise yourself in a whisper and blame yourself out loud, and might try it the other way around.",
      ],
    ],
    easy: [
      [
        "土星和木星隔着{angle}度，你的运气喜欢跟在准备后面，隔一两步，不会走丢。",
        "Across an easy {angle}°, your luck likes to follow your preparation, a step or two behind, and doesn't get lost.",
      ],
      [
        "土星和木星相距{angle}度，像砖和灰浆，你一点点垒起来的，过后看，都连成了一面墙。",
        "Saturn and Jupiter, {angle}° apart, are bricks and mortar, and what you put down piece by piece turns out to be a wall.",
      ],
      [
        "木星在{angle}度外给土星递水，你跑得不算快，可是跑得远。",
        "Jupiter hands Saturn a drink from {angle}° away, and you aren't the fastest runner, but you run far.",
      ],
      [
        "从土星到木星是{angle}度的缓坡，爬到一半回头看看风景，不算偷懒。",
        "From Saturn to Jupiter, it's a gentle slope of {angle}°, and stopping for the view doesn't count as laziness.",
      ],
      [
        "土星和木星隔着{angle}度，谈得来，所以你跟老人、跟小孩都坐得住。",
        "Saturn and Jupiter are on good terms over {angle}°, and you can sit and talk with old people and with small children.",
      ],
    ],
    opposite: [
      [
        "土星和木星隔着{angle}度，一个在山上，一个在海边，你的人生课要两头上，票根都留着。",
        "Saturn is up in the mountains and Jupiter, {angle}° away, at the beach, so your lessons take place in both, and it's worth keeping the tickets.",
      ],
      [
        "土星和木星相距{angle}度，你想得大，也怕得细，把大的写在墙上，细的写在手心里。",
        "With {angle}° between Saturn and Jupiter, you think big and worry small, so write the big things on the wall and the small ones on your palm.",
      ],
      [
        "土星在家看书，木星在{angle}度外请客，两头你都去露个面，哪头先走都行。",
        "Saturn is reading at home and Jupiter, {angle}° away, is having a party, and you can look in on both and leave either one early.",
      ],
      [
        "从土星到木星有{angle}度，要绕半圈，你有几年埋头做，有几年到处看，都算数。",
        "It's {angle}° from Saturn to Jupiter, half the way around, so some of your years are for work and some for looking around, and they all count.",
      ],
      [
        "土星和木星隔着{angle}度坐跷跷板，你太较真的那天，有朋友来敲门，就去开。",
        "Saturn and Jupiter are on a seesaw, {angle}° apart, so on a day when you're all work and somebody knocks, open the door.",
      ],
    ],
  },
};
