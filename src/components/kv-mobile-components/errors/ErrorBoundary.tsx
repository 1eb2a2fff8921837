import { Component, type ReactNode } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Draws what stands in the place of the children when they can't be drawn. */
  renderFailure: (retry: () => void) => ReactNode;
}

/** Keeps a fault in drawing to itself: without it React takes the whole app away. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch = (error: Error) => notifyAboutError(error);
  retry = () => this.setState({ hasFailed: false });
  override render = () => (this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children);
}
