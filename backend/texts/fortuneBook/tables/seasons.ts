/*
 * Holds the sentences that sum up one season, in three parallel tables of the same shape, worded
 * for adults, teenagers and children. A caller picks the table by age, then the season, then the
 * kind, and gets a pair with the Chinese sentence first and the English one second. The sentences
 * are templates: {best} and {worst} stay in them as plain text, and nothing here fills them in.
 * Easy and hard sentences name just {best}, while mixed ones name both months, so the kind decides
 * which values have to be at hand before a sentence can be shown.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Ease } from "#/backend/texts/fortuneBook/keys";
import type { Season } from "#/contract/fortune";

/** One month of a mixed season is good, another one hard. */
export type SeasonKind = Ease | "mixed";

/**
 * {best} needs a month even in a hard season, where it stands for the least bad one. In a mixed
 * season the two months must differ, or the sentence contradicts itself. With June as best and
 * August as worst, summer reads "June gives you energy, and August takes it back. Get the big
 * things done in June." {best} occurs twice there, so filling has to replace each occurrence;
 * replace() with a plain string pattern stops after the first. The English verbs are singular
 * ("{best} is", "{best} has"), so one month name fits and a list of months doesn't.
 */
export const seasons: Record<Season, Record<SeasonKind, Pair>> = {
  spring: {
    easy: [
      "春天走得顺，{best}最好。冬天压下来的事，这时候办得快。",
      "Spring goes well, and {best} is the best of it. What piled up over the winter gets done quickly now.",
    ],
    hard: [
      "春天起步慢，{best}稍好一些。日程排松一点，犯困就早睡。",
      "Spring is slow to get going, and {best} is a little better. Leave some room in your calendar, and go to bed when you're sleepy.",
    ],
    mixed: [
      "春天时紧时松，{best}好走，{worst}费力。要紧的事，往{best}靠。",
      "Spring is uneven: {best} is easy, and {worst} is hard. Keep the important things for {best}.",
    ],
  },
  summer: {
    easy: [
      "天热，你倒有劲，{best}最顺手。难办的放在早上，下午做轻的。",
      "It's hot, and you have energy all the same, most of all in {best}. Do the hard things in the morning.",
    ],
    hard: [
      "夏天耗人，{best}稍微轻松。每周少排一件事，中午别赶路。",
      "Summer wears you out, though {best} is easier than the rest. Plan one thing less a week, and stay put at noon.",
    ],
    mixed: [
      "夏天忽松忽紧，{best}有劲，{worst}耗人。要紧的事趁{best}办，别拖。",
      "Summer goes up and down: {best} gives you energy, and {worst} takes it back. Get the big things done in {best}.",
    ],
  },
  autumn: {
    easy: [
      "天一凉，事情就好办，{best}最好走。要见的人、要谈的事，约在这几个月。",
      "When it cools down, things fall into place, and {best} is the easiest month. See people then, and talk things over.",
    ],
    hard: [
      "秋天杂事多，{best}好一点。手上的别硬撑，早点叫人帮忙。",
      "Fall is full of small chores, and {best} has the fewest. Don't grit your teeth: ask for help early.",
    ],
    mixed: [
      "秋天一半顺一半不顺，{best}好办事，{worst}杂事多。要谈的，约在{best}。",
      "Fall has two faces: things work out in {best}, and {worst} is full of small chores. If there's something to talk over, do it in {best}.",
    ],
  },
  winter: {
    easy: [
      "冬天宽松，{best}最省力。一年里想说没说的话，趁现在说。",
      "Winter is kind to you, and {best} takes the least effort. If there's something you've been meaning to say all year, say it now.",
    ],
    hard: [
      "冬天费劲，{best}还算好。早点吃饭，早点歇着，别的等天暖。",
      "Winter is hard work, and {best} is the best of it. Eat early, go to bed early, and let the rest wait for warmer days.",
    ],
    mixed: [
      "冬天松紧不一，{best}宽松，{worst}费劲。到了费劲的时候，少排一件事，早点歇着。",
      "Winter is mixed: {best} is comfortable, and {worst} is hard work. When it's hard, plan one thing less, and go to bed early.",
    ],
  },
};

/**
 * Takes the same placeholders as the adult table, so both can go through the same filling step,
 * but the advice is about classes, teams and homework. The mixed autumn sentence uses {worst}
 * twice in Chinese and once in English, where "then" points back to it. The two sides of a pair
 * can therefore differ in how often they name a month, and a count taken from one language doesn't
 * hold for the other. The Record types demand all four seasons with all three kinds, so dropping
 * an entry, or adding a season to the contract without adding it here, fails to compile.
 */
export const seasonsOfTeens: Record<Season, Record<SeasonKind, Pair>> = {
  spring: {
    easy: [
      "春天你有劲，{best}最顺。从前没学会的，现在再试一回。",
      "You have energy in spring, most of all in {best}. Try something again that you once gave up on.",
    ],
    hard: [
      "春天爱犯困，{best}好一点。晚上早睡一刻钟，头一节课就醒着了。",
      "Spring makes you sleepy, and {best} is a little better. Go to bed fifteen minutes earlier, and you'll be awake for the first class.",
    ],
    mixed: [
      "春天时好时坏，{best}有劲，{worst}犯困。最难的功课，往{best}放。",
      "Spring goes up and down: you're wide awake in {best}, and sleepy in {worst}. Keep the hardest work for {best}.",
    ],
  },
  summer: {
    easy: [
      "天热，你倒有劲，{best}最痛快。想学一样费力气的，就这时候。",
      "It's hot, and you have energy all the same, most of all in {best}. If you'd like to learn something that makes you sweat, do it now.",
    ],
    hard: [
      "夏天容易累，{best}好一点。中午别在太阳底下跑，水壶带着。",
      "Summer tires you out, and {best} is a little better. Don't run around in the noon sun, and take your water bottle along.",
    ],
    mixed: [
      "夏天忽上忽下，{best}有劲，{worst}容易累。想玩个大的，排在{best}。",
      "Summer goes up and down: {best} gives you energy, and {worst} takes it back. Plan the big adventure for {best}.",
    ],
  },
  autumn: {
    easy: [
      "天一凉，学什么都顺，{best}最好。想进的队、想上的台，这几个月去试。",
      "When it cools down, learning gets easy, most of all in {best}. Is there a team or a stage you'd like to try out for? Now's the time.",
    ],
    hard: [
      "秋天要记的事多，{best}松一点。哪天交什么，写在一张纸上，贴在门后。",
      "There's a lot to remember in fall, and a little less in {best}. Write down what's due when, and tape it to your door.",
    ],
    mixed: [
      "秋天一半顺一半忙，{best}顺，{worst}忙。{worst}要交的，早两天动手。",
      "Half of fall is easy and half of it is busy: {best} is the easy part, and {worst} the busy one. Begin two days early with what's due then.",
    ],
  },
  winter: {
    easy: [
      "冬天过得舒服，{best}最好。想谢谁，当面去说一声。",
      "Winter is kind to you, most of all in {best}. If there's somebody you'd like to thank, tell them face to face.",
    ],
    hard: [
      "冬天没什么劲，{best}好一点。天亮着的时候出去走走，晚上早点睡。",
      "Winter leaves you short of energy, and {best} is a little better. Get outside while it's light, and go to bed early.",
    ],
    mixed: [
      "冬天有松有紧，{best}舒服，{worst}没劲。没劲的时候，少报一样，多睡一会儿。",
      "Winter is mixed: {best} is comfortable, and {worst} is slow. When it's slow, sign up for one thing less, and sleep a little more.",
    ],
  },
};

/**
 * The order of the months matters in the mixed summer sentence: "That's the month for shade"
 * points at the month named last, which has to be {worst}. With July as best and August as worst
 * it reads "you never get tired in July, and you do in August. That's the month for shade, water
 * and short games." Autumn and winter give the same tip in their hard and mixed sentences, packing
 * the bag the night before, and the hat and clean hands, so a change to one usually belongs in the
 * other. The easy summer sentence keeps its condition that a grown-up is there near water.
 */
export const seasonsOfChildren: Record<Season, Record<SeasonKind, Pair>> = {
  spring: {
    easy: [
      "春天你最爱往外跑，{best}最好玩。去找找，哪一棵树先开花。",
      "In spring you want to be outside, and {best} is the most fun. Find out which tree blooms first.",
    ],
    hard: [
      "春天容易犯困，{best}精神好一点。午觉多睡一会儿，没关系。",
      "Spring makes you sleepy, and {best} is a little better. A longer nap is fine.",
    ],
    mixed: [
      "春天，{best}最好玩，多往外跑；{worst}容易困，多睡一会儿。",
      "In spring, {best} is for running around, and {worst} is for longer naps.",
    ],
  },
  summer: {
    easy: [
      "夏天你有使不完的劲，{best}最带劲。玩水的时候，要有大人在旁边。",
      "In summer you never get tired, least of all in {best}. When there's water to play in, a grown-up has to be there, too.",
    ],
    hard: [
      "夏天又热又累，{best}好一点。中午在屋里玩，太阳矮了再出去。",
      "Summer is hot and tiring, and {best} is a little better. Play inside at noon, and go out when the sun is low.",
    ],
    mixed: [
      "夏天，{best}你有使不完的劲，{worst}容易累。累了就找块树荫，喝口水。",
      "In summer you never get tired in {best}, and you do in {worst}. That's the month for shade, water and short games.",
    ],
  },
  autumn: {
    easy: [
      "秋天学什么都快，{best}最快。想学骑车，或者吹口哨？就这时候。",
      "In fall you learn things quickly, most of all in {best}. Would you like to whistle, or to ride a bike? Now's the time.",
    ],
    hard: [
      "秋天事情有点多，{best}松一点。书包头天晚上收好，早上就不慌。",
      "There's a lot to do in fall, and {best} is a little easier. Pack your bag the night before.",
    ],
    mixed: [
      "秋天，{best}学什么都快，{worst}事情有点多。书包头天晚上收好，早上就不慌。",
      "In fall you learn quickly in {best}, and there's a lot to do in {worst}. Pack your bag the night before.",
    ],
  },
  winter: {
    easy: [
      "冬天最暖和的是家里，{best}最开心。和大人一起包饺子，你来捏边。",
      "In winter the best place is home, and {best} is the happiest month. Help in the kitchen, and ask for the part with the dough.",
    ],
    hard: [
      "冬天爱打喷嚏，{best}好一点。出门戴好帽子，回来先洗手。",
      "Winter makes you sneeze, and {best} is a little better. Wear your hat, and wash your hands when you come in.",
    ],
    mixed: [
      "冬天，{best}最开心，{worst}爱打喷嚏。出门戴好帽子，回来先洗手。",
      "In winter, {best} is the happiest month, and {worst} makes you sneeze. Wear your hat, and wash your hands when you come in.",
    ],
  },
};
