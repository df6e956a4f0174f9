/*
 * Drives the instructor's form for a class that already exists through a browser: editing it,
 * cancelling it, and what stays possible once it is live, late or over. Each test creates its own
 * backend, fills it through the API or by changing records directly, and then works in the page as
 * an instructor. The results are checked on the pages and, in several tests, in the variables of
 * the requests that the backend recorded. Some tests open a second page as a member, to see what
 * the change looks like to someone who booked or is waiting. Failures are arranged just before the
 * press that should meet them, so the order of these lines matters.
 */
import { expect, type Page } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import {
  bookClass,
  dismissAlert,
  dropResponses,
  openApp,
  openAppAs,
  scheduleLiveStream,
  test,
  waitForSubscription,
} from "./support.ts";

/**
 * Playwright applies `exact` only to string names, so a regular expression can match a label that
 * also contains changing details. `pressButton` takes the first match, because a series puts
 * several buttons with the same class name on one page, and a click on more than one match would
 * throw.
 */
const getFormActions = (page: Page) => ({
  chooseOption: (name: string) => page.getByRole("radio", { exact: true, name }).click(),
  fillField: (name: string, text: string) => page.getByRole("textbox", { exact: true, name }).fill(text),
  pressButton: (name: string | RegExp) => page.getByRole("button", { exact: true, name }).first().click(),
});

/** Opens the notifications and expects `count` of the instructor's notifications to have this text. */
const expectNotifications = async (
  page: Page,
  backend: BackendControl,
  notificationText: string,
  count: number,
) => {
  // The count has to match exactly, so a notification that was sent twice fails the test just like
  // a missing one.
  await openApp(page, backend, "/notifications");
  await expect(page.getByText(`Theo Lang ${notificationText}`)).toHaveCount(count);
};

/**
 * Returns 10:00 in the time zone of the test process. `setDate` carries over the end of a month,
 * so one day after 31 January is 1 February. Seconds and milliseconds are zero, so dividing the
 * time by 1000 gives a whole number.
 */
const getMorning = (daysFromNow: number) => {
  const date = new Date();
  date.setDate(date.getDate() + daysFromNow);
  date.setHours(10, 0, 0, 0);
  return date;
};

const SCHEDULE_PATH = "/instructorMode/schedule";
/**
 * `expectNotifications` puts the instructor's name in front of this text.
 */
const CANCELLED_TEXT = "cancelled a class you had on your schedule";

/**
 * Schedules a weekly series on two weekdays, starting tomorrow. Two members book the first class of each
 * weekday. Returns the ids of these classes.
 */
const scheduleSeries = async (backend: BackendControl) => {
  await backend.changeRecord("instructors", getDemoUserId("newInstructor"), { isApproved: true });
  const { authToken, userId } = await backend.signIn("newInstructor");
  const { execute } = createClient(backend.apiUrl, authToken);
  const { createClassDetail } = await execute<{ createClassDetail: { id: number } }>(
    "mutation ($input: CreateClassDetailInput!) { createClassDetail(input: $input) { id } }",
    { input: { activityId: 1, description: "Small movements", name: "Lake Flow", photo: "" } },
  );
  // If today is Monday, the rules are for TUESDAY and WEDNESDAY at 10:00, which are the times that
  // `getMorning(1)` and `getMorning(2)` return. The series may start an hour from now. Even at
  // 23:30 that is 00:30 on the next day, still before 10:00, so tomorrow's class isn't skipped.
  await execute(
    "mutation ($input: CreateClassScheduleInput!) { createClassSchedule(input: $input) { id } }",
    {
      input: {
        classDetailId: createClassDetail.id,
        description: "Small movements",
        directions: "Second gate",
        equipmentNeeded: "A towel",
        format: "IN_PERSON",
        googlePlaceId: "sligo-creek",
        hasLimitedCapacity: false,
        repeatRules: [getMorning(1), getMorning(2)].map((date) => ({
          day: date.toLocaleDateString("en", { weekday: "long" }).toUpperCase(),
          time: "10:00",
        })),
        startTime: Math.floor(Date.now() / 1000) + 3600,
      },
    },
  );
  // The two weekdays follow each other, so the two earliest classes are one of each weekday. The
  // next class of the first weekday comes a week later. The ascending order also means that the
  // first id belongs to tomorrow's class, which the test for editing relies on.
  const { classesFeed } = await execute<{ classesFeed: { classes: { id: number }[] } }>(
    "query ($input: ClassesFeedInput!) { classesFeed(input: $input) { classes { id } } }",
    {
      input: {
        first: 2,
        instructorId: userId,
        isOver: false,
        orderBy: { direction: "ASC", field: "startTime" },
      },
    },
  );
  const classIds = classesFeed.classes.map(({ id }) => id);
  // This makes four bookings: each of the two members books both classes.
  for (const account of ["member", "newcomer"] as const) {
    for (const id of classIds) {
      await bookClass(backend, account, id);
    }
  }
  return classIds;
};

// Each way of sending a change twice is provoked here: a rejected request, a lost response and a
// double click. The members must still get a single notification.
test("an instructor changes a class, and the members who have booked it are notified once", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const [classId] = await scheduleSeries(backend);
  const { chooseOption, fillField, pressButton } = getFormActions(page);
  await openAppAs(page, backend, "newInstructor", SCHEDULE_PATH, "INSTRUCTOR");
  // The first card has to be tomorrow's class. The `id` in the request that is checked below
  // confirms this.
  await pressButton(/^Lake Flow/);
  await pressButton("Edit");
  await pressButton(/^Duration/);
  // Clicks and types instead of using `fillField`, because the click itself should select the old
  // number. Without the selection, typing 90 would add digits to 60, for example 6090.
  await page.getByRole("textbox", { name: "Duration (in minutes)" }).click();
  // Wait until the browser has selected the number. A user wouldn't start to type before that.
  await expect.poll(() => page.evaluate(() => getSelection()?.toString())).toBe("60");
  await page.keyboard.type("90");
  await pressButton("Done");
  await pressButton(/^Sligo Creek Park/);
  await page.getByRole("searchbox", { name: "Search" }).fill("union");
  await pressButton(/^Union Community Hall/);
  await pressButton(/^Capacity/);
  await chooseOption("Limited");
  await fillField("# of attendees", "12");
  // The page's own "Back" button keeps the choice: the saved input below contains the capacity of
  // 12.
  await pressButton("Back");
  // The classes of a series are public unless the instructor changes that.
  await pressButton("Public");
  await expect(page.getByRole("radio", { checked: true })).toHaveAccessibleName(/^Public/);
  // The response to this request gets lost, but the form must still show "Unlisted" afterwards.
  // The input of `updateClass` below has no field for this choice, so saving the form wouldn't
  // make up for it.
  await dropResponses(page, "markClassVideosAsPrivate");
  await page.getByRole("radio", { name: /^Unlisted/ }).click();
  await pressButton("Back");
  await expect(page.getByRole("button", { exact: true, name: "Unlisted" })).toBeVisible();

  // The message is typed before the sheet is closed and opened again. It must survive this,
  // because the request below is expected to contain it as `note`.
  await pressButton("Save");
  await fillField("Message", "It may rain");
  await pressButton("Close");
  await pressButton("Save");
  // Only the two members who booked this one class count, not all four bookings of the series.
  await expect(page.getByText("Your 2 attendees will be notified about these changes")).toBeVisible();
  // The first attempt is rejected, and the form has to allow another one. The second attempt is a
  // double click whose response is lost.
  await backend.rejectNext("updateClass", "Not now");
  await pressButton("Confirm changes");
  await dismissAlert(page, "Something went wrong");
  await dropResponses(page, "mutation UpdateClassSchedule_updateClass");
  await page.getByRole("button", { name: "Confirm changes" }).dblclick();
  await expect(page.getByRole("heading", { exact: true, name: "Event" })).toBeVisible();
  await expect(page.getByRole("button", { name: /^Lake Flow .* 90 mins$/ })).toBeVisible();

  // Two requests are expected: the rejected one and a single one for the double click. The second
  // has to carry the complete form, including values that weren't touched, such as the directions.
  // `toEqual` also fails if the input has an additional field with a value.
  const sent = (await backend.listRequests()).filter(({ fields }) => fields.includes("updateClass"));
  expect(sent).toHaveLength(2);
  expect(sent[1]?.variables).toEqual({
    input: {
      capacity: 12,
      description: "Small movements",
      directions: "Second gate",
      duration: 90,
      equipmentNeeded: "A towel",
      googlePlaceId: "union-hall",
      hasLimitedCapacity: true,
      id: classId,
      name: "Lake Flow",
      note: "It may rain",
      skillLevel: "ALL_LEVELS",
      startTime: getMorning(1).getTime() / 1000,
    },
  });

  // Change the class on the server, as if the instructor had used another phone.
  await backend.changeRecord("classes", classId ?? 0, { totalCapacity: 14 });
  // The form must show 14, which is on the server now, and not the 12 that was saved from this
  // page before. The duration and the location are still those of the last save.
  await pressButton("Edit");
  for (const row of ["Duration 90 Minutes", /^Union Community Hall/, "Capacity 14 people"]) {
    await expect(page.getByRole("button", { name: row })).toBeVisible();
  }

  // Open this page by its URL, so that the form isn't open below it. "Back" still leads to the form. The form
  // also receives the user's choice after a reload.
  await openApp(page, backend, `/instructorMode/events/${classId}/capacity`);
  await pressButton("Back");
  await expect(page.getByRole("heading", { name: "Edit Event Details" })).toBeVisible();
  await pressButton(/^Union Community Hall/);
  // The reload discards what the page holds in memory, so the choice made after it can't depend on
  // a form that was open before.
  await page.reload();
  await page.getByRole("searchbox", { name: "Search" }).fill("sligo");
  await pressButton(/^Sligo Creek Park/);
  for (const row of ["Capacity 14 people", /^Sligo Creek Park/]) {
    await expect(page.getByRole("button", { name: row })).toBeVisible();
  }
  // "Cancel" doesn't lead back to the page for choosing a location, because the form has replaced that page.
  await pressButton("Cancel");
  await expect(page.getByRole("heading", { name: "Hello, Theo" })).toBeVisible();

  // `browser.newPage` creates a separate browser context, so the member's session doesn't replace
  // the instructor's.
  const member = await browser.newPage();
  await openAppAs(member, backend, "member", `/events/${classId}`);
  // Sligo Creek Park was chosen again after the save, but then the form was cancelled. The member
  // must therefore still see the location that was saved.
  await expect(member.getByText("Union Community Hall").first()).toBeVisible();
  await expectNotifications(member, backend, "changed the Lake Flow class you scheduled", 1);
  await expect(member.getByText("It may rain").first()).toBeVisible();
});

// The two members have booked one class on each of the two weekdays. Cancelling one weekday must
// affect only one of these bookings, and deleting the template must then cancel the other one.
test("an instructor cancels all classes on one weekday of a series, and then deletes the template", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await scheduleSeries(backend);
  const { fillField, pressButton } = getFormActions(page);
  // Returns the assertion object instead of awaiting a check, so that the callers can decide
  // between `not.toHaveCount(0)` and `toHaveCount(0)`.
  const expectWeekday = (date: Date) => {
    const weekday = date.toLocaleDateString("en", { weekday: "short" });
    return expect(page.getByRole("button", { name: `Lake Flow ${weekday} ` }));
  };
  await openAppAs(page, backend, "newInstructor", SCHEDULE_PATH, "INSTRUCTOR");
  await pressButton(/^Lake Flow/);
  await pressButton("Edit");
  // Change the time without saving it. The cancellation still uses the old time.
  await pressButton("10:00 am");
  // The form now says 11, but the texts of the cancellation below must say 10:00, since that is
  // when the classes on the server take place.
  await fillField("Hours", "11");
  await pressButton("Done");
  await pressButton("Cancel Class");
  await pressButton("Cancel This And All Future Events");
  await expect(page.getByText(/ @ 10:00 AM$/)).toBeVisible();
  await expect(page.getByText(/^and every \w+day at 10:00 am after that$/)).toBeVisible();
  await expect(page.getByText(/^Your attendees will be notified and refunded in full/)).toBeVisible();
  // One attempt is rejected and the next one loses its response. The single notification that the
  // member gets further down shows that the classes weren't cancelled twice.
  await backend.rejectNext("cancelClassRepeatRule", "Not now");
  await pressButton("Confirm changes");
  await dismissAlert(page, "Something went wrong");
  await dropResponses(page, "cancelClassRepeatRule");
  await pressButton("Confirm changes");
  await expect(page.getByRole("heading", { name: "My Schedule" })).toBeVisible();
  // The order of these two checks matters. A list that is still loading also has no classes on the
  // first weekday, so wait for classes on the second weekday before expecting none.
  await expectWeekday(getMorning(2)).not.toHaveCount(0);
  await expectWeekday(getMorning(1)).toHaveCount(0);

  const member = await browser.newPage();
  await openAppAs(member, backend, "member", "/");
  await expectNotifications(member, backend, CANCELLED_TEXT, 1);

  await openApp(page, backend, "/instructorMode/classes");
  await pressButton("Options for Lake Flow");
  await pressButton("Delete");
  await pressButton("Yes");
  await expect(page.getByRole("button", { name: /^Lake Flow/ })).toHaveCount(0);
  // The second weekday's classes are gone too, so the schedule is empty. The member's count rises
  // from 1 to 2, one for each booked class.
  await openApp(page, backend, SCHEDULE_PATH);
  await expect(page.getByRole("heading", { name: "It's empty in here..." })).toBeVisible();
  await expectNotifications(member, backend, CANCELLED_TEXT, 2);
});

// The status changes while the form is open, so both the rows of the form and an unsaved change
// have to adapt to it.
test("the time of a class can't change once it is live, and it can't be cancelled once it has ended", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { fillField, pressButton } = getFormActions(page);
  const now = Math.floor(Date.now() / 1000);
  // Both final requests are compared with these values. They show that the 90 minutes entered
  // below never reach the server.
  const stored = { duration: 60, startTime: now + 3600 };
  const id = await scheduleLiveStream(backend, stored);
  // The record has to change before the event is pushed. The event only names the record, so an
  // app that loads it in response must already find the new values.
  const updateStream = async (changes: Record<string, unknown>) => {
    await backend.changeRecord("classes", id, changes);
    await backend.pushEvent("liveStreamStatusUpdated", { id, table: "classes" });
  };
  // Waits for the page that follows a successful save before reading the list, because the request
  // might not have been recorded earlier. Without any matching request, this returns `undefined`,
  // and the comparison fails.
  const saveChanges = async () => {
    await pressButton("Save");
    await pressButton("Confirm changes");
    await expect(page.getByRole("heading", { name: "Hello, Ines" })).toBeVisible();
    return (await backend.listRequests()).findLast(({ fields }) => fields.includes("updateClass"))?.variables;
  };
  const path = `/instructorMode/events/${id}/edit`;
  await openAppAs(page, backend, "instructor", path, "INSTRUCTOR");
  // An event that is pushed before the app has subscribed could be missed, and the form would then
  // never learn that the stream has started.
  await waitForSubscription(backend, "UpdateClassSchedule_liveStreamStatusUpdated");

  const duration = page.getByRole("button", { name: /^Duration/ });
  await duration.click();
  // 0 and 721 are the first values outside the permitted range of 1 to 720 minutes.
  for (const [minutes, errorText] of [
    ["0", "A class must be at least 1 minute long"],
    ["721", "A class can be at most 720 minutes long"],
  ] as const) {
    await fillField("Duration (in minutes)", minutes);
    await expect(page.getByText(errorText)).toBeVisible();
    await expect(page.getByRole("button", { exact: true, name: "Done" })).toBeDisabled();
  }
  await fillField("Duration (in minutes)", "90");
  await pressButton("Done");
  // The stream starts while 90 minutes are chosen but not saved. The row disappears, and the first
  // confirmation is answered with "Too late". The next save sends the stored 60 minutes.
  await updateStream({ liveStreamStartTime: now });
  await expect(duration).toBeHidden();
  await expect(page.getByRole("button", { name: "Cancel Class" })).toBeVisible();
  await pressButton("Save");
  await pressButton("Confirm changes");
  await dismissAlert(page, "Too late");
  await pressButton("Close");
  // A title that consists only of a space counts as missing.
  await fillField("Class title", " ");
  await pressButton("Save");
  await dismissAlert(page, "Almost there...");
  await fillField("Class title", "Second Light Flow");
  expect(await saveChanges()).toMatchObject({ input: { ...stored, name: "Second Light Flow" } });

  await openApp(page, backend, path);
  await expect(page.getByRole("button", { name: "Cancel Class" })).toBeVisible();
  await waitForSubscription(backend, "UpdateClassSchedule_liveStreamStatusUpdated");
  await pressButton("Cancel Class");
  await pressButton("Cancel This Event");
  // The stream ends while the sheet for the cancellation is open. Waiting until "Cancel Class" has
  // disappeared ensures that the form has received the event before the cancellation is confirmed.
  await updateStream({ liveStreamEndTime: now });
  await expect(page.getByText("Cancel Class")).toBeHidden();
  await pressButton("Confirm changes");
  await dismissAlert(page, "Too late");
  await pressButton("Close");
  await fillField("Class title", "Last Light Flow");
  expect(await saveChanges()).toMatchObject({ input: { ...stored, name: "Last Light Flow" } });
});

// A new duration can still be saved for a live stream that is a minute late, but not for an
// in-person class whose planned start has passed.
test("a change that is confirmed after the planned start is saved if it is still possible, or else explained", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { fillField, pressButton } = getFormActions(page);
  // The clock has to be replaced before the app is opened, so that the app runs on the one that
  // the test can move.
  await page.clock.install();
  for (const format of ["IN_PERSON", "LIVE_STREAM"] as const) {
    // Reads the time from the page, because its clock is 11 minutes ahead of the test process in
    // the second round. The class starts 600 seconds later.
    const startTime = Math.floor((await page.evaluate(() => Date.now())) / 1000) + 600;
    const id = await scheduleLiveStream(backend, { startTime });
    // The helper schedules a live stream, so the format is set on the record to get an in-person
    // class with otherwise equal values.
    await backend.changeRecord("classes", id, { format });
    await openAppAs(page, backend, "instructor", `/instructorMode/events/${id}/edit`, "INSTRUCTOR");
    await pressButton(/^Duration/);
    await fillField("Duration (in minutes)", "90");
    await pressButton("Done");
    await pressButton("Save");
    await fillField("Message", "I am late");
    // "11:00" means 11 minutes, or 660 seconds, so the planned start was 60 seconds ago. The page
    // and the backend have separate clocks, and both have to move.
    await page.clock.fastForward("11:00");
    await backend.moveClock(660);
    await pressButton("Confirm changes");
    if (format === "IN_PERSON") {
      await dismissAlert(page, "Too late");
      await pressButton("Close");
      await expect(page.getByRole("button", { name: /^Duration/ })).toBeHidden();
      await pressButton("Save");
      await pressButton("Confirm changes");
    }
    await expect(page.getByRole("heading", { name: "Hello, Ines" })).toBeVisible();
    const sent = (await backend.listRequests()).findLast(({ fields }) => fields.includes("updateClass"));
    // The in-person class keeps its 60 minutes because the change came too late. The live stream
    // gets the 90 minutes. The message is kept in both cases, even though the first confirmation
    // for the in-person class fails.
    const duration = format === "IN_PERSON" ? 60 : 90;
    expect(sent?.variables).toMatchObject({ input: { duration, note: "I am late" } });
  }
});

test("a late class can't be shortened so much that it would be over, and waiting members see its new duration", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const { fillField, pressButton } = getFormActions(page);
  // The start was 2400 seconds, or 40 minutes, ago. With 60 minutes, the class has 20 minutes
  // left. With 30 it would have ended 10 minutes ago, and with 90 it has 50 minutes left.
  const id = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) - 2400 });
  const member = await browser.newPage();
  await openAppAs(member, backend, "member", `/events/${id}`);
  await expect(member.getByText("60 minutes")).toBeVisible();
  await openAppAs(page, backend, "instructor", `/instructorMode/events/${id}/edit`, "INSTRUCTOR");
  const changeDuration = async (minutes: string) => {
    await pressButton(/^Duration/);
    await fillField("Duration (in minutes)", minutes);
    await pressButton("Done");
    await pressButton("Save");
    await pressButton("Confirm changes");
  };
  await changeDuration("30");
  await dismissAlert(page, "Too late");
  await pressButton("Close");
  // The row stays, with the refused value, because the stream hasn't started and another duration
  // can still be saved.
  await expect(page.getByRole("button", { name: "Duration 30 Minutes" })).toBeVisible();
  await changeDuration("90");
  await expect(page.getByRole("heading", { name: "Hello, Ines" })).toBeVisible();
  // The member's page has been open since before the change and isn't reloaded, so the new
  // duration has to reach it by itself.
  await expect(member.getByText("90 minutes")).toBeVisible();
});
