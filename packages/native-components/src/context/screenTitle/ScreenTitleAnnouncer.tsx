import { announce } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { type Headings, ScreenTitleContext } from "./ScreenTitleContext";

type ScreenTitleAnnouncerProps = {
  children: ReactNode;
  /**
   * Called when the screen gets the focus, and when its title changes while it has the focus. `title` is
   * undefined while it isn't known yet.
   */
  onShow?: (title: string | undefined) => void;
  /** Defaults to the text of the first heading. */
  title?: string;
};

/** Announces the title to screen readers when a step of a modal appears. */
export const StepTitleAnnouncer = ({
  children,
  isShown,
  onShow,
  title: givenTitle,
}: ScreenTitleAnnouncerProps & { isShown: boolean }) => {
  const [headings, setHeadings] = useState<Headings>({});
  const title = givenTitle ?? Object.values(headings)[0];
  useEffect(() => {
    if (isShown && title) announce(title);
  }, [isShown, title]);
  useEffect(() => {
    if (isShown) onShow?.(title);
  }, [isShown, onShow, title]);
  return <ScreenTitleContext value={givenTitle ? null : setHeadings}>{children}</ScreenTitleContext>;
};

/** Announces the title to screen readers when a screen gets the focus. */
export const ScreenTitleAnnouncer = (props: ScreenTitleAnnouncerProps) => (
  <StepTitleAnnouncer {...props} isShown={useIsFocused()} />
);
