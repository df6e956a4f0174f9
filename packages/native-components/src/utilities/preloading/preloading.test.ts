import { loadable } from "../components";
import { preloadWhenIdle, startPreloading } from ".";

test("code that couldn't be preloaded is tried again, but not forever", async () => {
  jest.useFakeTimers();
  const loaded: string[] = [];
  let missing = ["first", "second"];
  const load = jest.fn(async (name: string) => {
    if (missing.includes(name)) throw new Error("offline");
    loaded.push(name);
    return () => null;
  });
  const addLink = (name: string) => preloadWhenIdle(loadable(() => load(name)).preload);
  const [secondMs, minuteMs, dayMs] = [1000, 60_000, 86_400_000];

  for (const name of ["third", "second", "first"]) addLink(name);
  startPreloading();
  await jest.advanceTimersByTimeAsync(3 * secondMs);
  expect(load.mock.calls).toEqual([["first"]]);

  // The server no longer has the second file.
  missing = ["second"];
  await jest.advanceTimersByTimeAsync(minuteMs);
  expect(loaded).toEqual(["third", "first"]);
  await jest.advanceTimersByTimeAsync(dayMs);
  const callCount = load.mock.calls.length;
  await jest.advanceTimersByTimeAsync(dayMs);
  expect(load).toHaveBeenCalledTimes(callCount);
  expect(jest.getTimerCount()).toBe(0);

  missing = [];
  addLink("fourth");
  await jest.advanceTimersByTimeAsync(minuteMs);
  expect(loaded).toEqual(["third", "first", "fourth", "second"]);

  // The connection is lost for half an hour. By then, the next retry is more than ten minutes away.
  missing = ["fifth", "sixth", "seventh"];
  addLink("fifth");
  await jest.advanceTimersByTimeAsync(30 * minuteMs);
  load.mockClear();
  addLink("sixth");
  await jest.advanceTimersByTimeAsync(3 * secondMs);
  expect(load.mock.calls).toEqual([["sixth"]]);
  missing = [];
  addLink("seventh");
  await jest.advanceTimersByTimeAsync(3 * secondMs);
  expect(loaded.slice(4)).toEqual(["seventh", "fifth", "sixth"]);
});
