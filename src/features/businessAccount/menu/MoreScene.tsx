/*
 * Renders a scrolling menu whose rows move to another scene, open a web page, start a text message
 * to support or sign out. The upper rows navigate directly and carry an arrow. The rows for web
 * pages share one helper that navigates and then records the tap, and the contact row uses an
 * async helper that records the tap and, later, how the message ended. Nothing is kept in state
 * here: addresses and the support number come from the build settings.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { settings } from "#/platform/build/configuration";
import { textKelvo } from "#/shared/session/textKelvo";
import { useSignOut } from "#/shared/session/useSignOut";
import { VersionLabel } from "#/shared/session/VersionLabel";
import { strings } from "#/strings/tableA";
import { RightArrow } from "#/ui/icons/arrows";
import { MenuRow } from "#/ui/lists/MenuRow";

/**
 * The same url goes to the scene and into the event, so the record tells which page was opened:
 * About sends WEBSITE_URL followed by /about/.
 */
function openPage(event: string, title: string, url: string) {
  navigate("WebView", { url, title });
  KelvoAnalytics.track(event, { action: "onPress", scene: "moreScene", url });
}

async function contactUs() {
  // Recorded before the attempt, so a tap counts whatever becomes of the message.
  KelvoAnalytics.track("contactUs", { action: "tap" });
  const result = await textKelvo({ number: settings.CUSTOMER_SUPPORT_PHONE_NUMBER });
  // A device that can't send texts leaves just the tap on record. Any other outcome is reported
  // under this event, so its result field has to be read too.
  if (result !== "notSupported") KelvoAnalytics.track("sentSms", { result });
}

/** What a business needs seldom. */
export function MoreScene() {
  const signOut = useSignOut("moreScene");
  const arrow = <RightArrow tintColor={colors.basil} />;
  const { WEBSITE_URL, CUSTOMER_HELP_URL } = settings;
  return (
    <ScrollView>
      <MenuRow
        title="Free Shifts"
        subtitle="Invite your network, get paid"
        end={arrow}
        onPress={() => navigate("Referrals")}
      />
      <MenuRow
        title="Promotions"
        subtitle="Redeem your codes for use later"
        end={arrow}
        onPress={() => navigate("Promotions")}
      />
      <MenuRow
        title="Account Settings"
        subtitle="Login information and assigned locations"
        end={arrow}
        onPress={() => navigate("Account")}
      />
      <View style={styles.links}>
        <MenuRow
          title="About"
          onPress={() => openPage("openAbout", "ABOUT", `${WEBSITE_URL}/about/`)}
        />
        <MenuRow
          title="Help Center"
          onPress={() => openPage("openFAQ", "Help Center", CUSTOMER_HELP_URL)}
        />
        <MenuRow
          title="Terms of Service"
          onPress={() => openPage("openToS", "TERMS OF SERVICE", `${WEBSITE_URL}/pro-agreement/`)}
        />
        <MenuRow title="Contact Us" onPress={contactUs} />
        <MenuRow title={strings.sign_out_title} onPress={signOut} />
      </View>
      <View style={styles.end}>
        <VersionLabel align="flex-end" />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  links: { paddingVertical: 10 },
  end: { marginHorizontal: 20, borderTopWidth: 1, borderTopColor: colors.separator },
});
