import { useState } from "react";
import { MessageField } from ".";

const ControlledField = () => {
  const [text, setText] = useState("Is the class okay\nfor beginners?");
  return (
    <MessageField
      onChangeText={setText}
      onSend={() => setText("")}
      placeholder="Your message..."
      value={text}
    />
  );
};

const doNothing = () => {};

export const states = {
  typed: <ControlledField />,
  disabled: (
    <MessageField
      isDisabled
      onChangeText={doNothing}
      onSend={doNothing}
      placeholder="Messaging Disabled"
      value=""
    />
  ),
};
