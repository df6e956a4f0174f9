import { keepUpdatesPendingWithoutScreen } from "@quorvale/device/src/appUpdates/withoutScreen";
// A push message may start the script hours before the first screen, and in another time zone.
import "@quorvale/device/src/timeZone/zoneAtStart";
import "./src/start";

keepUpdatesPendingWithoutScreen();
