import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { generateComponent } from ".";

const Person = (props: { name: string; title: string; index?: number }) => (
  <Text>{JSON.stringify(props)}</Text>
);
const Row = (props: { item?: { name: string }; theme: string }) => <Text>{JSON.stringify(props)}</Text>;

test("renders rows with the item or its fields, and headers without either", async () => {
  const renderPerson = generateComponent({ Component: Person, shouldSpreadItem: true, title: "Dr" });
  const renderRow = generateComponent({ Component: Row, theme: "DARK" });
  const row = { item: { name: "Ann", title: "Ms" }, index: 3 };
  await render(
    <>
      {renderPerson(row)}
      {renderRow(row)}
      {renderRow({})}
    </>,
  );
  expect(screen.getByText('{"name":"Ann","title":"Dr","index":3}')).toBeTruthy();
  expect(screen.getByText('{"item":{"name":"Ann","title":"Ms"},"index":3,"theme":"DARK"}')).toBeTruthy();
  expect(screen.getByText('{"theme":"DARK"}')).toBeTruthy();
});
