import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";

type Props = { isFirst: boolean; isLoading: boolean; error?: string; reload: () => void };

/** Below a list of which the app may know only a part: whether there is more to come. */
export function ListFoot({ isFirst, isLoading, error, reload }: Props) {
  if (isFirst || (error && isLoading)) return activityIndicator("small");
  return error ? <TryAgain error={error} reload={reload} /> : null;
}
