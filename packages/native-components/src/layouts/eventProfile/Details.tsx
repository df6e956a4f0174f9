/*
 * Turns a class into a list of short facts, each with an icon, and draws one row per fact. The
 * text is worked out by plain functions that call no hooks: the view finds out whether the refund
 * deadline has passed and hands the answer down as an argument. General facts come first, then
 * those that depend on the kind of class. A fact without data is left out, mostly by spreading an
 * empty array.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "../../components/icon";
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { useIsPast } from "../../hooks/useIsPast";
import { getCityDistanceText } from "../../utilities/places";
import { SCREEN_PADDING } from "../../utilities/platform";
import { formatDropInPrice, getFreeCancellationText, getNoRefundText } from "../../utilities/prices";
import { findSkillLevel } from "../../utilities/skillLevels";
import { Section } from "./Section";

const fragments = {
  class: graphql(`
    fragment Details on Class {
      id
      dropInProduct { id primaryPrice { id unitAmount } }
      endTime
      equipmentNeeded
      format
      googlePlace { id city state }
      gym { id }
      hasLimitedCapacity
      instructor
      instructor2 { id classSettings { id noRefundWindowHours } }
      isAttending
      isCancelled
      refundEndTime
      skillLevel
      startTime
      totalCapacity
    }
  `),
};

export type DetailsClass = ResultOf<typeof fragments.class>;

const styles = StyleSheet.create({
  icon: { marginRight: 12 },
  line: { alignItems: "center", flexDirection: "row" },
  section: { gap: 14, paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
  text: { flex: 1, minWidth: 0 },
});

/**
 * The icon also serves as the React key of the row, so two lines of one class must not share an
 * icon. The person icon is used for both instructor and capacity, but those lines belong to
 * branches that exclude each other.
 */
type Line = { color?: string; icon: IconName; text: string };

/**
 * The same price is worded as already paid for a member who attends, and as the cost of attending
 * for others.
 */
const getPriceLine = (classInstance: DetailsClass): Line => {
  const price = formatDropInPrice(classInstance);
  return classInstance.isAttending
    ? { color: colors.green[600], icon: "checkCircle", text: `Paid ${price} to attend` }
    : { icon: "ticket", text: `${price} to attend` };
};

/**
 * Returns text about refunds, for example until when members can cancel for free. After the class itself was
 * cancelled, tells members who have paid that their refund has been initiated.
 */
const getRefundText = (classInstance: DetailsClass, isTooLateForRefund: boolean): string | null => {
  const { dropInProduct, instructor2, isAttending, isCancelled, refundEndTime } = classInstance;
  // This has to come before the deadline check, or an attending member of a cancelled class would
  // read the ordinary terms. Where the price is 0 or missing there is nothing to refund, so no
  // text is returned. Members who aren't attending fall through to the ordinary terms.
  if (isCancelled && isAttending) {
    return dropInProduct?.primaryPrice?.unitAmount ? "Your refund has been initiated." : null;
  }
  // The loose comparison covers null and undefined. A class without a deadline is treated like one
  // whose deadline has passed, and only a deadline still ahead gives the text about free
  // cancellation.
  return refundEndTime == null || isTooLateForRefund
    ? getNoRefundText(instructor2)
    : getFreeCancellationText(refundEndTime);
};

/**
 * The price and capacity lines are always present, while refund and city appear only when they
 * have text. The result has two to four lines.
 */
const getInPersonLines = (classInstance: DetailsClass, isTooLateForRefund: boolean): Line[] => {
  const { googlePlace, hasLimitedCapacity, totalCapacity } = classInstance;
  const refundText = getRefundText(classInstance, isTooLateForRefund);
  const cityText = getCityDistanceText(googlePlace);
  // The const assertions keep the icon names as literal types, which IconName needs inside the
  // spread arrays.
  return [
    getPriceLine(classInstance),
    ...(refundText ? [{ icon: "calendar", text: refundText } as const] : []),
    {
      icon: "person",
      text: hasLimitedCapacity ? `${totalCapacity ?? 0} person capacity` : "Unlimited capacity",
    },
    ...(cityText ? [{ icon: "mapMarker", text: cityText } as const] : []),
  ];
};

/**
 * Returns the lines that depend on the kind of class. A venue's class shows the instructor's name. An
 * instructor's in-person class shows the price, refund, capacity and city. Online classes have no such lines.
 */
const getFormatSpecificLines = (classInstance: DetailsClass, isTooLateForRefund: boolean): Line[] => {
  const { format, gym, instructor } = classInstance;
  // The gym is checked before the format, so a venue's class gets no price or refund line even
  // when it is held in person. A name of only spaces counts as missing.
  if (gym) return [{ icon: "person", text: instructor?.trim() || "Staff Instructor" }];
  return format === "IN_PERSON" ? getInPersonLines(classInstance, isTooLateForRefund) : [];
};

/**
 * Puts duration, equipment and skill level ahead of the lines for the kind of class. The order of
 * the array is the order on screen.
 */
export const getDetailLines = (classInstance: DetailsClass, isTooLateForRefund: boolean): Line[] => {
  // Times are in seconds, as dividing by 60 gives the minutes: a start of 1000 and an end of 4600
  // give 60 minutes. They are compared with null, so a time of 0 still counts as present.
  const { endTime, equipmentNeeded, skillLevel, startTime } = classInstance;
  const equipment = equipmentNeeded?.trim();
  const level = findSkillLevel(skillLevel)?.title;
  return [
    ...(startTime != null && endTime != null
      ? [{ icon: "timerOutlined", text: `${Math.round((endTime - startTime) / 60)} minutes` } as const]
      : []),
    ...(equipment ? [{ icon: "weights", text: equipment } as const] : []),
    ...(level ? [{ icon: "muscle", text: level } as const] : []),
    ...getFormatSpecificLines(classInstance, isTooLateForRefund),
  ];
};

/** Lists the facts about the class, one per line. */
const DetailsView = (classInstance: DetailsClass) => (
  <Section style={styles.section}>
    {getDetailLines(classInstance, useIsPast(classInstance.refundEndTime)).map(({ color, icon, text }) => (
      <View key={icon} style={styles.line}>
        <Icon color={color} name={icon} style={styles.icon} />
        <Text size="body2" style={styles.text}>
          {text}
        </Text>
      </View>
    ))}
  </Section>
);

/**
 * Attaching the fragment lets a parent query include the fields that this component needs by way
 * of the component itself.
 */
export const Details = Object.assign(DetailsView, { fragments });
