import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { store } from "../store";
import { RestError, restClient } from ".";

const { setAuthToken } = reduxStore.user.actions;
const { setBaseUrl } = reduxStore.network.actions;

const fetchMock = jest.spyOn(globalThis, "fetch");
const mockResponse = (body: string, status = 200) =>
  fetchMock.mockResolvedValueOnce(new Response(body, { status }));

beforeEach(() => {
  fetchMock.mockReset();
  jest.spyOn(console, "error").mockReset();
  store.dispatch(setBaseUrl("https://api.test"));
  store.dispatch(setAuthToken({ token: "secret-token" }));
});

test.each([
  ["GET", "/coupon?coupon=A%26B", null, () => restClient.getCoupon("A&B")],
  ["GET", "/feed?user_feed=false", null, () => restClient.getFeed()],
  ["GET", "/v2/gyms?limit=-1", null, () => restClient.getGyms({ lat: 38.9, long: 0, limit: -1 })],
  ["GET", "/v2/gyms?lat=1&long=2", null, () => restClient.getGyms({ lat: 1, long: 2 })],
  ["GET", "/buddy_pass/sent", null, () => restClient.sentBuddyPass({ since: null })],
  ["GET", "/classes/7", null, () => restClient.showClass(7)],
  ["POST", "/password/reset_request?email=a%2Bb", null, () => restClient.postPasswordResetRequest("a+b")],
  ["DELETE", "/dependent", { id: 4 }, () => restClient.removeDependent(4)],
  ["PUT", "/checkin", { description: null, checkin_id: 5 }, () => restClient.editCheckin(5)],
  ["POST", "/groups/1/member", { user_id: 2 }, () => restClient.addGroupMember({ groupId: 1, userId: 2 })],
  ["POST", "/invite/3/accept", { inviteId: 3 }, () => restClient.acceptInvite({ inviteId: 3 })],
])("%s %s", async (method, path, body, call) => {
  mockResponse("{}");
  await call();
  const [url, request] = fetchMock.mock.calls[0] ?? [];
  expect(url).toBe(`https://api.test${path}`);
  expect(request).toMatchObject({
    credentials: "omit",
    headers: { Authorization: "Bearer secret-token" },
    method,
  });
  expect(request?.body).toBe(body ? JSON.stringify(body) : undefined);
});

test("each request uses the current server and the current user's token", async () => {
  store.dispatch(reduxStore.logout.actions.logout());
  mockResponse('[{"id":1,"name":"Yoga"}]');
  expect(await restClient.getActivities()).toEqual([{ id: 1, name: "Yoga" }]);
  expect(fetchMock).toHaveBeenCalledWith(
    "http://sandbox.test/activities",
    expect.objectContaining({ headers: { Authorization: "Bearer null" } }),
  );
});

test("an error contains the server's response, but neither the token nor the request's content", async () => {
  mockResponse("wrong code", 403);
  const rejection = await restClient.softVerification("202 555 0199", "98765").catch((error) => error);
  expect(rejection).toBeInstanceOf(RestError);
  expect(rejection).toMatchObject({ status: 403, body: "wrong code" });
  fetchMock.mockRejectedValueOnce(new TypeError("https://api.test with secret-token"));
  const networkError = await restClient.softVerification("202 555 0199", "98765").catch((error) => error);
  expect(networkError).toMatchObject({ message: "Network Error", status: undefined, body: undefined });
  for (const error of [rejection, networkError]) {
    const serializedError = JSON.stringify(error, Object.getOwnPropertyNames(error));
    expect(serializedError).not.toMatch(/secret-token|0199|98765/);
  }
});

test("a request without a response fails like one without a connection", async () => {
  jest.useFakeTimers();
  fetchMock.mockImplementationOnce(
    (_, request) =>
      new Promise((_resolve, reject) => request?.signal?.addEventListener("abort", reject, { once: true })),
  );
  const activities = restClient.getActivities().catch((error) => error);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await activities).toMatchObject({ message: "Network Error" });
  jest.useRealTimers();
});

const GENERAL = "Something went wrong. Please try again.";

test.each([
  [
    "register",
    () => restClient.register("a@b.test", "A", "B", null, null),
    '{"message":"a@b.test already exists."}',
    "a@b.test already exists.",
  ],
  [
    "register",
    () => restClient.register("a@b.test", "A", "B", null, null),
    '{"message":"Bad row 5"}',
    GENERAL,
  ],
  ["login", () => restClient.login("1", "2"), "That code is wrong", "That code is wrong"],
  ["login", () => restClient.login("1", "2"), "", GENERAL],
  [
    "loginWithFacebook",
    () => restClient.loginWithFacebook("t"),
    '{"message":"No such member"}',
    "No such member",
  ],
])("%s fails with a message for the user", async (_name, call, body, message) => {
  mockResponse(body, 400);
  await expect(call()).rejects.toThrow(new Error(message));
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain("a@b.test");
  fetchMock.mockRejectedValueOnce(new TypeError("offline"));
  await expect(call()).rejects.toThrow(new Error(GENERAL));
});

test("addToPlaylist returns the error if the server rejects a class", async () => {
  mockResponse('"full"', 409);
  expect(await restClient.addToPlaylist(1, null)).toEqual({ error: "full" });
});
