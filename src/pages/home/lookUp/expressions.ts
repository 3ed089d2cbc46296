import { type Expression, type MascotScene, oneOf } from "#/app/mascot";

type Frame = [picture: string, ms: number];

const rest = "01-rerod-rest";
const half = "10-rerod-wave-mid";

export const frames: Record<Expression, readonly [Frame, ...Frame[]]> = {
  idle: [
    [rest, 900],
    ["09-rerod-idle-breath", 900],
    [rest, 900],
    ["08-rerod-idle-blink", 180],
  ],
  wave: [
    [half, 260],
    ["02-rerod-wave", 420],
    [half, 260],
    [rest, 900],
  ],
  think: [
    ["04-rerod-think", 1400],
    ["11-rerod-think-blink", 200],
  ],
  like: [["05-rerod-like", 600]],
  joy: [
    ["06-rerod-joy", 420],
    ["12-rerod-joy-big", 380],
  ],
  doubt: [
    ["07-rerod-doubt", 700],
    ["13-rerod-doubt-deeper", 520],
  ],
};

const faces: Record<MascotScene, readonly [Expression, ...Expression[]]> = {
  greet: ["wave"],
  idle: ["idle"],
  waiting: ["think"],
  result: ["like", "joy"],
  empty: ["doubt"],
  tap: ["joy"],
};

export const faceOf = (scene: MascotScene) => oneOf(faces[scene]);
export const pokedFace = () => oneOf<Expression>(["wave", "joy", "like"]);
