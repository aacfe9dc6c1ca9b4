import { Component, type ReactNode } from 'react';

interface BoundaryProps {
  /** What is drawn from. Another one is tried anew. */
  subject?: unknown;
  /** Stands in for what can't be drawn; without it nothing does. */
  failed?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

interface BoundaryState {
  hasFailed: boolean;
  subject?: unknown;
}

/** Leaves out what can't be drawn, such as a card with an odd record, and keeps all around it. */
export class Boundary extends Component<BoundaryProps, BoundaryState> {
  state: BoundaryState = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ subject }: BoundaryProps, state: BoundaryState) =>
    subject === state.subject ? null : { subject, hasFailed: false };

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { failed, children } = this.props;
    return this.state.hasFailed ? failed?.(this.retry) : children;
  }
}
