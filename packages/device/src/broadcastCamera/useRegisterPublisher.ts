import { useEffectEvent, useLayoutEffect, useSyncExternalStore } from "react";
import { AppState } from "react-native";
import { type CaptureSettings, captureSession, type Publisher } from "./ingest";

/**
 * Registers the preview's publisher while the preview is mounted and the app is in the foreground. Returns
 * the capture settings.
 */
export const useRegisterPublisher = (publisher: Publisher): CaptureSettings => {
  const register = useEffectEvent(() => {
    captureSession.begin(publisher);
    let isRunning = true;
    const subscription = AppState.addEventListener("change", (appState) => {
      if (appState === "background" && isRunning) captureSession.end(publisher);
      if (appState === "active" && !isRunning) captureSession.begin(publisher);
      if (appState !== "inactive") isRunning = appState === "active";
    });
    return () => {
      subscription.remove();
      if (isRunning) captureSession.end(publisher);
    };
  });
  // Use a layout effect, because its cleanup runs before the native view is removed. This view is needed to
  // stop the stream.
  useLayoutEffect(() => register(), []);
  return useSyncExternalStore(captureSession.subscribeToSettings, captureSession.getSettings);
};
