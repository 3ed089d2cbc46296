/*
 * Shows the parts used for writing and reading letters, followed by ribbons, a search bar and
 * lists of entries. Only the letter form holds state, namely the chosen kind of letter and the
 * text being written. The rest is fixed content whose click handlers do nothing. Words go through
 * say with the Chinese text first and the English second.
 */
import { useState } from "react";
import { Card } from "#/components/Card";
import { Entries, Entry } from "#/components/Entries";
import { Ribbon } from "#/components/Ribbon";
import { SearchBar } from "#/components/SearchBar";
import { SectionTitle } from "#/components/SectionTitle";
import { Letter, Sheet } from "#/components/Sheet";
import { Stamp } from "#/components/Stamp";
import { Tabs } from "#/components/Tabs";
import { TextArea } from "#/components/TextArea";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Used twice, on the large stamp of the finished letter and on the small one under the text field,
 * so both sizes can be compared with the same picture.
 */
const sign = "static/images/assets/theme-avatars/western/western_cancer.png";
/**
 * Also used twice; the small copy carries the off prop, which puts it next to a small stamp
 * without that prop.
 */
const animal = "static/images/assets/theme-avatars/zodiac/zodiac_animal_rabbit.png";
/**
 * One shared empty handler for the ribbon, the search bar and the entries, which lets them be
 * drawn with an onClick although a click leads nowhere.
 */
const nothing = () => {};

/**
 * The first entry list is mapped from pairs of title and note. The default for title covers the
 * case where the type allows a missing array element; both pairs here have one. The title is also
 * the React key, so two pairs with the same title would clash.
 */
export function Letters() {
  // The union has to match the keys in the tabs array. The same union is given to Tabs as its type
  // argument, so a key outside it does not compile. Choosing another tab changes only this value
  // and leaves the written text alone.
  const [template, setTemplate] = useState<"heart" | "wish" | "ask">("heart");
  // The argument is evaluated on each render, but React uses it only on the first, so edits are
  // not overwritten. A change of language still brings the other greeting, because Kit rebuilds
  // its columns under a new key.
  const [text, setText] = useState(say("外婆，茉莉今天开了。🌼", "Grandma, the jasmine is in flower. 🌼"));
  // The two small stamps stand on one source line because JSX keeps a space between elements on
  // the same line and drops whitespace that contains a line break. Splitting them over two lines
  // would remove the gap. The inline justifyContent moves only the upper stamps to the end and
  // leaves the shared line style as it is for other users.
  return (
    <>
      <Specimen name="信笺与邮票">
        <Sheet>
          <div className={styles.line} style={{ justifyContent: "flex-end" }}>
            <Stamp picture={sign} name={say("巨蟹座", "")} />
            <Stamp picture={animal} name={say("属兔", "")} />
          </div>
          <Letter>
            {say(
              "今天下班没有直接回家，\n在江边坐了四十分钟。\n看船一条一条过去，忽然觉得，\n没有回的消息，可以明天再回。🌊",
              "I didn't go straight home after work today. I sat by the river for forty minutes.\nThe ships went by, one after another. 🌊",
            )}
          </Letter>
        </Sheet>
        <div>
          <Tabs<"heart" | "wish" | "ask">
            sheet
            label={say("写什么", "What to write")}
            tabs={[
              {
                key: "heart",
                label: say("❤️ 心事", "❤️ Heart"),
                note: say("说一件只属于自己的事", "Something of your own"),
              },
              {
                key: "wish",
                label: say("✨ 祝福", "✨ Blessing"),
                note: say("送一份不知道给谁的祝福", "For whoever finds it"),
              },
              {
                key: "ask",
                label: say("❔ 提问", "❔ Question"),
                note: say("向陌生的星主问一个问题", "Ask a stranger"),
              },
            ]}
            value={template}
            onChoose={setTemplate}
          />
          <Sheet>
            <TextArea
              ruled
              rows={4}
              aria-label={say("写信", "Write")}
              value={text}
              onChange={setText}
              limit={200}
            />
            <div className={styles.line} style={{ marginTop: "0.7rem" }}>
              <span>
                <Stamp small picture={sign} /> <Stamp small off picture={animal} />
              </span>
            </div>
          </Sheet>
        </div>
      </Specimen>
      <Specimen name="飘带，查询栏">
        <Ribbon mark="📅" onClick={nothing}>
          {say("去择日›", "Open Date Selection ›")}
        </Ribbon>
        <SearchBar onClick={nothing}>
          {say("查一查：搬家哪天好？", "Look up: which day suits moving?")}
        </SearchBar>
      </Specimen>
      <Specimen name="入口">
        <Card>
          <SectionTitle>{say("🌙 玄鉴延读", "🌙 Read on")}</SectionTitle>
          <Entries>
            {[
              [say("神煞入命", "Stars in your chart"), say("天乙贵人入命", "The noble one is near")],
              [say("刑冲合害", "Clashes and harmonies"), say("乙庚相合，日柱被引动", "Yi and Geng meet")],
            ].map(([title = "", note]) => (
              <Entry key={title} title={title} note={note} action={say("阅读", "Read")} onClick={nothing} />
            ))}
          </Entries>
        </Card>
        <Card>
          <SectionTitle>{say("命理工具", "Tools")}</SectionTitle>
          <Entries>
            <Entry mark="🏛" title={say("八字", "Four pillars")} onClick={nothing} />
            <Entry mark="🔮" title={say("六爻", "Six lines")} onClick={nothing} />
            <Entry mark="💞" title={say("合盘", "Compatibility")} onClick={nothing} />
            <Entry mark="📅" title={say("择日", "Date selection")} onClick={nothing} />
            <Entry mark="♍" title={say("星座匹配", "Sign match")} action="" onClick={nothing} />
            <Entry mark="⭐" title={say("契宿星主", "Star kin")} action="" onClick={nothing} />
          </Entries>
        </Card>
      </Specimen>
    </>
  );
}
