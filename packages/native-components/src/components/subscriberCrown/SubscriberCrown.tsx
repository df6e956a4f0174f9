import { Icon } from "../icon";
import { SpokenText } from "../spokenText";

/** Stands before the name of somebody who subscribes to the instructor. */
export const SubscriberCrown = ({ size }: { size: number }) => (
  <>
    <Icon height={size} name="crownColored" width={size} />
    <SpokenText text="Subscriber" />
  </>
);
