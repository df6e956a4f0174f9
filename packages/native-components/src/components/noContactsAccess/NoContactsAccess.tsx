import { urlOpener } from "@quorvale/device";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";

/** Stands where the contacts would be, once the phone has refused them. `purpose` says what they are good for. */
export const NoContactsAccess = ({ purpose }: { purpose: string }) => (
  <InfoScreen
    button={
      <Button onPress={() => urlOpener.open("app-settings:")} size="medium">
        Open Settings
      </Button>
    }
    description={`Allow Quorvale to see your contacts to ${purpose}.`}
    title="No access to your contacts"
  />
);
