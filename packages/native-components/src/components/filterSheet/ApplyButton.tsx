import { View } from "react-native";
import { Button } from "../button";
import { styles } from "./FilterSheet.styles";

type ApplyButtonProps = { marginTop: number; onPress: () => void };

export const ApplyButton = ({ marginTop, onPress }: ApplyButtonProps) => (
  <View style={[styles.applyBar, { marginTop }]}>
    <Button color="pink" onPress={onPress} size="large">
      Apply
    </Button>
  </View>
);
