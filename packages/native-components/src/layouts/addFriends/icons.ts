import { icons } from "../../components/icon/icons";
import type { PictureSource } from "../../components/picture";

/** The Facebook icon comes from Material Design Icons (Pictogrammers, Apache License 2.0). */
export const tabIcons = {
  facebook: {
    paths: [
      "M12 2.04C6.5 2.04 2 6.53 2 12.06 2 17.06 5.66 21.21 10.44 21.96V14.96H7.9V12.06H10.44V9.85C10.44 7.34 11.93 5.96 14.22 5.96 15.31 5.96 16.45 6.15 16.45 6.15V8.62H15.19C13.95 8.62 13.56 9.39 13.56 10.18V12.06H16.34L15.89 14.96H13.56V21.96A10 10 0 0 0 22 12.06C22 6.53 17.5 2.04 12 2.04Z",
    ],
  },
  contacts: icons.people,
} as const satisfies Record<string, PictureSource>;
