export const Announcement = (_: { text: string }) => null;
