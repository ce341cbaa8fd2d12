/*
 * Shows the on-site contact of a gig with a button to call and one to text, either as a centered
 * card or as a sheet. Both shapes share ContactButtons, which logs the tap, opens a link for the
 * phone number and turns a failure into a dialog. There is no visible flag: the parent takes the
 * component away when onClose is called. Calling or texting doesn't call onClose, so the contact
 * stays on screen afterwards.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { getContactName } from "#/domain/shifts/contact";
import { openUrl } from "#/platform/links/links";
import { strings } from "#/strings/tableB";
import { ButtonStyles } from "#/ui/buttons/ButtonStyles";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { Sheet } from "#/ui/modals/Sheet";
import { Header3 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

type Props = {
  gig: Shift;
  /** A card in the middle, in place of the sheet from below. */
  isModal?: boolean;
  onClose: () => void;
};

/** Calls or texts the person who runs a gig on site. Draw it while it is open. */
export function OnsiteContactModal({ gig, isModal = false, onClose }: Props) {
  const name = getContactName(gig);
  const { onsiteContactTitle: title, onsiteContactPhotoUrl: photoUrl, locationName } = gig;
  // The ground comes before the card, so it lies behind it. The centering view covers the whole
  // window and therefore needs box-none: a touch beside the card passes through it to the ground
  // and closes the modal, while the card and its buttons still get theirs.
  if (isModal) {
    return (
      <Window visible onRequestClose={onClose}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.close}
          onPress={onClose}
          style={styles.ground}
        />
        <View pointerEvents="box-none" style={styles.center}>
          <View role="dialog" aria-label={strings.contact} style={styles.card}>
            <Text role="heading" style={styles.line}>
              {`${strings.contact} `}
              <Text style={styles.bold}>{name}</Text>
              {title ? ` (${title})` : ""}
            </Text>
            <ContactButtons gig={gig} />
          </View>
        </View>
      </Window>
    );
  }
  // The sheet adds the photo and the name of the location, which the card leaves out.
  return (
    <Sheet name={strings.talk_with_onsite_contact} onRequestClose={onClose}>
      <Header3 role="heading">{strings.talk_with_onsite_contact}</Header3>
      <ContactInfo {...{ name, title, locationName, photoUrl }} />
      <ContactButtons gig={gig} />
    </Sheet>
  );
}

type Info = {
  name: string;
  title?: string | null;
  locationName?: string | null;
  photoUrl?: string | null;
};

/**
 * Only the photo is conditional: without a URL the image is gone and the facts move to the left
 * edge.
 */
const ContactInfo = ({ name, title, locationName, photoUrl }: Info) => (
  <View style={styles.info}>
    {photoUrl ? <AsyncImage source={{ uri: photoUrl }} size={55} /> : null}
    <View style={styles.facts}>
      <Text style={[styles.bold, { fontSize: 18 }]}>{name}</Text>
      <Text style={styles.fact}>{title}</Text>
      <Text style={[styles.fact, { marginTop: 2, color: colors.steel }]}>{locationName}</Text>
    </View>
  </View>
);

function ContactButtons({ gig }: { gig: Shift }) {
  const dialog = useDialog();

  // Awaiting openUrl inside the try is what lets a rejected promise reach the catch; just
  // returning it would skip the dialog. A null phone becomes an empty string, so the word "null"
  // never ends up in the link.
  async function open(scheme: "tel" | "sms", title: string, failure?: string) {
    try {
      await openUrl(`${scheme}:${gig.onsiteContactPhone ?? ""}`);
    } catch (reason) {
      // A given failure text wins over the error's own message. Texting passes one; calling
      // doesn't, so its dialog shows the message of the Error, or an empty text if something else
      // was thrown.
      const message = failure ?? (reason instanceof Error ? reason.message : "");
      dialog.show({ title, subTitle: message, negativeText: "OK" });
    }
  }

  function call() {
    // Logged before the link is opened, so the tap counts even when opening fails.
    workAnalytics.onOnsiteContactCallSelect(gig.id);
    // Not awaited, as `open` handles the failure of the link itself and nothing follows here.
    open("tel", strings.call);
  }

  function text() {
    workAnalytics.onOnsiteContactSmsSelect(gig.id);
    open("sms", strings.text, strings.device_not_support);
  }

  return (
    <View style={styles.buttons}>
      <KelvoButton type="bordered" {...ButtonStyles.mediumButtonStyles} onPress={call}>
        {strings.call.toUpperCase()}
      </KelvoButton>
      <KelvoButton type="bordered" {...ButtonStyles.mediumButtonStyles} onPress={text}>
        {strings.text.toUpperCase()}
      </KelvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { ...StyleSheet.absoluteFill, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  center: { flex: 1, justifyContent: "center", padding: 20 },
  card: { padding: 20, borderRadius: 4, backgroundColor: colors.white },
  line: { fontFamily: "ProximaNova-Regular", fontSize: 18, color: colors.blackTitle },
  bold: { fontFamily: "ProximaNova-Semibold", color: colors.blackTitle },
  info: { flexDirection: "row", alignItems: "center", marginTop: 12 },
  facts: { flex: 1, paddingHorizontal: 12 },
  fact: { fontFamily: "ProximaNova-Regular", fontSize: 14, color: colors.blackTitle },
  buttons: { flexDirection: "row", gap: 6, marginTop: 20 },
});
