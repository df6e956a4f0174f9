import type { ComponentType, PropsWithChildren } from "react";

/**
 * Returns a component that renders `Component` inside `Wrapper`. Don't call this function while rendering,
 * because each call creates a new component.
 */
export const wrapComponent =
  <Props extends object>({
    Component,
    Wrapper,
  }: {
    Component: ComponentType<Props>;
    Wrapper: ComponentType<PropsWithChildren>;
  }) =>
  (props: Props) => (
    <Wrapper>
      <Component {...props} />
    </Wrapper>
  );
