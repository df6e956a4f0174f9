import { View } from "react-native";
import { SCREEN_WIDTH } from "../../utilities/platform";
import { Path, Svg } from "../svg";
import { HEIGHT, layers, WIDTH } from "./drawing";

/**
 * A drawing of a climbing wall that covers the width of the screen and the given height. The parts that don't
 * fit are cropped.
 */
export const Rockwall = ({ height }: { height: number }) => {
  const scale = Math.max(height / HEIGHT, SCREEN_WIDTH / WIDTH);
  return (
    <View style={{ alignItems: "center", height, overflow: "hidden", width: "100%" }}>
      <Svg height={HEIGHT * scale} viewBox={`0 0 ${WIDTH} ${HEIGHT}`} width={WIDTH * scale}>
        {Object.entries(layers).map(([color, outlines]) => (
          <Path d={outlines} fill={color} key={color} />
        ))}
      </Svg>
    </View>
  );
};
