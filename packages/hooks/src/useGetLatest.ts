import { useEffect, useRef } from "react";

/** Reads the latest value: for what goes on after a wait, and for handlers that needn't be made anew with each change. */
export const useGetLatest = <Value>(value: Value): (() => Value) => {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  }, [value]);
  return () => latest.current;
};
