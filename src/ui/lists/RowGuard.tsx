import { Component, type PropsWithChildren } from "react";
import { reportError } from "#/platform/services/reportError";

type Props = PropsWithChildren<{ record: unknown }>;
type State = { record?: unknown; hasFailed: boolean };

/**
 * Leaves out a row that can't be drawn, and the list goes on. It is for what others have written, which can
 * hold anything. Lists use their rows again, so it begins anew with each record.
 */
export class RowGuard extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromProps = ({ record }: Props, state: State) =>
    record === state.record ? null : { record, hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch = reportError;

  override render = () => (this.state.hasFailed ? null : this.props.children);
}
