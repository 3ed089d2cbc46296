declare module "virtual:library/chapters" {
  const cards: import("./digest").ChapterCard[];
  export default cards;
}

declare module "virtual:library/minutes" {
  const minutes: import("#/content/cultureMinutes").CultureMinute[];
  export default minutes;
}
