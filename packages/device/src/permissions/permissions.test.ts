/*
 * Tests the permission queue together with the simulated phone, whose prompts appear as dialogs
 * that the tests answer by pressing buttons. The phone's state is shared, so it is reset after
 * each test.
 */
import { openDialogs, pressDialogButton } from "../dialogs/index.jest";
import { phone } from "../simulator/phone";
import { permissions } from ".";

const flushPromises = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => phone.reset());

test("shows one prompt at a time, and shares its result with all requests for the same permission", async () => {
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

test("can request a permission again after an error", async () => {
  phone.setCallError("permissions.request", "No activity");
  await expect(permissions.request("contacts")).rejects.toThrow("No activity");
  // The failed request has left the queue and its error was swallowed there, so the next request
  // runs afresh instead of sharing the rejection.
  phone.setCallError("permissions.request", null);
  expect(await permissions.request("contacts")).toBe("granted");
});
