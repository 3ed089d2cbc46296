const papers = ["peace", "wealth", "health", "love", "career"];

/** The paper that a talisman is written on. */
export function getTalismanPaperImage(theme: string, element?: string) {
  let paper = papers.includes(theme) ? theme : "generic-light";
  if (theme === "fortune")
    paper = ["fire", "metal", "earth"].includes(element ?? "") ? "fortune-bagua" : "fortune-fu";
  return `static/images/assets/talisman-papers/paper-${paper}.jpg`;
}
