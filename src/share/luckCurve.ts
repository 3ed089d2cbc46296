import { ganzhiAxis } from "#/lore/romanize";
import { type Box, boxAround, collides } from "./boxes";
import { bandColors, type DayunStep, scoreBandKey } from "./luckSteps";
import { monotoneCurve, type Point, pointsOn, type Segment } from "./monotoneCurve";
import { drawRoundRect } from "./paint";
import { ridgeThrough } from "./ridge";

const dayunCurveColors = {
  line: "#A48862",
  areaTop: "rgba(196,168,130,0.20)",
  areaBottom: "rgba(196,168,130,0)",
  grid: "rgba(184,134,11,0.16)",
  axis: "rgba(184,134,11,0.30)",
  nodeFill: "#FFF9F0",
  nodeStroke: "#A48862",
  cur: "#C0392B",
  curHalo: "rgba(192,57,43,0.20)",
  curGuide: "rgba(192,57,43,0.30)",
  pillar: "#4A3B2A",
  age: "#8B7355",
  gridLabel: "rgba(139,115,85,0.8)",
  tagText: "#8B5E1F",
  tagBorder: "rgba(184,134,11,0.45)",
  tagBg: "rgba(255,250,240,0.92)",
  tagCurText: "#C0392B",
  tagCurBg: "rgba(192,57,43,0.08)",
  tagCurBorder: "rgba(192,57,43,0.55)",
  ...bandColors,
  textFont: "KaiTi, STKaiti, 'Noto Serif SC', SimSun, serif",
};

// On a chart 680 wide; smaller charts have smaller ones, down to what can be read.
const baseFonts = { pillar: 24, age: 17, score: 15, tag: 15, grid: 13 };
const leastFonts = { pillar: 13, age: 11, score: 11, tag: 11, grid: 10 };
type FontName = keyof typeof baseFonts;

export interface DayunCurveOptions {
  colors?: Partial<typeof dayunCurveColors>;
  labels?: { ageUnit?: string; scoreUnit?: string };
  lang?: string;
  /** "ends": pillars only at the first, last and current step, for long romanized names. */
  labelMode?: "all" | "ends";
  /** The area is a hill that goes on to both edges. */
  ridge?: boolean;
}

const middle = ({ left, right }: Box) => (left + right) / 2;

/** Draws the luck periods as a scored curve over the whole canvas. */
export function drawDayunCurveCanvas(
  ctx: CanvasRenderingContext2D | null,
  width: number,
  height: number,
  steps: readonly DayunStep[],
  options: DayunCurveOptions = {},
) {
  if (!ctx || !steps.length) return;
  // Above it, the words about the highest node.
  const plotTop = 0.19 * height;
  const pen = ctx;
  const colors = { ...dayunCurveColors, ...options.colors };
  const { ageUnit = "岁", scoreUnit = "分" } = options.labels ?? {};
  const { lang = "zh", labelMode = "all" } = options;
  const current = steps.findIndex((step) => step.is_current);

  /** For nodes, lines and gaps, which shrink less than the chart. */
  const unit = Math.min(Math.max(width / 680, 0.6), 1);
  const sizeOf = (name: FontName) => Math.max((baseFonts[name] * width) / 680, leastFonts[name]);
  const size = {
    pillar: sizeOf("pillar"),
    age: sizeOf("age"),
    score: sizeOf("score"),
    tag: sizeOf("tag"),
    grid: sizeOf("grid"),
  };

  // The numbers of the grid stand left of the first node's labels.
  const [left, right] = [Math.max(0.08 * width, 40), 0.92 * width];
  // The age and score below a node; the plot ends early enough to show them at the lowest one, too.
  const ageRow = size.age + 10 * unit;
  const scoreRow = ageRow + size.score + (unit < 1 ? 3 : 14);
  const depth = 1 - Math.min(99, ...steps.map(({ score }) => score)) / 100;
  const bottom = Math.min(0.89 * height, plotTop + (height - scoreRow - 4 - plotTop) / depth);
  const rowOf = (value: number) => plotTop + ((100 - value) / 100) * (bottom - plotTop);
  const nodes: Point[] = steps.map((step, index) => ({
    x: steps.length > 1 ? left + (index * (right - left)) / (steps.length - 1) : width / 2,
    y: rowOf(step.score),
  }));
  const hill = options.ridge ? ridgeThrough(nodes, width, bottom) : monotoneCurve(nodes);
  const curve = options.ridge ? hill.slice(1, -1) : hill;
  const texts: Box[] = [];
  const words: Box[][] = steps.map(() => []);
  const onCurve = curve.flatMap((segment) => pointsOn(segment)).map(({ x, y }) => boxAround(x, y, 4, 4));

  // A hill reaches below the frame that runs round the card.
  const edge = options.ridge ? 10 : 1;
  /** Moved inwards where it would be cut off. */
  const inside = (x: number, w: number) => Math.min(Math.max(x, w / 2 + edge), width - w / 2 - edge);
  const isFree = (box: Box, others: Box[]) => !others.some((other) => collides(box, other));

  pen.clearRect(0, 0, width, height);
  pen.save();
  pen.lineCap = "round";
  pen.lineJoin = "round";
  pen.textAlign = "center";
  pen.textBaseline = "alphabetic";
  drawGrid();
  drawCurve();
  nodes.forEach(drawNode);
  // The current period finds its places first.
  const order = [...nodes.keys()].sort((a, b) => Number(b === current) - Number(a === current));
  order.forEach(drawNumbers);
  order.forEach(drawPillar);
  order.forEach(drawTheme);
  pen.restore();

  function setFont(name: FontName, weight = "normal") {
    pen.font = `${weight} ${size[name]}px ${colors.textFont}`;
  }

  /**
   * The box of a node's words on the first of these rows where neither the line nor another word runs through
   * it; a little beside the node, if need be.
   */
  function findRoom(node: number, w: number, h: number, rows: number[], isNeeded = true) {
    const { x } = nodes[node] as Point;
    const boxes = rows.flatMap((y) =>
      // A little wider, so that neighbors don't read as one word.
      [0, 0.2, -0.2, 0.4, -0.4].map((aside) => boxAround(inside(x + aside * w, w), y, w + 5, h)),
    );
    const fits = (others: Box[]) => (box: Box) => box.top > 0 && box.bottom < height && isFree(box, others);
    const room =
      [[...texts, ...onCurve], texts].flatMap((others) => boxes.find(fits(others)) ?? [])[0] ??
      (isNeeded ? (boxes.find(fits([])) ?? boxes[0]) : undefined);
    if (!room) return;
    texts.push(room);
    words[node]?.push(room);
    return room;
  }

  /** Outlined, so that the grid doesn't run through it. */
  function write(text: string, x: number, y: number, name: FontName, color: string, weight?: string) {
    setFont(name, weight);
    pen.strokeStyle = colors.nodeFill;
    pen.lineWidth = 3;
    pen.strokeText(text, x, y);
    pen.fillStyle = color;
    pen.fillText(text, x, y);
  }

  function line(from: Point, to: Point, color: string, thickness: number, dashes: number[] = []) {
    pen.setLineDash(dashes);
    pen.strokeStyle = color;
    pen.lineWidth = thickness;
    pen.beginPath();
    pen.moveTo(from.x, from.y);
    pen.lineTo(to.x, to.y);
    pen.stroke();
    pen.setLineDash([]);
  }

  function drawGrid() {
    for (const value of [100, 50, 0]) {
      const y = rowOf(value);
      line({ x: left, y }, { x: right, y }, colors.grid, 1, [4, 5]);
      setFont("grid");
      const w = pen.measureText(String(value)).width;
      write(String(value), inside(0, w), y + 0.35 * size.grid, "grid", colors.gridLabel);
      texts.push(boxAround(inside(0, w), y, w, 0.8 * size.grid));
    }
    line({ x: 20, y: bottom }, { x: width - 20, y: bottom }, colors.axis, 2 * unit);
    const now = nodes[current];
    if (now) line({ x: now.x, y: plotTop }, { x: now.x, y: bottom }, colors.curGuide, 1.5, [3, 4]);
  }

  function trace(segments: Segment[]) {
    pen.beginPath();
    segments.forEach(({ from, control1, control2, to }, index) => {
      if (index === 0) pen.moveTo(from.x, from.y);
      pen.bezierCurveTo(control1.x, control1.y, control2.x, control2.y, to.x, to.y);
    });
  }

  function drawCurve() {
    const [first, last] = [hill[0], hill.at(-1)];
    if (!first || !last) return;
    const shade = pen.createLinearGradient(0, plotTop, 0, bottom);
    shade.addColorStop(0, colors.areaTop);
    shade.addColorStop(1, colors.areaBottom);
    trace(hill);
    pen.lineTo(last.to.x, bottom);
    pen.lineTo(first.from.x, bottom);
    pen.closePath();
    pen.fillStyle = shade;
    pen.fill();
    trace(curve);
    pen.strokeStyle = colors.line;
    pen.lineWidth = 3.5 * unit;
    pen.stroke();
  }

  function disc({ x, y }: Point, radius: number, fill: string | CanvasGradient) {
    pen.beginPath();
    pen.arc(x, y, radius * unit, 0, 2 * Math.PI);
    pen.fillStyle = fill;
    pen.fill();
  }

  function ring(color: string, thickness: number) {
    pen.strokeStyle = color;
    pen.lineWidth = thickness;
    pen.stroke();
  }

  function drawNode(at: Point, index: number) {
    if (index !== current) {
      disc(at, 5, colors.nodeFill);
      return ring(colors.nodeStroke, 2 * unit);
    }
    const halo = pen.createRadialGradient(at.x, at.y, 0, at.x, at.y, 32 * unit);
    halo.addColorStop(0, colors.curHalo);
    halo.addColorStop(1, "rgba(192,57,43,0)");
    disc(at, 32, halo);
    disc(at, 10.5, "transparent");
    pen.globalAlpha = 0.55;
    ring(colors.cur, 1.5);
    pen.globalAlpha = 1;
    disc(at, 6.5, colors.cur);
    ring(colors.nodeFill, 2 * unit);
  }

  function drawNumbers(index: number) {
    const { y } = nodes[index] as Point;
    const { start_age, score } = steps[index] as DayunStep;
    const [age, points] = [`${start_age}${ageUnit}`, `${score}${scoreUnit}`];
    setFont("age");
    const w = Math.max(pen.measureText(age).width, pen.measureText(points).width);
    const h = scoreRow - ageRow + 0.9 * size.age;
    const below = y + ageRow - 0.8 * size.age + h / 2;
    const box = findRoom(index, w, h, [below, 2 * y - below]);
    if (!box) return;
    write(age, middle(box), box.top + 0.8 * size.age, "age", colors.age);
    write(points, middle(box), box.bottom - 0.1 * size.age, "score", colors[scoreBandKey(score)], "700");
  }

  function drawPillar(index: number) {
    const isNamed = index === 0 || index === steps.length - 1 || index === current;
    if (labelMode === "ends" && !isNamed) return;
    const { y } = nodes[index] as Point;
    const text = ganzhiAxis((steps[index] as DayunStep).pillar, lang);
    setFont("pillar", "600");
    const { top, bottom } = words[index]?.[0] ?? { top: y, bottom: y };
    const rows = [
      Math.min(y - 0.5 * size.pillar, top) - 0.7 * size.pillar,
      Math.max(y, bottom) + 0.75 * size.pillar,
    ];
    // Where only the ends are named, the words below the chart name the current one.
    const box = findRoom(index, pen.measureText(text).width, 0.9 * size.pillar, rows, labelMode === "all");
    if (!box) return;
    write(text, middle(box), box.bottom - 0.1 * size.pillar, "pillar", colors.pillar, "600");
  }

  function drawTheme(index: number) {
    const at = nodes[index] as Point;
    const text = steps[index]?.theme_label;
    if (!text) return;
    setFont("tag");
    const w = pen.measureText(text).width + 20 * unit;
    const h = size.tag + 10 * unit;
    const own = words[index] ?? [];
    const above = Math.min(at.y, ...own.map(({ top }) => top)) - 8 * unit - h;
    const below = Math.max(at.y, ...own.map(({ bottom }) => bottom)) + 8 * unit;
    // In turn, so that neighbors don't touch.
    const tops = (index - Math.max(current, 0)) % 2 === 0 ? [above, below] : [below, above];
    const isCurrent = index === current;
    // Its color tells whose it is, even a little aside.
    const asides = isCurrent ? [0, 0.2, -0.2, 0.4, -0.4] : [0];
    const boxes = tops.flatMap((top) =>
      asides.map((aside) => boxAround(inside(at.x + aside * w, w), top + h / 2, w, h)),
    );
    const fits = (others: Box[]) => (box: Box) => box.top > 0 && box.bottom < height && isFree(box, others);
    // That of the current period may cover the line, never other words.
    const box = boxes.find(fits([...texts, ...onCurve])) ?? (isCurrent ? boxes.find(fits(texts)) : undefined);
    // Where there is no room, the list below the chart still names it.
    if (!box) return;
    texts.push(box);
    drawRoundRect(pen, box.left, box.top, w, h, h / 2);
    pen.fillStyle = isCurrent ? colors.tagCurBg : colors.tagBg;
    pen.fill();
    ring(isCurrent ? colors.tagCurBorder : colors.tagBorder, 1);
    pen.fillStyle = isCurrent ? colors.tagCurText : colors.tagText;
    pen.fillText(text, middle(box), box.top + h / 2 + 0.36 * size.tag);
  }
}
