import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { NEVER, of, throwError } from "rxjs";
import { AlertProvider } from "../../context/alert";
import { reduxStore } from "../../reduxStore";
import { flushPromises, renderWithStore } from "../../testing";
import * as platform from "../../utilities/platform";
import { ClassChatComment, Comments, PortraitComments } from ".";
import type { ClassComment } from "./ClassChat.fragments";
import { type ChatEntry, getChatEntries, getLatestCommentSecond } from "./ClassChat.utils";
import { getViewsText, type PortraitCommentsClass } from "./portraitComments/PortraitComments.utils";

const user = { firstname: "Anna", id: 7, lastname: "Lee", photo: null };

const createComment = (id: number, elapsedSeconds: number) => ({ elapsedSeconds, id }) as ClassComment;

test.each<[string, number | null, number[], boolean?]>([
  ["before the start", null, []],
  ["at the first second", 0, [1]],
  ["in the middle", 60, [4, 2, 1]],
  ["at the end, with a user who joined,", 90, [3, 7, 4, 2, 1]],
  ["live, on a phone whose clock is slow,", 0, [3, 4, 2, 1], true],
])("%s the chat lists the comments so far, latest first", (_, second, ids, isLive = false) => {
  // As on the server, the comment that was written last comes first. The author of comment 4 was watching the
  // recording.
  const comments = [createComment(4, 40), createComment(3, 90), createComment(2, 40), createComment(1, 0)];
  const joinedUsers = second === 90 ? [{ ...user, elapsedSeconds: 50 }] : undefined;
  const entries = getChatEntries(comments, getLatestCommentSecond(comments, second, isLive), joinedUsers);
  expect(entries.map(({ id }) => id)).toEqual(ids);
});

test.each<[string[], Partial<ChatEntry>]>([
  [["Anna Lee", "•", "62:05", "Hi"], { comment: "Hi", elapsedSeconds: 3725 }],
  [["Anna Lee joined"], { elapsedSeconds: 5, isJoined: true }],
  [["Anna Lee sent a $5.50 tip to Ines "], { isJoined: true, tip: { amount: 5.5, comment: null, id: 1 } }],
  [['Anna Lee sent a $5.00 tip to Ines "Great"'], { tip: { amount: 5, comment: "Great", id: 1 } }],
])("an entry reads %j", async (texts, entry) => {
  const shared = { elapsedSeconds: 0, id: 1, isDuringLiveStream: false, user: { ...user, photo: "a.jpg" } };
  await renderWithStore(<ClassChatComment {...(shared as ChatEntry)} {...entry} instructorName="Ines" />);
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(texts);
});

const now = Date.now() / 1000;

test.each<[string, object, boolean]>([
  ["0 waiting", { startTime: now + 14 * 60 }, false],
  ["2 waiting", { liveStreamCurrentViewersTotal: 2, startTime: now - 60 }, false],
  ["Live chat • 0 watching now", { startTime: now + 16 * 60 }, false],
  ["Live chat • 2 watching now", { liveStreamCurrentViewersTotal: 2, liveStreamStartTime: now }, false],
  ["2 views", { liveStreamCurrentViewersTotal: 2, liveStreamEndTime: now, liveStreamStartTime: now }, false],
  ["9 views", { liveStreamCurrentViewersTotal: 2, liveStreamViewersTotal: 9 }, true],
])("the chat panel shows %p", (text, classInstance, isPlayingVODStream) => {
  expect(getViewsText(classInstance as PortraitCommentsClass, isPlayingVODStream)).toBe(text);
});

const respondWithError = () =>
  of({ data: null, errors: [{ message: "Sorry: Cannot comment before video starts!" }] });
const dropResponse = () => throwError(() => new Error("Network request failed"));

type CommentResponder = (
  operation: ApolloLink.Operation,
) => ReturnType<typeof dropResponse | typeof respondWithError>;

const renderChat = async (
  Chat: typeof Comments | typeof PortraitComments,
  instructorId: number | undefined,
  respondToComment: CommentResponder = respondWithError,
) => {
  const sent: string[] = [];
  const link = new ApolloLink((operation) => {
    const { operationName = "" } = operation;
    sent.push(operationName);
    if (/_class(Query)?$/.test(operationName)) return of({ data: { class: null } });
    if (operationName.endsWith("moods")) return of({ data: { moods: [{ emoji: "💪", id: 1 }] } });
    return operationName.endsWith("leaveCommentOnVideo") ? respondToComment(operation) : NEVER;
  });
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { errorPolicy: "all" } },
    link,
  });
  const Stack = createStackNavigator();
  const store = await renderWithStore(
    <ApolloProvider client={client}>
      <AlertProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen initialParams={{ id: 1 }} name="EventProfile">
              {() => <Chat elapsedSeconds={null} instructorId={instructorId} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </AlertProvider>
    </ApolloProvider>,
  );
  await flushPromises();
  return { sent, store };
};

describe.each([
  ["over the video", Comments],
  ["below the video", PortraitComments],
])("the chat %s", (_, chat) => {
  test("puts a rejected comment back into the field and says why it was rejected", async () => {
    const { store } = await renderChat(chat, 4);
    await act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 7 })));
    const field = screen.getByLabelText("Comment");
    await fireEvent.changeText(field, "Hi");
    await fireEvent(field, "submitEditing");
    await flushPromises();
    expect(screen.getByText(/hasn’t started the class yet/)).toBeTruthy();
    expect(field.props.value).toBe("Hi");
  });

  test("doesn't send a comment of only spaces", async () => {
    const { sent, store } = await renderChat(chat, 4);
    await act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 7 })));
    const field = screen.getByLabelText("Comment");
    await fireEvent.changeText(field, "  ");
    await fireEvent(field, "submitEditing");
    await flushPromises();
    expect(sent).not.toContainEqual(expect.stringContaining("leaveCommentOnVideo"));
  });

  test("sends a mood with every press, even if the response to the previous one was lost", async () => {
    const { sent, store } = await renderChat(chat, 4, dropResponse);
    await act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 7 })));
    for (const total of [1, 2]) {
      await fireEvent.press(screen.getByText("💪"));
      await flushPromises();
      expect(sent.filter((name) => name.endsWith("leaveCommentOnVideo"))).toHaveLength(total);
    }
  });

  test("doesn't fetch the class until its instructor is known", async () => {
    const { sent } = await renderChat(chat, undefined);
    expect(sent).toEqual([expect.stringContaining("moods")]);
  });
});

test("sends the text that an iPhone corrects after the press, and leaves the field empty", async () => {
  const iPhone = jest.replaceProperty(platform, "isIos", true);
  const respond = jest.fn<ReturnType<CommentResponder>, Parameters<CommentResponder>>(() => NEVER);
  const { store } = await renderChat(Comments, 4, respond);
  await act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: 7 })));
  const field = screen.getByLabelText("Comment");
  await fireEvent.changeText(field, "Im in");
  await act(() => {
    field.props.onSubmitEditing();
    field.props.onChangeText("I'm in");
  });
  await waitFor(() =>
    expect(respond.mock.calls.map(([{ variables }]) => variables.input.comment)).toEqual(["I'm in"]),
  );
  expect(field.props.value).toBe("");
  iPhone.restore();
});
