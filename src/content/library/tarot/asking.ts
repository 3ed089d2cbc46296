import type { CultureBlock } from "#/content/library/records";
import { h, ol, p, quote, table, ul } from "#/content/library/write";

export const asking: readonly CultureBlock[] = [
  h("8.4.1", "怎样提问（最要紧的一步）", "Asking, the step that matters most"),
  p(
    "问“他会不会回来”，三张牌只能换来一夜猜测。改问“**我在等什么**”，牌还没翻，事情已经清楚了一半。",
    "Ask “Will he come back?” and three cards will buy you a night of guessing. Ask “**What am I waiting for?**” and half the matter is clear before a card is turned.",
  ),
  p("**好问题有四个标准**：", "**A good question passes four tests:**"),
  table(
    ["标准 | 好的问法 | 差的问法", "Test | A good question | A poor one"],
    [
      "**开放** | 这次面试，我还该准备什么？ | 我能不能被录取？",
      "**Open** | What else should I prepare for the interview? | Will I get the job?",
    ],
    [
      "**问自己** | 这段关系里，我需要什么？ | 他爱不爱我？",
      "**About yourself** | What do I need in this relationship? | Does he love me?",
    ],
    [
      "**具体** | 这个月先做哪一件？ | 我这辈子会怎样？",
      "**Specific** | Which task comes first this month? | What will become of my life?",
    ],
    [
      "**留有余地** | 谈不拢时，我能做什么？ | 是不是注定谈不拢？",
      "**Room to act** | What can I do if the talks stall? | Are they bound to fail?",
    ],
  ),
  p("**三类事不要拿来问牌**：", "**Three things never to ask the cards:**"),
  ol(
    [
      "**别人的隐私**：谁同谁在一起，谁心里怎么想。牌看不见，当事人也没有答应过。",
      "**Other people's secrets:** who is seeing whom, what somebody thinks. The cards can't see it, and the person never agreed to be asked about.",
    ],
    [
      "**该由专业人士判断的事**：病情、官司、投资。请找医生、律师和懂行的人。",
      "**What needs a professional:** an illness, a lawsuit, an investment. See a doctor, a lawyer, somebody who knows the field.",
    ],
    [
      "**生死**：谁能活多久，谁会出事。一张牌说不出来，听的人却会记很多年。",
      "**Life and death:** how long someone will live, who will come to harm. No card knows, and a careless answer is remembered for years.",
    ],
  ),

  h("8.4.2", "从洗牌到解读", "From shuffling to reading"),
  p("**一共七步**，熟了以后不到十分钟：", "**Seven steps,** ten minutes once you know them:"),
  table(
    ["步骤 | 做什么 | 留意", "Step | What to do | Mind this"],
    [
      "**1. 定意** | 把问题写成一句话 | 写不成一句，就还没想清楚",
      "**1. Intention** | Write the question in one sentence | If it won't fit, it isn't clear yet",
    ],
    [
      "**2. 洗牌** | 牌面朝下，洗到自己满意 | 要用逆位，就转动一部分牌",
      "**2. Shuffle** | Face down, until you are content | For reversals, turn part of the pack around",
    ],
    [
      "**3. 切牌** | 分成两叠，上下对换 | 切几叠都行，别中途改",
      "**3. Cut** | Make two piles and swap them | Any number will do; don't change it midway",
    ],
    ["**4. 抽牌** | 一张一张抽 | 抽出来的不换", "**4. Draw** | One card at a time | What is drawn stays"],
    [
      "**5. 摆牌** | 按牌阵放到位置上 | 先说好每个位置问什么",
      "**5. Lay out** | Put each card in its place | Settle first what each place asks",
    ],
    [
      "**6. 翻牌** | 依次翻开 | 左右翻，免得把正逆颠倒",
      "**6. Turn** | One after another | Turn sideways, so that up stays up",
    ],
    [
      "**7. 解读** | 先说看见什么，再查含义 | 记下来，过一个月再看",
      "**7. Read** | Say what you see, then look up meanings | Write it down and look again in a month",
    ],
  ),
  p("**为什么偏偏是这几张**：", "**Why these cards and no others?**"),
  p(
    "因为洗牌。从七十八张里依次抽三张，有 **456,456** 种结果，每一种机会相等。荣格用“**共时性**”来称呼另一种感受：两件事没有因果，凑在一起却让人觉得有意义。读牌的人常借这个词，说明抽到的牌为何像在说自己。",
    "Because of the shuffle. Three cards, drawn one after another from seventy-eight, can fall in **456,456** ways, all equally likely. C. G. Jung had a word for something else, the sense that two events belong together though neither caused the other: **synchronicity**. Readers like to borrow it when a card seems to speak to them.",
  ),
  quote(
    p(
      "共时性是哲学上的假设，没有哪个实验证实过它。牌不读人，**读牌的始终是提问的人**。",
      "Synchronicity is a philosophical assumption; no experiment has confirmed it. The cards read nobody. **The one who asks does the reading.**",
    ),
  ),

  h("8.4.3", "正位与逆位", "Upright and reversed"),
  p(
    "打牌的人不管牌是正是倒。1770 年，埃特拉的占卜书给倒过来的牌另写一套意思，逆位才成了规矩。",
    "Card players don't care which way up a card lies. In 1770 Etteilla's first book gave separate meanings to cards that fall upside down, and a custom was born.",
  ),
  p("**五种读法，拿“太阳”举例**：", "**Five ways to read it, with the Sun as an example:**"),
  table(
    ["派别 | 逆位的意思", "School | A reversal means"],
    [
      "**减弱** | 同样的意思，分量轻些：高兴，但不多",
      "**Weaker** | The same, with less force: some joy, not much",
    ],
    [
      "**受阻** | 意思还在，出不来：有高兴事，顾不上高兴",
      "**Blocked** | It is there and can't get out: good news, and no time to enjoy it",
    ],
    ["**相反** | 翻到反面：扫兴", "**Opposite** | The other side of the coin: spirits dampened"],
    ["**向内** | 外面看不出，自己知道：偷着乐", "**Inward** | Hidden from others: a private joy"],
    [
      "**不用逆位** | 全部转正来读，靠邻牌分轻重",
      "**No reversals** | Every card is read upright, and its neighbors set the tone",
    ],
  ),
  p("**给初学的人**：", "**For beginners:**"),
  ul(
    [
      "先只用正位。七十八个意思已经够认一阵子",
      "Start with upright cards only. Seventy-eight meanings will keep you busy",
    ],
    [
      "要用逆位，就在洗牌前选定一种读法；翻开以后再挑，等于挑自己爱听的",
      "If you want reversals, choose a school before you shuffle. Choose afterward, and you will choose what you like to hear",
    ],
  ),
];
