import { getFullname } from "@quorvale/core";
import { View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { getProductPrice } from "../../utilities/prices";
import { getRenewalText } from "../../utilities/times";
import type { Subscription } from "./ManageSubscription.operations";
import { stylesheets } from "./ManageSubscription.styles";

type SubscriptionDetailsProps = {
  isChanging: boolean;
  /** Cancels the subscription, or renews a cancelled one. */
  onChange: () => void;
  showInstructor: () => void;
  subscription: Subscription;
};

const { main } = stylesheets;

export const SubscriptionDetails = ({
  isChanging,
  onChange,
  showInstructor,
  subscription,
}: SubscriptionDetailsProps) => {
  const themed = useThemeStyles(stylesheets);
  const { cancelsAtPeriodEnd, instructorProduct } = subscription;
  const user = instructorProduct?.instructor?.user;
  return (
    <>
      <Touchable onPress={showInstructor} style={themed("instructor")}>
        <ContactImage size="large" user={user} />
        <View style={main.details}>
          <Text size="body1">{getFullname({ user })}</Text>
          <Text size="footnote" style={main.line}>
            {getRenewalText(subscription)}
          </Text>
          <Text size="footnote" style={main.line}>
            {`${getProductPrice({ product: instructorProduct })}/Month`}
          </Text>
        </View>
      </Touchable>
      <Touchable hitSlop={12} isSending={isChanging} onPress={onChange} style={main.action}>
        <Text style={cancelsAtPeriodEnd ? main.renew : main.cancel}>
          {cancelsAtPeriodEnd ? "Renew Subscription" : "Cancel Subscription"}
        </Text>
      </Touchable>
    </>
  );
};
