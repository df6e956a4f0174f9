import { View } from "react-native";
import { Button } from "../../../../components/button";
import { SubscribeButton } from "../../../../components/subscribeButton";
import { Text } from "../../../../components/text";
import type { TopClass } from "../Top.fragments";
import { styles } from "./Offer.styles";
import { getOfferTexts } from "./Offer.utils";

type OfferProps = Pick<TopClass, "instructor2"> & {
  hasInstructorSubscriptions: boolean;
  /** Whether the app is still finding out if the user needs a subscription or a plan. */
  isLoading: boolean;
  /** Whether the member can still get a free trial. Each member gets only one, whichever plan they choose. */
  isTrialOffered: boolean;
  viewPlans: () => void;
};

/**
 * Offers a subscription to the instructor, which the user needs to watch the recording. If such subscriptions
 * aren't available, offers a plan instead.
 */
export const Offer = ({
  hasInstructorSubscriptions,
  instructor2,
  isLoading,
  isTrialOffered,
  viewPlans,
}: OfferProps) => {
  if (isLoading) return <View style={styles.overlay} />;
  const { description, title } = getOfferTexts({ hasInstructorSubscriptions, instructor2, isTrialOffered });
  return (
    <View style={styles.overlay}>
      <Text size="subtitle1" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
      {hasInstructorSubscriptions ? (
        <SubscribeButton includePrice={false} instructorId={instructor2?.id} />
      ) : (
        <Button color="blue" onPress={viewPlans} size="large">
          View Plans
        </Button>
      )}
    </View>
  );
};
