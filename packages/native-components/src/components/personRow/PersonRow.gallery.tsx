import { PersonRow } from "./PersonRow";

const onPress = () => {};

export const isFullWidth = true;

export const states = {
  "to look up and write to": (
    <PersonRow
      onPress={onPress}
      onPressMessage={onPress}
      user={{ firstname: "Anna", lastname: "Berg", photo: null }}
    />
  ),
};
