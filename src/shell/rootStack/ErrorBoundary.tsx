import { Component, type ReactNode } from 'react';
import { NoContentScreen } from '@/screens/app/noContent/NoContentScreen';

/** Shows a page in place of an app one of whose screens broke while drawing. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, { error: boolean }> {
  state = { error: false };
  static getDerivedStateFromError = () => ({ error: true });
  render() {
    return this.state.error ? <NoContentScreen errored /> : this.props.children;
  }
}
