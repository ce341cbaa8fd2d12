/*
 * Settles which Pros may accept a shift: all, favorites and past Pros, or favorites only. The
 * toggle and the hook read the same counts from the store, by location and role. The toggle uses
 * them to disable options that would reach nobody, and the hook to turn such a choice into null,
 * which stands for all Pros. The hook itself requests the counts only in `find`, and only if they
 * are needed and not there yet.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { SHIFT_EXCLUSIVITY_OPTION, SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import type { ExclusiveWorkerCounts } from "#/domain/records/booking";
import { isSuccess } from "#/state/api/call";
import { askTwice } from "#/state/askAside";
import { BusinessActions } from "#/state/business/actions";
import { aboutRole } from "#/state/business/locations/bookingSettings";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { RadioButton } from "#/ui/choices/RadioButton";
import { RadioButtonGroup } from "#/ui/choices/RadioButtonGroup";
import { useAsk } from "#/ui/hooks/useAsk";
import { Caption, Header3 } from "#/ui/typography/Typography";

const { MY_FAVORITES_FIRST, MY_FAVORITES_AND_PAST_PROS_ONLY, MY_FAVORITES_ONLY } =
  SHIFT_EXCLUSIVITY_OPTION;

/**
 * Translates between the options of the radio group and the values that callers exchange.
 * Favorites first is null, since it shuts nobody out.
 */
const types = {
  [MY_FAVORITES_FIRST]: null,
  [MY_FAVORITES_AND_PAST_PROS_ONLY]: SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_AND_PAST_PROS_ONLY,
  [MY_FAVORITES_ONLY]: SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_ONLY,
};

type Option = keyof typeof types;

const options = Object.keys(types) as Option[];

/**
 * Undefined until the counts for this location and role are in the store.
 */
const useCounts = (locationId: number, role: number) =>
  useBusinessState((state) => state.exclusiveWorkerCounts[aboutRole(locationId, role)]);

/**
 * Whether a shift kept for `type` could reach anybody. Missing counts are taken as zero, so false
 * can also mean "not known yet". Callers for whom that matters have to check the counts first.
 */
function hasPros(type: number | null, counts?: ExclusiveWorkerCounts) {
  // Past Pros don't help if only favorites may accept. With 0 favorites and a combined count of 3,
  // favorites only gives 0 + 0 and thus false, while the wider type gives 0 + 3 and thus true.
  const others = type === types[MY_FAVORITES_ONLY] ? 0 : counts?.favoritesAndPastProsCount;
  return (counts?.favoritesCount ?? 0) + (others ?? 0) > 0;
}

/** Whom an order is kept for: all Pros, once it is known that nobody here is one of the chosen. */
export function useExclusivity(locationId: number, role: number, chosen: number | null) {
  const dispatch = useAppDispatch();
  const counts = useCounts(locationId, role);
  // Only known counts can overrule the choice. As long as they are unknown it stays as it is, so
  // that a restriction isn't dropped just because the answer is slow.
  const among = (known?: ExclusiveWorkerCounts) =>
    known && !hasPros(chosen, known) ? null : chosen;
  const ask = () => dispatch(BusinessActions.getLocationExclusiveWorkerCounts(locationId, role));
  return {
    exclusivityType: among(counts),
    /** Who confirms before that is known doesn't order for nobody, however long it takes. */
    async find() {
      // Nothing has to be asked if the counts are there, or if the order is open to all Pros
      // anyway.
      if (counts || chosen === null) return among(counts);
      const fresh = await askTwice(ask);
      // Takes the counts from the response, since `counts` still holds what the render saw. A
      // failed request leaves them unknown, and the restriction is kept.
      return among(isSuccess(fresh) ? fresh.response : undefined);
    },
  };
}

type Props = {
  organizationId: number;
  locationId: number;
  role: number;
  /** The `SHIFT_EXCLUSIVITY_TYPE` of a shift that exists. It can only be kept or given up. */
  booked?: number | null;
  /** That of an order. */
  chosen?: number | null;
  /** Gets a `SHIFT_EXCLUSIVITY_TYPE`, or null for all Pros. */
  setExclusivity: (type: number | null) => void;
  /** Explains the options that can't be chosen yet. */
  renderInfoModal?: () => void;
};

/** Who can accept a shift. Who has no past Pros or favorites yet can't keep it for them. */
export function ShiftExclusivityToggle({
  organizationId,
  locationId,
  role,
  booked,
  chosen = booked,
  setExclusivity,
  renderInfoModal,
}: Props) {
  const dispatch = useAppDispatch();
  // Null is a booked shift that is open to all Pros, so only undefined may count as an order. A
  // test for a falsy value would mix up the two.
  const isBooked = booked !== undefined;
  const hasWorkedShift = useBusinessState(({ activatedShift }) => activatedShift !== null);
  const counts = useCounts(locationId, role);
  useAsk([
    () => dispatch(BusinessActions.getActivatedShift(organizationId)),
    () => dispatch(BusinessActions.getLocationExclusiveWorkerCounts(locationId, role)),
  ]);

  // Until the counts arrive, both restricted options are disabled. A shift booked for favorites
  // only can stay so or go to favorites first, but can't switch to favorites and past Pros.
  const isDisabled = (option: Option) =>
    !hasWorkedShift || !hasPros(types[option], counts) || (isBooked && booked !== types[option]);
  // Null finds favorites first through `types`. An undefined or unmatched `chosen` finds no option
  // and falls back to the same one.
  return (
    <View style={styles.box}>
      {isBooked ? (
        <Caption color={colors.steel}>{strings.exclusivity_header}</Caption>
      ) : (
        <Header3 role="heading">{strings.exclusivity_header}</Header3>
      )}
      <RadioButtonGroup
        selectedDefault={options.find((option) => types[option] === chosen) ?? MY_FAVORITES_FIRST}
        onChange={(option) => setExclusivity(types[option])}
      >
        <RadioButton
          value={MY_FAVORITES_FIRST}
          label={strings.favorites_first}
          description={strings.favorites_first_description}
        />
        <RadioButton
          value={MY_FAVORITES_AND_PAST_PROS_ONLY}
          label={strings.favorites_and_past_pros}
          description={strings.favorites_and_past_pros_description}
          disabled={isDisabled(MY_FAVORITES_AND_PAST_PROS_ONLY)}
          tooltip={renderInfoModal}
        />
        <RadioButton
          value={MY_FAVORITES_ONLY}
          label={strings.favorites_only}
          description={strings.favorites_only_description}
          disabled={isDisabled(MY_FAVORITES_ONLY)}
          tooltip={renderInfoModal}
        />
      </RadioButtonGroup>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
});
