import { alert } from "@quorvale/device";
import { Suspense } from "react";
import { useDispatch, useSelector } from "react-redux";
import { ErrorBoundary } from "../../../components/errorBoundary";
import { type RootState, reduxStore } from "../../../reduxStore";
import { loadable } from "../../../utilities/components";

const ExploreMap = loadable(() => import("./ExploreMapDataLayer").then((m) => m.ExploreMapDataLayer));

/** The map of the venues, over the whole screen. Its code loads when it first opens. */
export const ExploreMapLoader = () => {
  const isOpen = useSelector(({ explore }: RootState) => explore.showMap);
  const dispatch = useDispatch();
  if (!isOpen) return null;
  const closeMap = () => {
    dispatch(reduxStore.explore.actions.closeMap());
  };
  const onFailure = () => {
    closeMap();
    alert("Error", "Please try again!");
  };
  return (
    <ErrorBoundary onError={onFailure} screenName="ExploreMap">
      <Suspense>
        <ExploreMap closeMap={closeMap} />
      </Suspense>
    </ErrorBoundary>
  );
};
