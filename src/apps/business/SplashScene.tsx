/*
 * Asks the server who is signed in and leads to Home, to Tutorial or to a button for another try.
 * The function given to useLeadOn doesn't move on by itself: it returns the step to take.
 */
import { useState } from "react";
import { View } from "react-native";
import { useStore } from "react-redux";
import { useEndSession } from "#/features/onboarding/useNewSession";
import { navigate } from "#/navigation/navigation";
import { isSessionOver, isSignedOut, isSuccess } from "#/state/api/call";
import { atMost } from "#/state/atMost";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { TryAgain } from "#/ui/display/TryAgain";
import { SplashImage } from "../SplashImage";
import { useLeadOn } from "../useLeadOn";

/**
 * In milliseconds, so 15 seconds.
 */
const ANSWER_MAY_TAKE_MS = 15_000;

/** Decides, once at every start, whether somebody is signed in. */
export function SplashScene() {
  const dispatch = useAppDispatch();
  const store = useStore<BusinessAppState>();
  const endSession = useEndSession();
  const [isStuck, setIsStuck] = useState(false);

  const decideAgain = useLeadOn(async () => {
    const result = await atMost(ANSWER_MAY_TAKE_MS, dispatch(BusinessActions.getMe()));
    // Read from the store after the wait, since a value selected while drawing would date from
    // before the request. It comes first, so a user the store counts as signed in goes home even
    // if the request failed.
    if (store.getState().me.isLoggedIn) return () => navigate("Home");
    // The phone must forget whom the server has signed out.
    if (result && isSessionOver(result)) await endSession();
    // With no result, or a failure that isSignedOut doesn't recognise, the user stays here and may
    // try again.
    const isKnown = result && (isSuccess(result) || isSignedOut(result));
    // A bad connection signs nobody out.
    return isKnown ? () => navigate("Tutorial") : () => setIsStuck(true);
  });

  function tryAgain() {
    // Hides the button while the new request runs.
    setIsStuck(false);
    decideAgain();
  }

  return (
    <SplashImage app="book">
      {isStuck && (
        <View>
          <TryAgain error={strings.no_connection_to_kelvo} reload={tryAgain} />
        </View>
      )}
    </SplashImage>
  );
}
