import { useEffect, useImperativeHandle, useRef } from "react";
import type { VideoProps } from "./types";

/**
 * Reports when an address starts to load, and keeps a wish to seek until the media that it is meant for is there.
 * The body calls the returned function when the media has loaded.
 */
export const useLoading = (
  { onLoad, onLoadStart, ref, uri }: VideoProps,
  seek: (seconds: number) => void,
): (() => void) => {
  const loadedUri = useRef<string | null>(null);
  const wish = useRef<number | null>(null);
  useEffect(() => {
    loadedUri.current = null;
    wish.current = null;
    onLoadStart?.();
  }, [uri]);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (loadedUri.current === uri) seek(seconds);
      else wish.current = seconds;
    },
  }));
  return () => {
    loadedUri.current = uri;
    if (wish.current !== null) seek(wish.current);
    wish.current = null;
    onLoad?.();
  };
};
