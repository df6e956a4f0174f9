import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { useExclusiveAction } from "@quorvale/native-components/src/hooks/useExclusiveAction";

export const generateShowError = (message: string) => (): void => alert("Error", message);

/**
 * The request of a step, one at a time. It hands back what follows from its outcome: that is dropped once the person has
 * left the step, so that a late answer never moves another one.
 */
export const useActionWhileMounted = (action: () => Promise<() => void>) => {
  const isMounted = useIsMounted();
  return useExclusiveAction(async () => {
    const applyResult = await action();
    if (isMounted.current) applyResult();
  });
};
