import { configureStore } from "@reduxjs/toolkit";
import { act, render } from "@testing-library/react-native";
import type { PropsWithChildren, ReactElement } from "react";
import { Provider } from "react-redux";
import { reduxStore } from "../reduxStore";

/** Renders a component for a guest, and returns the Redux store that it uses. */
export const renderWithStore = async (content: ReactElement) => {
  const { network, user } = reduxStore;
  const store = configureStore({ reducer: { network: network.reducer, user: user.reducer } });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  await render(content, { wrapper });
  return store;
};

/** Waits until all pending promises and effects have finished, except for those that wait for a timer. */
export const flushPromises = () => act(() => new Promise((resolve) => setTimeout(resolve)));
