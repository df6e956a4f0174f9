import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  executeAs,
  openApp,
  openSignedIn,
  pressTwice,
  scrollUntilVisible,
  test,
  WEB_SITE,
} from "./support.ts";

const getFormActions = (page: Page) => ({
  choose: (name: string) => page.getByRole("radio", { exact: true, name }).click(),
  fill: (name: string, text: string) => page.getByRole("textbox", { exact: true, name }).fill(text),
  press: (name: string | RegExp) => page.getByRole("button", { name }).click(),
  expectForm: () => expect(page.getByRole("heading", { name: "Create Event" })).toBeVisible(),
});

const getWeekday = (daysFromNow: number) => {
  const date = new Date();
  date.setDate(date.getDate() + daysFromNow);
  return date.toLocaleDateString("en", { weekday: "long" });
};

test("an instructor describes a first class and gives it every week, in person", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { choose, fill, press, expectForm } = getFormActions(page);
  const tomorrow = getWeekday(1);
  const otherDay = getWeekday(2);
  await openSignedIn(page, backend, "newInstructor", "/instructorMode/schedule", "INSTRUCTOR");

  await press("Create an Event");
  await press("Create Recurring Event");
  await press("Choose Class");
  await press(/^Create a Class$/);
  await press("Add photo");
  await press("Use Camera Roll");
  await press("Lake");
  await fill("Class title", "Lakeside Weights");
  await fill("Add description", "Heavy things by the water");
  await press("Activity Type");
  await press(/^Weights$/);
  await press("All Levels");
  await page.getByRole("radio", { name: /^Beginner/ }).click();
  // Neither the template nor the series is made twice because its answer got lost.
  await dropResponses(page, "mutation CreateClass");
  await press("Save");
  await expectForm();
  await expect(page.getByRole("button", { name: "Lakeside Weights" })).toBeVisible();
  await press("Online");
  await choose("In-person");
  await expect(page.getByRole("dialog", { name: "Oops!" })).toContainText("setup your payout account");

  // The account counts as soon as it stands.
  const granted = { hasValidPayoutAccount: true, isApproved: true };
  await backend.changeRecord("instructors", getDemoUserId("newInstructor"), granted);
  await dismissAlert(page, "Oops!");
  await choose("In-person");
  await press("Save");
  await dismissAlert(page, "$1.00 Minimum");
  await fill("Price", "19.99");
  await press("Add location");
  await page.getByRole("searchbox", { name: "Search" }).fill("union");
  await press(/^Union Community Hall/);
  await press("Set repeat rules");
  // The first rule is proposed.
  await press("Choose a Day");
  await press("Add");
  await press("Add a day");
  await choose(otherDay);
  await press("Edit");
  await fill("Hours", "18");
  await expect(page.getByRole("button", { name: "Done" })).toBeDisabled();
  await fill("Hours", "6");
  await fill("Minutes", "30");
  await choose("PM");
  await press("Done");
  await press("Add");
  await press(/^Back$/);
  await expect(
    page.getByRole("button", { name: new RegExp(`^Repeats on ${tomorrow} .*m, ${otherDay} 6:30 pm$`) }),
  ).toBeVisible();
  await press("Save");
  for (const start of [`${tomorrow.slice(0, 3)} `, `${otherDay.slice(0, 3)} .* 6:30pm`]) {
    const name = new RegExp(`^Lakeside Weights ${start}`);
    await expect(page.getByRole("button", { name }).first()).toBeVisible();
  }
  const requests = (await backend.listRequests()).flatMap(({ fields }) => fields);
  expect(requests.filter((field) => /^createClass/.test(field))).toEqual([
    "createClassDetail",
    "createClassSchedule",
  ]);

  const member = await browser.newPage();
  await openSignedIn(member, backend, "member", "/events");
  await member.getByRole("button", { exact: true, name: "Weights" }).click();
  await member.getByRole("tab", { name: /^Tomorrow/ }).click();
  const card = member.getByRole("button", { name: /Lakeside Weights/ }).first();
  await member.mouse.move(200, 500);
  await scrollUntilVisible(member, card, { y: 300 });
  await card.click();
  await expect(member.getByText(/\$19\.99/).first()).toBeVisible();
});

test("a form with everything typed survives its pickers, the way back from them and a refused save", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { choose, fill, press, expectForm } = getFormActions(page);
  await executeAs(
    backend,
    "instructor",
    "mutation ($input: CreateClassDetailInput!) { createClassDetail(input: $input) { id } }",
    { input: { activityId: 1, description: "Big movements", name: "Lakeside Flow", photo: "" } },
  );
  await openSignedIn(page, backend, "instructor", "/instructorMode/events/create", "INSTRUCTOR");
  await press("Choose Class");
  await press(/^Lakeside Flow/);
  await press("Online");
  await choose("In-person");
  await fill("Add description", "Small movements");
  await fill("Add equipment needed", "A towel");
  await fill("Directions and notes", "Second door");
  await fill("Price", "20");
  await press("Add location");
  await page.getByRole("searchbox", { name: "Search" }).fill("union");
  await press(/^Union Community Hall/);
  await press(/^Capacity/);
  await choose("Limited");
  await press(/^Back$/);
  await dismissAlert(page, "Oops!");
  await fill("# of attendees", "12");
  await pressTwice(page, "Back");
  await press(/^Duration/);
  await fill("Duration (in minutes)", "45");
  await press("Done");

  // Nothing of what is left by the phone's own back button counts.
  for (const [row, change] of [
    ["Lakeside Flow", null],
    ["In-person", null],
    [/^Union Community Hall/, () => page.getByRole("searchbox", { name: "Search" }).fill("pier")],
    [/^Capacity/, () => choose("Unlimited")],
    ["Public", null],
    ["All Levels", null],
  ] as const) {
    await press(row);
    await expect(page.getByRole("heading", { name: "Create Event" })).toBeHidden();
    await change?.();
    await page.goBack();
    await expectForm();
  }

  await backend.rejectNext("createClass", "Not now");
  await press("Save");
  await dismissAlert(page, "Oops!");
  await press("Save");
  await expect(page.getByRole("heading", { name: "Create Event" })).toBeHidden();
  const [refused, stored] = (await backend.listRequests()).filter(({ fields }) =>
    fields.includes("createClass"),
  );
  expect(stored?.variables).toEqual(refused?.variables);
  expect(stored?.variables).toMatchObject({
    input: {
      capacity: 12,
      description: "Small movements",
      directions: "Second door",
      dropInPrice: 2000,
      duration: 45,
      equipmentNeeded: "A towel",
      googlePlaceId: "union-hall",
      hasLimitedCapacity: true,
    },
  });

  // Where the form is gone, as after a reload, the chosen days begin that of a series.
  await openApp(page, backend, "/instructorMode/events/createRecurring");
  await press("Choose a Day");
  await press("Add");
  await press(/^Back$/);
  await expect(page.getByRole("button", { name: /^Repeats on/ })).toBeVisible();
  // So do its other pickers.
  await press("Online");
  await page.reload();
  await choose("Online");
  await press("Choose Class");
  await page.reload();
  // The templates speak of backs, too.
  await press(/^Back$/);
  await expect(page.getByRole("button", { name: "Set repeat rules" })).toBeVisible();
  // A template that is made on the way leads on to that form alone.
  await press("Choose Class");
  await page.reload();
  await press("Create a class");
  await press("Activity Type");
  await page.reload();
  await press(/^Weights$/);
  await press("Add photo");
  await press("Use Camera Roll");
  await press("Lake");
  await fill("Class title", "Lakeside Weights");
  await fill("Add description", "Heavy things by the water");
  await press("Save");
  await expect(page.getByRole("button", { name: "Lakeside Weights" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Set repeat rules" })).toBeVisible();
  await press("Cancel");
  await expect(page.getByRole("heading", { name: "My Schedule" })).toBeVisible();
});

test("on the web site a planned class outlasts a reload, and leads to the instructors' tabs", async ({
  baseURL,
  page,
}) => {
  const { fill, press, expectForm } = getFormActions(page);
  // On this computer no mode was ever chosen.
  const backend = await createBackend(baseURL ?? "");
  await openSignedIn(page, backend, "instructor", `/instructorMode/events/create?${WEB_SITE}`);
  await press(/^Duration/);
  await fill("Duration (in minutes)", "45");
  await press("Done");
  await press(/^\d+:\d\d [ap]m$/);
  await fill("Hours", "11");
  await fill("Minutes", "59");
  await press("Done");
  await page.reload();
  await expectForm();
  await expect(page.getByRole("button", { name: /^11:59 [ap]m$/ })).toBeVisible();
  await expect(page.getByRole("button", { name: /^Duration/ })).toContainText("45 Minutes");
  await press("Cancel");
  await expect(page.getByRole("tab", { name: "Upcoming" })).toBeVisible();
});
