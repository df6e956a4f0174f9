import { Alert, AppState } from "react-native";
import { openDialogs, pressDialogButton } from "../dialogs/index.jest";
import * as platforms from "../platform";
import { alert } from ".";
import { alert as phoneAlert } from "./index.ts";

const flushPromises = () => new Promise((resolve) => setTimeout(resolve));

test("an alert shows only its own buttons and runs only the pressed one", async () => {
  const pressed: string[] = [];
  const createButton = (text: string) => ({ text, onPress: () => pressed.push(text) });
  alert("Sign out?", "You can come back", [createButton("Stay"), createButton("Leave")]);
  await flushPromises();
  expect(() => pressDialogButton("OK")).toThrow();
  pressDialogButton("Leave");
  await flushPromises();
  expect(pressed).toEqual(["Leave"]);
  expect(openDialogs).toEqual([]);
});

test("an alert that is closed by the next one calls `onDismiss`, or else its only button", async () => {
  const events: string[] = [];
  const recordEvent = (what: string) => () => events.push(what);
  alert("Send again?", "", [{ text: "No" }, { onPress: recordEvent("yes"), text: "Yes" }], {
    onDismiss: recordEvent("no answer"),
  });
  alert("Sent", "", [{ onPress: recordEvent("read"), text: "OK" }]);
  alert("You have been signed out");
  await flushPromises();
  expect(events).toEqual(["no answer", "read"]);
  expect(openDialogs.map(({ label }) => label)).toEqual(["You have been signed out"]);
});

test("on Android, a title that would be cut off becomes part of the message", () => {
  const show = jest.spyOn(Alert, "alert").mockReturnValue();
  const long = "You have already had your free trial. This plan is paid from the start.";
  phoneAlert(long, "Go on?");
  phoneAlert("Sign out?", "You can come back");
  expect(show.mock.calls.map(([title, message]) => [title, message])).toEqual([
    ["", `${long}\n\nGo on?`],
    ["Sign out?", "You can come back"],
  ]);
});

test.each(["android", "ios"] as const)(
  "%s: an alert from the background is shown once the app is in the foreground",
  (name) => {
    jest.replaceProperty(platforms, "platform", name);
    const show = jest.spyOn(Alert, "alert").mockClear().mockReturnValue();
    Object.assign(AppState, { currentState: "background" });
    phoneAlert("Send again?");
    const [, changeAppState] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
    changeAppState?.("background");
    expect(show).not.toHaveBeenCalled();
    changeAppState?.("active");
    expect(show).toHaveBeenCalledTimes(1);
  },
);
