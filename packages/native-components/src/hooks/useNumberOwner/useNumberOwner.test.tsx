import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { of } from "rxjs";
import { graphql } from "../../graphql";
import { useNumberOwner } from ".";

const query = graphql(`
  query owner($input: UserByPhoneNumberInput!) { userByPhoneNumber(input: $input) { id } }
`);

test("a number that couldn't be looked up isn't nobody's, and is looked up again", async () => {
  jest.useFakeTimers();
  const data = { userByPhoneNumber: null };
  const answers: ApolloLink.Result[] = [{ data, errors: [{ message: "Not now" }] }, { data }];
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { errorPolicy: "all" } },
    link: new ApolloLink(() => of(answers.shift() ?? { data })),
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const { result } = await renderHook(() => useNumberOwner(query, "+12025550101"), { wrapper });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(result.current).toBeNull();
});
