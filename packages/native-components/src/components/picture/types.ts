export type ServerPictureProps = {
  /** If undefined, the picture keeps its own colours. */
  color: string | undefined;
  uri: string;
};
