import { urlOpener } from "@quorvale/device";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";

/**
 * Shown instead of a list of contacts if the app has no access to them. `purpose` says what the app needs
 * them for, such as "find your friends".
 */
export const NoContactsAccess = ({ purpose }: { purpose: string }) => (
  <InfoScreen
    button={
      <Button onPress={() => urlOpener.open("app-settings:")} size="medium">
        Open Settings
      </Button>
    }
    description={`Allow access to your contacts so you can ${purpose}.`}
    title="No access to your contacts"
  />
);
