import { announce } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { type Headings, ScreenTitleContext } from "./ScreenTitleContext";

type ScreenTitleAnnouncerProps = {
  children: ReactNode;
  /** Defaults to the text of the first heading. */
  title?: string;
};

/** Announces the title to screen readers when a step of a modal appears. */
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

/** Announces the title to screen readers when a screen gets the focus. */
export const ScreenTitleAnnouncer = (props: ScreenTitleAnnouncerProps) => (
  <StepTitleAnnouncer {...props} isShown={useIsFocused()} />
);
