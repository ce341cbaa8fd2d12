/*
 * Lets a worker edit email, phone, name and, for those with a `worker` record, address and
 * birthday. Two form hooks keep the typed changes apart from the stored record, so that a save can
 * lay them over a record fetched just before. Saving runs in a fixed order: fetch the record,
 * merge, locate the address, send the update and fetch the record again. Afterwards the scene
 * either opens the check of a new phone number or goes back.
 */
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { getObjectFieldsDifference } from "#/domain/forms/getObjectFieldsDifference";
import { isValidEmail } from "#/domain/forms/validators";
import { formatE164, formatToTenDigit, isValidNumber } from "#/domain/phone/phone";
import { birthdayToStore } from "#/domain/signUp/birthday";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isAddressComplete } from "#/shared/places/address/MailingAddressFields";
import { useLocateAddress } from "#/shared/places/address/useLocateAddress";
import { isSuccess } from "#/state/api/call";
import { acceptVersion } from "#/state/api/request";
import { askTwice } from "#/state/askAside";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { holds } from "#/state/merge";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import type { WorkerAppState } from "#/state/worker/reducer";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useAct } from "#/ui/hooks/useAct";
import { EmailField } from "#/ui/inputs/EmailField";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { PersonFields } from "./PersonFields";
import { usePersonForm } from "./usePersonForm";

/** Where the reports call a field something else. */
const reportedNames: Record<string, string> = {
  line1: "address",
  line2: "addressLine2",
  zip: "zipCode",
  birthday: "date",
};

/** Where a worker changes how they are reached, who they are and where they live. */
export function EditProfileAccountScene() {
  const { goBack, canOpen } = useScreen("EditProfileAccount");
  const dispatch = useAppDispatch();
  const { me, stored, form, change, over } = usePersonForm();
  // The save reads the store through this, since the record changes while it runs and the values
  // of the render don't follow.
  const { getState } = useStore<WorkerAppState>();
  const isPhoneChecked = useWorkerState(
    ({ me }) => me.experiments.PhoneVerification?.phoneVerificationEnabled === true,
  );
  // After a lost answer the store may have the new number already.
  const openedWith = useRef<string>(undefined);
  // Set once, on the first render that has a record, and left alone when `me.phone` changes later.
  // A record without a phone gives an empty string, which `??=` doesn't replace either.
  if (me) openedWith.current ??= me.phone ?? "";
  const contactOf = (user: typeof me) => ({
    email: user?.email ?? "",
    phone: formatToTenDigit(user?.phone),
  });
  const storedContact = contactOf(me);
  const [contact, changeContact, contactOver] = useForm(storedContact);
  const { field } = useFields(["email", "phone"], contact, changeContact);
  const { email, phone } = contact;
  const { firstName, lastName, address } = form;
  const isPro = Boolean(me?.worker);
  // An address may be left blank altogether, but one filled line makes it count. With only `line1`
  // typed, `hasAddress` is true and the button stays disabled until the address is complete.
  const hasAddress = isPro && Object.values(address).some((line) => line !== "");
  const locate = useLocateAddress();
  useEffect(() => workAnalytics.editProfileAccountSceneDidLoad(), []);

  const isValid =
    isValidEmail(email) &&
    isValidNumber(phone) &&
    firstName.trim() !== "" &&
    lastName.trim() !== "" &&
    (!hasAddress || isAddressComplete(address));

  const save = useAct(
    actInTurn(`user ${me?.id}`, async () => {
      // It may have been changed on another phone while the form stood open.
      const fresh = await askTwice(() => dispatch(WorkerActions.getMe()));
      // Without a fresh record nothing is sent, as old values could otherwise overwrite newer
      // ones.
      if (!isSuccess(fresh)) return fresh;
      const now = ownUser(getState());
      // These names shadow those of the render on purpose of the merge: typed fields win and
      // untouched ones follow the fresh record. If the last name was changed elsewhere and only
      // the first name was typed here, the update carries the new last name.
      const { firstName, lastName, address, birthday } = over(now);
      const { email, phone } = contactOver(contactOf(now));
      // Compares with the record the form was showing, not the fresh one, so that changes made
      // elsewhere aren't reported as edits of this form.
      const changed = getObjectFieldsDifference(
        { ...form, ...contact },
        { ...stored, ...storedContact },
      );
      workAnalytics.onUserProfileUpdate({
        fieldsChanged: changed.map((field) => reportedNames[field] ?? field),
      });
      // A PO box lies nowhere. Whoever gets checks there must still be able to change the rest.
      const isSameAddress = !changed.some((field) => field in address);
      // `undefined` means there is no address to send and the save goes on. `null` means it could
      // not be located, and the save ends before the update.
      const located = hasAddress ? await locate(address, isSameAddress) : undefined;
      if (located === null) return null;
      // An empty address or birthday is left out rather than sent as an empty value.
      const worker = {
        ...(located && { address: located }),
        ...(birthday && { birthday: birthdayToStore(birthday) }),
      };
      const changes = {
        email,
        firstName,
        lastName,
        phone: formatE164(phone),
        ...(isPro && { worker }),
      };
      // Fetches the record and compares it with `changes`. `carryOut` gets this question along
      // with the update, so it must cover the same values that are sent.
      const isSaved = whether(WorkerActions.getMe(), ({ entities, result }) =>
        holds(entities.user?.[result], changes),
      );
      const update = WorkerActions.updateMe(changes, isPhoneChecked ? acceptVersion : {});
      const result = await dispatch(carryOut(update, isSaved));
      // Fetched whether the update succeeded or not, so that the store follows the server in both
      // cases. The outcome returned is still that of the update.
      await dispatch(WorkerActions.getMe());
      // Other gigs are near now.
      if (isSuccess(result)) dispatch(WorkerActions.invalidateOffers());
      return result;
    }),
    () => {
      // The form holds ten digits, so the number is brought into E.164 form before it is compared.
      // Comparing with the number from the opening, not the current one, still notices a new
      // number that an earlier attempt has already put into the store.
      const isNewNumber = formatE164(phone) !== openedWith.current;
      if (isPhoneChecked && isNewNumber && canOpen("PhoneVerificationEdit")) {
        navigate("PhoneVerificationEdit", { phoneNumber: phone, fromScene: "EditProfileAccount" });
      } else goBack();
    },
  );

  return (
    <View style={styles.screen}>
      <PresentedNavigationBar showBack title={strings.edit_profile} onPressLeft={goBack} />
      <ScrollViewContainer isInert={save.isBusy}>
        <EmailField {...field("email")} placeholder={strings.email} />
        <PhoneField {...field("phone")} placeholder={strings.phone_number} />
        <PersonFields isPro={isPro} form={form} onChange={change} />
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.save}
        isDisabled={!isValid}
        isLoading={save.isBusy}
        onPress={save.run}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.white } });
