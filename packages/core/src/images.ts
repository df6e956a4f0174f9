/**
 * Parameters for the image CDN. `w` and `h` are the width and height in pixels. `auto` lists automatic
 * improvements.
 */
export type ImageParams = Readonly<Record<string, string | number>>;

const STATIC_BUCKET = "quorvale-static";

const defaultParams: ImageParams = { auto: "compress, enhance, format" };

/**
 * Returns the URL of a photo on the image CDN, which has the host name `host`. Photos outside the app's own
 * storage keep their URL.
 */
export const addImageParams = (
  url: unknown,
  params: ImageParams | null | undefined,
  host: string,
): string | null => {
  if (typeof url !== "string") return null;
  if (!url.includes(STATIC_BUCKET) && !url.includes("imgix")) return url;
  const base = `https://${host}`;
  if (!URL.canParse(url, base)) return null;
  const path = new URL(url, base).pathname.replace(`/${STATIC_BUCKET}`, "");
  const query = Object.entries({ ...defaultParams, ...params })
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join("&");
  return `${base}${path}?${query}`;
};
