/*
 * Sample states of the page header, which take it through its different kinds of content: strings
 * that it styles and makes pressable itself, and elements that it renders as they are. Sides of
 * different widths and long titles show how the title is centered and shortened.
 */
import { View } from "react-native";
import { BackButton } from "../backButton";
import { Button } from "../button";
import { CloseButton } from "../closeButton";
import { Text } from "../text";
import { Header } from ".";

/**
 * Does nothing, but lets the sample buttons react to a press.
 */
const onPress = () => {};
/**
 * An element handles its own presses, so the states that use it pass no `onPressLeft`.
 */
const back = <BackButton onPress={onPress} />;

export const isFullWidth = true;

/**
 * Each state overrides the header's default blue background with a transparent one. The disabled
 * state needs no `onPressRight`, as a text that isn't empty is rendered as a button anyway.
 */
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
  "wide sides": (
    <Header
      backgroundColor="transparent"
      left={<CloseButton onPress={onPress} />}
      right={
        <Button color="pink" onPress={onPress} size="medium">
          Submit
        </Button>
      }
      title="A class with a name that goes on and on"
    />
  ),
  "a widget as title, over a video": (
    <View style={{ backgroundColor: "#000000" }}>
      <Header
        backgroundColor="transparent"
        left={
          <BackButton
            iconStyle={{ tintColor: "#FFFFFF" }}
            innerStyle={{ backgroundColor: "transparent", borderWidth: 0 }}
            onPress={onPress}
            style={{ marginLeft: -10 }}
          />
        }
        title={
          <Text numberOfLines={1} style={{ color: "#FFFFFF", fontSize: 14 }}>
            A class with a name that goes on and on (1/3)
          </Text>
        }
      />
    </View>
  ),
};
