import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { ActivityTile } from ".";

const ICON =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 2 2'%3E%3Ccircle cx='1' cy='1' r='1'/%3E%3C/svg%3E";

const Tile = ({ name }: { name: string }) => {
  const [isSelected, { toggle }] = useIsOpen(name === "Yoga");
  return <ActivityTile icon={ICON} isSelected={isSelected} name={name} onPress={toggle} />;
};

export const states = {
  "press them": (
    <View style={{ flexDirection: "row" }}>
      <Tile name="Yoga" />
      <Tile name="High Intensity Interval Training" />
    </View>
  ),
};
