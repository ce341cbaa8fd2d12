import { type ComponentProps, type Ref, useImperativeHandle, useRef } from "react";
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { device } from "#/platform/device/device";
import { KeepFocus } from "#/platform/inputs/KeepFocus";
import type { TextInput } from "#/platform/inputs/TextInput";
import type { Place, Query } from "#/platform/location/googleMaps";
import { AddressIcon } from "#/ui/icons/places";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { usePlaceSearch } from "./usePlaceSearch";

type Props = Omit<ComponentProps<typeof FloatingLabelTextInput>, "onChangeText" | "ref"> & {
  ref?: Ref<{ focus: () => void }>;
  /** What Google is asked besides the text, for example `components: "country:us"`. */
  query: Query;
  /** The shortest text that is searched for. */
  minLength?: number;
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
  small = false,
  onChangeSearchText,
  onPressSearchText,
  onEndEditing,
  onSubmitEditing,
  containerStyle,
  ...field
}: Props) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }));

  const places = usePlaceSearch({
    query,
    minLength,
    onPick(place) {
      onPressSearchText(place);
      input.current?.blur();
      places.close();
    },
  });

  return (
    <View style={[styles.container, containerStyle]}>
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
      {places.found.length > 0 && (
        <KeepFocus onLeave={places.close} style={styles.list}>
          <ScrollView keyboardShouldPersistTaps="always" nestedScrollEnabled>
            {places.found.map((prediction) => (
              <Pressable
                key={prediction.place_id}
                accessibilityRole="button"
                onPress={() => places.pick(prediction)}
                style={styles.row}
              >
                {!small && (
                  <View style={{ marginLeft: 10 }}>
                    <AddressIcon />
                  </View>
                )}
                <Text numberOfLines={2} style={[styles.description, small && { fontSize: 14 }]}>
                  {prediction.description}
                </Text>
              </Pressable>
            ))}
          </ScrollView>
        </KeepFocus>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ...(device.os === "ios"
    ? {
        // The list floats above the fields that follow.
        container: { zIndex: 1 },
        list: { position: "absolute", top: "100%", left: 0, right: 0, maxHeight: 180 },
      }
    : {
        container: {},
        list: { margin: 10, marginTop: 0 },
      }),
  row: {
    minHeight: 60,
    paddingVertical: 4,
    flexDirection: "row",
    alignItems: "center",
    marginHorizontal: device.os === "ios" ? 20 : 10,
    backgroundColor: colors.porcelain,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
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
