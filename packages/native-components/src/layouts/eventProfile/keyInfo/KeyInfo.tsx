/*
 * Lays out the first block of the class page: format, name, start time, audience, place, host and
 * activity, followed by the action buttons and, for some attendees, a booking code. It computes a
 * few flags from the class and its props, then uses them to decide which parts appear. Handlers
 * come from the caller, and a null `onTip` or `showComments` removes its button instead of
 * disabling it.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { ActionButton } from "../../../components/actionButton";
import { BookButton } from "../../../components/bookButton";
import { Icon } from "../../../components/icon";
import { Pill } from "../../../components/pill";
import { Text } from "../../../components/text";
import { useTimeDependentValue } from "../../../hooks/useTimeDependentValue";
import { getClassBookingCode } from "../../../utilities/codes";
import { getCityDistanceText } from "../../../utilities/places";
import { getAccessibilityLabel } from "../../../utilities/texts";
import type { KeyInfoClass } from "./KeyInfo.fragments";
import { styles } from "./KeyInfo.styles";
import { formatStartDateTime, getAudienceText } from "./KeyInfo.utils";

type KeyInfoProps = {
  /** Whether the window is wide enough to show the buttons beside the texts. */
  isWide: boolean;
  /**
   * Null or undefined if nobody is logged in, in which case no booking code can be made.
   */
  authorizedUserId?: number | null;
  classInstance: KeyInfoClass;
  /** Whether the book button is shown here. Phones show it in a bar at the bottom of the page. */
  hasBookButton: boolean;
  onShare: () => void;
  /** Null if the instructor can't be tipped. */
  onTip: (() => void) | null;
  /** Null if the page has no chat to open. */
  showComments: (() => void) | null;
};

/** Shows the name and time of the class, with buttons to share it, tip the instructor and book. */
export const KeyInfo = ({
  isWide,
  authorizedUserId,
  classInstance,
  hasBookButton,
  onShare,
  onTip,
  showComments,
}: KeyInfoProps) => {
  // `classInstance` is still used whole below, because the audience text and the book button read
  // further fields from it.
  const { activity, format, googlePlace, gym, id, isAttending, isCancelled, isHostedByQuorvale, name } =
    classInstance;
  const isOnline = format === "LIVE_STREAM";
  const cityText = getCityDistanceText(googlePlace);
  // Passed as a function because the result depends on the clock as well as on the class: a stream
  // that hasn't started goes from no text to "0 Waiting" as its start time comes near.
  const audience = useTimeDependentValue(() => getAudienceText(classInstance));
  // The chat needs both a handler and a stream that has started. The end time isn't checked, so
  // the button stays after the stream has ended.
  const hasChat = showComments !== null && classInstance.liveStreamStartTime != null;
  // Compares the format itself instead of using `!isOnline`, so a class with another format or
  // none gets no code. Classes at a gym get none either. The null check also narrows the type of
  // `authorizedUserId` where the code is rendered, which works only as long as the prop is never
  // reassigned.
  const hasBookingCode = isAttending && format === "IN_PERSON" && !gym && authorizedUserId != null;
  // Unless `isWide` is set, the column styles become `false`, which React Native ignores, and the
  // buttons fall below the texts. The start time has a `Text` of its own inside the line, so
  // cancelling strikes it through but leaves the audience readable.
  return (
    <View style={styles.container}>
      <View style={styles.row}>
        <Icon height={16} name={isOnline ? "virtual" : "people"} width={16} />
        <Text size="footnote" style={styles.format}>
          {isOnline ? "ONLINE CLASS" : "IN-PERSON CLASS"}
        </Text>
      </View>
      <View style={isWide && styles.columns}>
        <View style={isWide && styles.texts}>
          <Text role="heading" size="subtitle1" style={[styles.name, isCancelled && styles.cancelled]}>
            {name}
          </Text>
          <Text size="body2" style={styles.text}>
            <Text size="body2" style={isCancelled && styles.cancelled}>
              {formatStartDateTime(classInstance.startTime)}
            </Text>
            {audience && <Text size="body2">{` • ${audience}`}</Text>}
          </Text>
          {!!cityText && (
            <Text size="body2" style={styles.text}>
              {cityText}
            </Text>
          )}
          {isHostedByQuorvale && (
            <View style={styles.row}>
              <Icon color={colors.pink[600]} height={16} name="logo" width={16} />
              <Text size="body2" style={styles.host}>
                Hosted by Quorvale
              </Text>
            </View>
          )}
          {isOnline && isCancelled && (
            <Text size="subtitle2" style={styles.cancellation}>
              Class cancelled
            </Text>
          )}
          {activity?.name && <Pill style={styles.activity}>{activity.name}</Pill>}
        </View>
        <View>
          <View style={[styles.actions, hasChat && styles.actionsWithChat]}>
            {hasChat && (
              <ActionButton icon="messageOutlined" onPress={showComments}>
                Stream Chat
              </ActionButton>
            )}
            {onTip && (
              <ActionButton icon="dollarSign" onPress={onTip}>
                Send Tip
              </ActionButton>
            )}
            <ActionButton aria-label={getAccessibilityLabel("Share", name)} icon="share" onPress={onShare}>
              Share
            </ActionButton>
            {hasBookButton && (
              <BookButton {...classInstance} containerStyle={styles.bookButton} size="large" />
            )}
          </View>
          {hasBookingCode && (
            <Text style={styles.bookingCode}>
              {`Booking Code: ${getClassBookingCode({ classId: id, userId: authorizedUserId })}`}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
};
