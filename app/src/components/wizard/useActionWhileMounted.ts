import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { useExclusiveAction } from "@quorvale/native-components/src/hooks/useExclusiveAction";

export const generateShowError = (message: string) => (): void => alert("Error", message);

/**
 * Returns a function that sends a step's request, one at a time. The action resolves with another function, which applies the
 * result. If the user has left the step by then, that function isn't called, so a late response can't affect a different step.
 */
export const useActionWhileMounted = (action: () => Promise<() => void>) => {
  const isMounted = useIsMounted();
  return useExclusiveAction(async () => {
    const applyResult = await action();
    if (isMounted.current) applyResult();
  });
};
