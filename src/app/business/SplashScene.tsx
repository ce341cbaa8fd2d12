/*
 * Shows the splash image while getMe runs, then moves on to Home or Tutorial.
 */
import { useEffect } from "react";
import { useStore } from "react-redux";
import { navigate } from "#/navigation/navigation";
import { BusinessActions } from "#/state/business/actions";
import type { BusinessAppState } from "#/state/business/reducer";
import { useAppDispatch } from "#/state/hooks";
import { SplashImage } from "../SplashImage";

/** Decides, once at every start, whether somebody is signed in. */
export function SplashScene() {
  const dispatch = useAppDispatch();
  const store = useStore<BusinessAppState>();
  useEffect(() => {
    // The answer is read from the store after the request, since a value taken while drawing would
    // date from before it.
    dispatch(BusinessActions.getMe()).then(() => {
      navigate(store.getState().me.isLoggedIn ? "Home" : "Tutorial");
    });
  }, [dispatch, store]);
  return <SplashImage app="book" />;
}
