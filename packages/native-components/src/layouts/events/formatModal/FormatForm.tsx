import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "../../../components/button";
import { ApplyButton } from "../../../components/filterSheet";
import type { RouteParams } from "../../../routes";
import { generateSetParams } from "../../../utilities/navigation";
import { getFormatTitle } from "../Events.utils";

const FORMATS = ["virtual", "inPerson", "venue", undefined] as const;

const styles = StyleSheet.create({ choices: { alignItems: "center", gap: 12 } });

export const FormatForm = ({ onHide }: { onHide: () => void }) => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParams, "Events">>();
  const [format, setFormat] = useState(params?.format ?? undefined);
  const onApply = () => {
    generateSetParams({ navigation, params: { format, isFormatOn: true } })();
    onHide();
  };
  return (
    <>
      <View style={styles.choices}>
        {FORMATS.map((choice) => (
          <Button
            aria-selected={choice === format}
            color={choice === format ? "blue" : "transparent"}
            key={choice ?? "all"}
            onPress={() => setFormat(choice)}
            size="medium"
          >
            {getFormatTitle(choice)}
          </Button>
        ))}
      </View>
      <ApplyButton marginTop={44} onPress={onApply} />
    </>
  );
};
