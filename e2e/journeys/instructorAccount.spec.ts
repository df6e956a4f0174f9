import { expect } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  openApp,
  openAppAs,
  pressButton,
  signIn,
  test,
  WEB_SITE_PARAMS,
} from "./support.ts";

const DASHBOARD = "/instructorMode";

test("an instructor abandons the payout setup, continues with an expired link, and finally completes it", async ({
  baseURL,
  context,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const expectHeading = (title: string) => expect(page.getByRole("heading", { name: title })).toBeVisible();
  const openPayouts = async (button: string) => {
    const newPage = context.waitForEvent("page");
    await pressButton(page, button);
    return newPage;
  };
  await openAppAs(page, backend, "newInstructor", DASHBOARD, "INSTRUCTOR");
  await pressButton(page, /payout account has not been setup/);
  await page.getByRole("radio", { name: "Canada" }).click();
  await backend.rejectNext("createPayoutAccountLink", "Not now");
  await pressButton(page, "Begin Setup");
  await dismissAlert(page, "Something went wrong - try again!");

  const abandonedPage = await openPayouts("Begin Setup");
  await abandonedPage.getByText("Back without finishing").click();
  await expectHeading("Something is Missing");

  const expiredPage = await openPayouts("Finish Setup");
  await expect(expiredPage.getByText("Canada")).toBeVisible();
  await backend.moveClock(3600);
  await expiredPage.getByRole("button", { name: "Finish setup" }).click();
  await expectHeading("Your Link Expired");

  const finishedPage = await openPayouts("Finish Setup");
  await expectHeading("Setup Payout Account");
  await finishedPage.getByRole("button", { name: "Finish setup" }).click();
  await dismissAlert(page, "Success!");
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
  await expect(page.getByText(/payout account has not been setup/)).toHaveCount(0);
});

test("the payout setup shows its success only once, although both an event and a link report it", async ({
  baseURL,
  context,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "newInstructor", "/instructorMode/settings", "INSTRUCTOR");
  await pressButton(page, "Payout Account");
  const openPayouts = async (button: string) => {
    const newPage = context.waitForEvent("page");
    await pressButton(page, button);
    return newPage;
  };
  await (await openPayouts("Begin Setup")).getByText("Back without finishing").click();
  const payoutsPage = await openPayouts("Finish Setup");
  await payoutsPage.getByRole("button", { name: "Finish setup" }).click();
  await dismissAlert(page, "Success!");
  await expect.poll(() => payoutsPage.isClosed()).toBe(true);
  await expect(page.getByRole("button", { exact: true, name: "Payout Account" })).toBeVisible();
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("on the web site, the payout pages lead back to the settings, and uploads open the site's own page", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const settings = `/instructorMode/settings?${WEB_SITE_PARAMS}`;
  await openAppAs(page, backend, "newInstructor", settings, "INSTRUCTOR");
  for (const linkText of ["Back without finishing", "Finish setup"]) {
    await pressButton(page, "Payout Account");
    await pressButton(page, "Begin Setup");
    await page.getByText(linkText).click();
  }
  await pressButton(page, "Payout Account");
  await expect(page.getByRole("button", { name: "Update Payout Account" })).toBeVisible();

  await page.route("https://www.quorvale.test/**", (route) => route.fulfill({ body: "Upload it here" }));
  await page.goto("/instructorMode/videos");
  await pressButton(page, "Upload a video");
  await expect(page).toHaveURL("https://www.quorvale.test/instructorMode/videos");
});

test("a new subscription price has to be confirmed, applies to members, and can't change again for a day", async ({
  baseURL,
  browser,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const priceField = page.getByRole("textbox", { name: "Monthly Subscription Price" });
  const savePrice = (text: string) => priceField.fill(text).then(() => pressButton(page, "Save"));
  await backend.changeRecord("instructorProducts", 1, { price: 999 });
  await openAppAs(page, backend, "instructor", "/instructorMode/settings", "INSTRUCTOR");
  await pressButton(page, "Subscription Settings");
  await expect(priceField).toHaveValue("$9.99");
  await priceField.press("End");
  await priceField.press("Backspace");
  await expect(priceField).toHaveValue("9.9");
  await savePrice("4.99");
  await expect(page.getByText("$5 minimum is required.")).toBeVisible();
  await dismissAlert(page, "Oops");

  // The server stores the price, but its response is lost.
  await dropResponses(page, "updateInstructorProductPrice");
  await savePrice("12.50");
  await expect(page.getByText(/change your subscription price to \$12\.5\./)).toBeVisible();
  await pressButton(page, "Confirm");
  await dismissAlert(page, "Success!");
  await page.unroute("**/graphql");
  const memberPage = await browser.newPage();
  await openAppAs(memberPage, backend, "newcomer", `/instructors/${getDemoUserId("instructor")}/subscribe`);
  await expect(memberPage.getByText("$12.50 / Month")).toBeVisible();

  await savePrice("13");
  await pressButton(page, "Confirm");
  await expect(page.getByText(/You can only change it once every 24 hours\.$/)).toBeVisible();
  await dismissAlert(page, "Your price wasn’t saved");
  await expect(priceField).toHaveValue("13");
});

test("an incomplete profile lists the missing fields until all of them are filled in", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const banner = page.getByText("Please fill out the following fields");
  await backend.changeRecord("users", getDemoUserId("newInstructor"), { location: null, photo: null });
  await openAppAs(page, backend, "newInstructor", DASHBOARD, "INSTRUCTOR");
  await pressButton(page, /profile is incomplete/);
  await expect(banner).toContainText("Photo\nBio\nMy City\nActivities", { useInnerText: true });

  await pressButton(page, /^Bio/);
  await expect(page.getByRole("button", { exact: true, name: "Save" })).toBeDisabled();
  await page.getByRole("textbox", { name: "Bio" }).fill("I teach by the sea.");
  await backend.rejectNext("updateInstructorBio", "Not now");
  await pressButton(page, "Save");
  await dismissAlert(page, "Something went wrong");
  await dropResponses(page, "updateInstructorBio");
  await pressButton(page, "Save");
  await expect(page.getByRole("button", { name: /^Bio.*I teach by the sea\./ })).toBeVisible();

  await pressButton(page, /^My City/);
  await page.getByRole("searchbox", { name: "Search" }).fill("bost");
  await pressButton(page, /^Boston/);
  await expect(page.getByRole("button", { name: /^My City.*Boston, MA/ })).toBeVisible();

  await pressButton(page, /^Activities/);
  await pressButton(page, "Save");
  await dismissAlert(page, "Please select at least 1 activity");
  await page.getByRole("checkbox", { exact: true, name: "Yoga" }).click();
  await page.getByRole("checkbox", { exact: true, name: "Boxing" }).click();
  await dropResponses(page, "updateInstructorActivities");
  await pressButton(page, "Save");
  await expect(page.getByRole("button", { name: /^Activities.*Yoga, Boxing/ })).toBeVisible();

  for (const isRejected of [true, false]) {
    if (isRejected) await backend.rejectNext("uploadUserPhoto", "Not now");
    await pressButton(page, "Change photo");
    await pressButton(page, "Use Camera Roll");
    await pressButton(page, "Lake");
    if (isRejected) await dismissAlert(page, "Your photo wasn’t saved");
  }
  await expect(banner).toHaveCount(0);
  await pressButton(page, "Back");
  await expect(page.getByRole("tab", { name: "Home" })).toBeVisible();
  await expect(page.getByText(/profile is incomplete/)).toHaveCount(0);
});

test("a second instructor on the same phone sees no data of the first one", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  const createdTime = Math.floor(Date.now() / 1000);
  await backend.changeRecord("tips", 1, {
    amount: 5,
    createdTime,
    instructorId: getDemoUserId("instructor"),
  });
  await openApp(page, backend);
  await signIn(page, demoAccounts.instructor.phoneNumber);
  await pressButton(page, "Yes, Switch");
  await expect(page.getByText(/^\$[1-9]\d*\.\d\d$/)).toBeVisible();
  await pressButton(page, "Ines Calder");
  await backend.rejectNext("createPayoutAccountLink", "Not now");
  await pressButton(page, "Payout Account");
  await pressButton(page, "Try Again");
  await expect(page.getByRole("button", { name: "Update Payout Account" })).toBeEnabled();
  await pressButton(page, "Back");
  await pressButton(page, "Sign Out");
  await page.getByRole("dialog").getByRole("button", { name: "Sign Out" }).click();

  await signIn(page, demoAccounts.newInstructor.phoneNumber);
  await pressButton(page, "Yes, Switch");
  await expect(page.getByText(/^\$\d+\.\d\d$/)).toHaveText("$0.00");
  await pressButton(page, "Theo Lang");
  await expect(page.getByText("View my instructor profile")).toBeVisible();
  await expect(page.getByText("Ines")).toHaveCount(0);
  await pressButton(page, "Payout Account");
  await expect(page.getByRole("button", { name: "Begin Setup" })).toBeVisible();
});
