import { getCardPictureUrl } from "../../../components/classInstanceCard";
import type { MyVideoCardClass } from "./MyVideoCard.fragments";

/** A still of the recording; an in-person class has none and shows its photo. */
export const getPictureUrl = ({
  format,
  image,
  videos,
}: Pick<MyVideoCardClass, "format" | "image" | "videos">): string | null =>
  getCardPictureUrl(format === "LIVE_STREAM" ? videos?.[0]?.thumbnailURL : image?.url);
