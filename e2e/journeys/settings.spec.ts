import { expect, type Page } from "@playwright/test";
import { demoAccounts, getDemoUserId } from "@quorvale/sandbox/src/areas/accounts/demoAccounts.ts";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import {
  dismissAlert,
  dropResponses,
  openApp,
  openAppAs,
  pressButton,
  signIn,
  signInAtPrompt,
  test,
  trackSockets,
} from "./support.ts";

/** Returns everything that the page has stored in the browser. Encrypted values stay encrypted. */
const readStorage = (page: Page): Promise<string> =>
  page.evaluate(async () => {
    const finish = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const stored: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name = "" } of await indexedDB.databases()) {
      const database = await finish(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        stored.push(await finish(database.transaction(store).objectStore(store).getAll()));
      }
      database.close();
    }
    return JSON.stringify(stored, (_, value) =>
      value instanceof ArrayBuffer ? new TextDecoder().decode(value) : value,
    );
  });

test("the theme and the login survive a reload, and no data of the member survives a sign-out", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const sockets = trackSockets(page);
  const tabWithBadge = page.getByRole("tab", { name: /new$/ });
  const bookedClass = page.getByRole("button", { name: /at \d+:\d\d[ap]m/ });

  await openApp(page, backend);
  await signIn(page, demoAccounts.member.phoneNumber);
  await expect(tabWithBadge).toBeVisible();
  await page.getByRole("tab", { name: "Saved" }).click();
  await expect(bookedClass.first()).toBeVisible();

  await pressButton(page, "Maya Brooks");
  await pressButton(page, "Theme");
  await page.getByRole("radio", { name: "Dark" }).click();
  // Forget the page's socket, because Playwright doesn't report that the reload closes it.
  sockets.length = 0;
  await page.reload();
  await expect(page.getByRole("radio", { name: "Dark" })).toBeChecked();
  await expect(page.getByRole("heading", { name: "Theme Settings" })).toHaveCSS(
    "color",
    "rgb(255, 255, 255)",
  );
  await pressButton(page, "Back");
  await expect(page.getByRole("button", { name: "Maya Brooks" })).toBeVisible();
  await expect.poll(() => sockets.length).toBeGreaterThan(0);
  const socket = sockets.at(-1);
  expect(socket?.authToken).toBeTruthy();
  expect(await readStorage(page)).not.toContain(socket?.authToken);

  await pressButton(page, "Sign Out");
  await page.getByRole("dialog").getByRole("button", { name: "Sign Out" }).click();
  await expect(page.getByRole("tab")).toHaveText(["Explore", "Saved", "Activity"]);
  await expect.poll(() => socket?.isClosed()).toBe(true);
  await expect.poll(() => readStorage(page)).not.toContain("Maya");

  await signIn(page, demoAccounts.newcomer.phoneNumber);
  await expect(page.getByRole("button", { exact: true, name: "Nora Quinn" })).toBeVisible();
  await expect(tabWithBadge).toHaveCount(0);
  await page.getByRole("tab", { name: "Saved" }).click();
  await expect(page.getByText("No Activities Added")).toBeVisible();
  await expect(bookedClass).toHaveCount(0);
  await expect(page.getByText("Maya")).toHaveCount(0);
});

test("the privacy setting is the one that was pressed last, or the server's one if saving fails", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const publicOption = page.getByRole("radio", { name: "Public" });
  const privateOption = page.getByRole("radio", { name: "Private" });
  let requestRelease = Promise.withResolvers<void>();
  await page.route(
    (url) => url.pathname.endsWith("/graphql"),
    async (route) => {
      if (route.request().postData()?.includes("isPrivate")) await requestRelease.promise;
      await route.fallback();
    },
  );
  await backend.changeRecord("users", getDemoUserId("newcomer"), { isPrivate: null });
  await openAppAs(page, backend, "newcomer", "/privacySettings");
  await expect(publicOption).not.toBeChecked();
  requestRelease.resolve();
  await expect(publicOption).toBeChecked();

  await backend.rejectNext("markAccountAsPrivate", "Not now");
  await privateOption.click();
  await dismissAlert(page, "Something went wrong");
  await expect(publicOption).toBeChecked();

  requestRelease = Promise.withResolvers();
  const heldRequest = page.waitForRequest((request) => /markAccountAsPrivate/.test(request.postData() ?? ""));
  await privateOption.click();
  await heldRequest;
  await expect(publicOption).toBeChecked();
  await publicOption.click();
  await privateOption.click();
  await publicOption.click();
  await expect(publicOption).toBeChecked();
  requestRelease.resolve();
  const listPrivacyChanges = async () =>
    (await backend.listRequests()).flatMap(({ name }) => name?.match(/markAccountAs(\w+)/)?.[1] ?? []);
  await expect.poll(listPrivacyChanges).toEqual(["Private", "Private", "Public"]);
  await page.reload();
  await expect(publicOption).toBeChecked();
});

test("a guest who opens Saved logs in and returns to it, even after another user has signed out", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const title = page.getByRole("heading", { name: "Saved" });
  await openApp(page, backend, "/mySchedule");
  await signInAtPrompt(page, demoAccounts.member.phoneNumber);
  await expect(title).toBeVisible();
  await openApp(page, backend, "/settings");
  await pressButton(page, "Sign Out");
  await page.getByRole("dialog").getByRole("button", { name: "Sign Out" }).click();
  await expect(page.getByRole("tab", { name: "Explore" })).toBeVisible();
  await page.goBack();
  await signInAtPrompt(page, demoAccounts.newcomer.phoneNumber);
  await expect(title).toBeVisible();
});

test("an unconfirmed suggestion is sent again only if the member confirms it", async ({ baseURL, page }) => {
  const backend = await createBackend(baseURL ?? "");
  await openAppAs(page, backend, "member", "/suggestInstructor");
  await page.getByPlaceholder("First name*").fill("Anna");
  await page.getByPlaceholder("Last name*").fill("Lee");
  await dropResponses(page, "suggestInstructor");
  const submitButton = page.getByRole("button", { exact: true, name: "Submit" });
  await submitButton.click();
  await dismissAlert(page, "We didn’t get a response");
  await submitButton.click();
  const confirmDialog = page.getByRole("dialog", { name: "Your last attempt may have gone through" });
  await confirmDialog.getByRole("button", { name: "Not Now" }).click();
  await submitButton.click();
  await confirmDialog.waitFor();
  const fields = (await backend.listRequests()).flatMap((request) => request.fields);
  expect(fields.filter((field) => field === "suggestInstructor")).toHaveLength(1);
});
