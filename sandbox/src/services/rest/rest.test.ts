/*
 * Walks through registration and login over HTTP, as one long story against a single sandbox. The
 * steps build on each other: the token from registration authorizes the later requests, and the
 * last login needs the phone number that was added before. A final GraphQL query checks that data
 * saved through the legacy endpoints is visible there too.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { startSandbox } from "../../index.ts";
import { createClient } from "../../testClient.ts";

test("a new member can register and log in with the legacy wizards", async (context) => {
  const sandbox = await startSandbox();
  context.after(sandbox.close);
  let token: unknown = null;
  // Sends a JSON content type only along with a body, because Fastify rejects an empty body of
  // that type. Responses can be plain text or JSON, so the header decides whether to parse them.
  const sendRequest = async (method: string, path: string, body?: object) => {
    const response = await fetch(`${sandbox.url}${path}`, {
      method,
      headers: { authorization: `Bearer ${token}`, ...(body && { "content-type": "application/json" }) },
      ...(body && { body: JSON.stringify(body) }),
    });
    const text = await response.text();
    return response.headers.get("content-type")?.includes("json") ? JSON.parse(text) : text;
  };
  const requestCode = (number: string, login: boolean) =>
    sendRequest("POST", "/phone/request_verification", { number, login });

  // Covers the three rejections: a malformed number, registration with a number that a member
  // already has, and login with a number that nobody has.
  assert.match(await requestCode("12", false), /^Invalid phone number/);
  assert.match(await requestCode("2025550102", false), /already in use/);
  assert.match(await requestCode("4155550123", true), /create an account/);
  // The response contains the normalized number, which the following steps use.
  const { number } = await requestCode("(415) 555-0123", false);
  assert.equal(number, "+14155550123");
  assert.match(await sendRequest("POST", "/phone/soft_verification", { number, code: "0" }), /code is wrong/);
  await sendRequest("POST", "/phone/soft_verification", { number, code: "12345" });

  const newUser = { email: "ann@example.com", firstName: "Ann", lastName: "Lee", number: null, image: null };
  const { message } = await sendRequest("POST", "/register", {
    ...newUser,
    email: "maya.brooks.2@example.com",
  });
  // Errors of "/register" arrive as JSON with a `message`, while the other endpoints send plain
  // text.
  assert.match(message, /already exists\./);
  // The token is still null here, so the request counts as signed out.
  assert.match(await sendRequest("GET", "/me"), /sign in/);
  token = await sendRequest("POST", "/register", newUser);
  // The same code works again after the soft verification.
  await sendRequest("POST", "/phone/check_verification", { number, code: "12345" });
  // Contains no profile fields, so the name must still be "Ann" afterwards.
  await sendRequest("PUT", "/me", { deviceid: "1", devicePlatform: "ios", pushAllowed: true });
  const homeLocation = { state: "Virginia", county: null, country: "United States", zip: null };
  await sendRequest("PUT", "/set_location", {
    ...homeLocation,
    city: "Arlington",
    latitude: 38.88,
    longitude: -77.09,
  });
  const [activity] = await sendRequest("GET", "/activities");
  await sendRequest("POST", "/preferences", { preferences: [activity.id] });
  assert.deepEqual(await sendRequest("GET", "/preferences_fav"), [activity]);

  const { id, username, firstname } = await sendRequest("GET", "/me");
  assert.deepEqual([username, firstname], ["ann@example.com", "Ann"]);
  const query = `{ user(input: { id: ${id} }) { phoneNumber location { city } quickPicks { id } } }`;
  assert.deepEqual(await createClient(sandbox.url, String(token)).execute(query), {
    user: { phoneNumber: number, location: { city: "Arlington" }, quickPicks: [{ id: activity.id }] },
  });
  await requestCode(number, true);
  // Logging in by phone must lead to the same account, and returns the same token as registration.
  assert.equal(await sendRequest("POST", "/login/phone", { number, code: "12345" }), token);
});
