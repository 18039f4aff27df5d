import { Component, type ReactNode } from 'react';

type ErrorGuardProps = { children: ReactNode; fallback?: ReactNode };

/** Leaves out what fails to draw, or shows something in its place, so that the rest of the screen stays. */
export class ErrorGuard extends Component<ErrorGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
