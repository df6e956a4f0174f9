/*
 * Tells the member that they have no visits left at this venue and offers the list of venues. The
 * button changes just the step, so the old venue stays selected until the member picks another
 * one.
 */
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";
import { ABOVE_CENTER_STYLE } from "./Checkin.styles";
import type { StepProps } from "./Checkin.types";
import { StepFrame } from "./StepFrame";

export const NoVisits = ({ onClose, setScreen }: StepProps) => (
  <StepFrame onClose={onClose}>
    <InfoScreen
      button={
        <Button color="blue" onPress={() => setScreen("SELECT_VENUE")} size="large">
          Change Venue
        </Button>
      }
      description="It looks like you're out of Check Ins here. Try a different venue"
      style={ABOVE_CENTER_STYLE}
      title="Uh oh..."
    />
  </StepFrame>
);
