import {
  generateSwitchToConsumerMode,
  getRouteRow,
  type SettingsSection,
} from "../../components/settingsMenu";
import type { Navigation } from "../../utilities/navigation";

export type InstructorSettingsOptions = {
  isPayoutAccountOpening: boolean;
  navigation: Navigation;
  openPayoutAccount: () => void;
  switchToConsumerMode: () => void;
};

/** Returns the settings sections that only instructors see. */
export const getInstructorSections = ({
  isPayoutAccountOpening,
  navigation,
  openPayoutAccount,
  switchToConsumerMode,
}: InstructorSettingsOptions): SettingsSection[] => [
  {
    title: "MY ACCOUNT",
    data: [
      {
        title: "Switch to Consumer Mode",
        isLink: true,
        onPress: generateSwitchToConsumerMode({ navigation, switchToConsumerMode }),
        showArrow: true,
      },
      getRouteRow({
        isError: true,
        navigation,
        routeName: "InstructorReferrals",
        title: "Refer an Instructor, Get $50",
      }),
      getRouteRow({ navigation, routeName: "InstructorClasses", title: "Manage Class Templates" }),
    ],
  },
  {
    title: "SUBSCRIPTIONS AND PAYOUTS",
    data: [
      {
        title: "Payout Account",
        isLoading: isPayoutAccountOpening,
        onPress: openPayoutAccount,
        showArrow: true,
      },
      getRouteRow({
        navigation,
        routeName: "InstructorSubscriptionSettings",
        title: "Subscription Settings",
      }),
      getRouteRow({ navigation, routeName: "DirectMessageSettings", title: "Direct Message Settings" }),
      getRouteRow({ navigation, routeName: "ClassSettings", title: "Class Settings" }),
    ],
  },
];
