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
  /** Whether the server has already returned the class. Until then, it comes from the cache and may be outdated. */
  isUpToDate: boolean;
  shouldAllowWideScreen?: boolean;
};

/** Holds the state that the player and the sections of the class page share. */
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
  // The book button moves to another place when a foldable phone is opened or closed. This has to wait while a modal is open:
  // moving the button unmounts it and closes its booking modal, so the card details that the user is typing would be lost.
  if (hasBookBar !== isNarrow && !isAnyModalOpen) setHasBookBar(isNarrow);
  const [deviceOrientation, setOrientation] = useDeviceOrientation();
  const [isAfterScheduledStartTime, setIsAfterScheduledStartTime] = useState(
    () => dayjs().unix() > (classInstance.startTime ?? Infinity),
  );
  const [userViewedStream, setUserViewedStream] = useState(false);
  const showStreamMode = useTimeDependentValue(() =>
    getShowStreamMode({ authorizedUserId, classInstance, hasAccessToStream, isAfterScheduledStartTime }),
  );
  // Whether the user has seen the player. Before the stream starts, this is enough to count as waiting. After the start, only
  // users who watch the stream are counted, because browsers don't play it until the user presses "Play".
  const [hasSeenPlayer, setHasSeenPlayer] = useState(false);
  if (!hasSeenPlayer && showStreamMode && isFocused && !isAnyModalOpen) setHasSeenPlayer(true);
  // Keeps the screen on while the user waits for the class without touching the phone.
  const shouldKeepAwake = useTimeDependentValue(() => isWaitingRoomOpen(classInstance)) && isFocused;
  useEffect(() => (shouldKeepAwake ? keepAwake.start() : undefined), [shouldKeepAwake]);
  const [shouldShowPortraitComments, portraitComments] = useIsOpen(null);
  if (shouldShowPortraitComments === null && isUpToDate) {
    // A stream that has already started has a chat, so open the chat right away.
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
      // Only the player rotates with the phone, and only while nothing covers it and no other columns are beside it.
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
