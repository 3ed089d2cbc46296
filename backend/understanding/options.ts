const modals =
  "should i|should we|shall i|shall we|do i|do we|is it|am i|would you|which is better|what is better|what's better|which one";
const openings = new RegExp(
  `^(${modals}|我是|我|我们|你说|到底|究竟|应该|该|要|想|是|请问|问一下|纠结|不知道|[,，:：\\s])+`,
  "i",
);
const endings =
  /(比较)?(好|更好|合适|更合适)?(呢|啊|呀|吗|好呢|一点|一些)?$|,? ?(which|what) (one|is better|should i choose|do i choose).*$/i;
const clean = (option: string) =>
  option
    .replace(/^[\s，,。.;；:：?？!！"“”]+|[\s，,。.;；:：?？!！"“”]+$/g, "")
    .replace(endings, "")
    .trim();

/** The two ways of "this or that", as they were written. */
export function optionsIn(text: string): readonly [string, string] | undefined {
  const sentence = text.split(/[。！!？?\n]/).find((part) => /还是|還是|\bor\b/i.test(part)) ?? "";
  const found = /(?:.*[,，;；:：])?(.+?)[,，]?\s*(?:还是|還是|\bor\b)\s*(.+)/i.exec(sentence);
  const [, first = "", second = ""] = found ?? [];
  const one = clean(first.trim().replace(openings, ""));
  const other = clean(second.split(/[,，;；]/)[0] ?? "").replace(openings, "");
  return one && other ? [one, other] : undefined;
}
