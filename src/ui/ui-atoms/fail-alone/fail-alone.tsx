import { Component, type ReactNode } from 'react';

type FailAloneProps = {
  /** What the log calls it. */
  name: string;
  children: ReactNode;
};

/** Leaves out what can't be drawn, so that the rest of the page stays. */
export class FailAlone extends Component<FailAloneProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    console.error(`Left out "${this.props.name}" due to:`, error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
