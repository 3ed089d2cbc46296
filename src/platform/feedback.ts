import { observable } from "./observable";
import { after, type Stop } from "./timers";

export interface ToastShown {
  /** Another one for each toast, also when the text is the same. */
  id: number;
  text: string;
  icon: "none" | "success" | "error";
}

/** An open dialog or action sheet. `answer(null)` closes it unanswered. */
export type QuestionShown =
  | {
      kind: "dialog";
      id: number;
      title?: string;
      content?: string;
      confirmText: string;
      /** Missing when the dialog has one button only. */
      cancelText?: string;
      confirmColor?: string;
      answer(yes: boolean | null): void;
    }
  | { kind: "sheet"; id: number; texts: string[]; answer(index: number | null): void };

export interface LoadingShown {
  text: string;
  /** Takes all taps, from the first moment. */
  mask: boolean;
  /** The sign itself: only after a quarter of a second, so that quick work shows nothing. */
  sign: boolean;
}

interface Feedback {
  toast: ToastShown | null;
  question: QuestionShown | null;
  loading: LoadingShown | null;
}

const shown = observable<Feedback>({ toast: null, question: null, loading: null });
const show = (change: Partial<Feedback>) => shown.set({ ...shown.get(), ...change });

/** What the faces of toast, dialog, sheet and loading draw. */
export const useFeedback = shown.use;
export const shownFeedback = shown.get;

let lastId = 0;
let endToast: Stop = () => {};

export function toast(
  text: string,
  { icon = "none", duration = 1500 }: { icon?: ToastShown["icon"]; duration?: number } = {},
) {
  if (!text) return;
  endToast();
  show({ toast: { id: ++lastId, text, icon } });
  endToast = after(duration, () => show({ toast: null }));
}

let defaultTexts = () => ({ confirm: "OK", cancel: "Cancel" });
/** The app hands in its words, looked up anew for each dialog. */
export function setDialogTexts(texts: typeof defaultTexts) {
  defaultTexts = texts;
}

// One question at a time: the first is in view, the others wait behind it.
let questions: QuestionShown[] = [];

function ask<Answer>(face: (id: number, answer: (given: Answer | null) => void) => QuestionShown) {
  return new Promise<Answer | null>((done) => {
    const question = face(++lastId, (given) => {
      questions = questions.filter((other) => other !== question);
      show({ question: questions[0] ?? null });
      done(given);
    });
    questions.push(question);
    show({ question: questions[0] ?? null });
  });
}

export interface ConfirmOptions {
  title?: string;
  content?: string;
  confirmText?: string;
  cancelText?: string;
  confirmColor?: string;
  /** false leaves one button. */
  cancel?: boolean;
}

/** true or false as tapped; null when it closed unanswered. */
export function confirm({ cancel = true, ...options }: ConfirmOptions): Promise<boolean | null> {
  const texts = defaultTexts();
  return ask<boolean>((id, answer) => ({
    kind: "dialog",
    id,
    title: options.title,
    content: options.content,
    confirmText: options.confirmText || texts.confirm,
    cancelText: cancel ? options.cancelText || texts.cancel : undefined,
    confirmColor: options.confirmColor,
    answer,
  }));
}

/** An action sheet: the index of the chosen text, or null. */
export const choose = (texts: string[]) =>
  ask<number>((id, answer) => ({ kind: "sheet", id, texts, answer }));

/** Called at each change of page. */
export function closeQuestions() {
  for (const question of [...questions]) question.answer(null);
}

let loadings: LoadingShown[] = [];
// Several at once look like one: the newest text, with a mask as long as one of them needs it.
function showLoading() {
  const last = loadings.at(-1);
  const any = (what: "mask" | "sign") => loadings.some((one) => one[what]);
  show({ loading: last ? { text: last.text, mask: any("mask"), sign: any("sign") } : null });
}

/** Shows that something is being worked on until the returned function is called: always in `finally`. */
export function loading(text = "", { mask = true } = {}): () => void {
  let own: LoadingShown = { text, mask, sign: false };
  loadings.push(own);
  showLoading();
  const stopWaiting = after(250, () => {
    const ready = { ...own, sign: true };
    loadings = loadings.map((other) => (other === own ? ready : other));
    own = ready;
    showLoading();
  });
  return () => {
    stopWaiting();
    loadings = loadings.filter((other) => other !== own);
    showLoading();
  };
}
