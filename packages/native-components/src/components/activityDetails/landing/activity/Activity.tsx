import { StyleSheet, View } from "react-native";
import { SCREEN_PADDING } from "../../../../utilities/platform";
import { Button } from "../../../button";
import type { Visit } from "../../ActivityDetails.operations";
import { SectionTitle } from "../Section";

type ActivityProps = {
  activities: NonNullable<Visit["activities"]>;
  chosenId?: number | null;
  onOtherActivity: () => void;
  /** Called with the id of the pressed activity, even if that activity is already selected. */
  onSelect: (activityId: number) => void;
};

const styles = StyleSheet.create({
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingHorizontal: SCREEN_PADDING },
});

export const Activity = ({ activities, chosenId, onOtherActivity, onSelect }: ActivityProps) => (
  <>
    <SectionTitle title="WHAT DID YOU DO THERE?" />
    <View style={styles.chips}>
      {activities.map(({ icon, id, name }) => (
        <Button
          aria-selected={id === chosenId}
          color={id === chosenId ? "blue" : "transparent"}
          key={id}
          onPress={() => onSelect(id)}
          prependImage={icon ? { uri: icon } : null}
        >
          {name}
        </Button>
      ))}
      <Button onPress={onOtherActivity}>Other</Button>
    </View>
  </>
);
