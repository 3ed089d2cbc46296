import type { KinGroup } from "#/backend/chart/pairs";
import type { AnybodysWords } from "#/backend/texts/day/keys";

/** For the young, and for people whose birthday nobody knows. */
export const anybodysWords: Record<KinGroup, AnybodysWords> = {
  peers: {
    keywords: {
      easy: [
        ["伙伴", "Good Company"],
        ["一起", "Together"],
        ["热闹", "Full House"],
        ["帮手", "A Helping Hand"],
      ],
      hard: [
        ["轮流", "Taking Turns"],
        ["讲好", "Agreed"],
        ["和好", "Making Up"],
        ["耐心", "Patience"],
      ],
    },
    titles: [
      ["两个人抬的桌子，轻一半", "A table carried by two weighs half as much"],
      ["多一个人，就多一种玩法", "One more person, one more way to play"],
      ["一朵花好看，一片花更好看", "One flower is pretty, and a whole meadow is prettier"],
      ["两片云碰到一起，就成了一朵大的", "Two clouds meet and make a big one"],
      ["你先笑，对面的人也会笑", "Smile first, and see who smiles back"],
    ],
    notes: [
      ["叫人的时候，叫他的名字", "When you call somebody, use their name"],
      ["一起用的东西，小心一点用", "If you share it, take good care of it"],
      ["走的时候，说一声再见", "When you leave, say goodbye"],
    ],
  },
  output: {
    keywords: {
      easy: [
        ["点子", "Ideas"],
        ["好玩", "Fun"],
        ["动手", "Hands On"],
        ["开口", "Finding Words"],
      ],
      hard: [
        ["慢点说", "Slow Words"],
        ["小步", "Small Steps"],
        ["收尾", "Finishing"],
        ["停一停", "A Pause"],
      ],
    },
    titles: [
      ["手里有纸，就有一整片海", "With a sheet of paper, you have a whole sea"],
      ["画歪了的船，也能开", "A crooked boat still sails"],
      ["歌唱到一半，鸟也停下来听", "Halfway through the song, a bird stops to listen"],
      ["一个好玩的主意，装得下一整天", "One funny idea can fill a whole day"],
      ["再大的画，也从一小块画起", "Every big picture begins with a small patch"],
    ],
    notes: [
      ["做好了，写上日期", "When it's done, write the date on it"],
      ["想到了，就记下来", "If you think of something, write it down"],
      ["笑话讲一遍就好", "Tell a joke only once"],
    ],
  },
  wealth: {
    keywords: {
      easy: [
        ["宝贝", "Treasures"],
        ["发现", "A Find"],
        ["帮忙", "Helping Out"],
        ["收拾", "Tidying Up"],
      ],
      hard: [
        ["等等", "Wait a Bit"],
        ["归位", "Back in Place"],
        ["数一数", "Count Them"],
        ["少一点", "A Little Less"],
      ],
    },
    titles: [
      ["小石头洗干净，也会发亮", "Wash a pebble, and it shines"],
      ["东西都有家，送它回去就好", "Everything has a home. Just take it back there"],
      ["口袋里有宝贝，走路都不一样", "With a treasure in your pocket, you walk differently"],
      ["低头看看，路边也有好东西", "Look down: there are good things by the road, too"],
      ["一颗一颗数，豆子也数得完", "One at a time, you can count even beans"],
    ],
    notes: [
      ["用完了，放回去", "When you're done, put it back"],
      ["借来的，比自己的更小心", "Be extra careful with what you've borrowed"],
      ["好东西，不用一次用完", "You don't have to use it all at once"],
    ],
  },
  officer: {
    keywords: {
      easy: [
        ["胆量", "Brave"],
        ["试试", "Give It a Try"],
        ["认真", "Taking Care"],
        ["守时", "On Time"],
      ],
      hard: [
        ["深呼吸", "Deep Breath"],
        ["慢慢来", "No Hurry"],
        ["问一声", "Just Ask"],
        ["歇口气", "A Breather"],
      ],
    },
    titles: [
      ["站直一点，就看得远一点", "Stand up straight, and you'll see farther"],
      ["小灯也照得亮一间屋", "Even a small lamp lights a room"],
      ["怕的时候，也可以往前走一小步", "You can be scared and still take one small step"],
      ["每个人都当过新手", "Everybody was new at it once"],
      ["绳子打了结，慢慢解就开", "A knot comes undone if you go slowly"],
    ],
    notes: [
      ["说好四点，就四点到", "If you said four o'clock, be there at four"],
      ["还不会，就说还不会", "If you can't do it yet, say so"],
      ["排队的时候，看看天", "While you wait in line, look at the sky"],
    ],
  },
  resource: {
    keywords: {
      easy: [
        ["好奇", "Curious"],
        ["故事", "A Story"],
        ["请教", "Asking"],
        ["安心", "Safe and Sound"],
      ],
      hard: [
        ["靠一靠", "Leaning"],
        ["早睡", "Early Night"],
        ["小步", "Small Steps"],
        ["清静", "Peace and Quiet"],
      ],
    },
    titles: [
      ["问题像气球，放出来才飞得高", "Questions are like balloons: let them go, and they fly"],
      ["故事好听的时候，灯也不想关", "A good story doesn't want the light turned off"],
      ["被子晒过，梦也暖和", "Air the blanket, and your dreams are warm"],
      ["树睡了一个冬天，才长出叶子", "The tree slept all winter before it grew leaves"],
      ["月亮不急，一晚上才走过窗口", "The moon's in no hurry: it takes all night to cross the window"],
    ],
    notes: [
      ["听完了，再问", "Listen to the end, and then ask"],
      ["困了，就说困", "If you're sleepy, say so"],
      ["有人照顾你，说声谢谢", "When somebody looks after you, say thank you"],
    ],
  },
};
