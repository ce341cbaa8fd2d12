import { createAction } from "@reduxjs/toolkit";

/** What the last request left for a screen to say. */
export type FlashMessage = {
  title?: string;
  message: string;
  type: "success" | "error";
  /** Whether the screen shows it as a dialog. */
  visible: boolean;
};

/** At most one message exists at a time, under the name of the screen area that shows it. */
export type FlashMessages<Area extends string> = { [Name in Area]?: FlashMessage };

export const clearFlashMessages = createAction("CLEAR_FLASH_MESSAGES");

export const successMessage = (message: string, title?: string): FlashMessage => ({
  title,
  message,
  type: "success",
  visible: true,
});

export const errorMessage = (message: string): FlashMessage => ({
  message,
  type: "error",
  visible: true,
});

/** For a screen that closes at once, or tells it in its own way. */
export const unseenMessage = (message: string, title?: string): FlashMessage => ({
  ...successMessage(message, title),
  visible: false,
});

/** Two answers to a request's end: that it succeeded, and what the server said against it. */
export const confirmed =
  <Area extends string>(area: Area, message: string, title: string) =>
  () =>
    ({ [area]: successMessage(message, title) }) as FlashMessages<Area>;

export const refused =
  <Area extends string>(area: Area) =>
  (_: unknown, { error }: { error: string }) =>
    ({ [area]: errorMessage(error) }) as FlashMessages<Area>;
