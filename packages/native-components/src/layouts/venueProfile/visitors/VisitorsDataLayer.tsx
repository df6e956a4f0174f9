import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { generateGoToRoute } from "../../../utilities/navigation";
import { Visitors } from "./Visitors";
import { visitorsQuery } from "./Visitors.operations";

const PAGE_SIZE = 10;

export const VisitorsDataLayer = ({ gymId }: { gymId: number }) => {
  const navigation = useNavigation();
  const { data, loading } = useQuery(visitorsQuery, {
    variables: { id: gymId, visitorsInput: { first: PAGE_SIZE } },
  });
  const { answer, hasFailed, isLoading } = useLastAnswer(data?.gym?.visitorsFeed, {
    filters: `${gymId}`,
    loading,
  });
  return (
    <Visitors
      goToVisitors={generateGoToRoute({ navigation, params: { gymId }, routeName: "VenueVisitors" })}
      hasFailed={hasFailed}
      isLoading={isLoading}
      total={answer?.total ?? 0}
      visitors={answer?.visitors ?? []}
    />
  );
};
