import { addImageParams } from "../../../utilities/urls";
import type { TopClass } from "./Top.fragments";

const PICTURE_SIZE = { h: 1200, w: 1200 };

export const getPictureUrl = ({ gym, photo }: TopClass): string | null =>
  addImageParams(photo || gym?.backgroundImage, PICTURE_SIZE);

/**
 * Returns the screen that "Back" opens if there is no previous one, for example after the user has opened a
 * link.
 */
export const getBackupRoute = ({ instructor2 }: TopClass) =>
  instructor2?.urlSlug
    ? ({ backupParams: { urlSlug: instructor2.urlSlug }, backupRouteName: "InstructorProfile" } as const)
    : ({ backupRouteName: "Explore" } as const);
