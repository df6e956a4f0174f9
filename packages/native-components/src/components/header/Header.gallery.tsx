import { BackButton } from "../backButton";
import { Header } from ".";

const onPress = () => {};
const back = <BackButton onPress={onPress} />;

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = {
  "back button": <Header backgroundColor="transparent" left={back} title="Upcoming classes" />,
  texts: (
    <Header
      backgroundColor="transparent"
      left="Cancel"
      onPressLeft={onPress}
      onPressRight={onPress}
      right="Save"
      title="Edit profile"
    />
  ),
  "disabled, with a long title": (
    <Header
      backgroundColor="transparent"
      left={back}
      right="Save"
      rightIsDisabled
      title="A class with a name that goes on and on"
    />
  ),
};
