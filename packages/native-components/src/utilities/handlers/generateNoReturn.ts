/**
 * Returns a function that calls `func` with `value` as its first argument, but returns nothing itself. This makes it
 * possible to use an async function as an effect.
 */
export const generateNoReturn =
  <Value, Rest extends unknown[]>(
    func: (value: Value, ...rest: Rest) => unknown,
    ...[value]: undefined extends Value ? [value?: Value] : [value: Value]
  ) =>
  (...rest: Rest): void => {
    func(value as Value, ...rest);
  };
