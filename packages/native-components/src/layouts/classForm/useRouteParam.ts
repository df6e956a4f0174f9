import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { generateSetParamByValue } from "../../utilities/navigation";

type AnyRoute = RouteProp<Record<string, Readonly<Record<string, unknown>> | undefined>>;

/** A parameter of the screen around, which holds the values of its form. */
export const useRouteParam = (param: string) => {
  const navigation = useNavigation();
  const { params } = useRoute<AnyRoute>();
  return [params?.[param], generateSetParamByValue({ navigation, param })] as const;
};
