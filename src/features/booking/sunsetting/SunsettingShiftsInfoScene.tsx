/*
 * Fills the first notice page, which only leads on to the second. It passes no onClose, so there
 * is no cross here.
 */
import { navigate } from "#/navigation/navigation";
import { BodyText1 } from "#/ui/typography/Typography";
import { NoticePage } from "./NoticePage";
import { LastDayPicture } from "./pictures";

/** Says until when shifts can be booked here. */
export function SunsettingShiftsInfoScene() {
  // Shared by the button and the second dot, so both lead to the same place.
  const next = () => navigate("SunsettingGigsDownload");
  return (
    <NoticePage
      picture={<LastDayPicture />}
      title="Heads up!"
      page={0}
      onPressPage={(page) => page === 1 && next()}
      buttonTitle="NEXT"
      onPress={next}
    >
      <BodyText1 style={{ textAlign: "center" }}>
        {"Shifts will no longer be available after "}
        <BodyText1 bold>August 1st</BodyText1>
        {" as we transition to a new app to better meet the needs of our users."}
      </BodyText1>
    </NoticePage>
  );
}
