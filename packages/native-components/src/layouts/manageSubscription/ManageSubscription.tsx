import type { ComponentProps } from "react";
import { View } from "react-native";
import { LoadError } from "../../components/loadError";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { SubscriptionConfirm } from "../../components/subscriptionConfirm";
import { useThemeStyles } from "../../hooks/useTheme";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import type { Subscription } from "./ManageSubscription.operations";
import { stylesheets } from "./ManageSubscription.styles";
import { SubscriptionDetails } from "./SubscriptionDetails";

type ManageSubscriptionProps = {
  confirmProps: Omit<ComponentProps<typeof SubscriptionConfirm>, "name">;
  /** Whether the subscription couldn't be loaded. */
  hasFailed: boolean;
  isChanging: boolean;
  isLoading: boolean;
  navigation: Navigation;
  onChange: () => void;
  /** Undefined while it is loading, and if the member has no subscription with this id. */
  subscription?: Subscription;
};

export const ManageSubscription = ({
  confirmProps,
  hasFailed,
  isChanging,
  isLoading,
  navigation,
  onChange,
  subscription,
}: ManageSubscriptionProps) => {
  const themed = useThemeStyles(stylesheets);
  const { urlSlug, user } = subscription?.instructorProduct?.instructor ?? {};
  return (
    <ScreenFrame backupRouteName="ManageSubscriptions" title="Manage Subscription">
      <View style={themed("content")}>
        {hasFailed && <LoadError />}
        {!hasFailed && !isLoading && !subscription && <NotFound />}
        {subscription && (
          <SubscriptionDetails
            isChanging={isChanging}
            onChange={onChange}
            showInstructor={generateGoToRoute({
              navigation,
              params: { urlSlug },
              routeName: "InstructorProfile",
            })}
            subscription={subscription}
          />
        )}
      </View>
      <SubscriptionConfirm {...confirmProps} name={user?.firstname?.trim() || "Instructor"} />
    </ScreenFrame>
  );
};
