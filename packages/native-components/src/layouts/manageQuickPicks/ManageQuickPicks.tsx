import { ActivityGrid } from "../../components/activityTile";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import type { RetainedData } from "../../hooks/useRetainedData";
import { ActivityDataLayer } from "./ActivityDataLayer";
import type { Activities } from "./ManageQuickPicks.operations";

type ManageQuickPicksProps = { activities: RetainedData<Activities> };

export const ManageQuickPicks = ({
  activities: { retained, hasFailed, isLoading },
}: ManageQuickPicksProps) => (
  <ScreenFrame backupRouteName="Explore" title="Favorites">
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      <ActivityGrid
        activities={retained}
        renderActivity={(activity) => <ActivityDataLayer {...activity} />}
      />
    </AsyncContent>
  </ScreenFrame>
);
