export type ServerPictureProps = {
  /** Without one the picture keeps its own colours. */
  color: string | undefined;
  uri: string;
};
