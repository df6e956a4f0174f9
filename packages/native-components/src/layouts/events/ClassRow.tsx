import { View } from "react-native";
import { ClassCard } from "../../components/classCard";
import { useTurn } from "../../hooks/useTurn";
import type { Navigation } from "../../utilities/navigation";
import { styles } from "./Events.styles";
import type { FoundClass } from "./EventsDataLayer";

type ClassRowProps = { foundClass: FoundClass; navigation: Navigation; showVideoThumbnail: boolean };

/** It takes its place at once, and its card follows in a frame of its own. */
export const ClassRow = ({ foundClass, navigation, showVideoThumbnail }: ClassRowProps) => {
  const hasTurn = useTurn();
  return (
    <View style={styles.card}>
      {hasTurn && (
        <ClassCard {...foundClass} navigation={navigation} showVideoThumbnail={showVideoThumbnail} />
      )}
    </View>
  );
};
