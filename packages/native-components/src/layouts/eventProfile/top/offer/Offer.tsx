import { View } from "react-native";
import { Button } from "../../../../components/button";
import { SubscribeButton } from "../../../../components/subscribeButton";
import { Text } from "../../../../components/text";
import type { TopClass } from "../Top.fragments";
import { styles } from "./Offer.styles";
import { getOfferTexts } from "./Offer.utils";

type OfferProps = Pick<TopClass, "instructor2"> & {
  hasInstructorSubscriptions: boolean;
  /** Whether it is still unknown which of the two to offer. */
  isLoading: boolean;
  /** Whether the member hasn't used their free trial yet. There is one per member, not one per plan. */
  isTrialOffered: boolean;
  viewPlans: () => void;
};

/** Offers what is needed to watch a recording: a subscription to its instructor or, where those don't exist, a plan. */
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
