import { screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { flushPromises, renderWithStore } from "../../testing";
import { Text } from "../text";
import { ThreadList } from ".";

test("screen readers on phones get the entries from the oldest to the newest", async () => {
  jest.spyOn(AccessibilityInfo, "isScreenReaderEnabled").mockResolvedValue(true);
  await renderWithStore(
    <ThreadList
      data={["newest", "middle", "oldest"]}
      ListFooterComponent={<Text>Show More</Text>}
      renderItem={({ index, item }) => <Text>{`${index} ${item}`}</Text>}
    />,
  );
  await flushPromises();
  const texts = screen.getAllByText(/./).map((text) => text.props.children);
  expect(texts).toEqual(["Show More", "2 oldest", "1 middle", "0 newest"]);
});
