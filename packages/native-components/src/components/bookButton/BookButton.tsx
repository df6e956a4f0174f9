/*
 * Renders the booking button in one of two looks from a class, a loading flag and a press handler.
 * If bookings are closed, the text for that replaces the usual one and also disables the button.
 */
import type { StyleProp, ViewStyle } from "react-native";
import { useIsPast } from "../../hooks/useIsPast";
import { ActionButton } from "../actionButton";
import { Button } from "../button";
import type { Size } from "../button/Button.utils";
import type { BookButtonClass } from "./BookButton.fragments";
import { getBookingClosedText, getColor, getPrependImage, getText } from "./BookButton.utils";

export type BookButtonBaseProps = {
  /**
   * The action button ignores this, `shouldShowIcon` and `size`.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether to show an icon with a caption below it instead of the plain button. */
  isActionButton?: boolean | null;
  shouldShowIcon?: boolean | null;
  size?: Size | null;
};

type BookButtonProps = BookButtonBaseProps & {
  bookedClass: BookButtonClass;
  isLoading: boolean;
  onPress: () => void;
};

/**
 * A class with a live stream end time can be saved rather than booked, so its icon follows
 * `isStarred`. For other classes the icon follows `isAttending`.
 */
const getIcon = ({ isAttending, isStarred, liveStreamEndTime }: BookButtonClass) => {
  if (liveStreamEndTime != null) return isStarred ? "check" : "plus";
  return isAttending ? "calendarCheck" : "calendarPlus";
};

export const BookButton = ({
  bookedClass,
  containerStyle,
  isActionButton,
  isLoading,
  onPress,
  shouldShowIcon,
  size,
}: BookButtonProps) => {
  const { endTime, isAttending, isStarred } = bookedClass;
  const isOver = useIsPast(endTime);
  // Don't show "Class full" while a booking is in flight. The booking itself may have taken the last spot.
  const closedText = isLoading ? null : getBookingClosedText(bookedClass, isOver);
  // Once a class is over, its attendees get their usual text, such as "Scheduled", as the closed
  // text. The button is then disabled although it still shows the booking.
  const isDisabled = isLoading || closedText != null;
  const text = closedText ?? getText(bookedClass);
  return isActionButton ? (
    <ActionButton
      icon={getIcon(bookedClass)}
      iconColor={isAttending || isStarred ? ActionButton.COLORS.pink : null}
      isDisabled={isDisabled}
      onPress={onPress}
    >
      {text}
    </ActionButton>
  ) : (
    <Button
      color={closedText ? "transparent" : getColor(bookedClass)}
      containerStyle={containerStyle}
      disabled={isDisabled}
      onPress={onPress}
      prependImage={shouldShowIcon && !closedText ? getPrependImage(bookedClass) : null}
      size={size}
    >
      {text}
    </Button>
  );
};
