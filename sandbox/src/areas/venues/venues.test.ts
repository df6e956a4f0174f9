/*
 * Checks distances, reviews and favorites of venues through GraphQL requests to a running sandbox.
 * The sandbox starts once before the tests and closes after them. The first test only reads,
 * without signing in; the second creates a backend, signs in there as a newcomer and makes its
 * changes through that backend's URL.
 */
import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import { createBackend } from "../../control.ts";
import { startSandbox } from "../../index.ts";
import { createClient } from "../../testClient.ts";

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
before(async () => {
  sandbox = await startSandbox();
});
after(() => sandbox.close());

type Gyms = { gymsFeed: { gyms: { id: number; distance: number | null }[] } };

test("venues have a distance from the position that was sent with the query", async () => {
  const { execute } = createClient(sandbox.url);
  const listGyms = async (input: string) =>
    (await execute<Gyms>(`{ gymsFeed(input: { ${input} }) { gyms { id distance } } }`)).gymsFeed.gyms;
  const nearbyGyms = await listGyms("lat: 38.9072, long: -77.0369, withinDistance: 2");
  const distances = nearbyGyms.map(({ distance }) => Number(distance));
  // The minimum length matters because every() is also true for an empty list.
  assert.ok(distances.length > 3 && distances.every((distance) => distance <= 2));
  assert.ok((await listGyms("")).every(({ distance }) => distance === null));

  // The seed moves each venue by a random offset, so the test reads the real position first.
  const venue = await execute<{ gym: { latitude: number; longitude: number } }>(
    "{ gym(id: 1) { latitude longitude } }",
  );
  const { latitude, longitude } = venue.gym;
  const nearby = await execute<{ gym: { distance: number } }>(
    `{ gym(id: 1, lat: ${latitude + 0.0027}, long: ${longitude}) { distance } }`,
  );
  // Only the latitude differs: 0.0027 degrees is 0.0000471 radians, and times the radius of 3958.8
  // miles this gives 0.1866.
  assert.equal(nearby.gym.distance.toFixed(3), "0.187");
});

test("a member can add a venue to the favorites and review it; a later review replaces the first", async () => {
  const backend = await createBackend(sandbox.url);
  const { execute } = createClient(backend.apiUrl, (await backend.signIn("newcomer")).authToken);
  const countReviews = async () => {
    const { gym } = await execute<{ gym: { reviewsFeed: { total: number } } }>(
      "{ gym(id: 2) { reviewsFeed(input: { first: 1 }) { total } } }",
    );
    return gym.reviewsFeed.total;
  };
  // The venue may already have seeded reviews, so the test compares counts instead of expecting a
  // fixed total.
  const previousCount = await countReviews();
  const reviewVenue = (rating: number, comment: string) =>
    execute<{ reviewGym: { hasReviewed: boolean; reviews: object[] } }>(
      "mutation ($input: ReviewGymInput!) { reviewGym(input: $input) { hasReviewed reviews { rating comment } } }",
      { input: { id: 2, rating, comment } },
    );
  await assert.rejects(reviewVenue(6, ""), /from 1 to 5/);
  await reviewVenue(2, "Closed early");
  const { reviewGym } = await reviewVenue(5, "Open again!");
  assert.deepEqual(
    [reviewGym.hasReviewed, reviewGym.reviews[0]],
    [true, { rating: 5, comment: "Open again!" }],
  );
  // One more review after three calls shows that the rejected rating of 6 stored nothing and that
  // the rating of 5 took the place of the 2.
  assert.equal(await countReviews(), previousCount + 1);

  const favorites = "{ gymsFeed(input: { isFavorite: true }) { gyms { id } } }";
  await execute("mutation { addGymToFavorites(gymId: 2) { id isFavorite } }");
  // The exact list also requires that the newcomer had no favorites before.
  assert.deepEqual(await execute(favorites), { gymsFeed: { gyms: [{ id: 2 }] } });
  await execute("mutation { removeGymFromFavorites(gymId: 2) { id } }");
  assert.deepEqual(await execute(favorites), { gymsFeed: { gyms: [] } });
});
