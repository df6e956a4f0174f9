import type { Announce } from "./types";

/**
 * Creates an element whose text is read aloud by screen readers. A shadow root keeps its text apart from the page, which shows
 * the same texts. Its fixed position adds nothing to the page's height: otherwise the page would scroll up by that height when a
 * field gets the focus.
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
