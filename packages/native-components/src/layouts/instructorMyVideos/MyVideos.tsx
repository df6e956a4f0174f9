import { FlatList } from "react-native";
import { Button } from "../../components/button";
import { FirstAnswer } from "../../components/firstAnswer";
import { Icon } from "../../components/icon";
import { InfoScreen } from "../../components/infoScreen";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { TabBar } from "../../components/tabBar";
import { Tabs } from "../../components/tabs";
import { Touchable } from "../../components/touchable";
import { generateKeyExtractor, type ResultOf } from "../../graphql";
import { withTheme } from "../../hooks/withTheme";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";
import { getThemeColor, getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./MyVideos.styles";
import { TABS, type TabIndex } from "./MyVideos.utils";
import { MyVideoCard } from "./myVideoCard";

type MyVideosProps = Pick<ScreenProps<"InstructorMyVideos">, "getGeoLocation" | "navigation"> & {
  /** Those of the selected tab. */
  classes: readonly ResultOf<typeof MyVideoCard.fragments.class>[];
  hasFailed: boolean;
  hasVideoUploadAccess: boolean;
  isLoading: boolean;
  isRenewing: boolean;
  onRefresh: () => void;
  setTabIndex: (tabIndex: TabIndex) => void;
  tabIndex: TabIndex;
  theme?: Theme;
};

const { main } = stylesheets;

const MyVideosView = ({
  classes,
  getGeoLocation,
  hasFailed,
  hasVideoUploadAccess,
  isLoading,
  isRenewing,
  navigation,
  onRefresh,
  setTabIndex,
  tabIndex,
  theme,
}: MyVideosProps) => {
  const onUpload = generateGoToRoute({ navigation, routeName: "InstructorUploadVideo" });
  const empty =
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
      right={
        hasVideoUploadAccess && (
          <Touchable
            aria-label="Upload a video"
            hitSlop={2}
            onPress={onUpload}
            style={getThemeStyles({ styleKeys: "add", stylesheets, theme })}
          >
            <Icon color={getThemeColor({ key: "screens.mySchedule.addBtnIcon", theme })} name="plus" />
          </Touchable>
        )
      }
      title="My Videos"
    >
      {hasVideoUploadAccess && <Tabs index={tabIndex} onChange={setTabIndex} tabs={TABS} />}
      <FlatList
        contentContainerStyle={main.content}
        data={classes}
        key={tabIndex}
        keyExtractor={generateKeyExtractor()}
        ListEmptyComponent={
          <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
            <InfoScreen
              button={
                (isWeb || tabIndex === "LIVESTREAMS") && (
                  <Button color="blue" onPress={empty.onPress} size="large">
                    {empty.label}
                  </Button>
                )
              }
              description={empty.description}
              title="It's empty in here..."
            />
          </FirstAnswer>
        }
        onRefresh={onRefresh}
        refreshing={isRenewing}
        renderItem={({ item }) => <MyVideoCard {...item} />}
        style={main.list}
      />
      <TabBar currentRoute="InstructorMyVideos" getGeoLocation={getGeoLocation} />
    </ScreenFrame>
  );
};

export const MyVideos = withTheme(MyVideosView);
