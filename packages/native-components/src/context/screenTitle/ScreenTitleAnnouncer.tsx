import { announce } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { type Headings, ScreenTitleContext } from "./ScreenTitleContext";

type ScreenTitleAnnouncerProps = {
  children: ReactNode;
  /** Defaults to the first heading of the screen. */
  title?: string;
};

/** Announces the title of a modal's step to screen readers when the step appears. */
export const StepTitleAnnouncer = ({
  children,
  isShown,
  title: givenTitle,
}: ScreenTitleAnnouncerProps & { isShown: boolean }) => {
  const [headings, setHeadings] = useState<Headings>({});
  const title = givenTitle ?? Object.values(headings)[0];
  useEffect(() => {
    if (isShown && title) announce(title);
  }, [isShown, title]);
  return <ScreenTitleContext value={givenTitle ? null : setHeadings}>{children}</ScreenTitleContext>;
};

/** Announces the title of a screen to screen readers when the screen gets the focus. */
export const ScreenTitleAnnouncer = (props: ScreenTitleAnnouncerProps) => (
  <StepTitleAnnouncer {...props} isShown={useIsFocused()} />
);
