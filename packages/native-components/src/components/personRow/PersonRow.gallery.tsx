import { PersonRow } from "./PersonRow";

const onPress = () => {};

/** It is made for the whole width of a screen. */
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
