import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { flushPromises } from "../../testing";
import { generateCheckForUpdate, generateLogout } from "./SettingsMenu.utils";

beforeEach(() => phone.reset());

const update = { hash: "1", label: "v2", deploymentKey: "key" };

test.each([
  ["no update", () => {}, "App is up-to-date. There is no update available."],
  ["an update", () => Object.assign(phone.state, { appUpdate: update }), "Update available"],
  [
    "no network",
    () => phone.setCallError("appUpdates.checkForUpdate", "Offline"),
    "Something went wrong - try again!",
  ],
])("the update check shows the result and ends when there is %s", async (_, prepare, title) => {
  prepare();
  const setIsCheckingForUpdate = jest.fn();
  void generateCheckForUpdate({ setIsCheckingForUpdate })();
  await flushPromises();
  expect(setIsCheckingForUpdate.mock.calls).toEqual([[true], [false]]);
  expect(openDialogs.splice(0).map(({ label }) => label)).toEqual([title]);
});

test("signs out only after a confirmation, and then opens Explore", async () => {
  const logout = jest.fn();
  const dispatch = jest.fn();
  const signOut = generateLogout({ logout, navigation: { dispatch, getState: () => undefined } });
  signOut();
  await flushPromises();
  pressDialogButton("Cancel");
  await flushPromises();
  expect([logout.mock.calls, dispatch.mock.calls]).toEqual([[], []]);

  signOut();
  await flushPromises();
  pressDialogButton("Sign Out");
  await flushPromises();
  expect(logout).toHaveBeenCalledTimes(1);
  expect(dispatch.mock.lastCall?.[0].payload).toEqual({ index: 0, routes: [{ name: "Explore" }] });
});
