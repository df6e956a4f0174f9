import { alert } from "@quorvale/device";
import { useSelector } from "react-redux";
import type { RootState } from "../reduxStore";
import { promptOpenSettings } from "../utilities/device";
import { isWeb } from "../utilities/platform";

const UNKNOWN_LOCATION_TEXT = "We don't know where you are";

const showUnknownLocationAlert = (): void =>
  isWeb
    ? alert(UNKNOWN_LOCATION_TEXT, "Allow Quorvale to see your location in the browser’s settings.")
    : promptOpenSettings(
        UNKNOWN_LOCATION_TEXT,
        "Check in the phone’s settings that location is on and that Quorvale may see it.",
      );

/**
 * Returns a function for actions that need the phone's position: `requireLocation(openMap)` calls `openMap`, or shows an alert if
 * the position isn't known.
 */
export const useLocationGate = () => {
  const isLocationKnown = useSelector(({ user }: RootState) => user.latitude !== null);
  return (callback: () => void): void => (isLocationKnown ? callback() : showUnknownLocationAlert());
};
