import { keepUpdatePendingInBackground } from "@quorvale/device/src/appUpdates/backgroundStart";
import { mixAudioWithOtherApps } from "@quorvale/device/src/audio/audioMode";
// A push message may start the script hours before the first screen, and in another time zone.
import "@quorvale/device/src/timeZone/initialTimeZone";
import "./src/start";

keepUpdatePendingInBackground();
mixAudioWithOtherApps();
