import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { generateSetParamByValue } from "../../utilities/navigation";

type AnyRoute = RouteProp<Record<string, Readonly<Record<string, unknown>> | undefined>>;

/** Returns a parameter of the current route and its setter. The class forms store their values in route parameters. */
export const useRouteParam = (param: string) => {
  const navigation = useNavigation();
  const { params } = useRoute<AnyRoute>();
  return [params?.[param], generateSetParamByValue({ navigation, param })] as const;
};
