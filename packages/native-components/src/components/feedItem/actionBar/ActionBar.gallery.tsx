/*
 * Shows the bar without comments in two states: with no high fives, and with three that include
 * the user's own.
 */
import { ActionBar } from "./ActionBar";

const doNothing = () => {};
const bar = {
  comments: [],
  id: 1,
  isDetailsScreen: false,
  onAddComment: doNothing,
  onPressHighFive: doNothing,
};

export const isFullWidth = true;

export const states = {
  "no high five yet": <ActionBar {...bar} hasHighFived={false} highFiveCount={0} />,
  "with one's own": <ActionBar {...bar} hasHighFived highFiveCount={3} />,
};
