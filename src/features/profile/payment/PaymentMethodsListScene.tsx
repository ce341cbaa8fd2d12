/*
 * Lists the payout kinds as pressable rows, each of which opens the form for its type. The rows
 * come straight from payoutKinds, in its order, so there is nothing to load and no empty state.
 */
import { useEffect } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { payoutKinds } from "#/shared/payment/payoutKinds";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { RightArrow } from "#/ui/icons/arrows";
import { Header2 } from "#/ui/typography/Typography";

/** The ways to be paid, of which one can be added. */
export function PaymentMethodsListScene() {
  // Going back from here leaves one screen, whereas a method added in the next scene goes back by
  // two and so passes over this list.
  const { goBack } = useScreen("PaymentMethodsList");
  useEffect(() => KelvoAnalytics.screen("paymentMethodsListScene"), []);
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.add_payment_method} showBack onPressLeft={goBack} />
      <ScrollView>
        {payoutKinds.map(({ type, name, icon }) => (
          <Pressable
            key={type}
            accessibilityRole="button"
            accessibilityLabel={name.replace("\n", " ")}
            onPress={() => {
              // Only the type is passed. Without fromActivate the next scene confirms the new
              // method with a dialog and skips this list on its way back.
              navigate("AddPaymentMethod", { type });
              KelvoAnalytics.track("addPaymentMethod", { scene: "paymentMethodsListScene" });
            }}
            style={({ pressed }) => [styles.row, pressed && { opacity: 0.4 }]}
          >
            <View style={styles.icon}>{icon}</View>
            <View style={{ flex: 1 }}>
              <Header2>{name}</Header2>
            </View>
            <RightArrow />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Rows have a minimum height, not a fixed one, so a name with a line break can make its row
 * taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    minHeight: 90,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  icon: { width: 30, alignItems: "center", opacity: 0.6 },
});
