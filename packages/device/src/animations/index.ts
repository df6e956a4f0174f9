import { createLazyView } from "../views";
import type { AnimationProps } from "./types";

export type { AnimationHandle, AnimationProps } from "./types";

export const Animation = createLazyView<AnimationProps>(
  async () => (await import("./PhoneAnimation")).PhoneAnimation,
);
