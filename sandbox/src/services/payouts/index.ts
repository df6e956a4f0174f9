import type { FastifyInstance } from "fastify";

/** The hosted pages on which an instructor sets up payouts. */
export const servePayouts = async (_app: FastifyInstance) => {};
