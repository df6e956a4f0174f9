/*
 * Renders rows that each look up one phone number, with a mocked link that answers at once. Fake
 * timers then show when failed lookups run again and when the retries stop.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { of } from "rxjs";
import { graphql } from "../../graphql";
import { useUserByPhoneNumber } from ".";

const query = graphql(`
  query owner($input: UserByPhoneNumberInput!) { userByPhoneNumber(input: $input) { id } }
`);

const Row = ({ number }: { number: string }) => {
  const owner = useUserByPhoneNumber(query, number);
  // Keeps undefined (no answer yet) apart from null (no such member).
  return <Text>{owner === undefined ? "Looking up" : `Owner: ${owner}`}</Text>;
};

const openList = async (numbers: readonly string[], getResponse: () => ApolloLink.Result) => {
  // With the policy "all", a response's data arrives together with its errors. The hook then has
  // to decide whether that data can be believed.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { errorPolicy: "all" } },
    link: new ApolloLink(() => of(getResponse())),
  });
  const rows = numbers.map((number) => <Row key={number} number={number} />);
  return render(<ApolloProvider client={client}>{rows}</ApolloProvider>);
};

const data = { userByPhoneNumber: null };
/**
 * The owner is null here too, but the error means that this doesn't prove the number is unused.
 */
const rejection = { data, errors: [{ message: "Not now" }] };

beforeEach(() => void jest.useFakeTimers());

test("a failed lookup returns undefined instead of null, and is retried", async () => {
  const responses: ApolloLink.Result[] = [rejection];
  await openList(["+12025550101"], () => responses.shift() ?? { data });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText("Looking up")).toBeVisible();
  // This reaches 21 seconds, past the first retry at 15.
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(screen.getByText("Owner: null")).toBeVisible();
});

test("failed lookups are retried together and less and less often, until the list closes", async () => {
  const start = Date.now();
  const seconds: number[] = [];
  const { unmount } = await openList(["+12025550101", "+12025550102"], () => {
    seconds.push(Math.round((Date.now() - start) / 1000));
    return rejection;
  });
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  await unmount();
  await jest.advanceTimersByTimeAsync(600_000);
  // The delays double from 15 to 30 to 60 seconds, and both rows send a request each time. The
  // next retry would come at 225 seconds, but unmounting clears the timer.
  expect(seconds).toEqual([0, 0, 15, 15, 45, 45, 105, 105]);
});
