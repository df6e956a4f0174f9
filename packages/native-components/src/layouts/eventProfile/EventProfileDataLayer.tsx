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
  /** Whether the class comes from a response of the server, not only from the cache. */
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
  // The book button moves when a foldable phone is opened or closed. While a modal is open, this has to wait: unmounting the
  // button would close its booking modal, and the card details that the user is typing would be lost.
  if (hasBookBar !== isNarrow && !isAnyModalOpen) setHasBookBar(isNarrow);
  const [deviceOrientation, setOrientation] = useDeviceOrientation();
  const [isAfterScheduledStartTime, setIsAfterScheduledStartTime] = useState(
    () => dayjs().unix() > (classInstance.startTime ?? Infinity),
  );
  const [userViewedStream, setUserViewedStream] = useState(false);
  const showStreamMode = useTimeDependentValue(() =>
    getShowStreamMode({ authorizedUserId, classInstance, hasAccessToStream, isAfterScheduledStartTime }),
  );
  // Before the stream starts, everyone who has seen the player counts as waiting. After that, only those count who watch: in a
  // browser, the stream doesn't play until the user presses "Play".
  const [hasSeenPlayer, setHasSeenPlayer] = useState(false);
  if (!hasSeenPlayer && showStreamMode && isFocused && !isAnyModalOpen) setHasSeenPlayer(true);
  // Keeps the screen on while the user waits for the class without touching the phone.
  const shouldKeepAwake = useTimeDependentValue(() => isWaitingRoomOpen(classInstance)) && isFocused;
  useEffect(() => (shouldKeepAwake ? keepAwake.start() : undefined), [shouldKeepAwake]);
  const [shouldShowPortraitComments, portraitComments] = useIsOpen(null);
  if (shouldShowPortraitComments === null && isUpToDate) {
    // If the stream has already started, there is a chat, so open it right away.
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
      // Only the player rotates with the phone, and only while nothing covers it and no columns are beside it.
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
