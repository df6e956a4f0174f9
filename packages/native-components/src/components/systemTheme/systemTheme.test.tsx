import { configureStore } from "@reduxjs/toolkit";
import { act, render } from "@testing-library/react-native";
import { useColorScheme } from "react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { SystemTheme } from ".";

test("the device's theme is known at the start and again after a sign-out", async () => {
  jest.mocked(useColorScheme).mockReturnValue("dark");
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  await render(
    <Provider store={store}>
      <SystemTheme />
    </Provider>,
  );
  expect(store.getState().user.systemTheme).toBe("DARK");
  await act(() => store.dispatch(reduxStore.logout.actions.logout()));
  expect(store.getState().user.systemTheme).toBe("DARK");
});
