import type { ComponentType, PropsWithChildren } from "react";

/**
 * Returns a component that renders `Component` inside `Wrapper`. Each call
 * creates a new component, so don't call it while rendering.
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
