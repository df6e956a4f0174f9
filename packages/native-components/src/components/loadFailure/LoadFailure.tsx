import type { StyleProp, ViewStyle } from "react-native";
import { Button } from "../button";
import { InfoScreen } from "../infoScreen";

type LoadFailureProps = { onRetry?: () => void; style?: StyleProp<ViewStyle> };

/** Stands where nothing could be loaded: a failure must not read as if there were nothing. */
export const LoadFailure = ({ onRetry, style }: LoadFailureProps) => (
  <InfoScreen
    button={
      <Button onPress={onRetry} size="medium">
        Try Again
      </Button>
    }
    description="Please check your connection and try again."
    style={style}
    title="Something went wrong"
  />
);
