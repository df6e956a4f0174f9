import type { FastifyInstance } from "fastify";

/** The short links that the link service hands out. */
export const serveLinks = async (_app: FastifyInstance) => {};
