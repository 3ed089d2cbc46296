import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "./resonance";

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
    ],
  },
};
