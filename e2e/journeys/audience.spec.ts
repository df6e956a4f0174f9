import { expect } from "@playwright/test";
import { getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { type BackendControl, createBackend } from "@quorvale/sandbox/src/control.ts";
import { createClient } from "@quorvale/sandbox/src/testClient.ts";
import { openAppAs, pressButton, scheduleLiveStream, scrollUntilVisible, test } from "./support.ts";

/**
 * Adds two reviews by the instructor's first follower: one for this instructor, and one for another
 * instructor. Returns the name of the follower, who is on the last page of the list.
 */
const addReviews = async (backend: BackendControl, feedback: string, feedbackToOther: string) => {
  const { authToken, userId: instructorId } = await backend.signIn("instructor");
  type Feed = { usersFeed: { users: { id: number; firstname: string; lastname: string }[] } };
  const { usersFeed } = await createClient(backend.apiUrl, authToken).execute<Feed>(
    `query ($id: Int!) {
      usersFeed(input: { first: 100, orderBy: [{ field: SUBSCRIBED_TIME }], subscribedToInstructorId: $id }) {
        users { id firstname lastname }
      }
    }`,
    { id: instructorId },
  );
  const follower = usersFeed.users.at(-1);
  if (!follower) throw new Error("The instructor has no followers");
  const reviews = [
    { feedback, id: 1, instructorId },
    { feedback: feedbackToOther, id: 2, instructorId: getDemoUserId("newInstructor") },
  ];
  for (const { id, ...review } of reviews) {
    const classId = await scheduleLiveStream(backend, { startTime: Math.floor(Date.now() / 1000) - 7200 });
    await backend.changeRecord("classes", classId, { instructorId: review.instructorId });
    await backend.changeRecord("classReviews", id, { ...review, classId, userId: follower.id });
  }
  return `${follower.firstname} ${follower.lastname}`;
};

test("an instructor finds a follower in the list and sees their reviews of the instructor's own classes", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const feedback = "I sleep well after it";
  const feedbackToOther = "I never finish it";
  const name = await addReviews(backend, feedback, feedbackToOther);
  await openAppAs(page, backend, "instructor", "/instructorMode", "INSTRUCTOR");
  await pressButton(page, "View All 81 Followers");

  const showMoreButton = page.getByRole("button", { name: "Show More" });
  const follower = page.getByRole("button", { name: new RegExp(`^${name}`) }).last();
  await page.mouse.move(200, 500);
  await scrollUntilVisible(page, showMoreButton, { y: 4000 });
  await showMoreButton.click();
  await expect(showMoreButton).toBeHidden();
  await scrollUntilVisible(page, follower, { y: 4000 });
  await follower.click();

  await expect(page.getByText("FOLLOWED ON")).toBeVisible();
  await page.getByRole("tab", { name: "Reviews" }).click();
  await expect(page.getByText(feedback)).toBeVisible();
  await expect(page.getByText(feedbackToOther)).toBeHidden();

  await pressButton(page, "Back");
  await expect(follower).toBeInViewport();
  await page.getByRole("searchbox", { name: "Search" }).fill("Maya Brooks");
  await expect(page.getByRole("button", { name: /^Message/ })).toHaveCount(1);
});

test("a member who isn't an instructor has no followers or subscribers on the dashboard", async ({
  baseURL,
  page,
}) => {
  await openAppAs(page, await createBackend(baseURL ?? ""), "member", "/instructorMode");
  await expect(page.getByText("No Followers Yet...")).toBeVisible();
  await expect(page.getByText("No Subscribers Yet...")).toBeVisible();
});

test("the total of tips is hidden if they fail to load, and each month lists its own tips", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const date = new Date();
  date.setDate(0);
  const createdTime = Math.floor(date.getTime() / 1000);
  await backend.changeRecord("tips", 1, {
    amount: 77,
    createdTime,
    instructorId: getDemoUserId("instructor"),
  });
  await backend.rejectNext("tipsFeed", "Out of order");
  await openAppAs(page, backend, "instructor", "/instructorMode", "INSTRUCTOR");
  const total = page.getByText(/^\$\d+\.\d\d$/);
  await page.getByText("Something went wrong").waitFor();
  await expect(total).toBeHidden();
  await pressButton(page, "Try Again");
  await expect(total).toBeVisible();

  await pressButton(page, "View Tips >");
  const lastMonth = date.toLocaleDateString("en", { month: "short" });
  await page.getByRole("tab", { name: lastMonth }).click();
  await expect(page.getByRole("tab", { name: lastMonth })).toHaveAttribute("aria-selected", "true");
  await expect(page.getByRole("button", { name: new RegExp(`${lastMonth} \\d+ \\$77\\.00$`) })).toBeVisible();
});
