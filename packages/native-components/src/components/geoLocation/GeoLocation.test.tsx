import { pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { configureStore } from "@reduxjs/toolkit";
import { act, render } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { GeoLocation } from ".";

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

test("follows the phone once it may, and tells its place again after a sign-out", async () => {
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  phone.answers.permissions = { location: "ask" };
  await render(
    <Provider store={store}>
      <GeoLocation />
    </Provider>,
  );
  await settle();
  expect(store.getState().user.latitude).toBeNull();

  pressDialogButton("Allow");
  await settle();
  expect(store.getState().user).toMatchObject(phone.answers.position);

  const elsewhere = { latitude: 40.7, longitude: -74 };
  await act(() => phone.change({ position: elsewhere }));
  expect(store.getState().user).toMatchObject(elsewhere);

  await act(() => store.dispatch(reduxStore.logout.actions.logout()));
  await settle();
  expect(store.getState().user).toMatchObject(elsewhere);
});
