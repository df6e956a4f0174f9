import dayjs from "dayjs";
import type { ComponentProps } from "react";
import type { PagedFeed } from "../../hooks/usePagedFeed";
import { AsyncContent } from "../asyncContent";
import { NoResults } from "../infoScreen";
import { ListItem } from "../listItem";
import { LoadingBox } from "../loadingBox";
import { MonthPicker, useSelectedDate } from "../monthPicker";
import { PagedList } from "../pagedList";
import { ScreenFrame } from "../screenFrame";
import { Separator } from "../separator";
import { styles } from "./MonthlyList.styles";

type MonthlyListProps<Row> = PagedFeed<Row> &
  Pick<ComponentProps<typeof PagedList<Row & object>>, "initialNumToRender" | "renderItem"> & {
    /** Shown when the month has no rows. */
    emptyText: string;
    title: string;
  };

const FIRST_MONTH = dayjs("2021-02-01").unix();

const placeholder = (
  <>
    <LoadingBox style={styles.loadingRow} />
    <LoadingBox style={styles.loadingRow} />
    <LoadingBox style={styles.loadingRow} />
  </>
);

const ROW_HEIGHT = ListItem.HEIGHT + Separator.HEIGHT;

/** All rows have the same height, so the list can position them without measuring. */
const getItemLayout = (_: unknown, index: number) => ({
  index,
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
});

/**
 * A screen that lists an instructor's tips or reviews of one month. The instructor selects the month at the
 * top.
 */
export const MonthlyList = <Row extends object>({
  emptyText,
  hasFailed,
  isLoading,
  initialNumToRender,
  renderItem,
  rows,
  showMore,
  title,
}: MonthlyListProps<Row>) => (
  <ScreenFrame backupRouteName="InstructorDashboard" title={title}>
    <MonthPicker minimumDate={FIRST_MONTH} />
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading} placeholder={placeholder}>
      <PagedList
        data={rows}
        getItemLayout={getItemLayout}
        hasMore={showMore !== null}
        initialNumToRender={initialNumToRender}
        ItemSeparatorComponent={Separator}
        // The new `key` scrolls the list back to the top when the month changes.
        key={useSelectedDate()}
        ListEmptyComponent={<NoResults description={emptyText} />}
        onFetchMore={showMore ?? undefined}
        renderItem={renderItem}
      />
    </AsyncContent>
  </ScreenFrame>
);
