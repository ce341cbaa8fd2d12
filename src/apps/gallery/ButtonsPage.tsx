/*
 * Shows the kit's buttons in groups of samples, with a line of text above them that counts
 * presses. Rows of samples are built by mapping over two constant lists, one of button types and
 * one of style sets; the others are written out by hand. One press handler is shared by the
 * samples, so the count at the top tells whether a button passed its press on. The count is the
 * page's only state and is lost when the page unmounts.
 */
import { useState } from "react";
import { View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ButtonHalfScreenWidth } from "#/ui/buttons/ButtonHalfScreenWidth";
import { ButtonNarrow } from "#/ui/buttons/ButtonNarrow";
import { ButtonShort } from "#/ui/buttons/ButtonShort";
import { ButtonStout } from "#/ui/buttons/ButtonStout";
import { ButtonStyles } from "#/ui/buttons/ButtonStyles";
import { ButtonTall } from "#/ui/buttons/ButtonTall";
import { ButtonWide } from "#/ui/buttons/ButtonWide";
import { CloseButton } from "#/ui/buttons/CloseButton";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { SendMessageButton } from "#/ui/buttons/SendMessageButton";
import { BodyText2 } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * Each entry becomes one sample and serves as its React key, so an entry must not appear twice.
 * `as const` keeps the entries as literal types; as a plain `string[]` they would no longer be
 * checked one by one against the `type` prop of `KelvoButton`.
 */
const types = [
  "primary",
  "bordered",
  "secondary",
  "tertiary",
  "primaryBordered",
  "borderedDarkText",
  "borderedLightText",
  "primaryRounded",
] as const;

/**
 * Keys into `ButtonStyles`, kept literal by `as const` so that `ButtonStyles[set]` is checked by
 * the compiler. A name that is no key there fails to compile instead of spreading `undefined` into
 * the button, which would quietly add no props.
 */
const sets = ["smallButtonStyles", "mediumButtonStyles", "connectionsInboxButtonStyles"] as const;

/**
 * Takes no props, so it can be rendered from a bare component reference. The children of `Samples`
 * appear in the order written here, the generated rows among the handwritten ones.
 */
export function ButtonsPage() {
  // Counts the calls of `onPress`, whichever widget makes them. Loading and disabled samples also
  // get the handler, so a press that gets through them shows up here as well.
  const [presses, setPresses] = useState(0);
  // Made anew on each render from the count of that render: with `presses` at 3 it sets 4, and the
  // render that follows makes a handler that sets 5. `SendMessageButton` gets it as `sendMessage`;
  // the disabled `KelvoRoundRectButton` gets no handler.
  const onPress = () => setPresses(presses + 1);
  // In the style set samples the spread of `ButtonStyles[set]` comes last, so a prop of the set
  // would win over `type` or `onPress` of the same name. The close buttons stand in boxes of a
  // fixed height of 44, and the transparent pair has a coloured box behind it, so that what shows
  // through can be seen.
  return (
    <Samples>
      <BodyText2>{`Pressed ${presses} times`}</BodyText2>
      {types.map((type) => (
        <Sample key={type} name={`KelvoButton ${type}`}>
          <KelvoButton type={type} onPress={onPress}>
            ACCEPT GIG
          </KelvoButton>
        </Sample>
      ))}
      <Sample name="KelvoButton isLoading, isDisabled">
        <KelvoButton isLoading onPress={onPress}>
          ACCEPT GIG
        </KelvoButton>
        <KelvoButton isDisabled disabledStyle={{ backgroundColor: colors.grey }} onPress={onPress}>
          ACCEPT GIG
        </KelvoButton>
      </Sample>
      {sets.map((set) => (
        <Sample key={set} name={`ButtonStyles ${set}`}>
          <View style={{ flexDirection: "row" }}>
            <KelvoButton type="bordered" onPress={onPress} {...ButtonStyles[set]}>
              MESSAGE
            </KelvoButton>
            <KelvoButton type="bordered" onPress={onPress} {...ButtonStyles[set]}>
              CONNECT
            </KelvoButton>
          </View>
        </Sample>
      ))}
      <Sample name="ButtonHalfScreenWidth: bordered, contained, loading">
        <View style={{ flexDirection: "row" }}>
          <ButtonHalfScreenWidth type="bordered" title="PHOTO LIBRARY" onPress={onPress} />
          <ButtonHalfScreenWidth title="TAKE PHOTO" onPress={onPress} />
          <ButtonHalfScreenWidth type="bordered" isLoading title="LEAVE" onPress={onPress} />
        </View>
      </Sample>
      <Sample name="ButtonShort, ButtonStout, ButtonWide, EditComponent">
        <ButtonShort title="ADD NEW EXPERIENCE" onPress={onPress} />
        <ButtonStout title="Add skill" onPress={onPress} />
        <ButtonWide title="+ ADD ANOTHER ROLE FOR THIS LOCATION" onPress={onPress} />
        <EditComponent onPress={onPress} />
      </Sample>
      <Sample name="KelvoRoundRectButton, disabled">
        <KelvoRoundRectButton keyword="add" text="ADD ANOTHER POSITION" onPress={onPress} />
        <KelvoRoundRectButton disabled keyword="add" text="ADD ANOTHER POSITION" />
      </Sample>
      <Sample name="ButtonNarrow">
        <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 8 }}>
          <ButtonNarrow title="Share" onPress={onPress} />
          <ButtonNarrow title="Share" type="outlined" onPress={onPress} />
          <ButtonNarrow title="Share" type="outlined-gray" onPress={onPress} />
          <ButtonNarrow title="Share" type="disabled" isDisabled onPress={onPress} />
        </View>
      </Sample>
      <Sample name="ButtonTall">
        <ButtonTall title="CONTINUE" onPress={onPress} />
        <ButtonTall title="CONTINUE" type="outlined" onPress={onPress} />
        <ButtonTall title="CONTINUE" type="outlined" isLoading onPress={onPress} />
      </Sample>
      <Sample name="CloseButton">
        <View style={{ height: 44 }}>
          <CloseButton align="left" onPress={onPress} />
          <CloseButton onPress={onPress} />
        </View>
        <View style={{ height: 44, backgroundColor: colors.acai }}>
          <CloseButton align="left" transparent onPress={onPress} />
          <CloseButton transparent color={colors.smoke} onPress={onPress} />
        </View>
      </Sample>
      <Sample name="SendMessageButton">
        <SendMessageButton sendMessage={onPress} />
      </Sample>
    </Samples>
  );
}
