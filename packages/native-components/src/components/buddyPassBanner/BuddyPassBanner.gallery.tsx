import { Strip } from "./Strip";

const onPress = () => {};

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = {
  "one pass": <Strip count={1} onPress={onPress} />,
  "several passes": <Strip count={12} onPress={onPress} />,
};
