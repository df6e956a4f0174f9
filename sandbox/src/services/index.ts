/**
 * Fastify plugins for the services that the app uses besides GraphQL. They can use `request.backend` and
 * `request.viewer`.
 */
import { serveFilms } from "./films/index.ts";
import { serveImages } from "./images/index.ts";
import { servePayoutSetup } from "./payouts/index.ts";
import { servePlaces } from "./places/index.ts";
import { serveRest } from "./rest/index.ts";

export const services = [serveRest, serveImages, serveFilms, servePlaces, servePayoutSetup];
