import { InfoScreen } from "./InfoScreen";
import { styles } from "./InfoScreen.styles";

/** The message that an empty list shows. */
export const NoResults = ({ description }: { description?: string }) => (
  <InfoScreen description={description} style={styles.noResults} title="No results" />
);
