import { keepAwake, useIsAnyModalOpen } from "@quorvale/device";
import { useIsOpen, useWidth } from "@quorvale/hooks";
import { useIsFocused } from "@react-navigation/native";
import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";
import { useAuthorizedUserId } from "../../hooks/member";
import { useDeviceOrientation } from "../../hooks/useDeviceOrientation";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { BREAKPOINTS } from "../../utilities/platform";
import { bottomPadding, topPadding } from "../../utilities/safeArea";
import { EventProfile } from "./EventProfile";
import type { EventProfileClass } from "./EventProfile.operations";
import { getShowStreamMode, isWaitingRoomOpen } from "./EventProfile.utils";

/**
 * The lowest window with enough room for the chat below the player. On the web site, the player is up to 340
 * points high, and the chat needs as much for its controls and a few messages.
 */
const MIN_HEIGHT_FOR_CHAT_BELOW = 680;

type EventProfileDataLayerProps = {
  classInstance: EventProfileClass;
  hasAccessToStream: boolean;
  isPlayingVODStream: boolean;
  /** Whether the server has already returned the class. Until then, the cached class may be outdated. */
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
  // Don't move the book button while a modal is open. Moving it would close its booking modal, and the typed
  // card details would be lost. The button moves when a foldable phone is opened or closed.
  if (hasBookBar !== isNarrow && !isAnyModalOpen) setHasBookBar(isNarrow);
  // Don't use the size of the visible part of the window here. On iPhones and iPads, it shrinks when the
  // keyboard opens, and the chat would move while the user is typing.
  const { height, width } = useSafeAreaFrame();
  const isLow = width > height && height < MIN_HEIGHT_FOR_CHAT_BELOW;
  const [deviceOrientation, setOrientation] = useDeviceOrientation();
  const [isAfterScheduledStartTime, setIsAfterScheduledStartTime] = useState(
    () => dayjs().unix() > (classInstance.startTime ?? Infinity),
  );
  const [userViewedStream, setUserViewedStream] = useState(false);
  const showStreamMode = useTimeDependentValue(() =>
    getShowStreamMode({ authorizedUserId, classInstance, hasAccessToStream, isAfterScheduledStartTime }),
  );
  // Whether the user has seen the player. Until the stream starts, this counts as waiting for it. After that,
  // only users who watch the stream are counted, because browsers don't play it until the user presses
  // "Play".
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
      hasSideColumn={isLow && showStreamMode && !hasBookBar && !shouldAllowWideScreen}
      hidePortraitComments={portraitComments.setClosed}
      isAfterScheduledStartTime={isAfterScheduledStartTime}
      // The player rotates with the phone, but only while nothing covers it and no other columns are beside
      // it.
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
