import type { FastifyRequest } from "fastify";
import type { UserRow } from "../../areas/accounts/records.ts";
import { RequestRejection } from "../../backend/rejections.ts";

type Fields = Record<string, "string" | "number" | "boolean">;

/** Returns route options that validate the fields of the request body. Optional fields can also be null. */
export const createBodySchema = (required: Fields, optional: Fields = {}) => {
  const describeFields = (fields: Fields, nullable: boolean) =>
    Object.entries(fields).map(([name, type]) => [name, { type, nullable }]);
  const properties = Object.fromEntries([
    ...describeFields(required, false),
    ...describeFields(optional, true),
  ]);
  return { schema: { body: { type: "object", properties, required: Object.keys(required) } } };
};

/**
 * Returns the signed-in user. If there is none, the request fails with status 401, which tells the app that
 * the user is signed out.
 */
export const requireUser = ({ viewer }: FastifyRequest): Readonly<UserRow> => {
  if (!viewer) throw Object.assign(new RequestRejection("You need to sign in first"), { statusCode: 401 });
  return viewer;
};
