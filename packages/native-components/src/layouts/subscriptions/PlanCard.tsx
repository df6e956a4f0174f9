/*
 * Draws one plan with its perks, price and a button that selects it. The plan's texts and colours
 * come from `PLAN_CARDS`, and the parent supplies what depends on the member.
 */
import { View } from "react-native";
import { Button } from "../../components/button";
import { Text } from "../../components/text";
import { useThemeStyles } from "../../hooks/useTheme";
import { PLAN_CARDS, type SoldPlan } from "../../utilities/plans";
import { stylesheets } from "./Subscriptions.styles";

type PlanCardProps = {
  /**
   * Shows the "Current Plan" badge and also disables the button, so a member can't select the plan
   * they already have.
   */
  isCurrent: boolean;
  isTrialOffered: boolean;
  onSelect: () => void;
  planName: SoldPlan;
};

/**
 * Renamed where the style's name would clash with a value from `PLAN_CARDS`, such as `perks` and
 * `price`, or would read like one.
 */
const { badgeText, faded, perks: perkList, price: priceRow, priceTexts, titleRow } = stylesheets.main;

export const PlanCard = ({ isCurrent, isTrialOffered, onSelect, planName }: PlanCardProps) => {
  const themed = useThemeStyles(stylesheets);
  // The rest object `card` is kept so that `"region" in card` can test for the region, which not
  // each plan has to define. Perk texts serve as React keys, so they must be unique within a plan.
  // The button's label includes the title because the visible "Select" is the same on both cards.
  const { color, perks, price, textColor, title, ...card } = PLAN_CARDS[planName];
  return (
    <View style={themed("card")}>
      <View style={titleRow}>
        <Text role="heading" size="title3">
          {title}
        </Text>
        {isCurrent && (
          <View style={themed("badge")}>
            <Text size="footnote" style={badgeText}>
              Current Plan
            </Text>
          </View>
        )}
      </View>
      {"region" in card && (
        <Text size="footnote" style={faded}>
          {card.region}
        </Text>
      )}
      <View style={perkList}>
        {perks.map((perk) => (
          <Text key={perk} size="body1" style={{ color: textColor }}>
            {perk}
          </Text>
        ))}
      </View>
      <View style={priceRow}>
        <View style={priceTexts}>
          <Text size="subtitle2" style={{ color: textColor }}>
            {`${price}/Month`}
          </Text>
          <Text size="footnote" style={faded}>
            Month to month. Cancel anytime.
          </Text>
          {isTrialOffered && (
            <Text size="footnote" style={faded}>
              14-day free trial
            </Text>
          )}
        </View>
        <Button
          aria-label={`Select ${title}`}
          color={color}
          disabled={isCurrent}
          onPress={onSelect}
          size="large"
        >
          Select
        </Button>
      </View>
    </View>
  );
};
