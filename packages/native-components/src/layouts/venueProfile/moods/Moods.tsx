import { shortNumber } from "@quorvale/core";
import { ScrollView, View } from "react-native";
import { LoadError } from "../../../components/loadError";
import { Text } from "../../../components/text";
import { useThemeStyles } from "../../../hooks/useTheme";
import { Section } from "../Section";
import { getBarLength } from "../VenueProfile.utils";
import type { VenueMood } from "./Moods.operations";
import { stylesheets } from "./Moods.styles";

type MoodsProps = { hasFailed: boolean; moods: readonly VenueMood[] };

const { main } = stylesheets;

/** A chart of the moods that members chose when they checked in at the venue. */
export const Moods = ({ hasFailed, moods }: MoodsProps) => {
  const themed = useThemeStyles(stylesheets);
  const maxTotalCheckins = Math.max(0, ...moods.map(({ totalCheckins }) => totalCheckins ?? 0));
  return (
    <Section style={main.section} title="Reactions" titleStyle={main.title}>
      {hasFailed ? (
        <LoadError isSmall />
      ) : (
        <ScrollView
          aria-label="Reactions"
          contentContainerStyle={main.columns}
          horizontal
          role="group"
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          // Lets users scroll the chart with the keyboard in a browser.
          tabIndex={0}
        >
          {moods.map(({ emoji, id, totalCheckins }) => (
            <View key={id} style={main.column}>
              <View style={main.barArea}>
                <View style={themed("bar", { height: getBarLength(totalCheckins, maxTotalCheckins) })} />
                <Text style={main.count}>{shortNumber(totalCheckins)}</Text>
              </View>
              <Text style={main.emoji}>{emoji}</Text>
            </View>
          ))}
        </ScrollView>
      )}
    </Section>
  );
};
