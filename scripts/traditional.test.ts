/*
 * Pins the Taiwan wording of single phrases, then checks that the zh-Hant folders on disk equal
 * what the converter makes of the zh folders now. An edited simplified text therefore fails here
 * until the script has run again.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { textFolders, traditional, traditionalTexts } from "./traditional.mjs";

// Many rows guard a choice between look-alikes: 签 is 籤 for a drawn lot but 簽 for signing in, and
// 冲突 must win over the shorter 冲.
test.each([
  ["云篆观星的契宿", "云篆观星的契宿"],
  [
    "{{name}}，这是你今日的第{{count}}支签 · Lumivar 🎐\n",
    "{{name}}，這是你今日的第{{count}}支籤 · Lumivar 🎐\n",
  ],
  ["登录后查看每日签文", "登入後檢視每日籤文"],
  ["每日一签", "每日一籤"],
  ["摇动手机即可求签", "搖動手機即可求籤"],
  ["每日签到一次，签文按月收进百签录", "每日簽到一次，籤文按月收進百簽錄"],
  ["漏签一天，可补签", "漏簽一天，可補簽"],
  ["设置", "設定"],
  ["推送通知", "推播通知"],
  ["注销账号", "註銷帳號"],
  ["退出登录", "登出"],
  ["邮箱未验证，链接可重新发送", "信箱未驗證，連結可重新傳送"],
  ["审核中", "審核中"],
  ["未通过审核", "未通過審核"],
  ["立场声明", "立場聲明"],
  ["反馈与协议", "回饋與協議"],
  ["请至少选择一种订阅类型", "請至少選擇一種訂閱型別"],
  ["洞察占卜", "洞察問卦"],
  ["满月夜占", "滿月夜占"],
  ["本月引动宫位图谱", "本月引動宮位圖譜"],
  ["气象万千，万象更新", "氣象萬千，萬象更新"],
  ["藏干", "藏干"],
  ["小凶", "小兇"],
  ["凶", "兇"],
  ["趋吉避凶", "趨吉避凶"],
  ["冲劲、冲突与相冲", "衝勁、衝突與相沖"],
  ["{{days}} 天后可再改", "{{days}} 天後可再改"],
  ["本月不签没读完的合同", "本月不簽沒讀完的合約"],
  ["农历与历史", "農曆與歷史"],
  ["漂回海里", "漂回海裡"],
  ["保存多久", "保存多久"],
  ["应用能够运行", "應用能夠運作"],
  ["用程序批量访问", "用程式大量存取"],
  ["不收集崩溃日志", "不收集當機紀錄"],
])("%s is written %s", (simplified, taiwan) => expect(traditional(simplified)).toBe(taiwan));

test("a text worded anew for Taiwan stands where it belongs", () => {
  // Under "guardian" the second text gets the key "guardian.preceptSub", whose fixed wording
  // replaces any input; the list is converted as usual.
  const texts = { list: ["农历"], preceptSub: "非消灾改运" };
  expect(traditionalTexts(texts, "guardian")).toEqual({
    list: ["農曆"],
    preceptSub: "溫和的行為指引 · 向上向善，非趨吉避凶",
  });
});

test.each(textFolders)("the traditional texts of %s are written anew after every change", (folder) => {
  for (const file of readdirSync(`${folder}/zh`)) {
    const [zh, written] = ["zh", "zh-Hant"].map((language) =>
      JSON.parse(readFileSync(`${folder}/${language}/${file}`, "utf8")),
    );
    // Cutting ".json" leaves the file name as the first part of each key, as the exceptions
    // expect.
    expect(written, "run `node scripts/traditional.mjs`").toEqual(traditionalTexts(zh, file.slice(0, -5)));
  }
});
