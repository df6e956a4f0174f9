export type ServerPictureProps = {
  /** If undefined, the picture keeps its own colors. */
  color: string | undefined;
  uri: string;
};
