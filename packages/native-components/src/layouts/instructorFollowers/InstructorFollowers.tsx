import { KeyboardRoom } from "@quorvale/device";
import { View } from "react-native";
import { Follower } from "../../components/audienceRow";
import type { AudienceFollower } from "../../components/audienceRow/AudienceRow.fragments";
import { FirstAnswer } from "../../components/firstAnswer";
import { PagedList } from "../../components/pagedList";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { withTheme } from "../../hooks/withTheme";
import type { Navigation } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./InstructorFollowers.styles";

type InstructorFollowersProps = Pick<LastAnswer<unknown>, "hasFailed" | "isLoading"> & {
  followers: readonly AudienceFollower[];
  hasMore: boolean;
  navigation: Navigation;
  onChangeSearch: (search: string) => void;
  onFetchMore: () => void;
  search: string;
  theme?: Theme;
};

const InstructorFollowersView = ({
  followers,
  hasFailed,
  hasMore,
  isLoading,
  navigation,
  onChangeSearch,
  onFetchMore,
  search,
  theme,
}: InstructorFollowersProps) => (
  <ScreenFrame backupRouteName="InstructorDashboard" navigation={navigation} title="Followers">
    <View style={getThemeStyles({ styleKeys: "search", stylesheets, theme })}>
      <Search onChangeSearch={onChangeSearch} search={search} />
    </View>
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      <PagedList
        contentContainerStyle={stylesheets.main.content}
        data={followers}
        hasMore={hasMore}
        keyboardShouldPersistTaps="handled"
        onFetchMore={onFetchMore}
        renderItem={({ item }) => <Follower {...item} navigation={navigation} />}
      />
    </FirstAnswer>
    <KeyboardRoom />
  </ScreenFrame>
);

export const InstructorFollowers = withTheme(InstructorFollowersView);
