import { View } from "react-native";
import { LoadingBox } from "../loadingBox";
import { styles } from "./PeopleListLoader.styles";

/** A placeholder for one row of a list of people. */
export const PeopleListLoader = () => (
  <>
    <View style={styles.loadingRow}>
      <View style={styles.loadingLeftColumn}>
        <LoadingBox style={styles.loadingPhoto} />
        <View style={styles.loadingUser}>
          <LoadingBox style={styles.loadingName} />
          <LoadingBox style={styles.loadingCity} />
        </View>
      </View>
      <LoadingBox style={styles.loadingButton} />
    </View>
    <View style={styles.loadingBorderWrapper}>
      <LoadingBox style={styles.loadingBorder} />
    </View>
  </>
);
