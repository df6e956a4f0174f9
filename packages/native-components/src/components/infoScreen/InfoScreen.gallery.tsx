/*
 * Sample states of the message screen, one with only an icon and texts, the other with a button
 * and a title long enough to test how it wraps beside its icon.
 */
import { assets } from "../../assets";
import { Button } from "../button";
import { InfoScreen } from ".";

export const states = {
  "icon and description": (
    <InfoScreen
      description="This profile is private. Only friends can see profile details."
      title="Private"
      titleIcon={assets.lock}
    />
  ),
  "long title and a button": (
    <InfoScreen
      button={
        <Button color="blue" size="large">
          Create an Event
        </Button>
      }
      description="Create your first event to start building biceps and toning glutes"
      title="It's empty in here, and will be for a while"
      titleIcon={assets.playlist}
    />
  ),
};
