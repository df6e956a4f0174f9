import type { VariablesOf } from "gql.tada";
import { apolloCache, graphql } from ".";

const classesQuery = graphql(`
  query Test_classes($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { id __typename } total }
  }
`);

const totalQuery = graphql(`
  query Test_total($input: ClassesFeedInput!) {
    classesFeed(input: $input) { total }
  }
`);

const attendeesQuery = graphql(`
  query Test_attendees($input: ClassScheduledAttendeesFeedInput!) {
    classScheduledAttendeesFeed(input: $input) { scheduledAttendees { id __typename } total }
  }
`);

type Input = VariablesOf<typeof classesQuery>["input"];

const writeClasses = (input: Input, ids: number[] | null, total: number) => {
  const classes = ids?.map((id) => ({ __typename: "Class" as const, id })) ?? null;
  apolloCache.writeQuery({
    query: classesQuery,
    variables: { input },
    data: { classesFeed: { classes, total } },
  });
};

const readClasses = (input: Input = {}) => {
  const feed = apolloCache.readQuery({ query: classesQuery, variables: { input } })?.classesFeed;
  return feed && { ids: feed.classes?.map(({ id }) => id), total: feed.total };
};

beforeEach(() => apolloCache.reset());

test.each<[string, Input, number[] | null, number, number[]]>([
  ["appends a page without adding a row twice", { first: 3, offset: 3 }, [3, 4, 4, 5], 9, [1, 2, 3, 4, 5]],
  ["puts a new row first and keeps the later pages", { first: 2 }, [9, 1], 9, [9, 1, 2, 3]],
  ["moves a later row to the front and keeps the others", { first: 2 }, [3, 1], 9, [3, 1, 2]],
  ["removes a row that is missing between two others", { first: 2 }, [1, 3], 9, [1, 3]],
  ["replaces the rows if the response shares none of them", { first: 2 }, [7, 8], 9, [7, 8]],
  ["replaces the rows if the response has as many as the total", { first: 2 }, [1, 2], 2, [1, 2]],
  ["replaces the rows if the response has fewer than requested", { first: 5 }, [1], 9, [1]],
  ["replaces the rows if no page size was requested", {}, [], 0, []],
  ["keeps the rows if the response has null instead", { first: 2 }, null, 8, [1, 2, 3]],
])("%s", (_, input, ids, total, expected) => {
  writeClasses({ first: 3 }, [1, 2, 3], 9);
  writeClasses(input, ids, total);
  expect(readClasses()).toEqual({ ids: expected, total });
});

test("keeps the rows when only the total is queried", () => {
  writeClasses({ first: 3 }, [1, 2], 2);
  apolloCache.writeQuery({
    query: totalQuery,
    variables: { input: {} },
    data: { classesFeed: { total: 5 } },
  });
  expect(readClasses()).toEqual({ ids: [1, 2], total: 5 });
});

test("caches the null of a list that the server rejected", () => {
  apolloCache.writeQuery({ query: classesQuery, variables: { input: {} }, data: { classesFeed: null } });
  expect(apolloCache.readQuery({ query: classesQuery, variables: { input: {} } })).toEqual({
    classesFeed: null,
  });
});

test("caches the classes of venues and of instructors as two lists", () => {
  writeClasses({ includeOwnedBy: ["VENUE"] }, [1], 1);
  writeClasses({ includeOwnedBy: ["INSTRUCTOR"] }, [2], 1);
  expect(readClasses({ includeOwnedBy: ["VENUE"] })?.ids).toEqual([1]);
  expect(readClasses()).toBeFalsy();
});

test("finds a cached list whatever the order of its input fields, and ignores undefined ones", () => {
  writeClasses({ first: 3, isOver: true, orderBy: { direction: "ASC", field: "startTime" } }, [1], 1);
  const input: Input = { orderBy: { field: "startTime", direction: "ASC" }, search: undefined, isOver: true };
  expect(readClasses(input)?.ids).toEqual([1]);
  expect(readClasses({ ...input, includeUnlisted: true })).toBeFalsy();
});

test("finds the cached feed of a member at another position", () => {
  const query = graphql(`
    query Test_feed($input: FeedFeedInput!) { feedFeed(input: $input) { feed { __typename id } } }
  `);
  const data = { feedFeed: { feed: [{ __typename: "FeedItem" as const, id: 1 }] } };
  const input = { first: 50, lat: 38.9, long: -77, startTime: null, userId: 1 };
  const moved = { ...input, lat: 40.7, long: -74 };
  apolloCache.writeQuery({ data, query, variables: { input } });
  expect(apolloCache.readQuery({ query, variables: { input: moved } })).toEqual(data);
  expect(apolloCache.readQuery({ query, variables: { input: { ...moved, userId: 2 } } })).toBeNull();
});

test("appends pages of attendees, and removes members who have cancelled their booking", () => {
  const writeAttendees = (offset: number | null, ids: number[]) => {
    const scheduledAttendees = ids.map((id) => ({ __typename: "ScheduledAttendee" as const, id }));
    apolloCache.writeQuery({
      query: attendeesQuery,
      variables: { input: { classId: 1, first: 2, offset } },
      data: { classScheduledAttendeesFeed: { scheduledAttendees, total: 9 } },
    });
    const cached = apolloCache.readQuery({ query: attendeesQuery, variables: { input: { classId: 1 } } });
    return cached?.classScheduledAttendeesFeed?.scheduledAttendees?.map(({ id }) => id);
  };
  writeAttendees(null, [1, 2]);
  expect(writeAttendees(2, [3, 4])).toEqual([1, 2, 3, 4]);
  expect(writeAttendees(null, [1, 3])).toEqual([1, 3]);
});

test("caches a member's views for each class, and keeps them when only the names are refetched", () => {
  const viewersQuery = graphql(`
    query Test_viewers($input: ClassViewersFeedInput!) {
      classViewersFeed(input: $input) { viewers { __typename id views { __typename id } } }
    }
  `);
  const namesQuery = graphql(`
    query Test_viewerNames($input: ClassViewersFeedInput!) {
      classViewersFeed(input: $input) { viewers { __typename id } }
    }
  `);
  const viewer = { __typename: "ClassViewer" as const, id: 5 };
  for (const classId of [1, 2]) {
    const views = [{ __typename: "ClassView" as const, id: classId }];
    apolloCache.writeQuery({
      query: viewersQuery,
      variables: { input: { classId } },
      data: { classViewersFeed: { viewers: [{ ...viewer, views }] } },
    });
  }
  apolloCache.writeQuery({
    query: namesQuery,
    variables: { input: { classId: 1, first: 8 } },
    data: { classViewersFeed: { viewers: [{ ...viewer, id: 6 }, viewer] } },
  });
  const variables = { input: { classId: 1 } };
  const cached = apolloCache.readQuery({ query: namesQuery, variables })?.classViewersFeed?.viewers;
  expect(cached?.map(({ id }) => id)).toEqual([6, 5]);
  expect(apolloCache.extract().ROOT_QUERY).toMatchObject({
    'classViewersFeed:{"input":{"classId":1}}': {
      viewers: [{ id: 6 }, { id: 5, views: [{ __ref: "ClassView:1" }] }],
    },
  });
});

test("keeps a venue's distance after a query without a position, and rounds it to two digits", () => {
  const query = graphql(`query Test_gym($id: Int!) { gym(id: $id) { id distance rating __typename } }`);
  const variables = { id: 1 };
  for (const distance of [3.4821957264, null]) {
    const gym = { __typename: "Gym2" as const, distance, id: 1, rating: 14 / 3 };
    apolloCache.writeQuery({ data: { gym }, query, variables });
  }
  expect(apolloCache.readQuery({ query, variables })?.gym).toMatchObject({ distance: 3.48, rating: 4.7 });
});

test("finds a record by its id if a list has already loaded it", () => {
  const place = { __typename: "GooglePlace" as const, id: "park", name: "Sligo Creek Park" };
  const listQuery = graphql(`
    query Test_places($input: GooglePlacesInput!) { googlePlaces(input: $input) { __typename id name } }
  `);
  const placeQuery = graphql(`
    query Test_place($input: GooglePlaceInput!) { googlePlace(input: $input) { __typename id name } }
  `);
  const read = (googlePlaceId: string) =>
    apolloCache.readQuery({ query: placeQuery, variables: { input: { googlePlaceId } } });
  apolloCache.writeQuery({
    data: { googlePlaces: [place] },
    query: listQuery,
    variables: { input: { search: "park" } },
  });
  expect([read("park"), read("pier")]).toEqual([{ googlePlace: place }, null]);
});
