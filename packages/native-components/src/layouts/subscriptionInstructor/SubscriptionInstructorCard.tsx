/*
 * Draws one search result and carries the member's choice back to the "Subscription" screen. The
 * chosen `urlSlug` travels as a route param, the same one that `clearInstructor` in `useReferral`
 * resets.
 */
import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { generateReturnWithParams, type Navigation } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import type { FoundInstructor } from "./SubscriptionInstructor.operations";
import { stylesheets } from "./SubscriptionInstructor.styles";

/**
 * Takes only the fields that the card uses, although the list spreads the whole instructor into
 * it. The optional `planName` is left out of the params when absent: "PRO" gives `{ urlSlug,
 * planName: "PRO" }`, and undefined gives just `{ urlSlug }`.
 */
type SubscriptionInstructorCardProps = Pick<FoundInstructor, "urlSlug" | "user"> & {
  navigation: Navigation;
  planName?: string;
};

/**
 * These styles hold no theme colours, so they can be read once here without a hook.
 */
const { location, row, texts } = stylesheets.main;

/**
 * An instructor in the search results. A press returns to the plan's screen with this instructor. Without a
 * `planName`, that screen keeps showing the same plan.
 */
export const SubscriptionInstructorCard = ({
  navigation,
  planName,
  urlSlug,
  user,
}: SubscriptionInstructorCardProps) => (
  <Touchable
    onPress={generateReturnWithParams({
      navigation,
      params: { urlSlug, ...(planName && { planName }) },
      routeName: "Subscription",
    })}
    style={row}
  >
    <ContactImage size="medium" user={user} />
    <View style={texts}>
      <Text numberOfLines={1} size="body2">
        {getFullname({ user })}
      </Text>
      <Text numberOfLines={1} size="footnote" style={location}>
        {getCityDistanceText(user?.location)}
      </Text>
    </View>
  </Touchable>
);
