import { settings } from "@quorvale/device";
import { DEEP_LINK_ROUTES } from "../../../utilities/platform";
import { getInstructorPageUrl } from "../../../utilities/urls";
import type { ActionBarInstructor } from "./ActionBar.operations";

/**
 * Instructors type "@name" and the address of their page, too. None for a name that no address can hold, such as one that
 * ends in half an emoji.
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

/** The page as others find it by a link. */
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
