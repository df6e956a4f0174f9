import { useState } from "react";
import { TextInput, type TextInputProps } from "./TextInput";
import { generateHeight, getLineHeight } from "./TextInput.utils";

type TextInputDataLayerProps = TextInputProps & {
  /** The height of one line, from which that of a field of several lines is made. */
  lineHeight?: number;
  /** The most lines that such a field grows to. */
  numberOfLines?: number;
};

export const TextInputDataLayer = ({
  lineHeight: lineHeightRaw = 16,
  multiline = false,
  numberOfLines = 1,
  ...props
}: TextInputDataLayerProps) => {
  const lineHeight = getLineHeight(lineHeightRaw);
  const [inputHeight, setInputHeight] = useState(lineHeight);
  return (
    <TextInput
      {...props}
      heights={{ inputHeight, leastHeight: lineHeight, mostHeight: lineHeight * numberOfLines }}
      multiline={multiline}
      onContentSizeChange={generateHeight({
        inputHeight,
        lineHeight,
        lineHeightRaw,
        multiline,
        numberOfLines,
        setInputHeight,
      })}
    />
  );
};
