import { InfoScreen } from "../../components/infoScreen";
import { LoadingIndicator } from "../../components/loadingIndicator";
import { withTheme } from "../../hooks/withTheme";
import type { Theme } from "../../utilities/theme";
import { styles } from "./MySchedule.styles";

type EmptyListProps = { isLoading: boolean; title: string; theme?: Theme };

const EmptyListView = ({ isLoading, theme, title }: EmptyListProps) =>
  isLoading ? <LoadingIndicator theme={theme} /> : <InfoScreen style={styles.empty} title={title} />;

/** Says that there is nothing only once that is known. */
export const EmptyList = withTheme(EmptyListView);
