import type { Pair } from "#/backend/texts/choose";
import type { StarKey } from "#/contract/extension";

export const starNames: Record<StarKey, Pair> = {
  tao_hua: ["桃花", "Peach Blossom"],
  yi_ma: ["驿马", "Post Horse"],
  hua_gai: ["华盖", "Canopy"],
  jiang_xing: ["将星", "General's Star"],
  tian_yi: ["天乙贵人", "Heavenly Noble"],
  wen_chang: ["文昌", "Scholar's Star"],
  lu_shen: ["禄神", "Star of Plenty"],
  hong_luan: ["红鸾", "Red Phoenix"],
  tian_xi: ["天喜", "Heavenly Joy"],
};

/** What each one brings for a month, and what one can do with it. */
export const starLines: Record<StarKey, readonly Pair[]> = {
  tao_hua: [
    [
      "这个月你更容易被看见：照片里的你、会议上的你、电梯里的你。想见的人可以约，想推的局也推得更体面。",
      "You are easier to see this month: in photos, in meetings, in the elevator. Ask out whoever you wanted to meet, and turn down the rest with grace.",
    ],
    [
      "别人会记得你说过的话，也会记得你那天穿了什么。把话说得慢一点，好感就会多停一会儿。",
      "People remember what you said and also what you wore. Speak a little slower, and the good impression stays longer.",
    ],
  ],
  yi_ma: [
    [
      "坐久了会心慌的一个月。出门不必走远，换一条回家的路也算；真要出差，行李少带一件刚好。",
      "A month in which sitting still feels wrong. You need not go far: another way home will do. If you do travel, pack one thing less.",
    ],
    [
      "消息和脚步都快起来，计划书上留两行空白，路上会有人替你补上。",
      "News and feet both move faster. Leave two blank lines in the plan; somebody on the way will fill them in.",
    ],
  ],
  hua_gai: [
    [
      "热闹会显得有点远，一个人待着反而踏实。适合读旧书、学手艺、把一个问题想到底。",
      "Noise feels far away and your own company feels right. Good for old books, a craft, or one question thought through.",
    ],
    [
      "灵感挑安静的时候来，门可以关上，别忘了留一条缝给来送水果的人。",
      "Ideas come when it is quiet. Close the door, but leave a gap for whoever brings you fruit.",
    ],
  ],
  jiang_xing: [
    [
      "事情散了，大家会看你。你不用提高声音，把第一步说清楚就够了。",
      "When things fall apart, people look at you. No need to raise your voice: name the first step.",
    ],
    [
      "适合拍板的月份。先定日子，再定做法，最后再定谁来写记录。",
      "A month for deciding: first the date, then the way, and last of all who takes notes.",
    ],
  ],
  tian_yi: [
    [
      "卡住的地方，身边其实有人走过。开口问一句，比自己再熬三个晚上值。",
      "Somebody near you has been where you are stuck. One question is worth three more late nights.",
    ],
    [
      "有人伸手的时候，先说谢谢，再说麻烦你了。这个月的人情很轻，还起来也不难。",
      "When a hand is offered, say thank you first. Favors are light this month and easy to return.",
    ],
  ],
  wen_chang: [
    [
      "写东西比平时顺。拖了很久的那封信、那份申请、那句解释，放在上午写完。",
      "Writing runs easier than usual. The letter, the form, the explanation you kept putting off: finish it in a morning.",
    ],
    [
      "适合学一样小东西：十个单词、一道菜、一段和弦。学会了就讲给一个人听。",
      "Learn something small: ten words, one dish, four chords. Then explain it to one person.",
    ],
  ],
  lu_shen: [
    [
      "做熟手的活最见效，不必这个月就换花样。三餐按时，力气自己会回来。",
      "The work you know best shows most, so new tricks can wait. Regular meals bring your strength back by themselves.",
    ],
    [
      "手边已经有的东西，这个月特别好用。先盘一盘，再决定还要添什么。",
      "What you already have serves you well this month. Take stock first, then see what is missing.",
    ],
  ],
  hong_luan: [
    [
      "心会软一点，也会勇敢一点。说出口的喜欢，比藏着的好看。",
      "Your heart is a little softer and a little braver. Affection looks better spoken than hidden.",
    ],
    [
      "有伴的人适合重新约一次会，单身的人适合答应一次饭局。都不用太隆重。",
      "If you have someone, go on a first date again; if not, say yes to one dinner. Neither need be grand.",
    ],
  ],
  tian_xi: [
    [
      "家里容易有值得庆祝的小事。蛋糕不用大，记得拍一张有你的照片。",
      "Small things to celebrate turn up at home. The cake can be small, but make sure you are in the photo.",
    ],
    [
      "笑点会变低，这是好事。把听来的笑话带回家，别在群里发完就算了。",
      "You laugh more easily, and that is good. Take the joke home instead of leaving it in the chat.",
    ],
  ],
};

export const starBody: readonly Pair[] = [
  [
    "神煞是老祖宗给日子起的小名：{month}月里，哪几颗走到你的命盘上，就多留意它们说的那件事。",
    "These stars are nicknames that old calendars gave to certain days. In the {month} month, notice what those that reach your chart speak of.",
  ],
];
export const noStarBody: readonly Pair[] = [
  [
    "{month}月没有星曜走到你的命盘上。天空空着，路是自己的，按平常的步子走就好。",
    "No star reaches your chart in the {month} month. The sky is empty and the road your own: keep your usual step.",
  ],
];
/** `{pillar}` holds `{branch}`, from which the star is reckoned. */
export const starOrigin: Pair = [
  "由{pillar}{sign}推得，本月{branch}位应到",
  "Reckoned from the {pillar}, {sign}; it stands at {branch} this month",
];
