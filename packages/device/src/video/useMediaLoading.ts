import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import type { VideoProps } from "./types";

const RETRY_DELAY_MS = 5000;

/**
 * Tracks the loading of a video, and retries after errors. A seek before the video has loaded is delayed
 * until then.
 *
 * The player has to call these functions:
 * - `handleLoaded` once the media's metadata has loaded
 * - `handleReady` once the first picture can be shown
 * - `handleError` when loading or playback fails, for example without a network
 *
 * Each time `attempt` changes, the player has to load the same media again.
 */
export const useMediaLoading = (
  { onLoad, onLoadStart, ref, uri }: VideoProps,
  seek: (seconds: number) => void,
) => {
  const [attempt, setAttempt] = useState(0);
  const loadedUri = useRef<string | null>(null);
  const pendingSeek = useRef<number | null>(null);
  const retryTimeout = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** When the next retry is due, in milliseconds. Infinite if none is pending. */
  const retryTime = useRef(Number.POSITIVE_INFINITY);
  const cancelRetry = () => {
    clearTimeout(retryTimeout.current);
    retryTime.current = Number.POSITIVE_INFINITY;
  };
  const retry = () => {
    cancelRetry();
    setAttempt((last) => last + 1);
  };
  const reportLoadStart = useEffectEvent(() => onLoadStart?.());
  useEffect(() => {
    loadedUri.current = null;
    pendingSeek.current = null;
    retryTime.current = Number.POSITIVE_INFINITY;
    reportLoadStart();
    return () => clearTimeout(retryTimeout.current);
  }, [uri]);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (loadedUri.current === uri) seek(seconds);
      else pendingSeek.current = seconds;
    },
  }));
  return {
    attempt,
    handleLoaded: () => {
      // Cancel the retry. After an error, an iPhone's player may already have reloaded the media by itself.
      cancelRetry();
      loadedUri.current = uri;
      if (pendingSeek.current !== null) seek(pendingSeek.current);
      pendingSeek.current = null;
    },
    handleReady: () => {
      if (uri !== null && loadedUri.current === uri) onLoad?.();
    },
    /** `seconds` is the position at which to continue. For a live stream, it is null. */
    handleError: (seconds: number | null) => {
      if (loadedUri.current === uri) pendingSeek.current = seconds;
      loadedUri.current = null;
      onLoadStart?.();
      clearTimeout(retryTimeout.current);
      retryTimeout.current = setTimeout(retry, RETRY_DELAY_MS);
      retryTime.current = Date.now() + RETRY_DELAY_MS;
    },
    /**
     * Loads the media again if the retry is overdue. Android stops timers in the background, but not the
     * player's events.
     */
    retryIfOverdue: () => {
      if (Date.now() > retryTime.current) retry();
    },
  };
};
