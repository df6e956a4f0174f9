import type { ComponentType, PropsWithChildren } from "react";

/** Draws a component inside another one. Each call makes a component of its own, so it belongs outside of views. */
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
