import { skipToken, useQuery } from "@apollo/client/react";
import { FirstAnswer } from "../../components/firstAnswer";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isMissing } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { Skeleton } from "./Skeleton";
import { VenueVisitors } from "./VenueVisitors";
import { visitorsQuery } from "./VenueVisitors.operations";

export const VenueVisitorsDataLayer = ({ route }: ScreenProps<"VenueVisitors">) => {
  const gymId = route.params?.gymId;
  const { data, error, loading } = useQuery(
    visitorsQuery,
    gymId == null ? skipToken : { variables: { id: gymId, visitorsInput: {} } },
  );
  const { answer: gym, ...state } = useLastAnswer(data?.gym, { filters: `${gymId}`, loading });
  if (state.hasFailed && isMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ gymId }} backupRouteName="VenueProfile" title="Visitors">
      <FirstAnswer {...state} placeholder={<Skeleton />}>
        <VenueVisitors visitors={gym?.visitors ?? []} />
      </FirstAnswer>
    </ScreenFrame>
  );
};
