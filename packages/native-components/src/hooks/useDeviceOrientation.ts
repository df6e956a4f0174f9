import { type Orientation, orientation } from "@quorvale/device";
import { useEffect, useState } from "react";

/**
 * The orientation of the phone. "LANDSCAPE" means that a video player has asked for landscape and allows both landscape
 * orientations.
 */
type DeviceOrientation = Orientation | "LANDSCAPE";

/**
 * Returns the orientation of the phone, and a function that overrides it. A video player uses this function to rotate itself. The
 * override ends when the user rotates the phone.
 */
export const useDeviceOrientation = () => {
  const [current, setOrientation] = useState<DeviceOrientation>(orientation.getCurrent);
  useEffect(() => orientation.listen(setOrientation), []);
  return [current, setOrientation] as const;
};
