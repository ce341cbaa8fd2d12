import { View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { activityIndicator } from "#/ui/display/indicators";

/** Staff who act as a user don't read what others wrote to them. */
export const ChatDisabled = ({ onBack }: { onBack?: () => void }) => (
  <View style={{ flex: 1, backgroundColor: colors.white }}>
    <PresentedNavigationBar
      title="chat disabled in impersonation"
      showBack={onBack !== undefined}
      onPressLeft={onBack}
    />
    {activityIndicator("large")}
  </View>
);
