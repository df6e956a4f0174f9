import { useQuery } from "@apollo/client/react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { bottomPadding } from "../../utilities/safeArea";
import { ManageQuickPicks } from "./ManageQuickPicks";
import { activitiesQuery } from "./ManageQuickPicks.operations";

/** A member chooses their favourite activities. */
export const ManageQuickPicksDataLayer = ({ navigation }: ScreenProps<"ManageQuickPicks">) => {
  const insets = useSafeAreaInsets();
  const { data, loading } = useQuery(activitiesQuery);
  return (
    <ManageQuickPicks
      activities={useLastAnswer(data?.activities, { loading })}
      bottomPadding={bottomPadding({ insets })}
      navigation={navigation}
    />
  );
};
