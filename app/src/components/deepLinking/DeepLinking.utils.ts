import { crashReports, type OpenedLink } from "@quorvale/device";
import { REFERRED_INSTRUCTOR_KEY } from "@quorvale/native-components/src/constants";
import type { StoredDeepLink } from "@quorvale/native-components/src/reduxStore";
import { parseParams, type RouteName } from "@quorvale/native-components/src/routes";
import { navigateFromOutside } from "@quorvale/native-components/src/utilities/navigation";
import { DEEP_LINK_ROUTES } from "@quorvale/native-components/src/utilities/platform";
import { parseRecord } from "@quorvale/native-components/src/utilities/records";
import AsyncStorage from "@react-native-async-storage/async-storage";

type Payload = Readonly<Record<string, unknown>>;
type Target = { routeName: RouteName; getParams?: (payload: Payload) => Payload };

const getClassParams = ({ classId: id }: Payload) => ({ id });
const getInstructorParams = ({ instructorId: id, urlSlug }: Payload) => ({ id, urlSlug });
const getAllParams = (payload: Payload) => payload;

const targets: Record<string, Target> = {
  [DEEP_LINK_ROUTES.activityProfile]: { routeName: "EventProfile", getParams: getClassParams },
  [DEEP_LINK_ROUTES.eventProfile]: { routeName: "EventProfile", getParams: getClassParams },
  [DEEP_LINK_ROUTES.events]: { routeName: "Events", getParams: getAllParams },
  [DEEP_LINK_ROUTES.instructorHome]: { routeName: "InstructorDashboard" },
  [DEEP_LINK_ROUTES.instructorProfile]: { routeName: "InstructorProfile", getParams: getInstructorParams },
  [DEEP_LINK_ROUTES.instructorProfileSchedule]: {
    routeName: "InstructorProfileSchedule",
    getParams: getInstructorParams,
  },
  [DEEP_LINK_ROUTES.instructorReferral]: { routeName: "InstructorReferrals" },
  [DEEP_LINK_ROUTES.stripeConnectRefresh]: { routeName: "StripeConnectRefresh" },
  [DEEP_LINK_ROUTES.stripeConnectReturn]: { routeName: "StripeConnectReturn" },
  [DEEP_LINK_ROUTES.subscription]: { routeName: "Subscription", getParams: getAllParams },
  [DEEP_LINK_ROUTES.subscriptionInstructor]: { routeName: "SubscriptionInstructor", getParams: getAllParams },
  [DEEP_LINK_ROUTES.subscriptions]: { routeName: "Subscriptions", getParams: getAllParams },
  [DEEP_LINK_ROUTES.venues]: { routeName: "Venues", getParams: getAllParams },
};

/**
 * Returns the screen that a link opens. Returns undefined if the link is invalid or doesn't come from the
 * link service.
 */
const findLinkedScreen = ({ error, params }: OpenedLink) => {
  if (error || !params?.["+clicked_branch_link"]) return undefined;
  const { route } = params;
  const payload = params.payload ?? "{}";
  const target = typeof route === "string" && Object.hasOwn(targets, route) ? targets[route] : undefined;
  const record = typeof payload === "string" ? parseRecord(payload) : undefined;
  if (!target || !record) return undefined;
  const { getParams, routeName } = target;
  return { params: parseParams(routeName, getParams?.(record) ?? {}), routeName };
};

/**
 * Creates a handler for links. It opens a link at once if the user is signed in. For guests, it stores the
 * link until they sign in.
 */
export const generateHandleDeepLinkReceived =
  ({
    getAuthorizedUserId,
    storeDeepLink,
  }: {
    getAuthorizedUserId: () => number | null;
    storeDeepLink: (link: StoredDeepLink) => void;
  }) =>
  (link: OpenedLink): void => {
    const target = findLinkedScreen(link);
    if (!target) return;
    const { params, routeName } = target;
    const { urlSlug }: Payload = params;
    if (routeName === "InstructorProfile" && typeof urlSlug === "string") {
      AsyncStorage.setItem(REFERRED_INSTRUCTOR_KEY, urlSlug).catch(crashReports.report);
    }
    if (getAuthorizedUserId() == null) storeDeepLink(target);
    else navigateFromOutside(target);
  };
