import { createLazyView } from "../views";
import { StillAnimation } from "./StillAnimation";
import type { AnimationProps } from "./types";

export type { AnimationHandle, AnimationProps } from "./types";

export const Animation = createLazyView<AnimationProps>(
  async () => (await import("./BrowserAnimation")).BrowserAnimation,
  StillAnimation,
);
