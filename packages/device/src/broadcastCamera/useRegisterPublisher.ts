import { useEffectEvent, useLayoutEffect, useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { type CaptureSettings, captureSession, type Publisher } from "./ingest";

/** Lends the preview's publisher to the stream while the preview is drawn and the app is in the foreground. */
export const useRegisterPublisher = (publisher: Publisher): CaptureSettings => {
  const register = useEffectEvent(() => {
    captureSession.begin(publisher);
    let isRunning = true;
    const subscription = AppState.addEventListener("change", (appState) => {
      if (appState === "background" && isRunning) captureSession.end();
      if (appState === "active" && !isRunning) captureSession.begin(publisher);
      if (appState !== "inactive") isRunning = appState === "active";
    });
    return () => {
      subscription.remove();
      if (isRunning) captureSession.end();
    };
  });
  // A layout effect ends while the view is still there to stop the stream.
  useLayoutEffect(() => register(), []);
  return useSyncExternalStore(captureSession.subscribeToSettings, captureSession.getSettings);
};
