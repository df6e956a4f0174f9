import { openDialogs, pressDialogButton } from "../dialogs/index.jest";
import { phone } from "../simulator/phone";
import { urlOpener } from ".";

test("accepts web URLs and those that the app creates itself, and rejects all others", async () => {
  for (const url of ["https://quorvale.test/a", "HTTP://quorvale.test", "tel:12025550123", "app-settings:"]) {
    expect(await urlOpener.canOpen(url)).toBe(true);
  }
  const rejectedUrls = [
    "javascript:alert(1)",
    " https://quorvale.test",
    "https:",
    "intent://scan/#Intent;end",
    "file:///etc/hosts",
    "quorvale://events",
    "/events/1",
    "",
  ];
  for (const url of rejectedUrls) {
    expect(await urlOpener.canOpen(url)).toBe(false);
    await expect(urlOpener.open(url)).rejects.toThrow("can't be opened");
  }
  expect(phone.calls.filter(({ name }) => name === "open")).toEqual([]);
});

test("writing a text message leaves the app until the user returns", async () => {
  const opened = urlOpener.open("sms:+12025550123?body=Hi%20%26%20bye");
  while (!openDialogs.length) await new Promise((resolve) => setTimeout(resolve));
  pressDialogButton("‹ Quorvale");
  await opened;
  expect(openDialogs).toEqual([]);
});
