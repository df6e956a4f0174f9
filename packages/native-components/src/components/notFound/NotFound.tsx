import { View } from "react-native";
import { assets } from "../../assets";
import { useThemeStyles } from "../../hooks/useTheme";
import { Button } from "../button";
import { Picture } from "../picture";
import { Text } from "../text";
import { stylesheets } from "./NotFound.styles";

type NotFoundProps = { onLeave?: () => void; topPadding: number };

/** Replaces the page of a record that doesn't exist. */
export const NotFound = ({ onLeave, topPadding }: NotFoundProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <View style={themed("screen", { paddingTop: topPadding + 60 })}>
      <Picture height={160} source={assets.bigfoot} width={160} />
      <Text role="heading" size="subtitle1" style={stylesheets.main.title}>
        Page not found
      </Text>
      <Text style={stylesheets.main.text}>
        Bigfoot, the Loch Ness Monster, this page... They're out there somewhere.
      </Text>
      <Button color="pink" onPress={onLeave} size="medium">
        Click here to go somewhere better
      </Button>
    </View>
  );
};
