import { crashReports } from "@quorvale/device";
import { Component, type ErrorInfo, type PropsWithChildren } from "react";
import { retryRender } from "../../utilities/components";
import { ErrorFallback } from "../errorFallback";

type Props = PropsWithChildren<{
  /**
   * Called after an error, instead of showing the error fallback. Set this for anything smaller than a
   * screen, because the fallback offers to restart the whole screen.
   */
  onError?: (cause: unknown, info: ErrorInfo) => void;
  screenName: string;
}>;

/** Shows the error fallback if a screen fails to render. The user can then restart the screen. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(cause: unknown, info: ErrorInfo) {
    crashReports.report(new Error(`The screen "${this.props.screenName}" failed to render`, { cause }));
    this.props.onError?.(cause, info);
  }

  restart = () => retryRender(() => this.setState({ hasFailed: false }));

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.onError ? null : <ErrorFallback onRestart={this.restart} />;
  }
}
