import type Hls from "hls.js";

/**
 * Whether to use the browser's own HLS player. Only Safari's player is good enough, because Chrome's can't
 * play everything. These two checks recognize Safari, even on older iPhones.
 */
const hasReliableHlsPlayer = "ManagedMediaSource" in globalThis || !("MediaSource" in globalThis);

/** Loads the media into the video element, and returns a function that unloads it. */
export const loadMedia = (video: HTMLVideoElement, uri: string): (() => void) => {
  const isHls = new URL(uri, location.href).pathname.endsWith(".m3u8");
  if (!isHls || hasReliableHlsPlayer) {
    video.src = uri;
    return () => {
      video.removeAttribute("src");
      video.load();
    };
  }
  let player: Hls | undefined;
  let isActive = true;
  // Reports an error of hls.js through the event that the browser's own player would fire.
  const reportError = () => {
    if (isActive) video.dispatchEvent(new Event("error"));
  };
  import("hls.js").then(({ default: HlsPlayer }) => {
    if (!isActive) return;
    // Give live classes an infinite duration. `BrowserVideo` recognizes them by it, even after an error.
    player = new HlsPlayer({ liveDurationInfinity: true });
    player.on(HlsPlayer.Events.ERROR, (_, { fatal }) => {
      if (fatal) reportError();
    });
    player.loadSource(uri);
    player.attachMedia(video);
  }, reportError);
  return () => {
    isActive = false;
    player?.destroy();
  };
};
