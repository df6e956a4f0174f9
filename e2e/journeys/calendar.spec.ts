import { expect } from "@playwright/test";
import { createBackend } from "@quorvale/sandbox/src/control.ts";
import { bookClass, openAppAs, scheduleLiveStream, test } from "./support.ts";

test("a member syncs the booked classes with the calendar, removes them and syncs them again, without duplicates", async ({
  baseURL,
  page,
}) => {
  const backend = await createBackend(baseURL ?? "");
  const names = ["First Light Flow", "Evening Stretch"];
  for (const name of names) {
    const id = await scheduleLiveStream(backend, { name, startTime: Math.floor(Date.now() / 1000) + 3600 });
    await bookClass(backend, "newcomer", id);
  }
  await page.addInitScript(() => {
    globalThis.phoneState = { permissions: { calendar: "blocked" } };
  });
  await openAppAs(page, backend, "newcomer", "/mySchedule?platform=ios");
  const listEvents = () =>
    page.evaluate(() =>
      Object.values(globalThis.phone?.state.calendars.events ?? {}).map(({ title }) => title),
    );
  const pressButton = (name: string) => page.getByRole("button", { exact: true, name }).click();
  const syncCalendar = async () => {
    await pressButton("Sync With Calendar");
    await pressButton("Default - Personal");
    await expect(page.getByRole("button", { name: "Syncing With Calendar" })).toBeEnabled();
    expect((await listEvents()).sort()).toEqual([...names].sort());
  };
  await pressButton("Sync With Calendar");
  await pressButton("Open Settings");
  await page.getByLabel("Calendar", { exact: true }).check();
  await pressButton("‹ Quorvale");
  await syncCalendar();
  await pressButton("Syncing With Calendar");
  await pressButton("Yes");
  await expect(page.getByRole("button", { exact: true, name: "Sync With Calendar" })).toBeVisible();
  expect(await listEvents()).toEqual([]);
  await syncCalendar();

  await page.goto("/mySchedule?platform=android");
  await expect(page.getByRole("button", { name: /^First Light Flow/ })).toBeVisible();
  await expect(page.getByRole("button", { name: /With Calendar$/ })).toBeHidden();
});
