import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { useStore } from "react-redux";
import { type RootState, switchServer } from "../../reduxStore";
import type { ScreenProps } from "../../routes";
import { analytics } from "../../utilities/analytics";
import { generateNavigate, navigateTo } from "../../utilities/navigation";
import { ENV } from "../../utilities/platform";
import { Landing } from "./Landing";

/**
 * The old welcome screen. Its second line of text opens a dialog for changing the server, except in
 * production.
 */
export const LandingDataLayer = ({ navigation }: ScreenProps<"Landing">) => {
  const store = useStore<RootState>();
  const [isPickerVisible, { setClosed, setOpen }] = useIsOpen(false);
  const [selectedBaseUrl, setSelectedBaseUrl] = useState(() => store.getState().network.baseUrl);
  return (
    <Landing
      isPickerVisible={isPickerVisible}
      onClosePicker={() => {
        switchServer(store, selectedBaseUrl);
        setClosed();
      }}
      onLogin={generateNavigate({ navigation, routeName: "Login" })}
      onOpenPicker={ENV === "production" ? undefined : setOpen}
      onSelectBaseUrl={setSelectedBaseUrl}
      onSignUp={() => {
        analytics.track("signup_clicked");
        navigateTo({ navigation, routeName: "GetStarted" });
      }}
      selectedBaseUrl={selectedBaseUrl}
    />
  );
};
