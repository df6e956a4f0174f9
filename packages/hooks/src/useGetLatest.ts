import { useEffect, useRef } from "react";

/**
 * Returns a function that returns the latest value. Use it after an `await`, and in handlers that shouldn't
 * be created again when the value changes.
 */
export const useGetLatest = <Value>(value: Value): (() => Value) => {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  }, [value]);
  return () => latest.current;
};
