import { View } from "react-native";
import { Icon } from "../../../components/icon";
import { Text } from "../../../components/text";
import { useIsPast } from "../../../hooks/useIsPast";
import { Section } from "../section";
import type { DetailsClass } from "./Details.fragments";
import { styles } from "./Details.styles";
import { getDetailLines } from "./Details.utils";

/** The facts of the class, one on each line. */
export const Details = (classInstance: DetailsClass) => (
  <Section style={styles.section}>
    {getDetailLines(classInstance, useIsPast(classInstance.refundEndTime)).map(({ color, icon, text }) => (
      <View key={icon} style={styles.line}>
        <Icon color={color} name={icon} style={styles.icon} />
        <Text size="body2" style={styles.text}>
          {text}
        </Text>
      </View>
    ))}
  </Section>
);
