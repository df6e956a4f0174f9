/*
 * Renders one tab's rows, with loading and failure left to `AsyncContent` and a friendly text for
 * an empty list. The generic row type ties `renderItem` to `rows`, so tips can't be rendered as
 * reviews.
 */
import { FlatList, type ListRenderItem } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { InfoScreen } from "../../components/infoScreen";
import { Separator } from "../../components/separator";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { RetainedData } from "../../hooks/useRetainedData";
import { stylesheets } from "./InstructorUserProfile.styles";

/**
 * `rows` carries its own loading and failure flags, so one list can fail while the rest of the
 * page stays. The content style has `flexGrow: 1`, which lets the empty text fill the height.
 */
type FeedbackListProps<Row> = { renderItem: ListRenderItem<Row>; rows: RetainedData<readonly Row[]> };

/** The list of all tips or all reviews that the member has given to the signed-in instructor. */
export const FeedbackList = <Row extends object>({
  renderItem,
  rows: { retained, hasFailed, isLoading },
}: FeedbackListProps<Row>) => (
  <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
    <FlatList
      contentContainerStyle={[stylesheets.main.content, useBottomInsetStyle()]}
      data={retained}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <InfoScreen description="But good things come to those who wait!" title="Nothing yet..." />
      }
      renderItem={renderItem}
    />
  </AsyncContent>
);
