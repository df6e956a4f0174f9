import { ContactImage as ContactImageView } from "./ContactImage";
import { EXTRA_SMALL, HUGE, LARGE, MEDIUM, SMALL, TINY } from "./ContactImage.styles";

export const ContactImage = Object.assign(ContactImageView, {
  EXTRA_SMALL,
  HUGE,
  LARGE,
  MEDIUM,
  SMALL,
  TINY,
});
