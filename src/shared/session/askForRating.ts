import { colors } from "#/domain/constants/colors";
import { appInfo } from "#/platform/build/appInfo";
import { isProApp } from "#/platform/build/client";
import { settings } from "#/platform/build/configuration";
import { openUrl } from "#/platform/links/links";
import { rateApp } from "#/platform/links/rateApp";
import { storage } from "#/platform/storage/storage";
import { getStored } from "#/state/session";
import { strings } from "#/strings/tableB";
import { openNext } from "#/ui/dialogs/dialogs";

/** What the user said so far. */
type Ratings = {
  ratedPositively?: true;
  ratedNegatively?: true;
  /** The version of the app that they didn't love. */
  ratedNegativelyVersion?: string;
};

const app = isProApp
  ? {
      question: strings.are_you_enjoing_kelvo,
      feedback: { to: settings.WORK_FEEDBACK_EMAIL, subject: strings.feedback },
    }
  : {
      question: strings.do_you_love_the_kelvo_app,
      feedback: { to: settings.BOOK_FEEDBACK_EMAIL, subject: strings.feedback_from_a_customer },
    };

let isAsking = false;

/**
 * Asks the user to rate the app in the store. Call it after a good moment, as often as there is one:
 * who said yes is never asked again, who said no not before the next version.
 */
export async function askForRating() {
  if (isAsking) return;
  isAsking = true;
  const ratings = (await getStored<Ratings>("ratings")) ?? {};
  const endAsking = () => {
    isAsking = false;
  };
  if (!isDue(ratings)) return endAsking();

  const keep = (answer: Ratings) =>
    storage.set("ratings", JSON.stringify({ ...ratings, ...answer }));
  openNext(
    {
      title: app.question,
      negativeText: strings.not_really,
      positiveText: strings.yes,
      positiveBackgroundColor: colors.basil,
      onPressNegative() {
        keep({ ratedNegatively: true, ratedNegativelyVersion: appInfo.version });
        offerFeedback();
      },
      onPressPositive() {
        keep({ ratedPositively: true });
        rateApp().catch((failure) => console.error("An error occurred", failure));
      },
    },
    { onClosed: endAsking },
  );
}

const isDue = ({ ratedPositively, ratedNegatively, ratedNegativelyVersion }: Ratings) =>
  !ratedPositively && (!ratedNegatively || ratedNegativelyVersion !== appInfo.version);

function offerFeedback() {
  const { to, subject } = app.feedback;
  openNext({
    title: strings.sorry_to_hear_that,
    negativeText: strings.no_thanks,
    positiveText: strings.give_feedback,
    positiveBackgroundColor: colors.basil,
    onPressPositive() {
      // Not every phone has an app for emails.
      openUrl(`mailto:${to}?subject=${encodeURIComponent(subject)}`).catch(() => {});
    },
  });
}
