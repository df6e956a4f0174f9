import { GRAPHQL_ENUMS } from "@quorvale/core";
import {
  generateSwitchToInstructorMode,
  getRouteRow,
  type SettingsRow,
  type SettingsSection,
} from "../../components/settingsMenu";
import type { ResultOf } from "../../graphql";
import type { SignedInUser } from "../../reduxStore";
import type { Navigation } from "../../utilities/navigation";
import { isInstructorOrApplicant } from "../../utilities/people";
import { getActivePlan } from "../../utilities/plans";
import type { userQuery } from "./Settings.operations";

type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;

export type MemberSettingsOptions = {
  accessFlags: readonly string[];
  areFlagsLoading?: boolean;
  isGuest: boolean;
  navigation: Navigation;
  openCardModal: () => void;
  /** The member as the phone has stored them, used until `user` has loaded. */
  storedUser?: SignedInUser | null;
  switchToInstructorMode: () => void;
  user?: Member | null;
};

const { corporate, legacy } = GRAPHQL_ENUMS.STRIPE_PLANS;

/**
 * Returns the rows for buying or managing a plan. Where the virtual plan isn't sold, there is a row for the
 * venue pass instead. Members who still have a virtual plan can also manage it.
 */
const getPlanRows = ({
  accessFlags,
  isGuest,
  navigation,
  user,
}: Pick<MemberSettingsOptions, "accessFlags" | "isGuest" | "navigation" | "user">): SettingsRow[] => {
  // Offers no plan while the member is loading, because they may already have one. The "MySubscriptions"
  // screen loads the plan itself.
  if (!user && !isGuest) {
    return [getRouteRow({ navigation, routeName: "MySubscriptions", title: "Subscription" })];
  }
  const activePlan = getActivePlan(user);
  const { hasVenueAccess, plan } = activePlan ?? {};
  const planRows = activePlan
    ? [getRouteRow({ navigation, routeName: "MySubscriptions", title: "Manage Subscription" })]
    : [];
  if (accessFlags.includes("HIDE_VIRTUAL_PLAN") && plan !== corporate && plan !== legacy) {
    const getPassRow = (title: string) => getRouteRow({ navigation, routeName: "TesvaraVenuePass", title });
    return hasVenueAccess
      ? [getPassRow("Manage Tesvara Venue Pass")]
      : [getPassRow("Purchase Tesvara Venue Pass"), ...planRows];
  }
  if (planRows.length > 0) return planRows;
  return [
    getRouteRow({ isError: true, navigation, routeName: "Subscriptions", title: "Purchase Subscription" }),
  ];
};

/** Whether the member can change the card that they pay with. */
const canChangeCard = (user?: Member | SignedInUser | null): boolean =>
  Boolean(user?.hasBillingAccount) &&
  getActivePlan({ subscription: user?.subscription ?? null })?.plan !== corporate;

/**
 * Returns the settings sections that only members see. Rows that the member will probably have are already there
 * while the data is loading. Otherwise, the rows below would move.
 */
export const getMemberSections = ({
  accessFlags,
  areFlagsLoading = false,
  isGuest,
  navigation,
  openCardModal,
  storedUser,
  switchToInstructorMode,
  user,
}: MemberSettingsOptions): SettingsSection[] => {
  const knownUser = user ?? storedUser;
  const rows = {
    account: [
      user?.isEmployee && getRouteRow({ navigation, routeName: "ProxyLogin", title: "Proxy Login" }),
      isInstructorOrApplicant(knownUser) && {
        title: "Switch to Instructor Mode",
        isLink: true,
        onPress: generateSwitchToInstructorMode({ navigation, switchToInstructorMode }),
        showArrow: true,
      },
      getRouteRow({ navigation, routeName: "AddFriends", title: "Find Friends" }),
    ],
    payments: [
      ...getPlanRows({ accessFlags, isGuest, navigation, user }),
      areFlagsLoading && { title: "Manage Instructor Subscriptions", isLoading: true },
      accessFlags.includes("INSTRUCTOR_SUBSCRIPTIONS") &&
        getRouteRow({
          navigation,
          routeName: "ManageSubscriptions",
          title: "Manage Instructor Subscriptions",
        }),
      canChangeCard(knownUser) && {
        title: "Update Payment Information",
        onPress: openCardModal,
        showArrow: true,
      },
    ],
  };
  return [
    { title: "MY ACCOUNT", data: rows.account.filter((row) => !!row) },
    { title: "PAYMENTS", data: rows.payments.filter((row) => !!row) },
  ];
};
