import type { FastifyInstance, FastifyRequest } from "fastify";
import type { UserRow } from "../areas/accounts/records.ts";
import { Refusal } from "../world/refusals.ts";
import type { World } from "../world/world.ts";

declare module "fastify" {
  interface FastifyInstance {
    /** Every marketplace by its name; "main" is the one at the base address */
    worlds: Map<string, World>;
  }
  interface FastifyRequest {
    /** The marketplace that the address names */
    world: World;
    /** The owner of the bearer token; null when signed out */
    viewer: Readonly<UserRow> | null;
  }
}

/** The older clients write a missing token as the word null. */
export const findViewer = (world: World, token: unknown): Readonly<UserRow> | null => {
  if (token === undefined || token === null || token === "" || token === "null") return null;
  const session = typeof token === "string" ? world.db.sessions.by("token", token)[0] : undefined;
  if (!session)
    throw Object.assign(new Refusal("This access token is not valid: sign in again"), { statusCode: 401 });
  return world.db.users.need(session.userId);
};

export const headersOfInterest = [
  "authorization",
  "firebasetoken",
  "deviceplatform",
  "apollographql-client-name",
  "apollographql-client-version",
];

export const keptHeaders = ({ headers }: FastifyRequest): Record<string, string> =>
  Object.fromEntries(
    headersOfInterest.flatMap((name) => (headers[name] ? [[name, String(headers[name])]] : [])),
  );

const worldPath = /^\/worlds\/([^/?]+)/;

/** "/worlds/<name>/graphql" is "/graphql" of that world; without a name it is that of the main world. */
export const removeWorldFromPath = (url: string): string => url.replace(worldPath, "") || "/";

/** The address at which the caller reaches its world. */
export const getApiUrl = ({ protocol, host, originalUrl }: FastifyRequest): string =>
  `${protocol}://${host}${worldPath.exec(originalUrl)?.[0] ?? ""}`;

/** Gives every request its world and its viewer. */
export const identifyCallers = (app: FastifyInstance) => {
  app.decorateRequest("world");
  app.decorateRequest("viewer");
  app.addHook("onRequest", async (request) => {
    const name = worldPath.exec(request.originalUrl)?.[1] ?? "main";
    const world = app.worlds.get(name);
    if (!world) throw Object.assign(new Refusal(`There is no world "${name}"`), { statusCode: 404 });
    request.world = world;
    request.viewer = findViewer(world, request.headers.authorization?.replace(/^Bearer\s*/i, ""));
  });
};
