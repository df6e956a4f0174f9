/*
 * Tests registration, login and the visibility of user data at two levels. The first three tests
 * send GraphQL requests to one running sandbox, so records that they add or change stay there for
 * the tests after them. The last two create a backend of their own and call the rules directly,
 * which lets them inspect rows that a client couldn't read.
 */
import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import { buildSchema, getNamedType, isLeafType, isObjectType } from "graphql";
import { createBackend } from "../../backend/backend.ts";
import { connectToBackend } from "../../control.ts";
import { startSandbox } from "../../index.ts";
import { schemaText } from "../../server/graphql.ts";
import { createClient } from "../../testClient.ts";
import { getDemoUserId, verificationCode } from "./demoAccounts.ts";
import { addUser, findMemberByPhoneNumber, listUsers, registerMember, sendCode } from "./rules.ts";

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
before(async () => {
  sandbox = await startSandbox();
});
after(() => sandbox.close());

type SignInResult = { accessToken: string; user: { id: number; email?: string } };

test("a new member can register with a code, even after a rejected attempt, and log in again", async () => {
  const { execute } = createClient(sandbox.url);
  const phoneNumber = "(415) 555-0123";
  // Sends a complete, valid registration unless `changes` overrides a field, so each rejected case
  // differs from the accepted one in a single value.
  const submitRegistration = (changes = {}) =>
    execute<{ registerUser: SignInResult }>(
      "mutation ($input: RegisterUserInput!) { registerUser(input: $input) { accessToken user { id email } } }",
      {
        input: {
          phoneNumber,
          firstname: "Ann",
          lastname: "Lee",
          email: "ann@example.com",
          verificationCode: "12345",
          ...changes,
        },
      },
    );
  const sendCodeMutation =
    "mutation ($input: SendVerificationCodeInput!) { sendVerificationCode(input: $input) }";
  const checkCodeMutation =
    "mutation ($input: CheckVerificationCodeInput!) { checkVerificationCode(input: $input) }";

  // The third number belongs to the demo member: "202 555 0102" has no country code, so it is
  // parsed as the US number +12025550102.
  const rejectedNumbers = [
    [{ phoneNumber: "12" }, "Invalid phoneNumber provided"],
    [{ phoneNumber, shouldVerifyUser: true }, "No user found"],
    [{ phoneNumber: "202 555 0102", shouldVerifyNotUser: true }, "User found"],
  ] as const;
  for (const [input, message] of rejectedNumbers)
    await assert.rejects(execute(sendCodeMutation, { input }), { message });
  // The rejected requests above stop before `sendCode`, so no code is stored for this number and
  // even the right one fails.
  await assert.rejects(submitRegistration(), { message: "Invalid verificationCode provided" });

  await execute(sendCodeMutation, { input: { phoneNumber, shouldVerifyNotUser: true } });
  // A check only compares codes and never deletes them. That is why both checks can run at the
  // same time, and why the registration further down can still use the code.
  const results = ["54321", "12345"].map((verificationCode) =>
    execute(checkCodeMutation, { input: { phoneNumber, verificationCode } }),
  );
  assert.deepEqual(await Promise.all(results), [
    { checkVerificationCode: false },
    { checkVerificationCode: true },
  ]);
  // These cases fail before `deleteCodes` runs: three while the input is parsed and the last one
  // in `claimEmail`. The code therefore survives for the next attempt. The last name is one
  // character over the limit of 30, and the taken address has capitals to show that addresses are
  // compared in lower case.
  const rejectedChanges = [
    [{ firstname: " " }, "Invalid firstname provided"],
    [{ lastname: "x".repeat(31) }, "Lastname is too long"],
    [{ email: "ann" }, "Invalid email provided"],
    [{ email: "Maya.Brooks.2@example.com" }, "Email already taken"],
  ] as const;
  for (const [changes, message] of rejectedChanges)
    await assert.rejects(submitRegistration(changes), { message });

  const { registerUser } = await submitRegistration();
  assert.equal(registerUser.user.email, "ann@example.com");
  const newMember = createClient(sandbox.url, registerUser.accessToken);
  // The `User` resolvers return null for these fields to a stranger, so the query needs the new
  // member's own token. The number comes back in E.164 format, not as it was typed.
  assert.deepEqual(
    await newMember.execute("query ($id: Int) { user(input: { id: $id }) { email phoneNumber } }", {
      id: registerUser.user.id,
    }),
    {
      user: { email: "ann@example.com", phoneNumber: "+14155550123" },
    },
  );

  // The registration deleted the stored code, so the login needs another one. `shouldVerifyUser`
  // passes this time because the number now has a member.
  await execute(sendCodeMutation, { input: { phoneNumber, shouldVerifyUser: true } });
  const login = "mutation ($input: LoginInput!) { login(input: $input) { user { id } } }";
  const { login: session } = await execute<{ login: SignInResult }>(login, {
    input: { phoneNumber, verificationCode: "12345" },
  });
  assert.equal(session.user.id, registerUser.user.id);
});

test("only employees can log in to another user's account", async () => {
  const signIn = async (phoneNumber: string) => {
    const query = "mutation ($input: LoginInput!) { login(input: $input) { accessToken } }";
    const { login } = await createClient(sandbox.url).execute<{ login: SignInResult }>(query, {
      input: { phoneNumber, verificationCode: "12345" },
    });
    return createClient(sandbox.url, login.accessToken);
  };
  const proxyLoginMutation =
    'mutation { proxyLogin(input: { userId: 1, verificationCode: "12345" }) { user { firstname } } }';
  // The code is checked against the caller's own phone number, not against that of user 1. The
  // first caller is the demo member and is turned away before the code matters; the second is the
  // demo member of staff.
  await assert.rejects((await signIn("2025550102")).execute(proxyLoginMutation), /not allowed/);
  assert.deepEqual(await (await signIn("2025550106")).execute(proxyLoginMutation), {
    proxyLogin: { user: { firstname: "Nora" } },
  });
});

test("a stranger can only read the public fields of a user", async () => {
  const control = connectToBackend(sandbox.url);
  const userId = getDemoUserId("manager");
  const record = await control.readRecord("users", userId);
  // Replaces null by some value, because an empty field would look like a protected one.
  const changes = Object.entries(record).flatMap(([name, value]) => (value === null ? [[name, 2]] : []));
  // The filled-in values stay in the shared sandbox after this test.
  await control.changeRecord("users", userId, Object.fromEntries(changes));

  const type = buildSchema(schemaText).getType("User");
  assert.ok(isObjectType(type));
  // Builds the selection from the schema, so a field that is added to `User` is tested without a
  // change here. Scalars and enums take no selection, and other types ask for `__typename`. A
  // field with arguments gets `instructorId`, so one that doesn't accept this argument would make
  // the whole query invalid.
  const fields = Object.values(type.getFields()).map((field) => {
    const input = field.args.length > 0 ? "(instructorId: 4)" : "";
    return `${field.name}${input} ${isLeafType(getNamedType(field.type)) ? "" : "{ __typename }"}`;
  });
  const { execute } = createClient(sandbox.url, (await control.signIn("newcomer")).authToken);
  const { user } = await execute<{ user: Record<string, unknown> }>(
    `{ user(input: { id: ${userId} }) { ${fields.join(" ")} } }`,
  );
  // Only add a field that everybody may see. Any other needs a resolver, as `email` has.
  assert.deepEqual(
    Object.keys(user).filter((name) => user[name] !== null),
    [
      "id",
      "firstname",
      "lastname",
      "photo",
      "location",
      "registeredTime",
      "isAnonymous",
      "isEmployee",
      "isPrivate",
      "quickPicks",
      "favoriteGyms",
      "totalCheckins",
      "instructorSubscriptions",
      "hasInstructorSubscription",
      "paymentStatus",
      "subscription",
      "parent",
      "friends",
      "isFriend",
      "canDirectMessage",
    ],
  );
});

test("a guest can't log in, and loses the e-mail address to a member who registers with it", () => {
  const backend = createBackend("guests");
  const person = { firstname: "Gil", lastname: "Guest", email: "gil@example.com" };
  const guest = addUser(backend, { ...person, phoneNumber: "+14155550199", isAnonymous: true });
  assert.equal(findMemberByPhoneNumber(backend.db, "+14155550199"), undefined);

  const phoneNumber = "+14155550198";
  assert.throws(
    () => registerMember(backend, { ...person, phoneNumber, verificationCode }),
    /verificationCode/,
  );
  // The missing code is rejected before `claimEmail` runs, so a failed registration doesn't cost
  // the guest the address.
  assert.equal(guest.email, person.email);
  sendCode(backend.db, phoneNumber);
  const member = registerMember(backend, { ...person, phoneNumber, verificationCode });
  // The phone numbers differ, so the member gets a new account instead of taking over the guest's.
  // This reads the same `guest` object again, and therefore relies on `update` changing the row in
  // place.
  assert.deepEqual([member.email, guest.email], [person.email, null]);
});

test("members get friends of friends as suggestions or, without any friends, people in the same city", () => {
  const { db } = createBackend("suggestions");
  const newcomer = db.users.getOrThrow(getDemoUserId("newcomer"));
  // An empty input selects the suggestions. The newcomer has no friends at this point, so the list
  // falls back to people in the same city, without the newcomer, whose id is 1.
  const neighbours = listUsers(db, newcomer, {});
  assert.ok(neighbours.length > 0);
  assert.ok(neighbours.every(({ id, location }) => id !== 1 && location?.city === newcomer.location?.city));

  // The cast assumes at least two neighbours.
  const [friendId, friendOfFriendId] = neighbours.map(({ id }) => id) as [number, number];
  // Makes a chain from the newcomer to the first neighbour and on to the second. There is now a
  // friend of a friend, so the fallback to the city no longer applies.
  db.friendships.insert({ userIds: [newcomer.id, friendId], createdTime: 0 });
  db.friendships.insert({ userIds: [friendId, friendOfFriendId], createdTime: 0 });
  // Direct friends are taken out of the suggestions, so the first neighbour disappears while the
  // second stays.
  const suggestedIds = listUsers(db, newcomer, {}).map(({ id }) => id);
  assert.ok(suggestedIds.includes(friendOfFriendId) && !suggestedIds.includes(friendId));
});
