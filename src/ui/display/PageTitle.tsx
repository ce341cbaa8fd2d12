import { type StyleProp, View, type ViewStyle } from "react-native";
import { BodyText1, Header3 } from "../typography/Typography";

type Props = { title: string; subtitle?: string; style?: StyleProp<ViewStyle> };

/** Says at the top of a form what it is for. */
export const PageTitle = ({ title, subtitle, style }: Props) => (
  <View style={[{ gap: 8, paddingHorizontal: 20 }, style]}>
    <Header3 role="heading" style={{ textAlign: "center" }}>
      {title}
    </Header3>
    {subtitle ? <BodyText1 style={{ textAlign: "center" }}>{subtitle}</BodyText1> : null}
  </View>
);
