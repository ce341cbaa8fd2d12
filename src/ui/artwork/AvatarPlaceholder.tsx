import { ProPlaceholderIcon } from "../icons/status";

/** Stands in for the photo of a person. */
export function AvatarPlaceholder({ size }: { size: number }) {
  return <ProPlaceholderIcon width={size} height={size} viewBox="0 0 35 35" />;
}
