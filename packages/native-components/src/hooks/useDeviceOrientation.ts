import { type Orientation, orientation } from "@quorvale/device";
import { useEffect, useState } from "react";

/**
 * The orientation of the phone. "LANDSCAPE" stands for both landscape orientations. Only video players use
 * it.
 */
type DeviceOrientation = Orientation | "LANDSCAPE";

/**
 * Returns the orientation of the phone, and a function that overrides it. A video player calls this function
 * to rotate itself. The override ends when the user rotates the phone.
 */
export const useDeviceOrientation = () => {
  const [current, setOrientation] = useState<DeviceOrientation>(orientation.getCurrent);
  useEffect(() => orientation.listen(setOrientation), []);
  return [current, setOrientation] as const;
};
