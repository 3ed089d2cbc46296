/** What people have written themselves, under its first character. It stays in the script they chose. */
const known = new Map<string, Set<string>>();

export function keepOwnWords(text: string) {
  const words = text.trim();
  if (!/\p{Script=Han}/u.test(words)) return;
  const start = words.charAt(0);
  const others = known.get(start);
  if (others) others.add(words);
  else known.set(start, new Set([words]));
}

export const forgetOwnWords = () => known.clear();

export const ownWordsFrom = (start: string) => known.get(start);
