import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { AppClient, graphql, isRejected, useSendMutation } from ".";
import { getMutationOutcome } from "./useSendMutation";

const rejection = new Error("GraphQL error: This class is full");
const record = { id: 1 };

test.each([
  ["the record of a successful mutation", { data: { bookClass: record } }, false, { record }],
  [
    "the record if only other parts failed",
    { data: { bookClass: record }, error: rejection },
    false,
    { record },
  ],
  [
    "the error beside a record if complete data is required",
    { data: { bookClass: record }, error: rejection },
    true,
    { error: rejection },
  ],
  [
    "the error if the record is null",
    { data: { bookClass: null }, error: rejection },
    false,
    { error: rejection },
  ],
  ["the error if there is no data", { data: undefined, error: rejection }, false, { error: rejection }],
  [
    "an error if the record is null and the server gives no reason",
    { data: { bookClass: null } },
    false,
    { error: new Error("Something went wrong") },
  ],
  [
    "an error if the result is false",
    { data: { bookClass: false } },
    false,
    { error: new Error("Something went wrong") },
  ],
])("returns %s", (_, result, requiresCompleteData, outcome) => {
  expect(
    getMutationOutcome<{ bookClass: typeof record | boolean | null }>(result, requiresCompleteData),
  ).toEqual(outcome);
});

const sendRename = async () => {
  const client = new AppClient({
    authToken: null,
    baseUrl: "http://sandbox.test",
    clientAwareness: { name: "test", version: "1" },
    headers: {},
  });
  const renameMutation = graphql(`
    mutation Test_rename($input: UpdateUserNameInput!) {
      updateUserName(input: $input) { id }
    }
  `);
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = await renderHook(() => useSendMutation(renameMutation), { wrapper });
  const [rename] = result.current;
  return act(() => rename({ input: { firstname: "", lastname: "May" } }));
};

test("returns the server's error with the prefix that screens expect", async () => {
  globalThis.fetch = async () =>
    Response.json({ data: { updateUserName: null }, errors: [{ message: "firstname is required" }] });
  const outcome = await sendRename();
  expect(outcome.record).toBeUndefined();
  expect(outcome.error?.message).toBe("GraphQL error: firstname is required");
});

test.each([
  [400, true],
  [408, false],
  [413, true],
  [502, false],
])("a response with the HTTP status %s counts as a rejection: %s", async (status, isRejection) => {
  globalThis.fetch = async () => new Response("No", { status });
  const { error } = await sendRename();
  expect(error && isRejected(error)).toBe(isRejection);
});
