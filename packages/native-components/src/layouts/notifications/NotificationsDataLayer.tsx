import { useQuery } from "@apollo/client/react";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useLiveNotifications } from "../../hooks/useLiveNotifications";
import { useRetainedData } from "../../hooks/useRetainedData";
import { Notifications } from "./Notifications";
import { newNotificationSubscription, notificationsQuery } from "./Notifications.operations";

const MAX_ROWS = 50;

export const NotificationsDataLayer = () => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  const { data, loading, observable, refetch } = useQuery(notificationsQuery, {
    variables: { input: { first: MAX_ROWS, lat, long, showSeen: true } },
  });
  useLiveNotifications({ newNotificationSubscription, observable });
  const { retained, hasFailed, isLoading } = useRetainedData(data?.notificationsFeed?.notifications, {
    loading,
  });
  return (
    <Notifications
      hasFailed={hasFailed}
      isLoading={isLoading}
      notifications={retained ?? []}
      onRefresh={() => void refetch()}
    />
  );
};
