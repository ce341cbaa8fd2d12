/*
 * Works out how an on-site contact can get a photo and carries out the matching action. The way
 * follows from the shift, the signed-in user and the invitations in the store, and it can change
 * while the hook is in use. Upload, reminder and invitation share one busy state, while adding an
 * email just opens a form. The caller gets a single run function along with the flags for that
 * way.
 */
import { useState } from "react";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { generateOnsiteContactDataSource } from "#/domain/booking/contacts";
import { navigate } from "#/navigation/navigation";
import type { PhotoSource } from "#/platform/photos/photo";
import { PORTRAIT, usePickPhoto } from "#/shared/photos/usePickPhoto";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import type { AnyShift } from "#/state/business/shifts/days";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PhotoActions } from "#/state/photos";
import { whyUnsent } from "#/state/whyUnsent";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";
import { useBusy } from "#/ui/hooks/useBusy";

type Way = "own" | "remind" | "invite" | "addEmail";

/**
 * The order matters, as several conditions can hold at once. A contact who is the signed-in user
 * gets "own" even if they were invited.
 */
function wayOf(
  { onsiteContactUserId, onsiteContactEmail }: AnyShift,
  isMe: boolean,
  isInvited: boolean,
): Way {
  if (isMe) return "own";
  // Who is invited becomes a user, but knows nothing of the app yet.
  if (isInvited) return "invite";
  if (onsiteContactUserId) return "remind";
  // An empty email counts as none, so the contact gets "addEmail".
  return onsiteContactEmail ? "invite" : "addEmail";
}

const tell = (subTitle: string) =>
  openNext({ title: strings.error, subTitle, negativeText: strings.ok });

/** Gets the on-site contact of a shift a photo, or asks them for one. */
export function useMissingPhoto(gig: AnyShift, isMe: boolean) {
  const dispatch = useAppDispatch();
  const pickPhoto = usePickPhoto({ scene: "editProfileScene" });
  const { organizationId, id: myId } = useBusinessState(({ me }) => me);
  const [isPicking, setIsPicking] = useState(false);
  const [isUploaded, setIsUploaded] = useState(false);
  // Keeps the id and not a flag: after a reminder to user 7, a shift whose contact becomes user 9
  // offers the button again.
  const [remindedId, setRemindedId] = useState<number>();
  const acting = useBusy<true>();
  const contactId = gig.onsiteContactId ?? 0;
  const userId = gig.onsiteContactUserId ?? 0;
  // The form for the contact sends invitations too.
  const isInvited = useBusinessState((state) => Boolean(state.contactInvitations[contactId]));
  const way = wayOf(gig, isMe, isInvited);

  async function upload(source: PhotoSource) {
    // Closes the choice of the source before the photo is picked.
    setIsPicking(false);
    const photo = await pickPhoto(source, PORTRAIT);
    // No photo means there is nothing to upload, so this ends without a message.
    if (!photo) return;
    const result = await dispatch(PhotoActions.changeProfilePhoto(photo.uri));
    bookAnalytics.onOnsiteContactPhotoUpload(isSuccess(result));
    if (!isSuccess(result)) return tell(strings.upload_avatar_failed);
    // Loads the user again so that OnsiteContact can find the new photo. The answer isn't checked:
    // the upload counts as done either way.
    await dispatch(BusinessActions.getMe());
    setIsUploaded(true);
  }

  async function remind() {
    const result = await dispatch(
      BusinessActions.sendOnsiteContactPhotoUploadReminder(organizationId ?? 0, userId),
    );
    // A request that succeeds isn't enough; the answer must also say that the reminder was queued.
    const isQueued = isSuccess(result) && Boolean(result.response?.isReminderQueued);
    bookAnalytics.onOnsiteContactPhotoReminderSend(contactId, userId, isQueued);
    if (isQueued) setRemindedId(userId);
    else tell(whyUnsent(result, "Reminder delivery failed. Please try again."));
  }

  // Sets no state on success. The button turns to done when the invitation appears in the store,
  // which is where isInvited comes from.
  async function invite() {
    const result = await dispatch(
      BusinessActions.inviteOnsiteContactToRegister(organizationId ?? 0, myId ?? 0, contactId),
    );
    const isQueued = isSuccess(result) && Boolean(result.response?.isInvitationQueued);
    bookAnalytics.onOnsiteContactInvite(contactId, isQueued);
    if (!isQueued) {
      tell(
        whyUnsent(
          result,
          "Invitation delivery failed. On-site contacts must have a unique phone number and email address.",
        ),
      );
    }
  }

  function addEmail() {
    const { locationId } = gig;
    // The helper takes and gives a list, so the one contact is wrapped and taken out again.
    const [contact] = generateOnsiteContactDataSource([
      {
        id: contactId,
        organizationId,
        firstName: gig.onsiteContactFirstName ?? "",
        lastName: gig.onsiteContactLastName ?? "",
        phone: gig.onsiteContactPhone,
        email: gig.onsiteContactEmail ?? "",
        title: gig.onsiteContactTitle ?? "",
      },
    ]);
    // Nothing is sent here. If the form leads to an invitation, the store changes and the way here
    // becomes "invite".
    navigate("OnsiteContact", {
      title: "UPDATE ON-SITE CONTACT",
      locationId,
      locationContactLocked: true,
      contact,
    });
    KelvoAnalytics.track("updateOnsiteContact", { view: "ShiftDetailView" });
  }

  const isDone: Record<Way, boolean> = {
    own: isUploaded,
    remind: remindedId === userId,
    invite: isInvited,
    addEmail: false,
  };
  // The way "own" merely opens the picker and so isn't busy yet; the work begins with upload
  // below, which goes through the same busy state.
  const acts: Record<Way, () => void> = {
    own: () => setIsPicking(true),
    remind: () => acting.run(true, remind),
    invite: () => acting.run(true, invite),
    addEmail,
  };
  return {
    way,
    isDone: isDone[way],
    isBusy: acting.busy !== null,
    run: acts[way],
    isPicking,
    closePicker: () => setIsPicking(false),
    upload: (source: PhotoSource) => acting.run(true, () => upload(source)),
  };
}
