import { View } from "react-native";
import { Icon } from "../../components/icon";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { useThemeStyles } from "../../hooks/useTheme";
import { formatBillingDate } from "../../utilities/plans";
import { CancellationNotice } from "./CancellationNotice";
import type { PlanPageProps } from "./MySubscriptions";
import { stylesheets } from "./MySubscriptions.styles";
import { generateHandlePressCancel } from "./MySubscriptions.utils";

type LegacyProps = PlanPageProps & { legacyPlanSize: number; onManageMembers: () => void };

const { destructive, faded } = stylesheets.main;

/** The plan page for the manager of a group plan. */
export const Legacy = ({
  cancelsAtPeriodEnd,
  isCancelling,
  legacyPlanSize,
  onManageMembers,
  nextBillingDate,
  onCancel,
  planName,
}: LegacyProps) => {
  const themed = useThemeStyles(stylesheets);
  const rowStyle = themed("row");
  const date = formatBillingDate(nextBillingDate);
  const rows = [
    ["Current Plan", `Group of ${legacyPlanSize}`],
    ["Next Billing Date", cancelsAtPeriodEnd ? null : date],
  ] as const;
  return (
    <ScreenFrame backupRouteName="Settings" title="Manage Subscription">
      {rows.map(
        ([label, value]) =>
          value && (
            <View key={label} style={rowStyle}>
              <Text size="body1">{label}</Text>
              <Text size="body1" style={faded}>
                {value}
              </Text>
            </View>
          ),
      )}
      <Touchable onPress={onManageMembers} style={rowStyle}>
        <Text size="body1">Manage Members</Text>
        <Icon name="chevronRight" />
      </Touchable>
      {cancelsAtPeriodEnd ? (
        <CancellationNotice date={date} />
      ) : (
        <Touchable
          disabled={isCancelling}
          onPress={generateHandlePressCancel({ isCancelling, onCancel, planName })}
          style={rowStyle}
        >
          <Text size="body1" style={[destructive, isCancelling && faded]}>
            Cancel Subscription
          </Text>
        </Touchable>
      )}
    </ScreenFrame>
  );
};
