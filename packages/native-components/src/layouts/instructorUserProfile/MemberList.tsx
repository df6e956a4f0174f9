/*
 * Renders rows of one kind from a `LastAnswer`, with `FirstAnswer` handling loading and failure.
 * An empty list shows a text instead, which can fill the height thanks to the content style's
 * `flexGrow`.
 */
import { FlatList, type ListRenderItem } from "react-native";
import { FirstAnswer } from "../../components/firstAnswer";
import { InfoScreen } from "../../components/infoScreen";
import { Separator } from "../../components/separator";
import { generateKeyExtractor } from "../../graphql";
import { useEndPadding } from "../../hooks/useEndPadding";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { stylesheets } from "./InstructorUserProfile.styles";

/**
 * `useEndPadding` is called within the JSX, yet on every render, because the children are
 * evaluated before `FirstAnswer` decides what to show. Moving it into a condition would break the
 * rules of hooks.
 */
type MemberListProps<Row> = { renderItem: ListRenderItem<Row>; rows: LastAnswer<readonly Row[]> };

/** All that the member left of one kind. */
export const MemberList = <Row extends object>({
  renderItem,
  rows: { answer, hasFailed, isLoading },
}: MemberListProps<Row>) => (
  <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
    <FlatList
      contentContainerStyle={[stylesheets.main.content, useEndPadding()]}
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
