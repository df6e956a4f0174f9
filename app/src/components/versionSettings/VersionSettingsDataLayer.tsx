import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { useEffect, useState } from "react";
import { VersionSettings } from "./VersionSettings";
import { getVersionRows, setValues, type Versions } from "./VersionSettings.utils";

/** Shows which version of the app is installed, for troubleshooting. */
export const VersionSettingsDataLayer = ({ version }: ScreenProps<"VersionSettings">) => {
  const [versions, setVersions] = useState<Versions>({});
  useEffect(() => {
    // If the details can't be loaded, the screen still shows the version of the app.
    setValues({ setVersions }).catch(() => undefined);
  }, []);
  return <VersionSettings rows={getVersionRows({ ...versions, version })} />;
};
