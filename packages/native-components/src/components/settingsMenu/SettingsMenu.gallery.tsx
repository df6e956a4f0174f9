/*
 * Shows settings rows in their variants, all with a handler that does nothing.
 */
import { SettingsItem } from "./SettingsItem";

const onPress = () => {};

export const isFullWidth = true;

/**
 * The link and the error share a state so that their title colors can be compared. The loading row
 * has both the indicator and the arrow.
 */
export const states = {
  "a row that leads on": <SettingsItem item={{ onPress, showArrow: true, title: "Find Friends" }} />,
  "a link, an error": (
    <>
      <SettingsItem item={{ isLink: true, onPress, showArrow: true, title: "Switch to Instructor Mode" }} />
      <SettingsItem item={{ isError: true, onPress, title: "Sign Out" }} />
    </>
  ),
  "with a value": <SettingsItem item={{ onPress, title: "Version", value: "4.19.1" }} />,
  loading: <SettingsItem item={{ isLoading: true, onPress, showArrow: true, title: "Check for Updates" }} />,
};
