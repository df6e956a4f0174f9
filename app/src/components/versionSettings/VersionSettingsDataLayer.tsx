import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { useEffect, useState } from "react";
import { VersionSettings } from "./VersionSettings";
import { getVersionRows, setValues, type Versions } from "./VersionSettings.utils";

/** What identifies the installed app, for whoever looks for a fault. */
export const VersionSettingsDataLayer = ({ version }: ScreenProps<"VersionSettings">) => {
  const [versions, setVersions] = useState<Versions>({});
  useEffect(() => {
    // Without the services' answers the screen shows what the app knows by itself.
    setValues({ setVersions }).catch(() => undefined);
  }, []);
  return <VersionSettings rows={getVersionRows({ ...versions, version })} />;
};
