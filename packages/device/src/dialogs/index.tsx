import { type ReactNode, useLayoutEffect, useRef } from "react";
import { createRoot } from "react-dom/client";
import { useModalBackButton } from "../backButton";
import { useRestoreFocus } from "../modals/focus";
import { markSheetOpen } from "../simulator/iphoneScreen";

type RenderDialog<Result> = (close: (value: Result) => void) => ReactNode;

type DialogProps = { children: ReactNode; label: string; onCancel: () => void; placement: Placement };

type Placement = "center" | "bottom" | "full";

const styles = {
  center: { margin: "auto", width: "min(300px, 84vw)", borderRadius: 14 },
  bottom: { margin: "auto auto 0", width: "100%", maxWidth: "100%", borderRadius: "14px 14px 0 0" },
  full: { margin: 0, width: "100vw", height: "100dvh", maxWidth: "100vw", maxHeight: "100dvh" },
} satisfies Record<Placement, React.CSSProperties>;

/** Renders the browser's own modal dialog, which lies above everything else and keeps the focus inside. */
const Dialog = ({ children, label, onCancel, placement }: DialogProps) => {
  const ref = useRef<HTMLDialogElement>(null);
  useModalBackButton(true, onCancel);
  useRestoreFocus();
  useLayoutEffect(() => {
    const dialog = ref.current;
    dialog?.showModal();
    // Close the dialog before it is removed. Only `close` restores focus to the element that had it before.
    return () => dialog?.close();
  }, []);
  return (
    <dialog
      ref={ref}
      aria-label={label}
      // Let only the app close the dialog. Otherwise, Chrome on Android closes it at the second press of the
      // back button, without an event.
      closedby="none"
      // In browsers that don't support `closedby`, the first press of the back button fires this event.
      onCancel={(event) => {
        event.preventDefault();
        onCancel();
      }}
      style={{
        border: 0,
        boxSizing: "border-box",
        colorScheme: "light dark",
        fontFamily: "system-ui, sans-serif",
        padding: 0,
        ...styles[placement],
      }}
    >
      {children}
    </dialog>
  );
};

/**
 * Shows a dialog above the app, and resolves with the user's choice. The back button closes the dialog with
 * `cancelResult`. If there is no `cancelResult`, the back button does nothing.
 */
export const showDialog = <Result,>(
  options: { label: string; placement?: Placement; cancelResult?: Result },
  renderContent: RenderDialog<Result>,
): Promise<Result> =>
  new Promise((resolve) => {
    // On an iPhone, no modal can open while there is a sheet at the bottom of the screen. Other dialogs don't
    // affect modals.
    const closeSheet = options.placement === "bottom" ? markSheetOpen() : undefined;
    const container = document.body.appendChild(document.createElement("div"));
    const root = createRoot(container);
    const close = (value: Result) => {
      if (!container.isConnected) return;
      root.unmount();
      container.remove();
      closeSheet?.();
      resolve(value);
    };
    const onCancel = () => {
      if (options.cancelResult !== undefined) close(options.cancelResult);
    };
    root.render(
      <Dialog label={options.label} onCancel={onCancel} placement={options.placement ?? "center"}>
        {renderContent(close)}
      </Dialog>,
    );
  });
