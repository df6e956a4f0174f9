import { useQuery } from "@apollo/client/react";
import { useReader } from "@quorvale/hooks";
import { useEffect, useEffectEvent, useState } from "react";
import { Keyboard } from "react-native";
import { NotFound } from "../../components/notFound";
import { isMissing } from "../../graphql";
import { useAfterCorrection } from "../../hooks/useAfterCorrection";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useKeptAnswer } from "../../hooks/useKeptAnswer";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { generateSetParams } from "../../utilities/navigation";
import { getUnsentText } from "../../utilities/texts";
import { FeedDetails } from "./FeedDetails";
import { feedItemQuery } from "./FeedDetails.operations";
import { useAddComment } from "./useAddComment";

type EntryProps = ScreenProps<"FeedDetails"> & { id: number };

const Entry = ({ id, navigation, route }: EntryProps) => {
  const { commentText, openAddComment } = route.params ?? {};
  const [comment, setComment] = useState(commentText ?? "");
  const readComment = useReader(comment);
  // A guest is asked to sign in, and then finds here what they had typed.
  const passGate = useLoginGate({ commentText: comment });
  const { latitude: lat, longitude: long } = useGeoLocation();
  const input = { id, lat, long };
  const result = useQuery(feedItemQuery, { variables: { input } });
  const { answer: entry, hasFailed, isLoading } = useKeptAnswer(result, (data) => data.feedItem, `${id}`);
  const addComment = useAddComment(input, entry?.comments);
  const [send, isSending] = useOnePress(async (onSent: () => void) => {
    const { error: refusal } = await addComment(comment);
    if (refusal) return tellFailure(refusal, "Error", "Please try again");
    // Whoever already types the next one goes on, and so does who types on another page.
    if (navigation.isFocused() && readComment() === comment) Keyboard.dismiss();
    setComment((typed) => getUnsentText(typed, comment));
    onSent();
  });
  const onSend = useAfterCorrection((onSent: () => void) => passGate(() => void send(onSent)));

  const forgetKeptText = useEffectEvent(() => {
    if (commentText) generateSetParams({ navigation, params: { commentText: undefined } })();
  });
  useEffect(() => forgetKeptText(), []);

  if (hasFailed && isMissing(result.error)) return <NotFound />;
  return (
    <FeedDetails
      comment={comment}
      entry={entry}
      hasFailed={hasFailed}
      isFocusedFirst={openAddComment ?? false}
      isLoading={isLoading}
      isSending={isSending}
      onChangeComment={setComment}
      onSend={onSend}
    />
  );
};

export const FeedDetailsDataLayer = (props: ScreenProps<"FeedDetails">) => {
  const id = props.route.params?.id;
  return id == null ? <NotFound /> : <Entry {...props} id={id} />;
};
