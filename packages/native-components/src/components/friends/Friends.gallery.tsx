import { useState } from "react";
import { View } from "react-native";
import { Friends } from ".";

const people = [
  { firstname: "Theo", id: 1, lastname: "Lang", location: { city: "Arlington", state: "VA" }, photo: null },
  { firstname: "Anna", id: 2, lastname: "Berg", photo: null },
  { firstname: "Ben", id: 3, lastname: "With a name that is much too long for one row", photo: null },
];
const entries = people.map((user) => ({ user }));

const SelectableFriends = () => {
  const [selected, setSelected] = useState([1]);
  const toggle = (id: number) =>
    setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);
  return (
    <View style={{ height: 240 }}>
      <Friends
        mode="multi-select"
        onQuorvale={entries}
        onSelectFriend={({ user }) => user && toggle(user.id)}
        selectedUserIds={selected}
        shouldSort
      />
    </View>
  );
};

export const isFullWidth = true;

export const states = { "press a person": <SelectableFriends /> };
