import { settings } from "@quorvale/device";
import { DEEP_LINK_ROUTES } from "../../../utilities/platform";
import { getInstructorPageUrl } from "../../../utilities/urls";
import type { ActionBarInstructor } from "./ActionBar.operations";

/**
 * Returns the URL of an instructor's Instagram page. `username` is what the instructor has typed: a name,
 * "@name" or a URL. Returns null if the name can't be part of a URL, for example because it ends in half an
 * emoji.
 */
export const getInstagramUrl = (username: string | null): string | null => {
  const name = username?.trim().match(/^(?:.*instagram\.com\/)?@?([^/?#]+)/i)?.[1];
  if (!name) return null;
  try {
    return `${settings.INSTAGRAM_URL}/${encodeURIComponent(name)}`;
  } catch {
    return null;
  }
};

/** Returns the information that `useDeepLinking` needs to share the instructor's profile. */
export const getSharedProfilePage = ({ id, urlSlug, user }: ActionBarInstructor) => {
  const firstname = user?.firstname?.trim();
  const owner = firstname ? `Instructor ${firstname}` : "An instructor";
  return {
    description: `${owner}'s profile page. Check out their upcoming classes, follow for content and more.`,
    id,
    payload: { instructorId: id },
    route: DEEP_LINK_ROUTES.instructorProfile,
    title: ["Instructor Profile", firstname, urlSlug].filter(Boolean).join(" - "),
    webUrl: getInstructorPageUrl(urlSlug),
  };
};
