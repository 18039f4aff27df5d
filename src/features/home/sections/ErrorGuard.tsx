import { Component, type ReactNode } from 'react';

/** Leaves out what fails to draw, so that the rest of the screen stays. */
export class ErrorGuard extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
