/*
 * Shows a worker's menu of seldom used scenes, web pages and signing out, as one table of rows
 * that is filtered and then drawn. Flags from the worker's state decide which rows appear, and
 * since the table is built on each render, a changed flag shows at once. Rows either navigate
 * within the app or open a web page through `openPage`.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { settings } from "#/platform/build/configuration";
import { useSignOut } from "#/shared/session/useSignOut";
import { VersionLabel } from "#/shared/session/VersionLabel";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { SmallRightArrow } from "#/ui/icons/arrows";
import { MenuRow } from "#/ui/lists/MenuRow";
import { MenuPicture, type MenuPictureName } from "./MenuPicture";

/**
 * `more` is spread last, so it can add to the common fields or replace them.
 */
const report = (event: string, more: object = {}) =>
  KelvoAnalytics.track(event, { action: "onPress", scene: "moreScene", ...more });

/**
 * The address goes into the report because two rows share the event "openToS", the deactivation
 * policy and the terms of service.
 */
function openPage(event: string, title: string, url: string) {
  navigate("WebView", { url, title });
  report(event, { url });
}

/** What a worker needs seldom, and the way out. */
export function MoreScene() {
  const { goBack } = useScreen("More");
  const signOut = useSignOut("moreScene");
  const isApproved = useWorkerState(({ me }) => Boolean(me.approved));
  // Wider than `isApproved`: a worker who isn't approved but has `w9Verified` set gets the payment
  // row, yet not the workplaces.
  const isPaid = useWorkerState(({ me }) => Boolean(me.approved || me.w9Verified));
  // The home has an invitation of its own then.
  const hidesInvites = useWorkerState(({ me }) =>
    Boolean(me.experiments.HomeTabNavBar?.homeTabNavBarEnabled),
  );
  useOnFocus(() => KelvoAnalytics.screen("moreScene"));

  const { WEBSITE_URL, WORKER_HELP_URL, OAI_URL } = settings;
  // The fourth place is optional, and a row that leaves it out is shown. The title serves as the
  // React key as well, so two visible rows must not share one.
  const rows: [picture: MenuPictureName, title: string, open: () => void, isShown?: boolean][] = [
    [
      "person",
      strings.edit_account_info,
      () => {
        navigate("EditAccountInfo");
        report("openEditProfile");
      },
    ],
    ["heart", strings.where_i_have_worked_title, () => navigate("Workplaces"), isApproved],
    ["gift", strings.invites_title, () => navigate("Referrals"), !hidesInvites],
    ["card", strings.payment_methods_title, () => navigate("Payment"), isPaid],
    [
      "lock",
      strings.change_password_title,
      () => {
        navigate("ChangePassword");
        report("changePassword");
      },
    ],
    ["question", strings.faq_title, () => openPage("openFAQ", strings.faq_title, WORKER_HELP_URL)],
    [
      "barred",
      strings.deactivation_policy_title,
      () =>
        openPage("openToS", strings.deactivation_policy_title, strings.deactivation_policy_link),
      isApproved,
    ],
    [
      "shield",
      strings.oai_title,
      () => openPage("openOAI", strings.oai_title, OAI_URL),
      isApproved,
    ],
    [
      "film",
      strings.orientation_video,
      () => {
        navigate("Video");
        report("openOrientationVideo");
      },
      isApproved,
    ],
    [
      "paper",
      strings.terms_of_service_title,
      () => openPage("openToS", strings.terms_of_service_title, `${WEBSITE_URL}/pro-agreement/`),
    ],
    [
      "information",
      strings.about_title,
      () => openPage("openAbout", strings.about_title, `${WEBSITE_URL}/about/`),
    ],
    ["door", strings.sign_out_title, signOut],
  ];

  // The default of true applies just to a missing fourth value. With `hidesInvites` true the gift
  // row carries false and drops out, while the lock row carries nothing and stays. The order of
  // the table is the order on the screen.
  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title={strings.more} showBack onPressLeft={goBack} />
      <ScrollView>
        {rows
          .filter(([, , , isShown = true]) => isShown)
          .map(([picture, title, open]) => (
            <View key={title} style={styles.row}>
              <MenuRow
                title={title}
                icon={<MenuPicture name={picture} />}
                end={<SmallRightArrow />}
                onPress={open}
              />
            </View>
          ))}
        <VersionLabel />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { borderBottomWidth: 1, borderBottomColor: colors.separator },
});
