import type { FastifyInstance } from "fastify";

/** The place search: cities by name and by position. */
export const servePlaces = async (_app: FastifyInstance) => {};
