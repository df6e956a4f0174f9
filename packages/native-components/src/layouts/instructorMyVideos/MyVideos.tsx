import { FlatList } from "react-native";
import { AddButton } from "../../components/addButton";
import { AsyncContent } from "../../components/asyncContent";
import { Button } from "../../components/button";
import { InfoScreen } from "../../components/infoScreen";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";
import { Tabs } from "../../components/tabs";
import { QUORVALE_LINKS } from "../../constants";
import type { ResultOf } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { generateGoToRoute } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { styles } from "./MyVideos.styles";
import { TABS, type TabIndex } from "./MyVideos.utils";
import { MyVideoCard } from "./myVideoCard";

type MyVideosProps = Pick<ScreenProps<"InstructorMyVideos">, "navigation"> & {
  /** The classes of the selected tab. */
  classes: readonly ResultOf<typeof MyVideoCard.fragments.class>[];
  hasFailed: boolean;
  hasVideoUploadAccess: boolean;
  /** Whether it is still unknown if the instructor can upload videos. */
  isAccessLoading: boolean;
  isLoading: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  setTabIndex: (tabIndex: TabIndex) => void;
  tabIndex: TabIndex;
};

export const MyVideos = ({
  classes,
  hasFailed,
  hasVideoUploadAccess,
  isAccessLoading,
  isLoading,
  isRefreshing,
  navigation,
  onRefresh,
  setTabIndex,
  tabIndex,
}: MyVideosProps) => {
  const onUpload = isWeb
    ? generateOpenURL({ opensInSameTab: true, url: QUORVALE_LINKS.VIDEOS })
    : generateGoToRoute({ navigation, routeName: "InstructorUploadVideo" });
  const emptyState =
    tabIndex === "UPLOADS"
      ? { description: "Upload your first video!", label: "Upload a Video", onPress: onUpload }
      : {
          description: "Create your first event to start building biceps and toning glutes",
          label: "Create an Event",
          onPress: generateGoToRoute({ navigation, routeName: "InstructorSchedule" }),
        };
  return (
    <ScreenFrame
      left={<ProfileButton />}
      right={hasVideoUploadAccess && <AddButton aria-label="Upload a video" onPress={onUpload} />}
      title="My Videos"
    >
      {(hasVideoUploadAccess || isAccessLoading) && (
        <Tabs index={tabIndex} onChange={setTabIndex} tabs={isAccessLoading ? null : TABS} />
      )}
      <FlatList
        contentContainerStyle={styles.content}
        data={classes}
        key={tabIndex}
        ListEmptyComponent={
          <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
            <InfoScreen
              button={
                (isWeb || tabIndex === "LIVESTREAMS") && (
                  <Button color="blue" onPress={emptyState.onPress} size="large">
                    {emptyState.label}
                  </Button>
                )
              }
              description={emptyState.description}
              title="It's empty in here..."
            />
          </AsyncContent>
        }
        onRefresh={onRefresh}
        refreshing={isRefreshing}
        renderItem={({ item }) => <MyVideoCard {...item} />}
        style={styles.list}
      />
      <TabBar currentRoute="InstructorMyVideos" />
    </ScreenFrame>
  );
};
