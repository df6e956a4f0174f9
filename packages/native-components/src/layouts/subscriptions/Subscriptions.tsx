/*
 * Lists the plans that are on sale to this member, each as a card that opens the "Subscription"
 * screen for that plan. With an instructor, the list starts with a banner and fills the screen;
 * without one, it sits in a titled frame.
 */
import { ScrollView } from "react-native";
import { ScreenFrame } from "../../components/screenFrame";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { isPlanOnSale } from "../../utilities/plans";
import { Hero } from "./Hero";
import { PlanCard } from "./PlanCard";
import { stylesheets } from "./Subscriptions.styles";

type SubscriptionsProps = {
  accessFlags: readonly string[];
  /**
   * Null or undefined marks no card as current.
   */
  currentPlan?: string | null;
  /** The instructor whose class led the member here. */
  instructor?: { id: number; user: { firstname: string | null } | null } | null;
  /** Whether the free trial is offered. Each member gets only one, regardless of the plan. */
  isTrialOffered: boolean;
  navigation: Navigation;
};

/**
 * The order here is the order on the screen. `as const` keeps the names as literal types, which
 * `PlanCard` needs to look up a plan. A plan must be listed here and also pass `isPlanOnSale` to
 * appear.
 */
const planNames = ["VIRTUAL", "VIRTUAL_PLUS_VENUE"] as const;

export const Subscriptions = ({
  accessFlags,
  currentPlan,
  instructor,
  isTrialOffered,
  navigation,
}: SubscriptionsProps) => {
  const themed = useThemeStyles(stylesheets);
  const bottomInsetStyle = useBottomInsetStyle();
  const planList = (
    <ScrollView contentContainerStyle={bottomInsetStyle} style={themed("list")}>
      {instructor && <Hero instructor={instructor} />}
      {planNames
        .filter((planName) => isPlanOnSale({ accessFlags, planName }))
        .map((planName) => (
          <PlanCard
            isCurrent={planName === currentPlan}
            isTrialOffered={isTrialOffered}
            key={planName}
            onSelect={generateGoToRoute({ navigation, params: { planName }, routeName: "Subscription" })}
            planName={planName}
          />
        ))}
    </ScrollView>
  );
  // The banner brings its own heading and back button, so a frame around it would show both twice.
  if (instructor) return planList;
  return (
    <ScreenFrame backupRouteName="Settings" title="Choose Plan">
      {planList}
    </ScreenFrame>
  );
};
