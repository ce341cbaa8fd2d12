import { AccessibilityInfo, type HostInstance, TextInput } from "react-native";
import { device } from "./device";

/** Says it after what is being said, wherever the reader is. */
export const say = (text: string) =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });

/** Tells the reader that this has opened, by its first text, and goes on from there. */
export function leadInto(view: HostInstance) {
  // Whoever has been put into a field is there already. One that went with its window still counts as focused.
  const heading = TextInput.State.currentlyFocusedInput()?.isConnected ? null : findText(view);
  if (!heading) return;
  // Android's reader takes news of a window only from the system. So it hears that a finger is on the text.
  const event = device.os === "ios" ? "focus" : "viewHoverEnter";
  AccessibilityInfo.sendAccessibilityEvent(heading, event);
}

/** Android would read out all that lies in a view without a text of its own. */
function findText(view: HostInstance): HostInstance | null {
  if (view.tagName === "RN:Paragraph") return view;
  for (const child of view.children) {
    const text = findText(child as HostInstance);
    if (text) return text;
  }
  return null;
}
