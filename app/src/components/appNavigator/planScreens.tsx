import * as layouts from "@quorvale/native-components/src/layouts";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { useDispatch } from "react-redux";
import type { AppDispatch } from "../../store";
import { loadUser } from "../../userLoading";

/**
 * Returns a function that reloads the signed-in user. The plan screens call it after a change of the plan.
 * They get it from here, because the component library can't load the user.
 */
const useLoadUser = () => {
  const dispatch = useDispatch<AppDispatch>();
  return () => dispatch(loadUser());
};

const MySubscriptionsView = (props: ScreenProps<"MySubscriptions">) => (
  <layouts.MySubscriptions {...props} loadUser={useLoadUser()} />
);

const SubscriptionView = (props: ScreenProps<"Subscription">) => (
  <layouts.Subscription {...props} loadUser={useLoadUser()} />
);

export const MySubscriptions = Object.assign(MySubscriptionsView, {
  preload: layouts.MySubscriptions.preload,
});

export const Subscription = Object.assign(SubscriptionView, { preload: layouts.Subscription.preload });
