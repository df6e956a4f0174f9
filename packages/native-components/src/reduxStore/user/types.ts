import type { ResolvedTheme, Theme } from "../../utilities/theme";

export const MODES = { consumer: "CONSUMER", instructor: "INSTRUCTOR" } as const;
export type Mode = (typeof MODES)[keyof typeof MODES];

/** A link that was opened while nobody was signed in. */
export type StoredDeepLink = { routeName: string; params: Record<string, unknown> };

export type Durez = { id: number; refcode?: string };

/**
 * The record of the signed-in user. `isPrivate` and `durez` may already be set while the other fields are
 * still loading.
 */
export type SignedInUser = {
  id?: number;
  username?: string | null;
  firstname?: string | null;
  lastname?: string | null;
  registerdate?: string | number | null;
  isPrivate?: boolean | null;
  stripePlanId?: string | null;
  stripestatus?: string | null;
  currentPlan?: object | null;
  durez?: Durez | null;
  hasBillingAccount?: boolean | null;
  hasTrialedPreviously?: boolean | null;
  instructor?: { id: number; isApproved: boolean | null; isReadyForReview: boolean | null } | null;
  subscription?: {
    id: number;
    cancelsAtPeriodEnd: boolean | null;
    hasVenueAccess: boolean | null;
    hasVirtualAccess: boolean | null;
    nextBillingDate: number | null;
    plan: string | null;
    status: string | null;
  } | null;
};

/**
 * The user's session and settings. Some fields may be missing if an older version of the app has stored the
 * state. A missing `theme` means "SYSTEM", and a missing `appMode` means the member mode.
 */
export type UserState = {
  anonymousUserId: string | null;
  appMode: Mode | null;
  authToken: string | null;
  authorizedUserId: number | null;
  calendarId: string | null;
  deepLink?: StoredDeepLink;
  error: unknown;
  fetching: boolean;
  /**
   * The settings of a user whose session the server has ended. They are restored if this user is the next to
   * log in.
   */
  keptChoices: Pick<UserState, "appMode" | "authorizedUserId" | "calendarId" | "theme"> | null;
  latitude: number | null;
  longitude: number | null;
  systemTheme: ResolvedTheme;
  theme: Theme;
  user: SignedInUser | null;
};
