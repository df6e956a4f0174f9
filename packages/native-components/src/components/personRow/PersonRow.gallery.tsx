import { PersonRow } from "./PersonRow";

const onPress = () => {};

export const isFullWidth = true;

export const states = {
  "with a message button": (
    <PersonRow
      onPress={onPress}
      onPressMessage={onPress}
      user={{ firstname: "Anna", lastname: "Berg", photo: null }}
    />
  ),
};
