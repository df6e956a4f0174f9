import type { getMissingInfo } from "../instructorDashboard/missingInfo";

type MissingInfo = ReturnType<typeof getMissingInfo>;

const fieldOrder = [
  "photo",
  "firstname",
  "lastname",
  "bio",
  "userLocation",
  "activities",
  "profileLink",
] as const satisfies readonly (keyof MissingInfo)[];

/** Returns a message that lists the missing fields, one per line. Returns null if the profile is complete. */
export const getIncompleteProfileText = (missing: MissingInfo): string | null => {
  const labels = fieldOrder.flatMap((name) => missing[name] ?? []);
  return labels.length > 0
    ? `Your instructor profile is incomplete. Please fill out the following fields: \n\n${labels.join("\n")}`
    : null;
};
