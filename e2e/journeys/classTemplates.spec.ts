/*
 * Takes an instructor through the whole life of a class template, and checks separately how a
 * chosen photo is cropped. The first test is one long chain: the template that it creates is the
 * one that it edits and finally deletes, so its steps can't be reordered. Creating, updating and
 * deleting each meet a rejected or dropped response on the way, and the form or list has to end up
 * in the right state regardless. The second test feeds files to the browser's file picker and
 * reads the pixels of the result.
 */
import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  holdResponse,
  openApp,
  openAppAs,
  test,
  WEB_SITE_PARAMS,
} from "./support.ts";

test("an instructor creates, edits and deletes a class template", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  // Playwright ignores "exact" for a regular expression, so a pattern can still match just the
  // beginning of a longer name.
  const pressButton = (name: string | RegExp) => page.getByRole("button", { exact: true, name }).click();
  const title = page.getByRole("textbox", { name: "Class title" });
  // Locators are evaluated anew at each use. This one matches the template as it was created, but
  // no longer after its activity has become Pilates.
  const card = page.getByRole("button", { name: /^Lake Run.*Running/ });
  const photo = page.locator('img[src*="/uploads/"]');
  await openAppAs(page, backend, "instructor", "/instructorMode/classes", "INSTRUCTOR");

  await pressButton("Create a class");
  // Two spaces aren't an empty value, but the message has to list the title as missing all the
  // same.
  await title.fill("  ");
  await pressButton("Save");
  await expect(page.getByRole("dialog", { name: "Almost there..." })).toContainText(
    "Please add a class title, photo, description, activity type",
  );
  await dismissAlert(page, "Almost there...");
  await title.fill("Lake Run");
  await page.getByRole("textbox", { name: "Add description" }).fill("Twice around the lake");
  await pressButton("Add photo");
  await pressButton("Use Camera Roll");
  await pressButton("Lake");
  await pressButton("Activity Type");
  await pressButton("Running");
  await backend.rejectNext("createClassDetail", "Not now");
  await pressButton("Save");
  await dismissAlert(page, "Your class wasn’t saved");
  // After the rejection, the form has to keep its input, so that a second press of "Save" is
  // enough.
  await expect(title).toHaveValue("Lake Run");
  await pressButton("Save");
  await expect(card.locator(photo)).toHaveCount(1);

  await card.click();
  await title.fill("Lake Run at Dawn");
  await pressButton("All Levels");
  // Going back without a choice must leave the level as it was. The next step relies on this,
  // because it looks for "All Levels" again.
  await pressButton("Back");
  await pressButton("All Levels");
  await page.getByRole("radio", { name: /^Expert/ }).click();
  await pressButton("Running");
  await pressButton("Pilates");
  // The form gets no response to this update, yet the list must show the new title and activity,
  // and the form the new level.
  await dropResponses(page, "updateClassDetail");
  await pressButton("Save");
  await pressButton(/^Lake Run at Dawn.*Pilates/);
  await expect(page.getByRole("button", { exact: true, name: "Expert" })).toBeVisible();
  // Reload the form, which discards the unsaved level. Then reload the page for choosing a level. The form
  // still receives the choice.
  await pressButton("Expert");
  await page.getByRole("radio", { name: /^Beginner/ }).click();
  await expect(page.getByRole("button", { exact: true, name: "Beginner" })).toBeVisible();
  await page.reload();
  await pressButton("Expert");
  await page.reload();
  await page.getByRole("radio", { name: /^Beginner/ }).click();
  await expect(page.getByRole("button", { exact: true, name: "Beginner" })).toBeVisible();
  await expect(title).toHaveValue("Lake Run at Dawn");
  await expect(page.getByRole("button", { name: "Change photo" }).locator(photo)).toHaveCount(1);
  await pressButton("Cancel");
  await openApp(page, backend, "/instructorMode/classes");

  await pressButton("Options for Lake Run at Dawn");
  await pressButton("Delete");
  await backend.rejectNext("deleteClassDetail", "Not now");
  // Start holding before "Yes" sends the request, and await the result after it.
  const heldResponse = holdResponse(page, "deleteClassDetail");
  await pressButton("Yes");
  const releaseResponse = await heldResponse;
  // The prompt stays open with disabled buttons until the server responds.
  await expect(page.getByRole("button", { exact: true, name: "No" })).toBeDisabled();
  // Escape must not close the prompt while the deletion is pending. After the rejection, "Yes" is
  // pressed again in the same prompt.
  await page.keyboard.press("Escape");
  await releaseResponse();
  await dismissAlert(page, "Your class wasn’t deleted");
  await dropResponses(page, "deleteClassDetail");
  await pressButton("Yes");
  await expect(page.getByRole("button", { name: /Lake Run/ })).toHaveCount(0);
  // The prompt has to close too, although the second deletion gets no response.
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("on the web site, the browser's file picker provides the photo of a class, which is cropped to a square", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const path = `/instructorMode/classes/create?${WEB_SITE_PARAMS}`;
  await openAppAs(page, backend, "instructor", path, "INSTRUCTOR");
  const choosePhoto = async (mimeType: string, content: string) => {
    // Listen for the file chooser before the click that opens it. Otherwise the event could fire
    // before anyone waits for it.
    const fileChooser = page.waitForEvent("filechooser");
    await page.getByRole("button", { name: "Add photo" }).click();
    await (await fileChooser).setFiles({ buffer: Buffer.from(content), mimeType, name: "photo" });
  };
  // The content isn't an image, whatever its type says, so the app can't decode it.
  await choosePhoto("image/heic", "unknown here");
  await dismissAlert(page, "This photo can’t be read");
  // The app crops off the red ends of this image. Of the rest, the left half is transparent and the right
  // half is blue.
  await choosePhoto(
    "image/svg+xml",
    `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200">
      <path fill="red" d="M0 0h50v200H0zM250 0h50v200h-50z"/><path fill="blue" d="M150 0h100v200H150z"/>
    </svg>`,
  );
  const photo = page.getByRole("button", { name: "Change photo" }).locator("img");
  // The square of 200 units is scaled up to 1200 pixels on each side.
  await expect(photo).toHaveJSProperty("naturalWidth", 1200);
  await expect(photo).toHaveJSProperty("naturalHeight", 1200);
  // Shrinks the photo to four pixels in a row, each of which stands for a quarter of its width.
  // Every pixel yields red, green, blue and alpha from 0 to 255. Dividing by 255 and rounding
  // turns 250 into 1 and 3 into 0, so slight deviations in color don't matter.
  const colors = await photo.evaluate((image: HTMLImageElement) => {
    const context = document.createElement("canvas").getContext("2d");
    context?.drawImage(image, 0, 0, 4, 1);
    return Array.from(context?.getImageData(0, 0, 4, 1).data ?? [], (part) => Math.round(part / 255));
  });
  // The transparent half has to arrive as opaque white. If it were still transparent, the empty
  // canvas would show through and yield [0, 0, 0, 0].
  const white = [1, 1, 1, 1];
  const blue = [0, 0, 1, 1];
  expect(colors).toEqual([white, white, blue, blue].flat());
});
