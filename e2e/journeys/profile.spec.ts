import { expect } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  bookClass,
  dismissAlert,
  dropResponses,
  holdResponse,
  openSignedIn,
  scheduleLiveStream,
  scrollUntilVisible,
  test,
} from "./support.ts";

const MAYA = getDemoUserId("member");

test("a changed name, city and photo show at once wherever the member stands", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const press = (name: string | RegExp) => page.getByRole("button", { name }).click();
  const back = () => press("Back");
  const firstName = page.getByRole("textbox", { name: "First Name" });
  const id = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 600 });
  await bookClass(backend, "member", id);
  // Some cities lie in no state.
  const home = { city: "Singapore", id: MAYA, latitude: 1.35, longitude: 103.8, state: null };
  await backend.changeRecord("users", MAYA, { location: home });
  await openSignedIn(page, backend, "member");
  await page.getByRole("tab", { name: "Saved" }).click();
  await press(/First Light Flow/);
  await expect(page.getByRole("button", { name: "Maya Brooks" })).toBeVisible();
  await back();
  await page.getByRole("tab", { name: "Explore" }).click();
  await press("Maya Brooks");
  await press(/^Maya Brooks/);
  await press("Edit Profile");

  await press(/^Name/);
  await expect(firstName).toHaveValue("Maya");
  await expect(page.getByRole("button", { name: "Save" })).toBeDisabled();
  for (const [name, refusal] of [
    ["M".repeat(31), "Firstname and lastname cannot be longer than 30 characters"],
    ["", "Firstname cannot be blank"],
  ] as const) {
    await firstName.fill(name);
    await press("Save");
    await expect(page.getByRole("dialog", { name: "Error" })).toContainText(refusal);
    await dismissAlert(page, "Error");
    await expect(firstName).toHaveValue(name);
  }
  await firstName.fill("May");
  await dropResponses(page, "updateUserName");
  await press("Save");
  await press(/^Name.*May Brooks/);
  await press("Cancel");

  await dropResponses(page, "updateUserLocation");
  await press(/^Location.*Singapore$/);
  const search = page.getByRole("searchbox", { name: "Search" });
  await expect(search).toHaveValue("Singapore");
  await search.fill("bost");
  await press(/^Boston/);
  await expect(page.getByRole("button", { name: /^Location.*Boston, MA/ })).toBeVisible();

  const choosePhoto = async (name: string) => {
    await press("Change photo");
    await press("Use Camera Roll");
    await press(name);
  };
  await dropResponses(page, "uploadUserPhoto");
  await choosePhoto("Lake");
  const newPhoto = page.locator('img[src*="/uploads/"]');
  await expect(page.getByRole("button", { name: "Change photo" }).locator(newPhoto)).toHaveCount(1);
  // That the first of two is stored says nothing of the second.
  const firstAnswer = holdResponse(page, "uploadUserPhoto");
  await choosePhoto("Meadow");
  const releaseResponse = await firstAnswer;
  await choosePhoto("Lake");
  await backend.rejectNext("uploadUserPhoto", "Not now");
  await releaseResponse();
  await dismissAlert(page, "Your photo wasn’t saved");

  await back();
  await expect(page.getByRole("heading", { name: "May Brooks" })).toBeVisible();
  await expect(page.getByText("Boston, MA")).toHaveCount(1);
  await expect(page.getByRole("button", { name: "Change photo" }).locator(newPhoto)).toHaveCount(1);
  await back();
  await back();
  const profileButton = page.getByRole("button", { name: "May Brooks" });
  await expect(profileButton.locator(newPhoto)).toHaveCount(1);
  await page.getByRole("tab", { name: "Saved" }).click();
  await press(/First Light Flow/);
  await expect(profileButton.locator(newPhoto)).toHaveCount(1);
});

test("chosen favorites narrow the class search, bring instructors and stand in the profile", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const press = (name: string | RegExp) => page.getByRole("button", { name }).click();
  const choose = (name: string) => page.getByRole("checkbox", { exact: true, name }).click();
  await openSignedIn(page, backend, "newcomer");
  await press("Nora Quinn");
  await press(/^Nora Quinn/);
  await press("Setup Quick Picks here");
  await backend.rejectNext("addActivityToQuickPicks", "Not now");
  await choose("Boxing");
  await dismissAlert(page, "Your favorites weren’t saved");
  await expect(page.getByRole("checkbox", { name: "Boxing", exact: true })).not.toBeChecked();
  await choose("Yoga");
  await dropResponses(page, "addActivityToQuickPicks");
  await choose("Pilates");
  await press("Back");
  await expect(page.getByRole("button", { name: "Yoga, Pilates" })).toBeVisible();
  await press("Back");
  await press("Back");
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, page.getByRole("heading", { name: "Recommended Instructors" }), { y: 300 });
  const more = page.getByRole("button", { name: "Find More Classes" });
  await scrollUntilVisible(page, more, { y: 300 });
  await more.click();
  const addTile = page.getByRole("button", { name: "Add Quick Picks" });
  await expect(addTile.locator("xpath=../..").getByRole("button")).toHaveText([
    /Quick Picks/,
    "Yoga",
    "Pilates",
  ]);
});
