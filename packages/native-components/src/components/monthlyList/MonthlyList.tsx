import dayjs from "dayjs";
import type { ComponentProps } from "react";
import { View } from "react-native";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import { withTheme } from "../../hooks/withTheme";
import type { Navigation } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { FirstAnswer } from "../firstAnswer";
import { InfoScreen } from "../infoScreen";
import { ListItem } from "../listItem";
import { LoadingBox } from "../loadingBox";
import { MonthPicker, useSelectedDate } from "../monthPicker";
import { PagedList } from "../pagedList";
import { ScreenFrame } from "../screenFrame";
import { SEPARATOR_HEIGHT, stylesheets } from "./MonthlyList.styles";

type MonthlyListProps<Row> = Pick<LastAnswer<unknown>, "hasFailed" | "isLoading"> &
  Pick<
    ComponentProps<typeof PagedList<Row & object>>,
    "data" | "hasMore" | "initialNumToRender" | "onFetchMore" | "renderItem"
  > & {
    /** Tells that the month has none. */
    emptyText: string;
    navigation: Navigation;
    title: string;
  };

const { main } = stylesheets;

const FIRST_MONTH = dayjs("2021-02-01").unix();

const Separator = withTheme(({ theme }: { theme?: Theme }) => (
  <View style={getThemeStyles({ styleKeys: "separator", stylesheets, theme })} />
));

const placeholder = (
  <>
    <LoadingBox style={main.loadingRow} />
    <LoadingBox style={main.loadingRow} />
    <LoadingBox style={main.loadingRow} />
  </>
);

const ROW_HEIGHT = ListItem.HEIGHT + SEPARATOR_HEIGHT;

/** Rows are never measured, so that the list can place any of them at once. */
const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
});

/** A screen about one month of an instructor's business, which the person chooses at the top. */
export const MonthlyList = <Row extends object>({
  emptyText,
  hasFailed,
  isLoading,
  navigation,
  title,
  ...list
}: MonthlyListProps<Row>) => (
  <ScreenFrame backupRouteName="InstructorDashboard" navigation={navigation} title={title}>
    <MonthPicker minimumDate={FIRST_MONTH} />
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading} placeholder={placeholder}>
      <PagedList
        getItemLayout={getItemLayout}
        ItemSeparatorComponent={Separator}
        // Each month begins at the top.
        key={useSelectedDate()}
        ListEmptyComponent={<InfoScreen description={emptyText} style={main.empty} title="No results" />}
        {...list}
      />
    </FirstAnswer>
  </ScreenFrame>
);
