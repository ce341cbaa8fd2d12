/*
 * Collects the worker's name, birthday, address and photo during the classic sign-up and saves the
 * details to their record. The outer component waits until the store has a `me.id`, asking the
 * server for the record if it is missing. Only then does it mount the form, which draws its values
 * from `usePersonForm`. NEXT first has the address located and then sends name, birthday and
 * located address in one update.
 */
import { StyleSheet, View } from "react-native";
import { birthdayToStore } from "#/domain/signUp/birthday";
import { EditCommonAvatar } from "#/shared/people/EditCommonAvatar";
import { useProfilePhoto } from "#/shared/people/useProfilePhoto";
import { isAddressComplete } from "#/shared/places/address/MailingAddressFields";
import { useLocateAddress } from "#/shared/places/address/useLocateAddress";
import { nothingToAsk } from "#/state/api/call";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1 } from "#/ui/typography/Typography";
import { PersonFields } from "../person/PersonFields";
import { usePersonForm } from "../person/usePersonForm";

type Props = { onSaved: () => void };

/** The second page of the classic sign-up: who the worker is, with a photo. */
export function SignUpUserProfileView(props: Props) {
  const dispatch = useAppDispatch();
  // Nobody knows yet after a start without a connection.
  const isKnown = useWorkerState(({ me }) => me.id !== null);
  // With a known id the loader answers `nothingToAsk` and dispatches no request.
  const load = useLoad(async () => (isKnown ? nothingToAsk : dispatch(WorkerActions.getMe())));
  if (isKnown) return <ProfileForm {...props} />;
  return load.error ? <TryAgain {...load} /> : activityIndicator("large");
}

function ProfileForm({ onSaved }: Props) {
  const dispatch = useAppDispatch();
  // `true` copies what is typed into the onboarding profile in the store, so the form can start
  // from it when it mounts again.
  const { me, form, change } = usePersonForm(true);
  const { firstName, lastName, birthday, address } = form;
  const photo = useProfilePhoto(me?.photoUrl);
  const locate = useLocateAddress();

  const submit = useAct(async () => {
    const located = await locate(address);
    // Without a located address no update goes out, and `null` takes the place of a result.
    if (!located) return null;
    const worker = { address: located, birthday: birthdayToStore(birthday) };
    return dispatch(WorkerActions.updateMe({ firstName, lastName, worker }));
  }, onSaved);

  // A name made only of spaces counts as empty. The photo is required here although the update
  // above doesn't carry it.
  const isReady =
    firstName.trim() !== "" &&
    lastName.trim() !== "" &&
    birthday !== "" &&
    isAddressComplete(address) &&
    Boolean(photo.uri);

  return (
    <>
      <ScrollViewContainer isInert={submit.isBusy}>
        <View style={styles.photo}>
          <BodyText1 style={{ textAlign: "center" }}>{strings.a_profile_photo_is}</BodyText1>
          <EditCommonAvatar showInstructionModal={!photo.uri} photo={photo} />
        </View>
        <PersonFields isPro form={form} onChange={change} />
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.next}
        isDisabled={!isReady}
        isLoading={submit.isBusy}
        onPress={submit.run}
      />
    </>
  );
}

const styles = StyleSheet.create({
  photo: { alignItems: "center", gap: 12, paddingTop: 20, paddingHorizontal: 20 },
});
