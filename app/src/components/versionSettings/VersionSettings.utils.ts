import { appUpdates, crashReports, getInstallationId } from "@quorvale/device";

/** Details about the installed version. Empty until they have loaded. */
export type Versions = {
  codePushDescription?: string | null;
  codePushHash?: string | null;
  codePushKey?: string | null;
  codePushLabel?: string | null;
  crashReportingEnabled?: boolean;
  deviceId?: string;
};

export const setValues = async ({
  setVersions,
}: {
  setVersions: (versions: Versions) => void;
}): Promise<void> => {
  const [crashReportingEnabled, deviceId, update] = await Promise.all([
    crashReports.isEnabled(),
    getInstallationId(),
    appUpdates.getRunningPackage(),
  ]);
  setVersions({
    codePushDescription: update?.description ?? null,
    codePushHash: update?.hash ?? null,
    codePushKey: update?.deploymentKey ?? null,
    codePushLabel: update?.label ?? null,
    crashReportingEnabled,
    deviceId,
  });
};

const VISIBLE_KEY_CHARACTERS = 4;

/** Hides all but the end of the deployment key. Anyone with the whole key can read the app's updates. */
const maskKey = (key?: string | null) => key?.slice(-VISIBLE_KEY_CHARACTERS).padStart(key.length, "*");

/** Returns the rows of the screen, without those that have no value. */
export const getVersionRows = ({ version, ...versions }: Versions & { version: string }) =>
  [
    { title: "Device Id", value: versions.deviceId },
    { title: "Version", value: version },
    { title: "CodePush Hash", value: versions.codePushHash },
    { title: "CodePush Label", value: versions.codePushLabel },
    { title: "CodePush Key", value: maskKey(versions.codePushKey) },
    { title: "CodePush Description", value: versions.codePushDescription },
    { title: "Crash Reporting", value: versions.crashReportingEnabled ? "Enabled" : "Disabled" },
  ].filter(({ value }) => value);
