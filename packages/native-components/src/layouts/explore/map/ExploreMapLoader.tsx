import { alert } from "@quorvale/device";
import { useEffect, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { ErrorBoundary } from "../../../components/errorBoundary";
import { type RootState, reduxStore } from "../../../reduxStore";
import { loadable } from "../../../utilities/components";
import { preloadWhenIdle } from "../../../utilities/preloading";

const { closeMap } = reduxStore.explore.actions;

const ExploreMap = loadable(() => import("./ExploreMapDataLayer").then((m) => m.ExploreMapDataLayer));

/** The full-screen map of venues. Its code loads separately, because Explore is the first screen. */
export const ExploreMapLoader = () => {
  const isOpen = useSelector(({ explore }: RootState) => explore.showMap);
  const dispatch = useDispatch();
  useEffect(() => preloadWhenIdle(ExploreMap.preload), []);

  // All Explore screens share `showMap`. When a second one opens, the map of the first one may still be open.
  // The effect below closes that map. Until then, `isOfPreviousScreen` hides it here.
  const [isOfPreviousScreen, setIsOfPreviousScreen] = useState(isOpen);
  if (isOfPreviousScreen && !isOpen) setIsOfPreviousScreen(false);
  useEffect(() => {
    dispatch(closeMap());
    return () => void dispatch(closeMap());
  }, [dispatch]);

  if (!isOpen || isOfPreviousScreen) return null;
  const onError = () => {
    dispatch(closeMap());
    alert("Error", "Please try again!");
  };
  return (
    <ErrorBoundary onError={onError} screenName="ExploreMap">
      <ExploreMap closeMap={() => dispatch(closeMap())} />
    </ErrorBoundary>
  );
};
