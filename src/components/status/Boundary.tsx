import { Component, type ReactNode } from 'react';

import { MessagePage } from './MessagePage';

interface BoundaryProps {
  children: ReactNode;
  /** Called after an error. Remove the cause here, such as wrong stored data, before the next try. */
  onFault?: () => void;
  onBack?: () => void;
}

/** An error boundary: shows a message if its content can't be rendered, and the rest of the app goes on. */
export class Boundary extends Component<BoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch() {
    this.props.onFault?.();
  }

  override render() {
    const { children, onBack } = this.props;
    if (!this.state.failed) return children;
    const retry = () => this.setState({ failed: false });
    return <MessagePage text="This page could not be shown." onRetry={retry} onBack={onBack} />;
  }
}
