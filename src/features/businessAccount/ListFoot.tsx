import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";

type Props = { isFirst: boolean; error?: string; reload: () => void };

/** Below a list of which the app may know only a part: whether there is more to come. */
export function ListFoot({ isFirst, error, reload }: Props) {
  if (error) return <TryAgain error={error} reload={reload} />;
  return isFirst ? activityIndicator("small") : null;
}
