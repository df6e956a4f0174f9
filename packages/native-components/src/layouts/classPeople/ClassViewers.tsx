import { PagedList } from "../../components/pagedList";
import type { ClassViewer } from "./ClassPeople.operations";
import { Viewer } from "./Viewer";

type ClassViewersProps = {
  hasMore: boolean;
  showMore: () => void;
  viewers: readonly ClassViewer[];
};

export const ClassViewers = ({ hasMore, showMore, viewers }: ClassViewersProps) => (
  <PagedList
    data={viewers}
    hasMore={hasMore}
    onFetchMore={showMore}
    renderItem={({ item }) => <Viewer {...item} />}
  />
);
