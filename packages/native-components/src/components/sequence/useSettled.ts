import { createContext, use, useEffect } from "react";

/** Tells the sequence around a part that the part has settled. */
export const SettleContext = createContext<() => void>(() => {});

/** For a part of a sequence: says when it knows what it shows, even if that is nothing. */
export const useSettled = (isSettled: boolean): void => {
  const settle = use(SettleContext);
  useEffect(() => {
    if (isSettled) settle();
  }, [isSettled, settle]);
};
