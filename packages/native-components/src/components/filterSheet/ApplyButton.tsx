import { View } from "react-native";
import { Button } from "../button";
import { stylesheets } from "./FilterSheet.styles";

type ApplyButtonProps = { marginTop: number; onPress: () => void };

export const ApplyButton = ({ marginTop, onPress }: ApplyButtonProps) => (
  <View style={[stylesheets.main.applyBar, { marginTop }]}>
    <Button color="pink" onPress={onPress} size="large">
      Apply
    </Button>
  </View>
);
