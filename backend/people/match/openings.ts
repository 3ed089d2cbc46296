import type { Pair } from "#/backend/texts/choose";

/** For people of whom no story is told. A line is used only where everything in it is known. */
export const openings: readonly Pair[] = [
  [
    "{full_name}的代表作是{work}；你们同一天生日，正好有个理由去认识一下。",
    "Still haven't got to {work}? It's what {full_name} is best known for, and you two share a birthday.",
  ],
  [
    "{full_name}比你早到了{gap}年，挑的却是同一天。",
    "{full_name} got here {gap} years before you and picked the same day.",
  ],
  [
    "{year}年，有个孩子在你的生日这天出生，后来成了{job}：{full_name}。",
    "A child born on your birthday in {year} grew up to be {a_job}: {full_name}.",
  ],
  [
    "日历上属于你的那一格，{gap}年前先写下了{full_name}的名字。",
    "Your square on the calendar had a name in it {gap} years before yours: {full_name}.",
  ],
  [
    "{full_name}得过{prize}，也和你一样，一年只有这一天可以理直气壮地收礼物。",
    "{full_name} won a {prize} and, like you, had just this one day a year for asking for presents.",
  ],
  [
    "{job}{full_name}，和你翻到的是日历上的同一页。",
    "{full_name}, {a_job}, opened the calendar on the same page as you.",
  ],
  [
    "你的生日也是{full_name}的生日，祝福可以一次说两份。",
    "Your birthday is {full_name}'s, too, so good wishes can be said for two.",
  ],
  [
    "查一查{job}{full_name}的生平，第一行写的就是你的生日。",
    "Look up the life of {full_name}: the first line has your birthday in it.",
  ],
];
