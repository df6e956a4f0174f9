import type { Announce } from "./types";

/**
 * What comes into it is read aloud. It lies apart from the page, where the same texts are seen, and adds nothing to its
 * height: a field that gets the focus would pull the page up by as much.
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
