import { Component, type ReactNode } from 'react';
import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';

/** Replaces the app by an error page if a component throws. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, { error: boolean }> {
  state = { error: false };
  static getDerivedStateFromError = () => ({ error: true });
  render() {
    return this.state.error ? <NoContentScreen errored /> : this.props.children;
  }
}
