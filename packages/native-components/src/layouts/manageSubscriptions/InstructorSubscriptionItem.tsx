import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getRenewalText } from "../../utilities/times";
import type { Subscriptions } from "./ManageSubscriptions.operations";
import { stylesheets } from "./ManageSubscriptions.styles";

type InstructorSubscriptionItemProps = Subscriptions[number] & { navigation: Navigation };

const { main } = stylesheets;

export const InstructorSubscriptionItem = ({
  cancelsAtPeriodEnd,
  currentPeriodEndTime,
  id,
  instructorProduct,
  navigation,
}: InstructorSubscriptionItemProps) => {
  const themed = useThemeStyles(stylesheets);
  const { urlSlug, user } = instructorProduct?.instructor ?? {};
  const name = getFullname({ user });
  const showInstructor = generateGoToRoute({
    navigation,
    params: { urlSlug },
    routeName: "InstructorProfile",
  });
  return (
    <View style={main.row}>
      <ContactImage onPress={showInstructor} user={user} />
      <View style={themed("content")}>
        <Touchable onPress={showInstructor} style={main.details}>
          <Text numberOfLines={1} size="body1">
            {name}
          </Text>
          <Text size="footnote" style={cancelsAtPeriodEnd ? main.cancels : main.renews}>
            {getRenewalText({ cancelsAtPeriodEnd, currentPeriodEndTime })}
          </Text>
        </Touchable>
        <Touchable
          aria-label={`Manage ${name}`}
          hitSlop={14}
          onPress={generateGoToRoute({ navigation, params: { id }, routeName: "ManageSubscription" })}
        >
          <Text size="body1" style={main.manage}>
            Manage
          </Text>
        </Touchable>
      </View>
    </View>
  );
};
