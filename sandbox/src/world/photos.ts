import { randomUUID } from "node:crypto";
import type { World } from "./world.ts";

/** The image CDN. The sandbox's page leads its addresses to `services/images`. */
export const imageHost = "images.quorvale.test";
const storage = `https://${imageHost}/quorvale-static`;

/** The address of a picture that the sandbox draws. The first part of the path is its kind: people, venues, classes. */
export const photoAddress = (
  kind: "people" | "venues" | "classes" | "activities",
  name: string | number,
): string => `${storage}/${kind}/${name}.jpg`;

/** Keeps a photo that was sent as Base64 text and answers its address. Text that begins with "https" is an address. */
export const storePhoto = (world: World, photo: string): string => {
  if (photo.startsWith("https")) return photo;
  const path = `/uploads/${world.name}/${randomUUID()}.jpg`;
  world.photos.set(path, Buffer.from(photo.replace(/^data:[^,]*,/, ""), "base64"));
  return `${storage}${path}`;
};
