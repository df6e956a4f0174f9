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

/** Shows the controls on top of the camera preview, and plays a sound for each tip. */
export const OverlayDataLayer = ({ classId, ...props }: OverlayProps & { classId: number | undefined }) => {
  // Keep these comments out of the cache, because some of their fields are missing. The chat would otherwise
  // fetch all comments again.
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
