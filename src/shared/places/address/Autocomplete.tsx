import { type ComponentProps, type Ref, useImperativeHandle, useRef } from "react";
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { TextInput } from "#/platform/inputs/TextInput";
import type { Place, Query } from "#/platform/location/googleMaps";
import { AddressIcon } from "#/ui/icons/places";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { ProposalList, proposing } from "#/ui/inputs/ProposalList";
import { usePlaceSearch } from "./usePlaceSearch";

type Props = Omit<ComponentProps<typeof FloatingLabelTextInput>, "onChangeText" | "ref"> & {
  ref?: Ref<TextInput>;
  /** What Google is asked besides the text, for example `components: "country:us"`. */
  query: Query;
  /** The shortest text that is searched for. */
  minLength?: number;
  /** How long the typing must rest, in milliseconds. */
  pause?: number;
  onChangeSearchText: (text: string) => void;
  /** A place was chosen. When its details can't be had, it has no more than a `place_id`. */
  onPressSearchText: (place: Place) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A text field that proposes places. After a choice it hides the keyboard. */
export function Autocomplete({
  ref,
  query,
  minLength = 0,
  pause,
  small = false,
  onChangeSearchText,
  onPressSearchText,
  onEndEditing,
  onSubmitEditing,
  containerStyle,
  ...field
}: Props) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);

  const places = usePlaceSearch({
    query,
    minLength,
    pause,
    onPick(place) {
      onPressSearchText(place);
      input.current?.blur();
      places.close();
    },
  });

  return (
    <View style={[proposing, containerStyle]}>
      <View>
        <FloatingLabelTextInput
          {...field}
          ref={input}
          small={small}
          onChangeText={(text) => {
            onChangeSearchText(text);
            places.search(text);
          }}
          onEndEditing={(event) => {
            places.close();
            onEndEditing?.(event);
          }}
          onSubmitEditing={(event) => {
            places.close();
            onSubmitEditing?.(event);
          }}
        />
      </View>
      <ProposalList
        items={places.found}
        getKey={({ place_id }) => place_id}
        onPick={places.pick}
        onLeave={places.close}
        renderItem={({ description }) => (
          <>
            {!small && (
              <View style={{ marginLeft: 10 }}>
                <AddressIcon />
              </View>
            )}
            <Text numberOfLines={2} style={[styles.description, small && { fontSize: 14 }]}>
              {description}
            </Text>
          </>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  description: {
    flex: 1,
    marginLeft: 20,
    marginRight: 20,
    fontFamily: "ProximaNova-Regular",
    fontSize: 18,
    color: colors.blackTitle,
    opacity: 0.8,
  },
});
