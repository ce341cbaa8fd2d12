/*
 * Shows the worker's gigs or whatever stands in for them. Gigs come first: if there are some they
 * are listed, even while loading goes on or after it has failed. Without gigs, a complete load
 * gives the empty state, an error gives the way to try again, and anything else the spinner.
 */
import type { ReactElement } from "react";
import { FlatList, StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { strings } from "#/strings/tableA";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import type { useOwnGigs } from "./useOwnGigs";

/**
 * Taken from the hook's return type, so that a change there surfaces here as a type error.
 */
type Props = Pick<ReturnType<typeof useOwnGigs>, "isComplete" | "error" | "reload"> & {
  gigs: readonly Shift[];
  /** For a list that is pulled down. */
  refresh: () => Promise<unknown>;
  renderGig: (row: { item: Shift }) => ReactElement;
  /** What an empty list says. */
  header: string;
  text: string;
  onViewOffers: () => void;
};

/** A list of the worker's own gigs. */
export function GigList({
  gigs,
  renderGig,
  isComplete,
  error,
  reload,
  refresh,
  header,
  text,
  onViewOffers,
}: Props) {
  if (gigs.length > 0) {
    return (
      <FlatList
        data={gigs}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderGig}
        refreshControl={refreshControl(refresh)}
        style={{ backgroundColor: colors.porcelain }}
        contentContainerStyle={styles.list}
      />
    );
  }
  // Asked before the error, so a list known to be empty still says so when a later load has
  // failed. Until the load is complete, no gigs doesn't yet mean none.
  if (isComplete) {
    return (
      <EmptyState
        header={header}
        subtext={text}
        buttonText={strings.view_offers}
        onPressButton={onViewOffers}
        refreshControl={refreshControl(refresh)}
      />
    );
  }
  return error ? <TryAgain error={error} reload={reload} /> : activityIndicator("large");
}

const styles = StyleSheet.create({ list: { flexGrow: 1, gap: 20, paddingVertical: 20 } });
