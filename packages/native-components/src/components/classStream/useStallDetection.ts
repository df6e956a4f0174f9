import { useEffect, useRef, useState } from "react";
import { isIos } from "../../utilities/platform";

const TICK_MS = 1000;
const MAX_SILENT_TICKS = 3;

/**
 * Detects a video that has stalled although it should be playing. On iOS, the player reports this. Elsewhere,
 * a timer counts the ticks without progress. Don't compare clock times instead, because they also advance
 * while the device sleeps.
 */
export const useStallDetection = (isPaused: boolean) => {
  const [isStalled, setIsStalled] = useState(false);
  // The number of ticks without progress. Null until the video first plays, because a browser may be waiting
  // for the user to press play.
  const silentTicks = useRef<number | null>(null);
  useEffect(() => {
    if (isIos || isPaused) return;
    const timer = setInterval(() => {
      if (silentTicks.current === null) return;
      silentTicks.current += 1;
      if (silentTicks.current > MAX_SILENT_TICKS) setIsStalled(true);
    }, TICK_MS);
    return () => clearInterval(timer);
  }, [isPaused]);

  const recordProgress = () => {
    silentTicks.current = 0;
    setIsStalled(false);
  };
  /** Records whether the player reports a stall. Only the reports on iOS are reliable. */
  const recordStall = (hasStalled: boolean) => {
    if (isIos) setIsStalled(hasStalled);
  };
  return { isStalled: isStalled && !isPaused, recordProgress, recordStall };
};
