import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  doubleTapButton,
  dropResponses,
  executeAs,
  interceptRequests,
  openCheckinAtVenue,
  test,
} from "./support.ts";

test("a member adds details to a visit and publishes it, and is asked to rate the app only once", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const pressButton = (name: string) => page.getByRole("button", { exact: true, name }).click();
  const details = page.getByRole("dialog", { name: "Activity Details" });
  const ratingPrompt = page.getByRole("dialog", { name: "Are you enjoying Quorvale?" });
  await page.clock.install();
  await openCheckinAtVenue(page, backend, "member");
  await page.getByRole("radio", { name: /^Drop In/ }).click();
  await pressButton("Check In");
  await expect(page.getByRole("heading", { name: "successful!" })).toBeVisible();
  await pressButton("Done");
  await expect(page.getByRole("dialog", { name: "Check In" })).toBeHidden();
  await expect(details).toBeHidden();
  await page.clock.fastForward("11:00");

  for (const operation of ["updateCheckin", "publishCheckin"]) await dropResponses(page, operation);
  const { promise: uploadEnd, resolve: endUpload } = Promise.withResolvers<void>();
  await interceptRequests(page, "uploadCheckinPhoto", async (route) => {
    await route.fetch();
    await uploadEnd;
    await route.abort();
  });
  await pressButton("happy");
  await expect(details.getByText("You are feeling happy")).toBeVisible();
  await details.getByText("Visible to Others").click();
  await pressButton("Back");
  await pressButton("Add people");
  await page.getByRole("checkbox", { name: "Ines Calder" }).click();
  await pressButton("DONE");
  await pressButton("Add photo");
  await pressButton("Use Camera Roll");
  await pressButton("Lake");
  // The button is disabled until the photo is uploaded. Friends wouldn't see a photo that is added later.
  await expect(page.getByRole("button", { name: "Save Activity" })).toBeDisabled();
  endUpload();
  await expect(page.getByRole("button", { name: "Change photo" })).toBeVisible();
  await pressButton("Save Activity");
  await ratingPrompt.getByRole("button", { exact: true, name: "No" }).click();
  await pressButton("OK");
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

  // The app asks for the details of this visit at once. It usually waits for some minutes, but the phone's
  // clock is ahead by eleven.
  await backend.changeRecord("gyms", 2, { allowFreeCheckins: true, isOpen: true });
  await executeAs(backend, "member", "mutation ($input: CheckinInput!) { checkin(input: $input) { id } }", {
    input: { dependentIds: [], gymId: 2, onlyDependents: false },
  });
  await pressButton("Save Activity");
  await expect(details).toBeHidden();
  await page.clock.fastForward("00:05");
  await expect(ratingPrompt).toBeHidden();
});

test("a double tap takes only one step in the check-in and the activity details", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const details = page.getByRole("dialog", { name: "Activity Details" });
  // Set the server's clock back, so that the app asks for the details of the visit at once. It usually waits
  // for some minutes.
  await backend.moveClock(-700);
  await openCheckinAtVenue(page, backend, "member");
  await page.getByRole("radio", { name: /^Drop In/ }).click();
  await doubleTapButton(page, "Check In");
  await expect(page.getByRole("heading", { name: "successful!" })).toBeVisible();
  await doubleTapButton(page, "Done");
  await expect(page.getByRole("dialog", { name: "Check In" })).toBeHidden();
  await details.getByText("Visible to Others").click();
  await doubleTapButton(page, "Back");
  await expect(details.getByRole("button", { name: "Add people" })).toBeVisible();
});
