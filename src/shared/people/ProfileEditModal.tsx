import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { bookAnalytics } from "#/analytics/bookAnalytics";
import { getObjectFieldsDifference } from "#/domain/forms/getObjectFieldsDifference";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import type { TextInput } from "#/platform/inputs/TextInput";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { carryOut, whether } from "#/state/carryOut";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { holds } from "#/state/merge";
import { strings } from "#/strings/tableB";
import { useAct } from "#/ui/hooks/useAct";
import { compactField } from "#/ui/inputs/compactField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { Sheet } from "#/ui/modals/Sheet";
import { EditCommonAvatar } from "./EditCommonAvatar";
import { useProfilePhoto } from "./useProfilePhoto";

type Props = { visible: boolean; onRequestClose: () => void };

/** Where the user of a business changes their photo, name and title. */
export const ProfileEditModal = ({ visible, onRequestClose }: Props) =>
  visible ? <Form onRequestClose={onRequestClose} /> : null;

const field = { ...compactField, autoCorrect: false };

function Form({ onRequestClose }: Omit<Props, "visible">) {
  const dispatch = useAppDispatch();
  const me = useBusinessState((state) => state.me);
  const photo = useProfilePhoto(me.photoUrl);
  const stored = { firstName: me.firstName, lastName: me.lastName, title: me.title ?? "" };
  const [form, setForm] = useState({ ...stored, title: stored.title || "Team Member" });
  const set = (name: keyof typeof form) => (text: string) =>
    setForm((last) => ({ ...last, [name]: text }));
  const lastName = useRef<TextInput>(null);
  const title = useRef<TextInput>(null);

  const save = useAct(
    async () => {
      const saveTitle = BusinessActions.updateMeOrgUser(me.organizationId ?? 0, {
        title: form.title.trim(),
      });
      const name = { firstName: form.firstName.trim(), lastName: form.lastName.trim() };
      const isStored = whether(BusinessActions.getMe(), ({ entities, result }) =>
        holds(entities.orgUser?.[result], name),
      );
      const saveName = carryOut(BusinessActions.updateMe(name), isStored);
      const titled = await dispatch(saveTitle);
      const result = isSuccess(titled) ? await dispatch(saveName) : titled;
      const changed = getObjectFieldsDifference(form, stored);
      bookAnalytics.onProfileUpdate(
        Object.fromEntries(changed.map((name) => [name, form[name as keyof typeof form]])),
        isSuccess(result),
      );
      if (isSuccess(result)) await dispatch(BusinessActions.getMe());
      return result;
    },
    () => onRequestClose(),
  );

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
        <View style={{ flex: 1 }}>
          <FloatingLabelTextInput
            {...field}
            placeholder={strings.first_name}
            value={form.firstName}
            onChangeText={set("firstName")}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => lastName.current?.focus()}
          />
          <FloatingLabelTextInput
            {...field}
            ref={lastName}
            placeholder={strings.last_name}
            value={form.lastName}
            onChangeText={set("lastName")}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => title.current?.focus()}
          />
        </View>
      </View>
      <FloatingLabelTextInput
        {...field}
        ref={title}
        placeholder="TITLE"
        value={form.title}
        onChangeText={set("title")}
        returnKeyType="done"
        onSubmitEditing={hideKeyboard}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center" } });
