/*
 * Lists the scenes of a business as menu rows, each of which navigates to its route when pressed.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { RightArrow } from "#/ui/icons/arrows";
import { MenuRow } from "#/ui/lists/MenuRow";

/**
 * Route, title and subtitle. `as const` keeps the routes as literal types, so `navigate` can check
 * them. The route is the React key too and must stay unique.
 */
const rows = [
  ["Business", "Business Info", "Edit your business' account information"],
  ["Locations", "Locations", "Manage your business' locations"],
  ["Users", "Teammates", "Manage teammates in your business"],
  ["Payments", "Payments", "Manage your payment methods"],
] as const;

/** The way to all that belongs to a business. */
export const BusinessMenu = () => (
  <View style={styles.menu}>
    {rows.map(([route, title, subtitle]) => (
      <MenuRow
        key={route}
        title={title}
        subtitle={subtitle}
        end={<RightArrow />}
        onPress={() => navigate(route)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ menu: { backgroundColor: colors.white } });
