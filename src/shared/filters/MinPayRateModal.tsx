/*
 * Lets the worker choose the minimum hourly pay with a slider from 0 to 30. The value stays in
 * local state until DONE hands it to onSave.
 */
import { useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { RangeSelectItem } from "#/ui/lists/RangeSelectItem";
import { FilterFrame } from "./FilterFrame";
import type { FilterModalProps } from "./useFilter";

/** What a gig must pay an hour, in whole dollars. */
export function MinPayRateModal({ filter, onSave, onRequestClose }: FilterModalProps) {
  // The filter holds cents and the slider dollars: a rate of 1500 starts at 15, and no rate starts
  // at 0.
  const [minPayRate, setMinPayRate] = useState((filter.rate ?? 0) / 100);
  // Zero means no minimum and removes the rate; 15 is stored as 1500.
  const save = (dollars: number) =>
    onSave((latest) => ({ ...latest, rate: dollars > 0 ? dollars * 100 : undefined }));
  return (
    <FilterFrame
      title={strings.minimum_pay_rate_title}
      onRequestClose={onRequestClose}
      onDone={() => save(minPayRate)}
      onClear={() => {
        // Saves 0 directly, since setMinPayRate would change the value only with the next render.
        KelvoAnalytics.track("clearMinPayRateFilter");
        save(0);
      }}
    >
      <RangeSelectItem
        name={strings.minimum_pay_rate_title}
        max={30}
        step={1}
        initValue={minPayRate}
        minimumTrackTintColor="#B6B6B6"
        maximumTrackTintColor={colors.basil}
        onValueChange={setMinPayRate}
      />
    </FilterFrame>
  );
}
