import { TextSection } from ".";

const sentence = "Stretch, breathe and start the day awake. Bring a mat, a towel and some water. ";

export const isFullWidth = true;

export const states = {
  "a short text": <TextSection description={sentence} title="Know before you go" />,
  "a long text": <TextSection description={sentence.repeat(4)} title="About this class" />,
  loading: <TextSection isLoading />,
};
