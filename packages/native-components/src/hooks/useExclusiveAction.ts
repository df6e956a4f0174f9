import { useRef, useState } from "react";
import { registerPendingWork } from "./usePendingWork";

type Guard = { isPending: boolean };

/** What a screen asks for again is broken off when the screen closes. */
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
 * Lets an action that must not happen twice (booking, paying, sending, saving) take one press at a time. A second press
 * does nothing even when it comes before the next drawing. Gives the guarded action and whether it is under way.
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
