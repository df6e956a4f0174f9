import { useEffect, useRef } from "react";

/**
 * Returns a getter for the latest value. Use it in code that continues after an `await`, and in handlers that shouldn't be
 * recreated whenever the value changes.
 */
export const useGetLatest = <Value>(value: Value): (() => Value) => {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  }, [value]);
  return () => latest.current;
};
