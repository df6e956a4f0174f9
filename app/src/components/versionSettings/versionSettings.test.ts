import { phone } from "@quorvale/device/src/simulator/phone";
import { getRows, setValues, type Versions } from "./VersionSettings.utils";

const readRows = async () => {
  let versions: Versions = {};
  await setValues({
    setVersions: (known) => {
      versions = known;
    },
  });
  return getRows({ ...versions, version: "4.19.1" }).map(({ title, value }) => [title, value]);
};

test("shows what is known, and of the update's key only the end", async () => {
  phone.reset();
  const deviceId = ["Device Id", expect.stringMatching(/.+/)];
  const version = ["Version", "4.19.1"];
  const crashReporting = ["Crash Reporting", "Disabled"];
  expect(await readRows()).toEqual([deviceId, version, crashReporting]);
  phone.state.runningPackage = { deploymentKey: "secret-key", hash: "4f2a", label: "v7" };
  expect(await readRows()).toEqual([
    deviceId,
    version,
    ["CodePush Hash", "4f2a"],
    ["CodePush Label", "v7"],
    ["CodePush Key", "******-key"],
    crashReporting,
  ]);
});
