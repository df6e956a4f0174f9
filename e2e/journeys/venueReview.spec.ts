import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { dismissAlert, dropResponses, openAppAs, pressButton, test } from "./support.ts";

test("a member reviews a venue, which then shows the review and no longer asks for one", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "newcomer", "/venues/1");
  const ratingPrompt = page.getByRole("radiogroup", { name: "Been here before? Give it a rating" });
  await ratingPrompt.getByRole("radio", { name: "4 stars" }).click();
  await expect(page.getByRole("radio", { name: "4 stars" })).toBeChecked();
  const commentField = page.getByPlaceholder("Let others know");
  await commentField.fill("Warm floors and a kind welcome");
  // The app asks the user before it discards their text, even if they press the phone's back button.
  await page.goBack();
  await page
    .getByRole("dialog", { name: "Leave Before Submitting?" })
    .getByRole("button", { name: "Nevermind" })
    .click();
  await backend.rejectNext("reviewGym", "Not now");
  await pressButton(page, "Save");
  await dismissAlert(page, "Your review wasn’t saved");
  await expect(commentField).toHaveValue("Warm floors and a kind welcome");
  await dropResponses(page, "reviewGym");
  await pressButton(page, "Save");
  await dismissAlert(page, "Review Added");

  await commentField.waitFor({ state: "detached" });
  await expect(page.getByText("Warm floors and a kind welcome")).toBeVisible();
  await expect(page.getByRole("heading", { name: "Dupont Circle Yoga House" })).toBeVisible();
  await expect(ratingPrompt).toBeHidden();
});
