/*
 * Runs the modal with a real Apollo client against a fake server that holds a single visit. The
 * tests press buttons and dialogs, then check which changes were sent, what the server stored and
 * what is on screen. Timers are faked, so responses and effects only settle when a helper moves
 * the clock. A separate table checks which visit is due, without rendering anything.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { delay, NEVER, of } from "rxjs";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { ActivityDetails } from ".";
import { getDueVisitId } from "./ActivityDetails.utils";

/**
 * In seconds, like `enteredTime`. The fake clock takes milliseconds, hence the factor of 1000
 * below.
 */
const NOW = 1_700_000_000;

beforeEach(() => {
  jest.useFakeTimers({ now: NOW * 1000 });
});

/**
 * The age is in seconds before `NOW`.
 */
const createVisit = (id: number, age: number) => ({ enteredTime: NOW - age, id });

// The limit is exclusive: 600 seconds after entry the sum equals now and isn't less than it, at
// 601 it is. Among due visits the list order decides, so visit 1 wins over the older visit 3. In
// the last case the open id 1 is no longer listed, so the search starts afresh and finds 2.
test.each([
  ["isn't due after exactly ten minutes", [createVisit(1, 600)], null, null],
  ["is due a second later", [createVisit(1, 601)], null, 1],
  ["is due before a newer visit", [createVisit(2, 5), createVisit(1, 900), createVisit(3, 950)], null, 1],
  ["stays open when another one becomes due", [createVisit(2, 601), createVisit(1, 900)], 1, 1],
  ["gives way to the next one after it was published elsewhere", [createVisit(2, 601)], 1, 2],
])("a visit %s", (_, visits, openId, dueId) => {
  expect(getDueVisitId({ openId, visits })).toBe(dueId);
});

/**
 * At 601 seconds old, the visit is already due when the modal's data arrives.
 */
const visit = {
  __typename: "Checkin",
  activities: [],
  class: null,
  comment: null,
  enteredTime: NOW - 601,
  gym: { __typename: "Gym2", activities: [], id: 7, name: "Harbor Gym" },
  id: 1,
  isPrivate: false,
  isPublished: false,
  mood: null,
  photos: [],
  taggedUsers: [],
};

const rowing = { __typename: "Activity", icon: null, id: 3, name: "Rowing" };

/**
 * Opens the modal for a visit. The fake server rejects the operations in `rejectedOperations`, each as often
 * as it is listed.
 */
const openActivityDetails = async (rejectedOperations: string[], changes: object = {}) => {
  // Holds only the changes to the visit, since queries and the subscription are answered before
  // anything is recorded.
  const sentOperations: string[] = [];
  // The server's copy of the visit. Accepted changes replace it; rejected ones leave it as it was.
  let stored = { ...visit, ...changes };
  const link = new ApolloLink(({ operationName = "", variables: { input } }) => {
    // Keeps the subscription open without an event, so it never triggers a refetch.
    if (operationName === "ActivityDetails_newCheckin") return NEVER;
    if (operationName === "moods") return of({ data: { moods: [] } });
    if (operationName === "ActivityPicker_activitiesQuery") return of({ data: { activities: [rowing] } });
    if (operationName === "checkinsFeedQuery") {
      // A published visit drops out of the feed, which is how the modal learns that it has nothing
      // left to show.
      const checkins = stored.isPublished ? [] : [stored];
      return of({ data: { checkinsFeed: { __typename: "CheckinsFeed", checkins } } });
    }
    // Rejected attempts are recorded too, so the list shows what was tried, not what succeeded.
    sentOperations.push(operationName);
    // Derives the response field from the operation name: "ActivityDetail_updateCheckinPrivacy"
    // gives "updateCheckinPrivacy", and "UpdateCheckinTaggedUsers" gives
    // "updateCheckinTaggedUsers".
    const field = operationName.replace("ActivityDetail_", "").replace(/^U/, "u");
    const rejectionIndex = rejectedOperations.indexOf(operationName);
    if (rejectionIndex !== -1) {
      // Uses up one rejection, so an operation that is listed twice fails twice and then succeeds.
      rejectedOperations.splice(rejectionIndex, 1);
      const response = of({ data: { [field]: null }, errors: [{ message: "The database is busy" }] });
      // Delays the response, so that the test can press the next button before it arrives.
      return operationName === "UpdateCheckinTaggedUsers" ? response.pipe(delay(50)) : response;
    }
    // The input is merged as it was sent. Tests therefore look for input names such as `userIds`
    // and `activityIds`, while `taggedUsers` and `activities` keep their old values.
    stored = { ...stored, ...input, ...(operationName === "publishCheckin" && { isPublished: true }) };
    return of({ data: { [field]: stored } });
  });
  // With the error policy "all", a rejected mutation resolves with its error instead of throwing,
  // and callers read that error from the result.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { errorPolicy: "all" } },
    link,
  });
  const store = await renderWithStore(
    <ApolloProvider client={client}>
      <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
        <ActivityDetails />
      </SafeAreaInsetsContext>
    </ApolloProvider>,
  );
  // One second is well beyond the 50 milliseconds by which a response can be delayed.
  const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
  // The loader mounts nothing until there is a user id. Id 2 also matters to the tagging test,
  // where it belongs to Maya.
  await act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 2 })));
  await wait();
  return {
    // A function, because `stored` is reassigned; a plain property would keep showing the first
    // object.
    getStored: () => stored,
    pressButton: async (label: string | RegExp) => {
      await fireEvent.press(screen.getByRole("button", { name: label }));
      await wait();
    },
    pressBackButton: async () => {
      await fireEvent(screen.getByLabelText("Activity Details"), "requestClose");
      await wait();
    },
    pressDialog: async (label: string) => {
      pressDialogButton(label);
      await wait();
    },
    // Changes only the server's copy. The app doesn't know until it asks again.
    publishElsewhere: () => {
      stored = { ...stored, isPublished: true };
    },
    sentOperations,
  };
};

test("closing the modal publishes the visit only after the server has made it private", async () => {
  const { getStored, pressButton, pressDialog, sentOperations } = await openActivityDetails([
    "ActivityDetail_updateCheckinPrivacy",
    "publishCheckin",
  ]);
  // The privacy change is rejected here, so publishing must not have been tried yet.
  await pressButton("Close");
  expect(sentOperations).toEqual(["ActivityDetail_updateCheckinPrivacy"]);
  expect(openDialogs).toMatchObject([{ label: "Your activity wasn’t saved" }]);
  // The first retry makes the visit private and then uses up the rejection of `publishCheckin`.
  // The second one gets through.
  await pressDialog("Try Again");
  expect(getStored()).toMatchObject({ isPrivate: true, isPublished: false });
  await pressDialog("Try Again");
  expect(getStored()).toMatchObject({ isPrivate: true, isPublished: true });
  expect(screen.queryByText("Activity Details")).toBeNull();
  await pressDialog("No");
  await pressDialog("OK");
  expect(openDialogs).toEqual([]);
});

test("a visit that was published on another device in the meantime doesn't become private", async () => {
  const { pressButton, pressDialog, publishElsewhere, sentOperations } = await openActivityDetails([
    "ActivityDetail_updateCheckinPrivacy",
  ]);
  await pressButton("Close");
  publishElsewhere();
  await pressDialog("Try Again");
  // Still one entry: the retry found the visit published and sent nothing more.
  expect(sentOperations).toEqual(["ActivityDetail_updateCheckinPrivacy"]);
  expect(screen.queryByText("Activity Details")).toBeNull();
});

test("the modal can be closed if the visit can't be published", async () => {
  const { getStored, pressButton, pressDialog } = await openActivityDetails(["publishCheckin"]);
  await pressButton("Save Activity");
  await pressDialog("Not Now");
  expect(screen.queryByText("Activity Details")).toBeNull();
  // Saving, unlike closing, leaves the visit's privacy alone, and giving up leaves it unpublished.
  expect(getStored()).toMatchObject({ isPrivate: false, isPublished: false });
  expect(openDialogs).toEqual([]);
});

test("other attendees of the class can be tagged, several in quick succession", async () => {
  const attendees = ["Ann", "Maya", "Theo", "Zoe"].map((firstname, index) => ({
    __typename: "User",
    firstname,
    id: index + 1,
    lastname: null,
    photo: null,
  }));
  const spinClass = { __typename: "Class", attendees, id: 5, name: "Spin", startTime: NOW };
  const { getStored, pressButton } = await openActivityDetails([], {
    class: spinClass,
    taggedUsers: attendees.slice(0, 1),
  });
  // Maya has id 2, the signed-in member, so she isn't offered as a person to tag.
  expect(screen.queryByLabelText("Add Maya")).toBeNull();
  // No time passes between the two presses, so the second must build on the first rather than on
  // the visit as it was loaded. Adding 3 and 4 to 1 and then removing 1 leaves 3 and 4.
  await fireEvent.press(screen.getByLabelText("Add Theo"));
  await fireEvent.press(screen.getByLabelText("Add Zoe"));
  await pressButton("Remove Ann");
  expect(getStored()).toMatchObject({ userIds: [3, 4] });
});

test("a visit isn't published if the server rejects the removal of a tagged person", async () => {
  const taggedUsers = [{ __typename: "User", firstname: "Ann", id: 1, lastname: null, photo: null }];
  const { pressButton, sentOperations } = await openActivityDetails(["UpdateCheckinTaggedUsers"], {
    taggedUsers,
  });
  // The rejection takes 50 milliseconds to arrive, so the save button is pressed while the removal
  // is still pending. Publishing has to wait for that result.
  await fireEvent.press(screen.getByLabelText("Remove Ann"));
  await pressButton("Save Activity");
  expect(sentOperations).toEqual(["UpdateCheckinTaggedUsers"]);
  expect(openDialogs).toMatchObject([{ label: "Your changes weren’t saved" }]);
  pressDialogButton("OK");
  expect(screen.getByLabelText("Remove Ann")).toBeTruthy();
});

test("a rejected comment stays in its field until it is saved or discarded", async () => {
  // The first rejection meets "DONE" and the second meets "Back". The third attempt, made with the
  // phone's back button, is accepted.
  const { getStored, pressButton, pressBackButton, pressDialog } = await openActivityDetails([
    "updateCheckinComment",
    "updateCheckinComment",
  ]);
  await pressButton(/^COMMENTS/);
  await fireEvent.changeText(screen.getByLabelText("Comments"), "Great morning");
  await pressButton("DONE");
  await pressDialog("OK");
  expect(screen.getByDisplayValue("Great morning")).toBeTruthy();
  await pressButton("Back");
  await pressDialog("Go Back Without Saving");
  // The first step shows the placeholder again, so the discarded text wasn't kept as the comment.
  expect(screen.getByText(/^Post a new PR/)).toBeTruthy();
  await pressButton(/^COMMENTS/);
  await fireEvent.changeText(screen.getByLabelText("Comments"), "Great evening");
  await pressBackButton();
  expect(screen.getByText("Great evening")).toBeTruthy();
  expect(getStored()).toMatchObject({ comment: "Great evening" });
});

test("a comment of only spaces is saved as an empty one", async () => {
  const { getStored, pressButton } = await openActivityDetails([]);
  await pressButton(/^COMMENTS/);
  await fireEvent.changeText(screen.getByLabelText("Comments"), "  ");
  await pressButton("DONE");
  expect(getStored()).toMatchObject({ comment: "" });
});

test("an activity is disabled while it is being saved, and doesn't close the step that is opened in the meantime", async () => {
  const { getStored, pressButton } = await openActivityDetails([]);
  await pressButton("Other");
  const choice = screen.getByRole("button", { name: "Rowing" });
  // Pressed without waiting, so that the button can be seen disabled before the save has settled.
  await fireEvent.press(choice);
  expect(choice).toBeDisabled();
  await fireEvent.press(screen.getByRole("button", { name: "Back" }));
  await pressButton(/^COMMENTS/);
  expect(getStored()).toMatchObject({ activityIds: [3] });
  // The finished save would normally show the first step; it must not do so once the picker is
  // gone.
  expect(screen.getByLabelText("Comments")).toBeTruthy();
});
