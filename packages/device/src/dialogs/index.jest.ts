import { Children, isValidElement, type ReactNode } from "react";

type RenderDialog<Result> = (close: (value: Result) => void) => ReactNode;

type OpenDialog = { label: string; content: ReactNode };

/**
 * The simulated phone's open dialogs. They are only stored here, because unit tests have no page to render
 * them in.
 */
export const openDialogs: OpenDialog[] = [];

export const showDialog = <Result>(
  options: { label: string },
  renderContent: RenderDialog<Result>,
): Promise<Result> =>
  new Promise((resolve) => {
    const dialog: OpenDialog = { label: options.label, content: null };
    dialog.content = renderContent((value) => {
      if (!openDialogs.includes(dialog)) return;
      openDialogs.splice(openDialogs.indexOf(dialog), 1);
      resolve(value);
    });
    openDialogs.push(dialog);
  });

type ElementProps = { children?: ReactNode; onClick?: () => void };

const getText = (node: ReactNode): string =>
  Children.toArray(node)
    .map((child) => (isValidElement<ElementProps>(child) ? getText(child.props.children) : String(child)))
    .join("");

const findButton = (node: ReactNode, text: string): (() => void) | undefined => {
  for (const child of Children.toArray(node)) {
    if (!isValidElement<ElementProps>(child)) continue;
    if (child.props.onClick && getText(child.props.children) === text) return child.props.onClick;
    const found = findButton(child.props.children, text);
    if (found) return found;
  }
};

/** Presses a button of the topmost dialog, as a user would. */
export const pressDialogButton = (text: string): void => {
  const press = findButton(openDialogs.at(-1)?.content, text);
  if (!press) throw new Error(`The topmost dialog has no button "${text}"`);
  press();
};
