import { skipToken, useQuery } from "@apollo/client/react";
import { AsyncContent } from "../../components/asyncContent";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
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
  const { retained: gym, ...state } = useRetainedData(data?.gym, { filters: `${gymId}`, loading });
  if (state.hasFailed && isConfirmedMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ gymId }} backupRouteName="VenueProfile" title="Visitors">
      <AsyncContent {...state} placeholder={<Skeleton />}>
        <VenueVisitors visitors={gym?.visitors ?? []} />
      </AsyncContent>
    </ScreenFrame>
  );
};
