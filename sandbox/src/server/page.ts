import { readFile } from "node:fs/promises";
import { extname, join } from "node:path";
import fastifyStatic from "@fastify/static";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import WebSocket from "ws";
import { sandboxSettings } from "../../../packages/device/src/settings/table.ts";
import { imageHost } from "../backend/photos.ts";
import { compressFiles } from "./compressFiles.ts";

const imageWorker = new URL("imageWorker.js", import.meta.url);

/** What the app reads at start-up from `globalThis.quorvaleSettings`, over the values of its build. */
export type PageSettings = Record<string, string | boolean>;

type PageOptions = {
  /** The folder with the exported web build of the app */
  webRoot?: string | undefined;
  /** In development: the address of the bundler, from which page and bundles come instead */
  devServer?: string | undefined;
  settings: PageSettings;
};

/**
 * Runs in the page, before the app. The address may set a setting by its own name (`?platform=ios&ENV=staging`); the
 * browser tab remembers it, so that a reload or another path keeps it. A link comes from anybody: it must not send the
 * app, and what it knows about its person, to a stranger's server or account. So it sets only what names neither, and
 * of the servers those of this sandbox.
 */
const initializePage = (defaults: PageSettings) => {
  const storageKey = "quorvaleSettings";
  const address = new URL(location.href);
  const chosen: PageSettings = JSON.parse(sessionStorage.getItem(storageKey) ?? "{}");
  for (const [name, value] of [...address.searchParams]) {
    if (name !== "platform" && name !== "isPhoneSimulated" && !/^[A-Z][A-Z0-9_]+$/.test(name)) continue;
    address.searchParams.delete(name);
    const isOwnServer = name.endsWith("API_URL") && `${value}/`.startsWith(`${location.origin}/`);
    const isHarmless = /^(platform|isPhoneSimulated|ENV|(DEFAULT|REGIONAL_RAIL|SHOW)_[A-Z_]+)$/.test(name);
    if (isOwnServer || isHarmless) chosen[name] = name === "isPhoneSimulated" ? value !== "false" : value;
  }
  sessionStorage.setItem(storageKey, JSON.stringify(chosen));
  history.replaceState(history.state, "", address);
  Object.assign(globalThis, { quorvaleSettings: { ...defaults, ...chosen } });

  // Pictures come through a service worker, which has to be there before the app asks for the first one.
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
  const address = `${protocol}://${host}`;
  return {
    API_URL: address,
    platform: "android",
    isPhoneSimulated: true,
    IMGIX_BASE_URL: imageHost,
    GOOGLE_PLACES_BASE: `${address}/maps/api`,
    // Short links: at "/link" the page takes the data that the address spells out, or hands it to the one already open.
    STRIPE_CONNECT_RETURN_URL: `${address}/link?route=stripe-connect-return`,
    STRIPE_CONNECT_REFRESH_URL: `${address}/link?route=stripe-connect-refresh`,
    ...settings,
  };
};

/** Files whose name changes with their content never need to be asked for again. */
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

/** Passes the bundler's own messages on, in both directions: with them a saved change shows at once. */
const generateBundlerProxy = (devServer: string) => (page: WebSocket, request: FastifyRequest) => {
  const address = new URL(request.url, devServer);
  address.protocol = address.protocol.replace("http", "ws");
  const bundler = new WebSocket(address);
  const waiting: WebSocket.RawData[] = [];
  page.on("message", (data) => {
    if (bundler.readyState === WebSocket.OPEN) bundler.send(data.toString());
    else waiting.push(data);
  });
  bundler.on("open", () => {
    for (const data of waiting.splice(0)) bundler.send(data.toString());
  });
  bundler.on("message", (data) => page.send(data.toString()));
  bundler.on("error", () => page.close());
  bundler.on("close", () => page.close());
  page.on("close", () => bundler.close());
};

const serveFromBundler = (app: FastifyInstance, devServer: string, settings: PageSettings) => {
  const forward = async ({ method, url, headers, body }: FastifyRequest, reply: FastifyReply) => {
    const answer = await fetch(new URL(url, devServer), {
      method,
      headers: { accept: headers.accept ?? "*/*", "content-type": headers["content-type"] ?? "" },
      body: body ? JSON.stringify(body) : null,
    });
    return reply
      .code(answer.status)
      .type(answer.headers.get("content-type") ?? "application/octet-stream")
      .send(answer.body);
  };
  const sendPage = async (request: FastifyRequest, reply: FastifyReply) => {
    const answer = await fetch(new URL(request.url, devServer), { headers: { accept: "text/html" } });
    return reply
      .code(answer.status)
      .type("text/html; charset=utf-8")
      .send(addInitScript(await answer.text(), getPageSettings(request, settings)));
  };
  app.route({
    method: "GET",
    url: "/*",
    handler: (request, reply) => (isNavigation(request) ? sendPage(request, reply) : forward(request, reply)),
    wsHandler: generateBundlerProxy(devServer),
  });
  app.setNotFoundHandler(forward);
};

/** The app's settings that the environment names, in the form in which the page gets them. */
export const readPageSettings = (environment: NodeJS.ProcessEnv): PageSettings =>
  Object.fromEntries(
    [...Object.keys(sandboxSettings), "platform"].flatMap((name) => {
      const value = environment[name]?.trim();
      return value ? [[name, value]] : [];
    }),
  );

export const servePage = async (app: FastifyInstance, { webRoot, devServer, settings }: PageOptions) => {
  app.get("/imageWorker.js", async (_request, reply) =>
    reply
      .type("text/javascript")
      .header("Cache-Control", "no-cache")
      .send(await readFile(imageWorker)),
  );
  if (devServer) serveFromBundler(app, devServer, settings);
  else if (webRoot) await serveBuild(app, webRoot, settings);
  else app.setNotFoundHandler(sendNotFound);
};
