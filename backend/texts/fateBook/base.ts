/*
 * Holds the fixed bilingual wording for a person's nature, by day stem, and for their energy, by
 * strength level. In each text, mark and picture the Chinese comes first and the English second,
 * and both halves have to say the same thing. The tables contain no logic: a caller takes one
 * entry from natures and one from an energy table, and the two are written to be read in that
 * order. Because the tables are typed as full Records, leaving out a stem or a level is a compile
 * error, and a lookup needs no fallback.
 */
import type { Counsel } from "#/backend/texts/advice";
import type { Pair } from "#/backend/texts/choose";
import type { StrengthLevel } from "#/contract/chart";
import type { Stem } from "#/lore/ganzhi";

// The first card has two halves: what one is like, and what it takes. Every pair of them must read well.

export const natures: Record<Stem, { text: Pair; mark: Pair; picture: Pair }> = {
  甲: {
    text: [
      "你认准了方向就往上走，很少回头；别人累了靠过来，你也站得住。",
      "You choose a direction and keep going up. When other people are tired, they lean on you, and you hold.",
    ],
    mark: ["靠得住", "Stands firm"],
    picture: [
      "一棵只往亮处长、不太会弯腰的大树",
      "a tall tree that grows straight toward the light and isn't good at bending",
    ],
  },
  乙: {
    text: [
      "你软，可不好推倒：谁挡了路，你就绕过去，最后还是到了原来想去的地方。",
      "You're gentle and hard to stop. When something's in the way you go around it, and you end up where you meant to go.",
    ],
    mark: ["会绕路", "Finds a way"],
    picture: ["一株会绕路、怕缺水的藤", "a vine that knows its way around walls and dries out easily"],
  },
  丙: {
    text: [
      "你一进门，屋里就热闹了：谁一个人坐着，你去跟谁说话，不把人逗笑不算完。",
      "When you walk in, the room gets warmer. You talk to whoever's sitting alone, and you don't stop until they laugh.",
    ],
    mark: ["一来就热闹", "Warms a room"],
    picture: [
      "一个照得到所有人、忘了给自己留点暖的太阳",
      "a sun that shines on everybody and forgets to keep some warmth for itself",
    ],
  },
  丁: {
    text: [
      "你的好，一次只照一个人：谁今天不痛快，你一眼看得出来；谁还没到家，你睡不踏实。",
      "You look after people one at a time. You notice who's had a bad day, and you can't settle down until everybody's home.",
    ],
    mark: ["会疼人", "Quietly kind"],
    picture: [
      "一盏夜里给人留着、怕风吹的灯",
      "a lamp that's left on for somebody at night and flickers in the wind",
    ],
  },
  戊: {
    text: [
      "你稳：别人一慌就往你这边看，你不用说什么，站在那儿就管用。",
      "You're steady. When others panic, they look over at you, and it helps that you just stand there.",
    ],
    mark: ["沉得住气", "Hard to rattle"],
    picture: [
      "一座给人认路、自己不爱动的山",
      "a mountain that people find their way by and that would rather not move",
    ],
  },
  己: {
    text: [
      "什么到了你手里都养得活：一只捡来的猫，一段快要散的交情，一个怕生的人。",
      "Whatever's left with you does well: a stray cat, a friendship that was nearly over, somebody too shy to talk. You give them time, and they come around.",
    ],
    mark: ["有耐心", "Endlessly patient"],
    picture: [
      "一块什么种子都肯收、难得歇一季的田",
      "a garden that takes in every seed and seldom gets a season off",
    ],
  },
  庚: {
    text: [
      "你干脆：对就是对，错就是错，今天能做的，不留到明天。",
      "You get straight to the point. Right is right, wrong is wrong, and what can be done today gets done today.",
    ],
    mark: ["说做就做", "Does it now"],
    picture: [
      "一块敲得响、不会拐弯的铁",
      "a piece of iron that rings when you strike it and doesn't do curves",
    ],
  },
  辛: {
    text: [
      "“差不多”三个字，在你这儿过不去：纽扣的颜色差一点，一句话重了半分，别人还没觉得，你已经在想怎么改。",
      "You can't live with “close enough.” One button is a slightly different white, one word came out too harsh, and you're fixing it before anybody else has noticed.",
    ],
    mark: ["不肯将就", "High standards"],
    picture: [
      "一件经得起细看、怕人随手乱放的首饰",
      "a piece of jewelry that you can look at closely and shouldn't leave lying around",
    ],
  },
  壬: {
    text: [
      "你闲不住：这边还没聊完，已经想去看看那边有什么。",
      "You're always on your way somewhere. You're still talking about this, and you already want to see what's over there.",
    ],
    mark: ["好奇心重", "Always curious"],
    picture: [
      "一条哪儿都想去看看、不爱停的江",
      "a river that wants to see everything and doesn't like to stop",
    ],
  },
  癸: {
    text: [
      "你话不多，什么都听进去了；过两天轻轻说一句，正好说到点子上。",
      "You say little and take in everything. Two days later you make one quiet remark, and it's exactly the point.",
    ],
    mark: ["听得进话", "Good listener"],
    picture: [
      "一场没有声音、却能下透的小雨",
      "a light rain that makes no noise and soaks the ground all the same",
    ],
  },
};

/**
 * Shared by the adult and the child table, so the same strength level works as a key in both. A
 * note has three parts, unlike the pairs beside it: Chinese, English, and then a tag such as
 * "rest", "keep" or "ask". The tag is not prose and isn't translated; it has to be one that
 * Counsel accepts, and it should be looked at again whenever the advice itself changes.
 */
type Energies = Record<StrengthLevel, { text: Pair; mark: Pair; note: Counsel }>;

/**
 * The English texts lean on the sentence before them. After the nature for 甲, which ends "they
 * lean on you, and you hold", the weak text goes on "It uses up a lot of energy", and "It" means
 * that way of living; "the energy for it" under balanced works the same way. Placed first or shown
 * alone, these lines lose their subject. Ten natures and three levels make 30 combinations, so a
 * change to one text here has to be read against ten natures, and a change to one nature against
 * three levels.
 */
export const energies: Energies = {
  weak: {
    text: [
      "精力耗得快，忙过一阵，你要比别人多歇一天。",
      "It uses up a lot of energy, so after a busy stretch you need a day more than others to recover.",
    ],
    mark: ["心思细", "Notices everything"],
    note: [
      "难的事，排在睡够以后的那个上午。",
      "Save the hard things for a morning after a good night's sleep.",
      "rest",
    ],
  },
  balanced: {
    text: [
      "力气够用，靠的是日子有个准点；连着乱几天，脾气比身体先走样。",
      "You have the energy for it, as long as your days keep their shape. After a few messy ones, your temper goes first.",
    ],
    mark: ["进退都稳", "Well balanced"],
    note: ["再忙再乱，起床的钟点别动。", "However messy it gets, keep getting up at the same time.", "keep"],
  },
  strong: {
    text: [
      "你底子厚，样样一个人扛；想帮忙的人在旁边站了站，又走了。",
      "You have deep reserves, so you carry most things alone, and people who'd like to help stand around for a while and leave.",
    ],
    mark: ["扛得动", "Deep reserves"],
    note: [
      "这星期找人帮一个小忙，就挑你自己也做得好的那种。",
      "This week, ask somebody for a small favor, the kind you could easily do yourself.",
      "ask",
    ],
  },
};

/**
 * Same levels as energies, with situations a child knows: playing, bedtime, wanting to do it
 * alone. Some wording is repeated on purpose of meaning and some is not: the weak marks are
 * identical in both tables, while the balanced marks share only their English. Nothing links the
 * copies, so an edit in one table leaves the other as it was. The balanced tag is "rest" here and
 * "keep" in energies, because this note is about going to bed and the other about getting up at a
 * fixed time. Read after the ten natures, this table adds 30 combinations of its own.
 */
export const childEnergies: Energies = {
  weak: {
    text: [
      "你玩着玩着就累了，歇一会儿，又能接着玩。",
      "You get tired before the others do, and after a little rest you're off again.",
    ],
    mark: ["心思细", "Notices everything"],
    note: [
      "难的事，早上睡饱了再做。",
      "Do the hard things in the morning, after a good night's sleep.",
      "rest",
    ],
  },
  balanced: {
    text: [
      "天天到点吃饭、到点睡觉，你就有的是力气；乱了几天，你就爱发脾气。",
      "When you eat and sleep at the same time every day, you have plenty of energy. After a few mixed-up days, you get cross.",
    ],
    mark: ["不急不慢", "Well balanced"],
    note: ["再好玩，到了睡觉的钟点也去睡。", "However much fun it is, go to bed on time.", "rest"],
  },
  strong: {
    text: [
      "你样样都想自己来；别人要帮忙，你说：“我会！”",
      "You want to do it all yourself. When somebody offers to help, you say, “I can do it!”",
    ],
    mark: ["劲头足", "Full of energy"],
    note: [
      "今天让别人帮你一回，说声谢谢。",
      "Let somebody help you today, just once, and say thank you.",
      "ask",
    ],
  },
};
