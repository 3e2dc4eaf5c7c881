import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { Log } from '@/app/log/Log';
import { FailedScreen } from './FailedScreen';

interface State {
  hasFailed: boolean;
}

/** A screen that can't be drawn says so, and leaves the rest of the app alone. It is tried again when it comes back. */
export class ScreenErrorBoundary extends Component<PropsWithChildren<{ isInFront: boolean }>, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromError(): State {
    return { hasFailed: true };
  }

  override componentDidCatch(error: Error): void {
    Log.error(error, 'A screen could not be drawn: {ErrorMessage}', error.message);
  }

  override componentDidUpdate({ isInFront: wasInFront }: { isInFront: boolean }): void {
    if (this.state.hasFailed && this.props.isInFront && !wasInFront) this.setState({ hasFailed: false });
  }

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return <FailedScreen onRetry={() => this.setState({ hasFailed: false })} />;
  }
}
