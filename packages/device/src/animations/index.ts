import { loadView } from "../views";
import type { AnimationProps } from "./types";

export type { AnimationHandle, AnimationProps } from "./types";

export const Animation = loadView<AnimationProps>(
  async () => (await import("./PhoneAnimation")).PhoneAnimation,
);
