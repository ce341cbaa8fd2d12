/*
 * Ties the name of each gallery page to a function that requires the page's module and returns its
 * component.
 */
import type { ComponentType } from "react";

/** By name. Only the open page is loaded. */
export const pages: Record<string, () => ComponentType> = {
  // The `require` has to stay inside the function: outside, importing this table would run the
  // page's module at once. Repeated calls get the cached module and so the same component, which
  // lets React keep the page's state. A name that isn't listed gives undefined.
  Typography: () => require("./TypographyPage").TypographyPage,
  Icons: () => require("./IconsPage").IconsPage,
  Bars: () => require("./BarsPage").BarsPage,
  Forms: () => require("./FormsPage").FormsPage,
  Inputs: () => require("./InputsPage").InputsPage,
  Choosers: () => require("./ChoosersPage").ChoosersPage,
  Buttons: () => require("./ButtonsPage").ButtonsPage,
  Dialogs: () => require("./DialogsPage").DialogsPage,
  Windows: () => require("./WindowsPage").WindowsPage,
  Display: () => require("./DisplayPage").DisplayPage,
  Web: () => require("./WebPage").WebPage,
  Lists: () => require("./ListsPage").ListsPage,
  Choices: () => require("./ChoicesPage").ChoicesPage,
  Tooltips: () => require("./TooltipsPage").TooltipsPage,
  Address: () => require("./AddressPage").AddressPage,
  People: () => require("./PeoplePage").PeoplePage,
  Dates: () => require("./DatesPage").DatesPage,
  Gigs: () => require("./GigsPage").GigsPage,
  Workplace: () => require("./WorkplacePage").WorkplacePage,
  Notices: () => require("./NoticesPage").NoticesPage,
};
