export type PhotoProps = {
  /** Of the corners. */
  radius: number;
  size: number;
  uri: string;
};
