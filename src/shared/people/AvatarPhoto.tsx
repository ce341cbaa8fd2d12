/*
 * Shows somebody's photo through `AsyncImage`, at a size of 42 by default.
 */
import { AsyncImage } from "#/ui/display/AsyncImage";

type Props = { photoUrl?: string | null; size?: number };

export const AvatarPhoto = ({ photoUrl, size = 42 }: Props) => (
  <AsyncImage source={{ uri: photoUrl }} size={size} />
);
