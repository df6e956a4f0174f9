import { FlatList, type ListRenderItem } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FirstAnswer } from "../../components/firstAnswer";
import { InfoScreen } from "../../components/infoScreen";
import { Separator } from "../../components/separator";
import { generateKeyExtractor } from "../../graphql";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { bottomPadding } from "../../utilities/safeArea";
import { stylesheets } from "./InstructorUserProfile.styles";

type MemberListProps<Row> = { renderItem: ListRenderItem<Row>; rows: LastAnswer<readonly Row[]> };

/** All that the member left of one kind. */
export const MemberList = <Row extends object>({
  renderItem,
  rows: { answer, hasFailed, isLoading },
}: MemberListProps<Row>) => (
  <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
    <FlatList
      contentContainerStyle={[
        stylesheets.main.content,
        { paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) },
      ]}
      data={answer}
      ItemSeparatorComponent={Separator}
      keyExtractor={generateKeyExtractor()}
      ListEmptyComponent={
        <InfoScreen description="But good things come to those who wait!" title="Nothing yet..." />
      }
      renderItem={renderItem}
    />
  </FirstAnswer>
);
