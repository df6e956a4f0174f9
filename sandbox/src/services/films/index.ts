import type { FastifyInstance } from "fastify";

/** The live picture and the parts of recordings. */
export const serveFilms = async (_app: FastifyInstance) => {};
