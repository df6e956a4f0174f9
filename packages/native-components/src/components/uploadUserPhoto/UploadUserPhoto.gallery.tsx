import { View } from "react-native";
import { UploadUserPhoto } from "./UploadUserPhoto";

const anna = {
  closeCapture: () => {},
  firstname: "Anna",
  isCaptureOn: false,
  isUploading: false,
  lastname: "Lee",
  onPress: () => {},
  uploadPhoto: () => {},
};

export const states = {
  sizes: (
    <View style={{ alignItems: "center", flexDirection: "row", gap: 16 }}>
      <UploadUserPhoto {...anna} />
      <UploadUserPhoto {...anna} size="large" />
      <UploadUserPhoto {...anna} showIcon={false} size="large" />
    </View>
  ),
};
