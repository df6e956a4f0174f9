import type { FastifyInstance } from "fastify";
import { keptHeaders } from "../../server/caller.ts";
import { refuse } from "../../world/refusals.ts";

/** The older REST endpoints that the app still calls. */
export const serveRest = async (app: FastifyInstance) => {
  app.addHook("preHandler", async (request) => {
    const { world, viewer, method, url, body } = request;
    const call = `${method} ${url.split("?")[0]}`;
    world.recordRequest({
      name: call,
      fields: [],
      variables: body ?? {},
      viewerId: viewer?.id ?? null,
      headers: keptHeaders(request),
    });
    const refusal = world.takeRefusal(call);
    if (refusal !== undefined) refuse(refusal);
  });
};
