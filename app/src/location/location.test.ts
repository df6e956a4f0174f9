import { phone } from "@quorvale/device/src/simulator/phone";

test("each request checks the permission again after an error or a denial, and later ones share one watch", async () => {
  phone.setCallError("permissions.check", "The phone is busy");
  const { getCurrentPosition } = await import(".");
  const unknown = { latitude: null, longitude: null };
  expect(await getCurrentPosition()).toEqual(unknown);
  phone.setCallError("permissions.check", null);
  phone.state.permissions.location = "denied";
  expect(await getCurrentPosition()).toEqual(unknown);
  phone.state.permissions.location = "granted";
  const { position } = phone.state;
  expect(await Promise.all([getCurrentPosition(), getCurrentPosition()])).toEqual([position, position]);
  expect(await getCurrentPosition()).toEqual(position);
  const calls = phone.calls.filter(({ service }) => service !== "crashReports").map(({ name }) => name);
  expect(calls).toEqual(["check", "check", "check", "watchPosition"]);
});
