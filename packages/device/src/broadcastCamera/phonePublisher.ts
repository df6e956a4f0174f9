import type { ApiVideoLiveStreamMethods } from "@api.video/react-native-livestream";
import { platform } from "../platform";
import { capture, type Publisher } from "./ingest";

/** An iPhone tells the end of a stream before its connection has closed, and until then ignores a start. */
const CLOSING_MS = 1000;
const ANSWER_MS = 15_000;
/** How often a start that has to wait looks whether it may begin. */
const LOOK_MS = 50;

/** An iPhone gives a code, such as "NetConnection.Connect.Rejected". */
const explain = (reason: string) =>
  /^Net(Connection|Stream)\./.test(reason)
    ? `The connection to the streaming server has failed (${reason})`
    : reason;

/** Steers the phone's view, and makes up for what it ignores or leaves open. */
export const createPhonePublisher = () => {
  let view: ApiVideoLiveStreamMethods | null = null;
  /** The view is to stream: it was told to start, and the stream hasn't ended since. */
  let isWanted = false;
  /** The server has taken a stream whose end the view still has to tell. */
  let isOpen = false;
  let closedTime = 0;
  /** Ends the start that is under way, if there is one. */
  let settle = (_failure?: string) => {};

  const end = (reason: string) => {
    isWanted = false;
    closedTime = Date.now() + CLOSING_MS;
    settle(reason);
  };
  const stop = (reason: string) => {
    const wasWanted = isWanted;
    end(reason);
    if (wasWanted) view?.stopStreaming();
  };
  const publisher: Publisher = {
    start: (server, streamKey) =>
      new Promise((resolve, reject) => {
        let look: ReturnType<typeof setTimeout>;
        const limit = setTimeout(() => {
          isOpen = false;
          stop("The streaming server doesn't answer");
        }, ANSWER_MS);
        settle = (failure) => {
          clearTimeout(limit);
          clearTimeout(look);
          if (failure === undefined) resolve();
          else reject(new Error(failure));
        };
        const start = () => {
          if (isOpen || Date.now() < closedTime) {
            look = setTimeout(start, LOOK_MS);
            return;
          }
          isWanted = true;
          view?.startStreaming(streamKey, server).catch((reason: unknown) => stop(String(reason)));
        };
        start();
      }),
    stop: () => stop("The stream was stopped"),
  };
  return {
    publisher,
    setView: (next: ApiVideoLiveStreamMethods | null) => {
      view = next;
    },
    onConnectionSuccess: () => {
      if (isWanted) {
        isOpen = true;
        settle();
      } else if (platform === "ios") {
        // It ignores a stop while it connects, and then goes on air.
        view?.stopStreaming();
        closedTime = Date.now() + CLOSING_MS;
      }
    },
    onConnectionFailed: (code: string) => {
      isOpen = false;
      if (!isWanted) return;
      const reason = explain(code);
      // An iPhone keeps the connection of a stream that the server refuses.
      stop(reason);
      capture.lose(reason);
    },
    /** It tells of each stop, too. */
    onDisconnect: () => {
      isOpen = false;
      if (!isWanted) return;
      const reason = "The server has closed the connection";
      end(reason);
      capture.lose(reason);
    },
  };
};
