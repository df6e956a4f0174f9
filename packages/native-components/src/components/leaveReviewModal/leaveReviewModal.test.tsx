/*
 * Tests the review form and `sendNullReview` against an Apollo client whose link answers from
 * memory. `createClient` records each review input that reaches the link, so the tests compare
 * what was sent and not only what is shown. The last test uses the real `AppClient` with a failing
 * `fetch` instead, because it is about the difference between cache and network.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { use } from "react";
import { type Observable, of, Subject } from "rxjs";
import { LeaveReviewModalContext } from "../../context/leaveReviewModal";
import { AppClient } from "../../graphql";
import { flushPromises, renderWithStore } from "../../testing";
import { LeaveReviewModal, sendNullReview } from ".";
import { classQuery } from "./LeaveReviewModal.operations";

type GraphqlResult = ApolloLink.Result;

/** Responds to the class query with `classResponse`, and records the reviews that are sent. */
const createClient = (classResponse: Observable<GraphqlResult>, reviewResponses: GraphqlResult[] = []) => {
  // The link appends to this array later, so a test can read it after the client has sent
  // something.
  const reviews: unknown[] = [];
  const link = new ApolloLink(({ operationName, variables }) => {
    // Any operation other than the class query counts as a sent review, so both review mutations
    // are recorded.
    if (operationName === "ReviewClass_class") return classResponse;
    reviews.push(variables.input);
    // Uses up one prepared response per review. Once the list is empty, the answer has no review
    // and no errors.
    return of(reviewResponses.shift() ?? { data: { leaveClassReview: null } });
  });
  // With "all", GraphQL errors arrive in the result next to the data instead of rejecting the
  // promise.
  const defaultOptions = {
    mutate: { errorPolicy: "all" },
    query: { errorPolicy: "all" },
    watchQuery: { errorPolicy: "all" },
  } as const;
  return { client: new ApolloClient({ cache: new InMemoryCache(), defaultOptions, link }), reviews };
};

/**
 * The stored ratings differ (2 and 5), so the test can tell a loaded value from a changed one.
 */
const reviewedClass = {
  __typename: "Class",
  hasReviewed: true,
  id: 1,
  image: null,
  instructor2: null,
  name: "Morning Flow",
  review: { __typename: "ClassReview", feedback: "Too loud", id: 7, rating: 2, streamQualityRating: 5 },
};

const toggleReviewsModal = jest.fn();

/**
 * Stands in for the provider: it names class 1 and replaces the function that closes the modal
 * with a mock. The other context values keep their defaults.
 */
const OpenModal = () => (
  <LeaveReviewModalContext
    value={{ ...use(LeaveReviewModalContext), classInstance: { id: 1 }, toggleReviewsModal }}
  >
    <LeaveReviewModal />
  </LeaveReviewModalContext>
);

test("a stored review that loads late only fills untouched fields, and a rejected review stays in the form", async () => {
  // Apollo warns that it can't refetch the list of reviews, because the screen with this list isn't open.
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // Emits nothing until the test calls `next`, which keeps the class query loading while a star is
  // pressed.
  const classResponse = new Subject<GraphqlResult>();
  const { client, reviews } = createClient(classResponse, [
    { data: { leaveClassReview: null }, errors: [{ message: "The database is busy" }] },
    { data: { leaveClassReview: reviewedClass } },
  ]);
  await renderWithStore(
    <ApolloProvider client={client}>
      <OpenModal />
    </ApolloProvider>,
  );
  // Both rows of stars have this label. The first row rates the class.
  const [fifthStar] = screen.getAllByLabelText("5 stars");
  if (fifthStar) await fireEvent.press(fifthStar);
  // The stored review has a class rating of 2, but the pressed 5 wins. The feedback and the stream
  // rating were untouched, so they become "Too loud" and 5.
  await act(() => {
    classResponse.next({ data: { class: reviewedClass } });
    classResponse.complete();
  });
  await flushPromises();

  await fireEvent.press(screen.getByText("Done"));
  expect(openDialogs).toMatchObject([{ label: "Your review wasn’t saved" }]);
  pressDialogButton("OK");
  expect(toggleReviewsModal).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue("Too loud")).toBeTruthy();

  await fireEvent.press(screen.getByText("Done"));
  // One call without arguments is the request to close the modal. The failed first attempt made
  // none.
  expect(toggleReviewsModal.mock.calls).toEqual([[]]);
  // The class has no format, so it isn't in person and the venue rating stays 0.
  const review = { classRating: 5, feedback: "Too loud", streamQualityRating: 5, venueRating: 0 };
  expect(reviews).toEqual(Array(2).fill({ classId: 1, ...review }));
  // A class rating of 5 with a stream rating of 5 passes `hasTopRatings`.
  expect(phone.calls.at(-1)).toMatchObject({ service: "storeRating" });
});

test.each([
  ["isn't sent if the member has already left a review", reviewedClass, []],
  ["isn't sent if the class can't be loaded", null, []],
  [
    "is sent if the member hasn't left a review",
    { ...reviewedClass, hasReviewed: false, review: null },
    [{ classId: 1, classRating: null, feedback: "", streamQualityRating: null }],
  ],
])("an empty review %s", async (_, classRecord, sent) => {
  const { client, reviews } = createClient(of({ data: { class: classRecord } }));
  await sendNullReview({ classId: 1, client });
  expect(reviews).toEqual(sent);
});

// The cache holds a class without a review, which alone would allow an empty one.
test("an empty review isn't sent if only the cache says that the member hasn't left one", async () => {
  const request = jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  const client = new AppClient({
    authToken: null,
    baseUrl: "http://sandbox.test",
    clientAwareness: { name: "test", version: "1" },
    headers: {},
  });
  client.writeQuery({
    data: { class: { ...reviewedClass, hasReviewed: false, review: null } },
    query: classQuery,
    variables: { input: { id: 1 } },
  });
  await sendNullReview({ classId: 1, client });
  // The failed class query is the one request. The mutation would have been a second.
  expect(request).toHaveBeenCalledTimes(1);
});
