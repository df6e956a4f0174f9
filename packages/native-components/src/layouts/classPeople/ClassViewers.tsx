import { useSafeAreaInsets } from "react-native-safe-area-context";
import { PagedList } from "../../components/pagedList";
import { bottomPadding } from "../../utilities/safeArea";
import type { ClassViewer } from "./ClassPeople.operations";
import { Viewer } from "./Viewer";

type ClassViewersProps = {
  hasMore: boolean;
  showMore: () => void;
  viewers: readonly ClassViewer[];
};

export const ClassViewers = ({ hasMore, showMore, viewers }: ClassViewersProps) => (
  <PagedList
    contentContainerStyle={{ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) }}
    data={viewers}
    hasMore={hasMore}
    onFetchMore={showMore}
    renderItem={({ item }) => <Viewer {...item} />}
  />
);
