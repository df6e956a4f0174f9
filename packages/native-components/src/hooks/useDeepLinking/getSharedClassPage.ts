import { getFullname, type NameSource } from "@quorvale/core";
import { settings } from "@quorvale/device";
import { DEEP_LINK_ROUTES } from "../../utilities/platform";
import type { SharedPage } from "./useDeepLinking.utils";

type TitledClass = {
  readonly gym?: { readonly name: string | null } | null;
  readonly instructor2: { readonly user: NameSource | null } | null;
  readonly name: string | null;
};

/** Returns the title for a shared link to a class. */
export const getClassShareTitle = (classInstance: TitledClass | undefined): string =>
  [getFullname(classInstance?.instructor2?.user), classInstance?.gym?.name, classInstance?.name]
    .filter(Boolean)
    .join(" - ");

/**
 * Returns the data for a shared link to a class. The link opens the page on which members can book the class.
 */
export const getSharedClassPage = ({ id, title }: Pick<SharedPage, "id" | "title">): SharedPage => ({
  description: "Open link to view details",
  id,
  payload: { classId: id },
  route: DEEP_LINK_ROUTES.eventProfile,
  title,
  webUrl: `${settings.WEB_SITE_URL}/events/${id}`,
});
