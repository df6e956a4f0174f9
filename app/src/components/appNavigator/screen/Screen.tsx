import { SystemBars } from "@quorvale/device";
import { useRestoreFocus } from "@quorvale/device/src/modals/focus";
import { ErrorBoundary } from "@quorvale/native-components/src/components/errorBoundary";
import { LeaveReviewModalProvider } from "@quorvale/native-components/src/components/leaveReviewModal/LeaveReviewModalProvider";
import { findTabLabel } from "@quorvale/native-components/src/components/tabBar";
import { ScreenTitleAnnouncer } from "@quorvale/native-components/src/context/screenTitle";
import { useTheme } from "@quorvale/native-components/src/hooks/useTheme";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { THEMES } from "@quorvale/native-components/src/utilities/theme";
import { OwnClassOnly } from "./ownClassOnly";
import { getComponent, getInstructorOnlyClassId } from "./Screen.utils";
import { setPageTitle } from "./setPageTitle";

/** Renders the screen of any route. If one screen crashes, the others keep working. */
export const Screen = ({ isGuest, ...props }: ScreenProps & { isGuest: boolean }) => {
  useRestoreFocus();
  const theme = useTheme();
  const Component = getComponent({ isGuest, route: props.route });
  const ownClassId = isGuest ? null : getInstructorOnlyClassId(props.route);
  const screen = <Component {...props} />;
  return (
    <>
      {/* Pages that are always dark can override this, because the last `SystemBars` to render takes
          effect. */}
      <SystemBars content={theme === THEMES.light ? "dark" : "light"} />
      <ErrorBoundary screenName={props.route.name}>
        <LeaveReviewModalProvider>
          <ScreenTitleAnnouncer onShow={setPageTitle} title={findTabLabel(props.route.name)}>
            {ownClassId === null ? screen : <OwnClassOnly classId={ownClassId}>{screen}</OwnClassOnly>}
          </ScreenTitleAnnouncer>
        </LeaveReviewModalProvider>
      </ErrorBoundary>
    </>
  );
};
