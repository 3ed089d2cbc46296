/*
 * Shows the buttons, inputs, pickers, chips, tabs and choices in their various states, and lets
 * the reader try the ones that hold a value. Those are controlled: the component keeps the value
 * in its own state, passes it down, and a change callback writes it back, which renders the page
 * again. Both pickers work with positions in a list and not with the values themselves, so the
 * shown text is looked up from the same list that is given as the range. Starting values are
 * chosen so that some states, such as the password error, are visible at once.
 */
import { useState } from "react";
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { Card, Rows } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { ChoiceList } from "#/components/ChoiceList";
import { ListRow } from "#/components/ListRow";
import { PressedSeal } from "#/components/PressedSeal";
import { Seal, WeekStamp } from "#/components/Seal";
import { PickerRow } from "#/components/SmartPicker";
import { SwitchRow } from "#/components/SwitchRow";
import { Tabs } from "#/components/Tabs";
import { TextArea } from "#/components/TextArea";
import { TextField } from "#/components/TextField";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Runs downwards from 2026 at index 0 to 1917 at index 109. It stands outside the component
 * because it depends on neither state nor language, so one array serves every render.
 */
const years = Array.from({ length: 110 }, (_, index) => 2026 - index);

/**
 * Each control has its own piece of state, so changing one leaves the others as they were. Nothing
 * is stored elsewhere, and a fresh mount goes back to the starting values.
 */
export function ButtonsAndFields() {
  // Starts empty so that the placeholder has a chance to show; the field is also given a limit of
  // 12.
  const [name, setName] = useState("");
  // A half-typed address, which gives the ordinary field some content; no error is worked out for
  // it.
  const [mail, setMail] = useState("ache@");
  // Three characters is under the minimum of 6, so the field opens with its error. The check runs
  // on each render, and the message becomes undefined as soon as the sixth character is typed.
  const [secret, setSecret] = useState("123");
  // Feeds the multi-line field at the end, which has a limit of 200.
  const [wish, setWish] = useState("");
  // An index into years and not a year: 32 stands for 2026 - 32, or 1994. Changing the first year
  // in that list would shift what this shows.
  const [year, setYear] = useState(32);
  // Index 0 is the unknown entry and doubles as the unset state, so that entry must stay first in
  // hours.
  const [hour, setHour] = useState(0);
  // Starts on, and the switch hands its new value straight to the setter.
  const [on, setOn] = useState(true);
  // The type is spelled out because inference from "mail" would widen to string, which the tabs,
  // limited to these two keys, would not accept.
  const [way, setWay] = useState<"mail" | "phone">("mail");
  // Here plain string is enough, as the choice list is typed with string keys. The value has to
  // equal one of those keys for a row to be the chosen one.
  const [voice, setVoice] = useState("calm");
  // The index of the selected chip, so one at a time is lit; 1 starts on the second, 动物. Tapping
  // the lit chip sets the same index and does not clear it.
  const [field, setField] = useState(1);
  // Built inside the component because the first entry goes through say and has to follow the
  // language at render time. The picker returns an index into this array.
  const hours = [say("未知", "Unknown"), "子 23:00–1:00", "丑 1:00–3:00", "巳 9:00–11:00"];
  // A looked-up hour falls back to an empty string, which satisfies the type check for an index
  // outside the list.
  return (
    <>
      <Specimen name="主按钮 · primary">
        <Button>{say("邮箱登录 / 注册", "Sign in or register")}</Button>
      </Specimen>
      <Specimen name="仪式按钮 · ritual（一页至多一个）">
        <Button look="ritual">{say("今日签到", "Check in today")}</Button>
      </Specimen>
      <Specimen name="次按钮 · secondary，小按钮，文字按钮">
        <div className={styles.line}>
          <Button look="secondary" style={{ width: "auto" }}>
            {say("重新洗牌", "Shuffle again")}
          </Button>
          <Button small>{say("发送", "Send")}</Button>
          <TextButton leads>{say("去看大运", "Luck periods")}</TextButton>
        </div>
      </Specimen>
      <Specimen name="停用，忙碌">
        <ButtonRow>
          <Button disabled>{say("提交", "Submit")}</Button>
          <Button busy>{say("登录中…", "Signing in…")}</Button>
        </ButtonRow>
      </Specimen>
      <Specimen name="输入：常态，聚焦，出错">
        <TextField
          label={say("昵称", "Nickname")}
          placeholder={say("最多 12 个字", "Up to 12 characters")}
          value={name}
          onChange={setName}
          limit={12}
        />
        <TextField label={say("邮箱", "Email")} value={mail} onChange={setMail} inputMode="email" />
        <TextField
          label={say("密码", "Password")}
          kind="masked"
          value={secret}
          onChange={setSecret}
          error={secret.length < 6 ? say("密码至少 6 位", "At least 6 characters") : undefined}
          side={<TextButton>{say("显示", "Show")}</TextButton>}
        />
      </Specimen>
      <Specimen name="选择行与列表行">
        <Rows>
          <PickerRow
            title={say("出生年", "Year of birth")}
            range={years}
            value={year}
            shown={`${years[year]}`}
            onChange={(change) => setYear(change.detail.value)}
          />
          <PickerRow
            title={say("出生时辰", "Hour of birth")}
            range={hours}
            value={hour}
            unset={hour === 0}
            shown={hours[hour] ?? ""}
            onChange={(change) => setHour(change.detail.value)}
          />
          <ListRow
            title={say("出生地", "Place of birth")}
            value={say("未填写", "Not filled in yet")}
            unset
            onClick={() => {}}
          />
        </Rows>
        <Rows>
          <SwitchRow
            title={say("推送通知", "Notifications")}
            note={say("每天早上八点", "Every morning at eight")}
            on={on}
            onChange={setOn}
          />
          <ListRow title={say("版本", "Version")} value="1.0.0" />
        </Rows>
      </Specimen>
      <Specimen name="标签与印">
        <div className={styles.line}>
          <Chip>{say("医疗健康", "Health care")}</Chip>
          <Chip selected>{say("艺术文化", "Arts and culture")}</Chip>
          <Seal>{say("宜", "Do")}</Seal>
          <Seal look="ink">{say("忌", "Avoid")}</Seal>
          <Seal look="redLine">{say("冲", "Clash")}</Seal>
          <Seal>{say("上吉", "Very lucky")}</Seal>
        </div>
        <Chips>
          {[
            say("职业", "Work"),
            say("动物", "Animals"),
            say("生肖", "Zodiac"),
            say("星座", "Star signs"),
          ].map((text, index) => (
            <Chip key={text} selected={index === field} onClick={() => setField(index)}>
              {text}
            </Chip>
          ))}
        </Chips>
        <div className={styles.line}>
          <WeekStamp day="signed">印</WeekStamp>
          <WeekStamp day="missed">补</WeekStamp>
          <WeekStamp day="today">二</WeekStamp>
          <PressedSeal>甲子</PressedSeal>
        </div>
      </Specimen>
      <Specimen name="页签与单选">
        <Tabs<"mail" | "phone">
          label={say("方式", "Way")}
          tabs={[
            { key: "mail", label: say("邮箱", "Email"), count: 7 },
            { key: "phone", label: say("手机号", "Phone"), count: 1, urgent: true },
          ]}
          value={way}
          onChoose={setWay}
        />
        <Card>
          <ChoiceList<string>
            label={say("声音", "Voice")}
            choices={[
              { key: "calm", title: say("静水", "Still water"), note: say("低而缓", "Low and slow") },
              { key: "clear", title: say("晨钟", "Morning bell") },
            ]}
            value={voice}
            onChoose={setVoice}
          />
        </Card>
      </Specimen>
      <Specimen name="多行输入">
        <TextArea
          aria-label={say("心愿", "Wish")}
          placeholder={say("写下一句话", "Write a line")}
          value={wish}
          onChange={setWish}
          limit={200}
        />
      </Specimen>
    </>
  );
}
