import { appendQueryParams } from "../../../utilities/addresses";
import type { MyVideoCardClass } from "./MyVideoCard.fragments";
import { IMAGE_SIZE } from "./MyVideoCard.styles";

/** A still of the recording; an in-person class has none and shows its photo. */
export const getPicture = ({
  format,
  image,
  videos,
}: Pick<MyVideoCardClass, "format" | "image" | "videos">): string | null => {
  const url = format === "LIVE_STREAM" ? videos?.[0]?.thumbnailURL : image?.url;
  const pixels = 2 * IMAGE_SIZE;
  return appendQueryParams({ params: { fit_mode: "smartcrop", height: pixels, width: pixels }, url }) || null;
};
