import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { RequestRejection, rejectRequest } from "../../backend/rejections.ts";
import { getAppHeaders } from "../../server/auth.ts";
import { serveProfile } from "./profile.ts";
import { serveSignIn } from "./signIn.ts";

/**
 * Sends the error message as plain text, because the app shows the response body to the user. Only
 * "/register" sends it as JSON.
 */
const sendRejection = (
  error: Error & { statusCode?: number },
  { routeOptions }: FastifyRequest,
  reply: FastifyReply,
) => {
  if (!(error instanceof RequestRejection) || routeOptions.url === "/register") throw error;
  return reply
    .code(error.statusCode ?? 400)
    .type("text/plain")
    .send(error.message);
};

/** Serves the legacy REST endpoints that the app still uses. */
export const serveRest = async (app: FastifyInstance) => {
  app.setErrorHandler(sendRejection);
  app.addHook("preHandler", async (request) => {
    const { backend, viewer, method, url, body } = request;
    const call = `${method} ${url.split("?")[0]}`;
    backend.recordRequest({
      name: call,
      fields: [],
      variables: body ?? {},
      viewerId: viewer?.id ?? null,
      headers: getAppHeaders(request),
    });
    const rejection = backend.takeRejection(call);
    if (rejection !== undefined) rejectRequest(rejection);
  });
  await app.register(serveSignIn);
  await app.register(serveProfile);
};
