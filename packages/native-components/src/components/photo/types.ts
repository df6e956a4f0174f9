export type PhotoProps = {
  /** Of the corners. */
  radius: number;
  size: number;
  uri: string;
  /** Of a photo that isn't square. */
  width?: number | "100%";
};
