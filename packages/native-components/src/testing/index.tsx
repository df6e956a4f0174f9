import { configureStore } from "@reduxjs/toolkit";
import { act, render } from "@testing-library/react-native";
import type { PropsWithChildren, ReactElement } from "react";
import { Provider } from "react-redux";
import { reduxStore } from "../reduxStore";

/** Draws widgets of a test for a guest, and gives the store behind them. */
export const renderWithStore = async (content: ReactElement) => {
  const { network, user } = reduxStore;
  const store = configureStore({ reducer: { network: network.reducer, user: user.reducer } });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  await render(content, { wrapper });
  return store;
};

/** Lets everything run that waits for nothing but its turn. */
export const flushPromises = () => act(() => new Promise((resolve) => setTimeout(resolve)));
