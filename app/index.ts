// Crash detection has to start before the rest of the app, because it misses earlier crashes.
import "@quorvale/device/src/appUpdates/crashDetection";
import { keepUpdatePendingInBackground } from "@quorvale/device/src/appUpdates/backgroundStart";
import { mixAudioWithOtherApps } from "@quorvale/device/src/audio/audioMode";
// Records the phone's time zone as soon as the script starts, so that the app notices a later change. A push
// message can start the script hours before the user opens the app.
import "@quorvale/device/src/timeZone/initialTimeZone";
import "./src/start";

keepUpdatePendingInBackground();
mixAudioWithOtherApps();
