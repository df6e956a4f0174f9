import type { GraphQLResolveInfo } from "graphql";
import type { UserRow } from "../areas/accounts/records.ts";
import type { Backend, Tables } from "./backend.ts";
import { rejectRequest } from "./rejections.ts";

export type Position = { latitude: number; longitude: number };

/** The third argument of every resolver. */
export type Context = {
  backend: Backend;
  db: Tables;
  /** The owner of the request's access token; null if signed out */
  viewer: Readonly<UserRow> | null;
  /** The URL of this backend as the caller sees it, for links to videos and other services */
  apiUrl: string;
  /** The positions in the arguments of the query's top-level fields, by the field's alias or name */
  positions: Map<string | number, Position>;
};

export const createContext = (backend: Backend, viewer: Context["viewer"], apiUrl: string): Context => ({
  backend,
  db: backend.db,
  viewer,
  apiUrl,
  positions: new Map(),
});

/** Returns the signed-in user. Rejects the request if there is none. */
export const requireViewer = ({ viewer }: Context): Readonly<UserRow> =>
  viewer ?? rejectRequest("You need to sign in first");

/**
 * Returns the position that was sent with the query; null if there is none. Each root field of a query can
 * have its own position.
 */
export const findRequestPosition = (
  { positions }: Context,
  { path }: GraphQLResolveInfo,
): Position | null => {
  let root = path;
  while (root.prev) root = root.prev;
  return positions.get(root.key) ?? null;
};
