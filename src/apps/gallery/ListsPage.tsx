/*
 * Shows rows, section headers, tags and range pickers, with enough state behind some of them to
 * respond. One boolean drives both check items and the switch, so a change in one shows in the
 * others. The pay rate and the distance are printed in the captions of their samples, and the
 * course list is replaced as a whole when DragList reports a new order. Callbacks with nothing to
 * show here are empty functions.
 */
import { useState } from "react";
import { View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getHiringWeeklyHoursTag } from "#/shared/hiring/getHiringWeeklyHoursTag";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { RightArrow } from "#/ui/icons/arrows";
import { SelectedIcon } from "#/ui/icons/marks";
import { CheckItem } from "#/ui/lists/CheckItem";
import { DetailSection } from "#/ui/lists/DetailSection";
import { DragList } from "#/ui/lists/DragList";
import { FilterRow } from "#/ui/lists/FilterRow";
import { MenuRow } from "#/ui/lists/MenuRow";
import { ProfileSectionHeaderNetwork } from "#/ui/lists/ProfileSectionHeaderNetwork";
import { RangeSelectItem } from "#/ui/lists/RangeSelectItem";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { ShowMore } from "#/ui/lists/ShowMore";
import { SkillTag } from "#/ui/lists/SkillTag";
import { SwitchItem } from "#/ui/lists/SwitchItem";
import { Tag } from "#/ui/lists/Tag";
import { BodyText1 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * The const assertion keeps flexDirection as the literal "row". Widened to string, it would no
 * longer fit the style type of View.
 */
const row = { flexDirection: "row", flexWrap: "wrap", gap: 8 } as const;

export function ListsPage() {
  // Line cook shows this value and Bartender its opposite, so Bartender's answer is negated before
  // it is stored. Starting from true, a true from Bartender stores false: Bartender becomes
  // checked, Line cook unchecked and the switch off.
  const [isOn, setIsOn] = useState(true);
  // Starts at the middle of a range whose max is 30. The value also goes back in as initValue, and
  // that prop is the only way CLEAR reaches the picker; the caption shows 0 at once.
  const [rate, setRate] = useState(15);
  // Starts at the min of 1; no max is passed, so the upper end is left to RangeSelectItem. The
  // changing number is part of the caption, not a React key, so the picker stays mounted while its
  // value moves.
  const [distance, setDistance] = useState(1);
  // The course text is both the key and the name of a row, so the texts must be unique. DragList
  // hands the complete new order to setCourses: moving Dessert to the front should give Dessert,
  // Starter, Main.
  const [courses, setCourses] = useState(["Starter", "Main", "Dessert"]);
  // Each renderRow result has to include the handle it is given, since DragList leaves its place
  // in the row to the caller. The Tag samples pass one colour flag at a time, and one passes none
  // to show the default.
  return (
    <Samples>
      <Sample name="Section, SectionHeader">
        <Section style={{ backgroundColor: colors.porcelain }}>
          <SectionHeader title="Commute time" icon={<SelectedIcon />} subtitle="From your home" />
          <BodyText1>The content of the section</BodyText1>
        </Section>
      </Sample>
      <Sample name="ProfileSectionHeaderNetwork, ShowMore">
        <ProfileSectionHeaderNetwork title="Work experience" />
        <ProfileSectionHeaderNetwork hasLogo title="Experience" onPressOrder={() => {}} />
        <ShowMore count={2} singularUnit="ROLE" pluralUnit="ROLES" onPress={() => {}} />
      </Sample>
      <Sample name="MenuRow, DetailSection, FilterRow">
        <MenuRow title="Help Center" onPress={() => {}} />
        <MenuRow
          title="Promotions"
          subtitle="Redeem your codes for use later"
          end={<RightArrow tintColor={colors.basil} />}
          onPress={() => {}}
        />
        <DetailSection title="HOW TO ENTER" text="Ring at the green door." />
        <FilterRow title="Only my favorites">
          <SelectedIcon />
        </FilterRow>
      </Sample>
      <Sample name="SkillTag">
        <View style={row}>
          <SkillTag name="Latte art" />
          <SkillTag name="Knife skills" onRemove={() => {}} />
        </View>
      </Sample>
      <Sample name="DragList">
        <DragList
          data={courses}
          keyOf={(course) => course}
          nameOf={(course) => course}
          renderRow={(course, handle) => (
            <View style={row}>
              {handle}
              <BodyText1>{course}</BodyText1>
            </View>
          )}
          onReorder={setCourses}
        />
      </Sample>
      <Sample name="CheckItem, SwitchItem">
        <CheckItem title="Line cook" on={isOn} onCheck={setIsOn} />
        <CheckItem title="Bartender" on={!isOn} onCheck={(on) => setIsOn(!on)} />
        <SwitchItem title="Show past gigs" on={isOn} onValueChange={setIsOn} />
      </Sample>
      <Sample name={`RangeSelectItem: pay rate, ${rate}`}>
        <RangeSelectItem
          name="Pay rate"
          max={30}
          step={1}
          initValue={rate}
          minimumTrackTintColor="#B6B6B6"
          maximumTrackTintColor={colors.basil}
          onValueChange={setRate}
        />
        <KelvoButton onPress={() => setRate(0)}>CLEAR</KelvoButton>
      </Sample>
      <Sample name={`RangeSelectItem: distance, ${distance}`}>
        <RangeSelectItem
          name="Distance"
          type="mile"
          lowestString="0"
          min={1}
          step={1}
          initValue={distance}
          onValueChange={setDistance}
        />
      </Sample>
      <Sample name="Tag">
        <View style={row}>
          <Tag copy="W-2" basil />
          <Tag copy="In 2 hours" mango />
          <Tag copy="Returned" pomodoro />
          <Tag copy="Chalkboard" chalkboard />
          <Tag copy="Connected" plum />
          <Tag copy="No colour" />
          <Tag copy="Extra padding" basil extraPadding />
        </View>
      </Sample>
      <Sample name="getHiringWeeklyHoursTag">
        <View style={row}>{getHiringWeeklyHoursTag("hours_21_to_30")}</View>
      </Sample>
    </Samples>
  );
}
