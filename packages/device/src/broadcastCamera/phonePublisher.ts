import type { ApiVideoLiveStreamMethods } from "@api.video/react-native-livestream";
import { captureSession, type Publisher } from "./ingest";

/**
 * How long to wait after the end of a stream before starting another one. A phone reports the end before the stream has fully
 * closed, and until then it ignores or rejects a new start.
 */
const CLOSING_MS = 1000;
const START_TIMEOUT_MS = 15_000;
/** How often a start checks whether it can begin. */
const POLL_INTERVAL_MS = 50;

/** Explains the reason for a failed connection. An iPhone only gives a code, such as "NetConnection.Connect.Rejected". */
const getReasonText = (reason: string) =>
  /^Net(Connection|Stream)\./.test(reason)
    ? `The connection to the streaming server failed (${reason})`
    : reason;

/**
 * Controls the phone's native streaming view. It repeats stops that the view ignores, delays starts that come too early, and
 * gives up on starts without a result.
 */
export const createPhonePublisher = () => {
  let view: ApiVideoLiveStreamMethods | null = null;
  /** Whether the view should be streaming: it was told to start, and the stream hasn't ended since. */
  let isStarted = false;
  /** Whether the server has accepted a stream whose end the view hasn't reported yet. */
  let isOpen = false;
  let earliestStartTime = 0;
  /** Settles the pending start, if there is one. With an error message the start fails. */
  let finishStart = (_errorMessage?: string) => {};

  const end = (reason: string) => {
    isStarted = false;
    earliestStartTime = Date.now() + CLOSING_MS;
    finishStart(reason);
  };
  const stop = (reason: string) => {
    const wasStarted = isStarted;
    end(reason);
    if (wasStarted) view?.stopStreaming();
  };
  const publisher: Publisher = {
    start: (server, streamKey) =>
      new Promise((resolve, reject) => {
        const timeout = setTimeout(() => {
          isOpen = false;
          stop("The streaming server isn’t responding");
        }, START_TIMEOUT_MS);
        // Even the first start waits for one interval: on Android, a stop at the same moment would overtake it.
        const interval = setInterval(() => {
          if (isOpen || Date.now() < earliestStartTime) return;
          clearInterval(interval);
          isStarted = true;
          view?.startStreaming(streamKey, server).catch((reason: unknown) => stop(String(reason)));
        }, POLL_INTERVAL_MS);
        finishStart = (errorMessage) => {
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
      if (isStarted) finishStart();
      // The stream was stopped before it connected, but that stop was lost: an iPhone ignores it while it connects, and on
      // Android it may overtake the start.
      else view?.stopStreaming();
    },
    onConnectionFailed: (code: string) => {
      isOpen = false;
      if (!isStarted) return;
      const reason = getReasonText(code);
      // After the server has rejected a stream, an iPhone keeps the connection open until it is told to stop.
      stop(reason);
      captureSession.failStream(reason);
    },
    /** Also called after each requested stop. */
    onDisconnect: () => {
      isOpen = false;
      earliestStartTime = Date.now() + CLOSING_MS;
      if (!isStarted) return;
      const reason = "The server closed the connection";
      end(reason);
      captureSession.failStream(reason);
    },
  };
};
