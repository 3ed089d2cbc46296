/*
 * Shows folds, feature rows and titled cards, along with the feedback that appears over a page:
 * dialog, action list, toast, loading notice and bottom sheet. The first four are started by
 * calling functions from a tap, and nothing is kept here about them. The sheet works the other way
 * round: it is part of the markup and follows a flag in state, which one button sets and the
 * sheet's own close callback clears. The month picked inside the sheet is held beside that flag.
 */
import { useState } from "react";
import { BottomSheet } from "#/components/BottomSheet";
import { Button, ButtonRow, TextButton } from "#/components/Button";
import { Card } from "#/components/Card";
import { FeatureRow } from "#/components/FeatureRow";
import { Fold } from "#/components/Fold";
import { SectionTitle } from "#/components/SectionTitle";
import { SmartPicker } from "#/components/SmartPicker";
import { YearlyIcon } from "#/components/YearlyIcon";
import { choose, confirm, loading, toast } from "#/platform/feedback";
import { after } from "#/platform/timers";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Both pieces of state live here and not within the sheet, so closing it does not reset the chosen
 * month, and opening it again shows the last pick for as long as this component stays mounted.
 */
export function CardsAndRows() {
  // Starts closed. The 面板 button sets it to true, and onClose is the one path back to false; the
  // two buttons at the foot of the sheet have no handler, so tapping them leaves the flag alone.
  const [open, setOpen] = useState(false);
  // A zero-based index, so 6 shows the month 7. The picker's change event carries an index as
  // well, which is why it can be stored without any conversion.
  const [month, setMonth] = useState(6);
  // Strings from 1 to 12, with index + 1 making up for the zero start. The same array is the
  // picker's range and the source of the visible label, so months[month] matches the row that was
  // picked.
  const months = Array.from({ length: 12 }, (_, index) => `${index + 1}`);
  // In the loading button the inner call runs first, since arguments are evaluated before the
  // function that takes them: the tap starts loading, and what it returns goes to after together
  // with 2500. Swapping in a callback that starts loading would delay the notice itself. The
  // answers from confirm and choose are not used, so picking an option changes nothing on this
  // page.
  return (
    <>
      <Specimen name="折叠">
        <Fold
          mark={<YearlyIcon name="palette" size={22} color="--brand-primary-text" accent="--brand-primary" />}
          title={say("外观与语言", "Looks and language")}
          note={say("随节令换新衣", "Dressed for the season")}
          side="17"
        >
          {say("十七种主题，三种语言。", "Seventeen themes, three languages.")}
        </Fold>
        <Fold title={say("藏经阁", "Library")} startsOpen>
          {say("八章典籍，从四柱入门到塔罗图解。", "Eight chapters, from the four pillars to the tarot.")}
        </Fold>
      </Specimen>
      <Specimen name="对话框，动作单，轻提示，载入，底部面板">
        <div className={styles.line}>
          <TextButton
            onClick={() =>
              confirm({
                title: say("换一支签？", "Draw another one?"),
                content: say("今日的签会被新签替换。", "It takes the place of today's sign."),
                cancelText: say("再想想", "Not yet"),
                confirmText: say("换签", "Draw"),
              })
            }
          >
            {say("对话框", "Dialog")}
          </TextButton>
          <TextButton
            onClick={() => choose([say("拍照", "Take a photo"), say("从相册选", "From my photos")])}
          >
            {say("动作单", "Actions")}
          </TextButton>
          <TextButton
            onClick={() =>
              toast(say("签到成功，今日关键词已解锁", "Checked in. Here is your word of the day"))
            }
          >
            {say("轻提示", "Toast")}
          </TextButton>
          <TextButton onClick={() => after(2500, loading(say("正在保存", "Saving")))}>
            {say("载入", "Loading")}
          </TextButton>
          <TextButton onClick={() => setOpen(true)}>{say("面板", "Sheet")}</TextButton>
        </div>
      </Specimen>
      <BottomSheet
        open={open}
        onClose={() => setOpen(false)}
        title={say("大师解签", "The master reads your sign")}
        note={say("依今日庚午与你的乙木日主写成", "Written for today and for your day master")}
      >
        <p style={{ font: "var(--type-reading)" }}>
          {say(
            "眼下那件拖了很久的事，不是卡住了，是水还在涨。把答应过的回复写完；睡前留一盏灯。",
            "What you have put off for so long isn't stuck: the water is still rising. Write the answer you promised, and leave a light on.",
          )}
        </p>
        <SmartPicker
          range={months}
          value={month}
          align="left"
          onChange={(change) => setMonth(change.detail.value)}
        >
          <span style={{ color: "var(--brand-primary-text)" }}>{months[month]} ›</span>
        </SmartPicker>
        <div style={{ marginTop: "1rem" }}>
          <ButtonRow>
            <Button look="secondary">{say("收进签墙", "Keep it on the wall")}</Button>
            <Button>{say("分享此签", "Share this sign")}</Button>
          </ButtonRow>
        </div>
      </BottomSheet>
      <Specimen name="功能行">
        <FeatureRow
          mark="🎐"
          title={say("今日灵签", "Today's sign")}
          note={say("静心片刻，轻触抽签", "Breathe, then touch to draw")}
          action={say("抽签", "Draw")}
          onClick={() => {}}
        />
        <FeatureRow
          half
          mark="🎐"
          title={say("今日灵签", "Today's sign")}
          note={say("轻触抽签", "Tap to draw")}
          action={say("抽签", "Draw")}
          onClick={() => {}}
        />
      </Specimen>
      <Specimen name="卡片与小标题">
        <Card>
          <SectionTitle side={<TextButton leads>{say("分享", "Share")}</TextButton>}>
            {say("今日运势", "Today's fortune")}
          </SectionTitle>
          <p>{say("一阳初生，万物还在土里。", "The light returns; all things still sleep in the ground.")}</p>
          <hr />
          <SectionTitle side={say("丙午年 冬月十四", "Bing-Wu · 11/14")}>
            {say("☯ 今日黄历", "☯ Almanac")}
          </SectionTitle>
          <SectionTitle>{say("✦ 星主须知", "✦ Good to know")}</SectionTitle>
          <SectionTitle>{say("☰ 卦象", "☰ Hexagram")}</SectionTitle>
          <p>{say("祭祀 · 沐浴 · 扫舍 · 会亲友", "Worship · Bathing · Reunions")}</p>
        </Card>
      </Specimen>
    </>
  );
}
