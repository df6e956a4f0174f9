import { Notice } from "../views/Notice";
import type { CardFieldProps } from "./types";

export const MissingKeyNotice = ({ style }: CardFieldProps) => (
  <Notice style={style} text="Card payments need the setting STRIPE_KEY." />
);
