import type Hls from "hls.js";

/** Gives the element its media until the returned function is called. Not every browser plays HLS by itself. */
export const loadMedia = (video: HTMLVideoElement, uri: string): (() => void) => {
  const isHls = new URL(uri, location.href).pathname.endsWith(".m3u8");
  if (!isHls || video.canPlayType("application/vnd.apple.mpegurl")) {
    video.src = uri;
    return () => {
      video.removeAttribute("src");
      video.load();
    };
  }
  let player: Hls | undefined;
  let isWanted = true;
  // Where the browser itself plays, the element tells.
  const tellFailure = () => {
    if (isWanted) video.dispatchEvent(new Event("error"));
  };
  import("hls.js").then(({ default: HlsPlayer }) => {
    if (!isWanted) return;
    player = new HlsPlayer();
    player.on(HlsPlayer.Events.ERROR, (_, { fatal }) => {
      if (fatal) tellFailure();
    });
    player.loadSource(uri);
    player.attachMedia(video);
  }, tellFailure);
  return () => {
    isWanted = false;
    player?.destroy();
  };
};
