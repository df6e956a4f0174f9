import { useEffect, useRef, useState } from "react";
import { isIos } from "../../utilities/platform";

const TICK_MS = 1000;
const MAX_SILENT_TICKS = 3;

/**
 * Whether a video stands still that should play. An iPhone tells; elsewhere it shows by the progress that no longer comes,
 * which is counted in ticks: after a sleep the clock says nothing about the video.
 */
export const useStallDetection = (isPaused: boolean) => {
  const [isStalled, setIsStalled] = useState(false);
  // Before the first progress a browser may still wait for a press.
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
  /** The player's own word, of which only an iPhone's can be relied on. */
  const recordStall = (hasStalled: boolean) => {
    if (isIos) setIsStalled(hasStalled);
  };
  return { isStalled: isStalled && !isPaused, recordProgress, recordStall };
};
