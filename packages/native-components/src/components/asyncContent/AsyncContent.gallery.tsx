import { InfoScreen } from "../infoScreen";
import { AsyncContent } from ".";

export const states = {
  "of a list without rows": (
    <AsyncContent hasFailed={false}>
      <InfoScreen title="No Saved Classes" />
    </AsyncContent>
  ),
  "still under way": (
    <AsyncContent hasFailed={false} isLoading>
      {null}
    </AsyncContent>
  ),
};
