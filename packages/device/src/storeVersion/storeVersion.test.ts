import { isNewerVersion } from "./isNewerVersion";

test.each([
  ["4.19.2", "4.19.1", true],
  ["4.19.10", "4.19.9", true],
  ["5.0", "4.19.1", true],
  ["4.19", "4.19.1", false],
  ["4.19.0", "4.19", false],
  ["4.9.9", "4.19.1", false],
])("%s is newer than %s: %s", (version, than, isNewer) => {
  expect(isNewerVersion(version, than)).toBe(isNewer);
});
