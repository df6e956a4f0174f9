import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { generateSetParamByValue } from "../../utilities/navigation";

type AnyRoute = RouteProp<Record<string, Readonly<Record<string, unknown>> | undefined>>;

/**
 * Returns the value of a route parameter and a function that changes it. The class forms store their values
 * in route parameters.
 */
export const useRouteParam = (param: string) => {
  const navigation = useNavigation();
  const { params } = useRoute<AnyRoute>();
  return [params?.[param], generateSetParamByValue({ navigation, param })] as const;
};
