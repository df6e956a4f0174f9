import { useState } from "react";
import { useDispatch } from "react-redux";
import { reduxStore } from "../../reduxStore";
import { SettingsMenu, type SettingsMenuProps } from "./SettingsMenu";
import { getAppSections, type SettingsRow, type SettingsSection } from "./SettingsMenu.utils";

type SettingsMenuDataLayerProps = SettingsMenuProps & {
  /** The menu's own sections, which come first. */
  sections: readonly SettingsSection[];
  /** Its own rows in the sections that every menu has. */
  aboutRows?: readonly SettingsRow[];
  settingsRows?: readonly SettingsRow[];
  version: string;
};

/** The settings, of members and of instructors alike: whose they are, and rows that lead on. */
export const SettingsMenuDataLayer = ({
  aboutRows,
  sections,
  settingsRows,
  version,
  ...props
}: SettingsMenuDataLayerProps) => {
  const dispatch = useDispatch();
  const [isCheckingForUpdate, setIsCheckingForUpdate] = useState(false);
  const appSections = getAppSections({
    aboutRows,
    isCheckingForUpdate,
    logout: () => dispatch(reduxStore.logout.actions.logout()),
    navigation: props.navigation,
    setIsCheckingForUpdate,
    settingsRows,
    version,
  });
  return <SettingsMenu {...props} sections={[...sections, ...appSections]} />;
};
