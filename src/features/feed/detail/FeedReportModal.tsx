/*
 * Reports a post, or one comment under it, through the shared abuse sheet. The sheet gets its
 * reasons from the store, the request that loads them, and a callback that turns the chosen reason
 * and text into a feed report. Whether a comment is given decides who and what is reported.
 */
import {
  FEED_REPORTING_CHARACTER_COUNT_APPROACHING_LIMIT_VALUE,
  FEED_REPORTING_CHARACTER_COUNT_EXCEEDING_LIMIT_VALUE,
} from "#/domain/constants/feed";
import type { FeedPost } from "#/domain/records/feed";
import { AbuseReportSheet } from "#/shared/abuse/AbuseReportSheet";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { FeedActions } from "#/state/social/feed/feed";
import { WorkerActions } from "#/state/worker/actions";
import { CharacterCountWarning } from "../kit/CharacterCountWarning";
import type { Item } from "./useItemOptions";

type Props = Item & { post: FeedPost; onClose: () => void };

export function FeedReportModal({ post, comment, onClose }: Props) {
  const dispatch = useAppDispatch();
  // The store keeps the reasons as a record, and the sheet takes its values as a list.
  const reasons = useWorkerState(({ entities }) => entities.FeedAbuseType);
  // For a comment by user 7 on a post by user 3, the offender is 7, reactionId names the comment
  // and data is the comment, while postId and activityId still name the post. Without a comment
  // reactionId is undefined and the offender is 3.
  return (
    <AbuseReportSheet
      reasons={Object.values(reasons)}
      loadReasons={() => dispatch(WorkerActions.findTypes())}
      needsText={({ code }) => code === "OTHER"}
      report={({ value }, text = "") =>
        dispatch(
          FeedActions.reportFeedAbuse({
            postId: post.foreign_id,
            activityId: post.id,
            reactionId: comment?.id,
            offenderId: comment?.user_id ?? post.actor.id,
            data: comment ?? post,
            reportType: value,
            otherReasonDescription: text,
          }),
        )
      }
      onClose={onClose}
      maxLength={FEED_REPORTING_CHARACTER_COUNT_EXCEEDING_LIMIT_VALUE}
      remark={(text) => (
        <CharacterCountWarning
          characterCount={text.length}
          characterCountApproachingLimitValue={
            FEED_REPORTING_CHARACTER_COUNT_APPROACHING_LIMIT_VALUE
          }
          characterCountExceedingLimitValue={FEED_REPORTING_CHARACTER_COUNT_EXCEEDING_LIMIT_VALUE}
        />
      )}
    />
  );
}
