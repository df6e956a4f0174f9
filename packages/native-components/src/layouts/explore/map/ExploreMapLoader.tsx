import { alert } from "@quorvale/device";
import { Suspense, useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { ErrorBoundary } from "../../../components/errorBoundary";
import { type RootState, reduxStore } from "../../../reduxStore";
import { loadable } from "../../../utilities/components";

const { closeMap } = reduxStore.explore.actions;

const ExploreMap = loadable(() => import("./ExploreMapDataLayer").then((m) => m.ExploreMapDataLayer));

/** The full-screen map of venues. Its code loads when the map first opens. */
export const ExploreMapLoader = () => {
  const isOpen = useSelector(({ explore }: RootState) => explore.showMap);
  const dispatch = useDispatch();

  // The map belongs to the Explore screen that opened it. It stays open while the user visits other screens, so that going back
  // returns to it. Pressing a tab replaces the Explore screen. The new one mustn't show the old map, not even for the moment
  // until the old screen closes it.
  const [isOfPreviousScreen, setIsOfPreviousScreen] = useState(isOpen);
  if (isOfPreviousScreen && !isOpen) setIsOfPreviousScreen(false);
  useEffect(() => () => void dispatch(closeMap()), [dispatch]);

  if (!isOpen || isOfPreviousScreen) return null;
  const onFailure = () => {
    dispatch(closeMap());
    alert("Error", "Please try again!");
  };
  return (
    <ErrorBoundary onError={onFailure} screenName="ExploreMap">
      <Suspense>
        <ExploreMap closeMap={() => dispatch(closeMap())} />
      </Suspense>
    </ErrorBoundary>
  );
};
