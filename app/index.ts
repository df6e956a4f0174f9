import { keepUpdatePendingInBackground } from "@quorvale/device/src/appUpdates/backgroundStart";
import { mixAudioWithOtherApps } from "@quorvale/device/src/audio/audioMode";
// This import records the phone's time zone as soon as the script starts. A push message can start the script hours before the
// user opens the app, and the app has to notice if the time zone has changed by then.
import "@quorvale/device/src/timeZone/initialTimeZone";
import "./src/start";

keepUpdatePendingInBackground();
mixAudioWithOtherApps();
