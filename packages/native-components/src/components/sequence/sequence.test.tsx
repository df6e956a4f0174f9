/*
 * Tests the order in which a sequence loads and reveals its parts. Each part is a small section
 * that settles only when the test answers for it, so the tests decide who is first, late or
 * silent. They then compare the visible texts, placeholders included, with the expected list.
 */
import { act, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { type Part, Sequence, useSettled } from ".";

/**
 * Filled by the sections as they render, so its keys also tell which parts have been mounted so
 * far. All tests share it, and the first one relies on it being empty at the start.
 */
const answers: Record<string, () => void> = {};
const keys = ["first", "second", "third", "fourth", "fifth", "sixth"];

const Section = ({ name }: { name: string }) => {
  const [isSettled, setIsSettled] = useState(false);
  answers[name] = () => setIsSettled(true);
  useSettled(isSettled);
  return <Text>{name}</Text>;
};

const createPart = (key: string): Part => ({
  element: <Section name={key} />,
  key,
  placeholder: <Text>{`${key} is loading`}</Text>,
});

/**
 * Does nothing for a part that hasn't been mounted yet, so a part must be loading before it can be
 * answered.
 */
const answer = (name: string) => act(() => answers[name]?.());
/**
 * Reads only visible texts. A part that has loaded but waits for its turn is hidden and doesn't
 * count.
 */
const getShown = () => screen.getAllByText(/./).map(({ props }) => props.children);

test("parts appear from the top down, whatever answers first, and load a few at a time", async () => {
  await render(<Sequence footer={<Text>The end</Text>} parts={keys.map(createPart)} />);
  await answer("second");
  expect(getShown()).toEqual(["first is loading", "second is loading", "third is loading"]);
  // No part has its turn yet, so only the three that load ahead are mounted.
  expect(Object.keys(answers)).toEqual(keys.slice(0, 3));
  await answer("first");
  // The second part had already settled, so one answer reveals two parts. With 2 shown and 3
  // ahead, five are mounted.
  expect(getShown()).toEqual([
    "first",
    "second",
    "third is loading",
    "fourth is loading",
    "fifth is loading",
  ]);
  expect(Object.keys(answers)).toEqual(keys.slice(0, 5));
  // The sixth part is mounted once the third has been answered, in time for its own answer.
  for (const key of keys.slice(2)) await answer(key);
  expect(getShown()).toEqual([...keys, "The end"]);
});

test("after a while the others no longer wait for a part without an answer, whose place is kept", async () => {
  jest.useFakeTimers();
  await render(<Sequence footer={<Text>The end</Text>} parts={keys.slice(0, 2).map(createPart)} />);
  await answer("second");
  expect(getShown()).toEqual(["first is loading", "second is loading"]);
  // As long as a slot's patience. After it, the first part counts as passed but not as settled, so
  // its placeholder stays while the second part and the footer appear.
  await act(() => jest.advanceTimersByTime(10_000));
  expect(getShown()).toEqual(["first is loading", "second", "The end"]);
  await answer("first");
  expect(getShown()).toEqual(["first", "second", "The end"]);
});

test("a part that joins the others later doesn't hide them", async () => {
  const { rerender } = await render(<Sequence footer={null} parts={["first", "third"].map(createPart)} />);
  await answer("first");
  await answer("third");
  // The second part now comes before the third and has not passed. The third keeps its key, and
  // with it the state that says it was already shown.
  await rerender(<Sequence footer={null} parts={keys.slice(0, 3).map(createPart)} />);
  expect(getShown()).toEqual(["first", "second is loading", "third"]);
});
