/*
 * Shows the contact at the location with photo, name, title and, for some, a phone number. The
 * signed-in user is compared with the contact, because their own profile can supply a photo the
 * shift lacks. If no photo is found, a warning with a remedy may follow the section.
 */
import { StyleSheet, View } from "react-native";
import { formatNational } from "#/domain/phone/phone";
import { getContactName } from "#/domain/shifts/contact";
import type { AnyShift } from "#/state/business/shifts/days";
import { useBusinessState } from "#/state/hooks";
import { PencilPicture } from "#/ui/artwork/fieldPictures";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { MissingPhoto } from "./MissingPhoto";
import { Section } from "./Section";

/** Whom the Pro looks for. */
export function OnsiteContact({ gig }: { gig: AnyShift }) {
  const me = useBusinessState((state) => state.me.user);
  // Without the check of me, a missing user and a contact without a user id would both be
  // undefined and count as equal.
  const isMe = Boolean(me) && me?.id === gig.onsiteContactUserId;
  // The user's own photo comes from the store, so a refreshed profile can show here before the
  // shift itself carries the photo.
  const photoUrl = gig.onsiteContactPhotoUrl ?? (isMe ? me?.photoUrl : null);
  const { onsiteContactTitle: title, onsiteContactPhone: phone } = gig;
  // The phone number shows just for a contact who isn't a user. The warning needs a photo that is
  // exactly null: undefined brings the pencil badge but no warning.
  return (
    <>
      <Section title="ON-SITE CONTACT">
        <View style={styles.row}>
          <View>
            <AsyncImage source={{ uri: photoUrl }} size={42} />
            {photoUrl ? null : (
              <View style={styles.badge}>
                <PencilPicture />
              </View>
            )}
          </View>
          <View style={{ flex: 1 }}>
            <BodyText1 bold>{`${getContactName(gig)}${isMe ? " (you)" : ""}`}</BodyText1>
            {title ? <BodyText2>{title}</BodyText2> : null}
            {phone && !gig.onsiteContactUserId ? (
              <BodyText2>{formatNational(phone)}</BodyText2>
            ) : null}
          </View>
        </View>
      </Section>
      {gig.onsiteContactPhotoUrl === null && !photoUrl ? (
        <MissingPhoto gig={gig} isMe={isMe} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  badge: { position: "absolute", right: -6, bottom: -4 },
});
