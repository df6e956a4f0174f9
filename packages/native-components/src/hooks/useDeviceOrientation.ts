import { type Orientation, orientation } from "@quorvale/device";
import { useEffect, useState } from "react";

/** The orientation of the phone, or "LANDSCAPE" if a video player has asked for either of the two landscape orientations. */
type DeviceOrientation = Orientation | "LANDSCAPE";

/**
 * Returns the orientation of the phone, and a function with which a video player can override it in order to rotate itself. The
 * override ends when the user rotates the phone.
 */
export const useDeviceOrientation = () => {
  const [current, setOrientation] = useState<DeviceOrientation>(orientation.getCurrent);
  useEffect(() => orientation.listen(setOrientation), []);
  return [current, setOrientation] as const;
};
