/*
 * Draws nothing, but fixes the props a caller must pass.
 */
import type { PushData } from "#/platform/pushes/pushes";

export const WaitlistModal = (_: { offer: PushData; onRequestClose: () => void }) => null;
