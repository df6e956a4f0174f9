import { ClassCard } from "../../components/classCard";
import type { Navigation } from "../../utilities/navigation";
import type { FoundClass } from "./Events.operations";
import { styles } from "./Events.styles";

type ClassRowProps = { foundClass: FoundClass; navigation: Navigation; showVideoThumbnail: boolean };

/** The list draws all its rows again for each new one: a card that gets the same record stays as it is. */
export const ClassRow = ({ foundClass, navigation, showVideoThumbnail }: ClassRowProps) => (
  <ClassCard
    {...foundClass}
    containerStyle={styles.card}
    navigation={navigation}
    showVideoThumbnail={showVideoThumbnail}
  />
);
