import { Icon } from "../icon";
import { VisuallyHidden } from "../visuallyHidden";

/** Stands before the name of somebody who subscribes to the instructor. */
export const SubscriberCrown = ({ size }: { size: number }) => (
  <>
    <Icon height={size} name="crownColored" width={size} />
    <VisuallyHidden text="Subscriber" />
  </>
);
