import { isTraversingHistory } from "@quorvale/device/src/backButton/interceptBackButton";

const APP_NAME = "Quorvale";

let documentTitle = APP_NAME;

const updateDocument = (): void => {
  if (isTraversingHistory()) setTimeout(updateDocument, 20);
  else document.title = documentTitle;
};

/**
 * Shows the title of the current page in the browser's tab and history.
 *
 * A change of `document.title` also renames the current entry of the browser's history. The navigator first
 * renders a page and then updates the history, so wait until the current entry belongs to the new page.
 */
export const setPageTitle = (title: string | undefined): void => {
  documentTitle = title ? `${title} – ${APP_NAME}` : APP_NAME;
  setTimeout(updateDocument);
};
