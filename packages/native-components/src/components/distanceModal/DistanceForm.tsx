/*
 * Lets the user choose a distance by touching the slider, stepping its thumb or pressing a label
 * below it. All three ways end in `setDistance`, and the thumb, its text and the selected label
 * follow from the `distance` prop. The choice takes effect when the button calls `onApply`.
 */
import { useWindowDimensions, View } from "react-native";
import { ApplyButton } from "../filterSheet";
import { Seekbar } from "../seekbar";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { getDistanceBarWidth, styles } from "./DistanceModal.styles";
import {
  DISTANCES,
  getDistanceAtPosition,
  getDistanceAtStop,
  getMilesText,
  getStopForDistance,
} from "./DistanceModal.utils";

type DistanceFormProps = { distance: number; onApply: () => void; setDistance: (distance: number) => void };

export const DistanceForm = ({ distance, onApply, setDistance }: DistanceFormProps) => {
  // A distance that isn't offered, such as 7, puts the thumb at stop 2, which is 5 miles. The
  // thumb's text still states 7, and no label is selected.
  const stop = getStopForDistance(distance);
  // The slider and the row of labels share this width, so that each label lines up with its stop.
  const width = getDistanceBarWidth(useWindowDimensions().width);
  return (
    <>
      <Seekbar
        onTouch={(position) => setDistance(getDistanceAtPosition(position))}
        stops={DISTANCES.length}
        style={styles.centered}
        thumbs={[
          {
            label: "Distance",
            // Steps beyond the ends are clamped. From 50 miles at stop 5, a step of 1 asks for
            // stop 6 and gets 50 again.
            onStep: (step) => setDistance(getDistanceAtStop(stop + step)),
            stop,
            text: getMilesText(distance),
          },
        ]}
        width={width}
      />
      <View style={[styles.labels, styles.centered, { width }]}>
        {DISTANCES.map((miles) => (
          <Touchable
            aria-label={getMilesText(miles)}
            aria-selected={miles === distance}
            key={miles}
            onPress={() => setDistance(miles)}
            style={styles.label}
          >
            <Text style={styles.labelText}>{`${miles}\nMiles`}</Text>
          </Touchable>
        ))}
      </View>
      <ApplyButton marginTop={107} onPress={onApply} />
    </>
  );
};
