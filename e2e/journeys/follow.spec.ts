import { expect } from "@playwright/test";
import { demoAccounts } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { dismissAlert, doubleTapButton, getButtonsByText, openApp, signInAtPrompt, test } from "./support.ts";

test("a guest who wants to follow an instructor returns to them after the login, follows and unfollows them", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const getButton = (name: string) => getButtonsByText(page, name);
  await openApp(page, backend, "/i/inescalder4");
  await getButton("Follow").click();
  await signInAtPrompt(page, demoAccounts.newcomer.phoneNumber);
  await expect(page).toHaveURL(/inescalder4/);

  await backend.rejectNext("addInstructorToFavorites", "Not now");
  await getButton("Follow").click();
  await dismissAlert(page, "Something went wrong");
  await expect(getButton("Follow")).toBeVisible();
  await getButton("Follow").click();
  await dismissAlert(page, "You're following Ines");
  // The second tap must not press the profile button. On the next screen, this button is in the same place as
  // "Back".
  await doubleTapButton(page, "Back");
  // Only the list of followed instructors has a button with exactly this name. Other lists add the number of
  // followers.
  await getButton("Ines Calder").click();
  await getButton("Following").click();
  await expect(getButton("Follow")).toBeVisible();
  await getButton("Back").click();
  await expect(getButton("Ines Calder")).toBeHidden();
});
