import { randomUUID } from "node:crypto";
import type { Backend } from "./backend.ts";

/**
 * The host name of the image CDN. In the browser, `imageWorker.js` redirects requests for this host to the
 * sandbox.
 */
export const imageHost = "images.quorvale.test";
const photoBaseUrl = `https://${imageHost}/quorvale-static`;

/** Returns the URL of a picture that the sandbox draws. `kind` decides what the picture shows. */
export const getPhotoUrl = (
  kind: "people" | "venues" | "classes" | "activities",
  name: string | number,
): string => `${photoBaseUrl}/${kind}/${name}.jpg`;

/**
 * Stores a photo that was sent as Base64 text, and returns its URL. If `photo` already is a URL, returns it
 * unchanged.
 */
export const storePhoto = (backend: Backend, photo: string): string => {
  if (photo.startsWith("https")) return photo;
  const path = `/uploads/${backend.name}/${randomUUID()}.jpg`;
  backend.photos.set(path, Buffer.from(photo.replace(/^data:[^,]*,/, ""), "base64"));
  return `${photoBaseUrl}${path}`;
};
