/*
 * Tests the card selection together with the pay button, by the card ids that reach the server or
 * `submitPayment`. `openPayment` renders a screen against a fake Apollo link, which leaves each
 * request for the stored cards open until a test calls `respond` or `fail`. The tests can thus let
 * the cards arrive before, during or after the member's input. The link and the screens write to
 * one `sent` list, so it also shows that a card is stored before it is charged.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { phone } from "@quorvale/device/src/simulator/phone";
import {
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
} from "@react-navigation/native";
import { configureStore } from "@reduxjs/toolkit";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { Provider } from "react-redux";
import { of, Subject } from "rxjs";
import { PaymentMethodSelectionProvider } from "../../context/paymentMethodSelection";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { getExpiryText, isCardExpired } from "../creditCardItem/CreditCardItem.utils";
import { PaymentMethodSubmit } from "../paymentMethodSubmit";
import { PaymentMethodSelection } from ".";
import { CreditCardInput } from "./CreditCardInput";
import { getCards, getInitialSelection } from "./PaymentMethodSelection.utils";

const method = { cardBrand: "visa", cardExpirationMonth: 9, cardExpirationYear: 2031, cardLast4: "4242" };
const first = { ...method, id: "first", isDefault: false, type: "card" };
const preferred = { ...first, id: "preferred", isDefault: true };
/**
 * Is marked as the default, so only its type can keep it from being selected.
 */
const bank = { ...preferred, id: "bank", type: "us_bank_account" };

test.each([
  ["the default card", [first, preferred], "preferred"],
  ["the first card if none is the default", [first], "first"],
  ["a new card if no card is stored", [bank], null],
])("%s is selected initially", (_, methods, id) => {
  expect(getInitialSelection(getCards(methods))).toEqual({
    selectedPaymentMethod: id,
    shouldUseNewPaymentMethod: id === null,
  });
});

test("a card is valid until the end of its expiry month", () => {
  expect(getExpiryText(method)).toBe("Exp 09/31");
  expect(isCardExpired(method, new Date(2031, 8, 30, 23, 59))).toBe(false);
  expect(isCardExpired(method, new Date(2031, 9, 1))).toBe(true);
});

/**
 * `cardLast4` repeats the id, so that a test can find a card by its text, such as "Card ending in
 * second". The constant type name and id make every response update the same user in the cache.
 */
const getUser = (defaultId: string) => ({
  __typename: "User",
  id: 1,
  paymentMethods: ["first", "second"].map((id) => ({
    ...method,
    __typename: "PaymentMethod",
    cardLast4: id,
    id,
    isDefault: id === defaultId,
    type: "card",
  })),
});

/**
 * Opens a payment screen. `pay` returns the ids of the cards that were sent, and `respond` answers the latest
 * request for the stored cards.
 */
const openPayment = async () => {
  // Has one entry for each request for the stored cards, so a retry waits for a response of its
  // own.
  const responses: Subject<ApolloLink.Result>[] = [];
  const sent: string[] = [];
  const link = new ApolloLink(({ operationName, variables }) => {
    if (operationName === "PaymentMethodSelection_userQuery") {
      const response = new Subject<ApolloLink.Result>();
      responses.push(response);
      return response;
    }
    if (operationName === "PaymentMethodSubmit_addPaymentMethod") {
      // The suffix marks an id that came with the mutation. An id without it came from
      // `submitPayment`.
      sent.push(`${variables.input.paymentMethodId} as default`);
      // Names the first card as the default whichever card was sent. A selection that followed the
      // cache would therefore move away from the second card.
      return of({ data: { addPaymentMethod: getUser("first") } });
    }
    // The user already has a billing account, so the payments in these tests skip the step that
    // creates one.
    return of({ data: { user: { __typename: "User", hasBillingAccount: true, id: 1 } } });
  });
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: {
      mutate: { errorPolicy: "all" },
      watchQuery: { errorPolicy: "all", nextFetchPolicy: "cache-first" },
    },
    link,
  });
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  // The user id has to match the one in `getUser` and `writeCards`, because all of them refer to
  // the same cached user.
  store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 1 }));
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </Provider>
  );
  // The route context gives each screen its own route, although the screens are mounted side by
  // side. The key keeps the plan screen mounted when the tip screen is added or removed.
  const createScreen = (name: string) => (
    <NavigationRouteContext key={name} value={{ key: name, name }}>
      <PaymentMethodSelection useAsDefaultPayment={name === "plan"} />
      <PaymentMethodSubmit
        buttonText={`Pay ${name}`}
        submitPayment={async (id) => {
          sent.push(id);
          return {};
        }}
      />
    </NavigationRouteContext>
  );
  // The provider keeps its place across `rerender`, so its state outlives a change of screens.
  const createScreens = (...names: string[]) => (
    <PaymentMethodSelectionProvider>{names.map(createScreen)}</PaymentMethodSelectionProvider>
  );
  await render(createScreens("plan"), { wrapper });
  return {
    respond: (defaultId: string) =>
      act(async () => {
        responses.at(-1)?.next({ data: { user: getUser(defaultId) } });
        responses.at(-1)?.complete();
      }),
    createScreens,
    fail: () => act(async () => responses.at(-1)?.error(new Error("No connection"))),
    pay: async (name = "plan") => {
      // Empties the array in place, because the link and the screens hold the same one. This also
      // empties the result of an earlier `pay`, so compare each result before the next press.
      sent.length = 0;
      await fireEvent.press(screen.getByText(`Pay ${name}`));
      return sent;
    },
    writeCards: (defaultId: string) =>
      act(async () => {
        // Changes the cached user directly, as an update from another part of the app would.
        const id = client.cache.identify({ __typename: "User", id: 1 });
        const paymentMethods = () => getUser(defaultId).paymentMethods;
        client.cache.modify({ fields: { paymentMethods }, id });
      }),
  };
};

test("nothing can be paid until the stored cards have loaded, and later updates don't change the selection", async () => {
  const { respond, pay, writeCards } = await openPayment();
  expect(await pay()).toEqual([]);
  await respond("second");
  // The plan screen makes the card the default before it pays, which gives two entries for one
  // press.
  expect(await pay()).toEqual(["second as default", "second"]);
  await writeCards("first");
  expect(await pay()).toEqual(["second as default", "second"]);
});

test("a new card stays selected if the stored cards only load while the member enters it", async () => {
  const { respond, fail, pay } = await openPayment();
  await fail();
  expect(await pay()).toEqual([]);
  await fireEvent.changeText(await screen.findByLabelText("Card number"), "5555555555554444");
  await fireEvent.press(screen.getByText(/Try again/));
  await fireEvent.changeText(screen.getByLabelText("Expiry date"), "1299");
  // Arrives after the number and the expiry date, but before the CVC. If the stored cards took
  // over the selection here, the half-entered card would be lost.
  await respond("first");
  await fireEvent.changeText(screen.getByLabelText("CVC"), "123");
  expect(await pay()).toEqual(["pm_card_mastercard as default", "pm_card_mastercard"]);
  // The cards that arrived in the meantime are still available, and switching to them selects the
  // default one.
  await fireEvent.press(screen.getByText("Use existing payment method"));
  expect(await pay()).toEqual(["first as default", "first"]);
});

test("a payment on a second screen changes neither the first screen's card nor that it becomes the default", async () => {
  const { respond, createScreens, pay } = await openPayment();
  await respond("first");
  // Moves the selection away from the default, so that a reset of the plan screen would show as a
  // payment with the first card.
  await fireEvent.press(screen.getByText("Card ending in second"));
  await screen.rerender(createScreens("plan", "tip"));
  await respond("first");
  // Only the plan screen sets `useAsDefaultPayment`, so the tip is paid without a request that
  // stores the card.
  expect(await pay("tip")).toEqual(["first"]);
  await screen.rerender(createScreens("plan"));
  expect(await pay()).toEqual(["second as default", "second"]);
});

// Also applies to the tests above, because Jest collects the hooks before it runs the first test.
beforeEach(phone.reset);

test("a card field on a covered page only mounts once that page is on top, and then stays mounted", async () => {
  const page = { isOnTop: false, onChange: () => {} };
  // Keeps the latest listener for whatever event it was added, and reads `page.isOnTop` at the
  // time of the call. The loop below can therefore change the focus without a real navigator.
  const navigation = {
    addListener: (_: string, onChange: () => void) => {
      page.onChange = onChange;
      return () => {};
    },
    isFocused: () => page.isOnTop,
  };
  await renderWithStore(
    <NavigationContext value={navigation as unknown as NavigationProp<ParamListBase>}>
      <CreditCardInput changeSelection={() => {}} />
    </NavigationContext>,
  );
  expect(screen.queryByLabelText("Card number")).toBeNull();
  // The first round brings the page to the top, which mounts the field. The second covers it
  // again, and the field has to remain.
  for (const isOnTop of [true, false]) {
    page.isOnTop = isOnTop;
    await act(() => page.onChange());
    expect(await screen.findByLabelText("Card number")).toBeTruthy();
  }
});
