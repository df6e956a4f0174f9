import { addImageParams } from "../../../utilities/urls";
import type { TopClass } from "./Top.fragments";

const PICTURE_SIZE = { h: 1200, w: 1200 };

export const getPictureUrl = ({ gym, photo }: TopClass): string | null =>
  addImageParams(photo || gym?.backgroundImage, PICTURE_SIZE);

/** Returns where the back button leads if this is the only open screen, for example after a link was opened. */
export const getBackupRoute = ({ instructor2 }: TopClass) =>
  instructor2?.urlSlug
    ? ({ backupParams: { urlSlug: instructor2.urlSlug }, backupRouteName: "InstructorProfile" } as const)
    : ({ backupRouteName: "Explore" } as const);
