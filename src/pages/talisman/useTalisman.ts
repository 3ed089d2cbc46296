import { useState } from "react";
import { orNothing } from "#/app/api/orNothing";
import { talismanApi } from "#/app/api/talisman";
import { useToday } from "#/app/dayChange";
import { useSharePoster } from "#/app/share/useSharePoster";
import { toastFailure } from "#/app/toastFailure";
import { together } from "#/app/together";
import { useLoaded } from "#/app/useLoaded";
import { noDate, type TypedDate } from "#/components/birthTime/typedDate";
import type { TalismanRecord } from "#/contract/talisman";
import { t } from "#/locales";
import { useBusy } from "#/platform/busy";
import { confirm, loading, toast } from "#/platform/feedback";
import { usePage } from "#/platform/page";
import { deviceStore } from "#/platform/stores";
import { drawn, patternOf, recipientOf, talismanPoster } from "./rules";

const draftKey = "talisman_other_birth_draft";
/** The paper comes down, then its seal. */
const freshMs = 900;

/** Today's talismans, for oneself and for somebody else, and the earlier ones. */
export function useTalisman() {
  const page = usePage<"pages/talisman/index">();
  const loaded = useLoaded(
    together(
      { own: talismanApi.today },
      {
        other: talismanApi.todayForOther,
        history: () => talismanApi.history(10),
      },
    ),
    { of: useToday(), once: true },
  );
  const [theme, setTheme] = useState(() => patternOf(page.values.type));
  const [isDrawing, run] = useBusy();
  const [sharePoster] = useSharePoster();
  const [fresh, setFresh] = useState<number>();

  const [isOpen, setOpen] = useState(false);
  const [name, setName] = useState("");
  const [birth, setBirth] = useState<TypedDate>(() => ({ ...noDate, ...deviceStore.get(draftKey) }));

  interface Words {
    wait: string;
    done: string;
    refused: string;
    failed: string;
  }
  async function ask(request: () => Promise<TalismanRecord>, words: Words) {
    const end = loading(words.wait);
    try {
      const answer = await request();
      const record = drawn(answer);
      if (!page.isClosed()) toast(answer.message || (record ? words.done : words.refused));
      if (!record) return;
      setFresh(record.id);
      page.after(freshMs, () => setFresh(undefined));
      return record;
    } catch (error) {
      if (!page.isClosed()) toastFailure(error, words.failed);
    } finally {
      end();
    }
  }

  const draw = (replace = false) =>
    run(async () => {
      const own = await ask(() => talismanApi.draw(theme, replace), {
        wait: t("talisman.loadingDraw"),
        done: t("talisman.drawSuccess"),
        refused: t("talisman.drawFailed"),
        failed: t("talisman.drawError"),
      });
      if (own) loaded.change(() => ({ own }));
    });

  async function redraw() {
    const sure = await confirm({
      title: t("talisman.redrawTitle"),
      content: t("talisman.redrawConfirm"),
      confirmText: t("talisman.redrawConfirmBtn"),
    });
    if (sure) await draw(true);
  }

  const drawForOther = () =>
    run(async () => {
      if (!name.trim()) return toast(t("talisman.recipientRequired"));
      const recipient = recipientOf(name, birth);
      if (!recipient) return toast(t("divination.otherSignInvalidBirth"));
      const other = await ask(() => talismanApi.drawForOther(recipient), {
        wait: t("talisman.loadingDrawForOther"),
        done: t("talisman.drawForOtherSuccess"),
        refused: t("talisman.drawForOtherFailed"),
        failed: t("talisman.drawForOtherError"),
      });
      if (!other) return;
      loaded.change(() => ({ other }));
      setOpen(false);
      setName("");
      deviceStore.set(draftKey, birth);
    });

  async function share(record: TalismanRecord) {
    const { id, template } = record;
    if (!template) return toast(t("talisman.templateMissing"));
    if (id) void orNothing(talismanApi.markShared(id));
    await sharePoster(talismanPoster(record, template));
  }

  return {
    loaded,
    theme,
    setTheme,
    isDrawing,
    fresh,
    draw,
    redraw,
    share,
    form: {
      isOpen,
      open: () => setOpen(true),
      cancel() {
        setOpen(false);
        setName("");
      },
      name,
      setName,
      birth,
      type: (part: Partial<TypedDate>) => setBirth((now) => ({ ...now, ...part })),
      isDrawing,
      draw: drawForOther,
    },
  };
}

export type Talisman = ReturnType<typeof useTalisman>;
