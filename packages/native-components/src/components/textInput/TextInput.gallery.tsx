import { type ComponentProps, useState } from "react";
import { TextInput } from ".";

const ControlledInput = ({ value, ...props }: ComponentProps<typeof TextInput>) => {
  const [text, setText] = useState(value);
  return <TextInput {...props} onChangeText={setText} value={text} />;
};

const box = { backgroundColor: "rgba(128, 128, 128, 0.2)", borderRadius: 8 };
const lines = (count: number) =>
  Array.from({ length: count }, (_, line) => `Line ${line + 1}, gypsy`).join("\n");

export const states = {
  empty: <TextInput aria-label="Name" placeholder="Your name" style={{ fontSize: 16, height: 44 }} />,
  "grows to four lines": (
    <ControlledInput aria-label="Description" multiline numberOfLines={4} style={box} value={lines(2)} />
  ),
  "longer than its four lines": (
    <ControlledInput
      aria-label="Equipment"
      multiline
      numberOfLines={4}
      style={[box, { padding: 12 }]}
      value={lines(7)}
    />
  ),
  "grows without a limit": (
    <ControlledInput aria-label="Review" multiline style={[box, { fontSize: 18 }]} value={lines(6)} />
  ),
  "high from the start": (
    <ControlledInput
      aria-label="Notes"
      multiline
      numberOfLines={5}
      placeholder="Post a new PR? Feeling stronger? Leave your notes and comments here..."
      style={[box, { minHeight: 96, padding: 12 }]}
    />
  ),
};
