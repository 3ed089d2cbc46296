import { useRef, useState } from "react";
import { flushSync } from "react-dom";
import { userApi } from "#/app/api/user";
import { showArchiveToast } from "#/app/archiveToast";
import { type Tool, toolOf } from "#/app/readings/tools";
import { useLoaded } from "#/app/useLoaded";
import { useSend } from "#/app/useSend";
import { isChosen } from "#/components/birthTime/birthDate";
import type { InsightReading, LiuyaoOutput } from "#/contract/insight";
import { useTranslation } from "#/locales";
import { toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { birthOf, type Form, formOf, isOwnDate } from "./forms/form";
import { type Request, requestOf, subjectOf } from "./forms/requests";
import { useCoinCast } from "./lines/useCoinCast";
import type { Answer } from "./Results";
import { useTarotPicking } from "./tarot/useTarotPicking";

/** Names for people and for companies never stand below each other's form. */
type Kind = Tool | "company";

const archiveToastMs = 800;

/** Where nothing was drawn, there may be numbers to call, which no toast may cover. */
const isDrawn = (kind: Kind, { output, crisis_resources }: InsightReading) =>
  !crisis_resources && (output !== undefined || (kind !== "iching" && kind !== "tarot"));

/** Each tool waits for its own answer. */
const useSends = () => ({
  bazi: useSend(),
  iching: useSend(),
  "date-selection": useSend(),
  compatibility: useSend(),
  naming: useSend(),
});

export function useTools() {
  const { t } = useTranslation();
  const page = usePage<"pages/insight-detail/index">();
  const [tool, setTool] = useState(() => toolOf(page.values.type) ?? "bazi");
  const [entered, setForm] = useState(() => formOf(page.values));
  const [linked] = useState(entered.birth);
  const [answers, setAnswers] = useState<Partial<Record<Kind, Answer>>>({});
  const kind = tool === "naming" && entered.isCompany ? "company" : tool;
  const shown = useRef<Kind>(kind);
  shown.current = kind;

  const profile = useLoaded(userApi.getMe);
  const own = birthOf(profile.data);
  const { birth } = entered;
  // A date that was only begun, for a baby's name perhaps, takes nobody's own chart away.
  const isOwnChart =
    own &&
    birth &&
    (!isChosen(birth.date) || (birth === linked && !page.values.gender && isOwnDate(birth, own)));
  const form = tool === "bazi" && isOwnChart ? { ...entered, birth: undefined } : entered;
  const isLoadingProfile = profile.state === "loading" && !profile.data;

  const sends = useSends();
  const cast = useCoinCast();
  const tarot = useTarotPicking({ onReading: (reading, asked) => keep("tarot", { reading, input: asked }) });

  const showAnswer = () => page.scrollTo("answer", { offset: 8, duration: 400 });

  function keep(of: Kind, answer: Answer) {
    flushSync(() => setAnswers((now) => ({ ...now, [of]: answer })));
    if (shown.current === of) showAnswer();
    if (isDrawn(of, answer.reading)) page.after(archiveToastMs, showArchiveToast);
  }

  /** The coins fall before the reading is shown. */
  async function askLines({ ask }: Request) {
    cast.begin();
    page.after(0, showAnswer);
    try {
      const reading: InsightReading<Partial<LiuyaoOutput>> = await ask();
      const lines = reading.output?.original_hexagram?.lines;
      if (lines?.length === 6) await cast.play(lines);
      return reading;
    } finally {
      cast.end();
    }
  }

  function pickCards() {
    const question = form.question.trim();
    const subject = subjectOf(form);
    if (!question) return toast(t("insight.inputQuestion"));
    if (typeof subject === "string") return toast(t(subject));
    setAnswers((now) => ({ ...now, tarot: undefined }));
    tarot.open(question, form.spread, subject);
    page.scrollTo(0);
  }

  const needsProfile = tool === "bazi" ? birth === linked : tool === "compatibility" && !form.isByHand;
  const isReading = tool === "tarot" ? tarot.isReading : sends[tool][1];

  return {
    tool,
    form,
    own,
    answer: answers[kind],
    cast,
    tarot,
    isSignedOut: profile.state === "signedOut",
    isLoadingProfile,
    isReading,
    isBusy: isReading || (isLoadingProfile && needsProfile),

    change: (part: Partial<Form>) => setForm((now) => ({ ...now, ...part })),

    choose(next: Tool) {
      if (next === tool) return;
      setTool(next);
      tarot.close();
      page.setValues({ type: next });
      page.scrollTo(0);
      if (next === "compatibility") void profile.load();
    },

    async submit() {
      if (tool === "tarot") return pickCards();
      const request = requestOf(tool, form, own);
      if (typeof request === "string") return toast(t(request));
      const [send] = sends[tool];
      const sent = await send(() => (tool === "iching" ? askLines(request) : request.ask()), {
        failed: t("insight.loadFailed"),
      });
      if (sent && !page.isClosed()) keep(kind, { reading: sent.answer, input: request.body });
    },
  };
}
