import type { ApiVideoLiveStreamMethods } from "@api.video/react-native-livestream";
import { captureSession, type Publisher } from "./ingest";

/** A phone tells the end of a stream before all of it has closed. Until then it ignores or refuses a start. */
const CLOSING_MS = 1000;
const START_TIMEOUT_MS = 15_000;
/** How often a start looks whether it may begin. */
const POLL_INTERVAL_MS = 50;

/** An iPhone gives a code, such as "NetConnection.Connect.Rejected". */
const getReasonText = (reason: string) =>
  /^Net(Connection|Stream)\./.test(reason)
    ? `The connection to the streaming server has failed (${reason})`
    : reason;

/** Steers the phone's view, and makes up for what it ignores or leaves open. */
export const createPhonePublisher = () => {
  let view: ApiVideoLiveStreamMethods | null = null;
  /** The view is to stream: it was told to start, and the stream hasn't ended since. */
  let isStarted = false;
  /** The server has taken a stream whose end the view still has to tell. */
  let isOpen = false;
  let earliestStartTime = 0;
  /** Ends the start that is under way, if there is one. */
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
          stop("The streaming server doesn't answer");
        }, START_TIMEOUT_MS);
        // Never at once: on Android a stop at the same moment would overtake the start.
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
      // The stop was lost: an iPhone ignores it while it connects, and on Android it may overtake the start.
      else view?.stopStreaming();
    },
    onConnectionFailed: (code: string) => {
      isOpen = false;
      if (!isStarted) return;
      const reason = getReasonText(code);
      // An iPhone keeps the connection of a stream that the server refuses.
      stop(reason);
      captureSession.failStream(reason);
    },
    /** It tells of each stop, too. */
    onDisconnect: () => {
      isOpen = false;
      earliestStartTime = Date.now() + CLOSING_MS;
      if (!isStarted) return;
      const reason = "The server has closed the connection";
      end(reason);
      captureSession.failStream(reason);
    },
  };
};
