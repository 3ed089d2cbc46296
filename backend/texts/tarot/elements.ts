/*
 * Holds ready-made advice, looked up first by a person's element and then by the family of cards,
 * with a single fallback for when the element is unknown. The lines treat Wands as fire, Cups as
 * water, Swords as metal and Pentacles as earth, and the advice follows from how that element
 * meets the person's own. Wands warm an Earth person but heat a Metal one, and Cups bring a Water
 * person more of the same, hence the warning about overflow. Majors have no element, so their
 * lines speak to the person's temperament. Within a cell the entries are interchangeable variants,
 * Chinese first and English second.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";
import type { Family } from "./interplay";

/** How a person of an element meets the family of cards that speaks loudest. */
export const elementLines: Record<ElementKey, Record<Family, readonly Pair[]>> = {
  wood: {
    wands: [
      [
        "你日主属木，权杖的火烧的正是你，热心可以，枝叶要给自己留一半。",
        "You are a Wood person, and the fire of Wands burns your wood: be generous, but keep half the branches for yourself.",
      ],
      [
        "木命的人见了权杖，容易把自己烧成光，热心到八分就停，剩下两分留着过冬。",
        "Wood people tend to burn themselves for light when Wands appear: stop at eight-tenths, and keep the rest for winter.",
      ],
    ],
    cups: [
      [
        "你日主属木，圣杯的水来得正好，让自己被照顾一回，根会扎得更深。",
        "You are a Wood person, and the water of Cups comes at the right time: let yourself be looked after, and your roots will go deeper.",
      ],
      [
        "木命的人喝得进圣杯的水，别急着说“我没事”，先把这杯喝完。",
        "Wood people thrive on the water of Cups: don't hurry to say “I'm fine,” and finish the cup first.",
      ],
    ],
    swords: [
      [
        "你日主属木，宝剑是修枝的金，听着疼的话里，挑有用的那句留下。",
        "You are a Wood person, and Swords are the Metal that prunes you: of the words that hurt, keep the useful one.",
      ],
      [
        "木命的人怕刀，宝剑却只想替你去掉枯枝，看看哪一枝早就不绿了。",
        "Wood people fear blades, but Swords only want the dead branches: see which one lost its green long ago.",
      ],
    ],
    pentacles: [
      [
        "你日主属木，星币是你扎根的土，先把脚下守好，再往高处长。",
        "You are a Wood person, and Pentacles are the soil you root in: hold your ground first, then grow upward.",
      ],
      [
        "木命的人要有土才站得稳，星币在场，就先办一件实在事。",
        "Wood people need soil to stand, so while Pentacles are on the table, settle one practical thing.",
      ],
    ],
    major: [
      [
        "你日主属木，遇事总想再长高一点，这一回先看看根够不够深。",
        "You are a Wood person and always want to grow a little taller: this time, see first how deep your roots go.",
      ],
      [
        "木命的人总朝着光长，大牌问的是，背光的那一面谁来照看。",
        "Wood people grow toward the light, and the major cards ask who looks after the side in the shade.",
      ],
    ],
  },
  fire: {
    wands: [
      [
        "你日主属火，权杖又添一把柴，热是够了，给这股热情定个钟点。",
        "You are a Fire person, and Wands add more wood: there is heat enough, so give your zeal fixed hours.",
      ],
      [
        "火命的人遇上权杖，一点就着，先数十下，再答应任何事。",
        "Fire people catch at once when Wands appear: count to ten before you agree to anything.",
      ],
    ],
    cups: [
      [
        "你日主属火，圣杯的水会让你慢下来，这不是泼冷水，是怕你烧干。",
        "You are a Fire person, and the water of Cups slows you down: it means no harm and only keeps you from burning out.",
      ],
      [
        "火命的人和圣杯同桌，水汽会蒙了眼，先说感受，再说结论。",
        "Fire people at a table with Cups get steam in their eyes: say what you feel first and what you conclude second.",
      ],
    ],
    swords: [
      [
        "你日主属火，宝剑的金要靠你来炼，道理说得热一点，别人才接得住。",
        "You are a Fire person, and the Metal of Swords needs your forge: say true things warmly, and people can hold them.",
      ],
      [
        "火命的人能把宝剑烧软，这一回用热心去劝，比用道理去赢更快。",
        "Fire people can soften Swords, and this time warmth persuades faster than arguments win.",
      ],
    ],
    pentacles: [
      [
        "你日主属火，火过之后要留下土，把一时的劲头变成一样看得见的东西。",
        "You are a Fire person, and fire should leave earth behind: turn the moment's energy into something that can be seen.",
      ],
      [
        "火命的人嫌星币慢，可火要有灶才煮得熟饭，先把灶砌好。",
        "Fire people find Pentacles slow, but a fire needs a stove to cook a meal, so build the stove first.",
      ],
    ],
    major: [
      [
        "你日主属火，来得快也去得快，大牌要的是长劲，把火调小一格。",
        "You are a Fire person, quick to flare and quick to fade, and the major cards want endurance: turn the flame down a notch.",
      ],
      [
        "火命的人照亮别人很容易，大牌请你把灯转过来，照一照自己。",
        "Fire people light the way for others with ease, and the major cards ask you to turn the lamp around.",
      ],
    ],
  },
  earth: {
    wands: [
      [
        "你日主属土，权杖的火正暖着你，别等万事俱备，趁热动一动。",
        "You are an Earth person, and the fire of Wands is warming you: don't wait for perfect conditions, and move while it lasts.",
      ],
      [
        "土命的人被权杖的火烘得正暖，答应过自己的那件事，可以开工了。",
        "Earth people are warmed by the fire of Wands, and what you once promised yourself can begin.",
      ],
    ],
    cups: [
      [
        "你日主属土，圣杯的水容易被你一口吞下，心里的话留一点在脸上，让人看得见。",
        "You are an Earth person and swallow the water of Cups at once: let a little of what you feel show on your face.",
      ],
      [
        "土命的人装得下很多杯水，也会积成水洼，今天放掉一点。",
        "Earth people hold many Cups, and the water collects in puddles, so let some of it go today.",
      ],
    ],
    swords: [
      [
        "你日主属土，厚道里也养得出金，该说不的时候，你有这个分量。",
        "You are an Earth person, and Metal grows in kind soil too: when it's time to say no, you have the weight for it.",
      ],
      [
        "土命的人心软，宝剑替你把话说直了，照着念一遍就行。",
        "Earth people are soft-hearted, and Swords have put it plainly for you: just read it out.",
      ],
    ],
    pentacles: [
      [
        "你日主属土，碰上星币是回到本行，稳是你的长处，只防太沉，挪不动。",
        "You are an Earth person, and Pentacles are your home ground: steadiness is your strength, as long as you can still be moved.",
      ],
      [
        "土命的人见了星币像回到家，坐稳以后，别忘了开一扇窗。",
        "Earth people feel at home among Pentacles, so once you are settled, remember to open a window.",
      ],
    ],
    major: [
      [
        "你日主属土，大家习惯靠着你，这一回先问问自己想往哪里去。",
        "You are an Earth person, and everybody is used to leaning on you: this time, ask first where you want to go.",
      ],
      [
        "土命的人不爱动，大牌却是来搬家具的，先挪一件轻的。",
        "Earth people don't like to be moved, but the major cards have come to shift the furniture: start with something light.",
      ],
    ],
  },
  metal: {
    wands: [
      [
        "你日主属金，权杖的火会烫着你，也会把你炼成器，别躲开那点热。",
        "You are a Metal person, and the fire of Wands can burn you or make a tool of you: don't back away from the heat.",
      ],
      [
        "金命的人靠近权杖会发烫，那是在成形，不是在受伤。",
        "Metal people grow hot near Wands, and what feels like a wound is a new shape.",
      ],
    ],
    cups: [
      [
        "你日主属金，你的关心常常变成建议，先递一杯水，再讲道理。",
        "You are a Metal person, and your care tends to come out as advice: hand over a cup of water before you explain.",
      ],
      [
        "金命的人遇上圣杯，把标准放低一格，人就走近了。",
        "Metal people among Cups need only lower their standards a notch, and others come closer.",
      ],
    ],
    swords: [
      [
        "你日主属金，又逢宝剑，看得准也说得重，留三分，别人才肯走近。",
        "You are a Metal person among Swords, exact in sight and sharp in speech: hold back a little, and people dare come closer.",
      ],
      [
        "金命的人手里再添宝剑，先收进鞘里，用得着的时候再抽。",
        "Metal people who are handed Swords do well to sheathe them first and draw them only when needed.",
      ],
    ],
    pentacles: [
      [
        "你日主属金，星币的土养着你，先把底子打厚，锋芒不用急着亮。",
        "You are a Metal person, and the earth of Pentacles feeds you: build up your base, and let the blade shine later.",
      ],
      [
        "金命的人有星币垫着，不必样样争先，慢工才出得了好刀。",
        "Metal people rest well on Pentacles and needn't be first in everything, since good blades take time.",
      ],
    ],
    major: [
      [
        "你日主属金，凡事要分个清楚，大牌说的事，有一半靠等，不靠判。",
        "You are a Metal person and like a clear verdict, but half of what the major cards speak of needs waiting and no judge.",
      ],
      [
        "金命的人喜欢对错分明，大牌多半是灰的，允许自己先不表态。",
        "Metal people like right and wrong apart, but the major cards are mostly gray: allow yourself to take no side yet.",
      ],
    ],
  },
  water: {
    wands: [
      [
        "你日主属水，遇上权杖这把火，容易先泼自己冷水，让念头多热一会儿。",
        "You are a Water person and quick to pour cold water on the fire of Wands: let the idea stay warm a little longer.",
      ],
      [
        "水命的人碰上权杖会冒热气，那是干劲，别把它当成慌张。",
        "Water people steam when they meet Wands, and that is eagerness, so don't take it for panic.",
      ],
    ],
    cups: [
      [
        "你日主属水，又逢圣杯，别人的情绪一来你就满了，先分清哪一杯是自己的。",
        "You are a Water person among Cups, and other people's feelings fill you at once: find out first which cup is yours.",
      ],
      [
        "水命的人在圣杯里最自在，也最容易忘了上岸，给自己定个钟点。",
        "Water people feel most at ease among Cups and forget to come ashore, so set yourself an hour.",
      ],
    ],
    swords: [
      [
        "你日主属水，宝剑的金给你添水，想得深是好事，想到第三遍就该动笔。",
        "You are a Water person, and the Metal of Swords adds to your depth: think, by all means, but the third time around pick up a pen.",
      ],
      [
        "水命的人借了宝剑的金，更清也更凉，看穿了别人，记得递条毛巾。",
        "Water people grow clearer and cooler with Swords: when you see through somebody, remember to hand them a towel.",
      ],
    ],
    pentacles: [
      [
        "你日主属水，星币的土是堤岸，有了边，你的力气才会往一处流。",
        "You are a Water person, and the earth of Pentacles is your bank: with an edge to follow, your strength flows one way.",
      ],
      [
        "水命的人嫌星币拦路，其实那是渠，顺着走，省力得多。",
        "Water people think Pentacles block the way, but they are a channel, and following it saves strength.",
      ],
    ],
    major: [
      [
        "你日主属水，绕得过很多石头，这一回有一块，要正面碰一碰。",
        "You are a Water person and find your way around most stones, but this time there is one to meet head-on.",
      ],
      [
        "水命的人擅长绕，大牌喜欢直着来，这次先把真话说在前面。",
        "Water people are good at detours, but the major cards like a straight line: say the honest thing first.",
      ],
    ],
  },
};

/**
 * Stands in for a line from elementLines when there is no birth date to derive an element from. It
 * has to be chosen before the lookup: indexing the table with an undefined element gives
 * undefined, and reading a family from that throws. It is one pair and not a list of variants, so
 * it needs no choice among entries, only a choice of language. The wording names no element and no
 * family, which lets it follow any draw; keep it that way when editing, and keep both languages
 * saying the same thing.
 */
export const unknownElement: Pair = [
  "还不知道你的生日，这里只按牌面说。填上以后，也能说到你自己的五行。",
  "Your birth date isn't known yet, so this follows the cards alone. With it, a reading can speak of your own element too.",
];
