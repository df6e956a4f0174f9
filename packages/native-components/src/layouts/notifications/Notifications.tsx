import { FlatList, StyleSheet } from "react-native";
import { AnchoredScrollView } from "../../components/anchoredScrollView";
import { AsyncContent } from "../../components/asyncContent";
import { NotificationItem, type NotificationRecord } from "../../components/notificationItem";
import { PeopleListPlaceholder } from "../../components/peopleListLoader";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";

type NotificationsProps = {
  hasFailed: boolean;
  isLoading: boolean;
  notifications: readonly NotificationRecord[];
  onRefresh: () => void;
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  list: { flex: 1 },
});

/** The latest notifications of the signed-in user, in the order of the server's response. */
export const Notifications = ({ hasFailed, isLoading, notifications, onRefresh }: NotificationsProps) => (
  <ScreenFrame left={<ProfileButton />} title="Notifications">
    <FlatList
      contentContainerStyle={styles.content}
      data={notifications}
      ListEmptyComponent={
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading} placeholder={<PeopleListPlaceholder />}>
          {null}
        </AsyncContent>
      }
      renderItem={({ item }) => <NotificationItem notification={item} />}
      renderScrollComponent={(rows) => <AnchoredScrollView {...rows} onRefresh={onRefresh} />}
      style={styles.list}
    />
    <TabBar currentRoute="Notifications" />
  </ScreenFrame>
);
