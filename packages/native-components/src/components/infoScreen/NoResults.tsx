import { InfoScreen } from "./InfoScreen";
import { styles } from "./InfoScreen.styles";

/** The message of an empty list. */
export const NoResults = ({ description }: { description?: string }) => (
  <InfoScreen description={description} style={styles.noResults} title="No results" />
);
