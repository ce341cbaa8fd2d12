/** Much of the kit in one list. Screens import a widget from the file that owns it. */

export { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
export { KelvoTabView } from "./bars/KelvoTabView";
export { PresentedNavigationBar } from "./bars/PresentedNavigationBar";
export { ButtonStyles } from "./buttons/ButtonStyles";
export { CloseButton } from "./buttons/CloseButton";
export { KelvoButton, KelvoButton as Button } from "./buttons/KelvoButton";
export { AsyncImage } from "./display/AsyncImage";
export { EmptyState } from "./display/EmptyState";
export { ActionButtonView } from "./keyboard/ActionButtonView";
export { Section } from "./lists/Section";
export { SectionHeader } from "./lists/SectionHeader";
export { Tag } from "./lists/Tag";
export { KelvoModal } from "./modals/KelvoModal";
export * from "./typography/Typography";
