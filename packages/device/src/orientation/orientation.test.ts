/*
 * Tests how sensor readings become an orientation and how stacked locks decide what is applied to
 * the screen. The sensor is mocked, so the readings come from the tests.
 */
import { Accelerometer } from "expo-sensors";
import { createOrientationLock } from "./createOrientationLock";
import { getOrientation } from "./getOrientation";
import { orientation } from "./index.ts";
import type { Orientation, OrientationLock } from "./types";

jest.mock("expo-sensors", () => ({
  Accelerometer: { addListener: jest.fn(), setUpdateInterval: jest.fn() },
}));

test("the current orientation is known even after a time without listeners", () => {
  // The service adds its sensor listener once, on import, so the last call holds the callback that
  // feeds it readings.
  const [onReading] = jest.mocked(Accelerometer.addListener).mock.lastCall ?? [];
  const hold = (x: number, y: number) => onReading?.({ timestamp: 0, x, y, z: 0 });
  const changes: Orientation[] = [];
  const unsubscribe = orientation.listen((change) => changes.push(change));
  hold(1, 0);
  hold(1, 0.1);
  unsubscribe();
  // No listener is left, yet the reading must still update getCurrent.
  hold(0, 1);
  expect([changes, orientation.getCurrent()]).toEqual([["LANDSCAPE-RIGHT"], "PORTRAIT"]);
});

// Columns are x, y, the previous orientation and the expected one. Flat on the table, the length
// is about 0.21, below MIN_TILT; without that check, 0.2 > 1.73 × 0.05 would give LANDSCAPE-RIGHT.
test.each<[string, number, number, Orientation, Orientation]>([
  ["upright", 0, 1, "LANDSCAPE-LEFT", "PORTRAIT"],
  ["leaning back in a hand", 0.1, 0.5, "LANDSCAPE-LEFT", "PORTRAIT"],
  ["on its left side", 0.98, 0.1, "PORTRAIT", "LANDSCAPE-RIGHT"],
  ["on its right side", -0.98, -0.1, "PORTRAIT", "LANDSCAPE-LEFT"],
  ["flat on the table", 0.2, 0.05, "PORTRAIT", "PORTRAIT"],
  ["tilted diagonally", 0.7, 0.7, "LANDSCAPE-RIGHT", "LANDSCAPE-RIGHT"],
  ["upside down", 0, -1, "LANDSCAPE-LEFT", "LANDSCAPE-LEFT"],
])("detects how the phone is held: %s", (_, x, y, previous, expected) => {
  expect(getOrientation({ x, y }, previous)).toBe(expected);
});

test("closing a screen restores the orientation lock of the screen below", async () => {
  const changes: (OrientationLock | null)[] = [];
  const lock = createOrientationLock((orientation) => changes.push(orientation));
  const releaseApp = lock("PORTRAIT");
  await null;
  const releasePlayer = lock("LANDSCAPE-LEFT");
  await null;
  releasePlayer();
  // Follows the release without an await, so both queued updates already see LANDSCAPE-RIGHT, and
  // PORTRAIT isn't applied in between.
  const releaseOtherSide = lock("LANDSCAPE-RIGHT");
  await null;
  releaseOtherSide();
  // A repeated release must not remove the app's own lock.
  releaseOtherSide();
  await null;
  releaseApp();
  await null;
  expect(changes).toEqual(["PORTRAIT", "LANDSCAPE-LEFT", "LANDSCAPE-RIGHT", "PORTRAIT", null]);
});
