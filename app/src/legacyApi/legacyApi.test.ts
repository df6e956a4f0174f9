import { phone } from "@quorvale/device/src/simulator/phone";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { store } from "../store";
import { LegacyApi } from ".";

const api = LegacyApi.getInstance();

/**
 * The server's responses by path. A number is the status of an error. Requests for other paths fail as if the
 * phone was offline.
 */
let responses: Record<string, unknown> = {};
const requests: { path: string; token: string; body: unknown }[] = [];

globalThis.fetch = async (url, { body, headers } = {}) => {
  const path = String(url).replace("http://sandbox.test", "");
  const { Authorization: token = "" } = headers as Record<string, string>;
  requests.push({ path, token, body: body && JSON.parse(String(body)) });
  const response = responses[path];
  if (response === undefined) throw new TypeError("fetch failed");
  return typeof response === "number" ? new Response("No", { status: response }) : Response.json(response);
};

const getRequestPaths = () =>
  requests.map(({ path }) => path).filter((path) => path !== "/graphql" && path !== "/me");

beforeEach(() => {
  store.dispatch(reduxStore.logout.actions.logout());
  responses = { "/me": 500 };
  requests.length = 0;
  phone.reset();
  for (const method of ["error", "warn"] as const) jest.spyOn(console, method).mockImplementation();
});

test("signing in stores the token, loads the user and sends the phone's details", async () => {
  responses["/login/phone"] = 403;
  await expect(api.login("+12025550102", "1")).rejects.toThrow("No");
  expect(store.getState().user.authToken).toBeNull();

  responses["/login/phone"] = "token";
  expect(await api.login("+12025550102", "12345")).toBe(true);
  expect(store.getState().user.authToken).toBe("token");
  await new Promise((resolve) => setTimeout(resolve));
  const [loadRequest, reportRequest] = requests.filter(({ path }) => path === "/me");
  expect(loadRequest).toMatchObject({ token: "Bearer token", body: undefined });
  expect(reportRequest?.body).toEqual({
    deviceid: expect.any(String),
    devicePlatform: "android",
    pushAllowed: true,
  });
  expect(phone.calls).toContainEqual(
    expect.objectContaining({ service: "analytics", input: { event: "logged_in" } }),
  );
});

test("a late response doesn't replace a user who has signed in since", async () => {
  responses["/login/phone"] = "late";
  responses["/register"] = "later";
  const outcomes = Promise.allSettled([
    api.login("+12025550102", "12345"),
    api.register("ada@a.test", "Ada", "May", "+12025550199", "12345", null),
  ]);
  store.dispatch(reduxStore.user.actions.setAuthToken({ token: "present", userId: 1 }));
  expect(await outcomes).toEqual([
    expect.objectContaining({ status: "rejected" }),
    expect.objectContaining({ status: "rejected" }),
  ]);
  expect(store.getState().user.authToken).toBe("present");
});

test("after a failed phone verification, a retry updates the account instead of creating another one", async () => {
  const register = (email: string, firstname = "Ada") =>
    api.register(email, firstname, "May", "+12025550199", "12345", null);
  responses["/register"] = "new-token";
  responses["/phone/check_verification"] = 500;
  await expect(register("ada@a.test")).rejects.toThrow();
  expect(store.getState().user.authToken).toBe("new-token");
  expect(api.getUnconfirmedEmail()).toBe("ada@a.test");

  await expect(register("ada@a.test")).rejects.toThrow();
  responses["/me"] = {};
  responses["/phone/check_verification"] = {};
  requests.length = 0;
  expect(await register("ada@a.test", "Adah")).toBe(true);
  expect(requests[0]).toMatchObject({ path: "/me", body: { firstname: "Adah", lastname: "May" } });
  expect(getRequestPaths()).toEqual(["/phone/check_verification"]);
  expect(api.getUnconfirmedEmail()).toBeUndefined();

  // The sign-up of the first account is complete, so the next call creates another account.
  requests.length = 0;
  expect(await register("ben@a.test")).toBe(true);
  expect(getRequestPaths()).toEqual(["/register", "/phone/check_verification"]);
});

test("activities that failed to load are requested again when they are next needed", async () => {
  api.init();
  expect(await api.getActivities()).toEqual([]);
  const yoga = { id: 1, name: "Yoga" };
  responses["/activities"] = [yoga];
  expect(await Promise.all([api.getActivities(), api.getActivities()])).toEqual([[yoga], [yoga]]);
  await api.getActivities();
  expect(getRequestPaths()).toEqual(["/activities", "/activities"]);
});

test("the next user never gets the previous one's favorites, even if the response is late", async () => {
  responses["/preferences_fav"] = [{ id: 1, name: "Yoga" }];
  const lateRequest = api.getPreferencesFav();
  await api.logout();
  await lateRequest;
  expect(api.preferencesFav).toBeUndefined();
  await api.getPreferencesFav();
  expect(api.preferencesFav).toHaveLength(1);
  await api.logout();
  expect(api.preferencesFav).toBeUndefined();
});

test("saving favorites succeeds even if they can't be refetched", async () => {
  responses["/preferences"] = { ok: true };
  expect(await api.postPreferences([1])).toEqual({ ok: true });
  responses["/preferences_fav"] = [{ id: 1, name: "Yoga" }];
  expect(await api.getPreferencesFav()).toHaveLength(1);
});

test("a contact's count includes the members of all their phone numbers", async () => {
  const contact = { familyName: "Calder", thumbnailPath: "" };
  phone.state.contacts = [
    {
      ...contact,
      givenName: "Ines",
      phoneNumbers: [{ number: "(202) 555-0104" }, { number: "+1 978 555 0141" }],
    },
    { ...contact, givenName: "Desk", phoneNumbers: [{ number: "911" }] },
  ];
  responses["/GET/contacts/count"] = [
    { phone: "+12025550104", contactCount: 2 },
    { phone: "+19785550141", contactCount: 3 },
  ];
  const contacts = await api.getContacts();
  expect(contacts.map(({ contactCount }) => contactCount)).toEqual([5, 0]);
  expect(requests.find(({ path }) => path === "/GET/contacts/count")?.body).toEqual({
    numbers: ["(202) 555-0104", "+1 978 555 0141", "911"],
  });
});

test("saves a home without a postal code, and returns false if that fails", async () => {
  const createAddressPart = (long_name: string) => ({ long_name });
  const place = {
    city: createAddressPart("Reston"),
    state: createAddressPart("Virginia"),
    county: {},
    country: createAddressPart("US"),
    zip: {},
  };
  const home = { ...place, latitude: 38.9, longitude: -77.3 };
  expect(await api.setUserLocation(home)).toBe(false);
  responses["/set_location"] = { ok: true };
  expect(await api.setUserLocation(home)).toEqual({ ok: true });
  expect(requests.at(-1)?.body).toMatchObject({ city: "Reston", county: null, zip: null, latitude: 38.9 });
});
