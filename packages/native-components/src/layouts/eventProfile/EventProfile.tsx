/*
 * Lays out the class page from values that its caller has already worked out; the playback time is
 * the only state kept here. The player and the sections are built once as elements and then placed
 * either in `WideLayout` or one after the other, with the sections in a scroll view.
 * `StatusUpdater` is rendered in both layouts and can change the caller's state through the setter
 * it gets.
 */
import type { OrientationLock } from "@quorvale/device";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { BookButton } from "../../components/bookButton";
import { ClassStream, sideColumnStyle } from "../../components/classStream";
import { StatusUpdater } from "../../components/statusUpdater";
import { useThemeStyles } from "../../hooks/useTheme";
import { Attendees } from "./Attendees";
import { ActionButtons } from "./actionButtons";
import { Description } from "./Description";
import { Details } from "./Details";
import type { EventProfileClass } from "./EventProfile.operations";
import { stylesheets } from "./EventProfile.styles";
import { Instructor } from "./instructor";
import { KnowBeforeYouGo } from "./KnowBeforeYouGo";
import { KeyInfo } from "./keyInfo";
import { Location } from "./Location";
import { OpenForBusiness } from "./OpenForBusiness";
import { Top } from "./top";
import { Venue } from "./Venue";
import { Viewers } from "./Viewers";
import { WideLayout } from "./WideLayout";

type EventProfileProps = {
  /**
   * Applied to the book bar only. The sections end with the fixed padding of their column.
   */
  bottomPadding: number;
  classInstance: EventProfileClass;
  hasAccessToStream: boolean;
  /**
   * Whether the book button has its own bar at the bottom of the page. Wider windows show it beside the other
   * buttons.
   */
  hasBookBar: boolean;
  /**
   * Whether the chat or the sections are beside the player, because the window is too low to show them below
   * it.
   */
  hasSideColumn: boolean;
  hidePortraitComments: () => void;
  isAfterScheduledStartTime: boolean;
  isPlayingVODStream: boolean;
  /**
   * The caller passes "PORTRAIT" whenever the player is absent, covered or out of focus, so
   * another value means that the player is in view.
   */
  orientation: OrientationLock;
  setIsAfterScheduledStartTime: (isAfter: boolean) => void;
  setOrientation: (orientation: OrientationLock) => void;
  setUserViewedStream: (hasViewed: boolean) => void;
  /** Whether the list of instructors and the chat are shown beside the page. */
  shouldAllowWideScreen: boolean;
  showPortraitComments: () => void;
  /** Whether the chat replaces the sections below or beside the player. */
  shouldShowPortraitComments: boolean;
  /** Whether the player is shown at the top of the page. */
  showStreamMode: boolean;
  topPadding: number;
  /**
   * Until the class has a `liveStreamStartTime`, the caller passes whether the player was seen.
   * After that, it passes what the player reported through `setUserViewedStream`.
   */
  userViewedStream: boolean;
};

export const EventProfile = ({
  bottomPadding,
  classInstance,
  hasAccessToStream,
  hasBookBar,
  hasSideColumn,
  hidePortraitComments,
  isAfterScheduledStartTime,
  isPlayingVODStream,
  orientation,
  setIsAfterScheduledStartTime,
  setOrientation,
  setUserViewedStream,
  shouldAllowWideScreen,
  shouldShowPortraitComments,
  showPortraitComments,
  showStreamMode,
  topPadding,
  userViewedStream,
}: EventProfileProps) => {
  const themed = useThemeStyles(stylesheets);
  const { format, gym, id, instructor2 } = classInstance;
  // Carries the time from the player to `WideLayout`. Only the wide layout hands over the setter,
  // so elsewhere this stays 0 and playback doesn't render the page again.
  const [totalPlaybackTime, setTotalPlaybackTime] = useState(0);
  // Without the player, the sections are always shown. With it, they need portrait and a closed
  // chat: portrait with the chat open gives false, and so does any other orientation.
  const hasSections = !showStreamMode || (orientation === "PORTRAIT" && !shouldShowPortraitComments);
  // False without stream mode, which React renders as nothing. The class is spread first so that
  // the explicit props win over fields of the same name.
  const player = showStreamMode && (
    <ClassStream
      {...classInstance}
      hasSideColumn={hasSideColumn}
      hidePortraitComments={hidePortraitComments}
      isAfterScheduledStartTime={isAfterScheduledStartTime}
      isPlayingVODStream={isPlayingVODStream}
      onPlaybackTime={shouldAllowWideScreen ? setTotalPlaybackTime : undefined}
      orientation={orientation}
      setOrientation={setOrientation}
      setUserViewedStream={setUserViewedStream}
      shouldShowPortraitComments={shouldShowPortraitComments}
    />
  );
  // `Top` appears only when the player doesn't take its place. `showComments` is null where there
  // is no chat to switch to: without the player, or in the wide layout, which has the chat beside
  // the page.
  const sections = (
    <View style={stylesheets.main.column}>
      {!showStreamMode && <Top {...classInstance} hasAccessToStream={hasAccessToStream} />}
      <KeyInfo
        classInstance={classInstance}
        hasBookButton={!hasBookBar}
        shouldAllowWideScreen={shouldAllowWideScreen}
        showComments={showStreamMode && !shouldAllowWideScreen ? showPortraitComments : null}
      />
      {gym && <Venue {...gym} />}
      {instructor2 && <Instructor {...instructor2} classId={id} format={format} />}
      {gym && <OpenForBusiness {...gym} />}
      <Description {...classInstance} />
      <Details {...classInstance} />
      <Viewers {...classInstance} />
      <Attendees {...classInstance} />
      {gym && <KnowBeforeYouGo {...gym} />}
      <Location {...classInstance} />
      <ActionButtons {...classInstance} />
    </View>
  );
  // The scroll view is hidden by style instead of being removed, so the sections keep their state
  // while the chat or a rotated player replaces them. Switching between the two layouts does mount
  // the player again, because its parent changes. The caller never combines `hasSideColumn` with
  // `hasBookBar`; otherwise the bar would become a third column in the row.
  return (
    <View
      style={themed("screen", [
        showStreamMode && { paddingTop: topPadding },
        hasSideColumn && stylesheets.main.columns,
      ])}
    >
      <StatusUpdater
        {...classInstance}
        isAfterScheduledStartTime={isAfterScheduledStartTime}
        setIsAfterScheduledStartTime={setIsAfterScheduledStartTime}
        userViewedStream={userViewedStream}
      />
      {shouldAllowWideScreen ? (
        <WideLayout
          instructorId={instructor2?.id}
          isPlayingVODStream={isPlayingVODStream}
          liveStreamStartTime={classInstance.liveStreamStartTime}
          totalPlaybackTime={totalPlaybackTime}
        >
          {player}
          {sections}
        </WideLayout>
      ) : (
        <>
          {player}
          <ScrollView
            bounces={false}
            showsVerticalScrollIndicator={false}
            style={[hasSideColumn && sideColumnStyle, !hasSections && stylesheets.main.hidden]}
          >
            {sections}
          </ScrollView>
        </>
      )}
      {hasBookBar && hasSections && (
        <View style={themed("bookBar", { paddingBottom: bottomPadding })}>
          <BookButton {...classInstance} containerStyle={stylesheets.main.bookButton} size="large" />
        </View>
      )}
    </View>
  );
};
