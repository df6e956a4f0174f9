import { crashReports } from "@quorvale/device";
import { Component, type ErrorInfo, type PropsWithChildren } from "react";
import { retryRender } from "../../utilities/components";
import { ErrorFallback } from "../errorFallback";

type Props = PropsWithChildren<{
  /**
   * Called instead of showing the error fallback. Use this for components that aren't a whole screen, because the fallback offers
   * to restart the screen.
   */
  onError?: (cause: unknown, info: ErrorInfo) => void;
  screenName: string;
}>;

/** Shows the error fallback in place of a screen that fails to render, until the user restarts it. */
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
