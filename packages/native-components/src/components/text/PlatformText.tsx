/** Long lists are full of texts, which a browser draws faster by itself (`PlatformText.web.tsx`). */
export { Text as PlatformText } from "react-native";
