import { useState } from "react";

type ValueWithPrevious<Value> = { value: Value; previous: Value | null };

/** Like `useState`, but also returns the previous value. */
export const useStateWithPrevious = <Value>(
  initial: Value,
): [state: ValueWithPrevious<Value>, setValue: (value: Value) => void] => {
  const [state, setState] = useState<ValueWithPrevious<Value>>({ value: initial, previous: null });
  return [state, (value) => setState((current) => ({ value, previous: current.value }))];
};
