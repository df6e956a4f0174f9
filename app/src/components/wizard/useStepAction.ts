import { alert } from "@quorvale/device";
import { useOnePress } from "@quorvale/native-components/src/hooks/useOnePress";
import { useEffect, useRef } from "react";

export const tellError = (message: string) => (): void => alert("Error", message);

/**
 * The request of a step, one at a time. It hands back what follows from its outcome: that is dropped once the person has
 * left the step, so that a late answer never moves another one.
 */
export const useStepAction = (action: () => Promise<() => void>) => {
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return useOnePress(async () => {
    const conclude = await action();
    if (isShown.current) conclude();
  });
};
