import { errorNotifier } from '@tolvik/common/errorNotifier';
import { Component, type ReactNode } from 'react';

type ErrorBoundaryProps = {
  children: ReactNode;
  /** What stands in place of the children; nothing by default. */
  renderError?: (retry: () => void) => ReactNode;
};

/** Reports an error that its children throw while they render. Uncaught, it would unmount the whole app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override state = { hasFailed: false };

  override componentDidCatch(error: Error) {
    errorNotifier.notify(error);
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    const { children, renderError } = this.props;
    return this.state.hasFailed ? renderError?.(this.retry) : children;
  }
}
