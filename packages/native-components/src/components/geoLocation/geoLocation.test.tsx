import { pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { act } from "@testing-library/react-native";
import { AppState } from "react-native";
import { reduxStore } from "../../reduxStore";
import { flushPromises, renderWithStore } from "../../testing";
import { GeoLocation } from ".";

test("tracks the phone's position once that is allowed, and stores it again after a sign-out", async () => {
  phone.state.permissions = { location: "ask" };
  const store = await renderWithStore(<GeoLocation />);
  await flushPromises();
  expect(store.getState().user.latitude).toBeNull();

  pressDialogButton("Allow");
  await flushPromises();
  expect(store.getState().user).toMatchObject(phone.state.position);

  const newPosition = { latitude: 40.7, longitude: -74 };
  await act(() => phone.change({ position: newPosition }));
  expect(store.getState().user).toMatchObject(newPosition);

  await act(() => store.dispatch(reduxStore.logout.actions.logout()));
  await flushPromises();
  expect(store.getState().user).toMatchObject(newPosition);
});

test("reads the position at each return to the app, as an iPhone may have stopped reporting it", async () => {
  const addEventListener = jest.spyOn(AppState, "addEventListener");
  const store = await renderWithStore(<GeoLocation />);
  await flushPromises();
  const newPosition = { latitude: 41, longitude: -75 };
  phone.state.position = newPosition;
  for (const state of ["background", "active"] as const) {
    for (const [, onChange] of addEventListener.mock.calls) onChange(state);
  }
  await flushPromises();
  expect(store.getState().user).toMatchObject(newPosition);
});
