import { setInterval } from "node:timers";
import fastifyCors from "@fastify/cors";
import fastifyWebsocket from "@fastify/websocket";
import fastify from "fastify";
import { createBackend } from "./backend/backend.ts";
import { RequestRejection } from "./backend/rejections.ts";
import { appHeaderNames, authenticateRequests, removeBackendFromPath } from "./server/auth.ts";
import { serveControls } from "./server/controls.ts";
import { serveGraphql } from "./server/graphql.ts";
import { type PageSettings, readPageSettings, servePage } from "./server/page.ts";
import { services } from "./services/index.ts";

export { demoAccounts, verificationCode } from "./areas/accounts/demoAccounts.ts";

export type SandboxOptions = {
  /** 0 means any free port */
  port?: number;
  host?: string;
  /** The folder with the exported web build of the app */
  webRoot?: string;
  /** For development: the URL of the bundler, which then serves the app instead of `webRoot` */
  devServerUrl?: string;
  /**
   * The settings that the page passes to the app; by default, they are read from the environment variables
   */
  settings?: PageSettings;
  /** A factor for the number of users, venues and classes in the main backend */
  scale?: number;
};

/** In bytes. Requests can be large, because photos are sent as Base64 text. */
const maxBodySize = 20 * 1024 * 1024;

/** Starts the whole backend of the app in this process. */
export const startSandbox = async ({
  port = 0,
  host = "127.0.0.1",
  webRoot,
  devServerUrl,
  settings = readPageSettings(process.env),
  scale = 1,
}: SandboxOptions = {}) => {
  const app = fastify({
    bodyLimit: maxBodySize,
    forceCloseConnections: true,
    rewriteUrl: ({ url = "/" }) => removeBackendFromPath(url),
  });
  app.decorate("backends", new Map([["main", createBackend("main", { scale })]]));

  app.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    const status = error.statusCode ?? (error instanceof RequestRejection ? 400 : 500);
    if (status === 500) console.error(error);
    return reply.code(status).send({ message: error.message });
  });
  await app.register(fastifyCors, {
    methods: ["GET", "POST", "PUT"],
    allowedHeaders: ["content-type", ...appHeaderNames],
    maxAge: 86400,
  });
  await app.register(fastifyWebsocket, { options: { maxPayload: maxBodySize } });
  authenticateRequests(app);
  await app.register(serveGraphql);
  await app.register(serveControls);
  for (const service of services) await app.register(service);
  await servePage(app, { webRoot, devServerUrl, settings });

  const timer = setInterval(() => {
    for (const backend of app.backends.values()) backend.tick();
  }, 1000);
  app.addHook("onClose", async () => clearInterval(timer));

  const url = await app.listen({ port, host });
  return { url, close: () => app.close() };
};
