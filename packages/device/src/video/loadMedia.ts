import type Hls from "hls.js";

/** Chrome plays HLS itself, too, but not everything. Safari does: it manages its `MediaSource`, or has none on older iPhones. */
const hasReliablePlayer = "ManagedMediaSource" in globalThis || !("MediaSource" in globalThis);

/** Gives the element its media until the returned function is called. */
export const loadMedia = (video: HTMLVideoElement, uri: string): (() => void) => {
  const isHls = new URL(uri, location.href).pathname.endsWith(".m3u8");
  if (!isHls || hasReliablePlayer) {
    video.src = uri;
    return () => {
      video.removeAttribute("src");
      video.load();
    };
  }
  let player: Hls | undefined;
  let isWanted = true;
  // Where the browser itself plays, the element tells.
  const reportError = () => {
    if (isWanted) video.dispatchEvent(new Event("error"));
  };
  import("hls.js").then(({ default: HlsPlayer }) => {
    if (!isWanted) return;
    // A live class is known by its duration, also once it is lost.
    player = new HlsPlayer({ liveDurationInfinity: true });
    player.on(HlsPlayer.Events.ERROR, (_, { fatal }) => {
      if (fatal) reportError();
    });
    player.loadSource(uri);
    player.attachMedia(video);
  }, reportError);
  return () => {
    isWanted = false;
    player?.destroy();
  };
};
