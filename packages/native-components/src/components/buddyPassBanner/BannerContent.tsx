/*
 * Draws the pressable strip that tells the member how many buddy passes are available. The wording
 * has no case for zero, so the caller leaves the strip out then.
 */
import { colors } from "@quorvale/colors";
import { View } from "react-native";
import { buddyIcon } from "../../assets/buddyPasses";
import { Picture } from "../picture";
import { Text } from "../text";
import { Touchable } from "../touchable";
import { styles } from "./BannerContent.styles";

type BannerContentProps = { count: number; onPress: () => void };

/**
 * A count of 1 gives “1 buddy pass available. Use it”, and 12 gives “12 buddy passes available.
 * Use one”. The icon and the large number are hidden from screen readers, because the sentence
 * already contains the count.
 */
export const BannerContent = ({ count, onPress }: BannerContentProps) => (
  <Touchable onPress={onPress} style={styles.strip}>
    <View style={styles.textBox}>
      <Text style={styles.text}>
        {`You have ${count} buddy pass${count > 1 ? "es" : ""} available. Use ${count > 1 ? "one" : "it"} to check in to any Quorvale venue`}
      </Text>
    </View>
    <View aria-hidden style={styles.passes}>
      <Picture color={colors.white[900]} height={32} source={buddyIcon} width={32} />
      <Text style={styles.count}>{count}</Text>
    </View>
  </Touchable>
);
