/*
 * Maps titles to sample rows for a follower and for subscribers. The navigation stub has a
 * `dispatch` that does nothing, and the sample with a null user shows the row without a link or
 * button.
 */
import { Follower } from "./Follower";
import { Subscriber } from "./Subscriber";

const navigation = { dispatch: () => {}, getState: () => undefined };
const anna = { id: 1, firstname: "Anna", lastname: "Berg", photo: null };

export const isFullWidth = true;

export const states = {
  "a follower who also pays": (
    <Follower
      {...anna}
      hasInstructorSubscription
      hasMore
      navigation={navigation}
      subscribedTime={1614938400}
    />
  ),
  "a subscriber": <Subscriber navigation={navigation} subscribedAtTime={1614938400} user={anna} />,
  "a subscriber who is gone": (
    <Subscriber navigation={navigation} subscribedAtTime={1614938400} user={null} />
  ),
};
