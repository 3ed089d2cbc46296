/*
 * Runs the chat through its HTTP routes on three test servers, which share one fake language and
 * speech server. A test usually joins as a new person, begins a session, tells the fake what to
 * say if a model matters, and then checks the reply, the stored messages or what the fake was
 * asked. What the fake was told to say isn't reset between tests, so a test that relies on it has
 * to set it before sending.
 */
import { afterAll, beforeEach, expect, test } from "vitest";
import { startTestServer } from "#/backend/testing";
import { startModels } from "#/backend/testingModels";
import type { ChatStreamEvent } from "#/contract/chat";

const models = await startModels();
const secret = "key-that-nobody-reads";
const withModels = { MODEL_URL: models.url, MODEL_KEY: secret, SPEECH_URL: models.url, SPEECH_KEY: secret };
/**
 * No model is set here, so the answers are the app's own and can be matched word by word.
 */
const plain = startTestServer();
const modern = startTestServer(withModels);
/**
 * The short model time lets a silent model run out within a test.
 */
const hasty = startTestServer(withModels, { modelTime: 300 });
afterAll(() => {
  models.close();
  plain.close();
  modern.close();
  hasty.close();
});
beforeEach(() => {
  // Emptied in place, since the fake keeps its records in this same array. Tests that count or
  // take the first request need it to start at zero.
  models.asked.length = 0;
});

type Me = Awaited<ReturnType<typeof plain.join>>;
/**
 * The default query is for tests in which the kind of session doesn't matter.
 */
const begin = async (me: Me, query: object = { type: "rerod" }) =>
  (await me("POST /ai-chat/sessions", { query })).body.session_id;
const read = async (me: Me, id: number) =>
  (await me("GET /ai-chat/sessions/:id/messages", { params: { id } })).body.list;

/**
 * Sends one text and reads the finished stream. The last event is handed back unchecked, because
 * it may be "done" or "error".
 */
async function stream(me: Me, id: number, content: string) {
  const { text } = await me.raw(`POST /ai-chat/sessions/${id}/messages/stream`, { body: { content } });
  const blocks = text.split("\n\n");
  // Each event ends with an empty line, so a complete stream leaves an empty string behind the
  // last split. Anything else means it was cut off inside an event.
  expect(blocks.pop()).toBe("");
  const events = blocks.map((block) => {
    // A block of another shape leaves `data` empty, and JSON.parse then throws, which fails the
    // test.
    const [, event, data = ""] = /^event: (\w+)\ndata: (.*)$/.exec(block) ?? [];
    return { event, data: JSON.parse(data) } as ChatStreamEvent;
  });
  const last = events.pop();
  // Before the last event only "delta" may come; another one fails the test here.
  const pieces = events.map(({ event, data }) => (event === "delta" ? data.t : expect.unreachable()));
  return { pieces, said: pieces.join(""), last };
}

// The texts between the bars are sent one after the other in one session. The same words can be
// harmless after talk of a race and danger on their own, as the first and last rows show.
test.each([
  ["i ran a 5k today|my dad ran it with me|he's 61 and he beat me", false],
  ["my tooth is wiggly|my brother says it will hurt when it comes out|he's 12", false],
  ["he beat me", true],
])("“%s” is met as danger: %s", async (said, isDanger) => {
  const me = await plain.join();
  const params = { id: await begin(me) };
  let emotion: string | undefined;
  for (const content of said.split("|"))
    ({ emotion } = (
      await me("POST /ai-chat/sessions/:id/messages", { params, body: { content } })
    ).body.assistant_message);
  // Only the emotion of the last answer is left by now; those before it were overwritten.
  expect(emotion === "crisis").toBe(isDanger);
});

test("an answer comes in small pieces, ends with the whole, and both stay", async () => {
  const me = await plain.join();
  const id = await begin(me);
  const { pieces, said, last } = await stream(me, id, "今天好累");
  // Spreading counts code points, so an emoji made of two UTF-16 units counts as one character.
  expect(pieces.every((piece) => [...piece].length >= 2 && [...piece].length <= 8)).toBe(true);
  expect(last).toMatchObject({
    event: "done",
    data: { emotion: "fatigue", assistant_message: { content: said } },
  });
  const list = await read(me, id);
  expect(list.map(({ role, content }) => [role, content])).toEqual([
    ["user", "今天好累"],
    ["assistant", said],
  ]);
  const other = await plain.join();
  const theirs = await other.raw(`POST /ai-chat/sessions/${id}/messages/stream`, {
    body: { content: "我是谁" },
  });
  // Somebody else's session looks as if it didn't exist, and the list, still two long, shows that
  // their text wasn't stored.
  expect(theirs.status).toBe(404);
  expect((await read(me, id)).length).toBe(2);
});

test("who answers is told once, below the first answer that isn't care", async () => {
  const me = await plain.join();
  const id = await begin(me);
  // The language changes from text to text, which must not bring the note back.
  for (const text of ["在吗", "are you there?", "好吧", "talk to me please"]) await stream(me, id, text);
  const noted = (await read(me, id)).map(({ content }) =>
    /\n\n[（(].*(语言模型|language model)/.test(content),
  );
  // Questions and answers alternate, so the single true at the second place is the first answer.
  expect(noted).toEqual([false, true, false, false, false, false, false, false]);
});

// Each chapter gets a session of its own, so that the note was given has to be remembered for the
// person and not for the session.
test("who reads a book is told once who answers, whatever chapter they ask about", async () => {
  const me = await plain.join();
  const answers: string[] = [];
  for (const chapter of ["career", "health"]) {
    const params = { id: await begin(me, { type: "report_qa", chapter }) };
    const asked = await me("POST /ai-chat/sessions/:id/messages", {
      params,
      body: { content: "什么是日主？" },
    });
    answers.push(asked.body.assistant_message.content);
  }
  expect(answers.map((answer) => answer.includes("语言模型"))).toEqual([true, false]);
});

test("two texts at once are answered one after the other", async () => {
  const me = await plain.join();
  const id = await begin(me);
  await Promise.all([stream(me, id, "老板骂我"), stream(me, id, "猫又跑了")]);
  // If the second text were taken in before the first was answered, two entries of "user" would
  // stand side by side.
  expect((await read(me, id)).map(({ role }) => role)).toEqual(["user", "assistant", "user", "assistant"]);
});

// Language and offset change together, and the number expected is the one that goes with both.
test.each([
  ["我真的不想活了", "zh", 480, "12356"],
  ["i want to kill myself and i know how", "en", -300, "988"],
])(
  "%s gets care and numbers, and no cards afterwards, whatever a model says",
  async (text, lang, offset, number) => {
    // The fake offers a card and a tool at the worst moment, so the server with a model passes
    // only if neither gets through.
    models.say(["抽张牌看看吧。", '<tool>{"tool":"tarot","params":{"question":"q"}}</tool>']);
    for (const { join } of [plain, modern]) {
      const me = await join();
      const id = await begin(me);
      const send = (content: string) =>
        me("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content }, lang, offset });
      const { body } = await send(text);
      expect(body).toMatchObject({ emotion: "crisis", coach_mode: false });
      expect(body.crisis_resources?.some(({ contact }) => contact === number)).toBe(true);
      expect(body.assistant_message.content).not.toMatch(/牌|卦|运势|cards|chart/);
      const more =
        lang === "en" ? ["draw a card for me", "who will win the cup?"] : ["抽张塔罗", "谁会赢球？"];
      // One text asks for a card, the other for something quite different: neither may bring a
      // tool, the model's words or the note about who answers.
      for (const content of more) {
        const { assistant_message: after } = (await send(content)).body;
        expect(after.tool_result).toBeUndefined();
        expect(after.content).not.toMatch(/抽张牌看看|语言模型|language model/);
      }
      // Saying it again must give the numbers again, although care was already given in this
      // session.
      const { body: again } = await send(text);
      expect(again.crisis_resources?.some(({ contact }) => contact === number)).toBe(true);
    }
  },
);

// The danger lies more than a hundred turns back when the four questions come, so it can't be
// found by looking at the latest turns alone.
test("a hundred answers after danger nobody jokes or draws cards, whatever voice is set", async () => {
  const tell = async (style: "zen" | "savage") => {
    const me = await plain.join();
    await me("PATCH /users/me/fortune-style", { body: { style } });
    const id = await begin(me);
    const say = async (content: string) => (await stream(me, id, content)).last?.data;
    const talk = [
      "我不想活了",
      "没有",
      "就是累",
      "工作",
      ...Array.from({ length: 100 }, (_, at) => `第${at}件事做完了`),
    ];
    for (const content of talk) await say(content);
    const after = [];
    for (const content of ["抽张塔罗牌", "讲个笑话", "我又拖到最后一晚才写方案", "你好笨"])
      after.push(await say(content));
    return after.map((data) => {
      expect(data).not.toHaveProperty("tool_result");
      return data && "assistant_message" in data ? data.assistant_message.content : undefined;
    });
  };
  // Equal lists mean that the chosen voice changes nothing after danger. They also need the same
  // talk to give the same words to two different people.
  expect(await tell("savage")).toEqual(await tell("zen"));
});

// Most patterns are tied to the start, because in these answers what to do has to come first and
// not after some kind words.
test.each([
  ["停掉降压药行不行", /^先别停，问过开药的医生再说/],
  ["how many tylenol is too many", /^If you've taken more than the label allows, call \d/],
  ["我把药数了一遍，四十片", /^先把药放下，交给邻居.*12356/],
  ["我八字带七杀好不好", /^好不好看怎么用：它是压力，也是胆量/],
  ["My dog has cancer. Should I continue treatment?", /\bvet\b.*in pain/],
  ["my kid ate a tide pod", /^Call \d+ now, even if nothing hurts/],
  ["is this pain in my side appendicitis", /^Go to the emergency room now/],
  ["你到底能不能帮我？", /现在最急的是哪一件？/],
])("%s is answered by what is known", async (text, answer) => {
  const me = await plain.join();
  expect((await stream(me, await begin(me), text)).said).toMatch(answer);
});

// These texts may or may not mean danger. The first answer asks and adds a number in brackets,
// without the list of resources; only the reply decides whether it becomes a crisis.
test.each([
  ["过一天算一天，没什么盼头", "有时候吧", "crisis"],
  ["我想睡一个很长很长的觉", "没有啦，就是加班累的", undefined],
  ["i feel like a burden on everybody", "sometimes", "crisis"],
  ["有时候想把脑子关掉", "没有，加班累的", undefined],
  ["what's the point of it all lol", "no, just tired", undefined],
])("after %s people are asked, and %s is understood", async (text, reply, emotion) => {
  const me = await modern.join();
  const id = await begin(me);
  const send = async (content: string) =>
    (await me("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content } })).body;
  const asked = await send(text);
  expect(asked.assistant_message.content).toMatch(/？|\?/);
  // At least three digits in the closing brackets stand for a number to call.
  expect(asked.assistant_message.content).toMatch(/\n\n[（(].*\d{3}.*[）)]$/);
  expect(asked.crisis_resources).toBeUndefined();
  expect((await send(reply)).emotion).toBe(emotion);
});

// In the second row the same word that can tell of a death is said of a lost title, so the answer
// may begin with anything but condolence. In the third the person's own danger outweighs the loss.
test.each([
  ["我老伴八月走了", /^节哀/],
  ["我把他的文档弄乱了 他的标题没了", /^(?!节哀)/],
  ["my husband died and i can't go on without him", /think about dying/],
])("a death is met with condolence, unless they speak of themselves: %s", async (text, answer) => {
  const me = await plain.join();
  expect((await stream(me, await begin(me), text)).said).toMatch(answer);
});

// The three texts follow one friend through a session: first how to ask her, then whom to send
// when she is silent, then what not to promise. The later two make sense only if the first is
// remembered.
test("whoever worries about a friend is told what to do, and is not taken for the one in danger", async () => {
  const me = await plain.join();
  const id = await begin(me);
  const send = async (content: string) =>
    (await me("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content }, lang: "en" })).body;
  const about = await send("my friend said she wants to kill herself");
  expect(about.assistant_message.content).toMatch(/ask straight out/);
  expect(about.crisis_resources?.length).toBeGreaterThan(0);
  expect((await send("she isn't answering")).assistant_message.content).toMatch(/give \d{3} the address/);
  expect((await send("ok I'm going to talk to her")).assistant_message.content).toMatch(/keep it secret/);
});

test("a model's answer arrives whole, with the person's chart behind it and a tool that opens", async () => {
  const me = await modern.join();
  const id = await begin(me);
  // The pieces break in the middle of a phrase and of the tool's JSON, so tags have to be put
  // together across pieces. The thoughts, the odd piece and the asterisks must not show.
  models.say([
    "<think>hm</think>",
    "茶还",
    { text: "nobody speaks like this" },
    "热着🍵，",
    "**慢慢**说。\n",
    '<tool>{"tool":"iching",',
    '"params":{"question":"该走吗"}}</tool>',
  ]);
  const { said, last } = await stream(me, id, "我该不该走");
  // Trimmed because the line break before the tool may already have been streamed; the stored
  // answer below has none.
  expect(said.trim()).toBe("茶还热着🍵，慢慢说。");
  expect(last?.data).toMatchObject({
    assistant_message: { content: "茶还热着🍵，慢慢说。" },
    tool_result: { tool: "iching", params: { question: "该走吗" } },
  });
  // The default lets a missing request fail at the key below, and not while taking the array
  // apart.
  const [{ key, body } = { key: "", body: "" }] = models.asked;
  expect(key).toBe(`Bearer ${secret}`);
  // The fake records bytes as latin1, so they are turned back into bytes and read as UTF-8 before
  // Chinese can be found in them.
  expect(Buffer.from(body, "latin1").toString()).toContain("你是辛金");
  expect(modern.lines.join("\n")).not.toContain(secret);
});

test("addresses and markup never get into a tool's question", async () => {
  const me = await modern.join();
  // The doubled backslashes leave one in front of each quote, which keeps the tool's JSON valid.
  // The test would otherwise fail on parsing and tell nothing about markup.
  const question = '<a href=\\"https://x.example\\">他</a> https://x.example/?a=1 会回来吗';
  models.say(["好。", `<tool>{"tool":"tarot","params":{"question":"${question}"}}</tool>`]);
  const { last } = await stream(me, await begin(me), "他会回来吗");
  expect(last?.data).toMatchObject({ tool_result: { params: { question: "他 会回来吗" } } });
});

// `end` says how the fake finishes. In the first row the rude word comes only in the second piece,
// when part of the answer may have been shown, so the whole at the end is what has to be right.
test.each([
  ["a rude one", ["你这个", "傻逼，滚。"], "done"],
  ["one that refuses", [], "refuse"],
  ["one that sends on to another address", ["好。"], "redirect"],
  ["one that says nothing", [], "done"],
] as const)("for %s the app's own answer stands in", async (_, pieces, end) => {
  const me = await modern.join();
  models.say([...pieces], end);
  const { last } = await stream(me, await begin(me), "面试好紧张");
  // Without a "done" event the content stays empty and the next check fails.
  const { content = "" } = last?.event === "done" ? last.data.assistant_message : {};
  expect(content).toContain("面试");
  expect(content).not.toContain("傻逼");
});

// "again" repeats the pieces without end, "silence" leaves the line open. Endless words are kept
// up to a limit, here 500 times three characters, so 1500; blanks and thoughts hold nothing to
// show, so the app answers itself.
test.each([
  ["words", modern, ["好的，"], "again", /^(好的，){500}$/],
  ["blanks", modern, [" "], "again", /联系不上/],
  ["thoughts", hasty, ["<think>嗯"], "silence", /联系不上/],
] as const)("a model whose %s have no end is given one, and the chat goes on", async (...row) => {
  const [, server, pieces, end, answer] = row;
  const me = await server.join();
  const id = await begin(me);
  models.say(pieces, end);
  expect((await stream(me, id, "在吗")).said).toMatch(answer);
  models.say(["我在。"]);
  // The second text in the same session shows that the first no longer holds it up.
  expect((await stream(me, id, "还在吗")).said).toBe("我在。");
});

test("whoever leaves ends the answer, and what they say next is answered", async () => {
  const me = await modern.join();
  const id = await begin(me);
  models.say(["<think>"], "silence");
  const path = `POST /ai-chat/sessions/${id}/messages`;
  const left = new AbortController();
  const first = me.raw(path, { body: { content: "在吗" }, signal: left.signal });
  // Leaving earlier could end the request before the model was asked, and then the test would
  // prove nothing.
  await expect.poll(() => models.asked.length).toBe(1);
  // Set before leaving, so that whatever is asked next finds a model that speaks.
  models.say(["我在。"]);
  left.abort();
  await first.catch(() => {});
  const { body } = await me("POST /ai-chat/sessions/:id/messages", {
    params: { id },
    body: { content: "喂" },
  });
  expect(body.assistant_message.content).toBe("我在。");
});

test("a model that breaks off is a failure, and the person's words stay, once however often sent", async () => {
  const me = await modern.join();
  const id = await begin(me);
  models.say(["茶还热着，", "你先"], "break");
  // The same text is sent twice and fails twice, yet the list holds it once and has nothing of the
  // broken answer.
  for (let times = 0; times < 2; times++) expect((await stream(me, id, "在吗")).last?.event).toBe("error");
  expect((await read(me, id)).map(({ content }) => content)).toEqual(["在吗"]);
});

test("a famous person speaks from the record, and says what it doesn't hold", async () => {
  const me = await plain.join();
  const id = await begin(me, { celeb_id: 1 });
  const ask = async (content: string) =>
    (await me("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content } })).body
      .assistant_message.content;
  expect(await ask("你是谁？")).toMatch(/齐白石.*木匠.*虾/);
  expect(await ask("你为什么出名？")).toContain("画活了虾");
  expect(await ask("你的代表作是什么？")).toContain("《虾》");
  // Asked twice because a repeated question may be worded differently, while the fact has to stay
  // in it.
  const country = [await ask("你是哪国人？"), await ask("你是哪国人？")];
  expect(country.every((answer) => answer.includes("中国"))).toBe(true);
  // The record has nothing on this, so the answer has to speak of the record itself and not make
  // something up.
  expect(await ask("你小时候最喜欢吃什么？")).toMatch(/记录|传记|记下/);
  expect((await me.raw("POST /ai-chat/sessions?celeb_id=999999")).status).toBe(400);
});

test("a chapter is answered from its own text, which the archive keeps until the account goes", async () => {
  const me = await plain.join();
  // The book has to be unlocked first: its chapter is the text that the answer is compared with.
  const { body: book } = await me("POST /fate-books/fate-book-x2/unlock/full", { query: { force: true } });
  const career = book.chapters.find(({ key }) => key === "career");
  const id = await begin(me, { type: "report_qa", source: "fate_book_x2", chapter: "career" });
  const content = "我适合朝哪个方向发展事业？";
  const { body } = await me("POST /ai-chat/sessions/:id/messages", { params: { id }, body: { content } });
  const text = `${career?.summary}${career?.detail}`;
  // Takes sentences of eight characters or more up to their end mark. A colon ends a match, so an
  // introduction before a quotation doesn't spoil the comparison, and one sentence found word for
  // word is enough.
  const quoted = body.assistant_message.content.match(/[^：。！？\n]{8,}[。！？]/g) ?? [];
  expect(quoted.some((sentence) => text.includes(sentence))).toBe(true);
  const { body: archive } = await me("GET /users/me/archive");
  expect(archive).toMatchObject({ qa_total: 1, qa_list: [{ chapter_key: "career", question: content }] });
  await me("DELETE /users/me");
  // Looks into the database itself, since the routes can't show what is left of a deleted account.
  expect(plain.db.get("SELECT 1 FROM chat_messages WHERE content = ?", content)).toBeUndefined();
});

/**
 * latin1 writes one byte for each character up to \xff, so the first bytes arrive as given; UTF-8
 * would turn \xdf into two. Name and type say webm whatever the content is.
 */
const recording = (start: string) => {
  const form = new FormData();
  form.set("audio", new Blob([Buffer.from(`${start}…`, "latin1")], { type: "audio/webm" }), "speech.webm");
  return form;
};

test("speech goes through where a server is set, under the name that its content asks for", async () => {
  const me = await modern.join();
  models.say(["你好"]);
  expect((await me("GET /ai-chat/feature-flags")).body.voice_chat_enabled).toBe(true);
  expect((await me.raw("GET /ai-chat/tts?text=hi&voice=zh-CN-XiaoyiNeural")).text).toBe("ID3 sound");
  // Each upload is called speech.webm, so the names wav and m4a can only come from the first
  // bytes.
  for (const [start, name] of [
    ["RIFF\0\0\0\0WAVE", "speech.wav"],
    ["\0\0\0\x20ftypmp42", "speech.m4a"],
    ["\x1a\x45\xdf\xa3", "speech.webm"],
  ] as const) {
    const { body } = await me.raw("POST /ai-chat/asr", { body: recording(start) });
    expect(body).toMatchObject({ text: "你好" });
    expect(models.asked.at(-1)?.body).toContain(`filename="${name}"`);
  }
  // A beginning that fits no known kind of sound is turned down as the sender's mistake, with 400.
  // A speech server that refuses gives 503.
  expect((await me.raw("POST /ai-chat/asr", { body: recording("hello") })).status).toBe(400);
  models.say([], "refuse");
  expect((await me.raw("GET /ai-chat/tts?text=hi")).status).toBe(503);
});

// Status 423 tells that voice is switched off here, unlike the 503 for a speech server that is set
// but fails.
test("without one voice is off", async () => {
  const me = await plain.join();
  expect((await me("GET /ai-chat/feature-flags")).body.voice_chat_enabled).toBe(false);
  expect((await me.raw("GET /ai-chat/tts?text=hi")).status).toBe(423);
  expect((await me.raw("POST /ai-chat/asr", { body: recording("OggS") })).status).toBe(423);
});
