import type { PermissionAnswers } from "../permissions/types";

/**
 * What the simulated phone answers. Each service adds its own part here, with values that fit the sandbox: the
 * phone stands in the sandbox's town and its address book holds some of the sandbox's people.
 */
export type PhoneAnswers = {
  /** What the person says when asked for a permission. One that isn't named is granted. */
  permissions: PermissionAnswers;
  position: { latitude: number; longitude: number };
};

export const sandboxAnswers: PhoneAnswers = {
  permissions: {},
  position: { latitude: 38.9, longitude: -77.03 },
};
