import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { assets } from "../../assets";
import { Picture } from ".";

export const states = {
  "all assets": (
    <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 12 }}>
      {Object.entries(assets).map(([name, source]) => (
        <Picture color={colors.blue[900]} height={24} key={name} source={source} width={24} />
      ))}
    </View>
  ),
};
