import { keepUpdatesPendingWithoutScreen } from "@quorvale/device/src/appUpdates/withoutScreen";
import { mixSounds } from "@quorvale/device/src/audio/mixing";
// A push message may start the script hours before the first screen, and in another time zone.
import "@quorvale/device/src/timeZone/zoneAtStart";
import "./src/start";

keepUpdatesPendingWithoutScreen();
mixSounds();
