import type { FastifyRequest } from "fastify";
import type { UserRow } from "../../areas/accounts/records.ts";
import { RequestRejection } from "../../backend/rejections.ts";

type Fields = Record<string, "string" | "number" | "boolean">;

/** The options of a route whose body is a record with these fields; the optional ones may also be null. */
export const createBodySchema = (required: Fields, optional: Fields = {}) => {
  const describeFields = (fields: Fields, nullable: boolean) =>
    Object.entries(fields).map(([name, type]) => [name, { type, nullable }]);
  const properties = Object.fromEntries([
    ...describeFields(required, false),
    ...describeFields(optional, true),
  ]);
  return { schema: { body: { type: "object", properties, required: Object.keys(required) } } };
};

/** The owner of the token; without one the app takes the user for signed out. */
export const requireUser = ({ viewer }: FastifyRequest): Readonly<UserRow> => {
  if (!viewer) throw Object.assign(new RequestRejection("You need to sign in first"), { statusCode: 401 });
  return viewer;
};
