import type { TypedDocumentNode } from "@apollo/client";
import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { getFullname } from "@quorvale/core";
import { useIsTyping } from "@quorvale/device";
import { useGetLatest, useIsOpen } from "@quorvale/hooks";
import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useState } from "react";
import { Keyboard } from "react-native";
import type { VariablesOf } from "../../graphql";
import { useAfterAutocorrect } from "../../hooks/useAfterAutocorrect";
import { useLoginGate } from "../../hooks/useLoginGate";
import type { RouteParams } from "../../routes";
import { goForward, setParams } from "../../utilities/navigation";
import { getSlugIfTippable } from "../../utilities/people";
import type { ClassComment } from "./ClassChat.fragments";
import { getLatestCommentSecond } from "./ClassChat.utils";
import type * as Overlay from "./comments/Comments.operations";
import { useSendChatEntry } from "./useSendChatEntry";

type ChatClass = {
  comments: ClassComment[] | null;
  instructor2: {
    hasValidPayoutAccount: boolean | null;
    urlSlug: string | null;
    user: { firstname: string | null } | null;
  } | null;
};

/**
 * The GraphQL operations of a chat. The chat over the video and the chat on the page request different
 * fields.
 */
type ChatOperations<Class extends ChatClass> = {
  classCommentSubscription: TypedDocumentNode<object, VariablesOf<typeof Overlay.classCommentSubscription>>;
  classQuery: TypedDocumentNode<{ class: Class | null }, VariablesOf<typeof Overlay.classQuery>>;
  leaveCommentMutation: typeof Overlay.leaveCommentMutation;
  moodsQuery: typeof Overlay.moodsQuery;
};

export type ClassChatOptions = {
  /** The current second of the class; null before the live stream starts. */
  elapsedSeconds: number | null;
  instructorId: number | null | undefined;
  isPlayingVODStream?: boolean;
  /**
   * The typed text and its setter. A page that switches between two chats has to pass them, or the text would
   * be lost.
   */
  textState?: readonly [text: string, change: Dispatch<SetStateAction<string>>];
};

/**
 * Provides the chat of the class whose page is open: its entries, and the functions that send comments, moods
 * and tips.
 */
export const useClassChat = <Class extends ChatClass>(
  operations: ChatOperations<Class>,
  { elapsedSeconds, instructorId, isPlayingVODStream = false, textState }: ClassChatOptions,
) => {
  const navigation = useNavigation();
  const route = useRoute<RouteProp<RouteParams, "EventProfile">>();
  const id = route.params?.id;
  const savedText = route.params?.commentText;
  const ownTextState = useState("");
  const [commentText, setCommentText] = textState ?? ownTextState;
  // Guests have to log in before they can comment. Their typed text is restored after the login.
  const requireLogin = useLoginGate({ commentText: commentText || undefined });
  const [isFocused, focus] = useIsOpen(false);
  const isTyping = useIsTyping(isFocused);
  const getElapsedSeconds = useGetLatest(elapsedSeconds);

  const areIdsKnown = id != null && instructorId != null;
  const { data, refetch } = useQuery(
    operations.classQuery,
    areIdsKnown ? { variables: { input: { id }, instructorId } } : skipToken,
  );
  // Each event updates the cache. The query above then returns the new comments.
  useSubscription(
    operations.classCommentSubscription,
    areIdsKnown
      ? {
          context: { catchUp: refetch, throttleInterval: 1000 },
          ignoreResults: true,
          variables: { input: { classId: id }, instructorId },
        }
      : skipToken,
  );
  const { data: moodsData } = useQuery(operations.moodsQuery, {
    fetchPolicy: "cache-first",
    variables: { input: {} },
  });

  const restoreCommentText = useEffectEvent(() => {
    if (!savedText) return;
    setCommentText(savedText);
    setParams({ navigation, params: { commentText: undefined } });
  });
  useEffect(() => restoreCommentText(), []);

  const classInstance = data?.class;
  const comments = classInstance?.comments;
  const instructorName = getFullname(classInstance?.instructor2);
  const urlSlug = getSlugIfTippable(classInstance?.instructor2);
  const sendOptions = { comments, instructorName, getElapsedSeconds };
  const sendComment = useSendChatEntry(operations, { ...sendOptions, key: `ClassChat:${id}` });
  const sendMood = useSendChatEntry(operations, sendOptions);

  const sendText = async () => {
    if (!commentText.trim() || !areIdsKnown) return;
    setCommentText("");
    const isSent = await sendComment({ input: { comment: commentText, id }, instructorId });
    // Put the text back if sending failed, unless the user has already typed something else.
    if (!isSent) setCommentText((current) => current || commentText);
  };
  const clear = useAfterAutocorrect(() => setCommentText(""));
  const send = useAfterAutocorrect(() => requireLogin(() => void sendText()));

  return {
    classInstance,
    field: {
      onBlur: focus.setClosed,
      onChangeText: setCommentText,
      onClear: () => {
        // An iPhone corrects the last word when the keyboard closes.
        Keyboard.dismiss();
        clear();
      },
      onFocus: focus.setOpen,
      onSend: send,
      value: commentText,
    },
    isTyping,
    /** Props of `ChatList`. They only change when there are new entries, not every second. */
    list: {
      comments,
      instructorName,
      latestSecond: getLatestCommentSecond(comments, elapsedSeconds, !isPlayingVODStream),
    },
    moods: moodsData?.moods ?? [],
    onPressMood: (moodId: number) =>
      requireLogin(() => areIdsKnown && void sendMood({ input: { id, moodId }, instructorId })),
    /** Null while the instructor is unknown, and if the instructor can't receive tips. */
    openTip: urlSlug
      ? () =>
          goForward({
            navigation,
            params: { classElapsedSeconds: getElapsedSeconds(), classId: id, isPlayingVODStream, urlSlug },
            routeName: "InstructorTip",
          })
      : null,
    requireLogin,
    getElapsedSeconds,
  };
};

export type ClassChat = ReturnType<typeof useClassChat>;
