/*
 * Shows the day picker with tomorrow selected and a navigation object that does nothing, so a
 * press doesn't change the selection.
 */
import { useState } from "react";
import type { Navigation } from "../../utilities/navigation";
import { DayPicker } from "./DayPicker";
import { getDayOptions } from "./DayPicker.utils";

const navigation: Navigation = { dispatch: () => {}, getState: () => undefined };

const Week = () => {
  // Read once at mount, so that later renders offer the same days. The division turns milliseconds
  // into seconds.
  const [now] = useState(() => Date.now() / 1000);
  const [, tomorrow] = getDayOptions(now);
  return <DayPicker navigation={navigation} selectedDate={tomorrow?.unix ?? 0} today={now} />;
};

export const isFullWidth = true;

export const states = { "tomorrow is chosen": <Week /> };
