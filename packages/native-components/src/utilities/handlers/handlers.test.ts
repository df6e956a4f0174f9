import { generate, generateFunctions, generateHandleCompleted, generateNoReturn } from ".";

test("passes the bound argument first, and then those of the event", () => {
  const func = jest.fn((bound: string, event?: string) => `${bound} ${event}`);
  expect(generate(func, "bound")("event")).toBe("bound event");
  expect(generateNoReturn(func, "bound")("event")).toBeUndefined();
  expect(func).toHaveBeenLastCalledWith("bound", "event");
});

test("calls functions in order, and passes an argument only if there is one", () => {
  const calls: unknown[][] = [];
  const recordCall = (...args: unknown[]) => calls.push(args);
  generateFunctions([
    { func: recordCall, args: false },
    { func: recordCall },
    { func: recordCall, args: { id: 1 } },
  ])();
  expect(calls).toEqual([[false], [], [{ id: 1 }]]);
});

test("calls back only if the response contains the mutation's field", () => {
  const callback = jest.fn();
  const onCompleted = generateHandleCompleted({ callback, mutation: "save" });
  for (const data of [undefined, null, {}, { save: null }]) onCompleted(data);
  expect(callback).not.toHaveBeenCalled();
  onCompleted({ save: { id: 1 } });
  expect(callback).toHaveBeenCalledTimes(1);
});
