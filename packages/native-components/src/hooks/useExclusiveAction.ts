import { useRef, useState } from "react";
import { registerPendingWork } from "./usePendingWork";

type Guard = { isPending: boolean };

/** Whether the error only means that a refetch was aborted, because its screen has closed. */
const isAbortError = (error: unknown): boolean => error instanceof Error && error.name === "AbortError";

const runExclusively = async (guard: Guard, action: () => Promise<unknown>): Promise<void> => {
  if (guard.isPending) return;
  guard.isPending = true;
  const endPendingWork = registerPendingWork();
  try {
    await action();
  } catch (error) {
    if (!isAbortError(error)) throw error;
  } finally {
    guard.isPending = false;
    endPendingWork();
  }
};

/**
 * Keeps an action such as a payment from running twice. While it is pending, all further calls are ignored,
 * even before the next render. Returns the guarded action, and whether it is pending.
 */
export const useExclusiveAction = <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) => {
  const guard = useRef<Guard>({ isPending: false });
  const [isPending, setIsPending] = useState(false);
  const run = (...args: Args): Promise<void> =>
    runExclusively(guard.current, () => {
      setIsPending(true);
      return action(...args).finally(() => setIsPending(false));
    });
  return [run, isPending] as const;
};
