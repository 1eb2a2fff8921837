import { Component, type ReactNode } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Rendered instead of the children after an error. */
  renderFailure: (retry: () => void) => ReactNode;
}

/** Limits a rendering error to its children. Without a boundary, React unmounts the whole app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch = (error: Error) => notifyAboutError(error);
  retry = () => this.setState({ hasFailed: false });
  override render = () => (this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children);
}
