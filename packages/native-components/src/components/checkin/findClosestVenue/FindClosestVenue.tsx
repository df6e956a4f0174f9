import { StyleSheet, View } from "react-native";
import { Button } from "../../button";
import { InfoScreen } from "../../infoScreen";
import { LoadError } from "../../loadError";
import { ABOVE_CENTER_STYLE } from "../Checkin.styles";
import type { StepProps } from "../Checkin.types";
import { StepFrame } from "../StepFrame";

type FindClosestVenueProps = StepProps & { hasFailed: boolean; isLoading: boolean };

const styles = StyleSheet.create({
  loadError: { alignItems: "center", flex: 1, justifyContent: "center" },
  errorText: { marginBottom: 24 },
});

export const FindClosestVenue = ({ hasFailed, isLoading, onClose, setScreen }: FindClosestVenueProps) => {
  const button = (
    <Button color="blue" onPress={() => setScreen("SELECT_VENUE")} size="large">
      Manual Check In
    </Button>
  );
  return (
    <StepFrame onClose={onClose}>
      {hasFailed && !isLoading ? (
        <View style={[styles.loadError, ABOVE_CENTER_STYLE]}>
          <View style={styles.errorText}>
            <LoadError />
          </View>
          {button}
        </View>
      ) : (
        <InfoScreen
          button={button}
          description={
            isLoading
              ? "Hang tight while we try to locate what venue you are closest to."
              : "Head to a nearby Quorvale venue to check in, or you can check in manually."
          }
          style={ABOVE_CENTER_STYLE}
          title={isLoading ? "Loading venue..." : "Hmm... No venues here"}
        />
      )}
    </StepFrame>
  );
};
