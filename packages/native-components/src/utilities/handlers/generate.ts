/**
 * Binds the first argument of a function. An effect that is created this way may return a cleanup function. If the function
 * returns anything else, use `generateNoReturn`.
 */
export const generate =
  <Value, Rest extends unknown[], Result>(func: (value: Value, ...rest: Rest) => Result, value: Value) =>
  (...rest: Rest): Result =>
    func(value, ...rest);
