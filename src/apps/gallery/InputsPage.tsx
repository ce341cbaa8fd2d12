/*
 * Shows text fields, drop-down lists and selection cells in many configurations, with live values
 * behind most of them. The typed texts share one record from useForm, keyed by label: the local
 * field helper reads and changes it directly, and useFields receives the same record and setter
 * for the two login fields. The drop-down choice, its open state and the hiding of the password
 * are kept apart from that record. Callbacks made with tell add their name to a short list printed
 * at the bottom.
 */
import { useState } from "react";
import { View } from "react-native";
import {
  DROP_DOWN_OPTION_SMALL_HEIGHT,
  DROP_DOWN_SELECT_SMALL_HEIGHT,
  DROP_DOWN_TITLE_SMALL_HEIGHT,
  FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT,
  FLOATING_LABEL_TEXT_INPUT_SMALL_HEIGHT,
} from "#/domain/constants/sizes";
import { CheckedField } from "#/ui/inputs/CheckedField";
import { DropDownList } from "#/ui/inputs/DropDownList";
import { EmailField } from "#/ui/inputs/EmailField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { PhoneField } from "#/ui/inputs/PhoneField";
import { SelectionCell } from "#/ui/inputs/SelectionCell";
import { StateField } from "#/ui/inputs/StateField";
import { useFields } from "#/ui/inputs/useFields";
import { useForm } from "#/ui/inputs/useForm";
import { ZipField } from "#/ui/inputs/ZipField";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2 } from "#/ui/typography/Typography";

/**
 * The small flag and the heights are separate props, so they are kept together here and spread as
 * one set onto both small inputs.
 */
const small = {
  small: true,
  height: FLOATING_LABEL_TEXT_INPUT_SMALL_HEIGHT,
  header: FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT,
};

/**
 * The same idea for DropDownList, which takes three heights: for the closed box, the title and an
 * option.
 */
const smallList = {
  small: true,
  height: DROP_DOWN_SELECT_SMALL_HEIGHT,
  titleHeight: DROP_DOWN_TITLE_SMALL_HEIGHT,
  optionHeight: DROP_DOWN_OPTION_SMALL_HEIGHT,
};

export function InputsPage() {
  // A key must equal the placeholder given to field, which is how CITY starts as Brooklyn. Fields
  // without an entry get undefined as their value until a change fills it.
  const [texts, change] = useForm<Record<string, string>>({ CITY: "Brooklyn" });
  const login = useFields(["EMAIL", "PASSWORD"], texts, change);
  const [category, setCategory] = useState<string>();
  // The first drop-down does not keep this itself: the page sets it in onOpen and must clear it in
  // onSelect.
  const [isChoosing, setIsChoosing] = useState(false);
  const [isHidden, setIsHidden] = useState(true);
  const [events, setEvents] = useState<string[]>([]);
  // Returns a handler that ignores its arguments and puts the event in front, keeping six: a
  // seventh event pushes out the oldest. The updater form builds on the latest list, so focus and
  // after focus both survive if they arrive before the next render.
  const tell = (event: string) => () => setEvents((earlier) => [event, ...earlier].slice(0, 6));
  // Builds the three props a text field needs. Two fields with the same placeholder would show and
  // edit the same text, whereas EMAIL and E-MAIL are different keys and stay independent.
  const field = (placeholder: string) => ({
    placeholder,
    value: texts[placeholder],
    onChangeText: (text: string) => change({ [placeholder]: text }),
  });
  return (
    <ScrollViewContainer>
      <FloatingLabelTextInput
        {...login.field("EMAIL")}
        placeholder="EMAIL"
        keyboardType="email-address"
        autoCapitalize="none"
        onFocus={tell("focus")}
        afterFocus={tell("after focus")}
        onBlur={tell("blur")}
        onEndEditing={tell("end of editing")}
      />
      <FloatingLabelTextInput
        {...login.field("PASSWORD")}
        placeholder="PASSWORD"
        secureTextEntry={isHidden}
        showRevealIcon
        onPressRevealIcon={() => setIsHidden(!isHidden)}
        showWarningText
        warningText="Use at least 8 characters."
      />
      <FloatingLabelTextInput {...field("ABOUT YOU")} multiline showEditIcon />
      <FloatingLabelTextInput {...field("HOURLY RATE")} keyboardType="numeric" showAboutIcon />
      <FloatingLabelTextInput
        {...field("CITY")}
        editable={false}
        showArrowDownIcon
        onPressCell={tell("cell pressed")}
        customWarningComponent={<BodyText2 style={{ margin: 20 }}>In place of a warning</BodyText2>}
      />
      <FloatingLabelTextInput {...field("SMALL")} {...small} />
      <FloatingLabelTextInput
        {...field("SMALL CHOICE")}
        {...small}
        editable={false}
        showArrowDownIcon
      />
      <CheckedField
        {...field("STATE")}
        isValid={(text) => text.length === 2}
        warningText="Two letters, please."
      />
      <EmailField {...field("E-MAIL")} />
      <PhoneField {...field("CELL PHONE")} onComplete={tell("whole number")} />
      <View style={{ flexDirection: "row" }}>
        <StateField {...field("HOME STATE")} />
        <ZipField {...field("ZIP")} onComplete={tell("whole ZIP")} />
      </View>
      <FloatingLabelTextInput {...field("NO HEADER")} header={0} />
      <FloatingLabelTextInput {...field("NO LABEL")} showFloatingLabel={false} textAlign="center" />
      <View style={{ margin: 20, gap: 20 }}>
        <DropDownList
          value={category}
          editMode={isChoosing}
          onOpen={() => setIsChoosing(true)}
          onSelect={(chosen) => {
            // Without this the list would be told to stay open after a choice.
            setIsChoosing(false);
            setCategory(chosen);
          }}
        />
        <DropDownList value="Catering" disabled {...smallList} />
        <View style={{ flexDirection: "row", gap: 20 }}>
          <SelectionCell title="START TIME" text="09:00 AM" onPress={tell("start")} selected />
          <SelectionCell title="END TIME" placeholder="End time" onPress={tell("end")} />
        </View>
        <SelectionCell
          title="ROLE"
          placeholder="Choose a role"
          onPress={tell("role")}
          onPressInfoIcon={tell("info")}
        />
        <SelectionCell
          title="ON-SITE CONTACT"
          text="Dana Reyes"
          onPress={tell("contact")}
          tooltip="Whom the Pros look for."
        />
        <SelectionCell title="BILLING ACCOUNT" text="Mission" onPress={tell("account")} small />
      </View>
      <BodyText2 style={{ margin: 20 }}>{`Last events: ${events.join(", ")}`}</BodyText2>
    </ScrollViewContainer>
  );
}
