/*
 * Connects the conversation screen to the server. `DirectMessageDataLayer` takes the other user's
 * id from the route, and `Thread` combines the loaded user, the messages, the typed text and the
 * actions into the props of `DirectMessage`. Blocking, unblocking and reporting run through an
 * action sheet, whose options are computed from the loaded user when it opens. Failed actions end
 * in an alert.
 */
import { useApolloClient, useQuery } from "@apollo/client/react";
import { useActionSheet } from "@quorvale/device";
import { useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing, networkOnly, useSendMutation } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useAfterAutocorrect } from "../../hooks/useAfterAutocorrect";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { bottomPadding } from "../../utilities/safeArea";
import { getUnsentText } from "../../utilities/texts";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { DirectMessage } from "./DirectMessage";
import {
  blockMutation,
  type OtherUser,
  reportMutation,
  unblockMutation,
  userQuery,
} from "./DirectMessage.operations";
import { getOptions, UNKNOWN_USER } from "./DirectMessage.utils";
import { useDirectMessages } from "./useDirectMessages";
import { useSendDirectMessage } from "./useSendDirectMessage";

/** Loads the other user. Returns `UNKNOWN_USER`, who can't be messaged, if the user doesn't exist. */
const useOtherUser = (userId: number) => {
  const { data, error, loading, refetch } = useQuery(userQuery, { variables: { input: { id: userId } } });
  const { retained, hasFailed } = useRetainedData(data?.user, { filters: String(userId), loading });
  const isUnknown = hasFailed && isConfirmedMissing(error);
  // A user who doesn't exist counts as an answer, not as a failed load. `UNKNOWN_USER` has no
  // fields, so the screen shows the paywall without any buttons, and hides the options button
  // because there is no `id`.
  return { hasFailed: hasFailed && !isUnknown, refetch, user: isUnknown ? UNKNOWN_USER : retained };
};

const useBlockAndReportSheet = (userId: number) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const { showActionSheetWithOptions } = useActionSheet();
  const [block] = useSendMutation(blockMutation);
  const [report] = useSendMutation(reportMutation);
  const [unblock] = useSendMutation(unblockMutation);
  // The keys are the labels of the sheet, so the chosen label selects its mutation directly.
  // "Cancel" has no entry and must be filtered out before `applyOption`.
  const actions = { Block: block, Report: report, Unblock: unblock };
  const [applyOption, isChanging] = useExclusiveAction(async (option: keyof typeof actions) => {
    const { error } = await sendAndVerify({
      // An applied option is no longer offered. For example, "Block" disappears once the user is blocked.
      isApplied: (user: OtherUser) => !getOptions({ authorizedUserId, user }).includes(option),
      // The check needs the server's current state, since a cached user could still show how
      // things were before the request.
      refetch: () => client.query({ ...networkOnly, query: userQuery, variables: { input: { id: userId } } }),
      send: () => actions[option]({ input: { userId } }),
    });
    if (error) showErrorAlert(error);
  });
  // Relies on `getOptions` putting "Cancel" last. For a user without blocks or reports, the
  // options are "Report", "Block" and "Cancel", so the cancel index is 2.
  const openSheet = (options: ReturnType<typeof getOptions>) =>
    showActionSheetWithOptions({ cancelButtonIndex: options.length - 1, options }, (index) => {
      // Without an index, -1 finds no option and nothing is sent.
      const option = options[index ?? -1];
      if (option && option !== "Cancel") void applyOption(option);
    });
  return [openSheet, isChanging] as const;
};

const Thread = ({ userId }: { userId: number }) => {
  const authorizedUserId = useAuthorizedUserId();
  const [message, setMessage] = useState("");
  const { hasFailed, refetch, user } = useOtherUser(userId);
  const thread = useDirectMessages(authorizedUserId, userId);
  const [openOptions, isChanging] = useBlockAndReportSheet(userId);
  const send = useSendDirectMessage(userId, thread);
  const [sendMessage, isSending] = useExclusiveAction(async () => {
    // The "Send" button stays enabled for an empty field, so blank messages are stopped here.
    if (!message.trim()) return;
    const { error } = await send(message);
    // The member can keep typing during the request. The update therefore compares the current
    // text with the sent one instead of simply clearing the field. After an error, the text stays
    // for another attempt.
    if (!error) return setMessage((currentText) => getUnsentText(currentText, message));
    showErrorAlert(error, "Your message wasn’t sent");
    // Refetch the other user, who may no longer accept messages from this member.
    void refetch();
  });
  const onDirectMessage = useAfterAutocorrect(() => void sendMessage());
  return (
    <DirectMessage
      {...thread}
      authorizedUserId={authorizedUserId}
      bottomPadding={bottomPadding({ insets: useSafeAreaInsets() })}
      hasUserFailed={hasFailed}
      instructorId={userId}
      isChanging={isChanging}
      isSending={isSending}
      message={message}
      onDirectMessage={onDirectMessage}
      onOpenOptions={() => openOptions(getOptions({ authorizedUserId, user: user ?? UNKNOWN_USER }))}
      setMessage={setMessage}
      user={user}
    />
  );
};

export const DirectMessageDataLayer = ({ route }: ScreenProps<"DirectMessage">) => {
  const userId = route.params?.userId;
  // Checks for null and undefined only, so an id of 0 would still open a thread. `Thread` is a
  // separate component because its hooks need an id and can't be called conditionally.
  return userId == null ? <NotFound /> : <Thread userId={userId} />;
};
