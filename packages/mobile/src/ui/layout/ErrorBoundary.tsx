import { errorNotifier } from '@tolvik/common/errorNotifier';
import { Component, type ReactNode } from 'react';

type ErrorBoundaryProps = {
  children: ReactNode;
  /** Rendered instead of the children after an error. By default, nothing is shown. */
  renderError?: (retry: () => void) => ReactNode;
};

/** Catches and reports errors thrown while the children render. An uncaught error would unmount the whole app. */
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
