/*
 * Shows the seekbar with one thumb and as a range. The handlers do nothing, so the thumbs stay
 * put.
 */
import { Seekbar } from ".";

const bar = { onTouch: () => {}, stops: 6, width: 260 };
const thumb = { label: "Distance", onStep: () => {}, text: "" };

export const states = {
  "one thumb": <Seekbar {...bar} thumbs={[{ ...thumb, stop: 2 }]} />,
  "a range": (
    <Seekbar
      {...bar}
      thumbs={[
        { ...thumb, stop: 1 },
        { ...thumb, stop: 4 },
      ]}
    />
  ),
};
