import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { keptHeaders } from "../../server/caller.ts";
import { Refusal, refuse } from "../../world/refusals.ts";
import { serveProfile } from "./profile.ts";
import { serveSignIn } from "./signIn.ts";

/** The app shows the text of a refusal, and reads it from the body itself; only a new account's comes in a record. */
const sendRefusal = (
  error: Error & { statusCode?: number },
  { routeOptions }: FastifyRequest,
  reply: FastifyReply,
) => {
  if (!(error instanceof Refusal) || routeOptions.url === "/register") throw error;
  return reply
    .code(error.statusCode ?? 400)
    .type("text/plain")
    .send(error.message);
};

/** The older REST endpoints that the app still calls. */
export const serveRest = async (app: FastifyInstance) => {
  app.setErrorHandler(sendRefusal);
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
  await app.register(serveSignIn);
  await app.register(serveProfile);
};
