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

/** Renders the studio's overlay, and plays a sound for each tip. */
export const OverlayDataLayer = ({ classId, ...props }: OverlayProps & { classId: number | undefined }) => {
  // These comments must stay out of the cache, because they contain only some of their fields. The chat fetches all comments
  // itself, and would fetch them again if it found incomplete ones in the cache.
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
