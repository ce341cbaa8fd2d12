import { device } from "#/platform/device/device";

const { os, window, insets } = device;
const isIOS = os === "ios";

/** An iPhone with a notch. Only those have an inset at the bottom. */
export const isPhoneX = isIOS && insets.bottom > 0;

/** The drawings were made for a window of 375 by 812. */
export const scale = window.width / 375;
export const CORVANE_INTRODUCTION_SCALE = window.height / 812;
export const CORVANE_TOP_BOTTOM_SCALE = window.height / 200;
export const isLargeScreen = window.width > 320;

export const IOS_STATUS_BAR_HEIGHT = 20;
export const SAFEAREAVIEW_TOP_OFFSET = isPhoneX ? insets.top : 44;
export const SAFEAREAVIEW_BOTTOM_OFFSET = isPhoneX ? insets.bottom : 34;

export const NAV_BAR_BUTTON_WIDTH = 60;
export const NAV_BAR_HEIGHT = isIOS ? 44 : 56;
export const GIG_DETAILS_NAV_BAR_HEIGHT = isIOS ? 53 : 63;
export const TAB_BAR_HEIGHT = 70;
export const TAB_VIEW_BAR_HEIGHT = 50;
export const KELVO_FILTER_BAR_HEIGHT = 54;

export const ACTION_BUTTON_HEIGHT = 56;
export const ACTION_BUTTON_SMALL_HEIGHT = 33;

export const SHIFT_CODE_CTA_HEADER_HEIGHT = 63;

export const EXTRA_SCROLL_HEIGHT = 66;
export const FLOATING_LABEL_TEXT_INPUT_SMALL_HEADER_HEIGHT = 10;
export const FLOATING_LABEL_TEXT_INPUT_SMALL_HEIGHT = 55;
export const DROP_DOWN_SELECT_SMALL_HEIGHT = 28;
export const DROP_DOWN_TITLE_SMALL_HEIGHT = 17;
export const DROP_DOWN_OPTION_SMALL_HEIGHT = 30;

/** In pixels: photos and logos are cropped to this square before their upload. */
export const PROFILE_IMAGE_UPLOAD_DIMENSION = 1000;

const topPadding = isPhoneX ? SAFEAREAVIEW_TOP_OFFSET : IOS_STATUS_BAR_HEIGHT;

export const ModalStyle = {
  container: {
    flex: 1,
    paddingTop: isIOS ? topPadding : 0,
    paddingBottom: isPhoneX ? SAFEAREAVIEW_BOTTOM_OFFSET : 0,
  },
};

export const Shadow = (radius = 7.5, height = 2) => ({
  shadowColor: "black",
  shadowOpacity: 0.09,
  shadowOffset: { width: 0, height },
  shadowRadius: radius,
});

// No screen is drawn by these yet.
export const CALENDAR_HEIGHT = 310;
export const SUGGESTED_GIG_CELL_HEIGHT = 78;
export const OVERLAY_MARGIN_TOP = isPhoneX ? 150 : 120;
