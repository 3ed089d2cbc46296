const asks =
  /[?？]|吗|呢|要不要|该不该|能不能|是不是|会不会|还是|怎么|咋|什么|啥|哪|谁|(.)不\1|\b(should|can|do|does|how|is|are|am|will|would|what|why|when|which|who) (i|we|it|he|she|they|this|that|the|my|to|do|should|is)\b/;

/** What is left of "so what should I do" says nothing of what it is about. */
const bare =
  /怎么[办样说做]?|咋[办整]?|什么|啥|意思|靠谱|值得?|来得及|有用|正常|合适|接受|答应|同意|继续|坚持|处?下去|为什么|哪一?[个边样种]|谁|该不该|要不要|能不能|是不是|会不会|(.)还?不\1|应该|可以|还是|到底|现在|这[个样]?|那[个样]?|我们?|你们?|[他她它]们?|求[助解]|[该要想会能去说问做选有没得给跟和就都也还再好对真的了吗呢啊吧嘛么呀办行]|\b(what|how|why|when|which|who|should|shall|can|could|would|will|do|does|did|is|are|am|was|i|we|you|he|she|it|they|me|him|her|them|this|that|the|a|to|so|now|then|and|or|but|not|even|just|really|still|be|go|say|tell|ask|know|think|right|okay?|please|help|about|with|if|yes|no|have|got|thoughts?|advice)\b|\P{L}/giu;
const isBare = (part: string) => part.replace(bare, "").length < (/\p{Script=Han}/u.test(part) ? 2 : 4);

export type Asking = { from: number; to: number };

/**
 * Where in a long story something is asked: the last part that does, together with those before it if it says
 * nothing by itself, as "what should I do?". All of it where nothing is asked.
 */
export function askingIn(text: string): Asking {
  const parts = [...text.matchAll(/(?:[^,，。;；!！?？.\n]|\.(?=\S))+[?？]?/g)]
    .map(({ 0: part, index }) => ({ part, from: index, to: index + part.length }))
    .filter(({ part }) => /\p{L}/u.test(part));
  const last = parts.map(({ part }) => asks.test(part)).lastIndexOf(true);
  if (last < 0) return { from: 0, to: text.length };
  let first = last;
  while (first > 0 && isBare(text.slice(parts[first]?.from, parts[last]?.to))) first--;
  return { from: parts[first]?.from ?? 0, to: parts[last]?.to ?? text.length };
}

const decides =
  /(要不要|该不该|能不能|可不可以)(?!.{0,6}(告诉|跟|对|原谅)[他她])|\b(should|can|may|do) (i|we)\b(?! (still |ever )?(tell|talk to|write to|forgive) (him|her)\b)/;
/** Somebody wants to know whether to do something, and isn't speaking to the dead. */
export const asksToDecide = (text: string) => {
  const { from, to } = askingIn(text);
  return decides.test(text.slice(from, to));
};

/** Whether a cue is found where something is asked, and not only in the story around it. */
export function isAsked(cue: RegExp, text: string, { from, to }: Asking) {
  if (cue.test(text.slice(from, to))) return true;
  const found = cue.exec(text);
  return !!found && found.index < to && found.index + found[0].length > from;
}

/** Several words that belong together, and none in passing. */
export function saysMuch(cue: RegExp, text: string) {
  const length = cue.exec(text)?.[0].length ?? 0;
  return length > (/\p{Script=Han}/u.test(text) ? 2 : 24);
}
