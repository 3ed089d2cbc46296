/** Whether speech recognition made something out of a cough or a door: at most one character, no number. */
export function isNoiseTranscript(text: string) {
  const left = text.replace(/[\s\p{P}\p{S}]/gu, "");
  return left.length < 2 && !/\d/.test(left);
}
