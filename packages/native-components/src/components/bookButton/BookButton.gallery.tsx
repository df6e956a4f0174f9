/*
 * Shows the button for a list of sample classes, once as a plain button and once as an icon with a
 * caption. It renders the view component directly, so the samples need no member data or
 * mutations.
 */
import { View } from "react-native";
import { BookButton } from "./BookButton";
import type { BookButtonClass } from "./BookButton.fragments";

/** A free class of an instructor. */
export const plainClass: BookButtonClass = {
  id: 1,
  calendarEventId: null,
  dropInProduct: null,
  endTime: null,
  format: "IN_PERSON",
  gym: null,
  hasLimitedCapacity: false,
  instructor2: null,
  isAttending: false,
  isCancelled: false,
  isStarred: false,
  liveStreamEndTime: null,
  name: "Yoga",
  refundEndTime: null,
  startTime: null,
  totalCapacity: null,
  usedCapacity: null,
};

/**
 * The samples lead to different texts: "Schedule", "Scheduled", a purchase with its price, "Class
 * full", "Booking closed" and "Save". The full class has null for both capacities, which count as
 * 0, and 0 >= 0. An end time of 1 is long past.
 */
const classes: BookButtonClass[] = [
  plainClass,
  { ...plainClass, id: 2, isAttending: true },
  { ...plainClass, dropInProduct: { id: 1, primaryPrice: { id: 1, unitAmount: 1250 } }, id: 3 },
  { ...plainClass, hasLimitedCapacity: true, id: 4 },
  { ...plainClass, endTime: 1, id: 6 },
  { ...plainClass, id: 5, liveStreamEndTime: 1 },
];

const props = { isLoading: false, onPress: () => {} };

export const states = {
  plain: (
    <View style={{ gap: 8 }}>
      {classes.map((bookedClass) => (
        <BookButton {...props} bookedClass={bookedClass} key={bookedClass.id} shouldShowIcon size="large" />
      ))}
    </View>
  ),
  "as an action": (
    <View style={{ flexDirection: "row", flexWrap: "wrap" }}>
      {classes.map((bookedClass) => (
        <BookButton {...props} bookedClass={bookedClass} isActionButton key={bookedClass.id} />
      ))}
    </View>
  ),
};
