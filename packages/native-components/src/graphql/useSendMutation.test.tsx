import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { AppClient, graphql, useSendMutation } from ".";
import { getMutationOutcome } from "./useSendMutation";

const rejection = new Error("GraphQL error: This class is full");
const record = { id: 1 };

test.each([
  ["the record when all went well", { data: { bookClass: record } }, false, { record }],
  ["the record whatever else failed", { data: { bookClass: record }, error: rejection }, false, { record }],
  [
    "the error when only a clean answer will do",
    { data: { bookClass: record }, error: rejection },
    true,
    { error: rejection },
  ],
  [
    "the error without a record",
    { data: { bookClass: null }, error: rejection },
    false,
    { error: rejection },
  ],
  [
    "the error of a request without an answer",
    { data: undefined, error: rejection },
    false,
    { error: rejection },
  ],
  [
    "an error for an empty answer",
    { data: { bookClass: null } },
    false,
    { error: new Error("Something went wrong") },
  ],
  [
    "an error for a plain no",
    { data: { bookClass: false } },
    false,
    { error: new Error("Something went wrong") },
  ],
])("gives %s", (_, result, requiresCompleteData, outcome) => {
  expect(
    getMutationOutcome<{ bookClass: typeof record | boolean | null }>(result, requiresCompleteData),
  ).toEqual(outcome);
});

test("hands back the server's refusal in the words that screens know", async () => {
  globalThis.fetch = async () =>
    Response.json({ data: { updateUserName: null }, errors: [{ message: "firstname is required" }] });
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
  const outcome = await act(() => rename({ input: { firstname: "", lastname: "May" } }));
  expect(outcome.record).toBeUndefined();
  expect(outcome.error?.message).toBe("GraphQL error: firstname is required");
});
