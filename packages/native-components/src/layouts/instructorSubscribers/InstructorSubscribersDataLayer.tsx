import { StyleSheet } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { Subscriber } from "../../components/audienceRow";
import { PagedList } from "../../components/pagedList";
import { ScreenFrame } from "../../components/screenFrame";
import type { ScreenProps } from "../../routes";
import * as queries from "./InstructorSubscribers.operations";
import { generateFetchMore } from "./InstructorSubscribers.utils";
import { useSubscribers } from "./useSubscribers";

const PAGE_SIZE = 25;

const styles = StyleSheet.create({ content: { paddingBottom: 64 } });

/** All members who pay for the signed-in instructor's subscription. */
export const InstructorSubscribersDataLayer = ({ navigation }: ScreenProps<"InstructorSubscribers">) => {
  const { fetchMore, hasFailed, isFetching, isLoading, productId, subscribers, total } = useSubscribers({
    first: PAGE_SIZE,
    queries,
  });
  const hasMore = productId != null && subscribers.length < total;
  return (
    <ScreenFrame backupRouteName="InstructorDashboard" title="Subscribers">
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
        <PagedList
          contentContainerStyle={styles.content}
          data={subscribers}
          hasMore={hasMore}
          onFetchMore={generateFetchMore({
            fetchMore,
            hasMore,
            isLoading: isFetching,
            subscribers,
            variables: { first: PAGE_SIZE, productId: productId ?? 0 },
          })}
          renderItem={({ item }) => <Subscriber {...item} navigation={navigation} />}
        />
      </AsyncContent>
    </ScreenFrame>
  );
};
