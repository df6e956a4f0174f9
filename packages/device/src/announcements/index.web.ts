import type { Announce } from "./types";

/**
 * Creates an invisible element whose text is read aloud by screen readers. The same text may also be visible on the page, so a
 * shadow root keeps this copy separate. Because of its fixed position, the element adds nothing to the page's height. Otherwise,
 * the page would scroll up a bit when a field gets the focus.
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
