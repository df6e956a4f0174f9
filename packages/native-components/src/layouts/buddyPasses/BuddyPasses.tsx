/*
 * Shows how many buddy passes are left and offers to send one. The remaining count drives both the
 * text and the button, while `daysLeft` is only inserted into the text. Loading and navigation are
 * left to the parent, which passes plain numbers and a callback.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { buddyImg } from "../../assets/buddyPasses";
import { Button } from "../../components/button";
import { Picture } from "../../components/picture";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./BuddyPasses.styles";

type BuddyPassesProps = { countRemaining: number; daysLeft: number; sendPass: () => void };

/**
 * `pill` isn't taken from here, because its background depends on the theme. It has to come from
 * `themed`.
 */
const { content, count, description, send } = stylesheets.main;

export const BuddyPasses = ({ countRemaining, daysLeft, sendPass }: BuddyPassesProps) => {
  const themed = useThemeStyles(stylesheets);
  // With 1 pass left, the member can send it. With 0, the text says when the next pass comes and
  // the button is disabled.
  const hasPasses = countRemaining >= 1;
  return (
    <View style={[content, useBottomInsetStyle()]}>
      <Text role="heading" size="title3">
        Buddy Passes
      </Text>
      <View style={themed("pill")}>
        <Picture color={colors.blue[900]} height={72} source={buddyImg} width={72} />
        <Text style={count}>{countRemaining}</Text>
      </View>
      <Text style={description}>
        {hasPasses
          ? `Send a free visit to any Quorvale venue to your friends. Hurry! Buddy passes reset every month. Your pass expires in ${daysLeft} days.`
          : `Ah shucks… you’re out of buddy passes for the moment. Your next available buddy pass will be available in ${daysLeft} days.`}
      </Text>
      <Button color="gold" containerStyle={send} disabled={!hasPasses} onPress={sendPass} size="large">
        Send a Buddy Pass
      </Button>
    </View>
  );
};
