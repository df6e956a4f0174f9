/** Draws the short clips in `media`. To change them, run `node drawFilms.ts` with ffmpeg installed. */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { fileURLToPath } from "node:url";
import { films, liveSegment } from "./films.ts";

const width = 480;
const height = 270;
const framesPerSecond = 12;

type Point = [x: number, y: number];
type Color = [red: number, green: number, blue: number];
type Scene = { sky: Color; ground: Color; athlete: Color; getPose: (seconds: number) => Pose };
/**
 * A pose of the athlete. `arms`, `legs` and `lean` are angles in radians. If all are 0, the athlete stands
 * upright with the arms down. `jump` is a height in pixels.
 */
type Pose = { arms: Point; legs: number; lean: number; jump: number };

const oscillate = (seconds: number, period: number) => (1 - Math.cos((2 * Math.PI * seconds) / period)) / 2;

/**
 * All movements repeat after a few seconds. Those in `live` fit exactly into the length of the clip. So a
 * live stream can repeat the clip without a visible jump.
 */
const scenes: Record<string, Scene> = {
  warmUp: {
    sky: [253, 226, 200],
    ground: [154, 84, 114],
    athlete: [74, 44, 77],
    getPose: (seconds) => ({
      arms: [Math.PI * seconds, Math.PI * seconds],
      legs: 0.2,
      lean: 0,
      jump: 4 * oscillate(seconds, 2),
    }),
  },
  workout: {
    sky: [217, 236, 247],
    ground: [63, 113, 150],
    athlete: [31, 59, 87],
    getPose: (seconds) => {
      const open = oscillate(seconds, 1);
      return {
        arms: [0.3 + 2.5 * open, 0.3 + 2.5 * open],
        legs: 0.08 + 0.5 * open,
        lean: 0,
        jump: 26 * oscillate(seconds, 0.5),
      };
    },
  },
  coolDown: {
    sky: [230, 242, 222],
    ground: [85, 135, 95],
    athlete: [39, 74, 58],
    getPose: (seconds) => {
      const side = Math.sin((Math.PI * seconds) / 2);
      return { arms: [side > 0 ? 2.9 : 0.3, side > 0 ? 0.3 : 2.9], legs: 0.3, lean: 0.4 * side, jump: 0 };
    },
  },
  live: {
    sky: [251, 221, 227],
    ground: [140, 74, 107],
    athlete: [67, 38, 68],
    getPose: (seconds) => ({
      arms: [1.2 + oscillate(seconds, 1), 2.2 - oscillate(seconds, 1)],
      legs: 0.1 + 0.5 * oscillate(seconds, 2),
      lean: 0.15 * Math.sin(Math.PI * seconds),
      jump: 14 * oscillate(seconds, 1),
    }),
  },
};

const getEndPoint = ([x, y]: Point, angle: number, length: number): Point => [
  x + Math.sin(angle) * length,
  y + Math.cos(angle) * length,
];

/**
 * Returns the lines that form the athlete, each with its thickness. The head is a line without length, which
 * looks like a circle.
 */
const getAthleteLines = ({ arms, legs, lean, jump }: Pose): [Point, Point, number][] => {
  const hip: Point = [width / 2, 172 - jump];
  const neck = getEndPoint(hip, Math.PI - lean, 62);
  const head = getEndPoint(neck, Math.PI - lean, 24);
  return [
    [hip, neck, 9],
    [hip, getEndPoint(hip, legs, 66), 8],
    [hip, getEndPoint(hip, -legs, 66), 8],
    [neck, getEndPoint(neck, arms[0] + lean, 56), 7],
    [neck, getEndPoint(neck, -arms[1] + lean, 56), 7],
    [head, head, 15],
  ];
};

const getDistance = ([x, y]: Point, [from, to]: [Point, Point, number]): number => {
  const [across, down] = [to[0] - from[0], to[1] - from[1]];
  const length = across ** 2 + down ** 2;
  const share = length && Math.min(Math.max(((x - from[0]) * across + (y - from[1]) * down) / length, 0), 1);
  return Math.hypot(x - from[0] - share * across, y - from[1] - share * down);
};

const drawFrame = ({ sky, ground, athlete, getPose }: Scene, seconds: number): Buffer => {
  const frame = Buffer.alloc(width * height * 3);
  const lines = getAthleteLines(getPose(seconds));
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      const distances = lines.map((line) => getDistance([x, y], line) - line[2]);
      const coverage = Math.min(Math.max(0.5 - Math.min(...distances), 0), 1);
      const background = y > 236 ? ground : sky;
      for (const [channel, value] of background.entries()) {
        frame[(y * width + x) * 3 + channel] = value + ((athlete[channel] ?? 0) - value) * coverage;
      }
    }
  }
  return frame;
};

const encodeFilm = async (name: string, duration: number, options: string[]) => {
  const scene = scenes[name];
  if (!scene) throw new TypeError(`There is no scene for the film "${name}". Add it to "scenes".`);
  const size = `${width}x${height}`;
  const input = ["-f", "rawvideo", "-pix_fmt", "rgb24", "-s", size, "-r", String(framesPerSecond), "-i", "-"];
  const codec = [
    "-c:v",
    "libx264",
    "-profile:v",
    "main",
    "-pix_fmt",
    "yuv420p",
    "-preset",
    "veryslow",
    "-crf",
    "32",
  ];
  const path = fileURLToPath(new URL(`media/${name}`, import.meta.url));
  const ffmpeg = spawn(
    "ffmpeg",
    ["-y", "-loglevel", "error", ...input, ...codec, ...options.slice(0, -1), path + options.at(-1)],
    {
      stdio: ["pipe", "inherit", "inherit"],
    },
  );
  for (let index = 0; index < duration * framesPerSecond; index++) {
    if (!ffmpeg.stdin.write(drawFrame(scene, index / framesPerSecond))) await once(ffmpeg.stdin, "drain");
  }
  ffmpeg.stdin.end();
  await once(ffmpeg, "close");
};

for (const { name, duration } of films)
  await encodeFilm(name, duration, ["-g", "60", "-movflags", "+faststart", ".mp4"]);
await encodeFilm(liveSegment.name, liveSegment.duration, ["-f", "mpegts", ".m2ts"]);
