/*
 * Puts the diameters on the component, so that other layouts can use them without importing the
 * styles.
 */
import { ContactImage as ContactImageView } from "./ContactImage";
import { BIG, EXTRA_SMALL, GIGANTIC, HUGE, LARGE, MEDIUM, SMALL, TINY } from "./ContactImage.styles";

export const ContactImage = Object.assign(ContactImageView, {
  BIG,
  EXTRA_SMALL,
  GIGANTIC,
  HUGE,
  LARGE,
  MEDIUM,
  SMALL,
  TINY,
});
