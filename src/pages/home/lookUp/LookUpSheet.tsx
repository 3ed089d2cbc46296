import { useEffect, useRef, useState } from "react";
import { insightApi } from "#/app/api/insight";
import type { MascotScene } from "#/app/mascot";
import { useLoaded } from "#/app/useLoaded";
import { BottomSheet } from "#/components/BottomSheet";
import { Button, TextButton } from "#/components/Button";
import { Tabs } from "#/components/Tabs";
import { TextField } from "#/components/TextField";
import { type TextKey, useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import type { Stop } from "#/platform/timers";
import styles from "./LookUpSheet.module.css";
import { Mentor } from "./Mentor";
import { matterOf, readingText } from "./rules";

type Tool = "date" | "iching" | "tarot";

const tools = [
  { key: "date", name: "home.entryFortuneTiming" },
  { key: "iching", name: "home.entryIchingConfusion" },
  { key: "tarot", name: "home.entryTarot" },
] as const satisfies { key: Tool; name: TextKey }[];

const forms = {
  date: {
    label: "home.queryDateInputLabel",
    example: "home.queryDatePlaceholder",
    submit: "home.queryDateSubmit",
    missing: "home.queryNeedEvent",
  },
  iching: {
    label: "insight.yourQuestion",
    example: "home.entryIchingPlaceholder",
    submit: "home.entryIchingGo",
    missing: "home.entryIchingNeedMatter",
  },
} as const satisfies Record<string, Record<string, TextKey>>;

/** These need more than a line. */
const others = [
  ["bazi", "home.queryEntryBazi"],
  ["compatibility", "home.queryEntryCompat"],
  ["bazi", "home.moreToolsLink"],
] as const satisfies [string, TextKey][];

const greetingMs = 7000;
const answerMs = 2600;

/** A question in one line, and the tool that answers it. */
export default function LookUpSheet({ open, onClose }: { open: boolean; onClose(): void }) {
  const { t } = useTranslation();
  const page = usePage();
  const [tool, setTool] = useState<Tool>("date");
  const [matters, setMatters] = useState({ date: "", iching: "" });
  const [scene, setScene] = useState<MascotScene>("greet");
  const calmDown = useRef<Stop>(() => {});

  function play(next: MascotScene, ms: number) {
    calmDown.current();
    setScene(next);
    calmDown.current = page.after(ms, () => setScene("idle"));
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening begins with a greeting
  useEffect(() => {
    if (open) play("greet", greetingMs);
  }, [open]);

  function choose(next: Tool) {
    setTool(next);
    if (next === "tarot") void page.open("pages/insight-detail/index", { type: "tarot" });
  }

  function submit(asked: keyof typeof forms) {
    const matter = matterOf(matters[asked]);
    if (!matter) {
      play("empty", answerMs);
      return toast(t(forms[asked].missing));
    }
    play("waiting", answerMs);
    void page.open(
      "pages/insight-detail/index",
      asked === "date" ? { type: "date-selection", event: matter } : { type: "iching", question: matter },
    );
  }

  const form = tool === "tarot" ? undefined : forms[tool];
  return (
    <BottomSheet open={open} onClose={onClose} title={t("home.queryTitle")}>
      <Mentor scene={scene} />
      <LastReading />
      <Tabs
        label={t("home.queryTitle")}
        tabs={tools.map(({ key, name }) => ({ key, label: t(name) }))}
        value={tool}
        onChoose={choose}
      />
      {form && tool !== "tarot" && (
        <div className={styles.form}>
          <TextField
            key={tool}
            label={t(form.label)}
            placeholder={t(form.example)}
            value={matters[tool]}
            onChange={(typed) => setMatters({ ...matters, [tool]: typed })}
            limit={30}
            onConfirm={() => submit(tool)}
          />
          <Button onClick={() => submit(tool)}>{t(form.submit)}</Button>
        </div>
      )}
      <div className={styles.more}>
        {others.map(([type, name]) => (
          <TextButton key={name} leads onClick={() => page.open("pages/insight-detail/index", { type })}>
            {t(name)}
          </TextButton>
        ))}
        <p className={styles.note}>{t("home.queryDisclaimer")}</p>
      </div>
    </BottomSheet>
  );
}

/** What the reader looked up last time. */
function LastReading() {
  const { t } = useTranslation();
  const page = usePage();
  const last = useLoaded(async () => {
    const answer = await insightApi.history(undefined, 1, 1);
    return answer.list?.[0] ?? null;
  });
  if (!last.data) return null;
  return (
    <TextButton leads className={styles.last} onClick={() => page.open("pages/insight-history/index")}>
      {t("home.lastQueryPrefix")} {readingText(last.data)}
    </TextButton>
  );
}
