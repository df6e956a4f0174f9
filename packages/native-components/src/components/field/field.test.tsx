import { phone } from "@quorvale/device/src/simulator/phone";
import { fireEvent, screen } from "@testing-library/react-native";
import { type ComponentProps, useState } from "react";
import { Animated } from "react-native";
import { renderWithStore } from "../../testing";
import { Field } from ".";

const ControlledField = (props: ComponentProps<typeof Field>) => {
  const [text, setText] = useState("");
  return <Field {...props} label="Name" onChange={setText} value={text} />;
};

/** Renders a field and returns a function that reads the target position of its label. */
const renderField = async (props: ComponentProps<typeof Field>) => {
  const timing = jest.spyOn(Animated, "timing").mockReturnValue(Animated.parallel([]));
  await renderWithStore(<ControlledField {...props} />);
  return () => timing.mock.lastCall?.[1].toValue;
};

test("the label moves up for a text and back down when the field is empty", async () => {
  const getLabelTop = await renderField({});
  const input = screen.getByLabelText("Name");
  expect(getLabelTop()).toBe(26);
  await fireEvent(input, "focus");
  expect(getLabelTop()).toBe(10);
  await fireEvent.changeText(input, "Anna");
  await fireEvent(input, "blur");
  expect(getLabelTop()).toBe(10);
  await fireEvent.changeText(input, "");
  expect(getLabelTop()).toBe(26);
});

test("keeps the label above the placeholder and announces errors", async () => {
  const getLabelTop = await renderField({ error: "Wrong code", placeholder: "12345" });
  expect(getLabelTop()).toBe(10);
  expect(screen.getByRole("alert")).toHaveTextContent("Wrong code");
  expect(phone.calls.at(-1)).toMatchObject({ input: "Wrong code", service: "announcements" });
});
