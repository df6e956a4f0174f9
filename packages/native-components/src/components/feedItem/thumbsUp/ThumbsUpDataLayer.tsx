import type { AnimationHandle } from "@quorvale/device";
import { useEffect, useRef, useState } from "react";
import { ThumbsUp } from "./ThumbsUp";

/** Plays when a high five is given, and not when a list draws one that is there already. */
export const ThumbsUpDataLayer = ({ hasHighFived }: { hasHighFived: boolean }) => {
  const player = useRef<AnimationHandle>(null);
  const [wasGiven] = useState(hasHighFived);
  const shown = useRef(hasHighFived);
  useEffect(() => {
    if (shown.current === hasHighFived) return;
    shown.current = hasHighFived;
    if (hasHighFived) player.current?.play();
    else player.current?.reset();
  }, [hasHighFived]);
  return <ThumbsUp hasHighFived={hasHighFived} player={player} progress={wasGiven ? 1 : 0} />;
};
