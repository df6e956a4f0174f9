import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { useExclusiveAction } from "@quorvale/native-components/src/hooks/useExclusiveAction";

export const generateShowError = (message: string) => (): void => alert("Error", message);

/**
 * Returns a function that runs `action`, which sends the request of a wizard's step. Further calls are ignored until the request
 * has finished.
 *
 * `action` resolves with a function that shows the result. If the user has left the step in the meantime, that function isn't
 * called, so that a late response can't affect another step.
 */
export const useActionWhileMounted = (action: () => Promise<() => void>) => {
  const isMounted = useIsMounted();
  return useExclusiveAction(async () => {
    const applyResult = await action();
    if (isMounted.current) applyResult();
  });
};
