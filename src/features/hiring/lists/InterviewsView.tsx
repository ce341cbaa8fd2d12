/*
 * Draws one stage of the interviews as a flat list in which day headings and cards are mixed. The
 * interviews come in already sorted, and a heading goes in wherever the day changes, so the same
 * code serves rising and falling order. Headings are plain strings and cards are objects, and this
 * difference drives the keys, the item types and the rendering. A card opens the details, and a
 * past one can also lead to its rating.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Interview } from "#/domain/records/hiring";
import { formatDay } from "#/domain/time/format";
import { navigate } from "#/navigation/navigation";
import type { Point } from "#/platform/location/point";
import { strings } from "#/strings/tableA";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { refreshControl } from "#/ui/display/refreshControl";
import { TryAgain } from "#/ui/display/TryAgain";
import { useByClock } from "#/ui/hooks/useNow";
import { LongList } from "#/ui/lists/LongList";
import { Tag } from "#/ui/lists/Tag";
import { Caption } from "#/ui/typography/Typography";
import { PositionCell } from "./PositionCell";

type Stage = "INTERVIEW_UPCOMING" | "INTERVIEW_PAST";

/**
 * Keyed by stage for the lookup below, so a new stage needs an entry here too.
 */
const empty = {
  INTERVIEW_UPCOMING: {
    imageKey: "hiringInterviewsEmpty",
    header: strings.no_upcoming_interviews,
    subtext: strings.no_upcoming_interviews_subtitle,
  },
  INTERVIEW_PAST: {
    imageKey: "hiringInterviewsPastEmpty",
    header: strings.no_past_interviews,
    subtext: strings.no_past_interviews_subtitle,
  },
} as const;

type Props = {
  stage: Stage;
  /** Null until they are known. */
  interviews: Interview[] | null;
  /** Distances are worth something only before an interview. */
  origin?: Point;
  tempId: string;
  error?: string;
  reload: () => Promise<unknown>;
};

/** The worker's interviews, by day. */
export function InterviewsView({ stage, interviews, origin, tempId, error, reload }: Props) {
  // An error takes over only when there is nothing to show. After a failed reload the interviews
  // already held stay in view.
  if (!interviews && error) return <TryAgain error={error} reload={reload} />;
  if (!interviews) return activityIndicator("large");
  if (interviews.length === 0) {
    return <EmptyState {...empty[stage]} refreshControl={refreshControl(reload)} />;
  }
  // The first interview has none before it and so gets a heading. Interviews a and b on Monday and
  // c on Tuesday become Monday, a, b, Tuesday, c. Those of one day must be neighbours: otherwise
  // its heading would come twice, and with it the same key.
  const rows = interviews.flatMap((interview, i) => {
    const day = dayOf(interview);
    const before = interviews[i - 1];
    return before && dayOf(before) === day ? [interview] : [day, interview];
  });
  // The text of a heading serves as its key, and a card goes by the interview's id. The item type
  // keeps the two kinds apart when the list reuses its cells.
  return (
    <LongList
      data={rows}
      keyExtractor={(item) => (typeof item === "string" ? item : String(item.id))}
      getItemType={(item) => typeof item}
      extraData={origin}
      renderItem={({ item }) =>
        typeof item === "string" ? (
          <DayHeader title={item} />
        ) : (
          <Row interview={item} stage={stage} origin={origin} tempId={tempId} />
        )
      }
      refreshControl={refreshControl(reload)}
    />
  );
}

/** On the phone's clock, as the times on the cards. */
const dayOf = ({ startsAt }: Interview) => formatDay(startsAt);

function DayHeader({ title }: { title: string }) {
  // The title is itself a formatted day, so comparing it with the text for now is enough. Each
  // heading follows the clock by itself, and the rows needn't be rebuilt for the tag.
  const isToday = useByClock((now) => formatDay(now) === title);
  return (
    <View role="heading" style={styles.day}>
      {isToday ? <Tag mango copy={strings.today} /> : null}
      <Caption>{title}</Caption>
    </View>
  );
}

type RowProps = { interview: Interview } & Pick<Props, "stage" | "origin" | "tempId">;

/**
 * The details get the whole interview under the name `position`, while an opening hands over the
 * position itself; `hiringStage` goes along and tells the two apart. An upcoming interview gets no
 * `onRate`, which keeps the rating part off its card.
 */
const Row = ({ interview, stage, origin, tempId }: RowProps) => (
  <PositionCell
    position={interview.position}
    interview={interview}
    origin={origin}
    onPress={() => navigate("PositionDetails", { position: interview, hiringStage: stage, tempId })}
    onRate={stage === "INTERVIEW_PAST" ? () => navigate("HiringReview", { interview }) : undefined}
  />
);

const styles = StyleSheet.create({
  day: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 20,
    backgroundColor: colors.mint,
  },
});
