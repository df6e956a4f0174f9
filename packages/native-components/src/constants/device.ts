import { settings } from "@quorvale/device";
import { Dimensions } from "react-native";
import { isIos } from "../utilities/platform";

/**
 * The full width of the window. `utilities/platform` exports another `SCREEN_WIDTH`, which has a maximum in
 * browsers.
 */
export const SCREEN_WIDTH = Math.round(Dimensions.get("window").width);

export const MEDIA_PHONE_SMALL = "@media (max-width: 349)";
export const MEDIA_PHONE_REGULAR = "@media (min-width: 350) and (max-width: 399)";
export const MEDIA_PHONE_LARGE = "@media (min-width: 400)";

export const PERMISSION_GRANTED = isIos ? "authorized" : "granted";
export const PERMISSION_DENIED = "denied";

/** The position that maps use if no better one is known. */
export const DEFAULT_LOCATION = {
  latitude: Number(settings.DEFAULT_LATITUDE),
  longitude: Number(settings.DEFAULT_LONGITUDE),
  description: settings.DEFAULT_PLACE,
};
