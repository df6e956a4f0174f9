import { View } from "react-native";
import { LoadingBox } from "../../../components/loadingBox";
import { styles } from "./SearchResults.styles";

const ROWS = ["first", "second", "third", "fourth", "fifth"];

export const LoadingRows = () =>
  ROWS.map((row) => (
    <View key={row} style={styles.loadingRow}>
      <LoadingBox style={styles.loadingPhoto} />
      <View style={styles.loadingTexts}>
        <LoadingBox style={styles.loadingName} />
        <LoadingBox style={styles.loadingTown} />
      </View>
    </View>
  ));
