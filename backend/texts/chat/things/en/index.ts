export * from "./animals";
export * from "./dishes";
export * from "./nature";
export * from "./pantry";
export * from "./sweets";
