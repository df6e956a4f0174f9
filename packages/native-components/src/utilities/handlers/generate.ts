/**
 * Binds the first argument of a function. An effect body bound this way may return its clean-up; one that returns
 * anything else belongs to `generateNoReturn`.
 */
export const generate =
  <Value, Rest extends unknown[], Result>(func: (value: Value, ...rest: Rest) => Result, value: Value) =>
  (...rest: Rest): Result =>
    func(value, ...rest);
