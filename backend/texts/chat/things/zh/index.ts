export * from "./animals";
export * from "./kitchen";
export * from "./meals";
export * from "./nature";
export * from "./sweets";
