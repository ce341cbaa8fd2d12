/*
 * Shows the hourly tips of a position in dollars, marked as approximate on request. The amount
 * comes in cents, so 350 reads "$3.5/HR".
 */
import { Text } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText2 } from "#/ui/typography/Typography";

/** In cents per hour. */
type Props = { compensationTips: number; isApproximate?: boolean };

export const PositionTips = ({ compensationTips, isApproximate = false }: Props) => (
  <BodyText2 bold style={{ color: colors.steel, textAlign: "right" }}>
    {isApproximate ? "Approx. Tips: " : "Tips: "}
    <Text style={{ color: colors.basil }}>
      {`$${compensationTips / 100}`}
      <Text style={{ fontSize: 10 }}>/HR</Text>
    </Text>
  </BodyText2>
);
