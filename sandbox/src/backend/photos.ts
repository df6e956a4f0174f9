import { randomUUID } from "node:crypto";
import type { Backend } from "./backend.ts";

/** The image CDN. The sandbox's page leads its addresses to `services/images`. */
export const imageHost = "images.quorvale.test";
const photoBaseUrl = `https://${imageHost}/quorvale-static`;

/** The address of a picture that the sandbox draws. The first part of the path is its kind: people, venues, classes. */
export const getPhotoUrl = (
  kind: "people" | "venues" | "classes" | "activities",
  name: string | number,
): string => `${photoBaseUrl}/${kind}/${name}.jpg`;

/** Keeps a photo that was sent as Base64 text and answers its address. Text that begins with "https" is an address. */
export const storePhoto = (backend: Backend, photo: string): string => {
  if (photo.startsWith("https")) return photo;
  const path = `/uploads/${backend.name}/${randomUUID()}.jpg`;
  backend.photos.set(path, Buffer.from(photo.replace(/^data:[^,]*,/, ""), "base64"));
  return `${photoBaseUrl}${path}`;
};
