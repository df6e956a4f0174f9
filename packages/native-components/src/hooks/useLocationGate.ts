import { alert } from "@quorvale/device";
import { useSelector } from "react-redux";
import type { RootState } from "../reduxStore";
import { promptOpenSettings } from "../utilities/device";
import { isWeb } from "../utilities/platform";

const UNKNOWN_LOCATION_TEXT = "We can’t find your location";

const showUnknownLocationAlert = (): void =>
  isWeb
    ? alert(UNKNOWN_LOCATION_TEXT, "Allow Quorvale to use your location in your browser’s settings.")
    : promptOpenSettings(
        UNKNOWN_LOCATION_TEXT,
        "In your phone’s settings, make sure location is turned on and Quorvale is allowed to use it.",
      );

/**
 * Returns a function for actions that need the phone's position. For example, `requireLocation(openMap)`
 * calls `openMap` if the position is known, and shows an alert if it isn't.
 */
export const useLocationGate = () => {
  const isLocationKnown = useSelector(({ user }: RootState) => user.latitude !== null);
  return (callback: () => void): void => (isLocationKnown ? callback() : showUnknownLocationAlert());
};
