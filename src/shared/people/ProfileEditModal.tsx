/*
 * Lets the user edit their photo, names and title in a sheet. The fields start from the `me` of
 * the business store, and the photo goes through a hook of its own. Saving fetches the profile
 * again, lays the form over the fresh answer, sends the title and then the name, and tells
 * analytics which fields changed and whether it worked. After a success the profile is loaded once
 * more.
 */
import { StyleSheet, View } from "react-native";
import { useStore } from "react-redux";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { getObjectFieldsDifference } from "#/domain/forms/getObjectFieldsDifference";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { saveMe, saveMyTitle } from "#/state/business/account/saveMe";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { actInTurn } from "#/state/inTurn";
import { strings } from "#/strings/tableB";
import { useAct } from "#/ui/hooks/useAct";
import { compactField } from "#/ui/inputs/compactField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { NameField } from "#/ui/inputs/NameField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { Sheet } from "#/ui/modals/Sheet";
import { EditCommonAvatar } from "./EditCommonAvatar";
import { useProfilePhoto } from "./useProfilePhoto";

type Props = { visible: boolean; onRequestClose: () => void };

/** Where the user of a business changes their photo, name and title. */
export const ProfileEditModal = ({ visible, onRequestClose }: Props) =>
  visible ? <Form onRequestClose={onRequestClose} /> : null;

/**
 * Mounted only while the sheet is visible, so its state is dropped on closing and each opening
 * starts from the current profile, without leftovers of an abandoned edit.
 */
function Form({ onRequestClose }: Omit<Props, "visible">) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<BusinessAppState>();
  const me = useBusinessState((state) => state.me);
  const photo = useProfilePhoto(me.photoUrl);
  const [form, change, over] = useForm(formOf(me));
  const { field } = useFields(["firstName", "lastName", "title"], form, change);

  const save = useAct(
    actInTurn(`user ${me.user?.id ?? 0}`, async () => {
      // It may have been changed on another phone.
      const fresh = await askTwice(() => dispatch(BusinessActions.getMe()));
      // Without a fresh profile nothing is sent, and the failed fetch is the result of the whole
      // save.
      if (!isSuccess(fresh)) return fresh;
      // Read from the store after the fetch, because the `me` of the render is still the one from
      // before it. From here on `me` and `form` mean the fresh ones.
      const { me } = getState();
      const form = over(formOf(me));
      const name = { firstName: form.firstName.trim(), lastName: form.lastName.trim() };
      // The title goes first. If it fails, its result stands for the whole save and the name is
      // not sent.
      const titled = await dispatch(saveMyTitle(me.organizationId ?? 0, form.title.trim()));
      const result = isSuccess(titled) ? await dispatch(saveMe(name)) : titled;
      // Compared with the stored title, not with the default that `formOf` fills in: with no title
      // stored, "Team Member" against "" counts as a change.
      const changed = getObjectFieldsDifference(form, { ...formOf(me), title: me.title ?? "" });
      bookAnalytics.onProfileUpdate(
        Object.fromEntries(changed.map((name) => [name, form[name as keyof typeof form]])),
        isSuccess(result),
      );
      if (isSuccess(result)) await dispatch(BusinessActions.getMe());
      return result;
    }),
    () => onRequestClose(),
  );

  // The fields are locked while a save runs, so the text on screen stays the text being saved.
  const look = { ...compactField, editable: !save.isBusy };
  return (
    <Sheet
      name="Edit Profile"
      onRequestClose={onRequestClose}
      foot={
        <ActionButtonView
          fixed
          title="SAVE CHANGES"
          isLoading={save.isBusy}
          isDisabled={Object.values(form).some((text) => !text.trim())}
          onPress={save.run}
        />
      }
    >
      <SectionHeader title="Edit Profile" />
      <View style={styles.row}>
        <EditCommonAvatar photo={photo} imageSize={72} />
        <View style={styles.names}>
          <NameField {...look} {...field("firstName")} placeholder={strings.first_name} />
          <NameField {...look} {...field("lastName")} placeholder={strings.last_name} />
        </View>
      </View>
      <View style={styles.title}>
        <FloatingLabelTextInput
          {...look}
          {...field("title")}
          placeholder="TITLE"
          autoCorrect={false}
        />
      </View>
    </Sheet>
  );
}

/**
 * `||` also replaces an empty title, which `??` would keep. The save button is disabled while a
 * field is blank, so the default lets somebody without a title change just their name.
 */
const formOf = ({ firstName, lastName, title }: BusinessAppState["me"]) => ({
  firstName,
  lastName,
  title: title || "Team Member",
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  // A field has margins of its own, and the sheet has some already.
  names: { flex: 1, marginRight: -20 },
  title: { marginHorizontal: -20 },
});
