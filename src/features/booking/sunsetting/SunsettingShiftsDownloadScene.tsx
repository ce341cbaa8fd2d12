/*
 * Fills the second notice page, whose button opens the address of the new app from the settings.
 * If the link can't be opened, the user gets a message and stays on the page. The first dot goes
 * back to the page before, while the cross leaves both pages for the calendar.
 */
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { settings } from "#/platform/build/configuration";
import { openUrl } from "#/platform/links/links";
import { strings } from "#/strings/tableB";
import { notifyFailure } from "#/ui/dialogs/notify";
import { BodyText1 } from "#/ui/typography/Typography";
import { NoticePage } from "./NoticePage";
import { NewAppPicture } from "./pictures";

/** Leads to the new app. */
export function SunsettingShiftsDownloadScene() {
  // This name must stay the same as the one that SunsettingShiftsInfoScene navigates to.
  const { goBack } = useScreen("SunsettingGigsDownload");
  return (
    <NoticePage
      picture={<NewAppPicture />}
      title="You can still tap into your network in a pinch."
      page={1}
      onPressPage={(page) => page === 0 && goBack()}
      onClose={() => navigate("Calendar")}
      buttonTitle="DOWNLOAD"
      onPress={() =>
        openUrl(settings.NEW_APP_URL).catch(() => notifyFailure(strings.link_cannot_be_opened))
      }
    >
      <BodyText1 style={{ textAlign: "center" }}>
        {"In the meantime, you can post an unlimited number of job postings for free on our "}
        <BodyText1 bold>new app.</BodyText1>
        {" Just download the app and sign-in with the same credentials you have for this account."}
      </BodyText1>
    </NoticePage>
  );
}
