import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import { useExclusiveAction } from "@quorvale/native-components/src/hooks/useExclusiveAction";

export const generateShowError = (message: string) => (): void => alert("Error", message);

/**
 * Returns a function that runs `action` for a step of a wizard. Calls are ignored while an earlier one is
 * pending.
 *
 * `action` resolves with a function that shows the result. If the user has left the step in the meantime,
 * this function isn't called.
 */
export const useActionWhileMounted = (action: () => Promise<() => void>) => {
  const isMounted = useIsMounted();
  return useExclusiveAction(async () => {
    const applyResult = await action();
    if (isMounted.current) applyResult();
  });
};
