import { keepAwake, useIsAnyModalOpen } from "@quorvale/device";
import { useIsOpen, useWidth } from "@quorvale/hooks";
import { useIsFocused } from "@react-navigation/native";
import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useAuthorizedUserId } from "../../hooks/member";
import { useDeviceOrientation } from "../../hooks/useDeviceOrientation";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { BREAKPOINTS } from "../../utilities/platform";
import { bottomPadding, topPadding } from "../../utilities/safeArea";
import { EventProfile } from "./EventProfile";
import type { EventProfileClass } from "./EventProfile.operations";
import { getShowStreamMode, isWaitingRoomOpen } from "./EventProfile.utils";

type EventProfileDataLayerProps = {
  classInstance: EventProfileClass;
  hasAccessToStream: boolean;
  isPlayingVODStream: boolean;
  /** The class is as the server has it, not only as the cache held it. */
  isUpToDate: boolean;
  shouldAllowWideScreen?: boolean;
};

/** What the player and the sections of a class's page share. */
export const EventProfileDataLayer = ({
  classInstance,
  hasAccessToStream,
  isUpToDate,
  shouldAllowWideScreen = false,
  ...props
}: EventProfileDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const { breakpoint } = useWidth({ breakpoints: BREAKPOINTS });
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const isAnyModalOpen = useIsAnyModalOpen();
  const isNarrow = breakpoint === "MOBILE" && !shouldAllowWideScreen;
  const [hasBookBar, setHasBookBar] = useState(isNarrow);
  // With the book button would go its window, and the card that somebody types there while the phone is unfolded.
  if (hasBookBar !== isNarrow && !isAnyModalOpen) setHasBookBar(isNarrow);
  const [deviceOrientation, setOrientation] = useDeviceOrientation();
  const [isAfterScheduledStartTime, setIsAfterScheduledStartTime] = useState(
    () => dayjs().unix() > (classInstance.startTime ?? Infinity),
  );
  const [userViewedStream, setUserViewedStream] = useState(false);
  const showStreamMode = useTimeDependentValue(() =>
    getShowStreamMode({ authorizedUserId, classInstance, hasAccessToStream, isAfterScheduledStartTime }),
  );
  // Whoever has seen the player waits for the broadcast. In a browser they become its viewers only when they press "Play".
  const [hasSeenPlayer, setHasSeenPlayer] = useState(false);
  if (!hasSeenPlayer && showStreamMode && isFocused && !isAnyModalOpen) setHasSeenPlayer(true);
  // Nobody touches the phone while they wait, and it would be dark when the class begins.
  const shouldKeepAwake = useTimeDependentValue(() => isWaitingRoomOpen(classInstance)) && isFocused;
  useEffect(() => (shouldKeepAwake ? keepAwake.start() : undefined), [shouldKeepAwake]);
  const [shouldShowPortraitComments, portraitComments] = useIsOpen(null);
  if (shouldShowPortraitComments === null && isUpToDate) {
    // Whoever comes when there is a chat already finds it open.
    if (hasAccessToStream && classInstance.liveStreamStartTime != null) portraitComments.setOpen();
    else portraitComments.setClosed();
  }
  return (
    <EventProfile
      {...props}
      bottomPadding={bottomPadding({ insets })}
      classInstance={classInstance}
      hasAccessToStream={hasAccessToStream}
      hasBookBar={hasBookBar}
      hidePortraitComments={portraitComments.setClosed}
      isAfterScheduledStartTime={isAfterScheduledStartTime}
      // Only the player turns, and only while nothing lies over it or stands beside it.
      orientation={
        showStreamMode && isFocused && !isAnyModalOpen && !shouldAllowWideScreen
          ? deviceOrientation
          : "PORTRAIT"
      }
      setIsAfterScheduledStartTime={setIsAfterScheduledStartTime}
      setOrientation={setOrientation}
      setUserViewedStream={setUserViewedStream}
      shouldAllowWideScreen={shouldAllowWideScreen}
      shouldShowPortraitComments={(shouldShowPortraitComments ?? false) && !shouldAllowWideScreen}
      showPortraitComments={portraitComments.setOpen}
      showStreamMode={showStreamMode}
      topPadding={topPadding({ insets })}
      userViewedStream={classInstance.liveStreamStartTime == null ? hasSeenPlayer : userViewedStream}
    />
  );
};
