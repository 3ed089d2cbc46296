/*
 * Lays out a gallery of book-like pieces, from headings and contents lists to shelves, covers and
 * an ink landscape, each group inside a named Specimen. The data is fixed at module level or
 * written inline, and the component holds no state, so nothing on the page reacts to a tap by
 * changing what is shown. Wording goes through say as a Chinese and English pair at render time.
 * The two contents lists are mapped from the chapter and month tables, while the score table
 * passes through ridge to become the points of the ink hills.
 */
import { TextButton } from "#/components/Button";
import { BookCover } from "#/components/book/BookCover";
import { BookHead } from "#/components/book/BookHead";
import { Contents } from "#/components/book/Contents";
import { DiamondList } from "#/components/book/DiamondList";
import { Spine } from "#/components/book/Spine";
import { ThreadBook } from "#/components/book/ThreadBook";
import { MissingVolume, Volume, VolumeCover, VolumeEdge } from "#/components/book/Volume";
import { Card } from "#/components/Card";
import { DimensionRows } from "#/components/DimensionRows";
import { InkRidge } from "#/components/InkRidge";
import { Leaf } from "#/components/Leaf";
import { LineIcon } from "#/components/LineIcon";
import { Plate } from "#/components/Plate";
import { SealPicture } from "#/components/SealPicture";
import { SectionTitle } from "#/components/SectionTitle";
import { Silhouette } from "#/components/Silhouette";
import { chineseZodiac } from "#/lore/animals";
import { numeral } from "#/lore/numerals";
import { culturalGanzhi, ganzhiAxis } from "#/lore/romanize";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Each entry pairs the Chinese name with the English one, in the order the map destructures them
 * as zh and en. The as const keeps every entry a two-item tuple, so both halves are typed as
 * definite strings. The Chinese half is also the row key, so two chapters must not share it.
 * Position matters as well: the row number is the index plus one, and index 3 is the row that gets
 * the locked text, so a chapter inserted earlier moves that text to a different one.
 */
const chapters = [
  ["命盘总论", "The chart as a whole"],
  ["性格本质", "Who you are"],
  ["事业财富", "Work and wealth"],
  ["婚姻感情", "Love and marriage"],
] as const;
/**
 * Splitting on single spaces gives twelve two-character names, each also used as a row key, so
 * they must stay distinct and a doubled space would add an empty row. The second character,
 * name[1], becomes the Chinese month label: 庚寅 gives 寅月 · 庚寅. The order fixes the calendar number
 * in the note through ((index + 1) % 12) + 1, so the first row reads 2月, the eleventh 12月, and the
 * last wraps round to 1月.
 */
const months = "庚寅 辛卯 壬辰 癸巳 甲午 乙未 丙申 丁酉 戊戌 己亥 庚子 辛丑".split(" ");
// From the backend, so not in the face that holds only the app's own titles.
const chapterName = { font: "var(--type-page-title)", fontFamily: "var(--verse)" };

/**
 * Twelve values, one per month, to match the modulo 12 in ridge; a different length would leave
 * gaps or unread values. They run from 52 to 83, and the height formulas passed to ridge are
 * fitted to that span. With 96 + (84 - score) * 3.1, for example, 83 gives 99.1 and 52 gives
 * 195.2, both inside the drawing height of 236. A score below about 38 would go past it.
 */
const scores = [70, 78, 80, 74, 66, 58, 61, 64, 57, 52, 76, 83];
/**
 * Turns the scores into twelve points, spread evenly in x from 70 to 630, because eleven gaps
 * share the 560. The moved argument rotates which score comes first, so two hills can share one
 * table without having the same outline: with moved at 4, month 0 reads scores[4], which is 66,
 * and month 8 wraps to scores[0], which is 70. The caller's height function then sets y; 52 + (70
 * - 0.8 * 66) * 3.4 comes to 110.48. Keep moved at zero or above, since a negative index finds
 * nothing and falls back to a score of 0.
 */
const ridge = (moved: number, height: (score: number) => number) =>
  scores.map((_, month) => ({
    x: 70 + (month * 560) / 11,
    y: height(scores[(month + moved) % 12] ?? 0),
  }));

/**
 * The tables above keep both wordings and say is called in here, so the text is settled on each
 * render and not once when the module loads. Inline arrays and handlers are rebuilt each time too,
 * which costs little as there is no state here to trigger renders.
 */
export function Books() {
  // The order of the siblings in this fragment is the order of the page. Two groups are mapped:
  // the bound cards number their edges from the index, giving 01 to 03, and the as const on their
  // cloth names keeps them as literal types where a plain array would widen to string. The single
  // horse is placed absolutely over the ink hills, so its left and top offsets belong to that
  // drawing and need adjusting along with it.
  return (
    <>
      <Specimen name="书首">
        <BookHead
          title={say("本命玄鉴 · 典藏版", "Natal Book · Collector's Edition")}
          note={say("八字总论 · 运程深读 · 大运八步", "The chart in full · Luck periods in depth")}
          side={<SealPicture name="book" size={72} turn={-8} />}
        />
        <BookHead
          title={say("大运人生", "A life in luck periods")}
          note={say("八步大运 · 强度倾向 · 乙木日主", "Eight periods · How strong they are · Yi Wood")}
          side={
            <TextButton>
              <LineIcon name="share" size={18} /> {say("分享曲线", "Share the curve")}
            </TextButton>
          }
        />
      </Specimen>
      <Specimen name="目录">
        <Leaf>
          <Contents
            title={say("目　录", "Contents")}
            rows={chapters.map(([zh, en], index) => ({
              key: zh,
              number: say(numeral(index + 1), `${index + 1}`),
              name: say(zh, en),
              locked: index === 3 ? say("待书写", "Not written yet") : undefined,
              // The handler does nothing, as a row here has no page to open, and the fourth row
              // gets one too although it carries the locked text. The other three pass undefined
              // for locked. Numbers come from index + 1 because the index starts at zero, so the
              // first row shows numeral(1) in Chinese and 1 in English.
              onOpen: () => {},
            }))}
          />
        </Leaf>
        <Card>
          <Contents
            rows={months.map((name, index) => ({
              key: name,
              number: say(numeral(index + 1), `${index + 1}`),
              name: say(
                `${name[1]}月 · ${name}`,
                `${ganzhiAxis(name, "en").split("-")[1]} · ${culturalGanzhi(name, "en")}`,
              ),
              note: say(`${((index + 1) % 12) + 1}月`, "Sept"),
              dot: ["#e8c547", "#4caf50", "#e74c3c"][index % 3],
              mark: [undefined, say("机", "Opp"), say("守", "Steady")][index % 3],
              // Dot and mark above are both picked with index % 3, so they move in step and their
              // two arrays must keep the same length and order. Row 0 gets #e8c547 and no mark,
              // row 1 #4caf50 with 机, row 2 #e74c3c with 守, and row 3 starts the cycle again.
              onOpen: () => {},
            }))}
          />
        </Card>
      </Specimen>
      <Specimen name="书脊">
        <Spine chapter={say("第 一 章", "Chapter 1")} number={say("一", "1")}>
          <h2 style={chapterName}>{say("命盘总论", "The chart as a whole")}</h2>
          <p style={{ font: "var(--type-reading)", marginBottom: "1rem" }}>
            {say(
              "你的四柱里，甲木在年，乙木在日，只在未里藏着一点根。盛夏的土又厚又干，所以你常觉得：心里有许多想长出来的东西，力气却总差一口水。",
              "Jia Wood stands in your year, Yi Wood in your day, and only Wei hides a little of their roots. The summer earth is thick and dry.",
            )}
          </p>
          <SectionTitle>{say("修持 · 建议", "Practice")}</SectionTitle>
          <DiamondList
            items={[
              say("晨起先喝一杯温水，再看手机。", "Drink a cup of warm water before you look at the phone."),
              say("每周去一次有水的地方，走半小时。", "Walk by the water once a week."),
            ]}
          />
        </Spine>
        <Spine chapter={say("第 十一 章", "Chapter 11")} number={say("十一", "11")} look="opportunity">
          <h2 style={chapterName}>{say("子月 · 庚子", "Zi month · Geng-Zi")}</h2>
          <p>{say("久旱逢水，枝叶舒展。", "Water after the drought: the leaves unfold.")}</p>
        </Spine>
        <Spine chapter={say("第 五 章", "Chapter 5")} number={say("五", "5")} look="caution">
          <h2 style={chapterName}>{say("午月 · 甲午", "Wu month · Jia-Wu")}</h2>
          <p>{say("火旺土燥，先给根浇水。", "Fire dries the ground: water the roots first.")}</p>
        </Spine>
      </Specimen>
      <Specimen name="线装书">
        <div className={styles.line}>
          <ThreadBook width={180} sealed />
          <ThreadBook width={176} />
          <ThreadBook width={66} />
        </div>
      </Specimen>
      <Specimen name="书架">
        <div className={styles.shelf}>
          <Volume
            cloth="wine"
            title={say("萨克雷", "William Makepeace Thackeray")}
            mark={say("已收录", "Collected")}
            years="1811 – 1863"
            note={say("小说家", "Novelist")}
          />
          <Volume
            cloth="ochre"
            title={say("威廉·莎士比亚", "William Shakespeare")}
            mark={say("已收录", "Collected")}
            years="1564 – 1616"
            note={say("剧作家", "Playwright")}
          />
          <Volume cloth="brown" title="维亚尔多" years="1821 – 1910" note={say("歌唱家", "Singer")} />
          <MissingVolume note={say("契宿可解锁", "Found among the stars")} />
        </div>
        {(["brown", "blue", "teal"] as const).map((cloth, index) => (
          <Card key={cloth} className={styles.bound}>
            <VolumeEdge cloth={cloth}>{`0${index + 1}`}</VolumeEdge>
            <div style={{ padding: "0.7rem" }}>
              <SectionTitle>{say("历法基础", "Calendars")}</SectionTitle>
              <p>{say("月亮管初一十五，太阳管春夏秋冬。", "The moon counts days, the sun seasons.")}</p>
            </div>
          </Card>
        ))}
      </Specimen>
      <Specimen name="命书封面">
        <BookCover
          name={say("阿澈", "Ache")}
          tag={say("Lumivar · 私家命书", "Lumivar · A private book")}
          title={say("年命纳音 · 山头火", "Melodic element · Fire on the mountain")}
          preface={say(
            "你是沿墙而上的藤。墙很高，你不与它争，只是每天再往上一点。等别人抬头时，你已经看见屋顶外的天。这一卷，写你怎样生根，怎样借力，又在什么时候开花。",
            "You are a vine that climbs along the wall. The wall is high; you don't quarrel with it, you only go up a little further every day.",
          )}
          foot={
            <>
              <span>{say("命书生成于 2026年12月20日", "Written on Dec 20, 2026")}</span>
              <TextButton aria-label={say("刷新", "Refresh")}>
                <LineIcon name="refresh" />
              </TextButton>
            </>
          }
        />
      </Specimen>
      <Specimen name="书封">
        <VolumeCover cloth="teal" title={say("二十四节气", "The 24 Solar Terms")}>
          <p>
            {say(
              "节气是太阳走过的刻度，不是月亮的日子。种地的人拿它当农时，排盘的人拿它定月柱。",
              "Solar terms mark the way of the sun, not the days of the moon.",
            )}
          </p>
        </VolumeCover>
        <VolumeCover cloth="brown" title={say("历法基础 · 阴阳合历", "Calendars · Lunisolar")}>
          <p>{say("月亮管初一十五，太阳管春夏秋冬。", "The moon counts days, the sun seasons.")}</p>
        </VolumeCover>
        <VolumeCover cloth="green" title={say("文化价值与理性认知", "Culture & Rational Reading")}>
          <p>{say("哲学底座、科学审视与使用边界。", "Roots, audit and boundaries.")}</p>
        </VolumeCover>
        <VolumeCover low cloth="khaki" title={say("用户指南", "User Guide")}>
          <p>{say("想弄懂，就慢慢读。", "Read as slowly as you like.")}</p>
        </VolumeCover>
      </Specimen>
      <Specimen name="像牌">
        <div className={styles.line}>
          <Plate name={say("萨克雷", "William")} width={218} height={200} />
          <Plate
            name="阿澈"
            picture="static/images/assets/theme-avatars/animal/animal_fox.png"
            width={218}
            height={200}
          />
          <Plate name={say("洛伦兹", "Lorentz")} width={132} height={156} />
          <Plate name={say("萨克雷", "Thackeray")} width={344} height={392} />
        </div>
      </Specimen>
      <Specimen name="四维">
        <Card>
          <SectionTitle>{say("🔮 四维运势", "🔮 Four parts of life")}</SectionTitle>
          <DimensionRows
            rows={[
              { mark: "❤️", label: say("感情", "Relationships"), score: 72, color: "#d4a5b5" },
              { mark: "💼", label: say("事业", "Career"), score: 84, color: "#c4a882" },
              { mark: "💰", label: say("财富", "Wealth"), score: 66, color: "#e8c547" },
              { mark: "🌿", label: say("健康", "Health"), score: 100, color: "#85a77d" },
            ]}
          />
        </Card>
      </Specimen>
      <Specimen name="墨岭">
        <div className={styles.screen}>
          <InkRidge
            height={236}
            rows={[
              { ink: 0.2, points: ridge(4, (score) => 52 + (70 - 0.8 * score) * 3.4) },
              { ink: 0.36, points: ridge(0, (score) => 96 + (84 - score) * 3.1) },
            ]}
          />
          <div style={{ position: "absolute", top: "0.2rem", left: "14.2rem" }}>
            <Silhouette animal="Horse" height={91} />
          </div>
        </div>
        <div className={styles.line}>
          {chineseZodiac.map(({ key }) => (
            <Silhouette key={key} animal={key} height={91} />
          ))}
        </div>
      </Specimen>
    </>
  );
}
