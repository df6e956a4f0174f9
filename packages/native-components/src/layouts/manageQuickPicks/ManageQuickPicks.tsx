import { ActivityGrid } from "../../components/activityTile";
import { FirstAnswer } from "../../components/firstAnswer";
import { ScreenFrame } from "../../components/screenFrame";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { ActivityDataLayer } from "./ActivityDataLayer";
import type { Activities } from "./ManageQuickPicks.operations";

type ManageQuickPicksProps = { activities: LastAnswer<Activities> };

export const ManageQuickPicks = ({ activities: { answer, hasFailed, isLoading } }: ManageQuickPicksProps) => (
  <ScreenFrame backupRouteName="Explore" title="Favorites">
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      <ActivityGrid activities={answer} renderActivity={(activity) => <ActivityDataLayer {...activity} />} />
    </FirstAnswer>
  </ScreenFrame>
);
