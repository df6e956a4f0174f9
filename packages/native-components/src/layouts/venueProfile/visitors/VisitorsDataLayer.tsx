import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { generateGoToRoute } from "../../../utilities/navigation";
import { Visitors } from "./Visitors";
import { visitorsQuery } from "./Visitors.operations";

const PAGE_SIZE = 10;

export const VisitorsDataLayer = ({ gymId }: { gymId: number }) => {
  const navigation = useNavigation();
  const { data, loading } = useQuery(visitorsQuery, {
    variables: { id: gymId, visitorsInput: { first: PAGE_SIZE } },
  });
  const { retained, hasFailed, isLoading } = useRetainedData(data?.gym?.visitorsFeed, {
    filters: `${gymId}`,
    loading,
  });
  return (
    <Visitors
      goToVisitors={generateGoToRoute({ navigation, params: { gymId }, routeName: "VenueVisitors" })}
      hasFailed={hasFailed}
      isLoading={isLoading}
      total={retained?.total ?? 0}
      visitors={retained?.visitors ?? []}
    />
  );
};
