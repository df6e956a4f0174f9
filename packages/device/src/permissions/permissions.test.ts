import { openDialogs, pressDialogButton } from "../dialogs/index.jest";
import { phone } from "../simulator/phone";
import { permissions } from ".";

const flushPromises = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => phone.reset());

test("asks one question at a time, and only once for all who want to know", async () => {
  phone.state.permissions = { location: "ask", camera: "ask" };
  const statuses = Promise.all([
    permissions.request("location"),
    permissions.request("camera"),
    permissions.request("location"),
    permissions.check("camera"),
  ]);
  await flushPromises();
  expect(openDialogs).toHaveLength(1);
  pressDialogButton("Don't allow");
  await flushPromises();
  expect(openDialogs.map(({ label }) => label)).toEqual([
    "Allow Quorvale to take pictures and record video?",
  ]);
  pressDialogButton("Allow");
  expect(await statuses).toEqual(["denied", "granted", "denied", "granted"]);
  expect(await permissions.check("location")).toBe("denied");
});

test("asks again after a question that failed", async () => {
  phone.fail("permissions.request", "No activity");
  await expect(permissions.request("contacts")).rejects.toThrow("No activity");
  phone.fail("permissions.request", null);
  expect(await permissions.request("contacts")).toBe("granted");
});
