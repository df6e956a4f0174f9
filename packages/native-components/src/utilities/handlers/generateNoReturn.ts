/** Binds the first argument of a function and drops its result, so that an async function can be used as an effect. */
export const generateNoReturn =
  <Value, Rest extends unknown[]>(
    func: (value: Value, ...rest: Rest) => unknown,
    ...[value]: undefined extends Value ? [value?: Value] : [value: Value]
  ) =>
  (...rest: Rest): void => {
    func(value as Value, ...rest);
  };
