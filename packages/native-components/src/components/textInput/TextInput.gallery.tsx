import { useState } from "react";
import { TextInput } from ".";

const Growing = () => {
  const [text, setText] = useState("The first line,\nthe second line.");
  return (
    <TextInput
      aria-label="Comment"
      lineHeight={20}
      multiline
      numberOfLines={4}
      onChangeText={setText}
      style={{ fontSize: 16, lineHeight: 20 }}
      value={text}
    />
  );
};

export const states = {
  empty: <TextInput aria-label="Name" placeholder="Your name" style={{ fontSize: 16, height: 44 }} />,
  "grows to four lines": <Growing />,
};
