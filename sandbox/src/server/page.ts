import { readFile } from "node:fs/promises";
import { extname, join } from "node:path";
import fastifyStatic from "@fastify/static";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import WebSocket from "ws";
import { sandboxSettings } from "../../../packages/device/src/settings/table.ts";
import { imageHost } from "../backend/photos.ts";
import { compressFiles } from "./compressFiles.ts";

const imageWorker = new URL("imageWorker.js", import.meta.url);

/**
 * The settings that the app reads from `globalThis.quorvaleSettings`. They override the settings of its
 * build.
 */
export type PageSettings = Record<string, string | boolean>;

type PageOptions = {
  /** The folder with the exported web build of the app. */
  webRoot?: string | undefined;
  /** For development: the URL of the bundler, which then serves the app instead of `webRoot`. */
  devServerUrl?: string | undefined;
  settings: PageSettings;
};

/**
 * Runs in the page before the app, and provides the app's settings. The page's URL can override some of them,
 * as in `?platform=ios&DEFAULT_PLACE=Boston`. The browser tab remembers these overrides, even after a reload.
 *
 * A link can come from anybody, and must not send the user's data to another server or account. So the URL
 * can only change harmless settings, and API URLs can only point to this sandbox.
 */
const initializePage = (defaults: PageSettings) => {
  const storageKey = "quorvaleSettings";
  const url = new URL(location.href);
  const overrides: PageSettings = JSON.parse(sessionStorage.getItem(storageKey) ?? "{}");
  for (const [name, value] of [...url.searchParams]) {
    if (name !== "platform" && name !== "isPhoneSimulated" && !/^[A-Z][A-Z0-9_]+$/.test(name)) continue;
    url.searchParams.delete(name);
    const isOwnServer = name.endsWith("API_URL") && `${value}/`.startsWith(`${location.origin}/`);
    const isHarmless = /^(platform|isPhoneSimulated|ENV|(DEFAULT|REGIONAL_RAIL|SHOW)_[A-Z_]+)$/.test(name);
    if (isOwnServer || isHarmless) overrides[name] = name === "isPhoneSimulated" ? value !== "false" : value;
  }
  sessionStorage.setItem(storageKey, JSON.stringify(overrides));
  history.replaceState(history.state, "", url);
  Object.assign(globalThis, { quorvaleSettings: { ...defaults, ...overrides } });

  // A service worker loads the pictures. It must be active before the app requests the first one. So the page
  // installs the worker, and then reloads.
  const { serviceWorker } = navigator;
  if (!serviceWorker || serviceWorker.controller || sessionStorage.getItem("hasNoImageWorker")) return;
  window.stop();
  serviceWorker
    .register(`/imageWorker.js?imageHost=${defaults.IMGIX_BASE_URL}`)
    .then(() => serviceWorker.ready)
    .catch(() => sessionStorage.setItem("hasNoImageWorker", "true"))
    .then(() => location.reload());
};

const addInitScript = (html: string, settings: PageSettings): string => {
  const values = JSON.stringify(settings).replaceAll("<", "\\u003c");
  return html.replace(/<head[^>]*>/i, (head) => `${head}<script>(${initializePage})(${values})</script>`);
};

const getPageSettings = ({ protocol, host }: FastifyRequest, settings: PageSettings): PageSettings => {
  const baseUrl = `${protocol}://${host}`;
  return {
    API_URL: baseUrl,
    platform: "android",
    isPhoneSimulated: true,
    IMGIX_BASE_URL: imageHost,
    GOOGLE_PLACES_BASE: `${baseUrl}/maps/api`,
    // Links from the payout pages back to the app. If these pages have their own window, the page at "/link"
    // passes the link on to the app's window.
    STRIPE_CONNECT_RETURN_URL: `${baseUrl}/link?route=stripe-connect-return`,
    STRIPE_CONNECT_REFRESH_URL: `${baseUrl}/link?route=stripe-connect-refresh`,
    ...settings,
  };
};

/**
 * Returns whether the file name contains a hash of the content. Browsers can cache such a file forever,
 * because it never changes.
 */
const hasContentHash = (path: string) => /[.-][0-9a-f]{16,}\./.test(path);

const isNavigation = ({ method, headers }: FastifyRequest) =>
  method === "GET" && headers.accept?.includes("text/html") === true;

const hasFileName = ({ url }: FastifyRequest) => extname(url.split("?")[0] ?? "") !== "";

const sendNotFound = (request: FastifyRequest, reply: FastifyReply) =>
  reply.code(404).send({ message: `There is nothing at ${request.method} ${request.url}` });

const serveBuild = async (app: FastifyInstance, webRoot: string, settings: PageSettings) => {
  await compressFiles(webRoot);
  const sendPage = async (request: FastifyRequest, reply: FastifyReply) => {
    const html = await readFile(join(webRoot, "index.html"), "utf8");
    return reply
      .type("text/html; charset=utf-8")
      .header("Cache-Control", "no-cache")
      .send(addInitScript(html, getPageSettings(request, settings)));
  };
  app.get("/", sendPage);
  app.get("/index.html", sendPage);
  await app.register(fastifyStatic, {
    root: webRoot,
    index: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders(reply, path) {
      reply.header(
        "Cache-Control",
        hasContentHash(path) ? "public, max-age=31536000, immutable" : "no-cache",
      );
    },
  });
  app.setNotFoundHandler((request, reply) =>
    isNavigation(request) || (request.method === "GET" && !hasFileName(request))
      ? sendPage(request, reply)
      : sendNotFound(request, reply),
  );
};

/** Forwards WebSocket messages between the page and the bundler. Hot reload needs them. */
const generateBundlerProxy = (devServerUrl: string) => (pageSocket: WebSocket, request: FastifyRequest) => {
  const url = new URL(request.url, devServerUrl);
  url.protocol = url.protocol.replace("http", "ws");
  const bundlerSocket = new WebSocket(url);
  const queuedMessages: WebSocket.RawData[] = [];
  pageSocket.on("message", (data) => {
    if (bundlerSocket.readyState === WebSocket.OPEN) bundlerSocket.send(data.toString());
    else queuedMessages.push(data);
  });
  bundlerSocket.on("open", () => {
    for (const data of queuedMessages.splice(0)) bundlerSocket.send(data.toString());
  });
  bundlerSocket.on("message", (data) => pageSocket.send(data.toString()));
  bundlerSocket.on("error", () => pageSocket.close());
  bundlerSocket.on("close", () => pageSocket.close());
  pageSocket.on("close", () => bundlerSocket.close());
};

const serveFromBundler = (app: FastifyInstance, devServerUrl: string, settings: PageSettings) => {
  const forwardToBundler = async ({ method, url, headers, body }: FastifyRequest, reply: FastifyReply) => {
    const response = await fetch(new URL(url, devServerUrl), {
      method,
      headers: { accept: headers.accept ?? "*/*", "content-type": headers["content-type"] ?? "" },
      body: body ? JSON.stringify(body) : null,
    });
    return reply
      .code(response.status)
      .type(response.headers.get("content-type") ?? "application/octet-stream")
      .send(response.body);
  };
  const sendPage = async (request: FastifyRequest, reply: FastifyReply) => {
    const response = await fetch(new URL(request.url, devServerUrl), { headers: { accept: "text/html" } });
    return reply
      .code(response.status)
      .type("text/html; charset=utf-8")
      .send(addInitScript(await response.text(), getPageSettings(request, settings)));
  };
  app.route({
    method: "GET",
    url: "/*",
    handler: (request, reply) =>
      isNavigation(request) ? sendPage(request, reply) : forwardToBundler(request, reply),
    wsHandler: generateBundlerProxy(devServerUrl),
  });
  app.setNotFoundHandler(forwardToBundler);
};

/** Reads the app's settings from the environment variables. Settings without a variable are left out. */
export const readPageSettings = (environment: NodeJS.ProcessEnv): PageSettings =>
  Object.fromEntries(
    [...Object.keys(sandboxSettings), "platform"].flatMap((name) => {
      const value = environment[name]?.trim();
      return value ? [[name, value]] : [];
    }),
  );

export const servePage = async (app: FastifyInstance, { webRoot, devServerUrl, settings }: PageOptions) => {
  app.get("/imageWorker.js", async (_request, reply) =>
    reply
      .type("text/javascript")
      .header("Cache-Control", "no-cache")
      .send(await readFile(imageWorker)),
  );
  if (devServerUrl) serveFromBundler(app, devServerUrl, settings);
  else if (webRoot) await serveBuild(app, webRoot, settings);
  else app.setNotFoundHandler(sendNotFound);
};
