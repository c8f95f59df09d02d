import { Component, type ReactNode } from 'react';

type FailAloneProps = {
  /** What is drawn. Another one gets a chance of its own: lists use the place of a row again. */
  of?: unknown;
  /** Takes the place of what can't be drawn. Without it, that is left out. */
  instead?: (tryAgain: () => void) => ReactNode;
  onFail?: () => void;
  children?: ReactNode;
};

/** What can't be drawn takes nothing along that stands around it. React writes the error into the log. */
export class FailAlone extends Component<FailAloneProps, { of: unknown; hasFailed: boolean }> {
  override state = { of: this.props.of, hasFailed: false };

  static getDerivedStateFromProps({ of }: FailAloneProps, state: { of: unknown }) {
    return of === state.of ? null : { of, hasFailed: false };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch() {
    this.props.onFail?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.instead?.(() => this.setState({ hasFailed: false }));
  }
}
