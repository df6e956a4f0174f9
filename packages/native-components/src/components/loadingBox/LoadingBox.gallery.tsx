import { LoadingBox } from ".";

export const states = {
  card: <LoadingBox style={{ height: 70, width: "100%" }} />,
  photo: <LoadingBox style={{ borderRadius: 30, height: 60, width: 60 }} />,
};
