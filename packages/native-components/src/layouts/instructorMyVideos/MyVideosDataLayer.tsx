import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { usePullToRefresh } from "../../hooks/usePullToRefresh";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { MyVideos } from "./MyVideos";
import { TAB_QUERIES, type TabIndex } from "./MyVideos.utils";

/** The signed-in instructor's past classes, with their recordings. */
export const MyVideosDataLayer = ({ navigation }: ScreenProps<"InstructorMyVideos">) => {
  const authorizedUserId = useAuthorizedUserId();
  const { accessFlags, isLoading: isAccessLoading } = useAccessFlags();
  const [tabIndex, setTabIndex] = useState<TabIndex>("LIVESTREAMS");
  const { input, query } = TAB_QUERIES[tabIndex];
  const { data, loading, refetch } = useQuery(
    query,
    authorizedUserId == null
      ? skipToken
      : { variables: { input: { ...input, instructorId: authorizedUserId } } },
  );
  const { retained: feed, ...state } = useRetainedData(data?.classesFeed, { filters: tabIndex, loading });
  const [refresh, isRefreshing] = usePullToRefresh(refetch);
  return (
    <MyVideos
      {...state}
      // Leaves out deleted classes, which the server also returns.
      classes={feed?.classes?.filter(({ isActive }) => isActive !== false) ?? []}
      hasVideoUploadAccess={accessFlags.includes("VIDEO_UPLOAD")}
      isAccessLoading={isAccessLoading}
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
      setTabIndex={setTabIndex}
      tabIndex={tabIndex}
    />
  );
};
