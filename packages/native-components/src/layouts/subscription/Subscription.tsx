/*
 * Renders the plan page from its props. The plan's name picks a card from `PLAN_CARDS`, which
 * supplies the texts and colors, while the flags decide which optional parts appear. Nothing is
 * fetched or bought here: presses go to the callbacks, and the data layer answers with new props
 * such as `isPurchasing`.
 */
import { ScrollView, View } from "react-native";
import { Button } from "../../components/button";
import { ScreenFrame } from "../../components/screenFrame";
import { TermsLinks } from "../../components/termsLinks";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { PLAN_CARDS, type SoldPlan } from "../../utilities/plans";
import { Referral } from "./Referral";
import type { ReferringInstructor } from "./Subscription.operations";
import { perkStyle, styles } from "./Subscription.styles";
import { ENDS_CURRENT_PLAN_TEXT } from "./Subscription.utils";

type SubscriptionProps = {
  clearInstructor: () => void;
  /** The instructor who is credited for the plan. */
  instructor?: ReferringInstructor;
  /**
   * Hides the referral section while true. The data layer derives it from the retained plan, so
   * that the section doesn't appear for a moment during a plan change.
   */
  isPaidUser: boolean;
  /** Whether the purchase ends the member's current plan. */
  doesEndCurrentPlan: boolean;
  isPurchasing: boolean;
  /**
   * Changes both the description and the button text, so that the two agree about the trial.
   */
  isTrialOffered: boolean;
  onPressPurchase: () => void;
  pickInstructor: () => void;
  planName: SoldPlan;
};

export const Subscription = ({
  clearInstructor,
  instructor,
  isPaidUser,
  doesEndCurrentPlan,
  isPurchasing,
  isTrialOffered,
  onPressPurchase,
  pickInstructor,
  planName,
}: SubscriptionProps) => {
  const bottomInsetStyle = useBottomInsetStyle();
  const { color, perks, price, textColor, title, ...card } = PLAN_CARDS[planName];
  // The `in` check lets TypeScript read `region` from cards whose type may lack it. If it is
  // undefined, both the region line and the sentence about venues are left out.
  const region = "region" in card ? card.region : undefined;
  // Parts that don't apply are undefined or false here, and `filter(Boolean)` drops them before
  // the rest is joined. Without a region and a trial, the result is "Month-to-month. Cancel
  // anytime."
  const description = [
    region && "Venues available only in Tesvara.",
    "Month-to-month. Cancel anytime.",
    isTrialOffered && "14-day free trial",
  ];
  const buttonText = isTrialOffered ? "Start 14-day Free Trial" : "Purchase Now";
  return (
    <ScreenFrame backupRouteName="Subscriptions">
      <ScrollView contentContainerStyle={[styles.content, bottomInsetStyle]}>
        <Text size="footnote" style={styles.faded}>
          CHOOSE PLAN
        </Text>
        <Text role="heading" size="title1">
          {title}
        </Text>
        {region && <Text size="footnote">{region}</Text>}
        <Text size="title3" style={[styles.price, { color: textColor }]}>
          {`${price}/mo`}
        </Text>
        <Text size="body2" style={styles.description}>
          {description.filter(Boolean).join(" ")}
        </Text>
        <View style={styles.perks}>
          {perks.map((perk) => (
            <Text key={perk} style={perkStyle}>
              {perk}
            </Text>
          ))}
        </View>
        {!isPaidUser && (
          <Referral
            clearInstructor={clearInstructor}
            instructor={instructor}
            pickInstructor={pickInstructor}
          />
        )}
        {doesEndCurrentPlan && (
          <Text size="body2" style={styles.ending}>
            {ENDS_CURRENT_PLAN_TEXT}
          </Text>
        )}
        <Button color={color} disabled={isPurchasing} onPress={onPressPurchase} size="large">
          {isPurchasing ? "Purchasing..." : buttonText}
        </Button>
        <Text size="footnote" style={styles.terms}>
          {"By purchasing, you indicate that you have read and agree to the Quorvale\u00A0"}
          <TermsLinks style={styles.link} />
        </Text>
      </ScrollView>
    </ScreenFrame>
  );
};
