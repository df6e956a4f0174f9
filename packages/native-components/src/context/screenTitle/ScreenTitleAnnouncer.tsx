import { announce } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { type Headings, ScreenTitleContext } from "./ScreenTitleContext";

type ScreenTitleAnnouncerProps = {
  children: ReactNode;
  /** Otherwise the first heading of the screen is its title. */
  title?: string;
};

/** Tells whoever can't see it that another step of a window has come, by its title. */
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

/** The same for a screen. */
export const ScreenTitleAnnouncer = (props: ScreenTitleAnnouncerProps) => (
  <StepTitleAnnouncer {...props} isShown={useIsFocused()} />
);
