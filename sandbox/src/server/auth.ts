import type { FastifyInstance, FastifyRequest } from "fastify";
import type { UserRow } from "../areas/accounts/records.ts";
import type { Backend } from "../backend/backend.ts";
import { RequestRejection } from "../backend/rejections.ts";

declare module "fastify" {
  interface FastifyInstance {
    /** Every marketplace by its name; "main" is the one at the base address */
    backends: Map<string, Backend>;
  }
  interface FastifyRequest {
    /** The marketplace that the address names */
    backend: Backend;
    /** The owner of the bearer token; null when signed out */
    viewer: Readonly<UserRow> | null;
  }
}

/** The older clients write a missing token as the word null. */
export const findViewer = (backend: Backend, token: unknown): Readonly<UserRow> | null => {
  if (token === undefined || token === null || token === "" || token === "null") return null;
  const session = typeof token === "string" ? backend.db.sessions.findBy("token", token)[0] : undefined;
  if (!session)
    throw Object.assign(new RequestRejection("This access token is not valid: sign in again"), {
      statusCode: 401,
    });
  return backend.db.users.getOrThrow(session.userId);
};

export const appHeaderNames = [
  "authorization",
  "firebasetoken",
  "deviceplatform",
  "apollographql-client-name",
  "apollographql-client-version",
];

export const getAppHeaders = ({ headers }: FastifyRequest): Record<string, string> =>
  Object.fromEntries(
    appHeaderNames.flatMap((name) => (headers[name] ? [[name, String(headers[name])]] : [])),
  );

const backendPath = /^\/worlds\/([^/?]+)/;

/** "/worlds/<name>/graphql" is "/graphql" of that backend; without a name it is that of the main backend. */
export const removeBackendFromPath = (url: string): string => url.replace(backendPath, "") || "/";

/** The address at which the caller reaches its backend. */
export const getApiUrl = ({ protocol, host, originalUrl }: FastifyRequest): string =>
  `${protocol}://${host}${backendPath.exec(originalUrl)?.[0] ?? ""}`;

/** Gives every request its backend and its viewer. */
export const authenticateRequests = (app: FastifyInstance) => {
  app.decorateRequest("backend");
  app.decorateRequest("viewer");
  app.addHook("onRequest", async (request) => {
    const name = backendPath.exec(request.originalUrl)?.[1] ?? "main";
    const backend = app.backends.get(name);
    if (!backend)
      throw Object.assign(new RequestRejection(`There is no world "${name}"`), { statusCode: 404 });
    request.backend = backend;
    request.viewer = findViewer(backend, request.headers.authorization?.replace(/^Bearer\s*/i, ""));
  });
};
