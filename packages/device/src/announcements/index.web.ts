import type { Announce } from "./types";

/**
 * Creates an invisible element whose text is read aloud by screen readers. The shadow root separates this
 * text from the visible text of the page. The fixed position keeps the page from scrolling when a field gets
 * the focus.
 */
const createLiveRegion = (): HTMLElement => {
  const host = document.createElement("div");
  const region = document.createElement("div");
  region.ariaLive = "polite";
  Object.assign(region.style, { clipPath: "inset(50%)", height: "1px", position: "fixed", width: "1px" });
  host.attachShadow({ mode: "closed" }).append(region);
  document.body.append(host);
  return region;
};

let region: HTMLElement | undefined;

export const announce: Announce = (text) => {
  region ??= createLiveRegion();
  region.textContent = text;
};
