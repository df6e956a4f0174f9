import type { GraphQLResolveInfo } from "graphql";
import type { UserRow } from "../areas/accounts/records.ts";
import type { Backend, Tables } from "./backend.ts";
import { rejectRequest } from "./rejections.ts";

export type Position = { latitude: number; longitude: number };

/** What every resolver gets as its third argument. */
export type Context = {
  backend: Backend;
  db: Tables;
  /** The owner of the request's token; null when signed out */
  viewer: Readonly<UserRow> | null;
  /** The address at which the caller reaches this backend: what the sandbox serves besides GraphQL lies below it */
  apiUrl: string;
  /** By the name under which a root field was asked for: the position that was sent with it */
  positions: Map<string | number, Position>;
};

export const createContext = (backend: Backend, viewer: Context["viewer"], apiUrl: string): Context => ({
  backend,
  db: backend.db,
  viewer,
  apiUrl,
  positions: new Map(),
});

/** The signed-in user; a signed-out caller is refused. */
export const requireViewer = ({ viewer }: Context): Readonly<UserRow> =>
  viewer ?? rejectRequest("You need to sign in first");

/** The position sent with the root field that this field lies below; null when none was sent. */
export const findRequestPosition = (
  { positions }: Context,
  { path }: GraphQLResolveInfo,
): Position | null => {
  let root = path;
  while (root.prev) root = root.prev;
  return positions.get(root.key) ?? null;
};
