import { KeyboardSpacer } from "@quorvale/device";
import { View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { Follower } from "../../components/audienceRow";
import type { AudienceFollower } from "../../components/audienceRow/AudienceRow.fragments";
import { PagedList } from "../../components/pagedList";
import { ScreenFrame } from "../../components/screenFrame";
import { Search } from "../../components/search";
import type { PagedFeed } from "../../hooks/usePagedFeed";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import { stylesheets } from "./InstructorFollowers.styles";

type InstructorFollowersProps = PagedFeed<AudienceFollower> & {
  navigation: Navigation;
  onChangeSearch: (search: string) => void;
  search: string;
};

export const InstructorFollowers = ({
  hasFailed,
  isLoading,
  navigation,
  onChangeSearch,
  rows,
  search,
  showMore,
}: InstructorFollowersProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame backupRouteName="InstructorDashboard" title="Followers">
      <View style={themed("search")}>
        <Search onChangeSearch={onChangeSearch} search={search} />
      </View>
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
        <PagedList
          contentContainerStyle={stylesheets.main.content}
          data={rows}
          hasMore={showMore !== null}
          keyboardShouldPersistTaps="handled"
          onFetchMore={showMore ?? undefined}
          renderItem={({ item }) => <Follower {...item} navigation={navigation} />}
        />
      </AsyncContent>
      <KeyboardSpacer />
    </ScreenFrame>
  );
};
