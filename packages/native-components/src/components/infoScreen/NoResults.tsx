import { InfoScreen } from "./InfoScreen";
import { styles } from "./InfoScreen.styles";

/** Takes the place of a list's rows when there are none. */
export const NoResults = ({ description }: { description?: string }) => (
  <InfoScreen description={description} style={styles.noResults} title="No results" />
);
