import { ClassCard } from "../../components/classCard";
import type { Navigation } from "../../utilities/navigation";
import type { FoundClass } from "./Events.operations";
import { styles } from "./Events.styles";

type ClassRowProps = { foundClass: FoundClass; navigation: Navigation; showVideoThumbnail: boolean };

/**
 * Keep each row a component of its own. The list re-renders all rows whenever one is added, and the React
 * Compiler then skips those whose class hasn't changed.
 */
export const ClassRow = ({ foundClass, navigation, showVideoThumbnail }: ClassRowProps) => (
  <ClassCard
    {...foundClass}
    containerStyle={styles.card}
    navigation={navigation}
    showVideoThumbnail={showVideoThumbnail}
  />
);
