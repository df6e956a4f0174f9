import { useNavigation, useRoute } from "@react-navigation/native";
import { generateSetParamByValue } from "../../utilities/navigation";

/** A parameter of the screen around, which holds the values of its form. */
export const useRouteParam = (param: string) => {
  const navigation = useNavigation();
  const params: Readonly<Record<string, unknown>> = useRoute().params ?? {};
  return [params[param], generateSetParamByValue({ navigation, param })] as const;
};
