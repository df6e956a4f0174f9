import { type Orientation, orientation } from "@quorvale/device";
import { useEffect, useState } from "react";

/** "LANDSCAPE" is what a player sets when it doesn't matter which side is up. */
type DeviceOrientation = Orientation | "LANDSCAPE";

/** How the phone is held, and a setter with which a player can turn itself until the phone is next turned. */
export const useDeviceOrientation = () => {
  const [current, setOrientation] = useState<DeviceOrientation>(orientation.getCurrent);
  useEffect(() => orientation.listen(setOrientation), []);
  return [current, setOrientation] as const;
};
