/*
 * Turns an image path into an SVG string, which looks the same whenever the path is the same. The
 * path seeds one random source, which first picks a palette and is then handed to the drawing
 * function that the first path segment selects. Each drawing function returns SVG elements as text
 * and places them on a 400 by 400 canvas, over a sky gradient that is added at the end. Later
 * elements cover earlier ones, so the order in which strings are joined is the stacking order. The
 * order of the random calls matters too, because adding or moving one can change the pictures of
 * existing paths.
 */
import { createRandom, type Random } from "../../backend/random.ts";

/** The side length of the square drawings, before they are cropped to the requested aspect ratio. */
const viewBoxSize = 400;

const skinColors = ["#f6d3b8", "#e8b48c", "#c98d62", "#a26a42", "#7a4a2c", "#553219"];
const hairColors = ["#1f1a17", "#3b2a20", "#6a4226", "#a8743a", "#d9b36c", "#8c8c94", "#7c2f1d"];

/** Each palette has colors from the sky to the ground, and a bright one for details that stand out. */
const palettes = [
  { sky: "#fde2c8", horizon: "#f7a889", far: "#d97b7b", mid: "#9a5472", near: "#4a2c4d", bright: "#ffd166" },
  { sky: "#d9ecf7", horizon: "#a7d0e8", far: "#6fa8c9", mid: "#3f7196", near: "#1f3b57", bright: "#ff9f6b" },
  { sky: "#e6f2de", horizon: "#c3dfb4", far: "#8dba86", mid: "#55875f", near: "#274a3a", bright: "#ffb84d" },
  { sky: "#e9e3f6", horizon: "#c8b8e6", far: "#9c87c9", mid: "#66529a", near: "#33285a", bright: "#ff8fa3" },
  { sky: "#fdf0d3", horizon: "#f8d490", far: "#e0a35e", mid: "#a8683f", near: "#54322a", bright: "#4fb3bf" },
  { sky: "#d8f1ee", horizon: "#a3dad3", far: "#64b0ab", mid: "#357a7c", near: "#17404a", bright: "#ff7f6b" },
  { sky: "#fbdde3", horizon: "#f3b1be", far: "#cf7d95", mid: "#8c4a6b", near: "#432644", bright: "#7fd1c7" },
  { sky: "#e4e9ee", horizon: "#c2ccd6", far: "#8f9eae", mid: "#5a6a7d", near: "#2b3848", bright: "#f2b84b" },
];
type Palette = (typeof palettes)[number];

/**
 * Draws a band of hills with a wavy top edge around `base`, filled down to the bottom of the
 * canvas. A smaller `base` is higher up, because y grows downwards.
 */
const drawHills = (random: Random, base: number, color: string) => {
  const heights = Array.from({ length: 5 }, () => base + random.integer(-28, 28));
  // Puts the five points at x = 0, 100, 200, 300 and 400. Each control point lies 50 to the left
  // at the same height as its point, so the curve is level there and continues without a kink.
  // With a base of 210, the heights stay between 182 and 238.
  const points = heights
    .map((height, index) => `S${index * 100 - 50} ${height} ${index * 100} ${height}`)
    .join(" ");
  // The shape starts at x = -60 and ends at x = 460, so its side edges stay outside the visible
  // range from 0 to 400.
  return `<path fill="${color}" d="M-60 ${base} ${points} L460 ${base} V400 H-60Z"/>`;
};

/** The SVG paths of people who jump, balance, run, squat, lunge or lift weights. */
const poses = [
  "M200 232V290M200 290L168 360M200 290L232 360M200 246L150 196M200 246L250 196",
  "M200 232V362M200 292L238 318L206 336M200 240L170 190L200 150L230 190L200 240",
  "M200 232L212 290M212 290L262 318L250 362M212 290L172 330L132 322M204 248L250 262L268 236M204 248L160 258L146 288",
  "M200 232V296M200 296L160 322L166 362M200 296L240 322L234 362M200 244L140 214V178M200 244L260 214V178",
  "M200 232V300M200 300L146 314V362M200 300L272 362M130 246H270",
  "M200 232V296M200 296L180 362M200 296L220 362M200 244L156 214L152 158M200 244L244 214L248 158M110 156H290",
];

/**
 * All poses are drawn around x = 200, so the group is moved by the difference: x = 130 gives a
 * shift of -70. The head has no fill, but its stroke of 17 around a radius of 9 covers everything
 * from 0.5 to 17.5, so it looks like a solid disc.
 */
const drawAthlete = (pose: string, color: string, x: number) =>
  `<g transform="translate(${x - 200})" fill="none" stroke="${color}" stroke-width="17" stroke-linecap="round" stroke-linejoin="round"><path d="${pose}"/><circle cx="200" cy="200" r="9"/></g>`;

const drawScene = (random: Random, palette: Palette) => {
  // Even the lowest and largest sun ends at y = 130 + 48 = 178, just above the highest possible
  // point of the far hills, 210 - 28 = 182.
  const sun = `<circle cx="${random.integer(70, 330)}" cy="${random.integer(60, 130)}" r="${random.integer(28, 48)}" fill="#fff" opacity=".75"/>`;
  // The near hills come second, so that they cover the lower part of the far ones. Their top edge
  // is at y = 247 or lower, which always leaves a strip of the far hills visible.
  const hills = drawHills(random, 210, palette.far) + drawHills(random, 275, palette.mid);
  const ground = `<path fill="${palette.near}" opacity=".85" d="M0 352H400V400H0Z"/>`;
  // The whole group shares one pose, and one of its members gets the bright color. The others have
  // the color of the ground.
  const pose = random.pick(poses);
  const positions = random.pick([[200], [130, 270], [80, 200, 320]]);
  const brightIndex = random.integer(0, positions.length - 1);
  const people = positions.map((x, index) =>
    drawAthlete(pose, index === brightIndex ? palette.bright : palette.near, x),
  );
  return sun + hills + ground + people.join("");
};

/**
 * Draws a room with fixed windows, lamps and floor. Only the colors of the mats are random here,
 * besides the palette.
 */
const drawRoom = (random: Random, palette: Palette) => {
  const windows = [40, 160, 280]
    .map((x) => `<rect x="${x}" y="70" width="80" height="130" rx="6" fill="#fff" opacity=".7"/>`)
    .join("");
  const lamps = [80, 200, 320]
    .map(
      (x) =>
        `<path stroke="${palette.near}" stroke-width="3" d="M${x} 0V34"/><circle cx="${x}" cy="42" r="10" fill="${palette.bright}"/>`,
    )
    .join("");
  const floor = `<path fill="${palette.far}" d="M0 270H400V400H0Z"/><path fill="${palette.mid}" d="M0 262H400V274H0Z"/>`;
  // Each mat is 70 wide at the back and 98 wide at the front, which makes it look as if it lies on
  // the floor. The mat at x = 60 spans 46 to 144 at the front, and the next one starts at 151, so
  // they don't touch.
  const mats = [60, 165, 270]
    .map(
      (x) =>
        `<path fill="${random.chance(0.5) ? palette.bright : palette.mid}" d="M${x} 310H${x + 70}L${x + 84} 378H${x - 14}Z"/>`,
    )
    .join("");
  return windows + lamps + floor + mats;
};

const drawPerson = (random: Random, palette: Palette) => {
  const skin = random.pick(skinColors);
  const hair = random.pick(hairColors);
  const hasLongHair = random.chance(0.5);
  // This hair lies behind the body and the face, so only what sticks out around them is visible.
  // The long version reaches down past the shoulders.
  const back = hasLongHair
    ? `<path fill="${hair}" d="M112 190a88 96 0 0 1 176 0v120q-88 34-176 0Z"/>`
    : `<ellipse cx="200" cy="158" rx="84" ry="82" fill="${hair}"/>`;
  const body = `<path fill="${palette.mid}" d="M60 400q8-104 96-112h88q88 8 96 112Z"/><path fill="${skin}" d="M168 240h64v52q-32 28-64 0Z"/>`;
  // The second path is the fringe, which covers the forehead from y = 96 to y = 138 in the middle.
  // The random number bends its lower edge. It must stay positive, because the minus sign before
  // it is part of the path text.
  const face = `<ellipse cx="200" cy="186" rx="68" ry="80" fill="${skin}"/><path fill="${hair}" d="M130 186q-4-90 70-90t70 90q-${random.integer(8, 30)}-46-70-48t-70 48Z"/>`;
  // The mouth is a curve that sinks by half of the random number, so 20 puts its lowest point 10
  // below the corners. As the number is always positive, everybody smiles.
  const features = `<g fill="#2b211c"><circle cx="174" cy="190" r="6"/><circle cx="226" cy="190" r="6"/></g><path fill="none" stroke="#2b211c" stroke-width="5" stroke-linecap="round" d="M176 224q24 ${random.integer(14, 26)} 48 0"/>`;
  return back + body + face + features;
};

/**
 * The keys are the first segments of image paths. Any other segment gets an outdoor scene.
 */
const drawings: Record<string, (random: Random, palette: Palette) => string> = {
  people: drawPerson,
  venues: drawRoom,
};

/**
 * The drawing is scaled to cover the requested size, and what sticks out is cut off evenly on both
 * sides. For 600 by 300, the scale is 1.5, and only the part from y = 100 to y = 300 is visible.
 * Important details should therefore stay near the center.
 */
export const drawPicture = (path: string, { width, height }: { width: number; height: number }): string => {
  const random = createRandom(path);
  const palette = random.pick(palettes);
  // Paths start with a slash, so the segment at index 0 is empty: "/people/7.jpg" gives "people"
  // at index 1.
  const drawing = (drawings[path.split("/")[1] ?? ""] ?? drawScene)(random, palette);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${viewBoxSize} ${viewBoxSize}" preserveAspectRatio="xMidYMid slice"><defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="${palette.sky}"/><stop offset="1" stop-color="${palette.horizon}"/></linearGradient></defs><rect width="${viewBoxSize}" height="${viewBoxSize}" fill="url(#sky)"/>${drawing}</svg>`;
};
