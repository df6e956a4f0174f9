import * as layouts from "@quorvale/native-components/src/layouts";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { useDispatch } from "react-redux";
import type { AppDispatch } from "../../store";
import { loadUser } from "../../userLoading";

/** After a change of their plan the member's record is loaded anew, which is up to the app. */
const useLoadUser = () => {
  const dispatch = useDispatch<AppDispatch>();
  return () => dispatch(loadUser());
};

export const MySubscriptions = (props: ScreenProps<"MySubscriptions">) => (
  <layouts.MySubscriptions {...props} loadUser={useLoadUser()} />
);

export const Subscription = (props: ScreenProps<"Subscription">) => (
  <layouts.Subscription {...props} loadUser={useLoadUser()} />
);
