import { type ComponentType, Suspense } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { loadable } from "./loadable";

export type StyledProps = { style?: StyleProp<ViewStyle> };

/** A view whose code loads when it is first drawn. Until then an empty box of the same size keeps its place. */
export const loadView = <Props extends StyledProps>(load: () => Promise<ComponentType<Props>>) => {
  const LoadedView = loadable(load);
  return (props: Props) => (
    <Suspense fallback={<View style={props.style} />}>
      <LoadedView {...props} />
    </Suspense>
  );
};
