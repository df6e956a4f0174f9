import { getCardPictureUrl } from "../../../components/classInstanceCard";
import type { MyVideoCardClass } from "./MyVideoCard.fragments";

/** Returns a still image of the recording. In-person classes have no recording, so they show their photo. */
export const getPictureUrl = ({
  format,
  image,
  videos,
}: Pick<MyVideoCardClass, "format" | "image" | "videos">): string | null =>
  getCardPictureUrl(format === "LIVE_STREAM" ? videos?.[0]?.thumbnailURL : image?.url);
