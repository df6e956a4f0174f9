import type { FastifyInstance } from "fastify";
import sharp from "sharp";
import { drawActivityIcon } from "./activityIcons.ts";
import { drawPicture } from "./drawPicture.ts";

const maxSide = 2400;

const parseSideLength = (value: unknown): number | null => {
  const side = Math.round(Number(value));
  return side > 0 ? Math.min(side, maxSide) : null;
};

/**
 * Replaces the image CDN. Returns uploaded photos, and draws a picture for any other path. The same path
 * always gets the same picture. Drawings are sent as JPEG or PNG, because phones can't show SVG files.
 */
export const serveImages = async (app: FastifyInstance) => {
  app.get<{
    Params: { "*": string };
    Querystring: { w?: string; h?: string; width?: string; height?: string };
  }>("/images/*", async (request, reply) => {
    reply.header("Cache-Control", "public, max-age=86400");
    const path = `/${request.params["*"]}`.replace("/quorvale-static", "");
    const photo = app.backends.get(path.split("/")[2] ?? "")?.photos.get(path);
    if (photo) return reply.type("image/jpeg").send(photo);
    const icon = drawActivityIcon(path);
    if (icon) return reply.type("image/png").send(await sharp(Buffer.from(icon)).png().toBuffer());
    // Thumbnails of recordings are requested with `width` and `height` instead of `w` and `h`.
    const width = parseSideLength(request.query.w ?? request.query.width);
    const height = parseSideLength(request.query.h ?? request.query.height);
    const picture = drawPicture(path, { width: width ?? height ?? 600, height: height ?? width ?? 600 });
    return reply.type("image/jpeg").send(await sharp(Buffer.from(picture)).jpeg().toBuffer());
  });
};
