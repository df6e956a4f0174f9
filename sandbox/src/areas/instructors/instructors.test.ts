/*
 * Exercises payouts, paid subscriptions and the search for instructors through real GraphQL and
 * HTTP requests to a running sandbox. One sandbox serves the whole file, while each test creates
 * its own backend in it, so changes to data and clock stay within a test. The clients come from
 * `signIn`, which reads the shared `backend` variable, so a test has to assign that variable
 * before it signs anyone in. Waiting periods are skipped by moving the backend's clock.
 */
import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import { day } from "../../backend/time.ts";
import { type BackendControl, createBackend } from "../../control.ts";
import { startSandbox } from "../../index.ts";
import { createClient } from "../../testClient.ts";

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
/**
 * Replaced at the start of each test. This works because the tests run one after another;
 * overlapping tests would sign in to each other's backend.
 */
let backend: BackendControl;
before(async () => {
  sandbox = await startSandbox();
});
after(() => sandbox.close());

const signIn = async (account: Parameters<BackendControl["signIn"]>[0]) => {
  const { authToken, userId } = await backend.signIn(account);
  return { ...createClient(backend.apiUrl, authToken), userId };
};

type Subscription = { id: number; status: string; cancelsAtPeriodEnd: boolean; currentPeriodEndTime: number };
const subscriptionFields =
  "{ instructorSubscriptions { id status cancelsAtPeriodEnd currentPeriodEndTime } }";

test("an instructor can sell a subscription after setting up payouts, and change its price once a day", async () => {
  backend = await createBackend(sandbox.url);
  const instructor = await signIn("newInstructor");
  const other = await signIn("instructor");
  // Takes dollars, while the returned `price` is in cents.
  const createProduct = (price: number) =>
    instructor.execute<{ createInstructorProduct: { instructorProducts: { id: number; price: number }[] } }>(
      'mutation ($price: Float!) { createInstructorProduct(input: { name: "standard", price: $price }) { instructorProducts { id price } } }',
      { price },
    );
  // The price itself is valid, so only the missing payout account can cause this rejection.
  await assert.rejects(createProduct(9.99), /payout account/);

  const createLink = async () => {
    const { createPayoutAccountLink } = await instructor.execute<{
      createPayoutAccountLink: { link: string };
    }>(
      'mutation { createPayoutAccountLink(input: { countryCode: CA, refreshUrl: "https://a.test/expired", returnUrl: "https://a.test/back" }) { link } }',
    );
    return createPayoutAccountLink.link;
  };
  const oldLink = await createLink();
  // A link lasts 30 minutes, so a day later it has expired.
  await backend.moveClock(day);
  // Without `manual`, fetch would follow the redirect to the made-up host, and the `location`
  // header could not be read.
  const expiredResponse = await fetch(oldLink, { redirect: "manual" });
  assert.equal(expiredResponse.headers.get("location"), "https://a.test/expired");

  const link = await createLink();
  // The country comes from the `CA` code that was stored when the link was created.
  assert.match(await (await fetch(link)).text(), /Canada/);
  const fields = "instructorPayoutAccountUpdated { id hasValidPayoutAccount }";
  // Both subscriptions have to be open before the POST below, because that request triggers the
  // event.
  const [ownPayouts, otherPayouts] = await Promise.all([
    instructor.subscribe(fields),
    other.subscribe(fields),
  ]);
  const finishedResponse = await fetch(link, {
    method: "POST",
    headers: { "content-type": "text/plain" },
    redirect: "manual",
  });
  assert.equal(finishedResponse.headers.get("location"), "https://a.test/back");
  assert.deepEqual(await ownPayouts.next(), {
    instructorPayoutAccountUpdated: { id: instructor.userId, hasValidPayoutAccount: true },
  });
  // Checked after the instructor's own event has arrived. The second instructor listens to the
  // same field, but must not receive someone else's payout event.
  assert.deepEqual(otherPayouts.events, []);
  for (const { close } of [ownPayouts, otherPayouts]) close();

  // 4.99 dollars are 499 cents, one below the minimum of 500. The rejected call stores nothing, so
  // the next one isn't refused as a second product.
  await assert.rejects(createProduct(4.99), /minimum/);
  const [product] = (await createProduct(9.99)).createInstructorProduct.instructorProducts;
  assert.equal(product?.price, 999);
  const changePrice = (client: typeof instructor, price: number) =>
    client.execute(
      "mutation ($input: UpdateInstructorProductPriceInput!) { updateInstructorProductPrice(input: $input) { id } }",
      { input: { productId: product?.id, price } },
    );
  // The limit is 2,147,483,647 cents. This rejection comes before anything is stored, so it
  // doesn't use up the daily change.
  await assert.rejects(changePrice(instructor, 9999999999), /too high/);
  // The first change is allowed right after creation, because `priceChangedTime` is still null.
  await changePrice(instructor, 12.5);
  // The price has to differ from 12.5 here, since setting the current price again returns early
  // without an error.
  await assert.rejects(changePrice(instructor, 13), /24 hours/);
  // Ownership is checked before the price rules, so the other instructor gets this error and not
  // the one about 24 hours.
  await assert.rejects(changePrice(other, 13), /not allowed/);
  await backend.moveClock(day);
  await changePrice(instructor, 13);
});

test("a member is only charged once for a subscription, and can undo a cancellation until the period ends", async () => {
  backend = await createBackend(sandbox.url);
  const instructor = await signIn("instructor");
  const member = await signIn("manager");
  const { instructor: found } = await member.execute<{
    instructor: { instructorProducts: { id: number }[] };
  }>("query ($id: Int!) { instructor(input: { id: $id }) { instructorProducts { id } } }", {
    id: instructor.userId,
  });
  const productId = found.instructorProducts[0]?.id;
  const subscribe = async (paymentMethodId: string) => {
    const { subscribeToInstructor } = await member.execute<{
      subscribeToInstructor: { instructorSubscriptions: Subscription[] };
    }>(
      `mutation ($input: SubscribeToInstructorInput!) { subscribeToInstructor(input: $input) ${subscriptionFields} }`,
      { input: { productId, paymentMethodId } },
    );
    return subscribeToInstructor.instructorSubscriptions;
  };
  await assert.rejects(subscribe("pm_card_chargeDeclined"), /declined/);
  const [subscription] = await subscribe("pm_card_visa");
  // The member has an active subscription by now, so no payment is attempted and the declining
  // card does no harm. The equal result also shows that no second subscription was added and that
  // the period didn't change.
  assert.deepEqual(await subscribe("pm_card_chargeDeclined"), [subscription]);

  // Both mutations take the same input and return the member, so only the name differs.
  const changeSubscription = (name: string) =>
    member.execute(`mutation ($id: Int!) { ${name}(input: { subscriptionId: $id }) ${subscriptionFields} }`, {
      id: subscription?.id,
    });
  const isSubscribed = async () =>
    (
      await instructor.execute<{ user: { hasInstructorSubscription: boolean } }>(
        "query ($id: Int, $instructorId: Int!) { user(input: { id: $id }) { hasInstructorSubscription(instructorId: $instructorId) } }",
        { id: member.userId, instructorId: instructor.userId },
      )
    ).user.hasInstructorSubscription;
  await changeSubscription("cancelInstructorSubscription");
  await changeSubscription("renewInstructorSubscription");
  // 31 days are longer than a billing period. The subscription survives because the cancellation
  // was undone, so it is renewed when the period ends.
  await backend.moveClock(31 * day);
  assert.equal(await isSubscribed(), true);
  await changeSubscription("cancelInstructorSubscription");
  // Cancelling only sets `cancelsAtPeriodEnd`; the paid period still counts.
  assert.equal(await isSubscribed(), true);
  await backend.moveClock(31 * day);
  assert.equal(await isSubscribed(), false);

  type Feed = { instructorSubscriptionsFeed: { total: number; instructorSubscriptions: { id: number }[] } };
  const listPage = async (client: typeof member, first: number, offset?: number) =>
    (
      await client.execute<Feed>(
        "query ($input: InstructorSubscriptionsFeedInput!) { instructorSubscriptionsFeed(input: $input) { total instructorSubscriptions { id } } }",
        { input: { productId, first, offset } },
      )
    ).instructorSubscriptionsFeed;
  await assert.rejects(listPage(member, 1), /not allowed/);
  const [one, two] = (await listPage(instructor, 2)).instructorSubscriptions;
  // The offset is the id of the first entry, not a position, so a page of one has to hold the
  // second entry.
  assert.deepEqual((await listPage(instructor, 1, one?.id)).instructorSubscriptions, [two]);
});

test("instructors can be found by name, activity and distance, and by whether the viewer follows them", async () => {
  backend = await createBackend(sandbox.url);
  const member = await signIn("member");
  const instructor = await signIn("instructor");
  type Row = { id: number; subscribersTotal: number; isFavorite: boolean; activities: { id: number }[] };
  // `isApproved` comes before the spread, so a call could override it.
  const listInstructors = async (input: object) =>
    (
      await member.execute<{ instructorsFeed: { instructors: Row[] } }>(
        "query ($input: InstructorsFeedInput!) { instructorsFeed(input: $input) { instructors { id subscribersTotal isFavorite activities { id } } } }",
        { input: { isApproved: true, ...input } },
      )
    ).instructorsFeed.instructors;

  const followerCounts = (
    await listInstructors({ orderBy: [{ field: "subscribersTotal", direction: "DESC" }] })
  ).map((row) => row.subscribersTotal);
  // `toSorted` returns a copy, which leaves the order from the server intact for the comparison.
  assert.deepEqual(
    followerCounts,
    followerCounts.toSorted((one, other) => other - one),
  );
  const [popular] = await listInstructors({ search: "ines cal" });
  assert.equal(popular?.id, instructor.userId);
  const [activityId] = popular?.activities.map(({ id }) => id) ?? [];
  const teachers = await listInstructors({ activityIds: [activityId] });
  // The length check matters because `every` is true for an empty list.
  assert.ok(
    teachers.length > 0 && teachers.every((row) => row.activities.some(({ id }) => id === activityId)),
  );
  // The position is in London, and no instructor of the seeded data is expected near it.
  assert.deepEqual(await listInstructors({ lat: 51.5, long: -0.1, withinDistance: 50 }), []);

  const countFollowed = async () => (await listInstructors({ isFavorite: true })).length;
  // Hides the imported `before` hook within this test. The count can only drop by one below if the
  // seeds let this member follow the instructor.
  const before = await countFollowed();
  const input = { instructorId: instructor.userId };
  const unfollowMutation =
    "mutation ($input: RemoveInstructorFromFavoritesInput!) { removeInstructorFromFavorites(input: $input) { isFavorite } }";
  assert.deepEqual(await member.execute(unfollowMutation, { input }), {
    removeInstructorFromFavorites: { isFavorite: false },
  });
  assert.equal(await countFollowed(), before - 1);
  await assert.rejects(
    member.execute('{ instructorByUrlSlug(input: { urlSlug: "nobody" }) { id } }'),
    /not found/,
  );
});
