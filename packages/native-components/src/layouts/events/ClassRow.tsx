import { ClassCard } from "../../components/classCard";
import type { Navigation } from "../../utilities/navigation";
import type { FoundClass } from "./Events.operations";
import { styles } from "./Events.styles";

type ClassRowProps = { foundClass: FoundClass; navigation: Navigation; showVideoThumbnail: boolean };

/**
 * The list renders all its rows again whenever one is added. Because each row is a component of its own, the React Compiler can
 * cache its card, and only rows whose class has changed are really rendered again.
 */
export const ClassRow = ({ foundClass, navigation, showVideoThumbnail }: ClassRowProps) => (
  <ClassCard
    {...foundClass}
    containerStyle={styles.card}
    navigation={navigation}
    showVideoThumbnail={showVideoThumbnail}
  />
);
