import { crashReports } from "@quorvale/device";
import { Component, type PropsWithChildren } from "react";
import { ErrorFallback } from "../errorFallback";

type Props = PropsWithChildren<{ screenName: string }>;

/** Draws the error fallback in place of a screen that fails, until the person restarts it. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(cause: unknown) {
    crashReports.report(new Error(`The screen "${this.props.screenName}" failed`, { cause }));
  }

  restart = () => this.setState({ hasFailed: false });

  override render() {
    return this.state.hasFailed ? <ErrorFallback onRestart={this.restart} /> : this.props.children;
  }
}
