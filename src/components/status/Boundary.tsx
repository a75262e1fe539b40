import { Component, type ReactNode } from 'react';

import { MessagePage } from './MessagePage';

interface BoundaryProps {
  children: ReactNode;
  /** Called when the content can't be drawn, before it is tried again. */
  onFault?: () => void;
  onBack?: () => void;
}

/** Says so when its content can't be drawn, so that the fault doesn't take the rest of the app with it. */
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
