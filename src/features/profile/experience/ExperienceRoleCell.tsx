/*
 * Draws one row for a role: its picture, its name and a single line of figures, with room for a
 * handle before the picture and more content below. The name is looked up from the role's number.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { RolePicture } from "#/shared/roles/RolePicture";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { oneLine } from "#/ui/typography/oneLine";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { type Figure, FigureText } from "./FigureText";

type Props = {
  role: number;
  /**
   * May be empty, and then the line of figures is left out.
   */
  figures: readonly Figure[];
  /** Before the picture. */
  handle?: ReactNode;
  /** Below the figures. */
  children?: ReactNode;
};

/** What a Pro has worked in one role. */
export function ExperienceRoleCell({ role, figures, handle, children }: Props) {
  const nameOf = useRoleNames();
  // The first element of a figure serves as its key, so it has to differ within one row. The dot
  // stands before each figure except the first: two figures read "A • B".
  return (
    <View style={styles.row}>
      {handle}
      <RolePicture role={role} />
      <View style={styles.texts}>
        <Header2 numberOfLines={oneLine()}>{nameOf(role)}</Header2>
        {figures.length > 0 ? (
          <BodyText2>
            {figures.map((figure, index) => (
              <BodyText2 key={figure[0]}>
                {index > 0 ? <BodyText2 bold>{" • "}</BodyText2> : null}
                <FigureText figure={figure} />
              </BodyText2>
            ))}
          </BodyText2>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: colors.separator,
  },
  texts: { flex: 1, gap: 4 },
});
