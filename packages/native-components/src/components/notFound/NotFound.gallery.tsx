import { NotFound } from "./NotFound";

export const isFullWidth = true;

export const states = { plain: <NotFound topPadding={0} /> };
