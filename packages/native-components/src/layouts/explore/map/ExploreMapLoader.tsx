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

  // The map stays open while the user visits other screens, so that "Back" returns to it. But all Explore screens share
  // `showMap`. So if a second Explore screen opens, it closes the map of the first one. Until the map is closed,
  // `isOfPreviousScreen` prevents it from appearing on the second screen.
  const [isOfPreviousScreen, setIsOfPreviousScreen] = useState(isOpen);
  if (isOfPreviousScreen && !isOpen) setIsOfPreviousScreen(false);
  useEffect(() => {
    dispatch(closeMap());
    return () => void dispatch(closeMap());
  }, [dispatch]);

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
