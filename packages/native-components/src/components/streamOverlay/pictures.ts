import { icons } from "../icon/icons";

/** The player's own icons. Each one fills its whole box of 24 by 24, without a margin. */
export const pictures = {
  enterFullscreen: {
    paths: ["M1 1H9V3.5H3.5V9H1ZM15 1H23V9H20.5V3.5H15ZM20.5 15H23V23H15V20.5H20.5ZM1 15H3.5V20.5H9V23H1Z"],
  },
  exitFullscreen: {
    paths: ["M6.5 1H9V9H1V6.5H6.5ZM15 1H17.5V6.5H23V9H15ZM15 15H23V17.5H17.5V23H15ZM1 15H9V23H6.5V17.5H1Z"],
  },
  hideComments: {
    paths: [
      "M2.39 1.73L1.11 3L2 3.89V22L6 18H16.11L20.84 22.73L22.11 21.46L2.39 1.73M5.17 16L4 17.17V5.89L14.11 16H5.17M6.2 3L5.2 2H20C21.1 2 22 2.9 22 4V16C22 16.84 21.5 17.54 20.75 17.85L18.9 16H20V4H7.2L6.2 3Z",
    ],
  },
  pause: { paths: ["M4 0H9V24H4ZM15 0H20V24H15Z"] },
  play: { paths: ["M2.4 0L21.6 12L2.4 24Z"] },
  prevVideo: { paths: ["M0 6H2.4V18H0ZM13.2 6V18L2.4 12ZM24 6V18L13.2 12Z"] },
  rewind: {
    paths: ["M12 4V0L6 5L12 10V6.5A7.5 7.5 0 1 1 4.5 14H2A10 10 0 1 0 12 4Z"],
  },
  showComments: icons.messageOutlined,
} as const;
