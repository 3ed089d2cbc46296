/*
 * Draws a chat screen from fixed messages so that the head, the rows and the composer can be seen
 * working together. The messages are written into the markup and no list of them is kept. Four
 * local states drive what moves: the typed text, the automatic reading switch, the reading button
 * of one reply and the pressed microphone. Each control reports a change to its setter, and the
 * next render hands the new value back to it.
 */
import { useState } from "react";
import { ChatHead, ChatSheet, HeadSwitch } from "#/components/chat/ChatHead";
import { OtherWords, OwnWords } from "#/components/chat/ChatRow";
import { Composer } from "#/components/chat/Composer";
import { MicButton } from "#/components/chat/MicButton";
import { ReadAloud } from "#/components/chat/ReadAloud";
import { Picture } from "#/components/Picture";
import { Ribbon } from "#/components/Ribbon";
import { useTranslation } from "#/locales";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * Built once when the module loads and handed to all three replies. A React element is an
 * immutable description, so the same one can be rendered in several places.
 */
const portrait = <Picture src="static/images/assets/rerod/01-rerod-rest.png" alt="ReroD" fit="contain" />;

export function Chat() {
  const { t } = useTranslation();
  // Composer takes its value from here and reports edits through setText. Sending only puts the
  // text back to empty, so the typed words do not join the rows above.
  const [text, setText] = useState("");
  // Starts as true, so the second reply first shows the playing state; a click turns it idle and
  // the next click turns it back. The first reply passes no state and has an empty handler, so
  // clicking it changes nothing here.
  const [playing, setPlaying] = useState(true);
  // One flag picks both the icon and the lit state: true gives "volume" and on, false gives "mute"
  // and off. The label stays the same in both cases.
  const [auto, setAuto] = useState(true);
  // True from pointer down to pointer up on the microphone. It sets the recording look and also
  // lets the release hint into Composer; while it is false, the && expression yields false, which
  // React renders as nothing.
  const [held, setHeld] = useState(false);
  // In the ribbon the inner t call runs first, and its result fills the tool slot of the outer
  // sentence, so the tool's name is translated along with the words around it.
  return (
    <Specimen name="对话">
      <div className={styles.screen}>
        <ChatHead name={t("home.rerodName")} line={t("home.rerodSlogan")}>
          <HeadSwitch
            icon={auto ? "volume" : "mute"}
            label={t("aiChat.ttsAutoOnLabel")}
            on={auto}
            onClick={() => setAuto(!auto)}
          />
          <HeadSwitch icon="mic" label={say("语音对话", "Voice chat")} on={false} onClick={() => {}} />
        </ChatHead>
        <ChatSheet>
          <OwnWords>{say("下周搬家，哪天好？", "Which day suits moving next week? 🚚")}</OwnWords>
          <OtherWords
            portrait={portrait}
            text={say(
              "先看天气，再看谁有空来搭把手。剩下拿不准的，交给黄历比一比。",
              "Look at the weather first, then at who has time to lend a hand. The almanac settles the rest.",
            )}
          >
            <Ribbon mark="📅" onClick={() => {}}>
              {t("home.rerodGoTool", { tool: t("insight.tabDateSelection") })}
            </Ribbon>
            <ReadAloud onClick={() => {}} />
          </OtherWords>
          <OwnWords>
            {say(
              "东西太多，收拾到一半就坐在地上不想动了",
              "So many things. I'm sitting on the floor, half packed.",
            )}
          </OwnWords>
          <OtherWords
            portrait={portrait}
            tag={t("ryne.coachTag")}
            text={say(
              "坐着也算收拾。挑一个最小的抽屉，收完它，今天就到这儿。剩下的东西又不会半夜自己跑掉。",
              "Sitting counts as packing. Take the smallest drawer, finish it, and call it a day.",
            )}
          >
            <ReadAloud state={playing ? "playing" : "idle"} onClick={() => setPlaying(!playing)} />
          </OtherWords>
          <OtherWords portrait={portrait} text={say("还有", "And")} typing />
        </ChatSheet>
        <Composer
          value={text}
          onChange={setText}
          limit={1000}
          placeholder={t("ryne.placeholderInput")}
          onSend={() => setText("")}
          left={
            <MicButton
              aria-label={t("aiChat.asrHoldLabel")}
              recording={held}
              onPointerDown={() => setHeld(true)}
              onPointerUp={() => setHeld(false)}
            />
          }
        >
          {held && t("aiChat.asrReleaseHint")}
        </Composer>
      </div>
    </Specimen>
  );
}
