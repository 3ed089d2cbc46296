/*
 * Holds the colour and the designs for each talisman theme. A design keeps together the pattern to
 * draw, the talisman's name, the text of its seal and a sentence that explains the picture.
 * writeTalisman looks up the theme, takes one design by seed and turn, and copies its parts into
 * the template, so the four always come from the same entry. The names and meanings are put into
 * the reader's language there, but the seal is one Chinese string that goes out the same in either
 * language.
 */
import type { Pair } from "#/backend/texts/choose";
import type { TalismanPattern } from "#/contract/talisman";

/** What one part of the drawing stands for; each part is on every paper. */
type Design = { pattern: string; name: Pair; seal: string; meaning: Pair };
/**
 * The colour belongs to the theme, so its designs share it and a new turn changes the picture but
 * not the colour. The list needs at least one design, because writeTalisman takes the chosen one
 * apart at once; the type doesn't demand this. The pattern is a bare string as well, so a misspelt
 * one compiles and goes straight into svg_pattern.
 */
type Theme = { color: string; designs: readonly Design[] };

/**
 * Each theme has three designs with three different patterns out of stars, clouds, ring and
 * meander; fortune, for one, has no ring. The meanings describe details of the drawing: seven
 * joined stars at the top, clouds at the top and foot, and a character within the ring, which is 安
 * for peace, 财 for wealth, 康 for health, 缘 for love and 升 for career. Whoever changes the drawing
 * has to check these sentences too. The choice is made from the list, so adding, removing or
 * moving a design can change what a given seed and turn brings.
 */
export const themes: Record<TalismanPattern, Theme> = {
  peace: {
    color: "#5C8FBE",
    designs: [
      {
        pattern: "stars",
        name: ["七星守夜符", "Seven Stars Keeping Watch"],
        seal: "平安",
        meaning: [
          "符首七星相连，取北斗指路之意：夜里出门，抬头就有方向。",
          "The seven stars at the top are the Dipper, which shows the way to whoever is out at night.",
        ],
      },
      {
        pattern: "clouds",
        name: ["云护归途符", "Clouds Above the Way Home"],
        seal: "归安",
        meaning: [
          "上下云纹合抱，像一把撑开的伞，护的是每天回家的那段路。",
          "Clouds close above and below like an open umbrella over the way you walk home each day.",
        ],
      },
      {
        pattern: "ring",
        name: ["圆光定心符", "Ring of Quiet Light"],
        seal: "定心",
        meaning: [
          "中央圆光里写一个“安”字：屋檐下有人等，就是平安。",
          "The ring holds the character for peace: a roof, and somebody beneath it.",
        ],
      },
    ],
  },
  wealth: {
    color: "#B8863B",
    designs: [
      {
        pattern: "meander",
        name: ["回纹聚宝符", "Meander of Plenty"],
        seal: "聚宝",
        meaning: [
          "回纹一折一折往里走，说的是财要留得住，先得有个收处。",
          "The meander turns inward again and again: money stays where a place has been made for it.",
        ],
      },
      {
        pattern: "clouds",
        name: ["祥云纳福符", "Clouds That Carry Plenty"],
        seal: "纳福",
        meaning: [
          "云能成雨，雨能养田。云纹取的是先有积蓄、后有收成。",
          "Clouds become rain, and rain feeds the fields. First something gathers, then something grows.",
        ],
      },
      {
        pattern: "ring",
        name: ["圆光守财符", "Ring of Earned Gold"],
        seal: "守财",
        meaning: [
          "圆光中写一个“财”字，外圈不留缺口，提醒你把漏掉的小钱收回来。",
          "The ring around the character for wealth has no gap, a reminder to mend the small leaks.",
        ],
      },
    ],
  },
  health: {
    color: "#4E8D6E",
    designs: [
      {
        pattern: "ring",
        name: ["圆光康宁符", "Ring of Good Health"],
        seal: "康宁",
        meaning: [
          "圆光中写一个“康”字，四周光芒短而匀，像平稳的呼吸。",
          "The rays around the character for health are short and even, like calm breathing.",
        ],
      },
      {
        pattern: "meander",
        name: ["回纹养元符", "Meander of Slow Strength"],
        seal: "养元",
        meaning: [
          "回纹首尾相接，取气血周流不断之意：日日如常，就是养生。",
          "The meander never breaks off. What you do every day is what keeps you well.",
        ],
      },
      {
        pattern: "clouds",
        name: ["云息安眠符", "Clouds at Rest"],
        seal: "安眠",
        meaning: [
          "符脚的云纹向两边舒开，像放下的肩膀，也像铺好的被子。",
          "The clouds at the foot open to both sides, like shoulders let down, or a bed made ready.",
        ],
      },
    ],
  },
  love: {
    color: "#D4614E",
    designs: [
      {
        pattern: "clouds",
        name: ["双云相迎符", "Two Clouds Meeting"],
        seal: "相迎",
        meaning: [
          "两朵云从左右走来，在符首相逢，谁也没有追着谁跑。",
          "Two clouds come from either side and meet at the top. Neither had to chase the other.",
        ],
      },
      {
        pattern: "ring",
        name: ["圆光结缘符", "Ring of Meeting"],
        seal: "结缘",
        meaning: [
          "圆光中写一个“缘”字，左边是丝线：缘分靠的是一点一点地牵。",
          "The character in the ring has a thread on its left side: a bond is spun a little at a time.",
        ],
      },
      {
        pattern: "stars",
        name: ["星桥同心符", "Bridge of Stars"],
        seal: "同心",
        meaning: [
          "七星以细线相连，隔得再远，也在同一幅图里。",
          "A fine line joins the seven stars. However far apart, they belong to one picture.",
        ],
      },
    ],
  },
  career: {
    color: "#8A5AA8",
    designs: [
      {
        pattern: "ring",
        name: ["圆光高升符", "Ring of the Rising Step"],
        seal: "高升",
        meaning: [
          "圆光中写一个“升”字，光芒向外，取本事被人看见之意。",
          "Rays leave the character for rising: what you can do is being seen.",
        ],
      },
      {
        pattern: "meander",
        name: ["回纹登阶符", "Meander Stairs"],
        seal: "登阶",
        meaning: [
          "回纹层层相叠，像一座塔。走得稳的人，每一层都踩实。",
          "The meander is stacked like a tower. Whoever climbs steadily sets a foot on every floor.",
        ],
      },
      {
        pattern: "stars",
        name: ["七星引路符", "Seven Stars Ahead"],
        seal: "引路",
        meaning: [
          "符首七星高低起伏，却一直往前，取路有曲折、方向不改之意。",
          "The seven stars rise and fall, yet the line goes on. The road may bend; the direction holds.",
        ],
      },
    ],
  },
  fortune: {
    color: "#A33A2E",
    designs: [
      {
        pattern: "stars",
        name: ["七星开运符", "Seven Stars of Fortune"],
        seal: "开运",
        meaning: [
          "七星在上，云纹在下，天上地下都替你留了一个好位置。",
          "Stars above and clouds below: there is a good place kept for you in between.",
        ],
      },
      {
        pattern: "clouds",
        name: ["祥云赐福符", "Clouds of Good Omen"],
        seal: "赐福",
        meaning: [
          "云头卷起处叫“如意”，取的是事情能顺着心意转弯。",
          "The curl of such a cloud is called “as you wish”: things find their way around the corner.",
        ],
      },
      {
        pattern: "meander",
        name: ["回纹绵福符", "Meander Without End"],
        seal: "绵福",
        meaning: [
          "回纹一笔到底，不断头，取福气绵长、来了就多住几天之意。",
          "The meander is drawn without lifting the brush, for good luck that stays a few days longer.",
        ],
      },
    ],
  },
};
