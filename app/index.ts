import { keepUpdatePendingInBackground } from "@quorvale/device/src/appUpdates/backgroundStart";
import { mixAudioWithOtherApps } from "@quorvale/device/src/audio/audioMode";
// Records the time zone when the script starts. A push message may start the script hours before the first screen, and the phone
// may have changed its time zone by then.
import "@quorvale/device/src/timeZone/initialTimeZone";
import "./src/start";

keepUpdatePendingInBackground();
mixAudioWithOtherApps();
