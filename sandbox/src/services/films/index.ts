import { fileURLToPath } from "node:url";
import fastifyStatic from "@fastify/static";
import type { FastifyInstance } from "fastify";
import { isLiveNow } from "../../areas/classes/rules.ts";
import { liveSegment } from "./films.ts";

/**
 * The number of segments in the playlist. Players need several to start right away, and to stay a little
 * behind the newest one.
 */
const playlistLength = 6;

/**
 * Returns the playlist of a live stream, which repeats the same segment. Once the stream is over, the
 * playlist is marked as complete.
 */
const getLivePlaylist = (startTime: number, now: number, isOver: boolean): string => {
  const { name, duration } = liveSegment;
  const first = Math.floor(Math.max(now - startTime, 0) / duration);
  // Every segment needs a discontinuity tag, because its timestamps start at 0 again.
  const segment = `#EXT-X-DISCONTINUITY\n#EXTINF:${duration},\n../${name}.m2ts`;
  return [
    "#EXTM3U",
    "#EXT-X-VERSION:3",
    `#EXT-X-TARGETDURATION:${duration}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-DISCONTINUITY-SEQUENCE:${first}`,
    ...Array.from({ length: playlistLength }, () => segment),
    ...(isOver ? ["#EXT-X-ENDLIST"] : []),
    "",
  ].join("\n");
};

/** Serves live streams and the parts of recordings. */
export const serveFilms = async (app: FastifyInstance) => {
  app.get<{ Params: { classId: string } }>(
    "/films/live/:classId(^\\d+).m3u8",
    ({ params, backend }, reply) => {
      const row = backend.db.classes.getOrThrow(Number(params.classId));
      if (row.liveStreamStartTime === null)
        return reply.code(404).send({ message: "This class is not on air" });
      const end = row.liveStreamEndTime ?? backend.now();
      return reply
        .type("application/vnd.apple.mpegurl")
        .header("Cache-Control", "no-cache")
        .send(getLivePlaylist(row.liveStreamStartTime, end, !isLiveNow(row)));
    },
  );
  await app.register(fastifyStatic, {
    root: fileURLToPath(new URL("media", import.meta.url)),
    prefix: "/films/",
    decorateReply: false,
    maxAge: "1d",
  });
};
