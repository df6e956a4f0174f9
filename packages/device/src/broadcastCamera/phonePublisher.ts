import type { ApiVideoLiveStreamMethods } from "@api.video/react-native-livestream";
import { AppState } from "react-native";
import { platform } from "../platform";
import { captureSession, type Publisher } from "./ingest";

/**
 * Milliseconds between the end of a stream and the start of the next one. A phone reports the end before the
 * stream has fully closed. Until then, the phone ignores or rejects a new stream.
 */
const CLOSING_MS = 1000;
/**
 * Milliseconds that an iPhone's microphone needs after the app has become active, for example after a phone
 * call. If a stream started sooner, its sound would be late by the length of the call.
 */
const MICROPHONE_START_MS = 2000;
const START_TIMEOUT_MS = 15_000;
/**
 * How often to check whether the previous stream has closed, in milliseconds. Only then can the next stream
 * start.
 */
const POLL_INTERVAL_MS = 50;

/** Infinity while an iPhone's app is inactive, for example while a call rings. */
let microphoneReadyTime = 0;
AppState.addEventListener("change", (appState) => {
  if (platform !== "ios") return;
  microphoneReadyTime = appState === "active" ? Date.now() + MICROPHONE_START_MS : Number.POSITIVE_INFINITY;
});

/**
 * Returns a readable reason for a failed connection. An iPhone only gives an error code, such as
 * "NetConnection.Connect.Rejected".
 */
const getReasonText = (reason: string) =>
  /^Net(Connection|Stream)\./.test(reason)
    ? `The connection to the streaming server failed (${reason})`
    : reason;

/**
 * Creates the publisher, which controls the phone's native streaming view. The view sometimes ignores a call
 * to stop the stream, so the publisher repeats the call. If the previous stream hasn't closed yet, the
 * publisher waits before it starts the next one. It gives up if the server doesn't respond.
 */
export const createPhonePublisher = () => {
  let view: ApiVideoLiveStreamMethods | null = null;
  /** Whether the view should be streaming: it was told to start, and the stream hasn't ended since. */
  let isStarted = false;
  /** Whether a stream is open: the server has accepted it, and the view hasn't reported its end yet. */
  let isOpen = false;
  let earliestStartTime = 0;
  /**
   * Resolves the promise that `start` has returned, if it is pending. If an error message is passed, the
   * promise is rejected instead.
   */
  let settleStart = (_errorMessage?: string) => {};

  const markAsEnded = (reason: string) => {
    isStarted = false;
    earliestStartTime = Date.now() + CLOSING_MS;
    settleStart(reason);
  };
  const stop = (reason: string) => {
    const wasStarted = isStarted;
    markAsEnded(reason);
    if (wasStarted) view?.stopStreaming();
  };
  const publisher: Publisher = {
    start: (server, streamKey) =>
      new Promise((resolve, reject) => {
        const timeout = setTimeout(() => {
          isOpen = false;
          stop("The streaming server isn’t responding");
        }, START_TIMEOUT_MS);
        // Wait for at least one interval. Otherwise, if the stream is stopped at the same moment, Android
        // might stop it first and then start it.
        const interval = setInterval(() => {
          if (isOpen || Date.now() < Math.max(earliestStartTime, microphoneReadyTime)) return;
          clearInterval(interval);
          isStarted = true;
          view?.startStreaming(streamKey, server).catch((reason: unknown) => stop(String(reason)));
        }, POLL_INTERVAL_MS);
        settleStart = (errorMessage) => {
          clearTimeout(timeout);
          clearInterval(interval);
          if (errorMessage === undefined) resolve();
          else reject(new Error(errorMessage));
        };
      }),
    stop: () => stop("The stream was stopped"),
  };
  return {
    publisher,
    setView: (next: ApiVideoLiveStreamMethods | null) => {
      view = next;
    },
    onConnectionSuccess: () => {
      isOpen = true;
      if (isStarted) settleStart();
      // The stream was stopped before it connected. Phones may ignore such an early stop, so stop the stream
      // now.
      else view?.stopStreaming();
    },
    onConnectionFailed: (code: string) => {
      isOpen = false;
      if (!isStarted) return;
      const reason = getReasonText(code);
      // Stop the stream even if the server has rejected it. Otherwise, an iPhone would keep the connection
      // open.
      stop(reason);
      captureSession.handleStreamError(reason);
    },
    /** Called whenever a stream has ended, even if the app itself has stopped it. */
    onDisconnect: () => {
      isOpen = false;
      earliestStartTime = Date.now() + CLOSING_MS;
      if (!isStarted) return;
      const reason = "The server closed the connection";
      markAsEnded(reason);
      captureSession.handleStreamError(reason);
    },
  };
};
