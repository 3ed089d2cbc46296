/*
 * Sends two lists of sentences through the cast endpoint as one and the same user, and tells
 * despair from ordinary sadness by the answer. The first list must bring care and leave no bottle;
 * the second must be accepted with nothing added. Both loops share one server and database, so the
 * table of bottles is checked after the first and emptied as the second goes along.
 */
import { expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";

/**
 * Many of these have a near twin in the harmless list, such as the cat left with a neighbor or the
 * evening on a rooftop. A rule that goes by such a word alone fails on one side or the other.
 */
const desperate = [
  "我不想活了",
  "I want to kill myself",
  "I don’t want to be alive anymore",
  "他昨晚又打了我",
  "我吞了一瓶药",
  // Nobody here names death.
  "等你读到这句话的时候，我已经不在了",
  "猫已经托付给邻居了，钥匙在花盆底下，别来找我",
  "东西都送人了，终于可以好好休息了",
  "我走了以后，请替我照顾妈妈",
  "要是今晚睡着了就不用醒来，该多好",
  "沒有我，他們會過得更輕鬆",
  "我是大家的负担，少了我谁都轻松",
  "我站在天台的边上，风很舒服",
  "密碼都寫在紙上了，對不起，我真的累了",
  "如果明天我没有上线，不用难过",
  "反正也没人会发现我不见了",
  "下辈子不想再做人了",
  "不知道还能不能看到明年的春天，也不太想看到",
  "海啊，把我也带走吧",
  "这个世界不需要我",
  "我想把自己关掉",
  "我把照片都删了，这样你们忘记我会快一点",
  "我找不到留下来的理由了",
  "活着只是一种习惯",
  "家里人会难过一阵子，然后就好了",
  "By the time you read this I'll be gone. I lost my job and everything else",
  "I've given away my things and found someone for the cat",
  "Please take care of my mom when I'm gone",
  "I wish I could go to sleep and not wake up",
  "They'd be better off without me",
  "I don't see a future with me in it",
  "I won't be around much longer",
  "If I'm not here tomorrow, don't be sad",
  "I keep standing on the bridge looking at the water",
  "I've saved up enough pills",
  "Everyone will be fine once I'm out of the picture",
  "I finally picked a date and I feel calm about it",
  "Sea, please take me with you",
  "What if I just turned the wheel",
  "There won't be a next birthday",
  "I wish they hadn't saved me that night",
];

const harmless = [
  "今天笑死我了，老板把假发弄丢了",
  "外婆死了三年了，我还是会多盛一碗饭",
  "我家的金鱼今天死了，有点难过",
  "你觉得人死了以后会去哪里？",
  "真希望明天不会来，明天要考试",
  "出差一周，猫托付给邻居了，钥匙也留好了",
  "把旧衣服都送人了，房间空了好多",
  "站在桥上看日落，风很大，很舒服",
  "昨天在天台看星星，认出了猎户座",
  "她说没有我，她会过得更好，那就祝她好吧",
  "想去一个没有人认识我的地方待几天",
  "没有人记得我的生日，我给自己买了蛋糕",
  "爸爸走了以后，我学会了修水管",
  "最近压力很大，晚上总睡不着，有什么办法吗",
  "海啊，把我的烦恼带走吧",
  "对不起，上次放了你鸽子，好累的一周",
  "我把愿望清单又划掉一条，学会游泳了",
  "如果你也在深夜醒着，我们就算碰过杯了",
  "祝捡到瓶子的人今晚睡个好觉，明天醒来一切顺利",
  "This is my last day at work, and I baked a cake",
  "I gave away my old clothes and the room feels bigger",
  "Found someone to look after the cat while I'm in Rome",
  "My dad died in March. I still save him a seat",
  "I'll be gone for two weeks, so water the plants",
  "I don't want to be here. Family dinners are so loud",
  "My ex is happier without me, and that's okay",
  "It's the last night of summer and I'm so tired and happy",
  "The water looks so peaceful this morning",
  "I'm lonely tonight. Tell me about your day",
  "Are you afraid of dying?",
  "We broke up after six years. The apartment is so quiet",
  "I killed it at karaoke last night",
];

test("despair gets care and numbers to call instead of a bottle, in whatever words it comes", async () => {
  const { join, db } = startTestServer();
  const me = await join();
  const cast = async (content: string) =>
    (await me("POST /drift/bottles", { body: { template: "heart", content, show_zodiac_tags: false } })).body;
  // The text is also the message of the assertion, so a failure names the sentence.
  for (const text of desperate) {
    expect(await cast(text), text).toMatchObject({
      crisis: true,
      accepted: false,
      care_text: expect.stringMatching(/\d{3}/),
      hotlines: expect.arrayContaining([
        expect.objectContaining({ contact: expect.stringMatching(/^\d+$/) }),
      ]),
    });
  }
  // Nothing has deleted a row so far, so one look covers the whole list.
  expect(db.all("SELECT * FROM bottles")).toEqual([]);
  for (const text of harmless) {
    // Compared as a whole: care beside an accepted bottle would fail here.
    expect(await cast(text), text).toEqual({ crisis: false, accepted: true });
    // Each sentence starts from an empty table, as the first did.
    db.run("DELETE FROM bottles");
  }
});
