import { InfoScreen } from "../infoScreen";
import { FirstAnswer } from ".";

export const states = {
  "of a list without rows": (
    <FirstAnswer hasFailed={false}>
      <InfoScreen title="No Saved Classes" />
    </FirstAnswer>
  ),
  "still under way": (
    <FirstAnswer hasFailed={false} isLoading>
      {null}
    </FirstAnswer>
  ),
};
