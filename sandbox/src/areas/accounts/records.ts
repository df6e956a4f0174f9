import { defineTable } from "../../backend/table.ts";

/** A member, an instructor, a guest or an employee. */
export type UserRow = {
  id: number;
  firstname: string;
  lastname: string;
  photo: string | null;
  location: HomeLocation | null;
  email: string | null;
  /** In E.164 format */
  phoneNumber: string | null;
  registeredTime: number;
  isAnonymous: boolean;
  isEmployee: boolean;
  /** Null if the user hasn't chosen yet, which counts as public */
  isPrivate: boolean | null;
  fbid: string | null;
  facebookFriendIds: number[];
  quickPickIds: number[];
  favoriteGymIds: number[];
  hasBillingAccount: boolean;
  hasTrialedPreviously: boolean;
  /** The number of seats in the group plan that the user manages */
  legacyPlanSize: number | null;
  /** The user who manages this user's group plan; null for managers, and for users without a group plan */
  groupManagerId: number | null;
};

export type HomeLocation = {
  /** The same as the user's id */
  id: number;
  city: string | null;
  state: string | null;
  latitude: number | null;
  longitude: number | null;
};

/** A user's bearer token. */
export type SessionRow = { id: number; token: string; userId: number };

/** A verification code that was sent to a phone number. */
export type VerificationCodeRow = { id: number; phoneNumber: string; code: string };

export type AccessFlagRow = { id: number; token: string; isOn: boolean };

export const createAccountsTables = () => ({
  users: defineTable<UserRow>()("User", { by: ["phoneNumber", "email", "groupManagerId"] }),
  sessions: defineTable<SessionRow>()("Session", { by: ["token", "userId"] }),
  verificationCodes: defineTable<VerificationCodeRow>()("VerificationCode", { by: ["phoneNumber"] }),
  accessFlags: defineTable<AccessFlagRow>()("AccessFlag", { by: ["token"] }),
});
