import { settings } from "@quorvale/device";
import type { getMissingInfo } from "../instructorDashboard/missingInfo";

type MissingInfo = ReturnType<typeof getMissingInfo>;

const order = [
  "photo",
  "firstname",
  "lastname",
  "bio",
  "userLocation",
  "activities",
  "profileLink",
] as const satisfies readonly (keyof MissingInfo)[];

/** Names what the profile lacks, one below the other. Null when it is complete. */
export const getIncompleteText = (missing: MissingInfo): string | null => {
  const labels = order.flatMap((name) => missing[name] ?? []);
  return labels.length > 0
    ? `Your instructor profile is incomplete. Please fill out the following fields: \n\n${labels.join("\n")}`
    : null;
};

/** The instructor's page on the web. Without a handle there is none. */
export const getProfileLink = (urlSlug: string | null | undefined): string | null =>
  urlSlug ? `${settings.WEB_SITE_URL}/i/${urlSlug}` : null;
