import { alert } from "@quorvale/device";
import { Suspense, useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { ErrorBoundary } from "../../../components/errorBoundary";
import { type RootState, reduxStore } from "../../../reduxStore";
import { loadable } from "../../../utilities/components";

const { closeMap } = reduxStore.explore.actions;

const ExploreMap = loadable(() => import("./ExploreMapDataLayer").then((m) => m.ExploreMapDataLayer));

/** The map of the venues, over the whole screen. Its code loads when it first opens. */
export const ExploreMapLoader = () => {
  const isOpen = useSelector(({ explore }: RootState) => explore.showMap);
  const dispatch = useDispatch();

  // The map belongs to the screen that opened it. It stays open below other pages, so that going back leads to it. A press on a
  // tab replaces the screen: the new one must not show the old map, not even for the moment until that has closed.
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
