/*
 * Renders the tips section against a canned server response, to tell a month without tips from a
 * failed request.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { screen } from "@testing-library/react-native";
import { of } from "rxjs";
import { renderWithStore } from "../../testing";
import { Tips } from "./Tips";

// A null total alone means zero, but the same null with an error must not be shown as "$0.00".
test.each([
  ["$12.50", { amountTotal: 12.5 }, {}],
  ["$0.00", { amountTotal: null }, {}],
  ["Try Again", { amountTotal: null }, { errors: [{ message: "Out of order" }] }],
])("the dashboard shows %p if the server responds with %j %j", async (text, tipsFeed, errorResponse) => {
  const link = new ApolloLink(() => of({ data: { tipsFeed }, ...errorResponse }));
  // The "all" policy keeps the data next to the errors, so the last case reaches the component
  // with both.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { errorPolicy: "all" } },
    link,
  });
  await renderWithStore(
    <ApolloProvider client={client}>
      <Tips navigation={{ dispatch: () => {}, getState: () => undefined }} />
    </ApolloProvider>,
  );
  expect(await screen.findByText(text)).toBeTruthy();
  // Matches any text that starts with a dollar sign, so the failed case proves that no amount is
  // shown.
  expect(screen.queryAllByText(/^\$/)).toHaveLength(text.startsWith("$") ? 1 : 0);
});
