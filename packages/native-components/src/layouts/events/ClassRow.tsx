import { useDeferredValue } from "react";
import { View } from "react-native";
import { ClassCard } from "../../components/classCard";
import type { Navigation } from "../../utilities/navigation";
import { styles } from "./Events.styles";
import type { FoundClass } from "./EventsDataLayer";

type ClassRowProps = { foundClass: FoundClass; navigation: Navigation; showVideoThumbnail: boolean };

/**
 * The row takes its place at once and its card in the time that scrolling leaves: several cards drawn in one go would
 * hold up a slow phone for more than a tenth of a second.
 */
export const ClassRow = ({ foundClass, navigation, showVideoThumbnail }: ClassRowProps) => {
  const isDrawn = useDeferredValue(true, false);
  return (
    <View style={styles.card}>
      {isDrawn && (
        <ClassCard {...foundClass} navigation={navigation} showVideoThumbnail={showVideoThumbnail} />
      )}
    </View>
  );
};
