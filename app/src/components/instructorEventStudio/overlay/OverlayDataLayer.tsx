import { skipToken, useSubscription } from "@apollo/client/react";
import { tipSound } from "@quorvale/device";
import { graphql } from "@quorvale/native-components/src/graphql";
import { useEffect, useEffectEvent } from "react";
import { Overlay, type OverlayProps } from "./Overlay";

const classCommentSubscription = graphql(`
  subscription Overlay_classComment($input: ClassCommentInput!) {
    classComment(input: $input) {
      id
      comments { id tip { id } }
    }
  }
`);

/** The studio's controls, with the sound of each tip. */
export const OverlayDataLayer = ({ classId, ...props }: OverlayProps & { classId: number | undefined }) => {
  // The chat reads the comments itself. Halves of them in the cache would make it ask for them anew.
  const { data } = useSubscription(
    classCommentSubscription,
    classId == null ? skipToken : { fetchPolicy: "no-cache", variables: { input: { classId } } },
  );
  const latestComment = data?.classComment?.comments?.[0];
  const playSound = useEffectEvent(() => {
    if (latestComment?.tip) tipSound.play();
  });
  useEffect(() => playSound(), [latestComment?.id]);
  return <Overlay {...props} />;
};
