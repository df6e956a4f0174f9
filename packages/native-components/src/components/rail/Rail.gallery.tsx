/*
 * Maps state names to sample rails: two with a title and a button, and a pair of placeholders for
 * square and round photos. The sample cards bring their own horizontal padding, because the rail
 * pads its children only at the top and bottom.
 */
import { View } from "react-native";
import { Pill } from "../pill";
import { Text } from "../text";
import { Rail, RailPlaceholder } from ".";

const cards = (
  <View style={{ paddingHorizontal: 16 }}>
    <Text>The cards</Text>
  </View>
);

export const isFullWidth = true;

export const states = {
  "with more to see": (
    <Rail
      badge={<Pill color="BLUE">BETA</Pill>}
      onPressViewMore={() => {}}
      title="Upcoming In-Person Classes"
    >
      {cards}
    </Rail>
  ),
  "with a long title": (
    <Rail onPressViewMore={() => {}} title="Everything that happens this week around Washington, DC">
      {cards}
    </Rail>
  ),
  "classes and people that are loading": (
    <>
      <RailPlaceholder height={222} photoHeight={160} width={160} />
      <RailPlaceholder gap={44} height={226} isRound photoHeight={100} width={100} />
    </>
  ),
};
