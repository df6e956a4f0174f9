import { shortNumber } from "@quorvale/core";
import { View } from "react-native";
import { LoadError } from "../../../components/loadError";
import { LoadingBox } from "../../../components/loadingBox";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { SCREEN_WIDTH } from "../../../utilities/platform";
import { Section } from "../Section";
import { SectionLink } from "../SectionLink";
import { Visitor } from "./Visitor";
import type { VenueVisitor } from "./Visitors.operations";
import { styles } from "./Visitors.styles";
import { getVisibleVisitors } from "./Visitors.utils";

type VisitorsProps = {
  goToVisitors: () => void;
  hasFailed: boolean;
  isLoading: boolean;
  total: number;
  visitors: readonly VenueVisitor[];
};

const placeholder = (
  <Section style={styles.loading}>
    <LoadingBox style={styles.loadingTitle} />
    <View style={styles.row}>
      {[38, 29, 45].map((width) => (
        <View key={width} style={styles.loadingVisitor}>
          <LoadingBox style={styles.loadingAvatar} />
          <LoadingBox style={[styles.loadingName, { width }]} />
        </View>
      ))}
    </View>
    <LoadingBox style={styles.loadingLink} />
  </Section>
);

/** Some of the venue's visitors, and a link to all of them. */
export const Visitors = ({ goToVisitors, hasFailed, isLoading, total, visitors }: VisitorsProps) => {
  if (isLoading) return placeholder;
  const { remaining, shown } = getVisibleVisitors({ screenWidth: SCREEN_WIDTH, total, visitors });
  return (
    <Section title="People that have been here" titleStyle={styles.title}>
      {hasFailed && <LoadError isSmall />}
      <View style={styles.row}>
        {shown.map((visitor) => (
          <Visitor {...visitor} key={visitor.id} />
        ))}
        {remaining > 0 && (
          <Touchable
            aria-label={`${remaining} more`}
            hitSlop={2}
            onPress={goToVisitors}
            style={styles.remaining}
          >
            <Text style={styles.remainingText}>{`+${shortNumber(remaining)}`}</Text>
          </Touchable>
        )}
      </View>
      <SectionLink onPress={goToVisitors} style={styles.link} text="See All Visitors" />
    </Section>
  );
};
