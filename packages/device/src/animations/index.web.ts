import { loadView } from "../views";
import { StillAnimation } from "./StillAnimation";
import type { AnimationProps } from "./types";

export type { AnimationHandle, AnimationProps } from "./types";

export const Animation = loadView<AnimationProps>(
  async () => (await import("./BrowserAnimation")).BrowserAnimation,
  StillAnimation,
);
