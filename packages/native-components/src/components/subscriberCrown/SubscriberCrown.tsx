import { Icon } from "../icon";
import { VisuallyHidden } from "../visuallyHidden";

/** A crown that is shown before the name of a member who subscribes to the instructor. */
export const SubscriberCrown = ({ size }: { size: number }) => (
  <>
    <Icon height={size} name="crownColored" width={size} />
    <VisuallyHidden text="Subscriber" />
  </>
);
