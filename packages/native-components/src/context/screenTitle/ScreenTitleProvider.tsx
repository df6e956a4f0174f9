import { announce } from "@quorvale/device";
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { type Headings, ScreenTitleContext } from "./ScreenTitleContext";

type ScreenTitleProviderProps = {
  children: ReactNode;
  /** Otherwise the first heading of the screen is its title. */
  title?: string;
};

/** Tells whoever can't see it that another screen has come, by its title. */
export const ScreenTitleProvider = ({ children, title: givenTitle }: ScreenTitleProviderProps) => {
  const isFocused = useIsFocused();
  const [headings, setHeadings] = useState<Headings>({});
  const title = givenTitle ?? Object.values(headings)[0];
  useEffect(() => {
    if (isFocused && title) announce(title);
  }, [isFocused, title]);
  return <ScreenTitleContext value={givenTitle ? null : setHeadings}>{children}</ScreenTitleContext>;
};
