import i18next from "i18next";
import { Component, type ErrorInfo, type ReactNode } from "react";
import { log } from "../observability/log";
import { captureCrash } from "../observability/pageReports";
import "./errorBoundary.css";

/** Catches what fails while drawing. It uses nothing of the design system, which may be what failed. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { error: Error | null }> {
  override state: { error: Error | null } = { error: null };

  static getDerivedStateFromError(error: unknown) {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  override componentDidCatch(err: Error, { componentStack }: ErrorInfo): void {
    log.error("ErrorBoundary", "the component tree crashed", { err, componentStack: componentStack ?? "" });
    captureCrash(err, componentStack ?? "");
  }

  override render() {
    const { error } = this.state;
    if (!error) return this.props.children;
    return (
      <main className="crash">
        <div role="alert">
          <h1>{i18next.t("errorBoundary.title")}</h1>
          <pre>{error.message}</pre>
        </div>
        <button type="button" onClick={() => this.setState({ error: null })}>
          {i18next.t("errorBoundary.reload")}
        </button>
      </main>
    );
  }
}
