/*
 * Supplies an older reader's monthly texts, looked up by the Branch of the month, with Chinese
 * first and English second in each pair. Every branch has a short theme and a longer counsel, and
 * both follow the weather of that month, so a change to one should be checked against the other.
 * On top of these, 未 alone has its own texts for two cases, love when it is easy and health when
 * it is hard. Other months and cases are absent from that last table, so code that reads it needs
 * another text to turn to. There are no slots to fill.
 */
import type { Pair } from "#/backend/texts/choose";
import type { OwnMonths } from "#/backend/texts/fortuneBook/keys";
import type { Passage } from "#/backend/texts/passage";
import type { Branch } from "#/lore/ganzhi";

/**
 * The keys run from 寅, which opens the year in the solar-term calendar around early February, to
 * 丑, which falls mostly in January. That explains why the first theme is still cold and the last
 * is the coldest. Branches are usually counted from 子, so look a month up by its key; pairing
 * these entries by position with a list that begins at 子 would shift every theme by two months and
 * put 子's long nights at the eleventh place. The weather is that of a northern temperate climate
 * with a rainy spring and a hot summer, and the English follows the same seasons.
 */
export const oldThemes: Record<Branch, Pair> = {
  寅: ["天还冷，等太阳出来再出门", "Still cold: go out when the sun does"],
  卯: ["天暖了，约个人去看花", "Warmer days: go and see what's in bloom"],
  辰: ["雨多路滑，慢慢走", "Wet streets, so take your time"],
  巳: ["天长了，早晚都走走", "Long days, with a walk at each end"],
  午: ["天热起来，每天少做一样", "It's getting hot: do one thing less a day"],
  未: ["天最热，要紧的事早上做", "The hottest weeks: do what matters in the morning"],
  申: ["热还没走，秋天的事先不忙", "Still hot, and fall can wait"],
  酉: ["早晚凉快，正好请人来坐", "Cool evenings, and time for guests"],
  戌: ["天干风大，屋里先收拾暖和", "Dry winds: get the house ready for the cold"],
  亥: ["天黑得早，把灯添上", "It gets dark early: add a lamp"],
  子: ["夜长，把要紧的人叫来坐坐", "Long nights: ask your favorite people over"],
  丑: ["最冷的日子，让别人跑腿", "The coldest days: let others run the errands"],
};

/**
 * Each entry is an object and not a bare pair, because a passage can carry advice codes beside its
 * text; only 子 does so here, with "ask", matching its request that somebody write out the phone
 * numbers. The two languages share the idea but not always the details: for 酉 the Chinese names
 * the Mid-Autumn festival and its mooncakes, the English just the moon and a cake. The sum must
 * hold in both: three guests and the reader make four, hence a cake cut in four. Climbing and
 * lifting are left to others, as with the boxes in 巳, so keep new counsels within that limit.
 */
export const oldCounsels: Record<Branch, Passage> = {
  寅: {
    text: [
      "把去年的药盒和票据翻一遍，过了期的理出来，药交给药店处理。",
      "Go through last year's medicine and papers. Take out whatever has expired, and give the old pills to the pharmacy.",
    ],
  },
  卯: {
    text: [
      "挑一个晴天，叫上一个人，去看一棵正开花的树，看完就回来。",
      "On a sunny day, take somebody along to see one tree in bloom. Then go home again. That's the whole trip.",
    ],
  },
  辰: {
    text: [
      "这时候容易想起走了的人。挑一位，讲给没见过的年轻人听。",
      "You may be thinking of people who are gone. Choose one, and tell somebody young who never met them.",
    ],
  },
  巳: {
    text: [
      "夏天的衣服和风扇该拿出来了，高处的箱子请人拿，你坐着指挥。",
      "It's time for the summer clothes and the fan. Let somebody else get the boxes down. You sit and give orders.",
    ],
  },
  午: {
    text: [
      "趁还没热透，先试一回空调。遥控器上常按的那个键，贴一小块胶布。",
      "Try the air conditioner before you need it, and put a dot of tape on the button you use most.",
    ],
  },
  未: {
    text: [
      "少出门，让别人来看你。傍晚凉下来，下楼走一圈，碰见谁就聊两句。",
      "Let people come to you. When the evening cools down, take a short walk, and talk to whoever you meet.",
    ],
  },
  申: {
    text: [
      "夏天拖下来的小事，挑一件，找个凉快的早上办掉，剩下的等天凉。",
      "Choose one small thing that you've put off all summer, and do it on a cool morning. The others can wait until it's cooler.",
    ],
  },
  酉: {
    text: [
      "中秋前后，月饼切成四份，请三个人来，一人一份刚好。",
      "The moon's at its best. Ask three people over to look at it, and cut a cake into four.",
    ],
  },
  戌: {
    text: [
      "趁太阳好，把厚被子晒了。手套现在就放进大衣口袋，省得到时候找。",
      "Air the winter blankets while the sun's out, and put your gloves in your coat pocket now.",
    ],
  },
  亥: {
    text: [
      "床边到厕所的路上，添一盏会自己亮的小灯。地上的电线和小地毯收起来。",
      "Put a night-light between your bed and the bathroom, and take away loose rugs and cables.",
    ],
  },
  子: {
    text: [
      "请人把要紧的电话写成大字，贴在电话旁边：家人、医生、邻居。",
      "Ask somebody to write your important numbers in large figures and put them next to the phone: family, doctor, neighbor.",
    ],
    advice: ["ask"],
  },
  丑: {
    text: [
      "谁来看你，就把想吃的告诉谁，让他们顺路带。",
      "Whoever comes to see you can bring something from the store. Tell them what you'd like to eat.",
    ],
  },
};

/** The heat changes what is good for whom. */
export const oldSummer: OwnMonths = {
  未: {
    love: {
      easy: {
        text: [
          "有人来坐坐，你最舒服。叫上两三个，西瓜切好就行。天太热，打个电话也算。",
          "Good company does you good this month. Have two or three people over; a cut watermelon is all it takes. If it's too hot for visits, a phone call counts.",
        ],
      },
    },
    health: {
      hard: {
        text: [
          "容易累，先防热。中午不出门，水放在看得见的地方，想起来就喝两口；医生嘱咐少喝的，听医生的。头晕、胸口闷，马上叫人，别自己扛。",
          "Tiring, mostly because of the heat. Stay in at noon, and keep water where you can see it, unless your doctor has told you to drink less. If you feel dizzy or your chest feels tight, get help at once. Don't wait to see if it passes.",
        ],
        advice: ["rest"],
      },
    },
  },
};
