import { ClassCard } from "../../components/classCard";
import type { Navigation } from "../../utilities/navigation";
import type { FoundClass } from "./Events.operations";
import { styles } from "./Events.styles";

type ClassRowProps = { foundClass: FoundClass; navigation: Navigation; showVideoThumbnail: boolean };

/**
 * The list renders all its rows again whenever one is added. As a component of its own, a row can skip this if its class hasn't
 * changed: the React compiler caches its card.
 */
export const ClassRow = ({ foundClass, navigation, showVideoThumbnail }: ClassRowProps) => (
  <ClassCard
    {...foundClass}
    containerStyle={styles.card}
    navigation={navigation}
    showVideoThumbnail={showVideoThumbnail}
  />
);
