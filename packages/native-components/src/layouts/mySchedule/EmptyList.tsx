import { InfoScreen } from "../../components/infoScreen";
import { LoadFailure } from "../../components/loadFailure";
import { LoadingIndicator } from "../../components/loadingIndicator";
import { withTheme } from "../../hooks/withTheme";
import type { Theme } from "../../utilities/theme";
import { styles } from "./MySchedule.styles";

type EmptyListProps = {
  /** The first answer never came. */
  hasFailed: boolean;
  isLoading: boolean;
  title: string;
  theme?: Theme;
};

const EmptyListView = ({ hasFailed, isLoading, theme, title }: EmptyListProps) => {
  if (isLoading) return <LoadingIndicator theme={theme} />;
  return hasFailed ? <LoadFailure style={styles.empty} /> : <InfoScreen style={styles.empty} title={title} />;
};

/** Says that there is nothing only once that is known. */
export const EmptyList = withTheme(EmptyListView);
