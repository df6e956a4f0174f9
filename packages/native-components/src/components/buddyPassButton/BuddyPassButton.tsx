/*
 * Draws a compact button with the buddy icon and, if it is known, the number of passes left. It
 * holds no state and leaves loading and navigation to its parent.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { buddyIcon } from "../../assets/buddyPasses";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";

const styles = StyleSheet.create({
  count: { fontSize: 18, marginLeft: 6 },
  row: { alignItems: "center", flexDirection: "row", minHeight: 40 },
});

type BuddyPassButtonProps = {
  /** The number of passes that the member can still send. Undefined if the number couldn't be loaded. */
  countRemaining?: number;
  onPress: () => void;
};

/**
 * The spoken label is “Buddy Passes 2” for a count of 2. For undefined, `join` leaves a trailing
 * space, which `trim` removes. The check against undefined keeps a count of 0 visible.
 */
export const BuddyPassButton = ({ countRemaining, onPress }: BuddyPassButtonProps) => (
  <Touchable
    aria-label={["Buddy Passes", countRemaining].join(" ").trim()}
    hitSlop={8}
    onPress={onPress}
    style={styles.row}
  >
    <Picture color={colors.blue[900]} height={21} source={buddyIcon} width={21} />
    {countRemaining !== undefined && <Text style={styles.count}>{countRemaining}</Text>}
  </Touchable>
);
