import type { ReactNode } from "react";

/** What lies above the screens: a dialog, a sheet or a page of its own. */
export type OpenWindow = {
  /** Called by "back" while this window is on top. */
  onRequestClose: () => void;
  slides: boolean;
  /** The app beneath goes out of focus. */
  blurs?: boolean;
  /** A window that slides away is still drawn, but no longer counts as open. */
  isOpen: boolean;
  content: ReactNode;
  /** Where it was opened: it shows only while that is in front. Without one it lies above all. */
  screen?: { isFocused: () => boolean };
};

/** A window whose screen is covered waits for it, with all that was typed. */
export const isHere = ({ isOpen, screen }: OpenWindow) => isOpen && (screen?.isFocused() ?? true);

/** The last one lies on top. */
let windows: ReadonlyMap<string, OpenWindow> = new Map();

const listeners = new Set<() => void>();

function change(next: ReadonlyMap<string, OpenWindow>) {
  windows = next;
  for (const listener of listeners) listener();
}

export const getWindows = () => windows;

export function onWindows(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Opens a window above all others, or redraws it where it lies. */
export function putWindow(key: string, window: OpenWindow) {
  const next = new Map(windows);
  // Opened again while it was still sliding away.
  if (window.isOpen && !next.get(key)?.isOpen) next.delete(key);
  change(next.set(key, window));
}

export function removeWindow(key: string) {
  if (!windows.has(key)) return;
  const rest = new Map(windows);
  rest.delete(key);
  change(rest);
}
