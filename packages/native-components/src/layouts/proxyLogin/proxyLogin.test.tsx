import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { of } from "rxjs";
import type { ScreenProps } from "../../routes";
import { renderWithStore } from "../../testing";
import { ProxyLogin } from ".";

const user = { __typename: "User", firstname: "Maya", id: 7, lastname: "Brooks", photo: null };

test("the member's card disappears when the id is cleared", async () => {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(() => of({ data: { user } })),
  });
  const createScreen = (userId: string) => (
    <ApolloProvider client={client}>
      <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
        <ProxyLogin {...({ route: { params: { userId } } } as unknown as ScreenProps<"ProxyLogin">)} />
      </SafeAreaInsetsContext>
    </ApolloProvider>
  );
  await renderWithStore(createScreen("7"));
  expect(await screen.findByText("Maya Brooks")).toBeVisible();
  await screen.rerender(createScreen(""));
  expect(screen.queryByText("Maya Brooks")).toBeNull();
  expect(screen.getByRole("button", { name: "Select User" })).toBeDisabled();
});
