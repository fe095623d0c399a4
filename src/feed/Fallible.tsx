import { Component, type ReactNode } from 'react';
import { getDataDogClient } from '@/services/monitoring';

/**
 * Leaves out a part that can't be drawn, such as a record with another record in the place of its title. Without this,
 * the whole app would give way to an error page.
 */
export class Fallible extends Component<{ children: ReactNode; instead?: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  componentDidCatch(error: Error) {
    void getDataDogClient().error('A part of a list could not be drawn', { details: error });
  }
  render() {
    return this.state.hasFailed ? this.props.instead : this.props.children;
  }
}
