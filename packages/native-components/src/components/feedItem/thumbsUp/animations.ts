import { colors } from "@quorvale/colors";
import type { AnimationProps } from "@quorvale/device";
import { thumbOutlines } from "../../../assets/thumb";

/** The thumb's color after a high five, when the button behind it is filled. */
export const HIGH_FIVED_COLOR = colors.white[900];

const BOX = 24;
/** The size of the animation. It leaves space for the thumb, which grows while it moves. */
const SIZE = 2 * BOX;
const FRAMES = 36;
const ease = { i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } };

/** Creates an animated value for a Lottie file. Each step sets the value for a frame. */
const createAnimatedValue = (...steps: readonly (readonly [frame: number, value: readonly number[]])[]) => ({
  a: 1,
  k: steps.map(([t, s]) => ({ s, t, ...ease })),
});

const createStaticValue = (value: number | readonly number[]) => ({ a: 0, k: value });

const getRgba = (hex: string): number[] => [
  ...[1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16) / 255),
  1,
];

/** Creates a Lottie animation in which the thumb swings up and changes its color. */
const createAnimation = (restingColor: string): AnimationProps["source"] => ({
  assets: [],
  ddd: 0,
  fr: 60,
  h: SIZE,
  ip: 0,
  layers: [
    {
      ddd: 0,
      ind: 1,
      ip: 0,
      ks: {
        a: createStaticValue([BOX / 2, BOX / 2, 0]),
        o: createStaticValue(100),
        p: createStaticValue([SIZE / 2, SIZE / 2, 0]),
        r: createAnimatedValue([0, [0]], [12, [-24]], [FRAMES - 1, [0]]),
        s: createAnimatedValue([0, [100, 100, 100]], [12, [140, 140, 100]], [FRAMES - 1, [100, 100, 100]]),
      },
      op: FRAMES,
      shapes: [
        {
          it: [
            ...thumbOutlines.map((points) => {
              const straight = points.map(() => [0, 0]);
              return { ks: { a: 0, k: { c: true, i: straight, o: straight, v: points } }, ty: "sh" };
            }),
            {
              c: createAnimatedValue([0, getRgba(restingColor)], [8, getRgba(HIGH_FIVED_COLOR)]),
              o: createStaticValue(100),
              r: 1,
              ty: "fl",
            },
            {
              a: createStaticValue([0, 0]),
              o: createStaticValue(100),
              p: createStaticValue([0, 0]),
              r: createStaticValue(0),
              s: createStaticValue([100, 100]),
              ty: "tr",
            },
          ],
          ty: "gr",
        },
      ],
      sr: 1,
      st: 0,
      ty: 4,
    },
  ],
  op: FRAMES,
  v: "5.7.0",
  w: SIZE,
});

export const animations = {
  dark: createAnimation(colors.white[900]),
  light: createAnimation(colors.black[600]),
};
