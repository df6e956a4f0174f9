/*
 * Exercises the `storage` listener of `syncSignOutAcrossTabs` on the app's store, with stubbed
 * browser globals. The tests sign in as user 1, pass the captured listener a record that changes
 * from user 1 to a guest, and then check the dialogs, the store or the reload. The dialogs array
 * and the store are shared, so the first is emptied and the second signed out before each test.
 */
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { store } from ".";
import { syncSignOutAcrossTabs } from "./signOutSync";

const { changeTheme, setAuthToken } = reduxStore.user.actions;

beforeEach(() => {
  openDialogs.length = 0;
  store.dispatch(reduxStore.logout.actions.logout());
});

/**
 * The record is encoded twice, because its `user` entry is itself a JSON string: `{ authToken:
 * null }` becomes an object whose `user` is the text `{"authToken":null}`.
 */
const toRecord = (user: object) => JSON.stringify({ user: JSON.stringify(user) });

/**
 * Simulates a sign-out in another tab. `record` is what the storage contains when this tab receives the
 * event.
 */
const signOutInOtherTab = (guest: object, record = toRecord(guest)) => {
  const addListener = jest.fn();
  Object.assign(globalThis, { addEventListener: addListener });
  syncSignOutAcrossTabs();
  // Index 1 of the recorded call is the listener, after the event's name. Without a registration
  // nothing would run here, and the tests would miss their dialog or reload.
  addListener.mock.lastCall?.[1]({
    key: "persist:root",
    newValue: toRecord(guest),
    oldValue: toRecord({ authToken: true, authorizedUserId: 1 }),
    storageArea: { getItem: () => record },
  });
};

test.each([
  ["by the server, the user gets their theme back", { theme: "DARK" }, "DARK"],
  ["by the user, the theme is reset", null, "SYSTEM"],
])("after a sign-out in another tab %s", (_, keptChoices, theme) => {
  store.dispatch(setAuthToken({ token: "old", userId: 1 }));
  store.dispatch(changeTheme("DARK"));
  signOutInOtherTab({ authToken: null, keptChoices });
  expect(openDialogs.map(({ label }) => label)).toEqual(["You have been signed out"]);
  // The same user has to return, because only a new sign-in shows whether their settings outlived
  // the sign-out.
  store.dispatch(setAuthToken({ token: "new", userId: 1 }));
  expect(store.getState().user.theme).toBe(theme);
});

test("a tab that was suspended until someone signed in again takes over the new session", () => {
  const reload = jest.fn();
  Object.assign(globalThis, { location: { reload } });
  store.dispatch(setAuthToken({ token: "old", userId: 1 }));
  signOutInOtherTab({ authToken: null }, toRecord({ authToken: true, authorizedUserId: 2 }));
  expect(reload).toHaveBeenCalledTimes(1);
  // This tab must not sign out, because that would overwrite the record of the new session.
  expect(store.getState().user.authToken).toBe("old");
});
