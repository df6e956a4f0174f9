import { View } from "react-native";
import { ListItem } from "../listItem";
import { PagedList } from ".";

const rows = [
  { id: 1, name: "First Light Flow" },
  { id: 2, name: "Sunset Boot Camp" },
];

export const isFullWidth = true;

export const states = {
  "with more rows": (
    <View style={{ height: 220 }}>
      <PagedList data={rows} hasMore renderItem={({ item }) => <ListItem primaryText={item.name} />} />
    </View>
  ),
};
