/*
 * Shows one job together with the action that its hiring stage allows. `usePosition` loads the
 * record and derives contact, place and slots. The scene hands these to the body and then chooses
 * what stands at the foot: applying for an open position, cancelling an upcoming interview, or
 * nothing. An interview that is off replaces body and foot with a notice. The analytics object is
 * built anew on each render, so its reports carry the ids known at that time.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Interview } from "#/domain/records/hiring";
import { formatTime, phoneZoneName } from "#/domain/time/format";
import { at } from "#/domain/time/instant";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { useAppDispatch } from "#/state/hooks";
import { cancelInterview } from "#/state/worker/interviews";
import { strings } from "#/strings/tableA";
import { DetailNavigationBar } from "#/ui/bars/DetailNavigationBar";
import { EmptyState } from "#/ui/display/EmptyState";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useByClock } from "#/ui/hooks/useNow";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Apply } from "./Apply";
import { PositionBody } from "./PositionBody";
import { positionAnalytics } from "./positionAnalytics";
import { usePosition } from "./usePosition";

/** A full-time job: one to apply for, or the one behind an interview. */
export function PositionDetailsScene() {
  const { params, goBack } = useScreen("PositionDetails");
  const { hiringStage, tempId, position: record } = params;
  const { load, position, interview, contact, location, slots } = usePosition();
  // Compared with `false` on purpose: before loading, and for an open position, there is no
  // interview and the value is undefined, which must not count as canceled.
  const isOff = interview?.active === false;
  const analytics = positionAnalytics({ tempId, positionId: position?.id, slots });

  // Undefined means that no answer has come yet. Null counts as known.
  const isKnown = position !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit.
  useEffect(() => {
    // The report carries the position's id, which is there only after loading. The effect runs
    // again when `isKnown` turns true and then uses the analytics of that same render.
    if (!isKnown) return;
    // Outside the open stage the record of the route carries the id of an interview, the same one
    // that `usePosition` loads by.
    if (hiringStage === "POSITION_OPEN") analytics.opening();
    else analytics.interview(record.id);
  }, [isKnown]);

  // Used by the body and by the part for applying. Without a contact it neither reports nor
  // navigates.
  function chat() {
    if (!contact) return;
    analytics.chat();
    navigate("ChatChannel", { receiverUserId: contact.id });
  }

  return (
    <View style={styles.scene}>
      <DetailNavigationBar
        title={position?.name}
        subtitle={interview && timesOf(interview)}
        onBack={goBack}
      />
      {load.isFirst ? activityIndicator("large") : null}
      {load.error ? <TryAgain {...load} /> : null}
      {isOff ? (
        <EmptyState
          imageKey="hiringInterviewsEmpty"
          header={strings.interview_was_canceled}
          subtext={strings.you_arent_expected}
        />
      ) : position ? (
        <>
          <PositionBody position={position} location={location} contact={contact} onChat={chat} />
          {hiringStage === "POSITION_OPEN" ? (
            <Apply
              {...{ position, contact, slots, analytics }}
              onChat={chat}
              onRefused={load.reload}
            />
          ) : null}
          {hiringStage === "INTERVIEW_UPCOMING" && interview ? (
            <Cancel interview={interview} analytics={analytics} />
          ) : null}
        </>
      ) : null}
    </View>
  );
}

type CancelProps = { interview: Interview; analytics: ReturnType<typeof positionAnalytics> };

/** Until the interview begins. Then somebody who is late looks for the address here. */
function Cancel({ interview: { id, startsAt }, analytics }: CancelProps) {
  const dispatch = useAppDispatch();
  const { goBack } = useScreen("PositionDetails");
  const cancel = useAct(async () => {
    const result = await dispatch(cancelInterview(id));
    // Failures are reported too, with `succeeded` false. The result is then returned so that
    // `useAct` gets it as well.
    analytics.canceled(id, !("errorCode" in result));
    return result;
  }, goBack);
  // The start itself counts as begun: for an interview at 10:00 the button is gone at 10:00 sharp.
  const hasBegun = useByClock((now) => at(startsAt) <= at(now));
  // Stands below all hooks, so their order stays the same when the button disappears.
  if (hasBegun) return null;
  return (
    <ActionButtonView
      title={strings.cancel_interview}
      isLoading={cancel.isBusy}
      onPress={cancel.run}
    />
  );
}

/** May is no abbreviation. */
function timesOf({ startsAt, endsAt, location }: Interview) {
  const write = (time: string, format: string) => formatTime(time, null, { format });
  // "M" writes the month as a number, so "5" is May. Other months get a dot after their short
  // name.
  const point = write(startsAt, "M") === "5" ? "" : ".";
  // The brackets make the dot literal text within the format. A result looks like "Tue. Mar. 4 •
  // 2:30 pm - 3:00 pm": the end is written without its date.
  const times = `${write(startsAt, `ddd. MMM[${point}] D • h:mm a`)} - ${write(endsAt, "h:mm a")}`;
  // The trim removes the space that an empty zone name would leave at the end.
  return `${times} ${phoneZoneName(location?.timezone, startsAt)}`.trim();
}

const styles = StyleSheet.create({ scene: { flex: 1, backgroundColor: colors.white } });
