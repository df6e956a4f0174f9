import { useRef, useState } from "react";
import { registerPendingWork } from "./usePendingWork";

type Guard = { isUnderWay: boolean };

/** What a screen asks for again is broken off when the screen closes. */
const isAbortError = (error: unknown): boolean => error instanceof Error && error.name === "AbortError";

const runExclusively = async (guard: Guard, action: () => Promise<unknown>): Promise<void> => {
  if (guard.isUnderWay) return;
  guard.isUnderWay = true;
  const endPendingWork = registerPendingWork();
  try {
    await action();
  } catch (error) {
    if (!isAbortError(error)) throw error;
  } finally {
    guard.isUnderWay = false;
    endPendingWork();
  }
};

/**
 * Lets an action that must not happen twice (booking, paying, sending, saving) take one press at a time. A second press
 * does nothing even when it comes before the next drawing. Gives the guarded action and whether it is under way.
 */
export const useExclusiveAction = <Values extends unknown[]>(
  action: (...values: Values) => Promise<unknown>,
) => {
  const guard = useRef<Guard>({ isUnderWay: false });
  const [isUnderWay, setIsUnderWay] = useState(false);
  const press = (...values: Values): Promise<void> =>
    runExclusively(guard.current, () => {
      setIsUnderWay(true);
      return action(...values).finally(() => setIsUnderWay(false));
    });
  return [press, isUnderWay] as const;
};
