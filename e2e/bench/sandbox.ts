/*
 * Checks that the sandbox's response times don't grow in step with its data. Two sandboxes, one
 * with the default data and one with ten times as much, each answer an Explore request and then a
 * request for a class found in that answer. The rounds alternate between the two, and the medians
 * per request give a ratio for `reportMeasurement`. Both sandboxes stay open for all rounds and
 * are closed before the results are worked out.
 */
import { day } from "../../sandbox/src/backend/time.ts";
import { connectToBackend } from "../../sandbox/src/control.ts";
import { startSandbox } from "../../sandbox/src/index.ts";
import { createClient } from "../../sandbox/src/testClient.ts";
import { getMedian } from "./getMedian.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

const ROUNDS = 100;

/** Requests all data of the Explore screen at once. */
const exploreQuery = `
  fragment Card on Class {
    id name photo startTime status format isCancelled isLiveNow liveStreamStartTime
    activity { id name } googlePlace { id city state } gym { id name city distance } videos { id thumbnailURL }
    instructor2 { id user { id firstname lastname photo } }
  }
  query Explore(
    $soon: TimeRangeInput!, $lat: Float!, $long: Float!
    $soonestFirst: ClassesFeedOrderByInput = { direction: ASC, field: startTime }
  ) {
    venues: classesFeed(input: {
      first: 3, includeFormats: [IN_PERSON], includeOwnedBy: [VENUE], excludeLowRatedInstructors: true
      isOver: false, orderBy: $soonestFirst, startTimeRange: $soon, lat: $lat, long: $long, withinDistance: 50
    }) { classes { ...Card } }
    coming: classesFeed(input: {
      first: 25, includeFormats: [LIVE_STREAM], excludeLowRatedInstructors: true
      isOver: false, orderBy: $soonestFirst, startTimeRange: $soon
    }) { classes { ...Card } }
    recommended: classesFeed(input: {
      first: 25, isFavorite: true, isOver: false, orderBy: $soonestFirst, startTimeRange: $soon
    }) { classes { ...Card } }
    recent: classesFeed(input: {
      first: 25, isOver: true, isVideo: true, orderBy: { direction: DESC, field: startTime }
    }) { classes { ...Card } }
    trending: classesFeed(input: {
      first: 25, isOver: true, isVideo: true, orderBy: { direction: DESC, field: trending }
    }) { classes { ...Card } }
    instructorsFeed(input: {
      first: 25, isApproved: true, excludeLowRating: true, orderBy: { direction: DESC, field: trending }
    }) {
      instructors { id rating subscribersTotal user { id firstname lastname photo } }
    }
    gymsFeed(input: {
      first: 15, isOpen: true, lat: $lat, long: $long, withinDistance: 5
      orderBy: { direction: DESC, field: ratingTotal }
    }) { gyms { id name distance rating } }
  }`;

const classQuery = `
  query ClassPage($input: ClassInput!, $attendees: ClassScheduledAttendeesFeedInput!) {
    class(input: $input) {
      id name description photo format status startTime endTime refundEndTime usedCapacity totalCapacity isAttending
      isStarred hasReviewed liveStreamCurrentViewersTotal videos { id url duration } activity { id name }
      gym { id name address distance rating ratingTotal } googlePlace { id name lat long }
      instructor2 { id urlSlug subscribersTotal user { id firstname lastname photo } instructorProducts { id price } }
      comments { id comment elapsedSeconds user { id firstname lastname photo } }
    }
    classScheduledAttendeesFeed(input: $attendees) { scheduledAttendees { id user { id firstname photo } } }
  }`;

/**
 * Names only the lists from which a visit picks its class. The response also contains the other
 * lists of the query.
 */
type ExploreData = Record<"venues" | "coming" | "recent", { classes: { id: number }[] }>;
type Visit = { Explore: number; "Class page": number };

/**
 * Takes a promise, so the request has already been issued when the clock starts. The time runs
 * until the parsed data is available, not just until the first byte.
 */
const timeRequest = async <Data>(request: Promise<Data>) => {
  const start = performance.now();
  const data = await request;
  return { data, milliseconds: performance.now() - start };
};

/**
 * Starts a sandbox with `scale` times the default data. The returned `visit` measures two requests: for the
 * Explore screen, and for one of its classes.
 */
const createVisitor = async (scale: number) => {
  const { url, close } = await startSandbox({ scale });
  const { authToken } = await connectToBackend(url).signIn("member");
  const { execute } = createClient(url, authToken);
  const position = { lat: 38.9072, long: -77.0369 };
  // `Date.now()` is in milliseconds, so it is converted to whole Unix seconds. The range is fixed
  // once per sandbox, which keeps the query's variables the same in all its rounds.
  const start = Math.floor(Date.now() / 1000);
  const soon = { start, end: start + 2 * day };

  const visit = async (round: number): Promise<Visit> => {
    const explore = await timeRequest(execute<ExploreData>(exploreQuery, { ...position, soon }));
    const { venues, coming, recent } = explore.data;
    // Takes the first class of a list that changes with the round: round 0 uses `venues`, round 1
    // `coming`, round 2 `recent`, and round 3 `venues` again. Over 100 rounds that makes 34, 33
    // and 33 visits. If the list is empty, the id falls back to 0, and the class request is still
    // sent.
    const [{ id } = { id: 0 }] = [venues, coming, recent][round % 3]?.classes ?? [];
    // Has to wait for the Explore response, which supplies the id. The two requests therefore
    // never overlap within a visit, and neither adds to the other's time.
    const page = await timeRequest(
      execute(classQuery, { input: { id, ...position }, attendees: { classId: id, first: 10 } }),
    );
    return { Explore: explore.milliseconds, "Class page": page.milliseconds };
  };
  return { visit, close };
};

/** Compares the sandbox's response times for the default data and for ten times as much. */
export const benchSandbox = async (): Promise<void> => {
  // The array awaits its items in order, so the large sandbox only starts once the small one is
  // ready and signed in.
  const [small, large] = [await createVisitor(1), await createVisitor(10)];
  const visits: { small: Visit; large: Visit }[] = [];
  for (let count = 0; count < ROUNDS; count += 1) {
    // The small visit ends before the large one begins, so they don't compete for the processor.
    // Alternating them in each round also spreads a slow phase of the machine over both sides,
    // where two separate loops could burden just one.
    visits.push({ small: await small.visit(count), large: await large.visit(count) });
  }
  await Promise.all([small.close(), large.close()]);
  for (const page of ["Explore", "Class page"] as const) {
    // The median keeps a few slow outliers, such as the first requests after the start, from
    // deciding the result.
    const one = getMedian(visits.map((visit) => visit.small[page]));
    const ten = getMedian(visits.map((visit) => visit.large[page]));
    const times = `${one.toFixed(1)} ms, with ten times the data ${ten.toFixed(1)} ms`;
    // The limit applies to the ratio, not to the times, so it depends less on the machine's speed.
    // For example, 4 ms and 6 ms give 1.5 and pass, while 4 ms and 9 ms give 2.25 and make the run
    // fail. Time proportional to the data would give about 10.
    reportMeasurement(`${page}: ${times}, ratio`, ten / one, 2);
  }
};
