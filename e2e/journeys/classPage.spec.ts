/*
 * Checks in a browser what guests, members and instructors see on the page of a single class, from
 * a waiting live stream to a deleted class. A test first creates its own sandbox backend and puts
 * the class into the wanted state, then opens the app at a URL. To change a class under an open
 * page, a test edits the record first and then either pushes an event or lets the page connect, so
 * that the app finds the new state when it looks. Helpers that hold, drop or reject responses are
 * set up before the step that sends the request.
 */
import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  bookClass,
  dismissAlert,
  dropResponses,
  holdResponse,
  holdSocketMessages,
  openApp,
  openAppAs,
  scheduleLiveStream,
  test,
  waitForSubscription,
} from "./support.ts";

test("a class that was opened by its URL leads back to Explore", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = 1;
  // The heading that is expected below comes from this record, so the name has to be set before
  // the page loads it.
  await backend.changeRecord("classes", classId, { gymId: 1, instructorId: null, name: "Morning Flow" });
  await openApp(page, backend, `/events/${classId}`);
  await expect(page.getByRole("heading", { name: "Morning Flow" })).toBeVisible();
  // The page was opened directly, so the app has no earlier screen of its own to return to.
  await page.getByRole("button", { exact: true, name: "Back" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");
});

test("an open class page shows when the live stream starts and ends", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  // The records hold times in whole seconds, while Date.now() counts milliseconds: 1700000000123
  // becomes 1700000000.
  const now = Math.floor(Date.now() / 1000);
  const classId = await scheduleLiveStream(backend, { startTime: now });
  // Changes the record before it announces the change. In the reverse order, the app could react
  // to the event and still read the old state.
  const updateStream = async (changes: object) => {
    await backend.changeRecord("classes", classId, changes);
    await backend.pushEvent("liveStreamStatusUpdated", { id: classId, table: "classes" });
  };
  await openApp(page, backend, `/events/${classId}`);
  await expect(page.getByText(/• \d+ Waiting$/)).toBeVisible();
  // An event that is pushed before the page has subscribed could miss it, and the page would go on
  // showing "Waiting".
  await waitForSubscription(backend, "EventProfile_liveStreamStatusUpdated");

  await updateStream({ liveStreamStartTime: now, muxLiveStreamStatus: "ACTIVE" });
  await expect(page.getByText(/• \d+ Watching$/)).toBeVisible();

  await updateStream({ liveStreamEndTime: now, muxLiveStreamStatus: "IDLE" });
  // The optional "s" accepts both "1 View" and "2 Views", because the number of viewers isn't
  // fixed here.
  await expect(page.getByText(/• \d+ Views?$/)).toBeVisible();
  // Viewers of the live stream don't have to subscribe until they reload the page.
  await expect(page.getByText(/^Subscribe to/)).toBeHidden();
  // The reload makes this a new visit to a stream that has already ended, so now the request to
  // subscribe is expected.
  await page.reload();
  await expect(page.getByText("Subscribe to Ines to attend their on-demand classes")).toBeVisible();
});

test("the class page refetches the class once to show a stream that started before it could receive events", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  const classId = await scheduleLiveStream(backend, { startTime: now + 300 });
  // Messages have to be held before the app opens its socket. Calling connect() later lets them
  // through.
  const connect = await holdSocketMessages(page);
  await openApp(page, backend, `/events/${classId}`);
  await expect(page.getByText(/• \d+ Waiting$/)).toBeVisible();
  // No event is pushed for this change, so the page can't show it unless it asks for the class
  // again.
  await backend.changeRecord("classes", classId, { liveStreamStartTime: now, muxLiveStreamStatus: "ACTIVE" });
  // Requests without a name, or for other screens, become an empty array, which flatMap removes.
  // The result is a plain list of strings.
  const listQueries = async () =>
    (await backend.listRequests()).flatMap(({ name }) => (name?.startsWith("EventProfile_") ? name : []));
  // Taken before connect(), so that the queries of the first load can be told apart from those
  // that the connection causes.
  const firstQueries = await listQueries();
  connect();
  await expect(page.getByText(/• \d+ Watching$/)).toBeVisible();
  const isRepeated = (name: string) => firstQueries.includes(name);
  // The slice drops the queries of the first load, and the filter then keeps the ones that ran
  // before. If [A, B] has grown to [A, B, C, A], the slice is [C, A] and the result is [A]. A
  // second refetch of the class would add another entry and fail the test, while a query that runs
  // for the first time is ignored.
  expect((await listQueries()).slice(firstQueries.length).filter(isRepeated)).toEqual([
    "EventProfile_classQuery",
  ]);
});

test("a link to an unknown or deleted class shows an error, with a button that leads to Explore", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openApp(page, backend, "/events/999999");
  await expect(page.getByRole("heading", { name: "Page not found" })).toBeVisible();
  await page.getByRole("button", { name: "Click here to go somewhere better" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toHaveAttribute("aria-selected", "true");

  // Unlike 999999, "abc" can't be an id at all. The error has to appear in this case too, without
  // a redirect to another URL.
  await openApp(page, backend, "/events/abc");
  await expect(page.getByRole("heading", { name: "Page not found" })).toBeVisible();
  await expect(page).toHaveURL(/\/events\/abc/);

  // The app also shows "Page not found" for a class whose recording was deleted.
  const now = Math.floor(Date.now() / 1000);
  // The stream began two hours ago and ended one hour ago, so it ran for 3600 seconds.
  const classId = await scheduleLiveStream(backend, { startTime: now - 7200 });
  const recorded = { liveStreamEndTime: now - 3600, liveStreamStartTime: now - 7200 };
  await backend.changeRecord("classes", classId, { ...recorded, isActive: false });
  await openApp(page, backend, `/events/${classId}`);
  await expect(page.getByRole("heading", { name: "Page not found" })).toBeVisible();

  // The instructor can still see the summary of this class, but it has no links to the class page or the editor.
  const instructor = await browser.newPage({ baseURL });
  // The instructor gets a page with a browser context of its own, which keeps this sign-in apart
  // from the guest's page.
  await openAppAs(instructor, backend, "instructor", `/events/${classId}/completed`);
  await expect(instructor.getByRole("heading", { name: "Class Deleted" })).toBeVisible();
  await instructor.getByText("First Light Flow").click();
  // The click on the title must not navigate either, which the unchanged URL shows.
  await expect(instructor.getByRole("button", { name: /^(View Class|Edit)$/ })).toHaveCount(0);
  await expect(instructor).toHaveURL(/completed/);
});

test("only the instructor of a class sees its booking codes", async ({ baseURL, browser, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) + 3600 });
  await bookClass(backend, "member", classId);
  const path = `/instructorMode/events/${classId}/profile`;
  await openAppAs(page, backend, "instructor", path, "INSTRUCTOR");
  // The anchors require the code right after the name, with at least five capitals or digits, as
  // in "Maya Brooks • AB12C".
  await expect(page.getByText(/^Maya Brooks • [A-Z0-9]{5,}$/)).toBeVisible();

  const otherPage = await browser.newPage({ baseURL });
  // The promise is created before the app opens but awaited afterwards. Awaiting it here would
  // block the test, because nothing has sent the request yet.
  const heldResponse = holdResponse(otherPage, "OwnClass_class");
  await openAppAs(otherPage, backend, "newcomer", path);
  const releaseResponse = await heldResponse;
  // The exact match rules out a name that is followed by a code. While the app doesn't know yet
  // whose class this is, it shows the attendee without one.
  await expect(otherPage.getByText("Maya Brooks", { exact: true })).toBeVisible();
  await releaseResponse();
  await expect(otherPage.getByRole("heading", { name: "Page not found" })).toBeVisible();
});

test("an instructor deletes a class, which disappears from their profile", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const now = Math.floor(Date.now() / 1000);
  // The booking supplies the one attendee whom the prompt mentions below.
  await bookClass(backend, "member", await scheduleLiveStream(backend, { startTime: now + 300 }));
  await openAppAs(page, backend, "instructor", "/i/inescalder4");
  const card = page.getByRole("button", { name: /^First Light Flow/ });
  await card.click();
  const pressButton = (name: string) => page.getByRole("button", { exact: true, name }).click();

  // The rejection applies to the first attempt. The class has to survive it, so that the same
  // button can be pressed again.
  await backend.rejectNext("deleteClass", "Not now");
  await pressButton("Delete this Class");
  await expect(page.getByText(/cancel it for 1 attendee\./)).toBeVisible();
  await pressButton("Yes");
  await dismissAlert(page, "Your class wasn’t deleted");
  // The second attempt runs without a response to the deletion, and the app is still expected to
  // return to the profile and leave out the class.
  await dropResponses(page, "deleteClass");
  await pressButton("Delete this Class");
  await pressButton("Yes");
  await expect(page).toHaveURL(/inescalder4/);
  // Wait for this heading before counting cards, because a profile that is still loading has no
  // card either.
  await expect(page.getByText("Ines's upcoming classes")).toBeVisible();
  await expect(card).toHaveCount(0);
});
