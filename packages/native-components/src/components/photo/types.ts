export type PhotoProps = {
  /** The radius of the corners. */
  radius: number;
  size: number;
  uri: string;
  /** Only for photos that aren't square. Defaults to `size`. */
  width?: number | "100%";
};
