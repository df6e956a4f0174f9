/**
 * Checks every GraphQL document in the code against the API's schema, including its fields, arguments and
 * variables.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import {
  buildSchema,
  type DocumentNode,
  Kind,
  NoUnusedFragmentsRule,
  specifiedRules,
  validate,
} from "graphql/index";

const root = join(__dirname, "../../..");

const mockDocuments: DocumentNode[] = [];
/** The files that create the GraphQL documents. Each line comes from a stack trace. */
let mockOrigins = "";

jest.mock("gql.tada", () => {
  const { initGraphQLTada } = jest.requireActual("gql.tada");
  return {
    initGraphQLTada: () => {
      const graphql = initGraphQLTada();
      return (...args: unknown[]) => {
        const document = graphql(...args);
        mockDocuments.push(document);
        mockOrigins += new Error().stack?.split("\n")[2];
        return document;
      };
    },
  };
});

const listFiles = (folder: string): string[] =>
  readdirSync(join(root, folder), { recursive: true, encoding: "utf8" })
    .filter((path) => /\.tsx?$/.test(path) && !/\.test\.|\.d\.ts$/.test(path))
    .map((path) => join(root, folder, path));

const sources = ["app/src", "packages/native-components/src"]
  .flatMap(listFiles)
  .map((file) => ({ file, text: readFileSync(file, "utf8") }));
const files = sources.filter(({ text }) => /\bgraphql\(/.test(text)).map(({ file }) => file);

const getDocumentName = ({ definitions }: DocumentNode): string =>
  definitions
    .map((definition) => ("name" in definition && definition.name?.value) || "an anonymous operation")
    .join();

beforeAll(() => {
  for (const file of files) require(file);
});

test("all operations and fragments are valid in the schema", () => {
  const schema = buildSchema(readFileSync(join(root, "schema.graphql"), "utf8"));
  const fragmentRules = specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule);
  const errors = mockDocuments.flatMap((document) => {
    const isFragment = document.definitions.every(({ kind }) => kind === Kind.FRAGMENT_DEFINITION);
    return validate(schema, document, isFragment ? fragmentRules : specifiedRules).map(
      ({ message }) => `${getDocumentName(document)}: ${message}`,
    );
  });
  expect(files.filter((file) => !mockOrigins.includes(`${file}:`))).toEqual([]);
  expect(errors).toEqual([]);
});

test("all operations that are refetched by name exist", () => {
  const operations = new Set(
    mockDocuments.flatMap(({ definitions }) =>
      definitions.map((definition) => "name" in definition && definition.name?.value),
    ),
  );
  // Find the names of operations in the code, such as "UpdateUser_accessFlags". No other strings have this
  // form.
  const names = sources.flatMap(({ text }) =>
    [...text.matchAll(/"([A-Z][a-z]\w*_\w+)"/g)].map(([, name]) => name ?? ""),
  );
  expect(names).toContain("VenueProfile_Gym");
  expect(names.filter((name) => !operations.has(name))).toEqual([]);
});
