import { type Orientation, orientation } from "@quorvale/device";
import { useEffect, useState } from "react";

/** A video player sets "LANDSCAPE" if either of the two landscape orientations will do. */
type DeviceOrientation = Orientation | "LANDSCAPE";

/**
 * Returns the orientation of the phone, and a setter with which a video player can rotate itself. The set orientation lasts until
 * the phone is rotated again.
 */
export const useDeviceOrientation = () => {
  const [current, setOrientation] = useState<DeviceOrientation>(orientation.getCurrent);
  useEffect(() => orientation.listen(setOrientation), []);
  return [current, setOrientation] as const;
};
