import {
  buildSchema,
  type GraphQLField,
  type GraphQLFieldResolver,
  getNamedType,
  isListType,
  isObjectType,
} from "graphql";
import { areas } from "../areas/index.ts";
import type { Backend } from "../backend/backend.ts";
import type { Context, Position } from "../backend/context.ts";
import { rejectRequest } from "../backend/rejections.ts";
import type { Table } from "../backend/table.ts";
import { findViewer } from "./auth.ts";

type Resolve = GraphQLFieldResolver<unknown, Context>;
/** The context of a WebSocket connection. `authToken` is only sent once, when the connection opens. */
type ConnectionContext = Context & { authToken?: unknown };
type Source = Record<string, unknown>;
type AnyTable = Table<{ id: number | string }, never>;

const rootTypes = ["Query", "Mutation"];

/** Returns the resolver that an area defines for the field; undefined if there is none. */
const findResolver = (type: string, field: string): Resolve | undefined => {
  const found = Object.values(areas).flatMap(({ resolvers }) => {
    const fields = (resolvers as Record<string, Record<string, Resolve>>)[type];
    return fields && Object.hasOwn(fields, field) ? [fields[field] as Resolve] : [];
  });
  if (found.length > 1)
    throw new TypeError(`More than one area has a resolver for ${type}.${field}. Remove all but one.`);
  return found[0];
};

const getTables = ({ db }: Backend) => db as unknown as Record<string, AnyTable>;

/**
 * Returns the name of the property with the ids for a field: `userId` for `user`, `activityIds` for
 * `activities`.
 */
const getIdFieldName = ({ name, type }: GraphQLField<unknown, unknown>): string =>
  isListType(type) ? `${name.replace(/ies$/, "y").replace(/s$/, "")}Ids` : `${name}Id`;

/**
 * Returns the default resolver of a field, which reads the record's property with the same name. If there is
 * none, it looks up records by id. For example, `user` returns the user whose id is in `userId`.
 */
const generateRecordResolver = (type: string, field: GraphQLField<unknown, unknown>): Resolve => {
  const { name } = field;
  const idFieldName = getIdFieldName(field);
  const target = getNamedType(field.type).name;
  let tableName: string | undefined;
  return (source, _args, { backend }) => {
    const record = source as Source;
    if (name in record) return record[name];
    if (!(idFieldName in record)) rejectRequest(`${type}.${name} is not built yet`);
    tableName ??= Object.entries(getTables(backend)).find(([, { types }]) => types.includes(target))?.[0];
    const table = getTables(backend)[tableName ?? ""];
    if (!table)
      throw new TypeError(
        `No table has the records for ${type}.${name}. Add a table for ${target}, or write a resolver.`,
      );
    const value = record[idFieldName];
    return Array.isArray(value) ? value.flatMap((id) => table.get(id) ?? []) : table.get(value as number);
  };
};

/** Returns the position that was sent with a root field, either in `input` or as separate arguments. */
const findInputPosition = (args: Record<string, unknown>): Position | null => {
  const { lat, long } = { ...args, ...(args.input as object | undefined) } as {
    lat?: unknown;
    long?: unknown;
  };
  return typeof lat === "number" && typeof long === "number" ? { latitude: lat, longitude: long } : null;
};

const generateRootResolver =
  (name: string, resolve: Resolve | undefined): Resolve =>
  (source, args, context, info) => {
    const rejection = context.backend.takeRejection(name);
    if (rejection !== undefined) rejectRequest(rejection);
    if (!resolve) rejectRequest(`${name} is not built yet`);
    const position = findInputPosition(args);
    if (position) context.positions.set(info.path.key, position);
    return resolve(source, args, context, info);
  };

const findSubscriptionFilter = (name: string) =>
  Object.values(areas)
    .map(
      ({ subscriptionFilters }) =>
        (subscriptionFilters as Record<string, (...values: unknown[]) => boolean> | undefined)?.[name],
    )
    .find((filter) => filter !== undefined);

/**
 * Returns a function that subscribes a client to one kind of event. The event's filter decides which of these
 * events the client gets.
 */
const generateSubscribe =
  (name: string): Resolve =>
  (_source, args, context: ConnectionContext, info) => {
    const { backend, authToken } = context;
    context.viewer = findViewer(backend, authToken);
    backend.recordRequest({
      name: info.operation.name?.value ?? null,
      fields: [name],
      variables: info.variableValues,
      viewerId: context.viewer?.id ?? null,
      headers: {},
    });
    const rejection = backend.takeRejection(name);
    if (rejection !== undefined) rejectRequest(rejection);
    const shouldReceive = findSubscriptionFilter(name) ?? rejectRequest(`${name} is not built yet`);
    return backend.subscribe(name, (payload) => shouldReceive(payload, args, context));
  };

/** Creates the schema, with a resolver for every field. */
export const createSchema = (text: string) => {
  const schema = buildSchema(text);
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith("__")) continue;
    for (const field of Object.values(type.getFields())) {
      const resolve = findResolver(type.name, field.name);
      if (type.name === "Subscription") {
        field.subscribe = generateSubscribe(field.name);
        field.resolve = (payload) => payload;
      } else if (rootTypes.includes(type.name)) {
        field.resolve = generateRootResolver(field.name, resolve);
      } else {
        field.resolve = resolve ?? generateRecordResolver(type.name, field);
      }
    }
  }
  return schema;
};

/**
 * Lists the fields that aren't implemented yet. A type can only be checked if the backend has a record of
 * this type.
 */
export const listUnimplementedFields = (text: string, backend: Backend): string[] => {
  const tables = Object.values(getTables(backend));
  return Object.values(buildSchema(text).getTypeMap()).flatMap((type) => {
    if (!isObjectType(type) || type.name.startsWith("__")) return [];
    const isRoot = rootTypes.includes(type.name);
    const record = tables.find(({ types }) => types.includes(type.name))?.all()[0];
    return Object.values(type.getFields())
      .filter((field) => {
        if (type.name === "Subscription") return !findSubscriptionFilter(field.name);
        if (findResolver(type.name, field.name)) return false;
        return isRoot || (record !== undefined && !(field.name in record || getIdFieldName(field) in record));
      })
      .map((field) => `${type.name}.${field.name}`);
  });
};
