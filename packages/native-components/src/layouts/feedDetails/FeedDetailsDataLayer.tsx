import { useQuery } from "@apollo/client/react";
import { useGetLatest } from "@quorvale/hooks";
import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard } from "react-native";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing } from "../../graphql";
import { useAfterAutocorrect } from "../../hooks/useAfterAutocorrect";
import { useCachedData } from "../../hooks/useCachedData";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useLoginGate } from "../../hooks/useLoginGate";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { setParams } from "../../utilities/navigation";
import { getUnsentText } from "../../utilities/texts";
import { FeedDetails } from "./FeedDetails";
import { feedItemQuery } from "./FeedDetails.operations";
import { useAddComment } from "./useAddComment";

type FeedEntryDetailsProps = ScreenProps<"FeedDetails"> & { id: number };

const FeedEntryDetails = ({ id, navigation, route }: FeedEntryDetailsProps) => {
  const { commentText, openAddComment } = route.params ?? {};
  const [comment, setComment] = useState(commentText ?? "");
  const getLatestComment = useGetLatest(comment);
  // Guests have to log in before they can send a comment. `commentText` restores the typed text after the
  // login.
  const requireLogin = useLoginGate({ commentText: comment });
  const { latitude: lat, longitude: long } = useGeoLocation();
  const input = { id, lat, long };
  const result = useQuery(feedItemQuery, { variables: { input } });
  const { retained: entry, hasFailed, isLoading } = useCachedData(result, (data) => data.feedItem, `${id}`);
  const addComment = useAddComment(input, entry?.comments);
  const [send, isSending] = useExclusiveAction(async (onSent: () => void) => {
    const { error: sendError } = await addComment(comment);
    if (sendError) return showErrorAlert(sendError, "Error", "Please try again");
    // Closes the keyboard, unless the user is already typing the next comment or has left this screen.
    if (navigation.isFocused() && getLatestComment() === comment) Keyboard.dismiss();
    setComment((currentText) => getUnsentText(currentText, comment));
    onSent();
  });
  const onSend = useAfterAutocorrect((onSent: () => void) => requireLogin(() => void send(onSent)));

  const clearCommentParam = useEffectEvent(() => {
    if (commentText) setParams({ navigation, params: { commentText: undefined } });
  });
  useEffect(() => clearCommentParam(), []);

  if (hasFailed && isConfirmedMissing(result.error)) return <NotFound />;
  return (
    <FeedDetails
      comment={comment}
      entry={entry}
      hasFailed={hasFailed}
      shouldAutoFocus={openAddComment ?? false}
      isLoading={isLoading}
      isSending={isSending}
      onChangeComment={setComment}
      onSend={onSend}
    />
  );
};

export const FeedDetailsDataLayer = (props: ScreenProps<"FeedDetails">) => {
  const id = props.route.params?.id;
  return id == null ? <NotFound /> : <FeedEntryDetails {...props} id={id} />;
};
