import type { FastifyInstance, FastifyRequest } from "fastify";
import type { UserRow } from "../areas/accounts/records.ts";
import type { Backend } from "../backend/backend.ts";
import { RequestRejection } from "../backend/rejections.ts";

declare module "fastify" {
  interface FastifyInstance {
    /** All backends by name; "main" is the one at the base URL */
    backends: Map<string, Backend>;
  }
  interface FastifyRequest {
    /** The backend to which the request's URL belongs */
    backend: Backend;
    /** The owner of the bearer token; null if signed out */
    viewer: Readonly<UserRow> | null;
  }
}

/**
 * Returns the owner of the access token; null if no token was sent. Signed-out legacy clients send the text
 * "null" as their token.
 */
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

/** Removes the name of the backend from the URL: "/worlds/<name>/graphql" becomes "/graphql". */
export const removeBackendFromPath = (url: string): string => url.replace(backendPath, "") || "/";

/** Returns the URL of the request's backend, as the caller sees it. */
export const getApiUrl = ({ protocol, host, originalUrl }: FastifyRequest): string =>
  `${protocol}://${host}${backendPath.exec(originalUrl)?.[0] ?? ""}`;

/** Sets `backend` and `viewer` of every request. */
export const authenticateRequests = (app: FastifyInstance) => {
  app.decorateRequest("backend");
  app.decorateRequest("viewer");
  app.addHook("onRequest", async (request) => {
    const name = backendPath.exec(request.originalUrl)?.[1] ?? "main";
    const backend = app.backends.get(name);
    if (!backend)
      throw Object.assign(new RequestRejection(`There is no backend "${name}"`), { statusCode: 404 });
    request.backend = backend;
    request.viewer = findViewer(backend, request.headers.authorization?.replace(/^Bearer\s*/i, ""));
  });
};
