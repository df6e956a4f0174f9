import { readFileSync } from "node:fs";
import type { FastifyInstance, FastifyRequest } from "fastify";
import { type DocumentNode, GraphQLError, Kind, visit } from "graphql";
import mercurius, { type MercuriusContext } from "mercurius";
import { type Context, createContext } from "../backend/context.ts";
import { RequestRejection, rejectRequest } from "../backend/rejections.ts";
import { getApiUrl, getAppHeaders } from "./auth.ts";
import { createSchema } from "./schema.ts";

export const schemaText = readFileSync(new URL("../../../schema.graphql", import.meta.url), "utf8");

/**
 * The maximum number of nested levels in a query. Hundreds of levels would use up the memory. Tools that read
 * the schema need 15.
 */
const maxQueryDepth = 20;

/**
 * The maximum number of fields in a query. The validation of 10,000 fields would take seconds. The app's
 * largest query has about 200.
 */
const maxFields = 2000;

const countFields = (document: DocumentNode): number => {
  let count = 0;
  visit(document, {
    SelectionSet({ selections }) {
      count += selections.length;
    },
  });
  return count;
};

/** Logs an error if it is a bug in the sandbox, not a rejected request. */
const logUnexpectedError = (error: Error) => {
  const cause = error instanceof GraphQLError ? error.originalError : error;
  if (cause && !(cause instanceof RequestRejection) && !("statusCode" in cause)) console.error(cause);
};

/**
 * Serves GraphQL at "/graphql": queries and mutations over HTTP, and subscriptions over the legacy WebSocket
 * protocol.
 */
export const serveGraphql = async (app: FastifyInstance) => {
  // If a query doesn't match the schema, `error.errors` contains all validation errors.
  app.setErrorHandler((error: Error & { statusCode?: number; errors?: Error[] }, _request, reply) => {
    logUnexpectedError(error);
    const errors = (error.errors ?? [error]).map(({ message }) => ({ message }));
    return reply
      .code(error.statusCode ?? (error instanceof RequestRejection ? 400 : 500))
      .send({ data: null, errors });
  });

  await app.register(mercurius, {
    schema: createSchema(schemaText),
    errorHandler: false,
    queryDepth: maxQueryDepth,
    context: (request) => createContext(request.backend, request.viewer, getApiUrl(request)),
    errorFormatter(execution, context) {
      execution.errors.forEach(logUnexpectedError);
      return mercurius.defaultErrorFormatter(execution, context);
    },
    subscription: {
      wsDefaultSubprotocol: "graphql-ws",
      keepAlive: 20_000,
      context: (_socket, request) => createContext(request.backend, null, getApiUrl(request)),
      onConnect: ({ payload }) => ({ authToken: payload?.authToken }),
    },
  });

  // Rejects queries that are valid JSON, such as "{}". The GraphQL library would use the JSON value as if it
  // were a parsed query.
  app.graphql.addHook("preValidation", async (_schema, document) => {
    if (document.kind !== Kind.DOCUMENT) rejectRequest("The query isn't a GraphQL document");
    if (countFields(document) > maxFields) rejectRequest(`The query has more than ${maxFields} fields`);
  });
  app.graphql.addHook<MercuriusContext & Context>(
    "preExecution",
    async (_schema, document, context, variables) => {
      const request = context.reply.request as FastifyRequest;
      for (const operation of document.definitions) {
        if (operation.kind !== Kind.OPERATION_DEFINITION) continue;
        if (operation.operation === "subscription") rejectRequest("Subscriptions have to use the WebSocket");
        context.backend.recordRequest({
          name: operation.name?.value ?? null,
          fields: operation.selectionSet.selections.flatMap((field) =>
            field.kind === Kind.FIELD ? [field.name.value] : [],
          ),
          variables: variables ?? {},
          viewerId: context.viewer?.id ?? null,
          headers: getAppHeaders(request),
        });
      }
    },
  );
};
