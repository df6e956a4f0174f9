import { storeVersion } from "./index.ts";
import { isNewerVersion } from "./isNewerVersion";

jest.mock("expo-application", () => ({ nativeApplicationVersion: "4.19.1" }));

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

test("loads the store's large page only once, unless that failed", async () => {
  const load = jest.spyOn(globalThis, "fetch").mockRejectedValue(new Error("Network request failed"));
  await expect(storeVersion.check()).rejects.toThrow("Network request failed");
  load.mockResolvedValueOnce(new Response('[[["4.20.0"]]]'));
  expect([await storeVersion.check(), await storeVersion.check()]).toEqual([
    { isUpdateNeeded: true },
    { isUpdateNeeded: true },
  ]);
});
