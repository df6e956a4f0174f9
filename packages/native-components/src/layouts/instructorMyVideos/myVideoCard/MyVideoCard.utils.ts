import { getCroppedPictureUrl } from "../../../components/classInstanceCard";
import type { MyVideoCardClass } from "./MyVideoCard.fragments";

/**
 * Returns the URL of a still image from the recording. In-person classes have no recording, so their photo is
 * used.
 */
export const getThumbnailUrl = ({
  format,
  image,
  videos,
}: Pick<MyVideoCardClass, "format" | "image" | "videos">): string | null =>
  getCroppedPictureUrl(format === "LIVE_STREAM" ? videos?.[0]?.thumbnailURL : image?.url);
