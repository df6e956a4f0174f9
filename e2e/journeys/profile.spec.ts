import { expect } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  bookClass,
  dismissAlert,
  dropResponses,
  holdResponse,
  openAppAs,
  scheduleLiveStream,
  scrollUntilVisible,
  test,
} from "./support.ts";

const MAYA_ID = getDemoUserId("member");

test("a changed name, city and photo appear at once on all screens that show the member", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const pressButton = (name: string | RegExp) => page.getByRole("button", { exact: true, name }).click();
  const goBack = () => pressButton("Back");
  const firstName = page.getByRole("textbox", { name: "First Name" });
  const id = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 600 });
  await bookClass(backend, "member", id);
  // Some cities aren't in a state.
  const homeLocation = { city: "Singapore", id: MAYA_ID, latitude: 1.35, longitude: 103.8, state: null };
  await backend.changeRecord("users", MAYA_ID, { location: homeLocation });
  await openAppAs(page, backend, "member");
  await page.getByRole("tab", { name: "Saved" }).click();
  await pressButton(/First Light Flow/);
  await expect(page.getByRole("button", { exact: true, name: "Maya Brooks" })).toBeVisible();
  await goBack();
  await page.getByRole("tab", { name: "Explore" }).click();
  await pressButton("Maya Brooks");
  await pressButton(/^Maya Brooks/);
  await pressButton("Edit Profile");

  await pressButton(/^Name/);
  await expect(firstName).toHaveValue("Maya");
  await expect(page.getByRole("button", { exact: true, name: "Save" })).toBeDisabled();
  for (const [name, errorText] of [
    ["M".repeat(31), "Firstname and lastname cannot be longer than 30 characters"],
    ["", "Firstname cannot be blank"],
  ] as const) {
    await firstName.fill(name);
    await pressButton("Save");
    await expect(page.getByRole("dialog", { name: "Error" })).toContainText(errorText);
    await dismissAlert(page, "Error");
    await expect(firstName).toHaveValue(name);
  }
  await firstName.fill("May");
  await dropResponses(page, "updateUserName");
  await pressButton("Save");
  await pressButton(/^Name.*May Brooks/);
  await pressButton("Cancel");

  await dropResponses(page, "updateUserLocation");
  await pressButton(/^Location.*Singapore$/);
  const search = page.getByRole("searchbox", { name: "Search" });
  await expect(search).toHaveValue("Singapore");
  await search.fill("bost");
  await pressButton(/^Boston/);
  await expect(page.getByRole("button", { name: /^Location.*Boston, MA/ })).toBeVisible();

  const choosePhoto = async (name: string) => {
    await pressButton("Change photo");
    await pressButton("Use Camera Roll");
    await pressButton(name);
  };
  await dropResponses(page, "uploadUserPhoto");
  await choosePhoto("Lake");
  const newPhoto = page.locator('img[src*="/uploads/"]');
  await expect(page.getByRole("button", { name: "Change photo" }).locator(newPhoto)).toHaveCount(1);
  // The server stores the first of these two photos, but rejects the second one. The app must not mistake the
  // first photo for the second one.
  const heldResponse = holdResponse(page, "uploadUserPhoto");
  await choosePhoto("Meadow");
  const releaseResponse = await heldResponse;
  await choosePhoto("Lake");
  await backend.rejectNext("uploadUserPhoto", "Not now");
  await releaseResponse();
  await dismissAlert(page, "Your photo wasn’t saved");

  await goBack();
  await expect(page.getByRole("heading", { name: "May Brooks" })).toBeVisible();
  await expect(page.getByText("Boston, MA")).toHaveCount(1);
  await expect(page.getByRole("button", { name: "Change photo" }).locator(newPhoto)).toHaveCount(1);
  await goBack();
  await goBack();
  const profileButton = page.getByRole("button", { exact: true, name: "May Brooks" });
  await expect(profileButton.locator(newPhoto)).toHaveCount(1);
  await page.getByRole("tab", { name: "Saved" }).click();
  await pressButton(/First Light Flow/);
  await expect(profileButton.locator(newPhoto)).toHaveCount(1);
});

test("favorite activities appear in the profile and the class search, and lead to recommended instructors", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const pressButton = (name: string | RegExp) => page.getByRole("button", { exact: true, name }).click();
  const chooseActivity = (name: string) => page.getByRole("checkbox", { exact: true, name }).click();
  await openAppAs(page, backend, "newcomer");
  await pressButton("Nora Quinn");
  await pressButton(/^Nora Quinn/);
  await pressButton("Setup Quick Picks here");
  await backend.rejectNext("addActivityToQuickPicks", "Not now");
  await chooseActivity("Boxing");
  await dismissAlert(page, "Your favorites weren’t saved");
  await expect(page.getByRole("checkbox", { name: "Boxing", exact: true })).not.toBeChecked();
  await chooseActivity("Yoga");
  await dropResponses(page, "addActivityToQuickPicks");
  await chooseActivity("Pilates");
  await pressButton("Back");
  await expect(page.getByRole("button", { name: "Yoga, Pilates" })).toBeVisible();
  await pressButton("Back");
  await pressButton("Back");
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, page.getByRole("heading", { name: "Recommended Instructors" }), { y: 300 });
  const moreButton = page.getByRole("button", { name: "Find More Classes" });
  await scrollUntilVisible(page, moreButton, { y: 300 });
  await moreButton.click();
  const addTile = page.getByRole("button", { name: "Add Quick Picks" });
  await expect(addTile.locator("xpath=../..").getByRole("button")).toHaveText([
    /Quick Picks/,
    "Yoga",
    "Pilates",
  ]);
});
