/*
 * Gives tarot advice on earning, saving, spending and debt, as one bilingual saying per theme. A
 * reader of the table goes from theme to entry and from entry to language, and no step in between
 * computes or changes the text. The sayings speak of habits and limits, and none of them names a
 * particular investment. That fits the money entry of carefulLeans in openings.ts, which says that
 * cards can see a mind but no market. New wording should keep to this line, or a reading that used
 * both texts would contradict itself.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Amounts and spans are written out in both languages, so they have to be changed in pairs: shake
 * speaks of three months' living costs, gentle and choose of three years, doubt of saying a figure
 * three times. Nothing compares the two halves, and a number edited in one alone would give
 * Chinese and English readers different advice. Some phrases are rendered freely. In speak, the
 * Chinese asks for the number down to the last digit, say 3,482 and not "about 3,500", which the
 * English shortens to "the exact figure". Entries on one line, such as fair, have the same two
 * parts as the longer ones.
 */
export const moneyLines: Record<Theme, Pair> = {
  begin: [
    "钱上的新打算从小额开始，试得起，才学得会。",
    "Start any new money plan small, because what you can afford to test you can afford to learn.",
  ],
  skill: [
    "最稳的进项来自你会做的事，先给手艺涨价。",
    "Your steadiest income comes from what you can do, so raise the price of your skill first.",
  ],
  inner: ["心里隐隐觉得不对的那笔钱，先不付。", "If a payment feels vaguely wrong, don't make it yet."],
  nurture: [
    "钱花在睡眠、饭菜和学习上，会以别的样子回来。",
    "Money spent on sleep, food, and learning comes back in another shape.",
  ],
  order: [
    "列一张固定开支的单子，数字一上纸就老实了。",
    "Make a list of your fixed costs, for numbers behave once they are on paper.",
  ],
  guide: [
    "大笔的钱，找一位懂行又不赚你佣金的人看一眼。",
    "Before you move a large sum, show the plan to somebody who knows the field and earns no commission from you.",
  ],
  union: [
    "合伙的钱先写明怎么散，才好放心地聚。",
    "With shared money, write down how you would part, then join with an easy mind.",
  ],
  drive: [
    "该谈的价今天就谈，拖一个月，就是少一个月的钱。",
    "If a price needs talking about, do it today, because each month of delay costs a month's money.",
  ],
  gentle: [
    "细水长流的存法不起眼，三年以后最好看。",
    "Saving a little at a time looks like nothing now and best of all in three years.",
  ],
  alone: [
    "离开热闹的群聊再看行情，主意才是自己的。",
    "Leave the noisy group chat before you look at the market, so that the idea is yours.",
  ],
  turn: [
    "进项像潮水，涨的时候留一份，退的时候就不慌。",
    "Income has its tides, and what you set aside at high water keeps you calm at low.",
  ],
  fair: ["欠人的、人欠的，各理清一笔。", "Settle one sum you owe and one that is owed to you."],
  pause: [
    "付款前放一夜，第二天还想要的，才是真想要。",
    "Sleep on a purchase, and what you still want the next day you really want.",
  ],
  end: [
    "一直在亏的那一处，该停就停，腾出来的钱还能做别的事。",
    "Stop whatever keeps losing money, and what you free can work elsewhere.",
  ],
  bound: [
    "分期和订阅是最细的链子，先退掉一条。",
    "Installments and subscriptions are the thinnest chains, so cancel one.",
  ],
  shake: [
    "意外的开支迟早会来，三个月的生活费就是你的墙。",
    "An unexpected bill comes sooner or later, and three months' living costs are your wall.",
  ],
  hope: [
    "手头的松动从一两个小数字开始，别嫌它慢。",
    "Relief in money matters begins with one or two small figures, so don't scorn their pace.",
  ],
  fog: [
    "说不清怎么赚钱的生意，多半赚的是你的钱。",
    "A business that can't explain how it earns is probably earning from you.",
  ],
  joy: [
    "钱进来时高兴一下，拿一小份请自己，剩下的照规矩走。",
    "Enjoy it when money comes in: treat yourself with a small part and let the rest follow the plan.",
  ],
  call: [
    "问清楚要钱来做什么，目标一具体，花钱就有了刹车。",
    "Ask what you want the money for, since a concrete aim puts brakes on spending.",
  ],
  whole: [
    "一个目标攒够了就收手，别让赚来的钱再去冒险。",
    "When a savings goal is reached, stop there, and don't send your gains back into danger.",
  ],
  load: [
    "替别人背的债最沉，先弄清哪一份真写着你的名字。",
    "The heaviest debts are other people's, so find out which ones truly carry your name.",
  ],
  strife: [
    "为钱争执时，把合同拿出来，把嗓门收回去。",
    "In a quarrel over money, take out the contract and put away your voice.",
  ],
  hurt: [
    "钱上的失望先认下来再谈补救，带着委屈下的注多半更亏。",
    "Admit the disappointment over money before you repair it, because bets placed out of hurt lose more.",
  ],
  worry: [
    "半夜算的账总比白天少一半，天亮了再看余额。",
    "Sums done at midnight always come out short, so look at the balance by daylight.",
  ],
  lack: [
    "手头紧的时候，先保住房租和饭，面子最后买。",
    "When money is tight, protect rent and meals first, and buy appearances last.",
  ],
  hold: [
    "攥着不动的钱会慢慢磨薄，拿一小份学着让它做事。",
    "Money clutched in the hand wears thin, so learn to put a small part to work.",
  ],
  wait: [
    "这笔账还没到收的时候，催得太早，价就低了。",
    "It isn't time to collect yet, and whoever pushes too soon gets a lower price.",
  ],
  past: [
    "翻翻旧账户和旧借条，弄清哪些钱还没有了结。",
    "Go through old accounts and old loans, and see which sums were never settled.",
  ],
  choose: [
    "两个花钱的去处，选三年后还用得着的那个。",
    "Of two ways to spend the money, choose the one that will still serve you in three years.",
  ],
  speak: [
    "开口谈钱不伤人，含糊才伤人，把数字说到个位。",
    "Talking about money hurts nobody, but vagueness does, so name the exact figure.",
  ],
  offer: [
    "有人愿意在钱上拉你一把，先问清期限和利息，再道谢。",
    "If somebody offers to help with money, ask about term and interest, then say thank you.",
  ],
  excess: [
    "花得太快和省得太狠都是失衡，给钱包定一个上限、一个下限。",
    "Spending too fast and saving too hard are both lopsided, so give your wallet a ceiling and a floor.",
  ],
  doubt: [
    "不敢报价的人总被压价，把那个数字练着说三遍。",
    "Whoever dares not name a price gets beaten down, so practice saying the figure three times.",
  ],
  heal: [
    "账上的窟窿在一点点填平，这几个月别再开新口子。",
    "The hole in your accounts is filling little by little, so open no new one these months.",
  ],
  steady: [
    "每月同一天存下一笔，钱就有了骨架。",
    "Put money aside on the same day each month, and your finances grow a backbone.",
  ],
};
