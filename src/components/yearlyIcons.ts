/**
 * Builds small SVG icons as data URIs from hand-placed coordinates on a 24 by 24 grid. A caller
 * gives an icon's name and, if it likes, two colors. Each color becomes a pen, the named drawing
 * uses the pens to make a list of SVG elements, and these are joined, wrapped in one svg element
 * and percent-encoded. The pens hold nothing but their color, so calls don't affect one another. A
 * full circle is made of two half arcs here, because SVG draws nothing for an arc that ends where
 * it starts.
 */
const circle = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;

/** A four-pointed star. */
const sparkle = (x: number, y: number, r: number) => {
  // The curves' control points sit this far from the center on both axes. At r * 0.5 they would
  // lie on the straight lines between the tips and give a plain diamond; a smaller factor pulls
  // the sides inward.
  const near = r * 0.22;
  // Runs from the top tip through right, bottom and left back to the top. For sparkle(18, 6.6,
  // 2.8) the tips are (18, 3.8), (20.8, 6.6), (18, 9.4) and (15.2, 6.6).
  return `M${x} ${y - r}Q${x + near} ${y - near} ${x + r} ${y}Q${x + near} ${y + near} ${x} ${y + r}Q${x - near} ${y + near} ${x - r} ${y}Q${x - near} ${y - near} ${x} ${y - r}Z`;
};

/** Draws in one of the two colors. */
function pen(color: string) {
  // Sets no fill, so a path takes fill="none" from the svg element around it. The opacity
  // attribute is written only below 1.
  const line = (path: string, width = 1.4, opacity = 1) =>
    `<path d="${path}" stroke="${color}" stroke-width="${width}"${opacity < 1 ? ` opacity="${opacity}"` : ""}/>`;
  // A filled disc without a stroke, so r is its whole visible radius. It takes no opacity; a
  // drawing that wants a faded dot has to wrap it in a group.
  const dot = (x: number, y: number, r = 1.2) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}"/>`;
  // The pen is itself the line function and carries dot as a property, so drawings can write both
  // main(path) and main.dot(x, y).
  return Object.assign(line, { dot });
}
type Pen = ReturnType<typeof pen>;

/**
 * A sheet with rounded corners, from 4 to 20 across and 5.5 to 20 down. It ends with Z, so a
 * drawing can append further subpaths that begin with M.
 */
const page =
  "M5.5 5.5H18.5A1.5 1.5 0 0 1 20 7V18.5A1.5 1.5 0 0 1 18.5 20H5.5A1.5 1.5 0 0 1 4 18.5V7A1.5 1.5 0 0 1 5.5 5.5Z";

/**
 * Later elements are painted over earlier ones, so the order within a list matters. The object has
 * no wider type annotation, which keeps its exact keys for YearlyIconName.
 */
const drawings = {
  // The accent arc has the circle's own radius and ends on its rim: (19.4, 16.2) is 7.4 right of
  // and 4.2 below the center, about 8.5 away. It covers roughly a third of the ring, and its
  // greater width hides the line below.
  overview: (main: Pen, accent: Pen) => [
    main(circle(12, 12, 8.5)),
    accent("M12 3.5A8.5 8.5 0 0 1 19.4 16.2", 2),
    main.dot(12, 12, 1.6),
  ],
  // The S curve is two half circles with radius 4.25, half that of the ring. Their sweep flags
  // differ, so the first bulges right and the second left. The second arc needs no letter of its
  // own, since SVG repeats the last command.
  dim: (main: Pen, accent: Pen) => [
    main(circle(12, 12, 8.5)),
    accent("M12 3.5A4.25 4.25 0 0 1 12 12 4.25 4.25 0 0 0 12 20.5"),
    accent.dot(12, 7.8, 1.3),
    main.dot(12, 16.2, 1.3),
  ],
  // Number pairs that follow the first point of an M are read as lines to them. The dot repeats
  // the last pair, so move both together.
  curve: (main: Pen, accent: Pen) => [
    main("M4 4V20H20.5"),
    accent("M7 16 10.5 11.5 13.5 13.8 18.5 6.8"),
    accent.dot(18.5, 6.8, 1.5),
  ],
  // The grid lines at 9.3 and 14.7 cut the square into three by three cells. The dot sits in the
  // middle cell of the right column.
  pillar: (main: Pen, accent: Pen) => [
    main("M6 4H18A2 2 0 0 1 20 6V18A2 2 0 0 1 18 20H6A2 2 0 0 1 4 18V6A2 2 0 0 1 6 4Z"),
    accent("M9.3 4V20M14.7 4V20M4 9.3H20M4 14.7H20", 1.1, 0.6),
    main.dot(17.3, 12, 1.3),
  ],
  toc: (main: Pen, accent: Pen) => [
    main("M9 6.5H20M9 12H20M9 17.5H15.5"),
    accent.dot(5, 6.5, 1.3),
    accent.dot(5, 12, 1.3),
    main.dot(5, 17.5, 1.3),
  ],
  month: (main: Pen, accent: Pen) => [
    main(`${page}M8.5 3.5V7M15.5 3.5V7`),
    accent("M4 9.8H20", 1.2),
    accent("M13.4 12.2A3 3 0 1 0 14.6 16.6 3.4 3.4 0 0 1 13.4 12.2Z", 1.3),
  ],
  seasons: (main: Pen, accent: Pen) => [
    main(circle(7.5, 7.5, 3)),
    accent(circle(16.5, 7.5, 3)),
    accent(circle(7.5, 16.5, 3)),
    main(circle(16.5, 16.5, 3)),
  ],
  // The two arrows are the same shape turned by half a circle: each point (x, y) of one is (24 -
  // x, 24 - y) in the other. Change both to keep the balance.
  dayun: (main: Pen, accent: Pen) => [
    accent("M4.4 10.2A8 8 0 0 1 19 8.2M19.4 4.4 19.2 8.4 15.2 8.2"),
    main("M19.6 13.8A8 8 0 0 1 5 15.8M4.6 19.6 4.8 15.6 8.8 15.8"),
    main.dot(12, 12, 1.6),
  ],
  calendar: (main: Pen, accent: Pen) => [
    main(`${page}M8.5 3.5V7M15.5 3.5V7`),
    main("M4 9.8H20", 1.2, 0.6),
    accent("M7.5 13.2H10.5M7.5 16.5H10.5"),
    accent(circle(15.2, 14.9, 2), 1.3),
  ],
  // The rail comes first so that the dots cover it. The group fades the last dot, which the pen
  // can't do by itself.
  keydates: (main: Pen, accent: Pen) => [
    main("M6.5 3.5V20.5", 1.2, 0.55),
    accent.dot(6.5, 6, 1.7),
    main.dot(6.5, 12, 1.7),
    `<g opacity="0.6">${main.dot(6.5, 18, 1.7)}</g>`,
    accent("M11 6H20M11 12H18M11 18H15.5"),
  ],
  // The needle's corners mirror each other through the center (12, 12): 15.6 and 8.4 add up to 24,
  // as do 13.4 and 10.6.
  benefactor: (main: Pen, accent: Pen) => [
    main(circle(12, 12, 8.5)),
    accent("M12 3.5V5.4M12 18.6V20.5M3.5 12H5.4M18.6 12H20.5", 1.3),
    accent("M15.6 8.4 13.4 13.4 8.4 15.6 10.6 10.6Z", 1.3),
    main.dot(12, 12, 1),
  ],
  taboo: (main: Pen, accent: Pen) => [
    main("M12 4 20.8 19.2H3.2Z", 1.5),
    accent("M12 9.6V14", 1.7),
    accent.dot(12, 16.5, 1),
  ],
  classics: (main: Pen, accent: Pen) => [
    main(
      "M12 6.2C9.8 4.8 7 4.4 3.5 4.6V17.8C7 17.6 9.8 18 12 19.4 14.2 18 17 17.6 20.5 17.8V4.6C17 4.4 14.2 4.8 12 6.2Z",
    ),
    main("M12 6.2V19.4", 1.1, 0.55),
    accent("M6 8.6H9.6M6 11.6H9.6M14.4 8.6H18", 1.2),
  ],
  celebs: (main: Pen, accent: Pen) => [
    main("M13 4.2A8 8 0 1 0 20 15.4 7.6 7.6 0 0 1 13 4.2Z"),
    accent(sparkle(18, 6.6, 2.8), 1.2),
  ],
  career: (main: Pen, accent: Pen) => [
    main("M7 3.5H14.5L18.5 7.5V19A1.5 1.5 0 0 1 17 20.5H7A1.5 1.5 0 0 1 5.5 19V5A1.5 1.5 0 0 1 7 3.5Z"),
    accent("M8.8 10.5H15.2M8.8 13.6H15.2M8.8 16.7H12.8", 1.3),
  ],
  love: (main: Pen, accent: Pen) => [
    main(circle(9, 15, 4.8)),
    accent(circle(15, 15, 4.8)),
    main("M12 8.2C8.6 6 10 3.4 12 5 14 3.4 15.4 6 12 8.2Z", 1.2),
  ],
  wealth: (main: Pen, accent: Pen) => [
    main(circle(12, 12, 8.5)),
    accent("M9.4 9.4H14.6V14.6H9.4Z"),
    accent("M12 5.4V6.8M12 17.2V18.6M5.4 12H6.8M17.2 12H18.6", 1.2),
  ],
  health: (main: Pen, accent: Pen) => [
    main("M19.8 4.2C10 4.4 5.6 8.6 6.2 16.6 14.2 17.8 19.2 13.8 19.8 4.2Z"),
    accent("M4 20.4 13.8 10.4M10 14.2V10.6M10 14.2H13.6", 1.3),
  ],
  palette: (main: Pen, accent: Pen) => [
    main(
      "M12 3.8C7 3.8 3.6 7.4 3.6 12S7.2 20.2 11.8 20.2C13.8 20.2 13.8 18.6 13.2 17.6 12.4 16.2 13.4 14.8 15 14.8H17.4C19.4 14.8 20.4 13.4 20.4 11.6 20.4 7 16.8 3.8 12 3.8Z",
    ),
    accent.dot(8, 10.4, 1.3),
    accent.dot(12, 7.6, 1.3),
    accent.dot(16, 10, 1.3),
  ],
  // Uses one color only. The accent pen is still passed in and simply ignored.
  number: (main: Pen) => [main("M9.8 4 8 20M16 4 14.2 20M5 9.2H19.6M4.4 14.8H19", 1.5)],
  spring: (main: Pen, accent: Pen) => [
    accent("M12 20.5V10.5"),
    main("M12 11.5C12.2 7.2 15 4.8 19.8 4.8 19.6 9.4 16.8 11.8 12 11.5Z"),
    accent("M12 15C11.8 11.8 9.4 9.8 5.2 9.8 5.4 13.4 7.8 15.2 12 15Z"),
  ],
  summer: (main: Pen, accent: Pen) => [
    main(circle(12, 12, 4)),
    accent(
      "M12 3V5.2M12 18.8V21M3 12H5.2M18.8 12H21M5.6 5.6 7.2 7.2M16.8 16.8 18.4 18.4M18.4 5.6 16.8 7.2M7.2 16.8 5.6 18.4",
    ),
  ],
  autumn: (main: Pen, accent: Pen) => [
    accent("M12 20.8V4"),
    main(
      "M12 10.4C12 7.4 14 5.6 17.4 5.4 17.4 8.6 15.4 10.4 12 10.4ZM12 10.4C12 7.4 10 5.6 6.6 5.4 6.6 8.6 8.6 10.4 12 10.4Z",
      1.3,
    ),
    main(
      "M12 16.6C12 13.6 14 11.8 17.4 11.6 17.4 14.8 15.4 16.6 12 16.6ZM12 16.6C12 13.6 10 11.8 6.6 11.6 6.6 14.8 8.6 16.6 12 16.6Z",
      1.3,
    ),
  ],
  winter: (main: Pen, accent: Pen) => [
    main("M12 3.2V20.8M4.4 7.6 19.6 16.4M19.6 7.6 4.4 16.4"),
    accent("M9.6 4.8 12 7.2 14.4 4.8M9.6 19.2 12 16.8 14.4 19.2", 1.3),
  ],
  taohua: (main: Pen, accent: Pen) => [
    main(circle(12, 6.9, 2.9)),
    accent(circle(7.2, 10.4, 2.9)),
    accent(circle(16.8, 10.4, 2.9)),
    main(circle(9, 16, 2.9)),
    main(circle(15, 16, 2.9)),
    accent.dot(12, 12, 1.3),
  ],
  tianyi: (main: Pen, accent: Pen) => [accent(sparkle(10.5, 10.5, 7.5)), main(sparkle(18.4, 18.2, 3), 1.2)],
  // S mirrors the control point before it: (6, 3.8) becomes (18, 3.8) about the top at x = 12, so
  // both sides of the arch match.
  yima: (main: Pen, accent: Pen) => [
    main("M6.6 18.6C3.4 11 6 3.8 12 3.8S20.6 11 17.4 18.6", 2),
    accent("M4.8 19.8H8.6M15.4 19.8H19.2", 1.7),
    accent.dot(8.6, 9, 1),
    accent.dot(15.4, 9, 1),
  ],
  lock: (main: Pen, accent: Pen) => [
    main(
      "M7 10.5H17A1.8 1.8 0 0 1 18.8 12.3V18.4A1.8 1.8 0 0 1 17 20.2H7A1.8 1.8 0 0 1 5.2 18.4V12.3A1.8 1.8 0 0 1 7 10.5ZM8 10.5V7.8A4 4 0 0 1 16 7.8V10.5",
    ),
    accent("M12 14V16.8", 1.7),
  ],
};

export type YearlyIconName = keyof typeof drawings;
/**
 * Object.keys is typed as plain strings, hence the cast. The names come in the order in which the
 * drawings are written above, so moving a drawing moves its name here too.
 */
export const yearlyIconNames = Object.keys(drawings) as YearlyIconName[];

export const yearlyColors = { main: "#C0392B", accent: "#A48862" };

/**
 * Both colors end up as stroke and fill values inside the image. An SVG loaded as an image does
 * not see the page's styles, so a color that depends on them won't carry over.
 */
export function yearlyIconDataUri(
  name: YearlyIconName,
  main = yearlyColors.main,
  accent = yearlyColors.accent,
) {
  const shapes = drawings[name](pen(main), pen(accent)).join("");
  // The paths inherit fill and the round caps and joins from here. Without fill="none", SVG would
  // fill each path with black.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`;
  // Encoding is needed because a raw # , as in the default colors, would start the URI's fragment
  // and cut the image off there.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
