import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { use } from "react";
import { Text } from "react-native";
import { Provider } from "react-redux";
import { Subject } from "rxjs";
import {
  PaymentMethodSelectionContext,
  PaymentMethodSelectionProvider,
} from "../../context/paymentMethodSelection";
import { reduxStore } from "../../reduxStore";
import { getExpiryText, getIsExpired } from "../creditCardItem/CreditCardItem.utils";
import { PaymentMethodSelection } from ".";
import { userQuery } from "./PaymentMethodSelection.operations";
import { getCards, getSelectedCardId } from "./PaymentMethodSelection.utils";

const method = { cardBrand: "visa", cardExpirationMonth: 9, cardExpirationYear: 2031, cardLast4: "4242" };
const first = { ...method, id: "first", isDefault: false, type: "card" };
const preferred = { ...first, id: "preferred", isDefault: true };
const bank = { ...preferred, id: "bank", type: "us_bank_account" };

test.each([
  ["the default card", [first, preferred], null, "preferred"],
  ["the first one when none is the default", [first], null, "first"],
  ["the pressed one", [first, preferred], "first", "first"],
  ["the default one when the pressed one is gone", [first, preferred], "gone", "preferred"],
  ["nothing that the list doesn't show", [bank], "bank", null],
])("pays with %s", (_, methods, pressedCardId, id) => {
  expect(getSelectedCardId({ cards: getCards(methods), pressedCardId })).toBe(id);
});

test("a card is good until its month is over", () => {
  expect(getExpiryText(method)).toBe("Exp 09/31");
  expect(getIsExpired(method, new Date(2031, 8, 30, 23, 59))).toBe(false);
  expect(getIsExpired(method, new Date(2031, 9, 1))).toBe(true);
});

const PayButton = () => (
  <Text>{`Pays with ${use(PaymentMethodSelectionContext).selectedPaymentMethod}`}</Text>
);

test("the newest default card pays, until the member presses another one", async () => {
  const answers = new Subject<ApolloLink.Result>();
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { watchQuery: { fetchPolicy: "cache-and-network" } },
    link: new ApolloLink(() => answers),
  });
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 1 }));
  const getAnswer = (defaultId: string) => ({
    user: {
      __typename: "User" as const,
      id: 1,
      paymentMethods: ["first", "second"].map((id) => ({
        ...method,
        __typename: "PaymentMethod" as const,
        cardLast4: id,
        id,
        isDefault: id === defaultId,
        type: "card",
      })),
    },
  });
  client.writeQuery({ data: getAnswer("first"), query: userQuery, variables: { input: { id: 1 } } });
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <PaymentMethodSelectionProvider>
          <PaymentMethodSelection />
          <PayButton />
        </PaymentMethodSelectionProvider>
      </ApolloProvider>
    </Provider>,
  );
  expect(screen.getByText("Pays with first")).toBeTruthy();
  await act(async () => answers.next({ data: getAnswer("second") }));
  expect(screen.getByText("Pays with second")).toBeTruthy();
  await fireEvent.press(screen.getByText("Card ending in first"));
  expect(screen.getByText("Pays with first")).toBeTruthy();
});
