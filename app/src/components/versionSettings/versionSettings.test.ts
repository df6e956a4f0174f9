/*
 * Runs the real loading and filtering code against a simulated phone, first without a running
 * package and then with one.
 */
import { phone } from "@quorvale/device/src/simulator/phone";
import { getVersionRows, setValues, type Versions } from "./VersionSettings.utils";

/**
 * A local variable stands in for the component's state: setValues fills it through the callback
 * before its promise resolves.
 */
const loadRows = async () => {
  let versions: Versions = {};
  await setValues({
    setVersions: (loadedVersions) => {
      versions = loadedVersions;
    },
  });
  return getVersionRows({ ...versions, version: "4.19.1" }).map(({ title, value }) => [title, value]);
};

test("shows only rows with a value, and only the end of the deployment key", async () => {
  phone.reset();
  const deviceId = ["Device Id", expect.stringMatching(/.+/)];
  const version = ["Version", "4.19.1"];
  const crashReporting = ["Crash Reporting", "Disabled"];
  expect(await loadRows()).toEqual([deviceId, version, crashReporting]);
  // The key has 10 characters, so 6 asterisks come before its last 4. The package has no
  // description, so that row is left out.
  phone.state.runningPackage = { deploymentKey: "secret-key", hash: "4f2a", label: "v7" };
  expect(await loadRows()).toEqual([
    deviceId,
    version,
    ["CodePush Hash", "4f2a"],
    ["CodePush Label", "v7"],
    ["CodePush Key", "******-key"],
    crashReporting,
  ]);
});
