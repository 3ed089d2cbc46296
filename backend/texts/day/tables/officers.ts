import type { Officer } from "#/backend/chart/doings";
import type { Pair } from "#/backend/texts/choose";

/** What the almanac calls the day, and something small that fits everybody and any plan. */
export const officerHints: Record<Officer, readonly [Pair, Pair]> = {
  建: [
    [
      "黄历叫今天“建”日，“建”是立起来。歪了的相框、倒了的书，扶正它。",
      "The almanac calls today “build.” Set something upright, like a crooked frame or a book that fell over.",
    ],
    [
      "今天是黄历上的“建”日。坐直一点，站直一点，一天都省力。",
      "“Build” is the almanac's word for today. Sit up and stand straight, and the day weighs less.",
    ],
  ],
  除: [
    [
      "黄历叫今天“除”日，“除”是清走。出门的时候，顺手带走一样垃圾。",
      "The almanac calls today “clear out.” On your way out, take some trash with you.",
    ],
    [
      "今天是黄历上的“除”日，从前的人这天扫屋子。扫一个角落就够。",
      "On a “clear out” day like this, people used to sweep the house. One corner is enough.",
    ],
  ],
  满: [
    [
      "黄历叫今天“满”日。杯子别倒太满，手里的东西也别拿太满。",
      "The almanac calls today “full.” Don't overfill your cup, or your arms.",
    ],
    [
      "今天是黄历上的“满”日。包里用不着的拿出来两样，背着就轻了。",
      "“Full” is the almanac's word for today. Take two things out of your bag, and it's easier to carry.",
    ],
  ],
  平: [
    [
      "黄历叫今天“平”日，就是平平常常。照平常的样子过，就合它的意思。",
      "The almanac calls today “even,” an ordinary day. Live it in the ordinary way.",
    ],
    [
      "今天是黄历上的“平”日。桌子要是晃，就垫一张纸。",
      "“Even” is the almanac's word for today. If the table wobbles, fold some paper and put it under the leg.",
    ],
  ],
  定: [
    [
      "黄历叫今天“定”日，“定”是各在各位。钥匙、眼镜、水杯，给它一个固定的地方。",
      "The almanac calls today “settle.” Give your keys, your glasses or your cup a place of their own.",
    ],
    [
      "今天是黄历上的“定”日。吃饭、睡觉，都照平常的钟点。",
      "“Settle” is the almanac's word for today. Eat and sleep at your usual times.",
    ],
  ],
  执: [
    [
      "黄历叫今天“执”日，“执”是拿稳。端汤的时候，两只手一起来。",
      "The almanac calls today “hold.” Use both hands for the soup.",
    ],
    [
      "今天是黄历上的“执”日。一次拿一样，就不会掉。",
      "“Hold” is the almanac's word for today. Carry one thing at a time, and nothing drops.",
    ],
  ],
  破: [
    [
      "黄历叫今天“破”日，适合拆旧的。空纸盒压平了，就省出一块地方。",
      "The almanac calls today “break.” Flatten an empty box, and you've got more room.",
    ],
    [
      "今天是黄历上的“破”日。袜子看一眼，破了的补上，或者让它退休。",
      "“Break” is the almanac's word for today. Check your socks for holes, and mend them or let them retire.",
    ],
  ],
  危: [
    [
      "黄历叫今天“危”日，“危”原来是高的意思。高处的东西今天不拿，脚踩在平地上。",
      "The almanac calls today “high place.” Leave the top shelf alone, and keep your feet on the ground.",
    ],
    [
      "今天是黄历上的“危”日，老话劝人看脚下。下楼扶着栏杆，别看手机。",
      "On a “high place” day, the almanac says to mind your step. Hold the railing, and look at your phone later.",
    ],
  ],
  成: [
    [
      "黄历叫今天“成”日，“成”是做好了。今天做完的第一件事，打个勾。",
      "The almanac calls today “done.” Put a check mark next to the first thing you finish.",
    ],
    [
      "今天是黄历上的“成”日。做好的东西，自己先多看两眼。",
      "“Done” is the almanac's word for today. When something's finished, take a moment to look at it.",
    ],
  ],
  收: [
    [
      "黄历叫今天“收”日。晾着的衣服、散着的东西，收进来。",
      "The almanac calls today “gather in.” Bring in the laundry, or whatever's lying around.",
    ],
    [
      "今天是黄历上的“收”日。睡觉以前，把明天要带的放在一起。",
      "“Gather in” is the almanac's word for today. Before bed, put tomorrow's things in one place.",
    ],
  ],
  开: [
    [
      "黄历叫今天“开”日。窗户打开十分钟，换换气。",
      "The almanac calls today “open.” Open a window for ten minutes, and let the air change.",
    ],
    [
      "今天是黄历上的“开”日。窗帘拉开，让太阳进来坐坐。",
      "“Open” is the almanac's word for today. Pull back the curtains, and let the sun in.",
    ],
  ],
  闭: [
    [
      "黄历叫今天“闭”日。睡觉以前看一眼门窗、水龙头，都关好。",
      "The almanac calls today “close.” Before bed, check the doors, the windows and the faucet.",
    ],
    [
      "今天是黄历上的“闭”日。抽屉、柜门、瓶盖，用完顺手关上。",
      "“Close” is the almanac's word for today. Shut drawers, cupboards and lids behind you.",
    ],
  ],
};
