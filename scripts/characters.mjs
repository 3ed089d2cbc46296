// The table by which the app itself writes what arrives in simplified characters, such as the day's reading.
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));
const sources = ["backend", "contract", "lore", "src/content"];
const traditionalFolders = ["src/locales/zh-Hant", "src/content/legal/zh-Hant", "src/content/guide/zh-Hant"];
/** They have traditional files of their own. */
const written = ["src/content/legal", "src/content/guide"];
const longest = 4;

/** Words whose characters have several forms, for texts that stand in no file, such as what a model writes. */
const known =
  "制度 制定 制止 体制 限制 强制 节制 制作 制造 复杂 复习 复制 恢复 康复 往复 报复 征服 征途 征程 长征 象征 特征 征求 征兆 " +
  "台风 舞台 后台 皇后 王后 后面 然后 干部 树干 骨干 能干 干活 干事 若干 干扰 干涉 干杯 干旱 面包 面粉 面试 表面 里面 邻里 " +
  "几乎 茶几 余生 多余 剩余 斗争 奋斗 北斗 星斗 泰斗 谷物 山谷 稻谷 松开 轻松 松树 系列 体系 维系 系上 征收 出征 卷入 试卷 " +
  "范围 模范 姓范 云海 人云亦云 准时 标准 不准 丰富 丰收 郁闷 浓郁 馥郁 咸淡 老少咸宜 冬天 咚咚 布满 分布 散布 才能 刚才 " +
  "须要 必须 胡须 胡同 胡说 致力 精致 细致 周末 一周 周围 注意 注定 关注 赞美 克服 攻克 占有 占领 仆人 朴素 只有 只是 只要 船只 " +
  "宿舍 校舍 房舍 舍得 后土 尽管 尽量 尽早 生姜 姜汤 抵御 防御 吁气 呼吁 " +
  "换条干净 一出戏 咸鱼 咸菜 太咸 咸了 困了 犯困 面条 吃面 碗面 煮面 汤面 生克 相克 克我 冲动 冲着 系鞋带 晒干 擦干 " +
  "0签 1签 2签 3签 4签 5签 6签 7签 8签 9签 " +
  "護佑系 增財系 長壽系 賜福系 功名系 姻緣系";

const filesOf = (folder) =>
  readdirSync(join(root, folder), { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return written.includes(path) ? [] : filesOf(path);
    return /\.(ts|json)$/.test(path) && !path.includes(".test.") ? [path] : [];
  });
const chineseIn = (folder) =>
  filesOf(folder).flatMap(
    (path) =>
      readFileSync(join(root, path), "utf8").match(/[\p{Script=Han}，。、；：！？「」“”—…·\d]+/gu) ?? [],
  );

/** The characters that every reader of simplified Chinese knows. */
function common() {
  const decode = new TextDecoder("gb2312");
  const all = [];
  for (let row = 0xb0; row < 0xd8; row++)
    for (let cell = 0xa1; cell < 0xff; cell++) all.push(decode.decode(Uint8Array.of(row, cell)));
  return all;
}

/**
 * What most texts make of each character, and the words in which it is written otherwise; each beside its
 * new form, which is as long: "们們", "头发頭髮".
 */
export function characterTable(traditional) {
  const pairs = [...new Set([...sources.flatMap(chineseIn), ...known.split(" ")])].map((text) => [
    text,
    traditional(text),
  ]);
  // Texts that are traditional already must stay as they are.
  for (const text of new Set(traditionalFolders.flatMap(chineseIn))) pairs.push([text, text]);
  const texts = pairs.filter(([text, changed]) => text.length === changed.length);

  const forms = new Map();
  for (const [text, changed] of texts)
    for (let at = 0; at < text.length; at++)
      for (let end = at + 1; end <= Math.min(text.length, at + longest); end++) {
        const piece = text.slice(at, end);
        const counts = forms.get(piece) ?? new Map();
        const form = changed.slice(at, end);
        forms.set(piece, counts.set(form, (counts.get(form) ?? 0) + 1));
      }

  const table = new Map();
  for (const character of common()) table.set(character, traditional(character));
  for (const [piece, counts] of forms)
    if (piece.length === 1) table.set(piece, [...counts].sort((one, other) => other[1] - one[1])[0][0]);

  /** The piece round a wrong character that is written in one way only, and most often. */
  function wordAt(text, wrong) {
    let best;
    let most = 0;
    for (let length = 2; length <= longest; length++)
      for (let at = Math.max(0, wrong - length + 1); at <= wrong && at + length <= text.length; at++) {
        const piece = text.slice(at, at + length);
        const counts = forms.get(piece);
        const [[form, times]] = counts;
        if (counts.size > 1 || table.has(piece) || times / length <= most) continue;
        most = times / length;
        best = [piece, form];
      }
    return best;
  }
  for (const [text, changed] of texts)
    for (;;) {
      const now = convert(table, text);
      const word =
        now !== changed &&
        wordAt(
          text,
          [...now].findIndex((one, at) => one !== changed[at]),
        );
      if (!word) break;
      table.set(...word);
    }
  return [...table]
    .filter(([piece, form]) => piece.length > 1 || piece !== form)
    .map((pair) => pair.join(""))
    .join(" ");
}

/** As the app does it. */
function convert(table, text) {
  let written = "";
  for (let at = 0; at < text.length; ) {
    let length = longest;
    while (length > 1 && !table.has(text.slice(at, at + length))) length--;
    const piece = text.slice(at, at + length);
    written += table.get(piece) ?? piece;
    at += piece.length;
  }
  return written;
}
