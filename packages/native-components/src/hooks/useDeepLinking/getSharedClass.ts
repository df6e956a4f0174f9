import { settings } from "@quorvale/device";
import { DEEP_LINK_ROUTES } from "../../utilities/platform";
import type { SharedPage } from "./useDeepLinking.utils";

/** The page on which members book a class. */
export const getSharedClass = ({ id, title }: Pick<SharedPage, "id" | "title">): SharedPage => ({
  description: "Open link to view details",
  id,
  payload: { classId: id },
  route: DEEP_LINK_ROUTES.eventProfile,
  title,
  webUrl: `${settings.WEB_SITE_URL}/events/${id}`,
});
