/*
 * Draws a card logo by looking up the brand name in a table of vector shapes and rendering each
 * shape as a path. Later shapes paint over earlier ones, so each brand logo lists its card
 * background first. A null or unlisted name gets the plain card.
 */
import { colors } from "@quorvale/colors";
import { Path, Svg } from "../svg";

/**
 * Rounded rectangle from 2 to 22 across and 4 to 20 down, within the 24 by 24 view box.
 */
const CARD = "M4 4H20A2 2 0 0 1 22 6V18A2 2 0 0 1 20 20H4A2 2 0 0 1 2 18V6A2 2 0 0 1 4 4Z";

type Shape = { readonly d: string; readonly fill: string };

const plainCard: readonly Shape[] = [
  {
    d: "M20 8H4V6H20M20 18H4V12H20M20 4H4A2 2 0 0 0 2 6V18A2 2 0 0 0 4 20H20A2 2 0 0 0 22 18V6A2 2 0 0 0 20 4Z",
    fill: colors.blue[100],
  },
];

/** Simple logos of our own, in the colors of the card brands. */
const shapesByBrand: Readonly<Record<string, readonly Shape[]>> = {
  amex: [
    { d: CARD, fill: "#016FD0" },
    { d: "M10.6 8H13.4L17 16H14.6L14 14.4H10L9.4 16H7ZM12 9.9L10.8 12.8H13.2Z", fill: colors.white[900] },
  ],
  discover: [
    { d: CARD, fill: colors.black[300] },
    { d: "M12 8A4 4 0 0 1 12 16A4 4 0 0 1 12 8Z", fill: "#FF7A1A" },
  ],
  mastercard: [
    { d: CARD, fill: colors.black[600] },
    { d: "M9.4 8A4 4 0 0 1 9.4 16A4 4 0 0 1 9.4 8Z", fill: "#EB001B" },
    { d: "M14.6 8A4 4 0 0 1 14.6 16A4 4 0 0 1 14.6 8Z", fill: "#F79E1B" },
    { d: "M12 8.96A4 4 0 0 1 12 15.04A4 4 0 0 1 12 8.96Z", fill: "#FF5F00" },
  ],
  visa: [
    { d: CARD, fill: "#1A1F71" },
    { d: "M7 8H9.6L12 13.2L14.4 8H17L13.2 16H10.8Z", fill: colors.white[900] },
  ],
};

type CardBrandProps = {
  /** The brand's name as the payment processor returns it. */
  name: string | null;
};

/**
 * The lookup is case-sensitive: "Visa" would get the plain card. The path data doubles as the
 * React key, so it must differ between the shapes of one logo.
 */
export const CardBrand = ({ name }: CardBrandProps) => (
  <Svg height={22} viewBox="0 0 24 24" width={23}>
    {(shapesByBrand[name ?? ""] ?? plainCard).map((shape) => (
      <Path key={shape.d} {...shape} />
    ))}
  </Svg>
);
