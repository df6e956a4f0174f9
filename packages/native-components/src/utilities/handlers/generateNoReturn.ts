/**
 * Returns a function that calls `func` with `value` as its first argument, and returns nothing. With it, you
 * can use an async function as an effect.
 */
export const generateNoReturn =
  <Value, Rest extends unknown[]>(
    func: (value: Value, ...rest: Rest) => unknown,
    ...[value]: undefined extends Value ? [value?: Value] : [value: Value]
  ) =>
  (...rest: Rest): void => {
    func(value as Value, ...rest);
  };
