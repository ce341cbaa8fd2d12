/*
 * Draws icons and pictures in titled groups, showing each sample side by side on the page's white
 * and on silver. Most groups are given a whole icon module or record, so an entry added there
 * appears without an edit here, while the single pictures are written out with their own props.
 * Group turns the entries of a record into Samples, and Sample lays its content on the two
 * grounds. The page holds no state of its own: what it draws follows from the imported modules and
 * the constants below.
 */
import type { ComponentType, ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { RolePicture } from "#/shared/roles/RolePicture";
import { AvatarPlaceholder } from "#/ui/artwork/AvatarPlaceholder";
import { CheckBoxPicture } from "#/ui/artwork/CheckBoxPicture";
import { CheckPicture } from "#/ui/artwork/CheckPicture";
import { ClosePicture } from "#/ui/artwork/ClosePicture";
import { Exclamation } from "#/ui/artwork/Exclamation";
import {
  ChatEmptyState,
  EmptyStateImages,
  SkillsEmptyState,
  TeammatesEmptyState,
} from "#/ui/artwork/emptyStates";
import { AboutPicture, EyePicture, PencilPicture } from "#/ui/artwork/fieldPictures";
import { LoadingAnimation } from "#/ui/artwork/LoadingAnimation";
import { RedPulse } from "#/ui/artwork/RedPulse";
import { ThumbPicture } from "#/ui/artwork/ThumbPicture";
import * as actions from "#/ui/icons/actions";
import * as arrows from "#/ui/icons/arrows";
import * as feed from "#/ui/icons/feed";
import { RoundRectIcons } from "#/ui/icons/keyed/RoundRectIcons";
import { TabIcons } from "#/ui/icons/keyed/TabIcons";
import { ToolIcons } from "#/ui/icons/keyed/ToolIcons";
import { TransportOptionIcons } from "#/ui/icons/keyed/TransportOptionIcons";
import * as marks from "#/ui/icons/marks";
import * as payments from "#/ui/icons/payments";
import * as places from "#/ui/icons/places";
import * as ratings from "#/ui/icons/ratings";
import * as referrals from "#/ui/icons/referrals";
import * as status from "#/ui/icons/status";

/**
 * The props an icon may be given. All are optional, so one type can serve components that each
 * read only some of them. It describes both the look shared by a group and an entry of otherLooks.
 */
type Look = {
  color?: string;
  tintColor?: string;
  disabled?: boolean;
  on?: boolean;
  stared?: boolean;
  up?: boolean;
};
/**
 * The key does three jobs in Group: it is the caption, the React key and the name looked up in
 * otherLooks. Where a module is cast to this type, as ToolIcons and feed are, the compiler no
 * longer fully checks that its components accept a Look.
 */
type Icons = Record<string, ComponentType<Look>>;

/** The second look of the icons that have one. */
const otherLooks: Record<string, Look> = {
  AddIcon: { disabled: true },
  SubtractIcon: { disabled: true },
  SmallArrowIcon: { up: true },
  CheckIcon: { on: true },
  StarIcon: { stared: true },
  BigStarIcon: { stared: true },
};

/** Role values; the last one is unknown. */
const roles = [100, 110, 120, 123, 125, 130, 140, 150, 160, 170, 180, 190, 200, 210, 220, 230, 0];

/**
 * Passed to the groups that get an explicit colour. In a group without a look, the first drawing
 * of each icon gets no props, because spreading undefined in JSX adds nothing.
 */
const green = { color: colors.basil };

/** All icons and pictures of the house. */
export function IconsPage() {
  // The empty states are merged by spreading, so a key in EmptyStateImages that matched one of the
  // three named after it would be replaced. Role numbers serve as React keys, so a number repeated
  // in roles would log a duplicate-key error and make the test of this page fail.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Group title="TabIcons" icons={TabIcons} look={green} />
      <Group title="RoundRectIcons" icons={RoundRectIcons} look={green} />
      <Group title="TransportOptionIcons" icons={TransportOptionIcons} />
      <Group title="ToolIcons" icons={ToolIcons as Icons} />
      <Group title="Actions" icons={actions} look={green} />
      <Group title="Arrows" icons={arrows} look={green} />
      <Group title="Feed" icons={feed as Icons} />
      <Group title="Marks" icons={marks} />
      <Group title="Payments" icons={payments} />
      <Group title="Places" icons={places} />
      <Group title="Ratings" icons={ratings} />
      <Group title="Referrals" icons={referrals} />
      <Group title="Status" icons={status} />
      <Group
        title="Empty states"
        icons={{ ...EmptyStateImages, ChatEmptyState, SkillsEmptyState, TeammatesEmptyState }}
      />
      <Text style={styles.title}>RolePicture</Text>
      <View style={styles.group}>
        {roles.map((role) => (
          <Sample key={role} name={String(role)}>
            <RolePicture role={role} />
          </Sample>
        ))}
      </View>
      <Text style={styles.title}>Pictures</Text>
      <View style={styles.group}>
        <Sample name="AvatarPlaceholder">
          <AvatarPlaceholder size={60} />
        </Sample>
        <Sample name="CheckBoxPicture">
          <CheckBoxPicture isChecked />
          <CheckBoxPicture isChecked={false} />
        </Sample>
        <Sample name="CheckPicture">
          <CheckPicture />
        </Sample>
        <Sample name="ClosePicture">
          <ClosePicture />
          <ClosePicture isWhite />
        </Sample>
        <Sample name="Exclamation">
          <Exclamation />
        </Sample>
        <Sample name="PencilPicture">
          <PencilPicture />
        </Sample>
        <Sample name="AboutPicture">
          <AboutPicture />
        </Sample>
        <Sample name="EyePicture">
          <EyePicture />
        </Sample>
        <Sample name="ThumbPicture isUp">
          <ThumbPicture isUp isActive />
          <ThumbPicture isUp isActive={false} />
        </Sample>
        <Sample name="ThumbPicture">
          <ThumbPicture isUp={false} isActive />
          <ThumbPicture isUp={false} isActive={false} />
        </Sample>
        <Sample name="RedPulse">
          <RedPulse />
        </Sample>
        <Sample name="LoadingAnimation">
          <LoadingAnimation size={100} />
        </Sample>
      </View>
    </ScrollView>
  );
}

/**
 * Draws each icon with the group's look, then again if otherLooks has its name. The second look
 * replaces the first and is not merged with it: in a green group an icon named AddIcon gets the
 * basil colour first, then only disabled. Names are matched as plain strings, so renaming an icon
 * drops its second drawing without a type error.
 */
function Group({ title, icons, look }: { title: string; icons: Icons; look?: Look }) {
  // Each enumerable entry is rendered as a component, so an icon module passed here must not
  // export helpers or constants beside its icons.
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.group}>
        {Object.entries(icons).map(([name, Icon]) => (
          <Sample key={name} name={name}>
            <Icon {...look} />
            {otherLooks[name] && <Icon {...otherLooks[name]} />}
          </Sample>
        ))}
      </View>
    </>
  );
}

/**
 * Places the same children on both grounds, which mounts them twice as separate instances with
 * separate state. The CheckBoxPicture sample, holding a checked and an unchecked box, therefore
 * mounts four boxes.
 */
function Sample({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View>
      <View style={styles.sample}>
        <View style={styles.ground}>{children}</View>
        <View style={[styles.ground, styles.grey]}>{children}</View>
      </View>
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

/**
 * In sample, alignSelf keeps the border tight around the two grounds; without it the box would
 * stretch to the width of a longer caption below.
 */
const styles = StyleSheet.create({
  page: { padding: 12, paddingBottom: 40, backgroundColor: colors.white },
  title: { marginVertical: 12, fontSize: 16, color: colors.basil },
  group: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  sample: {
    flexDirection: "row",
    alignSelf: "flex-start",
    borderWidth: 1,
    borderColor: colors.ash,
  },
  ground: { flexDirection: "row", alignItems: "center", gap: 6, padding: 6 },
  grey: { backgroundColor: colors.silver },
  name: { fontSize: 10, color: colors.chalkboard },
});
