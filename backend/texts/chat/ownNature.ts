import type { Pair } from "#/backend/texts/choose";
import type { Topic } from "./topics/topic";

/** What the day stem of a chart has to say in a conversation. */
export const ownNature: Record<string, Record<Topic["side"], Pair>> = {
  甲: {
    rest: [
      "你是甲木，习惯站着扛。靠一会儿墙吧，树不会因此矮一截。",
      "You're Jia Wood, a tree that copes by standing. Lean on something. You won't get any shorter.",
    ],
    people: [
      "你是甲木，性子直，弯腰道歉最难。“刚才我急了”，就五个字。",
      'You\'re Jia Wood, straight up and down, and sorry comes hard. "I got carried away" will do.',
    ],
    doing: [
      "你是甲木，长得慢，可每年一圈都算数。别拿今天的高度吓自己。",
      "You're Jia Wood. You grow slowly, and every ring counts. Don't judge yourself by today's height.",
    ],
  },
  乙: {
    rest: [
      "你是乙木，看着软，其实一直在使劲攀。今天让墙自己站着。",
      "You're Yi Wood. You look soft, and you're always holding on. Let the wall stand by itself today.",
    ],
    people: [
      "你是乙木，会绕着人走，绕久了别人就不知道你要什么。这次直说一句。",
      "You're Yi Wood and good at going around people. After a while they can't tell what you want. Say it straight this once.",
    ],
    doing: [
      "你是乙木，哪儿有缝往哪儿长。这条路堵了，看看旁边那条。",
      "You're Yi Wood: you grow wherever there's a gap. If this way is blocked, look right next to it.",
    ],
  },
  丙: {
    rest: [
      "你是丙火，照了别人一整天。太阳也下山，你也可以。",
      "You're Bing Fire, and you've shone on people all day. The sun sets. So may you.",
    ],
    people: [
      "你是丙火，热得快，说得也快。先数三下，话就不烫了。",
      "You're Bing Fire: quick to warm, quick to speak. Count to three, and it won't scald.",
    ],
    doing: [
      "你是丙火，开头最亮，怕的是后半程。找个人陪你走完下午。",
      "You're Bing Fire, brightest at the start. It's the second half you need company for.",
    ],
  },
  丁: {
    rest: [
      "你是丁火，一盏小灯，油是要添的。今晚先添自己的。",
      "You're Ding Fire, a small lamp, and lamps need oil. Tonight, fill your own first.",
    ],
    people: [
      "你是丁火，谁冷谁热你都看得见，自己的委屈却压在灯座底下。拿出来给一个人看看。",
      "You're Ding Fire. You notice who's cold, and you keep your own hurt under the lamp. Show it to one person.",
    ],
    doing: [
      "你是丁火，照不了整条街，照一张桌子绰绰有余。就做桌上这一件。",
      "You're Ding Fire. You can't light the street, but a desk is easy. Do what's on the desk.",
    ],
  },
  戊: {
    rest: [
      "你是戊土，大家都来靠你，没人问山累不累。我问一句：累不累？",
      "You're Wu Earth. Everyone leans on a mountain, and nobody asks whether it's tired. I'm asking.",
    ],
    people: [
      "你是戊土，心里早翻了篇，脸上还没动静。告诉对方一声，别让人猜山的表情。",
      "You're Wu Earth. You've long forgiven them, and your face hasn't moved. Say it. Nobody can read a mountain.",
    ],
    doing: [
      "你是戊土，定了就不爱改。先定一小块，留着后面再挪的余地。",
      "You're Wu Earth, and once you've decided, that's that. So decide a small piece first.",
    ],
  },
  己: {
    rest: [
      "你是己土，谁的种子都往你这儿撒。今天挂个牌子：休耕一天。",
      "You're Ji Earth, and everyone plants their things in you. Put up a sign today: field resting.",
    ],
    people: [
      "你是己土，记得每个人爱吃什么，就是忘了说自己想吃什么。这回先说你的。",
      "You're Ji Earth. You remember what everybody likes and forget to say what you'd like. You first, this time.",
    ],
    doing: [
      "你是己土，慢慢养，什么都能活。别天天把种子挖出来看。",
      "You're Ji Earth. With time, things grow on you. Just stop digging up the seeds to check.",
    ],
  },
  庚: {
    rest: [
      "你是庚金，绷得最紧的时候最容易缺口。刀也要入鞘。",
      "You're Geng Metal, and an edge chips when it's under strain. Even swords go back in the sheath.",
    ],
    people: [
      "你是庚金，讲道理一刀见底。对亲近的人，刀背也够用。",
      "You're Geng Metal, and your arguments cut to the bone. For people you love, the blunt side will do.",
    ],
    doing: [
      "你是庚金，越磨越快，就怕闲着生锈。挑最硬的那块先动手。",
      "You're Geng Metal: work keeps you sharp, and waiting makes you rust. Start with the hardest piece.",
    ],
  },
  辛: {
    rest: [
      "你是辛金，一点划痕能看一晚上。远一尺看，还是亮的。",
      "You're Xin Metal, and one scratch can keep you up all night. Step back a foot. It still shines.",
    ],
    people: [
      "你是辛金，一句话能在心里打磨好几天。问一声“你刚才是什么意思”，省三天工。",
      'You\'re Xin Metal, and you can polish one remark for days. "What did you mean by that?" saves you the work.',
    ],
    doing: [
      "你是辛金，总想再磨一遍。这回磨到八分，先拿出去给人看。",
      "You're Xin Metal and always want one more polish. Stop at eighty percent this time, and show it to someone.",
    ],
  },
  壬: {
    rest: [
      "你是壬水，念头多得像支流。睡前给它们修条岸：写在纸上，就不往床上流了。",
      "You're Ren Water, and your thoughts run in every direction. Give them banks: on paper, they won't flood the bed.",
    ],
    people: [
      "你是壬水，来去都快，别人还在原地等你。走之前，说一声几点回来。",
      "You're Ren Water: you come and go, and people are still standing where you left them. Tell them when you'll be back.",
    ],
    doing: [
      "你是壬水，路子多，也容易分岔。这个礼拜只留一条河道。",
      "You're Ren Water, with plenty of ways through, and it's easy to split up. Keep to one channel this week.",
    ],
  },
  癸: {
    rest: [
      "你是癸水，别人的情绪落在你身上，都渗进去了。洗个澡，把今天的冲掉。",
      "You're Gui Water. Other people's moods fall on you and soak in. Take a shower and rinse off the day.",
    ],
    people: [
      "你是癸水，话在心里下了一夜雨，地上却看不见。告诉他哪里湿了。",
      "You're Gui Water. It's rained in you all night, and nobody outside has seen a drop. Tell them where it's wet.",
    ],
    doing: [
      "你是癸水，一滴一滴，石头也能穿。每天一点点，比拼一个通宵像你。",
      "You're Gui Water, and drop by drop, you get through stone. A little every day suits you better than one heroic night.",
    ],
  },
};
