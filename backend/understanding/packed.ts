import { inflateSync } from "node:zlib";

const open = (packed: string) =>
  new Map(
    inflateSync(Buffer.from(packed, "base64"))
      .toString()
      .split("\n")
      .map((line): [string, string] => {
        const at = line.indexOf("\t");
        return [line.slice(0, at), line.slice(at + 1)];
      }),
  );

/** What a model has learnt of each piece of a sentence. It's opened when it is first needed, not at the start. */
export function weightsIn(packed: string) {
  let weights: Map<string, string> | undefined;
  return (piece: string) => {
    weights ??= open(packed);
    return weights.get(piece) ?? "";
  };
}
