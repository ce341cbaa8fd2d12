import { Component, type PropsWithChildren } from "react";
import { View } from "react-native";
import { reportError } from "#/platform/services/reportError";
import { TryAgain } from "#/ui/display/TryAgain";

/**
 * An app or a tab that can't be drawn would leave an empty screen. Trying again starts it anew; who was
 * signed in stays so.
 */
export class DrawingGuard extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch = reportError;

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={{ flex: 1 }}>
        <TryAgain reload={() => this.setState({ hasFailed: false })} />
      </View>
    );
  }
}
