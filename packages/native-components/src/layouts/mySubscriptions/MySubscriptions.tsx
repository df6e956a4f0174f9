import { View } from "react-native";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { formatBillingDate } from "../../utilities/plans";
import { CancellationNotice } from "./CancellationNotice";
import { stylesheets } from "./MySubscriptions.styles";
import { type Cancellation, generateHandlePressCancel, type PlanDetails } from "./MySubscriptions.utils";

export type PlanPageProps = PlanDetails & {
  isCancelling: boolean;
  onCancel: (input: Cancellation) => void;
};

const { action, caption, change, destructive, notice } = stylesheets.main;

const getContactAdminText = (kind: "corporate" | "legacy") =>
  `You are on a ${kind} plan. Please contact your account admin for subscription details or to change plans.`;

export const MySubscriptions = ({
  cancelsAtPeriodEnd,
  isCancelling,
  isCorporate,
  isLegacy,
  isPaidUser,
  navigation,
  nextBillingDate,
  onCancel,
  planName,
  shouldHideVirtualPlan,
  status,
}: PlanPageProps & { navigation: Navigation; shouldHideVirtualPlan: boolean }) => {
  const themed = useThemeStyles(stylesheets);
  const isChangeable = !cancelsAtPeriodEnd && !isCorporate && !isLegacy;
  const date = formatBillingDate(nextBillingDate);
  return (
    <ScreenFrame backupRouteName="Settings" title="Manage Subscription">
      <Text role="heading" size="footnote" style={caption}>
        CURRENT PLAN
      </Text>
      <View style={themed("row")}>
        <Text size="body1">{planName}</Text>
        {isChangeable && (
          <Touchable
            hitSlop={14}
            onPress={generateGoToRoute({
              navigation,
              routeName: shouldHideVirtualPlan ? "TesvaraVenuePass" : "Subscriptions",
            })}
          >
            <Text size="body1" style={change}>
              Change
            </Text>
          </Touchable>
        )}
      </View>
      {!cancelsAtPeriodEnd && date && (
        <Text size="body2" style={notice}>
          {`Next Billing Date: ${date}`}
        </Text>
      )}
      {(isCorporate || isLegacy) && (
        <Text size="body2" style={notice}>
          {getContactAdminText(isCorporate ? "corporate" : "legacy")}
        </Text>
      )}
      {cancelsAtPeriodEnd && <CancellationNotice date={date} />}
      {isPaidUser && isChangeable && (
        <Touchable
          hitSlop={12}
          isSending={isCancelling}
          onPress={generateHandlePressCancel({ isCancelling, onCancel, planName, status })}
          style={action}
        >
          <Text size="body1" style={destructive}>
            {isCancelling ? "Cancelling Subscription..." : "Cancel Subscription"}
          </Text>
        </Touchable>
      )}
    </ScreenFrame>
  );
};
