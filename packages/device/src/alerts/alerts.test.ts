import { openDialogs, pressDialogButton } from "../dialogs/index.jest";
import { alert } from ".";

const settle = () => new Promise((resolve) => setTimeout(resolve));

test("shows exactly its buttons and runs only the pressed one", async () => {
  const pressed: string[] = [];
  const button = (text: string) => ({ text, onPress: () => pressed.push(text) });
  alert("Sign out?", "You can come back", [button("Stay"), button("Leave")]);
  await settle();
  expect(() => pressDialogButton("OK")).toThrow();
  pressDialogButton("Leave");
  await settle();
  expect(pressed).toEqual(["Leave"]);
  expect(openDialogs).toEqual([]);
});
