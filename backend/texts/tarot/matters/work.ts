/*
 * Stores advice about jobs, colleagues and careers, one saying per tarot theme in Chinese and
 * English. The table is made when the module is first loaded and then shared by all importers, who
 * receive the same object and not a copy. It isn't declared readonly, in contrast to the lists in
 * openings.ts, so the compiler would let code replace an entry, and that change would reach every
 * later reader in the same process. Treat it as fixed text: code that wants to adapt a sentence
 * should build a new string and leave the entry as it is.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Theme } from "#/backend/texts/tarot/themes";

/**
 * Chinese tenths need care in translation: 七分 in drive is seven parts of ten, so the plan goes out
 * at 70 percent, and 一成 in whole is one part of ten, the last 10 percent of a project. Guide sets
 * ten minutes against half a year, and both halves must keep that contrast. Elsewhere the English
 * is looser, as in shake, where the Chinese counts day for day and the English just promises calm.
 * The source has to stay in a Unicode encoding such as UTF-8, not only for the Chinese: the
 * English of shake has accented letters in "résumé", which plain ASCII can't hold.
 */
export const workLines: Record<Theme, Pair> = {
  begin: [
    "工作上先接一小块，做出样子来，位置自然会空给你。",
    "At work, take a small piece first; do it well, and a place opens for you.",
  ],
  skill: [
    "你手上有一样别人做不顺的活，把它做成招牌。",
    "There is one task you do smoothly while colleagues struggle with it, so make it what you are known for.",
  ],
  inner: [
    "开会时没说出口的那个念头，值得写下来再看一遍。",
    "The thought you kept to yourself in the meeting deserves to be written down and read again.",
  ],
  nurture: [
    "带一带新人，顾一顾同事，职场上的人缘就是这样攒下的。",
    "Help a newcomer and look after a colleague, for that is how goodwill at work is saved up.",
  ],
  order: [
    "职责写清楚，截止日定死，工作上一半的麻烦当场消失。",
    "Write down who does what and by when, and half the trouble at work vanishes on the spot.",
  ],
  guide: [
    "去问一位坐过这个位置的人，十分钟能顶半年摸索。",
    "Ask somebody who has held this position, and ten minutes can replace half a year of groping.",
  ],
  union: [
    "一个合拍的搭档，比一个漂亮的头衔更能把事做成。",
    "A partner in step with you gets more done than a handsome title.",
  ],
  drive: [
    "机会认脚步快的人，方案有七分就先交出去。",
    "Opportunity favors quick feet, so hand in the plan when it is seven-tenths ready.",
  ],
  gentle: [
    "把火气留在电梯里，慢慢说，难缠的客户也会跟着慢下来。",
    "Leave your temper in the elevator and speak slowly, and difficult clients slow down too.",
  ],
  alone: [
    "关掉消息，给自己整块的两小时，真正的活在那里面。",
    "Mute the messages and take two whole hours, because that is where the real work lives.",
  ],
  turn: [
    "部门、风向、领导都会变，手艺在身上，换哪班车都坐得稳。",
    "Teams, trends, and bosses change, but with a skill of your own you can ride any train.",
  ],
  fair: [
    "功劳和责任都写在纸面上，日后少很多口舌。",
    "Put both credit and responsibility in writing, and there will be less arguing later.",
  ],
  pause: [
    "先不急着递辞呈，也不急着表忠心，站远一点看看这份工作。",
    "Neither resign nor pledge loyalty yet, and look at this job from a few steps away.",
  ],
  end: [
    "一段差事做到了头，交接得漂亮，就是给下一份工作的介绍信。",
    "A job that has run its course, handed over well, is your letter of introduction to the next.",
  ],
  bound: [
    "留在这个位置是因为喜欢，还是因为怕重来？用一句话答出来。",
    "Do you stay in this position because you like it or because you fear starting over? Answer in one sentence.",
  ],
  shake: [
    "人事变动会打乱座次，简历早更新一天，心里就早稳一天。",
    "Changes at the top reshuffle the seats, and an updated résumé keeps you calm through them.",
  ],
  hope: [
    "你在工作上的付出有人记着，只是回音来得慢。",
    "Somebody is taking note of your effort at work, even if the echo is slow.",
  ],
  fog: [
    "传言跑得比通知快，没有白纸黑字之前，不站队。",
    "Office rumors outrun announcements, so take no side until it is in black and white.",
  ],
  joy: [
    "活做成了就让人知道，一封简短的汇报也是本事。",
    "When the work has succeeded, let it be known, for a short report is a skill too.",
  ],
  call: [
    "想想哪种活你不拿钱也愿意琢磨，职业的方向就在那里。",
    "Think which kind of work you would ponder unpaid, because your direction lies there.",
  ],
  whole: [
    "项目收尾的那一成最见功夫，把门关好再走。",
    "The last tenth of a project shows the master, so close the door properly before you leave.",
  ],
  load: [
    "活越堆越多，是因为你从不说满了，推掉一件不属于你的。",
    "Work piles up on those who never say it is enough, so decline one task that isn't yours.",
  ],
  strife: [
    "有人抢功，也有人推责，只对事说话，把记录留好。",
    "Some colleagues grab credit and some pass blame, so talk about facts and keep your notes.",
  ],
  hurt: [
    "被否掉的是一稿方案，不是你这个人。",
    "What was turned down is one draft, and the person who wrote it still stands.",
  ],
  worry: [
    "把工作上的担心列成单子，能办的写上日期，不能办的划掉。",
    "List your worries about work, give a date to those you can act on, and cross out the rest.",
  ],
  lack: [
    "资源不够的时候，先要人，再要时间，最后才轮到自己熬夜。",
    "When resources run short, ask for people first, then for time, and lose sleep only last.",
  ],
  hold: [
    "老办法用着安稳，也会被人慢慢绕过去，学一样新工具。",
    "Old methods feel safe while the trade walks around them, so learn one new tool.",
  ],
  wait: [
    "机会没到时先备材料，门开的那天，别人还在找钥匙。",
    "While it is too early, get your papers ready, and when the door opens others will still be looking for keys.",
  ],
  past: [
    "旧同事、旧客户里，有一条线可以重新接上。",
    "Among former colleagues and clients there is a thread worth picking up again.",
  ],
  choose: [
    "两个机会放在一起，挑能让你学到东西的那个。",
    "Of two openings, pick the one that will teach you something.",
  ],
  speak: [
    "想要什么，就对能拍板的人说，一次说清，带上数字。",
    "Tell the person who decides what you want: once, clearly, and with numbers.",
  ],
  offer: [
    "有人递来合作的话头，先喝杯咖啡，别急着谈条件。",
    "When somebody suggests working together, have coffee before you discuss terms.",
  ],
  excess: [
    "用力太猛，同事会往后退，深夜的邮件少回一封。",
    "Too much force makes colleagues step back, so send one fewer late-night email.",
  ],
  doubt: [
    "你比自己以为的更胜任，翻翻这一年做成的事就知道。",
    "You are more capable than you think, as a look at what you finished this year will show.",
  ],
  heal: [
    "忙过一场之后，先恢复作息，再恢复野心。",
    "After a hard season at work, bring back your sleep first and your ambition second.",
  ],
  steady: [
    "每天做完一件事，一年以后，别人会管它叫专业。",
    "Finish one thing each day, and in a year others will call it mastery.",
  ],
};
