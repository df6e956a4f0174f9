import { GRAPHQL_ENUMS } from "@quorvale/core";
import {
  generateSwitchToInstructorMode,
  getRouteRow,
  type SettingsRow,
  type SettingsSection,
} from "../../components/settingsMenu";
import type { ResultOf } from "../../graphql";
import type { Navigation } from "../../utilities/navigation";
import type { userQuery } from "./SettingsDataLayer";

type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;

export type MemberOptions = {
  accessFlags: readonly string[];
  isGuest: boolean;
  navigation: Navigation;
  openCardModal: () => void;
  switchToInstructorMode: () => void;
  user?: Member | null;
};

const { corporate, legacy } = GRAPHQL_ENUMS.STRIPE_PLANS;

/** Where members can't buy virtual plans, only those who hold an old one manage it; all others have the venue pass. */
const getPlanRow = ({
  accessFlags,
  isGuest,
  navigation,
  user,
}: Pick<MemberOptions, "accessFlags" | "isGuest" | "navigation" | "user">): SettingsRow => {
  // Nobody is offered a plan that they may have already.
  if (!user && !isGuest) return { title: "Subscription" };
  const { hasVenueAccess, plan } = user?.subscription ?? {};
  const hasPlan = accessFlags.includes("HIDE_VIRTUAL_PLAN")
    ? plan === corporate || plan === legacy
    : user?.subscription != null;
  if (hasPlan) return getRouteRow({ navigation, routeName: "MySubscriptions", title: "Manage Subscription" });
  if (accessFlags.includes("HIDE_VIRTUAL_PLAN")) {
    const title = hasVenueAccess ? "Manage Tesvara Venue Pass" : "Purchase Tesvara Venue Pass";
    return getRouteRow({ navigation, routeName: "TesvaraVenuePass", title });
  }
  return getRouteRow({
    isError: true,
    navigation,
    routeName: "Subscriptions",
    title: "Purchase Subscription",
  });
};

/** The sections that only members have. */
export const getMemberSections = ({
  accessFlags,
  isGuest,
  navigation,
  openCardModal,
  switchToInstructorMode,
  user,
}: MemberOptions): SettingsSection[] => {
  const isInstructor = user?.instructor?.isApproved || user?.instructor?.isReadyForReview;
  const rows = {
    account: [
      user?.isEmployee && getRouteRow({ navigation, routeName: "ProxyLogin", title: "Proxy Login" }),
      isInstructor && {
        title: "Switch to Instructor Mode",
        isLink: true,
        onPress: generateSwitchToInstructorMode({ navigation, switchToInstructorMode }),
        showArrow: true,
      },
      getRouteRow({ navigation, routeName: "AddFriends", title: "Find Friends" }),
    ],
    payments: [
      getPlanRow({ accessFlags, isGuest, navigation, user }),
      accessFlags.includes("INSTRUCTOR_SUBSCRIPTIONS") &&
        getRouteRow({
          navigation,
          routeName: "ManageSubscriptions",
          title: "Manage Instructor Subscriptions",
        }),
      user?.hasBillingAccount &&
        user.subscription?.plan !== corporate && {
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
