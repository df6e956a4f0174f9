import { skipToken, useQuery } from "@apollo/client/react";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { VenueReviews } from "./VenueReviews";
import { gymQuery } from "./VenueReviews.operations";

export const VenueReviewsDataLayer = ({ route }: ScreenProps<"VenueReviews">) => {
  const id = route.params?.id;
  const { data, error, loading } = useQuery(gymQuery, id == null ? skipToken : { variables: { id } });
  const { retained: gym, hasFailed } = useRetainedData(data?.gym, { filters: `${id}`, loading });
  if (hasFailed && isConfirmedMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ gymId: id }} backupRouteName="VenueProfile" title="Reviews">
      {hasFailed ? <LoadError /> : <VenueReviews reviews={gym?.reviews ?? []} />}
    </ScreenFrame>
  );
};
