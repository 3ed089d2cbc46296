/** "1.2" is as new as "1.2.0". What is no version at all is never the older one. */
export function versionAtMost(one: string, other: string) {
  const [a, b] = [one, other].map((version) => version.split(".").map((part) => Number.parseInt(part, 10)));
  if (!a || !b || [...a, ...b].some(Number.isNaN)) return false;
  for (let place = 0; place < Math.max(a.length, b.length); place++) {
    const step = (a[place] ?? 0) - (b[place] ?? 0);
    if (step) return step < 0;
  }
  return true;
}
