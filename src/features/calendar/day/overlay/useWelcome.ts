import { useEffect, useRef, useState } from "react";
import { navigate } from "#/navigation/navigation";
import { useHomeParams } from "#/navigation/useHomeParams";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useScreen } from "#/navigation/useScreen";
import { read, write } from "#/platform/storage/deviceStorage";

/**
 * Who has just signed up is shown once where to book. Others read until when they can, as soon as the
 * calendar is in front: a push or a link may have opened something else.
 */
export function useWelcome() {
  const { fromSignUp = false } = useHomeParams();
  const { isOnTop } = useScreen("Calendar");
  const [isOpen, setIsOpen] = useState(false);
  const isTold = useRef(false);

  useEffect(() => {
    if (!fromSignUp) return;
    read("first_shift_overlay").then((seen) => {
      if (seen) return;
      setIsOpen(true);
      write("first_shift_overlay", "true");
    });
  }, [fromSignUp]);

  useOnFocus(() => {
    if (fromSignUp) return;
    // The navigators have to know of this screen first. Otherwise they begin with another one.
    setTimeout(() => {
      if (isTold.current || !isOnTop()) return;
      isTold.current = true;
      navigate("SunsettingGigsInfo");
    });
  });

  return { isOpen, close: () => setIsOpen(false) };
}
