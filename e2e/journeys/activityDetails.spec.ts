import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { dropResponses, executeAs, intercept, openCheckinAtVenue, pressTwice, test } from "./support.ts";

test("a visit is completed and published some minutes later, and the rating question comes once", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const press = (name: string) => page.getByRole("button", { exact: true, name }).click();
  const details = page.getByRole("dialog", { name: "Activity Details" });
  const ratingQuestion = page.getByRole("dialog", { name: "Are you enjoying Quorvale?" });
  await page.clock.install();
  await openCheckinAtVenue(page, backend, "member");
  await page.getByRole("radio", { name: /^Drop In/ }).click();
  await press("Check In");
  await expect(page.getByRole("heading", { name: "successful!" })).toBeVisible();
  await press("Done");
  await expect(page.getByRole("dialog", { name: "Check In" })).toBeHidden();
  await expect(details).toBeHidden();
  await page.clock.fastForward("11:00");

  for (const change of ["updateCheckin", "publishCheckin"]) await dropResponses(page, change);
  const { promise: uploadEnd, resolve: endUpload } = Promise.withResolvers<void>();
  await intercept(page, "uploadCheckinPhoto", async (route) => {
    await route.fetch();
    await uploadEnd;
    await route.abort();
  });
  await press("happy");
  await expect(details.getByText("You are feeling happy")).toBeVisible();
  await details.getByText("Visible to Others").click();
  await press("Back");
  await press("Add people");
  await page.getByRole("checkbox", { name: "Ines Calder" }).click();
  await press("DONE");
  await press("Add photo");
  await press("Use Camera Roll");
  await press("Lake");
  // Friends would never see a photo that comes after the visit.
  await expect(page.getByRole("button", { name: "Save Activity" })).toBeDisabled();
  endUpload();
  await expect(page.getByRole("button", { name: "Change photo" })).toBeVisible();
  await press("Save Activity");
  await ratingQuestion.getByRole("button", { name: "No" }).click();
  await press("OK");
  await expect(details).toBeHidden();
  const changes = (await backend.listRequests())
    .flatMap(({ fields }) => fields)
    .filter((field) => /^(checkin|publishCheckin|update.*|upload.*)$/.test(field));
  expect(changes).toEqual([
    "checkin",
    "updateCheckinMood",
    "updateCheckinTaggedUsers",
    "uploadCheckinPhoto",
    "publishCheckin",
  ]);

  // The phone's clock is eleven minutes ahead of the server's by now.
  await backend.changeRecord("gyms", 2, { allowFreeCheckins: true, isOpen: true });
  await executeAs(backend, "member", "mutation ($input: CheckinInput!) { checkin(input: $input) { id } }", {
    input: { dependentIds: [], gymId: 2, onlyDependents: false },
  });
  await press("Save Activity");
  await expect(details).toBeHidden();
  await page.clock.fastForward("00:05");
  await expect(ratingQuestion).toBeHidden();
});

test("whoever taps everything twice takes one step at a time", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const details = page.getByRole("dialog", { name: "Activity Details" });
  // The visit is old enough for its details as soon as it is made.
  await backend.moveClock(-700);
  await openCheckinAtVenue(page, backend, "member");
  await page.getByRole("radio", { name: /^Drop In/ }).click();
  await pressTwice(page, "Check In");
  await expect(page.getByRole("heading", { name: "successful!" })).toBeVisible();
  await pressTwice(page, "Done");
  await expect(page.getByRole("dialog", { name: "Check In" })).toBeHidden();
  await details.getByText("Visible to Others").click();
  await pressTwice(page, "Back");
  await expect(details.getByRole("button", { name: "Add people" })).toBeVisible();
});
