/**
 * Generates the TypeScript types of the API from its schema. With --check, it only checks whether the
 * existing types match the schema.
 */
import { readFileSync, writeFileSync } from "node:fs";
import { minifyIntrospection, outputIntrospectionFile } from "@gql.tada/internal";
import { buildSchema, introspectionFromSchema } from "graphql";

const target = new URL("../packages/native-components/src/graphql/schema.generated.d.ts", import.meta.url);
const schema = buildSchema(readFileSync(new URL("../schema.graphql", import.meta.url), "utf8"));
const introspection = minifyIntrospection(introspectionFromSchema(schema));
const types = outputIntrospectionFile(introspection, { fileType: ".d.ts", shouldPreprocess: true });

if (!process.argv.includes("--check")) writeFileSync(target, types);
else if (readFileSync(target, "utf8") !== types) {
  console.error("The generated types don't match schema.graphql. Run `npm run schema`.");
  process.exit(1);
}
