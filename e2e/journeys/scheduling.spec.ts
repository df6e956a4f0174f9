/*
 * Drives the form for new classes through a browser, for a single class and for a weekly series.
 * The tests follow the values of this form while the user leaves it for other pages, reloads, goes
 * back or runs into errors. Each test has its own backend, and the requests that it records show
 * whether something was created twice or sent with changed values. The last test opens the form
 * with the parameters of the web site.
 */
import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  doubleTapButton,
  dropResponses,
  executeAs,
  interceptRequests,
  openApp,
  openAppAs,
  scrollUntilVisible,
  test,
  WEB_SITE_PARAMS,
} from "./support.ts";

/**
 * `pressButton` doesn't pick a first match here, so a click fails if several buttons fit the name.
 * `expectForm` recognizes the form by its heading, which is the same for a single class and for a
 * series.
 */
const getFormActions = (page: Page) => ({
  chooseOption: (name: string) => page.getByRole("radio", { exact: true, name }).click(),
  fillField: (name: string, text: string) => page.getByRole("textbox", { exact: true, name }).fill(text),
  pressButton: (name: string | RegExp) => page.getByRole("button", { exact: true, name }).click(),
  expectForm: () => expect(page.getByRole("heading", { name: "Create Event" })).toBeVisible(),
});

/**
 * Returns the full English name, such as "Tuesday", which the options for the repeat rules use.
 * The cards in the schedule only show its first three letters.
 */
const getWeekday = (daysFromNow: number) => {
  const date = new Date();
  date.setDate(date.getDate() + daysFromNow);
  return date.toLocaleDateString("en", { weekday: "long" });
};

// Starts with an instructor who has no class template and no payout account, so the template is
// created from within the form for the series.
test("an instructor creates a first class template and schedules a weekly in-person series", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { chooseOption, fillField, pressButton, expectForm } = getFormActions(page);
  const tomorrow = getWeekday(1);
  const otherDay = getWeekday(2);
  await openAppAs(page, backend, "newInstructor", "/instructorMode/schedule", "INSTRUCTOR");

  await pressButton("Create an Event");
  await pressButton("Create Recurring Event");
  await pressButton("Choose Class");
  await pressButton("Create a Class");
  await pressButton("Add photo");
  await pressButton("Use Camera Roll");
  await pressButton("Lake");
  await fillField("Class title", "Lakeside Weights");
  await fillField("Add description", "Heavy things by the water");
  await pressButton("Activity Type");
  await pressButton("Weights");
  await pressButton("All Levels");
  await page.getByRole("radio", { name: /^Beginner/ }).click();
  // The responses are lost. The app must not create the template or the series twice because of this.
  await dropResponses(page, "mutation CreateClass");
  await pressButton("Save");
  // Although the response was lost, the app has to return to the form with the new template
  // already chosen.
  await expectForm();
  await expect(page.getByRole("button", { name: "Lakeside Weights" })).toBeVisible();
  await pressButton("Online");
  // An in-person class needs a payout account, so the first attempt to choose this format is
  // refused with an explanation.
  await chooseOption("In-person");
  await expect(page.getByRole("dialog", { name: "Oops!" })).toContainText("setup your payout account");

  // Set up the payout account while the form for the class is open. The user can then continue in this form.
  const granted = { hasValidPayoutAccount: true, isApproved: true };
  // The record changes on the server only, without a reload of the page. The second attempt to
  // choose "In-person" has to notice it.
  await backend.changeRecord("instructors", getDemoUserId("newInstructor"), granted);
  await dismissAlert(page, "Oops!");
  await chooseOption("In-person");
  // Saving without a price is refused, and the form stays open so that the price can be added.
  await pressButton("Save");
  await dismissAlert(page, "$1.00 Minimum");
  await fillField("Price", "19.99");
  await pressButton("Add location");
  await page.getByRole("searchbox", { name: "Search" }).fill("union");
  await pressButton(/^Union Community Hall/);
  await pressButton("Set repeat rules");
  // The fields of the first repeat rule are already filled in.
  await pressButton("Choose a Day");
  // The first rule is added unchanged. Its day is tomorrow, as the summary below shows, so the
  // second rule uses the day after tomorrow to avoid choosing the same day twice.
  await pressButton("Add");
  await pressButton("Add a day");
  await chooseOption(otherDay);
  await pressButton("Edit");
  // The clock has 12 hours, so 18 isn't accepted and "Done" is disabled. The same time is then
  // entered as 6:30 with PM.
  await fillField("Hours", "18");
  await expect(page.getByRole("button", { exact: true, name: "Done" })).toBeDisabled();
  await fillField("Hours", "6");
  await fillField("Minutes", "30");
  await chooseOption("PM");
  await pressButton("Done");
  await pressButton("Add");
  await pressButton("Back");
  // The time of the first rule is a default, so the pattern accepts any text that ends in "m",
  // from am or pm. The second time must be exactly the one entered.
  await expect(
    page.getByRole("button", { name: new RegExp(`^Repeats on ${tomorrow} .*m, ${otherDay} 6:30 pm$`) }),
  ).toBeVisible();
  await pressButton("Save");
  // For a Wednesday, the second pattern looks for "Wed" followed by "6:30pm", which the cards
  // write without a space. A weekly series can have several matching cards, so the first one is
  // enough.
  for (const start of [`${tomorrow.slice(0, 3)} `, `${otherDay.slice(0, 3)} .* 6:30pm`]) {
    const name = new RegExp(`^Lakeside Weights ${start}`);
    await expect(page.getByRole("button", { name }).first()).toBeVisible();
  }
  // The pattern covers the fields for both the template and the series. `toEqual` on the whole
  // list requires one request of each kind, the template first, because the series refers to it.
  const requests = (await backend.listRequests()).flatMap(({ fields }) => fields);
  expect(requests.filter((field) => /^createClass/.test(field))).toEqual([
    "createClassDetail",
    "createClassSchedule",
  ]);

  // A member in a separate browser context has to find the class under tomorrow's tab, with the
  // price that the instructor entered.
  const member = await browser.newPage();
  await openAppAs(member, backend, "member", "/events");
  await member.getByRole("button", { exact: true, name: "Weights" }).click();
  await member.getByRole("tab", { name: /^Tomorrow/ }).click();
  const card = member.getByRole("button", { name: /Lakeside Weights/ }).first();
  await member.mouse.move(200, 500);
  await scrollUntilVisible(member, card, { y: 300 });
  await card.click();
  await expect(member.getByText(/\$19\.99/).first()).toBeVisible();
});

// Every field gets a value that differs from its default or from the template, so a value that is
// lost on the way shows up in the request at the end.
test("the form keeps all its values when pickers are opened and left, and when saving fails", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { chooseOption, fillField, pressButton, expectForm } = getFormActions(page);
  // The template is created through the API because only the form matters here. Its description,
  // "Big movements", is overwritten in the form below and must not come back.
  await executeAs(
    backend,
    "instructor",
    "mutation ($input: CreateClassDetailInput!) { createClassDetail(input: $input) { id } }",
    { input: { activityId: 1, description: "Big movements", name: "Lakeside Flow", photo: "" } },
  );
  await openAppAs(page, backend, "instructor", "/instructorMode/events/create", "INSTRUCTOR");
  await pressButton("Choose Class");
  await pressButton(/^Lakeside Flow/);
  await pressButton("Online");
  await chooseOption("In-person");
  await fillField("Add description", "Small movements");
  await fillField("Add equipment needed", "A towel");
  await fillField("Directions and notes", "Second door");
  await fillField("Price", "20");
  await pressButton("Add location");
  await page.getByRole("searchbox", { name: "Search" }).fill("union");
  await pressButton(/^Union Community Hall/);
  await pressButton(/^Capacity/);
  // A limited capacity needs a number. "Back" is refused until there is one, and the page stays
  // open.
  await chooseOption("Limited");
  await pressButton("Back");
  await dismissAlert(page, "Oops!");
  await fillField("# of attendees", "12");
  // Two quick taps must lead back by one page only. The next line needs the form and would fail if
  // the second tap had left it.
  await doubleTapButton(page, "Back");
  await pressButton(/^Duration/);
  await fillField("Duration (in minutes)", "45");
  await pressButton("Done");
  await pressButton(/^\w+day, /);
  // Ten years ahead is beyond the limit of two years. Escape then closes the picker without
  // changing the date.
  await fillField("Year", String(new Date().getFullYear() + 10));
  await expect(page.getByText("Please enter a date within the next 2 years")).toBeVisible();
  await page.keyboard.press("Escape");

  // The phone's back button leads back to the form for the class, and discards the changes on the current
  // page.
  for (const [row, change] of [
    ["Lakeside Flow", null],
    ["In-person", null],
    [/^Union Community Hall/, () => page.getByRole("searchbox", { name: "Search" }).fill("pier")],
    [/^Capacity/, () => chooseOption("Unlimited")],
    ["Public", null],
    ["All Levels", null],
  ] as const) {
    // Rows with `null` are only opened and left. On the other two pages, something is changed
    // first. The form must be hidden before going back, or else the check after it could pass
    // without the page ever having opened.
    await pressButton(row);
    await expect(page.getByRole("heading", { name: "Create Event" })).toBeHidden();
    await change?.();
    await page.goBack();
    await expectForm();
  }

  // The rejected save must leave the form open and unchanged, so that a second press is enough.
  await backend.rejectNext("createClass", "Not now");
  await pressButton("Save");
  await dismissAlert(page, "Oops!");
  await pressButton("Save");
  await expect(page.getByRole("heading", { name: "Create Event" })).toBeHidden();
  const [rejected, stored] = (await backend.listRequests()).filter(({ fields }) =>
    fields.includes("createClass"),
  );
  // Equal variables mean that the failure didn't alter any value. The comparison after it covers
  // the values that the loop tried to change: the hall and the capacity of 12 are still there.
  expect(stored?.variables).toEqual(rejected?.variables);
  // The price of 20 dollars is sent as 2000, in cents.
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

  // Open this page by its URL, so that no form is open below it. After the user has chosen the days, a form
  // for a new series opens.
  await openApp(page, backend, "/instructorMode/events/createRecurring");
  await pressButton("Choose a Day");
  await pressButton("Add");
  await pressButton("Back");
  await expect(page.getByRole("button", { name: /^Repeats on/ })).toBeVisible();
  // The pages for choosing other values also lead back to this form, even after a reload.
  await pressButton("Online");
  // After a reload, the page no longer has the form in memory, but choosing a value still has to
  // lead to the form for a series and not to the one for a single class.
  await page.reload();
  await chooseOption("Online");
  await pressButton("Choose Class");
  await page.reload();
  await pressButton("Back");
  // This button exists only on the form for a series. It no longer says "Repeats on", so the days
  // chosen before the reloads aren't filled in any more.
  await expect(page.getByRole("button", { name: "Set repeat rules" })).toBeVisible();
  // Create a class template while filling in the form for the series. The user then returns to this form.
  await pressButton("Choose Class");
  await page.reload();
  // This label has a lower-case "class", unlike the one that an instructor without templates sees.
  // Exact names are case-sensitive.
  await pressButton("Create a class");
  await pressButton("Activity Type");
  await page.reload();
  await pressButton("Weights");
  await pressButton("Add photo");
  await pressButton("Use Camera Roll");
  await pressButton("Lake");
  await fillField("Class title", "Lakeside Weights");
  await fillField("Add description", "Heavy things by the water");
  // A server or proxy may reject a whole request, for example because the photo is too large.
  await interceptRequests(page, "createClassDetail", (route) => route.fulfill({ status: 400 }));
  await pressButton("Save");
  // The pattern covers the whole text of the dialog, so it also fails if a technical error message
  // is added.
  await expect(page.getByRole("dialog")).toHaveText(/^Your class wasn’t saved\s*OK$/);
  await dismissAlert(page, "Your class wasn’t saved");
  // Removes the handler that answers with status 400, so that the second save reaches the backend.
  // The form for the template must have kept its values until then.
  await page.unroute("**/graphql");
  await pressButton("Save");
  // The new template is chosen, and the button for the repeat rules shows that this is still the
  // form for the series.
  await expect(page.getByRole("button", { name: "Lakeside Weights" })).toBeVisible();
  await expect(page.getByRole("button", { name: "Set repeat rules" })).toBeVisible();
  await pressButton("Cancel");
  await expect(page.getByRole("heading", { name: "My Schedule" })).toBeVisible();
});

// Here the values of a single class must outlast the reload.
test("on the web site, the form of a new class survives a reload, and leads back to the instructor's tabs", async ({
  baseURL,
  page,
}) => {
  const { fillField, pressButton, expectForm } = getFormActions(page);
  // This user has never chosen between member mode and instructor mode in this browser.
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "instructor", `/instructorMode/events/create?${WEB_SITE_PARAMS}`);
  await pressButton(/^Duration/);
  await fillField("Duration (in minutes)", "45");
  await pressButton("Done");
  await pressButton(/^\d+:\d\d [ap]m$/);
  await fillField("Hours", "11");
  // Only the hours and minutes are entered. Whether it is am or pm stays as it was, so the check
  // after the reload accepts both.
  await fillField("Minutes", "59");
  await pressButton("Done");
  await page.reload();
  await expectForm();
  await expect(page.getByRole("button", { name: /^11:59 [ap]m$/ })).toBeVisible();
  await expect(page.getByRole("button", { name: /^Duration/ })).toContainText("45 Minutes");
  // No instructor's page was open before the form, so "Cancel" can't simply go back and has to
  // open the schedule with its tabs.
  await pressButton("Cancel");
  await expect(page.getByRole("tab", { name: "Upcoming" })).toBeVisible();
});
