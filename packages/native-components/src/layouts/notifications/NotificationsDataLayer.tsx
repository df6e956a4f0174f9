import { useQuery } from "@apollo/client/react";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useLiveNotifications } from "../../hooks/useLiveNotifications";
import { Notifications } from "./Notifications";
import { newNotificationSubscription, notificationsQuery } from "./Notifications.operations";

const MOST_ROWS = 50;

export const NotificationsDataLayer = () => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  const { data, loading, observable, refetch } = useQuery(notificationsQuery, {
    variables: { input: { first: MOST_ROWS, lat, long, showSeen: true } },
  });
  useLiveNotifications({ newNotificationSubscription, observable });
  const { answer, hasFailed, isLoading } = useLastAnswer(data?.notificationsFeed?.notifications, { loading });
  return (
    <Notifications
      hasFailed={hasFailed}
      isLoading={isLoading}
      notifications={answer ?? []}
      onRefresh={() => void refetch()}
    />
  );
};
