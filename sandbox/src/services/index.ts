/** What the app talks to besides GraphQL. Each is a fastify plugin; `request.backend` and `request.viewer` are set. */
import { serveFilms } from "./films/index.ts";
import { serveImages } from "./images/index.ts";
import { servePayouts } from "./payouts/index.ts";
import { servePlaces } from "./places/index.ts";
import { serveRest } from "./rest/index.ts";

export const services = [serveRest, serveImages, serveFilms, servePlaces, servePayouts];
