/**
 * Returns a function that calls `func` with `value` as its first argument. If you use it as an effect, `func`
 * must return nothing or a cleanup function. For any other `func`, use `generateNoReturn`.
 */
export const generate =
  <Value, Rest extends unknown[], Result>(func: (value: Value, ...rest: Rest) => Result, value: Value) =>
  (...rest: Rest): Result =>
    func(value, ...rest);
