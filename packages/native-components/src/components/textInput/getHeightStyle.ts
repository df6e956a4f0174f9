import type { HeightRange } from "./TextInput.utils";

/** The height of a field that grows with its text. */
export const getHeightStyle = ({ inputHeight }: HeightRange) => ({ height: inputHeight });
