/*
 * Checks that Explore screens sharing one store don't show each other's map. The real loader and
 * reducer run, while a mock replaces the lazily loaded map and records its renders.
 */
import { configureStore } from "@reduxjs/toolkit";
import { act, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../../reduxStore";
import { flushPromises } from "../../../testing";
import { ExploreMap } from ".";

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockOnRender = jest.fn();

jest.mock("./ExploreMapDataLayer", () => {
  const { Text } = jest.requireActual("react-native");
  const ExploreMapDataLayer = () => {
    mockOnRender();
    return <Text>Map</Text>;
  };
  return { ExploreMapDataLayer };
});

test("a new Explore screen never shows the map of the screen that it replaces, but can open its own", async () => {
  const { actions, reducer } = reduxStore.explore;
  const store = configureStore({ reducer: { explore: reducer } });
  const openMap = async () => {
    await act(() => store.dispatch(actions.openMap()));
    await flushPromises();
    expect(screen.getByText("Map")).toBeVisible();
  };
  // A different key makes React unmount the old screen and mount a new one while `showMap` is
  // still true.
  const renderScreen = (key: string) => (
    <Provider store={store}>
      <ExploreMap key={key} />
    </Provider>
  );
  const { rerender } = await render(renderScreen("old"));
  await openMap();
  mockOnRender.mockClear();
  await rerender(renderScreen("new"));
  await flushPromises();
  // Counting renders also catches a map that appears briefly, which a look at the final screen
  // would miss.
  expect(mockOnRender).not.toHaveBeenCalled();
  await openMap();
});
