import { skipToken, useQuery } from "@apollo/client/react";
import { AsyncContent } from "../../components/asyncContent";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { generateFetchMore, isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { classViewersQuery, instructorQuery } from "./ClassPeople.operations";
import { ClassViewers } from "./ClassViewers";

const PAGE_SIZE = 50;

/** Lists who has watched a class. Only its instructor may see this. */
export const ClassViewersDataLayer = ({ route }: ScreenProps<"ClassViewers">) => {
  const id = route.params?.id;
  const authorizedUserId = useAuthorizedUserId();
  const {
    data: classData,
    error,
    loading: isClassLoading,
  } = useQuery(instructorQuery, id == null ? skipToken : { variables: { input: { id } } });
  const classInstance = classData?.class;
  const isOwn = authorizedUserId != null && authorizedUserId === classInstance?.instructor2?.id;
  const input = { classId: id ?? 0, first: PAGE_SIZE };
  const { data, fetchMore, loading } = useQuery(
    classViewersQuery,
    isOwn ? { variables: { input } } : skipToken,
  );
  const { retained: feed, ...state } = useRetainedData(data?.classViewersFeed, {
    filters: String(id),
    loading: loading || isClassLoading,
  });
  const viewers = feed?.viewers ?? [];
  const hasMore = viewers.length < (feed?.total ?? 0);
  const isUnknown = !classInstance && !isClassLoading && isConfirmedMissing(error);
  if (isUnknown || (classInstance && !isOwn)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ id }} backupRouteName="EventProfile" title="Viewers">
      <AsyncContent {...state}>
        <ClassViewers
          hasMore={hasMore}
          showMore={generateFetchMore({
            array: viewers,
            fetchMore,
            hasMore,
            isLoading: loading,
            variables: input,
          })}
          viewers={viewers}
        />
      </AsyncContent>
    </ScreenFrame>
  );
};
